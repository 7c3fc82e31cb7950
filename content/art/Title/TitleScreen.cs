/*
 * Supplies the pictures of the loading screen, each as a name, a size and a function that draws
 * it. Backdrop paints the still scene from back to front: sky, three layers of town, floor.
 * Backdrop and BrickPile work in coordinates of the whole screen, so All shifts the canvas to cut
 * the bricks out into their own small picture; the other moving parts are drawn in coordinates of
 * their own picture. The constants for screen size and floor line tie the parts together.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Title;

/// The title screen while the game loads: a stage at dusk. What moves stands apart from the backdrop: the spirit, the
/// logo on its strings and the curtains. All are placed on a screen of 750 × 1626.
public static class TitleScreen
{
    private const float Width = 750, Height = 1626, FloorLine = 1236;

    /// <summary>
    /// The area for the town layers is 10 wider than the screen on each side and ends at 1400,
    /// below the floor line at 1236, so that the floor covers its lower edge.
    /// </summary>
    private static readonly SKRect Behind = Box(-10, 0, 770, 1400);

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Title/backdrop", Width, Height, Backdrop) { Room = 0, IsOpaque = true };
        yield return new Picture("Title/bricks", 504, 190, c =>
        {
            // Moves the pile from its place on the screen into the picture: the bottom row, 127 to
            // 623, lands at 4 to 500. Changes to the pile's place need the same change here.
            c.Translate(-123, -1072);
            c.BrickPile();
        });
        yield return new Picture("Title/spirit", 246, 246, c => c.Spirit(123, 137, 246, 0)) { Light = c => c.Glow(123, 123, 330, LanternLight, .4f), Room = 240 };
        // Its parts lie in the same square, so that they fit together wherever one stands.
        yield return SpiritPart("body", c => c.SpiritBody(123, 137, 246));
        // The last number picks the side, so both ears come from the same drawing code.
        yield return SpiritPart("ear_left", c => c.SpiritEar(123, 137, 246, -1));
        yield return SpiritPart("ear_right", c => c.SpiritEar(123, 137, 246, 1));
        yield return SpiritPart("eyes", c => c.SpiritEyes(123, 137, 246));
        yield return SpiritPart("eyes_shut", c => c.SpiritLids(123, 137, 246, false));
        yield return SpiritPart("eyes_laughing", c => c.SpiritLids(123, 137, 246, true));
        // GameName starts its strings 124 above the letters, so a y of 124 puts their upper ends
        // exactly on the picture's top edge; the width of 624 leaves 8 on each side.
        yield return new Picture("Title/logo", 640, 400, c => c.GameName(320, 124, 624)) { Room = 60, Pivot = new(.5f, 1) };
        // The two curtains mirror each other: one starts at 0 with direction 1, the other at the
        // right edge, 200, with -1, and their pivots swap sides likewise.
        yield return new Picture("Title/curtain_left", 200, 1240, c => new Curtain(0, 1, 178, 1215).Draw(c)) { Room = 120, Pivot = new(0, 1) };
        yield return new Picture("Title/curtain_right", 200, 1240, c => new Curtain(200, -1, 178, 1215).Draw(c)) { Room = 120, Pivot = new(1, 1) };
        yield return new Picture("Title/valance", Width, 96, c => c.Valance(Box(0, 0, Width, 96), 8));
        yield return new Picture("Title/beam", Width, 50, c => c.Beam()) { Room = 60 };
        yield return Picture.Sliced("Title/post", 24, 240, 10, c =>
        {
            var post = Box(0, 0, 24, 240);
            c.Paint(Square(post), Horizontal(0, 24, Mix(Wood.Mid, Wood.Light, .5f), Wood.Mid, Wood.Deep));
            c.Grain(Square(post), .2f, standing: true);
        }) with { IsOpaque = true, Room = 0 };
    }

    private static Picture SpiritPart(string name, Action<SKCanvas> draw) => new("Spirit/" + name, 246, 246, draw);

    /// <summary>
    /// Every layer covers part of the one before, and the floor comes last because it hides the
    /// foot of the town.
    /// </summary>
    private static void Backdrop(SKCanvas canvas)
    {
        canvas.EveningSky();
        canvas.Stand(FarTown, Behind);
        canvas.Stand(NearTown, Behind);
        canvas.Stand(Street, Behind);
        canvas.Floor();
    }

    private static void EveningSky(this SKCanvas canvas)
    {
        SKColor[] dusk = [Hex("#2A1F56"), Hex("#4B3585"), Hex("#8B58A4"), Hex("#E58C93"), Hex("#FFC58A")];
        canvas.Paint(Square(Box(0, 0, Width, Height)), Linear(new SKPoint(0, 0), new SKPoint(0, 1200), dusk, [0, .30f, .58f, .82f, 1]));
        // The fixed seed repeats the same sky at each drawing. A star takes four numbers, for
        // alpha, x, y and radius, so one more call in the loop would move all the stars after it.
        var random = new Random(8);
        for (var i = 0; i < 60; i++)
        {
            var star = Hex("#FFF0D0").Alpha(.25f + .6f * random.NextSingle());
            canvas.Paint(Circle(random.NextSingle() * Width, random.NextSingle() * 700, .8f + 1.6f * random.NextSingle()), star);
        }

        // The glow goes under the disc, and the disc, from 684 to 1076, covers the stars that fall
        // on its upper edge.
        canvas.Glow(375, 880, 520, Hex("#FFDCA0"), .8f);
        canvas.Paint(Circle(375, 880, 196), Vertical(680, 1080, Hex("#FFF8E0"), Hex("#FFD9A0")));
    }

    /// <summary>
    /// From FarTown over NearTown to Street the first ridge value grows, 1010, 1096, 1190, and the
    /// colours darken; a new layer should fit into that row.
    /// </summary>
    private static readonly CutOut FarTown = new(
        new Ridge(1010, 20, .010f, 1.2f, 8, .027f, 0),
        Hex("#C98AAE"), Hex("#A56CA4"), Hex("#FFE6C8").Alpha(.7f), .8f,
        [new(150, 44, 40, 28, 1), new(189, 36, 58, 24, 1), new(590, 50, 38, 30, 1), new(550, 34, 30, 20, 1)],
        [new(110, 60, true), new(250, 50), new(640, 64), new(500, 44, true)]);

    private static readonly CutOut NearTown = new(
        new Ridge(1096, 18, .012f, 3.4f, 8, .031f, 1),
        Hex("#8C5BA2"), Hex("#6E4694"), Hex("#FFD4B0").Alpha(.6f), 1,
        [new(92, 78, 54, 40, 2), new(158, 56, 80, 34, 1), new(650, 84, 58, 44, 2), new(583, 54, 46, 30, 1)],
        [new(36, 90), new(230, 70, true), new(716, 90, true), new(520, 70)]);

    private static readonly CutOut Street = new(
        new Ridge(1190, 10, .011f, .4f, 5, .03f, 2),
        Hex("#583A84"), Hex("#432B6A"), Hex("#FFC49A").Alpha(.5f), 1,
        [new(60, 96, 62, 48, 2), new(690, 100, 66, 50, 2)],
        [new(140, 100), new(612, 96)]);

    /// Boards that run towards the eye.
    private static void Floor(this SKCanvas canvas)
    {
        var floor = Square(Box(0, FloorLine, Width, Height - FloorLine));
        canvas.Shadow(floor, -5, 10, .45f);
        canvas.Paint(floor, Vertical(FloorLine, Height, Hex("#C98452"), Hex("#8A4F42"), Hex("#55304A")));
        canvas.Grain(floor, .28f, Hex("#4A2030"), true, 1.3f);
        // The seams fan out from the middle, 74 apart at the far edge and 150 at the near one: for
        // i = 2 a seam runs from 523 to 675.
        for (var i = -8; i <= 8; i++)
        {
            var far = 375 + i * 74;
            var near = 375 + i * 150;
            canvas.Stroke(far, FloorLine, near, Height, Hex("#4A2438").Alpha(.5f), 3);
            // A faint light line just right of the dark one makes the seam look like a groove.
            canvas.Stroke(far + 2.5f, FloorLine, near + 3, Height, Hex("#FFD9A0").Alpha(.16f), 2);
        }

        canvas.InnerShade(floor, 4, 2, Hex("#FFE0B0").Alpha(.8f));
        canvas.Inside(floor, () =>
        {
            // Squeezing the height to .35 about the glow's own centre turns the round glow into a
            // flat pool of light without moving it.
            canvas.Scale(1, .35f, 375, FloorLine + 40);
            canvas.Glow(375, FloorLine + 40, 420, Hex("#FFD48A"), .8f);
        });
    }

    private static void BrickPile(this SKCanvas canvas)
    {
        const float unit = 62;
        (int Kind, int Stage)[][] rows =
        [
            [(5, -1), (3, 0), (2, -1), (1, 2)],
            [(4, -1), (5, 1), (3, -1)],
            [(2, -1), (1, -1)],
        ];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var i = 0; i < rows[row].Length; i++)
            {
                // Half the row's length, as a float, centres each row on 375: four bricks start at
                // 127, three at 189, so rows are shifted by half a brick. Whole division would
                // push the row of three aside.
                var x = 375 + (i - rows[row].Length / 2f) * unit * 2;
                // The factor .97 lets each row sink a little into the one below, so that no gap
                // shows.
                var slot = Box(x, FloorLine + 26 - (row + 1) * unit * .97f, unit * 2, unit);
                var (kind, stage) = rows[row][i];
                canvas.NormalBrick(slot, unit, kind);
                if (stage >= 0)
                {
                    canvas.DamageOverlay(slot, unit, stage, i);
                }
            }
        }
    }

    /// The carved beam above the stage.
    private static void Beam(this SKCanvas canvas)
    {
        var beam = Box(0, -24, Width, 74);
        // The block reaches 20 past both sides and 24 above the top, so its rounded corners lie
        // outside the picture and the beam seems to run on.
        canvas.Block(Rounded(-20, -24, Width + 40, 74, 16), Wood, 9, 5, .5f, true);
        for (var i = -2; i <= 2; i++)
        {
            // The lantern mark sits in the middle, with diamonds at 75, 225, 525 and 675.
            canvas.BeamCarving(i == 0 ? Treasures.LanternMark(beam.MidX, 23, 27) : Diamond(beam.MidX + i * 150, 23, 12, 4));
        }
    }

    private static void BeamCarving(this SKCanvas canvas, SKPath mark)
    {
        // The light copy, 2 lower, must come first: only its lower rim stays visible and reads as
        // the lit edge of a cut.
        canvas.Paint(mark.Moved(0, 2), Wood.Light);
        canvas.Paint(mark, Wood.Lip.Alpha(.75f));
        canvas.InnerShade(mark, 3, 2, Hex("#4A2418").Alpha(.8f));
    }
}
