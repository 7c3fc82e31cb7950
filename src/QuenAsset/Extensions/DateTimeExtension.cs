namespace QuenAsset;

/// <summary>Dates seen from now. Unlike in a <see cref="Timestamp"/>, a date of unspecified kind is a local one here.</summary>
public static class DateTimeExtension
{
    /// <summary>Whole milliseconds since the year 1, by the date's own reckoning.</summary>
    public static long TotalMilliseconds(this DateTime date) => date.Ticks / TimeSpan.TicksPerMillisecond;

    /// <summary>The midnight that ends the date's day.</summary>
    public static DateTime Tomorrow(this DateTime date) => date.Date.AddDays(1);

    public static bool IsOver(this DateTime date) => date.ToUtc() <= Now;
    public static bool IsNotOver(this DateTime date) => date.ToUtc() > Now;

    /// <summary>The time from now until the date, negative once it has passed.</summary>
    public static TimeSpan Remains(this DateTime date) => date.ToUtc() - Now;
    public static double RemainSeconds(this DateTime date) => date.Remains().TotalSeconds;

    /// <summary>The remaining seconds rounded up; stays at the ends of the range.</summary>
    public static int RemainSecondsInt(this DateTime date) => (int)Math.Clamp(Math.Ceiling(date.RemainSeconds()), int.MinValue, int.MaxValue);

    private static DateTime Now => Surroundings.Time.GetUtcNow().UtcDateTime;

    /// <summary>
    /// The date in UTC, by the time zone that was handed in. Dates that no local clock ever shows count as well. Of those that it shows twice the
    /// first is meant: in some places a day of autumn has two midnights.
    /// </summary>
    public static DateTime ToUtc(this DateTime date)
    {
        if (date.Kind == DateTimeKind.Utc) return date;
        var (zone, local) = (Surroundings.Time.LocalTimeZone, DateTime.SpecifyKind(date, DateTimeKind.Unspecified));
        var offset = zone.IsAmbiguousTime(local) ? zone.GetAmbiguousTimeOffsets(local).Max() : zone.GetUtcOffset(local);
        return new(Math.Clamp(date.Ticks - offset.Ticks, 0, DateTime.MaxValue.Ticks), DateTimeKind.Utc);
    }

    /// <summary>The date by the clock of the time zone that was handed in. A date of unspecified kind stays as it is.</summary>
    public static DateTime ToLocal(this DateTime date)
    {
        if (date.Kind != DateTimeKind.Utc) return date;
        var offset = Surroundings.Time.LocalTimeZone.GetUtcOffset(date);
        return new(Math.Clamp(date.Ticks + offset.Ticks, 0, DateTime.MaxValue.Ticks), DateTimeKind.Local);
    }
}
