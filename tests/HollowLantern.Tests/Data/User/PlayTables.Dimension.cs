/*
 * Sets up the late stages of the game: dimension warp and techs, the wheel of life, the oracle,
 * the nexus and ragnarok. AddDimension is the last step of Make, so its settings objects win over
 * any assigned earlier, and tables it clears keep only the rows added here. Growth factors of 1
 * hold prices level, while a few factors above 1 let tests see a price or rank rise.
 */
using static MasterData.MasterNetworkHubReferType;

namespace HollowLantern.Tests.Data.User;

// Dimension n leads on for 10 · 2ⁿ⁻¹ stones. Everything else costs 10, and a rank takes 100.
internal static partial class PlayTables
{
    /// <summary>
    /// Id of the tech in circle 0. The tech in circle i has the id Centre + i, so tests can derive
    /// the others from it.
    /// </summary>
    public const int Centre = 16100;

    private static void AddDimension(MasterTables tables)
    {
        tables.DimensionWarpSetting = new() { MaxRank = 5, DStoneCost = 10, DStoneCostMultiply = 2 };
        tables.DimensionTechSetting = new() { ResetCost = 100, ResetCostByTech = 10, ExpansionTechCount = 2 };
        tables.DimensionTech.Clear();
        for (var i = 0; i <= 3; i++) tables.DimensionTech.Add(new() { Id = Centre + i, Circle = i, IsExpansion = i == 3 });
        // Acceleration runs from 0 to AccelMax, so both Accel lists need AccelMax + 1 = 3 entries.
        tables.WheelOfLifeSetting = new()
        {
            SoulPercent = 100, DStoneDivider = 100, DStonePowBase = 10, DStonePowValue = 1, DStoneResultDivider = 10, AccelMax = 2, AccelBonus = [0, 50, 100],
            AccelTimeSpeed = [0, 2, 4], MagicClockTimeHour = 1, MagicClockGoldTimeHour = 10,
        };

        tables.OracleSetting = new()
        {
            MagicClockTimeYear = 1, MagicClockGoldTimeYear = 10, Accel = [1, 3], MiracleCrystalConversion = 0.5, MaxDestinyRank = 30, DestinyRankExp = 100, DestinyRankExpUp = 2,
            RevelationCost = 10, RevelationCostUp = 1, RevelationCostUpCircle = 1,
            RevelationMiracleCrystalCost = 10, RevelationMiracleCrystalCostUp = 1, RevelationMiracleCrystalCostUpCircle = 1,
        };
        tables.Revelation.Clear();
        // The ids double as circles and cover the cases: level 0 for id 0, level 2 for ids 1 and
        // 2, -1 for id 3, and payment in miracle crystals for id 2 alone.
        for (var id = 0; id <= 3; id++)
            tables.Revelation.Add(new() { Id = id, Circle = id, Level = id switch { 0 => 0, 3 => -1, _ => 2 }, IsMiracleCrystalCost = id == 2, CostMultiplier = 1, Value = 1 });
        tables.Destiny.Clear();
        tables.Destiny.Add(new() { Id = 1, Cost = 10, Pow = 2 });

        // Replaces the object that AddItems assigned, so the point times have to be given again.
        tables.NexusSetting = new()
        {
            MaxRank = 5, RankExp = 100, RankExpUp = 1, PointTime = 10, PointTimeConstant = 1, PointUpgradeCost = 10, PointUpgradeCostUp = 2,
            PointUpgradeScienceCost = 10, PointUpgradeScienceCostUp = 2,
        };
        tables.QuantumUpgrade.Clear();
        for (var id = 1; id <= 2; id++) tables.QuantumUpgrade.Add(new() { Id = id, Rank = id, MaxLevel = 60, Cost = 10, CostUp = 1 });
        tables.NetworkHub.Clear();
        tables.NetworkHub.Add(new() { Id = 1, Type = MasterUpgradeType.Gold, ReferType = NetworkHubUpgrade, MaxLevel = 2, Cost = 10, CostUp = 1, Value = 1, ValueUp = 1 });

        // Doom ranks start from 10 and grow by 1.5, unlike the flat 100 of the nexus.
        tables.RagnarokSetting = new() { MaxDoomRank = 4, DoomRankExp = 10, DoomRankExpUp = 1.5, AshConversion = 2 };
        tables.AshUpgrade.Clear();
        tables.AshUpgrade.Add(new() { Id = 1, MaxLevel = 3, Cost = 10, CostUp = 1 });
    }
}
