/*
 * Opens the game, fills its field with blocks that last, and times the lobby over the battle. The
 * battle is stepped by hand in the rest callbacks, apart from the action that is measured. Run
 * itself measures the lobby shown and hidden, changes of room and folded tiers, and leaves the
 * other rooms to MeasureAltar, MeasureLabs and MeasureCards. These share one game and its user
 * data, so the contents, ranks and open windows that one leaves behind are what the next one
 * meets.
 */
using Engine;
using HollowLantern;
using HollowLantern.Tests.Battle;
using MasterData;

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
        // Set before the board gets its new size, so that the blocks made for it have these hit
        // points and last through the measurements.
        game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        game.SetBoardSize(20);
        run.RunUntil(() => !game.Field.IsCreating, limit: 10);
        UserData.Data.UpgradeButtonCount = 0;
        var lobby = run.Find("UIManager/root/UILobby");
        var window = run.Find("UIManager/root/UILobby/page/windowRoot/MainWindow").Get<MainWindow>()!;
        window.SetHigh(true, isImmediately: true);
        GameManager.Instance.Enabled = false; // From here on the battle is stepped by hand.
        var battle = new BusyBattle(game, "bt_test") { Bullets = 1000 };

        // The two cases take turns for three rounds, so that a drift of the machine can be told
        // from the cost of the lobby.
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
            // Flips on each call, the altar first, so a call never asks for the room that the last
            // one opened.
            screen.OpenMenu((isAltar = !isAltar) ? LobbyWindow.MenuType.Altar : LobbyWindow.MenuType.Main, isImmediately: false);
            run.Step();
        }, count: 200, warmUp: 20, rest: () => run.Step(20));
        // The order counts: this leaves the altar open in its soul menu, and MeasureLabs starts
        // from there by going back.
        MeasureAltar(run, screen, (UserData.GameData)game.GameData, battle);
        MeasureLabs(run, screen, (UserData.GameData)game.GameData, battle);
        screen.OpenMenu(LobbyWindow.MenuType.Main, isImmediately: true);
        window.SetTab(1, isImmediately: true);
        run.Step(30);
        var isFolded = false;
        Measure.Frames("a tier is folded or opened, and the frame after it", () =>
        {
            // Only the flag changes, to true on the first call and then in turn.
            game.SetTierData(1, game.GameData.GetTierData(1) with { IsFolded = isFolded = !isFolded });
            run.Step();
        }, count: 200, warmUp: 20, rest: () => run.Step(5));
        window.SetTab(0, isImmediately: true);
        MeasureCards(run, screen, (UserData.GameData)game.GameData);
    }

    private static void MeasureAltar(Driver run, UILobby lobby, UserData.GameData data, BusyBattle battle)
    {
        UserData.Data.UnlockContents(ContentsType.SoulUpgrade);
        data.SetWeaponLevel(M.Data.WeaponList[^1].Id, 1);
        lobby.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
        run.Step(60);
        var altar = (AltarWindow)lobby.CurrentWindow!;
        // One call without warm-up, as the menu can be opened for the first time only once.
        Measure.Frames("a menu of the altar is opened for the first time", () =>
        {
            altar.OnClickSoulMenu();
            run.Step();
        }, count: 1, warmUp: 0);
        run.Step(30);
        altar.GoBack();
        run.Step(30);
        Measure.Frames("another one, with the same kind of list", () =>
        {
            altar.OnClickEpicMenu();
            run.Step();
        }, count: 1, warmUp: 0);
        run.Step(30);
        altar.GoBack();
        run.Step(30);
        Measure.Frames("a menu is opened again", () =>
        {
            altar.OnClickSoulMenu();
            run.Step();
        }, count: 1, warmUp: 0);
        run.Find("UIManager/root/UILobby/page/windowRoot/AltarWindow/contentPivot/SoulMenu").Get<AltarPages>()!.Page = "upgrade";
        run.Step(60);
        // Only the second case adds souls, so the difference is what the menu does when they
        // change.
        foreach (var isGain in (bool[])[false, true, false, true])
            Measure.Frames(isGain ? "the same while souls come in" : "its list over 1,000 bullets, levels at once: max", () => run.Step(), count: 500, warmUp: 100, rest: () =>
            {
                battle.Step();
                if (isGain) data.ModifySoul(1e6);
            });
    }

    private static void MeasureLabs(Driver run, UILobby lobby, UserData.GameData data, BusyBattle battle)
    {
        foreach (var type in (ContentsType[])[ContentsType.Science, ContentsType.DevilOrder, ContentsType.DevilOrderCurse, ContentsType.WarAI, ContentsType.GoldenCube])
            UserData.Data.UnlockContents(type);
        data.SetAchievedRank(M.Data.RankList[^1].Rank);
        // Far from the next rank, so that the hold doesn't end.
        data.SetScienceRank(300);
        data.SetDevilOrderRank(MasterElementType.SciencePoint, 90);
        data.SetWarAIRank(MasterElementType.SciencePoint, 90);
        data.SetGoldenCubeRank(MasterElementType.SciencePoint, 90);
        var altar = (AltarWindow)lobby.CurrentWindow!;
        altar.GoBack();
        run.Step(30);
        altar.OnClickScienceMenu();
        run.Step(60);
        var menu = run.Find("UIManager/root/UILobby/page/windowRoot/AltarWindow/contentPivot/ScienceMenu");
        var pages = menu.Get<AltarPages>()!;
        string[] labs = ["innovation_lab", "devil_order", "war_ai", "golden_cube"];
        // Each lab is shown once beforehand, so its first opening isn't in the figures below.
        foreach (var lab in labs)
        {
            pages.Page = lab;
            run.Step(30);
        }
        var next = 0;
        Measure.Frames("another lab is chosen, and the frame after it", () =>
        {
            // The last lab shown above was golden_cube, so starting with the first one makes each
            // call a real change; the eight warm-up calls go round all four twice.
            pages.Page = labs[next++ % labs.Length];
            run.Step();
        }, count: 100, warmUp: 8, rest: () => run.Step(10));

        foreach (var lab in labs)
        {
            pages.Page = lab;
            run.Step(30);
            List<ChargeKey> keys = [];
            menu.GetAllBelow(keys);
            // Needs at least one key in the open lab. It stays down for the whole measurement and
            // is let go before the next lab is shown.
            run.Down(keys[0].Object.Path);
            Measure.Frames($"{lab} over 1,000 bullets, a key held", () => run.Step(), count: 500, warmUp: 100, rest: () =>
            {
                battle.Step();
                // Income between the frames, so that the held key doesn't run out of means.
                data.ModifySciencePoint(10.0);
                data.ModifySoul(1e6);
                data.ModifyPower(1e6);
            });
            // If this is printed, some of the frames above may have been measured without a held
            // key.
            if (!keys[0].IsHeld) Console.WriteLine("(the hold has ended)");
            run.Up(keys[0].Object.Path);
        }

        var game = GameManager.Instance.Game!;
        Measure.Frames("an assist over all ranks of the devil order", () => game.DevilOrderUpgradeAssist(DataIdType.None, 1.0, out _), count: 50, warmUp: 5, rest: () => data.ModifySoul(new(1, 30)));
        altar.GoBack();
        run.Step(30);
    }

    private static void MeasureCards(Driver run, UILobby lobby, UserData.GameData data)
    {
        // Stocked up before the level-ups below draw on them.
        foreach (var row in M.Data.CardList) data.AddCard(row.Id, 100_000);
        data.ModifySpellBook(1_000_000_000);
        lobby.OpenMenu(LobbyWindow.MenuType.Card, isImmediately: true);
        run.Step(30);
        const string Room = "UIManager/root/UILobby/page/windowRoot/CardWindow";
        // Two cards, chosen in turn, so that each click picks one that isn't chosen yet.
        var (first, second) = (Card("view"), Card("view (1)"));
        var isSecond = false;
        Measure.Frames("a card is chosen", () =>
        {
            ((isSecond = !isSecond) ? second : first).OnClickButton();
            run.Step();
        }, count: 200, warmUp: 20, rest: () => run.Step(20));
        var panel = run.Find(Room + "/infoPanel").Get<CardInfoPanel>()!;
        Measure.Frames("a card gets a level, and all bonuses are new", () =>
        {
            panel.OnClickLevelUp();
            run.Step();
        }, count: 15, warmUp: 3, rest: () => run.Step(20));

        // Finds a card by its place in the scene, so a renamed object on this path breaks the
        // measurement.
        CardView Card(string name) => run.Find($"{Room}/racks/pages/cards/list/content/cardViewRow (1)/HorizontalLayout/{name}").Get<CardView>()!;
    }
}
