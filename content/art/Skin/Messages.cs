using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// What tells something: toast, bubbles, badges, chips.
public static class Messages
{
    public static IEnumerable<Picture> All() =>
    [
        Picture.Sliced("Skin/toast", 66, 58, 28, c => c.Block(Rounded(0, 0, 66, 58, 24), Plum, 6, 4, .45f)),
        Picture.Sliced("Skin/toast_honey", 66, 58, 28, c => c.Block(Rounded(0, 0, 66, 58, 24), Honey, 6, 4, .45f)),
        .. Bubble("bubble", Ivory),
        .. Chips(),
    ];

    /// A tail reaches 12 units into its bubble, where it fades out: so it covers the edge and shows no seam.
    private static IEnumerable<Picture> Bubble(string name, Lacquer lacquer)
    {
        const float size = 80, middle = size / 2, half = 23, inside = 12, outside = 22;
        var body = Rounded(0, 0, size, size, 20);
        yield return Picture.Sliced("Skin/" + name, size, size, 26, c => c.Block(body, lacquer, 5, 3));

        (string Side, int X, int Y)[] tails = [("up", 0, -1), ("down", 0, 1), ("left", -1, 0), ("right", 1, 0)];
        foreach (var (side, dx, dy) in tails)
        {
            SKPoint At(float along, float out_) => new(middle + dx * (middle + out_) + dy * along, middle + dy * (middle + out_) + dx * along);
            SKPoint left = At(-18, -4), right = At(18, -4), tip = At(0, 16), inner = At(-half, -inside), outer = At(half, outside);
            var tail = Polygon(left.X, left.Y, right.X, right.Y, tip.X, tip.Y).Fat(4);
            var window = new SKRect(MathF.Min(inner.X, outer.X), MathF.Min(inner.Y, outer.Y), MathF.Max(inner.X, outer.X), MathF.Max(inner.Y, outer.Y));
            yield return new Picture($"Skin/{name}_tail_{side}", window.Width, window.Height, c =>
            {
                c.Translate(-window.Left, -window.Top);
                c.ClipRect(window);
                c.SaveLayer();
                c.Block(body.Union(tail), lacquer, 5, 3, 0);
                c.Paint(Square(window), Linear(At(0, -inside), At(0, -4), [White.Alpha(0), White]).Blended(SKBlendMode.DstIn));
                c.Restore();
            });
        }
    }

    private static IEnumerable<Picture> Chips()
    {
        foreach (var (name, lacquer) in Lacquers)
        {
            yield return Picture.Sliced("Skin/badge_" + name, 40, 32, 15, c =>
            {
                var ring = Rounded(-3, -3, 46, 38, 19);
                c.Shadow(ring, 2, 3, .4f);
                c.Paint(ring, Cream);
                c.Block(Rounded(0, 0, 40, 32, 16), lacquer, 0, 3, 0);
            });
        }

        yield return Picture.Sliced("Skin/chip_plum", 40, 31, 15, c => c.Block(Rounded(0, 0, 40, 31, 14), Plum, 0, 2.5f, .3f));
        yield return Picture.Sliced("Skin/chip_ivory", 40, 32, 15, c => c.Block(Rounded(0, 0, 40, 32, 15), Ivory, 4, 3));
        yield return Picture.Sliced("Skin/chip_honey", 40, 32, 15, c => c.Block(Rounded(0, 0, 40, 32, 15), Honey, 4, 3));
    }
}
