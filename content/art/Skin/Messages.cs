using Engine;
using SkiaSharp;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// What tells something: toast, bubbles, badges, chips.
public static class Messages
{
    public static IEnumerable<Picture> All() =>
    [
        Picture.Sliced("Skin/toast", 66, 58, 28, c => c.Block(Rounded(0, 0, 66, 58, 24), Plum, 6, 4, .45f)),
        .. Bubble("bubble", Ivory),
        .. Bubble("tooltip", Plum),
        .. Chips(),
    ];

    /// The tails overlap the bubble by 12 units and hide its edge there.
    private static IEnumerable<Picture> Bubble(string name, Lacquer lacquer)
    {
        const float size = 80, radius = 20;
        var body = Rounded(0, 0, size, size, radius);
        yield return Picture.Sliced("Skin/" + name, size, size, 26, c => c.Block(body, lacquer, 5, 3));

        var middle = size / 2;
        (string Side, float X, float Y)[] tails = [("up", 0, -1), ("down", 0, 1), ("left", -1, 0), ("right", 1, 0)];
        foreach (var (side, dx, dy) in tails)
        {
            float X(float along, float out_) => middle + dx * (middle + out_) + dy * along;
            float Y(float along, float out_) => middle + dy * (middle + out_) + dx * along;
            var tail = Polygon(X(-18, -4), Y(-18, -4), X(18, -4), Y(18, -4), X(0, 16), Y(0, 16)).Fat(4);
            var window = SKRect.Create(X(0, 4) - 22, Y(0, 4) - 22, 44, 44);
            if (dy != 0) window = SKRect.Create(middle - 22, dy < 0 ? -24 : size - 12, 44, 36);
            if (dx != 0) window = SKRect.Create(dx < 0 ? -24 : size - 12, middle - 22, 36, 44);
            yield return new Picture($"Skin/{name}_tail_{side}", window.Width, window.Height, c =>
            {
                c.ClipRect(SKRect.Create(window.Width, window.Height + (dy > 0 ? 20 : 0)));
                c.Translate(-window.Left, -window.Top);
                c.Block(body.Union(tail), lacquer, 5, 3);
            });
        }
    }

    private static IEnumerable<Picture> Chips()
    {
        foreach (var (name, lacquer) in Lacquers)
        {
            yield return Picture.Sliced("Skin/badge_" + name, 40, 32, 16, c =>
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
