using Engine;
using QuenAsset;

/// <summary>How a value goes from one to another: a shape with a strength, a curve drawn by hand, or an easing equation.</summary>
public sealed class Easing : IWritten<Easing>
{
    /// <summary>The step by which the slope of a curve is measured.</summary>
    public const float NumericalGradientDeltaT = 0.01f;

    public enum EasingType { Curve = 0, Function = 1 }

    /// <summary>What becomes of times outside 0 to 1. A curve drawn by hand sees to them itself.</summary>
    public enum WrapType { Clamp = 0, Loop = 1, PingPong = 2 }

    public EasingType Type;
    public Interpolation Curve = new(InterpolationKind.Linear, 0f);
    public EasingFunction Function = EasingFunction.Linear;
    public WrapType WrapMode;

    public Easing() { }
    public Easing(Interpolation curve) => Curve = curve;
    public Easing(EasingFunction function) => (Type, Function) = (EasingType.Function, function);
    public Easing(AnimationCurve curve) : this(new Interpolation(curve)) { }

    public static implicit operator Easing(Interpolation curve) => new(curve);
    public static implicit operator Easing(EasingFunction function) => new(function);
    public static implicit operator Func<float, float, float, float>(Easing easing) => easing.Eval;

    /// <summary>The part of the way at a time.</summary>
    public float Eval(float t) => Eval(0f, 1f, t);

    /// <summary>The value between two others at a time.</summary>
    public float Eval(float a, float b, float t) =>
        a + (b - a) * (Type == EasingType.Function ? EasingEquations.Value(Function, WrapTime(t)) : Curve.Evaluate(CurveTime(t)));

    /// <summary>How fast the value changes there.</summary>
    public float EvalGradient(float a, float b, float t)
    {
        if (Type == EasingType.Function) return (b - a) * EasingEquations.Slope(Function, WrapTime(t));
        t = CurveTime(t);
        var high = t > 1f - NumericalGradientDeltaT ? t : t + NumericalGradientDeltaT;
        var low = t < NumericalGradientDeltaT ? t : t - NumericalGradientDeltaT;
        return (b - a) * (Curve.Evaluate(high) - Curve.Evaluate(low)) / (high - low);
    }

    internal float WrapTime(float t) => WrapMode switch
    {
        WrapType.Loop => Math.Clamp(t - MathF.Floor(t), 0f, 1f),
        WrapType.PingPong => 1f - MathF.Abs(1f - Math.Clamp(t - MathF.Floor(t / 2f) * 2f, 0f, 2f)),
        _ => Math.Clamp(t, 0f, 1f),
    };

    /// <summary>In templates the name of an equation, "easeOutBack", or a shape, "overshoot 0.3"; "loop" or "pingPong" behind it repeats it.</summary>
    static Easing IWritten<Easing>.Read(Given given)
    {
        if (!given.IsText(out var text)) return new(given.Read<Interpolation>());
        var cut = text.LastIndexOf(' ') + 1;
        if (cut > 0 && char.IsLetter(text[cut]) && Enum.TryParse<WrapType>(text[cut..], ignoreCase: true, out var wrap))
        {
            var repeated = given.With(text[..cut].Trim()).Read<Easing>()!;
            repeated.WrapMode = wrap;
            return repeated;
        }
        var isEquation = text.StartsWith("ease", StringComparison.OrdinalIgnoreCase) || text.Equals(nameof(EasingFunction.Spring), StringComparison.OrdinalIgnoreCase);
        return isEquation ? new(given.Read<EasingFunction>()) : new(given.Read<Interpolation>());
    }

    private float CurveTime(float t) => Curve.Kind == InterpolationKind.CustomCurve ? t : WrapTime(t);
}
