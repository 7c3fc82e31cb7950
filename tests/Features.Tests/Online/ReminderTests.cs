using Engine;
using MasterData;

namespace HollowLantern.Features.Tests.Online;

/// <summary>The player is called back into the game, and helped there.</summary>
public sealed class ReminderTests(GameRun run) : IClassFixture<GameRun>
{
    private static PlatformManager Platform => PlatformManager.Instance;
    private static IEnumerable<int> Ids => Platform.Notifications.Select(one => one.Id).Order();

    [Fact]
    public void A_reminder_is_shown_once_and_then_stands_in_the_way_of_the_next()
    {
        Remind("first", 5);
        Remind("second", 2);
        run.Run(1);
        Assert.Equal("second", Platform.Notifications.Single(one => one.Id == 50).Content);
        Assert.Null(Toast());
        run.Run(2.1);
        Assert.Equal("Reminder\nsecond", Toast());
        Assert.DoesNotContain(50, Ids);

        Remind("third", 100); // Only takes the shown one away.
        Assert.DoesNotContain(50, Ids);
        Remind("fourth", 100);
        Assert.Contains(50, Ids);
        Platform.CancelNotification(50);
        Assert.DoesNotContain(50, Ids);

        void Remind(string text, double seconds) => Platform.AddNotification("Reminder", text, C.DateTimeNow.AddSeconds(seconds), 50);

        static string? Toast()
        {
            var texts = new List<Text>();
            UIManager.Instance.Object.GetAllBelow(texts);
            return texts.Find(text => text.Content.StartsWith("Reminder"))?.Content;
        }
    }

    [Theory]
    [InlineData(19, 1, 19)]
    [InlineData(20, 2, 11)]
    public void The_way_back_is_tomorrow_or_after_a_late_evening_the_day_after(int hour, int days, int from)
    {
        var day = C.DateTimeNow.Date.AddDays(1);
        run.Time.Advance((day.AddHours(hour).AddMinutes(30) - C.DateTimeNow).TotalSeconds);
        MainManager.Instance.RefreshTomorrowNotification();
        var time = Platform.Notifications.Single(one => one.Id == PlatformManager.Noti_Tomorrow).Time;
        Assert.InRange(time, day.AddDays(days).AddHours(from), day.AddDays(days).AddHours(20));
    }

    [Fact]
    public void The_mine_calls_a_minute_before_it_is_full_also_when_it_holds_more_and_anew_when_it_was_emptied()
    {
        UserData.Data.UnlockContents(ContentsType.Mine);
        run.Run(2);
        var small = Mine();
        Assert.True(small > C.DateTimeNow.AddMinutes(10));
        Speed.IsWithin(30, static () =>
        {
            for (var i = 0; i < 100; i++) UserData.Data.UnlockContents(ContentsType.Mine); // As each look of the lobby at what is due.
        });
        UserData.Data.AddGem(0, 1000);
        Assert.Equal(ResultCode.Success, UserData.Data.EpicUpgrade(M.Data.UpgradeList.Single(static row => row.Name == "epic_night_shift").Id));
        var first = Mine();
        Assert.Equal(3600, (first - small).TotalSeconds, 2.0);
        run.Time.Advance(600);
        run.Run(2);
        Assert.Equal(ResultCode.Success, GameRun.Game.GetMiningReward(out _));
        Assert.InRange((Mine() - first).TotalSeconds, 595, 610);
        run.Run(2);
        run.Time.Advance(100 * 3600);
        MainManager.Instance.RefreshMineNotification();
        Assert.DoesNotContain(PlatformManager.Noti_MineFull, Ids);

        static DateTime Mine() => Platform.Notifications.Single(one => one.Id == PlatformManager.Noti_MineFull).Time;
    }

    [Fact]
    public async Task Help_opens_for_a_player_who_is_signed_in()
    {
        ResultCode? refusal = null;
        if (Platform.IsGameServiceLogined) Wait(Platform.Logout(null));
        run.Step(3);
        Platform.OpenCustomerCenter((code, _) => refusal = code);
        Assert.Equal(ResultCode.NotLogined, refusal);

        Wait(Platform.Login(IdProviderType.None, null));
        refusal = null;
        Platform.OpenCustomerCenter((code, _) => refusal = code);
        Assert.True(UIManager.Instance.IsLoading);
        run.WaitFor(static () => !UIManager.Instance.IsLoading);
        Assert.Null(refusal);
        var page = run.App.Device.OpenedAddress!;
        Assert.True(page.IsLoopback);
        using var browser = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        var shown = await browser.GetStringAsync(page);
        Assert.Contains($"userId: {Platform.GameServiceUserId}", shown);
        Assert.DoesNotContain(Platform.Service.Accounts.AccessToken!, shown);
    }

    private void Wait(Task task)
    {
        run.WaitFor(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
