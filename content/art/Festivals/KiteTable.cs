/*
 * Draws a meadow, a cloth and the states of a card: its empty place, open, lit and covered. All
 * sets the sizes and draws the simple cards inline, while Cover, Cloth and Meadow do the larger
 * work. The card pictures are all 122 square, and the open, lit and covered ones share the same
 * outer block, so one can take the place of another without a jump.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// The prize table: sixteen squares on a cloth in the meadow, under the kites.
public static class KiteTable
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/meadow", 640, 890, Meadow) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/cloth", 560, 560, Cloth) { Room = 60 };
        yield return new Picture("Festival/card_place", 122, 122, c => c.Recess(Rounded(2, 2, 118, 118, 22), Hex("#1F4F8C").Alpha(.55f)));
        yield return new Picture("Festival/card_open", 122, 122, c =>
        {
            // The block is 115 high, which leaves 7 of the picture free below it, as much as the
            // first number handed to Block.
            c.Block(Rounded(0, 0, 122, 115, 22), Ivory, 7, 4, .45f);
            c.Recess(Rounded(10, 9, 102, 96, 16), PaperRecess);
        });
        yield return new Picture("Festival/card_lit", 122, 122, c =>
        {
            // The glow has to come before the card, or it would wash over its face.
            c.Glow(61, 58, 96, Hex("#FFE07A"), .8f);
            c.Block(Rounded(0, 0, 122, 115, 22), Honey, 7, 4, .45f);
            c.Recess(Rounded(10, 9, 102, 96, 16), Hex("#FFF1B8"));
        }) { Room = 60 };
        yield return new Picture("Festival/card_cover", 122, 122, Cover);
    }

    /// The back of a card: a kite on blue.
    private static void Cover(SKCanvas canvas)
    {
        canvas.Block(Rounded(0, 0, 122, 115, 22), Ivory, 7, 4, .45f);
        var face = Rounded(9, 8, 104, 98, 16);
        canvas.Paint(face, Vertical(8, 106, Sky.Mid, Berry.Mid));
        canvas.Inside(face, () =>
        {
            // Steps of .785 are an eighth of a turn, and each ray is half a step wide, so rays and
            // gaps are equal. Their length of 120 goes beyond the corners of the face, about 71
            // from its middle, and the clip trims them.
            for (var i = 0; i < 8; i++)
            {
                var ray = Polygon(61, 57, 61 + 120 * MathF.Cos(i * .785f), 57 + 120 * MathF.Sin(i * .785f), 61 + 120 * MathF.Cos(i * .785f + .39f), 57 + 120 * MathF.Sin(i * .785f + .39f));
                canvas.Paint(ray, White.Alpha(.12f));
            }
        });
        canvas.InnerShade(face, 3, 2.5f, Night.Alpha(.5f));
        canvas.Toy("Kite", 61, 57, 62, Honey, 0, .09f, .4f);
    }

    private static void Cloth(SKCanvas canvas)
    {
        var cloth = Rounded(0, 0, 560, 552, 34);
        canvas.Block(cloth, Wood, 9, 5, .5f, true);
        var ground = Rounded(12, 12, 536, 528, 26);
        canvas.Paint(ground, Vertical(12, 540, Hex("#3F86CC"), Hex("#2D5FA8")));
        canvas.Inside(ground, () =>
        {
            // Each stripe moves as far right as it goes down. They start at -560 because a stripe
            // from there just reaches the lower left corner; starting at 0 would leave that half
            // of the cloth bare.
            for (var x = -560f; x < 1120; x += 52) canvas.Stroke(x, 0, x + 560, 560, White.Alpha(.07f), 14);
        });
        canvas.InnerShade(ground, 5, 5, Night.Alpha(.6f));
    }

    private static void Meadow(SKCanvas canvas)
    {
        var all = Box(0, 0, 640, 890);
        canvas.Paint(Square(all), Vertical(0, 890, Hex("#3E7CCB"), Hex("#7FB4EC"), Hex("#D6E4F4"), Hex("#FFE3BC")));
        canvas.Glow(520, 250, 260, Hex("#FFF4CC"), .8f);
        canvas.Paint(Circle(520, 250, 44), Hex("#FFFBE6"));
        // The hills at 650, 730 and 800 go from far to near; only the farthest has houses, and the
        // nearest has no lanterns either.
        canvas.Stand(new CutOut(new Ridge(650, 18, .013f, 1.2f, 6, .03f, 0), Hex("#86B6C8"), Hex("#5E93B4"), Hex("#FFF6D8").Alpha(.7f), .8f, [new(120, 56, 40, 30, 1), new(164, 42, 60, 26, 1)], [new(60, 66), new(560, 74, true)]), all);
        canvas.Stand(new CutOut(new Ridge(730, 22, .011f, 3.8f, 6, .03f, 1), Hex("#78C890"), Hex("#46A074"), Hex("#F4FFC8").Alpha(.7f), 1, [], [new(34, 84, true), new(606, 88)]), all);
        canvas.Stand(new CutOut(new Ridge(800, 12, .014f, .6f, 5, .03f, 2), Hex("#5DB476"), Hex("#2F8A5E"), Hex("#E8FFB0").Alpha(.7f), 1, [], []), all);
        var random = new Random(8);
        for (var i = 0; i < 34; i++)
        {
            // The flowers fall between y 822 and 882, below the line of the nearest hill, and the
            // seed keeps them there in each drawing.
            var (x, y) = (random.NextSingle() * 640, 822 + random.NextSingle() * 60);
            canvas.Paint(Circle(x, y, 4.5f), Candies[i % Candies.Length].Mid);
            canvas.Paint(Circle(x, y, 1.8f), Honey.Light);
        }
    }

    /// <summary>
    /// Meadow takes these in turn, so flowers 0 and 4 are both Cherry. The list may grow or shrink
    /// but not become empty, as its length is the divisor.
    /// </summary>
    private static readonly Lacquer[] Candies = [Cherry, Honey, Rose, Ivory];
}
