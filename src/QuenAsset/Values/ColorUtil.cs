using System.Globalization;
using Engine;

namespace QuenAsset;

public static class ColorUtil
{
    /// <summary>One colour laid over another by its alpha, which counts for the alpha too.</summary>
    public static Color Blend(Color original, Color blend)
    {
        float b = blend.A, f = 1f - blend.A;
        return new(blend.R * b + original.R * f, blend.G * b + original.G * f, blend.B * b + original.B * f, blend.A * b + original.A * f);
    }

    /// <summary>The colour of a code such as "#FF8000" or "0x11223344"; black for an empty text. Others fail.</summary>
    public static Color Hex(string? hex)
    {
        if (string.IsNullOrEmpty(hex)) return Color.Black;
        var digits = hex.Replace("0x", "").Replace("#", "");
        float Channel(int start) => byte.Parse(digits.AsSpan(start, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture) / 255f;
        return new(Channel(0), Channel(2), Channel(4), digits.Length >= 8 ? Channel(6) : 1f);
    }
}
