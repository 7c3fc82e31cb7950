using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

public static class Lanterns
{
    public static readonly SKColor Cord = Hex("#2A1838");

    /// A paper lantern; the height is a share of the width.
    public static void Lantern(
        this SKCanvas canvas, float x, float y, float width, Lacquer lacquer,
        float glow = .8f, bool tassel = true, float heightShare = .92f, float hoops = .5f, bool foot = true)
    {
        var height = width * heightShare;
        canvas.Glow(x, y, width * 1.7f, Mix(lacquer.Mid, LanternLight, .55f), glow * .75f);
        if (tassel)
        {
            canvas.Tassel(x, y, width, height, lacquer);
        }

        if (foot)
        {
            var lowerCap = Rounded(x - width * .22f, y + height * .43f, width * .44f, height * .13f, width * .05f);
            canvas.Block(lowerCap, Wood, width * .02f, width * .02f, 0);
        }

        canvas.Barrel(x, y, width, height, lacquer, hoops);
        var upperCap = Rounded(x - width * .24f, y - height * .57f, width * .48f, height * .14f, width * .05f);
        canvas.Block(upperCap, Wood, width * .025f, width * .02f, .25f);
    }

    private static void Barrel(
        this SKCanvas canvas, float x, float y, float width, float height, Lacquer lacquer, float hoops)
    {
        var box = Box(x - width / 2, y - height / 2, width, height);
        var barrel = Outline(b => b.AddRoundRect(box, width * .40f, height * .47f, SKPathDirection.Clockwise));
        SKColor[] light = [Hex("#FFFBE0"), Mix(Hex("#FFE59A"), lacquer.Light, .35f), lacquer.Mid, lacquer.Deep];
        canvas.Paint(barrel, Radial(x, y + height * .08f, width * .62f, light, [0, .30f, .72f, 1]));
        canvas.Inside(barrel, () => canvas.Hoops(x, y, width, height, lacquer, hoops));
        canvas.InnerShade(barrel, height * .045f, width * .03f, lacquer.Light.Alpha(.9f));
        canvas.InnerShade(barrel, -height * .05f, width * .04f, lacquer.Lip.Alpha(.5f));
    }

    /// Bamboo hoops bend away from eye level.
    private static void Hoops(
        this SKCanvas canvas, float x, float y, float width, float height, Lacquer lacquer, float strength)
    {
        float[] levels = width > 60 ? [-.36f, -.22f, -.075f, .075f, .22f, .36f] : [-.30f, -.10f, .10f, .30f];
        foreach (var level in levels)
        {
            var hoop = Outline(b =>
            {
                b.MoveTo(x - width * .52f, y + level * height * .88f);
                b.QuadTo(x, y + level * height * 1.36f, x + width * .52f, y + level * height * .88f);
            });
            canvas.Stroke(hoop, lacquer.Deep.Alpha(strength), width * .015f);
            canvas.Stroke(hoop.Moved(0, width * .016f), White.Alpha(strength * .7f), width * .010f);
        }
    }

    private static void Tassel(
        this SKCanvas canvas, float x, float y, float width, float height, Lacquer lacquer)
    {
        canvas.Stroke(x, y + height * .5f, x, y + height * .82f, Hex("#8A3A2C"), width * .035f);
        var threads = Polygon(
            x - width * .045f, y + height * .72f, x + width * .045f, y + height * .72f,
            x + width * .075f, y + height * 1.05f, x - width * .075f, y + height * 1.05f);
        var dye = Vertical(y + height * .7f, y + height * 1.05f, lacquer.Mid, lacquer.Lip);
        canvas.Paint(threads.Fat(width * .02f), dye);
        canvas.Block(Circle(x, y + height * .70f, width * .06f), Gold, 0, width * .02f, 0);
    }

    /// Lanterns on a sagging cord.
    public static void Garland(
        this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size, Lacquer[] lacquers, float glow = .6f)
    {
        var middle = new SKPoint((from.X + to.X) / 2, (from.Y + to.Y) / 2 + sag * 2);
        var cord = Outline(b =>
        {
            b.MoveTo(from);
            b.QuadTo(middle, to);
        });
        canvas.Stroke(cord, Cord, 3);
        for (var i = 0; i < lacquers.Length; i++)
        {
            var knot = OnCord(from, middle, to, (i + .5f) / lacquers.Length);
            canvas.Stroke(knot.X, knot.Y, knot.X, knot.Y + size * .25f, Cord, 2);
            canvas.Lantern(knot.X, knot.Y + size * .75f, size, lacquers[i], glow, size > 22);
        }
    }

    private static SKPoint OnCord(SKPoint from, SKPoint middle, SKPoint to, float t)
    {
        var u = 1 - t;
        return new SKPoint(
            u * u * from.X + 2 * u * t * middle.X + t * t * to.X,
            u * u * from.Y + 2 * u * t * middle.Y + t * t * to.Y);
    }
}
