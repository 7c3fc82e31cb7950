using Engine;

namespace HollowLantern;

/// <summary>Things that are all equally likely: their chance is said once.</summary>
public sealed class EvenChances : UIComponent
{
    [Field] private LocalizationText _textChance = null!;
    [Field] private ElementPanel _elementPanel = null!;

    public void Set(IReadOnlyCollection<ElementInfo> things)
    {
        _textChance.SetTextKey("chances_even", $"{100m / things.Count:0.##}");
        _elementPanel.SetElements(things);
    }
}
