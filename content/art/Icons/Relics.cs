using SkiaSharp;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Artifacts lie on gold, gears are set into a cog of silver, beasts are pull-along toys.
public static class Relics
{
    private const string Folder = "Icon/atlas_icon_2";
    private const float M = Icon.Middle;

    public static IEnumerable<Picture> All(Things things) => [.. Artifacts(things.Artifacts), .. Gears(things.Gears), .. Beasts(things.Beasts)];

    private static IEnumerable<Picture> Artifacts(IReadOnlyList<Thing> artifacts)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < artifacts.Count; i++)
        {
            var sign = signs.Next(Words.Object(artifacts[i].Name, i + 40), i);
            yield return Upgradable(artifacts[i], c =>
                c.Toy(Glyph(sign.Glyph, M, M - 2, Icon.Toy - 4).Fat(4.5f), Icon.Toy, sign.Lacquer, .12f, slice: Gold));
        }
    }

    /// Gears as toys without their wheel: on a stage they move.
    public static IEnumerable<Picture> GearToys(Things things) =>
        Signed(things.Gears).Select(static gear => new Picture($"Gear/{gear.Thing.Name}", 160, 160, c => c.Toy(gear.Sign.Glyph, 80, 78, 138, gear.Sign.Lacquer)));

    private static IEnumerable<Picture> Gears(IReadOnlyList<Thing> gears) => Signed(gears).Select(static gear => Upgradable(gear.Thing, c =>
    {
        c.Block(Scalloped(M, M - 2, 58, 10, 11).Fat(5), Silver, 7, 4.5f, .4f);
        c.Recess(Circle(M, M - 2, 39), Hex("#4A3C78"));
        c.Toy(gear.Sign.Glyph, M, M - 2, 50, gear.Sign.Lacquer, 0, .12f, .3f);
    }));

    private static IEnumerable<(Thing Thing, Sign Sign)> Signed(IReadOnlyList<Thing> gears)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < gears.Count; i++) yield return (gears[i], signs.Next(Words.Object(gears[i].Name, i + 80), i));
    }

    /// Upgrades by ash show the thing that they strengthen.
    private static Picture Upgradable(Thing thing, Action<SKCanvas> draw) =>
        Icon.Shared([$"{Folder}/ui_{thing.Name}", $"Icon/atlas_icon_upgrade_2/ui_{thing.Name}"], draw);

    private static IEnumerable<Picture> Beasts(IReadOnlyList<Thing> beasts)
    {
        var signs = new Signs(Grape, Tangerine, Leaf, Palette.Sky, Rose, Honey, Berry, Mint, Cherry, Lime);
        for (var i = 0; i < beasts.Count; i++)
        {
            var animal = signs.Next(Words.Animal(beasts[i].Name, i), i);
            var wheels = Candy[(Array.IndexOf(Candy, animal.Lacquer) + 4) % Candy.Length];
            yield return Icon.Of(Folder, beasts[i].Name, c => c.Beast(animal.Glyph, M, M, 112, animal.Lacquer, wheels));
            var path = "Game/DivineBeast/Resource/" + beasts[i].Name;
            yield return new Picture(path, 240, 240, c => c.Beast(animal.Glyph, 120, 120, 220, animal.Lacquer, wheels));
            yield return new Picture(path + "_eyes", 240, 240, c => Eyes(c, animal.Glyph, 0));
            yield return new Picture(path + "_eyes_up", 240, 240, c => Eyes(c, animal.Glyph, -.42f));
            yield return new Picture(path + "_lids", 240, 240, c => Lids(c, animal.Glyph, animal.Lacquer));
        }
    }

    /// Where an animal's toy has its eyes, and how large they are. Whoever stands sideways has one.
    private static (float X, float Y, float Size)[] EyesOf(string animal) => animal switch
    {
        "Cat" => [(93, 109, 14), (147, 109, 14)],
        "DogSide" => [(177, 61, 12)],
        "Rabbit" => [(178, 60, 12)],
        "Fish" => [(163, 110, 13)],
        "Bee" => [(178, 44, 12)],
        "Turtle" => [(108, 24, 9), (132, 24, 9)],
        "Owl" => [(79, 97, 25), (161, 97, 25)],
        "Sheep" => [(102, 113, 13), (138, 113, 13)],
        "Dolphin" => [(167, 61, 12)],
        "Butterfly" => [(71, 93, 17), (169, 93, 17)],
        "Elephant" => [(160, 92, 13)],
        "Snake" => [(120, 24, 12)],
        _ => [(98, 100, 13), (142, 100, 13)],
    };

    /// Of glass, for a beast that is awake.
    private static void Eyes(SKCanvas canvas, string animal, float look)
    {
        foreach (var (x, y, size) in EyesOf(animal))
        {
            canvas.Block(Circle(x, y, size), Ivory, 0, size * .16f, .35f);
            canvas.Paint(Circle(x + size * look, y + size * .06f, size * .56f), Hex("#2A1836"));
            canvas.Paint(Circle(x + size * (look - .18f), y - size * .2f, size * .2f), White);
        }
    }

    private static void Lids(SKCanvas canvas, string animal, Lacquer lacquer)
    {
        foreach (var (x, y, size) in EyesOf(animal))
        {
            canvas.Block(Circle(x, y, size), lacquer, 0, size * .16f, .35f);
            canvas.Stroke(Outline(b => b.AddArc(Box(x - size * .7f, y - size * .7f, size * 1.4f, size * 1.2f), 20, 140)), Hex("#2A1836"), size * .2f);
        }
    }
}
