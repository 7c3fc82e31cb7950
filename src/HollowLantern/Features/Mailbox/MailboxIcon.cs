using Engine;

namespace HollowLantern;

/// <summary>Marks whatever leads to the mailbox while a letter asks for attention.</summary>
public sealed class MailboxIcon : UIComponent
{
    [Field] private SceneObject? _alert;

    protected override void OnEnable()
    {
        Refresh();
        MainManager.Instance.OnNewMailStateChanged += Refresh;
    }

    protected override void OnDisable() => MainManager.Instance.OnNewMailStateChanged -= Refresh;

    private void Refresh() => E.SetActive(_alert, MainManager.Instance.IsMailAlert);
}
