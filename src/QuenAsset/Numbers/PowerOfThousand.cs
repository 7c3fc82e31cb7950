using System.Globalization;

namespace QuenAsset;

internal static class PowerOfThousand
{
    // 1000^0 to 1000^102, the last one that a double holds. Read from text, for only that rounds each one exactly.
    private static readonly double[] Powers =
        [.. Enumerable.Range(0, 103).Select(i => double.Parse($"1e{3 * i}", CultureInfo.InvariantCulture))];

    private static int Last => Powers.Length - 1;

    /// <summary>value × 1000^steps, rounded once where one power reaches.</summary>
    public static double Times(double value, long steps)
    {
        if (steps < -Last) return Times(value / Powers[Last], Math.Max(steps + Last, -Last));
        if (steps > Last) return Times(value * Powers[Last], Math.Min(steps - Last, Last));
        return steps < 0 ? value / Powers[-steps] : value * Powers[steps];
    }
}
