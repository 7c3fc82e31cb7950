/*
 * Measures the battle step alone with 1,000 and then 4,000 bullets, and after that together with
 * the whole drawn frame. The board is enlarged and finished while the GameManager still runs; only
 * then is it switched off and BusyBattle stepped by hand.
 */
using Engine;
using HollowLantern;
using HollowLantern.Tests.Battle;

namespace Bench;

/// <summary>The step of a late battle: bullets that bounce between 200 bricks, hit, break and are fired anew.</summary>
public static class BulletBench
{
    private const int BoardSize = 20;

    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();

        var game = (MainGame)GameManager.Instance.Game!;
        // Attached before the board is resized, so that bricks made for the new size get this
        // health too.
        game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        game.SetBoardSize(BoardSize);
        run.RunUntil(() => !game.Field.IsCreating, limit: 10);
        GameManager.Instance.Enabled = false; // From here on the battle is stepped by hand.

        var battle = new BusyBattle(game, "bt_test");
        foreach (var bullets in (int[])[1000, 4000])
        {
            battle.Bullets = bullets;
            // Frames and hits start at zero for each number of bullets, so the average belongs to
            // that round alone.
            var frames = 0;
            battle.Hits = 0;
            Measure.Frames($"{bullets:N0} bullets on {game.Entities.Count} bricks", battle.Step, count: 1000, rest: () =>
            {
                frames++;
                run.Step();
            });
            Console.WriteLine($"{"",-58} {battle.Hits / frames} hits a frame");
        }
        // The battle still has the 4,000 bullets of the last round.
        Measure.Frames("the same with everything else in a frame, drawn", () =>
        {
            battle.Step();
            run.Step();
        }, count: 500);
    }
}
