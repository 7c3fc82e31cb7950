using Engine;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>A range of numbers, both ends included. The constructor orders its arguments; files may hold any order.</summary>
[JsonObject(MemberSerialization.OptIn)]
public struct MinMaxFloat(float a, float b) : IEquatable<MinMaxFloat>, IWritten<MinMaxFloat>
{
    public static readonly MinMaxFloat Zero = default;

    [JsonProperty("min")] public float Min = a < b ? a : b;
    [JsonProperty("max")] public float Max = a > b ? a : b;

    public readonly float Center => (Min + Max) * 0.5f;
    public readonly float Range => Max - Min;

    /// <summary>A number of the range from the library's random source.</summary>
    public readonly float Random => Surroundings.Random.Range(Min, Max);

    /// <summary>A number of the range from a generator, or from the library's random source without one.</summary>
    public readonly float Rand(Random? random) => random is null ? Random : Min + Range * (float)random.NextDouble();

    /// <summary>The number at a ratio; ratios outside 0 to 1 lead out of the range.</summary>
    public readonly float Value(float ratio) => Min + Range * ratio;

    /// <summary>Where a number lies between the ends, not clamped; 1 in a range of one number.</summary>
    public readonly float Ratio(float value) => Range == 0f ? 1f : (value - Min) / Range;

    public readonly float Clamp(float value) => value < Min ? Min : value > Max ? Max : value;
    public readonly bool Contains(float value) => Min <= value && value <= Max;

    /// <summary>In templates "0.5 2", or "1" for a range of one number.</summary>
    static MinMaxFloat IWritten<MinMaxFloat>.Read(Given given) => WrittenRange.Read<float>(given) is var (min, max) ? new() { Min = min, Max = max } : default;

    public static MinMaxFloat operator +(MinMaxFloat a, MinMaxFloat b) => new(a.Min + b.Min, a.Max + b.Max);
    public static MinMaxFloat operator -(MinMaxFloat a, MinMaxFloat b) => new(a.Min - b.Min, a.Max - b.Max);
    public static MinMaxFloat operator *(MinMaxFloat a, MinMaxFloat b) => new(a.Min * b.Min, a.Max * b.Max);
    public static MinMaxFloat operator /(MinMaxFloat a, MinMaxFloat b) => new(a.Min / b.Min, a.Max / b.Max);
    public static MinMaxFloat operator +(MinMaxFloat a, float v) => new(a.Min + v, a.Max + v);
    public static MinMaxFloat operator -(MinMaxFloat a, float v) => new(a.Min - v, a.Max - v);
    public static MinMaxFloat operator *(MinMaxFloat a, float v) => new(a.Min * v, a.Max * v);
    public static MinMaxFloat operator /(MinMaxFloat a, float v) => new(a.Min / v, a.Max / v);
    public static bool operator ==(MinMaxFloat a, MinMaxFloat b) => a.Min == b.Min && a.Max == b.Max;
    public static bool operator !=(MinMaxFloat a, MinMaxFloat b) => !(a == b);

    /// <summary>Unlike ==, finds a bound that is no number equal to its like, as containers need it.</summary>
    public readonly bool Equals(MinMaxFloat other) => Min.Equals(other.Min) && Max.Equals(other.Max);
    public override readonly bool Equals(object? obj) => obj is MinMaxFloat other && Equals(other);
    public override readonly int GetHashCode() => Min.GetHashCode() ^ (Max.GetHashCode() << 2);
    public override readonly string ToString() => $"MinMaxFloat ({Min}, {Max})";
}
