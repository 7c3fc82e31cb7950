/*
 * Checks how the game and its built-in service work together: when answers arrive, what the end of
 * the game waits for, and what stays in the folder. Calls are mostly posted to the game's main
 * thread and answered as frames are stepped, so time is counted in game frames and seconds. The
 * exception is the test that runs a bare Application against the real clock.
 */
using System.Diagnostics;
using Backend;
using Engine;

namespace HollowLantern.Desktop.Tests;

/// <summary>The game's end of the online service that runs inside it.</summary>
public sealed class OwnServiceTests : ServiceTest
{
    /// <summary>
    /// One credential for both folders below, so that signing in leads to the same player.
    /// </summary>
    private static readonly Credential Somebody = new(IdentityProvider.Facebook, "somebody");

    [Fact]
    public void Each_answer_comes_in_the_frame_after_its_call_and_a_slow_one_later()
    {
        using var run = Start();
        run.Run(0.5);
        var frames = new List<long>();
        run.App.MainThread.Post(() => _ = CallThreeTimes());
        run.Step(5);
        // Each awaited call costs one frame, so three in a row end in frames 1, 2 and 3.
        Assert.Equal([1, 2, 3], frames);

        Platform.OwnService!.Delay = 2;
        Task slow = null!;
        run.App.MainThread.Post(() => slow = Service.Functions.Call("CheckWhitelist")); // As the game calls: there it is answered too.
        run.Step();
        // After 1.9 seconds the delay of 2 is not over; 0.2 more takes it past.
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
    public void The_end_of_the_game_takes_the_answers_that_are_under_way()
    {
        var isAnswered = false;
        var run = Start();
        run.Run(0.5);
        run.App.Lifetime.Quitting += () => run.App.Lifetime.Await(Ask());
        // The test steps no further, so disposing has to bring in the answer that the handler
        // asked it to await.
        run.Dispose();
        Assert.True(isAnswered);
        Assert.Empty(run.Errors); // It would tell of what it cuts off.

        async Task Ask()
        {
            await Service.Functions.Call("CheckWhitelist");
            isAnswered = true;
        }
    }

    [Fact]
    public void A_service_that_does_not_answer_holds_no_window_open()
    {
        // As players have it: driven runs wait for the last upload.
        var app = new Application(new() { ContentFolder = Folders.Content, DataFolder = Path.Combine(Folder, "data"), Seed = 1 });
        app.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(app);
        var way = WayToPlay.Play();
        // Steps in real time, with a pause of a millisecond, and gives up after 200 seconds.
        for (var start = Stopwatch.GetTimestamp(); way.MoveNext(); Thread.Sleep(1))
        {
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 200);
            app.Step(1 / 30.0);
        }
        UserData.Data.SetPlayTime(1234);
        // Far longer than the end may take, so the upload cannot be answered in time.
        Platform.OwnService!.Delay = 60;
        var faults = new List<string>();
        app.Log.Written += line => { if (line.IsFault) faults.Add(line.Text); };
        var end = Stopwatch.GetTimestamp();
        app.Dispose();
        // Shows that the end did wait a little for the service before it let go.
        Assert.True(Stopwatch.GetElapsedTime(end).TotalSeconds > 0.25);
        Assert.Empty(faults); // After some seconds it would cut off what it waits for, and tell.
        // Clears the static save, so that 1234 has to be read from the folder.
        UserData.Data = new();
        using var next = Start();
        next.RunUntil(() => Main.IsSystemReady || UIManager.Instance.GetOpenedUI<UITerms>().Exists(), 5);
        Assert.Equal(1234, UserData.Data.PlayTimeSeconds); // The save of this machine is enough.
    }

    [Fact]
    public void Folders_that_share_a_service_have_one_player_and_each_its_own_session()
    {
        var service = Path.Combine(Folder, "shared");
        var players = new List<string?>();
        foreach (var data in new[] { "a", "b", "a" })
        {
            using var run = Start(data, service);
            run.Run(0.5);
            // The first two rounds drop the session and sign in by credential. The third is back
            // in folder "a", finds the session kept there and signs in without one.
            if (players.Count < 2)
            {
                Do(run, () => Service.Accounts.SignOut(clearCredentials: true));
                Assert.False(Service.Accounts.HasSessionToken);
                Do(run, () => Service.Accounts.SignIn(Somebody));
            }
            else
            {
                Assert.True(Service.Accounts.HasSessionToken);
                Do(run, () => Service.Accounts.SignIn());
            }
            players.Add(Service.Accounts.PlayerId);
        }
        Assert.Single(players.Distinct());
        // The service's data lies in the shared folder, not beside the game's own.
        Assert.False(Directory.Exists(Path.Combine(Folder, "a", "Service")));
        Assert.DoesNotContain(players[0]!, File.ReadAllText(Path.Combine(Folder, "a", "preferences.json")));
    }

    [Fact]
    public void What_operators_tell_a_player_is_shown_at_the_next_start_and_remembered()
    {
        using (var first = Start())
        {
            first.GoToPlay();
            Do(first, () => PlatformManager.Instance.OwnService!.Service.Ban(true, "Too kind to ghosts"));
        }
        using var run = Start();
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is { UIState: UIStateType.Opened }, 5);
        // The notice counts as seen once it is closed, so the date is still 0 while it is open.
        Assert.Equal(0, UserData.Data.PlatformNotificationDate);
        UIManager.Instance.GetOpenedUI<UICommon>()!.Close();
        run.GoToPlay();
        Assert.True(UserData.Data.PlatformNotificationDate > 0);
    }

    [Fact]
    public void After_the_end_nothing_writes_into_the_folder_of_that_game()
    {
        using (var run = Start()) run.GoToPlay();
        Assert.Null(QuenAsset.Surroundings.Scene);
        // Asking for the path after the end throws, so late code gets no folder to write to.
        Assert.Throws<InvalidOperationException>(() => DataUtil.DataPath);
        Assert.False(PlatformManager.Instance.IsGamePlaying);
    }

    [Fact]
    public void Only_the_game_opens_the_service()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = Folder });
        // Use sets the game up without opening it, so the service stays unstarted, makes no
        // folder, and the network counts as out of reach.
        Main.Use(run.App);
        run.Run(0.1);
        Assert.True(C.IsNetworkNotReachable);
        Assert.False(Service.Start.IsInitialized);
        Assert.False(Directory.Exists(Path.Combine(Folder, "Service")));
    }
}
