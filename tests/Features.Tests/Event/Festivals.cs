namespace HollowLantern.Features.Tests.Event;

/// <summary>Ways to a festival.</summary>
internal static class Festivals
{
    /// <summary>The calendar is for those who are signed in.</summary>
    public static void SignIn(this GameRun run)
    {
        var platform = PlatformManager.Instance;
        if (!platform.IsGameServiceLogined) Wait(platform.Login(IdProviderType.None, null));
        run.RunUntil(() => platform.UserInfo is not null, 2);
        Wait(platform.RemoteConfig.FetchRemoteConfig(false));

        void Wait(Task task) => run.RunUntil(() => task.IsCompleted, 5);
    }

    /// <summary>A festival that begins now, on one of its pages.</summary>
    public static UIMainEvent OpenFestival(this GameRun run, string id, string tab, int seconds = 600)
    {
        Test.MainEvent(id, seconds);
        return run.ReopenFestival(id, tab);
    }

    /// <summary>The one that is on.</summary>
    public static UIMainEvent ReopenFestival(this GameRun run, string id, string tab)
    {
        var live = PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements!.First(one => one.Id == id);
        run.App.MainThread.Post(() => UIMainEvent.Open(live));
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIMainEvent>() is { UIState: UIStateType.Opened }, 5);
        var popup = UIManager.Instance.GetOpenedUI<UIMainEvent>()!;
        run.Tap(GameRun.Part(popup, tab).Path);
        run.Run(0.5);
        return popup;
    }

    /// <summary>Closes whatever greets the player.</summary>
    public static void CloseGreetings(this GameRun run)
    {
        for (var tries = 0; tries < 10 && UIManager.Instance.GetOpenedUI<UIPopup>() is not null; tries++)
        {
            run.Press(Engine.Key.Escape);
            run.Run(2);
        }
    }
}
