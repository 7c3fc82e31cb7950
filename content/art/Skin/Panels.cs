using Engine;
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// What carries other parts: paper in wooden frames, bare paper, recesses, boards.
public static class Panels
{
    public static IEnumerable<Picture> All()
    {
        yield return Framed("panel", 15, 44, 11);
        yield return Framed("panel_small", 11, 30, 7);
        yield return Framed("panel_tiny", 9, 29, 6);
        yield return Framed("sheet", 11, 34, 0);
        yield return Picture.Sliced("Skin/paper", 72, 72, 30, c =>
        {
            var paper = Rounded(0, 0, 72, 72, 24);
            c.Paint(paper, Cream);
            c.InnerShade(paper, 3, 3, Wood.Lip.Alpha(.35f));
        });
        yield return Picture.Sliced("Skin/shelf", 96, 160, 36, c => c.Board(Box(0, 0, 96, 160), 26, 0));
        yield return Picture.Sliced("Skin/board", 96, 72, 30, c => c.Board(Box(0, 0, 96, 72), 20, 7));
        yield return Picture.Sliced("Skin/board_silver", 72, 72, 30, c => c.Block(Rounded(0, 0, 72, 72, 20), Silver, 7, 5, .5f));
        yield return Picture.Sliced("Skin/board_gold", 72, 72, 30, c => c.Block(Rounded(0, 0, 72, 72, 20), Gold, 7, 5, .5f));

        (string Name, SKColor Color)[] recesses =
        [
            ("paper", PaperRecess), ("wood", WoodRecess), ("dark", Track), ("rack", Hex("#3B2A63")), ("brown", Hex("#8A5236")),
        ];
        foreach (var (name, color) in recesses)
        {
            yield return Picture.Sliced("Skin/recess_" + name, 64, 64, 29, c => c.Recess(Rounded(0, 0, 64, 64, 25), color));
            yield return Picture.Sliced($"Skin/recess_{name}_small", 40, 40, 17, c => c.Recess(Rounded(0, 0, 40, 40, 14), color));
        }

        yield return Picture.Sliced("Skin/sign", 56, 52, 22, c => c.Block(Rounded(0, 0, 56, 52, 18), Ivory, 6, 4, .5f));
        yield return TitleBoard();
        yield return Ribbon();
    }

    private static void Board(this SKCanvas canvas, SKRect box, float radius, float lip) =>
        canvas.Block(Rounded(box, radius), Wood, lip, 5, .5f, true);

    /// Cream paper in a wooden frame.
    private static Picture Framed(string name, float frame, float radius, float lip)
    {
        var edge = radius + 8;
        var size = edge * 2 + 48;
        return Picture.Sliced("Skin/" + name, size, size, edge, canvas =>
        {
            var box = Box(0, 0, size, size);
            canvas.FramedWood(Rounded(box, radius), Wood, lip, 4, frame, frame);
            var inner = box;
            inner.Inflate(-frame, -frame);
            var paper = Rounded(inner, radius - frame * .72f);
            canvas.Stroke(paper, Wood.Lip.Alpha(.35f), 2);
            canvas.Paint(paper, Vertical(box.Top, box.Bottom, Cream, Mix(Cream, CreamFoot, .7f)));
            canvas.InnerShade(paper, 3.5f, 3, Wood.Lip.Alpha(.45f));
        });
    }

    /// A golden board for a title, held by two studs.
    private static Picture TitleBoard() => new("Skin/title_board", 112, 66, canvas =>
    {
        canvas.Block(Rounded(0, 0, 112, 66, 24), Honey, 7, 4.5f, .5f);
        foreach (var x in new[] { 15, 97 }) canvas.Block(Circle(x, 33, 5), Ivory, 1.5f, 2, .2f);
    })
    {
        Slice = new Border(46, 46, 30, 30),
    };

    /// The title of a popup. Its tails hang out at both sides.
    private static Picture Ribbon()
    {
        const float width = 200, middle = width / 2;
        return new Picture("Skin/ribbon", width, 92, canvas =>
        {
            var back = new Lacquer(Cherry.Mid, Cherry.Deep, Cherry.Lip, Hex("#5E1233"));
            foreach (var side in new[] { -1, 1 })
            {
                float X(float outside) => middle + side * (middle + outside);
                var tail = Polygon(X(-41), 30, X(53), 30, X(27), 65, X(53), 100, X(-41), 100);
                canvas.Block(tail.Fat(6), back, 7, 3);
            }

            canvas.Block(Rounded(0, 0, width, 92, 26), Cherry, 10, 5.5f, .5f);
        })
        {
            Slice = new Border(70, 70, 36, 36), Room = 90,
        };
    }
}
