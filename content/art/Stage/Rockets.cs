using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Stage;

/// Festival rockets on their sticks, with a fuse at the foot. A stand of wood holds them.
public static class Rockets
{
    public static IEnumerable<Picture> All()
    {
        yield return Rocket("gold", Honey, Cherry);
        yield return Rocket("damage", Cherry, Honey);
        yield return Rocket("power", Tangerine, Sky);
        yield return new Picture("Stage/rocket_stand", 130, 44, c =>
        {
            c.Block(Rounded(0, 14, 130, 28, 12), Wood, 7, 4, .4f, true);
            c.Block(Rounded(42, 0, 46, 26, 8), Wood, 4, 3, .3f, true);
        });
        yield return new Picture("Stage/fuse_spark", 40, 40, c => c.Paint(Star(20, 20, 19, 7, 8, 0), Radial(20, 20, 20, [White, Honey.Light, Tangerine.Mid])))
        {
            Light = c => c.Glow(20, 20, 70, LanternLight, .9f), Room = 70,
        };
    }

    private static Picture Rocket(string name, Lacquer paper, Lacquer ribbon) => new("Stage/rocket_" + name, 96, 230, c =>
    {
        c.Block(Rounded(44, 96, 9, 132, 4), Wood, 2, 2, .2f, true);
        // The fuse curls out at the foot.
        c.Stroke(Outline(b =>
        {
            b.MoveTo(62, 158);
            b.CubicTo(64, 184, 88, 172, 84, 198);
        }), Hex("#5A2A20"), 5);
        c.Block(Rounded(18, 58, 60, 104, 12), paper, 7, 4, .45f);
        c.Block(Rounded(15, 76, 66, 15, 6), ribbon, 2, 2, .25f);
        c.Block(Rounded(15, 130, 66, 15, 6), ribbon, 2, 2, .25f);
        c.Block(Outline(b =>
        {
            b.MoveTo(48, 2);
            b.QuadTo(56, 2, 60, 12);
            b.LineTo(87, 56);
            b.QuadTo(90, 66, 78, 66);
            b.LineTo(18, 66);
            b.QuadTo(6, 66, 9, 56);
            b.LineTo(36, 12);
            b.QuadTo(40, 2, 48, 2);
            b.Close();
        }), ribbon, 5, 4, .4f);
    }) { Room = 30 };
}
