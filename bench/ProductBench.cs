/*
 * Opens the game up to the lobby and measures the shop in two ways. MeasurePage looks for the
 * longest single frame while the shop opens, changes its tab and sells something, then times the
 * layout of its shelves. After that Run puts cards of many products on the lobby's page and times
 * how long they take to refresh when nothing has changed.
 */
using Engine;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>What the cards of a full shop cost.</summary>
public static class ProductBench
{
    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        run.App.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(run.App);
        run.GoToPlay();
        run.Run(3);

        // Comes before the cards are made, as they would otherwise stand on the page and weigh on
        // its frames.
        MeasurePage(run);

        var parent = run.Find("UIManager/root/UILobby/page");
        (string Shop, int First, int Count)[] shops = [("gem", 0, 7), ("spell_book", 0, 4), ("booster", 0, 3), ("daily", 100, 4), ("weekly", 100, 3), ("ms", 1, 6), ("monthly", 100, 4), ("package", 0, 12), ("prism_shop", 0, 8)];
        var cards = new List<ProductView>();
        foreach (var (shop, first, count) in shops)
            for (var place = first; place < first + count; place++)
            {
                // A place without a placement is skipped, so the counts above are upper limits;
                // the number of cards made is printed below.
                if (!MonetizationManager.TryGetPlacement(MasterGameModeType.Main, shop, place, 0, out var placement)) continue;
                // A product without a template of its own is loaded by its id.
                var name = string.IsNullOrEmpty(placement.ProductData!.TemplateName) ? placement.ProductId : placement.ProductData.TemplateName;
                var card = run.App.Scene.Instantiate(ResourceManager.Instance.LoadProduct(name)!, parent).Get<ProductView>()!;
                // Fills the card once here, so the measured Refresh finds it already set.
                card.Set(MasterGameModeType.Main, shop, place);
                cards.Add(card);
            }
        Console.WriteLine($"{cards.Count} cards");
        Measure.Frames("all of them look again, and nothing has changed", () =>
        {
            foreach (var card in cards) card.Refresh();
        });
    }

    /// <summary>
    /// Collects the shelves of an object and, through recursion, of its active children. An
    /// inactive child is left out with all below it; the object passed in isn't tested itself.
    /// </summary>
    private static IEnumerable<ShopPanel> ShelvesOf(SceneObject at) =>
        (at.Get<ShopPanel>() is { } shelf ? [shelf] : Enumerable.Empty<ShopPanel>()).Concat(at.Children.Where(static child => child.IsActiveSelf).SelectMany(ShelvesOf));

    /// <summary>The longest frames: what the player feels.</summary>
    private static void MeasurePage(Driver run)
    {
        // Unlocks the contents of the tutorial rows up to rank 9, before the shop is first opened.
        foreach (var row in M.Data.TutorialList)
            if (row.ConditionRank <= 9) TutorialManager.UnlockContents(row);
        var lobby = UIManager.Instance.GetOpenedUI<UILobby>()!;
        Tell("the shop opens for the first time", () => lobby.OpenMenu(LobbyWindow.MenuType.Shop, isImmediately: false));
        Tell("its other tab", () => lobby.CurrentWindow!.SetTab("normal"));
        // Goes back at once and lets a second pass, so that leaving the shop isn't counted in the
        // next opening.
        lobby.OpenMenu(LobbyWindow.MenuType.Main, isImmediately: true);
        run.Run(1);
        Tell("it opens again", () => lobby.OpenMenu(LobbyWindow.MenuType.Shop, isImmediately: false));
        lobby.CurrentWindow!.SetTab("special");
        run.Run(2);
        foreach (var (shop, what) in ((string, string)[])[("daily", "the first thing is bought"), ("weekly", "the next one")])
        {
            // The gift is looked up outside Tell, so only the purchase and what follows from it
            // are timed.
            MonetizationManager.TryGetPlacement(MasterGameModeType.Main, shop, 100, 0, out var gift);
            Tell(what, () => MonetizationManager.Instance.Purchase(gift, null, false, null));
        }
        // Does nothing on purpose: 70 frames last longer than a second, so work that comes once a
        // second falls into them. It gives the others something to be compared with.
        Tell("at rest, once a second", static () => { });
        // Gathered into an array beforehand, so the walk through the tree isn't part of the
        // measurement.
        var shelves = ShelvesOf(lobby.CurrentWindow!.Object).ToArray();
        Measure.Frames($"{shelves.Length} shelves are laid out again after a purchase", () =>
        {
            foreach (var shelf in shelves) shelf.Refresh(forced: true);
        });

        // Runs 70 frames of a sixtieth of a second, about 1.2 seconds of play, with the action in
        // the first of them, and keeps the worst. The longest by the clock and the busiest by
        // processor time are found separately and may be different frames.
        void Tell(string what, Action act)
        {
            var (longest, busiest) = (TimeSpan.Zero, TimeSpan.Zero);
            for (var frame = 0; frame < 70; frame++)
            {
                var (start, busy) = (System.Diagnostics.Stopwatch.GetTimestamp(), Measure.ProcessorTime);
                if (frame == 0) act();
                run.Run(1 / 60.0);
                var time = System.Diagnostics.Stopwatch.GetElapsedTime(start);
                if (time > longest) longest = time;
                // "is var" matches whatever the difference is and only gives it a name. Where
                // ProcessorTime isn't known it is zero, and the busiest frame stays at zero.
                if (Measure.ProcessorTime - busy is var work && work > busiest) busiest = work;
            }
            Console.WriteLine($"{what,-50} {longest.TotalMilliseconds,8:0.0} ms, {busiest.TotalMilliseconds,6:0.0} ms of them at work");
        }
    }
}
