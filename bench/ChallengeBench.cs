/*
 * Takes each challenge mode and the divine beast's game through a whole round: launch, a measured
 * battle with 1,000 bullets, and the end of its clock. Tell times the way in and the way out, by
 * waiting for a condition on the current game. Between the two the GameManager is off and
 * BusyBattle is stepped by hand, so it must be on again before the game can end.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;
using HollowLantern.Tests.Battle;
using MasterData;

namespace Bench;

/// <summary>The games against the clock: how long they take to begin and to end, and what a step costs while 1,000 bullets fly in them.</summary>
public static class ChallengeBench
{
    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        // The divine beast's game below is launched with the first of this list.
        foreach (var beast in M.Data.DivineBeastList) UserData.Data.LevelUpDivineBeast(beast.Id);
        GameManager.Debug_InvinciblePlayer = true;

        foreach (var mode in Enum.GetValues<MasterGameModeType>().Where(static mode => mode.IsChallengeMode() || mode == MasterGameModeType.DivineBeast))
        {
            var setting = GameSetting.Default with { GameMode = mode, NewGame = true };
            setting.DivineBeastGame.Id = M.Data.DivineBeastList[0].Id;
            Tell($"{mode} begins", () => GameManager.Instance.Launch(setting), () => GameManager.Instance.Game is TimedGame { IsActive: true });

            var game = (TimedGame)GameManager.Instance.Game!;
            game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
            run.Run(2);
            GameManager.Instance.Enabled = false;
            var battle = new BusyBattle(game, "bt_test") { Bullets = 1000 };
            Measure.Frames($"{mode}, 1,000 bullets", battle.Step, count: 300, warmUp: 200, rest: () =>
            {
                // Winds the clock back up in each round of the measurement, so that the game can't
                // run out in the middle of it.
                game.RemainedPlayTime = game.PlayTime;
                // The wall game gets a new line whenever none is being created, so the bullets
                // keep having bricks to hit.
                if (game is ChallengeWallGame && !game.Field.IsCreating) game.Field.AddLine(1);
                run.Step();
            });
            GameManager.Instance.Enabled = true;

            // Setting the clock to zero only starts the end; it counts as done when the main game
            // is active again and a popup is open.
            Tell($"{mode} ends", () => game.RemainedPlayTime = 0f, static () => GameManager.Instance.Game is MainGame { IsActive: true } && UIManager.Instance.GetOpenedUI<UIPopup>() is not null);
            run.Run(1);
            // A popup left open would already meet half of the condition for the next mode's end.
            UIManager.Instance.GetOpenedUI<UIPopup>()?.Close();
            run.Run(1);
        }

        // The clock of the game goes by its frames; what counts for the player is the longer of both.
        void Tell(string what, Action begin, Func<bool> isThere)
        {
            // Two clocks start together: the driver's for the time that passes in the game, the
            // stopwatch for the work of computing it.
            var (start, time) = (Stopwatch.GetTimestamp(), run.Time.GetUtcNow());
            begin();
            run.RunUntil(isThere, limit: 30);
            Console.WriteLine($"{what,-58} {(run.Time.GetUtcNow() - time).TotalSeconds:0.00} s of the game's time, {Stopwatch.GetElapsedTime(start).TotalSeconds:0.00} s of work");
        }
    }
}
