namespace HollowLantern;

/// <summary>What the golden cube gilds: its effect grows by a factor with each level.</summary>
public abstract class GoldenCubeLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.Gold;

    protected abstract DataIdType Kind { get; }
    protected abstract string EffectKey { get; }

    public override IEnumerable<int> List(Game game) => M.Data.GoldenCubeList.Where(row => C.GetDataIdType(row.Id) == Kind).Select(static row => row.Id);
    public override int NextIndex(Game game, IReadOnlyList<int> ids) => LastFinished(game, ids) + 2;

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetGoldenCubeUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.GoldenCubeMap[id].MaxLevel;
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GoldenCubeMap[id].Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var step = M.Data.GoldenCubeMap[id].Bonus;
        return () => Localization.GetUpgradeDesc(EffectKey, Math.Pow(step, level), Math.Pow(step, level + 1), includeNext ? "next_level_value_multiply" : null, "golden_cube");
    }

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.GoldenCubeUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.GoldenCubeUpgrade(id, count);
}

/// <summary>Divine beasts with stronger abilities.</summary>
public sealed class GoldenBeastLadder : GoldenCubeLadder
{
    protected override DataIdType Kind => DataIdType.DivineBeast;
    protected override string EffectKey => "ability_bonus_m";

    public override bool IsLocked(Game game, int id) => M.Data.TryGetDivineBeast(id, out var beast) && game.GameData.AchievedField < beast.Field;
    public override bool IsOwned(Game game, int id) => UserData.Data.GetDivineBeastData(id).IsHave;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.DivineBeast, Id = id };
}

/// <summary>Machines with stronger effects.</summary>
public sealed class GoldenMachineLadder : GoldenCubeLadder
{
    protected override DataIdType Kind => DataIdType.Innovation;
    protected override string EffectKey => "effect_bonus_m";

    public override bool IsLocked(Game game, int id) => M.Data.TryGetInnovation(id, out var machine) && game.GameData.GetScienceRank(game.UpgradeStatus) < machine.Rank;

    public override string LockedWords(Game game, int id) =>
        M.Data.TryGetInnovation(id, out var machine) ? Localization.SafeFormat("need_achieve_science_rank", machine.Rank) : "";

    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Innovation, Id = id };
}
