namespace HollowLantern;

/// <summary>Large numbers as the player wants to read them.</summary>
public static partial class Extensions
{
    private static NumberNotation Notation => C.UseScientificNotation ? NumberNotation.Scientific : NumberNotation.Alphabetic;

    /// <summary>How many there are of a thing: some thousands are told to the last one, as on a price. A sum that ends a hair below the number meant counts as that number.</summary>
    public static string DisplayCount(this LargeNumber value) =>
        value < 1000 || value >= 100_000 || C.UseScientificNotation ? value.Display() : $"{Math.Floor(value.ToDouble() * (1.0 + 1e-12)):N0}";

    /// <summary>With the flag set, numbers below 100 keep decimals: 0.125, 1.25, 12.5.</summary>
    public static string Display(this LargeNumber value, bool appendFloatingPointForSmallNumber = false)
    {
        if (!appendFloatingPointForSmallNumber || value.Magnitude != 0 || value.Coefficient >= 100.0) return value.ToText(Notation);
        var decimals = value.Coefficient switch
        {
            < 1.0 when Notation == NumberNotation.Alphabetic => 3,
            < 10.0 => 2,
            _ => 1,
        };
        return value.ToText(Notation, decimals, padWithZeros: false);
    }

    public static string Display(this LargeNumber value, int decimalPlaces, bool padDecimalWithZeros) =>
        value.ToText(Notation, decimalPlaces, padDecimalWithZeros);

    public static string DisplayShort(this LargeNumber value) => value.ToShortText(Notation);

    public static string DisplayWithSign(this LargeNumber value, bool appendFloatingPointForSmallNumber = false) =>
        Sign(value) + value.Display(appendFloatingPointForSmallNumber);

    public static string DisplayWithSign(this LargeNumber value, int decimalPlaces, bool padDecimalWithZeros) =>
        Sign(value) + value.Display(decimalPlaces, padDecimalWithZeros);

    public static string DisplayShortWithSign(this LargeNumber value) => Sign(value) + value.DisplayShort();

    private static string Sign(LargeNumber value) => value >= LargeNumber.Zero ? "+" : "";
}
