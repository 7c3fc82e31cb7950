/*
 * Turns rows and settings of the late tables into ladders, whose columns call the game's own
 * formulas. LadderList joins them to the main and science ladders and hands in M.Data, so the
 * tables have to be loaded first. Names, keys and ranges are read while the list is built, but a
 * price or value is worked out only when a column's At is called with a level. Rows become one
 * ladder each, while settings give one ladder without a key for the whole table.
 */
using HollowLantern;
using MasterData;
using QuenAsset;
using static Content.Tables.Ladders.Column;
using static Content.Tables.Ladders.Formula;

namespace Content.Tables.Ladders;

/// <summary>The truth garden, the secret area and the late dimensions.</summary>
internal static class LateLadders
{
    /// <summary>Levels that have no end, as far as anybody takes them.</summary>
    private const int Training = 50, TruthPathCell = 100, Production = 9999;

    /// <summary>
    /// Price and Count ask with the level one stands on, from 0 to one below the highest; Target
    /// and Value ask from 1 to the highest. So Training gives costs for 0 to 49 and speeds for 1 to
    /// 50. Count must stay below int.MaxValue, and costs that may pass it raise Most to
    /// long.MaxValue. A tachyon formula that does not succeed counts as 0. Slot columns are one
    /// shorter than the slots: with 5 slots they run from 0 to 3 and ask for the prices of 1 to 4.
    /// Destiny feeds the intensity of a rank, not the rank itself, to its row.
    /// </summary>
    public static IEnumerable<Ladder> All(M.Root t) =>
    [
        .. t.TruthUpgradeList.Select(row => new Ladder("TruthUpgrade", row.Id,
            [Count("Cost", row.MaxLevel, level => row.GetCost(level)), .. MainLadders.Values(row.ValueLength, row.MaxLevel, (i, level) => row.GetValue(i, level))])),
        .. t.MeditationList.Select(row => new Ladder("Meditation", row.Id, Count("Cost", t.MeditationSetting.SkillLevelMax, level => row.GetCost(level)))),
        .. t.TruthPathList.Select(row => new Ladder("TruthPath", row.Id, Count("Cost", TruthPathCell, level => row.GetCost(level)))),
        .. t.EnlightenList.Select(row => new Ladder("Enlighten", row.Level,
            Price("Soul", Training, level => row.GetSoulTrainingUpgradeCost(level)), Count("Mind", Training, level => row.GetMindTrainingUpgradeCost(level)) with { Most = long.MaxValue },
            Count("Truth", Training, level => row.GetTruthTrainingUpgradeCost(level)), Value("Speed", Training, Expression.EnlightenTrainingSpeed))),
        .. t.AscensionList.Select(row => new Ladder("Ascension", row.Level,
            Count("Mind", Training, level => row.GetMindTrainingUpgradeCost(level)) with { Most = long.MaxValue }, Count("Time", Training, level => row.GetTimeTrainingUpgradeCost(level)),
            Count("Truth", Training, level => row.GetTruthTrainingUpgradeCost(level)), Value("Speed", Training, Expression.AscensionTrainingSpeed))),

        new("TachyonSetting", null,
            Count("Cost", t.TachyonSetting.ForEachUpgradeLevel().Sum(), level => Expression.TachyonProductionUpgradeCost(level, out var cost) == ResultCode.Success ? cost : 0),
            Value("Bonus", t.TachyonSetting.ForEachUpgradeLevel().Sum(), level => Expression.TachyonProductionUpgradeBonus(level, out var bonus) == ResultCode.Success ? bonus : 0)),
        .. t.ExplorationList.Select(row => Exploration(t, row)),
        new("DimensionWarpSetting", null, Target("Cost", t.DimensionWarpSetting.MaxRank, Of((int rank, out LargeNumber cost) => Expression.DimensionWarpCost(rank, rank + 1, out cost)))),
        new("MysticCubeSetting", null, Count("Slots", M.MysticCubeSlotCount - 1, slots => Expression.MysticCubeSlotUnlockPrice(slots + 1))), // The first one is a gift.
        new("DimensionalSystemSetting", null, Count("Slots", M.DimensionalSystemSlotCount - 1, slots => Expression.DimensionalSystemSlotUnlockPrice(slots + 1))),

        new("OracleSetting", null,
            Target("DestinyRankExp", t.OracleSetting.MaxDestinyRank, Of<LargeNumber>(Expression.DestinyRankExp)),
            Value("Intensity", t.OracleSetting.MaxDestinyRank, Of<LargeNumber>(Expression.DestinyIntensity))),
        .. t.RevelationList.Select(row => Revelation(t, row)),
        .. t.DestinyList.Select(row => new Ladder("Destiny", row.Id, Value("Value", t.OracleSetting.MaxDestinyRank, rank => row.GetValue(Of<LargeNumber>(Expression.DestinyIntensity)(rank))))),

        new("NexusSetting", null,
            Target("RankExp", t.NexusSetting.MaxRank, Of<LargeNumber>(Expression.QuantumRankExp)),
            Price("Quantum", Production, Of<LargeNumber>(Expression.QuantumPointProductionQuantumUpgradeCost)),
            Price("Science", Production, Of<LargeNumber>(Expression.QuantumPointProductionScienceUpgradeCost))),
        .. t.QuantumUpgradeList.Select(row => new Ladder("QuantumUpgrade", row.Id,
            [Price("Cost", row.MaxLevel, level => row.GetCost(level)), .. MainLadders.Values(row.ValueUpLength, row.MaxLevel, (i, level) => row.GetValue(i, level))])),
        .. t.NetworkHubList.Select(row => new Ladder("NetworkHub", row.Id,
            Price("Cost", row.MaxLevel, level => row.GetCost(level)), Value("Value", row.MaxLevel, level => row.GetValue(level)))),
        new("RagnarokSetting", null, Target("DoomRankExp", t.RagnarokSetting.MaxDoomRank, Of<long>(Expression.DoomRankExp)) with { Most = long.MaxValue }),
        .. t.AshUpgradeList.Select(row => new Ladder("AshUpgrade", row.Id,
            Price("Cost", row.MaxLevel, level => row.GetCost(level)), Value("Bonus", row.MaxLevel, level => row.GetBonus(level)))),
        .. t.SpecialBuffList.Select(row => new Ladder("SpecialBuff", row.Id, Value("Value", t.BuffBoxSetting.LevelMax, level => row.GetValue(level)))),
        .. t.DropControlList.Select(row => new Ladder("DropControl", row.Id, Count("Cost", row.MaxLevel, _ => row.Cost), Value("Value", row.MaxLevel, level => row.GetValue(level)))),
    ];

    /// <summary>
    /// Speed, map speed and compression each have their own highest level, so the columns of this
    /// ladder differ in length. Search counts the cells of a square grid: a GridSize of 5 gives
    /// searches 0 to 24, all priced for the last dimension, whose index is DimensionCount - 1. Both
    /// civil columns run over the dimensions from 0.
    /// </summary>
    private static Ladder Exploration(M.Root t, MasterExploration row) => new("Exploration", row.Id,
        Price("SpeedCost", row.SpeedUpgradeLevelMax, level => row.GetSpeedUpgradeCost(level)), Value("Speed", row.SpeedUpgradeLevelMax, level => row.GetSpeedUpgradeValue(level)),
        Value("SpeedMap", row.SpeedUpgradeMapLevelMax, level => row.GetSpeedMapUpgradeValue(level)),
        Value("Compress", row.CompressUpgradeLevelMax, level => row.GetCompressUpgradeValue(level)),
        Price("Search", row.GridSize * row.GridSize, search => row.GetSearch(search, t.ExplorationSetting.DimensionCount - 1)),
        Count("CivilCost", t.ExplorationSetting.DimensionCount, level => row.GetCivilLevelUpgradeCost(level)),
        Price("CivilTarget", t.ExplorationSetting.DimensionCount, level => row.GetCivilChargeTarget(level)) with { Most = long.MaxValue });

    /// <summary>Destiny raises the highest level, once for every ten of its ranks.</summary>
    private static Ladder Revelation(M.Root t, MasterRevelation row)
    {
        // A negative Level means a single level, whatever destiny adds. Otherwise the division
        // drops the rest: a Level of 5 and a highest rank of 25 give 5 + 2 = 7 levels, with costs
        // at 0 to 6 and values at 1 to 7. The Max keeps one level where the sum is 0.
        var levels = row.Level < 0 ? 1 : Math.Max(row.Level + t.OracleSetting.MaxDestinyRank / 10, 1);
        var cost = Price("Cost", levels, level => row.GetCost(level));
        // Rows of circle 0 show only their cost, so GetValue is not asked of them and their ladder
        // ends one level sooner.
        return row.Circle == 0 ? new("Revelation", row.Id, cost) : new("Revelation", row.Id, cost, Value("Value", levels, level => row.GetValue(level)));
    }
}
