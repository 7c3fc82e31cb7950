using SkiaSharp;
using static Content.Art.Palette;

namespace Content.Art;

/// What a tile wears besides its colour. Every level keeps the ornaments of the ones before.
public enum Ornament
{
    None,
    Bosses,
    Rays,
    Specks,
    Rainbow,
}

/// The name is that of the game's grade in snake case. Diamonds count the plus marks of a grade, stars the special grades of a weapon.
public record Grade(string Name, Lacquer Frame, SKColor Centre, SKColor Edge, SKColor Label, Ornament Ornament)
{
    public int Diamonds { get; init; }
    public int Stars { get; init; }
    public bool Sheen { get; init; }
}

public static class Grades
{
    public static readonly Lacquer Birch = new("#F3E7D2", "#D3C1A6", "#B39C80", "#776350");
    private static readonly Lacquer Crimson = new("#FF8B8F", "#E23A55", "#B01F48", "#650F38");
    private static readonly Lacquer Pearl = new("#FFFFFF", "#FFF6DF", "#FFDB8A", "#B8742A");

    private static readonly Grade Common = Make("common", Birch, "#B9A894", "#8B7866", "#7A6652", Ornament.None);
    private static readonly Grade Superior = Make("superior", Leaf, "#A5E6A8", "#2F9B62", "#1E7C4C", Ornament.None);
    private static readonly Grade Rare = Make("rare", Sky, "#A8E4FF", "#2585D2", "#1B6FB4", Ornament.None);
    private static readonly Grade Heroic = Make("heroic", Grape, "#DCC2FF", "#7443CC", "#6B3DBE", Ornament.Bosses);
    private static readonly Grade Epic = Make("epic", Rose, "#FFCCE6", "#D83F8C", "#C13180", Ornament.Bosses);
    private static readonly Grade Legendary = Make("legendary", Gold, "#FFE08A", "#F07A1C", "#BF5A0B", Ornament.Rays);
    private static readonly Grade Mystic = Make("mystic", Crimson, "#D8385A", "#4A1038", "#B5213F", Ornament.Specks);
    private static readonly Grade Eternal = Make("eternal", Pearl, "#FFFFFF", "#FFFFFF", "#8A4FD0", Ornament.Rainbow);

    public static readonly Grade Golden =
        Make("golden", Gold, "#FFF6C8", "#E9A51F", "#9A6400", Ornament.Bosses) with { Sheen = true };

    /// The ladder, lowest first. Golden stands beside it.
    public static readonly Grade[] Ladder =
    [
        Common,
        Superior,
        Rare,
        Heroic,
        Plus(Heroic, 1),
        Epic,
        Plus(Epic, 1),
        Legendary,
        Plus(Legendary, 1),
        Plus(Legendary, 2),
        Mystic,
        Plus(Mystic, 1),
        Plus(Mystic, 2),
        Eternal,
    ];

    public static Grade Of(string name) => Ladder.Append(Golden).FirstOrDefault(grade => grade.Name == name) ?? Common;

    /// The tile of a weapon by its special grade, 0 to 3.
    public static readonly Grade[] Weapon =
        [Rare, Heroic with { Stars = 1 }, Legendary with { Stars = 2 }, Mystic with { Stars = 3 }];

    private static Grade Make(
        string name, Lacquer frame, string centre, string edge, string label, Ornament ornament) =>
        new(name, frame, Hex(centre), Hex(edge), Hex(label), ornament);

    private static Grade Plus(Grade grade, int marks) =>
        grade with { Name = grade.Name + (marks == 1 ? "_plus" : "_plus2"), Diamonds = marks };
}
