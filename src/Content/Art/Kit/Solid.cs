using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// Light and depth: everything that has a body, lies in a recess or shines.
public static class Solid
{
    /// The block: every solid thing is drawn by this.
    public static void Block(
        this SKCanvas canvas, SKPath shape, Lacquer lacquer, float lip, float bevel,
        float shadow = .4f, bool grain = false)
    {
        if (shadow > 0)
        {
            canvas.Shadow(shape, lip + 3, 5 + lip * .4f, shadow);
        }

        canvas.Side(shape, lip, lacquer.Lip, Mix(lacquer.Lip, Night, .28f));
        canvas.Paint(shape, Face(shape.Bounds, lacquer));
        if (grain)
        {
            canvas.Grain(shape, .16f);
        }

        if (bevel > 0)
        {
            canvas.Bevel(shape, lacquer, bevel);
        }
    }

    /// A wooden frame: two rails with lying grain, and posts of standing grain between them. So stretching a nine-slice
    /// doesn't show.
    public static void FramedWood(this SKCanvas canvas, SKPath shape, Lacquer wood, float lip, float bevel, float upperRail, float lowerRail)
    {
        var box = shape.Bounds;
        canvas.Block(shape, wood, lip, 0, .5f);
        var posts = Square(Box(box.Left, box.Top + upperRail, box.Width, box.Height - upperRail - lowerRail));
        canvas.Inside(posts, () => canvas.Grain(shape, .16f, standing: true));
        canvas.Inside(Square(box).Minus(posts), () => canvas.Grain(shape, .16f));
        canvas.Bevel(shape, wood, bevel);
    }

    private static SKPaint Face(SKRect box, Lacquer lacquer) => Vertical(
        box.Top,
        box.Bottom,
        Mix(lacquer.Mid, lacquer.Light, .42f),
        lacquer.Mid,
        Mix(lacquer.Mid, lacquer.Deep, .55f));

    public static void Bevel(this SKCanvas canvas, SKPath shape, Lacquer lacquer, float bevel)
    {
        canvas.InnerShade(shape, -bevel, bevel * .75f, lacquer.Deep.Alpha(.85f));
        canvas.InnerShade(shape, bevel * .9f, bevel * .55f, lacquer.Light.Alpha(.95f));
        canvas.InnerShade(shape, MathF.Max(1f, bevel * .28f), .5f, White.Alpha(.6f));
    }

    public static void Shadow(this SKCanvas canvas, SKPath shape, float drop, float blur, float strength) =>
        canvas.Paint(shape.Moved(0, drop), Fill(ShadowTint.Alpha(strength)).Blurred(blur));

    /// The side of a block: its outline swept downwards.
    public static void Side(this SKCanvas canvas, SKPath shape, float height, SKColor top, SKColor bottom)
    {
        for (var y = height; y > 0; y -= .75f)
        {
            canvas.Paint(shape.Moved(0, y), Mix(top, bottom, y / height));
        }
    }

    /// Colour along the inside of an outline: from above when the drop is positive, else from below.
    public static void InnerShade(this SKCanvas canvas, SKPath shape, float drop, float blur, SKColor color)
    {
        var box = shape.Bounds;
        box.Inflate(1, 1);
        canvas.Inside(shape, () =>
        {
            canvas.SaveLayer(box, null);
            canvas.DrawColor(color);
            var hole = Fill(White).Blended(SKBlendMode.DstOut);
            canvas.Paint(shape.Moved(0, drop), blur > 0 ? hole.Blurred(blur) : hole);
            canvas.Restore();
        });
    }

    /// Things you read or fill lie in the board; a light hairline closes their lower edge.
    public static void Recess(this SKCanvas canvas, SKPath shape, SKColor color)
    {
        canvas.Paint(shape.Moved(0, 1.5f), White.Alpha(.22f));
        canvas.Paint(shape, color);
        canvas.InnerShade(shape, 3, 2.5f, Night.Alpha(.55f));
    }

    public static void Glow(
        this SKCanvas canvas, float x, float y, float radius, SKColor color, float strength = 1)
    {
        SKColor[] fading =
            [color.Alpha(strength), color.Alpha(strength * .45f), color.Alpha(strength * .12f), color.Alpha(0)];
        var paint = Radial(x, y, radius, fading, [0, .3f, .65f, 1]).Blended(SKBlendMode.Screen);
        canvas.Paint(Circle(x, y, radius), paint);
    }

    /// A star of light with four rays.
    public static void Sparkle(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Glow(x, y, radius * 1.5f, Hex("#FFE9A0"), .6f);
        var waist = radius * .12f;
        canvas.Paint(Outline(b =>
        {
            b.MoveTo(x, y - radius);
            b.QuadTo(x + waist, y - waist, x + radius, y);
            b.QuadTo(x + waist, y + waist, x, y + radius);
            b.QuadTo(x - waist, y + waist, x - radius, y);
            b.QuadTo(x - waist, y - waist, x, y - radius);
            b.Close();
        }), White);
    }

    /// Wood grain; lying unless told otherwise.
    public static void Grain(
        this SKCanvas canvas, SKPath shape, float strength,
        SKColor? color = null, bool standing = false, float scale = 1)
    {
        var along = .0045f / scale;
        var across = .11f / scale;
        using var noise = standing
            ? SKShader.CreatePerlinNoiseFractalNoise(across, along, 3, 7)
            : SKShader.CreatePerlinNoiseFractalNoise(along, across, 3, 7);
        using var streaks = noise.WithColorFilter(NoiseToInk(color ?? Hex("#6A3520")));
        canvas.Inside(shape, () => canvas.Faded(strength, () =>
        {
            using var paint = new SKPaint { Shader = streaks };
            canvas.DrawRect(shape.Bounds, paint);
        }));
    }

    /// One colour everywhere; the red channel of the noise decides how much of it shows.
    private static SKColorFilter NoiseToInk(SKColor ink) => SKColorFilter.CreateColorMatrix(
    [
        0, 0, 0, 0, ink.Red / 255f,
        0, 0, 0, 0, ink.Green / 255f,
        0, 0, 0, 0, ink.Blue / 255f,
        3.8f, 0, 0, 0, -1.66f,
    ]);
}
