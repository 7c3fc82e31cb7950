/*
 * Three-component float vectors that the curves compute with: they blend control points into
 * points on the curve and take the length of differences as distances. No operation changes its
 * operands; results are new values.
 */
using System.Numerics;

namespace FastBezier;

/// <summary>A point or a way in space.</summary>
public readonly struct V3D(float x, float y, float z) : IEquatable<V3D>
{
    public readonly float X = x;
    public readonly float Y = y;
    public readonly float Z = z;

    public float Length => MathF.Sqrt(Dot(this));

    /// <summary>True when nothing of it is left.</summary>
    public bool Zero => X == 0f && Y == 0f && Z == 0f;

    public float Dot(V3D a) => X * a.X + Y * a.Y + Z * a.Z;
    /// <summary>
    /// At right angles to both, and zero for parallel ones: (1,0,0) with (0,1,0) gives (0,0,1), and
    /// swapped operands flip the sign.
    /// </summary>
    public V3D Cross(V3D a) => new(Y * a.Z - Z * a.Y, Z * a.X - X * a.Z, X * a.Y - Y * a.X);
    /// <summary>
    /// Gives a at 0 and b at 1; t isn't clamped, so 2 lands beyond b.
    /// </summary>
    public static V3D Interpolate(V3D a, V3D b, float t) => b * t + a * (1f - t);

    public static V3D operator +(V3D a) => a;
    public static V3D operator -(V3D a) => new(-a.X, -a.Y, -a.Z);
    public static V3D operator +(V3D a, V3D b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static V3D operator -(V3D a, V3D b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static V3D operator *(V3D a, float k) => new(a.X * k, a.Y * k, a.Z * k);
    public static V3D operator *(float k, V3D a) => a * k;
    public static V3D operator /(V3D a, float k) => new(a.X / k, a.Y / k, a.Z / k);
    /// <summary>
    /// Divides k by each component, so a zero component gives infinity or NaN, not an exception.
    /// </summary>
    public static V3D operator /(float k, V3D a) => new(k / a.X, k / a.Y, k / a.Z);
    /// <summary>
    /// Exact, without tolerance; Bezier2 picks its straight cases by it.
    /// </summary>
    public static bool operator ==(V3D a, V3D b) => a.X == b.X && a.Y == b.Y && a.Z == b.Z;
    public static bool operator !=(V3D a, V3D b) => !(a == b);
    public static implicit operator V3D(Vector3 v) => new(v.X, v.Y, v.Z);
    public static implicit operator Vector3(V3D v) => new(v.X, v.Y, v.Z);

    public bool Equals(V3D other) => this == other;
    public override bool Equals(object? obj) => obj is V3D other && this == other;
    public override int GetHashCode() => X.GetHashCode() * 289 + Y.GetHashCode() * 17 + Z.GetHashCode();
}
