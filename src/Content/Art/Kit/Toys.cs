using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Glyphs;
using static Content.Art.Palette;

namespace Content.Art;

/// Things: a painted shape on a slice of pale wood.
public static class Toys
{
    /// A painted glyph on a slice of pale wood.
    public static void Toy(
        this SKCanvas canvas, string name, float x, float y, float size, Lacquer lacquer,
        float rotation = 0, float rim = .10f, float shadow = .45f) =>
        canvas.Toy(Glyph(name, x, y, size, rotation).Fat(size * .045f), size, lacquer, rim, shadow);

    public static void Toy(
        this SKCanvas canvas, SKPath face, float size, Lacquer lacquer, float rim = .10f, float shadow = .45f, Lacquer? slice = null)
    {
        if (rim > 0) canvas.Slice(face, size, slice ?? Ivory, rim, shadow);

        var box = face.Bounds;
        var top = Mix(lacquer.Light, lacquer.Mid, .35f);
        canvas.Paint(face, Vertical(box.Top, box.Bottom, top, lacquer.Mid, lacquer.Deep));
        canvas.InnerShade(face, size * .03f, size * .012f, lacquer.Light.Alpha(.95f));
        canvas.InnerShade(face, -size * .03f, size * .018f, lacquer.Lip.Alpha(.5f));
    }

    /// The slice of wood on which the shape is painted.
    private static void Slice(this SKCanvas canvas, SKPath face, float size, Lacquer wood, float rim, float shadow)
    {
        var slice = face.Fat(rim * size);
        var box = slice.Bounds;
        canvas.Shadow(slice, size * .10f, size * .045f, shadow);
        canvas.Side(slice, size * .06f, wood.Lip, Mix(wood.Lip, Hex("#5A2A20"), .4f));
        canvas.Paint(slice, Vertical(box.Top, box.Bottom, wood.Light, wood.Mid, wood.Deep));
        canvas.Paint(face.Moved(0, size * .018f), wood.Lip.Alpha(.55f));
    }

    /// A large toy with a small one that names its effect.
    public static void Pair(
        this SKCanvas canvas, string large, Lacquer largeLacquer, string small, Lacquer smallLacquer,
        float x, float y, float size)
    {
        canvas.Toy(large, x - size * .06f, y - size * .06f, size * .88f, largeLacquer);
        canvas.Toy(small, x + size * .30f, y + size * .28f, size * .45f, smallLacquer, 0, .13f);
    }
}
