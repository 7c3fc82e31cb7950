/*
 * Supplies the pictures of a festive scene as Picture objects that pair a name and size with a
 * drawing callback. All yields the house first and then the pieces for its windows. House paints
 * in layers from the sky forward, and a later layer lies over an earlier one, so the order of
 * calls is part of the picture. The wall gets no square windows here: panes, shutters, frames and
 * snow are separate pictures sized from Pane. Scattered dots come from generators with fixed
 * seeds, so a redraw gives the same dots.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// The wishes of the day: a wooden house in the snow with nine windows. On the next day the snow in them tells who wished for what.
public static class WishHouse
{
    private const float Width = 640, Height = 890, Pane = 166;

    public static IEnumerable<Picture> All()
    {
        // House first fills the whole area with sky, which is what lets this picture be marked
        // opaque.
        yield return new Picture("Festival/wish_house", Width, Height, House) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/window", Pane, Pane, c =>
        {
            c.Block(Rounded(0, 0, Pane, Pane - 6, 22), Wood, 6, 3.5f, .4f, true);
            c.Recess(Rounded(10, 10, Pane - 20, Pane - 26, 15), Hex("#FFE3A6"));
            c.Inside(Rounded(10, 10, Pane - 20, Pane - 26, 15), () => c.Glow(Pane / 2, Pane / 2, 84, Hex("#FFF9DE"), .9f));
        }) { Room = 30 };
        yield return new Picture("Festival/window_chosen", Pane + 16, Pane + 16, c =>
        {
            // The band is 14 wide. Its opening, 154 by 148, is 12 less each way than the 166 by
            // 160 window, so when centred it covers 6 of the window's edge on each side.
            var ring = Rounded(0, 0, Pane + 16, Pane + 10, 28).Minus(Rounded(14, 14, Pane - 12, Pane - 18, 18));
            c.Block(ring, Gold, 6, 3.5f, .5f);
        }) { Room = 40 };
        yield return new Picture("Festival/window_won", Pane + 24, Pane + 24, c =>
        {
            c.Block(Rounded(0, 0, Pane + 24, Pane + 18, 32).Minus(Rounded(16, 16, Pane - 8, Pane - 14, 20)), Palette.Leaf, 6, 4, .5f);
            c.Toy("Star", Pane + 4, 18, 54, Gold);
        }) { Room = 40 };
        yield return new Picture("Festival/shutter", Pane, Pane, c =>
        {
            c.Block(Rounded(0, 0, Pane, Pane - 6, 22), Wood, 6, 3.5f, .4f, true);
            // The two leaves start at 12 and 84 and are 70 wide, which leaves a slit of 2 around
            // the middle at 83.
            foreach (var x in new[] { 12f, Pane / 2 + 1 })
            {
                c.Block(Rounded(x, 12, Pane / 2 - 13, Pane - 30, 8), Berry, 4, 3, .35f, true);
                for (var y = 30f; y < Pane - 36; y += 18) c.Stroke(x + 12, y, x + Pane / 2 - 25, y, Berry.Lip.Alpha(.5f), 4);
            }
            c.Paint(Circle(Pane / 2 - 9, Pane / 2 - 4, 4), Gold.Mid);
            c.Paint(Circle(Pane / 2 + 9, Pane / 2 - 4, 4), Gold.Mid);
        }) { Room = 30 };
        // The size, 146 by 140 with corners of 15, equals the lit recess of the window, so the
        // snow fits it exactly when placed 10 in from the window's left and top.
        yield return new Picture("Festival/window_snow", Pane - 20, Pane - 26, c =>
        {
            var (w, h) = (Pane - 20, Pane - 26);
            c.Inside(Rounded(0, 0, w, h, 15), () =>
            {
                c.Paint(Square(Box(0, 0, w, h)), Vertical(0, h, White, Hex("#D8E6FA"), Hex("#AFC8EC")));
                var random = new Random(2);
                for (var i = 0; i < 40; i++) c.Paint(Circle(random.NextSingle() * w, random.NextSingle() * h, 1.5f + 3 * random.NextSingle()), White.Alpha(.8f));
            });
        }) { Room = 8 };
    }

    private static void House(SKCanvas canvas)
    {
        var place = Box(0, 0, Width, Height);
        canvas.Paint(Square(place), Vertical(0, Height, Hex("#23306E"), Hex("#4463AE"), Hex("#9DBCE8")));
        var random = new Random(21);
        // Arguments are evaluated left to right, so each star draws x, y, radius and alpha in that
        // order; one more call to random would move the stars that follow.
        for (var i = 0; i < 70; i++) canvas.Paint(Circle(random.NextSingle() * Width, random.NextSingle() * 330, .8f + 1.6f * random.NextSingle()), Hex("#FFF6DC").Alpha(.3f + .6f * random.NextSingle()));
        canvas.Glow(92, 112, 120, Hex("#FFF3CC"), .6f);
        canvas.Paint(Circle(92, 112, 34), Hex("#FFFBE8"));
        canvas.Stand(new CutOut(new Ridge(560, 26, .012f, .6f, 6, .03f, 0), Hex("#9DB8E2"), Hex("#7C9ACF"), White.Alpha(.8f), 1, [], [new(30, 110), new(612, 120, true)]), place);
        canvas.Stand(new CutOut(new Ridge(836, 12, .011f, 2.2f, 5, .03f, 1), Hex("#F4F8FF"), Hex("#BCD0EE"), White, 1, [], []), place);

        var wall = Rounded(36, 232, Width - 72, 636, 12);
        canvas.Block(wall, Wood, 8, 4, .35f, true);
        canvas.Inside(wall, () =>
        {
            for (var y = 282f; y < 868; y += 48)
            {
                canvas.Stroke(36, y, Width - 36, y, Wood.Lip.Alpha(.35f), 3);
                canvas.Stroke(36, y + 2.5f, Width - 36, y + 2.5f, White.Alpha(.25f), 2);
            }
            canvas.Paint(Square(Box(36, 232, Width - 72, 70)), Vertical(232, 302, Night.Alpha(.45f), Night.Alpha(0)));
        });
        var roof = Polygon(Width / 2, 66, Width - 8, 236, Width - 8, 262, 8, 262, 8, 236).Fat(10);
        canvas.Block(roof, Cherry, 10, 5, .4f, true);
        var snow = Outline(b =>
        {
            b.MoveTo(Width / 2, 46);
            b.LineTo(Width - 2, 224);
            b.QuadTo(Width + 6, 250, Width - 26, 250);
            // Ten scallops run from x 614 to 34, their tips hanging while the control points pull
            // the edge up between them. Drop is 0 at both ends, so the edge meets the eaves at
            // 250; near the middle, at x 324, it lifts the tip to about 131.
            for (var x = Width - 26f; x > 40; x -= 58) b.CubicTo(x - 8, 206 - Drop(x), x - 46, 206 - Drop(x), x - 58, 250 - Drop(x - 58) * 1.02f);
            b.QuadTo(-6, 250, 2, 224);
            b.Close();
        });
        canvas.Block(snow, Silver, 5, 4, .5f);
        canvas.Block(Circle(Width / 2, 176, 34), Wood, 4, 4, .4f, true);
        canvas.Paint(Circle(Width / 2, 176, 24), Radial(Width / 2, 176, 26, [Hex("#FFF6C8"), Hex("#FFC04A")]));
        foreach (var (x, y, lacquer) in new[] { (92f, 288f, Tangerine), (548f, 288f, Rose) }) canvas.Lantern(x, y, 40, lacquer, 1, true);

        // The snow's lower edge follows the roof.
        static float Drop(float x) => MathF.Max(0, 118 - MathF.Abs(x - Width / 2) * .42f);
    }
}
