/*
 * Launches challenge modes directly and sets the clock of a timed game. Dive, Hunt and Challenge
 * copy GameSetting.Default with their mode and NewGame, and hand it to GameManager.Launch. Numbers
 * that don't exist are answered with a text before any launch.
 */
namespace HollowLantern;

// Straight into a challenge.
public static partial class Test
{
    [Command("begins a dive without a ticket, or a trial by its number: Dive 3")]
    public static object Dive(int trial = 0)
    {
        var setting = GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Dive, NewGame = true };
        setting.ChallengeDiveGame.SpecialMissionId = trial;
        // 0 stands for a plain dive and needs no look into the tables.
        if (trial != 0 && !M.Data.TryGetDimensionDiveSpecialMission(trial, out _)) return $"There is no trial {trial}.";
        GameManager.Instance.Launch(setting);
        return ResultCode.Success;
    }

    [Command("hunts a divine beast, by its place in the list, whatever it costs: Hunt 3")]
    public static object Hunt(int number = 1)
    {
        if (number < 1 || number > M.Data.DivineBeastList.Count) return $"There is no beast {number}.";
        var setting = GameSetting.Default with { GameMode = MasterGameModeType.DivineBeast, NewGame = true };
        // The number counts from 1, the list from 0: Hunt 3 takes the entry at index 2.
        setting.DivineBeastGame.Id = M.Data.DivineBeastList[number - 1].Id;
        GameManager.Instance.Launch(setting);
        return ResultCode.Success;
    }

    [Command("begins a challenge without a ticket; whoever could go fills an empty deck: Challenge Chaos")]
    public static void Challenge(MasterChallengeModeType type)
    {
        var deck = type switch { MasterChallengeModeType.Chaos => Deck.DivineBeasts, MasterChallengeModeType.Lagrange => Deck.Weapons, _ => null };
        // Only a wholly empty deck is filled, so a tester's own choice stays. The candidates are
        // taken from the end of their list, at most one for each place, and ToArray settles the
        // choice before the first Set.
        if (deck?.Places.All(static id => id == 0) == true)
            foreach (var (slot, id) in deck.Candidates.Reverse().Take(deck.Places.Count).ToArray().Index()) deck.Set(slot, id);
        // The mode is found by its name, so each challenge type needs a game mode called
        // Challenge_ and the type: Chaos gives Challenge_Chaos.
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = Enum.Parse<MasterGameModeType>($"Challenge_{type}"), NewGame = true });
    }

    [Command("leaves so many seconds to a game against the clock")]
    public static object TimeLeft(int seconds) => Running(game =>
    {
        if (game is not TimedGame timed) return "The game that runs has no clock.";
        timed.RemainedPlayTime = seconds;
        return null;
    });
}
