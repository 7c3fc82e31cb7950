using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The forge with its benches.</summary>
[UIResourcePath("UI/Forge", "UIForge"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIForge : UIPopup
{
    [Field] private ToggleGroupComponent? _toggleTab;

    /// <summary>Notes down that the player has been here, which puts the first mark out.</summary>
    [Field] private StateSetter? _visit;

    protected override void OnOpen()
    {
        base.OnOpen();
        E.SetToggle(_toggleTab, "forge");
        _visit.OrNull()?.SetState(1);
    }
}
