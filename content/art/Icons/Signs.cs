using static Content.Art.Palette;

namespace Content.Art.Icons;

/// Gives each thing of a list a shape and a colour. Two of them may share one, but not both.
public sealed class Signs(params Lacquer[] lacquers)
{
    /// What stands out on any graded tile.
    public static readonly Lacquer[] OnTiles = [Mint, Tangerine, Rose, Honey, Berry, Leaf, Ivory, Lime, Palette.Sky, Grape];

    private readonly HashSet<Sign> _taken = [];

    /// <param name="avoid">The lacquer of the thing's tile.</param>
    public Sign Next(string glyph, int order, Lacquer? avoid = null)
    {
        for (var i = 0; i < lacquers.Length; i++)
        {
            var sign = new Sign(glyph, lacquers[(order * 3 + i) % lacquers.Length]);
            if (sign.Lacquer != avoid && _taken.Add(sign)) return sign;
        }
        return new Sign(glyph, lacquers[order % lacquers.Length]);
    }
}
