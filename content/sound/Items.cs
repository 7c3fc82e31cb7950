using Content.Sound.Kit;
using MasterData;
using static MasterData.MasterUpgradeType;

namespace Content.Sound;

/// <summary>What an item says when it is used. A new item has its sound at once: by what it does, and its own pitch.</summary>
public static class Items
{
    /// <summary>What stands before an item's data name.</summary>
    private const string Prefix = "sfx/sfx_QHL_";

    public static IEnumerable<Recording> All(IEnumerable<ItemRow> items) =>
        items.Select(static (item, i) => new Recording(Prefix + item.Name, () => Play(item.Type, i * 5 % 12 - 4)) { Loudness = -25 });

    private static Tape Play(MasterUpgradeType type, int higher) => Room.Box.Play(.3, type switch
    {
        // Hours of work in a moment: the picks swing, the clock runs, the incense burns down.
        FastMining => [.. Run(5, .11, .8, i => Woods.Block(i % 2 == 0 ? 420 : 560, .7, new(i))), (.5, Tine(72)), (.58, Tine(76)), (.66, Tine(79))],
        FastSciencePoint => [.. Run(9, .09, .86, i => Woods.Block(880 + 40 * i, .35, new(i))), (.5, Bells.Small(84, .5)), (.6, Bells.Small(91, .5))],
        FastEther => [(0, Woods.Block(640, .4, new(1))), (0, Evening.Swish(.5, 700, 3600, .35)), (.3, Bells.Small(79, .5)), (.5, Bells.Small(86, .5)), (.7, Bells.Small(90, .4))],
        // A toy is wound up and hops off.
        AutoTap => [.. Run(10, .07, .93, i => Woods.Block(700, .3 + .03 * i, new(i))), (.56, Tine(79)), (.7, Tine(84)), (.84, Tine(79))],
        // Everything else is a bottle: the cork, a gulp, and it warms from within.
        _ => [(0, Woods.Pop(300, 620, .045)), (.16, Woods.Pop(150, 260, .07).Scale(.6)), (.27, Woods.Pop(170, 300, .07).Scale(.6)), (.42, Tine(67 + higher)), (.5, Tine(71 + higher)), (.58, Tine(74 + higher))],
    });

    /// <summary>The same thing some times, each time a little sooner.</summary>
    private static IEnumerable<(double, float[])> Run(int count, double apart, double quicker, Func<int, float[]> play)
    {
        for (var (i, at) = (0, 0.0); i < count; i++, at += apart, apart *= quicker) yield return (at, play(i));
    }

    private static float[] Tine(int pitch) => Tines.Pluck(pitch, .6, new(pitch)).Damp(.5);
}
