using Engine;
using MasterData;
using QuenAsset;
using static HollowLantern.LeaderboardPanel.DisplayType;

namespace HollowLantern.Features.Tests.Leaderboard;

/// <summary>The boards with the players that the service invents, and a new player who stands last among them.</summary>
public class LeaderboardTests : IClassFixture<GameRun>
{
    private readonly GameRun _run;

    public LeaderboardTests(GameRun run)
    {
        _run = run;
        foreach (var contents in new[] { ContentsType.Leaderboard, ContentsType.Event, ContentsType.ChallengeLicence }) UserData.Data.UnlockContents(contents);
    }

    [Fact]
    public void The_wheel_leads_to_the_last_place_and_among_neighbours_back_up_to_better_ones()
    {
        var board = Open(out var screen);
        var top = board.GetDataList(Top);
        Assert.Equal(Enumerable.Range(1, 25), Places(top));
        var last = 0;
        while (top.Count > last)
        {
            last = top.Count;
            Turn(board, -60);
        }
        Assert.Equal(Enumerable.Range(1, last), Places(top));
        Assert.Contains(top, row => row.LeaderboardData.UserId == UserData.Data.UserId);

        screen.ToggleDisplayType();
        _run.Run(1.5);
        var near = board.GetDataList(AroundMe);
        Assert.Contains(near, row => row.LeaderboardData.UserId == UserData.Data.UserId);
        Turn(board, -60); // Nobody stands below; that says nothing of those above.
        var first = Places(near).First();
        Turn(board, 60);
        Assert.Equal(Enumerable.Range(first - 10, last - first + 11), Places(near));
        Assert.Equal(Enumerable.Range(1, last), Places(top));
        screen.ToggleDisplayType();
        Close(screen);
    }

    [Theory]
    [InlineData("rank", "tabRank")]
    [InlineData("wall", "tabWall")]
    [InlineData("licence", "tabLicence")]
    public void A_finger_pulls_every_board_to_its_last_player(string name, string tab)
    {
        Open(out var screen);
        Tap(tab, screen.Object);
        _run.Run(2);
        var board = GameRun.Part(screen, name).Get<LeaderboardPanel>()!;
        var (list, rows) = (GameRun.Part(board.Object, "scrollPanel"), board.GetDataList(Top));
        for (var (last, still) = (0, 0); still < 8; still = rows.Count > last ? 0 : still + 1)
        {
            last = rows.Count;
            _run.Drag(list, 0, 600, frames: 4);
            _run.Run(1.5);
        }
        Assert.True(rows.Count > 50, $"{rows.Count} players");
        Assert.Equal(Enumerable.Range(1, rows.Count), Places(rows));
        var end = list.Get<ScrollPanel>()!.GetComponentAtIndex(rows.Count - 1);
        Assert.True(end.Exists() && end.Object.IsActive); // The last place is seen.
        Tap("tabRank", screen.Object);
        Close(screen);
    }

    [Fact]
    public void A_page_that_comes_late_goes_to_the_list_that_asked_for_it()
    {
        var board = Open(out var screen);
        _run.App.MainThread.Post(() => board.Load(upperBound: false));
        _run.Run(0.3);
        screen.ToggleDisplayType();
        _run.Run(3);
        Assert.Equal(Enumerable.Range(1, 50), Places(board.GetDataList(Top)));
        var near = Places(board.GetDataList(AroundMe)).ToArray();
        Assert.Equal(Enumerable.Range(near[0], near.Length), near);
        screen.ToggleDisplayType();
        Close(screen);
    }

    [Fact]
    public void Without_a_way_to_the_service_the_boards_say_so_and_come_back_by_themselves()
    {
        ServiceCommands.Service_Open(false);
        _run.Run(1.5);
        var board = Open(out var screen);
        Assert.True(GameRun.Part(board.Object, "unreached").IsActive);
        Assert.False(UIManager.Instance.IsLoading);
        ServiceCommands.Service_Open(true);
        _run.Run(4);
        Assert.False(GameRun.Part(board.Object, "unreached").IsActive);
        Assert.Equal(25, board.GetDataCount());
        Close(screen);
    }

    [Fact]
    public void A_failed_page_blocks_nothing_and_is_asked_for_again_when_the_list_is_pulled()
    {
        _run.App.MainThread.Post(() => ServiceCommands.Service_Fail(2));
        var board = Open(out var screen);
        Assert.False(UIManager.Instance.IsLoading);
        Assert.Equal(0, board.GetDataCount());
        _run.Run(3);
        Assert.Equal((0, true), (board.GetDataCount(), GameRun.Part(board.Object, "failed").IsActive));
        Turn(board, 1);
        Assert.Equal((25, false), (board.GetDataCount(), GameRun.Part(board.Object, "failed").IsActive));
        Close(screen);
    }

    [Fact]
    public void A_tap_on_a_row_leads_to_a_full_profile_that_only_its_owner_can_change()
    {
        var board = Open(out var screen);
        Tap("viewTop", board.Object);
        var profile = Profile();
        Assert.False(GameRun.Part(profile, "choice").IsActive);
        Assert.True(GameRun.Part(profile, "totalPower").Get<ProfileOverallInfoPanel.ValueInfo>() is { } power && GameRun.Part(power.Object, "text").IsActive);
        Assert.Equal("#1", GameRun.Part(GameRun.Part(profile, "onRanks"), "textRank").Get<Text>()!.Content);
        Close(profile);
        Tap("myRank", board.Object);
        Assert.True(GameRun.Part(Profile(), "choice").IsActive);
        Close(Profile());
        Close(screen);
        Assert.DoesNotContain(_run.Errors, error => !error.Contains("Get leaderboard")); // Another test lets those fail.

        UIProfile Profile()
        {
            _run.Run(2);
            Assert.True(UIManager.Instance.GetOpenedUI<UIProfile>(out var opened));
            return opened!;
        }
    }

    [Theory]
    [InlineData(MasterLeaderboardType.ChallengeWall, 1234.9, "1,234m")]
    [InlineData(MasterLeaderboardType.Rank, 0, "1")]
    [InlineData(MasterLeaderboardType.Rank, -100, "0")]
    [InlineData(MasterLeaderboardType.ChallengeLicence, 2, "100")]
    public void Scores_are_powers_of_ten_except_the_walls_distance(MasterLeaderboardType type, double score, string text) =>
        Assert.Equal(text, type.DisplayScore(score));

    private static IEnumerable<int> Places(List<LeaderboardView.ViewData> rows) => rows.Select(row => row.LeaderboardData.Rank);

    private LeaderboardPanel Open(out UILeaderboard screen)
    {
        screen = _run.Open<UILeaderboard>();
        _run.Run(2);
        return GameRun.Part(screen, "rank").Get<LeaderboardPanel>()!;
    }

    private void Turn(LeaderboardPanel board, float notches)
    {
        var list = GameRun.Part(board.Object, "scrollPanel");
        _run.Wheel(list, notches);
        _run.Run(1);
        _run.Wheel(list, Math.Sign(notches));
        _run.Run(1.5);
    }

    private void Tap(string part, SceneObject whole) => _run.Tap(GameRun.Part(whole, part));

    private void Close(UIBase screen)
    {
        screen.Close();
        _run.Run(1);
    }
}
