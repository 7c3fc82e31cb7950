using System.Numerics;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>
/// The number type of every big amount: coefficient × 1000^magnitude.
/// There is no infinity: what is no number makes 0, and what is too large stays at <see cref="MaxValue"/>.
/// </summary>
/// <remarks>
/// Each value has one form only, so that equality and order can go by the fields: the coefficient's size lies in
/// [1, 1000), except that magnitude 0 reaches down to 0.01 and magnitude -1 therefore ends at 10.
/// </remarks>
[JsonObject(MemberSerialization.OptIn)]
public readonly partial struct LargeNumber : IEquatable<LargeNumber>, IComparable<LargeNumber>,
    IComparisonOperators<LargeNumber, LargeNumber, bool>
{
    // Beyond this distance the smaller summand lies below the last digit of the larger one.
    private const int NegligibleDistance = 7;

    public static readonly LargeNumber Zero = default;
    public static readonly LargeNumber One = new(1.0);
    public static readonly LargeNumber Thousand = new(1000.0);
    public static readonly LargeNumber MaxValue = new(Math.BitDecrement(1000.0), int.MaxValue);
    public static readonly LargeNumber MinValue = -MaxValue;

    [JsonProperty("c")] public double Coefficient { get; }
    [JsonProperty("m")] public int Magnitude { get; }

    [JsonConstructor]
    public LargeNumber(double c, int m) => this = Normalized(c, m);

    public LargeNumber(double value) => this = Normalized(value, 0);

    private LargeNumber(double coefficient, int magnitude, bool asIs)
    {
        Coefficient = coefficient;
        Magnitude = magnitude;
    }

    public bool IsZero => Coefficient == 0.0;

    public static implicit operator LargeNumber(double value) => Normalized(value, 0);

    public static LargeNumber operator +(LargeNumber a, LargeNumber b)
    {
        if (a.Magnitude == b.Magnitude) return Normalized(a.Coefficient + b.Coefficient, a.Magnitude);
        if (a.Coefficient == 0.0) return b;
        if (b.Coefficient == 0.0) return a;
        if (a.Magnitude < b.Magnitude) (a, b) = (b, a);
        var distance = (long)a.Magnitude - b.Magnitude;
        return distance > NegligibleDistance ? a : Normalized(a.Coefficient + PowerOfThousand.Times(b.Coefficient, -distance), a.Magnitude);
    }

    public static LargeNumber operator -(LargeNumber a, LargeNumber b) => a + -b;

    public static LargeNumber operator -(LargeNumber a) => new(-a.Coefficient, a.Magnitude, true);

    public static LargeNumber operator *(LargeNumber a, LargeNumber b) =>
        Normalized(a.Coefficient * b.Coefficient, (long)a.Magnitude + b.Magnitude);

    /// <summary>A division by zero gives zero.</summary>
    public static LargeNumber operator /(LargeNumber a, LargeNumber b) =>
        Normalized(a.Coefficient / b.Coefficient, (long)a.Magnitude - b.Magnitude);

    public static bool operator ==(LargeNumber a, LargeNumber b) => a.Coefficient == b.Coefficient && a.Magnitude == b.Magnitude;
    public static bool operator !=(LargeNumber a, LargeNumber b) => !(a == b);
    public static bool operator <(LargeNumber a, LargeNumber b) => a.CompareTo(b) < 0;
    public static bool operator >(LargeNumber a, LargeNumber b) => a.CompareTo(b) > 0;
    public static bool operator <=(LargeNumber a, LargeNumber b) => a.CompareTo(b) <= 0;
    public static bool operator >=(LargeNumber a, LargeNumber b) => a.CompareTo(b) >= 0;

    public int CompareTo(LargeNumber other)
    {
        var sign = Math.Sign(Coefficient);
        if (Magnitude == other.Magnitude || sign != Math.Sign(other.Coefficient)) return Coefficient.CompareTo(other.Coefficient);
        return Magnitude > other.Magnitude ? sign : -sign;
    }

    public bool Equals(LargeNumber other) => this == other;
    public override bool Equals(object? obj) => obj is LargeNumber other && this == other;
    public override int GetHashCode() => HashCode.Combine(Coefficient, Magnitude);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static LargeNumber Normalized(double coefficient, long magnitude)
    {
        var size = Math.Abs(coefficient);
        return size is >= 1.0 and < 1000.0 && magnitude is >= 0 and <= int.MaxValue
            ? new(coefficient, (int)magnitude, true)
            : NormalizedSlowly(coefficient, magnitude);
    }

    private static LargeNumber NormalizedSlowly(double coefficient, long magnitude)
    {
        if (coefficient == 0.0 || !double.IsFinite(coefficient)) return default;
        // Taking a fraction to its own form and back would cost some their last bit.
        if (magnitude == 0 && Math.Abs(coefficient) is >= 0.01 and < 1.0) return new(coefficient, 0, true);

        // One division by an exact power rounds once, where a loop would round at every step.
        var steps = (int)Math.Floor(Math.Log10(Math.Abs(coefficient)) / 3.0);
        (coefficient, magnitude) = (PowerOfThousand.Times(coefficient, -steps), magnitude + steps);
        if (Math.Abs(coefficient) >= 1000.0) (coefficient, magnitude) = (coefficient / 1000.0, magnitude + 1);
        else if (Math.Abs(coefficient) < 1.0) (coefficient, magnitude) = (coefficient * 1000.0, magnitude - 1);

        if (magnitude == -1 && Math.Abs(coefficient) >= 10.0) (coefficient, magnitude) = (coefficient / 1000.0, 0);
        if (magnitude > int.MaxValue) return coefficient > 0.0 ? MaxValue : MinValue;
        return magnitude < int.MinValue ? default : new(coefficient, (int)magnitude, true);
    }
}
