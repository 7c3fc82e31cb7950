using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// White shapes that take any colour from the image that shows them.
public static class Plain
{
    public static IEnumerable<Picture> All()
    {
        yield return Picture.Sliced("Skin/white", 8, 8, 3, c => c.Paint(Square(Box(0, 0, 8, 8)), White));
        foreach (var radius in new[] { 8, 16, 24 })
        {
            var size = radius * 2 + 8;
            yield return Picture.Sliced("Skin/round_" + radius, size, size, radius + 1, c => c.Paint(Rounded(0, 0, size, size, radius), White));
            yield return Picture.Sliced("Skin/line_" + radius, size, size, radius + 1, c => c.Stroke(Rounded(1.5f, 1.5f, size - 3, size - 3, radius - 1.5f), White, 3));
        }

        yield return new Picture("Skin/circle", 96, 96, c => c.Paint(Circle(48, 48, 48), White));
        yield return Picture.Sliced("Skin/shadow", 64, 64, 24, c => c.Paint(Rounded(0, 0, 64, 64, 16), Fill(White).Blurred(8)));
        yield return new Picture("Skin/glow", 192, 192, c =>
        {
            SKColor[] fading = [White, White.Alpha(.45f), White.Alpha(.12f), White.Alpha(0)];
            c.Paint(Circle(96, 96, 96), Radial(96, 96, 96, fading, [0, .3f, .65f, 1]));
        });
    }
}
