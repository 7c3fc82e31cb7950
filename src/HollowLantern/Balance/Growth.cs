namespace HollowLantern;

/// <summary>
/// How prices and values grow with levels. A level's factor is a double as long as one can hold it, and a large number
/// from there on: a price that outgrew the doubles must not fall back to nothing.
/// </summary>
internal static class Growth
{
    /// <summary>ratio ^ steps.</summary>
    public static LargeNumber Factor(double ratio, double steps) => From(1.0, ratio, steps);

    /// <summary>start × ratio ^ steps.</summary>
    public static LargeNumber From(double start, double ratio, double steps)
    {
        var value = start * Math.Pow(ratio, steps);
        return value != 0.0 && double.IsFinite(value) ? value : new LargeNumber(start) * new LargeNumber(ratio).Pow(steps);
    }

    /// <summary>cost × growth ^ steps, the cost as the tables write it.</summary>
    public static LargeNumber From(string? cost, double growth, double steps) =>
        C.ParseLargeNumberWithCache(cost) * new LargeNumber(growth).Pow(steps);

    /// <summary>cost × (growth ^ steps) ^ (bend ^ steps): with a bend above 1 each step is steeper than the one before.</summary>
    public static LargeNumber Bent(string? cost, double growth, double bend, int steps) =>
        C.ParseLargeNumberWithCache(cost) * Factor(growth, steps).Pow(Math.Pow(bend, steps));

    /// <summary>The whole number in the range of prices that are counted one by one; what is larger stays at its end.</summary>
    public static int ToCount(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    /// <summary>A value that has outgrown the doubles stays at the largest of them.</summary>
    public static double Bounded(double value) => Math.Clamp(value, double.MinValue, double.MaxValue);
}
