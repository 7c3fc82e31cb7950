using Engine;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>A range of whole numbers, both ends included. The constructor orders its arguments; files may hold any order.</summary>
[JsonObject(MemberSerialization.OptIn)]
public struct MinMaxInt(int a, int b) : IEquatable<MinMaxInt>, IWritten<MinMaxInt>
{
    public static readonly MinMaxInt Zero = default;

    [JsonProperty("min")] public int Min = Math.Min(a, b);
    [JsonProperty("max")] public int Max = Math.Max(a, b);

    /// <summary>The middle, rounded down.</summary>
    public readonly int Center => (Min + Max) >> 1;
    public readonly int Range => Max - Min;

    /// <summary>A number of the range from the library's random source.</summary>
    public readonly int Random => Surroundings.Random.Range(Min, Max + 1);

    /// <summary>A number of the range from a generator, or from the library's random source without one.</summary>
    public readonly int Rand(Random? random) => random?.Next(Min, Max + 1) ?? Random;

    /// <summary>The number at a ratio, cut to a whole one; ratios outside 0 to 1 lead out of the range.</summary>
    public readonly int Value(float ratio) => Min + (int)(Range * ratio);

    /// <summary>Where a number lies between the ends, not clamped; 1 in a range of one number.</summary>
    public readonly float Ratio(int value) => Min == Max ? 1f : (float)(value - Min) / Range;

    public readonly int Clamp(int value) => value < Min ? Min : Math.Min(value, Max);
    public readonly bool Contains(int value) => Min <= value && value <= Max;

    /// <summary>In templates "2 5", or "3" for a range of one number.</summary>
    static MinMaxInt IWritten<MinMaxInt>.Read(Given given) => WrittenRange.Read<int>(given) is var (min, max) ? new() { Min = min, Max = max } : default;

    public static MinMaxInt operator +(MinMaxInt a, MinMaxInt b) => new(a.Min + b.Min, a.Max + b.Max);
    public static MinMaxInt operator -(MinMaxInt a, MinMaxInt b) => new(a.Min - b.Min, a.Max - b.Max);
    public static MinMaxInt operator *(MinMaxInt a, MinMaxInt b) => new(a.Min * b.Min, a.Max * b.Max);
    public static MinMaxInt operator /(MinMaxInt a, MinMaxInt b) => new(Whole.Divide(a.Min, b.Min), Whole.Divide(a.Max, b.Max));
    public static MinMaxInt operator +(MinMaxInt a, int n) => new(a.Min + n, a.Max + n);
    public static MinMaxInt operator -(MinMaxInt a, int n) => new(a.Min - n, a.Max - n);
    public static MinMaxInt operator *(MinMaxInt a, int n) => new(a.Min * n, a.Max * n);
    public static MinMaxInt operator /(MinMaxInt a, int n) => new(Whole.Divide(a.Min, n), Whole.Divide(a.Max, n));
    public static MinMaxInt operator >>(MinMaxInt a, int n) => new(a.Min >> n, a.Max >> n);
    public static MinMaxInt operator <<(MinMaxInt a, int n) => new(a.Min << n, a.Max << n);
    public static bool operator ==(MinMaxInt a, MinMaxInt b) => a.Min == b.Min && a.Max == b.Max;
    public static bool operator !=(MinMaxInt a, MinMaxInt b) => !(a == b);

    public readonly bool Equals(MinMaxInt other) => this == other;
    public override readonly bool Equals(object? obj) => obj is MinMaxInt other && this == other;
    public override readonly int GetHashCode() => Min ^ (Max << 2);
    public override readonly string ToString() => $"MinMaxInt ({Min}, {Max})";
}
