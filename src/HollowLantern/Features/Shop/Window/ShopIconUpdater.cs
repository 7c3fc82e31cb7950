using Engine;

namespace HollowLantern;

/// <summary>A mark that is there while a shop has something to show, with the time until the first of what can still be bought ends.</summary>
public sealed class ShopIconUpdater : UIComponent
{
    /// <summary>Off: the running mode.</summary>
    [Field] private ToggleValue<MasterGameModeType> _gameMode;
    [Field] private string _shopId = "";
    [Field] private ContentsChecker? _contentsChecker;
    [Field] private ToggleComponent? _toggle, _toggleTime;
    [Field] private LocalizationText? _textTime;

    public void Refresh()
    {
        var mode = _gameMode.IsEnabled ? _gameMode.Value : GameManager.Instance.GameMode;
        var (isDisplayed, left) = (false, double.PositiveInfinity);
        if (MonetizationManager.TryGetShop(mode, _shopId, out var shop) && UserData.Data.GetGameData(mode == MasterGameModeType.None ? MasterGameModeType.Main : mode) is { } game)
        {
            foreach (var (id, stages) in shop.Placements)
            {
                game.ShopData.TryGetPlacementState(_shopId, id, out var state);
                if (state.Stage < 0 || state.Stage >= stages.Count) continue;
                var place = stages[state.Stage];
                if (!place.IsDisplayed()) continue;
                isDisplayed = true;
                if (!place.IsSoldOut()) left = Math.Min(left, TimeLeft(place, state));
            }
        }
        if (isDisplayed && _contentsChecker.Exists())
        {
            _contentsChecker.Refresh();
            isDisplayed = _contentsChecker.IsValid;
        }
        var hasTime = double.IsFinite(left);
        E.SetToggle(_toggle, isDisplayed);
        E.SetToggle(_toggleTime, hasTime);
        if (hasTime) E.SetText(_textTime, C.GetTimeMessage(left));
    }

    protected override void OnEnable()
    {
        MonetizationManager.OnPurchased += Refresh;
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        MonetizationManager.OnPurchased -= Refresh;
        UIManager.Instance.OnTimeSeconds -= Refresh;
    }

    /// <summary>Seconds; without end when it stays.</summary>
    private static double TimeLeft(PlacementData place, UserData.PlacementStateData state)
    {
        if (state.ExpiryTimestamp is { IsValid: true, IsNotOver: true }) return (state.ExpiryTimestamp - Timestamp.Now).TotalSeconds;
        if (!place.IsInSale() || !state.IsTimeValid || UserData.Data.Shop.GetProductState(place.ProductId).IsLocked) return double.PositiveInfinity;
        var end = (Timestamp)place.GetContinuousLimitSaleTime();
        return end < Timestamp.Max ? (end - Timestamp.Now).TotalSeconds : double.PositiveInfinity;
    }
}
