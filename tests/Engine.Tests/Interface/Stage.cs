using System.Numerics;

namespace Engine.Tests;

/// <summary>A plain coloured rectangle that taps can hit.</summary>
internal sealed class Box : Graphic
{
    protected override void Build(MeshBuilder mesh) => mesh.AddRect(null, Rect!.Area, default, Color);
}

/// <summary>An application with a 750 × 1626 screen and canvas, and hands that act through the input queue.</summary>
internal sealed class Stage : IDisposable
{
    public Stage(int width = 750, int height = 1626)
    {
        App = TestApplication.Create();
        App.Screen.Resize(width, height);
        App.Scene.Create("Camera").Add<Camera>();
        Canvas = AddCanvas("Canvas");
    }

    public Application App { get; }
    public Canvas Canvas { get; }
    public SceneObject Root => Canvas.Object;

    public void Dispose() => App.Dispose();

    public Canvas AddCanvas(string name, int order = 0)
    {
        var canvas = App.Scene.Create(name, isRect: true).Add<Canvas>();
        canvas.Object.Add<CanvasScaler>();
        canvas.Order = order;
        return canvas;
    }

    /// <summary>A rectangle around a place in its parent, as a box that can be hit.</summary>
    public SceneObject Add(string name, SceneObject? parent = null, float x = 0, float y = 0, float width = 100, float height = 100, bool isBox = true)
    {
        var made = App.Scene.Create(name, parent ?? Root, isRect: true);
        (made.Rect!.AnchoredPosition, made.Rect.SizeDelta) = (new(x, y), new(width, height));
        if (isBox) made.Add<Box>();
        return made;
    }

    public Vector2 ScreenOf(SceneObject at, float x = 0, float y = 0) =>
        at.GetAbove<Canvas>()!.ToScreen(at.Transform.ToWorld(new(at.Rect!.Area.Center + new Vector2(x, y), 0)));

    public void Frame(int count = 1) => App.Steps(count);

    public void Send(InputKind kind, Vector2 at, Vector2 amount = default)
    {
        App.Input.Add(new(kind, at, amount));
        Frame();
    }

    public void Down(Vector2 at) => Send(InputKind.PointerDown, at);
    public void Move(Vector2 at) => Send(InputKind.PointerMove, at);
    public void Up(Vector2 at) => Send(InputKind.PointerUp, at);

    public void Tap(SceneObject at)
    {
        Down(ScreenOf(at));
        Up(ScreenOf(at));
    }

    /// <summary>Presses, moves in even steps, one each frame, and lets go.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10, bool release = true)
    {
        Down(from);
        for (var i = 1; i <= frames; i++) Move(Vector2.Lerp(from, to, i / (float)frames));
        if (release) Up(to);
    }

    public void Key(Key key, bool isShift = false, bool isControl = false)
    {
        App.Input.Add(new(InputKind.KeyDown, Key: key, IsShift: isShift, IsControl: isControl));
        App.Input.Add(new(InputKind.KeyUp, Key: key, IsShift: isShift, IsControl: isControl));
        Frame();
    }
}
