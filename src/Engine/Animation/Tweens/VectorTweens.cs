using System.Numerics;

namespace Engine;

/// <summary>The axes that a tween moves; the others stay as they are.</summary>
[Flags]
public enum Axes { X = 1, Y = 2, Z = 4, All = 7 }

/// <summary>Moves two numbers. A new kind of tween overrides <see cref="Current"/>.</summary>
public abstract class Vector2Tween : Tween
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }
    public Axes Axes { get; set; } = Axes.All;

    /// <summary>The vector as the target has it now.</summary>
    [NotField]
    public abstract Vector2 Current { get; set; }

    internal override bool MovesSameAs(Tween other) => base.MovesSameAs(other) && (((Vector2Tween)other).Axes & Axes) != 0;

    protected override void Apply(float progress)
    {
        var value = From + (To - From) * Easing.Evaluate(progress);
        if ((Axes & (Axes.X | Axes.Y)) != (Axes.X | Axes.Y))
        {
            var now = Current;
            value = new((Axes & Axes.X) != 0 ? value.X : now.X, (Axes & Axes.Y) != 0 ? value.Y : now.Y);
        }
        Current = value;
    }
}

/// <summary>Moves three numbers. A new kind of tween overrides <see cref="Current"/>.</summary>
public abstract class Vector3Tween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }
    public Axes Axes { get; set; } = Axes.All;

    /// <summary>The vector as the target has it now.</summary>
    [NotField]
    public abstract Vector3 Current { get; set; }

    internal override bool MovesSameAs(Tween other) => base.MovesSameAs(other) && (((Vector3Tween)other).Axes & Axes) != 0;

    protected override void Apply(float progress)
    {
        var value = From + (To - From) * Easing.Evaluate(progress);
        if (Axes != Axes.All)
        {
            var now = Current;
            value = new(
                (Axes & Axes.X) != 0 ? value.X : now.X,
                (Axes & Axes.Y) != 0 ? value.Y : now.Y,
                (Axes & Axes.Z) != 0 ? value.Z : now.Z);
        }
        Current = value;
    }
}
