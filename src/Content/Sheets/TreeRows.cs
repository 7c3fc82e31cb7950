/*
 * Each public method takes one drawn node, splits its text into parts, looks the bonus words up in
 * TreeKeywords and joins the results with the node's place into one line of a table. The trees
 * differ in what a part may say and in where value types and missing values come from. Nothing is
 * kept between calls, so nodes can come in any order. A word that isn't known is reported on the
 * error stream, and its row is still written, with the type None.
 */
using System.Globalization;
using MasterData;

namespace Content.Sheets;

/// <summary>
/// What the cells of each tree say, turned into the rows of its table: fields parted by semicolons, lists of several things
/// in quotes. The parts of a cell are parted by slashes, and a bonus is a word with its value after a colon.
/// </summary>
public static class TreeRows
{
    /// <summary>
    /// Target stays 0 except in the dimension tech tree, where a bonus may name one.
    /// </summary>
    private readonly record struct Bonus(MasterUpgradeType Type, int Target, MasterUpgradeValueType ValueType, double Value);

    /// <summary>"R", "E" and "L" are grades, all else is a bonus: "골드:35/파워/R".</summary>
    public static string OfTruthTree(SheetNode node)
    {
        var grade = MasterStandardGradeType.Common;
        List<Bonus> bonuses = [];
        foreach (var part in PartsOf(node.Text))
        {
            // The last grade in a cell wins. An empty cell still has one empty part, which lands
            // here as a bonus of type None and so takes the grade away below.
            if (GradeOf(part) is { } said) grade = said;
            else bonuses.Add(ReadTruth(part.Split(':')));
        }
        // The order of the arguments is the order of the columns. Ring 2, number 5 gets the id
        // 14000 + 200 + 5 = 14205. The lists run in parallel: the same position in each belongs to
        // the same bonus.
        return Row(node.IdFrom(14000), node.X, node.Y, node.Ring, node.Number, node.Left, node.Right, node.Up, node.Down, GradeOf(grade, bonuses),
            List(bonuses, bonus => bonus.Type), List(bonuses, bonus => bonus.ValueType), List(bonuses, bonus => bonus.Value));
    }

    /// <summary>Here "EX" opens with the expansion, "N:name" names the node, and a bonus may have a target: "강화:5002:x1.5".</summary>
    public static string OfDimensionTech(SheetNode node)
    {
        var (grade, name, isExpansion) = (MasterStandardGradeType.Common, "", false);
        List<Bonus> bonuses = [];
        foreach (var part in PartsOf(node.Text))
        {
            isExpansion |= part is "EX" or "EX+";
            // The order of these tests matters: a part that begins with N is taken as a name
            // before it can be a bonus, so no bonus word may begin with N. "EX+" also sets the
            // grade, but a grade letter after it replaces that.
            if (part == "EX+") grade = MasterStandardGradeType.Legendary;
            else if (GradeOf(part) is { } said) grade = said;
            else if (part.StartsWith('N')) name = part[(part.IndexOf(':') + 1)..].Trim();
            else if (part != "EX") bonuses.Add(ReadTech(part.Split(':')));
        }
        return Row(node.IdFrom(16000), name, node.X, node.Y, node.Ring, node.Number, node.Left, node.Right, node.Up, node.Down, isExpansion,
            GradeOf(grade, bonuses), List(bonuses, bonus => bonus.Type), List(bonuses, bonus => bonus.Target),
            List(bonuses, bonus => bonus.ValueType), List(bonuses, bonus => bonus.Value));
    }

    /// <summary>Its level, then perhaps a bonus, then perhaps how many times dearer it is: "3/에테르:20/1.5".</summary>
    public static string OfRevelation(SheetNode node)
    {
        var parts = PartsOf(node.Text);
        // A level that can't be read becomes 0.
        _ = int.TryParse(parts[0], NumberStyles.Integer, CultureInfo.InvariantCulture, out var level);
        var bonus = default(Bonus);
        if (parts.Length > 1)
        {
            var pieces = parts[1].Split(':');
            var type = TreeKeywords.ParseUpgradeType(pieces[0]);
            // A bonus without a value gets 0 here, not the usual value of TreeKeywords.
            bonus = new(type, 0, ValueTypeOfRevelation(type), pieces.Length > 1 ? Number(pieces[1]) : 0.0);
        }
        // The flag is true for the centre and for the four straight arms out to ring 4; on ring 2
        // those are the numbers 1, 5, 9 and 13. A missing or unreadable factor leaves the price as
        // it is, at 1.
        return Row(node.IdFrom(22000), node.X, node.Y, node.Ring, node.Number, level, bonus.Type, bonus.ValueType, bonus.Value,
            node.Ring <= 4 && node.IsOnAxis, parts.Length > 2 ? Number(parts[2], 1.0) : 1.0);
    }

    private static Bonus ReadTruth(string[] pieces)
    {
        var type = TreeKeywords.ParseUpgradeType(pieces[0]);
        // "골드" alone gets the usual 20 and "골드:35" gets 35, but "골드:" counts as a value that can't
        // be read and gives 0.
        return new(type, 0, TreeKeywords.GetValueType(type), pieces.Length > 1 ? Number(pieces[1]) : TreeKeywords.GetDefaultValue(type));
    }

    private static Bonus ReadTech(string[] pieces)
    {
        var type = TreeKeywords.ParseUpgradeType(pieces[0]);
        _ = int.TryParse(pieces.Length > 2 ? pieces[1] : "", NumberStyles.Integer, CultureInfo.InvariantCulture, out var target);
        // With three pieces the middle one is the target and the last the value; with two, as in
        // "강화:x1.5", the second is the value and the target stays 0.
        var value = pieces.Length > 1 ? pieces[Math.Min(pieces.Length - 1, 2)].Trim() : "";
        // A leading sign overrules the value type of the word, so "x1.5" multiplies by 1.5.
        // TreeKeywords is asked only when there is no sign.
        var valueType = value.FirstOrDefault() switch
        {
            'x' => MasterUpgradeValueType.Multiply,
            '÷' => MasterUpgradeValueType.Divide,
            _ => TreeKeywords.GetValueType(type),
        };
        return new(type, target, valueType, Number(value.TrimStart('x', '÷')));
    }

    /// <summary>
    /// These differ from TreeKeywords on purpose of this tree's rows: BlockHpDown is Percent there
    /// and Divide here. Types that aren't listed get None without a message.
    /// </summary>
    private static MasterUpgradeValueType ValueTypeOfRevelation(MasterUpgradeType type) => type switch
    {
        MasterUpgradeType.Gold or MasterUpgradeType.AllWeaponDmg or MasterUpgradeType.MiningSpeed or MasterUpgradeType.SciencePoint
            or MasterUpgradeType.ForgeSpeed or MasterUpgradeType.Ether or MasterUpgradeType.DStone or MasterUpgradeType.BattleStat
            or MasterUpgradeType.MiracleCrystal or MasterUpgradeType.RevelationLight or MasterUpgradeType.DestinyEnergy => MasterUpgradeValueType.Percent,
        MasterUpgradeType.Rune or MasterUpgradeType.MiningTimeLimit or MasterUpgradeType.ScienceRank or MasterUpgradeType.ArtifactDrop
            or MasterUpgradeType.LagrangeDrop or MasterUpgradeType.BlessingAccelLevel or MasterUpgradeType.QuantumRank => MasterUpgradeValueType.Add,
        MasterUpgradeType.BlockHpDown or MasterUpgradeType.RankPowerDown => MasterUpgradeValueType.Divide,
        _ => MasterUpgradeValueType.None,
    };

    /// <summary>
    /// Empty parts are kept, so there is always a first one and later parts hold their position.
    /// </summary>
    private static string[] PartsOf(string text) => text.Split('/', StringSplitOptions.TrimEntries);

    private static MasterStandardGradeType? GradeOf(string part) => part switch
    {
        "R" => MasterStandardGradeType.Rare,
        "E" => MasterStandardGradeType.Epic,
        "L" => MasterStandardGradeType.Legendary,
        _ => null,
    };

    /// <summary>The centre gives no bonus, and has no grade.</summary>
    private static MasterStandardGradeType GradeOf(MasterStandardGradeType grade, List<Bonus> bonuses) =>
        bonuses is [{ Type: MasterUpgradeType.None }, ..] ? MasterStandardGradeType.None : grade;

    /// <summary>
    /// The point is the decimal sign whatever the machine's culture; "1,5" can't be read and gives
    /// the fallback.
    /// </summary>
    private static double Number(string text, double otherwise = 0.0) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    private static string Row(params IEnumerable<object> fields) => string.Join(';', fields.Select(Write));

    /// <summary>
    /// Two bonuses give "20;15" in quotes, so that the inner semicolon doesn't part fields; one
    /// needs no quotes, and none gives an empty field.
    /// </summary>
    private static string List<T>(List<Bonus> bonuses, Func<Bonus, T> field)
    {
        var text = string.Join(';', bonuses.Select(bonus => Write(field(bonus)!)));
        return bonuses.Count > 1 ? $"\"{text}\"" : text;
    }

    private static string Write(object value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;
}
