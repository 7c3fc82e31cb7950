using System.Numerics;

namespace Engine;

/// <summary>
/// Finds colliders by place. Every query writes into the caller's buffer and answers how many it found, at most as many
/// as fit; the order is the same in every run but means nothing.
/// </summary>
/// <param name="cellSize">Side of a cell in world units: about the size of a usual shape.</param>
public sealed class OverlapGrid(float cellSize = 1f)
{
    // The plane is rolled up: cells that lie 64 apart share a place, and the shapes' own places tell them apart.
    private const int Side = 64;

    private struct Body
    {
        public OverlapShape Shape;
        public Vector2 Min, Max;
        public uint Layer;
        public int SeenBy;
        public Cells Cells;
    }

    /// <summary>A block of cells, from the lower left one.</summary>
    private readonly record struct Cells(int X, int Y, int Width, int Height);

    private readonly List<int>[] _cells = [.. Enumerable.Range(0, Side * Side).Select(static _ => new List<int>(0))];
    private Collider?[] _colliders = new Collider?[64];
    private Body[] _bodies = new Body[64];
    private readonly Stack<int> _free = new();
    private readonly List<Collider> _moved = [];
    private int _count, _query;

    public int OverlapPoint(Vector2 point, uint layers, Span<Collider> found) => Overlap(OverlapShape.Circle(point, 0f), layers, found);

    public int OverlapCircle(Vector2 center, float radius, uint layers, Span<Collider> found) => Overlap(OverlapShape.Circle(center, radius), layers, found);

    /// <summary>A box turned counter-clockwise around its middle.</summary>
    public int OverlapBox(Vector2 center, Vector2 size, float degrees, uint layers, Span<Collider> found) =>
        Overlap(OverlapShape.Box(center, size, degrees), layers, found);

    public int OverlapSegment(Vector2 from, Vector2 to, uint layers, Span<Collider> found) => Overlap(OverlapShape.Segment(from, to), layers, found);

    /// <summary>What another collider's shape overlaps, live or not, without itself.</summary>
    public int OverlapCollider(Collider? shape, uint layers, Span<Collider> found) => shape.Exists() ? Overlap(shape.Shape, layers, found, shape) : 0;

    internal void Add(Collider collider)
    {
        if (!_free.TryPop(out var slot)) slot = _count++;
        if (slot == _colliders.Length)
        {
            Array.Resize(ref _colliders, slot * 2);
            Array.Resize(ref _bodies, slot * 2);
        }
        _colliders[slot] = collider;
        _bodies[slot] = default;
        collider.Slot = slot;
        MarkMoved(collider);
    }

    internal void Remove(Collider collider)
    {
        if (collider.Slot < 0) return;
        Leave(collider.Slot);
        _colliders[collider.Slot] = null;
        _free.Push(collider.Slot);
        collider.Slot = -1;
    }

    /// <summary>The next query takes the collider's place anew.</summary>
    internal void MarkMoved(Collider collider)
    {
        if (collider.IsMoved || collider.Slot < 0) return;
        collider.IsMoved = true;
        _moved.Add(collider);
    }

    private int Overlap(in OverlapShape shape, uint layers, Span<Collider> found, Collider? except = null)
    {
        if (_moved.Count > 0) TakeMoved();
        _query++;
        var count = 0;
        var reach = shape.Reach;
        Vector2 min = shape.Center - reach, max = shape.Center + reach;
        var cells = CellsOf(min, max);
        for (var y = 0; y < cells.Height; y++)
        {
            for (var x = 0; x < cells.Width; x++)
            {
                var cell = _cells[PlaceOf(cells.X + x, cells.Y + y)];
                for (var i = 0; i < cell.Count; i++)
                {
                    ref var body = ref _bodies[cell[i]];
                    if ((body.Layer & layers) == 0 || body.SeenBy == _query) continue;
                    if (body.Min.X > max.X || body.Max.X < min.X || body.Min.Y > max.Y || body.Max.Y < min.Y) continue;
                    body.SeenBy = _query;
                    if (!OverlapShape.Overlap(body.Shape, shape)) continue;
                    var collider = _colliders[cell[i]]!;
                    if (collider == except) continue;
                    if (count == found.Length) return count;
                    found[count++] = collider;
                }
            }
        }
        return count;
    }

    private void TakeMoved()
    {
        foreach (var collider in _moved)
        {
            collider.IsMoved = false;
            if (collider.Slot >= 0) Place(collider);
        }
        _moved.Clear();
    }

    private void Place(Collider collider)
    {
        ref var body = ref _bodies[collider.Slot];
        body.Shape = collider.Shape;
        var reach = body.Shape.Reach;
        (body.Min, body.Max) = (body.Shape.Center - reach, body.Shape.Center + reach);
        body.Layer = 1u << collider.Object.Layer;
        var cells = CellsOf(body.Min, body.Max);
        if (cells == body.Cells) return;
        Leave(collider.Slot);
        body.Cells = cells;
        for (var y = 0; y < cells.Height; y++)
            for (var x = 0; x < cells.Width; x++) _cells[PlaceOf(cells.X + x, cells.Y + y)].Add(collider.Slot);
    }

    private void Leave(int slot)
    {
        var cells = _bodies[slot].Cells;
        for (var y = 0; y < cells.Height; y++)
            for (var x = 0; x < cells.Width; x++) _cells[PlaceOf(cells.X + x, cells.Y + y)].Remove(slot);
        _bodies[slot].Cells = default;
    }

    private Cells CellsOf(Vector2 min, Vector2 max)
    {
        // Also takes what is not a number: such a shape lies in one cell and overlaps nothing.
        int x = (int)MathF.Floor(min.X / cellSize), y = (int)MathF.Floor(min.Y / cellSize);
        return new(x & (Side - 1), y & (Side - 1), Span(x, max.X), Span(y, max.Y));
    }

    private int Span(int from, float to) => (int)Math.Clamp((long)MathF.Floor(to / cellSize) - from + 1, 1, Side);

    private static int PlaceOf(int x, int y) => (x & (Side - 1)) | (y & (Side - 1)) * Side;
}
