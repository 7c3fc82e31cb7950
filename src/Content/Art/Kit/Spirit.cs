/*
 * Draws the lantern spirit from parts that share one anchor (x, y) and one width, by which all
 * measures scale. Spirit paints the ears first, so that the lantern covers their roots, then the
 * body, and the eyes on top. SpiritBody leaves the eyes out, so whoever draws the parts alone adds
 * SpiritEyes or, for a blink or a laugh, SpiritLids in the same places. Parts of one figure must
 * get the same anchor and width, or they drift apart.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// The lantern spirit, the face of the game. Only its eyes and ears act, so they can be drawn alone.
public static class Spirits
{
    private static readonly SKColor Pupil = Hex("#4A1F3A");

    public static void Spirit(this SKCanvas canvas, float x, float y, float width, float glow = .6f)
    {
        canvas.SpiritEar(x, y, width, -1);
        canvas.SpiritEar(x, y, width, 1);
        canvas.SpiritBody(x, y, width, glow);
        canvas.SpiritEyes(x, y, width);
    }

    /// Feet, ring, lantern, blush and smile.
    public static void SpiritBody(this SKCanvas canvas, float x, float y, float width, float glow = 0)
    {
        // Feet appear above a width of 50; at exactly 50 or less they are left out.
        if (width > 50)
        {
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Block(Oval(x + side * width * .20f, y + width * .4375f, width * .10f, width * .0625f), Wood, width * .015f, width * .02f, .25f);
            }
        }

        // The arc starts at 180 degrees and sweeps 180 more, which gives the upper half of the
        // oval. Of the two strokes the wider, darker one comes first and stays visible as a rim on
        // both sides of the narrower one.
        var ring = Outline(b => b.AddArc(Box(x - width * .11f, y - width * .60f, width * .22f, width * .24f), 180, 180));
        canvas.Stroke(ring, Gold.Lip, width * .045f);
        canvas.Stroke(ring, Gold.Mid, width * .028f);
        canvas.Lantern(x, y, width, Tangerine, glow, false, .86f, width > 100 ? .34f : .24f, width <= 50);
        foreach (var side in new[] { -1, 1 })
        {
            var blush = Fill(Hex("#FF6B7A").Alpha(.5f)).Blurred(width * .012f);
            canvas.Paint(Oval(x + side * width * .29f, y + width * .11f, width * .062f, width * .04f), blush);
        }

        canvas.Stroke(Bow(x, y + width * .095f, width * .065f, width * .07f), Pupil, width * .03f);
    }

    /// Side -1 is the left ear, 1 the right one.
    public static void SpiritEar(this SKCanvas canvas, float x, float y, float width, int side)
    {
        // X mirrors by the side and Y counts upwards from the anchor. With a width of 100, the
        // left ear's X(.40), Y(.60) is 40 to the left and 60 above.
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

    /// <summary>
    /// Passes on the width of the whole face, since Eye takes its own share of it.
    /// </summary>
    public static void SpiritEyes(this SKCanvas canvas, float x, float y, float width)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Eye(x + side * width * .17f, y + width * .02f, width);
    }

    /// Shut lids hang down; laughing ones arch up.
    public static void SpiritLids(this SKCanvas canvas, float x, float y, float width, bool isLaughing)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // A negative depth lifts the middle of the bow and a positive one lowers it. At a
            // width of 100 the laughing lid rises 4 and the shut one sinks 2.5, half of the depth
            // given.
            var lid = Bow(x + side * width * .17f, y + width * .03f, width * .06f, width * (isLaughing ? -.08f : .05f));
            canvas.Stroke(lid, Pupil, width * .03f);
        }
    }

    /// An oval eye with one light; the width is that of the face.
    public static void Eye(this SKCanvas canvas, float x, float y, float width)
    {
        canvas.Paint(Oval(x, y, width * .052f, width * .078f), Pupil);
        // The light sits to the right in both eyes and is not mirrored, so they seem lit from one
        // side.
        canvas.Paint(Circle(x + width * .017f, y - width * .032f, width * .02f), White);
    }

    /// <summary>
    /// The depth places the control point, and a quadratic curve goes just half the way to it: a
    /// depth of 8 bends the line by 4.
    /// </summary>
    private static SKPath Bow(float x, float y, float half, float depth) => Outline(b =>
    {
        b.MoveTo(x - half, y);
        b.QuadTo(x, y + depth, x + half, y);
    });
}
