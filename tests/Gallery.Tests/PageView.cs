using Engine;

namespace Gallery.Tests;

/// <summary>One page of the gallery over a painted ground, driven without a display.</summary>
internal sealed class PageView : IDisposable
{
    public PageView(Action<SceneObject> build)
    {
        App = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath(), ContentFolder = Path.Combine(Home, "build", "content"), Seed = 1 });
        App.Types.AddAssembly(typeof(Parts).Assembly);
        _ = new ContentFolder(App, Path.Combine(Home, "content", "templates"));
        App.Log.Written += line => { if (line.Level == LogLevel.Error) Errors.Add(line.Text); };
        App.Screen.Resize(750, 1400);
        App.Scene.Create("Camera").Add<Camera>().Background = Color.Parse("#3F306B");
        var canvas = App.Scene.Create("Canvas", isRect: true);
        canvas.Add<Canvas>();
        Root = App.Scene.Create("Page", canvas, isRect: true);
        Root.Rect!.SizeDelta = new(750f, 1400f);
        build(Root);
    }

    public Application App { get; }
    public SceneObject Root { get; }
    public List<string> Errors { get; } = [];

    /// <summary>The folder of the repository.</summary>
    private static string Home
    {
        get
        {
            var at = AppContext.BaseDirectory;
            while (!File.Exists(Path.Combine(at, "HollowLantern.slnx"))) at = Path.GetDirectoryName(at)!;
            return at;
        }
    }

    public SceneObject Find(string path) => Root.Find(path) ?? throw new InvalidOperationException($"The page has no {path}.");

    /// <summary>Presses and lets go in the middle of a part.</summary>
    public void Tap(string path)
    {
        var rect = Find(path).Rect!;
        var at = Root.GetAbove<Canvas>()!.ToScreen(rect.ToWorld(new(rect.Area.Center, 0f)));
        foreach (var kind in new[] { InputKind.PointerDown, InputKind.PointerUp })
        {
            App.Input.Add(new InputEvent(kind, at));
            App.Step(1 / 60.0);
        }
    }

    public void Run(float seconds)
    {
        for (var left = seconds; left > 0f; left -= 1 / 60f) App.Step(1 / 60.0);
    }

    /// <summary>Writes what is seen into the folder "shots".</summary>
    public void Shoot(string name) => App.Renderer.ReadPicture().Save(Path.Combine(Home, "shots", name + ".png"));

    public void Dispose() => App.Dispose();
}
