using Content.Tables.Rules;
using MasterData;

namespace Content.Tables;

/// <summary>Everything that the tables must keep, subject by subject.</summary>
public static class TableCheck
{
    private static readonly Action<Checker, MasterTables>[] _subjects =
    [
        Amounts.Check, Battlefield.Check, Upgrades.Check, Economy.Check, Beginning.Check, Collections.Check, Science.Check, Artifacts.Check, Truth.Check, Trees.Check,
        SecretArea.Check, Summits.Check, Challenges.Check, Missions.Check, Shops.Check, Things.Check, Workshop.Check, Bonuses.Check, Texts.Check,
    ];

    /// <summary>All faults at once, each with its table, row and rule.</summary>
    public static IReadOnlyList<string> Run(MasterTables tables)
    {
        var check = new Checker();
        AllTables.Check(check, tables);
        var canLoad = check.Faults.Count == 0;
        foreach (var subject in _subjects) subject(check, tables);
        if (!canLoad) return check.Faults;

        // The game's own formulas have the last word.
        M.Load(tables.ToBytes());
        Climbing.Check(check);
        Beginning.CheckFirstWarp(check, tables);
        Reading.Check(check, tables);
        return check.Faults;
    }
}
