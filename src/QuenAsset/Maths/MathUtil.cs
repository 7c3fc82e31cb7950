using System.Numerics;

namespace QuenAsset;

/// <summary>Small calculations without state.</summary>
public static partial class MathUtil
{
    /// <summary>The value, or the end that it passes.</summary>
    public static T Clamp<T>(T value, T min, T max) where T : IComparisonOperators<T, T, bool> => value < min ? min : value > max ? max : value;

    public static DateTime Clamp(DateTime value, DateTime min, DateTime max) => value < min ? min : value > max ? max : value;

    /// <summary>Both ends count as inside.</summary>
    public static bool IsInRange<T>(T value, T min, T max) where T : IComparisonOperators<T, T, bool> => value >= min && value <= max;

    public static bool IsInRange(DateTime value, DateTime min, DateTime max) => value >= min && value <= max;

    public static LargeNumber Min(LargeNumber a, LargeNumber b) => a < b ? a : b;
    public static LargeNumber Max(LargeNumber a, LargeNumber b) => a > b ? a : b;

    /// <summary>The nearest multiple of a step, halves to the even one; without a step the value.</summary>
    public static float Snap(float value, float snap) => IsNearZero(snap) ? value : MathF.Round(value / snap) * snap;

    /// <inheritdoc cref="Snap(float, float)"/>
    public static double Snap(double value, double snap) => snap == 0.0 ? value : Math.Round(value / snap) * snap;

    /// <summary>Goes round within a length. A negative multiple of the length gives the length itself and not 0.</summary>
    public static int Repeat(int value, int length) =>
        value >= 0 ? Whole.Remainder(value, length) : length - Whole.Remainder(-value, length);

    /// <summary>Goes round within a length, which can't be negative.</summary>
    public static double Repeat(double value, double length) => Math.Clamp(value - Math.Floor(value / length) * length, 0.0, length);

    /// <summary>A whole power that wraps; 1 for exponents below 1.</summary>
    public static T FastPow<T>(T baseVal, int exp) where T : IBinaryInteger<T>
    {
        var result = T.One;
        for (; exp > 0; exp >>= 1, baseVal = unchecked(baseVal * baseVal))
            if ((exp & 1) != 0) result = unchecked(result * baseVal);
        return result;
    }

    /// <summary>How many bits a number has; 0 for those that aren't positive.</summary>
    public static int MaxBitPosition(long value) => value <= 0 ? 0 : 64 - BitOperations.LeadingZeroCount((ulong)value);

    // As good as zero: closer to it than eight of the smallest steps that a float can take.
    private static bool IsNearZero(float value) => MathF.Abs(value) < MathF.Max(1e-6f * MathF.Abs(value), 8f * float.Epsilon);
}
