using Engine;

namespace HollowLantern;

/// <summary>A piggy bank that missions fill. From its mark on the player can have what is in it.</summary>
public sealed class PiggyBankPanel : GameContentsUI
{
    private const int Mini = 0;

    /// <summary>Off: the running mode.</summary>
    [Field] private ToggleValue<MasterGameModeType> _gameMode;
    [Field] private int _placementId;
    [Field] private ProductView? _product;
    [Field] private ToggleGroupComponent? _toggleProductStage;
    [Field] private LocalizationText? _textSaving, _textAmount, _textAmountMin, _textAmountMax;
    [Field] private Gauge[] _gaugeAmount = [];

    /// <summary>The mark, and what it moves along.</summary>
    [Field] private RectTransform? _pivotMin, _targetRect;
    [Field] private ToggleComponent? _toggleBuyable, _toggleFull;

    private UserShop.CustomProductData _bound;

    public void OnPurchased() => Refresh(Game);

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _bound = UserData.Data.Shop.GetCustomProduct(M.ShopId_PiggyBank, _placementId);
        var saved = _bound.Elements is [var gems, ..] ? gems.TotalCount.ToLong() : 0L;
        var (min, max) = ShowRules();

        E.SetText(_textAmount, $"{saved:N0}");
        E.SetText(_textAmountMin, $"{min:N0}");
        E.SetText(_textAmountMax, $"{max:N0}");
        E.SetGauge(_gaugeAmount, saved, new MinMaxFloat(0f, max));
        PlaceMark((float)min / Math.Max(max, 1));
        E.SetToggle(_toggleBuyable, saved >= min);
        E.SetToggle(_toggleFull, saved >= max);
        if (!_product.Exists()) return;
        _product.Enabled = false; // It would follow purchases and the clock by itself, with what was in the bank before.
        _product.IsCustomConditionValid = saved >= min;
        _product.Set(M.ShopId_PiggyBank, _placementId, _bound);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MonetizationManager.OnPurchased += OnPurchased;
        StampStore.Instance.OnStampsChanged += OnStampsChanged;
        UIManager.Instance.OnTimeSeconds += FollowSaving;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        MonetizationManager.OnPurchased -= OnPurchased;
        StampStore.Instance.OnStampsChanged -= OnStampsChanged;
        UIManager.Instance.OnTimeSeconds -= FollowSaving;
    }

    /// <summary>Midnight brings one, also while the card is in sight.</summary>
    private void OnStampsChanged() => Refresh(Game);

    /// <summary>What is saved while the card is in sight belongs to what is bought.</summary>
    private void FollowSaving()
    {
        if (UserData.Data.Shop.GetCustomProduct(M.ShopId_PiggyBank, _placementId) != _bound) Refresh(Game);
    }

    private (long Min, long Max) ShowRules()
    {
        var setting = M.Data.PiggyBankSetting;
        if (_placementId == Mini)
        {
            E.SetTextKey(_textSaving, "piggy_bank_bonus", setting.MissionPoint, setting.MiniGemSaving);
            E.SetToggle(_toggleProductStage, "");
            return (setting.MiniSavingMin, setting.MiniSavingMax);
        }
        var mode = _gameMode.IsEnabled ? _gameMode.Value : GameMode;
        if (UserData.Data.GetGameData(mode == MasterGameModeType.None ? MasterGameModeType.Main : mode) is not { } data) return (0, 1);
        data.ShopData.TryGetPlacementState(M.ShopId_PiggyBank, _placementId, out var state);
        E.SetTextKey(_textSaving, "piggy_bank_bonus", setting.MissionPoint, setting.SafeGetGemSaving(state.Stage));
        E.SetToggle(_toggleProductStage, $"{state.Stage}");
        return (setting.SafeGetSavingMin(state.Stage), setting.SafeGetSavingMax(state.Stage));
    }

    private void PlaceMark(float share)
    {
        if (!_pivotMin.Exists() || !_targetRect.Exists()) return;
        var area = _targetRect.Area;
        _pivotMin.AnchoredPosition = _pivotMin.AnchoredPosition with { X = share * area.Width + area.XMin };
    }
}
