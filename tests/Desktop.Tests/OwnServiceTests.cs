using QuenAsset;
using System.Diagnostics;
using Backend;
using Engine;

namespace HollowLantern.Desktop.Tests;

/// <summary>The game's end of the online service that runs inside it.</summary>
public sealed class OwnServiceTests : IDisposable
{
    private static readonly Credential Somebody = new(IdentityProvider.Facebook, "somebody");
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    private static IOnlineService Service => PlatformManager.Instance.Service;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Each_answer_comes_in_the_frame_after_its_call_and_a_slow_one_later()
    {
        using var run = Start();
        run.Run(0.5);
        var frames = new List<long>();
        run.App.MainThread.Post(() => _ = CallThreeTimes());
        run.Step(5);
        Assert.Equal([1, 2, 3], frames);

        PlatformManager.Instance.OwnService!.Delay = 2;
        Task slow = null!;
        run.App.MainThread.Post(() => slow = Service.Functions.Call("CheckWhitelist")); // As the game calls: there it is answered too.
        run.Step();
        run.Run(1.9);
        Assert.False(slow.IsCompleted);
        run.Run(0.2);
        Assert.True(slow.IsCompletedSuccessfully);

        async Task CallThreeTimes()
        {
            var first = run.App.Clock.Frame;
            for (var i = 0; i < 3; i++)
            {
                await Service.Functions.Call("CheckWhitelist");
                frames.Add(run.App.Clock.Frame - first);
            }
        }
    }

    [Fact]
    public void A_player_signs_in_and_out_and_a_failed_sign_in_can_be_tried_again()
    {
        using var run = Start();
        var platform = PlatformManager.Instance;
        run.RunUntil(() => platform.IsInitialized, 2);
        run.RunUntil(() => platform.IsGameServiceLogined, 2); // The title does so by itself.
        run.Run(0.5);
        var player = platform.GameServiceUserId;
        Assert.NotEmpty(player);
        Assert.Equal(player, UserData.Data.UserId);
        Assert.Equal([IdProviderType.GooglePlayGames], platform.LinkedIdProviders);
        Assert.Equal(ResultCode.AlreadyLogined, Answer(then => platform.Login(IdProviderType.None, then)));

        Assert.Equal(ResultCode.Success, Answer(platform.Logout));
        run.Step(2);
        Assert.False(platform.IsGameServiceLogined);
        Assert.False(platform.IsAutoLoginAvailable());
        Assert.Equal(ResultCode.NotLogined, Answer(platform.Logout));

        platform.OwnService!.Service.Tester.FailNext(1, StoreFault.Other);
        Assert.Equal(ResultCode.LoginError, Answer(then => platform.Login(IdProviderType.GooglePlayGames, then)));
        Assert.Equal(ResultCode.Success, Answer(then => platform.Login(IdProviderType.GooglePlayGames, then)));
        Assert.Equal(player, platform.GameServiceUserId);

        ResultCode Answer(Func<Action<ResultCode, string?>, Task> call)
        {
            ResultCode? answer = null;
            _ = call((code, _) => answer = code);
            run.RunUntil(() => answer is not null, 5);
            return answer!.Value;
        }
    }

    [Fact]
    public void A_save_comes_back_from_the_cloud_and_its_backup_when_it_is_damaged()
    {
        using var run = Start();
        var platform = PlatformManager.Instance;
        run.RunUntil(() => platform.IsInitialized, 2);
        run.RunUntil(() => platform.IsGameServiceLogined, 2);
        run.Run(0.5);
        Assert.Equal((ResultCode.Success, null), Load());

        var save = new UserData();
        save.SetPlayTime(77);
        ResultCode? saved = null;
        Await(platform.SaveToCloud(save, null, PlatformManager.UserDataCloudSaveModeType.DefaultWithMainBackup, UserData.DataOptions, (code, _) => saved = code));
        Assert.Equal(ResultCode.Success, saved);
        Assert.Equal((ResultCode.Success, 77), Load());

        Await(Service.Store.Save(new Dictionary<string, StoredValue> { ["ud"] = new byte[] { 1, 2, 3 } }));
        Assert.Equal((ResultCode.Success, 77), Load());

        var newer = new UserData();
        newer.SetVersion("99.0.0");
        Await(platform.SaveToCloud(newer, null, PlatformManager.UserDataCloudSaveModeType.Default, UserData.DataOptions, null));
        Assert.Equal((ResultCode.CloudDataError, null), Load());

        (ResultCode, int?) Load()
        {
            (ResultCode, int?) answer = default;
            Await(platform.LoadFromCloud(UserData.DataOptions, (code, _, set) => answer = (code, set.Latest?.PlayTimeSeconds)));
            return answer;
        }

        void Await(Task task) => run.RunUntil(() => task.IsCompleted, 5);
    }

    [Fact]
    public void Who_deletes_the_saves_goes_on_from_the_last_upload()
    {
        string player;
        using (var run = Start())
        {
            run.Run(1);
            player = PlatformManager.Instance.GameServiceUserId;
            UserData.Data.SetPlayTime(1234);
            UserData.Data.SetLiveTimestamp(Timestamp.Now);
            ResultCode? saved = null;
            _ = UserData.SaveToCloud((code, _) => saved = code);
            run.RunUntil(() => saved is not null, 5);
            Assert.Equal(ResultCode.Success, saved);
        }
        var files = Directory.GetFiles(Path.Combine(_folder, "data"), "ud*", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        foreach (var file in files) File.Delete(file);
        using (var run = Start())
        {
            run.Run(1);
            Assert.Equal(player, PlatformManager.Instance.GameServiceUserId);
            Assert.Equal(1234, UserData.Data.PlayTimeSeconds);
        }
    }

    [Fact]
    public void The_end_of_the_game_takes_the_answers_that_are_under_way()
    {
        var isAnswered = false;
        var start = 0L;
        using (var run = Start())
        {
            run.Run(0.5);
            run.App.Lifetime.Quitting += () => run.App.Lifetime.Await(Ask());
            start = Stopwatch.GetTimestamp();
        }
        Assert.True(isAnswered);
        Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 4);

        async Task Ask()
        {
            await Service.Functions.Call("CheckWhitelist");
            isAnswered = true;
        }
    }

    [Fact]
    public void Folders_that_share_a_service_have_one_player_and_each_its_own_session()
    {
        var service = Path.Combine(_folder, "shared");
        var players = new List<string?>();
        foreach (var data in new[] { "a", "b", "a" })
        {
            using var run = Start(data, service);
            run.Run(0.5);
            if (players.Count < 2)
            {
                Finish(run, Service.Accounts.SignOut(clearCredentials: true));
                Assert.False(Service.Accounts.HasSessionToken);
                Finish(run, Service.Accounts.SignIn(Somebody));
            }
            else
            {
                Assert.True(Service.Accounts.HasSessionToken);
                Finish(run, Service.Accounts.SignIn());
            }
            players.Add(Service.Accounts.PlayerId);
        }
        Assert.Single(players.Distinct());
        Assert.False(Directory.Exists(Path.Combine(_folder, "a", "Service")));
        Assert.DoesNotContain(players[0]!, File.ReadAllText(Path.Combine(_folder, "a", "preferences.json")));
    }

    [Fact]
    public void Only_the_game_opens_the_service()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder });
        Main.Use(run.App);
        run.Run(0.1);
        Assert.True(C.IsNetworkNotReachable);
        Assert.False(Service.Start.IsInitialized);
        Assert.False(Directory.Exists(Path.Combine(_folder, "Service")));
    }

    private static void Finish(Driver run, Task call)
    {
        run.RunUntil(() => call.IsCompleted, limit: 1);
        call.GetAwaiter().GetResult();
    }

    private Driver Start(string data = "data", string? service = null)
    {
        var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = Path.Combine(_folder, data) });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App, service);
        return run;
    }
}
