using static HollowLantern.LanguageType;

namespace HollowLantern.Tests.Text;

public sealed class LocalizationTextTests : GameStage
{
    public LocalizationTextTests()
    {
        Localization.SetLanguage(English);
        Localization.AddTextData("amount", new(English, "{0} of {1}"));
        Localization.AddTextData("amount", new(Japanese, "{1}の{0}"));
    }

    private LocalizationText Make(string fields = "")
    {
        AddXml("Line", $"<Text {fields}/>");
        return App.Scene.Instantiate(App.Resources.Load<Template>("Line")!).Get<LocalizationText>()!;
    }

    [Fact]
    public void An_open_text_follows_the_language_and_a_closed_one_when_it_opens()
    {
        var line = Make("LocalizationText.key='amount'");
        line.SetTextKey("amount", 2, 5);
        Localization.SetLanguage(Japanese);
        Assert.Equal("5の2", line.Text!.Content);
        line.Object.SetActive(false);
        Localization.SetLanguage(English);
        Assert.Equal("5の2", line.Text.Content);
        line.Object.SetActive(true);
        Assert.Equal("2 of 5", line.Text.Content);
    }

    [Fact]
    public void Words_come_from_a_key_a_function_or_as_they_are()
    {
        var line = Make("text='7' LocalizationText.defaultArgument='3'");
        Assert.Equal("7", line.Text!.Content);
        line.Key = "rank_n";
        Assert.Equal("Rank {0}", line.Text.Content);
        line.Argument = 4;
        Assert.Equal("Rank 4", line.Text.Content);
        line.SetTextKey("rank_n", new LocalizationText.OptionData("AA0000"), 5);
        Assert.Equal("Rank <color=#AA0000>5</color>", line.Text.Content);
        line.SetLocalizeFunction(() => Localization.Language.ToString());
        Localization.SetLanguage(Spanish);
        Assert.Equal("Spanish", line.Text.Content);
        line.SetText("name_lamp");
        Localization.SetLanguage(English);
        Assert.Equal("name_lamp", line.Text.Content);
    }

    [Fact]
    public void Durations_ranks_and_bricks_follow_the_language()
    {
        AddXml("Line", "<Text with='LocalizationText' BlockName.text='#this' BlockName.blockId='6001'/>");
        var brick = App.Scene.Instantiate(App.Resources.Load<Template>("Line")!).Get<LocalizationText>()!;
        var (time, rank) = (Make("with='LocalizationText'"), Make("with='LocalizationText'"));
        C.SetTimeRemainMessage(time, 61.5);
        C.SetRankNumberName(rank, 7);
        C.SetRankNumberName(rank, 999);
        Assert.Equal(("1 min 2 s left", "Silver 2", "Lamp"), (time.Text!.Content, rank.Text!.Content, brick.Text!.Content));
        Localization.SetLanguage(Korean);
        Assert.Equal(("1분 2초 남음", "실버 2", "등불"), (time.Text.Content, rank.Text.Content, brick.Text.Content));
    }

    [Fact]
    public void A_language_has_its_own_font_size_and_lines_and_copies_remember_the_first()
    {
        AddXml("Fonts", """
            <FontSetData><fontDataList>
              <data language="none" font="Noto Sans CJK KR"/>
              <data language="japanese" font="Noto Sans CJK JP" sizeOffset="0.1" lineOffset="0.2"/>
              <data language="spanish" sizeOffset="0.5"/>
            </fontDataList></FontSetData>
            """);
        var line = Make("fontSize='25' LocalizationText.fontSet='Fonts'");
        Localization.SetLanguage(Japanese);
        Assert.Equal(("Noto Sans CJK JP", 28f, 1.2f), (line.Text!.Font!.Name, line.Text.Size, line.Text.LineSpacing)); // 27.5 goes to the even neighbour
        var copy = App.Scene.Instantiate(line);
        Localization.SetLanguage(Spanish); // has no font, so all of it comes from the others' entry
        Assert.Equal(("Noto Sans CJK KR", 25f, 1f), (line.Text.Font.Name, line.Text.Size, line.Text.LineSpacing));
        Assert.Equal((25f, 1f), (copy.Text!.Size, copy.Text.LineSpacing));
    }

    [Fact]
    public void A_text_can_fill_another()
    {
        AddXml("Pair", "<Group><Text id='mold' LocalizationText.key='card_mold_x'/><LocalizationArgument target='#mold' key='rank_n' argument='3'/></Group>");
        Assert.Equal("Rank 3 mold", App.Scene.Instantiate(App.Resources.Load<Template>("Pair")!).Find("mold")!.Get<LocalizationText>()!.Text!.Content);
    }

    [Fact]
    public void Parts_can_show_in_some_languages_only()
    {
        AddXml("Flag", "<Group><LanguageChecker languages='korean, japanese' targets='#flag'/><Text id='flag'/></Group>");
        var flag = App.Scene.Instantiate(App.Resources.Load<Template>("Flag")!).Find("flag")!;
        Assert.False(flag.IsActive);
        Localization.SetLanguage(Japanese);
        Steps(2);
        Assert.True(flag.IsActive);
        Localization.SetLanguage(English);
        Steps(2);
        Assert.False(flag.IsActive);
    }

    [Fact]
    public void The_games_fonts_and_colours_serve_every_text()
    {
        AddXml("GlobalResource", "<GlobalResource fontSetDefault='Fonts' commonData='Common'/>");
        AddXml("Fonts", "<FontSetData><fontDataList><data font='Noto Sans CJK TC'/></fontDataList></FontSetData>");
        AddXml("Common", "<CommonData colorCodeData='Colors'/>");
        AddXml("Colors", "<CommonColorCodeData><dataList><color key='sky' color='#0000FF'/></dataList></CommonColorCodeData>");
        Localization.Init(English);
        Assert.Equal(("Noto Sans CJK TC", "Noto Sans CJK TC"), (App.Fonts.Default.Name, Make("LocalizationText.key='amount'").Text!.Font!.Name));
        Assert.Equal("0000FF", RichText.GetColorCode("sky"));
        Localization.DefaultFontSet = default;
    }
}
