using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// Bricks lie: a slot of the field is two units wide and one unit high.
public static class Bricks
{
    private const float Gap = .07f;
    private const float Lip = .11f;

    /// Any five neighbours in this order look well together, for a board mixes five kinds.
    private static readonly Lacquer[] Order =
        [Cherry, Honey, Mint, Tangerine, Sky, Lime, Rose, Berry, Leaf, Grape];

    /// Lacquer and carving of normal brick 1, 2, 3 ...: neighbours on the ladder differ in both.
    public static (Lacquer Lacquer, int Carving) Kind(int number)
    {
        var colour = (number - 1) % 10;
        var round = (number - 1) / 10;
        return (Order[colour], (colour * 3 + round) % 8);
    }

    public static void NormalBrick(this SKCanvas canvas, SKRect slot, float unit, int kind)
    {
        var (lacquer, carving) = Kind(kind);
        var face = FaceOf(slot, unit);
        canvas.BrickBody(slot, unit, lacquer);
        canvas.CarvedFace(face, unit, lacquer, carving);
    }

    /// The lacquered upper side of a brick, without its lip.
    public static SKRect FaceOf(SKRect slot, float unit)
    {
        var face = slot;
        face.Inflate(-unit * Gap / 2, -unit * Gap / 2);
        face.Bottom -= unit * Lip;
        return face;
    }

    public static void BrickBody(this SKCanvas canvas, SKRect slot, float unit, Lacquer lacquer)
    {
        var box = FaceOf(slot, unit);
        var face = Rounded(box, unit * .22f);
        canvas.Shadow(face, unit * .15f, unit * .06f, .38f);
        canvas.Side(face, unit * Lip, Mix(lacquer.Lip, lacquer.Deep, .35f), Mix(lacquer.Lip, Night, .18f));
        var top = Mix(lacquer.Mid, lacquer.Light, .30f);
        canvas.Paint(face, Vertical(box.Top, box.Bottom, top, lacquer.Mid, Mix(lacquer.Mid, lacquer.Deep, .35f)));
        canvas.InnerShade(face, -unit * .065f, unit * .042f, lacquer.Deep.Alpha(.9f));
        canvas.InnerShade(face, unit * .058f, unit * .033f, lacquer.Light);
        canvas.InnerShade(face, unit * .021f, .5f, White.Alpha(.75f));
    }

    /// One large motif in the middle, a small one at each side.
    private static void CarvedFace(this SKCanvas canvas, SKRect face, float unit, Lacquer lacquer, int carving)
    {
        foreach (var (offset, size) in new[] { (-.60f, .13f), (0f, .28f), (.60f, .13f) })
        {
            var motif = Carvings.Motif(carving, face.MidX + offset * unit, face.MidY, size * unit);
            canvas.Carve(motif, lacquer, size * unit);
        }
    }

    /// Cut into the face: dark, shaded from above, a light edge below.
    public static void Carve(this SKCanvas canvas, SKPath shape, Lacquer lacquer, float size)
    {
        var box = shape.Bounds;
        canvas.Paint(shape.Moved(0, size * .09f), lacquer.Light.Alpha(.9f));
        canvas.Paint(shape, Vertical(box.Top, box.Bottom, lacquer.Deep, Mix(lacquer.Mid, lacquer.Deep, .6f)));
        canvas.InnerShade(shape, size * .12f, size * .07f, lacquer.Lip.Alpha(.65f));
    }
}
