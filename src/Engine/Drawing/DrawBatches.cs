using System.Numerics;

namespace Engine;

/// <summary>One draw call: quads of equal state, as places in the list of indices.</summary>
internal struct DrawBatch
{
    public Texture? Texture;
    public BlendMode Blend;
    public bool IsRepeated;
    public Vector2 Min, Max;
    public int FirstIndex, IndexCount;
}

/// <summary>
/// Collects quads in pixels and sorts them into few draw calls: a quad joins an earlier call of its state when nothing
/// drawn since lies in its way. Arrays are reused.
/// </summary>
internal sealed class DrawBatches
{
    /// <summary>How many calls back a quad may look for company. More finds little and costs time.</summary>
    private const int Reach = 12;

    private readonly record struct Stretch(int Batch, int FirstQuad, int QuadCount);

    private Vertex[] _vertices = new Vertex[64];
    private DrawBatch[] _batches = new DrawBatch[8];
    private Stretch[] _stretches = new Stretch[16];
    private Vertex[] _uncut = [];
    private int _vertexCount, _batchCount, _stretchCount, _openVertex;

    public Vertex[] Vertices => _vertices;
    public int VertexCount => _vertexCount;
    public int[] Indices { get; private set; } = new int[96];
    public ReadOnlySpan<DrawBatch> Calls => _batches.AsSpan(0, _batchCount);

    public void Clear()
    {
        Array.Clear(_batches, 0, _batchCount);
        _vertexCount = _batchCount = _stretchCount = _openVertex = 0;
    }

    /// <summary>The corners of all that is drawn.</summary>
    public (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (ref readonly var call in Calls) (min, max) = (Vector2.Min(min, call.Min), Vector2.Max(max, call.Max));
            return Calls.IsEmpty ? default : (min, max);
        }
    }

    /// <summary>Room for vertices; they count once they were put.</summary>
    public Span<Vertex> Take(int count)
    {
        var first = _vertexCount;
        _vertexCount += count;
        if (_vertexCount > _vertices.Length) Array.Resize(ref _vertices, Math.Max(_vertexCount, _vertices.Length * 2));
        return _vertices.AsSpan(first, count);
    }

    public void GiveBack(int count) => _vertexCount -= count;

    /// <summary>Cuts the quads taken last to a rectangle.</summary>
    public void Cut(int count, Rect clip)
    {
        if (_uncut.Length < count) _uncut = new Vertex[Math.Max(count, _uncut.Length * 2)];
        _vertexCount -= count;
        _vertices.AsSpan(_vertexCount, count).CopyTo(_uncut);
        Span<Vertex> corners = stackalloc Vertex[QuadCutter.MostCorners];
        for (var i = 0; i < count; i += 4)
        {
            _uncut.AsSpan(i, 4).CopyTo(corners);
            var left = QuadCutter.Cut(corners, 4, clip);
            QuadCutter.ToQuads(corners[..left], Take(QuadCutter.QuadCount(left) * 4));
        }
    }

    /// <summary>Files the vertices taken since the last call under their state.</summary>
    public void Put(Texture? texture, BlendMode blend, bool isRepeated, Vector2 min, Vector2 max)
    {
        var count = _vertexCount - _openVertex;
        if (count == 0) return;
        var at = Find(texture, blend, isRepeated, min, max);
        ref var batch = ref _batches[at];
        batch.Min = Vector2.Min(batch.Min, min);
        batch.Max = Vector2.Max(batch.Max, max);
        batch.IndexCount += count / 4 * 6;
        if (_stretchCount > 0 && _stretches[_stretchCount - 1].Batch == at)
            _stretches[_stretchCount - 1] = _stretches[_stretchCount - 1] with { QuadCount = _stretches[_stretchCount - 1].QuadCount + count / 4 };
        else
        {
            if (_stretchCount == _stretches.Length) Array.Resize(ref _stretches, _stretchCount * 2);
            _stretches[_stretchCount++] = new(at, _openVertex / 4, count / 4);
        }
        _openVertex = _vertexCount;
    }

    /// <summary>Writes the indices, call by call.</summary>
    public void Close()
    {
        var indices = Indices;
        if (indices.Length < _vertexCount / 4 * 6) Indices = indices = new int[_vertices.Length / 4 * 6];
        var next = 0;
        for (var i = 0; i < _batchCount; i++)
        {
            _batches[i].FirstIndex = next;
            next += _batches[i].IndexCount;
            _batches[i].IndexCount = 0;
        }
        for (var s = 0; s < _stretchCount; s++)
        {
            var stretch = _stretches[s];
            ref var batch = ref _batches[stretch.Batch];
            var to = indices.AsSpan(batch.FirstIndex + batch.IndexCount, stretch.QuadCount * 6);
            batch.IndexCount += to.Length;
            var vertex = stretch.FirstQuad * 4;
            for (var i = 0; i + 5 < to.Length; i += 6, vertex += 4)
            {
                to[i] = to[i + 3] = vertex;
                to[i + 1] = vertex + 1;
                to[i + 2] = to[i + 4] = vertex + 2;
                to[i + 5] = vertex + 3;
            }
        }
    }

    private int Find(Texture? texture, BlendMode blend, bool isRepeated, Vector2 min, Vector2 max)
    {
        for (var i = _batchCount - 1; i >= Math.Max(0, _batchCount - Reach); i--)
        {
            ref readonly var batch = ref _batches[i];
            if (batch.Texture == texture && batch.Blend == blend && batch.IsRepeated == isRepeated) return i;
            if (max.X > batch.Min.X && min.X < batch.Max.X && max.Y > batch.Min.Y && min.Y < batch.Max.Y) break;
        }
        if (_batchCount == _batches.Length) Array.Resize(ref _batches, _batchCount * 2);
        _batches[_batchCount] = new() { Texture = texture, Blend = blend, IsRepeated = isRepeated, Min = min, Max = max };
        return _batchCount++;
    }
}
