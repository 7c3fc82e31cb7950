using System.Diagnostics;

namespace Engine;

/// <summary>What a driven run begins with. Equal options and equal acts give equal pictures.</summary>
public sealed record DriverOptions
{
    public DateTimeOffset Start { get; init; } = new(2026, 3, 2, 9, 0, 0, TimeSpan.Zero);
    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;
    public int Seed { get; init; } = 1;

    public Version Version { get; init; } = new(1, 0, 0);

    /// <summary>None gives the run an empty folder of its own, which goes with it.</summary>
    public string? DataFolder { get; init; }

    public string? ContentFolder { get; init; }
    public WindowOptions? Window { get; init; }

    /// <summary>Pixels of the screen in a run without a window.</summary>
    public int Width { get; init; } = 750;

    public int Height { get; init; } = 1626;

    /// <summary>Seconds of game time in a frame.</summary>
    public double FrameLength { get; init; } = 1 / 60.0;
}

/// <summary>
/// Runs an application step by step, as fast as the machine goes, with a hand that presses, drags and types through the
/// real input. Tests, runs without a display and measurements share it.
/// </summary>
public partial class Driver : IDisposable
{
    private readonly DriverOptions _options;
    private readonly List<string> _errors = [];
    private readonly string? _ownFolder;

    public Driver(DriverOptions? options = null)
    {
        _options = options ?? new DriverOptions();
        Time = new SteppedTime(_options.Start, _options.Zone);
        if (_options.DataFolder is null) _ownFolder = Path.Combine(Path.GetTempPath(), $"hollow-lantern-{Guid.NewGuid():N}");
        App = new Application(new ApplicationOptions
        {
            Time = Time,
            Seed = _options.Seed,
            Version = _options.Version,
            DataFolder = _options.DataFolder ?? _ownFolder!,
            ContentFolder = _options.ContentFolder,
            Window = _options.Window,
        });
        if (App.Window is null) App.Screen.Resize(_options.Width, _options.Height);
        App.Log.Written += line => { if (line.IsFault) lock (_errors) _errors.Add(line.Text); };
    }

    public Application App { get; }
    public SteppedTime Time { get; }

    /// <summary>The object from which paths count; none counts from the top of the scene.</summary>
    public SceneObject? Home { get; set; }

    /// <summary>Every error that was logged.</summary>
    public string[] Errors { get { lock (_errors) return [.. _errors]; } }

    /// <summary>Goes on by one frame, or by several.</summary>
    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            Time.Advance(_options.FrameLength);
            App.Step(_options.FrameLength);
        }
    }

    /// <summary>Goes on by seconds of game time.</summary>
    public void Run(double seconds) => Step((int)Math.Round(seconds / _options.FrameLength));

    /// <summary>Goes on until something is so; throws when it takes longer than a number of seconds of game time.</summary>
    public void RunUntil(Func<bool> condition, double limit)
    {
        for (var left = limit; !condition(); left -= _options.FrameLength)
        {
            if (left <= 0) throw new TimeoutException($"It didn't happen within {limit} s of game time.{ToldErrors()}");
            Step();
        }
    }

    /// <summary>What went wrong first mostly explains what didn't come.</summary>
    private string ToldErrors() => string.Concat(Errors.Take(3).Select(error => $"\nLogged before: {error}"));

    /// <summary>
    /// Goes on until the game quits. The speed is seconds of game time in a true one; infinite is as fast as the machine goes.
    /// </summary>
    public void Play(double speed)
    {
        var start = Stopwatch.GetTimestamp();
        // What a display can't show needs no drawing.
        App.Renderer.LeastInterval = (int)Math.Clamp(Math.Ceiling(speed), 1, 60);
        for (var played = 0.0; !App.Lifetime.IsQuitting; played += _options.FrameLength)
        {
            Step();
            var ahead = played / speed - Stopwatch.GetElapsedTime(start).TotalSeconds;
            if (ahead > 0) Thread.Sleep(TimeSpan.FromSeconds(ahead));
        }
        App.Renderer.LeastInterval = 1;
    }

    /// <summary>The object at a path; throws when there is none.</summary>
    public SceneObject Find(string path) =>
        (Home is { } home ? home.Find(path) : App.Scene.Find(path)) ?? throw new InvalidOperationException($"There is no \"{path}\" in the scene.");

    /// <summary>Writes what is seen now as a PNG file.</summary>
    public void Shoot(string file) => App.Renderer.ReadPicture().Save(file);

    public virtual void Dispose()
    {
        App.Dispose();
        if (Directory.Exists(_ownFolder)) Directory.Delete(_ownFolder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
