/*
 * Puts the rules for forge levels, recipes and their sources, items with their stats by grade, and
 * the system assists to a Checker. Check goes straight through and returns nothing: what breaks a
 * rule stays in the Checker, which TableCheck shares among its subjects and reads at the end.
 * Several rules look from one table into another, so the tables must be filled before it runs.
 */
using MasterData;
using static MasterData.MasterElementType;

namespace Content.Tables.Rules;

/// <summary>The forge, items and the system manager.</summary>
public static class Workshop
{
    /// <summary>
    /// A source of a recipe may only be of these kinds, so a new kind of material must be added
    /// here before a recipe can ask for it.
    /// </summary>
    private static readonly HashSet<MasterElementType> _materials =
        [BoosterPoint, Rune, Blessing, ExStar, MagicClock, Map, RuinShard, RuinStone, DShard, DStar, SpellBook, CardTicket, Ether, PrismCrystal, PrismStone];

    public static void Check(Checker check, MasterTables t)
    {
        check.Ladder(t.Forge);
        check.Each(t.Forge, row =>
        [
            row.SlotCount >= 1, row.LuckyChance is >= 0 and <= 100, row.MagicClock >= 1, row.LevelUpForge >= 1, row.LevelUpGem >= 1,
        ]);
        // A row is compared with those that stand before it in the list, not just with its
        // neighbour. Slots 1, 2, 2 pass; in 1, 3, 2 the last row fails, as 3 is more than 2. The
        // first row has none before it and passes.
        check.Must(t.Forge, "have no fewer slots than the level before", row =>
            t.Forge.TakeWhile(before => before != row).All(before => before.SlotCount <= row.SlotCount));
        check.One(t.ForgeSetting, s => [s.MagicClockTime >= 1, s.MagicClockAvailableTimeMin > 0]);
        check.Names(t.ForgeRecipe, row => row.UnlockLevel, t.Forge);
        check.Each(t.ForgeRecipe, row => [row.UnlockLevel >= 1, row.ItemCount >= 1, row.Time >= 1]);
        // A recipe and its sources share one Id. This line asks from the recipe's side, the next
        // from the source's.
        check.Must(t.ForgeRecipe, "have a ForgeRecipeSource", row => t.ForgeRecipeSource.Exists(source => source.Id == row.Id));
        check.Names(t.ForgeRecipeSource, row => row.Id, t.ForgeRecipe);
        check.Unique(t.ForgeRecipeSource, row => (row.Id, row.ItemType, row.ItemId));
        // The five kinds named in the last rule must tell a game mode as well; a Rune, say, passes
        // with None.
        check.Each(t.ForgeRecipeSource, row =>
        [
            _materials.Contains(row.ItemType), row.ItemCount >= 1,
            row.ItemType is not (SpellBook or CardTicket or Ether or PrismCrystal or PrismStone) || row.ItemGameMode != MasterGameModeType.None,
        ]);

        // The mileage shop offers any item at any of these grades.
        MasterStandardGradeType[] offered = [MasterStandardGradeType.Rare, MasterStandardGradeType.Heroic, MasterStandardGradeType.Epic, MasterStandardGradeType.Legendary];
        check.Kinds(t.Item, DataIdType.ConsumableItem);
        check.Each(t.Item, row => [row.Name is not null]);
        check.Must(t.Item, "have an ItemStat of each grade from Rare to Legendary", row =>
            offered.All(grade => t.ItemStat.Exists(stat => stat.Id == row.Id && stat.Grade == grade)));
        check.Kinds(t.ItemStat, DataIdType.ConsumableItem, DataIdType.Buff);
        check.Unique(t.ItemStat, row => (row.Id, row.Grade));
        // Buffs may have stats too but are no items, so they are left out before the lookup. Whole
        // division gives the kind of an id: 7001 / 1000 is 7.
        check.Names(t.ItemStat.FindAll(row => row.Id / 1000 == (int)DataIdType.ConsumableItem), row => row.Id, t.Item);
        check.Each(t.ItemStat, row => [row.Duration >= 1]);
        check.Whole("Item", [MasterUpgradeType.FastMining, MasterUpgradeType.FastSciencePoint, MasterUpgradeType.FastEther], t.Item.Select(row => row.Type), "each as the Type of an item");

        check.Each(t.SystemAssist, row => [row.Id == (int)row.Type, row.UnlockRank >= 1]);
        // Skip(1) leaves out the member with the lowest number, so that one needs no row.
        check.Whole("SystemAssist", Enum.GetValues<MasterSystemAssistType>().Skip(1), t.SystemAssist.Select(row => row.Type), "all switches that there are");
    }
}
