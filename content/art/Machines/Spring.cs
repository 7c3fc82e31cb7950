using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Machines;

/// The spring of wisdom: a dark pond of painted boards, leaves to sit on, and lanterns that rise out of the water.
public static class Spring
{
    private const float Width = 780;

    private static readonly (string Name, Lacquer Lacquer)[] Grades = [("common", Ivory), ("rare", Palette.Sky), ("epic", Rose), ("legendary", Honey), ("mystic", Cherry)];
    private static readonly (string Top, string Foot)[] Water = [("#4B5CA6", "#33408C"), ("#364690", "#263274"), ("#27336F", "#18204F")];

    public static IEnumerable<Picture> All()
    {
        for (var row = 0; row < Water.Length; row++)
        {
            var number = row;
            yield return new Picture("Machine/pond_" + (row + 1), Width, 200, c => c.Swell(number)) { Room = 30 };
        }
        yield return new Picture("Machine/pond_leaf", 330, 84, c => c.LilyLeaf(165, 38, 160)) { Room = 50 };
        yield return new Picture("Machine/pond_pad", 130, 36, c => c.LilyLeaf(65, 16, 62)) { Room = 40 };
        yield return new Picture("Machine/pond_flower", 96, 66, Flower) { Light = c => c.Glow(48, 36, 90, Rose.Light, .45f), Room = 60 };
        yield return new Picture("Machine/pond_reeds", 120, 250, Reeds) { Room = 30 };
        yield return new Picture("Machine/pond_ring", 260, 76, c => c.Stroke(Oval(130, 38, 124, 34), White, 5));
        yield return new Picture("Machine/vigil", 140, 156, c => c.Lantern(70, 78, 134, Plum, 0, false)) { Room = 30 };
        yield return new Picture("Machine/vigil_lit", 140, 156, c => c.Lantern(70, 78, 134, Tangerine, 0, false)) { Room = 0 };
        foreach (var (name, lacquer) in Grades)
        {
            yield return new Picture("Machine/wish_" + name, 74, 92, c => c.Lantern(37, 44, 70, lacquer, 0, false))
            {
                Light = c => c.Glow(37, 46, 130, Mix(lacquer.Mid, LanternLight, .4f), .55f), Room = 110,
            };
        }
    }

    /// A board of still water: one long crest, a light edge, and streaks of evening light.
    private static void Swell(this SKCanvas canvas, int row)
    {
        var board = Outline(b =>
        {
            b.MoveTo(0, 200);
            b.LineTo(0, 16);
            for (var x = 0f; x < Width; x += Width / 3)
            {
                b.CubicTo(x + Width * .08f, row % 2 == 0 ? 4 : 26, x + Width * .25f, row % 2 == 0 ? 26 : 4, x + Width / 3, 16);
            }
            b.LineTo(Width, 200);
            b.Close();
        });
        canvas.Shadow(board, -4, 9, .4f);
        canvas.Paint(board, Vertical(0, 200, Hex(Water[row].Top), Hex(Water[row].Foot)));
        canvas.Grain(board, .10f, Hex("#0A1038"));
        canvas.InnerShade(board, 3.4f, 1.4f, Hex("#D8E6FF").Alpha(.62f - row * .12f));
        var random = new Random(5 + row);
        canvas.Inside(board, () =>
        {
            for (var i = 0; i < 12; i++)
            {
                var (x, y, long_) = (random.NextSingle() * Width, 38 + random.NextSingle() * 110, 26 + random.NextSingle() * 60);
                canvas.Paint(Rounded(x, y, long_, 3.2f, 1.6f), Hex("#BFD2FF").Alpha(.10f + .14f * random.NextSingle()));
            }
        });
    }

    /// Seen from the shore; the notch lies to the right.
    private static void LilyLeaf(this SKCanvas canvas, float x, float y, float half)
    {
        var height = half * .235f;
        var notch = Polygon(x + half * .1f, y, x + half * 1.2f, y - height * .62f, x + half * 1.2f, y + height * .10f);
        var leaf = Oval(x, y, half, height).Minus(notch);
        canvas.Paint(Oval(x, y + height * .55f, half * 1.04f, height), Hex("#0B1238").Alpha(.45f));
        canvas.Block(leaf, Leaf, half * .05f, half * .025f, .3f);
        canvas.Inside(leaf, () =>
        {
            foreach (var degrees in new[] { 20f, 62, 100, 140, 180, 222, 262, 300 })
            {
                var end = Around(0, 0, 1, degrees);
                canvas.Stroke(x + half * .08f, y, x + end.X * half * .9f, y + end.Y * height * .9f, Leaf.Lip.Alpha(.4f), half * .016f);
            }
        });
    }

    private static void Flower(SKCanvas canvas)
    {
        foreach (var (turn, size) in new[] { (-62f, .9f), (62f, .9f), (-34f, 1f), (34f, 1f), (0f, 1.05f) })
        {
            canvas.Tilted(turn, 48, 56, () =>
            {
                var petal = Outline(b =>
                {
                    b.MoveTo(48, 58);
                    b.QuadTo(48 - 20 * size, 58 - 24 * size, 48, 58 - 50 * size);
                    b.QuadTo(48 + 20 * size, 58 - 24 * size, 48, 58);
                    b.Close();
                });
                canvas.Block(petal, Rose, 2, 2.4f, .1f);
            });
        }
        canvas.Block(Circle(48, 50, 8), Honey, 2, 2, 0);
    }

    /// Cut from plywood, as all that stands on a stage.
    private static void Reeds(SKCanvas canvas)
    {
        foreach (var (x, top, lean) in new[] { (26f, 70f, -8f), (88f, 44f, 9f), (58f, 8f, 2f) })
        {
            var stalk = Outline(b =>
            {
                b.MoveTo(x - 3, 250);
                b.QuadTo(x - 3, 160, x + lean - 2, top);
                b.LineTo(x + lean + 2, top);
                b.QuadTo(x + 4, 160, x + 4, 250);
                b.Close();
            });
            canvas.Block(stalk, Leaf, 0, 1.6f, .2f);
            canvas.Tilted(lean * .6f, x + lean, top + 40, () => canvas.Block(Rounded(x + lean - 9, top + 8, 18, 62, 9), Wood, 3, 3, .3f));
        }
        foreach (var (x, tip, bend) in new[] { (12f, 120f, -34f), (44f, 96f, 22f), (74f, 130f, -20f), (106f, 110f, 26f) })
        {
            var blade = Outline(b =>
            {
                b.MoveTo(x - 7, 250);
                b.QuadTo(x - 6, 180, x + bend, tip);
                b.QuadTo(x + 8, 190, x + 8, 250);
                b.Close();
            });
            canvas.Block(blade, Mint, 0, 2, .25f);
        }
    }
}
