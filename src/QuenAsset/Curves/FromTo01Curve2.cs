using System.Numerics;

namespace QuenAsset;

/// <summary>A place that changes over a ratio from 0 to 1. Copies share their easing; see <see cref="Copy"/>.</summary>
public struct FromTo01Curve2 : IRatioCurve<Vector2>, ICloneable
{
    public Easing? Easing;
    public Vector2 From;
    public Vector2 To;

    public static FromTo01Curve2 None => new() { Easing = Easings.Usual };
    public static FromTo01Curve2 Default => new() { Easing = Easings.Usual, To = Vector2.One };
    public static FromTo01Curve2 Linear => new() { Easing = new(), To = Vector2.One };
    public static FromTo01Curve2 Sine => new() { Easing = Easings.Sine, To = Vector2.One };

    public readonly Vector2 Evaluate(float ratio) => Evaluate(CurveDirection.Forward, ratio);
    public readonly Vector2 Evaluate(CurveDirection direction, float ratio) => CurveBlend.Between(Easing, direction, From, To, ratio);

    /// <summary>A record with an easing of its own, which wraps no times.</summary>
    public readonly FromTo01Curve2 Copy() => this with { Easing = Extensions.Copy(Easing!) };
    public readonly object Clone() => Copy();

    readonly Vector2 ICurve<Vector2>.At(CurveDirection direction, float elapsed, float duration) => Evaluate(direction, CurveBlend.Ratio(elapsed, duration));

    public override readonly string ToString() => $"[FromTo01Curve2] From: {From}, To: {To}";
}
