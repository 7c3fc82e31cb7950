using System.Globalization;
using QuenAsset;

namespace Content.Events;

/// <summary>When a day begins and ends for the operator, as a timestamp.</summary>
public sealed class EventUtility
{
    private TimeData _time;
    private Timestamp _timestamp;

    /// <summary>A day of the operator's calendar.</summary>
    public readonly record struct TimeData(int Year, int Month, int Day)
    {
        /// <summary>The midnight that begins it.</summary>
        public DateTime DateTime => new(Year, Month, Day, 0, 0, 0, DateTimeKind.Local);

        /// <summary>Its last second.</summary>
        public DateTime LastSecond => DateTime.AddDays(1).AddSeconds(-1);

        /// <summary>Reads "2026-07-31".</summary>
        public static TimeData Parse(string text) =>
            DateOnly.TryParseExact(text, "yyyy-M-d", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
                ? new(day.Year, day.Month, day.Day)
                : throw new FormatException($"\"{text}\" is no day like 2026-07-31.");
    }

    public TimeData Time { get => _time; set => _time = value; }
    public Timestamp Timestamp => _timestamp;

    public void Today()
    {
        var now = Surroundings.Time.GetLocalNow();
        _time = new(now.Year, now.Month, now.Day);
    }

    public void GetStartDayTimestamp() => _timestamp = _time.DateTime;
    public void GetEndDayTimestamp() => _timestamp = _time.LastSecond;
}
