using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Title;

/// Pictures for letters and news. They come as files, "pages/NAME.png", since news may as well name one of the web.
public static class Paintings
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("festival", 750, 400, Festival) { Room = 0, IsOpaque = true, Density = 1.5f };
        yield return new Picture("letters", 750, 400, Letters) { Room = 0, IsOpaque = true, Density = 1.5f };
    }

    /// The face of the game, for its window and its file: the spirit before the evening sky.
    public static Picture Icon(int size) => new("icon", 128, 128, canvas =>
    {
        var tile = Rounded(0, 0, 128, 128, 30);
        canvas.Paint(tile, Vertical(0, 128, Hex("#6A4C9C"), Hex("#E88A8E")));
        canvas.Inside(tile, () => canvas.Spirit(64, 74, 104, .8f));
        canvas.InnerShade(tile, 4, 3, White.Alpha(.35f));
    }) { Room = 0, IsOpaque = true, Density = size / 128f };

    /// The town at dusk, seven lanterns above it, and the spirit that looks on.
    private static void Festival(SKCanvas canvas)
    {
        Town(canvas);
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

    /// A letter box in the same town, with post on its way and the spirit waiting for it.
    private static void Letters(SKCanvas canvas)
    {
        Town(canvas);
        Skin.Letters.Letterbox(canvas);

        Letter(canvas, 462, 128, 112, -9);
        Letter(canvas, 336, 84, 92, 12);
        Letter(canvas, 634, 66, 78, -14);
        Letter(canvas, 96, 74, 70, -18);
        canvas.Spirit(226, 290, 178);
    }

    private static void Letter(SKCanvas canvas, float x, float y, float width, float degrees) => canvas.Tilted(degrees, x, y, () =>
    {
        var (left, top, height) = (x - width / 2, y - width * .32f, width * .64f);
        canvas.Block(Rounded(left, top, width, height, width * .09f), Ivory, width * .05f, width * .03f, .35f);
        var flap = Outline(fold =>
        {
            fold.MoveTo(left + width * .06f, top + height * .08f);
            fold.LineTo(x, top + height * .58f);
            fold.LineTo(left + width * .94f, top + height * .08f);
        });
        canvas.Stroke(flap, Ivory.Lip, width * .035f);
        canvas.Toy(Circle(x, top + height * .58f, width * .1f), width * .26f, Cherry, 0, .3f);
    });

    private static void Town(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(0, -790);
        TitleScreen.Backdrop(canvas);
        canvas.Restore();
    }
}
