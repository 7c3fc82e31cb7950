using MasterData;
using static MasterData.MasterUpgradeType;

namespace Balance;

/// <summary>The secret area: seas to explore, and the lamp that burns ether to tachyons.</summary>
public static class SecretAreas
{
    private static readonly (string Name, MasterUpgradeType Type, int GridSize)[] _areas =
    [
        ("area_drowned_market", Gold, 3), ("area_paper_reef", AllWeaponDmg, 4), ("area_bell_lagoon", Power, 4), ("area_glass_caves", SciencePoint, 5),
        ("area_whale_road", PrestigeBonus, 5), ("area_mirror_sea", CriDmg, 6), ("area_moon_harbour", DStone, 6), ("area_edge_of_the_map", SuperCriDmg, 6),
    ];

    public static void Add(MasterTables tables)
    {
        tables.ExplorationSetting = new()
        {
            DimensionCount = 4, SimulationUpgradeBonus = 5, SimulationUpgradeLevelMax = 100, SimulationCoreUpgradeBonus = 1.5, CivilChargeSpeedUp = 1.3,
        };
        foreach (var area in _areas)
        {
            var id = tables.Exploration.Count + 1;
            tables.Exploration.Add(new()
            {
                Id = id, Name = area.Name, Type = area.Type, GridSize = area.GridSize, ValueType = MasterUpgradeValueType.Percent,
                Value = Strength.Percent(area.Type, 5 * id),
                UnlockRank = Tutorials.Rank(ContentsType.SecretArea) + 3 * (id - 1), UnlockCost = 300 * id * id, MapCost = (id + 1) / 2, MapGoldCost = (id + 1) / 2,
                Search = Whole(600, 2, id), SearchUp = Whole(120, 2, id), SearchDimensionUp = 4,
                SpeedUpgradeLevelMax = 100, SpeedUpgradeCost = Curve.Grow(10, 8, id - 1), SpeedUpgradeCostUp = 1.35, SpeedUpgradeValue = 1.12,
                SpeedUpgradeMapLevelMax = 20, SpeedUpgradeMapCost = 5 * id, SpeedUpgradeMapValue = 10, SpeedUpgradeMapValueUp = 2,
                MultiUpgradeLevelMax = 4, MultiUpgradeCost = 3 * id, CompressUpgradeLevelMax = 10, CompressUpgradeCost = 2 * id, CompressUpgradeValue = 1.25,
                SimulationCost = 5 * id, SimulationCoreCost = 5 * id,
                CivilTarget = Whole(3600, 3, id), CivilTargetUp = 6,
                CivilScienceCost = Curve.Grow(1e9, 1e4, id - 1), CivilScienceCostUp = 5, CivilScienceCostUpLevel = 1000,
                CivilRuinShardCost = 10 * id, CivilRuinShardCostUp = 5 * id, CivilRuinShardCostUpLevel = 20 * id,
                CivilUpgradeCost = 5 * id, CivilUpgradeCostUp = 10 * id, CivilLevelBonus = 3,
            });
        }

        tables.TachyonSetting = new()
        {
            ProducePerEther = 1, ProduceUnitMax = 1_000_000, BonusPerScienceRank = 1.02,
            UpgradeLevel = [100, 100, 200], UpgradeValue = [10, 25, 60], UpgradeCost = [20, 600, 2500], UpgradeCostUp = [5, 15, 40],
        };
    }

    private static long Whole(double first, double up, int id) => (long)Curve.Grow(first, up, id - 1).ToDouble();
}
