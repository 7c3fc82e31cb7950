/*
 * Draws the furnace as separate pictures, so that flame and ash can be placed and moved apart from
 * the body. All hands out the body, the grate, one flame and the heap of ash; each painter works
 * in the coordinates of its own picture. Within a painter the order of the calls is the order of
 * the layers, as later paint covers earlier.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Machines.Workshop;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Machines;

/// The furnace of ragnarok: runes fall into its hopper, burn behind the grate, and their ash drops into the tray. It is
/// 640 × 560; fire, runes and ash are laid into it.
public static class Furnace
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Machine/furnace", 640, 560, Body) { Room = 40 };
        yield return new Picture("Machine/furnace_grate", 240, 130, Grate);
        yield return new Picture("Machine/furnace_flame", 90, 132, c => c.Flame(45, 130, 126)) { Pivot = new(.5f, 0) };
        yield return new Picture("Machine/ash_heap", 150, 70, Heap);
    }

    private static void Body(SKCanvas canvas)
    {
        // The chimney, and the way of the runes.
        canvas.Block(Rounded(424, 20, 74, 160, 12), Plum, 8, 4, .45f);
        canvas.Collar(461, 34, 104, 28, Gold);
        canvas.Pipe(Outline(b => { b.MoveTo(178, 90); b.LineTo(178, 150); b.QuadTo(178, 190, 230, 200); }), 44, Brass);
        canvas.Block(Polygon(84, 24, 272, 24, 214, 98, 142, 98).Fat(8), Wood, 9, 5, .5f, true);
        canvas.Collar(178, 26, 208, 22, Gold);

        // The feet come before the belly, which covers part of their tops, and the tray comes
        // last, over their lower ends.
        foreach (var x in new[] { 168f, 416f }) canvas.Block(Rounded(x, 474, 56, 50, 14), Gold, 7, 4, .35f);
        canvas.Block(Rounded(112, 150, 416, 346, 150), Cherry, 14, 7, .55f);
        canvas.Block(Rounded(98, 214, 444, 26, 13), Gold, 6, 4, .4f);
        foreach (var x in new[] { 124f, 516f }) canvas.Block(Circle(x, 226, 8), Brass, 2, 2.5f, .3f);

        // Plate, gold ring and opening share the centre 320, 342 and must move together. The
        // gradient runs from 230 to 454, which is that centre height less and plus the radius of
        // 112.
        canvas.Block(Circle(320, 342, 136), Plum, 6, 5, .4f);
        canvas.Stroke(Circle(320, 342, 120), Gold.Lip, 12);
        canvas.Stroke(Circle(320, 341, 120), Gold.Mid, 8);
        canvas.Recess(Circle(320, 342, 112), Hex("#2A0C1E"));
        canvas.Inside(Circle(320, 342, 112), () => canvas.Paint(Circle(320, 342, 112), Vertical(230, 454, Hex("#1A0818"), Hex("#3A1024"))));

        canvas.Block(Rounded(150, 488, 340, 56, 16), Wood, 10, 5, .5f, true);
        canvas.Recess(Rounded(172, 500, 296, 26, 11), Hex("#3B2230"));
    }

    private static void Grate(SKCanvas canvas)
    {
        // The middle bar is the longest, from 14 to 118; the outermost run from 10 to 80, so the
        // lower ends follow a curve.
        for (var i = 0; i < 5; i++) canvas.Block(Rounded(28 + i * 42, 8 + MathF.Abs(i - 2) * -2 + 6, 14, 104 - MathF.Abs(i - 2) * 17, 6), Plum, 3, 2.5f, .35f);
        canvas.Block(Rounded(12, 34, 216, 16, 8), Brass, 4, 3, .35f);
    }

    /// Ash is soft and grey, with a little red in it.
    private static void Heap(SKCanvas canvas)
    {
        var ash = new Lacquer("#C9B7CC", "#94809C", "#6A5677", "#3F3050");
        var heap = Outline(b =>
        {
            b.MoveTo(4, 66);
            b.CubicTo(26, 58, 44, 20, 74, 10);
            b.CubicTo(104, 16, 124, 56, 146, 66);
            b.Close();
        });
        canvas.Block(heap, ash, 3, 4, .3f);
        canvas.Inside(heap, () =>
        {
            // The fixed seed puts the specks in the same places at each build. Adding or
            // reordering calls to NextSingle would scatter them anew.
            var random = new Random(4);
            for (var i = 0; i < 26; i++)
            {
                var (x, y) = (20 + 110 * random.NextSingle(), 22 + 42 * random.NextSingle());
                // Of 26 specks, 6 are tangerine, 10 white and 10 ash-coloured. Some fall beside
                // the slopes, where Inside cuts them off.
                canvas.Paint(Circle(x, y, 1.4f + 1.8f * random.NextSingle()), (i % 5 == 0 ? Tangerine.Mid : i % 2 == 0 ? White : ash.Lip).Alpha(.55f));
            }
        });
    }
}
