using Engine;

namespace HollowLantern;

/// <summary>All trials on one page, and the chosen one on the other.</summary>
public sealed class ChallengeDiveSpecialMissionPanel : UIComponent
{
    [Field(IsRequired = true)] private SwipePanel _swipePanel = null!;
    [Field(IsRequired = true)] private ScrollPanel _scrollPanel = null!;
    [Field(IsRequired = true)] private ChallengeDiveSpecialMissionView _view = null!, _detailView = null!;

    private readonly List<ChallengeDiveSpecialMissionView.ViewData> _dataList = [];
    private bool _isInit;

    public void Refresh()
    {
        if (!_isInit)
        {
            _isInit = true;
            _scrollPanel.OnInitComponent += OnCreateView;
            _detailView.OnReward += OnRewardView;
        }
        _dataList.Clear();
        foreach (var row in M.Data.DimensionDiveSpecialMissionList) _dataList.Add(new(row));
        _scrollPanel.Show(_dataList, _view);
    }

    public void OnClickBack() => _swipePanel.MoveTo(0, false);

    protected override void OnEnable()
    {
        base.OnEnable();
        _swipePanel.MoveTo(0, true);
        _detailView.Set(default);
        Refresh();
    }

    private void OnCreateView(ScrollComponent view)
    {
        if (view is not ChallengeDiveSpecialMissionView mission) return;
        mission.OnSelect += OnSelectView;
        mission.OnReward += OnRewardView;
    }

    private void OnSelectView(ChallengeDiveSpecialMissionView view)
    {
        _detailView.Set(view.Data);
        _swipePanel.MoveTo(1, false);
    }

    private void OnRewardView(ChallengeDiveSpecialMissionView view) => _scrollPanel.Refresh();
}
