using System.Numerics;
using Engine;
using SkiaSharp;

namespace Content.Art;

/// <summary>A further name of a picture, at which it may count as larger or smaller.</summary>
public readonly record struct Alias(string Path, float Scale = 1);

/// <summary>
/// A sprite to be drawn: the name the game asks for, its rectangle in canvas units and how to fill it. The canvas has
/// its origin in the rectangle's upper left corner, and what is drawn outside becomes the sprite's overhang.
/// </summary>
public sealed record Picture(string Path, float Width, float Height, Action<SKCanvas> Draw)
{
    /// <summary>Light behind the picture: added to the screen, so that it shines on dark and vanishes on paper.</summary>
    public Action<SKCanvas>? Light { get; init; }

    /// <summary>Edges that keep their width when the picture is stretched, in units from the rectangle's edge.</summary>
    public Border Slice { get; init; }

    public Vector2 Pivot { get; init; } = new(.5f, .5f);

    /// <summary>Pixels for one unit.</summary>
    public float Density { get; init; } = 1;

    /// <summary>How far it may be drawn outside its rectangle, in units.</summary>
    public float Room { get; init; } = 40;

    /// <summary>Fills its rectangle to the edge and is never cut: for grounds that stand side by side.</summary>
    public bool IsOpaque { get; init; }

    public Alias[] Also { get; init; } = [];

    /// <summary>A picture whose corners keep their size.</summary>
    public static Picture Sliced(string path, float width, float height, float edge, Action<SKCanvas> draw) =>
        new(path, width, height, draw) { Slice = new Border(edge, edge, edge, edge) };
}

/// <summary>
/// Pictures that share pages, so that they can be drawn together.
/// </summary>
/// <param name="Folders">Resource folders that the game opens as a sprite atlas.</param>
public sealed record Atlas(string Name, Func<IEnumerable<Picture>> Pictures, params string[] Folders)
{
    /// <summary>The folders of its recipes under content/art, when that is not its name.</summary>
    public string Sources { get; init; } = Name;

    /// <summary>Lists from elsewhere that its pictures follow: a change in them draws it anew.</summary>
    public object? Data { get; init; }
}
