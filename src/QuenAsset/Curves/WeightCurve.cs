/*
 * Computes an offset plus a weighted easing, with the time multiplied by the speed. It has no
 * direction and fits neither kind of curve that the extension routines take, so it starts
 * CurveRoutines.Run itself with a duration derived from the speed.
 */
using System.Collections;

namespace QuenAsset;

/// <summary>A value around an offset that follows an easing at some speed. Copies share their easing; see <see cref="Copy"/>.</summary>
public struct WeightCurve : ICurve<float>, ICloneable
{
    public Easing? Easing;
    public float Speed;
    public float Weight;
    public float Offset;

    public static WeightCurve None => Default;
    public static WeightCurve Default => new() { Easing = Easings.Usual, Speed = 1f, Weight = 1f };
    public static WeightCurve Linear => new() { Easing = new(), Speed = 1f, Weight = 1f };
    public static WeightCurve Sine => new() { Easing = Easings.Sine, Speed = 1f, Weight = 1f };

    public readonly float Evaluate(float time) => Offset + (Easing is null ? 0f : Weight * Easing.Eval(Speed * time));

    /// <summary>A record with an easing of its own, which wraps no times.</summary>
    public readonly WeightCurve Copy() => this with { Easing = Extensions.Copy(Easing!) };
    public readonly object Clone() => Copy();

    /// <summary>
    /// Run gets a boxed copy, so later changes to the fields don't reach a running routine, but
    /// changes to the shared easing do.
    /// </summary>
    public readonly IEnumerator Routine(Action<float>? action, Action? onEnd = null) => CurveRoutines.Run(this, 0, Duration, action, null, onEnd, true);
    public readonly IEnumerator Routine(Action<float, float>? action, Action? onEnd = null) => CurveRoutines.Run(this, 0, Duration, null, action, onEnd, true);
    public readonly IEnumerator UnscaledRoutine(Action<float>? action, Action? onEnd = null) => CurveRoutines.Run(this, 0, Duration, action, null, onEnd, false);
    public readonly IEnumerator UnscaledRoutine(Action<float, float>? action, Action? onEnd = null) => CurveRoutines.Run(this, 0, Duration, null, action, onEnd, false);

    /// <summary>
    /// The time at which Speed * time reaches 1: a speed of 2 takes 0.5 seconds. At speed 0 the
    /// value stands still for one second.
    /// </summary>
    private readonly float Duration => Speed == 0f ? 1f : 1f / Speed;

    readonly float ICurve<float>.At(CurveDirection direction, float elapsed, float duration) => Evaluate(elapsed);

    public override readonly string ToString() => $"[WeightCurve] Speed: {Speed}, Weight: {Weight}, Offset: {Offset}";
}
