using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The player's letters. It is kept, so it stands at once whenever it is opened again.</summary>
[UIResourcePath("UI/Common/Mailbox", "UIMailbox"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIMailbox : UIPopup
{
    [Field] private ScrollPanel? _scrollPanel;

    /// <summary>However far it was scrolled the last time, it begins with the newest letter.</summary>
    protected override void OnShow(float ratio)
    {
        base.OnShow(ratio);
        if (_scrollPanel.Exists()) _scrollPanel.DirectedNormalizedPosition = 1f;
    }
}
