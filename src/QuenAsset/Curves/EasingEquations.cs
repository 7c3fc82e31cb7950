/*
 * Gives Easing the height and the steepness of an equation at a time that it has already wrapped
 * to 0 to 1. Value and Slope take the same path: Linear and Spring are answered at once, Split
 * turns the other functions into a family and an end, and In works out both numbers together. A
 * formula and its derivative therefore stand side by side and have to be changed together. Nothing
 * is kept between calls.
 */
namespace QuenAsset;

/// <summary>
/// The easing equations between 0 and 1 with their slopes. Each family is written down as it eases in; easing out is
/// the same seen from the end, and in-out is one half of each.
/// </summary>
internal static class EasingEquations
{
    /// <summary>
    /// Split casts to this, so the order has to be that of the families in EasingFunction.
    /// </summary>
    private enum Family { Quad, Cubic, Quart, Quint, Sine, Expo, Circ, Bounce, Back, Elastic }

    private enum End { In, Out, Both }

    public static float Value(EasingFunction function, float t)
    {
        switch (function)
        {
            case EasingFunction.Linear: return Math.Clamp(t, 0f, 1f);
            case EasingFunction.Spring: return Spring(t).Value;
        }
        var (family, end) = Split(function);
        return end switch
        {
            End.In => In(family, t, false).Value,
            End.Out => 1f - In(family, 1f - t, false).Value,
            _ => t < 0.5f ? In(family, 2f * t, true).Value * 0.5f : 1f - In(family, 2f - 2f * t, true).Value * 0.5f,
        };
    }

    public static float Slope(EasingFunction function, float t)
    {
        switch (function)
        {
            case EasingFunction.Linear: return 1f;
            case EasingFunction.Spring: return Spring(t).Slope;
        }
        var (family, end) = Split(function);
        // No halving here, unlike in Value: the half height and the doubled time cancel out.
        // EaseInOutQuad at 0.25 has the value 0.5 * 0.5 * 0.5 = 0.125 and the slope 2 * 0.5 = 1.
        return end switch
        {
            End.In => In(family, t, false).Slope,
            End.Out => In(family, 1f - t, false).Slope,
            _ => In(family, t < 0.5f ? 2f * t : 2f - 2f * t, true).Slope,
        };
    }

    private static (Family, End) Split(EasingFunction function)
    {
        // Linear and Spring, 21 and 22, must be dealt with before, since the numbers behind them
        // move down by 2. EaseOutBack is 27 and becomes 25: 25 / 3 = 8 is Back, 25 % 3 = 1 is Out.
        var place = function < EasingFunction.Linear ? (int)function : (int)function - 2;
        if (place is < 0 or >= 30) throw new InvalidOperationException($"There is no easing equation {(int)function}.");
        return ((Family)(place / 3), (End)(place % 3));
    }

    private static (float Value, float Slope) In(Family family, float t, bool isHalf) => family switch
    {
        Family.Quad => (t * t, 2f * t),
        Family.Cubic => (t * t * t, 3f * t * t),
        Family.Quart => (t * t * t * t, 4f * t * t * t),
        Family.Quint => (t * t * t * t * t, 5f * t * t * t * t),
        Family.Sine => (1f - MathF.Cos(t * MathF.PI / 2f), MathF.PI / 2f * MathF.Sin(t * MathF.PI / 2f)),
        Family.Expo => Expo(t),
        Family.Circ => (1f - MathF.Sqrt(1f - t * t), t / MathF.Sqrt(1f - t * t)),
        Family.Bounce => Bounce(1f - t),
        Family.Back => Back(t, isHalf ? 1.70158f * 1.525f : 1.70158f),
        _ => Elastic(t, isHalf ? 0.45f : 0.3f),
    };

    private static (float, float) Expo(float t)
    {
        var value = MathF.Pow(2f, 10f * (t - 1f));
        // The power is still about 0.001 at 0, so the value is set to 0 there to begin exactly at
        // the start.
        return (t <= 0f ? 0f : value, 10f * MathF.Log(2f) * value);
    }

    private static (float, float) Back(float t, float back) => (t * t * ((back + 1f) * t - back), t * (3f * (back + 1f) * t - 2f * back));

    private static (float, float) Elastic(float t, float period)
    {
        if (t is <= 0f or >= 1f) return (t <= 0f ? 0f : 1f, 10f * MathF.Log(2f) * (t <= 0f ? 0f : 1f));
        var speed = MathF.Tau / period;
        var (sin, cos) = MathF.SinCos((t - 1f) * speed - MathF.PI / 2f);
        var size = MathF.Pow(2f, 10f * (t - 1f));
        return (-size * sin, -size * (10f * MathF.Log(2f) * sin + speed * cos));
    }

    /// <summary>A ball that comes to rest at the end, seen from there.</summary>
    private static (float, float) Bounce(float t)
    {
        // This is 2.75 squared, which makes the arcs meet at 1. The second ends 0.5 / 2.75 from
        // its middle: 0.25 + 0.75 = 1.
        const float fall = 7.5625f;
        var (shift, height) = t switch
        {
            < 1f / 2.75f => (0f, 0f),
            < 2f / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        t -= shift;
        // The slope is positive because two signs cancel: In passes 1 - t, and the height is taken
        // from 1.
        return (1f - (fall * t * t + height), 2f * fall * t);
    }

    private static (float Value, float Slope) Spring(float t)
    {
        var v = Math.Clamp(t, 0f, 1f);
        var angle = v * MathF.PI * (0.2f + 2.5f * v * v * v);
        var angleSlope = MathF.PI * (0.2f + 10f * v * v * v);
        var fading = MathF.Pow(1f - v, 2.2f);
        var (sin, cos) = MathF.SinCos(angle);
        var swing = sin * fading + v;
        // The product rule for sin * fading + v; the return applies it again for stretch, whose
        // own slope is -1.2.
        var swingSlope = cos * angleSlope * fading - sin * 2.2f * MathF.Pow(1f - v, 1.2f) + 1f;
        var stretch = 1f + 1.2f * (1f - v);
        return (swing * stretch, swingSlope * stretch - 1.2f * swing);
    }
}
