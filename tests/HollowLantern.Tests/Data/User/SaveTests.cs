namespace HollowLantern.Tests.Data.User;

public class SaveTests
{
    /// <summary>What is not copied is lost at the next save; what is not written, at the next start.</summary>
    [Fact]
    public void CopiesAndReadsBackEveryField()
    {
        var save = FullSave.Make();
        var text = J.Encode(save, pretty: true);
        Assert.Equal(WithoutTreeVersion(text), WithoutTreeVersion(J.Encode(save.Copy(), pretty: true)));
        Assert.Equal(text, J.Encode(J.Decode<UserData>(text), pretty: true));
    }

    /// <summary>A member at 0 is not written, so it must come back as 0 and not as what a new save has.</summary>
    [Fact]
    public void KeepsZerosAndMendsWhatCanNotBeZero()
    {
        var save = J.Decode<UserData>("""{"p_i":5,"fg_l":-1,"ch_c":{"s2":5}}""");
        save.Init();
        Assert.Equal((0, 0), (save.UpgradeButtonCount, save.InjectionSpeed));
        Assert.Equal((12001, 5, 17001, 1), (save.ProfileFrame, save.ProfileIcon, save.ProfileBanner, save.ForgeLevel));
        Assert.Equal((1, 1, 3), (save.ChallengeChaos.UnlockedStage, save.ChallengeChaos.SelectedStage, save.ChallengeChaos.DivineBeasts.Count));
        Assert.Null(save.Copy().ForgeSlots);
    }

    [Fact]
    public void TellsWhoseItIs()
    {
        var save = new UserData { UserId = "me", UserName = "등불 ★" };
        save.SetPlayTime(90061);
        save.SetCreationTimestamp(new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc));
        Assert.Equal("등불 ★", J.Decode<UserData>(J.Encode(save)).UserName);
        Assert.Equal("id: me, creation: 134168400000000000(2026-03-01 12:00:00), login: 0(1601-01-01 00:00:00), localSave: 0(1601-01-01 00:00:00), " +
            "cloudSave: 0(1601-01-01 00:00:00) playTime: 90061(1d:1h:01:01)", save.ToString());
    }

    /// <summary>Older versions counted the writes of a machine on one line for ever, and the first ones counted uploads only.</summary>
    [Theory]
    [InlineData("""{"wr":{"a":3,"b":2}}""", """{"wr":{"a":3}}""", true, false)]
    [InlineData("""{"wr":{"a":3}}""", """{"wr":{"a":2,"b":1}}""", false, false)]
    [InlineData("""{"csq":5,"t_s_l":7}""", """{"csq":4,"t_s_l":6}""", true, false)]
    [InlineData("""{"ln":"a.1","ln_c":4,"wr":{"a":3}}""", """{"wr":{"a":3}}""", true, false)]
    [InlineData("""{"ln":"a.1","ln_c":4,"wr":{"a":3}}""", """{"wr":{"a":4}}""", false, false)]
    [InlineData("""{"ln":"a.2","ln_c":9,"wr":{"a.1":4}}""", """{"ln":"a.1","ln_c":4}""", true, false)]
    [InlineData("""{"ln":"a.2","ln_c":9,"wr":{"a.1":4}}""", """{"ln":"a.1","ln_c":5}""", false, false)] // Played on beside it.
    [InlineData("""{"ln":"a.1","ln_c":4}""", """{"ln":"a.1","ln_c":4}""", true, true)]
    public void KnowsWhatLedToIt(string here, string there, bool hasAll, bool isInThere)
    {
        var (save, other) = (J.Decode<UserData>(here), J.Decode<UserData>(there));
        Assert.Equal((hasAll, isInThere), (save.HasAllOf(other), other.HasAllOf(save)));
    }

    /// <summary>Every new state sets the version of its tree itself.</summary>
    private static string WithoutTreeVersion(string text) =>
        string.Join('\n', text.Split('\n').Where(line => !line.Contains("\"th_v\"")));
}
