using System.Reflection;
using Content.Art;
using Content.Art.Icons;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Templates;

/// <summary>
/// Templates that nobody writes by hand. Bricks follow from the tables: a new one can be met with the next build. A screen
/// without a template of its own has a plain one, since the game tries only once to load it.
/// </summary>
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
        foreach (var beast in Beasts(tables)) yield return beast;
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

    /// <summary>Beasts are made of one piece, each with its own picture.</summary>
    private static IEnumerable<(string Path, string Text)> Beasts(MasterTables tables) =>
        tables.DivineBeast.Select(row => ($"Game/Entity/Prefab/{row.Name}", $"<Beast id=\"{row.Name}\" picture=\"Game/DivineBeast/Resource/{row.Name}\"/>"));

    /// <summary>A popup says that it is still being made; any other screen lets all that lies below be seen and used.</summary>
    /// <remarks>A class that can't do without its parts is no longer a coming screen: the check says that its template is missing.</remarks>
    /// <param name="isWritten">Whether there is a file for a path.</param>
    public static IEnumerable<(string Path, string Text)> Screens(Predicate<string> isWritten)
    {
        foreach (var screen in typeof(UIBase).Assembly.GetTypes())
        {
            if (screen.GetCustomAttribute<UIResourcePathAttribute>(inherit: false) is not { } declared || isWritten($"{declared.Path}/{declared.Name}")) continue;
            yield return ($"{declared.Path}/{declared.Name}", screen.IsSubclassOf(typeof(UIPopup)) ? $"<Soon is=\"{screen.Name}\"/>" : $"<{screen.Name} with=\"CanvasGroup\"/>");
        }
    }

    /// <summary>What flies to its counter is seen as its own icon; only some kinds have a light or a sound of their own.</summary>
    public static IEnumerable<(string Path, string Text)> Flights(Predicate<string> isWritten) =>
        from type in Enum.GetValues<MasterElementType>()
        let path = "Fx/ui_fx_" + type.ToSnakeCase()
        where UIManager.IsFlying(type) && !isWritten(path)
        select (path, "<FlyingIcon/>");

    private static string NameOf(Lacquer lacquer) => Palette.Lacquers.First(named => named.Lacquer == lacquer).Name;
}
