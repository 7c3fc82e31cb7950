using Engine;

namespace HollowLantern.Features.Tests;

/// <summary>Whatever stands there when the player changes the language says the same as if it were drawn anew.</summary>
public class LanguageTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void All_that_is_seen_in_play_follows_the_language()
    {
        run.App.Clock.TimeScale = 0f;
        run.Run(0.2);
        var before = Words();
        Switch(LanguageType.Spanish);
        var spanish = Words();
        run.Shoot("play-spanish");
        foreach (var (_, ui) in UIManager.Instance.AllUIInfos)
        {
            ui.Object.SetActive(false);
            ui.Object.SetActive(true);
        }
        run.Run(0.1);
        Assert.Equal(Words(), spanish);
        Assert.NotEqual(before, spanish);
        Switch(LanguageType.English);
        Assert.Equal(before, Words());
    }

    [Fact]
    public void So_does_every_popup_that_can_be_opened_by_itself()
    {
        var left = new List<string>();
        var count = 0;
        foreach (var screen in run.App.Types.All.Where(type => type.Assembly == typeof(UIBase).Assembly && type.IsAssignableTo(typeof(UIPopup)) && run.App.Types.MarksOf<UIResourcePathAttribute>(type).Length > 0))
        {
            Switch(LanguageType.English);
            Open(screen);
            Switch(LanguageType.Spanish);
            run.Run(1); // Times are written anew each second.
            if (UIManager.Instance.GetOpenedUI(screen) is not { } ui) continue;
            var switched = Words(ui);
            UIManager.Instance.CloseUIImmediately(screen, ui);
            run.Run(0.05);
            Open(screen);
            if (UIManager.Instance.GetOpenedUI(screen) is not { } anew) continue;
            left.AddRange(switched.Except(Words(anew)));
            UIManager.Instance.CloseUIImmediately(screen, anew);
            count++;
        }
        Switch(LanguageType.English);
        Assert.True(left.Count == 0, string.Join("\n", left));
        Assert.True(count > 40);
    }

    private void Open(Type screen)
    {
        UIManager.Instance.OpenUI(screen);
        run.Run(0.5);
    }

    private void Switch(LanguageType language)
    {
        Localization.SetLanguage(language);
        run.Run(0.1);
    }

    private static List<string> Words() => [.. UIManager.Instance.AllUIInfos.SelectMany(info => Words(info.UI)).Order(StringComparer.Ordinal)];

    /// <summary>Every text on a screen, by its place. Lists lay their rows out from a pool, so the order in which they hang there says nothing.</summary>
    private static List<string> Words(UIBase ui)
    {
        var texts = new List<Text>();
        ui.Object.GetAllBelow(texts, includeInactive: false);
        return [.. texts.Select(text => $"{text.Object.Path}: {text.Content}")];
    }
}
