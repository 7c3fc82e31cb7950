using SkiaSharp;

namespace Content.Art.Heroes;

/// What leaves something where it ends.
internal static class FollowUps
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
    ];
}
