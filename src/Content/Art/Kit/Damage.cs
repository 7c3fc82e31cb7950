using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// What blows leave on a brick. It is drawn over the finished brick and knows nothing of its lacquer,
/// so one set of pictures serves every kind.
public static class Damage
{
    /// Cracks as x, y, x, y ... on a face two wide and one high, with the first and the last stage that show them.
    private static readonly (int From, int To, float[] Points)[] Cracks =
    [
        (0, 0, [1.78f, .14f, 1.64f, .30f, 1.67f, .46f, 1.47f, .58f]),
        (1, 1, [1.78f, .14f, 1.64f, .30f, 1.67f, .46f, 1.47f, .58f, 1.31f, .50f, 1.16f, .66f, .97f, .57f]),
        (1, 3, [.18f, .80f, .36f, .64f, .33f, .42f]),
        (2, 3,
        [
            1.78f, .14f, 1.64f, .30f, 1.67f, .46f, 1.47f, .58f, 1.31f, .50f,
            1.16f, .66f, .97f, .57f, .79f, .70f, .62f, .53f, .36f, .64f,
        ]),
        (2, 3, [1.16f, .66f, 1.20f, .84f, 1.12f, 1.04f]),
        (3, 3, [.79f, .70f, .72f, .42f, .80f, .24f, .70f, .06f]),
        (3, 3, [1.31f, .50f, 1.36f, .28f, 1.25f, .12f, 1.29f, -.04f]),
        (3, 3, [1.47f, .58f, 1.55f, .74f, 1.50f, .86f]),
    ];

    /// Corners and edges broken off, told in the same way.
    private static readonly (int From, int To, float[] Points)[] Chips =
    [
        (0, 1, [1.62f, -.1f, 1.67f, .10f, 1.80f, .16f, 1.86f, .34f, 2.1f, .38f, 2.1f, -.1f]),
        (2, 3, [1.50f, -.1f, 1.55f, .13f, 1.72f, .20f, 1.80f, .44f, 1.92f, .47f, 2.1f, .60f, 2.1f, -.1f]),
        (1, 2, [-.1f, .56f, .11f, .62f, .18f, .80f, .36f, .87f, .41f, 1.1f, -.1f, 1.1f]),
        (3, 3, [-.1f, .40f, .13f, .50f, .20f, .70f, .42f, .74f, .48f, .90f, .60f, 1.1f, -.1f, 1.1f]),
        (3, 3, [1.30f, 1.1f, 1.36f, .86f, 1.52f, .78f, 1.66f, .88f, 1.70f, 1.1f]),
        (3, 3, [.50f, -.1f, .56f, .10f, .70f, .17f, .82f, .08f, .86f, -.1f]),
    ];

    /// Stage 0 to 3 stands for 70, 50, 30 and 10 % health; the four sets are mirrorings.
    public static void DamageOverlay(this SKCanvas canvas, SKRect slot, float unit, int stage, int set)
    {
        var face = Bricks.FaceOf(slot, unit);
        var outline = Rounded(face, unit * .22f);
        canvas.Inside(outline, () =>
        {
            foreach (var crack in Cracks.Where(crack => crack.From <= stage && stage <= crack.To))
            {
                canvas.Crack(OnFace(crack.Points, face, set), unit * (.044f + .007f * stage));
            }

            foreach (var chip in Chips.Where(chip => chip.From <= stage && stage <= chip.To))
            {
                canvas.Chip(Polygon(OnFace(chip.Points, face, set)), unit);
            }
        });
        if (stage > 1)
        {
            canvas.InnerShade(outline, -unit * .06f, unit * .07f, Night.Alpha(.16f * stage));
        }
    }

    private static float[] OnFace(float[] points, SKRect face, int set)
    {
        var mirrored = (set & 1) != 0;
        var upsideDown = (set & 2) != 0;
        var placed = new float[points.Length];
        for (var i = 0; i < points.Length; i += 2)
        {
            var x = points[i] / 2;
            var y = points[i + 1];
            placed[i] = face.Left + (mirrored ? 1 - x : x) * face.Width;
            placed[i + 1] = face.Top + (upsideDown ? 1 - y : y) * face.Height;
        }

        return placed;
    }

    /// A dark line that grows thinner, with a lit lower edge.
    private static void Crack(this SKCanvas canvas, float[] points, float width)
    {
        var crack = new SKPath();
        var steps = points.Length / 2 - 1;
        for (var i = 0; i < steps; i++)
        {
            var piece = Outline(b =>
            {
                b.MoveTo(points[i * 2], points[i * 2 + 1]);
                b.LineTo(points[i * 2 + 2], points[i * 2 + 3]);
            });
            crack = crack.Union(piece.Stroked(width * (1 - .5f * i / steps)));
        }

        canvas.Paint(crack.Moved(0, width * .5f), White.Alpha(.5f));
        canvas.Paint(crack, Hex("#4A1A3C").Alpha(.8f));
    }

    /// Bare wood where the lacquer is gone.
    private static void Chip(this SKCanvas canvas, SKPath shape, float unit)
    {
        var wood = shape.Fat(unit * .05f);
        var box = wood.Bounds;
        canvas.Stroke(wood, Hex("#5A2038").Alpha(.75f), unit * .045f);
        canvas.Paint(wood, Vertical(box.Top, box.Bottom, Hex("#FBE2B8"), Hex("#DFA86C")));
        canvas.Grain(wood, .22f, scale: .6f);
        canvas.InnerShade(wood, unit * .05f, unit * .025f, Hex("#8A4F30").Alpha(.75f));
    }
}
