using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Stage;

/// Lanterns and what they hang on. A lantern hangs from its upper edge and sways around it.
public static class Hangings
{
    public static IEnumerable<Picture> All()
    {
        foreach (var (name, lacquer) in Lacquers.Where(l => Candy.Contains(l.Lacquer)))
        {
            yield return Lantern("lantern_" + name, 62, lacquer, .6f);
            yield return Lantern("lantern_small_" + name, 18, lacquer, .55f);
        }

        yield return Cord("cord", 688, [0, 243, 480, 688], 10);
        yield return Cord("cord_long", 790, [0, 790], 34);
        yield return new Picture("Stage/spirit", 64, 64, c => c.Spirit(32, 36, 62, 0)) { Light = c => c.Glow(32, 36, 84, LanternLight, .4f), Room = 60 };
        yield return new Picture("Stage/spirit_portrait", 88, 88, c =>
        {
            var picture = Rounded(0, 0, 88, 88, 22);
            c.Paint(picture, Vertical(-9, 97, Hex("#6A4C9C"), Hex("#E88A8E")));
            c.Inside(picture, () => c.Spirit(44, 53, 62, .7f));
            c.InnerShade(picture, 3, 3, Night.Alpha(.5f));
        });
        yield return new Picture("Stage/rank_medal", 62, 62, c => c.RankMedal(31, 31, 62));
        yield return new Picture("Stage/medal_out", 200, 200, MedalToCome);
    }

    private static Picture Lantern(string name, float size, Lacquer lacquer, float glow) =>
        new("Stage/" + name, size, size * 1.6f, c => c.Lantern(size / 2, size * .75f, size, lacquer, 0, size > 22))
        {
            Light = c => c.Glow(size / 2, size * .75f, size * 1.7f, Mix(lacquer.Mid, LanternLight, .55f), glow * .75f),
            Pivot = new(.5f, 1),
            Room = size * 1.8f,
        };

    /// A cord that sags between its hooks.
    private static Picture Cord(string name, float width, float[] hooks, float sag) => new("Stage/" + name, width, sag + 6, c =>
    {
        for (var i = 1; i < hooks.Length; i++)
        {
            var (from, to) = (hooks[i - 1], hooks[i]);
            c.Stroke(Outline(b =>
            {
                b.MoveTo(from, 2);
                b.QuadTo((from + to) / 2, 2 + sag * 2, to, 2);
            }), Lanterns.Cord, 3);
        }
    });

    /// The place of a medal that is still far away.
    private static void MedalToCome(SKCanvas canvas)
    {
        canvas.Paint(Scalloped(100, 96, 88, 10, 12), Night.Alpha(.38f));
        canvas.Stroke(Scalloped(100, 96, 88, 10, 12), Hex("#8C73AC"), 6);
        canvas.Stroke(Circle(100, 96, 56), Hex("#8C73AC").Alpha(.7f), 5);
    }

    private static void RankMedal(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Block(Scalloped(x, y, size * .52f, 10, size * .075f), Wood, size * .07f, size * .05f);
        canvas.Stroke(Circle(x, y, size * .365f), Wood.Lip.Alpha(.45f), 2);
        canvas.Block(Circle(x, y, size * .33f), Cherry, 0, size * .05f, 0);
        canvas.Toy(Treasures.LanternMark(x, y, size * .34f), size * .4f, Honey, .12f, .3f);
    }
}
