using HollowLantern;

namespace Gallery.Tests;

public class LanguagesPageTests
{
    [Fact]
    public void An_open_page_follows_the_language_in_all_its_words()
    {
        using var view = new PageView("Languages");
        var texts = new List<LocalizationText>();
        view.Root.GetAllBelow(texts);
        string[] Words() => [.. texts.Where(text => !string.IsNullOrEmpty(text.Key)).Select(text => text.Text!.Content)];
        view.Run(0.2f);
        view.Shoot("languages-english");
        var english = Words();
        view.Tap("Languages/Image/GridLayout/japanese");
        view.Run(0.2f);
        view.Shoot("languages-japanese");
        Assert.Equal("Noto Sans CJK JP", view.App.Fonts.Default.Name);
        Assert.Equal(["葦の弓", "紙の扇", "残り1日2時間"], Words()[..3]);
        view.Tap("Languages/Image/keys");
        Assert.Contains("confirm", Words());
        view.Run(0.5f);
        view.Tap("Languages/Image/keys");
        view.Tap("Languages/Image/GridLayout/english");
        Assert.Equal(english, Words());
        Assert.Empty(view.Errors);
    }
}
