using Engine;

namespace QuenAsset;

/// <summary>The easings that curve records begin with, new each time since they may be changed.</summary>
internal static class Easings
{
    public static Easing Usual => new(new Interpolation(InterpolationKind.AccelerateDecelerate));
    public static Easing Sine => new(new Interpolation(InterpolationKind.Sine));
}
