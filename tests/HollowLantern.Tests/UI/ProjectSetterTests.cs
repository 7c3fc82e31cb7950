using static HollowLantern.LocalizationText;

namespace HollowLantern.Tests.UI;

public sealed class ProjectSetterTests : GameStage
{
    [Fact]
    public void Texts_take_words_keys_and_functions_and_missing_ones_nothing()
    {
        Localization.SetLanguage(LanguageType.English);
        Localization.AddTextData("amount", new(LanguageType.English, "{0} of {1}"));
        LocalizationText?[] lines = [App.Scene.Create("Line", isRect: true).Add<LocalizationText>(), null];
        string Shown(Action order)
        {
            order();
            return lines[0]!.Text!.Content;
        }
        Assert.Equal("2 of 5", Shown(() => E.SetTextKey(lines, "amount", 2, 5)));
        Assert.Equal("Rank 5", Shown(() => E.SetTextKey(lines[0], "rank_n", 5)));
        Assert.Equal("Rank 7", Shown(() => E.SetTextArgument(lines, 7)));
        Assert.Equal("now", Shown(() => E.SetLocalizeFunction(lines, static () => "now")));
        Assert.Equal("Rank {0}", Shown(() => E.SetTextKey(lines[0], "rank_n")));
        Assert.Equal("Rank <color=#AA0000>1</color>", Shown(() => E.SetTextKey(lines, "rank_n", new OptionData("AA0000"), 1)));
        Assert.Equal("as it is", Shown(() => E.SetText(lines, "as it is")));
        E.SetAlpha(lines, 0.5f);
        Assert.Equal(0.5f, lines[0]!.Text!.Color.A);
    }
}
