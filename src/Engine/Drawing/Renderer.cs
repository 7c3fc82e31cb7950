using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the scene as the cameras see it. Vertices are kept until something changes; without a window pixels are only
/// worked out when a picture is asked for.
/// </summary>
public sealed class Renderer : IDisposable
{
    private readonly Screen _screen;
    private readonly Fonts _fonts;
    private readonly DrawOrder _order;
    private readonly List<Camera> _cameras = [];
    private readonly List<DrawSheet> _looseSheets = []; // For what lies between the canvases.
    private readonly List<DrawSheet> _sheets = [];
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
            foreach (var sheet in _sheets) calls += sheet.Batches.Calls.Length;
            return calls;
        }
    }

    internal void MarkOrder() => _order.Mark();

    internal void Add(Camera camera)
    {
        _cameras.Add(camera);
        _order.Mark();
    }

    internal void Remove(Camera camera)
    {
        _cameras.Remove(camera);
        _order.Mark();
    }

    /// <summary>Builds what changed since the last frame and draws everything.</summary>
    internal void Draw()
    {
        if (_order.Refresh()) Gather();
        _fonts.MakeRoom();
        if (_fontVersion != _fonts.Version)
        {
            _fontVersion = _fonts.Version;
            foreach (var sheet in _sheets) sheet.MarkTexts();
        }
        var view = ViewOf(_cameras.Count > 0 ? _cameras[0] : null);
        foreach (var sheet in _sheets) sheet.Refresh(sheet.Canvas is { } canvas ? view with { CanvasScale = canvas.Root.Transform.World.M11 * view.PixelsPerUnit } : view);
    }

    /// <summary>The last frame as the player sees it.</summary>
    public Picture ReadPicture()
    {
        _painter.Begin(_screen.Width, _screen.Height, _cameras.Count > 0 ? _cameras[0].Background : Color.Black);
        foreach (var sheet in _sheets) _painter.Draw(sheet.Batches);
        return _painter.Read();
    }

    public void Dispose() => _painter.Dispose();

    private void Gather()
    {
        _sheets.Clear();
        foreach (var sheet in _looseSheets) sheet.Clear();
        var loose = 0;
        DrawSheet? open = null;
        foreach (var entry in _order.Entries)
        {
            if (entry.Canvas is { } canvas)
            {
                _sheets.Add(canvas.Sheet);
                open = null;
                continue;
            }
            if (open is null)
            {
                if (loose == _looseSheets.Count) _looseSheets.Add(new DrawSheet());
                _sheets.Add(open = _looseSheets[loose++]);
            }
            open.Add(entry.Drawable!, entry.Scope);
        }
    }

    private DrawView ViewOf(Camera? camera)
    {
        var eye = camera?.Transform.Position ?? Vector3.Zero;
        var scale = camera?.PixelsPerUnit ?? _screen.Height / (2f * Camera.DefaultHalfHeight);
        return new(scale, _screen.Width * 0.5f - eye.X * scale, _screen.Height * 0.5f + eye.Y * scale, camera?.LayerMask ?? uint.MaxValue);
    }
}
