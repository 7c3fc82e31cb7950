using QuenAsset;

namespace Balance;

/// <summary>Ladders as curves, in numbers that are pleasant to read.</summary>
public static class Curve
{
    /// <summary>The value after some steps: first × factor ^ step, with three digits.</summary>
    public static LargeNumber Grow(LargeNumber first, double factor, int step) => Round(first * ((LargeNumber)factor).Pow(step));

    /// <summary>The same with a factor that grows itself: each step's factor is the last one's times the bend.</summary>
    public static LargeNumber Grow(LargeNumber first, double factor, double bend, int step) =>
        Round(first * ((LargeNumber)factor).Pow(step) * ((LargeNumber)bend).Pow(step * (step - 1) / 2));

    /// <summary>All values of a ladder whose factor changes from step to step.</summary>
    public static LargeNumber[] Climb(LargeNumber first, int count, Func<int, double> factor)
    {
        var values = new LargeNumber[count];
        for (var i = 0; i < count; i++) values[i] = i == 0 ? first : values[i - 1] * factor(i - 1);
        return values;
    }

    /// <summary>A factor for the first steps of a ladder, which are set by hand; later ones keep to their curve.</summary>
    public static double AtFirst(double[] factors, int step) => step < factors.Length ? factors[step] : 1;

    /// <summary>Leaves the first digits of a number: 123,456 becomes 123,000.</summary>
    public static LargeNumber Round(LargeNumber value, int digits = 3)
    {
        if (value.IsZero) return value;
        var whole = (int)Math.Floor(Math.Log10(Math.Abs(value.Coefficient))) + 1;
        var unit = Math.Pow(10, Math.Abs(digits - whole));
        var rounded = digits >= whole ? Math.Round(value.Coefficient * unit) / unit : Math.Round(value.Coefficient / unit) * unit;
        return new LargeNumber(rounded, value.Magnitude);
    }
}
