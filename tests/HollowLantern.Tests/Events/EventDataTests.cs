namespace HollowLantern.Tests;

public class EventDataTests : GameStage
{
    [Theory]
    [InlineData("", true)]
    [InlineData("2.2.9", true)]
    [InlineData("2.3", true)]
    [InlineData("2.3.0", true)]
    [InlineData("2.3.1", false)]
    [InlineData("soon", false)]
    public void Event_shows_from_its_version_on(string version, bool isShown)
    {
        var data = new EventBasicData { VersionText = "99.0" };
        Assert.False(data.IsVersionValid);
        data.VersionText = version;
        Assert.Equal(isShown, data.IsVersionValid);
    }

    [Fact]
    public void Version_that_is_none_is_reported_once()
    {
        for (var i = 0; i < 3; i++) Assert.False(new EventBasicData { VersionText = "1.x" }.IsVersionValid);
        Assert.Single(Errors);
    }

    [Theory]
    [InlineData("""{"Version":"2.0"}""", "2.0")]
    [InlineData("""{"VersionText":"2.0"}""", "2.0")]
    [InlineData("""{"Version":"1.0","VersionText":"2.0"}""", "2.0")]
    [InlineData("""{"VersionText":"1.0","Version":"2.0","IsVersionValid":true}""", "2.0")]
    public void Version_is_read_from_either_name(string json, string version) => Assert.Equal(version, J.Decode<EventBasicData>(json).VersionText);

    [Fact]
    public void Calendar_travels_as_text_and_damage_leaves_it_empty()
    {
        var set = new MainEventDataSet { Elements = [new() { Id = "ev_main_snow", VersionText = "2.0", Start = 5, End = 7, Delete = 9, Title = new() { Key = "snow" } }] };
        Assert.Equal("""{"Elements":[{"Delete":9,"Start":5,"End":7,"Id":"ev_main_snow","Title":{"Key":"snow"},"Version":"2.0","VersionText":"2.0","IsVersionValid":true}]}""", J.Encode(set));

        var text = EventDataText.Encode(set);
        var read = EventDataText.Decode<MainEventDataSet>($" {text}\n").Elements![0];
        Assert.Equal(("ev_main_snow", "2.0", 9L, "snow"), (read.Id, read.VersionText, read.Delete.Value, read.Title.Key));

        Assert.Null(EventDataText.Decode<MainEventDataSet>(" ").Elements);
        Assert.Empty(Errors);
        foreach (var broken in new[] { "%%%", text[..^8], text.Replace(text[9], text[9] == 'A' ? 'B' : 'A') })
        {
            Assert.Null(EventDataText.Decode<MainEventDataSet>(broken).Elements);
            Assert.Single(Errors);
            Errors.Clear();
        }
    }

    [Fact]
    public void What_nobody_could_reckon_with_is_left_out_of_a_calendar()
    {
        MainEventData Festival(string id, long start, long delete) => new() { Id = id, Start = start, End = 7, Delete = delete };
        var text = EventDataText.Encode(new MainEventDataSet { Elements = [null!, Festival("early", long.MinValue, 9), Festival("snow", 5, 9), Festival("late", 5, long.MaxValue)] });
        Assert.Equal(["snow"], EventDataText.Decode<MainEventDataSet>(text).Elements!.Select(one => one.Id));
    }

    [Fact]
    public void Text_from_outside_falls_back_to_English()
    {
        RawTextData text = new() { LanguageData = [new(LanguageType.English, "Snow"), new(LanguageType.Japanese, "雪")] };
        Localization.SetLanguage(LanguageType.Japanese);
        Assert.Equal("雪", text.Get());
        Localization.SetLanguage(LanguageType.Korean);
        Assert.Equal(("Snow", "등불"), (text.Get(), new RawTextData { Key = "name_lamp" }.Get()));
        Assert.Null(new RawTextData().Get());
        Assert.True(new RawTextData { Key = " ", LanguageData = [] }.IsEmpty);
    }
}
