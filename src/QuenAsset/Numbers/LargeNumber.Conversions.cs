namespace QuenAsset;

public readonly partial struct LargeNumber
{
    /// <summary>The value as a double; infinite when it is too large for one.</summary>
    public double ToDouble()
    {
        var value = PowerOfThousand.Times(Coefficient, Magnitude);
        if (Magnitude <= 0) return value;
        // Storing 1,234,567 as 1.234567 × 1000² may cost its last bit; whoever cuts the decimals off would then lose 1.
        var whole = Math.Round(value);
        return Math.Abs(value - whole) <= Math.Abs(value) * 2.5e-16 ? whole : value;
    }

    /// <summary>The value as a float; infinite when it is too large for one.</summary>
    public float ToFloat() => (float)ToDouble();

    /// <summary>The nearest whole number, halves to the even one; stays at the ends of the range.</summary>
    public int ToInt() => (int)Math.Clamp(Math.Round(ToDouble()), int.MinValue, int.MaxValue);

    /// <summary>The nearest whole number, halves to the even one; stays at the ends of the range.</summary>
    public long ToLong()
    {
        var whole = Math.Round(ToDouble());
        return whole >= long.MaxValue ? long.MaxValue : whole <= long.MinValue ? long.MinValue : (long)whole;
    }

    /// <summary>A percentage as a factor: 50 gives 1.5.</summary>
    public LargeNumber ToMultiplier() => this * 0.01 + One;

    /// <summary>A factor as a percentage: 1.5 gives 50.</summary>
    public LargeNumber ToPercent() => (this - One) * 100.0;

    public LargeNumber Reciprocal() => One / this;
}
