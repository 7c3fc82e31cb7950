using Engine;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public class WelcomeTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Each_gift_of_the_welcome_is_given_once_and_reaches_its_counter()
    {
        var popup = run.Open<UIAboutUs>();
        run.Press(Key.Escape);
        run.Run(0.5);
        Assert.True(popup.Exists()); // The great gift isn't missed by a careless key.

        var before = UserData.Data.Gem.TotalCount;
        Take(popup.OnClickCheerUp);
        var cheered = UserData.Data.Gem.TotalCount;
        Assert.True(cheered > before);
        Take(popup.OnClickCheerUp);
        Assert.Equal(cheered, UserData.Data.Gem.TotalCount);

        Take(() => popup.OnClickChannel("guide"));
        Take(() => popup.OnClickChannel("guide"));
        Take(() => popup.OnClickChannel("nowhere"));
        Assert.Equal(cheered + (long)Part(Part(popup, "guide"), "reward").Get<ElementView>()!.Info.TotalCount.ToDouble(), UserData.Data.Gem.TotalCount);
        Assert.EndsWith("guide.html", run.App.Device.OpenedAddress!.AbsoluteUri, StringComparison.Ordinal);
        Localization.SetLanguage(LanguageType.Japanese);
        popup.OnClickChannel("guide");
        Assert.EndsWith("guide.ja.html", run.App.Device.OpenedAddress!.AbsoluteUri, StringComparison.Ordinal);
        Localization.SetLanguage(LanguageType.English);
        Assert.Equal(QuenAsset.LargeNumber.Zero, UIManager.Instance.GetAnimatingValue(new ElementId { Type = MasterData.MasterElementType.Gem }));

        run.Press(Key.Escape);
        run.RunUntil(() => !popup.Exists(), limit: 1);
        Assert.Empty(run.Errors);
    }

    /// <summary>Takes a gift and clicks through its ceremony, if there is one.</summary>
    private void Take(Action click)
    {
        click();
        run.Run(1.5);
        for (var i = 0; i < 20 && UIManager.Instance.GetOpenedUI<UIReward>().Exists(); i++)
        {
            run.Press(Key.Escape);
            run.Run(0.4);
        }
        run.Run(3);
    }
}
