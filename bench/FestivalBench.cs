/*
 * Measures the festival window and its surroundings: the refresh of the icon strip, of the window
 * and of the lanterns, the cost of opening it again, and the first visit to each page. Open puts
 * one festival in place and waits for its window, while Turn changes the page and times the frame
 * after it. The window must be open before its parts can be looked up, so each measurement follows
 * an Open.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Bench;

/// <summary>What a festival, its strip of icons and its lanterns do each second while nothing changes. Goal: 1 ms together.</summary>
public static class FestivalBench
{
    private const string Snow = "ev_main_snow";

    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content", Seed = 5 });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        UserData.Data.UnlockContents(ContentsType.GameEvent);
        run.Run(2);
        var strip = UIManager.Instance.GetOpenedUI<UILobby>()!.Object.GetBelow<MainEventIconPanel>(includeInactive: true)!;
        Measure.Frames("the strip of icons, each second", strip.Refresh);

        var popup = Open(run, Snow);
        Measure.Frames("an open festival, each second", popup.Refresh);

        var again = new double[30];
        for (var i = 0; i < again.Length; i++)
        {
            UIManager.Instance.CloseUI(popup);
            run.Run(0.5);
            // Time of the processor and not of the wall, so waiting doesn't count.
            var start = Measure.ProcessorTime;
            UIMainEvent.Open(popup.Data!);
            // Steps at least once, as the window may need several frames to appear; one more step
            // after the loop includes its first full frame.
            do run.Step();
            while (!UIManager.Instance.GetOpenedUI<UIMainEvent>().Exists());
            run.Step();
            again[i] = (Measure.ProcessorTime - start).TotalMilliseconds;
            run.Run(0.5);
        }
        Array.Sort(again);
        // Of 30 sorted values, index 15 is taken as the median and index 27 as the 90 % mark.
        Console.WriteLine($"{"opened again (goal: 16 ms)",-58} median {again[15]:F1} ms, 90 % {again[27]:F1} ms of the processor");

        foreach (var page in (string[])["pass", "mission", "exchange", "shop"]) Turn(run, popup, page);
        foreach (var row in M.Data.MainEventList)
        {
            List<StallKey> stalls = [];
            (popup = Open(run, row.Id!)).Object.GetAllBelow(stalls, includeInactive: true);
            // MakeStalls does its work piece by piece as it is enumerated. It is run to its end
            // here, with a frame between the pieces, so that this work isn't charged to the page
            // turns below.
            for (var made = popup.MakeStalls(); made.MoveNext();) run.Step(); // As the title does.
            foreach (var stall in stalls.Skip(5)) Turn(run, popup, stall.Value);
        }
        // The popup is now that of the last festival in the list.
        Measure.Frames("its lanterns, each second", popup.Object.GetBelow<BuffBoxPanel>()!.Refresh);
    }

    private static UIMainEvent Open(Driver run, string id)
    {
        // Whatever is open is closed and given half a second to go, so that the wait below can't
        // be met by the previous festival's window.
        UIManager.Instance.CloseUI();
        run.Run(0.5);
        Test.MainEvent(id, 600_000);
        UIMainEvent.Open(PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements![0]);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIMainEvent>() is { UIState: UIStateType.Opened }, 10);
        return UIManager.Instance.GetOpenedUI<UIMainEvent>()!;
    }

    private static void Turn(Driver run, UIMainEvent popup, string page)
    {
        var start = Measure.ProcessorTime;
        popup.Object.GetBelow<ToggleGroupComponent>(includeInactive: true)!.Value = page;
        run.Step();
        Console.WriteLine($"{$"the page \"{page}\" for the first time",-58} {(Measure.ProcessorTime - start).TotalMilliseconds:F1} ms of the processor");
        // Lets the change of page settle, so that it doesn't run into the next measurement.
        run.Run(0.5);
    }
}
