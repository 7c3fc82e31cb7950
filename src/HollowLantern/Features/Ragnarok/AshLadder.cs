namespace HollowLantern;

/// <summary>What ash hardens: each level raises what a thing elsewhere gives.</summary>
public abstract class AshLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.Ash;

    protected abstract DataIdType Kind { get; }

    public override IEnumerable<int> List(Game game) => M.Data.AshUpgradeList.Where(row => C.GetDataIdType(row.Id) == Kind).Select(static row => row.Id);

    /// <summary>There is nothing closed on the way: down leads to the last row.</summary>
    public override int NextIndex(Game game, IReadOnlyList<int> ids) => ids.Count - 1;

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetAshUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.GetAshUpgrade(id).MaxLevel;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Artifact, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetAshUpgrade(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var row = M.Data.GetAshUpgrade(id);
        var (now, next) = ("+" + row.GetBonus(level).Display(), "+" + row.GetBonus(level + 1).Display());
        return () => Localization.GetUpgradeDesc("bonus_percent", now, next, includeNext ? "next_level_value_percent" : null, "ash");
    }

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.AshUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.AshUpgrade(id, count);
}

/// <summary>The systems that gears drive.</summary>
public sealed class AshSystemLadder : AshLadder
{
    protected override DataIdType Kind => DataIdType.DimensionalGear;
}

/// <summary>The cubes that artifacts lie in.</summary>
public sealed class AshCubeLadder : AshLadder
{
    protected override DataIdType Kind => DataIdType.Artifact;
}
