namespace QuenAsset;

/// <summary>A value that changes over some seconds. Copies share their easing; see <see cref="Copy"/>.</summary>
public struct FromToCurve : ITimedCurve<float>, ICloneable
{
    public Easing? Easing;
    public float From;
    public float To;

    /// <summary>In seconds.</summary>
    public float Duration;

    public static FromToCurve None => new() { Easing = Easings.Usual, Duration = 1f };
    public static FromToCurve Default => new() { Easing = Easings.Usual, To = 1f, Duration = 1f };
    public static FromToCurve Linear => new() { Easing = new(), To = 1f, Duration = 1f };
    public static FromToCurve Sine => new() { Easing = Easings.Sine, To = 1f, Duration = 1f };

    public readonly float Evaluate(float time) => Evaluate(CurveDirection.Forward, time);

    /// <summary>For what repeats for days: a time counted in floats would go by jerks.</summary>
    public readonly float Evaluate(double time) =>
        Evaluate((float)(Easing is { WrapMode: not Easing.WrapType.Clamp } && Duration > 0f ? time % (2.0 * Duration) : time));

    public readonly float Evaluate(CurveDirection direction, float time) => CurveBlend.Between(Easing, direction, From, To, CurveBlend.Ratio(time, Duration));

    /// <summary>A record with an easing of its own, which wraps no times.</summary>
    public readonly FromToCurve Copy() => this with { Easing = Extensions.Copy(Easing!) };
    public readonly object Clone() => Copy();

    readonly float ITimedCurve<float>.Duration => Duration;
    readonly float ICurve<float>.At(CurveDirection direction, float elapsed, float duration) => Evaluate(direction, elapsed);

    public override readonly string ToString() => $"[FromToCurve] From: {From}, To: {To}, Duration: {Duration}";
}
