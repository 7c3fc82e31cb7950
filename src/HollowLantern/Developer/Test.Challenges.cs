namespace HollowLantern;

// Straight into a challenge.
public static partial class Test
{
    [Command("begins a dive without a ticket, or a trial by its number: Dive 3")]
    public static object Dive(int trial = 0)
    {
        var setting = GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Dive, NewGame = true };
        setting.ChallengeDiveGame.SpecialMissionId = trial;
        if (trial != 0 && !M.Data.TryGetDimensionDiveSpecialMission(trial, out _)) return $"There is no trial {trial}.";
        GameManager.Instance.Launch(setting);
        return ResultCode.Success;
    }

    [Command("leaves so many seconds to a game against the clock")]
    public static object TimeLeft(int seconds) => Running(game =>
    {
        if (game is not TimedGame timed) return "The game that runs has no clock.";
        timed.RemainedPlayTime = seconds;
        return null;
    });
}
