using Engine;

namespace HollowLantern;

/// <summary>Models of the explored seas around a core that strengthens them all.</summary>
public sealed class SimulationRoomPanel : GameContentsUI, IStepBack
{
    private const int Nothing = -1, Core = 0;

    [Field] private ToggleComponent? _toggleExpansion;
    [Field] private LocalizationText? _textCoreLevel, _textCoreBonus;
    [Field] private Gauge? _gaugeCoreLevel;
    [Field] private SimulationRoomView[] _views = [];
    [Field] private UIPanel _panelUpgradeCore = null!, _panelUpgradeArea = null!;
    [Field] private UpgradeView _upgradeViewCore = null!, _upgradeViewArea = null!;
    [Field] private WiredEvent _onUpgradeCore, _onUpgradeArea;

    private readonly AreaWatch _watch;

    /// <summary>An area's id, or one of the two above.</summary>
    private int _selectedAreaId = Nothing;

    public SimulationRoomPanel() => _watch = new(() => Refresh(Game));

    public void OnSelectView(AreaView? view) => Turn(view?.AreaID ?? Nothing);
    public void OnClickCore() => Turn(Core);
    public void ClearSelection() => Select(Nothing);

    public bool GoBack()
    {
        if (_selectedAreaId == Nothing) return false;
        ClearSelection();
        return true;
    }

    public void OnClickCoreUpgrade() => Answer(Game?.ExplorationSimulationCoreUpgrade(), _onUpgradeCore);
    public void OnClickAreaUpgrade() => Answer(Game?.ExplorationSimulationUpgrade(_selectedAreaId), _onUpgradeArea);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var view in _views) view.OnSelect += OnSelectView;
        _panelUpgradeCore.HideImmediately();
        _panelUpgradeArea.HideImmediately();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _watch.Follow(GameData, _selectedAreaId);
        if (GameData is not { } data) return;
        E.SetToggle(_toggleExpansion, ExpandingContents.IsExpandedBy(UserState.Content_Ruler));
        ShowCore(data);
        if (_selectedAreaId > Core) ShowArea(data.GetExplorationDimensionData(_selectedAreaId));
        _panelUpgradeCore.Set(_selectedAreaId == Core, isImmediately: false);
        _panelUpgradeArea.Set(_selectedAreaId > Core, isImmediately: false);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnNumberStateChanged -= OnNumberStateChanged;
        if (isOn) save.OnNumberStateChanged += OnNumberStateChanged;
    }

    private void ShowCore(UserData.IReadOnlyGameData data)
    {
        var max = 0;
        foreach (var row in M.Data.ExplorationList)
            if (data.GetExplorationDimensionData(row.Id).IsUnlocked) max++;
        var core = data.ExplorationSimulationCoreLevel;
        var bonus = Math.Pow(M.Data.ExplorationSetting.SimulationCoreUpgradeBonus, core);
        E.SetTextKey(_textCoreLevel, "lv", $"{core}/{max}");
        E.SetGauge(_gaugeCoreLevel, max < 1 ? 0f : (float)core / max);
        E.SetText(_textCoreBonus, $"×{bonus:0.#}");
        Show(_upgradeViewCore, core, max, "desc_up_explorationzonebonus_m", bonus, bonus * M.Data.ExplorationSetting.SimulationCoreUpgradeBonus, "next_level_value_multiply");
        if (M.Data.TryGetExploration(core + 1, out var next)) SetPrice(_upgradeViewCore, next.SimulationCoreCost, isGold: true);
    }

    private void ShowArea(UserData.ExplorationDimensionData area)
    {
        if (!area.IsUnlocked)
        {
            _selectedAreaId = Nothing;
            return;
        }
        var (level, bonus) = (area.SimulationUpgradeLevel, M.Data.ExplorationSetting.SimulationUpgradeBonus);
        Show(_upgradeViewArea, level, M.Data.ExplorationSetting.SimulationUpgradeLevelMax, "desc_up_explorationzone", bonus * level, bonus * (level + 1), "next_level_value_percent");
        if (!M.Data.TryGetExploration(area.AreaId, out var row)) return;
        E.SetTextKey(_upgradeViewArea.TextName, Localization.GetNameKey(row.Name));
        SetPrice(_upgradeViewArea, row.SimulationCost, isGold: false);
    }

    private static void Show(UpgradeView view, int level, int max, string key, double value, double next, string nextKey)
    {
        E.SetText(view.TextDesc, Localization.GetUpgradeDesc(key, value, next, level >= max ? null : nextKey, view.DescColorCode));
        view.SetLevel(level, max, null, isShowMaxLevel: true);
        E.SetToggle(view.ToggleMax, level >= max);
    }

    private static void SetPrice(UpgradeView view, long maps, bool isGold)
    {
        if (view.LabelCost.Exists()) view.LabelCost.Set(new ElementId { Type = MasterElementType.Map, Id = isGold ? 1 : 0 }, maps);
    }

    /// <summary>A click opens the box, the next one closes it, and a double click is one.</summary>
    private void Turn(int areaId)
    {
        if (!App.Pointer.IsDoubleClick) Select(areaId == _selectedAreaId ? Nothing : areaId);
    }

    private void Select(int areaId)
    {
        _selectedAreaId = areaId;
        Refresh(Game);
    }

    private void Answer(ResultCode? result, WiredEvent onUpgrade)
    {
        if (result is not { } code) return;
        if (code == ResultCode.Success)
        {
            Refresh(Game);
            onUpgrade.Invoke();
        }
        else UIManager.Instance.ShowToast(code);
    }

    private void OnNumberStateChanged(long key)
    {
        if (key == UserState.Content_Ruler) Refresh(Game);
    }
}
