using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the scene as the cameras see it. Vertices are kept until something changes; without a window pixels are only
/// worked out when a picture is asked for.
/// </summary>
public sealed class Renderer : IDisposable
{
    /// <summary>One sheet and the camera that sees it; null for the plain view of a scene without cameras.</summary>
    private readonly record struct Shot(DrawSheet Sheet, Camera? Camera);

    private readonly Screen _screen;
    private readonly Fonts _fonts;
    private readonly DrawOrder _order;
    private readonly List<Camera> _cameras = []; // In the order in which they draw.
    private readonly List<DrawSheet> _looseSheets = []; // For what lies between the canvases.
    private readonly List<Shot> _shots = [];
    private int _looseCount;
    private IPainter _painter = new SoftwarePainter();
    private int _fontVersion;

    internal Renderer(Scene scene, Screen screen, SortingLayers layers, Fonts fonts)
    {
        (_screen, _fonts) = (screen, fonts);
        _order = new DrawOrder(scene, layers);
    }

    /// <summary>Draw calls of the last frame.</summary>
    public int DrawCalls
    {
        get
        {
            var calls = 0;
            foreach (var shot in _shots) calls += shot.Sheet.Batches.Calls.Length;
            return calls;
        }
    }

    /// <summary>The last frame as the player sees it.</summary>
    public Screenshot ReadPicture()
    {
        _painter.Begin(_screen.Width, _screen.Height, _cameras.Count > 0 ? _cameras[0].Background : Color.Black);
        foreach (var shot in _shots) _painter.Draw(shot.Sheet.Batches);
        return _painter.Read();
    }

    public void Dispose() => _painter.Dispose();

    /// <summary>An order or a camera changed.</summary>
    internal void MarkOrder() => _order.Mark();

    internal void Add(Camera camera)
    {
        _cameras.Add(camera);
        MarkOrder();
    }

    internal void Remove(Camera camera)
    {
        _cameras.Remove(camera);
        MarkOrder();
    }

    /// <summary>Builds what changed since the last frame and draws everything.</summary>
    internal void Draw()
    {
        if (_order.Refresh()) Gather();
        RefreshFonts();
        foreach (var (sheet, camera) in _shots)
        {
            var view = ViewOf(camera);
            if (sheet.Canvas is { } canvas) view = view with { CanvasScale = canvas.Root.Transform.World.M11 * view.PixelsPerUnit };
            sheet.Refresh(view);
        }
    }

    private void RefreshFonts()
    {
        _fonts.MakeRoom();
        if (_fontVersion == _fonts.Version) return;
        _fontVersion = _fonts.Version;
        foreach (var shot in _shots) shot.Sheet.MarkTexts();
    }

    /// <summary>Lays out the order camera by camera; what lies between two canvases makes one sheet.</summary>
    private void Gather()
    {
        for (var i = 0; i < _looseCount; i++) _looseSheets[i].Clear();
        _looseCount = 0;
        _shots.Clear();
        _cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        if (_cameras.Count == 0) Gather(null, areOverlays: false);
        foreach (var camera in _cameras) Gather(camera, areOverlays: false);
        Gather(null, areOverlays: true);
    }

    private void Gather(Camera? camera, bool areOverlays)
    {
        DrawSheet? open = null;
        foreach (var entry in _order.Entries)
        {
            if (entry.Canvas is { Canvas: { } canvas } branch)
            {
                var own = canvas.Root.Camera;
                if (canvas.IsOverlay != areOverlays || (!areOverlays && own != camera)) continue;
                _shots.Add(new(branch.Sheet, own));
                open = null;
            }
            else if (!areOverlays)
            {
                if (open is null) _shots.Add(new(open = TakeLooseSheet(), camera));
                open.Add(entry.Drawable!, entry.Scope);
            }
        }
    }

    private DrawSheet TakeLooseSheet()
    {
        if (_looseCount == _looseSheets.Count) _looseSheets.Add(new DrawSheet());
        return _looseSheets[_looseCount++];
    }

    private DrawView ViewOf(Camera? camera)
    {
        var eye = camera?.Transform.Position ?? Vector3.Zero;
        var scale = camera?.PixelsPerUnit ?? _screen.Height / (2f * Camera.DefaultHalfHeight);
        return new(scale, _screen.Width * 0.5f - eye.X * scale, _screen.Height * 0.5f + eye.Y * scale, camera?.LayerMask ?? uint.MaxValue);
    }
}
