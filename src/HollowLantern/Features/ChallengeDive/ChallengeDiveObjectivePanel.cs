using Engine;
using static HollowLantern.DimensionalDiveTargetType;

namespace HollowLantern;

/// <summary>The levels of one record, a tab for each. A tab opens where the player is.</summary>
public sealed class ChallengeDiveObjectivePanel : UIComponent
{
    private const float Room = 10f;

    [Field] private ToggleGroupComponent _toggleTab = null!;
    [Field(IsRequired = true)] private ScrollPanel _scrollPanel = null!;
    [Field(IsRequired = true)] private ChallengeDiveObjectiveView _view = null!;
    [Field] private ToggleComponent? _toggleShowTarget;

    private readonly List<ChallengeDiveObjectiveView.ViewData> _dataList = [];
    private readonly HashSet<DimensionalDiveTargetType> _tagInit = [];
    private DimensionalDiveTargetType _tab;

    public void Refresh()
    {
        _dataList.Clear();
        var achieved = DiveTrack.AchievedLevel(UserData.Data.ChallengeDive, _tab);
        foreach (var row in M.Data.DimensionDiveObjectiveList)
            if (row.Level == 1 || DiveTrack.BonusOf(row, _tab) != MasterUpgradeType.None) _dataList.Add(new(_tab, row, achieved));
        _scrollPanel.Show(_dataList, _view);
        E.SetToggle(_toggleShowTarget, _tab != Rank);
        if (!_tagInit.Add(_tab)) return;
        Main.NextFrame(this, () => _scrollPanel.MoveTo(achieved - 1, Room, Room));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _toggleTab.SetValueWithoutNotify(DiveTrack.KeyOf(_tab));
        _toggleTab.OnValueChanged += OnTabChanged;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    private void OnTabChanged(string? key)
    {
        for (var tab = Rank; tab <= DStone; tab++)
            if (DiveTrack.KeyOf(tab) == key) _tab = tab;
        Refresh();
    }
}
