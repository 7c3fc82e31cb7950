using Engine;

namespace HollowLantern;

/// <summary>Several groups of missions one below the other, each with a look of its own, and some perhaps still to be bought.</summary>
public sealed class GeneralMissionPanel : MissionListPanel
{
    public sealed class GroupInfo
    {
        /// <summary>Its place among the groups.</summary>
        [NotField] public int Index;
        public string GroupId = "";

        /// <summary>What the save must remember; without it the group is open.</summary>
        public string UnlockStateId = "";
        public MissionView? View;

        internal bool IsLocked => UnlockStateId.Length > 0 && UserData.Data.GetStateValue(UnlockStateId) == 0;
    }

    [Field] private List<GroupInfo> _groupInfos = [];

    private readonly Dictionary<string, GroupInfo> _groupMap = [];

    /// <summary>Who changes the ids calls <see cref="ReloadGroupInfo"/> and <see cref="MissionListPanel.Refresh"/> afterwards.</summary>
    public IReadOnlyList<GroupInfo> GroupInfos => _groupInfos;

    public void ReloadGroupInfo()
    {
        _groupMap.Clear();
        for (var i = 0; i < _groupInfos.Count; i++)
        {
            _groupInfos[i].Index = i;
            _groupMap[_groupInfos[i].GroupId] = _groupInfos[i];
        }
    }

    public override ScrollComponent? GetTemplate(int index) =>
        IsInList(index) && GroupOf(DataList[index]) is { } group ? group.View : _groupInfos.FirstOrDefault()?.View;

    public override void OnMembershipStateChanged() => Refresh();

    protected override void OnInit(ScrollPanel list) => ReloadGroupInfo();

    protected override void Fill(List<MissionView.ViewData> list)
    {
        foreach (var group in _groupInfos)
        {
            var isLocked = group.IsLocked;
            AddGroup(list, group.GroupId, _ => isLocked);
        }
    }

    protected override int Compare(MissionView.ViewData a, MissionView.ViewData b) =>
        (GroupOf(a)?.Index ?? 0).CompareTo(GroupOf(b)?.Index ?? 0) is not 0 and var byGroup ? byGroup : MissionPanel.Sort(a, b);

    protected override bool IsAnyRewardReady() => _groupMap.Values.Any(static group => !group.IsLocked && IsAnyRewardReady(group.GroupId));

    protected override RewardResultInfo? ClaimAll()
    {
        RewardResultInfo? all = null;
        foreach (var group in _groupMap.Values)
        {
            if (group.IsLocked) continue;
            Book.GetAllRewards(group.GroupId, out var rewards);
            if (rewards is not null) all = C.Merge(all, rewards);
        }
        return all;
    }

    private GroupInfo? GroupOf(MissionView.ViewData data) => data.Master.GroupId is { } id ? _groupMap.GetValueOrDefault(id) : null;
}
