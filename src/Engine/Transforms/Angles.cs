using System.Numerics;

namespace Engine;

/// <summary>Turns as three angles in degrees: first around z, then x, then y.</summary>
public static class Angles
{
    private const float Degrees = 180f / MathF.PI;

    /// <summary>The same direction in [0, 360).</summary>
    public static float Wrap(float angle)
    {
        if (angle is >= 0f and < 360f) return angle;
        angle %= 360f;
        if (angle < 0f) angle += 360f;
        return angle >= 360f ? 0f : angle;
    }

    public static Vector3 Wrap(Vector3 euler) => new(Wrap(euler.X), Wrap(euler.Y), Wrap(euler.Z));

    public static Quaternion ToRotation(Vector3 euler)
    {
        var half = euler / Degrees;
        return Quaternion.CreateFromYawPitchRoll(half.Y, half.X, half.Z);
    }

    public static Vector3 FromRotation(Quaternion q)
    {
        var sinX = 2f * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sinX) > 0.99999f)
            return Wrap(new Vector3(MathF.CopySign(90f, sinX), 2f * MathF.Atan2(q.Y, q.W) * Degrees, 0f));
        return Wrap(new Vector3(
            MathF.Asin(sinX),
            MathF.Atan2(2f * (q.W * q.Y + q.X * q.Z), 1f - 2f * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2f * (q.W * q.Z + q.X * q.Y), 1f - 2f * (q.X * q.X + q.Z * q.Z))) * Degrees);
    }
}
