using Engine;

namespace HollowLantern;

/// <summary>What a draw may give when all of it is equally likely.</summary>
[UIResourcePath("UI/Shop", "UIEvenChances"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIEvenChances : UIPopup
{
    [Field] private EvenChances _things = null!;

    public void Set(IReadOnlyCollection<ElementInfo> things) => _things.Set(things);
}
