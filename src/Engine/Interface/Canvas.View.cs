using System.Numerics;

namespace Engine;

/// <summary>How a root canvas lies before its camera. Interface and battle share one world, so things can fly between them.</summary>
public sealed partial class Canvas
{
    private readonly record struct View(Vector3 Eye, float PixelsPerUnit, Vector2 Screen, float Factor);

    private Camera? _camera;
    private float _planeDistance = 5f;
    private View _fitted;
    private int _fittedStamp;

    /// <summary>The camera whose view this canvas fills; the scene's main camera when none is set.</summary>
    public Camera? Camera
    {
        get => _camera.OrNull() ?? (Object is null ? null : App.Canvases.MainCamera);
        set { _camera = value; Fit(); MarkOrder(); }
    }

    /// <summary>World units from the camera to the canvas.</summary>
    public float PlaneDistance { get => _planeDistance; set { _planeDistance = value; Fit(); } }

    /// <summary>Screen pixels for one canvas unit, as the root's <see cref="CanvasScaler"/> says; 1 without one.</summary>
    public float ScaleFactor => Root.Get<CanvasScaler>()?.Factor ?? 1f;

    public Vector3 ToWorld(Vector2 screen)
    {
        var view = Root.Look();
        var offset = (screen - view.Screen * 0.5f) / view.PixelsPerUnit;
        return new(view.Eye.X + offset.X, view.Eye.Y + offset.Y, view.Eye.Z + _planeDistance);
    }

    public Vector2 ToScreen(Vector3 world)
    {
        var view = Root.Look();
        return new Vector2(world.X - view.Eye.X, world.Y - view.Eye.Y) * view.PixelsPerUnit + view.Screen * 0.5f;
    }

    /// <summary>A point of the screen in the space of something on a canvas.</summary>
    internal static Vector2 FromScreen(Transform space, Vector2 screen)
    {
        if (!space.Exists()) return Vector2.Zero;
        var world = space.GetAbove<Canvas>()?.ToWorld(screen) ?? space.App.Canvases.MainCamera?.ToWorld(screen) ?? default;
        space.TryFromWorldFlat(new(world.X, world.Y), out var own);
        return own;
    }

    private void Fit()
    {
        if (Object is not null && IsRoot) FitRoot();
    }

    /// <summary>Brings a root's rectangle in line with screen, scale and camera.</summary>
    internal void FitRoot()
    {
        if (Rect is not { } rect) return;
        var view = Look();
        if (view == _fitted && rect.Stamp == _fittedStamp) return;
        _fitted = view;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0.5f, 0.5f);
        rect.SetSize(view.Screen / view.Factor);
        rect.LocalRotation = Quaternion.Identity;
        var scale = new Vector3(view.Factor / view.PixelsPerUnit);
        rect.LocalScale = rect.Parent is { WorldScale: { X: not 0, Y: not 0, Z: not 0 } above } ? scale / above : scale;
        rect.Position = view.Eye with { Z = view.Eye.Z + _planeDistance };
        _ = rect.World; // Reading it makes the stamp go up with the next change.
        _fittedStamp = rect.Stamp;
    }

    /// <summary>A root that was put below another canvas is one of its parts now, in its units.</summary>
    internal void Unfit()
    {
        if (_fitted == default) return;
        _fitted = default;
        Transform.LocalScale = Vector3.One;
        Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>How a root is seen now.</summary>
    private View Look()
    {
        var screen = App.Screen.Size;
        var factor = Get<CanvasScaler>()?.Factor ?? 1f;
        return Camera is { } camera
            ? new(camera.Transform.Position, camera.PixelsPerUnit, screen, factor)
            : new(Vector3.Zero, screen.Y / 10f, screen, factor);
    }
}
