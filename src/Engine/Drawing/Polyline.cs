using System.Numerics;

namespace Engine;

/// <summary>A line of the interface through points in the space of its rectangle, whose origin is the pivot.</summary>
public sealed class Polyline : Graphic
{
    private Vector2[] _points = [];
    private float _width = 4f, _pixel = 1f;

    /// <summary>In canvas units.</summary>
    public float Width { get => _width; set => Set(ref _width, value); }

    /// <summary>Setting them copies them.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get => _points;
        set
        {
            _points = [.. value];
            MarkMesh();
        }
    }

    internal override bool IsRasterised => true;

    internal override void Fit(float pixelsPerUnit, float canvasPixelsPerUnit) => LinePixel.Fit(this, ref _pixel, pixelsPerUnit);

    protected override void Build(MeshBuilder mesh) => LineShape.Add(mesh, _points, new(_width, _width, Color, Color, null), _pixel);
}
