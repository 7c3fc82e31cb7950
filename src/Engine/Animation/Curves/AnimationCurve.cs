namespace Engine;

/// <summary>A point of an <see cref="AnimationCurve"/> with the slopes by which the curve comes and goes.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope = 0f, float OutSlope = 0f);

/// <summary>
/// A curve drawn by hand: smooth from key to key. Outside its keys it holds their values, goes round or swings, as its
/// wrap modes say.
/// </summary>
public sealed class AnimationCurve
{
    private CurveKey[] _keys = [];

    public AnimationCurve() { }

    public AnimationCurve(params ReadOnlySpan<CurveKey> keys) => Keys = keys.ToArray();

    /// <summary>In order of time; they are sorted when set.</summary>
    public CurveKey[] Keys
    {
        get => _keys;
        set => _keys = [.. value.OrderBy(static key => key.Time)];
    }

    public WrapMode WrapBefore { get; set; }
    public WrapMode WrapAfter { get; set; }

    /// <summary>Straight lines through the points.</summary>
    public static AnimationCurve Linear(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            var slopeIn = i > 0 ? Slope(points[i - 1], points[i]) : 0f;
            var slopeOut = i + 1 < keys.Length ? Slope(points[i], points[i + 1]) : 0f;
            keys[i] = new(points[i].Time, points[i].Value, slopeIn, slopeOut);
        }
        return new AnimationCurve(keys);
    }

    /// <summary>From one point to another, level at both.</summary>
    public static AnimationCurve EaseInOut(float startTime, float startValue, float endTime, float endValue) =>
        new(new CurveKey(startTime, startValue), new CurveKey(endTime, endValue));

    /// <summary>The value at a time; 0 for a curve without keys.</summary>
    public float Evaluate(float time)
    {
        if (_keys.Length == 0) return 0f;
        time = Wrap(time);
        if (!(time > _keys[0].Time)) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        int low = 0, high = _keys.Length - 1;
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (_keys[middle].Time <= time) low = middle;
            else high = middle;
        }
        return Between(_keys[low], _keys[high], time);
    }

    /// <summary>A curve with the same keys that shares nothing with this one.</summary>
    public AnimationCurve Copy() => new(_keys) { WrapBefore = WrapBefore, WrapAfter = WrapAfter };

    private float Wrap(float time)
    {
        var (start, length) = (_keys[0].Time, _keys[^1].Time - _keys[0].Time);
        var mode = time < start ? WrapBefore : time > start + length ? WrapAfter : WrapMode.Clamp;
        if (mode == WrapMode.Clamp || length <= 0f) return time;
        var rounds = (time - start) / length;
        var whole = MathF.Floor(rounds);
        var part = rounds - whole;
        if (mode == WrapMode.PingPong && whole % 2f != 0f) part = 1f - part;
        return start + part * length;
    }

    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        // An endless slope is a step.
        if (!float.IsFinite(a.OutSlope) || !float.IsFinite(b.InSlope)) return a.Value;
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        float t2 = t * t, t3 = t2 * t;
        return (2f * t3 - 3f * t2 + 1f) * a.Value + (t3 - 2f * t2 + t) * length * a.OutSlope
            + (3f * t2 - 2f * t3) * b.Value + (t3 - t2) * length * b.InSlope;
    }

    private static float Slope((float Time, float Value) from, (float Time, float Value) to) =>
        to.Time > from.Time ? (to.Value - from.Value) / (to.Time - from.Time) : float.PositiveInfinity;
}
