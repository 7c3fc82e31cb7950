/*
 * Checks what the service gives to players and when: mails, messages, coupons, settings with their
 * events, and the daily choice. Most tests start a run with Begin, which signs a player in, then
 * move the run's clock by hand and compare the answers to named calls. The tests share one fixed
 * Content, so its days, order and counts are the source of the numbers they expect. Packed answers
 * go through Unpack before they are read.
 */
using Newtonsoft.Json.Linq;

/// <summary>Mails, messages, coupons, settings and the daily choice: each once, each in time.</summary>
public sealed class GivingTests
{
    /// <summary>
    /// The tests lean on these numbers: "short" comes on the second day, lasts three and is shown
    /// for two more, both messages share a day so that their order shows, and ten rewards are there
    /// for nine places.
    /// </summary>
    private static readonly ServiceContent Content = new()
    {
        ExpiryMaxDisplayDays = 2,
        Mails = [new() { Key = "welcome", Body = "{\"Tag\":\"hello\"}" }, new() { Key = "short", Body = "{}", Day = 2, Lasts = 3 }],
        Messages = [new() { Key = "second", Body = "{}", Day = 2 }, new() { Key = "third", Body = "{}", Day = 2 }],
        Coupons = [new() { Code = "KITE", Body = "{}" }, new() { Code = "OLD", Body = "{}", Last = new(2026, 3, 1) }],
        Settings = new Dictionary<string, string> { ["leaderboard"] = "true" },
        WeekendBuffs = ["gold", "power", "damage"],
        SelectRewards = [.. Enumerable.Range(1, 10)],
        Festivals = ["kites", "lanterns", "harvest", "snow"],
        SelectFestival = "snow",
        Weekend = new("outing", "Weekend"),
    };

    [Fact]
    public void A_mail_is_claimed_once_and_leaves_the_list_some_days_after_its_end()
    {
        using var run = Begin();
        Assert.Equal(["welcome"], Mails(run));
        run.Now += TimeSpan.FromDays(1);
        Assert.Equal(["short", "welcome"], Mails(run)); // The newest first.

        Assert.Equal(2020, run.Json("ClaimMail", "key", "unknown")["Code"]);
        Assert.Equal(0, run.Json("ClaimMail", "key", "welcome")["Code"]);
        // A new run on the same folder, token and time proves that the claim was stored and not
        // just remembered. Its status is the time of the claim.
        using (var next = new ServiceRun(run.Folder, Content, run.Token, run.Now))
        {
            next.Wait(next.Service.Accounts.SignIn());
            Assert.Equal(2023, next.Json("ClaimMail", "key", "welcome")["Code"]);
            Assert.Equal(run.Now.UtcDateTime.ToFileTimeUtc(), next.Json("LoadMailbox")["Mails"]!["welcome"]!["Status"]);
        }
        // "short" is over after 3 days but listed for 2 more. So after 3.5 days a claim is refused
        // while the mail still shows, and another 2 days later, at 5.5, it is gone.
        run.Now += TimeSpan.FromDays(3.5);
        Assert.Equal(2022, run.Json("ClaimMail", "key", "short")["Code"]);
        Assert.Equal(["short", "welcome"], Mails(run));
        run.Now += TimeSpan.FromDays(2);
        Assert.Equal(["welcome"], Mails(run));
        run.Wait(run.Service.SendMail("sent", "{}"));
        Assert.Equal(["sent", "welcome"], Mails(run));
    }

    [Fact]
    public void Messages_come_one_at_a_time_from_the_second_day_on_and_never_again()
    {
        using var run = Begin();
        Assert.Equal("[]", run.Call("GetAdminMessages"));
        run.Now += TimeSpan.FromDays(1);
        // Each call hands out one message, and the empty third list becomes null. The query is
        // lazy: the calls are made while the assertion reads it, and reading it again would ask
        // again.
        var keys = Enumerable.Range(0, 3).Select(_ => run.Json("GetAdminMessages")).Select(list => (string?)Unpack((string?)list.FirstOrDefault())?["Key"]);
        Assert.Equal(["second", "third", null], keys);
    }

    [Fact]
    public void A_message_that_came_while_the_clock_ran_ahead_and_was_lost_comes_before_its_day()
    {
        using var run = Begin();
        run.Now += TimeSpan.FromDays(1);
        // The moment the message was handed out. Given back as "since" after the clock was set
        // right, it brings the message again, although its day hasn't come.
        var ahead = run.Now.UtcDateTime.ToFileTimeUtc();
        Assert.NotEqual("[]", run.Call("GetAdminMessages"));
        run.Now -= TimeSpan.FromDays(1);
        Assert.Equal("[]", run.Call("GetAdminMessages"));
        Assert.Equal("second", Unpack((string?)run.Json("GetAdminMessages", "since", $"{ahead}").FirstOrDefault())?["Key"]);
    }

    [Fact]
    public void Who_began_while_the_clock_ran_ahead_has_his_mail_day_by_day_and_no_letter_twice()
    {
        using var run = Begin(new(2026, 6, 1, 9, 0, 0, TimeSpan.Zero));
        run.Now += TimeSpan.FromDays(1);
        var ahead = run.Now.UtcDateTime.ToFileTimeUtc();
        Assert.Equal("second", Message());
        // Back from June to March. The mails start over from the first day by the new clock, while
        // "second", handed out in June, counts as given.
        run.Now = new(2026, 3, 2, 9, 0, 0, TimeSpan.Zero);
        Assert.Equal(["welcome"], Mails(run));
        run.Now += TimeSpan.FromDays(1);
        Assert.Equal(["short", "welcome"], Mails(run));
        // Only "third" is left to hand out. Asked again later with a March time, the service has
        // nothing, and "second" comes back only for the very time it was given.
        Assert.Equal("third", Message(run.Now.UtcDateTime.ToFileTimeUtc()));
        run.Now += TimeSpan.FromMinutes(15);
        Assert.Null(Message(run.Now.UtcDateTime.ToFileTimeUtc()));
        Assert.Equal("second", Message(ahead)); // The game ended before it had that one.

        // Three days and a quarter of an hour on, "short" has ended but is still within its two
        // days of display. By June that is long past.
        run.Now += TimeSpan.FromDays(3);
        Assert.Equal(["short", "welcome"], Mails(run));
        run.Now = DateTimeOffset.FromFileTime(ahead); // Now it is that day.
        Assert.Equal(["welcome"], Mails(run));

        string? Message(long since = 0) => (string?)Unpack((string?)run.Json("GetAdminMessages", since > 0 ? "since" : null, $"{since}").FirstOrDefault())?["Key"];
    }

    [Fact]
    public void A_coupon_works_once_and_one_that_is_over_isnt_used_up()
    {
        using var run = Begin();
        Assert.Equal("invalid", run.Call("Coupon", "key", "NONE"));
        // The code is found whatever its case, and the answer names it as the content spells it.
        Assert.Equal("KITE", Unpack(run.Call("Coupon", "key", "kite"))!["Key"]);
        Assert.Equal("claimed", run.Call("Coupon", "key", "KITE"));
        // Asked twice on purpose: had the first try used the coupon up, the second would answer
        // "claimed", which Unpack can't parse.
        for (var i = 0; i < 2; i++) Assert.True((long)Unpack(run.Call("Coupon", "key", "OLD"))!["ExpiryTimestamp"]! < run.Now.UtcDateTime.ToFileTimeUtc());
    }

    [Theory]
    [InlineData("2026-03-02", "2026-03-06", "gold")] // A Monday.
    [InlineData("2026-03-08", "2026-03-06", "gold")] // That weekend's Sunday.
    [InlineData("2026-03-09", "2026-03-13", "power")]
    public void Each_weekend_has_its_buff_whenever_somebody_asks(string day, string friday, string buff)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(-5), "here", "here");
        // Eight in the evening at UTC-5 is already one o'clock of the next day in UTC. On Sunday 8
        // March it is thus Monday in UTC, and the weekend of the 6th must still count.
        using var run = new ServiceRun(content: Content, start: new(DateTime.Parse(day).AddHours(20), TimeSpan.FromHours(-5)), zone: zone);
        SettingsAnswer? answer = null;
        run.Service.Settings.Completed += given => answer = given;
        run.Wait(run.Service.Settings.Fetch());
        Assert.True(answer!.GetBool("a__leaderboard"));
        Assert.Equal("1.2.3", answer.GetText("a__v"));
        var weekends = Unpack(answer.GetText("a__e_b"))!["Elements"]!;
        Assert.Equal(buff, weekends[0]!["Id"]);
        // Midnight at UTC-5 is 05:00 UTC. The weekend ends three days later less a second, at
        // 23:59:59 on Sunday there.
        Assert.Equal(DateTime.Parse(friday).AddHours(5), DateTime.FromFileTimeUtc((long)weekends[0]!["Start"]!));
        Assert.Equal(DateTime.Parse(friday).AddDays(3).AddHours(5).AddSeconds(-1), DateTime.FromFileTimeUtc((long)weekends[0]!["End"]!));
        Assert.True(DateTime.FromFileTimeUtc((long)weekends.Last!["Start"]!) > run.Now.AddDays(91));

        run.Service.Tester.IsClosed = true;
        // Cleared first, so that an answer from the fetch above can't pass for a new one. While
        // closed, Completed isn't raised.
        answer = null;
        run.Wait(run.Service.Settings.Fetch());
        Assert.Null(answer);
    }

    [Fact]
    public void Festivals_take_turns_on_every_third_monday_for_years()
    {
        using var run = new ServiceRun(content: Content, start: new(2025, 12, 20, 12, 0, 0, TimeSpan.Zero));
        SettingsAnswer? answer = null;
        run.Service.Settings.Completed += given => answer = given;
        var begun = new List<(string Id, DateTime Start)>();
        // 800 days, one fetch a day, from December 2025 to February 2028, which crosses three
        // turns of the year.
        for (var day = 0; day < 800; day++, run.Now += TimeSpan.FromDays(1))
        {
            run.Wait(run.Service.Settings.Fetch());
            var listed = Read("a__e_m");
            Assert.Equal(4, listed.Select(live => live.Id).Distinct().Count());
            Assert.True(listed[0].Delete > run.Now.UtcDateTime);
            // Only the first in the list may have begun. A festival runs 14 days and is deleted
            // after 18, and the next starts after 21, so two never overlap.
            Assert.All(listed.Skip(1), live => Assert.True(live.Start > run.Now.UtcDateTime));
            Assert.All(listed, live => Assert.Equal((DayOfWeek.Monday, 14, 18), (live.Start.DayOfWeek, (live.End.AddSeconds(1) - live.Start).Days, (live.Delete.AddSeconds(1) - live.Start).Days)));
            // Notes each festival once, on the first day that finds it begun, for the check of the
            // order below.
            if (listed[0].Start <= run.Now.UtcDateTime && (begun.Count == 0 || begun[^1].Start != listed[0].Start)) begun.Add((listed[0].Id, listed[0].Start));

            var weekends = Read("a__e_w");
            Assert.Equal((13, "outing"), (weekends.Count, Assert.Single(weekends.Select(live => live.Id).Distinct())));
            Assert.True(weekends[0].Delete > run.Now.UtcDateTime && weekends[0].Start < run.Now.UtcDateTime.AddDays(7) && weekends[0].Start.DayOfWeek == DayOfWeek.Friday);
        }
        // 800 days hold about 38 turns of 21 days. Without this check the loop below would pass on
        // an empty list.
        Assert.True(begun.Count > 35);
        // Each start is 21 days after the last, and the names go round: after "snow" at index 3
        // comes (3 + 1) % 4 = 0, "kites".
        for (var i = 1; i < begun.Count; i++) Assert.Equal((21, begun[i].Id), ((begun[i].Start - begun[i - 1].Start).Days, Content.Festivals[(Content.Festivals.ToList().IndexOf(begun[i - 1].Id) + 1) % 4]));

        List<(string Id, DateTime Start, DateTime End, DateTime Delete)> Read(string setting) =>
            [.. Unpack(answer!.GetText(setting))!["Elements"]!.Select(live => ((string)live["Id"]!, Time(live["Start"]), Time(live["End"]), Time(live["Delete"])))];
        static DateTime Time(JToken? stamp) => DateTime.FromFileTimeUtc((long)stamp!);
    }

    [Fact]
    public void The_daily_choice_stays_until_its_day_is_over_and_closed()
    {
        // 14:00 in UTC+9 on the last day of the festival that began on 9 March. A select of -1
        // means that nothing is chosen yet.
        using var run = Begin(new(2026, 3, 22, 5, 0, 0, TimeSpan.Zero));
        var state = run.Json("RewardSelectGame_Info");
        Assert.Equal(("20260309", "20260322", "20260322", -1), ((string)state["first"]!, (string)state["last"]!, (string)state["date"]!, (int)state["select"]!));
        Assert.Equal(9, state["rewards"]!.Values<int>().Distinct().Count());
        Assert.Empty(state["results"]!);
        Assert.Equal(4, run.Json("RewardSelectGame_Select", "select", 4)["select"]);
        // The first choice stands: asking for 5 afterwards still answers 4.
        Assert.Equal(4, run.Json("RewardSelectGame_Select", "select", 5)["select"]);
        run.Now += TimeSpan.FromHours(10); // Another day in UTC+9.
        var over = run.Json("RewardSelectGame_Info");
        // At midnight in UTC+9 the results are out, but the state stays on the 22nd until
        // RewardSelectGame_Reward closes the day and moves on to the 23rd.
        Assert.Equal(("20260322", 4, 9, 1), ((string)over["date"]!, (int)over["select"]!, over["results"]!.Count(), (int)over["results"]![4]!));
        Assert.Equal(state["rewards"]!.ToString(), over["rewards"]!.ToString());
        var next = run.Json("RewardSelectGame_Reward");
        Assert.Equal(("20260323", -1), ((string)next["date"]!, (int)next["select"]!));
        Assert.Equal(-1, run.Json("RewardSelectGame_Select", "select", 5)["select"]); // Its festival is over.
    }

    /// <summary>In Auckland the festival of 9 March opens at 11:00 UTC of the day before.</summary>
    [Fact]
    public void The_first_choice_begins_with_the_festival_of_the_far_east()
    {
        // It is still 20:00 on 8 March in UTC+9, yet the state already carries the 9th and takes a
        // choice.
        using var run = Begin(new(2026, 3, 8, 11, 0, 0, TimeSpan.Zero));
        Assert.Equal(("20260309", 4), ((string)run.Json("RewardSelectGame_Info")["date"]!, (int)run.Json("RewardSelectGame_Select", "select", 4)["select"]!));
        run.Now += TimeSpan.FromHours(10); // The day itself.
        Assert.Equal(("20260309", 4, 0), Told(run.Json("RewardSelectGame_Info")));
        // Now the 9th is over in UTC+9, so its nine results show. The date stays, since nobody has
        // closed the day.
        run.Now += TimeSpan.FromDays(1);
        Assert.Equal(("20260309", 4, 9), Told(run.Json("RewardSelectGame_Info")));

        static (string, int, int) Told(JToken state) => ((string)state["date"]!, (int)state["select"]!, state["results"]!.Count());
    }

    private static ServiceRun Begin(DateTimeOffset? start = null)
    {
        var run = new ServiceRun(content: Content, start: start);
        run.Wait(run.Service.Accounts.SignIn());
        return run;
    }

    private static IEnumerable<string> Mails(ServiceRun run) => ((JObject)run.Json("LoadMailbox")["Mails"]!).Properties().Select(mail => mail.Name);
    /// <summary>
    /// Cuts off the leading "packed " by its length, without checking that it is there. Null stays
    /// null, so a missing message can be compared as such.
    /// </summary>
    private static JToken? Unpack(string? text) => text is null ? null : JToken.Parse(text["packed ".Length..]);
}
