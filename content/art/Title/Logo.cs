/*
 * Draws the game's name as two arched lines on one shared plate, with strings that rise from the
 * first line. GameName lets Line size and place each row; Line takes widths from WidthOf and
 * outlines from ShapeOf, which thickens the thin middle lines of Skeleton. Shapes come back in
 * canvas coordinates, so Plate can join them and Draw can paint them as they are. The paint order
 * matters: strings, then plate, then letters.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Title;

/// The lettering of the game's name: every letter is one fat round stroke, both O of HOLLOW are lanterns.
public static class Logo
{
    /// <summary>
    /// Both are shares of the letter height, so that every width grows in step with the height;
    /// Line relies on that.
    /// </summary>
    private const float StrokeShare = .285f;
    private const float GapShare = .055f;

    private static readonly Lacquer PaleWood = new("#FFFDF2", "#FFEEC6", "#FFC877", "#B8642B");

    /// <summary>
    /// Shape already contains place and tilt; Middle and Tilt are kept for the strings and the
    /// lanterns, which are not drawn from Shape.
    /// </summary>
    private record Letter(SKPath Shape, bool IsLantern, SKPoint Middle, float Height, float Tilt);

    public static void GameName(this SKCanvas canvas, float x, float y, float width)
    {
        var upper = Line("HOLLOW", x, y, width, .93f);
        var height = upper[0].Height * 1.13f;
        var lower = Line("LANTERN", x, y + height, width, 1);
        // Each string ends in the middle of its letter, where plate and letter cover the end.
        foreach (var letter in upper) canvas.Stroke(letter.Middle.X, y - 124, letter.Middle.X, letter.Middle.Y, Hex("#E8B26A"), 4);

        Letter[] all = [.. upper, .. lower];
        canvas.Plate(all);
        foreach (var letter in all)
        {
            canvas.Draw(letter, letter == upper[1] ? Tangerine : Cherry);
        }
    }

    /// One plum plate behind all letters.
    private static void Plate(this SKCanvas canvas, Letter[] letters)
    {
        var plate = new SKPath();
        foreach (var letter in letters)
        {
            // Letters are widened by .20 of their height while gaps are only .055, so that
            // neighbours run together.
            plate = plate.Union(letter.Shape.Fat(letter.Height * .20f));
        }

        var box = plate.Bounds;
        canvas.Shadow(plate, 18, 14, .5f);
        canvas.Side(plate, 12, Hex("#6E2440"), Hex("#3A1038"));
        canvas.Paint(plate, Vertical(box.Top, box.Bottom, Hex("#8E2F5A"), Hex("#5A1C52")));
        canvas.InnerShade(plate, 3, 1.5f, Hex("#FF9AA8").Alpha(.55f));
    }

    private static void Draw(this SKCanvas canvas, Letter letter, Lacquer lantern)
    {
        if (letter.IsLantern)
        {
            var (x, y) = (letter.Middle.X, letter.Middle.Y);
            // The lantern itself is drawn upright; turning the canvas about its middle makes it
            // lean like its outline in the plate.
            canvas.Tilted(letter.Tilt, x, y, () =>
                canvas.Lantern(x, y, letter.Height * .86f, lantern, .9f, false, 1));
            return;
        }

        canvas.Block(letter.Shape, PaleWood, 6, 5.5f, 0);
        canvas.Grain(letter.Shape, .10f, Hex("#C07A3C"));
    }

    /// Letters on a shallow arch, each leaning a little.
    private static Letter[] Line(string text, float x, float y, float width, float scale)
    {
        // A trial at height 100 is enough, since length is proportional to height: HOLLOW is
        // 517.69 long there, so a width of 624 asks for 120.5, and the scale .93 leaves 112.1.
        var height = 100 * width / Length(text, 100) * scale;
        var pen = x - Length(text, height) / 2;
        var letters = new Letter[text.Length];
        for (var i = 0; i < text.Length; i++)
        {
            var wide = WidthOf(text[i], height);
            // The share is 0 at x and nears -1 and 1 at the ends; squared, it lowers outer letters
            // on both sides, by less than 16.
            var share = (pen + wide / 2 - x) / (width / 2);
            var middle = new SKPoint(pen + wide / 2, y + 16 * share * share + height / 2);
            var tilt = share * 3.2f + (i % 2 == 0 ? -1 : 1);
            // The letter is centred on the origin before it turns, or it would swing around its
            // corner.
            var place = SKMatrix.CreateTranslation(-wide / 2, -height / 2)
                .PostConcat(SKMatrix.CreateRotationDegrees(tilt))
                .PostConcat(SKMatrix.CreateTranslation(middle.X, middle.Y));
            var shape = ShapeOf(text[i], height).Transformed(place);
            letters[i] = new Letter(shape, text[i] == 'O', middle, height, tilt);
            pen += wide + GapShare * height;
        }

        return letters;
    }

    private static float Length(string text, float height) =>
        text.Sum(letter => WidthOf(letter, height)) + GapShare * height * (text.Length - 1);

    private static float WidthOf(char letter, float height)
    {
        var stroke = height * StrokeShare;
        // The stroke reaches half its thickness past the middle line on either side: at height 100
        // an H is .66 * 71.5 + 28.5 = 75.69 wide.
        return letter == 'O' ? .93f * height : Skeleton(letter).Width * (height - stroke) + stroke;
    }

    private static SKPath ShapeOf(char letter, float height)
    {
        if (letter == 'O')
        {
            var box = Box(0, 0, WidthOf(letter, height), height);
            return Outline(b => b.AddRoundRect(box, box.Width * .42f, height * .46f, SKPathDirection.Clockwise));
        }

        var stroke = height * StrokeShare;
        var size = height - stroke;
        var place = SKMatrix.CreateScale(size, size).PostConcat(SKMatrix.CreateTranslation(stroke / 2, stroke / 2));
        var body = Skeleton(letter).Path.Transformed(place).Stroked(stroke);
        // The strokes of an A are so thick that they fill the opening above its bar, so a small
        // one is cut out under the tip, at .41 of the skeleton.
        return letter == 'A' ? body.Minus(HoleOfA(stroke / 2 + .41f * size, height)) : body;
    }

    private static SKPath HoleOfA(float x, float height) => Polygon(
        x - height * .035f, height * .545f,
        x + height * .035f, height * .545f,
        x, height * .455f).Fat(height * .05f);

    /// The middle line of each letter in a box one unit high.
    private static (SKPath Path, float Width) Skeleton(char letter) => letter switch
    {
        'H' => (Strokes([0, 0, 0, 1], [.66f, 0, .66f, 1], [0, .5f, .66f, .5f]), .66f),
        'L' => (Strokes([0, 0, 0, 1, .50f, 1]), .50f),
        'W' => (Strokes([0, 0, .23f, 1, .50f, .30f, .77f, 1, 1, 0]), 1),
        'A' => (Strokes([0, 1, .41f, 0, .82f, 1], [.19f, .70f, .63f, .70f]), .82f),
        'N' => (Strokes([0, 1, 0, 0, .64f, 1, .64f, 0]), .64f),
        'T' => (Strokes([0, 0, .72f, 0], [.36f, 0, .36f, 1]), .72f),
        'E' => (Strokes([.52f, 0, 0, 0, 0, 1, .52f, 1], [0, .5f, .44f, .5f]), .52f),
        'R' => (SkeletonOfR(), .60f),
        _ => throw new ArgumentException($"The name has no letter {letter}."),
    };

    private static SKPath SkeletonOfR() => Outline(b =>
    {
        b.MoveTo(0, 1);
        b.LineTo(0, 0);
        b.LineTo(.30f, 0);
        // With its handles at .70 the curve gets no further than .60, the width that Skeleton
        // gives for R.
        b.CubicTo(.70f, 0, .70f, .56f, .30f, .56f);
        b.LineTo(0, .56f);
        b.MoveTo(.28f, .56f);
        b.LineTo(.60f, 1);
    });

    private static SKPath Strokes(params float[][] lines) => Outline(b =>
    {
        // Each array is one unbroken stroke of x, y pairs; an odd count would read past its end.
        foreach (var line in lines)
        {
            b.MoveTo(line[0], line[1]);
            for (var i = 2; i < line.Length; i += 2)
            {
                b.LineTo(line[i], line[i + 1]);
            }
        }
    });
}
