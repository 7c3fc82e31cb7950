/*
 * Prices upgrades in the science labs and gives the value of an innovation. The costs go through
 * Growth, either as a plain geometric row or, where the table has a CostUpPow, as a bent one that
 * steepens.
 */
namespace HollowLantern;

/// <summary>What a level in the science labs costs and gives.</summary>
public static partial class Extensions
{
    /// <summary>The same for all innovations.</summary>
    public static LargeNumber GetValue(this MasterInnovation _, int level) => new LargeNumber(M.Data.InnovationSetting.ValueUp).Pow(level);

    public static LargeNumber GetInnovationUpgradeCost(this MasterInnovation row, int level) => Growth.From(row.Cost, row.CostUp, level);
    /// <summary>
    /// The bend raises the whole growth factor to a power: with growth 2 and bend 2, level 2 costs
    /// (2^2)^(2^2) = 256 times the base, where a plain row would cost 4 times.
    /// </summary>
    public static LargeNumber GetDevilOrderUpgradeCost(this MasterDevilOrder row, int level) => Growth.Bent(row.Cost, row.CostUp, row.CostUpPow, level);
    public static LargeNumber GetWarAITargetUpgradeCost(this MasterWarAILearning row, int level) => Growth.Bent(row.Cost, row.CostUp, row.CostUpPow, level);
    public static LargeNumber GetWarAIUpgradeCost(this MasterWarAI row, int level) => Growth.From(row.Cost, row.CostUp, level);
    public static LargeNumber GetGoldenCubeUpgradeCost(this MasterGoldenCube row, int level) => Growth.From(row.Cost, row.CostUp, level);

    public static LargeNumber GetGoldenCubeGoldenPowerUpgradeCost(this MasterGoldenCubePower row, int level) =>
        Growth.Bent(row.Cost, row.CostUp, row.CostUpPow, level);
}
