namespace HollowLantern;

/// <summary>What a mode's own science or dimension sells, for as long as the run lasts.</summary>
public abstract class ModeContentLadder : Ladder
{
    public override int LevelOf(Game game, int id, int line) => game.GameData.GetModeContentUpgradeData(id).Level;

    /// <summary>All of it can be bought from the first minute; a run is short.</summary>
    public override int NextIndex(Game game, IReadOnlyList<int> ids) => ids.Count - 1;
}

/// <summary>Currents of the deep, for dimension stones.</summary>
public sealed class ModeDimensionLadder : ModeContentLadder
{
    public override MasterElementType Money => MasterElementType.DStone;
    public override IEnumerable<int> List(Game game) => M.Data.ModeDimensionList.Select(static row => row.Id);
    public override int MaxLevelOf(Game game, int id) => M.Data.GetModeDimension(id).MaxLevel;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Bonus, Id = (int)M.Data.GetModeDimension(id).TypeList(0) };
    public override string NameKeyOf(int id, int line) => $"{id}";
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext) => () => Localization.GetDesc(M.Data.GetModeDimension(id), level, includeNext);

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.ModeContentDimensionUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.ModeContentDimensionUpgrade(id, count);
    public override bool IsAssistAvailable(Game game, double ratio) => game.IsModeContentDimensionUpgradeAssistAvailable(ratio);
    public override ResultCode UseAssist(Game game, double ratio, out int count) => game.ModeContentDimensionUpgradeAssist(ratio, out count);
}

/// <summary>Machines for a dive, for its science points.</summary>
public sealed class ModeScienceLadder : ModeContentLadder
{
    public override MasterElementType Money => MasterElementType.SciencePoint;
    public override IEnumerable<int> List(Game game) => M.Data.ModeScienceList.Select(static row => row.Id);
    public override int MaxLevelOf(Game game, int id) => M.Data.GetModeScience(id).MaxLevel;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Innovation, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetModeScience(id).Name);
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext) => () => Localization.GetDesc(M.Data.GetModeScience(id), level, includeNext);

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.ModeContentScienceUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.ModeContentScienceUpgrade(id, count);
    public override bool IsAssistAvailable(Game game, double ratio) => game.IsModeContentScienceUpgradeAssistAvailable(ratio);
    public override ResultCode UseAssist(Game game, double ratio, out int count) => game.ModeContentScienceUpgradeAssist(ratio, out count);
}
