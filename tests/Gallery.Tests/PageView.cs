using System.Numerics;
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

    /// <summary>Presses and lets go in the middle of a part, or beside it.</summary>
    public void Tap(string path, float x = 0f, float y = 0f)
    {
        Send(new(InputKind.PointerDown, PlaceOf(path, x, y)));
        Send(new(InputKind.PointerUp, PlaceOf(path, x, y)));
    }

    /// <summary>Presses on a part and lets go after a way in canvas units, taken in even steps.</summary>
    public void Drag(string path, float x, float y, int frames = 8)
    {
        var (from, scale) = (PlaceOf(path), Root.GetAbove<Canvas>()!.ScaleFactor);
        Send(new(InputKind.PointerDown, from));
        for (var i = 1; i <= frames; i++) Send(new(InputKind.PointerMove, from + new Vector2(x, y) * scale * i / frames));
        Send(new(InputKind.PointerUp, from + new Vector2(x, y) * scale));
    }

    public void Wheel(string path, float notches) => Send(new(InputKind.Wheel, PlaceOf(path), new(0f, notches)));

    public void Type(string text) => Send(new(InputKind.Text, Text: text));

    public void Press(Key key, bool isControl = false)
    {
        Send(new(InputKind.KeyDown, Key: key, IsControl: isControl));
        Send(new(InputKind.KeyUp, Key: key));
    }

    private Vector2 PlaceOf(string path, float x = 0f, float y = 0f)
    {
        var rect = Find(path).Rect!;
        return Root.GetAbove<Canvas>()!.ToScreen(rect.ToWorld(new(rect.Area.Center + new Vector2(x, y), 0f)));
    }

    private void Send(in InputEvent input)
    {
        App.Input.Add(input);
        App.Step(1 / 60.0);
    }

    public void Run(float seconds)
    {
        for (var left = seconds; left > 0f; left -= 1 / 60f) App.Step(1 / 60.0);
    }

    /// <summary>Writes what is seen into the folder "shots".</summary>
    public void Shoot(string name) => App.Renderer.ReadPicture().Save(Path.Combine(Home, "shots", name + ".png"));

    public void Dispose() => App.Dispose();
}
