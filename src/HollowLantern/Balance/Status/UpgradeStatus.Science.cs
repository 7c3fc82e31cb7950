using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// The four science labs.
public sealed partial class UpgradeStatus
{
    private void AddSciencePointUpgrades(UserData.IReadOnlyGameData game)
    {
        var setting = M.Data.ScienceSetting;
        AddProduction(MasterUpgradeType.SciencePoint, setting.PointUpgrade, game.SciencePointProductionInnovationLabLevel, Innovation, "innovation_lab", "science_point");
        AddProduction(MasterUpgradeType.SciencePoint, setting.PointUpgradeDevilOrder, game.SciencePointProductionDevilOrderLevel, Innovation, "innovation_lab", "soul");
        AddProduction(MasterUpgradeType.SciencePoint, setting.PointUpgradeWarAI, game.SciencePointProductionWarAILevel, Innovation, "innovation_lab", "power");
        AddProduction(MasterUpgradeType.SciencePoint, setting.PointUpgradeGoldenCube, game.SciencePointProductionGoldenCubeLevel, Innovation, "innovation_lab", "gold");
    }

    /// <summary>An upgrade of a production, named after the place and what it is paid with.</summary>
    private void AddProduction(MasterUpgradeType type, double factor, int level, MasterElementType source, string place, string price)
    {
        if (level >= 1) AddBonus(type, Multiply, Growth.Factor(factor, level), source, 0, $"{Text(place)}: {Text(price)}");
    }

    /// <summary>Innovations of single bricks and weapons, and those of stats.</summary>
    private void AddInnovations(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, upgrade) in All(game.InnovationUpgrades))
        {
            switch (C.GetDataIdType(id))
            {
                case DataIdType.Block:
                    var gold = Expression.InnovationBrickUpgradeBonus(upgrade.Level, game.TotalInnovationBrickUpgradeCount);
                    AddFactor(_blockGoldBonus, id, gold, Innovation, Multiply, gold, $"{Text("innovation_lab")} ({DataName(id)})");
                    break;
                case DataIdType.Weapon:
                    var dmg = Expression.InnovationWeaponUpgradeBonus(upgrade.Level, game.TotalInnovationWeaponUpgradeCount);
                    AddFactor(_weaponDmgBonus, id, dmg, Innovation, Multiply, dmg, $"{Text("innovation_lab")} ({DataName(id)})");
                    break;
                case DataIdType.Innovation when M.Data.TryGetInnovation(id, out var row):
                    AddInnovation(game, row, upgrade.Level);
                    break;
            }
        }
    }

    private void AddInnovation(UserData.IReadOnlyGameData game, MasterInnovation row, int level)
    {
        var cube = GoldenCubeFactor(game, row.Id);
        for (var i = 0; i < row.TypeListLength; i++)
        {
            // What it grows with may be a stat that the line before has raised.
            var reference = level < 1 ? 1.0 : Math.Max(row.ReferMultiplier * game.GetUpgradeReferValue(row.ReferType, this), 1.0);
            var value = row.GetValue(level) * reference;
            if (cube > LargeNumber.Zero) value *= cube;
            AddBonus(row.TypeList(i), row.ValueType, value, Innovation, row.Sort * 10, $"{Text("innovation_lab")}: {Name(row.Name)}");
            if (cube > LargeNumber.Zero) Explain(row.TypeList(i), Multiply, cube, Innovation, row.Sort * 10 + 1, $"{Text("golden_cube")}: {Text("innovation")}");
        }
    }

    /// <summary>The order weakens bricks and divine beasts, and lends power to the rank that the player holds.</summary>
    private void AddDevilOrders(UserData.IReadOnlyGameData game)
    {
        foreach (var row in M.Data.DevilOrderList)
        {
            var id = row.Id;
            switch (C.GetDataIdType(id))
            {
                case DataIdType.None when id == game.Rank:
                    var power = Expression.DevilOrderRankUpgradeBonus(game.DevilOrderRank, C.DevilOrderRankUpgradeLevel(game, id));
                    AddBonus(MasterUpgradeType.Power, Multiply, power, DevilOrderUpgrade, 0, $"{Text("corruption")} ({C.GetRankNumberName(id, true)})");
                    break;
                case DataIdType.Block:
                    var brick = Expression.DevilOrderBrickUpgradeBonus(game.DevilOrderRank, C.DevilOrderBrickUpgradeLevel(game, id));
                    AddFactor(_blockHpBonus, id, brick, DevilOrderUpgrade, Divide, brick.Reciprocal(), $"{Text("decay")} ({DataName(id)})");
                    break;
                case DataIdType.DivineBeast:
                    var beast = Expression.DevilOrderDivineBeastUpgradeBonus(game.DevilOrderRank, C.DevilOrderDivineBeastUpgradeLevel(game, id));
                    AddFactor(_divineBeastHpBonus, id, beast, DevilOrderUpgrade, Divide, beast.Reciprocal(), $"{Text("curse")} ({DataName(id)})");
                    break;
            }
        }
    }

    private void AddWarAILearning(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, bonus) in All(game.WarAILearningBonus))
        {
            if (M.Data.TryGetWarAILearning(id, out var row)) AddBonus(row.UpgradeType, Percent, bonus, WarAIRank, row.Id, $"{Text("war_ai")}: {Text("self_learning")}");
        }
    }

    private void AddGoldenPowers(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, level) in All(game.GoldenCubeGoldenPowerLevel))
        {
            if (level < 1 || !M.Data.TryGetGoldenCubePower(id, out var row)) continue;
            var value = Expression.GoldenCubeGoldenPowerBonus(id, game.GoldenCubeRank, level);
            AddBonus(row.UpgradeType, row.ValueType, value, GoldenCubeRank, row.Id, $"{Text("golden_cube")}: {Text("golden_power")}");
        }
    }
}
