using Engine;

namespace HollowLantern;

/// <summary>Advises the next memberships, a few at a time.</summary>
public sealed class MembershipPanel : UIComponent
{
    [Field] private int _showLimit = 3;
    [Field] private ToggleComponent? _toggleAdsMembership, _toggleBoosterMembership, _toggleMissionMembership;
    [Field] private ToggleComponent? _togglePowerMembership, _toggleSoulMembership, _toggleScienceMembership;

    private int _count;
    private UserData? _save;

    public void Refresh()
    {
        _count = 0;
        Set(_toggleAdsMembership, UserState.Membership_Ads);
        Set(_toggleBoosterMembership, UserState.Membership_Booster);
        Set(_toggleMissionMembership, UserState.Membership_Mission);
        Set(_togglePowerMembership, UserState.Membership_Power);
        Set(_toggleSoulMembership, UserState.Membership_Soul);
        Set(_toggleScienceMembership, UserState.Membership_Science);
    }

    public void Set(ToggleComponent? toggle, string stateId)
    {
        var isShown = _count < _showLimit && UserData.Data.GetStateValue(stateId) == 0;
        if (isShown) _count++;
        E.SetToggle(toggle, isShown);
    }

    public void OnClickButton() => UIManager.Instance.OpenUI<UIMembership>();

    protected override void OnEnable()
    {
        (_save = UserData.Data).OnMembershipStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        if (_save is not null) _save.OnMembershipStateChanged -= Refresh;
    }
}
