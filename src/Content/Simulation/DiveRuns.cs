/*
 * Measures how far challenge dives take players, and checks that against the real game. Play
 * reckons the dives in the order of the players and hands the records of one to the next, while
 * Prove dives twice from the same save, first reckoned and then real. Both leave out players who
 * haven't unlocked the dive. The outcome is read from the static UserData.Data, so Levels must be
 * called while that player's account is loaded.
 */
using System.Globalization;
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;

namespace Content.Simulation;

/// <summary>Dives of players, one of each rank: each takes over the records of the one before him. Every few ranks one of them also tries all trials.</summary>
public static class DiveRuns
{
    private const int TrialsEvery = 3;

    private static readonly DimensionalDiveTargetType[] _kinds =
    [
        DimensionalDiveTargetType.Dmg, DimensionalDiveTargetType.Gold, DimensionalDiveTargetType.Power, DimensionalDiveTargetType.Soul,
        DimensionalDiveTargetType.SciencePoint, DimensionalDiveTargetType.DStone,
    ];

    public static IEnumerable<string> Play(string content, Players players)
    {
        JToken? records = null;
        var divers = 0;
        foreach (var (rank, save) in players.All)
        {
            var data = JObject.Parse(save);
            // Goes in before decoding, so that the battle starts with the records of the last
            // diver; the first one keeps those of his own save.
            if (records is not null) data["ch_d"] = records;
            using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(data.ToString()));
            if (!UserData.Data.IsUnlockedContents(ContentsType.ChallengeDive)) continue;
            var diver = new Diver(battle);
            var before = Levels();
            var most = "";
            // The digits are powers of ten, noted after 3 and 10 minutes: 2,000,000 shows as 6.3.
            diver.Dive(0, (minute, dive) => most = minute is 3 or 10 ? most + string.Join(' ', _kinds.Select(kind => dive.MostOf(kind).Log10().ToDouble().ToString("0.0", CultureInfo.InvariantCulture))) + " | " : most);
            var levels = Levels();
            records = JObject.Parse(J.Encode(UserData.Data))["ch_d"];
            // Runs after the records are taken, so nothing that the trials change is passed on.
            // Only those who dive are counted: the first, the fourth, the seventh and so on try
            // them, and a dash marks a goal not met.
            var trials = divers++ % TrialsEvery == 0 ? "; trials " + string.Join(' ', M.Data.DimensionDiveSpecialMissionList.Select(trial => $"{trial.Id}:{(diver.Dive(trial.Id) is { } seconds ? seconds : "-")}")) : "";
            yield return string.Create(CultureInfo.InvariantCulture,
                $"dive at rank {rank}: rank {levels[0]}, levels {string.Join(' ', levels.Skip(1))}, {levels.Zip(before).Count(static pair => pair.First > pair.Second)} of 7 records beaten; digits {most}{trials}");
        }
    }

    /// <summary>The dives of some of them in the real game.</summary>
    public static IEnumerable<string> Prove(string content, Players players)
    {
        var dives = new List<(int Rank, string Save, int[] Levels)>();
        foreach (var (rank, save) in players.Some)
        {
            using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
            if (!UserData.Data.IsUnlockedContents(ContentsType.ChallengeDive)) continue;
            new Diver(battle).Dive(0);
            dives.Add((rank, save, Levels()));
        }
        using var whole = new WholeGame(content, seed: 1);
        foreach (var (rank, save, reckoned) in dives)
        {
            var dive = whole.Play<ChallengeDiveGame>(save, static () => { }, MasterGameModeType.Challenge_Dive);
            Diver.Play(new RealRun(whole, dive), dive);
            yield return $"the real dive at rank {rank}: levels {string.Join(' ', Levels())}; reckoned {string.Join(' ', reckoned)}";
            whole.Run.RunUntil(() => !dive.IsActive, limit: 30);
            whole.Close<UIChallengeDiveGameResult>();
        }
    }

    /// <summary>
    /// The rank comes first, then the levels in the order of _kinds; Play relies on that when it
    /// splits them by position.
    /// </summary>
    private static int[] Levels()
    {
        var dive = UserData.Data.ChallengeDive;
        return [dive.AchievedRank, dive.DmgAchievedLevel, dive.GoldAchievedLevel, dive.PowerAchievedLevel, dive.SoulAchievedLevel, dive.SciencePointAchievedLevel, dive.DStoneAchievedLevel];
    }
}
