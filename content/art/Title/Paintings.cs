using SkiaSharp;
using static Content.Art.Palette;

namespace Content.Art.Title;

/// Pictures for letters and news. They come as files, "pages/NAME.png", since news may as well name one of the web.
public static class Paintings
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("festival", 750, 400, Festival) { Room = 0, IsOpaque = true, Density = 1.5f };
    }

    /// The town at dusk, seven lanterns above it, and the spirit that looks on.
    private static void Festival(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(0, -790);
        TitleScreen.Backdrop(canvas);
        canvas.Restore();
        Lacquer[] lacquers = [Cherry, Tangerine, Honey, Leaf, Sky, Grape, Rose];
        SKPoint At(float x) => new(x, 34 + 46 * (1 - MathF.Pow((x - 375) / 375, 2)));
        for (var x = -10; x < 760; x += 10) canvas.Stroke(At(x).X, At(x).Y, At(x + 10).X, At(x + 10).Y, Lanterns.Cord, 3);
        for (var i = 0; i < lacquers.Length; i++)
        {
            var hook = At(66 + i * 103);
            canvas.Lantern(hook.X, hook.Y + 36, 62, lacquers[i]);
        }
        canvas.Spirit(375, 292, 168);
    }
}
