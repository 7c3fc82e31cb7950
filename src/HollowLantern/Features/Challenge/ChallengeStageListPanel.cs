using Engine;

namespace HollowLantern;

/// <summary>Lists all stages of a challenge, and tells which one the player takes.</summary>
public abstract class ChallengeStageListPanel : GameContentsUI
{
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ChallengeStageView _view = null!;
    [Field] private LocalizationText? _textNormalDrop, _textEliteDrop, _textBossDrop;
    [Field] private ToggleComponent? _toggleDropInfo;

    private readonly List<ChallengeStageView.ViewData> _dataList = [];
    private bool _isInit, _isViewDropInfo;

    public event Action<ChallengeStageView>? OnSelectStage;

    private protected abstract ChallengeStageTable Table { get; }

    /// <summary>Between the strength of the monsters and what they drop.</summary>
    public void OnClickViewDropInfo()
    {
        _isViewDropInfo = !_isViewDropInfo;
        Refresh(Game);
    }

    protected override void Refresh(Game? game)
    {
        if (!_isInit)
        {
            _isInit = true;
            _scrollPanel.OnInitComponent += row =>
            {
                if (row is ChallengeStageView view) view.OnSelect += chosen => OnSelectStage.SafeInvoke(chosen);
            };
        }
        if (Game is { } before) before.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        E.SetToggle(_toggleDropInfo, _isViewDropInfo);
        base.Refresh(game);
        _dataList.Clear();
        if (GameData is { } data) Fill(game!, data);
        _scrollPanel.Show(_dataList, _view);
        if (GameData is null) return;
        _scrollPanel.MoveTo(Table.SelectedStage - 1, center: true);
        game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    private void Fill(Game game, UserData.IReadOnlyGameData data)
    {
        var (status, table) = (game.UpgradeStatus, Table);
        var map = data.ChaosChamberMapUnlock > 0 ? status.Get(MasterUpgradeType.MapDrop, 1.0) : 0.0;
        var ruin = data.ChaosChamberRuinUnlock > 0 ? status.Get(MasterUpgradeType.RuinDrop, 1.0) : 0.0;
        foreach (var row in M.Data.BlockBattleList)
        {
            if (!table.IsStage(row)) continue;
            var (stage, finds) = (table.StageOf(row), table.FindsOf(row));
            _dataList.Add(new(row, stage, table.UnlockedStage < stage, table.SelectedStage == stage, _isViewDropInfo, map * finds.Map, ruin * finds.RuinShard));
        }
        var factor = status.Get(table.Drop, 0.0) * 0.01 + 1.0;
        E.SetText(_textNormalDrop, $"{factor:0.##}");
        E.SetText(_textEliteDrop, $"{table.Elite.Drop * factor:0.##}");
        E.SetText(_textBossDrop, $"{table.Boss.Drop * factor:0.##}");
    }

    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus lasting) => Refresh(Game);
}
