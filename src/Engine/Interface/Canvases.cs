namespace Engine;

/// <summary>All live canvases; keeps those at the top fitted to screen and camera.</summary>
public sealed class Canvases
{
    private readonly Scene _scene;
    private readonly List<Canvas> _live = [];
    private Camera? _mainCamera;
    private bool _isCameraSought = true;

    internal Canvases(Scene scene, Screen screen)
    {
        _scene = scene;
        scene.StructureChanged += _ => _isCameraSought = true;
        screen.Resized += Fit;
    }

    internal IReadOnlyList<Canvas> Live => _live;

    /// <summary>The first live camera of the scene.</summary>
    public Camera? MainCamera
    {
        get
        {
            if (_mainCamera is { IsDestroyed: false, IsLive: true }) return _mainCamera;
            if (!_isCameraSought) return null;
            _isCameraSought = false;
            return _mainCamera = _scene.FindAny<Camera>();
        }
    }

    internal void Add(Canvas canvas) => _live.Add(canvas);

    internal void Remove(Canvas canvas) => _live.Remove(canvas);

    /// <summary>Follows whatever moved since: cameras, screen, parents.</summary>
    internal void Fit()
    {
        for (var i = 0; i < _live.Count; i++) _live[i].Fit();
    }
}
