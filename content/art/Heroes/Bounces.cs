using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What leaps from target to target.
internal static class Bounces
{
    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts => [];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("temari_ball", Temari),
    ];

    /// A ball wound with thread: six petals at each pole, and a belt between them.
    private static void Temari(SKCanvas canvas)
    {
        const float x = Icons.Icon.Middle, y = x - 2, radius = 47;
        var ball = Circle(x, y, radius);
        canvas.Toy(ball, radius * 2, Cherry, .07f);
        canvas.Inside(ball, () =>
        {
            foreach (var (pole, lacquer) in new[] { (-.42f, Honey), (.62f, Mint) })
            {
                var (px, py) = (x + radius * pole * .35f, y + radius * pole);
                for (var i = 0; i < 8; i++)
                {
                    var petal = Oval(px, py - radius * .34f, radius * .115f, radius * .3f).Transformed(SKMatrix.CreateRotationDegrees(i * 45 + 10, px, py));
                    canvas.Paint(petal.Moved(0, 1.6f), Cherry.Lip.Alpha(.45f));
                    canvas.Paint(petal, i % 2 == 0 ? lacquer.Light : Ivory.Light);
                    canvas.Stroke(px, py, petal.Bounds.MidX * 1.04f - px * .04f, petal.Bounds.MidY * 1.04f - py * .04f, lacquer.Deep.Alpha(.75f), 1.6f);
                }
                canvas.Paint(Circle(px, py, radius * .1f), lacquer.Mid);
            }
            canvas.Paint(ball, Radial(x - radius * .3f, y - radius * .5f, radius * 1.75f, [White.Alpha(.34f), White.Alpha(0), Cherry.Lip.Alpha(.62f)], [0, .42f, 1]));
        });
        canvas.InnerShade(ball, 4, 2, White.Alpha(.55f));
    }
}
