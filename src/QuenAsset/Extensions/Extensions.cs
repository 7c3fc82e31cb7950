using Engine;

namespace QuenAsset;

/// <summary>Copies that share nothing with their source.</summary>
public static class Extensions
{
    /// <summary>A curve drawn by hand is copied by its keys alone.</summary>
    public static Interpolation Copy(this Interpolation interpolator) =>
        interpolator.Curve is { } curve ? interpolator with { Curve = new AnimationCurve(curve.Keys) } : interpolator;

    /// <summary>The copy wraps no times.</summary>
    public static Easing Copy(this Easing easing) => new(easing.Curve.Copy()) { Type = easing.Type, Function = easing.Function };
}
