using Engine;

// What there is one of belongs to the whole program.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace HollowLantern.Features.Tests;

/// <summary>The whole game with the content that players get, in play on a new save. One run serves all tests of a class: <c>IClassFixture&lt;GameRun&gt;</c>.</summary>
public sealed class GameRun : Driver
{
    private readonly string _folder;
    private int _wantedErrors;

    public GameRun() : this(withTutorials: false) { }

    private GameRun(bool withTutorials, string? save = null) : this(FolderWith(save), withTutorials) { }

    private GameRun(string folder, bool withTutorials) : base(new DriverOptions { ContentFolder = Repository.PathTo("build", "content"), DataFolder = folder, Seed = 1 })
    {
        _folder = folder;
        App.Log.ConsoleLevel = LogLevel.Error + 1;
        try
        {
            Main.Open(App);
            this.GoToPlay(withTutorials: withTutorials);
        }
        catch
        {
            Dispose(); // Nobody else would, and the next run shall not meet it.
            throw;
        }
    }

    /// <summary>As a new player has it, from the first hint on. Else those of the first minutes are over.</summary>
    public static GameRun WithTutorials() => new(withTutorials: true);

    /// <summary>Of someone who has played for three hundred days: nearly everything is open, and the numbers are large.</summary>
    public static GameRun OfLatePlayer() => new(withTutorials: false, Repository.PathTo("tests", "Features.Tests", "day300.save"));

    private static string FolderWith(string? save)
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        if (save is not null) File.Copy(save, Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "Data")).FullName, "ud0"));
        return folder;
    }

    public static Game Game => GameManager.Instance.Game!;

    /// <summary>Every error that was logged and that no test has wanted.</summary>
    public new string[] Errors => base.Errors[_wantedErrors..];

    /// <summary>For a test that brings an error about: it is no fault to the next one.</summary>
    public void TakeError(string part)
    {
        WaitFor(() => Errors.Length > 0); // The service may answer later.
        Assert.Contains(part, Assert.Single(Errors));
        _wantedErrors = base.Errors.Length;
    }

    /// <summary>Opens a screen and waits until it stands.</summary>
    public T Open<T>() where T : UIBase
    {
        T? screen = null;
        App.MainThread.Post(() => UIManager.Instance.OpenUI<T>(onEnd: opened => screen = opened)); // What it asks of the service is answered there.
        RunUntil(() => screen.Exists(), limit: 5);
        return screen!;
    }

    /// <summary>For what another thread, the disk or the network does: the game's clock runs faster than they do.</summary>
    public void WaitFor(Func<bool> condition)
    {
        for (var tries = 0; !condition(); tries++)
        {
            if (tries == 6000) throw new TimeoutException("It didn't happen within a minute.");
            Step();
            Thread.Sleep(10);
        }
    }

    /// <summary>The part of a screen with this id, wherever it stands there.</summary>
    public static SceneObject Part(UIBase screen, string id) => Part(screen.Object, id);

    public static SceneObject Part(SceneObject whole, string id)
    {
        return FindBelow(whole) ?? throw new ArgumentException($"{whole} has no part \"{id}\".");

        SceneObject? FindBelow(SceneObject at) => at.Name == id ? at : at.Children.Select(FindBelow).FirstOrDefault(found => found is not null);
    }

    /// <summary>Writes what is seen into the folder "shots".</summary>
    public new void Shoot(string name) => base.Shoot(Repository.PathTo("shots", name + ".png"));

    public override void Dispose()
    {
        base.Dispose();
        Assert.Empty(App.Scene.Roots); // What stays would hold all memory of this run, and listen on during the next.
        Directory.Delete(_folder, recursive: true);
    }
}
