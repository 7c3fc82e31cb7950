using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Cards show their grade themselves; molds are the same shape in bare wood and stand on a graded tile.
public static class Cards
{
    public const float Radius = 15;

    public static readonly SKRect Card = Box(13, 1, 102, 120);

    private static readonly Lacquer PaleWood = new("#FFF3D8", "#F6D7A4", "#DDAA6C", "#8A5433");

    public static IEnumerable<Picture> All(IReadOnlyList<Thing> cards)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < cards.Count; i++)
        {
            var grade = Grades.Of(cards[i].Grade);
            var sign = signs.Next(Words.Object(cards[i].Name, i), i, grade.Frame);
            yield return Icon.Of("Icon/atlas_icon_2", cards[i].Name, c => c.CardFace(grade, sign));
            yield return Icon.Of("Icon/atlas_icon_2", "md_" + cards[i].Name, c => c.Mold(sign));
        }
    }

    private static void CardFace(this SKCanvas canvas, Grade grade, Sign sign)
    {
        canvas.Block(Rounded(Card, Radius), grade.Frame, 6, 4, .4f);
        var well = Card;
        well.Inflate(-8, -8);
        canvas.Well(grade, well, Radius - 5);
        foreach (var (x, y, turn) in new[] { (well.Left + 12, well.Top + 13, 0f), (well.Right - 12, well.Bottom - 13, 180f) })
        {
            var pip = Glyph(sign.Glyph, x, y, 14, turn);
            canvas.Paint(pip.Moved(0, 1.2f), grade.Frame.Lip.Alpha(.45f));
            canvas.Paint(pip, White.Alpha(.85f));
        }

        canvas.Toy(sign.Glyph, Card.MidX, Card.MidY - 1, 60, sign.Lacquer);
    }

    private static void Mold(this SKCanvas canvas, Sign sign)
    {
        var plate = Rounded(Card, Radius);
        canvas.Block(plate, PaleWood, 6, 4, .4f);
        canvas.Grain(plate, .26f);
        var line = Card;
        line.Inflate(-9, -9);
        canvas.Stroke(Rounded(line, Radius - 6), PaleWood.Lip.Alpha(.45f), 2.5f);
        canvas.Stroke(Rounded(line, Radius - 6).Moved(0, 2), PaleWood.Light.Alpha(.9f), 1.5f);
        canvas.Carve(Glyph(sign.Glyph, Card.MidX, Card.MidY - 1, 64).Fat(3), PaleWood, 34);
    }
}
