using System.Numerics;

namespace Engine;

/// <summary>Widths of the four edges that a nine-slice keeps unscaled, in pixels of the texture.</summary>
public readonly record struct Border(float Left, float Right, float Top, float Bottom)
{
    /// <summary>Whether there are no edges to keep.</summary>
    public bool IsEmpty => Left == 0 && Right == 0 && Top == 0 && Bottom == 0;
}

/// <summary>A named part of a texture.</summary>
public sealed class Sprite : EngineObject
{
    /// <summary>A part of a texture under a name.</summary>
    public Sprite(string name, Texture texture, Rect area, float pixelsPerUnit = 1f)
    {
        Name = name;
        (Texture, Area, PixelsPerUnit) = (texture, area, pixelsPerUnit);
    }

    /// <summary>The page that the sprite lies on.</summary>
    public Texture Texture { get; }

    /// <summary>In pixels of the texture, measured from its upper left corner.</summary>
    public Rect Area { get; }

    /// <summary>Pixels of the texture for one canvas unit: 2 for art that was drawn at double size.</summary>
    public float PixelsPerUnit { get; }

    /// <summary>Edges that a nine-slice keeps; none stretches the whole picture.</summary>
    public Border Border { get; init; }

    /// <summary>The point that stands at the object's position, as a fraction from the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>
    /// Room around the picture for glow and shadow, in canvas units: drawn outside the rectangle, so that a
    /// button's rectangle is the button and not its shadow. Negative where a clear edge was cut off.
    /// </summary>
    public Border Overhang { get; init; }

    /// <summary>Native size in canvas units, without the overhang.</summary>
    public Vector2 Size => new(
        Area.Width / PixelsPerUnit - Overhang.Left - Overhang.Right,
        Area.Height / PixelsPerUnit - Overhang.Top - Overhang.Bottom);

    /// <summary>
    /// Where the picture is drawn for an object's rectangle. The overhang keeps its width around a nine-slice and grows
    /// with any other picture.
    /// </summary>
    /// <param name="sliceScale">How large the edges of a nine-slice are.</param>
    public Rect DrawnArea(Rect area, float sliceScale = 1f)
    {
        var scale = Border.IsEmpty && Size is { X: > 0, Y: > 0 } size ? area.Size / size : new(sliceScale);
        return Rect.MinMax(
            area.XMin - Overhang.Left * scale.X, area.YMin - Overhang.Bottom * scale.Y,
            area.XMax + Overhang.Right * scale.X, area.YMax + Overhang.Top * scale.Y);
    }
}
