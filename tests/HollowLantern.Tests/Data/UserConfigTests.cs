namespace HollowLantern.Tests.Data;

public class UserConfigTests : GameStage
{
    private static bool IsFirst => UserConfig.Load(out var isFirst) is var _ && isFirst;

    public UserConfigTests() => DataUtil.Use(App);

    [Fact]
    public void BeginsWithDefaultsAndRemembersChanges()
    {
        Assert.True(IsFirst);
        Assert.False(IsFirst);
        UserConfig.Save(UserConfig.Load() with { BgmVolume = 0f, Language = LanguageType.Korean, UseScientificNotation = true });
        Assert.True(C.UseScientificNotation);
        Assert.Equal(UserConfig.Data.Default with { BgmVolume = 0f, Language = LanguageType.Korean, UseScientificNotation = true }, UserConfig.Load());
        UserConfig.Save(UserConfig.Data.Default);
        Assert.False(C.UseScientificNotation);
    }

    /// <summary>Whoever looks for a newer version looks again after every change but that of the version.</summary>
    [Fact]
    public void TellsOfSavesThatKeepTheVersion()
    {
        var count = 0;
        UserConfig.OnVersionChanged += Count;
        UserConfig.Save(UserConfig.Load() with { IsBgmMuted = true });
        UserConfig.Save(UserConfig.Load() with { Version = "2.4.0" });
        UserConfig.OnVersionChanged -= Count;
        Assert.Equal(1, count);

        void Count() => count++;
    }

    [Fact]
    public void BeginsAnewWhenTheyCanNotBeRead()
    {
        App.Preferences.Set("uc", "{");
        Assert.Equal(UserConfig.Data.Default, UserConfig.Load());
        Assert.Single(Errors);
    }
}
