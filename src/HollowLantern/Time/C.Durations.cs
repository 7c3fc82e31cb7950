using System.Text;

namespace HollowLantern;

/// <summary>
/// Durations as short texts: the smallest unit shown is rounded up, so that a countdown never shows 0 while time
/// remains, and what is full goes over into the next larger one.
/// </summary>
public static partial class C
{
    public enum TimeUnit { MilliSeconds, Seconds, Minutes, Hours, Days, Years }

    private const double Minute = 60.0, Hour = 60.0 * Minute, Day = 24.0 * Hour, Year = 365.0 * Day;

    private static readonly double[] UnitSeconds = [0.001, 1.0, Minute, Hour, Day, Year];

    /// <summary>How many of a unit make up the next larger one.</summary>
    private static readonly long[] UnitCounts = [1000, 60, 60, 24, 365];

    private static readonly StringBuilder _sb = new();

    /// <summary>"2:05", "1h:05", "3d:4h", "1y:35d": two units by the size of the duration.</summary>
    public static string GetTimeDigit(double seconds)
    {
        // The borders lie one smaller unit below: what rounds up to an hour shows as an hour.
        var max = seconds > Year ? TimeUnit.Years : seconds > Day - Hour ? TimeUnit.Days : seconds > Hour - Minute ? TimeUnit.Hours : TimeUnit.Minutes;
        return GetTimeDigit(seconds, max, max - 1, max - 1);
    }

    /// <summary>All units from the largest that fits down to a given one.</summary>
    public static string GetTimeDigit(double seconds, TimeUnit min)
    {
        var unit = UnitSeconds[(int)min];
        var max = seconds > Year - unit ? TimeUnit.Years : seconds > Day - unit ? TimeUnit.Days : seconds > Hour - unit ? TimeUnit.Hours : TimeUnit.Minutes;
        return GetTimeDigit(seconds, max > min ? max : min, min, min);
    }

    /// <summary>For small signs: hours and minutes, and from a day on days and hours.</summary>
    public static string GetCountdown(Timestamp until)
    {
        var seconds = until.RemainSecondsInt;
        return GetTimeDigit(seconds, seconds < Day ? TimeUnit.Minutes : TimeUnit.Hours);
    }

    /// <summary>The units from max to min; those up to the ceiling are rounded up.</summary>
    public static string GetTimeDigit(double seconds, TimeUnit max, TimeUnit min, TimeUnit ceiling)
    {
        Span<long> counts = stackalloc long[UnitSeconds.Length];
        for (var unit = max; unit >= min; unit--) counts[(int)unit] = Take(ref seconds, unit, ceiling);
        for (var unit = 0; unit < (int)max; unit++)
        {
            if (counts[unit] < UnitCounts[unit]) continue;
            counts[unit] -= UnitCounts[unit];
            counts[unit + 1]++;
        }

        _sb.Clear();
        for (var unit = max; unit >= min; unit--)
        {
            var isFirst = unit == max;
            if (!isFirst && unit != TimeUnit.MilliSeconds) _sb.Append(':');
            var count = counts[(int)unit];
            _ = unit switch
            {
                TimeUnit.Years => _sb.Append(count).Append('y'),
                TimeUnit.Days => _sb.Append(count).Append('d'),
                TimeUnit.Hours => _sb.Append(count).Append('h'),
                TimeUnit.MilliSeconds => _sb.Append(isFirst ? "0." : ".").Append($"{count:000}"),
                _ => isFirst ? _sb.Append(count) : _sb.Append($"{count:00}"),
            };
        }
        return _sb.ToString();
    }

    private static long Take(ref double seconds, TimeUnit unit, TimeUnit ceiling)
    {
        // A thousandth of a second is rarely one in binary: 0.1 s must not round up to 101 ms.
        if (unit == TimeUnit.MilliSeconds) return (long)Math.Ceiling(Math.Round(seconds % 1.0 * 1000.0, 6));
        var count = seconds / UnitSeconds[(int)unit];
        count = unit <= ceiling ? Math.Ceiling(count) : Math.Truncate(count);
        if (unit != TimeUnit.Seconds) seconds -= count * UnitSeconds[(int)unit];
        return (long)count;
    }
}
