/*
 * Checks the driver that the other tests build on: its clock, its waiting, its finding and tapping
 * of objects, its playing at full speed and its data folder. Time passes only as the run steps, so
 * a test can cross midnight without waiting.
 */
namespace Engine.Tests;

public class DriverTests
{
    [Fact]
    public void Game_time_moves_the_clock_that_the_game_reads()
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(9), null, null);
        // 14:59:30 UTC is 23:59:30 in a zone nine hours ahead, so the year ends 30 seconds into
        // the run.
        using var run = new Driver(new DriverOptions { Start = new(2026, 12, 31, 14, 59, 30, TimeSpan.Zero), Zone = zone });
        var time = run.App.Options.Time;
        var rings = new List<double>();
        // Rings after 10 seconds, at second 40, and 15 later, at 55. The third ring would come 40
        // seconds in, after the checks.
        using var timer = time.CreateTimer(_ => rings.Add(time.GetLocalNow().Second), null, TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(15));
        run.Run(29.99);
        Assert.Equal(2026, time.GetLocalNow().Year);
        run.Run(0.02);
        Assert.Equal((2027, 0), (time.GetLocalNow().Year, time.GetLocalNow().Hour));
        Assert.Equal([40, 55], rings);
        // Stops the timer, so 100 more seconds add no ring.
        timer.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        run.Run(100);
        Assert.Equal(2, rings.Count);
    }

    [Fact]
    public void Waiting_ends_with_the_condition_or_at_the_limit()
    {
        using var run = new Driver();
        run.RunUntil(() => run.App.Clock.UnscaledTime >= 2, limit: 3);
        Assert.Equal(2, run.App.Clock.UnscaledTime, 0.02);
        // The limit counts from the call, not from the start: the clock goes from 2 to 3.
        Assert.Throws<TimeoutException>(() => run.RunUntil(() => false, limit: 1));
        Assert.Equal(3, run.App.Clock.UnscaledTime, 0.04);
    }

    [Fact]
    public void The_hand_finds_objects_of_canvas_and_world_by_their_path()
    {
        using var stage = new Stage(375, 813);
        var key = stage.Add("key", x: 100, y: 50);
        var pressed = 0f;
        key.Add<Button>().Clicked += () => pressed = stage.App.Clock.UnscaledDelta;
        stage.Tap("Canvas/key", 40, 0);
        Assert.NotEqual(0f, pressed);
        // The canvas is 750 units wide on 375 pixels, so the key's 100 and 50 are halved.
        Assert.Equal(stage.PlaceOf(key), new(375 / 2f + 50, 813 / 2f + 25));

        var star = stage.App.Scene.Create("star", stage.App.Scene.Create("sky"));
        star.Transform.LocalPosition = new(1, -5, 0);
        // 813 pixels show 10 units, 81.3 each: one unit right of the middle, and five below it at
        // the lower edge, 0.
        Assert.Equal(new(375 / 2f + 81.3f, 0), stage.PlaceOf("sky/star"));
        // Paths now start below "sky", so "star" alone is enough.
        stage.Home = stage.App.Scene.Find("sky");
        Assert.Same(star, stage.Find("star"));
        Assert.Throws<InvalidOperationException>(() => stage.Tap("moon"));
    }

    [Fact]
    public void A_picture_shows_this_frame_however_fast_the_run_goes()
    {
        using var sheet = new Sheet();
        var box = sheet.AddBox(0, 0, 100, 100, "#F4505C");
        var seen = "";
        sheet.App.MainThread.After(0.1f, () => box.Color = Color.Parse("#45C673"));
        // Reads in the middle of a run that no one watches, where the picture must still hold the
        // colour set at 0.1.
        sheet.App.MainThread.After(0.2f, () => seen = sheet.App.Renderer.ReadPicture().At(50, 50));
        sheet.App.MainThread.After(0.3f, sheet.App.Lifetime.Quit);
        sheet.Play(double.PositiveInfinity);
        Assert.Equal("#45C673", seen);
    }

    [Fact]
    public void A_run_has_an_empty_data_folder_that_goes_with_it()
    {
        string folder;
        using (var run = new Driver())
        {
            folder = run.App.Options.DataFolder;
            // The folder may be missing or empty at first; both are fine.
            Assert.False(Directory.Exists(folder) && Directory.EnumerateFileSystemEntries(folder).Any());
            Directory.CreateDirectory(folder);
            // With a file inside, the folder can only go if its content is deleted too.
            File.WriteAllText(Path.Combine(folder, "save"), "…");
        }
        Assert.False(Directory.Exists(folder));
    }
}
