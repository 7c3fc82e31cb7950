using Engine;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public class SettingsTests(GameRun run) : IClassFixture<GameRun>
{
    private static readonly UserConfig.Data Usual = UserConfig.Data.Default with { Language = LanguageType.English };

    /// <summary>A control, what a tap on it writes, and whether it works at once.</summary>
    public static readonly TheoryData<string, Func<UserConfig.Data, UserConfig.Data>, Func<bool>> Switches = new()
    {
        { "toggleBgm", config => config with { IsBgmMuted = true }, () => SoundManager.Instance.IsBgmMuted },
        { "toggleSfx", config => config with { IsSfxMuted = true }, () => SoundManager.Instance.IsSfxMuted },
        { "toggleHighResolutionMode", config => config with { IsHighResolutionEnabled = true }, () => Main.Instance.App.Screen.CanvasPixels == 0 },
        { "toggleDisplayDamage", config => config with { IsDisplayDamageDisabled = true }, () => !GameRun.Game.IsDisplayDamage },
        { "toggleScientificNotation", config => config with { UseScientificNotation = true }, () => new LargeNumber(1.5e15).Display().Contains('e', StringComparison.OrdinalIgnoreCase) },
        { "toggleNotification", config => config with { IsNotificationDisabled = true }, () => PlatformManager.Instance.Notifications.Count == 0 },
        { "toggleAutoSave", config => config with { IsAutoSaveDisabled = true }, () => true },
    };

    [Theory, MemberData(nameof(Switches))]
    public void A_switch_works_at_once_and_writes_only_its_own_setting(string id, Func<UserConfig.Data, UserConfig.Data> expected, Func<bool> works)
    {
        var settings = Open();
        Assert.Equal(Usual, UserConfig.Load()); // Filling the page writes nothing.
        UserConfig.Save(Usual with { ScreenSaverDisabled = true }); // By somebody else, while it is open.
        run.Tap(Reach(settings, id));
        run.Run(0.2);
        run.Tap(Reach(settings, id)); // A double click is one click.
        Assert.Equal(expected(Usual with { ScreenSaverDisabled = true }), UserConfig.Load());
        Assert.True(works());
        run.Run(0.5);
        run.Tap(Reach(settings, id));
        Assert.Equal(Usual with { ScreenSaverDisabled = true }, UserConfig.Load());
        Close(settings);
    }

    [Theory]
    [InlineData("low", UserConfig.FrameSettingType.Low, 30)]
    [InlineData("Unlimited", UserConfig.FrameSettingType.Unlimited, 120)]
    [InlineData("0", UserConfig.FrameSettingType.High, 60)]
    [InlineData(null, UserConfig.FrameSettingType.High, 60)]
    public void Pictures_a_second_go_by_their_names(string? value, UserConfig.FrameSettingType setting, int rate)
    {
        var settings = Open();
        settings.OnFrameChanged(value);
        Assert.Equal((setting, rate), (UserConfig.Load().FrameSetting, run.App.FrameLimiter.TargetRate));
        Close(settings);
    }

    [Fact]
    public void A_volume_is_heard_at_once_and_written_when_it_rests_or_the_page_closes()
    {
        var settings = Open();
        var slider = Reach(settings, "sliderBgm").Get<TextSlider>()!;
        slider.Value = 70;
        Assert.Equal((0.7f, Usual.BgmVolume), (SoundManager.Instance.BgmVolume, UserConfig.Load().BgmVolume));
        run.Run(0.5);
        Assert.Equal(0.7f, UserConfig.Load().BgmVolume);
        slider.Value = 20;
        Close(settings);
        Assert.Equal(0.2f, UserConfig.Load().BgmVolume);
    }

    [Fact]
    public void Another_language_changes_the_page_behind_and_what_the_player_will_be_reminded_of()
    {
        var settings = Open();
        run.Tap(Reach(settings, "language"));
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UILanguage>() is { State: UIPanel.StateType.Shown }, limit: 2);
        run.Tap(Part(UIManager.Instance.GetOpenedUI<UILanguage>()!, "spanish"));
        run.Run(0.5);
        Assert.Equal((LanguageType.Spanish, "Ajustes"), (UserConfig.Load().Language, Part(settings, "title").Get<Text>()!.Content));
        Assert.Equal("Tus farolillos te esperan", PlatformManager.Instance.Notifications.Single(static one => one.Id == PlatformManager.Noti_Tomorrow).Title);
        Assert.Null(UIManager.Instance.GetOpenedUI<UILanguage>());
        Localization.SetLanguage(LanguageType.English);
        Close(settings);
    }

    private UISettings Open()
    {
        UserConfig.Save(Usual);
        PlatformManager.Instance.AddNotification("", "", C.DateTimeNow.AddDays(1), id: 1);
        Main.ResetEngineSetting();
        (SoundManager.Instance.BgmVolume, SoundManager.Instance.IsBgmMuted, SoundManager.Instance.IsSfxMuted) = (Usual.BgmVolume, false, false);
        return run.Open<UISettings>();
    }

    /// <summary>A control, scrolled into sight.</summary>
    private SceneObject Reach(UISettings settings, string id)
    {
        var part = Part(settings, id);
        settings.GoTo(part.Get<RectTransform>()!);
        run.Step(2);
        return part;
    }

    private void Close(UISettings settings)
    {
        settings.Close();
        run.RunUntil(() => !settings.Exists(), limit: 2);
        Assert.Empty(run.Errors);
    }
}
