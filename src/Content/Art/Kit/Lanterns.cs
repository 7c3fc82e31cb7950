using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

public static class Lanterns
{
    public static readonly SKColor Cord = Hex("#2A1838");
    private static readonly SKColor Pupil = Hex("#4A1F3A");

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

    /// The lantern spirit, the face of the game.
    public static void Spirit(this SKCanvas canvas, float x, float y, float width, float glow = .6f)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Ear(x, y, width, side);
            if (width > 50)
            {
                var foot = Oval(x + side * width * .20f, y + width * .4375f, width * .10f, width * .0625f);
                canvas.Block(foot, Wood, width * .015f, width * .02f, .25f);
            }
        }

        var handle = Box(x - width * .11f, y - width * .60f, width * .22f, width * .24f);
        var ring = Outline(b => b.AddArc(handle, 180, 180));
        canvas.Stroke(ring, Gold.Lip, width * .045f);
        canvas.Stroke(ring, Gold.Mid, width * .028f);
        canvas.Lantern(x, y, width, Tangerine, glow, false, .86f, width > 100 ? .34f : .24f, width <= 50);
        canvas.SpiritFace(x, y, width);
    }

    private static void Ear(this SKCanvas canvas, float x, float y, float width, int side)
    {
        float X(float share) => x + side * width * share;
        float Y(float share) => y - width * share;
        var ear = Outline(b =>
        {
            b.MoveTo(X(.14f), Y(.34f));
            b.QuadTo(X(.20f), Y(.60f), X(.40f), Y(.60f));
            b.QuadTo(X(.50f), Y(.40f), X(.38f), Y(.20f));
            b.Close();
        });
        var lining = Outline(b =>
        {
            b.MoveTo(X(.24f), Y(.36f));
            b.QuadTo(X(.27f), Y(.52f), X(.375f), Y(.53f));
            b.QuadTo(X(.42f), Y(.42f), X(.36f), Y(.30f));
            b.Close();
        });
        canvas.Block(ear.Fat(width * .05f), Tangerine, 0, width * .03f, .2f);
        canvas.Paint(lining, Vertical(Y(.55f), Y(.3f), Hex("#FFE0B0"), Hex("#FF9C8C")));
        canvas.InnerShade(lining, width * .012f, width * .01f, Tangerine.Lip.Alpha(.5f));
    }

    private static void SpiritFace(this SKCanvas canvas, float x, float y, float width)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Eye(x + side * width * .17f, y + width * .02f, width);
            var blush = Fill(Hex("#FF6B7A").Alpha(.5f)).Blurred(width * .012f);
            canvas.Paint(Oval(x + side * width * .29f, y + width * .11f, width * .062f, width * .04f), blush);
        }

        var smile = Outline(b =>
        {
            b.MoveTo(x - width * .065f, y + width * .095f);
            b.QuadTo(x, y + width * .165f, x + width * .065f, y + width * .095f);
        });
        canvas.Stroke(smile, Pupil, width * .03f);
    }

    /// An oval eye with one light; the width is that of the face.
    public static void Eye(this SKCanvas canvas, float x, float y, float width)
    {
        canvas.Paint(Oval(x, y, width * .052f, width * .078f), Pupil);
        canvas.Paint(Circle(x + width * .017f, y - width * .032f, width * .02f), White);
    }
}
