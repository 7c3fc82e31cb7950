/*
 * Draws what moves through the stage: three projectiles, a burst of splinters and a falling coin,
 * as extensions on the canvas. A flying thing lays down its Trail first, pointing back against
 * (dx, dy), and then its glow and body, so that the body covers the wide end of the trail. Trail
 * stacks three gradients on outlines built by Tail. Nothing is kept between calls; even the random
 * splinters come out the same for the same arguments.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// What flies through the stage. Every direction is the way of flight; it need not have length 1.
public static class Shots
{
    public static void Ember(this SKCanvas canvas, float x, float y, float dx, float dy)
    {
        canvas.Trail(x, y, dx, dy, 140, 14, Honey.Light, Cherry.Mid);
        canvas.Glow(x, y, 54, Hex("#FFA040"), .9f);
        var ball = Circle(x, y, 15);
        canvas.Paint(ball, Radial(x - 3, y - 4, 19, [Hex("#FFFDE0"), Hex("#FFD55A"), Hex("#FF8427")]));
        canvas.InnerShade(ball, 2, 1, White.Alpha(.9f));
    }

    public static void Dart(this SKCanvas canvas, float x, float y, float dx, float dy)
    {
        canvas.Trail(x, y, dx, dy, 150, 8, Mint.Light, Sky.Mid);
        canvas.Save();
        // The trail above works in canvas coordinates, so it has to come before this change of
        // axes. From here the dart is drawn around the origin with its tip towards positive x.
        canvas.Translate(x, y);
        // Turns the tip into the way of flight: (1, 0) gives 0 degrees, (0, 1) gives 90, which is
        // straight down because y grows downwards.
        canvas.RotateDegrees(MathF.Atan2(dy, dx) * 180 / MathF.PI);
        canvas.Scale(1.18f);
        canvas.Block(Rounded(-34, -3, 40, 6, 3), Wood, 0, 1.5f, .3f);
        canvas.Block(Polygon(-38, -10, -24, -10, -18, 0, -24, 10, -38, 10, -32, 0).Fat(3), Mint, 0, 2, .3f);
        canvas.Block(Polygon(2, -9, 22, 0, 2, 9, 7, 0).Fat(4), Silver, 0, 2, .3f);
        canvas.Restore();
    }

    public static void Spinner(this SKCanvas canvas, float x, float y, float dx, float dy)
    {
        canvas.Trail(x, y, dx, dy, 118, 16, Rose.Light, Grape.Mid);
        canvas.Glow(x, y, 52, Rose.Mid, .55f);
        canvas.Toy("Shuriken", x, y, 50, Rose, 20, .12f, .35f);
    }

    /// White core, light, then a neighbouring hue that fades to nothing.
    public static void Trail(
        this SKCanvas canvas, float x, float y, float dx, float dy,
        float length, float halfWidth, SKColor near, SKColor far)
    {
        // Dividing by the norm lets the trail depend on direction alone, so (3, 4) and (6, 8) look
        // alike. The direction must not be (0, 0), which has no norm to divide by.
        var norm = MathF.Sqrt(dx * dx + dy * dy);
        // For (3, 4) and length 140 the norm is 5 and the end lies at (x - 84, y - 112).
        var end = new SKPoint(x - dx / norm * length, y - dy / norm * length);
        // The white core stops 55% of the way to the end, so the outer part shows pure colour.
        var core = new SKPoint((x * .45f) + (end.X * .55f), (y * .45f) + (end.Y * .55f));
        var start = new SKPoint(x, y);
        var tail = Tail(start, end, halfWidth);
        var glow = Linear(start, end, [near.Alpha(.55f), far.Alpha(0)]).Blurred(halfWidth * .7f);
        canvas.Paint(tail, glow.Blended(SKBlendMode.Screen));
        canvas.Paint(tail, Linear(start, end, [near, far.Alpha(.65f), far.Alpha(0)], [0, .4f, 1]));
        canvas.Paint(Tail(start, core, halfWidth * .45f), Linear(start, core, [White.Alpha(.9f), White.Alpha(0)]));
    }

    /// <summary>
    /// A leaf shape: halfWidth to either side at the start, a single point at the end. The two
    /// points must differ, since their distance is a divisor.
    /// </summary>
    private static SKPath Tail(SKPoint start, SKPoint end, float halfWidth)
    {
        var length = SKPoint.Distance(start, end);
        // (nx, ny) stands at right angles to the tail. From (0, 0) to (-100, 0) with halfWidth 10
        // it is (0, 10).
        var nx = (end.Y - start.Y) / length * halfWidth;
        var ny = (start.X - end.X) / length * halfWidth;
        var middle = new SKPoint(start.X * .55f + end.X * .45f, start.Y * .55f + end.Y * .45f);
        return Outline(b =>
        {
            b.MoveTo(start.X + nx, start.Y + ny);
            b.QuadTo(middle.X + nx * .55f, middle.Y + ny * .55f, end.X, end.Y);
            b.QuadTo(middle.X - nx * .55f, middle.Y - ny * .55f, start.X - nx, start.Y - ny);
            b.Close();
        });
    }

    /// Rounded splinters, one in three of bare wood.
    public static void Splinters(this SKCanvas canvas, float x, float y, Lacquer lacquer, int count, float reach)
    {
        // The fixed seed makes a redrawn burst keep its pattern while reach grows. A splinter
        // takes four numbers in a set order: distance, angle, size, tilt; adding or moving a draw
        // reshuffles the burst.
        var random = new Random(4);
        canvas.Glow(x, y, reach * 1.2f, lacquer.Light, .7f);
        for (var i = 0; i < count; i++)
        {
            var distance = reach * (.45f + random.NextSingle() * .6f);
            // Splinter i stays in the first 70% of its own sector, so the burst spreads evenly.
            // With a count of 12 a sector is 30 degrees, the shift stays under 21, and
            // neighbouring centres are more than 9 degrees apart.
            var place = Around(x, y, distance, (i + random.NextSingle() * .7f) * 360 / count);
            var size = 4 + random.NextSingle() * 6;
            var splinter = Rounded(place.X - size, place.Y - size * .75f, size * 2, size * 1.5f, size * .45f);
            canvas.Tilted(random.NextSingle() * 360, place.X, place.Y, () =>
                canvas.Block(splinter, i % 3 == 0 ? Wood : lacquer, 1.5f, 1.6f, .25f));
        }
    }

    /// Gold on its way down.
    public static void FallingCoin(
        this SKCanvas canvas, float x, float y, float dx, float dy, float widthShare, float tilt)
    {
        canvas.Trail(x, y, dx, dy, 44, 8, Honey.Light.Alpha(.5f), Honey.Mid.Alpha(.1f));
        canvas.Coin(x, y, 34, widthShare, tilt);
    }
}
