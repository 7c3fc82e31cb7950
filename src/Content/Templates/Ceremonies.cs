using HollowLantern;
using MasterData;

namespace Content.Templates;

/// <summary>What the tables lead to: the plays of the reward popup for draws, and the cards of products.</summary>
public static class Ceremonies
{
    /// <summary>A gacha that has no ceremony must say so, or each of its draws asks in vain for one of its name.</summary>
    /// <param name="isWritten">Whether there is a template for a path.</param>
    public static IEnumerable<string> Faults(MasterTables tables, Predicate<string> isWritten) =>
        from row in tables.Gacha
        where !row.NoAnimation && !UIReward.IsShownByGrade(row.Id) && !isWritten("UI/Reward/gacha_" + row.Id)
        select $"Gacha {row.Id}: there is no template \"UI/Reward/gacha_{row.Id}\". Write it, or set NoAnimation.";

    /// <summary>A product without a card would be missing in its shop, and nobody would notice.</summary>
    public static IEnumerable<string> MissingCards(MasterTables tables, Predicate<string> isWritten) =>
        from row in tables.Product
        let card = string.IsNullOrEmpty(row.Prefab) ? row.ProductId : row.Prefab
        where !isWritten("Product/" + card)
        select $"Product {row.ProductId}: there is no template \"Product/{card}\".";
}
