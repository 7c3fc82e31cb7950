using SkiaSharp;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Seas;

/// How far the people of a sea have come: the same island, from the first fire to a kingdom of sails. Each is 300 × 190.
public static class Peoples
{
    private static readonly Thing[][] Levels =
    [
        [new("PalmTree", 92, 70, 84, Leaf, -6), new("Campfire", 168, 98, 62, Tangerine)],
        [new("PalmTree", 60, 74, 76, Leaf, -8), new("Tent", 120, 88, 72, Honey), new("Tent", 194, 92, 60, Cherry), new("Campfire", 156, 118, 34, Tangerine), new("Kayaking", 262, 128, 50, Wood)],
        [new("PalmTree", 42, 78, 62, Leaf, -8), new("HomeVariant", 98, 80, 76, Cherry), new("HomeVariant", 168, 84, 66, Sky), new("Fish", 216, 106, 36, Mint), new("SailBoat", 264, 116, 58, Ivory)],
        [new("LighthouseOn", 50, 62, 100, Cherry), new("HomeGroup", 118, 80, 84, Honey), new("Warehouse", 190, 84, 70, Sky), new("SailBoat", 250, 118, 56, Ivory), new("SailBoat", 284, 132, 38, Mint)],
        [new("Castle", 150, 58, 118, Gold), new("HomeGroup", 76, 92, 62, Cherry), new("HomeGroup", 222, 92, 62, Grape), new("SailBoat", 34, 126, 66, Rose), new("SailBoat", 268, 126, 66, Ivory), new("SailBoat", 196, 146, 46, Sky), new("Flag", 150, 4, 30, Cherry)],
    ];

    public static IEnumerable<Picture> All()
    {
        for (var i = 0; i < Levels.Length; i++)
        {
            var (things, level) = (Levels[i], i);
            yield return new Picture($"Sea/people_{level}", 300, 190, c => Draw(c, things)) { Room = 160, Light = c => c.Glow(150, 90, 90 + level * 20, LanternLight, .2f + level * .1f) };
        }
    }

    private static void Draw(SKCanvas canvas, Thing[] things)
    {
        canvas.Block(Oval(150, 140, 148, 36), Sky, 8, 4, .4f);
        foreach (var wave in new[] { 18f, 30f }) canvas.Stroke(Oval(150, 140, 148 - wave, 36 - wave * .5f), White.Alpha(.4f), 2.5f);
        canvas.Block(Oval(140, 126, 112, 24), Honey, 7, 4, .3f);
        canvas.Paint(Oval(140, 122, 96, 16), Leaf.Mid.Alpha(.85f));
        foreach (var thing in things) canvas.Place(thing);
    }
}
