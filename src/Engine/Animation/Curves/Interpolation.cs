using System.Globalization;

namespace Engine;

/// <summary>The shapes in which a value can go from 0 to 1. The numbers are stored.</summary>
public enum InterpolationKind
{
    /// <summary>Drawn by hand: see <see cref="Interpolation.Curve"/>.</summary>
    CustomCurve = -1,
    Linear = 0,
    Accelerate = 1,
    Decelerate = 2,
    AccelerateDecelerate = 3,
    /// <summary>Draws back before it goes.</summary>
    Anticipate = 4,
    /// <summary>Goes too far and comes back.</summary>
    Overshoot = 5,
    AnticipateOvershoot = 6,
    /// <summary>Falls onto 1 and bounces there.</summary>
    Bounce = 7,
    /// <summary>Thrown up and back to 0.</summary>
    Parabolic = 8,
    /// <summary>One swing to 1 and back to 0, without a corner where it repeats.</summary>
    Sine = 9,
}

/// <summary>
/// How a value moves between 0 and 1. The strength says how marked the shape is: 0.5 is its usual form, 0 next to
/// nothing of it. In text "Overshoot 0.3"; without a number the strength is 0.5.
/// </summary>
public readonly record struct Interpolation(InterpolationKind Kind, float Strength = 0.5f)
{
    public Interpolation(AnimationCurve curve) : this(InterpolationKind.CustomCurve) => Curve = curve;

    /// <summary>What <see cref="InterpolationKind.CustomCurve"/> follows.</summary>
    public AnimationCurve? Curve { get; init; }

    /// <summary>The value at a time. All but a custom curve hold the time within 0 to 1.</summary>
    public float Evaluate(float time)
    {
        if (Kind == InterpolationKind.CustomCurve)
            return (Curve ?? throw new InvalidOperationException("The interpolation has no curve to follow.")).Evaluate(time);
        var t = Math.Clamp(time, 0f, 1f);
        return Kind switch
        {
            InterpolationKind.Linear => t,
            InterpolationKind.Accelerate => Rise(t),
            InterpolationKind.Decelerate => 1f - Rise(1f - t),
            InterpolationKind.AccelerateDecelerate => t < 0.5f ? 0.5f * Rise(2f * t) : 1f - 0.5f * Rise(2f - 2f * t),
            InterpolationKind.Anticipate => DrawBack(t),
            InterpolationKind.Overshoot => 1f - DrawBack(1f - t),
            InterpolationKind.AnticipateOvershoot => t < 0.5f ? 0.5f * DrawBack(2f * t) : 1f - 0.5f * DrawBack(2f - 2f * t),
            InterpolationKind.Bounce => Bounce(t),
            InterpolationKind.Parabolic => Strength * 8f * t * (1f - t),
            InterpolationKind.Sine => Strength * (1f - MathF.Cos(t * MathF.Tau)),
            _ => throw new InvalidOperationException($"There is no interpolation of the kind {Kind}."),
        };
    }

    /// <summary>Reads a kind's name in any case, and a strength behind it.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Interpolation interpolation)
    {
        text = text.Trim();
        var cut = text.IndexOf(' ');
        var name = cut < 0 ? text : text[..cut];
        var strength = 0.5f;
        interpolation = default;
        if (!Enum.TryParse<InterpolationKind>(name, ignoreCase: true, out var kind) || !Enum.IsDefined(kind) || !char.IsLetter(name[0])) return false;
        if (cut >= 0 && !float.TryParse(text[cut..], CultureInfo.InvariantCulture, out strength)) return false;
        interpolation = new(kind, strength);
        return true;
    }

    private float Rise(float t) => Strength == 0.5f ? t * t : MathF.Pow(t, 1f + 2f * Strength);

    private float DrawBack(float t)
    {
        // At strength 0.5 it draws back by a tenth of the way.
        var back = 3.40316f * Strength;
        return t * t * (t + back * (t - 1f));
    }

    /// <summary>A fall and three bounces; each keeps the strength's share of the speed.</summary>
    private float Bounce(float t)
    {
        if (t >= 1f) return 1f;
        var keep = Math.Clamp(Strength, 0f, 0.95f);
        var at = t * (1f + 2f * keep * (1f + keep + keep * keep));
        if (at < 1f) return at * at;
        at -= 1f;
        float length = 2f * keep, height = keep * keep;
        for (var bounce = 0; bounce < 3; bounce++)
        {
            if (at < length)
            {
                var fromTop = 2f * at / length - 1f;
                return 1f - height * (1f - fromTop * fromTop);
            }
            at -= length;
            length *= keep;
            height *= keep * keep;
        }
        return 1f;
    }
}
