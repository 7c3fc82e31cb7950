using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Market;

/// The boxes that presents come in, large enough for the stage: shut, open, and the lid that flies off. They stand on
/// their lower edge.
public static class PrizeBoxes
{
    private const float Width = 380, Height = 290, Seam = Height * .42f;

    public static IEnumerable<Picture> All()
    {
        foreach (var (name, lacquer) in new[] { ("wood", Wood), ("rose", Rose), ("gold", Gold) })
        {
            yield return Of(name, c => c.Chest(Box(0, 0, Width, Height), lacquer));
            yield return Of(name + "_open", c =>
            {
                c.Inside(Square(Box(-120, Seam + 2, Width + 240, Height + 120)), () => c.Chest(Box(0, 0, Width, Height), lacquer));
                c.Block(Rounded(10, Seam - 26, Width - 20, 40, 16), lacquer, 4, 5, .2f);
                c.Paint(Rounded(24, Seam - 17, Width - 48, 24, 10), Vertical(Seam - 17, Seam + 7, Hex("#FFC24A"), Hex("#FFF3C0"), White));
            });
            yield return Of(name + "_lid", c => c.Inside(Square(Box(-120, -120, Width + 240, Seam + 126)), () => c.Chest(Box(0, 0, Width, Height), lacquer)));
        }
    }

    private static Picture Of(string name, Action<SKCanvas> draw) => new("Market/box_" + name, Width, Height, draw) { Room = 120, Pivot = new(.5f, 0) };
}
