using Engine;

namespace HollowLantern;

/// <summary>Leads to what drops of one kind, and how often.</summary>
public sealed class DropControlButton : UIComponent
{
    [Field] private DataIdType _type;

    public void OnClickButton() => UIManager.Instance.OpenUI<UIDropControl>(ui =>
    {
        if (ui.Exists()) ui.Set(_type);
    });
}
