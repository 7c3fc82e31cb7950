using Content.Commands;
using Content.Events;
using HollowLantern;
using QuenAsset;
using static Content.Events.EventUtility;

namespace Content.Tests.Events;

/// <summary>They turn the clock, which tests of saves read, too.</summary>
[Collection(LoadedTables.Name)]
public sealed class EventCalendarTests : IDisposable
{
    private sealed class KoreanTime : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("Korea", TimeSpan.FromHours(9), "Korea", "Korea");
        public override DateTimeOffset GetUtcNow() => new(2026, 7, 1, 16, 0, 0, TimeSpan.Zero);
    }

    private readonly TimeProvider _before = Surroundings.Time;

    public EventCalendarTests() => Surroundings.Time = new KoreanTime();

    public void Dispose() => Surroundings.Time = _before;

    private static string Day(Timestamp time) => $"{((DateTime)time).ToLocal():ddd MM-dd HH:mm:ss}";

    [Theory]
    [InlineData("2026-07-03", "2026-07-03", "07-03")] // a Friday
    [InlineData("2026-07-06", "2026-07-12", "07-10")] // from Monday to Sunday
    [InlineData("2026-07-04", "2026-07-05", "07-10")] // a weekend that has begun
    [InlineData("2026-07-01", "2026-07-18", "07-03 07-10 07-17")]
    public void Buffs_run_from_Friday_to_Sunday(string first, string last, string fridays)
    {
        var buffs = new BuffEventUtility(new(TimeData.Parse(first), TimeData.Parse(last)));
        buffs.Fill_BuffEventData();
        Assert.Equal(fridays, string.Join(' ', buffs.BuffEventData.Elements!.Select(element => Day(element.Start)[4..9])));
        Assert.All(buffs.BuffEventData.Elements!, element => Assert.Equal(("Fri", "00:00:00", "Sun", "23:59:59"), (Day(element.Start)[..3], Day(element.Start)[10..], Day(element.End)[..3], Day(element.End)[10..])));
        Assert.Throws<InvalidOperationException>(buffs.Build_BuffEventData);
    }

    [Fact]
    public void Event_lasts_until_the_last_second_of_its_days()
    {
        var day = TimeData.Parse("2026-07-31");
        var events = new MainEventUtility([new(" ev_main_snow ", "1.2", day, day, TimeData.Parse("2026-08-02"))]);
        events.Fill_BuffEventData();
        events.Build();
        var read = EventDataText.Decode<MainEventDataSet>(events.Result).Elements![0];
        Assert.Equal(("ev_main_snow", "1.2", "Fri 07-31 00:00:00", "Fri 07-31 23:59:59", "Sun 08-02 23:59:59"), (read.Id, read.VersionText, Day(read.Start), Day(read.End), Day(read.Delete)));
    }

    [Fact]
    public void Today_is_the_operators_own_day()
    {
        var today = new EventUtility();
        today.Today();
        Assert.Equal(new TimeData(2026, 7, 2), today.Time);
    }

    [Theory]
    [InlineData(0, "ev_a 2026-1-2 2026-1-3 2026-1-4\n\nev_b 2026-1-2 2026-1-3 2026-1-4 1.2.0")]
    [InlineData(1, "ev_a 2026-1-2 2026-1-3")]
    [InlineData(1, "ev_a 2026-1-2 2026-1-3 2026-13-4")]
    [InlineData(1, "ev_a 2026-1-2 2026-1-3 2026-1-4 soon")]
    public void Lines_that_are_no_event_are_refused(int result, string lines)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, lines);
        Assert.Equal((result, result), (EventsCommand.Run(["main", file]), EventsCommand.Run(["weekend", file])));
        File.Delete(file);
    }
}
