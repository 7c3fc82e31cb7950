using Engine;

namespace HollowLantern;

/// <summary>The gold that all memberships of the player bring together, and the way to them.</summary>
public sealed class MembershipView : UIComponent
{
    [Field] private LocalizationText? _textBonus;

    private UserData? _save;

    public void Refresh() => E.SetText(_textBonus, $"x{UserData.Data.GetMembershipGoldBonus():0.#}");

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
