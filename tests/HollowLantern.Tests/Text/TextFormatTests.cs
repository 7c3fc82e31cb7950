using System.Globalization;

namespace HollowLantern.Tests.Text;

public sealed class TextFormatTests : IDisposable
{
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;

    public TextFormatTests()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Localization.SetLanguage(LanguageType.English);
        RichText.SetColorCode("leaf", new Color(0f, 0.5f, 0f));
    }

    public void Dispose()
    {
        CultureInfo.CurrentCulture = _culture;
        RichText.UnsetColorCode("leaf");
        Localization.SetLanguage(LanguageType.Korean);
    }

    private static string Key(string text)
    {
        Localization.AddTextData("written", new(LanguageType.English, text));
        return "written";
    }

    [Theory]
    [InlineData("{M.WeaponMap[5001].Name}!", "wp_twin!")]
    [InlineData("{M.WeaponSetting.SpecialGradeEnhances[2]}", "30")]
    [InlineData("{M.WeaponSetting.SpecialGrade1Power:F2}", "3.00")]
    [InlineData("{M.ProfileMap[12001].Id:N0}", "12,001")]
    [InlineData("{M.ParameterMap[days].Value} {Param.days:N1}", "1200 1,200.0")]
    [InlineData("({M.WeaponMap[1].Name}{M.Nothing}{M}{Param.nothing})", "()")]
    [InlineData("({M.WeaponMap.Count}{M.WeaponList.Count}{M.WeaponMap[5001].ByteBuffer.Length})", "()")] // master data only
    [InlineData("{Who.knows} {0}", "{Who.knows} {0}")]
    [InlineData("<<2*3>> and <<(1 + 2) * -4>>", "6 and -12")]
    [InlineData("<<7/2>> <<7/2f>> <<0.29*100>> <<3000000000>> <<3000000000L>>", "3 3.5 29 0 3000000000")]
    [InlineData("<<>> <<one>> <<1/0>> <<2 3>> <<(1>>", "0 0 0 0 0")]
    [InlineData("<color=leaf>a</color> <color=ash>b</color> <color=#FF0000>c</color>", "<color=#007F00>a</color> <color=ash>b</color> <color=#FF0000>c</color>")]
    public void A_text_works_out_what_it_holds(string text, string shown) => Assert.Equal(shown, Localization.Get(Key(text)));

    [Theory]
    [InlineData("{0:N0} {{1}} {0,6}", "3 {1}      3")]
    [InlineData("<<{0}*100>>%", "300%")]
    [InlineData("{0} {1}", "{0} {1}")]
    [InlineData("{M.WeaponSetting.SpecialGrade1Power} {1}", "3 {1}")] // as far as it got
    [InlineData("{Who} {0}", "{Who} {0}")]
    [InlineData("{M.WeaponSetting.SpecialGradeEnhances[9]}", "{M.WeaponSetting.SpecialGradeEnhances[9]}")]
    public void A_text_is_filled_as_far_as_it_can_be(string text, string shown) => Assert.Equal(shown, Localization.SafeFormat(Key(text), 3));

    [Fact]
    public void Only_the_safe_way_forgives()
    {
        Assert.Throws<FormatException>(() => Localization.Format(Key("{0} {1}"), 3));
        Assert.Throws<IndexOutOfRangeException>(() => Localization.Get(Key("{M.WeaponSetting.SpecialGradeEnhances[9]}")));
    }

    [Fact]
    public void Sums_hold_where_a_comma_parts_the_decimals_and_players_write_none()
    {
        CultureInfo.CurrentCulture = new CultureInfo("es-ES");
        Assert.Equal("2,5 5 0,5", Localization.Format(Key("{0} <<{0}*2>> <<{0}/5f>>"), 2.5));
        Assert.Equal("Hi <<9*9>>", Localization.Format(Key("Hi {0}"), "<<9*9>>"));
    }

    [Theory]
    [InlineData("leaf", "<color=#007F00>+{0:0.#}%</color> <color=#007F00><<{1}/60>></color>")]
    [InlineData("AABBCCDD", "<color=#AABBCCDD>+{0:0.#}%</color> <color=#AABBCCDD><<{1}/60>></color>")]
    [InlineData("", "+{0: 0.#}% << {1} / 60 >>")]
    public void What_is_filled_in_can_have_a_colour(string color, string text) =>
        Assert.Equal(text, RichText.ColoredParameterText("+{0: 0.#}% << {1} / 60 >>", color));
}
