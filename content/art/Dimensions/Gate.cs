/*
 * Draws the gate's ring, foot and whirl, the map of orbits with its sun, and a cloth, a furnace
 * and a core with its circling way. All pairs each name with a size and a drawing method, and each
 * method works in the coordinates of its own picture, so a size and the numbers in its method must
 * change together. Within a method the order of calls is the depth: later shapes cover earlier
 * ones. The stars come from random numbers with a fixed seed, so they fall in the same places
 * whenever the pictures are drawn.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Dimensions;

/// The gate between the dimensions, the ground on which its techs are lit, and the toys that stand on the shelf beside it.
public static class Gate
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Gate/ring", 400, 400, Ring);
        yield return new Picture("Gate/foot", 420, 96, Foot);
        yield return new Picture("Gate/whirl", 300, 300, Whirl) { Room = 0 };
        yield return new Picture("Gate/lamp", 34, 34, c => c.Paint(Circle(17, 17, 12), Radial(17, 14, 14, [White, Honey.Light, Honey.Mid]))) { Light = c => c.Glow(17, 17, 50, LanternLight, .9f), Room = 40 };
        yield return new Picture("Gate/orbits", 1000, 1000, Orbits) { Room = 0 };
        yield return new Picture("Gate/sun", 180, 180, Sun) { Light = c => c.Glow(90, 90, 260, Palette.Sky.Light, .8f), Room = 180 };
        yield return new Picture("Gate/cloth", 210, 216, Cloth);
        yield return new Picture("Gate/furnace", 210, 216, Furnace);
        yield return new Picture("Gate/core", 210, 216, Core) { Light = c => c.Glow(105, 92, 130, Berry.Mid, .6f), Room = 60 };
        yield return new Picture("Gate/core_way", 220, 84, CoreWay);
    }

    /// Pale wood with a golden lip and twelve sockets, one for each hour of the way.
    private static void Ring(SKCanvas canvas)
    {
        // The hole has a radius of 142 and the lip narrows it to 138. The whirl reaches 147, so
        // laid on the same centre at the same scale it runs in under the ring and leaves no gap.
        var ring = Scalloped(200, 200, 194, 24, 8).Minus(Circle(200, 200, 142));
        canvas.Block(ring, Wood, 10, 5, .5f, true);
        // The lip runs from 138 to 154 and so covers the inner edge of the wood at 142.
        var lip = Circle(200, 200, 154).Minus(Circle(200, 200, 138));
        canvas.Block(lip, Gold, 3, 3.5f, .3f);
        for (var i = 0; i < 12; i++)
        {
            // Twelve steps of 30 degrees close the circle. A socket spans 159 to 185 from the
            // middle, which keeps it between the lip and the scalloped rim.
            var place = Around(200, 200, 172, i * 30);
            canvas.Recess(Circle(place.X, place.Y, 13), Track);
        }
    }

    private static void Foot(SKCanvas canvas)
    {
        canvas.Block(Polygon(60, 0, 140, 0, 170, 70, 20, 70).Fat(8), Wood, 8, 4, .5f, true);
        canvas.Block(Polygon(280, 0, 360, 0, 400, 70, 250, 70).Fat(8), Wood, 8, 4, .5f, true);
        // The plank starts at y 56 and is drawn last, so it hides the lower ends of both legs,
        // which reach down to 70.
        canvas.Block(Rounded(0, 56, 420, 34, 14), Wood, 8, 4.5f, .5f, true);
    }

    /// The sky between two worlds. It turns, so it is lit from its middle.
    private static void Whirl(SKCanvas canvas) => canvas.Inside(Circle(150, 150, 147), () =>
    {
        // The disc is painted a little larger than the clip of 147, so its own edge is never seen.
        // The white core turns to pale blue within 18 of the middle, .12 of 150.
        canvas.Paint(Circle(150, 150, 150), Radial(150, 150, 150, [White, Hex("#BFE8FF"), Hex("#6A7BF0"), Hex("#4A2C9C"), Hex("#1C1246")], [0, .12f, .38f, .7f, 1]));
        for (var arm = 0; arm < 5; arm++)
        {
            // Five arms, 72 degrees apart, fill the full turn.
            var start = arm * 72f;
            var spiral = Outline(b =>
            {
                b.MoveTo(150, 150);
                // One edge of the arm runs outwards from radius 12 to about 150 while it turns by
                // 210 degrees.
                for (var t = 0f; t <= 1; t += .04f) { var at = Around(150, 150, 12 + 138 * t, start + 210 * t); b.LineTo(at.X, at.Y); }
                // The other edge runs back inwards, ahead by 34 degrees times t. The arm is thus a
                // point near the middle and widest at the rim: at t .5 both edges are at radius
                // 81, 17 degrees apart.
                for (var t = 1f; t >= 0; t -= .04f) { var at = Around(150, 150, 12 + 138 * t, start + 34 * t + 210 * t); b.LineTo(at.X, at.Y); }
                b.Close();
            });
            // Even arms are blue and odd ones pink; with five arms the last and the first are both
            // blue. The paint is disposed at the end of each round.
            using var light = Fill((arm % 2 == 0 ? Hex("#9CE6FF") : Hex("#FFC0E0")).Alpha(.34f)).Blurred(7);
            canvas.DrawPath(spiral, light);
        }
        var random = new Random(5);
        for (var i = 0; i < 70; i++)
        {
            // The square root pushes the stars outwards, since a plain random radius would crowd
            // them at the middle: .25 gives 30 + 58 = 88. Each star takes four random numbers in a
            // fixed order, so one more draw would move all the stars after it.
            var at = Around(150, 150, 30 + 116 * MathF.Sqrt(random.NextSingle()), 360 * random.NextSingle());
            canvas.Paint(Circle(at.X, at.Y, .8f + 1.6f * random.NextSingle()), White.Alpha(.4f + .6f * random.NextSingle()));
        }
    });

    /// Ways of the planets, seen from above.
    private static void Orbits(SKCanvas canvas)
    {
        // The last colour is the third with no alpha, so from radius 430 outwards the ground fades
        // away without a change of hue.
        canvas.Paint(Circle(500, 500, 500), Radial(500, 500, 500, [Hex("#2C6AA0"), Hex("#1C4480"), Hex("#16285C"), Hex("#16285C").Alpha(0)], [0, .4f, .86f, 1]));
        var random = new Random(3);
        for (var i = 0; i < 260; i++)
        {
            var at = Around(500, 500, 470 * MathF.Sqrt(random.NextSingle()), 360 * random.NextSingle());
            canvas.Paint(Circle(at.X, at.Y, .7f + 1.3f * random.NextSingle()), White.Alpha(.12f + .4f * random.NextSingle()));
        }
        // The radii go from 58 to 458, which keeps the outermost way inside the fading edge of the
        // ground.
        for (var ring = 1; ring <= 9; ring++)
        {
            canvas.Stroke(Circle(500, 500, 50 * ring + 8), Hex("#7FC4F0").Alpha(.16f), 2);
            // Steps of 137 degrees scatter the planets: the first three stand at 137, 274 and 51,
            // and no two of the nine share an angle.
            var at = Around(500, 500, 50 * ring + 8, ring * 137);
            canvas.Glow(at.X, at.Y, 20, Hex("#9CE6FF"), .3f);
            canvas.Paint(Circle(at.X, at.Y, 4), Hex("#9CE6FF").Alpha(.45f));
        }
    }

    private static void Sun(SKCanvas canvas)
    {
        canvas.Block(Scalloped(90, 90, 88, 16, 9), Palette.Sky, 6, 4, .4f);
        canvas.Block(Circle(90, 90, 70), Gold, 3, 3.5f, .3f);
        // The face is 7 smaller in radius than the gold below it, which leaves a golden rim.
        canvas.Paint(Circle(90, 90, 63), Radial(90, 78, 74, [White, Hex("#EAF8FF"), Hex("#B8E4FF")]));
    }

    /// It hides what nobody has opened yet, and falls in folds.
    private static void Cloth(SKCanvas canvas)
    {
        // The outline goes from the top down the right side, back along the hem and up the left.
        // The left side mirrors the right about x 105, so a change to one needs the same change to
        // the other.
        var cloth = Outline(b =>
        {
            b.MoveTo(105, 6);
            b.CubicTo(150, 6, 164, 30, 168, 70);
            b.CubicTo(174, 130, 196, 170, 204, 200);
            // Six scallops of 33 each carry the hem from x 204 to 6, where the left side begins.
            // Odd ones hang 6 less deep, with their control point at 216 instead of 222, so the
            // hem looks uneven.
            for (var i = 0; i < 6; i++) b.QuadTo(204 - 33 * i - 16, 222 - 6 * (i % 2), 204 - 33 * (i + 1), 200);
            b.CubicTo(14, 170, 36, 130, 42, 70);
            b.CubicTo(46, 30, 60, 6, 105, 6);
            b.Close();
        });
        canvas.Shadow(cloth, 8, 8, .5f);
        canvas.Paint(cloth, Vertical(0, 216, Grape.Mid, Grape.Deep, Grape.Lip));
        canvas.Inside(cloth, () =>
        {
            for (var i = 0; i < 6; i++)
            {
                // The folds stand 33 apart at the hem and gather towards the top, where only .3 of
                // their distance from the middle is left: a foot at 22 starts at about x 80.
                var foot = 22 + 33 * i;
                var fold = Outline(b => { b.MoveTo(105 + (foot - 105) * .3f, 40); b.QuadTo(foot + 4, 120, foot, 220); b.LineTo(foot + 14, 220); b.QuadTo(foot + 12, 120, 105 + (foot - 105) * .3f, 40); b.Close(); });
                using var shade = Fill(Grape.Lip.Alpha(.55f)).Blurred(3);
                // The blur would spill over the edge of the cloth without the clip around this
                // loop.
                canvas.DrawPath(fold, shade);
            }
        });
        canvas.InnerShade(cloth, 4, 4, Grape.Light.Alpha(.8f));
        canvas.InnerShade(cloth, -5, 1.5f, Gold.Mid);
    }

    /// A pot-bellied stove with an open mouth; the fire in it is the screen's.
    private static void Furnace(SKCanvas canvas)
    {
        // The pipe goes first because the body, which starts at y 48, has to cover its lower end.
        // The feet below are drawn before the body for the same reason.
        canvas.Block(Rounded(126, 0, 40, 70, 10), Plum, 5, 3, .4f);
        canvas.Block(Rounded(116, 0, 60, 18, 8), Gold, 4, 3, .3f);
        foreach (var x in new[] { 44f, 136f }) canvas.Block(Rounded(x, 180, 30, 30, 8), Gold, 5, 3, .3f);
        canvas.Block(Rounded(14, 48, 182, 148, 62), Cherry, 9, 5, .5f);
        canvas.Block(Rounded(8, 74, 194, 18, 9), Gold, 4, 3, .35f);
        canvas.Block(Circle(105, 136, 54), Plum, 3, 4, .3f);
        // The opening is 9 smaller than the plum disc, which is left as a frame around the mouth.
        canvas.Recess(Circle(105, 136, 45), Hex("#3A0F22"));
        // The glow sits 20 below the middle of the mouth, where the embers would lie, and has to
        // follow the recess or it would be painted over.
        canvas.Glow(105, 156, 60, Tangerine.Mid, .8f);
    }

    /// A ball that hums on its pedestal.
    private static void Core(SKCanvas canvas)
    {
        canvas.Block(Polygon(70, 160, 140, 160, 168, 204, 42, 204).Fat(8), Wood, 7, 4, .5f, true);
        canvas.Block(Rounded(62, 148, 86, 18, 9), Gold, 4, 3, .35f);
        // The ball ends at y 150 and the collar begins at 148, so the ball, drawn after it, seems
        // to rest in the collar. Its brightest point is up and left of its middle.
        canvas.Paint(Circle(105, 88, 62), Radial(92, 70, 86, [White, Hex("#D6E0FF"), Berry.Light, Berry.Mid, Berry.Deep], [0, .12f, .36f, .7f, 1]));
        canvas.InnerShade(Circle(105, 88, 62), 3, 3, White.Alpha(.8f));
        canvas.InnerShade(Circle(105, 88, 62), -5, 6, Berry.Lip.Alpha(.7f));
    }

    /// What circles around the ball, seen from the side.
    private static void CoreWay(SKCanvas canvas)
    {
        var way = Oval(110, 42, 102, 30);
        // Three strokes on one line, each narrower and lighter than the last, make the way look
        // like a round tube.
        canvas.Stroke(way, Gold.Lip, 8);
        canvas.Stroke(way, Gold.Mid, 5);
        canvas.Stroke(way, Gold.Light, 1.8f);
        foreach (var x in new[] { 10f, 210f }) canvas.Paint(Circle(x, 42, 9), Radial(x - 2, 39, 11, [White, Hex("#9CE6FF"), Palette.Sky.Mid]));
    }
}
