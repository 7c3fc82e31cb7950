/*
 * Checks leaderboards, profiles and statistics through PlatformManager, against the service inside
 * the game. The constructor opens the game, waits for the terms, signs out and switches
 * leaderboards on, so each test decides when a player is signed in. Platform calls answer through
 * callbacks while the game is stepped; Ask turns such a call into a plain return value, and SignIn
 * and most assertions are built on it. Faults are brought about through the service's Tester.
 */
using Backend;
using Engine;
using MasterData;

namespace HollowLantern.Desktop.Tests;

/// <summary>Boards and what players show each other, with the service that runs inside the game.</summary>
public sealed class LeaderboardTests : IDisposable
{
    private const MasterLeaderboardType Board = MasterLeaderboardType.Rank;

    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    private readonly Driver _run;

    public LeaderboardTests()
    {
        _run = new(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder });
        _run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(_run.App);
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UITerms>().Exists(), 10); // The title has signed in, and waits.
        SignOut();
        Platform.RemoteConfig.IsLeaderboardAvailable = true;
    }

    private static PlatformManager Platform => PlatformManager.Instance;

    public void Dispose()
    {
        _run.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void A_player_finds_his_place_among_the_others()
    {
        SignIn();
        var own = Ask<LeaderboardData>(then => Platform.GetLeaderboardPlayerScore(Board, then));
        // A player without a score is no error: the answer is Success with an empty entry, and for
        // the range a null list.
        Assert.Equal((ResultCode.Success, default), own);
        Assert.Equal((ResultCode.Success, null), Ask<List<LeaderboardData>?>(then => Platform.GetLeaderboardPlayerRange(Board, then)));

        Assert.Equal(ResultCode.Success, Ask(then => Platform.SummitLeaderboardScore(Board, 1e6, onResult: then)));
        own = Ask<LeaderboardData>(then => Platform.GetLeaderboardPlayerScore(Board, then));
        Assert.Equal((1, MasterLeaderboardTierType.BrickGod, 1e6, true), (own.Item2.Rank, own.Item2.Tier, own.Item2.Score, own.Item2.IsLoaded));
        // The answer is also kept locally, where it can be read without another call.
        Assert.Equal(own.Item2, Platform.GetLeaderboardData(Board, Platform.GameServiceUserId));

        var page = Ask<List<LeaderboardData>?>(then => Platform.GetLeaderboardScores(Board, 1, then)).Item2!;
        // The number passed is an offset from zero: 1 skips the first place, so a page of three
        // would hold ranks 2, 3 and 4.
        Assert.Equal(Enumerable.Range(2, page.Count), page.Select(entry => entry.Rank));
        // An offset past the end is a Success with no list, while a negative one is refused.
        Assert.Equal((ResultCode.Success, null), Ask<List<LeaderboardData>?>(then => Platform.GetLeaderboardScores(Board, 5000, then)));
        Assert.Equal(ResultCode.UnsupportedFeature, Ask<List<LeaderboardData>?>(then => Platform.GetLeaderboardScores(Board, -1, then)).Item1);
    }

    [Fact]
    public void What_hinders_a_call_is_told_in_one_order()
    {
        // Hindrances are piled up here, and the code that comes back shows which is looked at
        // first. Being signed out outranks the missing feature, a closed service outranks it too,
        // and a wrong board outranks both of the latter.
        Platform.RemoteConfig.IsLeaderboardAvailable = false;
        Assert.Equal(ResultCode.NotLogined, Send(Board));
        SignIn();
        Assert.Equal(ResultCode.UnsupportedFeature, Send(Board));
        Platform.OwnService!.Service.Tester.IsClosed = true;
        Assert.Equal(ResultCode.NetworkNotReachable, Send(Board));
        Assert.Equal(ResultCode.InvalidArgument, Send(MasterLeaderboardType.None));
        Platform.OwnService.Service.Tester.IsClosed = false;
        Platform.RemoteConfig.IsLeaderboardAvailable = true;
        // With nothing else in the way, a single failing store call shows up as the leaderboard's
        // own error.
        Platform.OwnService.Service.Tester.FailNext(1, StoreFault.Other);
        Assert.Equal(ResultCode.LeaderboardError, Send(Board));

        ResultCode Send(MasterLeaderboardType board) => Ask(then => Platform.SummitLeaderboardScore(board, 1, onResult: then));
    }

    [Fact]
    public void Another_player_is_known_after_a_second_try_too()
    {
        var other = Top();
        Assert.False(Platform.GetUserProfile(other)!.IsLoaded);
        // One failure and then a success: the failed load must not be remembered as an answer.
        Platform.OwnService!.Service.Tester.FailNext(1, StoreFault.Other);
        Assert.Equal(ResultCode.CloudCodeError, Ask(then => Platform.LoadUserProfiles([other], then)));
        Assert.Equal(ResultCode.Success, Ask(then => Platform.LoadUserProfiles([other], then)));
        Assert.True(Platform.GetUserProfile(other) is { IsLoaded: true, Name.Length: > 0 });

        Assert.Equal(ResultCode.Success, Ask(then => Platform.LoadUserStatistics(other, then)));
        Assert.True(Platform.GetUserStatistics(other) is { IsLoaded: true, TotalPower: > 0 });

        var places = new List<bool>();
        Platform.OnLeaderboardDataUpdated += _ => places.Add(Platform.GetLeaderboardData(Board, other).IsLoaded);
        Assert.Equal(ResultCode.Success, Ask(then => Platform.GetLeaderboardScores(other, then)));
        // Listeners are told more than once: at first while the place is not loaded yet, at last
        // when it is.
        Assert.Equal((false, true), (places[0], places[^1]));
        Platform.OwnService.Service.Tester.FailNext(1, StoreFault.Other);
        Assert.Equal(ResultCode.CloudCodeError, Ask(then => Platform.GetLeaderboardScores(other, then)));
        // A failed reload also drops the place that was known before.
        Assert.Equal(default, Platform.GetLeaderboardData(Board, other));

        string Top()
        {
            SignIn();
            var top = Ask<List<LeaderboardData>?>(then => Platform.GetLeaderboardScores(Board, 0, then)).Item2![0].UserId!;
            SignOut(); // None of the rest needs a player.
            return top;
        }
    }

    [Fact]
    public void The_own_profile_comes_from_the_save_alone()
    {
        SignIn();
        UserData.Data.UserId = Platform.GameServiceUserId; // The title does so with the player's save.
        var told = new List<(UserData? Save, ServiceUserProfile? Profile)>();
        Platform.OnUserProfileUpdated += (save, profile) => told.Add((save, profile));
        UserData.Data.UserName = "Ann";
        var own = Platform.GetUserProfile(Platform.GameServiceUserId);
        Assert.Equal([(null, own)], told);
        Assert.Equal("Ann", own!.Name);

        // Marked as not loaded, with another name put into the service, so that a load which took
        // the service's word would turn Ann into Bob. The count of 1 shows that no listener was
        // told again either.
        own.IsLoaded = false;
        var stored = Platform.Service.Store.Save(new Dictionary<string, StoredValue> { ["profile"] = "{\"name\":\"Bob\"}" });
        _run.RunUntil(() => stored.IsCompleted, 5);
        Assert.Equal(ResultCode.Success, Ask(then => Platform.LoadUserProfiles([own.Id!], then)));
        Assert.Equal(("Ann", 1), (own.Name, told.Count));

        SignOut();
        UserData.Data.UserName = "Cleo";
        // Signed out there is no profile to pass on, so listeners get the save instead.
        Assert.Equal((UserData.Data, null), told[^1]);
    }

    private void SignOut()
    {
        _ = Platform.Service.Accounts.SignOut(clearCredentials: true);
        // The task is not awaited, because its answer needs the game's frames; stepping brings it
        // in.
        _run.RunUntil(() => !Platform.IsGameServiceLogined, 5);
        _run.Step(2);
    }

    private void SignIn() => Assert.Equal(ResultCode.Success, Ask(then => Platform.Login(IdProviderType.None, then)));

    /// <summary>
    /// Fits calls without a value to the method below, by adding a 0 that is thrown away again.
    /// </summary>
    private ResultCode Ask(Func<Action<ResultCode, string?>, Task> call) => Ask<int>(then => call((code, text) => then(code, text, 0))).Item1;

    /// <summary>
    /// Posts the call to the game's main thread and steps until its callback has come. The answer
    /// is nullable so that a default value still counts as one, and the text beside the code is
    /// dropped.
    /// </summary>
    private (ResultCode, T) Ask<T>(Func<Action<ResultCode, string?, T>, Task> call)
    {
        (ResultCode, T)? answer = null;
        _run.App.MainThread.Post(() => _ = call((code, _, value) => answer = (code, value)));
        _run.RunUntil(() => answer is not null, 5);
        return answer!.Value;
    }
}
