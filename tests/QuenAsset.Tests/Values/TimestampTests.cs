/*
 * Checks a time stamp that counts ticks of 100 nanoseconds from 1601: conversion, remaining time,
 * arithmetic and JSON. The constructor replaces the shared clock in Surroundings with one that
 * stands still at Noon, nine hours east of UTC, and Dispose puts the former one back. xUnit builds
 * a new instance for each case, so both run around each.
 */
using Newtonsoft.Json;

namespace QuenAsset.Tests.Values;

public sealed class TimestampTests : IDisposable
{
    private static readonly DateTime Noon = new(2024, 2, 29, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Field initializers run before the constructor body, so this holds the clock from before it
    /// is replaced.
    /// </summary>
    private readonly TimeProvider _usual = Surroundings.Time;

    public TimestampTests() => Surroundings.Time = new StoppedClock(Noon, TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(9), null, null));

    public void Dispose() => Surroundings.Time = _usual;

    [Fact]
    public void Counts_from_1601()
    {
        Assert.Equal(116444736000000000, Timestamp.Epoch.Value);
        Assert.Equal(441481536000000000, Timestamp.Max.Value);
        Assert.Equal(DateTime.UnixEpoch, (DateTime)Timestamp.Epoch);
        // Local 21:00 in a zone nine hours ahead is noon in UTC. A date of unspecified kind is
        // taken as UTC.
        Assert.Equal<Timestamp>(Noon, DateTime.SpecifyKind(Noon.AddHours(9), DateTimeKind.Local));
        Assert.Equal<Timestamp>(Noon, DateTime.SpecifyKind(Noon, DateTimeKind.Unspecified));
    }

    [Theory]
    [InlineData(1.5, 2)]
    [InlineData(0.0, 0)]
    [InlineData(-0.2, 0)]
    [InlineData(-1.5, -1)]
    [InlineData(1e10, int.MaxValue)]
    public void Rounds_remaining_seconds_up(double seconds, int expected)
    {
        // As the clock stands still, the remaining time is exactly the seconds added. It is
        // rounded up, so -0.2 gives 0 and -1.5 gives -1, and 1e10 is held at the largest int. At
        // exactly 0 the stamp is already over.
        var stamp = Timestamp.Now + TimeSpan.FromSeconds(seconds);
        Assert.Equal(expected, stamp.RemainSecondsInt);
        Assert.Equal(seconds <= 0.0, stamp.IsOver);
        Assert.Equal(seconds > 0.0, stamp.IsNotOver);
    }

    [Fact]
    public void Never_set_is_long_past()
    {
        var stamp = default(Timestamp);
        Assert.False(stamp.IsValid);
        Assert.True(stamp.IsOver);
        // The zero stamp lies some 13 billion seconds back, more than an int can hold, so the
        // result stops at the smallest int.
        Assert.Equal(int.MinValue, stamp.RemainSecondsInt);
    }

    [Fact]
    public void Calculates_and_compares_with_dates()
    {
        Timestamp stamp = Noon;
        Assert.Equal(TimeSpan.FromDays(1), stamp + TimeSpan.FromDays(1) - stamp);
        // One tick is the smallest difference, and it must be enough for the comparisons with
        // dates on either side.
        Assert.True(stamp == Noon && Noon >= stamp && stamp < Noon.AddTicks(1) && Noon.AddTicks(1) != stamp);
    }

    [Fact]
    public void Damaged_values_compare_but_do_not_calculate()
    {
        var damaged = new Timestamp(-5);
        Assert.True(damaged < Timestamp.Epoch && damaged.IsOver && !damaged.IsValid);
        // Comparison needs only the raw number, whereas Remains and the conversion need a real
        // date and throw. One tick before zero is refused in the same way.
        Assert.Throws<ArgumentOutOfRangeException>(() => damaged.Remains);
        Assert.Throws<ArgumentOutOfRangeException>(() => (DateTime)new Timestamp(long.MaxValue));
        Assert.Throws<ArgumentOutOfRangeException>(() => default(Timestamp) - TimeSpan.FromTicks(1));
    }

    private sealed record Saved(Timestamp At, Timestamp? Maybe, Timestamp[] All);

    [Fact]
    public void Is_saved_as_a_bare_integer()
    {
        var converter = new TimestampConverter();
        var json = JsonConvert.SerializeObject(new Saved(Timestamp.Epoch, null, [default]), converter);
        Assert.Equal("""{"At":116444736000000000,"Maybe":null,"All":[0]}""", json);

        // A null inside an array of plain stamps reads as 0, while a nullable stamp keeps null
        // apart from 0.
        var read = JsonConvert.DeserializeObject<Saved>("""{"At":7,"Maybe":8,"All":[null,9]}""", converter)!;
        Assert.Equal((7L, 8L, 0L, 9L), (read.At.Value, read.Maybe!.Value.Value, read.All[0].Value, read.All[1].Value));

        foreach (var (text, kind) in new[] { ("\"7\"", "String"), ("7.5", "Float") })
        {
            var error = Assert.Throws<JsonReaderException>(() => JsonConvert.DeserializeObject<Timestamp>(text, converter));
            Assert.Equal($"Unexpected token when reading Timestamp. Expected 'null' or 'integer', got '{kind}'.", error.Message);
        }
        // This is the largest unsigned 64-bit number, which does not fit the signed value behind a
        // stamp.
        Assert.Throws<OverflowException>(() => JsonConvert.DeserializeObject<Timestamp>("18446744073709551615", converter));
    }
}
