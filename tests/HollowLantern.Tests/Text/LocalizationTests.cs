namespace HollowLantern.Tests.Text;

public class LocalizationTests
{
    [Fact]
    public void Texts_are_found_by_key_or_show_it()
    {
        Localization.SetLanguage(LanguageType.English);
        Assert.Equal(("Lamp", "Lamp", "nothing", ""), (Localization.Get(" name_lamp "), Localization.Get("name_old_lamp"), Localization.Get("nothing"), Localization.Get(null)));
        Assert.Equal(("Rank 5", "LAMP"), (Localization.Format("rank_n", 5), Localization.Get("name_lamp", text => text.ToUpperInvariant())));
        Assert.Equal("{0} {1} {2}", Localization.SafeFormat("broken", 1, 2));
        Assert.Throws<FormatException>(() => Localization.Format("broken", 1, 2));
    }
}
