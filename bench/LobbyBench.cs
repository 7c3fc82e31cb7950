using Engine;
using HollowLantern;
using HollowLantern.Tests.Battle;

namespace Bench;

/// <summary>What the lobby costs: over a busy battle, and when a room is opened.</summary>
public static class LobbyBench
{
    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();

        var game = (MainGame)GameManager.Instance.Game!;
        game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        game.SetBoardSize(20);
        run.RunUntil(() => !game.Field.IsCreating, limit: 10);
        UserData.Data.UpgradeButtonCount = 0;
        var lobby = run.Find("UIManager/root/UILobby");
        var window = run.Find("UIManager/root/UILobby/page/windowRoot/MainWindow").Get<MainWindow>()!;
        window.SetHigh(true, isImmediately: true);
        GameManager.Instance.Enabled = false; // From here on the battle is stepped by hand.
        var battle = new BusyBattle(game, "bt_test") { Bullets = 1000 };

        for (var round = 0; round < 3; round++)
            foreach (var isThere in (bool[])[false, true])
            {
                lobby.SetActive(isThere);
                Measure.Frames(isThere ? "the same under the lobby, sheet high" : "a frame with 1,000 bullets and gold that changes", () => run.Step(), count: 500, warmUp: 100, rest: () =>
                {
                    battle.Step();
                    game.AddGold(1);
                });
            }

        var screen = lobby.Get<UILobby>()!;
        var isAltar = false;
        Measure.Frames("another room is opened, and the frame after it", () =>
        {
            screen.OpenMenu((isAltar = !isAltar) ? LobbyWindow.MenuType.Altar : LobbyWindow.MenuType.Main, isImmediately: false);
            run.Step();
        }, count: 200, warmUp: 20, rest: () => run.Step(20));
    }
}
