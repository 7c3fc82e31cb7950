using Engine;

namespace HollowLantern;

/// <summary>Raises the people of the explored seas: two charges fill, and then they go a step further.</summary>
public sealed class KardashevDevicePanel : GameContentsUI, IStepBack
{
    [Field] private KardashevDeviceView[] _views = [];
    [Field] private UIPanel _panelUpgrade = null!;
    [Field] private ToggleComponent? _toggleNotAvailable, _toggleNextAvailable, _toggleWaiting, _toggleMax, _toggleUpgrade;
    [Field] private LocalizationText? _textName, _textBonusCurrent, _textBonusNext;
    [Field] private LocalizationText[] _textCivilLevel = [];
    [Field] private CivilLevelView? _current, _next;
    [Field] private CivilChargeView _chargeSciencePoint = null!, _chargeRuinShard = null!;
    [Field] private ValueLabel? _labelUpgradeCost;
    [Field] private WiredEvent _onUpgrade;

    private readonly AreaWatch _watch;
    private int _selectedAreaId = -1;
    private MasterExploration _master;

    /// <summary>Whether the chosen people have a next level that is charged.</summary>
    private bool _isUpgradable;
    private double _target;

    public KardashevDevicePanel() => _watch = new(() => Refresh(Game));

    public void OnSelect(AreaView? view)
    {
        _selectedAreaId = view is null || view.AreaID == _selectedAreaId ? -1 : view.AreaID;
        Refresh(Game);
    }

    public void ClearSelection() => OnSelect(null);

    public bool GoBack()
    {
        if (_selectedAreaId < 0) return false;
        ClearSelection();
        return true;
    }

    public void OnClickUpgradeChargeScience() => UpgradeCharge(MasterElementType.SciencePoint, _chargeSciencePoint);
    public void OnClickUpgradeChargeRuin() => UpgradeCharge(MasterElementType.RuinShard, _chargeRuinShard);

    public void OnClickUpgrade()
    {
        if (Game is not { } game || !_isUpgradable) return;
        var result = game.CanExplorationCivilLevelUpgrade(_selectedAreaId);
        if (result == ResultCode.Success) UICommon.OpenButton2TextKey("civil_level_upgrade", "civil_level_upgrade_alert", _ => Upgrade());
        else UIManager.Instance.ShowToast(result);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var view in _views) view.OnSelect += OnSelect;
        _panelUpgrade.HideImmediately();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _watch.Follow(GameData, _selectedAreaId);
        _isUpgradable = false;
        if (GameData is not { } data) return;
        var isShown = _selectedAreaId >= 1 && M.Data.TryGetExploration(_selectedAreaId, out _master);
        if (isShown) Show(data);
        _panelUpgrade.Set(isShown, isImmediately: false);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnSciencePointChanged -= OnSciencePointChanged;
        save.OnRuinShardChanged -= OnRuinShardChanged;
        if (!isOn) return;
        save.OnSciencePointChanged += OnSciencePointChanged;
        save.OnRuinShardChanged += OnRuinShardChanged;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        RefreshProgress();
    }

    private void Show(UserData.IReadOnlyGameData data)
    {
        E.SetTextKey(_textName, Localization.GetNameKey(_master.Name));
        var area = data.GetExplorationDimensionData(_selectedAreaId);
        var completed = data.CountCompletedDimensions(_selectedAreaId);
        var (level, max) = (area.CivilLevel, M.Data.ExplorationSetting.DimensionCount);
        var isKnown = area.IsUnlocked && completed > 0;
        E.SetToggle(_toggleNotAvailable, !isKnown);
        _isUpgradable = isKnown && level < max && level < completed;
        E.SetToggle(_toggleMax, isKnown && level >= max);
        E.SetToggle(_toggleNextAvailable, _isUpgradable);
        E.SetToggle(_toggleWaiting, isKnown && !_isUpgradable && level < max);
        if (!isKnown) return;

        E.SetTextArgument(_textCivilLevel, C.GetRomeNumber(level));
        E.SetText(_textBonusCurrent, $"×{Math.Pow(_master.CivilLevelBonus, level)}");
        if (_current.Exists()) _current.Set(level);
        if (_next.Exists())
        {
            _next.Object.SetActive(level < max);
            if (level < max) _next.Set(level + 1);
        }
        if (level < max) E.SetText(_textBonusNext, $"×{Math.Pow(_master.CivilLevelBonus, level + 1)}");
        if (!_isUpgradable) return;

        _target = _master.GetCivilChargeTarget(level);
        _chargeSciencePoint.Begin(area.CivilChargeScienceLevel, _target);
        _chargeRuinShard.Begin(area.CivilChargeRuinLevel, _target);
        if (_labelUpgradeCost.Exists()) _labelUpgradeCost.ComparingValue = _master.GetCivilLevelUpgradeCost(level);
        OnSciencePointChanged(data);
        OnRuinShardChanged();
        RefreshProgress();
    }

    private void RefreshProgress()
    {
        if (!_isUpgradable || GameData is not { } data) return;
        var area = data.GetExplorationDimensionData(_selectedAreaId);
        _chargeSciencePoint.SetProgress(area.CivilChargeScience, _target, area.CivilChargeScienceLevel);
        _chargeRuinShard.SetProgress(area.CivilChargeRuin, _target, area.CivilChargeRuinLevel);
        E.SetToggle(_toggleUpgrade, area.CivilChargeScience >= _target && area.CivilChargeRuin >= _target && UserData.Data.RuinStone >= _master.GetCivilLevelUpgradeCost(area.CivilLevel));
    }

    private void OnSciencePointChanged(UserData.IReadOnlyGameData data)
    {
        if (data != GameData || !_isUpgradable) return;
        var cost = GetChargeCost(data, MasterElementType.SciencePoint);
        _chargeSciencePoint.SetCost(cost, cost <= data.SciencePoint, static cost => cost.Display());
    }

    private void OnRuinShardChanged()
    {
        if (!_isUpgradable || GameData is not { } data) return;
        var cost = GetChargeCost(data, MasterElementType.RuinShard);
        _chargeRuinShard.SetCost(cost, UserData.Data.RuinShard >= cost.ToLong(), static cost => C.GetShortNumberString(cost.ToLong()));
    }

    private LargeNumber GetChargeCost(UserData.IReadOnlyGameData data, MasterElementType type)
    {
        var area = data.GetExplorationDimensionData(_selectedAreaId);
        return _master.GetCivilChargeUpgradeCost(type, area.GetCivilChargeLevel(type), area.CivilLevel);
    }

    private void UpgradeCharge(MasterElementType type, CivilChargeView charge)
    {
        if (Game is not { } game || !_isUpgradable) return;
        if (IsDone(game.ExplorationCivilChargeUpgrade(_selectedAreaId, type))) charge.InvokeOnUpgrade();
    }

    private void Upgrade()
    {
        if (Game is { } game && IsDone(game.ExplorationCivilLevelUpgrade(_selectedAreaId))) _onUpgrade.Invoke();
    }

    private bool IsDone(ResultCode result)
    {
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        else Refresh(Game);
        return result == ResultCode.Success;
    }
}
