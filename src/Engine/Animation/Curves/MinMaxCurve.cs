namespace Engine;

public enum MinMaxCurveMode { Constant = 0, Curve = 1, TwoCurves = 2, TwoConstants = 3 }

/// <summary>A number that may change over time and may lie at random between two bounds.</summary>
public readonly record struct MinMaxCurve
{
    public MinMaxCurve(float constant) => (Max, Min) = (constant, constant);

    /// <summary>At random between two constants.</summary>
    public MinMaxCurve(float min, float max) => (Mode, Min, Max) = (MinMaxCurveMode.TwoConstants, min, max);

    public MinMaxCurve(AnimationCurve curve, float multiplier = 1f) => (Mode, MaxCurve, Max) = (MinMaxCurveMode.Curve, curve, multiplier);

    /// <summary>At random between two curves.</summary>
    public MinMaxCurve(AnimationCurve min, AnimationCurve max, float multiplier = 1f) =>
        (Mode, MinCurve, MaxCurve, Max) = (MinMaxCurveMode.TwoCurves, min, max, multiplier);

    public MinMaxCurveMode Mode { get; init; }

    /// <summary>The lower constant.</summary>
    public float Min { get; init; }

    /// <summary>The constant, the upper one, or what curves are multiplied by.</summary>
    public float Max { get; init; }

    public AnimationCurve? MinCurve { get; init; }

    /// <summary>The curve, or the upper one.</summary>
    public AnimationCurve? MaxCurve { get; init; }

    /// <summary>The value at a time; <paramref name="blend"/> chooses between the bounds, from 0 to 1.</summary>
    public float Evaluate(float time, float blend = 1f)
    {
        switch (Mode)
        {
            case MinMaxCurveMode.Constant: return Max;
            case MinMaxCurveMode.TwoConstants: return Min + (Max - Min) * blend;
        }
        var high = MaxCurve?.Evaluate(time) ?? 0f;
        if (Mode == MinMaxCurveMode.Curve) return high * Max;
        var low = MinCurve?.Evaluate(time) ?? 0f;
        return (low + (high - low) * blend) * Max;
    }

    public static implicit operator MinMaxCurve(float constant) => new(constant);
}
