using SkiaSharp;

namespace Content.Art.Heroes;

/// What breaks into pieces.
internal static class Fragments
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
    ];
}
