using Engine;

namespace HollowLantern;

/// <summary>Before a walk: truth crystals buy boards, and the player takes the one that he likes best.</summary>
public sealed class TruthPathSelectionPanel : GameContentsUI
{
    /// <summary>What a new board costs, and how likely each grade is on it.</summary>
    [Field] private UIPanel? _creationPanel;
    [Field] private ToggleComponent? _togglePlay, _toggleCanCreate;
    [Field] private GradeValues? _chances;
    [Field] private LocalizationText? _textCost, _textGridCount;

    /// <summary>As many as the player may have.</summary>
    [Field] private List<TruthPathGridPreview> _previews = [];

    private bool _isCreationMode;

    private int GridCount => GameData!.TruthPathGridDataList.Count;
    private static MasterTruthPathSetting Setting => M.Data.TruthPathSetting;

    public void OnClickChangeCost(int amount)
    {
        if (GameData is not null) Do(game => game.SetTruthPathGridCost(GameData.TruthPathGridCost + amount));
    }

    public void OnClickCreationMode()
    {
        if (GameData is null) return;
        _isCreationMode = true;
        ShowState();
    }

    public void OnClickCreate() => Do(game =>
    {
        var result = game.CreateTruthPathGrid();
        if (result == ResultCode.ReachedLimitation) return ResultCode.TruthPathGridCountFull;
        return result == ResultCode.Success ? game.SelectTruthPathGrid(GridCount - 1) : result;
    });

    public void OnClickPlay()
    {
        if (GameData is null) return;
        var index = GameData.TruthPathGridSelectedIndex;
        if (index < 0 || GridCount == 0) UIManager.Instance.ShowToast(ResultCode.TruthPathSelectGrid);
        else UICommon.OpenButton2TextKey("path_of_truth", "path_of_truth_play_alert", _ => Do(game => game.PlayTruthPath(index)));
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < _previews.Count; i++)
        {
            _previews[i].Index = i;
            _previews[i].OnSelect += preview => Game?.SelectTruthPathGrid(preview.Index);
        }
    }

    protected override void Refresh(Game? game)
    {
        var isFirst = GameData is null;
        base.Refresh(game);
        if (GameData is null) return;
        if (isFirst) _isCreationMode = GridCount == 0;
        ShowGrids();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        UIManager.Instance.OnTimeSeconds -= ShowState;
        save.OnTruthCrystalChanged -= OnStateChanged;
        save.OnTruthPathGridCostChanged -= OnStateChanged;
        save.OnTruthPathGridCreated -= OnGridCreated;
        save.OnTruthPathGridSelectedIndexChanged -= OnSelected;
        if (!isOn) return;
        UIManager.Instance.OnTimeSeconds += ShowState; // At midnight there are new walks, and nothing tells of it.
        save.OnTruthCrystalChanged += OnStateChanged;
        save.OnTruthPathGridCostChanged += OnStateChanged;
        save.OnTruthPathGridCreated += OnGridCreated;
        save.OnTruthPathGridSelectedIndexChanged += OnSelected;
    }

    private void OnStateChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) ShowState();
    }

    private void OnGridCreated(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) ShowGrids();
    }

    private void OnSelected(UserData.IReadOnlyGameData data)
    {
        if (data != GameData) return;
        _isCreationMode = false;
        ShowState();
    }

    private void ShowGrids()
    {
        for (var i = 0; i < _previews.Count; i++)
        {
            _previews[i].Object.SetActive(i < GridCount);
            if (i < GridCount) _previews[i].Set(GameData!.TruthPathGridDataList[i]);
        }
        E.SetText(_textGridCount, $"{GridCount}/{Setting.GridCreationCount}");
        ShowState();
    }

    private void ShowState()
    {
        if (GameData is not { } data) return;
        var selected = data.TruthPathGridSelectedIndex;
        if (_creationPanel.Exists()) _creationPanel.Set(_isCreationMode, isImmediately: false);
        var hasWalks = data.TruthPathGridCompletedCount < Setting.DayLimit;
        E.SetToggle(_togglePlay, selected >= 0 && selected < GridCount && hasWalks);
        E.SetToggle(_toggleCanCreate, hasWalks && data.TruthCrystal >= data.TruthPathGridCost && GridCount < Setting.GridCreationCount);
        foreach (var preview in _previews) preview.IsSelected = !_isCreationMode && preview.Index == selected;
        if (!_isCreationMode) return;
        E.SetText(_textCost, $"{data.TruthPathGridCost:N0}");
        var costLevel = Setting.CostUnit == 0 ? 0 : data.TruthPathGridCost / Setting.CostUnit;
        _chances?.SetOdds(Game!.UpgradeStatus.Get(MasterUpgradeType.TruthPathMysticGrade, 0) > 0, grade => Expression.TruthPathGradeWeight(grade, costLevel));
    }
}
