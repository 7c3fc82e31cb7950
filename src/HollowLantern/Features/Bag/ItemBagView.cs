using Engine;

namespace HollowLantern;

/// <summary>A kind of thing in the bag, and how much there is of it.</summary>
public sealed class ItemBagView : UIComponent
{
    [Field(IsRequired = true)] private ElementView _view = null!;
    [Field(IsRequired = true)] private ValueLabel _label = null!;
    [Field] private ToggleComponent? _toggleLabel;

    public void Set(ElementInfo info, bool isLargeNumber, bool useLabel)
    {
        E.SetInfo(_view, info);
        (_label.UseShortNumber, _label.IsLargeNumber) = (!isLargeNumber, isLargeNumber);
        _label.ElementId = info.ToElementId();
        E.SetToggle(_toggleLabel, useLabel);
    }
}
