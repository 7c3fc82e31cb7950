using System.Numerics;

namespace Engine;

/// <summary>Which part of a picture shows while its fill amount is below 1.</summary>
public enum FillMethod
{
    None,

    /// <summary>From the left.</summary>
    Horizontal,

    /// <summary>From below.</summary>
    Vertical,

    /// <summary>Like a clock, from the top clockwise.</summary>
    Radial,

    /// <summary>The whole picture over the part from the left, so that a bar keeps its round end.</summary>
    Bar,
}

/// <summary>
/// A sprite over the object's rectangle, or a box of plain colour without one. A sprite with a border is stretched as a
/// nine-slice.
/// </summary>
public sealed class Image : Graphic, ILayoutSize
{
    private Sprite? _sprite;
    private bool _isTiled, _isFillReversed;
    private FillMethod _fill;
    private float _fillAmount = 1f;

    /// <summary>None draws a box of plain colour.</summary>
    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            var size = PreferredSize;
            Set(ref _sprite, value);
            if (Object is not null && PreferredSize != size) App.Layouts.Mark(Object);
        }
    }

    /// <summary>Repeats the sprite at its native size instead of stretching it.</summary>
    public bool IsTiled { get => _isTiled; set => Set(ref _isTiled, value); }

    /// <summary>How a fill amount below 1 cuts the picture.</summary>
    public FillMethod Fill { get => _fill; set => Set(ref _fill, value); }

    /// <summary>From the other end, or anticlockwise.</summary>
    public bool IsFillReversed { get => _isFillReversed; set => Set(ref _isFillReversed, value); }

    /// <summary>The part that shows, as it was set; outside 0 to 1 it is drawn empty or full.</summary>
    public float FillAmount { get => _fillAmount; set => Set(ref _fillAmount, value); }

    /// <summary>Lets taps through where the sprite is clear.</summary>
    public bool IsHitByShape { get; set; }

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (_sprite.Exists()) Rect?.SetSize(_sprite.Size);
    }

    LayoutSize ILayoutSize.GetLayoutSize(int axis) => new(0f, PreferredSize[axis], 0f);

    /// <summary>What it asks of a layout: the sprite's own size, or nothing for one that stretches.</summary>
    private Vector2 PreferredSize => _sprite.Exists() && _sprite.Border.IsEmpty ? _sprite.Size : Vector2.Zero;

    public override bool IsHit(Vector2 point)
    {
        if (!IsHitByShape || !_sprite.Exists() || Rect is not { } rect) return true;
        var pixel = _isTiled
            ? SpriteShape.TexelOfTile(_sprite, rect.Area, point)
            : SpriteShape.TexelAt(_sprite, rect.Area, point);
        return _sprite.Texture.IsSolid((int)MathF.Floor(pixel.X), (int)MathF.Floor(pixel.Y));
    }

    protected override void Build(MeshBuilder mesh)
    {
        if (Rect is not { } rect) return;
        var area = rect.Area;
        var amount = _fill == FillMethod.None ? 1f : _fillAmount;
        if (!(amount > 0f)) return;
        if (_fill == FillMethod.Bar && amount < 1f)
        {
            if (_isFillReversed) area = area with { X = area.XMax - area.Width * amount };
            area = area with { Width = area.Width * amount };
            amount = 1f;
        }
        if (!_sprite.Exists()) mesh.AddRect(null, area, default, Color);
        else if (_isTiled) SpriteShape.AddTiles(mesh, _sprite, area, _sprite.Area.Size / _sprite.PixelsPerUnit, Color);
        else SpriteShape.Add(mesh, _sprite, area, Color);
        if (amount < 1f) FillShape.Cut(mesh, area, _fill, amount, _isFillReversed);
    }
}
