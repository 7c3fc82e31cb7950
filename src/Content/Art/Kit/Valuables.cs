using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// Shapes of currencies that come in many colours: each tells its kind by its outline alone.
public static class Valuables
{
    /// A standing crystal with a point at both ends.
    public static void Crystal(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer, float turn = 0, float shadow = .35f)
    {
        var s = size / 2;
        canvas.Tilted(turn, x, y, () =>
        {
            float top = y - s * .92f, shoulder = y - s * .42f, hip = y + s * .46f, foot = y + s * .86f;
            var stone = Polygon(x, top, x + s * .50f, shoulder, x + s * .50f, hip, x, foot, x - s * .50f, hip, x - s * .50f, shoulder);
            canvas.Block(stone.Fat(size * .09f), lacquer, size * .05f, size * .045f, shadow);
            canvas.Paint(Polygon(x, top, x - s * .14f, shoulder + s * .1f, x - s * .50f, shoulder), White.Alpha(.6f));
            canvas.Paint(Polygon(x - s * .50f, shoulder, x - s * .14f, shoulder + s * .1f, x - s * .14f, hip + s * .08f, x - s * .50f, hip), lacquer.Light.Alpha(.85f));
            canvas.Paint(Polygon(x + s * .22f, shoulder + s * .1f, x + s * .50f, shoulder, x + s * .50f, hip, x + s * .22f, hip + s * .08f), lacquer.Deep.Alpha(.6f));
        });
    }

    /// Three crystals that grow from one root.
    public static void Shards(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer)
    {
        canvas.Crystal(x - size * .23f, y + size * .12f, size * .62f, lacquer, -24);
        canvas.Crystal(x + size * .24f, y + size * .14f, size * .56f, lacquer, 26);
        canvas.Crystal(x, y - size * .02f, size * .88f, lacquer);
    }

    /// A ball of light with a ring around it.
    public static void Orb(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer)
    {
        var radius = size * .36f;
        var ring = Outline(b => b.AddOval(Box(-size * .50f, -size * .15f, size, size * .30f), SKPathDirection.Clockwise))
            .Transformed(SKMatrix.CreateRotationDegrees(-20)).Moved(x, y);
        canvas.Stroke(ring, lacquer.Lip, size * .085f);
        canvas.Stroke(ring, lacquer.Light, size * .045f);
        canvas.Block(Circle(x, y, radius), lacquer, size * .04f, size * .05f, .35f);
        canvas.Paint(Circle(x, y, radius), Radial(x, y + radius * .15f, radius, [White, lacquer.Light, lacquer.Light.Alpha(0)], [0, .45f, 1]));
        canvas.Inside(Square(Box(x - size, y + size * .03f, size * 2, size)).Union(Square(Box(x + radius * .9f, y - size, size, size * 2))), () =>
        {
            canvas.Stroke(ring, lacquer.Lip, size * .085f);
            canvas.Stroke(ring, lacquer.Light, size * .045f);
        });
    }

    /// A pebble with a carved sign.
    public static void Stone(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer, SKPath sign)
    {
        var s = size / 2;
        var pebble = Outline(b =>
        {
            b.MoveTo(x - s * .30f, y - s * .86f);
            b.CubicTo(x + s * .36f, y - s, x + s * .92f, y - s * .48f, x + s * .86f, y + s * .12f);
            b.CubicTo(x + s * .80f, y + s * .72f, x + s * .22f, y + s * .92f, x - s * .30f, y + s * .82f);
            b.CubicTo(x - s * .82f, y + s * .72f, x - s * .96f, y + s * .20f, x - s * .88f, y - s * .22f);
            b.CubicTo(x - s * .82f, y - s * .60f, x - s * .58f, y - s * .82f, x - s * .30f, y - s * .86f);
            b.Close();
        });
        canvas.Block(pebble, lacquer, size * .08f, size * .06f, .35f);
        canvas.Carve(sign, lacquer, size * .26f);
    }

    /// A ticket with a torn-off edge and a sign.
    public static void Pass(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer, SKPath sign)
    {
        canvas.Tilted(-12, x, y, () =>
        {
            var (wide, high) = (size * .96f, size * .62f);
            var paper = Rounded(x - wide / 2, y - high / 2, wide, high, size * .09f)
                .Minus(Circle(x - wide / 2, y, size * .09f)).Minus(Circle(x + wide / 2, y, size * .09f));
            canvas.Block(paper, lacquer, size * .07f, size * .045f, .35f);
            var line = Rounded(x - wide * .39f, y - high * .37f, wide * .78f, high * .74f, size * .05f);
            canvas.Stroke(line, lacquer.Light.Alpha(.9f), size * .022f);
            canvas.Toy(sign, size * .4f, Ivory, 0, 0);
        });
    }
}
