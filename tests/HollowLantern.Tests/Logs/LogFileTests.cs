#define DEV_BUILD
using System.Globalization;

namespace HollowLantern.Tests.Logs;

public sealed class LogFileTests : GameStage
{
    private readonly SteppedTime _time = new(new(2026, 12, 19, 23, 30, 0, TimeSpan.Zero), TimeZoneInfo.Utc);

    public LogFileTests()
    {
        DataUtil.Use(App);
        (Surroundings.Time, UserData.Data) = (_time, new() { UserId = "lamplighter" });
        L.Init();
    }

    [Fact]
    public void A_record_keeps_its_eight_fields_and_its_own_calendar()
    {
        L.Write_AppLaunch();
        L.Write_CloudData_Load(null, null, null);
        L.Write_Reward(new() { Type = MasterElementType.Gem }, before: 3, afterLarge: new LargeNumber(1.5, 2));
        Assert.Equal(
            [
                "1\t2026-12-20 08:30:00.000\tAppLaunch\t\t\t\t2.3.0\tlamplighter",
                "1\t2026-12-20 08:30:00.000\tCloudData\tLoad\tlatest: , backup: , transferred: \t\t2.3.0\tlamplighter",
                "1\t2026-12-20 08:30:00.000\tReward\t\t" + J.Encode(new ElementInfo { Type = MasterElementType.Gem }) + "\tBefore: 3, After: 1.50e6\t2.3.0\tlamplighter",
            ],
            Lines("log", "2026_12_20"));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("th")] // counts years from 543 BC
    [InlineData("ar-SA")]
    public void Files_of_a_week_are_kept_in_every_calendar(string culture)
    {
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(culture);
        try
        {
            L.Write_Enter();
            foreach (var folder in new[] { "log", "sys" })
            {
                Directory.CreateDirectory(DataUtil.GetPath(folder, ""));
                foreach (var name in new[] { "2026_12_13", "2026_12_12", "notes" }) File.WriteAllText(DataUtil.GetPath(folder, name + ".txt"), "");
            }
            L.CheckLogFiles();
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
        Assert.Equal(["2026_12_13.txt", "2026_12_20.txt"], Directory.GetFiles(DataUtil.GetPath("log", "")).Select(Path.GetFileName).Order());
        Assert.Equal(["2026_12_13.txt"], Directory.GetFiles(DataUtil.GetPath("sys", "")).Select(Path.GetFileName));
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_mirror_takes_what_it_is_set_to_from_every_thread()
    {
        L.LogAlways(LogCategory.System, "one");
        var other = new Thread(() => L.LogError(LogCategory.Data, "elsewhere"));
        other.Start();
        other.Join();
        App.Log.Exception(new InvalidOperationException("broken"), "Somewhere");
        var lines = Lines("sys", "2026_12_20");
        Assert.Equal(["2026-12-20 08:30:00.000 [Log] [System] one", "2026-12-20 08:30:00.000 [Error] [Data] elsewhere", "2026-12-20 08:30:00.000 [Exception] Somewhere: broken", "System.InvalidOperationException: broken"], lines);
    }

    [Fact]
    public void Development_lines_need_every_category_of_theirs()
    {
        var lines = new List<string>();
        App.Log.Written += line => lines.Add(line.Text);
        L.Instance.LogCategory = LogCategory.System | LogCategory.Data;
        L.Log(LogCategory.Data, "data");
        L.Log(LogCategory.Data | LogCategory.UI, "data and screens");
        L.LogWarning(LogCategory.Data | LogCategory.System, "both");
        Assert.Equal(["[Data] data", "[System, Data] both"], lines);
    }

    private static string[] Lines(string folder, string day) => File.ReadAllLines(DataUtil.GetPath(folder, day + ".txt"));
}
