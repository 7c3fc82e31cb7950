/*
 * Ticks the schedule of cloud saves once per second and lists the seconds at which it asks for
 * one.
 */
namespace HollowLantern.Tests.Start;

public class SaveScheduleTests
{
    [Fact]
    public void Cloud_saves_grow_rarer_and_begin_anew_after_an_absence()
    {
        var schedule = new CloudSaveSchedule();
        // The gaps are 300 s up to 1800, 600 up to 5400, 1800 up to 10800, then 3600.
        Assert.Equal([300, 600, 900, 1200, 1500, 1800, 2400, 3000, 3600, 4200, 4800, 5400, 7200, 9000, 10800, 14400, 18000], Saves(schedule, 20000));
        schedule.Restart();
        Assert.Equal([1, 301], Saves(schedule, 400));
    }

    [Fact]
    public void A_reserved_save_goes_at_once_but_never_beside_another()
    {
        var schedule = new CloudSaveSchedule();
        schedule.Reserve();
        // A busy tick refuses but keeps the reservation for the next one. Reset, below, drops it.
        Assert.False(schedule.Tick(isBusy: true));
        Assert.Equal([1, 301], Saves(schedule, 400));
        schedule.Reserve();
        schedule.Reset();
        Assert.Equal([300], Saves(schedule, 400));
    }

    private static List<int> Saves(CloudSaveSchedule schedule, int seconds) =>
        [.. Enumerable.Range(1, seconds).Where(_ => schedule.Tick(isBusy: false))];
}
