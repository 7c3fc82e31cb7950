namespace HollowLantern;

/// <summary>What quantum points buy. Each upgrade opens at a quantum rank.</summary>
public sealed class QuantumUpgradeLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.QuantumPoint;

    public override IEnumerable<int> List(Game game) =>
        M.Data.QuantumUpgradeList.Where(static row => C.GetDataIdType(row.Id) == DataIdType.QuantumUpgrade).Select(static row => row.Id);

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetQuantumUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.GetQuantumUpgrade(id).MaxLevel;

    public override bool IsLocked(Game game, int id) => game.GameData.QuantumRank < M.Data.GetQuantumUpgrade(id).Rank;
    public override string LockedWords(Game game, int id) => Localization.SafeFormat("need_achieve_quantum_rank", M.Data.GetQuantumUpgrade(id).Rank);
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.QuantumUpgrade, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetQuantumUpgrade(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var row = M.Data.GetQuantumUpgrade(id);
        return () => Localization.GetDesc(row, level, includeNext);
    }

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.QuantumUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.QuantumUpgrade(id, count);
}
