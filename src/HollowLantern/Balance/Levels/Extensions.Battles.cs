/*
 * Turns master rows into the rune and spell book prices of a divine beast, and into the lower and
 * upper bounds of monster HP and attack. The stat methods pass a base stat and a percentage from
 * the battle setting to Percent, which does the arithmetic.
 */
namespace HollowLantern;

/// <summary>What it takes to catch a divine beast, and how strong monsters are.</summary>
public static partial class Extensions
{
    /// <summary>
    /// The level's figure is scaled by the beast's own. The product goes through LargeNumber to
    /// become a long.
    /// </summary>
    public static long RunePrice(this MasterDivineBeast beast, MasterDivineBeastLevel level) => new LargeNumber(level.Rune * beast.Rune).ToLong();
    public static long SpellBookPrice(this MasterDivineBeast beast, MasterDivineBeastLevel level) => new LargeNumber(level.SpellBook * beast.SpellBook).ToLong();

    /// <summary>
    /// Min and max start from the same stat and differ only in the percentage; that min is the
    /// smaller is up to the master data.
    /// </summary>
    public static LargeNumber GetChaosHpMin(this MasterBlockBattle row) => Percent(row.BattleHp, M.Data.BattleSetting.MonsterStatHpMin);
    public static LargeNumber GetChaosHpMax(this MasterBlockBattle row) => Percent(row.BattleHp, M.Data.BattleSetting.MonsterStatHpMax);
    public static LargeNumber GetChaosAtkMin(this MasterBlockBattle row) => Percent(row.BattleAtk, M.Data.BattleSetting.MonsterStatAtkMin);
    public static LargeNumber GetChaosAtkMax(this MasterBlockBattle row) => Percent(row.BattleAtk, M.Data.BattleSetting.MonsterStatAtkMax);
    /// <summary>
    /// Same percentages as for chaos, on the row's Lagrange stats.
    /// </summary>
    public static LargeNumber GetLagrangeHpMin(this MasterBlockBattle row) => Percent(row.LagrangeBattleHp, M.Data.BattleSetting.MonsterStatHpMin);
    public static LargeNumber GetLagrangeHpMax(this MasterBlockBattle row) => Percent(row.LagrangeBattleHp, M.Data.BattleSetting.MonsterStatHpMax);
    public static LargeNumber GetLagrangeAtkMin(this MasterBlockBattle row) => Percent(row.LagrangeBattleAtk, M.Data.BattleSetting.MonsterStatAtkMin);
    public static LargeNumber GetLagrangeAtkMax(this MasterBlockBattle row) => Percent(row.LagrangeBattleAtk, M.Data.BattleSetting.MonsterStatAtkMax);

    /// <summary>
    /// A stat written as "500" at 120 percent gives 500 × 120 × 0.01 = 600.
    /// </summary>
    private static LargeNumber Percent(string? stat, int percent) => C.ParseLargeNumberWithCache(stat) * percent * 0.01;

    /// <summary>Stages count from the lowest field that has them.</summary>
    public static int GetLagrangePointStage(this MasterBlockBattle row) => row.Field - M.LagrangePointStageFieldRange.Min + 1;
}
