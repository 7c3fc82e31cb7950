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

        if (max == TimeUnit.MilliSeconds) return $"0.{counts[0]:000}";
        if (max == TimeUnit.Minutes && min == max) return Localization.SafeFormat("clock_only_minutes", counts[(int)max]);

        // Whatever has hours names its units, so that "1:55" is always minutes and seconds.
        var isClock = max <= TimeUnit.Minutes && min <= TimeUnit.Seconds;
        var text = "";
        for (var unit = max; unit >= min && unit >= TimeUnit.Seconds; unit--)
        {
            var number = unit < max && unit <= TimeUnit.Minutes ? $"{counts[(int)unit]:00}" : $"{counts[(int)unit]}";
            if (unit == TimeUnit.Seconds && min < unit) number += $".{counts[0]:000}";
            text += isClock ? number + ":" : WithUnit(number, unit);
        }
        return text.TrimEnd(':', ' ');
    }

    /// <summary>The texts end with what joins the next unit: "3d:" and "4h:", "3日" and "4時間".</summary>
    private static string WithUnit(string number, TimeUnit unit) => Localization.SafeFormat(unit switch
    {
        TimeUnit.Years => "clock_years",
        TimeUnit.Days => "clock_days",
        TimeUnit.Hours => "clock_hours",
        TimeUnit.Minutes => "clock_minutes",
        _ => "clock_seconds",
    }, number);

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
