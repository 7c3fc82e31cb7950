using System.Globalization;
using System.Numerics;

namespace QuenAsset;

/// <summary>Reads numbers from texts that belong to the game and not to the player, the same on every device.</summary>
public static class Invariant
{
    /// <summary>The number in any written form: "1,000", "(5)" for -5, "1e3". 0 when there is none.</summary>
    public static T Parse<T>(ReadOnlySpan<char> text) where T : struct, INumberBase<T> =>
        T.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out var value) ? value : T.Zero;
}
