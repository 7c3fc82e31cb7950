using System.Collections;
using Engine;

namespace QuenAsset;

/// <summary>How a rectangle comes or goes: place, turn, size and alpha over a time. Only channels that are switched on are touched.</summary>
public struct UICurve : ICloneable
{
    /// <summary>The longest step of a smooth curve, so that it doesn't jump after a stall.</summary>
    public const float SmoothFrameTime = 1f / 30f;

    /// <summary>A place in canvas units, in widths or heights of the rectangle itself, or the sum of both.</summary>
    public struct PositionCurve
    {
        public ToggleValue<FromTo01Curve> Absolute;
        public ToggleValue<FromTo01Curve> RectRelative;

        internal readonly float Evaluate(float ratio, float length, float current)
        {
            if (!Absolute.IsEnabled && !RectRelative.IsEnabled) return current;
            return Evaluated(Absolute, ratio, 0f) + length * Evaluated(RectRelative, ratio, 0f);
        }

        internal readonly PositionCurve Copy() => new() { Absolute = Copied(Absolute), RectRelative = Copied(RectRelative) };
    }

    public enum DeltaTimeType { Scaled = 0, Unscaled = 1 }

    public ToggleValue<PositionCurve> XPosition, YPosition, XSizeDelta, YSizeDelta;

    /// <summary>In degrees.</summary>
    public ToggleValue<FromTo01Curve> XRotation, YRotation, ZRotation;

    public ToggleValue<FromTo01Curve> XScale, YScale, Alpha;

    /// <summary>In seconds.</summary>
    public float Duration;

    /// <summary>Long frames count as short ones when it runs as a routine.</summary>
    public bool Smooth;

    /// <summary>One second in which nothing happens.</summary>
    public static UICurve Default
    {
        get
        {
            var curve = new ToggleValue<FromTo01Curve> { Value = FromTo01Curve.Default };
            var position = new ToggleValue<PositionCurve> { Value = new() { Absolute = curve, RectRelative = curve } };
            return new()
            {
                XPosition = position, YPosition = position, XSizeDelta = position, YSizeDelta = position,
                XRotation = curve, YRotation = curve, ZRotation = curve, XScale = curve, YScale = curve, Alpha = curve, Duration = 1f,
            };
        }
    }

    /// <summary>A curve with easings of its own.</summary>
    public readonly UICurve Copy() => new()
    {
        XPosition = Copied(XPosition), YPosition = Copied(YPosition), XSizeDelta = Copied(XSizeDelta), YSizeDelta = Copied(YSizeDelta),
        XRotation = Copied(XRotation), YRotation = Copied(YRotation), ZRotation = Copied(ZRotation),
        XScale = Copied(XScale), YScale = Copied(YScale), Alpha = Copied(Alpha), Duration = Duration, Smooth = Smooth,
    };

    public readonly object Clone() => Copy();

    /// <summary>Poses a rectangle and its group, either of which may be missing, for a time in seconds.</summary>
    public readonly void Apply(RectTransform? rectTransform, CanvasGroup? canvasGroup, float time)
    {
        var ratio = Duration > 0f ? time / Duration : 1f;
        if (rectTransform.Exists()) Apply(rectTransform, ratio);
        if (canvasGroup.Exists() && Alpha.IsEnabled) canvasGroup.Alpha = Alpha.Value.Evaluate(ratio);
    }

    /// <summary>Plays it once by the game's time.</summary>
    /// <param name="action">Hears every pose as a ratio from 0 to 1.</param>
    public readonly IEnumerator Routine(RectTransform? rectTransform, CanvasGroup? canvasGroup, Action<float>? action = null, Action? onEnd = null) =>
        Routine(DeltaTimeType.Scaled, rectTransform, canvasGroup, action, onEnd);

    /// <summary>Plays it once by true time, also while the game is paused.</summary>
    public readonly IEnumerator UnscaledRoutine(RectTransform? rectTransform, CanvasGroup? canvasGroup, Action<float>? action = null, Action? onEnd = null) =>
        Routine(DeltaTimeType.Unscaled, rectTransform, canvasGroup, action, onEnd);

    /// <summary>Plays it once. What happens to this curve meanwhile doesn't matter.</summary>
    public readonly IEnumerator Routine(DeltaTimeType deltaTime, RectTransform? rectTransform, CanvasGroup? canvasGroup, Action<float>? action = null, Action? onEnd = null) =>
        Run(Copy(), deltaTime, rectTransform, canvasGroup, action, onEnd);

    private static IEnumerator Run(UICurve curve, DeltaTimeType deltaTime, RectTransform? rectTransform, CanvasGroup? canvasGroup, Action<float>? action, Action? onEnd)
    {
        var time = 0f;
        curve.Apply(rectTransform, canvasGroup, 0f);
        action?.Invoke(0f);
        if (curve.Duration > 0f) yield return null;
        while (time < curve.Duration)
        {
            var step = deltaTime == DeltaTimeType.Scaled ? Surroundings.Clock.Delta : Surroundings.Clock.UnscaledDelta;
            if (curve.Smooth) step = Math.Min(step, SmoothFrameTime);
            time = Math.Min(time + step, curve.Duration);
            curve.Apply(rectTransform, canvasGroup, time);
            action?.Invoke(time / curve.Duration);
            yield return null;
        }
        curve.Apply(rectTransform, canvasGroup, curve.Duration);
        action?.Invoke(1f);
        onEnd?.Invoke();
    }

    private readonly void Apply(RectTransform rect, float ratio)
    {
        if (XPosition.IsEnabled || YPosition.IsEnabled)
        {
            var (size, place) = (rect.Size, rect.AnchoredPosition);
            if (XPosition.IsEnabled) place.X = XPosition.Value.Evaluate(ratio, size.X, place.X);
            if (YPosition.IsEnabled) place.Y = YPosition.Value.Evaluate(ratio, size.Y, place.Y);
            rect.AnchoredPosition = place;
        }
        if (XRotation.IsEnabled || YRotation.IsEnabled || ZRotation.IsEnabled)
        {
            var turn = rect.LocalEuler;
            rect.LocalEuler = new(Evaluated(XRotation, ratio, turn.X), Evaluated(YRotation, ratio, turn.Y), Evaluated(ZRotation, ratio, turn.Z));
        }
        if (XScale.IsEnabled || YScale.IsEnabled)
        {
            var scale = rect.LocalScale;
            rect.LocalScale = new(Evaluated(XScale, ratio, scale.X), Evaluated(YScale, ratio, scale.Y), scale.Z);
        }
    }

    private static float Evaluated(in ToggleValue<FromTo01Curve> channel, float ratio, float other) =>
        channel.IsEnabled ? channel.Value.Evaluate(ratio) : other;

    private static ToggleValue<FromTo01Curve> Copied(ToggleValue<FromTo01Curve> channel)
    {
        if (channel.Value.Easing is not null) channel.Value = channel.Value.Copy();
        return channel;
    }

    private static ToggleValue<PositionCurve> Copied(ToggleValue<PositionCurve> channel)
    {
        channel.Value = channel.Value.Copy();
        return channel;
    }
}
