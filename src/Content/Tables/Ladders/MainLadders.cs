/*
 * Lists the ladders of the main game: for a table, or for one row of it, the numbers that go with
 * each level. All gathers them from the loaded root, and the private methods build the ladders
 * that need several columns for a row. A null id marks a ladder for a whole table or setting,
 * while the others carry the id of their row. The list is filled at once, but the lambdas in the
 * columns only capture the root and the row, and read the tables when they are called.
 */
using HollowLantern;
using MasterData;
using QuenAsset;
using static Content.Tables.Ladders.Column;
using static Content.Tables.Ladders.Formula;

namespace Content.Tables.Ladders;

/// <summary>Fields, ranks, upgrades, weapons, the soul altar, and what players collect.</summary>
internal static class MainLadders
{
    /// <summary>
    /// Level 1 of Field is given a price of 1 without parsing, since the first field may go without
    /// one, and a field without a brick counts as a reward of 0. Default weapons are left out. So
    /// are mission stages whose StageMax is not above Stage: a row from 5 to 5, or with a negative
    /// StageMax, has no span of stages to list. The booster's cost comes from a formula that gives
    /// an int, hence its lower Most.
    /// </summary>
    public static IEnumerable<Ladder> All(M.Root t) =>
    [
        new("Field", null,
            Target("Price", t.FieldList.Count, level => level == 1 ? 1 : C.ParseLargeNumberWithCache(t.GetField(level).Price)),
            Value("Reward", t.FieldList.Count, level => M.TryGetBlockByField(level, out var block) ? C.ParseLargeNumberWithCache(block.Reward) : 0)),
        new("Rank", null,
            Target("Power", t.RankList.Count, level => C.ParseLargeNumberWithCache(t.GetRank(level).Power)),
            Value("GoldBonus", t.RankList.Count, level => C.ParseLargeNumberWithCache(t.GetRank(level).GoldBonus))),
        new("SoulAltar", null, Target("Cost", t.SoulAltarList.Count, level => C.ParseLargeNumberWithCache(t.GetSoulAltar(level).Cost))),
        new("Licence", null, Target("Gold", t.LicenceList.Count, C.GetLicenceScore)),
        .. t.UpgradeList.Select(Upgrade),
        .. t.WeaponList.Where(row => !row.IsDefault).Select(row => Weapon(t, row)),
        .. t.CardList.Select(row => new Ladder("Card", row.Id, Values(row.TypeListLength, t.CardLevelList.Count, (i, level) => row.GetValue(i, level)))),
        .. t.DivineBeastList.Select(row => DivineBeast(t, row)),
        new("BoosterSetting", null, Target("Cost", 100, Of<int>(Expression.BoosterUpgradeCost)) with { Most = int.MaxValue }, Value("Value", 100, Of<int>(Expression.BoosterValue))),
        new("ChellengeWallSetting", null, Value("Bonus", 100_000, Of<LargeNumber>(Expression.ChallengeWallBonus))),
        .. t.MissionStageList.Where(row => row.StageMax > row.Stage).Select(row => MissionStage(t, row)),
    ];

    /// <summary>A column for each stat that a row raises.</summary>
    internal static Column[] Values(int stats, int levels, Func<int, int, LargeNumber> at) =>
        [.. Enumerable.Range(0, stats).Select(i => Value(stats == 1 ? "Value" : $"Value {i + 1}", levels, level => at(i, level)))];

    /// <summary>
    /// Epic upgrades are told by their id and read their cost as an int, the others as a
    /// LargeNumber. A row with one stat gets a column "Value", one with three gets "Value 1" to
    /// "Value 3".
    /// </summary>
    private static Ladder Upgrade(MasterUpgrade row) => new("Upgrade", row.Id,
    [
        C.GetDataIdType(row.Id) == DataIdType.EpicUpgrade ? Count("Cost", row.MaxLevel, level => row.GetCostInt(level)) : Price("Cost", row.MaxLevel, level => row.GetCost(level)),
        .. Values(row.TypeListLength, row.MaxLevel, (i, level) => row.GetValue(i, level)),
    ]);

    /// <summary>
    /// The bounds come from the settings, so weapons share them. Enhance sets First to 1 and passes
    /// one more than EnhanceMaxDefault, 51 for a setting of 50: change the two together.
    /// </summary>
    private static Ladder Weapon(M.Root t, MasterWeapon row) => new("Weapon", row.Id,
        Price("Enhance", t.WeaponSetting.EnhanceMaxDefault + 1, level => row.GetEnhanceCost(level)) with { First = 1 },
        Price("SoulDmg", t.SoulMenuSetting.MaxLevel, level => row.GetSoulDmgUpgradeCost(level)),
        Price("SoulCost", t.SoulMenuSetting.MaxLevel, level => row.GetSoulCostUpgradeCost(level)),
        Price("SoulDmgEnhance", t.SoulMenuSetting.MultiplierLevelMax, level => row.GetSoulDmgEnhanceCost(level)),
        Price("SoulCostEnhance", t.SoulMenuSetting.MultiplierLevelMax, level => row.GetSoulCostEnhanceCost(level)));

    private static Ladder DivineBeast(M.Root t, MasterDivineBeast row)
    {
        // One count bounds all columns, as the prices look up the row of the level in this same
        // list.
        var levels = t.DivineBeastLevelList.Count;
        // A battle formula that returns anything but Success gives 0 for that level instead of
        // stopping the whole ladder.
        return new("DivineBeast", row.Id,
        [
            Target("Rune", levels, level => row.RunePrice(t.GetDivineBeastLevel(level))), Target("SpellBook", levels, level => row.SpellBookPrice(t.GetDivineBeastLevel(level))),
            Value("BattleHp", levels, level => Expression.DivineBeastBattleHp(row.Id, level, null, out var hp) == ResultCode.Success ? hp : 0),
            Value("BattleAtk", levels, level => Expression.DivineBeastBattleAtk(row.Id, level, null, out var atk) == ResultCode.Success ? atk : 0),
            .. Values(row.TypeListLength, levels, (i, level) => row.GetValue(i, level)),
        ]);
    }

    private static Ladder MissionStage(M.Root t, MasterMissionStage row)
    {
        var isLarge = t.GetMission(row.Id).Type.IsLargeNumberType();
        // Runs over the row's own stages, from Stage to StageMax, and not from level 1. Targets
        // are read as LargeNumber in either case; only the limit follows the mission's type.
        return new("MissionStage", row.Id, new Column("Target", true, row.Stage, row.StageMax, isLarge ? LargeNumber.MaxValue : long.MaxValue, stage => row.TargetLargeNumberValue(stage)));
    }
}
