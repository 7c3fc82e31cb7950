using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// The light that something leaves behind in flight. The direction need not have length 1.
public static class Trails
{
    /// White core, light, then a neighbouring hue that fades to nothing.
    public static void Trail(
        this SKCanvas canvas, float x, float y, float dx, float dy,
        float length, float halfWidth, SKColor near, SKColor far)
    {
        var norm = MathF.Sqrt(dx * dx + dy * dy);
        var end = new SKPoint(x - dx / norm * length, y - dy / norm * length);
        var core = new SKPoint((x * .45f) + (end.X * .55f), (y * .45f) + (end.Y * .55f));
        var start = new SKPoint(x, y);
        var tail = Tail(start, end, halfWidth);
        var glow = Linear(start, end, [near.Alpha(.55f), far.Alpha(0)]).Blurred(halfWidth * .7f);
        canvas.Paint(tail, glow.Blended(SKBlendMode.Screen));
        canvas.Paint(tail, Linear(start, end, [near, far.Alpha(.65f), far.Alpha(0)], [0, .4f, 1]));
        canvas.Paint(Tail(start, core, halfWidth * .45f), Linear(start, core, [White.Alpha(.9f), White.Alpha(0)]));
    }

    private static SKPath Tail(SKPoint start, SKPoint end, float halfWidth)
    {
        var length = SKPoint.Distance(start, end);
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
}
