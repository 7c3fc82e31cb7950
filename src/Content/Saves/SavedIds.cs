/*
 * Turns rows of the master tables into the words that the register of ids is compared with. Of
 * chooses the tables and what tells the meaning of their rows, Rows makes the words, and ListOf
 * names their list. Choosing another meaning for a table makes its registered rows look as if they
 * had turned into something else.
 */
using MasterData;

namespace Content.Saves;

/// <summary>All ids by which saves know rows.</summary>
public static class SavedIds
{
    /// <summary>
    /// A table that is missing here is neither checked nor registered. Shop rows are known by two
    /// ids: ShopId 2 with PlacementId 5 is saved as "2 5".
    /// </summary>
    public static List<SavedWord> Of(MasterTables t) =>
    [
        .. Rows(t.Rank, row => row.Name), .. Rows(t.Field, row => row.Block), .. Rows(t.Block, row => row.Name), .. Rows(t.Weapon, row => row.Name),
        .. Rows(t.Upgrade, row => row.Name), .. Rows(t.Card, row => row.Name), .. Rows(t.DivineBeast, row => row.Name), .. Rows(t.Item, row => row.Name),
        .. Rows(t.ForgeRecipe, row => $"{row.ItemType} {row.ItemId} {row.ItemGrade}"), .. Rows(t.Profile, row => row.Name),
        // Those without a name belong to a brick or a weapon, and have its id.
        .. Rows(t.Innovation.FindAll(row => row.Name is not null), row => row.Name),
        .. Rows(t.WarAILearning, row => row.UpgradeType), .. Rows(t.GoldenCubePower, row => row.UpgradeType), .. Rows(t.Artifact, row => row.Name),
        .. Rows(t.DimensionalGear, row => row.Name), .. Rows(t.TruthUpgrade, row => row.Name), .. Rows(t.Meditation, row => row.Type),
        .. Rows(t.TruthPath, row => row.Type), .. Rows(t.Exploration, row => row.Name), .. Rows(t.Destiny, row => row.Type),
        .. Rows(t.QuantumUpgrade, row => row.Name), .. Rows(t.NetworkHub, row => row.Type), .. Rows(t.ModeDimension, row => row.TypeList[0]),
        .. Rows(t.DimensionDiveSpecialMission, row => $"{row.GoalType}: {string.Join(", ", row.ConstraintTypes)}"),
        .. Rows(t.Mission, row => $"{row.GroupId} {row.Type}"), .. Rows(t.Tutorial, row => row.Prefab ?? row.UnlockContents[0]),
        .. Rows(t.MainEvent, row => row.EventId), .. Rows(t.SpecialBuff, row => row.Type), .. Rows(t.Membership, row => row.Id), .. Rows(t.Gacha, row => row.Id),
        .. Rows(t.Product, row => row.ProductId),
        .. t.Shop.Where(row => row.Stage == 0).Select(row => new SavedWord(ListOf<ShopRow>(), $"{row.ShopId} {row.PlacementId}", $"{row.ProductId}")),
    ];

    /// <summary>
    /// Keeps the order of the rows, on which the order check in SavedWords rests. That check
    /// compares whole words, so it must pass the same name as Of does. A null name becomes an empty
    /// meaning.
    /// </summary>
    public static IEnumerable<SavedWord> Rows<T>(IEnumerable<T> rows, Func<T, object?> name) where T : IRow =>
        rows.Select(row => new SavedWord(ListOf<T>(), $"{row.Key}", $"{name(row)}"));

    /// <summary>
    /// Cuts the last three letters unchecked, so ShopRow gives "Shop". Renaming a row type
    /// therefore parts its rows from their registered lines.
    /// </summary>
    public static string ListOf<T>() => typeof(T).Name[..^"Row".Length];
}
