/*
 * Decodes, encodes and queries the records exchanged with the online service: version entries,
 * player profiles, statistics, mail and messages. Most tests follow one pattern: build a record in
 * code or from JSON, then compare a derived value or the encoded text with an exact expectation.
 * The constructor hands App to DataUtil before a test body runs. The long JSON literals therefore
 * fix key names, key order and omitted values at once, so a change to a record's layout shows up
 * here.
 */
namespace HollowLantern.Tests;

public class ServiceRecordTests : GameStage
{
    public ServiceRecordTests() => DataUtil.Use(App);

    [Theory]
    [InlineData("1.2.0", ServiceConfig.StatusType.Maintenance)]
    [InlineData(" 1.2.0-RC ", ServiceConfig.StatusType.UpdateRequired)]
    [InlineData("1.2", null)]
    [InlineData(null, ServiceConfig.StatusType.UpdateAvailable)]
    public void Version_has_the_status_of_its_entry(string? version, ServiceConfig.StatusType? status)
    {
        // Versions are compared whole, without outer blanks and without regard to case: " 1.2.0-RC
        // " finds "1.2.0-rc", but "1.2" finds nothing. A status may be a short code, a name or a
        // number. The entry that has no Version is the one a null version gets.
        var config = J.Decode<ServiceConfig>("""{"Versions":[{"Version":" 1.2.0 ","Status":"MT"},{"Version":"1.2.0-rc","Status":3},{"Status":"UpdateAvailable"}]}""");
        Assert.Equal(status, config.Get(version)?.Status);
        // A config without a list of versions answers null instead of throwing.
        Assert.Null(new ServiceConfig().Get(version));
    }

    [Theory]
    [InlineData("Mina", "0123456789abcdef", "Mina")]
    [InlineData("", "0123456789abcdef", "0123456789ab...")]
    [InlineData(null, "0123456789ab", "0123456789ab")]
    [InlineData(null, null, "--------")]
    public void Player_without_a_name_goes_by_the_id(string? name, string? id, string shown) =>
        Assert.Equal(shown, new ServiceUserProfile { Name = name, Id = id }.DisplayName);

    [Fact]
    public void Statistics_travel_and_are_copied_whole()
    {
        // Unset figures are left out of the JSON, whereas -1 is a value like others and is
        // written.
        var source = new ServiceUserStatistics { Id = "a", ScienceRank = -1, TotalGold = 12.5, TotalTruthSeed = 7, EnlightenmentLevel = 8, AscensionLevel = 9, DivineBeasts = new() { [9001] = new(9001, 3, 1) }, MysticCubes = new() { [15001] = new(15001, [4, -1]) } };
        var json = J.Encode(source);
        Assert.Equal("""{"v":1,"id":"a","c_g":12.5,"r_s":-1,"c_u":7,"l_e":8,"l_a":9,"dv":{"9001":{"id":9001,"v":3,"x":1}},"mc":{"15001":{"id":15001,"g":[4,-1]}}}""", json);

        var copy = new ServiceUserStatistics { Id = "b", IsLoaded = true, Cards = new() { [6001] = new(6001, 1) }, DivineBeasts = new() { [9002] = new(9002, 1, 0) } };
        // Set replaces instead of merging: the id "b", card 6001 and beast 9002 are gone
        // afterwards, or the two JSON texts would differ. IsLoaded isn't part of the JSON and
        // keeps the copy's own value.
        copy.Set(J.Decode<ServiceUserStatistics>(json));
        Assert.Equal(json, J.Encode(copy));
        Assert.True(copy.IsLoaded);
        // Asking for something that isn't held gives an empty record which still carries the id
        // asked for, or level 0, even where the whole table is missing.
        Assert.Equal((3, false, 6001, 0), (copy.GetDivineBeastData(9001).Level, copy.GetDivineBeastData(9002).IsHave, copy.GetCardData(6001).Id, copy.GetCivilLevel(1)));
    }

    [Fact]
    public void Player_shows_what_is_open()
    {
        var save = J.Decode<UserData>("""
            {"id":"me","c":[17],"dv":{"9001":{"id":9001,"v":3},"9002":{"id":9002}},
             "g_m":{"sc_r":5,"el":6,"cd":{"6001":{"id":6001,"v":2},"6002":{"id":6002}},"mc":{"15001":{"id":15001,"c":[{"l":1,"g":4},{"g":4}]},"15002":{"id":15002}}}}
            """);
        // Cards and beasts without a level "v" are dropped, while a cube stays even when it has no
        // slots. In cube 15001 the first slot has "l" and shows its 4, the second has none and
        // shows -1.
        var own = new ServiceUserStatistics(save);
        Assert.Equal("""{"v":1,"id":"me","c_g":-100.0,"c_p":-100.0,"c_s":-100.0,"c_c":-100.0,"c_t":-100.0,"c_d":-100.0,"c_q":-100.0,"c_a":-100.0,"r_m":-1,"r_s":5,"r_d":-1,"r_w":-1,"r_g":-1,"c_u":-1,"l_e":-1,"l_a":-1,"cv":{},"cd":{"6001":{"id":6001,"v":2}},"dv":{"9001":{"id":9001,"v":3}},"mc":{"15001":{"id":15001,"g":[4,-1]},"15002":{"id":15002}},"ds":{}}""", J.Encode(own));
    }

    [Fact]
    public void Mail_asks_for_attention_until_it_is_read_and_taken()
    {
        var day = TimeSpan.FromDays(1);
        MailData mail = new() { DataKey = "mail_hello", Message = new() { Key = "hello", VersionMin = "2.3" } };
        Assert.Equal((false, false, true), (mail.IsRead, mail.IsClaimable, mail.IsAlert));
        mail.SetRead();
        Assert.Equal((true, false), (mail.IsRead, mail.IsAlert));

        // A reward brings the alert back although the mail has been read, because it can now be
        // claimed.
        mail.Message.Rewards = [default];
        Assert.Equal((true, true), (mail.IsClaimable, mail.IsAlert));
        mail.Message.VersionMax = "2.2.9";
        Assert.False(mail.IsClaimable);
        // The version limit is lifted again so that the expiry alone explains the next result.
        mail.Message.VersionMax = null;
        mail.Message.ExpiryTimestamp = Timestamp.Now - 3 * day;
        Assert.False(mail.IsAlert);
        // The mail expired three days ago, so a limit of 7 days still displays it and a limit of 2
        // doesn't.
        Assert.Equal((true, false), (mail.IsDisplay(new() { ExpiryMaxDisplayDays = 7 }), mail.IsDisplay(new() { ExpiryMaxDisplayDays = 2 })));
        Assert.True(new MailData { Message = new() { Key = " " } }.IsRead);
    }

    [Fact]
    public void Message_is_shown_in_the_best_language_that_it_has()
    {
        // Japanese is asked for each time. The order is Japanese, English, None, then the first
        // message there is, wherever the better one stands in the list: None wins over a Korean
        // message before it.
        string? Title(params LanguageType[] languages) =>
            new AdminMessageData { Messages = [.. languages.Select(language => new AdminMessageData.MessageData(language, $"{language}", null))] }.GetMessage(LanguageType.Japanese)?.Title;
        Assert.Equal(("Japanese", "English", "None", "Korean", null), (
            Title(LanguageType.English, LanguageType.Japanese), Title(LanguageType.None, LanguageType.English), Title(LanguageType.Korean, LanguageType.None),
            Title(LanguageType.Korean, LanguageType.Spanish), Title()));
    }
}
