namespace HollowLantern;

/// <summary>The factors that the science labs give.</summary>
public static partial class Expression
{
    /// <summary>Levels of a weapon's own innovation, which those of all weapons strengthen.</summary>
    public static LargeNumber InnovationWeaponUpgradeBonus(int level, int categoryTotalLevel) =>
        InnovationBonus(level, categoryTotalLevel, M.Data.InnovationSetting.WeaponUpgradeBonus);

    /// <summary>The same for bricks.</summary>
    public static LargeNumber InnovationBrickUpgradeBonus(int level, int categoryTotalLevel) =>
        InnovationBonus(level, categoryTotalLevel, M.Data.InnovationSetting.BrickUpgradeBonus);

    private static LargeNumber InnovationBonus(int level, int categoryTotalLevel, double categoryBonus)
    {
        var percent = new LargeNumber(M.Data.InnovationSetting.UpgradeBonus) * level;
        if (categoryTotalLevel > 0) percent *= categoryBonus * categoryTotalLevel * 0.01 + 1.0;
        return percent.ToMultiplier();
    }

    public static LargeNumber DevilOrderRankBonus(int rank) => RankBonus(M.Data.DevilOrderSetting.RankBonus, rank);
    public static LargeNumber WarAIRankBonus(int rank) => RankBonus(M.Data.WarAISetting.RankBonus, rank);
    public static LargeNumber GoldenCubeRankBonus(int rank) => RankBonus(M.Data.GoldenCubeSetting.RankBonus, rank);

    private static LargeNumber RankBonus(double bonus, int rank) => Growth.Factor(bonus, Math.Max(rank, 0));

    public static LargeNumber DevilOrderRankUpgradeBonus(int rank, int level) =>
        DevilOrderRankBonus(rank) * Growth.Factor(M.Data.DevilOrderSetting.RankUpgradeValue, level);

    /// <summary>On the hit points of bricks: one or below.</summary>
    public static LargeNumber DevilOrderBrickUpgradeBonus(int rank, int level) =>
        (DevilOrderRankBonus(rank) * Growth.Factor(M.Data.DevilOrderSetting.BrickUpgradeValue, level)).Reciprocal();

    /// <summary>On the hit points of divine beasts: one or below.</summary>
    public static LargeNumber DevilOrderDivineBeastUpgradeBonus(int rank, int level) =>
        (DevilOrderRankBonus(rank) * Growth.Factor(M.Data.DevilOrderSetting.DivineBeastUpgradeValue, level)).Reciprocal();

    /// <summary>Zero as long as the power has no level.</summary>
    public static LargeNumber GoldenCubeGoldenPowerBonus(int id, int rank, int level) => level > 0 && M.Data.TryGetGoldenCubePower(id, out var row)
        ? Growth.Factor(row.Pow, level) * (GoldenCubeRankBonus(rank) * row.Multiplier)
        : LargeNumber.Zero;
}
