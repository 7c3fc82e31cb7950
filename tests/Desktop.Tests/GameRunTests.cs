/*
 * Drives whole runs of the game on one temporary folder and checks what a run leaves for the next.
 * Start builds a driver on that folder, collects its log lines and opens the game; a test then
 * steps it and reads the static state the game keeps, such as UserData.Data and the manager
 * instances. That state and the process's culture outlive a run, so tests set or blank them by
 * hand, and Dispose puts the cultures back.
 */
using System.Globalization;
using Engine;
using SDL;

namespace HollowLantern.Desktop.Tests;

/// <summary>Whole runs of the game, on a data folder that outlives each of them.</summary>
public sealed class GameRunTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    /// <summary>
    /// Read while the test object is built, so before a test body sets a culture of its own.
    /// </summary>
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture, _uiCulture = CultureInfo.CurrentUICulture;
    private readonly List<string> _log = [];

    [Fact]
    public void A_run_goes_from_start_to_title_to_play_and_loses_nothing_at_its_end()
    {
        using (var run = Start())
        {
            run.Run(0.5);
            Assert.Contains("[System] System Initialized. v.1.2.3 (1)", _log);
            Assert.False(PlatformManager.Instance.IsGamePlaying);
            run.GoToPlay();
            run.Run(11);
            Assert.True(UserData.Data.PlayTimeSeconds >= 10);
            UserData.Data.ModifyRune(77);
        }
        Assert.Contains("[System] Quit", _log);
        // The save in memory is static and would still hold 77. With a blank one, the number has
        // to come back from the folder.
        UserData.Data = new();
        using (var run = Start())
        {
            run.GoToPlay();
            Assert.Equal(77, UserData.Data.Rune);
            Assert.Empty(run.Errors);
        }
        // Both runs write to one record: a single file, with two launch lines in it.
        var record = Assert.Single(Directory.GetFiles(Path.Combine(_folder, "Data", "log")));
        Assert.Equal(2, File.ReadAllLines(record).Count(line => line.Contains("\tAppLaunch\t")));
    }

    [Fact]
    public void Returning_to_the_title_ends_play_unless_there_is_no_title()
    {
        using var run = Start();
        var way = WayToPlay.Play();
        // Takes a step of the way at each check and stops at the first that finds a launch begun.
        run.RunUntil(() => way.MoveNext() && GameManager.Instance.IsLaunching, limit: 10);
        Main.ReturnToTitle(); // While the game is still on its way.
        run.Run(0.5);
        Assert.False(PlatformManager.Instance.IsGamePlaying);
        run.GoToPlay();

        // Unloaded so that the return has to build the title from its template, which is now an
        // unclosed tag. Play must then stay on and input must get through.
        UIManager.Instance.UnloadUI<UITitle>();
        run.App.Resources.Replace("UI/Common/UITitle", "template", "<Broken"u8.ToArray());
        Main.ReturnToTitle();
        run.Run(0.5);
        Assert.True(PlatformManager.Instance.IsGamePlaying);
        Assert.True(UIManager.Instance.IsInteractable);
    }

    [Fact]
    public void Putting_the_window_away_and_back_saves_what_is_played()
    {
        using var run = Start(new() { Width = 300, Height = 400, Driver = "offscreen" });
        run.Run(0.5);
        Assert.Equal(0, SavesOf(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED));
        Assert.Equal(0, SavesOf(SDL_EventType.SDL_EVENT_WINDOW_RESTORED));
        PlatformManager.Instance.SetGamePlayingState(true);
        Assert.Equal(1, SavesOf(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED));
        Assert.Equal(1, SavesOf(SDL_EventType.SDL_EVENT_WINDOW_RESTORED));

        int SavesOf(SDL_EventType type)
        {
            var before = Count();
            Tell(type);
            run.Step();
            return Count() - before;
        }

        int Count()
        {
            // A save is written in the background; counted too early, its file would be missed.
            UserData.Saving.Wait();
            return Directory.GetFiles(DataUtil.DataPath, "ud*").Length;
        }
    }

    /// <summary>He may have travelled meanwhile.</summary>
    [Fact]
    public void Who_comes_back_to_the_window_has_the_time_zone_that_the_machine_has_now()
    {
        if (OperatingSystem.IsWindows()) return; // There no single program can be sent on a journey.
        using var run = Start(new() { Width = 300, Height = 400, Driver = "offscreen" });
        var home = Environment.GetEnvironmentVariable("TZ");
        try
        {
            // With two places, at least one differs from the machine's own zone. .NET caches the
            // local zone, so the new id appears only once that cache is dropped.
            foreach (var place in new[] { "Asia/Tokyo", "America/New_York" })
            {
                Environment.SetEnvironmentVariable("TZ", place);
                Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                run.Step();
                Assert.Equal(place, TimeZoneInfo.Local.Id);
            }
        }
        finally
        {
            Environment.SetEnvironmentVariable("TZ", home);
            TimeZoneInfo.ClearCachedData();
        }
    }

    [Theory]
    [InlineData("th-TH", "24/12/2569")]
    [InlineData("ar-SA", "24/12/2026 20:05:00")]
    [InlineData("ta-IN", "24/12/2026 20:05:00")]
    public void Dates_are_written_as_the_system_does_but_in_no_letters_that_join(string system, string date)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(system);
        using var run = Start();
        // The Thai calendar is 543 years ahead, so 2026 is written as 2569. The Arabic case
        // expects the Gregorian year, although that culture's default calendar is another.
        Assert.StartsWith(date, C.GetFullTimeString(new(2026, 12, 24, 20, 5, 0, DateTimeKind.Utc)), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("ko-KR", LanguageType.Korean)]
    [InlineData("zh-CN", LanguageType.ChineseTraditional)]
    [InlineData("fr-FR", LanguageType.English)]
    public void The_first_run_takes_the_systems_language_and_later_ones_keep_it(string system, LanguageType language)
    {
        foreach (var culture in new[] { system, "es-ES" })
        {
            // The second round runs on the same folder under Spanish, so the language has to come
            // from the stored configuration.
            CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(culture);
            using var run = Start();
            run.Run(0.1);
            Assert.Equal(language, UserConfig.Load().Language);
            Assert.Equal(language, Localization.Language);
        }
    }

    private static unsafe void Tell(SDL_EventType type)
    {
        var happened = new SDL_Event { window = new() { type = type } };
        // SDL copies the event into its queue, so a pointer to a local is enough. The game meets
        // it in its next step.
        SDL3.SDL_PushEvent(&happened);
    }

    public void Dispose()
    {
        (CultureInfo.CurrentCulture, CultureInfo.DefaultThreadCurrentCulture, CultureInfo.CurrentUICulture) = (_culture, _culture, _uiCulture);
        Directory.Delete(_folder, true);
    }

    private Driver Start(WindowOptions? window = null)
    {
        var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder, Version = new(1, 2, 3), Window = window });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        // Attached before the game opens, or the lines of its start would be lost to the tests.
        run.App.Log.Written += line => _log.Add(line.Text);
        Main.Open(run.App);
        return run;
    }
}
