namespace HollowLantern.Desktop.Tests;

/// <summary>What keeps a player on the title, and what doesn't.</summary>
public sealed class ServiceTroubleTests : ServiceTest
{
    private static UICommon? Question => UIManager.Instance.GetOpenedUI<UICommon>() is { IsInteractable: true } popup ? popup : null;

    [Fact]
    public void A_slow_service_holds_only_who_has_no_save_here()
    {
        using (var run = Start())
        {
            Platform.OwnService!.Delay = 10;
            run.Run(30);
            Assert.False(Main.IsSystemReady);
            Platform.OwnService.Delay = 0;
            run.GoToPlay(limit: 30);
            run.Run(2);
        }
        using (var run = Start())
        {
            Platform.OwnService!.Delay = 10;
            run.GoToPlay(limit: 10);
            var played = UserData.Data;
            run.Run(60); // What the title has asked for is still answered, and changes nothing.
            Assert.Same(played, UserData.Data);
            Assert.True(Platform.IsGameServiceLogined);
            Platform.OwnService.Delay = 0;
        }
    }

    [Fact]
    public void Who_puts_the_missing_settings_back_goes_on()
    {
        using (var first = Start())
        {
            first.GoToPlay();
            UserData.Data.SetPlayTime(1000);
        }
        var (file, aside) = (Path.Combine(AppContext.BaseDirectory, "settings.json"), Path.Combine(Folder, "settings.json"));
        File.Move(file, aside);
        try
        {
            using var run = Start();
            run.RunUntil(() => Question is not null, 10);
            File.Move(aside, file);
            Question!.OnClickConfirm();
            run.GoToPlay();
            Assert.InRange(UserData.Data.PlayTimeSeconds, 1000, 1010);
            Assert.True(Platform.IsGameServiceLogined);
        }
        finally
        {
            if (File.Exists(aside)) File.Move(aside, file);
        }
    }

    [Theory]
    [InlineData("""{"Versions":[{"Version":"1.0.0","Status":"MT","Message":{"LanguageData":[{"Language":"English","Text":"We sweep the stage."}]}}]}""", true)]
    [InlineData("""{"Versions":[null,{"Version":"1.0.0","Status":"UpdateRequired"}]}""", true)]
    [InlineData("""{"Versions":[{"Version":"1.0.0","Status":"UpdateAvailable"},{"Version":"0.9.0","Status":"MT"}]}""", false)]
    [InlineData("{\"Versions\":", false)]
    public void A_version_that_operators_have_closed_waits_until_it_is_open(string setting, bool isClosed)
    {
        using var run = Start();
        var settings = Platform.OwnService!.Service.Tester.Settings;
        settings["service"] = setting;
        if (isClosed)
        {
            for (var tries = 0; tries < 2; tries++)
            {
                run.RunUntil(() => Question is not null, 10);
                if (tries == 1) settings.Clear();
                Question!.OnClickConfirm();
                run.RunUntil(() => Question is null, 5);
            }
        }
        run.GoToPlay();
    }
}
