using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// Currencies and the treasure chest, drawn by hand. A currency never stands on a grade tile.
public static class Treasures
{
    /// The width share below 1 shows a coin that turns in the air.
    public static void Coin(
        this SKCanvas canvas, float x, float y, float size,
        float widthShare = 1, float tilt = 0, float shadow = .35f)
    {
        var radius = size / 2;
        var middle = -radius * .06f;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(tilt);
        canvas.Scale(widthShare, 1);
        canvas.Token(0, middle, size, Gold, LanternMark(0, middle, radius * .82f), shadow);
        canvas.Restore();
    }

    /// A coin of any lacquer with a stamped mark.
    public static void Token(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer, SKPath mark, float shadow = .35f)
    {
        var radius = size / 2;
        canvas.Block(Circle(x, y, radius * .95f), lacquer, size * .08f, size * .05f, shadow);
        canvas.Stroke(Circle(x, y, radius * .66f), Mix(lacquer.Deep, lacquer.Lip, .15f), size * .055f);
        canvas.Stroke(Circle(x, y + radius * .05f, radius * .66f), lacquer.Light.Alpha(.8f), size * .03f);
        var stamp = new Lacquer(lacquer.Light, Mix(lacquer.Mid, lacquer.Deep, .6f), Mix(lacquer.Deep, lacquer.Lip, .3f), lacquer.Lip);
        canvas.Carve(mark, stamp, radius * .5f);
    }

    /// The small lantern stamped on coins and beams.
    public static SKPath LanternMark(float x, float y, float size)
    {
        var body = Outline(b => b.AddRoundRect(
            Box(x - size * .40f, y - size * .34f, size * .80f, size * .68f),
            size * .26f,
            size * .30f,
            SKPathDirection.Clockwise));
        var top = Rounded(x - size * .2f, y - size * .55f, size * .4f, size * .21f, size * .06f);
        var foot = Rounded(x - size * .2f, y + size * .34f, size * .4f, size * .21f, size * .06f);
        return body.Union(top).Union(foot);
    }

    public static void Gem(this SKCanvas canvas, float x, float y, float size, Lacquer? colour = null)
    {
        var lacquer = colour ?? Sky;
        var s = size / 2;
        var girdle = y - s * .16f;
        var stone = Polygon(
            x - s * .52f, y - s * .66f, x + s * .52f, y - s * .66f,
            x + s * .86f, girdle, x, y + s * .80f, x - s * .86f, girdle);
        canvas.Block(stone.Fat(size * .12f), lacquer, size * .06f, size * .05f, .35f);
        var bright = Polygon(
            x - s * .46f, y - s * .60f, x - s * .12f, y - s * .60f,
            x - s * .34f, girdle, x - s * .76f, girdle);
        canvas.Paint(bright, White.Alpha(.55f));
        canvas.Paint(Polygon(x - s * .34f, girdle, x + s * .34f, girdle, x, y + s * .68f), lacquer.Light.Alpha(.75f));
        canvas.Paint(Polygon(x + s * .34f, girdle, x + s * .78f, girdle, x, y + s * .74f), lacquer.Deep.Alpha(.55f));
        canvas.Stroke(x - s * .76f, girdle, x + s * .76f, girdle, White.Alpha(.5f), size * .025f);
    }

    public static void Soul(this SKCanvas canvas, float x, float y, float size)
    {
        var s = size / 2;
        canvas.Block(Drop(x, y, s), Grape, size * .06f, size * .07f, .35f);
        SKColor[] light = [White, Hex("#F0DCFF"), Hex("#F0DCFF").Alpha(0)];
        canvas.Paint(Circle(x, y + s * .36f, s * .6f), Radial(x, y + s * .42f, s * .62f, light, [0, .45f, 1]));
        canvas.Paint(Oval(x - s * .24f, y + s * .26f, s * .10f, s * .17f), Hex("#43207F"));
        canvas.Paint(Oval(x + s * .24f, y + s * .26f, s * .10f, s * .17f), Hex("#43207F"));
    }

    private static SKPath Drop(float x, float y, float s) => Outline(b =>
    {
        b.MoveTo(x + s * .08f, y - s);
        b.CubicTo(x + s * .30f, y - s * .55f, x + s * .86f, y - s * .32f, x + s * .80f, y + s * .24f);
        b.CubicTo(x + s * .76f, y + s * .68f, x + s * .42f, y + s * .92f, x, y + s * .92f);
        b.CubicTo(x - s * .46f, y + s * .92f, x - s * .82f, y + s * .62f, x - s * .80f, y + s * .16f);
        b.CubicTo(x - s * .78f, y - s * .28f, x - s * .36f, y - s * .36f, x + s * .08f, y - s);
        b.Close();
    });

    /// A travelling trunk of any proportions: lacquered boards, riveted gold bands, a lock.
    public static void Chest(this SKCanvas canvas, SKRect box, Lacquer lacquer)
    {
        var h = box.Height;
        var seam = box.Top + h * .42f;
        var body = Rounded(box.Left + h * .04f, seam - h * .1f, box.Width - h * .08f, h * .62f, h * .12f);
        var lid = Rounded(box.Left, box.Top, box.Width, h * .46f, h * .2f);
        var rim = Rounded(box.Left - h * .01f, seam - h * .04f, box.Width + h * .02f, h * .11f, h * .05f);
        canvas.Block(body, lacquer, h * .08f, h * .05f);
        canvas.Board(box.Left + h * .1f, box.Right - h * .1f, seam + h * .27f, h, lacquer);
        canvas.Block(lid, lacquer, h * .04f, h * .06f, .3f);
        canvas.Board(box.Left + h * .08f, box.Right - h * .08f, box.Top + h * .2f, h, lacquer);
        foreach (var x in new[] { box.Left + h * .3f, box.Right - h * .3f })
        {
            canvas.Band(x, box.Top, h);
        }

        canvas.Block(rim, Gold, h * .02f, h * .025f, .2f);
        canvas.Lock(box.MidX, seam + h * .05f, h * .30f);
    }

    /// The joint between two boards.
    private static void Board(this SKCanvas canvas, float left, float right, float y, float size, Lacquer lacquer)
    {
        canvas.Stroke(left, y + size * .018f, right, y + size * .018f, lacquer.Light.Alpha(.6f), size * .014f);
        canvas.Stroke(left, y, right, y, lacquer.Lip.Alpha(.45f), size * .02f);
    }

    private static void Band(this SKCanvas canvas, float x, float top, float size)
    {
        var band = Rounded(x - size * .08f, top - size * .01f, size * .16f, size * .98f, size * .04f);
        canvas.Block(band, Gold, size * .02f, size * .03f, .2f);
        foreach (var share in new[] { .11f, .29f, .62f, .86f })
        {
            canvas.Block(Circle(x, top + size * share, size * .028f), Ivory, size * .008f, size * .01f, .3f);
        }
    }

    private static void Lock(this SKCanvas canvas, float x, float y, float size)
    {
        var plate = Rounded(x - size / 2, y - size / 2, size, size * 1.04f, size * .33f);
        var slit = Rounded(x - size * .07f, y - size * .06f, size * .14f, size * .36f, size * .06f);
        canvas.Block(plate, Gold, size * .10f, size * .12f, .3f);
        canvas.Paint(Circle(x, y - size * .06f, size * .16f).Union(slit), Hex("#6B2A12"));
    }
}
