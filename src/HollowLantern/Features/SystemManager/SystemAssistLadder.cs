namespace HollowLantern;

/// <summary>The assists. Each has a switch in place of a price.</summary>
public sealed class SystemAssistLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.None;
    public override IEnumerable<int> List(Game game) => M.Data.SystemAssistList.Select(static row => row.Id);

    public override int LevelOf(Game game, int id, int line) => UserData.Data.IsSystemAssistEnabled(TypeOf(id)) ? 1 : 0;
    public override int MaxLevelOf(Game game, int id) => 2; // It can be switched again and again.

    /// <summary>The ranks are those of the main game.</summary>
    public override bool IsLocked(Game game, int id) => UserData.Data.MainGame.AchievedRank < M.Data.GetSystemAssist(id).UnlockRank;

    public override string LockedWords(Game game, int id) =>
        Localization.SafeFormat("need_achieve_rank", C.GetRankNumberNameWithoutPostfix(M.Data.GetSystemAssist(id).UnlockRank));

    /// <summary>Remembered under the row's own id.</summary>
    public override bool IsNew(Game game, int id) => !IsLocked(game, id) && UserData.Data.GetNumberStateValue(id) == 0;

    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.SystemAssist, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(WordOf(id));
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext) => () => Localization.Get(Localization.GetDescKey(WordOf(id)));

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        (cost, levels) = (LargeNumber.Zero, 1);

    public override ResultCode Buy(Game game, int id, int line, int count)
    {
        if (IsNew(game, id)) UserData.Data.SetNumberState(id, 1);
        return UserData.Data.SetSystemAssist(TypeOf(id), !UserData.Data.IsSystemAssistEnabled(TypeOf(id)));
    }

    private static MasterSystemAssistType TypeOf(int id) => M.Data.GetSystemAssist(id).Type;
    private static string WordOf(int id) => "as_" + TypeOf(id).ToString().ToLowerInvariant();
}
