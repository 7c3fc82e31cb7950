/*
 * Checks the rules that need no knowledge of a single table: rows exist, keys are unique, numbers
 * are finite, enum words are alive and picture names are not shared. Check walks each table and
 * hands its rows to Keys and Fields, which read them through reflection, then compares the names
 * of pictures across tables. Faults are collected in the checker, so one bad row does not hide the
 * next.
 */
using MasterData;

namespace Content.Tables.Rules;

/// <summary>What holds in every table.</summary>
public static class AllTables
{
    /// <summary>Words that nothing in the game answers to.</summary>
    private static readonly HashSet<Enum> _dead =
    [
        MasterMissionType.GetDFuel, MasterMissionType.GetSupplies, MasterMissionType.TEngineUpgrade, MasterMissionType.OvermindUpgrade,
        MasterMissionType.DimensionalAccelFuel, MasterMissionType.CharacterCount, MasterMissionType.DimensionalOverlap,
        MasterUpgradeType.DFuel, MasterUpgradeType.TCrystal, MasterUpgradeType.DropControl, MasterUpgradeType.TEngineModule, MasterUpgradeType.TEngineEnergy,
        MasterNetworkHubReferType.TCount, MasterNetworkHubReferType.DimensionOverlap,
    ];

    public static void Check(Checker check, MasterTables tables)
    {
        foreach (var table in tables.All)
        {
            if (table.Rows.Count == 0 && table.Name != nameof(MasterTables.MiningEvent)) check.Faults.Add($"{table.Name}: must have a row");
            if (table.Kind == TableKind.Keyed) Keys(check, table);
            for (var i = 0; i < table.Rows.Count; i++) Fields(check, table.Rows, i);
        }
        // Grouping gives one fault for each shared name, listing the rows that hold it; blank
        // names are left out, as they would all collide.
        foreach (var name in Pictures(tables).Where(picture => !string.IsNullOrEmpty(picture.Name)).GroupBy(picture => picture.Name).Where(name => name.Count() > 1))
        {
            // Cuts "Row" off the type's name, so an UpgradeRow is reported as Upgrade.
            var rows = string.Join(", ", name.Select(picture => $"{picture.Row.GetType().Name[..^3]} {picture.Row.Key}"));
            check.Faults.Add($"{rows}: must not share the name {name.Key}, as pictures are known by it alone");
        }
    }

    private static IEnumerable<(string? Name, IRow Row)> Pictures(MasterTables t)
    {
        // The first frames are those of the ranks.
        IRow[] rows =
        [
            .. t.Rank, .. t.Block, .. t.Upgrade, .. t.Weapon, .. t.Card, .. t.DivineBeast, .. t.Innovation, .. t.Artifact, .. t.DimensionalGear, .. t.QuantumUpgrade, .. t.Item,
            .. t.Profile.Where(row => row.Id is < 12000 or >= 12100),
        ];
        // Each type listed above must have a public field called Name, or the lookup throws. Ranks
        // count twice, by Name and by Frame.
        return rows.Select(row => ((string?)row.GetType().GetField("Name")!.GetValue(row), row)).Concat(t.Rank.Select(row => (row.Frame, (IRow)row)));
    }

    private static void Keys(Checker check, AuthoredTable table)
    {
        var seen = new HashSet<object>();
        for (var i = 0; i < table.Rows.Count; i++)
        {
            // Add returns false for a key already seen, so the first holder passes and later ones
            // are faulted. Blank keys never reach the set.
            if (table.Rows[i].Key is not { } key || key is "") check.Fault(table.Rows, i, "must have a key");
            else if (!seen.Add(key)) check.Fault(table.Rows, i, "must have a key of its own");
        }
    }

    private static void Fields(Checker check, IReadOnlyList<IRow> rows, int i)
    {
        foreach (var field in rows[i].GetType().GetFields())
        {
            // Lists are checked item by item and other values as a list of one, so a NaN inside a
            // list is found too.
            foreach (var value in field.GetValue(rows[i]) is System.Collections.IList list ? list.Cast<object?>() : [field.GetValue(rows[i])])
            {
                if (value is double.NaN or double.PositiveInfinity or double.NegativeInfinity) check.Fault(rows, i, $"must have a finite {field.Name}");
                if (value is Enum word && (_dead.Contains(word) || !Enum.IsDefined(word.GetType(), word)))
                {
                    check.Fault(rows, i, $"has {word} as {field.Name}, which nothing in the game answers to");
                }
            }
        }
    }
}
