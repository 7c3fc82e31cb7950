using System.Runtime.CompilerServices;

namespace QuenAsset;

/// <summary>Compares values of a 32-bit enumeration as numbers, for maps that are keyed by them.</summary>
public sealed class EnumComparer<T> : IEqualityComparer<T> where T : struct, Enum
{
    public bool Equals(T x, T y) => GetHashCode(x) == GetHashCode(y);

    public int GetHashCode(T obj) => Unsafe.As<T, int>(ref obj);
}
