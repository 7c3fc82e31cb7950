using SkiaSharp;

namespace Content.Art.Heroes;

/// What comes in showers.
internal static class Volleys
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
    ];
}
