/*
 * Draws the wheel and its stand as two pictures, so that the wheel can turn while the stand keeps
 * still. The wheel is built around the middle of a square, from the spokes outward to the buckets,
 * with the hub last to cover the inner ends of the spokes.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Machines;

/// The wheel of life: a wooden water wheel whose buckets carry souls and dimension stones by turns.
public static class LifeWheel
{
    private const float Side = 220, Middle = Side / 2;

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Machine/life_wheel", (int)Side, (int)Side, Wheel);
        yield return new Picture("Machine/life_wheel_stand", 170, 130, Stand);
    }

    /// It turns, so its light comes from nowhere.
    private static void Wheel(SKCanvas canvas)
    {
        // Eight spokes, 45 degrees apart, each drawn upright from 26 down to the centre and then
        // tilted into place.
        for (var i = 0; i < 8; i++)
        {
            canvas.Tilted(i * 45, Middle, Middle, () =>
            {
                var spoke = Rounded(Middle - 5, 26, 10, Middle - 26, 3);
                canvas.Paint(spoke, Wood.Lip);
                canvas.Paint(Rounded(Middle - 3, 26, 6, Middle - 26, 2), Wood.Mid);
            });
        }
        var rim = Circle(Middle, Middle, 84).Minus(Circle(Middle, Middle, 64));
        canvas.Shadow(rim, 0, 6, .45f);
        canvas.Paint(rim, Wood.Lip);
        // Three units narrower on both sides than the ring beneath, which leaves a dark edge. The
        // stops are shares of the radius 84, so .88 lies at about 74, the middle of the rim.
        canvas.Paint(Circle(Middle, Middle, 81).Minus(Circle(Middle, Middle, 67)), Radial(Middle, Middle, 84, [Wood.Deep, Wood.Light, Wood.Mid], [.78f, .88f, 1]));
        for (var i = 0; i < 8; i++)
        {
            // The number of buckets must stay even, or two of one colour would meet where the
            // circle closes.
            var glow = i % 2 == 0 ? Grape : Sky;
            // Half a step further than the spokes, so the buckets hang between them. The ball is
            // painted first and the bucket hides its lower part.
            canvas.Tilted(i * 45 + 22.5f, Middle, Middle, () =>
            {
                canvas.Glow(Middle, 24, 22, glow.Light, .7f);
                canvas.Paint(Circle(Middle, 21, 11), Radial(Middle, 18, 13, [White, glow.Light, glow.Mid]));
                var bucket = Polygon(Middle - 17, 22, Middle + 17, 22, Middle + 12, 42, Middle - 12, 42);
                canvas.Paint(bucket, Wood.Lip);
                canvas.Paint(Polygon(Middle - 13, 25, Middle + 13, 25, Middle + 9, 39, Middle - 9, 39), Wood.Mid);
            });
        }
        canvas.Paint(Circle(Middle, Middle, 20), Gold.Lip);
        canvas.Paint(Circle(Middle, Middle, 16), Radial(Middle, Middle, 16, [Gold.Light, Gold.Mid, Gold.Deep]));
    }

    private static void Stand(SKCanvas canvas)
    {
        // The two legs mirror each other about x = 85, half the width of the picture.
        canvas.Block(Polygon(78, 6, 92, 6, 150, 118, 126, 118), Wood, 5, 3, .4f, true);
        canvas.Block(Polygon(78, 6, 92, 6, 44, 118, 20, 118), Wood, 5, 3, .4f, true);
    }
}
