using System.Numerics;

namespace Engine;

/// <summary>A line of the world through any number of points: beams, trails, strings.</summary>
public sealed class LineRenderer : WorldDrawable
{
    private Vector2[] _points = [];
    private int _count;
    private float _startWidth = 1f, _endWidth = 1f, _widthMultiplier = 1f, _pixel = 1f;
    private Color _endColor = Color.White;
    private Sprite? _sprite;

    /// <summary>Width at the first point, in the object's units.</summary>
    public float StartWidth { get => _startWidth; set => Set(ref _startWidth, value); }

    /// <summary>Width at the last point.</summary>
    public float EndWidth { get => _endWidth; set => Set(ref _endWidth, value); }

    /// <summary>One width for the whole line.</summary>
    public float Width
    {
        get => _startWidth;
        set => (StartWidth, EndWidth) = (value, value);
    }

    /// <summary>Makes the whole line thinner or wider.</summary>
    public float WidthMultiplier { get => _widthMultiplier; set => Set(ref _widthMultiplier, value); }

    /// <summary>What the line's own colour turns into towards the last point.</summary>
    public Color EndColor { get => _endColor; set => Set(ref _endColor, value); }

    /// <summary>Drawn once along the whole line, its left edge at the first point; plain colour without one.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>How many points the line goes through.</summary>
    public int PointCount => _count;

    /// <summary>In the object's own space.</summary>
    public ReadOnlySpan<Vector2> Points => _points.AsSpan(0, _count);

    /// <summary>Copies the points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector2> points)
    {
        if (points.SequenceEqual(Points)) return;
        if (points.Length > _points.Length) _points = new Vector2[Math.Max(points.Length, _points.Length * 2)];
        points.CopyTo(_points);
        _count = points.Length;
        MarkMesh();
    }

    /// <summary>Moves one point, given in the world. Points up to it are added when missing.</summary>
    public void SetWorldPoint(int index, Vector3 point)
    {
        var local = Transform.FromWorld(point);
        var own = new Vector2(local.X, local.Y);
        if (index >= _points.Length) Array.Resize(ref _points, Math.Max(index + 1, _points.Length * 2));
        if (index >= _count)
        {
            _points.AsSpan(_count, index - _count).Fill(own);
            _count = index + 1;
        }
        _points[index] = own;
        MarkMesh();
    }

    internal override bool IsRasterised => true;

    internal override void Fit(float pixelsPerUnit, float canvasPixelsPerUnit) => LinePixel.Fit(this, ref _pixel, pixelsPerUnit);

    protected override void Build(MeshBuilder mesh) =>
        LineShape.Add(mesh, Points, new(_startWidth * _widthMultiplier, _endWidth * _widthMultiplier, Color, Color * _endColor, _sprite), _pixel);
}

/// <summary>The size of a screen pixel, which plain lines soften their sides by.</summary>
internal static class LinePixel
{
    public static void Fit(Drawable line, ref float pixel, float pixelsPerUnit)
    {
        if (!(pixelsPerUnit > 0f)) return;
        var now = 1f / pixelsPerUnit;
        if (MathF.Abs(now / pixel - 1f) < 0.1f) return;
        pixel = now;
        line.MarkMesh();
    }
}
