/// <summary>The boards, with one player among invented ones.</summary>
public sealed class RankTests
{
    /// <summary>
    /// The one board in these tests; Content, Send and the loads all have to use the same name.
    /// </summary>
    private const string Name = "rank_v2";

    /// <summary>A hundred players who have 0 to 99 points; the last one gains ten a day.</summary>
    private static readonly ServiceContent Content = new()
    {
        Boards = [Name],
        Road = [new() { Day = 0, Rank = 1 }, new() { Day = 10, Rank = 5, Scores = new Dictionary<string, double> { [Name] = 0 } }, new() { Day = 1010, Rank = 9, Scores = new Dictionary<string, double> { [Name] = 1000 }, Statistics = "{\"c_g\":7}" }],
        Players = [.. Enumerable.Range(0, 100).Select(i => new InventedPlayer { Id = "invented" + i, Name = "Nr. " + i, Start = 10 + i, Pace = i == 0 ? 10 : 0 })],
    };

    [Fact]
    public void The_best_score_counts_and_the_own_entry_stands_between_its_neighbours()
    {
        using var run = Begin();
        Assert.Null(run.Wait(run.Service.Ranks.LoadOwn(Name)));
        Assert.Empty(run.Wait(run.Service.Ranks.LoadAround(Name, 10)));
        // The invented players have whole points from 0 to 99, so 49.5 ties with nobody. The lower
        // 12 that follows it is taken with code 0 but does not replace it.
        foreach (var score in new[] { -0.5, 49.5, 12 }) Assert.Equal(0, Send(run, score));
        Assert.Equal(900, Send(run, double.NaN));

        var own = run.Wait(run.Service.Ranks.LoadOwn(Name))!;
        // Ranks count from zero: the 50 players with 50 to 99 points stand above 49.5, which makes
        // the own rank 50.
        Assert.Equal((50, 49.5, "gold"), (own.Rank, own.Score, own.Tier));
        var around = run.Wait(run.Service.Ranks.LoadAround(Name, 10));
        Assert.Equal(Enumerable.Range(40, 21), around.Select(entry => entry.Rank));
        Send(run, 1e9);
        // With 1e9 points the own rank is 0 and nobody stands above, so only the own entry and the
        // ten below it are left of the 21.
        Assert.Equal(11, run.Wait(run.Service.Ranks.LoadAround(Name, 10)).Count);
        Assert.Equal("brickgod", run.Wait(run.Service.Ranks.LoadPage(Name, 0, 25))[0].Tier);
        // With the own entry the board has 101 entries, so a page from 100 holds just the last one
        // and a page from 101 is empty.
        Assert.Equal([100], run.Wait(run.Service.Ranks.LoadPage(Name, 100, 25)).Select(entry => entry.Rank));
        Assert.Empty(run.Wait(run.Service.Ranks.LoadPage(Name, 101, 25)));
    }

    [Fact]
    public void Invented_players_go_on_by_the_clock_and_show_who_they_are()
    {
        using var run = Begin();
        Assert.Equal(100, Place());
        // The road gives one point a day from day 10 on, and invented0 covers ten of its days in
        // one: 5.05 days make 50.5 points. The 49 players with 51 to 99 points stay above him,
        // hence place 50.
        run.Now += TimeSpan.FromDays(5.05);
        Assert.Equal(50, Place());
        run.Now += TimeSpan.FromDays(200);
        Assert.Equal(1, Place());

        run.Save("profile", "{\"id\":\"somebody else\",\"name\":\"Ann\"}");
        var me = run.Service.Accounts.PlayerId!;
        // The answer keeps the order of the ids and leaves out the unknown one. The own id comes
        // from the account, not from the saved profile, which names somebody else.
        var profiles = run.Json("LoadUserProfiles", "userIds", new[] { me, "nobody", "invented0" });
        Assert.Equal([(me, "Ann"), ("invented0", "Nr. 0")], profiles.Select(profile => ((string)profile["id"]!, (string)profile["name"]!)));
        // By now invented0 is past the last stop of the road, so he shows that stop's statistics
        // with his id put in.
        Assert.Equal("packed {\"c_g\":7,\"id\":\"invented0\"}", run.Call("LoadUserStatistics", "userId", "invented0"));
        Assert.Equal("", run.Call("LoadUserStatistics", "userId", me));

        int Place() => (int)run.Json("LoadUserLeaderboardScores", "userId", "invented0")[Name]!["rank"]! + 1;
    }

    private static int Send(ServiceRun run, double score)
    {
        var answer = run.Wait(run.Service.Functions.Call("SummitScore", new Dictionary<string, object> { ["leaderboard"] = Name, ["score"] = score, ["metadata"] = "" }));
        return (int)Newtonsoft.Json.Linq.JToken.Parse(answer)["Code"]!;
    }

    private static ServiceRun Begin()
    {
        var run = new ServiceRun(content: Content);
        run.Wait(run.Service.Accounts.SignIn());
        return run;
    }
}
