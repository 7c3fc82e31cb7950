using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Event;

/// <summary>What operators set reaches the player, at its time.</summary>
public sealed class CalendarTests(GameRun run) : IClassFixture<GameRun>
{
    private static PlatformManager Platform => PlatformManager.Instance;
    private static RemoteConfig Remote => Platform.RemoteConfig;

    [Fact]
    public void A_weekend_doubles_a_stat_from_friday_until_monday()
    {
        SignIn();
        UserData.Data.UnlockContents(ContentsType.GameEvent);
        var doubled = new List<MasterUpgradeType>();
        for (var friday = 0; friday < 3; friday++)
        {
            GoTo(DayOfWeek.Friday, -3);
            Assert.Empty(MainManager.Instance.LiveBuffEvents);
            var before = Stats();
            run.Run(5);
            var row = M.Data.GetBuffEvent(Assert.Single(MainManager.Instance.LiveBuffEvents).Id);
            doubled.Add(row.UpgradeType);
            Assert.Equal(2, (Stats().Get(row.UpgradeType) / before.Get(row.UpgradeType)).ToDouble(), 6);
            Assert.Equal(Stats().Get(row.UpgradeType), GameRun.Game.UpgradeStatus.Get(row.UpgradeType));

            GoTo(DayOfWeek.Monday, -5);
            Assert.Single(MainManager.Instance.LiveBuffEvents);
            run.Run(5.1);
            Assert.Empty(MainManager.Instance.LiveBuffEvents);
        }
        Assert.Equal(3, doubled.Distinct().Count());

        static UpgradeStatus Stats() => new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.GameEvent, false);
    }

    [Fact]
    public void Each_setting_is_read_on_its_own()
    {
        SignIn();
        Localization.SetLanguage(LanguageType.English);
        Set("v", " 7 ");
        Set("iap", "false");
        Set("text", """[{"Key":"remote_greeting","LanguageData":[{"Language":0,"Text":"Hello"},{"Language":"Korean","Text":"안녕"}]}]""");
        Set("notice_en", "no JSON");
        Set("e_m", "@@@");
        Set("recovery", """{"VersionMin":"99.0","DataKey":"ud_fixed"}""");
        Fetch();
        Assert.Contains(run.Errors, line => line.Contains("MainEventDataSet"));
        Assert.Equal((true, true, true), (Remote.IsIAPDisabled, Remote.IsLeaderboardAvailable, Remote.IsHigherAnnouncedVersionExist));
        Assert.Equal((false, "ud_fixed"), (Remote.IsRecoveryMode, Remote.RecoveryDataKey));
        Assert.Null(Remote.GetNotice());
        Assert.Empty(Remote.MainEventDataSet!.Elements ?? []);
        Assert.NotEmpty(Remote.BuffEventDataSet!.Elements!);
        Assert.Equal("Hello", Localization.Get("remote_greeting"));
        Localization.SetLanguage(LanguageType.Korean);
        Assert.Equal("안녕", Localization.Get("remote_greeting"));
        Assert.NotEmpty(Remote.GetNotice()!);
        Localization.SetLanguage(LanguageType.English);

        Remote.SetAnnouncedVersionChecked();
        Fetch();
        Assert.Equal(("7.0", false), (UserConfig.Load().Version, Remote.IsHigherAnnouncedVersionExist));
    }

    [Fact]
    public void A_link_opens_the_festival_that_it_names_while_that_is_on()
    {
        SignIn();
        UserData.Data.SetState("terms", 1);
        var opened = 0;
        var now = Timestamp.Now;
        Remote.SetMainEventData(new() { Elements = [new() { Id = "ev_main_snow", Start = now, End = now + TimeSpan.FromHours(1) }, new() { Id = "ev_main_unknown", Start = now, End = now + TimeSpan.FromHours(1) }] });
        MainManager.Instance.OnMainEventChanged += Count;
        run.Run(2.1);
        MainManager.Instance.OnMainEventChanged -= Count;
        Assert.Equal((1, "ev_main_snow"), (opened, Assert.Single(MainManager.Instance.LiveMainEvents).Id));

        foreach (var (address, isFound) in new[] { ("rv-hollow-lantern://event?ev_main_kites", false), ("https://event?ev_main_snow", false), ("rv-hollow-lantern://event", false), ("rv-hollow-lantern://event? ev_main_snow ", true) })
        {
            var tried = run.Errors.Length;
            run.App.Lifetime.OpenAddress(address);
            run.Run(0.5);
            // The festival's screen isn't there yet, so the attempt is what can be seen.
            Assert.Equal(isFound, UIManager.Instance.GetOpenedUI<UIMainEvent>() is not null || run.Errors.Length > tried);
        }

        void Count() => opened++;
    }

    private void SignIn()
    {
        if (!Platform.IsGameServiceLogined) Wait(Platform.Login(IdProviderType.None, null));
        run.RunUntil(() => Platform.UserInfo is not null, 2);
        Fetch();
    }

    private void Fetch()
    {
        Wait(Remote.FetchRemoteConfig(false));
        Assert.True(Remote.IsFetchCompleted);
    }

    private static void Set(string name, string value) => Platform.OwnService!.Service.Tester.Settings[name] = value;
    private void Wait(Task task) => run.RunUntil(() => task.IsCompleted, 5);

    /// <summary>To some seconds before or after the next such day begins.</summary>
    private void GoTo(DayOfWeek day, double seconds)
    {
        var midnight = C.DateTimeNow.Date.AddDays(1);
        while (midnight.DayOfWeek != day) midnight = midnight.AddDays(1);
        run.Time.Advance((midnight - C.DateTimeNow).TotalSeconds + seconds);
        run.Run(1.1);
    }
}
