using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>
/// The player's round through the truth garden. He learns skills, lets the ether last through the day, trains
/// and rises, and walks a good way as often as he may.
/// </summary>
internal sealed class Gardener(MainGame game, Chronicle chronicle)
{
    /// <summary>Beasts, forge and shop bring these, as long as nobody here goes there for them. A day's worth.</summary>
    private const int Blessings = 6, Clocks = 3, ExStars = 3;

    private const int MinutesOfDay = 1440;

    /// <summary>So far a player looks ahead on the board.</summary>
    private const int Patience = 4_000;

    private DateTime _given;

    private UserData.GameData Data => (UserData.GameData)game.GameData;
    private static UserData Account => UserData.Data;

    public void Visit(double clock)
    {
        if (!Account.IsUnlockedContents(ContentsType.ArtSociety)) return;
        foreach (var skill in M.Data.MeditationList)
            if (Data.GetMeditationUpgradeData(skill.Id).Level == 0 || Account.Rune > 3 * skill.GetCost(Data.GetMeditationUpgradeData(skill.Id).Level))
                Data.MeditationUpgrade(Account, skill.Id, game.UpgradeStatus);
        // What is left for a run if there is one each hour until the same time tomorrow.
        Data.ModifyMeditationCost((int)Math.Clamp(Data.Ether / 24, 1, 1_000) - Data.MeditationCostNext);
        if (!Data.IsMeditationAuto) Data.SetMeditationAuto(true);
        Data.ProcessMeditation(game.UpgradeStatus);
        if (Account.IsUnlockedContents(ContentsType.SecretArea)) BurnEther();
        if (Data.MeditationTimestamp.IsValid) chronicle.Tell(clock, "a meditation");
        Climb(clock);
    }

    /// <summary>The lamp of tachyons gets what a day of meditations leaves over.</summary>
    private void BurnEther()
    {
        while (Expression.TachyonProductionUpgradeCost(Data.TachyonProductionLevel, out var price) == Success && Account.Rune > 3 * price && Data.TachyonProductionUpgrade(Account) == Success) { }
        Data.SetTachyonProductionEther((Data.Ether - 24 * Data.MeditationCostNext) / MinutesOfDay);
    }

    private void Climb(double clock)
    {
        if (!Account.IsUnlockedContents(ContentsType.TruthGardenExpansion)) return;
        if (C.DateTimeNow.Date != _given)
        {
            _given = C.DateTimeNow.Date;
            Account.ModifyBlessing(Blessings);
            Account.ModifyMagicClock(false, Clocks);
            Account.ModifyExStar(ExStars);
        }
        foreach (var cell in M.Data.TruthPathList)
            if (Account.Rune > 3 * cell.GetCost(Data.GetTruthPathUpgradeData(cell.Id).Level)) Data.TruthPathUpgrade(Account, cell.Id, game.UpgradeStatus);
        while (Data.EnlightenSoulTrainingUpgrade() == Success) { }
        Data.EnlightenMindTrainingUpgrade();
        Data.EnlightenTruthTrainingUpgrade(Account);
        Data.AscensionMindTrainingUpgrade();
        Data.AscensionTimeTrainingUpgrade(Account);
        Data.AscensionTruthTrainingUpgrade(Account);
        if (game.EnlightenLevelUp() == Success) chronicle.Tell(clock, "enlightenment", Data.EnlightenLevel, every: 1);
        if (game.AscensionLevelUp() == Success) chronicle.Tell(clock, "ascension", Data.AscensionLevel, every: 1);
        while (Data.CreateTruthPathGrid(game.UpgradeStatus) == Success)
        {
            Data.PlayTruthPath(0);
            foreach (var index in LongestWay(Data.TruthPathPlayData)) game.MoveTruthPath(index, out _);
            Data.ClearTruthPathPlayData();
            chronicle.Tell(clock, "walks in a day:", Data.TruthPathGridCompletedCount, every: 1);
        }
        Thrift.Spend(() => Data.TruthStone, 1, M.Data.TruthUpgradeList.Select(static row => row.Id), id => Data.TruthUpgrade(id, game.UpgradeStatus, 1));
    }

    /// <summary>The best of many ways without red cells, or over them if there is none.</summary>
    private static List<int> LongestWay(UserData.TruthPathPlayData play)
    {
        var (side, best, way, tries) = (M.Data.TruthPathSetting.GridSize, new List<int>(), new List<int>(), 0);
        foreach (var takesRed in (bool[])[false, true])
        {
            tries = 0;
            if (best.Count == 0) Go(play.Start, takesRed);
        }
        return best;

        void Go(int at, bool takesRed)
        {
            if (at == play.End)
            {
                if (way.Count > best.Count) best = [.. way];
                return;
            }
            if (tries++ > Patience) return;
            foreach (var next in (int[])[at - side, at + side, at % side > 0 ? at - 1 : -1, at % side < side - 1 ? at + 1 : -1])
            {
                if (next < 0 || next >= play.Cells!.Length || next == play.Start || way.Contains(next) || !takesRed && play.Cells[next] < 0) continue;
                way.Add(next);
                Go(next, takesRed);
                way.RemoveAt(way.Count - 1);
            }
        }
    }
}
