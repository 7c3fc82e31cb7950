using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a quad as the renderer takes it. The colour is straight, the texture premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    /// <summary>In the space of the object that draws it.</summary>
    public Vector2 Position;

    /// <summary>Tints the texture at this corner.</summary>
    public Color Color;

    /// <summary>Place in the texture, 0 to 1 from its upper left corner.</summary>
    public Vector2 Uv;
}

/// <summary>How a picture mixes with what lies below it.</summary>
public enum BlendMode : byte
{
    /// <summary>Covers.</summary>
    Normal,

    /// <summary>Adds light.</summary>
    Add,

    /// <summary>Tints and darkens.</summary>
    Multiply,

    /// <summary>Keeps what lies below only where this picture is. For masks.</summary>
    Keep,
}

/// <summary>
/// Collects quads (four vertices each: lower left, upper left, upper right, lower right) in the space of the object
/// that draws them. Kept and refilled, so that a rebuilt mesh allocates nothing.
/// </summary>
public sealed class MeshBuilder
{
    /// <summary>Quads in a row that share their state. Repeated textures go on beyond 0 to 1.</summary>
    public readonly record struct Run(Texture? Texture, BlendMode Blend, bool IsRepeated, int FirstVertex);

    private Vertex[] _vertices = new Vertex[4];
    private List<Run> _runs = [];
    private Vertex[] _spareVertices = [];
    private List<Run> _spareRuns = [];

    /// <summary>Vertices so far.</summary>
    public int Count { get; private set; }

    /// <summary>All vertices so far, to be changed in place.</summary>
    public Span<Vertex> Vertices => _vertices.AsSpan(0, Count);

    /// <summary>The quads by state.</summary>
    public ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(_runs);

    /// <summary>Empties the mesh and keeps its room.</summary>
    public void Clear()
    {
        Count = 0;
        _runs.Clear();
    }

    /// <summary>Has everything so far mix in one way.</summary>
    public void SetBlend(BlendMode blend)
    {
        foreach (ref var run in CollectionsMarshal.AsSpan(_runs)) run = run with { Blend = blend };
    }

    /// <summary>Draws everything so far with another texture, moved by parts of its size.</summary>
    internal void SetTexture(Texture? texture, Vector2 offset)
    {
        foreach (ref var run in CollectionsMarshal.AsSpan(_runs)) run = run with { Texture = texture ?? run.Texture, IsRepeated = run.IsRepeated || offset != Vector2.Zero };
        if (offset == Vector2.Zero) return;
        foreach (ref var vertex in Vertices) vertex.Uv += new Vector2(offset.X, -offset.Y);
    }

    /// <summary>Adds everything so far once more as light.</summary>
    internal void AddLight(float strength)
    {
        int count = Count, runs = _runs.Count;
        for (var i = 0; i < runs; i++)
        {
            int from = _runs[i].FirstVertex, to = i + 1 < runs ? _runs[i + 1].FirstVertex : count;
            var copy = AddQuads((to - from) / 4, _runs[i].Texture, BlendMode.Add, _runs[i].IsRepeated);
            _vertices.AsSpan(from, to - from).CopyTo(copy);
            foreach (ref var vertex in copy) vertex.Color = vertex.Color.WithAlpha(vertex.Color.A * strength);
        }
    }

    /// <summary>Room for one quad of a texture; null draws plain colour.</summary>
    public Span<Vertex> AddQuad(Texture? texture, BlendMode blend = BlendMode.Normal, bool isRepeated = false) =>
        AddQuads(1, texture, blend, isRepeated);

    /// <summary>Room for several quads at once.</summary>
    public Span<Vertex> AddQuads(int count, Texture? texture, BlendMode blend = BlendMode.Normal, bool isRepeated = false)
    {
        if (_runs.Count == 0 || _runs[^1].Texture != texture || _runs[^1].Blend != blend || _runs[^1].IsRepeated != isRepeated)
            _runs.Add(new(texture, blend, isRepeated, Count));
        var first = Count;
        Count += count * 4;
        if (Count > _vertices.Length) Array.Resize(ref _vertices, Math.Max(Count, _vertices.Length * 2));
        return _vertices.AsSpan(first, count * 4);
    }

    /// <summary>
    /// Turns the last <paramref name="count"/> vertices into a coloured, moved copy and adds them again as they were, in
    /// front of it: called repeatedly, it lays copy upon copy behind the picture.
    /// </summary>
    public void AddBehind(int count, Color color, Vector2 offset, bool useAlpha = true)
    {
        var first = Count - count;
        var runs = _runs.Count;
        for (var i = 0; i < runs; i++)
        {
            var from = Math.Max(first, _runs[i].FirstVertex);
            var to = i + 1 < runs ? _runs[i + 1].FirstVertex : first + count;
            if (to <= from) continue;
            var run = _runs[i];
            var copy = AddQuads((to - from) / 4, run.Texture, run.Blend, run.IsRepeated);
            _vertices.AsSpan(from, to - from).CopyTo(copy);
        }
        foreach (ref var vertex in _vertices.AsSpan(first, count))
        {
            vertex.Position += offset;
            vertex.Color = useAlpha ? color with { A = color.A * vertex.Color.A } : color;
        }
    }

    /// <summary>Keeps what lies in one of the sectors, which must not overlap.</summary>
    internal void CutInto(Sector sector, Sector? other = null)
    {
        if (_spareVertices.Length == 0) _spareVertices = new Vertex[_vertices.Length];
        (_vertices, _spareVertices, _runs, _spareRuns) = (_spareVertices, _vertices, _spareRuns, _runs);
        var uncut = _spareVertices.AsSpan(0, Count);
        var runs = _spareRuns;
        Clear();
        Span<Vertex> corners = stackalloc Vertex[QuadCutter.MostCorners];
        for (int i = 0, run = 0; i < uncut.Length; i += 4)
        {
            while (run + 1 < runs.Count && runs[run + 1].FirstVertex <= i) run++;
            for (var keep = (Sector?)sector; keep is { } part; keep = part == sector ? other : null)
            {
                uncut.Slice(i, 4).CopyTo(corners);
                var count = QuadCutter.Cut(corners, QuadCutter.Cut(corners, 4, part.First), part.Second);
                if (count < 3) continue;
                QuadCutter.ToQuads(corners[..count], AddQuads(QuadCutter.QuadCount(count), runs[run].Texture, runs[run].Blend, runs[run].IsRepeated));
            }
        }
    }

    /// <summary>An upright rectangle; <paramref name="uv"/> has its Y at the texture's row for the rectangle's upper edge.</summary>
    public void AddRect(Texture? texture, Rect area, Rect uv, Color color, BlendMode blend = BlendMode.Normal, bool isRepeated = false) =>
        SetRect(AddQuad(texture, blend, isRepeated), area, uv, color);

    /// <summary>Makes a quad an upright rectangle.</summary>
    public static void SetRect(Span<Vertex> quad, Rect area, Rect uv, Color color)
    {
        quad[0] = new() { Position = new(area.XMin, area.YMin), Uv = new(uv.XMin, uv.YMax), Color = color };
        quad[1] = new() { Position = new(area.XMin, area.YMax), Uv = new(uv.XMin, uv.YMin), Color = color };
        quad[2] = new() { Position = new(area.XMax, area.YMax), Uv = new(uv.XMax, uv.YMin), Color = color };
        quad[3] = new() { Position = new(area.XMax, area.YMin), Uv = new(uv.XMax, uv.YMax), Color = color };
    }
}
