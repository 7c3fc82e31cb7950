namespace HollowLantern;

/// <summary>The altar is lit level by level, from the bottom up.</summary>
public sealed class SoulAltarLadder : Ladder
{
    /// <summary>The war AI and others know the levels by their number and this.</summary>
    private const int TargetIds = 1000;

    public override MasterElementType Money => MasterElementType.Soul;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.SoulAltar;
    public override bool IsFollowed => true;

    public override IEnumerable<int> List(Game game) => M.Data.SoulAltarList.Select(static row => row.Level);
    public override int NextIndex(Game game, IReadOnlyList<int> ids) => Math.Min(game.GameData.SoulAltarLevel, ids.Count - 1);

    public override int LevelOf(Game game, int id, int line) => game.GameData.SoulAltarLevel >= id ? 1 : 0;
    public override int MaxLevelOf(Game game, int id) => 1;
    public override bool IsLocked(Game game, int id) => id > game.GameData.SoulAltarLevel + 1;

    public override string NameKeyOf(int id, int line) => "soul_altar";
    public override string ValueOf(Game game, int id, int line, int level) => $"{id}";

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var (row, bonus) = (M.Data.GetSoulAltar(id), BonusOn(game, id + TargetIds));
        return () => Localization.GetDesc(row, bonus);
    }

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        (cost, levels) = (C.ParseLargeNumberWithCache(M.Data.GetSoulAltar(id).Cost), 1 - level);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.ActivateSoulAltar(id);
    public override bool IsAssistAvailable(Game game, double ratio) => game.IsSoulAltarAssistAvailable();
    public override ResultCode UseAssist(Game game, double ratio, out int count) => game.SoulAltarAssist(out count);
}
