using System.Numerics;

namespace Engine;

/// <summary>All live canvases; keeps those at the top fitted to screen and camera.</summary>
public sealed class Canvases
{
    private readonly Scene _scene;
    private readonly List<Canvas> _live = [], _roots = [], _sheets = [];
    private Camera? _mainCamera;
    private HitTest? _hits;
    private bool _isCameraSought = true, _isOrderStale = true;

    internal Canvases(Scene scene, Screen screen, SortingLayers layers)
    {
        _scene = scene;
        scene.StructureChanged += changed =>
        {
            _isCameraSought = true;
            if (changed.Rect is not null) _isOrderStale = true; // The battle's objects come and go all the time.
        };
        layers.Changed += () => _isOrderStale = true;
        screen.Resized += Fit;
    }

    /// <summary>The live canvases that are sorted by themselves, as they are drawn, the topmost first.</summary>
    internal List<Canvas> FrontToBack
    {
        get
        {
            Sort();
            return _sheets;
        }
    }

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

    /// <summary>The point of the screen where something is seen, or a point at a distance from its middle in its own units.</summary>
    public Vector2 PlaceOf(SceneObject target, float x = 0f, float y = 0f)
    {
        var own = new Vector3(x, y, 0f);
        if (target.Rect is { } rect) own += new Vector3(rect.Area.Center, 0f);
        var world = target.Transform.ToWorld(own);
        return target.GetAbove<Canvas>()?.ToScreen(world) ?? MainCamera?.ToScreen(world) ?? throw new InvalidOperationException($"Nothing shows \"{target.Path}\".");
    }

    /// <summary>What a touch at a point of the screen would meet; what reacts may stand above it.</summary>
    public SceneObject? HitAt(Vector2 place) => (_hits ??= new(this)).Find(place);

    internal void Add(Canvas canvas)
    {
        _live.Add(canvas);
        _isOrderStale = true;
    }

    internal void Remove(Canvas canvas)
    {
        _live.Remove(canvas);
        _isOrderStale = true;
    }

    /// <summary>Follows whatever moved since: cameras, screen, parents.</summary>
    internal void Fit()
    {
        Sort();
        for (var i = 0; i < _roots.Count; i++) _roots[i].FitRoot();
    }

    private void Sort()
    {
        if (!_isOrderStale) return;
        _isOrderStale = false;
        _roots.Clear();
        _sheets.Clear();
        foreach (var canvas in _live)
        {
            if (canvas.IsRoot) _roots.Add(canvas);
            else canvas.Unfit();
            if (!canvas.IsSheet) continue;
            var at = _sheets.Count;
            while (at > 0 && IsInFront(canvas, _sheets[at - 1])) at--;
            _sheets.Insert(at, canvas);
        }
    }

    /// <summary>At equal order whatever comes later in the hierarchy is in front.</summary>
    private static bool IsInFront(Canvas a, Canvas b)
    {
        long keyA = a.SortKey, keyB = b.SortKey;
        return keyA != keyB ? keyA > keyB : a.Object.IsAfter(b.Object);
    }
}
