/*
 * Draws what a game of photographing the sky needs: the sky with clouds and hills, a finder, the
 * paper of a print, a camera and a peg. All hands each picture its size and drawing. The constants
 * tie finder and paper together, since the window in the paper is cut from the same See and Tall
 * that size the finder.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// Photographs of the sky: a high summer sky, the finder of the camera, and the paper of the picture.
public static class Photograph
{
    private const float Width = 640, Height = 890;

    /// What the camera sees, and the white paper around it.
    private const float See = 340, Tall = 300, Edge = 18, Foot = 58;

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/high_sky", Width, Height, Sky) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/finder", See, Tall, Finder) { Room = 20 };
        // Edge lies on three sides and the deeper Foot below, so the paper is 340 + 36 = 376 wide
        // and 300 + 18 + 58 = 376 high.
        yield return new Picture("Festival/photo_paper", See + 2 * Edge, Tall + Edge + Foot, c =>
        {
            c.Block(Rounded(0, 0, See + 2 * Edge, Tall + Edge + Foot - 5, 10), Ivory, 5, 2, .2f);
            // The window is 2 larger on each side than a print laid at Edge, so a thin rim stays
            // visible around it.
            c.Recess(Rounded(Edge - 2, Edge - 2, See + 4, Tall + 4, 5), Hex("#6FA6E6"));
        }) { Room = 60 };
        yield return new Picture("Festival/camera", 104, 80, Camera) { Density = 1.5f, Room = 40 };
        yield return new Picture("Festival/peg", 26, 60, c =>
        {
            c.Block(Rounded(2, 0, 22, 56, 6), Wood, 3, 2.5f, .4f, true);
            c.Stroke(13, 4, 13, 30, Wood.Lip.Alpha(.6f), 2);
            c.Block(Rounded(0, 24, 26, 7, 3), Silver, 1, 1.5f, .4f);
        }) { Room = 30 };
    }

    /// <summary>
    /// Within this class the plain name Sky means this method, so the palette's colour would have
    /// to be written as Palette.Sky.
    /// </summary>
    private static void Sky(SKCanvas canvas)
    {
        var place = Box(0, 0, Width, Height);
        // The last stop is at .9, so the sky keeps its warm colour from y 801 down, where the
        // hills stand.
        canvas.Paint(Square(place), Linear(new SKPoint(0, 0), new SKPoint(0, Height), [Hex("#2F6FD0"), Hex("#5C9FE8"), Hex("#A8D4F6"), Hex("#FFEBC4")], [0, .35f, .68f, .9f]));
        canvas.Glow(520, 640, 230, Hex("#FFF0C0"), .9f);
        canvas.Paint(Circle(520, 640, 52), Hex("#FFFBE8"));
        foreach (var (x, y, size) in new[] { (110f, 150f, 1.5f), (500f, 96f, 1.1f), (566f, 330f, 1.6f), (70f, 430f, 1.2f), (300f, 560f, 1.5f), (150f, 690f, 1f) }) BoardGame.Cloud(canvas, x, y, size);
        canvas.Stand(new CutOut(new Ridge(756, 22, .011f, 1.2f, 6, .03f, 0), Hex("#8CC4D0"), Hex("#5E9FB8"), Hex("#FFF6D8").Alpha(.7f), 1, [new(150, 70, 50, 40, 2), new(206, 54, 70, 32, 1)], [new(70, 70), new(556, 76, true)]), place);
        canvas.Stand(new CutOut(new Ridge(812, 20, .010f, 3.8f, 5, .03f, 1), Hex("#7BCB92"), Hex("#459C74"), Hex("#F4FFC8").Alpha(.7f), 1, [], [new(36, 80, true), new(604, 84), new(470, 60)]), place);
    }

    private static void Camera(SKCanvas canvas)
    {
        // Knob and top piece come before the body, which starts at y 14 and covers their lower
        // ends.
        canvas.Block(Rounded(16, 2, 26, 18, 6), Honey, 3, 2.5f, .4f);
        canvas.Block(Rounded(58, 6, 32, 16, 6), Wood, 3, 2.5f, .4f, true);
        canvas.Block(Rounded(0, 14, 104, 62, 16), Wood, 5, 4, .45f, true);
        // The band is a plain box across the full width, so it is clipped to the same outline as
        // the body. The lens follows and covers its middle.
        canvas.Inside(Rounded(0, 14, 104, 62, 16), () => canvas.Paint(Square(Box(0, 30, 104, 26)), Cherry.Mid));
        canvas.Block(Circle(54, 44, 25), Silver, 3, 3, .5f);
        canvas.Paint(Circle(54, 44, 17), Radial(49, 38, 24, [Hex("#8FD0FF"), Hex("#2A4C94"), Night]));
        canvas.Paint(Circle(48, 37, 4.5f), White.Alpha(.85f));
    }

    private static void Finder(SKCanvas canvas)
    {
        const float arm = 54;
        // The signs mirror one corner into four. At the upper right, with -1 and 1, the line runs
        // from 281, 5 to 335, 5 and down to 335, 59, always towards the inside.
        foreach (var (x, y, right, down) in new[] { (5f, 5f, 1f, 1f), (See - 5, 5f, -1f, 1f), (5f, Tall - 5, 1f, -1f), (See - 5, Tall - 5, -1f, -1f) })
        {
            var corner = Outline(b =>
            {
                b.MoveTo(x + right * arm, y);
                b.LineTo(x, y);
                b.LineTo(x, y + down * arm);
            });
            // The dark line is 6 wider than the cream one on top, which leaves an edge of 3 on
            // each side and keeps the finder readable on a bright sky.
            canvas.Stroke(corner, Night.Alpha(.4f), 15);
            canvas.Stroke(corner, Cream, 9);
        }
        canvas.Stroke(Circle(See / 2, Tall / 2, 20), Night.Alpha(.3f), 7);
        canvas.Stroke(Circle(See / 2, Tall / 2, 20), Cream.Alpha(.85f), 4);
        canvas.Paint(Circle(See / 2, Tall / 2, 4), Cherry.Mid);
    }
}
