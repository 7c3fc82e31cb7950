namespace QuenAsset;

/// <summary>A value that changes over a ratio from 0 to 1. Copies share their easing; see <see cref="Copy"/>.</summary>
public struct FromTo01Curve : IRatioCurve<float>, ICloneable
{
    public Easing? Easing;
    public float From;
    public float To;

    public static FromTo01Curve None => new() { Easing = Easings.Usual };
    public static FromTo01Curve Default => new() { Easing = Easings.Usual, To = 1f };
    public static FromTo01Curve Linear => new() { Easing = new(), To = 1f };
    public static FromTo01Curve Sine => new() { Easing = Easings.Sine, To = 1f };

    public readonly float Evaluate(float ratio) => Evaluate(CurveDirection.Forward, ratio);
    public readonly float Evaluate(CurveDirection direction, float ratio) => CurveBlend.Between(Easing, direction, From, To, ratio);

    /// <summary>A record with an easing of its own, which wraps no times.</summary>
    public readonly FromTo01Curve Copy() => this with { Easing = Extensions.Copy(Easing!) };
    public readonly object Clone() => Copy();

    readonly float ICurve<float>.At(CurveDirection direction, float elapsed, float duration) => Evaluate(direction, CurveBlend.Ratio(elapsed, duration));

    public override readonly string ToString() => $"[FromTo01Curve] From: {From}, To: {To}";
}
