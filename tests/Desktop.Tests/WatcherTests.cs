using Backend;
using Engine;
using QuenAsset;

namespace HollowLantern.Desktop.Tests;

/// <summary>The daily record of how the player stands, from the running game to the table.</summary>
public sealed class WatcherTests : IDisposable
{
    /// <summary>Ten minutes before midnight, where the records' next day is nine hours old.</summary>
    private static readonly DateTimeOffset Start = new(2026, 12, 30, 23, 50, 0, TimeSpan.Zero);

    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Each_day_is_taken_down_once_and_joins_those_in_the_cloud()
    {
        using var run = Play();
        var old = new WatchData(1, Day(2025, 12, 31)) { Records = [new() { Timestamp = Day(2025, 12, 31), Gem = 5 }, new() { Timestamp = Day(2026, 12, 31), Gem = -1 }] };
        Wait(run, Service.Store.Save(new Dictionary<string, StoredValue> { ["z12"] = DataUtil.ProcessForWrite(System.Text.Encoding.UTF8.GetBytes(J.Encode(old)), DataUtil.Options.All) }));
        UserData.Data.AddGem(0, 7);
        run.Run(4);
        var month = Stored(run, "z12")!;
        Assert.Equal([(Day(2025, 12, 31), 5L), (Day(2026, 12, 31), 7L)], month.Records!.Select(record => (record.Timestamp, record.Gem)));

        run.Run(15 * 60);
        Assert.Equal([Day(2026, 12, 31)], DataUtil.ReadFromFile<WatchData>("z12", DataUtil.Options.All).Records!.Select(record => record.Timestamp));
        Assert.Null(Stored(run, "z01"));
    }

    [Fact]
    public void An_answer_of_yesterday_doesnt_become_todays_records()
    {
        using var run = Play(Start.AddMinutes(9.8));
        var old = new WatchData(1, Day(2026, 12, 1)) { Records = [new() { Timestamp = Day(2026, 12, 1) }] };
        Wait(run, Service.Store.Save(new Dictionary<string, StoredValue> { ["z12"] = DataUtil.ProcessForWrite(System.Text.Encoding.UTF8.GetBytes(J.Encode(old)), DataUtil.Options.All) }));
        PlatformManager.Instance.OwnService!.Delay = 11;
        run.Run(20);
        PlatformManager.Instance.OwnService.Delay = 0;
        run.Run(10);
        Assert.Equal([Day(2026, 12, 1), Day(2026, 12, 31)], Stored(run, "z12")!.Records!.Select(record => record.Timestamp));
    }

    [Fact]
    public void A_spreadsheet_opens_the_table_of_a_month()
    {
        using var run = Play();
        run.Run(4);
        run.App.Clipboard.Text = $"\"{DataUtil.ToPackedText(new WatchData(1, Day(2026, 12, 2)) { Records = [new() { Timestamp = Day(2026, 12, 2) }, new(UserData.Data) { Timestamp = Day(2026, 12, 31) }] })}\"";
        CommandRunner.Instance.Book.Call("ConvertToCSV");
        var rows = File.ReadAllText(DataUtil.GetPath("", "z12.csv")).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(row => row.Split('\t')).ToArray();
        Assert.Equal(3, rows.Length);
        Assert.Single(rows.Select(row => row.Length).Distinct());
        Assert.Equal(["날짜", "2026-12-02", "2026-12-31"], rows.Select(row => row[0]));
        Assert.Equal("_0", rows[2][Array.IndexOf(rows[0], "영혼")]);
        Assert.Equal("-1", rows[2][Array.IndexOf(rows[0], "과학랭크")]);
    }

    private static IOnlineService Service => PlatformManager.Instance.Service;

    private static Timestamp Day(int year, int month, int day) => new DateTime(year, month, day, 0, 0, 0, DateTimeKind.Utc);

    private static WatchData? Stored(Driver run, string key)
    {
        var load = Service.Store.Load([key]);
        Wait(run, load);
        return load.Result!.GetValueOrDefault(key) is { } value ? J.Decode<WatchData>(DataUtil.ProcessForRead(value.AsBytes(), DataUtil.Options.All)) : null;
    }

    private static void Wait(Driver run, Task task) => run.RunUntil(() => task.IsCompleted, 5);

    private Driver Play(DateTimeOffset? start = null)
    {
        var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder, Start = start ?? Start });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UITerms>().Exists(), 10); // The title has signed in, and waits.
        Main.OnSystemReady();
        PlatformManager.Instance.SetGamePlayingState(true);
        return run;
    }
}
