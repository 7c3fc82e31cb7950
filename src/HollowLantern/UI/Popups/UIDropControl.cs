using Engine;

namespace HollowLantern;

/// <summary>What drops, and how often, with a page for each kind of thing.</summary>
[UIResourcePath("UI/Common", "UIDropControl"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIDropControl : UIPopup
{
    /// <summary>Its states are called as the kinds, in snake case.</summary>
    [Field] private ToggleGroupComponent? _toggleTab;

    public void Set(DataIdType type) => E.SetToggle(_toggleTab, type.ToSnakeCase());
}
