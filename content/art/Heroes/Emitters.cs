using SkiaSharp;

namespace Content.Art.Heroes;

/// What stands or drifts and fires.
internal static class Emitters
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
    ];
}
