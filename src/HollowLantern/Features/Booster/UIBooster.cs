using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Three rockets that raise gold, damage and power for a while. On the second page they are made stronger.</summary>
[UIResourcePath("UI/Booster", "UIBooster"), UIManage(UIInstanceType.Single, Caching)]
public sealed partial class UIBooster : UIPopup
{
    [Field] private ToggleGroupComponent? _toggleTab;

    /// <summary>On for all who have to pay.</summary>
    [Field] private ToggleComponent? _togglePromotion;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;

    public void Refresh() => E.SetToggle(_togglePromotion, UserData.Data.GetStateValue(UserState.Membership_Booster) == 0);

    protected override void OnOpen()
    {
        base.OnOpen();
        E.SetToggle(_toggleTab, "active");
        Refresh();
        _save = UserData.Data;
        _save.OnMembershipStateChanged += Refresh;
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (_save is { } save) save.OnMembershipStateChanged -= Refresh;
        _save = null;
    }
}
