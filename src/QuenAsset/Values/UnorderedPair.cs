/*
 * A pair of whole numbers whose equality ignores their order, while its arithmetic treats each
 * place by itself. The operators build new pairs and leave their operands alone. Both Equals
 * overloads and != go through ==, so the rule of equality stands in one place, and GetHashCode has
 * to agree with it.
 */
namespace QuenAsset;

/// <summary>Two whole numbers that equal their swapped pair. Sums still go by the order they are kept in.</summary>
public struct UnorderedPair(int a, int b) : IEquatable<UnorderedPair>
{
    public static readonly UnorderedPair zero = default;
    public static readonly UnorderedPair one = new(1, 1);

    public int A = a;
    public int B = b;

    /// <summary>
    /// Equal pairs can give unequal sums: (1, 2) equals (2, 1), but adding (1, 0) gives (2, 2) and
    /// (3, 1).
    /// </summary>
    public static UnorderedPair operator +(UnorderedPair a, UnorderedPair b) => new(a.A + b.A, a.B + b.B);
    public static UnorderedPair operator -(UnorderedPair a, UnorderedPair b) => new(a.A - b.A, a.B - b.B);
    public static UnorderedPair operator *(UnorderedPair a, int n) => new(a.A * n, a.B * n);
    public static UnorderedPair operator *(int n, UnorderedPair a) => a * n;
    public static UnorderedPair operator /(UnorderedPair a, int n) => new(Whole.Divide(a.A, n), Whole.Divide(a.B, n));
    public static UnorderedPair operator >>(UnorderedPair a, int n) => new(a.A >> n, a.B >> n);
    public static UnorderedPair operator <<(UnorderedPair a, int n) => new(a.A << n, a.B << n);
    public static bool operator ==(UnorderedPair a, UnorderedPair b) => (a.A == b.A && a.B == b.B) || (a.A == b.B && a.B == b.A);
    public static bool operator !=(UnorderedPair a, UnorderedPair b) => !(a == b);

    public readonly bool Equals(UnorderedPair other) => this == other;
    public override readonly bool Equals(object? obj) => obj is UnorderedPair other && this == other;
    /// <summary>
    /// The smaller number goes first, so that swapped pairs hash alike: (1, 3) and (3, 1) both give
    /// 1 ^ 12 = 13.
    /// </summary>
    public override readonly int GetHashCode() => Math.Min(A, B) ^ (Math.Max(A, B) << 2);
    public override readonly string ToString() => $"UnorderedPair ({A}, {B})";
}
