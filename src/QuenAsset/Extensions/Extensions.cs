using Engine;

namespace QuenAsset;

public static class Extensions
{
    /// <summary>A copy that shares nothing with its source. A curve drawn by hand is copied by its keys alone.</summary>
    public static Interpolation Copy(this Interpolation interpolator) =>
        interpolator.Curve is { } curve ? interpolator with { Curve = new AnimationCurve(curve.Keys) } : interpolator;

    /// <summary>The copy wraps no times.</summary>
    public static Easing Copy(this Easing easing) => new(easing.Curve.Copy()) { Type = easing.Type, Function = easing.Function };

    /// <summary>How far a time component is; 0 without one.</summary>
    public static double GetTime(this TimeComponent? component) => component.Exists() ? component.Time : 0.0;
}
