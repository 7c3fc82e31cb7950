/*
 * Runs the main loop second by second on a clock of its own and counts the save files that result.
 * The constructor puts clock and user data in place before MainManager is created and the system
 * is declared ready. Tests then change the playing state or the data, let time pass through
 * Seconds and read the outcome through Saves.
 */
namespace HollowLantern.Tests.Start;

public sealed class MainManagerTests : GameStage
{
    private readonly SteppedTime _time = new(new(2026, 3, 2, 9, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);

    public MainManagerTests()
    {
        DataUtil.Use(App);
        (Surroundings.Time, UserData.Data) = (_time, new());
        // Marks the give-back of upgrade costs as done, so that it adds no save to those counted
        // here.
        UserData.Data.SetState("fix_2_2_4", 1);
        UserData.Data.SetLiveTimestamp(Timestamp.Now); // After an hour away play would begin with a save.
        _ = MainManager.Instance;
        Main.OnSystemReady();
    }

    [Fact]
    public void Play_is_saved_every_five_seconds_and_the_title_never_is()
    {
        Seconds(10);
        Assert.Empty(Saves());
        PlatformManager.Instance.SetGamePlayingState(true);
        Seconds(5);
        Assert.Empty(Saves());
        // The first save comes with the sixth second of play, and ten more seconds bring two more.
        // The play time of 16 is 5 + 1 + 10; the ten seconds on the title don't count.
        Seconds(1);
        Assert.Single(Saves());
        Seconds(10);
        Assert.Equal(3, Saves().Length);
        Assert.Equal(16, UserData.Data.PlayTimeSeconds);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_deleted_save_doesnt_come_back()
    {
        PlatformManager.Instance.SetGamePlayingState(true);
        // Stops just before the first save is due, so one that is still pending would show up
        // after the deletion.
        Seconds(5);
        UserData.DeleteInFile();
        PlatformManager.Instance.SetGamePlayingState(false);
        Seconds(2);
        Assert.Empty(Saves());
    }

    [Fact]
    public void What_an_old_upgrade_cost_is_given_back_once()
    {
        // This data lacks the mark set in the constructor, so the levels are paid back: 3 + 4 = 7.
        UserData.Data = J.Decode<UserData>("""{"g_m":{"dc_u":{"1":{"id":1,"v":3},"2":{"id":2,"v":4}}}}""");
        UserData.Data.Init();
        Seconds(1);
        Assert.Equal(7, UserData.Data.RuinStone);
        Seconds(2);
        Assert.Equal(7, UserData.Data.RuinStone);
        Assert.Single(Saves());
    }

    [Fact]
    public void A_game_on_another_save_is_stopped_before_more_is_lost()
    {
        PlatformManager.Instance.SetGamePlayingState(true);
        // The game gets data which isn't that of UserData.Data; a single step must notice it.
        var other = new UserData.GameData();
        other.Init(MasterGameModeType.Main);
        GameManager.Instance.Game = new MainGame().On(other, null!, null!);
        try
        {
            Steps(1);
        }
        finally
        {
            // The manager is shared, so the foreign game must go even if the step throws.
            GameManager.Instance.Game = null;
        }
        Assert.Contains("[System] Data polluted error.", Errors);
    }

    private void Seconds(int count)
    {
        for (; count > 0; count--)
        {
            // The clock moves before the step, so each step sees one second gone by.
            _time.Advance(1);
            App.Step(1);
        }
    }

    private static string[] Saves()
    {
        // Saving runs in the background and must end before files are counted. No folder means no
        // saves.
        UserData.Saving.Wait();
        return Directory.Exists(DataUtil.DataPath) ? Directory.GetFiles(DataUtil.DataPath, "ud*") : [];
    }
}
