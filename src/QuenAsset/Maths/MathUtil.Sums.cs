namespace QuenAsset;

public static partial class MathUtil
{
    /// <summary>The sum of start + delta × i over i from … to, both included.</summary>
    public static long GetArithmeticCumulative(int from, int to, long start, long delta)
    {
        if (to < from) return 0;
        var n = (long)to - from + 1;
        return (((long)to + from) * delta + 2 * start) * n / 2;
    }

    /// <inheritdoc cref="GetArithmeticCumulative(int, int, long, long)"/>
    public static LargeNumber GetArithmeticCumulative(int from, int to, LargeNumber start, LargeNumber delta)
    {
        if (to < from) return LargeNumber.Zero;
        var n = (double)to - from + 1.0;
        return n * (start + delta * from + (start + delta * to)) / 2.0;
    }

    /// <summary>The sum of constant + a × r^i over i from … to, both included.</summary>
    public static long GetGeometricCumulative(int from, int to, long constant, long a, long r)
    {
        if (to < from) return 0;
        var n = (long)to - from + 1;
        if (r == 1) return n * (constant + a);
        var growth = n > int.MaxValue ? 0 : FastPow(r, (int)n) - 1;
        return n * constant + Whole.Divide(growth * FastPow(r, from), r - 1) * a;
    }

    /// <inheritdoc cref="GetGeometricCumulative(int, int, long, long, long)"/>
    public static LargeNumber GetGeometricCumulative(int from, int to, LargeNumber constant, LargeNumber a, LargeNumber r)
    {
        if (to < from) return LargeNumber.Zero;
        var n = (double)to - from + 1.0;
        // A price that doesn't grow is still a price.
        if (r == LargeNumber.One) return n * (constant + a);
        return constant * n + a * (r.Pow(from) * (r.Pow(n) - LargeNumber.One) / (r - LargeNumber.One));
    }
}
