using Engine;

namespace HollowLantern;

/// <summary>One study: what it does now and at the next level, how far it is, and the price of the next levels.</summary>
public sealed class ResearchView : ScrollComponent<ResearchView.ViewData>
{
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textName, _textDesc, _textLevel, _textCost, _textUpgradeCount;
    [Field] private Gauge? _gaugeLevel;
    [Field] private ToggleComponent? _toggleUpgradable, _toggleLocked, _toggleMax;
    [Field] private WiredEvent<ResearchView> _onResearch;

    /// <summary>Where a tutorial points: the first study of all, while it can be paid.</summary>
    [Field] private SceneObject? _studyMark;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private LargeNumber _cost, _costDisplay = -1.0;
    private int _upgradeCount, _upgradeCountDisplay = -1;

    public readonly record struct ViewData(MasterUpgrade Master);

    public event Action<ResearchView>? OnResearch;

    public bool IsLocked { get; private set; }
    public bool IsMaxLevel { get; private set; }

    private bool IsFirst
    {
        get
        {
            foreach (var row in M.Data.UpgradeList)
                if (C.GetDataIdType(row.Id) == DataIdType.Research) return row.Id == Data.Master.Id;
            return false;
        }
    }

    private bool HasRow => Data.Master.ByteBuffer is not null;

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && HasRow);

    public override void Refresh()
    {
        if (!HasRow || GameManager.Instance.Game is not { } game) return;
        var (row, gameData) = (Data.Master, game.GameData);
        var level = gameData.GetResearchData(row.Id).Level;
        IsLocked = gameData.Tier < row.Tier && !gameData.UnlockedTier.Contains(row.Tier);
        IsMaxLevel = level >= row.MaxLevel;

        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Research, Id = row.Id });
        E.SetTextKey(_textName, Localization.GetNameKey(row.Name));
        var (bonus, includeNext) = ((Multiplier(game, row.Id) - 1.0).ToDouble() * 100.0, !IsMaxLevel);
        E.SetLocalizeFunction(_textDesc, () => Localization.GetDesc(row, level, includeNext, bonus));
        E.SetText(_textLevel, $"{level}/{row.MaxLevel}");
        E.SetGauge(_gaugeLevel, level, 0f, row.MaxLevel);

        RefreshPrice(game);
        RefreshCost();
        RefreshUpgradeCount();
        OnGoldChanged();
        E.SetToggle(_toggleLocked, IsLocked);
        E.SetToggle(_toggleMax, IsMaxLevel);
    }

    public void RefreshCost()
    {
        if (_cost == _costDisplay) return;
        _costDisplay = _cost;
        E.SetText(_textCost, _cost.Display());
    }

    public void RefreshUpgradeCount()
    {
        if (_upgradeCount == _upgradeCountDisplay) return;
        _upgradeCountDisplay = _upgradeCount;
        E.SetText(_textUpgradeCount, $"x{_upgradeCount}");
    }

    public void OnGoldChanged()
    {
        if (IsLocked || IsMaxLevel) return;
        var game = GameManager.Instance.Game;
        if (game is not null && UserData.Data.UpgradeButtonCount <= 0)
        {
            RefreshPrice(game);
            RefreshCost();
            RefreshUpgradeCount();
        }
        var isPayable = game is not null && _upgradeCount > 0 && _cost <= game.GameData.Gold;
        E.SetToggle(_toggleUpgradable, isPayable);
        E.SetActive(_studyMark, isPayable && IsFirst);
    }

    public void OnClickUpgrade()
    {
        if (!HasRow || IsLocked || IsMaxLevel || GameManager.Instance.Game is not { } game) return;
        var result = game.Research(Data.Master.Id, UserData.Data.UpgradeButtonCount);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Refresh();
        _onResearch.Invoke(this);
        OnResearch?.Invoke(this);
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUpgradeButtonCountChanged += Refresh;
    }

    protected override void OnDisable() => _save.OnUpgradeButtonCountChanged -= Refresh;

    /// <summary>The price of as many levels as the player buys at once.</summary>
    private void RefreshPrice(Game game) => Expression.ResearchCost(
        Data.Master.Id, game.GameData.GetResearchData(Data.Master.Id).Level, game.UpgradeStatus, game.GameData.Gold, UserData.Data.UpgradeButtonCount,
        out _cost, out _upgradeCount);

    /// <summary>What the war AI and others add to all that the study gives.</summary>
    private static LargeNumber Multiplier(Game game, int id)
    {
        LargeNumber result = 1.0;
        if (game.GameData.WarAIUpgrades.TryGetValue(id, out var upgrade) && upgrade.Level >= 1 && M.Data.TryGetWarAI(upgrade.Id, out var ai))
            result *= (ai.Bonus * upgrade.Level + 100.0) * 0.01;
        if (game.UpgradeStatus.TargetEnhances.TryGetValue(id, out var enhance)) result *= enhance;
        return result;
    }
}
