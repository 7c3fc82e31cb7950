namespace QuenAsset;

public readonly partial struct LargeNumber
{
    /// <summary>This number to a power. Every exponent of 0 or less gives exactly one; growth beyond the range stays at the largest number.</summary>
    public LargeNumber Pow(double exponent)
    {
        if (exponent <= 0.0) return One;
        if (exponent == 1.0) return this;
        if (IsZero || double.IsNaN(exponent)) return Zero;
        if (Coefficient > 0.0) return PowOfPositive(exponent);

        // A negative base has only whole powers.
        if (Math.Floor(exponent) != exponent) return Zero;
        var size = (-this).PowOfPositive(exponent);
        return exponent % 2.0 == 0.0 ? size : -size;
    }

    /// <summary>The logarithm to any base; 0 for numbers that have none.</summary>
    public LargeNumber Log(double newBase) => Math.Log(Coefficient, newBase) + 3.0 * Magnitude * Math.Log(10.0, newBase);

    /// <summary>The logarithm to base 10; 0 for numbers that have none.</summary>
    public LargeNumber Log10() => Math.Log10(Coefficient) + 3.0 * Magnitude;

    private LargeNumber PowOfPositive(double exponent)
    {
        if (this == One) return One;
        var magnitude = (Math.Log10(Coefficient) / 3.0 + Magnitude) * exponent;
        if (magnitude >= int.MaxValue + 1.0) return MaxValue;
        if (magnitude <= int.MinValue - 1.0) return Zero;

        // Squaring the half keeps the digits that a detour over the logarithm would lose.
        var power = Math.Pow(Coefficient, exponent);
        if (power is < 1e-300 or > 1e300)
        {
            var half = PowOfPositive(exponent / 2.0);
            return half * half;
        }
        var steps = Magnitude * exponent;
        var whole = Math.Floor(steps);
        return Normalized(power * Math.Pow(1000.0, steps - whole), (long)whole);
    }
}
