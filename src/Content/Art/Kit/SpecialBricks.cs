/*
 * Draws the bricks that carry an ornament, from paying bricks to the monster. The paying ones
 * start with Halo, then comes the body, then the parts laid on the rectangle from Bricks.FaceOf;
 * this is painting order, so a step moved forward would be covered. Measures are shares of unit or
 * of the face's height, which keeps ornaments in proportion when a slot is wide. Notches, Studs
 * and Sheen are the shared pieces, and Sheen also serves the tiles.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// Bricks with a part of their own. All of them take any number of slots.
public static class SpecialBricks
{
    private static readonly Lacquer GoldBar = new("#FFF6B8", "#FFD24A", "#F5A012", "#A4560B");
    private static readonly Lacquer PaleWood = new("#FFF3D8", "#F6D7A4", "#DDAA6C", "#8A5433");

    /// Pays the gold of the whole board.
    public static void GoldBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.Halo(slot, unit, Hex("#FFD050"));
        canvas.BrickBody(slot, unit, GoldBar);
        var face = Bricks.FaceOf(slot, unit);
        // The slanting bands can run past the right edge, so they are held inside the rounded
        // face.
        canvas.Inside(Rounded(face, unit * .22f), () => canvas.Sheen(face, .75f));
        // The size follows the face's height, so a wider slot gives more gold around the crown and
        // not a larger crown.
        canvas.Toy("Crown", face.MidX, face.MidY, face.Height * .74f, Cherry, 0, .12f, .3f);
        canvas.Sparkle(face.Right - unit * .12f, face.Top + unit * .06f, unit * .24f);
        canvas.Sparkle(face.Left + unit * .16f, face.Bottom - unit * .06f, unit * .15f);
    }

    /// Pays gems.
    public static void GemBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.Halo(slot, unit, Sky.Mid);
        canvas.BrickBody(slot, unit, Ivory);
        var face = Bricks.FaceOf(slot, unit);
        canvas.Notches(face, unit, Ivory);
        canvas.Gem(face.MidX, face.MidY, face.Height * .92f);
        canvas.Sparkle(face.MidX + face.Height * .42f, face.Top + unit * .12f, unit * .17f);
    }

    /// Pays a trace piece of the field's beast.
    public static void TraceBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.Halo(slot, unit, Leaf.Mid);
        canvas.BrickBody(slot, unit, PaleWood);
        var face = Bricks.FaceOf(slot, unit);
        canvas.Grain(Rounded(face, unit * .22f), .3f);
        foreach (var side in new[] { -1, 1 })
        {
            // The side, -1 or 1, mirrors both the place and the tilt of the print. The offset is a
            // share of the height, so the prints stay near the middle paw however wide the brick
            // is.
            var x = face.MidX + side * face.Height * .78f;
            var print = Glyphs.Glyph("Paw", x, face.MidY, face.Height * .34f, side * 18);
            canvas.Carve(print, PaleWood, unit * .2f);
        }

        canvas.Toy("Paw", face.MidX, face.MidY, face.Height * .66f, Leaf, 0, .12f, .3f);
    }

    /// Pays event points: a present that shows the event's own toy.
    public static void EventBrick(this SKCanvas canvas, SKRect slot, float unit, string toy, Lacquer lacquer)
    {
        canvas.Halo(slot, unit, Rose.Light);
        canvas.BrickBody(slot, unit, Rose);
        var face = Bricks.FaceOf(slot, unit);
        // These are shares of the width, so the ribbons move apart on a wide brick while their own
        // breadth stays at .18 of a unit.
        foreach (var share in new[] { .17f, .83f })
        {
            var x = face.Left + face.Width * share;
            var ribbon = Rounded(x - unit * .09f, face.Top, unit * .18f, face.Height, unit * .03f);
            canvas.Block(ribbon, Ivory, 0, unit * .03f, .2f);
        }

        canvas.Toy(toy, face.MidX, face.MidY, face.Height * .72f, lacquer, 0, .12f, .3f);
    }

    /// Any other special brick: a trunk.
    public static void ChestBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.Halo(slot, unit, Hex("#FFA8E0"));
        var box = slot;
        // There is no BrickBody here, as the chest itself is the body. The box is a copy of the
        // slot, shrunk by hand: with a unit of 100 it loses 3.5 left and right, 3 at the top and,
        // with the next line, 8 at the bottom.
        box.Inflate(-unit * .035f, -unit * .03f);
        box.Bottom -= unit * .05f;
        canvas.Chest(box, Rose);
        canvas.Sparkle(box.Left + unit * .1f, box.Top + unit * .1f, unit * .18f);
    }

    /// The sealed bricks that hide the picture of a beast.
    public static void BeastBoardBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.BrickBody(slot, unit, Plum);
        var face = Bricks.FaceOf(slot, unit);
        canvas.Notches(face, unit, Plum);
        // The mark is sized by the unit alone, so it stays the same on a brick of several slots.
        canvas.Carve(Glyphs.Glyph("Paw", face.MidX, face.MidY, unit * .46f), Plum, unit * .25f);
        canvas.Studs(face, unit, Gold);
    }

    /// Stands behind the last level of the wall.
    public static void LastWallBrick(this SKCanvas canvas, SKRect slot, float unit)
    {
        canvas.BrickBody(slot, unit, Silver);
        var face = Bricks.FaceOf(slot, unit);
        canvas.Notches(face, unit, Silver);
        canvas.Carve(Treasures.LanternMark(face.MidX, face.MidY, unit * .46f), Silver, unit * .25f);
        canvas.Studs(face, unit, Silver);
    }

    /// A brick that woke up.
    public static void BrickMonster(this SKCanvas canvas, SKRect slot, float unit, int kind)
    {
        canvas.BrickBody(slot, unit, Bricks.Kind(kind).Lacquer);
        var face = Bricks.FaceOf(slot, unit);
        canvas.Studs(face, unit, Gold);
        foreach (var side in new[] { -1, 1 })
        {
            var x = face.MidX + side * unit * .36f;
            // Eye expects the width of a whole face and scales it down: 1.9 units give an oval
            // about .2 units wide and .3 high.
            canvas.Eye(x, face.MidY + unit * .05f, unit * 1.9f);
            // The end near the nose lies .1 units lower than the one at the temple, and the side
            // mirrors both. So the brows slant down towards the middle and the brick looks angry.
            var nose = new SKPoint(x - side * unit * .15f, face.MidY - unit * .13f);
            var temple = new SKPoint(x + side * unit * .14f, face.MidY - unit * .23f);
            canvas.Stroke(nose.X, nose.Y, temple.X, temple.Y, Hex("#4A1F3A"), unit * .07f);
        }
    }

    /// A white ring and a soft light tell from afar that this one pays.
    private static void Halo(this SKCanvas canvas, SKRect slot, float unit, SKColor light)
    {
        // Must be painted before the body, because the ring is a filled, opaque shape and would
        // hide it. It reaches .01 units past the slot, and the blurred light beneath it reaches
        // further.
        var ring = slot;
        ring.Inflate(unit * .01f, unit * .01f);
        var outline = Rounded(ring, unit * .27f);
        canvas.Paint(outline, Fill(light.Alpha(.95f)).Blurred(unit * .13f));
        canvas.Paint(outline, Hex("#FFFBEC"));
    }

    /// Two slanting bands of light.
    public static void Sheen(this SKCanvas canvas, SKRect box, float strength)
    {
        // The upper ends lie half a height to the right of the lower ones. In a box of 100 by 100
        // the first band runs from 26 to 60 at the bottom and from 76 to 110 at the top, past the
        // edge, so callers clip to their shape.
        var lean = box.Height * .5f;
        foreach (var (share, width) in new[] { (.26f, .34f), (.62f, .12f) })
        {
            var x = box.Left + box.Width * share;
            var band = box.Height * width;
            canvas.Paint(
                Polygon(x + lean, box.Top, x + lean + band, box.Top, x + band, box.Bottom, x, box.Bottom),
                White.Alpha(strength));
        }
    }

    private static void Notches(this SKCanvas canvas, SKRect face, float unit, Lacquer lacquer)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The negated offset for the left side turns that notch into the mirror image of the
            // right one.
            var notch = Carvings.Notch(face.MidX + side * unit * .44f, face.MidY, side * unit * .28f, unit * .05f);
            canvas.Carve(notch, lacquer, unit * .16f);
        }
    }

    private static void Studs(this SKCanvas canvas, SKRect face, float unit, Lacquer lacquer)
    {
        // The same inset from all four edges puts one stud in each corner, whatever the width of
        // the face.
        var inset = unit * .17f;
        foreach (var x in new[] { face.Left + inset, face.Right - inset })
        {
            foreach (var y in new[] { face.Top + inset, face.Bottom - inset })
            {
                canvas.Block(Circle(x, y, unit * .07f), lacquer, unit * .015f, unit * .025f, .3f);
            }
        }
    }
}
