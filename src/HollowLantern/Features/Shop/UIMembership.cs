using Engine;

namespace HollowLantern;

/// <summary>What the player's memberships bring.</summary>
[UIResourcePath("UI/Shop", "UIMembership"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIMembership : UIPopup
{
    [Field] private ToggleComponent? _toggleEffectPanel;
    [Field] private ToggleComponent? _toggleAdsMembership, _toggleBoosterMembership, _toggleMissionMembership;
    [Field] private ToggleComponent? _togglePowerMembership, _toggleSoulMembership, _toggleScienceMembership;
    [Field] private LocalizationText? _textGoldBonus;

    protected override void OnEnable()
    {
        base.OnEnable();
        UserData.Data.OnMembershipStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UserData.Data.OnMembershipStateChanged -= Refresh;
    }

    private void Refresh()
    {
        var data = UserData.Data;
        var isMember = data.IsAnyMembershipHave();
        E.SetToggle(_toggleEffectPanel, isMember);
        if (!isMember) return;
        Show(_toggleAdsMembership, "ms_ads");
        Show(_toggleBoosterMembership, "ms_booster");
        Show(_toggleMissionMembership, "ms_mission");
        Show(_togglePowerMembership, "ms_power");
        Show(_toggleSoulMembership, "ms_soul");
        Show(_toggleScienceMembership, "ms_science");
        E.SetText(_textGoldBonus, $"×{data.GetMembershipGoldBonus():0.#}");

        void Show(ToggleComponent? toggle, string id) => E.SetToggle(toggle, data.GetStateValue(id) > 0);
    }
}
