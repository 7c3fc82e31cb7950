/*
 * Checks the text table: complete languages, equal placeholders, the wording rules for bonus names
 * and Chinese sentences, replacements that lead to a text, and a text for the keys that other
 * tables and enumerations need. `Check` reports through the `Checker` it is given and adds the
 * missing keys straight to `Faults`. `Missing` takes the keys gathered by `Needed` and leaves
 * those without a row; it changes nothing and can be called without `Check`. `Needed` builds its
 * keys from naming patterns, so a new table with named rows must be added there, or its missing
 * texts go unnoticed.
 */
using System.Text.RegularExpressions;
using Balance;
using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>Texts in six languages, and one for everything that is named.</summary>
public static partial class Texts
{
    public static void Check(Checker check, MasterTables t)
    {
        // Ids that occur twice would make a plain ToDictionary throw, so the first row stands for
        // its id, and a null id counts as an empty one.
        var texts = t.Text.GroupBy(row => row.Id ?? "").ToDictionary(group => group.Key, group => group.First());
        // A row with Replaced points to another row, so its own languages may stay empty;
        // `LeadsToText` checks where it ends.
        check.Each(t.Text.FindAll(row => string.IsNullOrEmpty(row.Replaced)), row =>
        [
            !string.IsNullOrEmpty(row.Ko), !string.IsNullOrEmpty(row.En), !string.IsNullOrEmpty(row.Ja), !string.IsNullOrEmpty(row.ZhTW),
            !string.IsNullOrEmpty(row.Es), !string.IsNullOrEmpty(row.ZhCN),
        ]);
        // Order and repetition don't count: "{1} of {0}" and "{0}, {1}, {0}" both give "{0 {1".
        // Six empty texts agree as well, so replaced rows pass.
        check.Must(t.Text, "have the same {0} in all languages", row =>
            new[] { row.Ko, row.En, row.Ja, row.ZhTW, row.Es, row.ZhCN }.Select(Blanks).Distinct().Count() == 1);
        // The value is cut out together with the signs that `Value` covers, and what remains is
        // searched. "Attack +<<{0}%>>" leaves "Attack " and passes; "Attack +{0}%" leaves the plus
        // sign and fails.
        check.Must(t.Text.FindAll(row => row.Id?.StartsWith("desc_up_") == true), "leave 0, %, + and - to its value, as its words alone are the bonus's name", row =>
            new[] { row.Ko, row.En, row.Ja, row.ZhTW, row.Es, row.ZhCN }.All(text => Value().Replace(text ?? "", "").IndexOfAny(['0', '%', '+', '-']) < 0));
        // The exemption comes first: "第{0}天" is crowded on both sides, but passes as a short form
        // of time or order.
        check.Must(t.Text, "leave a space between numbers and words in its Chinese sentences", row =>
            new[] { row.ZhTW, row.ZhCN }.All(text => TimeOrOrder().IsMatch(text ?? "") || !Crowded().IsMatch(text ?? "")));
        check.Must(t.Text, "lead to a text that exists", row => LeadsToText(row, texts));

        foreach (var (key, who) in Missing(t)) check.Faults.Add($"Text: must have \"{key}\" for {who}");
    }

    /// <summary>The keys that tables and enumerations ask for and that have no text, each with one that needs it.</summary>
    public static IEnumerable<(string Key, string For)> Missing(MasterTables t)
    {
        // A row with the id is enough here, whatever its languages hold. Where several rows need
        // one key, DistinctBy keeps the first, so the order in `Needed` decides which of them is
        // named.
        var known = t.Text.Select(row => row.Id).ToHashSet();
        return Needed(t).Where(need => !known.Contains(need.Key)).DistinctBy(need => need.Key);
    }

    /// <summary>The numbered places that a text leaves for values.</summary>
    private static string Blanks(string? text) => string.Join(' ', Blank().Matches(text ?? "").Select(blank => blank.Value).Distinct().Order(StringComparer.Ordinal));

    /// <summary>
    /// Follows Replaced from row to row until one has none. A row that replaces nothing is its own
    /// end and passes at once.
    /// </summary>
    private static bool LeadsToText(TextRow row, Dictionary<string, TextRow> texts)
    {
        var seen = new HashSet<string>();
        while (!string.IsNullOrEmpty(row.Replaced))
        {
            // Coming to an id for the second time means a circle: with A to B and B to A, the walk
            // adds B, then A, and fails at B. A missing id sets `row` to null, which does no harm
            // because the method returns right there.
            if (!seen.Add(row.Replaced) || !texts.TryGetValue(row.Replaced, out row!)) return false;
        }
        return true;
    }

    private static IEnumerable<(string Key, string For)> Needed(MasterTables t)
    {
        // Turns rows into keys with their origin. Null and empty keys drop out, so a selector may
        // return null for "needs no text". The label cuts "Row" off the type's name: a WeaponRow
        // is reported as "Weapon" and its key.
        IEnumerable<(string, string)> Rows<T>(IEnumerable<T> rows, Func<T, IEnumerable<string?>> keys) where T : IRow =>
            rows.SelectMany(row => keys(row).OfType<string>().Where(key => key != "").Select(key => (key, $"{typeof(T).Name[..^3]} {row.Key}")));
        // Null instead of a bare "name_" lets `Rows` drop what has no name; `Desc` does the same.
        static string? Name(string? name) => string.IsNullOrEmpty(name) ? null : "name_" + name;
        static string? Desc(string? name) => string.IsNullOrEmpty(name) ? null : "desc_" + name;

        // `BonusLines.Of` gets a fresh `Checker`, so faults it adds there don't end up in the
        // caller's list. Ranks need tier texts from tier 2 on: tier 2 asks for "rank_tier_2" and
        // "rank_tier_2_n". Default weapons need no "sp1_" text, and stats need their Tag as a key
        // only if their id lies in the thousand of buffs.
        return
        [
            .. GameTexts.All,
            .. BonusLines.Of(new Checker(), t).SelectMany(line => new[] { DescriptionOf(line), NameOf(line) }.Select(key => (key, $"bonuses on {line.Type}"))),
            .. t.Rank.Where(row => row.Tier > 1).SelectMany(row => new[] { $"rank_tier_{row.Tier}", $"rank_tier_{row.Tier}_n" }).Select(key => (key, "its tier of ranks")),
            .. Tutorials.Introduced.Select(contents => ("intro_" + contents.ToString().ToSnakeCase(), $"the introduction of {contents}")),
            .. from contents in Enum.GetNames<ContentsType>() where contents.EndsWith("ExpansionReady") select ($"content_{contents.ToSnakeCase()}_note", "what is to be built"),
            .. Rows(t.Rank, row => [Name(row.Name), Name(row.Frame), .. row.UnlockContents.Select(content => "content_" + content)]),
            .. Rows(t.Block, row => [Name(row.Name)]),
            .. Rows(t.Upgrade, row => [Name(row.Name)]),
            .. Rows(t.Weapon, row => [Name(row.Name), Desc(row.Name), row.IsDefault ? null : "sp1_" + row.Name]),
            .. Rows(t.Card, row => [Name(row.Name)]),
            .. Rows(t.DivineBeast, row => [Name(row.Name)]),
            .. Rows(t.Innovation, row => [Name(row.Name)]),
            .. Rows(t.GoldenCube, row => [Name(row.Name)]),
            .. Rows(t.ModeScience, row => [Name(row.Name)]),
            .. Rows(t.ModeDimension, row => [row.Id.ToString()]),
            .. Rows(t.Artifact, row => [Name(row.Name)]),
            .. Rows(t.EternityCube, row => [$"name_eternity_cube_{row.Id}"]),
            .. Rows(t.TruthUpgrade, row => [Name(row.Name), row.Word]),
            .. Rows(t.Exploration, row => [Name(row.Name)]),
            .. Rows(t.QuantumUpgrade, row => [Name(row.Name)]),
            .. Rows(t.DimensionalGear, row => [Name(row.Name)]),
            .. Rows(t.NetworkHub, row => [$"desc_{row.Type}_{row.ReferType}".ToLowerInvariant()]),
            .. Rows(t.AshUpgrade, row => [Name(row.Name)]),
            .. Rows(t.DropControl, row => [Name(row.Name)]),
            .. Rows(t.DimensionDiveSpecialMission, row => [$"name_dive_special_{row.Id}"]),
            .. Rows(t.Mission, row => ["desc_mission_" + row.Type.ToString().ToLowerInvariant()]),
            .. Rows(t.MainEvent, row => [Name(row.Id)]),
            .. Rows(t.SpecialBuff, row => [string.IsNullOrEmpty(row.Tag) ? $"special_buff_{row.Id}" : row.Tag]),
            .. Rows(t.Profile, row => [Name(row.Name), row.UnlockMessageKey, .. row.UnlockMessageArguments]),
            .. Rows(t.Product, row => [string.IsNullOrEmpty(row.NameTextKey) ? Name(row.ProductId) : row.NameTextKey, row.DescTextKey, row.BonusTextKey]),
            .. Rows(t.Gacha, row => [Name(string.IsNullOrEmpty(row.ReplacedName) ? "gacha_" + row.Id : row.ReplacedName), Name(row.AlertText)]),
            .. Rows(t.ForgeRecipe, row => [$"name_forge_{row.Id}"]),
            .. Rows(t.Item, row => [Name(row.Name), Desc(row.Name)]),
            .. Rows(t.ItemStat, row => [row.Id / 1000 == (int)DataIdType.Buff ? row.Tag : null]),
            .. Rows(t.SystemAssist, row => [Name("as_" + row.Type.ToString().ToLowerInvariant()), Desc("as_" + row.Type.ToString().ToLowerInvariant())]),
        ];
    }

    /// <summary>Lists name a bonus by the words of its plain description.</summary>
    private static string NameOf(BonusLine line) => "desc_up_" + line.Type.ToString().ToLowerInvariant();

    /// <summary>
    /// The switch binds before the plus, so the suffix is added to the whole name. Types other than
    /// Multiply and Divide give the same key as `NameOf`, a duplicate that `Missing` removes.
    /// </summary>
    private static string DescriptionOf(BonusLine line) => NameOf(line) + line.ValueType switch
    {
        MasterUpgradeValueType.Multiply => "_m",
        MasterUpgradeValueType.Divide => "_d",
        _ => "",
    };

    /// <summary>
    /// Either a numbered placeholder with a percent sign after it, or a span in &lt;&lt; &gt;&gt;
    /// with a plus sign before it. A plus before a bare placeholder is not covered.
    /// </summary>
    [GeneratedRegex(@"\{\d[^}]*\}%?|\+?<<.*?>>")]
    private static partial Regex Value();

    /// <summary>"剩餘{0}天{1}小時", "第{0}天": too short to be a sentence.</summary>
    [GeneratedRegex(@"^(剩餘|剩余|第)?(\{[^}]*\}\p{IsCJKUnifiedIdeographs}{1,2})+$")]
    private static partial Regex TimeOrOrder();

    /// <summary>
    /// An ideograph directly before or after a number, placeholder or marked span, also across a
    /// percent sign: "攻擊{0}" and "{0}%的" match, "攻擊 {0} 點" does not. Chinese punctuation is outside
    /// this block of characters and may touch a number.
    /// </summary>
    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}(\{|<<|\d)|(\}|>>|\d)%?\p{IsCJKUnifiedIdeographs}")]
    private static partial Regex Crowded();

    /// <summary>
    /// Stops after the digits, so "{0}" and "{0:N1}" count as the same place and languages may
    /// format a value differently.
    /// </summary>
    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Blank();
}
