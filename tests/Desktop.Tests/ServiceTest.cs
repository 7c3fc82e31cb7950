using Backend;
using Engine;

namespace HollowLantern.Desktop.Tests;

/// <summary>Runs of the game with the online service inside it, each in a data folder of the test's own.</summary>
public abstract class ServiceTest : IDisposable
{
    protected string Folder { get; } = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    protected static PlatformManager Platform => PlatformManager.Instance;
    protected static IOnlineService Service => Platform.Service;

    public void Dispose() => Directory.Delete(Folder, true);

    protected Driver Start(string data = "data", string? service = null)
    {
        var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = Path.Combine(Folder, data) });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App, service);
        return run;
    }

    /// <summary>A run whose player is signed in and has the better of his saves, as after the title.</summary>
    protected Driver Enter(string data = "data", string? service = null)
    {
        var run = Start(data, service);
        run.RunUntil(() => Platform.IsInitialized, 2);
        run.Run(0.5);
        if (Platform.IsGameServiceLogined) return run; // The title does all that.
        Do(run, () => Platform.Login(Platform.GetDefaultIdProvider(), null));
        Do(run, () => UserData.LoadFromCloud(null));
        return run;
    }

    /// <summary>Calls as the game does, from within a frame, and waits for the end.</summary>
    protected static void Do(Driver run, Func<Task> call)
    {
        Task? task = null;
        run.App.MainThread.Post(() => task = call());
        run.RunUntil(() => task is { IsCompleted: true }, 5);
        task!.GetAwaiter().GetResult();
    }

    protected static ResultCode Answer(Driver run, Func<Action<ResultCode, string?>, Task> call)
    {
        var answers = new List<ResultCode>();
        Do(run, () => call((code, _) => answers.Add(code)));
        run.RunUntil(() => answers.Count > 0, 5);
        return Assert.Single(answers);
    }
}
