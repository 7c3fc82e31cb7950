using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>From the world to the pixels of the picture, whose y grows downward.</summary>
/// <param name="CanvasScale">Pixels for one unit of the canvas being drawn; 0 in the world.</param>
internal readonly record struct DrawView(float PixelsPerUnit, float X, float Y, uint LayerMask, float CanvasScale = 0f)
{
    public Rect ToPixels(Rect world) => Rect.MinMax(
        world.XMin * PixelsPerUnit + X, Y - world.YMax * PixelsPerUnit,
        world.XMax * PixelsPerUnit + X, Y - world.YMin * PixelsPerUnit);
}

/// <summary>
/// Drawables that are drawn one after the other, as vertices in pixels. They stay as they are until one of the drawables
/// moves, changes or vanishes.
/// </summary>
internal sealed class DrawSheet
{
    private struct Item
    {
        public Drawable Drawable;
        public Transform Transform;
        public DrawScope? Scope;
        public int Stamp, ScopeVersion, MeshVersion;
        public bool IsLive;
    }

    private Item[] _items = new Item[4];
    private int _count;
    private DrawView _view;
    private bool _isStale;

    public DrawBatches Batches { get; } = new();

    /// <summary>Whose graphics these are; null for drawables of the world.</summary>
    public Canvas? Canvas { get; set; }

    public void Clear()
    {
        Array.Clear(_items, 0, _count);
        _count = 0;
        _isStale = true;
    }

    public void Add(Drawable drawable, DrawScope? scope)
    {
        if (_count == _items.Length) Array.Resize(ref _items, _count * 2);
        _items[_count++] = new() { Drawable = drawable, Transform = drawable.Transform, Scope = scope, MeshVersion = -1 };
    }

    /// <summary>The fonts have changed.</summary>
    public void MarkTexts()
    {
        for (var i = 0; i < _count; i++)
            if (_items[i].Drawable.IsRasterised) _items[i].Drawable.MarkMesh();
    }

    /// <summary>The letters have started afresh: has some texts painted again, and those out of sight when they are next seen.</summary>
    /// <param name="room">How many more there may be in this frame.</param>
    /// <returns>Whether all are done.</returns>
    public bool RenewTexts(int turn, ref int room)
    {
        for (var i = 0; i < _count; i++)
        {
            ref readonly var item = ref _items[i];
            if (!item.Drawable.IsRasterised || item.Drawable.LetterTurn == turn || item.Drawable.IsMeshStale) continue;
            if (item.IsLive && --room < 0) return false;
            item.Drawable.MarkMesh();
        }
        return true;
    }

    /// <summary>Builds the meshes that changed, and all vertices again if anything did; true then.</summary>
    public bool Refresh(in DrawView view, double time)
    {
        var isChanged = _isStale || view != _view;
        for (var i = 0; i < _count; i++) isChanged |= Check(ref _items[i], view, time, isChanged);
        if (!isChanged) return false;
        (_isStale, _view) = (false, view);
        Batches.Clear();
        for (var i = 0; i < _count; i++)
            if (_items[i].IsLive) Lay(_items[i], view);
        Batches.Close();
        return true;
    }

    /// <summary>Brings one drawable's mesh up to date. True when its vertices must be laid again.</summary>
    private static bool Check(ref Item item, in DrawView view, double time, bool isViewChanged)
    {
        var drawable = item.Drawable;
        var isLive = drawable.IsLive && item.Scope is not { Alpha: 0f } && (view.LayerMask >> drawable.Object.Layer & 1) != 0;
        var isChanged = isLive != item.IsLive;
        item.IsLive = isLive;
        if (!isLive) return isChanged;
        var stamp = item.Transform.Stamp;
        if (isChanged || isViewChanged || stamp != item.Stamp)
        {
            isChanged = true;
            item.Stamp = stamp;
            if (drawable.IsRasterised)
            {
                ref readonly var world = ref item.Transform.World;
                var scale = MathF.Sqrt(MathF.Abs(world.M11 * world.M22 - world.M12 * world.M21)) * view.PixelsPerUnit;
                drawable.Fit(scale, view.CanvasScale);
            }
        }
        if (drawable.Material is not null) drawable.CheckMaterial(time);
        if (drawable.IsMeshStale) drawable.Rebuild();
        if (drawable.MeshVersion != item.MeshVersion)
        {
            item.MeshVersion = drawable.MeshVersion;
            isChanged = true;
        }
        if (item.Scope is { } scope && scope.Version != item.ScopeVersion)
        {
            item.ScopeVersion = scope.Version;
            isChanged = true;
        }
        return isChanged;
    }

    private void Lay(in Item item, in DrawView view)
    {
        var mesh = item.Drawable.Mesh;
        if (mesh.Count == 0) return;
        ref readonly var world = ref item.Transform.World;
        var scale = view.PixelsPerUnit;
        var x = new Vector2(world.M11, -world.M12) * scale;
        var y = new Vector2(world.M21, -world.M22) * scale;
        var origin = new Vector2(world.M41 * scale + view.X, view.Y - world.M42 * scale);
        if (item.Drawable.IsOnPixels && x.Y == 0f && y.X == 0f) origin = new(MathF.Round(origin.X), MathF.Round(origin.Y));
        var alpha = item.Scope?.Alpha ?? 1f;
        var runs = mesh.Runs;
        var from = mesh.Vertices;
        for (var r = 0; r < runs.Length; r++)
        {
            ref readonly var run = ref runs[r];
            var end = r + 1 < runs.Length ? runs[r + 1].FirstVertex : from.Length;
            var source = from[run.FirstVertex..end];
            var laid = Batches.Take(source.Length);
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            for (var i = 0; i < source.Length; i++)
            {
                ref readonly var vertex = ref source[i];
                ref var to = ref laid[i];
                var position = x * vertex.Position.X + y * vertex.Position.Y + origin;
                (min, max) = (Vector2.Min(min, position), Vector2.Max(max, position));
                to.Position = position;
                to.Uv = vertex.Uv;
                // Textures are premultiplied, so the colour must be too.
                var color = Unsafe.BitCast<Color, Vector4>(vertex.Color);
                var opacity = color.W * alpha;
                to.Color = Unsafe.BitCast<Vector4, Color>(color with { W = 1f } * opacity);
            }
            var texture = run.Texture?.Smaller is null ? run.Texture : Fitting(run.Texture, laid);
            if (item.Scope is { IsClipping: true } scope)
            {
                var clip = view.ToPixels(scope.Clip);
                if (max.X <= clip.XMin || min.X >= clip.XMax || max.Y <= clip.YMin || min.Y >= clip.YMax)
                {
                    Batches.GiveBack(source.Length);
                    continue;
                }
                if (min.X < clip.XMin || max.X > clip.XMax || min.Y < clip.YMin || max.Y > clip.YMax)
                {
                    Batches.Cut(source.Length, clip);
                    (min, max) = (Vector2.Max(min, clip.Position), Vector2.Min(max, new(clip.XMax, clip.YMax)));
                }
            }
            Batches.Put(texture, run.Blend, run.IsRepeated, min, max);
        }
    }

    /// <summary>The size of a texture that comes nearest to the pixels its first quad covers, without being smaller.</summary>
    private static Texture Fitting(Texture texture, ReadOnlySpan<Vertex> quad)
    {
        Vector2 across = quad[3].Position - quad[0].Position, up = quad[1].Position - quad[0].Position;
        Vector2 uvAcross = quad[3].Uv - quad[0].Uv, uvUp = quad[1].Uv - quad[0].Uv;
        while (texture.Smaller is { } smaller)
        {
            var size = new Vector2(smaller.Width, smaller.Height);
            if ((uvAcross * size).LengthSquared() < across.LengthSquared() || (uvUp * size).LengthSquared() < up.LengthSquared()) break;
            texture = smaller;
        }
        return texture;
    }
}
