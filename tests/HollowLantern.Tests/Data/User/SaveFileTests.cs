using QuenAsset.Tests;

namespace HollowLantern.Tests.Data.User;

public sealed class SaveFileTests : IDisposable
{
    private readonly TimeProvider _usual = Surroundings.Time;
    private readonly StoppedClock _clock = new(new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));

    public SaveFileTests()
    {
        Surroundings.Time = _clock;
        UserData.DeleteInFile();
        UserData.LoadFromFile();
    }

    public void Dispose()
    {
        UserData.DeleteInFile();
        Surroundings.Time = _usual;
    }

    [Fact]
    public void WritesTenFilesInTurnAndLoadsTheNewest()
    {
        Assert.Equal(["ud0"], Files());
        for (var second = 1; second <= 11; second++) Save(second);
        Assert.Equal(Enumerable.Range(0, 10).Select(index => $"ud{index}"), Files());
        UserData.Reset();
        Assert.Equal(new LoadedSave(IsNew: false, UnreadableCount: 0), UserData.LoadFromFile());
        Assert.Equal(11, UserData.Data.PlayTimeSeconds);
    }

    [Fact]
    public void LoadsTheLastSaveAlsoWhenTheClockWasSetBack()
    {
        Save(1);
        _clock.Now -= TimeSpan.FromDays(400);
        Save(2);
        UserData.LoadFromFile();
        Save(3);
        UserData.LoadFromFile();
        Assert.Equal(3, UserData.Data.PlayTimeSeconds);
    }

    [Fact]
    public void FallsBackFromABrokenSaveAndKeepsIt()
    {
        for (var second = 1; second <= 3; second++) Save(second);
        File.WriteAllBytes(PathOf("ud3"), new byte[100]);
        Assert.Equal(new LoadedSave(IsNew: false, UnreadableCount: 1), UserData.LoadFromFile());
        Assert.Equal(2, UserData.Data.PlayTimeSeconds);
        Assert.Equal(new byte[100], File.ReadAllBytes(PathOf("ud_unreadable0")));
    }

    [Fact]
    public void BeginsNoNewGameInSilence()
    {
        for (var second = 1; second <= 4; second++) Save(second);
        for (byte index = 0; index < 5; index++)
        {
            File.WriteAllBytes(PathOf($"ud{index}"), [index]);
            File.SetLastWriteTimeUtc(PathOf($"ud{index}"), _clock.Now.UtcDateTime.AddSeconds(index));
        }
        Assert.Equal(new LoadedSave(IsNew: true, UnreadableCount: 5), UserData.LoadFromFile());
        Assert.Equal(["ud0", "ud_unreadable0", "ud_unreadable1", "ud_unreadable2"], Files());
        Assert.Equal([4, 3, 2], Enumerable.Range(0, 3).Select(index => File.ReadAllBytes(PathOf($"ud_unreadable{index}"))[0]));
    }

    [Fact]
    public void KeepsTheGameOpenUntilTheLastSaveIsWritten()
    {
        var scene = Surroundings.Scene;
        using (var app = new Application(new() { DataFolder = Path.GetTempPath(), Version = new(2, 3, 0) }))
        {
            Surroundings.Scene = app.Scene;
            app.Lifetime.Quitting += () =>
            {
                for (var i = 0; i < 9; i++) UserData.SaveToFile();
            };
        }
        Surroundings.Scene = scene;
        Assert.True(UserData.Saving.IsCompletedSuccessfully);
        Assert.Equal("2.3.0", UserData.Data.Version);
    }

    /// <summary>An old version wrote one file only, without a number.</summary>
    [Theory]
    [InlineData("ud", 1, "ud0", 2)]
    [InlineData("ud0", 2, "ud", 3)]
    [InlineData("ud", 5, "ud0", 5)]
    [InlineData("ud3", 5, "ud7", 5)]
    public void TakesTheNewestAndOfEqualOnesTheLaterFile(string other, long otherTime, string newest, long newestTime)
    {
        UserData.DeleteInFile();
        Write(other, otherTime, 1);
        Write(newest, newestTime, 2);
        UserData.LoadFromFile();
        Assert.Equal(2, UserData.Data.PlayTimeSeconds);
    }

    [Fact]
    public void TellsWhetherTheLastSaveCouldBeWritten()
    {
        Directory.CreateDirectory(PathOf("ud1_tmp")); // Stands where the file is written.
        Save(1);
        Assert.False(UserData.IsSaved);
        Directory.Delete(PathOf("ud1_tmp"));
        Save(2);
        Assert.True(UserData.IsSaved);
    }

    [Fact]
    public void TakesBackWhatAClockThatRanAheadHasWritten()
    {
        var save = new UserData();
        save.SetLoginTimestamp(Timestamp.Now + TimeSpan.FromHours(1));
        save.SetCreationTimestamp(Timestamp.Now - TimeSpan.FromHours(1));
        save = J.Decode<UserData>(J.Encode(save).Replace("\"g_m\":{", $"\"dy\":{Timestamp.Now + TimeSpan.FromDays(3)},\"g_m\":{{\"t_pr\":{Timestamp.Now + TimeSpan.FromDays(1)},"));
        save.FixTimestamp();
        Assert.Equal(Timestamp.Now, save.LoginTimestamp);
        Assert.Equal(Timestamp.Now - TimeSpan.FromHours(1), save.CreationTimestamp);
        Assert.Equal(Timestamp.Now + TimeSpan.FromHours(12), save.DailyResetTimestamp); // It is noon.
        Assert.Equal(Timestamp.Now, save.MainGame.LastPrestigeTimestamp);
    }

    private static void Save(int playTime)
    {
        UserData.Data.SetPlayTime(playTime);
        UserData.SaveToFile();
        UserData.Saving.Wait();
    }

    private static void Write(string name, long time, int playTime)
    {
        var save = new UserData();
        save.SetLocalSavedTimestamp(time);
        save.SetPlayTime(playTime);
        DataUtil.WriteToFile(name, save, UserData.DataOptions);
    }

    private static string PathOf(string name) => DataUtil.GetPath("", name);

    private static IEnumerable<string?> Files()
    {
        UserData.Saving.Wait();
        return Directory.GetFiles(DataUtil.DataPath, "ud*").Select(Path.GetFileName).Order(StringComparer.Ordinal);
    }
}
