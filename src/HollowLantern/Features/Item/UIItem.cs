using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The shelf of things to be used.</summary>
[UIResourcePath("UI/Item", "UIItem"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIItem : UIPopup
{
    [Field] private ItemPanel _panel = null!;

    public ItemPanel Panel => _panel;
}
