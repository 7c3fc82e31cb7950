using System.Numerics;

namespace Engine;

/// <summary>Cuts a finished mesh down to the part that a fill amount shows.</summary>
internal static class FillShape
{
    public static void Cut(MeshBuilder mesh, Rect area, FillMethod method, float amount, bool isReversed)
    {
        if (method == FillMethod.Radial)
        {
            var middle = area.Center;
            // From the top clockwise; a half-plane holds half a turn, so more than that is cut in two parts.
            var turn = amount * MathF.Tau;
            mesh.CutInto(
                new Sector(middle, 0f, Math.Min(turn, MathF.PI), isReversed),
                turn > MathF.PI ? new Sector(middle, MathF.PI, turn, isReversed) : null);
            return;
        }
        var axis = method == FillMethod.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        float from = Vector2.Dot(area.Position, axis), size = Vector2.Dot(area.Size, axis);
        mesh.CutInto(isReversed
            ? new Sector(new HalfPlane(axis, from + size * (1f - amount)))
            : new Sector(new HalfPlane(-axis, -(from + size * amount))));
    }
}

/// <summary>What lies on the right side of two lines.</summary>
internal readonly record struct Sector(HalfPlane First, HalfPlane Second)
{
    public Sector(HalfPlane only) : this(only, only) { }

    /// <summary>A slice of at most half a turn, angles from the top clockwise.</summary>
    public Sector(Vector2 middle, float from, float to, bool isMirrored)
        : this(After(middle, from, isMirrored, 1f), After(middle, to, isMirrored, -1f)) { }

    private static HalfPlane After(Vector2 middle, float angle, bool isMirrored, float side)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var normal = new Vector2(isMirrored ? -cos : cos, -sin) * side;
        return new(normal, Vector2.Dot(middle, normal));
    }
}
