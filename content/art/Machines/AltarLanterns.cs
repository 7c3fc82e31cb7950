/*
 * Yields one lit lantern for each listed lacquer that is among the hung ones, then a single unlit
 * one, all 140 wide and 224 high.
 */
using Content.Art.Stage;
using static Content.Art.Palette;

namespace Content.Art.Machines;

/// The lanterns of the altar: the same as everywhere, large enough to be looked at.
public static class AltarLanterns
{
    private const float Size = 140;

    private static readonly Lacquer[] Hung = [Rose, Grape, Mint, Leaf, Sky, Honey, Tangerine];

    public static IEnumerable<Picture> All()
    {
        // Hung only filters; order and file names come from Lacquers.
        foreach (var (name, lacquer) in Lacquers.Where(static l => Hung.Contains(l.Lacquer)))
            yield return new Picture("Machine/lantern_" + name, Size, Size * 1.6f, c => c.Lantern(Size / 2, Size * .75f, Size, lacquer, 0, true)) { Room = 60 };
        yield return new Picture("Machine/lantern_out", Size, Size * 1.6f, c =>
        {
            c.Save();
            // Brings the unlit drawing from its own width to exactly 140.
            c.Scale(Size / Fittings.UnlitWidth);
            Fittings.Unlit(c);
            c.Restore();
        }) { Room = 60 };
    }
}
