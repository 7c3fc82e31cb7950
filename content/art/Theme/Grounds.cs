using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Theme;

/// The painted boards behind everything and the keys of the outer tabs, in the colours of each game mode.
public static class Grounds
{
    /// The drawn height is stretched over the whole screen, so the grain is that much shorter here.
    private const float Width = 750, Height = 100, Stretch = 16;

    private record Colours(string Mode, string Top, string Middle, string Foot, string Grain, Lacquer Key);

    private static readonly Colours[] Modes =
    [
        new("main", "#3A2C6A", "#44357A", "#3A2B66", "#1C1440", Ivory),
        new("divine_beast", "#1F5A52", "#28695E", "#1C4F4C", "#0C2E30", Leaf),
        new("new_world_fire", "#6A2740", "#7C3044", "#5A2240", "#300F28", Cherry),
        new("new_world_water", "#22497E", "#2A5890", "#203F74", "#0E2048", Palette.Sky),
        new("new_world_magic", "#54307E", "#633A90", "#4A2A74", "#241048", Grape),
        new("challenge_wall", "#4A4A78", "#585888", "#40406C", "#1E1E40", Silver),
        new("challenge_licence", "#6E4A2C", "#805834", "#5E3E2C", "#321C18", Gold),
        new("challenge_chaos", "#5E2458", "#6E2C66", "#4E1E50", "#280C30", Rose),
        new("challenge_lagrange", "#1F5470", "#286482", "#1C4764", "#0C2440", Mint),
        new("challenge_dive", "#2C3A80", "#364692", "#263270", "#101A48", Berry),
    ];

    public static IEnumerable<Picture> All()
    {
        foreach (var mode in Modes)
        {
            yield return new Picture("Theme/ground_" + mode.Mode, Width, Height, c => c.Boards(mode)) { Room = 0, IsOpaque = true };
            yield return Picture.Sliced("Theme/tab_" + mode.Mode, 72, 104, 30, c =>
                c.Block(Rounded(0, 0, 72, 104, 22), mode.Key, 6, 4, .3f));
        }
    }

    /// Six boards. The seam at the left edge lets grounds stand side by side in a wide window.
    private static void Boards(this SKCanvas canvas, Colours colours)
    {
        var all = Square(Box(0, 0, Width, Height));
        canvas.Paint(all, Vertical(0, Height, Hex(colours.Top), Hex(colours.Middle), Hex(colours.Foot)));
        canvas.Save();
        canvas.Scale(1, 1 / Stretch);
        canvas.Grain(Square(Box(0, 0, Width, Height * Stretch)), .20f, Hex(colours.Grain), true, 1.6f);
        canvas.Restore();
        for (var x = 0; x < Width; x += 125)
        {
            canvas.Paint(Square(Box(x, 0, 2.5f, Height)), Hex(colours.Grain).Alpha(.55f));
            canvas.Paint(Square(Box(x + 2.5f, 0, 1.5f, Height)), White.Alpha(.10f));
        }
    }
}
