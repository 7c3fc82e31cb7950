/*
 * Moves a point between two places by the seconds passed. Evaluate makes a ratio of the time and
 * leaves the easing and the direction to CurveBlend, while CurveRoutines reads the duration and
 * calls At in each frame.
 */
using System.Numerics;

namespace QuenAsset;

/// <summary>A place that changes over some seconds. Copies share their easing; see <see cref="Copy"/>.</summary>
public struct FromToCurve2 : ITimedCurve<Vector2>, ICloneable
{
    /// <summary>
    /// Without one the point stays at its start: From, or To when mirrored.
    /// </summary>
    public Easing? Easing;
    public Vector2 From;
    public Vector2 To;

    /// <summary>In seconds.</summary>
    public float Duration;

    public static FromToCurve2 None => new() { Easing = Easings.Usual, Duration = 1f };
    public static FromToCurve2 Default => new() { Easing = Easings.Usual, To = Vector2.One, Duration = 1f };
    public static FromToCurve2 DefaultLinear => new() { Easing = new(), To = Vector2.One, Duration = 1f };
    public static FromToCurve2 Sine => new() { Easing = Easings.Sine, To = Vector2.One, Duration = 1f };

    public readonly Vector2 Evaluate(float time) => Evaluate(CurveDirection.Forward, time);
    /// <summary>
    /// A duration of 0 or less counts as the whole way done, so nothing is divided by zero.
    /// </summary>
    public readonly Vector2 Evaluate(CurveDirection direction, float time) => CurveBlend.Between(Easing, direction, From, To, CurveBlend.Ratio(time, Duration));

    /// <summary>A record with an easing of its own, which wraps no times.</summary>
    public readonly FromToCurve2 Copy() => this with { Easing = Extensions.Copy(Easing!) };
    public readonly object Clone() => Copy();

    readonly float ITimedCurve<Vector2>.Duration => Duration;
    /// <summary>
    /// The duration passed in is ignored, as the record's own one sets the pace.
    /// </summary>
    readonly Vector2 ICurve<Vector2>.At(CurveDirection direction, float elapsed, float duration) => Evaluate(direction, elapsed);

    public override readonly string ToString() => $"[FromToCurve2] From: {From}, To: {To}, Duration: {Duration}";
}
