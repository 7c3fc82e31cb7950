using Engine;

namespace HollowLantern;

/// <summary>Tells from outside whether anything is being forged.</summary>
public sealed partial class ForgeIcon : UIComponent
{
    [Field] private ToggleComponent? _toggle;

    public void Refresh() => E.SetToggle(_toggle, UserData.Data.IsAnyForgeMaking());

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}
