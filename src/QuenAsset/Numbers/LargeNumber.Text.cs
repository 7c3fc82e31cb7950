using System.Buffers;
using System.Globalization;

namespace QuenAsset;

public readonly partial struct LargeNumber
{
    /// <summary>Reads texts such as "1.5e20", "1,500" or "2.5 E+6". What is no number reads as zero.</summary>
    /// <remarks>Spaces don't count, wherever they stand. "+", "e" and "E" all begin the exponent, and only the first of them does.</remarks>
    public static LargeNumber Parse(ReadOnlySpan<char> text)
    {
        var rented = text.Length > 128 ? ArrayPool<char>.Shared.Rent(text.Length) : null;
        var kept = rented ?? stackalloc char[128];
        var length = 0;
        var marker = -1;
        foreach (var letter in text)
        {
            if (letter is '+' or 'e' or 'E') marker = marker < 0 ? length : marker;
            else if (letter != ' ') kept[length++] = letter;
        }
        var coefficient = Invariant.Parse<double>(kept[..(marker < 0 ? length : marker)]);
        var exponent = marker < 0 ? 0 : Invariant.Parse<int>(kept[marker..length]);
        if (rented is not null) ArrayPool<char>.Shared.Return(rented);

        var rest = ((exponent % 3) + 3) % 3;
        return Normalized(rest switch { 1 => coefficient * 10.0, 2 => coefficient * 100.0, _ => coefficient }, ((long)exponent - rest) / 3);
    }

    /// <summary>Every digit, in the form that <see cref="Parse"/> reads.</summary>
    public override string ToString() => Magnitude == 0
        ? Coefficient.ToString("R", CultureInfo.InvariantCulture)
        : string.Create(CultureInfo.InvariantCulture, $"{Coefficient:R}e{3L * Magnitude}");
}
