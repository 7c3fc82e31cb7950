using SkiaSharp;

namespace Content.Art.Heroes;

/// What goes round a middle.
internal static class Orbits
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
    ];
}
