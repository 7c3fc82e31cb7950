using System.Numerics;
using Engine;

namespace QuenAsset;

public static class VectorExtension
{
    /// <summary>A vector with this number in every place; the others below likewise.</summary>
    public static Vector2 ToVector2(this float v) => new(v);
    public static Vector3 ToVector3(this float v) => new(v);
    public static Vector4 ToVector4(this float v) => new(v);
    public static Vector2 ToVector2(this int n) => new(n);
    public static Vector3 ToVector3(this int n) => new(n);
    public static Vector4 ToVector4(this int n) => new(n);
    public static Vector2Int ToVector2Int(this int n) => new(n, n);
    public static Vector3Int ToVector3Int(this int n) => new(n, n, n);

    /// <summary>1 divided by each component.</summary>
    public static Vector2 Reciprocal(this Vector2 v) => Vector2.One / v;
    public static Vector3 Reciprocal(this Vector3 v) => Vector3.One / v;
    public static Vector4 Reciprocal(this Vector4 v) => Vector4.One / v;

    public static Vector2 Multiply(this Vector2 a, Vector2 b) => a * b;
    public static Vector3 Multiply(this Vector3 a, Vector3 b) => a * b;
    public static Vector4 Multiply(this Vector4 a, Vector4 b) => a * b;
    public static Vector2 Divide(this Vector2 a, Vector2 b) => a / b;
    public static Vector3 Divide(this Vector3 a, Vector3 b) => a / b;
    public static Vector4 Divide(this Vector4 a, Vector4 b) => a / b;

    public static Color ToColor(this Vector3 v) => new(v.X, v.Y, v.Z);
    public static Color ToColor(this Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>A copy with one component replaced.</summary>
    public static Vector2 SetX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 SetY(this Vector2 v, float y) => v with { Y = y };
    public static Vector3 SetX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 SetY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 SetZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector4 SetX(this Vector4 v, float x) => v with { X = x };
    public static Vector4 SetY(this Vector4 v, float y) => v with { Y = y };
    public static Vector4 SetZ(this Vector4 v, float z) => v with { Z = z };
    public static Vector4 SetW(this Vector4 v, float w) => v with { W = w };
}
