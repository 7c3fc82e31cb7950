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

        Test.MainEvent(Snow, 600_000);
        UIMainEvent.Open(PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements![0]);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIMainEvent>() is { UIState: UIStateType.Opened }, 10);
        var popup = UIManager.Instance.GetOpenedUI<UIMainEvent>()!;
        Measure.Frames("an open festival, each second", popup.Refresh);

        popup.Object.GetBelow<ToggleGroupComponent>(includeInactive: true)!.Value = "buff";
        run.Run(1);
        Measure.Frames("its lanterns, each second", popup.Object.GetBelow<BuffBoxPanel>()!.Refresh);
    }
}
