/*
 * Builds the framed tile from the back to the front: sun rays, block, rainbow band, sunken well,
 * studs, marks and crown, with the grade deciding which of them appear. Frame parts are measured
 * by the width of the box and placed as if it were square; Well also takes other proportions and
 * can be used alone. TileLight is a separate call, as Tile doesn't draw that light. Several tests
 * compare Ornament with >=, so the order of its values is part of the logic: a later value keeps
 * the bosses and nubs of the earlier ones.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// The framed tile on which every graded thing stands.
public static class Tiles
{
    /// <summary>
    /// The first and last colours are the same, so a sweep around the middle closes without a seam.
    /// </summary>
    private static readonly SKColor[] Rainbow =
    [
        Hex("#FF6FA8"), Hex("#FFB340"), Hex("#7FE07A"), Hex("#44C4FF"), Hex("#A67BFF"), Hex("#FF6FA8"),
    ];

    /// <summary>
    /// Factors for the four corners, 0 for left or top and 1 for right or bottom. The bosses of the
    /// outline and the studs both use them and so stay paired.
    /// </summary>
    private static readonly (float X, float Y)[] Corners = [(0, 0), (1, 0), (0, 1), (1, 1)];

    /// The tile without its light; an icon of .60 of its size stands in the middle.
    public static void Tile(this SKCanvas canvas, Grade grade, SKRect box, float shadow = .4f)
    {
        // The rays start half a size from the middle, under the edge of the tile, so they must
        // come before the block that hides their feet.
        if (grade.Ornament == Ornament.Rainbow) canvas.SunBehind(box);
        canvas.Block(TileOutline(grade, box), grade.Frame, box.Width * .06f, box.Width * .035f, shadow);
        if (grade.Ornament == Ornament.Rainbow) canvas.RainbowBand(box);
        var inner = box;
        inner.Inflate(-FrameWidth(grade, box.Width), -FrameWidth(grade, box.Width));
        canvas.Well(grade, inner, box.Width * .165f);
        if (grade.Ornament >= Ornament.Bosses) canvas.Studs(grade, box);
        canvas.Marks(grade, box);
        if (grade.Ornament == Ornament.Rainbow) canvas.CrownOfEternity(box);
    }

    /// <summary>
    /// For a size of 100 the frame is 6.5, 7.5 or 8.5 wide. RainbowBand uses the same .085 as the
    /// last case; change them together, or the band leaves the middle of the frame.
    /// </summary>
    private static float FrameWidth(Grade grade, float size) => grade.Ornament switch
    {
        Ornament.None => size * .065f,
        Ornament.Bosses => size * .075f,
        _ => size * .085f,
    };

    /// The light that high grades shed around them.
    public static void TileLight(this SKCanvas canvas, Grade grade, SKRect box)
    {
        var size = box.Width;
        // The first star adds nothing and the first diamond adds .18; three stars or two diamonds
        // add .36. With neither, the maximum of 0 and -1 keeps this at 0. The rainbow has a set
        // strength, and the ornaments without a case shed no light.
        var strength = Math.Max(grade.Diamonds, grade.Stars - 1) * .18f;
        switch (grade.Ornament)
        {
            case Ornament.Rays:
                canvas.Glow(box.MidX, box.MidY, size * .86f, Hex("#FFB43C"), .35f + strength);
                break;
            case Ornament.Specks:
                canvas.Glow(box.MidX, box.MidY, size * .90f, Hex("#FF4468"), .45f + strength);
                break;
            case Ornament.Rainbow:
                canvas.Glow(box.MidX, box.MidY, size, Hex("#FFE9A8"), .9f);
                break;
        }
    }

    private static void SunBehind(this SKCanvas canvas, SKRect box)
    {
        var size = box.Width;
        var gold = Hex("#FFD870");
        for (var ray = 0; ray < 24; ray++)
        {
            // The 24 rays stand 15 degrees apart and are 10 wide at the foot, which leaves gaps of
            // 5. Long and short ones take turns.
            var tip = Around(box.MidX, box.MidY, size * (ray % 2 == 0 ? .80f : .72f), ray * 15);
            var left = Around(box.MidX, box.MidY, size * .5f, ray * 15 - 5);
            var right = Around(box.MidX, box.MidY, size * .5f, ray * 15 + 5);
            // Full gold up to .66 of the radius, about .53 of the size, which is just outside the
            // tile's edge; from there it fades to nothing at the tip of the long rays.
            var light = Radial(box.MidX, box.MidY, size * .8f, [gold, gold, gold.Alpha(0)], [0, .66f, 1]);
            canvas.Paint(Polygon(left.X, left.Y, tip.X, tip.Y, right.X, right.Y), light);
        }
    }

    /// The silhouette grows with the worth: bosses at the corners, then nubs on the sides.
    private static SKPath TileOutline(Grade grade, SKRect box)
    {
        var size = box.Width;
        var outline = Rounded(box, size * .22f);
        if (grade.Ornament >= Ornament.Bosses)
        {
            foreach (var (u, v) in Corners)
            {
                // On a tile of 100 the circles have their centres at 10 and 90 and a radius of
                // 9.4. They swell past the rounded corner but stay within the box.
                var x = box.Left + size * (.1f + .8f * u);
                var y = box.Top + size * (.1f + .8f * v);
                outline = outline.Union(Circle(x, y, size * .094f));
            }
        }

        if (grade.Ornament >= Ornament.Rays)
        {
            // Two crossing bars, longer than the tile, make all four nubs. At a size of 100 they
            // are 106.4 long and 30 broad, so the outline reaches 3.2 beyond the box on each side
            // and the surroundings need that room.
            var nub = size * .032f;
            outline = outline
                .Union(Rounded(box.Left - nub, box.MidY - size * .15f, size + nub * 2, size * .30f, size * .055f))
                .Union(Rounded(box.MidX - size * .15f, box.Top - nub, size * .30f, size + nub * 2, size * .055f));
        }

        return outline;
    }

    private static void RainbowBand(this SKCanvas canvas, SKRect box)
    {
        var frame = box.Width * .085f;
        var line = box;
        // With a size of 100 the frame is 8.5 wide; the stroke runs 4.4 inside the edge and is 3.6
        // thick, so a strip of the frame shows on both sides.
        line.Inflate(-frame * .52f, -frame * .52f);
        var paint = Sweep(box.MidX, box.MidY, Rainbow);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = frame * .42f;
        canvas.Paint(Rounded(line, box.Width * .19f), paint);
    }

    /// The ground on which a graded thing is shown, in the colours and with the pattern of its grade.
    public static void Well(this SKCanvas canvas, Grade grade, SKRect box, float radius)
    {
        // The longer side counts, so the gradient also spans a box that isn't square. A square of
        // 100 gives 118 and a gradient radius of 73, close to the 71 from the middle to a corner.
        var size = MathF.Max(box.Width, box.Height) * 1.18f;
        var well = Rounded(box, radius);
        SKColor[] ground = [grade.Centre, Mix(grade.Centre, grade.Edge, .5f), grade.Edge];
        canvas.Paint(well, Radial(box.MidX, box.MidY - size * .04f, size * .62f, ground, [0, .5f, 1]));
        // Rays, sheen and the rainbow's square go past the rounded well, so the clip is needed.
        // The inner shade follows so that it darkens the pattern too and the well looks sunken.
        canvas.Inside(well, () => canvas.WellPattern(grade, box, size));
        canvas.InnerShade(well, size * .03f, size * .022f, grade.Frame.Lip.Alpha(.65f));
    }

    private static void WellPattern(this SKCanvas canvas, Grade grade, SKRect well, float size)
    {
        if (grade.Sheen)
        {
            canvas.Sheen(well, .55f);
        }

        switch (grade.Ornament)
        {
            case Ornament.Rays:
                // Without marks there are 8 rays; one diamond gives 10, three stars give 12. The
                // specks grow by the same rule from 16 in steps of 8.
                canvas.Rays(well, size, 8 + 2 * Math.Max(grade.Diamonds, grade.Stars - 1));
                break;
            case Ornament.Specks:
                canvas.Specks(well, size, 16 + 8 * Math.Max(grade.Diamonds, grade.Stars - 1));
                break;
            case Ornament.Rainbow:
                canvas.Rays(well, size, 12);
                // Multiplying tints the ground and the rays already there, so the rays must come
                // first. The white glow afterwards clears the middle, where the icon stands.
                canvas.Paint(Square(well), Sweep(well.MidX, well.MidY, Rainbow).Blended(SKBlendMode.Multiply));
                canvas.Glow(well.MidX, well.MidY, size * .40f, White, .8f);
                break;
        }
    }

    private static void Rays(this SKCanvas canvas, SKRect well, float size, int count)
    {
        for (var ray = 0; ray < count; ray++)
        {
            // A ray covers 180 / count degrees, half of its share, so light and gap are equally
            // wide: 12 rays stand 30 degrees apart and are 15 wide. The float constants matter, as
            // 360 / 16 in whole numbers would be 22 and leave a gap at the end of the round.
            var middle = ray * 360f / count - 90;
            var left = Around(well.MidX, well.MidY, size, middle - 90f / count);
            var right = Around(well.MidX, well.MidY, size, middle + 90f / count);
            var light = Radial(well.MidX, well.MidY, size * .6f, [White.Alpha(.75f), White.Alpha(.12f)]);
            canvas.Paint(Polygon(well.MidX, well.MidY, left.X, left.Y, right.X, right.Y), light);
        }
    }

    private static void Specks(this SKCanvas canvas, SKRect well, float size, int count)
    {
        // The fixed seed keeps the specks in place from one drawing to the next. As a speck takes
        // four numbers in turn, a higher count keeps the earlier specks and adds new ones.
        var random = new Random(5);
        for (var i = 0; i < count; i++)
        {
            var x = well.Left + random.NextSingle() * well.Width;
            var y = well.Top + random.NextSingle() * well.Height;
            var radius = size * (.008f + .010f * random.NextSingle());
            canvas.Paint(Circle(x, y, radius), Hex("#FFE0CC").Alpha(.35f + random.NextSingle() * .6f));
        }

        canvas.Glow(well.MidX, well.MidY + size * .02f, size * .46f, Hex("#FF5A7A"), .65f);
    }

    private static void Studs(this SKCanvas canvas, Grade grade, SKRect box)
    {
        var size = box.Width;
        // The default case serves the ornaments between Bosses and Rainbow, since Tile doesn't
        // call this for those below Bosses.
        var metal = grade.Ornament switch
        {
            Ornament.Rainbow => Gold,
            Ornament.Bosses => new Lacquer(White, grade.Frame.Light, grade.Frame.Mid, grade.Frame.Lip),
            _ => Ivory,
        };
        foreach (var (u, v) in Corners)
        {
            var x = box.Left + size * (.085f + .83f * u);
            var y = box.Top + size * (.085f + .83f * v);
            canvas.Block(Circle(x, y, size * .045f), metal, 0, size * .014f, .25f);
        }
    }

    /// Gold diamonds or stars in a row on the upper edge.
    private static void Marks(this SKCanvas canvas, Grade grade, SKRect box)
    {
        var size = box.Width;
        // One star is enough to turn the whole row into stars, diamonds included in the count. A
        // count of 0 draws nothing.
        var count = grade.Diamonds + grade.Stars;
        var metal = new Lacquer("#FFFFFF", "#FFE27A", "#FFB52E", "#8E4A0C");
        for (var i = 0; i < count; i++)
        {
            // Centres the row: three marks sit at -.20, 0 and .20 of the size, two at -.10 and
            // .10. Dividing by 2f keeps the half step that an even count needs.
            var x = box.MidX + (i - (count - 1) / 2f) * size * .20f;
            // The centre lies just below the upper edge, so the marks stick out above the box.
            var y = box.Top + size * .02f;
            var mark = grade.Stars > 0
                ? Star(x, y, size * .10f, size * .055f, 5, size * .035f)
                : Diamond(x, y, size * .105f, size * .03f);
            canvas.Block(mark, metal, size * .02f, size * .018f, .45f);
        }
    }

    private static void CrownOfEternity(this SKCanvas canvas, SKRect box)
    {
        var size = box.Width;
        // Drawn last in Tile, so the crown lies over the middle of the upper edge and any mark
        // there.
        canvas.Toy("Crown", box.MidX, box.Top - size * .01f, size * .27f, Gold, 0, .12f, .4f);
        canvas.Sparkle(box.Left + size * .06f, box.Top + size * .30f, size * .10f);
        canvas.Sparkle(box.Left + size * .93f, box.Top + size * .70f, size * .12f);
        canvas.Sparkle(box.Left + size * .80f, box.Top + size * .10f, size * .07f);
    }
}
