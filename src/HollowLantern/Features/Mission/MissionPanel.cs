using Engine;

namespace HollowLantern;

/// <summary>The missions of one group.</summary>
public sealed class MissionPanel : MissionListPanel
{
    [Field] private string _groupId = "";
    [Field] private MissionView _view = null!;

    /// <summary>They are for those with the membership.</summary>
    [Field] private bool _isEpicMission;
    [Field] private ToggleComponent? _toggleLocked;

    /// <summary>Else they are a promise, with the rank that opens them.</summary>
    [Field] private bool _hideLockedMission;

    public string GroupId => _groupId;

    private bool IsLocked => _isEpicMission && UserData.Data.GetStateValue(UserState.Membership_Mission) == 0;

    public void Set(string groupId)
    {
        _groupId = groupId;
        Refresh();
    }

    public override ScrollComponent? GetTemplate(int index) => _view;

    /// <summary>Whether every stage was claimed.</summary>
    public static bool IsFinished(MasterMission master) => M.GetMissionStage(master.Id, Book.GetMissionData(master.Id).Stage).ByteBuffer is null;

    public static int Sort(MissionView.ViewData a, MissionView.ViewData b)
    {
        var (isDone, isOtherDone) = (IsFinished(a.Master), IsFinished(b.Master));
        if (isDone != isOtherDone) return isDone ? 1 : -1;
        if (!isDone)
        {
            if (a.IsLocked != b.IsLocked) return a.IsLocked ? 1 : -1;
            if (a.IsLocked) return a.Master.UnlockRank.CompareTo(b.Master.UnlockRank);
            var (isReady, isOtherReady) = (IsReady(a.Master), IsReady(b.Master));
            if (isReady != isOtherReady) return isReady ? -1 : 1;
        }
        return a.Master.Sort.CompareTo(b.Master.Sort);

        static bool IsReady(MasterMission master) => Book.GetMissionData(master.Id) is var data && data.IsRewardReady(data.Stage);
    }

    public override void OnMembershipStateChanged()
    {
        E.SetToggle(_toggleLocked, IsLocked);
        RefreshRewardReady();
    }

    public void OnRewarded(MissionView view) => Refresh();

    protected override void OnInit(ScrollPanel list) => list.OnInitComponent += view =>
    {
        if (view is MissionView mission) mission.OnRewarded += OnRewarded;
    };

    protected override void Fill(List<MissionView.ViewData> list)
    {
        AddGroup(list, _groupId, IsRankLocked);
        if (_hideLockedMission) list.RemoveAll(static data => data.IsLocked);
        E.SetToggle(_toggleLocked, IsLocked);
    }

    protected override int Compare(MissionView.ViewData a, MissionView.ViewData b) => Sort(a, b);
    protected override bool IsAnyRewardReady() => !IsLocked && IsAnyRewardReady(_groupId, IsOpen);

    protected override RewardResultInfo? ClaimAll()
    {
        if (IsLocked) return null;
        var result = Book.GetAllRewards(_groupId, IsOpen, out var rewards);
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        return rewards;
    }

    private static bool IsRankLocked(MasterMission master) => master.UnlockRank > UserData.Data.MainGame.AchievedRank;
    private static bool IsOpen(MasterMission master) => !IsRankLocked(master);
}
