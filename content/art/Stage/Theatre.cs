using Engine;
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Stage;

/// The toy theatre in which the battle is played. The frame is 724 × 1092 with a footboard 60 high; the backdrop fills
/// its opening of 688 × 1014, which begins 18 from the left and the top.
public static class Theatre
{
    private const float Footboard = 60;

    private static readonly SKRect Opening = Box(0, 0, 688, 1014);

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Stage/backdrop", Opening.Width, Opening.Height, Backdrop) { Room = 0, IsOpaque = true };
        yield return Frame();
        yield return new Picture("Stage/valance", 688, 44, c => c.Valance(Box(0, 0, 688, 44), 12));
        yield return new Picture("Stage/footlight", 18, 18, Footlight) { Light = c => c.Glow(9, 9, 34, LanternLight, .7f) };
        foreach (var picture in FireKey()) yield return picture;
    }

    /// Dark where the bricks hang, warm at the horizon, with the village in front.
    private static void Backdrop(SKCanvas canvas)
    {
        SKColor[] dusk = [Hex("#34265F"), Hex("#44337A"), Hex("#6A4999"), Hex("#B9779F"), Hex("#FFB489")];
        canvas.Translate(-31, -162);
        var place = Box(31, 162, Opening.Width, Opening.Height);
        canvas.Paint(Square(place), Linear(new SKPoint(0, 144), new SKPoint(0, 1236), dusk, [0, .38f, .58f, .74f, .86f]));
        canvas.Glow(196, 950, 330, Hex("#FFC98A"), .45f);
        canvas.Paint(Circle(196, 950, 46), Vertical(890, 1010, Hex("#FFF3D6"), Hex("#FFD9A6")));
        canvas.Stand(FarHills, place);
        canvas.Stand(NearHills, place);
        canvas.Stand(Street, place);
    }

    private static readonly CutOut FarHills = new(
        new Ridge(984, 22, .011f, 1.2f, 9, .027f, 0),
        Hex("#B07BAE"), Hex("#8E5C9F"), Hex("#FFE0C0").Alpha(.6f), .55f,
        [new(470, 46, 34, 26, 1), new(511, 38, 50, 24, 1), new(90, 34, 26, 20, 1)],
        [new(566, 60), new(430, 54, true), new(290, 46), new(130, 50, true), new(680, 56, true)]);

    private static readonly CutOut NearHills = new(
        new Ridge(1062, 18, .013f, 3.6f, 8, .031f, 1),
        Hex("#7D5298"), Hex("#62408A"), Hex("#FFD0A8").Alpha(.5f), .8f,
        [new(150, 62, 44, 34, 2), new(203, 48, 62, 30, 1), new(640, 66, 48, 36, 2)],
        [new(96, 74), new(270, 70, true), new(580, 76), new(700, 70, true), new(400, 60)]);

    private static readonly CutOut Street = new(
        new Ridge(1140, 8, .012f, .6f, 5, .03f, 2),
        Hex("#4F3478"), Hex("#38255A"), Hex("#FFC090").Alpha(.45f), 1,
        [new(232, 78, 50, 40, 2), new(300, 60, 36, 32, 1)],
        [new(70, 78, true), new(500, 84), new(160, 66), new(566, 66, true)]);

    /// Wood around a hole; the hole's edge throws its shade on whatever lies behind.
    private static Picture Frame()
    {
        const float width = 220, height = 260;
        return new Picture("Stage/frame", width, height, canvas =>
        {
            var hole = Rounded(18, 18, width - 36, height - 18 - Footboard, 16);
            var body = Rounded(0, 0, width, height, 30);
            canvas.Save();
            canvas.ClipPath(hole, SKClipOperation.Difference, true);
            canvas.FramedWood(body, Wood, 9, 5, 18, Footboard);
            canvas.Stroke(hole, Wood.Lip.Alpha(.5f), 3);
            canvas.Restore();
            canvas.InnerShade(hole, 8, 9, Night.Alpha(.75f));
            canvas.InnerShade(hole, 0, 7, Night.Alpha(.55f));
        })
        {
            Slice = new Border(60, 60, 56, Footboard + 44),
        };
    }

    /// A warm bulb in brass.
    private static void Footlight(SKCanvas canvas)
    {
        canvas.Block(Circle(9, 9, 9), Gold, 2, 2, .3f);
        canvas.Paint(Circle(9, 9, 6), Radial(9, 8, 7, [White, Hex("#FFF0B8"), Hex("#FFB84A")]));
    }

    /// A round key in a ring that tells the stock of bullets; the ring is to be filled clockwise from the top.
    private static IEnumerable<Picture> FireKey()
    {
        yield return new Picture("Stage/fire_socket", 104, 104, c =>
        {
            c.Block(Circle(52, 52, 52), Wood, 7, 4, .5f, true);
            c.Recess(Circle(52, 52, 45), Track);
        });
        yield return new Picture("Stage/fire_ring", 88, 88, c =>
        {
            var ring = Circle(44, 44, 39);
            c.Stroke(ring, Honey.Deep, 9);
            c.Stroke(ring, Honey.Mid, 6);
            c.Stroke(ring, Honey.Light, 2);
        });
        yield return new Picture("Stage/fire_key", 62, 62, c =>
        {
            c.Block(Circle(31, 31, 31), Tangerine, 4, 4, .3f);
            c.Toy("Fire", 31, 30, 38, Honey, 0, .12f, .3f);
        });
        yield return new Picture("Stage/fire_key_pressed", 62, 62, c =>
        {
            var face = Circle(31, 34, 31);
            c.Block(face, new Lacquer(Tangerine.Mid, Mix(Tangerine.Mid, Tangerine.Deep, .55f), Tangerine.Deep, Tangerine.Lip), 1, 2.5f, 0);
            c.InnerShade(face, 5, 4, Tangerine.Lip.Alpha(.6f));
            c.Toy("Fire", 31, 33, 38, Honey, 0, .12f, .3f);
        });
    }
}
