using System.Collections;

namespace QuenAsset;

/// <summary>A way that routines can walk along.</summary>
public interface ICurve<out T>
{
    /// <summary>The value after some of the seconds that the whole way takes.</summary>
    T At(CurveDirection direction, float elapsed, float duration);
}

/// <summary>A way from 0 to 1, for which its user names the time.</summary>
public interface IRatioCurve<out T> : ICurve<T>;

/// <summary>A way that knows how long it takes.</summary>
public interface ITimedCurve<out T> : ICurve<T>
{
    float Duration { get; }
}

/// <summary>
/// Routines that hand out the value of a curve frame by frame: first the one at time 0, and the last one, followed by
/// the end callback, in the frame after the time is up. Stopped before, they give neither. Without a value callback
/// there is nothing to do, not even at the end.
/// </summary>
public static class CurveRoutines
{
    public static IEnumerator Routine<T>(this IRatioCurve<T> curve, float duration, Action<T>? action, Action? onEnd = null) => Run(curve, 0, duration, action, null, onEnd, true);
    public static IEnumerator Routine<T>(this IRatioCurve<T> curve, float duration, Action<float, T>? action, Action? onEnd = null) => Run(curve, 0, duration, null, action, onEnd, true);
    public static IEnumerator Routine<T>(this IRatioCurve<T> curve, CurveDirection direction, float duration, Action<T>? action, Action? onEnd = null) => Run(curve, direction, duration, action, null, onEnd, true);
    public static IEnumerator Routine<T>(this IRatioCurve<T> curve, CurveDirection direction, float duration, Action<float, T>? action, Action? onEnd = null) => Run(curve, direction, duration, null, action, onEnd, true);

    public static IEnumerator Routine<T>(this ITimedCurve<T> curve, Action<T>? action, Action? onEnd = null) => Run(curve, 0, curve.Duration, action, null, onEnd, true);
    public static IEnumerator Routine<T>(this ITimedCurve<T> curve, Action<float, T>? action, Action? onEnd = null) => Run(curve, 0, curve.Duration, null, action, onEnd, true);
    public static IEnumerator Routine<T>(this ITimedCurve<T> curve, CurveDirection direction, Action<T>? action, Action? onEnd = null) => Run(curve, direction, curve.Duration, action, null, onEnd, true);
    public static IEnumerator Routine<T>(this ITimedCurve<T> curve, CurveDirection direction, Action<float, T>? action, Action? onEnd = null) => Run(curve, direction, curve.Duration, null, action, onEnd, true);

    // The same by the true time, which goes on while the game is paused.
    public static IEnumerator UnscaledRoutine<T>(this IRatioCurve<T> curve, float duration, Action<T>? action, Action? onEnd = null) => Run(curve, 0, duration, action, null, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this IRatioCurve<T> curve, float duration, Action<float, T>? action, Action? onEnd = null) => Run(curve, 0, duration, null, action, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this IRatioCurve<T> curve, CurveDirection direction, float duration, Action<T>? action, Action? onEnd = null) => Run(curve, direction, duration, action, null, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this IRatioCurve<T> curve, CurveDirection direction, float duration, Action<float, T>? action, Action? onEnd = null) => Run(curve, direction, duration, null, action, onEnd, false);

    public static IEnumerator UnscaledRoutine<T>(this ITimedCurve<T> curve, Action<T>? action, Action? onEnd = null) => Run(curve, 0, curve.Duration, action, null, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this ITimedCurve<T> curve, Action<float, T>? action, Action? onEnd = null) => Run(curve, 0, curve.Duration, null, action, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this ITimedCurve<T> curve, CurveDirection direction, Action<T>? action, Action? onEnd = null) => Run(curve, direction, curve.Duration, action, null, onEnd, false);
    public static IEnumerator UnscaledRoutine<T>(this ITimedCurve<T> curve, CurveDirection direction, Action<float, T>? action, Action? onEnd = null) => Run(curve, direction, curve.Duration, null, action, onEnd, false);

    internal static IEnumerator Run<T>(
        ICurve<T> curve, CurveDirection direction, float duration, Action<T>? action, Action<float, T>? ratioAction, Action? onEnd, bool isScaled)
    {
        if (action is null && ratioAction is null) yield break;
        for (var elapsed = 0f; elapsed < duration;)
        {
            Tell(elapsed / duration, curve.At(direction, elapsed, duration));
            var clock = Surroundings.Clock;
            elapsed = Math.Min(elapsed + (isScaled ? clock.Delta : clock.UnscaledDelta), duration);
            yield return null;
        }
        Tell(1f, curve.At(direction, duration, duration));
        onEnd?.Invoke();

        void Tell(float ratio, T value)
        {
            action?.Invoke(value);
            ratioAction?.Invoke(ratio, value);
        }
    }
}
