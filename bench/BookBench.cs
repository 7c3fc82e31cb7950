/*
 * Measures the missions window over a busy battle and the change of portrait categories in the
 * profile. Portraits runs first and closes its window again, so that it doesn't lie over the
 * battle. Run then steps that battle by hand and compares frames with the missions hidden and
 * shown.
 */
using Engine;
using HollowLantern;
using HollowLantern.Tests.Battle;

namespace Bench;

/// <summary>Missions over a busy battle, and the player's dressing table.</summary>
public static class BookBench
{
    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        Portraits(run);

        var game = (MainGame)GameManager.Instance.Game!;
        game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        GameManager.Instance.Enabled = false; // From here on the battle is stepped by hand.
        var battle = new BusyBattle(game, "bt_test") { Bullets = 1000 };
        UIMission? missions = null;
        UIManager.Instance.OpenUI<UIMission>(onEnd: ui => missions = ui);
        // The window is handed over by the callback once it is open, so frames must run until it
        // exists.
        run.RunUntil(() => missions.Exists(), limit: 5);
        // Hidden and shown take turns three times, so a slow drift of the machine falls on both
        // alike.
        for (var round = 0; round < 3; round++)
            foreach (var isThere in (bool[])[false, true])
            {
                missions!.Object.SetActive(isThere);
                // Only the driver's step is the measured action; the battle and the mission's
                // progress are passed as rest, and go on in both cases.
                Measure.Frames(isThere ? "the same under the missions (goal: 0.2 ms more)" : "a frame with 1,000 bullets that break bricks", () => run.Step(), count: 500, warmUp: 100, rest: () =>
                {
                    battle.Step();
                    UserData.Data.Mission.Progress(MasterData.MasterMissionType.BreakBlock, 1);
                });
            }
    }

    private static void Portraits(Driver run)
    {
        UILobbyTop.OpenProfile();
        UIProfile? profile = null;
        run.RunUntil(() => UIManager.Instance.GetOpenedUI(out profile), limit: 5);
        run.Run(1);
        var (categories, turn) = ((string[])["rank", "research", "weapon", "card"], 0);
        Measure.Frames("another kind of portraits (goal: 8 ms)", () =>
        {
            // The turn wraps around the four categories, so the warm-up of 8 shows each of them
            // twice.
            profile!.OnCategoryIconChanged(categories[turn++ % categories.Length]);
            run.Step();
        }, count: 100, warmUp: 8, rest: () => run.Step(20));
        profile!.Close();
        run.Run(1);
    }
}
