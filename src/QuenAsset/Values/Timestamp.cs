using System.Globalization;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>
/// A moment in UTC, counted in 100-nanosecond ticks since 1601. 0 means "never set" and counts as long past:
/// ask <see cref="IsValid"/> where that matters.
/// </summary>
/// <remarks>Comparing works for any value. Turning it into a date or adding time fails outside the years 1601 to 9999.</remarks>
[JsonObject(MemberSerialization.OptIn)]
public readonly struct Timestamp(long value) : IEquatable<Timestamp>, IComparable<Timestamp>
{
    private static readonly long Start = new DateTime(1601, 1, 1, 0, 0, 0, DateTimeKind.Utc).Ticks;

    public static readonly Timestamp Epoch = DateTime.UnixEpoch;

    /// <summary>The end of what has no end: the year 3000.</summary>
    public static readonly Timestamp Max = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public static Timestamp Now => Surroundings.Time.GetUtcNow().UtcDateTime;

    [JsonProperty("v")] public readonly long Value = value;

    public bool IsValid => Value > 0;
    public bool IsOver => Now.Value >= Value;
    public bool IsNotOver => !IsOver;

    /// <summary>The time from now until this moment, negative once it has passed.</summary>
    public TimeSpan Remains => this - Now;
    public double RemainSeconds => Remains.TotalSeconds;

    /// <summary>The remaining seconds rounded up; stays at the ends of the range.</summary>
    public int RemainSecondsInt => (int)Math.Clamp(Math.Ceiling(RemainSeconds), int.MinValue, int.MaxValue);

    public static implicit operator Timestamp(long value) => new(value);
    public static implicit operator long(Timestamp stamp) => stamp.Value;

    /// <summary>Converts a local time to UTC; a time of unspecified kind counts as UTC.</summary>
    public static implicit operator Timestamp(DateTime time)
    {
        var ticks = (time.Kind == DateTimeKind.Local ? time.ToUtc() : time).Ticks - Start;
        return ticks >= 0 ? new(ticks) : throw new ArgumentOutOfRangeException(nameof(time), time, "A timestamp begins in the year 1601.");
    }

    public static explicit operator DateTime(Timestamp stamp) =>
        stamp.Value >= 0 && stamp.Value <= DateTime.MaxValue.Ticks - Start
            ? new(stamp.Value + Start, DateTimeKind.Utc)
            : throw new ArgumentOutOfRangeException(nameof(stamp), stamp.Value, "The timestamp lies outside the years 1601 to 9999.");

    public static Timestamp operator +(Timestamp stamp, TimeSpan duration) => (DateTime)stamp + duration;
    public static Timestamp operator -(Timestamp stamp, TimeSpan duration) => (DateTime)stamp - duration;
    public static TimeSpan operator -(Timestamp a, Timestamp b) => (DateTime)a - (DateTime)b;

    public static bool operator ==(Timestamp a, Timestamp b) => a.Value == b.Value;
    public static bool operator !=(Timestamp a, Timestamp b) => a.Value != b.Value;
    public static bool operator <(Timestamp a, Timestamp b) => a.Value < b.Value;
    public static bool operator <=(Timestamp a, Timestamp b) => a.Value <= b.Value;
    public static bool operator >(Timestamp a, Timestamp b) => a.Value > b.Value;
    public static bool operator >=(Timestamp a, Timestamp b) => a.Value >= b.Value;

    public int CompareTo(Timestamp other) => Value.CompareTo(other.Value);
    public bool Equals(Timestamp other) => Value == other.Value;
    public override bool Equals(object? obj) => obj is Timestamp other && Equals(other);
    public override int GetHashCode() => Value.GetHashCode();
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
}
