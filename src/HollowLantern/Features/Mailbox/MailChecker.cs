using Engine;

namespace HollowLantern;

/// <summary>On while a letter asks for attention; it looks once a second.</summary>
public sealed class MailChecker : UIComponent
{
    [Field] private ToggleComponent? _toggle;

    public void Refresh() => E.SetToggle(_toggle, MainManager.Instance.IsMailAlert);

    protected override void OnEnable()
    {
        Refresh();
        UIManager.Instance.OnTimeSeconds += Refresh;
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}
