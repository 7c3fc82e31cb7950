using HollowLantern;
using MasterData;

namespace Gallery.Tests;

public class SharedAssetTests
{
    [Fact]
    public void What_the_game_shares_is_there_for_every_mode_grade_and_page()
    {
        using var view = new PageView("Icons");
        var resource = GlobalResource.Instance!;
        Assert.NotEmpty(resource.MasterData!);
        Assert.NotNull(resource.MatGray);
        Assert.NotNull(resource.FontSetDefault!.Get(LanguageType.Spanish).Font);
        Assert.True(resource.CommonData.TextIconData["gold"].Sprite is not null);
        Assert.Equal(0.35f, resource.CommonData.ButtonData.LongClickDuration);

        foreach (var mode in Enum.GetValues<MasterGameModeType>().Where(mode => mode != MasterGameModeType.None))
            Assert.NotNull(ResourceManager.Instance.LoadGameThemeAsset(mode)!.SpriteMenuRight);
        var (stones, colors) = (ResourceManager.Instance.Load<GradeAsset>("Grade/stones")!, ResourceManager.Instance.Load<GradeColorAsset>("Grade/colors")!);
        foreach (var grade in Enum.GetValues<MasterExtendedGradeType>().Where(grade => grade < MasterExtendedGradeType.Max))
            Assert.True(stones.Get(grade) is not null && colors.Get(grade).A == 1f, $"{grade}");

        var config = GlobalConfig.Instance!;
        foreach (var page in new[] { config.GetTermsUrl(LanguageType.Korean), config.GetPrivacyPolityUrl(LanguageType.None), config.GetHomePageUrl(LanguageType.English), config.GetOpensourceLicenseUrl(LanguageType.Japanese) })
            Assert.True(view.App.Device.OpenAddress(page), page);
        Assert.Empty(view.Errors);
    }
}
