using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// Mail: envelopes with a seal, and the paper that was in them.
public static class Letters
{
    /// A row of the list is a letter of this size.
    private const float Width = 628, Height = 166, Edge = 13;

    private static readonly SKColor Fold = Hex("#D9B98A"), Inside = Hex("#DDB985");
    private static readonly Lacquer Cover = new("#FFFBEF", "#FBE6BF", "#EDCB92", "#B58B5E");

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Skin/envelope", 148, 104, Closed);
        yield return new Picture("Skin/envelope_open", 148, 132, Open);
        yield return new Picture("Skin/letter", Width, Height, Address);
        yield return new Picture("Skin/letter_open", Width, Height, Sheet);
        yield return Picture.Sliced("Skin/letter_page", 96, 96, 30, c =>
        {
            var page = Rounded(0, 0, 96, 96, 10);
            c.Shadow(page, 5, 5, .22f);
            c.Paint(page, Vertical(0, 96, White, Hex("#FFFAEE")));
            c.Stroke(Rounded(.75f, .75f, 94.5f, 94.5f, 9.25f), Hex("#E8CFA2"), 1.5f);
        });
        yield return new Picture("Skin/letterbox", 280, 320, canvas =>
        {
            canvas.Translate(-386, -104);
            Letterbox(canvas);
        });
        yield return new Picture("Skin/letter_stripes", 560, 10, c => Stripes(c, Box(0, 0, 560, 10)));
    }

    /// Where the post arrives: it stands on its post at x 495.
    public static void Letterbox(SKCanvas canvas)
    {
        canvas.Block(Rounded(478, 250, 34, 190, 8), Wood, 6, 4, .35f, grain: true);
        canvas.Block(Outline(box =>
        {
            box.MoveTo(394, 284);
            box.LineTo(394, 188);
            box.CubicTo(394, 82, 596, 82, 596, 188);
            box.LineTo(596, 284);
            box.Close();
        }).Fat(8), Cherry, 12, 5, .4f);
        canvas.Recess(Rounded(424, 170, 142, 24, 12), Night);
        canvas.Toy("Star", 495, 238, 58, Gold);
        canvas.Block(Rounded(604, 150, 12, 84, 6), Wood, 3, 2, .3f);
        canvas.Block(Rounded(604, 146, 54, 36, 8), Honey, 5, 3, .3f);
    }

    private static void Closed(SKCanvas canvas)
    {
        var body = Rounded(0, 0, 148, 100, 13);
        canvas.Block(body, Cover, 5, 3, .35f);
        canvas.Stroke(Polygon(5, 95, 66, 48, 82, 48, 143, 95).Fat(1), Fold, 2);
        canvas.Inside(body, () => canvas.Block(Polygon(-2, -6, 150, -6, 74, 60).Fat(5), Cover, 4, 3, .35f));
        canvas.Seal(74, 58, 19);
    }

    private static void Open(SKCanvas canvas)
    {
        canvas.Block(Polygon(8, 46, 140, 46, 74, 4).Fat(5), Cover, 0, 3, .3f);
        var body = Rounded(0, 36, 148, 92, 13);
        canvas.Block(body, Cover, 5, 3, .35f);
        canvas.Paint(Polygon(10, 46, 138, 46, 74, 100).Fat(3), Inside);
        canvas.Block(Rounded(18, 14, 112, 90, 7), Ivory, 0, 2, .25f);
        for (var line = 0; line < 3; line++) canvas.Paint(Rounded(32, 30 + line * 14, line == 2 ? 52 : 84, 5, 2.5f), Fold);
        canvas.Inside(body, () => canvas.Block(Polygon(-4, 44, 74, 96, 152, 44, 152, 134, -4, 134).Fat(1), Cover, 0, 3, .3f));
    }

    /// The side with the address, in the colours of letters from afar.
    private static void Address(SKCanvas canvas)
    {
        var cover = Rounded(0, 0, Width, Height, 16);
        canvas.Shadow(cover, 5, 4, .2f);
        canvas.Side(cover, 5, Hex("#D9AE70"), Hex("#B98A52"));
        canvas.Inside(cover, () =>
        {
            canvas.Paint(cover, White);
            Stripes(canvas, Box(0, 0, Width, Height));
            canvas.Paint(Rounded(Edge, Edge, Width - 2 * Edge, Height - 2 * Edge, 9), Vertical(0, Height, Hex("#FFF9EA"), Hex("#FBE9C8")));
        });
    }

    /// Unfolded and read.
    private static void Sheet(SKCanvas canvas)
    {
        var sheet = Rounded(4, 3, Width - 8, Height - 6, 8);
        canvas.Shadow(sheet, 3, 3, .14f);
        canvas.Paint(sheet, Vertical(0, Height, Hex("#FFFDF7"), Hex("#FBF0DC")));
        canvas.Inside(sheet, () =>
        {
            foreach (var at in new[] { 1 / 3f, 2 / 3f })
            {
                canvas.Paint(Square(Box(0, Height * at, Width, 7)), Vertical(Height * at, Height * at + 7, Hex("#EBD5AC").Alpha(.5f), Hex("#EBD5AC").Alpha(0)));
            }
        });
        canvas.Stroke(sheet, Hex("#E8CFA2"), 1.5f);
    }

    private static void Stripes(SKCanvas canvas, SKRect box)
    {
        const float step = 26, slant = 14;
        canvas.Inside(Square(box), () =>
        {
            var index = 0;
            for (var x = box.Left - box.Height; x < box.Right; x += step)
            {
                var lean = slant * box.Height / Edge;
                canvas.Paint(Polygon(x, box.Bottom, x + 13, box.Bottom, x + 13 + lean, box.Top, x + lean, box.Top), index++ % 2 == 0 ? Cherry.Mid : Sky.Mid);
            }
        });
    }

    private static void Seal(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Block(Star(x, y, radius, radius * .88f, 9, 4), Cherry, 3, 3, .35f);
        canvas.Paint(Star(x, y + .5f, radius * .55f, radius * .28f, 5, 2), Cherry.Lip.Alpha(.45f));
    }
}
