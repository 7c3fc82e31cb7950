namespace HollowLantern;

/// <summary>How strong a divine beast is in chaos.</summary>
public static partial class Expression
{
    public static ResultCode DivineBeastBattleHp(int id, int level, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        BattleStat(id, M.Data.GetDivineBeast(id).BattleHp, level, M.Data.GetDivineBeastLevel(level).BattleHp, MasterUpgradeType.BattleHp, upgradeStatus, out result);

    public static ResultCode DivineBeastBattleAtk(int id, int level, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        BattleStat(id, M.Data.GetDivineBeast(id).BattleAtk, level, M.Data.GetDivineBeastLevel(level).BattleAtk, MasterUpgradeType.BattleAtk, upgradeStatus, out result);

    private static ResultCode BattleStat(
        int id, string? stat, int level, double levelFactor, MasterUpgradeType bonus, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = C.ParseLargeNumberWithCache(stat);
        if (!M.Data.DivineBeastMap.ContainsKey(id)) return ResultCode.NotFoundDivineBeast;
        if (!M.Data.DivineBeastLevelMap.ContainsKey(level)) return ResultCode.DataError;
        result *= levelFactor;
        if (upgradeStatus is not null) result = result * Bonus(upgradeStatus, bonus) * upgradeStatus.GetDivineBeastBattleStatBonus(id);
        return ResultCode.Success;
    }
}
