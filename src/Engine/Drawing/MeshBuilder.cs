using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a quad as the renderer takes it. The colour is straight, the texture premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector2 Position;
    public Color Color;
    public Vector2 Uv;
}

public enum BlendMode : byte { Normal, Add, Multiply }

/// <summary>
/// Collects quads (four vertices each: lower left, upper left, upper right, lower right) in the space of the object
/// that draws them. Kept and refilled, so that a rebuilt mesh allocates nothing.
/// </summary>
public sealed class MeshBuilder
{
    /// <summary>Quads in a row that share texture and blend mode.</summary>
    public readonly record struct Run(Texture? Texture, BlendMode Blend, int FirstVertex);

    private Vertex[] _vertices = new Vertex[4];
    private readonly List<Run> _runs = [];

    public int Count { get; private set; }
    public Span<Vertex> Vertices => _vertices.AsSpan(0, Count);
    public IReadOnlyList<Run> Runs => _runs;

    public void Clear()
    {
        Count = 0;
        _runs.Clear();
    }

    /// <summary>Room for one quad of a texture; null draws plain colour.</summary>
    public Span<Vertex> AddQuad(Texture? texture, BlendMode blend = BlendMode.Normal)
    {
        if (_runs.Count == 0 || _runs[^1].Texture != texture || _runs[^1].Blend != blend) _runs.Add(new(texture, blend, Count));
        if (Count + 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        Count += 4;
        return _vertices.AsSpan(Count - 4, 4);
    }

    /// <summary>An upright rectangle; <paramref name="uv"/> has its Y at the texture's row for the rectangle's upper edge.</summary>
    public void AddRect(Texture? texture, Rect area, Rect uv, Color color, BlendMode blend = BlendMode.Normal)
    {
        var quad = AddQuad(texture, blend);
        quad[0] = new() { Position = new(area.XMin, area.YMin), Uv = new(uv.XMin, uv.YMax), Color = color };
        quad[1] = new() { Position = new(area.XMin, area.YMax), Uv = new(uv.XMin, uv.YMin), Color = color };
        quad[2] = new() { Position = new(area.XMax, area.YMax), Uv = new(uv.XMax, uv.YMin), Color = color };
        quad[3] = new() { Position = new(area.XMax, area.YMin), Uv = new(uv.XMax, uv.YMax), Color = color };
    }
}
