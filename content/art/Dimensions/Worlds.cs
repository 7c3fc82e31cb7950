/*
 * Paints one tall backdrop for each entry of All4, from the back to the front: sky, stars, light
 * on the horizon, moons, floating islands, then three ridges with houses and lanterns. A World
 * carries the colours and a number, Shape, which does more than tell the worlds apart: it seeds
 * the stars, counts the small moons and shifts the islands, hills and houses. The painting methods
 * extend the canvas and keep nothing between calls, so a new look is mostly a new entry in All4.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Dimensions;

/// What a player sees when the theatre opens in another dimension: its own sky, its own moons, islands that float, and a
/// village in front, because people hang up lanterns everywhere.
public static class Worlds
{
    /// <summary>
    /// The whole picture. The sky and the stars repeat its 688 and 1014 as plain numbers, so these
    /// have to change with it.
    /// </summary>
    private static readonly SKRect Place = Box(0, 0, 688, 1014);

    private readonly record struct World(string Name, SKColor[] Sky, SKColor Far, SKColor Near, SKColor Street, SKColor Light, Lacquer Moon, int Shape);

    /// <summary>
    /// Each sky needs four colours, one for each stop of the gradient in Paint. The last number is
    /// Shape; two worlds with the same one would share stars and layout and differ in colour alone.
    /// </summary>
    private static readonly World[] All4 =
    [
        new("lagoon", [Hex("#0E2A4E"), Hex("#14507A"), Hex("#1F8C9C"), Hex("#8FE0C4")], Hex("#3FA7A4"), Hex("#1F6E80"), Hex("#123E5C"), Hex("#E8FFD8"), Mint, 0),
        new("garden", [Hex("#3A1748"), Hex("#7A2C6E"), Hex("#D8608C"), Hex("#FFC2A0")], Hex("#C65C90"), Hex("#8C3A78"), Hex("#52225A"), Hex("#FFE8D8"), Rose, 1),
        new("frost", [Hex("#161A48"), Hex("#2A3C92"), Hex("#6D8CE0"), Hex("#DDEBFF")], Hex("#7F9CE6"), Hex("#4A62B8"), Hex("#283878"), Hex("#FFFFFF"), Palette.Sky, 2),
        new("desert", [Hex("#3C1638"), Hex("#8A2E3C"), Hex("#E87838"), Hex("#FFDC84")], Hex("#D87848"), Hex("#9C4238"), Hex("#5A2438"), Hex("#FFF2B8"), Honey, 3),
    ];

    public static IEnumerable<Picture> All()
    {
        // The argument is a World, so this call goes to the private Paint below and not to a
        // brush.
        foreach (var world in All4) yield return new Picture($"World/{world.Name}", Place.Width, Place.Height, c => c.Paint(world)) { Room = 0, IsOpaque = true };
    }

    private static void Paint(this SKCanvas canvas, World world)
    {
        // The last stop is at .84, so from about y 852 down the sky keeps its last colour.
        canvas.Paint(Square(Place), Linear(new SKPoint(0, 0), new SKPoint(0, 1014), world.Sky, [0, .34f, .64f, .84f]));
        canvas.Stars(world);
        canvas.Glow(344, 800, 420, world.Light, .35f);
        canvas.Moons(world);
        // The two islands move against each other as Shape grows: at 0 the left one hangs lower,
        // at 470 against 340, and at 3 it is the higher, at 380 against 460.
        canvas.Island(120 + 40 * world.Shape, 470 - 30 * world.Shape, 70, world, 2);
        canvas.Island(560 - 30 * world.Shape, 340 + 40 * world.Shape, 48, world, 1);
        // Added to two numbers of each ridge, so that the worlds do not share one skyline: 0, 1.7,
        // 3.4 and 5.1.
        float turn = world.Shape * 1.7f;
        // The ridges at 800, 884 and 968 must stay in this order, as each nearer one covers the
        // foot of the one behind.
        canvas.Stand(new CutOut(new Ridge(800, 26, .010f, 1.2f + turn, 10, .026f, turn), world.Far, Mix(world.Far, world.Near, .5f), world.Light.Alpha(.6f), .6f,
            [new(420 - 60 * world.Shape, 40, 40, 34, 1)], [new(90, 60, true), new(300, 50), new(600, 66, true), new(640, 48)]), Place);
        // Both houses carry the same shift of 70 for each Shape and so stay 60 apart.
        canvas.Stand(new CutOut(new Ridge(884, 18, .013f, 3.6f + turn, 8, .031f, 1 + turn), world.Near, Mix(world.Near, world.Street, .5f), world.Light.Alpha(.5f), .8f,
            [new(180 + 70 * world.Shape, 60, 46, 40, 2), new(240 + 70 * world.Shape, 46, 66, 34, 1)], [new(70, 80), new(520, 84, true), new(570, 66)]), Place);
        canvas.Stand(new CutOut(new Ridge(968, 8, .012f, .6f + turn, 5, .03f, 2 + turn), world.Street, Mix(world.Street, Night, .4f), world.Light.Alpha(.45f), 1,
            [new(470 - 50 * world.Shape, 76, 54, 42, 2), new(110, 56, 40, 34, 1)], [new(30, 70), new(330, 74, true), new(610, 80)]), Place);
    }

    private static void Stars(this SKCanvas canvas, World world)
    {
        var random = new Random(11 + world.Shape);
        for (var i = 0; i < 90; i++)
        {
            var (x, y, size) = (random.NextSingle() * 688, random.NextSingle() * 620, .8f + 1.6f * random.NextSingle());
            // Stars grow fainter towards the horizon: the first factor is 1 at the top and about
            // .11 at y 620. As y stays below 620, it cannot turn negative.
            canvas.Paint(Circle(x, y, size), world.Light.Alpha((1 - y / 700) * (.4f + .6f * random.NextSingle())));
        }
        foreach (var (x, y, size) in new[] { (90f, 130f, 15f), (560f, 90f, 19f), (300f, 240f, 12f), (620f, 420f, 11f) }) canvas.Sparkle(x, y, size);
    }

    /// A great one with a ring, and small ones beside it.
    private static void Moons(this SKCanvas canvas, World world)
    {
        // Even shapes have the great moon on the right, odd ones on the left; the small moons
        // below take the other side.
        var (x, y) = world.Shape % 2 == 0 ? (470f, 190f) : (210f, 210f);
        canvas.Glow(x, y, 230, world.Moon.Light, .5f);
        canvas.Tilted(-18, x, y, () =>
        {
            var ring = Oval(x, y, 138, 30).Minus(Oval(x, y, 112, 19));
            // The whole ring is painted first and the moon covers its middle, which leaves the far
            // side behind the moon.
            canvas.Paint(ring, world.Light.Alpha(.55f));
            canvas.Paint(Circle(x, y, 78), Radial(x - 22, y - 30, 120, [Mix(world.Moon.Light, White, .45f), world.Moon.Light, world.Moon.Mid, world.Moon.Deep]));
            canvas.Inside(Circle(x, y, 78), () =>
            {
                for (var band = 0; band < 4; band++) canvas.Paint(Oval(x, y - 44 + band * 30, 92, 6 + 2 * (band % 2)), world.Moon.Deep.Alpha(.22f));
            });
            // The lower half of the ring is painted again over the moon, so it passes in front.
            // The clip lies inside the tilt and therefore follows the slope of the ring.
            canvas.Inside(Square(Box(x - 150, y, 300, 60)), () => canvas.Paint(ring, world.Light.Alpha(.85f)));
        });
        for (var i = 0; i <= world.Shape; i++)
        {
            // There are Shape + 1 small moons, each higher, smaller and nearer the edge. The
            // fourth has a size of 8; a sixth would have none left.
            var (mx, my, size) = (x > 344 ? 150f - 34 * i : 540f + 36 * i, 250f - 56 * i, 20f - 4 * i);
            canvas.Glow(mx, my, size * 3, world.Light, .4f);
            canvas.Paint(Circle(mx, my, size), Vertical(my - size, my + size, White, world.Moon.Light));
        }
    }

    /// A piece of land that floats, with a house and lanterns on it.
    private static void Island(this SKCanvas canvas, float x, float y, float size, World world, int windows)
    {
        // The underside runs to a point .95 of the size below the ground, a little right of the
        // middle so that the rock looks broken off.
        var rock = Polygon(x - size, y, x + size, y, x + size * .55f, y + size * .5f, x + size * .1f, y + size * .95f, x - size * .3f, y + size * .55f).Fat(6);
        canvas.Shadow(rock, 14, 16, .3f);
        canvas.Paint(rock, Vertical(y, y + size, Mix(world.Near, world.Far, .3f), world.Street));
        // Without this box the ridge would not end at the island's sides. For a size of 70 it is
        // 154 wide, and it stops 8 below the ground line.
        var land = Box(x - size * 1.1f, 0, size * 2.2f, y + 8);
        canvas.Inside(Square(land), () => canvas.Stand(new CutOut(new Ridge(y - 2, 3, .05f, x, 1, .1f, 0), world.Far, world.Near, world.Light.Alpha(.7f), 1,
            [new(x - size * .2f, size * .5f, size * .4f, size * .36f, windows)], [new(x + size * .5f, size * .8f), new(x - size * .75f, size * .6f, true)]), land));
    }
}
