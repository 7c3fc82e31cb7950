/*
 * Adds the artifacts, gears, truth tree and exploration area that tests of these features spend
 * on. Make calls AddAltar once, and single settings objects are replaced whole, so a column not
 * named here falls back to its default. The eternity cube refers to the artifacts by id, and the
 * exploration area works together with the dimension count in ExplorationSetting.
 */
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern.Tests.Data.User;

// Artifacts, the truth tree, and one area of four zones in two dimensions: each zone takes 10, and every price is 1.
internal static partial class PlayTables
{
    private static void AddAltar(MasterTables tables)
    {
        tables.Artifact.Add(new() { Id = 15001 });
        tables.Artifact.Add(new() { Id = 15002 });
        tables.DimensionalGear.Add(new() { Id = 21001 });
        // Tokens and prisms cost different amounts, 7 and 8 for a merge, so a balance shows which
        // of the two was charged.
        tables.ArtifactSetting = new() { DsRare = 5, DsMysticToken = 1, DsMysticPlusToken = 2, DsMysticPlusPrism = 3, MergeMysticToken = 7, MergeMysticPrism = 8 };
        tables.DimensionalGearSetting = new() { DsRare = 5, MergeMysticToken = 7, MergeMysticPrism = 8 };
        tables.MysticCubeSetting = new() { UnlockCost = [0, 20, 40] };
        tables.DimensionalSystemSetting = new() { UnlockCost = [0, 20, 40] };
        // Both artifact ids must be among those added above, and ArtifactCount must match the
        // number of artifact and grade pairs filled in.
        tables.EternityCube.Add(new() { Id = 1, ArtifactCount = 2, Artifact1 = 15001, Grade1 = Rare, Artifact2 = 15002, Grade2 = Epic });

        tables.TruthTree.Clear();
        tables.TruthTree.Add(new() { Id = 14101, Circle = 1, Number = 1 });
        // Gives ids 14201 to 14203, side by side at X 1 to 3 in one row of circle 2.
        for (var number = 1; number <= 3; number++)
            tables.TruthTree.Add(new() { Id = 14200 + number, Circle = 2, Number = number, X = number, Y = 1, Grade = MasterStandardGradeType.Epic });
        tables.TruthTreeSetting = new() { ResetPrice = 100, ResetPriceUp = 10 };
        tables.TruthUpgrade.Add(new() { Id = 23001, UnlockRank = 2, MaxLevel = 5, Cost = 10 });

        // A grid size of 2 makes 2 · 2 = 4 zones, so searching a dimension takes 4 · 10 = 40.
        tables.Exploration.Add(new()
        {
            Id = 1, UnlockRank = 2, UnlockCost = 1, GridSize = 2, MapCost = 1, MapGoldCost = 1, Search = 10, SearchDimensionUp = 1, SpeedUpgradeLevelMax = 5,
            SpeedUpgradeCost = 1, SpeedUpgradeCostUp = 1, SpeedUpgradeValue = 2, SpeedUpgradeMapLevelMax = 1, SpeedUpgradeMapCost = 1, SpeedUpgradeMapValue = 100,
            MultiUpgradeLevelMax = 1, MultiUpgradeCost = 1, CompressUpgradeLevelMax = 5, CompressUpgradeCost = 1, CompressUpgradeValue = 2, SimulationCost = 1,
            SimulationCoreCost = 1, CivilTarget = 1000, CivilTargetUp = 10, CivilScienceCost = 1, CivilScienceCostUp = 1, CivilScienceCostUpLevel = 1,
            CivilRuinShardCost = 1, CivilUpgradeCost = 1,
        });
        tables.ExplorationSetting = new() { DimensionCount = 2, SimulationUpgradeLevelMax = 1, CivilChargeSpeedUp = 2 };
    }
}
