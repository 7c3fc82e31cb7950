using System.Numerics;

namespace Engine;

/// <summary>A sprite of the world, with its pivot at the object's position.</summary>
public sealed class SpriteRenderer : WorldDrawable
{
    private Sprite? _sprite;
    private Vector2 _size, _tile;
    private float _highlight;

    /// <summary>None draws nothing.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>
    /// The size drawn, in the object's units; 0 is the sprite's own. A sprite with a border is stretched as a nine-slice.
    /// </summary>
    public Vector2 Size { get => _size; set => Set(ref _size, value); }

    /// <summary>Fills its size with the sprite again and again, each time this large; 0 draws it once.</summary>
    public Vector2 Tile { get => _tile; set => Set(ref _tile, value); }

    /// <summary>Lights the sprite up, as when it is hit: 0 to 1, this one alone.</summary>
    public float Highlight { get => _highlight; set => Set(ref _highlight, value); }

    /// <summary>The colour's alpha alone.</summary>
    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    internal override Rect LitArea => SpriteShape.AreaAtPivot(_sprite, _size);

    /// <summary>Art is drawn in canvas units, of which many make one of the world: the edges follow the side that shrinks most.</summary>
    private float SliceScale(Sprite sprite) =>
        _size is { X: > 0f, Y: > 0f } && sprite.Size is { X: > 0f, Y: > 0f } own ? Math.Min(1f, Math.Min(_size.X / own.X, _size.Y / own.Y)) : 1f;

    protected override void Build(MeshBuilder mesh)
    {
        if (!_sprite.Exists()) return;
        if (_tile.X > 0f && _tile.Y > 0f) SpriteShape.AddTiles(mesh, _sprite, LitArea, _tile, Color);
        else SpriteShape.Add(mesh, _sprite, LitArea, Color, sliceScale: SliceScale(_sprite));
        if (_highlight > 0f) mesh.AddLight(_highlight);
    }
}
