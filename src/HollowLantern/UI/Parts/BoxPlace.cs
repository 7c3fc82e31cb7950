using Engine;

namespace HollowLantern;

/// <summary>Where the boxes of what is chosen in a list open. They belong to the list, but would be cut off at its page's edge.</summary>
public sealed class BoxPlace : UIComponent
{
    /// <summary>Puts a box on the place that stands above its list.</summary>
    public static void Take(UIComponent? box)
    {
        if (!box.Exists()) return;
        for (var at = box.Object.Parent; at is not null; at = at.Parent)
        {
            if (at.GetBelow<BoxPlace>(includeInactive: true) is not { } place) continue;
            box.Object.SetParent(place.Object);
            return;
        }
    }
}
