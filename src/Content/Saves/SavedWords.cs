using MasterData;

namespace Content.Saves;

/// <summary>Holds today's ids, keys and members against the registers of all that saves may hold.</summary>
public static class SavedWords
{
    public static IEnumerable<string> Faults(MasterTables tables)
    {
        var ids = Register.Of(Register.Ids);
        return
        [
            .. Now(tables).SelectMany(now => Register.Of(now.Register).Faults(now.Words)),
            // Saves hold how many of these a player has reached.
            .. ids.OrderFaults(SavedIds.Rows(tables.Weapon.Where(row => !row.IsDefault), row => row.Name)),
            .. ids.OrderFaults(SavedIds.Rows(tables.Upgrade.Where(row => row.Tier > 0), row => row.Name)),
        ];
    }

    public static void AddNew(string root, MasterTables tables)
    {
        foreach (var (name, words) in Now(tables))
        {
            var count = Register.Of(name).Add(root, words);
            if (count > 0) Console.WriteLine($"{Register.FileOf(name)} has grown by {count}: commit it with this change.");
        }
    }

    private static (string Register, List<SavedWord> Words)[] Now(MasterTables tables) =>
        [(Register.Ids, SavedIds.Of(tables)), (Register.Keys, SavedKeys.Keys()), (Register.Members, SavedKeys.Members())];
}
