using System.Numerics;

namespace Engine;

/// <summary>Where a <see cref="Driver"/> acts: the path of an object, an object or component, or a point of the screen.</summary>
public readonly struct Spot
{
    internal string? Path { get; private init; }
    internal SceneObject? Object { get; private init; }
    internal Vector2 Point { get; private init; }

    public static implicit operator Spot(string path) => new() { Path = path };
    public static implicit operator Spot(SceneObject target) => new() { Object = target };
    public static implicit operator Spot(Component target) => new() { Object = target.Object };
    public static implicit operator Spot(Vector2 point) => new() { Point = point };
}
