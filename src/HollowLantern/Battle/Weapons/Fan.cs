using System.Numerics;

namespace HollowLantern;

/// <summary>
/// The ways of the bullets of one shot. They spread about its aim; but a fan that would reach below the field is turned up,
/// and one that is too wide for that is folded.
/// </summary>
public readonly struct Fan
{
    private readonly Vector2 _first;
    private readonly float _angle;

    /// <param name="angle">Degrees from one bullet to the next.</param>
    /// <param name="lowest">The lowest way that still strikes something, to the right.</param>
    public Fan(Vector2 aim, int count, float angle, Vector2 lowest)
    {
        var (reach, half) = (-FromUp(lowest), (count - 1) * 0.5f * MathF.Abs(angle));
        if (half > reach) (angle, half) = (angle * reach / half, reach);
        var turn = FromUp(aim);
        _first = MathUtil.RotationAngle(aim, Math.Clamp(turn, half - reach, reach - half) - turn + (1 - count) * 0.5f * angle);
        _angle = angle;
    }

    public Vector2 this[int index] => MathUtil.RotationAngle(_first, index * _angle);

    /// <summary>Degrees, counter-clockwise.</summary>
    private static float FromUp(Vector2 way) => MathF.Atan2(-way.X, way.Y) * (180f / MathF.PI);
}
