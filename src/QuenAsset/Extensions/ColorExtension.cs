using System.Numerics;
using Engine;

namespace QuenAsset;

public static class ColorExtension
{
    public static Color Alpha(this Color color, float alpha) => color with { A = alpha };

    /// <summary>Towards white by a part of the way.</summary>
    public static Color Brighter(this Color color, float factor)
    {
        var left = 1f - factor;
        return color with { R = 1f - (1f - color.R) * left, G = 1f - (1f - color.G) * left, B = 1f - (1f - color.B) * left };
    }

    /// <summary>Towards black by a part of the way.</summary>
    public static Color Darker(this Color color, float factor)
    {
        var left = 1f - factor;
        return color with { R = color.R * left, G = color.G * left, B = color.B * left };
    }

    public static Vector4 ToVector(this Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>"FF7F00", for marks in texts. Channels above 1 wrap.</summary>
    public static string ToHexString(this Color color, bool includeAlpha)
    {
        static int Byte(float channel) => (int)(channel * 255f) & 0xFF;
        var rgb = $"{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}";
        return includeAlpha ? $"{rgb}{Byte(color.A):X2}" : rgb;
    }
}
