namespace HollowLantern;

/// <summary>How strong a divine beast is in chaos, and what stands before it in a hunt.</summary>
public static partial class Expression
{
    /// <summary>The brick that all boards of beasts are made of.</summary>
    public const int BeastBrick = 2200;

    /// <summary>Side of the board behind which it hides. Half as many bricks as that fill a row.</summary>
    public static int DivineBeastBoardSize(MasterDivineBeast row) => M.Data.TryGetField(row.Field, out var field) ? field.BoardSize : 2;

    /// <summary>What each of these bricks takes when it is hunted for a level.</summary>
    public static LargeNumber DivineBeastBrickHp(MasterDivineBeast row, int level, UpgradeStatus status)
    {
        var hp = M.TryGetBlockByField(row.Field, out var block) ? C.ParseLargeNumberWithCache(block.Hp) * status.GetBlockHpBonus(block.Id) : LargeNumber.Zero;
        if (M.Data.TryGetBlock(BeastBrick, out var brick)) hp *= C.ParseLargeNumberWithCache(brick.Hp);
        if (M.Data.TryGetDivineBeastLevel(Math.Clamp(level, 1, M.DivineBeastLevelMax), out var next)) hp *= C.ParseLargeNumberWithCache(next.Hp).Pow(row.HpLevelPow);
        hp *= C.ParseLargeNumberWithCache(row.HpMultiplier) * status.Get(MasterUpgradeType.BlockHpDown, 1.0)
            * status.Get(MasterUpgradeType.DivineBeastHpDown, 1.0) * status.GetDivineBeastHpBonus(row.Id);
        return hp < LargeNumber.One ? LargeNumber.One : hp;
    }

    /// <summary>Percents that awakenings, the golden cube and others add to all that a beast gives.</summary>
    public static double DivineBeastAbilityBonus(MasterDivineBeast row, int ex, UserData.IReadOnlyGameData? gameData, UpgradeStatus status)
    {
        LargeNumber factor = ex >= 1 ? row.SafeGetExBonus(ex - 1) : 1.0;
        if (gameData?.GetGoldenCubeUpgradeData(row.Id).Level is >= 1 and var level && M.Data.TryGetGoldenCube(row.Id, out var cube))
            factor *= new LargeNumber(cube.Bonus).Pow(level);
        if (status.TargetEnhances.TryGetValue(row.Id, out var enhance)) factor *= enhance;
        return (factor - 1.0).ToDouble() * 100.0;
    }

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
