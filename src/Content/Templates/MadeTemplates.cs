using Content.Art;
using Content.Art.Icons;
using MasterData;

namespace Content.Templates;

/// <summary>Templates that nobody writes by hand, since they follow from the tables: a new brick can be met with the next build.</summary>
public static class MadeTemplates
{
    private static readonly string[] RichBricks = ["gold", "gem", "chest"];

    /// <summary>The path and the text of each.</summary>
    public static IEnumerable<(string Path, string Text)> All(MasterTables tables)
    {
        foreach (var (name, _) in Palette.Lacquers)
        {
            yield return ($"Game/Fx/Prefab/fx_hit_{name}", $"<BrickHit lacquer=\"{name}\"/>");
            yield return ($"Game/Fx/Prefab/fx_break_{name}", $"<BrickBreak lacquer=\"{name}\"/>");
        }
        var kinds = TableThings.Of(tables).Bricks;
        var number = 0;
        for (var i = 0; i < tables.Block.Count; i++)
        {
            var (row, kind) = (tables.Block[i], kinds[i].Stat);
            var lacquer = kind switch
            {
                "" => NameOf(Bricks.Kind(++number).Lacquer),
                "gold" => "gold",
                "gem" or "trace" => "ivory",
                "beast_board" => "plum",
                "last_wall" => "silver",
                _ => "rose",
            };
            var breaking = RichBricks.Contains(kind) ? kind : kind == "event" ? "chest" : $"wood_{i % 3 + 1}";
            yield return ($"Game/Entity/Prefab/{row.Name}",
                $"<Brick id=\"{row.Name}\" row=\"{row.Id}\" picture=\"Game/atlas_entity/{row.Name}\" size=\"{2 * Math.Max(1, row.Width)} {Math.Max(1, row.Height)}\" "
                + $"lacquer=\"{lacquer}\" breaking=\"battle/sfx_break_{breaking}\"/>");
        }
    }

    private static string NameOf(Lacquer lacquer) => Palette.Lacquers.First(named => named.Lacquer == lacquer).Name;
}
