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
        WaitForSaves();
        foreach (var folder in Directory.GetDirectories(DataUtil.DataPath, "ud*")) Directory.Delete(folder);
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
        Assert.Equal(new LoadedSave(LocalSaveState.Loaded), UserData.LoadFromFile());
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
        if (!OperatingSystem.IsWindows())
            foreach (var (link, target) in new[] { ("ud4", "nowhere"), ("ud5", "ud5") }) File.CreateSymbolicLink(PathOf(link), PathOf(target));
        File.WriteAllBytes(PathOf("ud3"), new byte[100]);
        Assert.Equal(new LoadedSave(LocalSaveState.Loaded, LostCount: 1), UserData.LoadFromFile());
        Assert.Equal(2, UserData.Data.PlayTimeSeconds);
        Assert.Equal(new byte[100], File.ReadAllBytes(PathOf("ud_unreadable0")));
    }

    /// <summary>It costs nothing, so the player needn't hear of it.</summary>
    [Fact]
    public void DoesntTellOfAnOldSaveThatIsBroken()
    {
        for (var second = 1; second <= 3; second++) Save(second);
        var written = File.GetLastWriteTimeUtc(PathOf("ud1"));
        File.WriteAllBytes(PathOf("ud1"), new byte[100]);
        File.SetLastWriteTimeUtc(PathOf("ud1"), written);
        Assert.Equal(new LoadedSave(LocalSaveState.Loaded), UserData.LoadFromFile());
    }

    /// <summary>What breaks all saves may pass: another key, or a fault of this version. Then the old game is back, not the one begun instead.</summary>
    [Fact]
    public void KeepsAllThatIsLeftOfALostGameAndGoesOnWithItOnceItCanBeRead()
    {
        for (var second = 1; second <= 5; second++) Save(3600 + second);
        var whole = Files().ToDictionary(name => name!, name => File.ReadAllBytes(PathOf(name!)));
        foreach (var name in whole.Keys)
        {
            File.WriteAllBytes(PathOf(name), new byte[100]);
            File.SetLastWriteTimeUtc(PathOf(name), _clock.Now.UtcDateTime);
        }
        _clock.Now += TimeSpan.FromHours(1);
        Assert.Equal(new LoadedSave(LocalSaveState.OnlyDamaged, LostCount: 6), UserData.LoadFromFile());
        Save(10);
        Assert.Equal(LocalSaveState.Loaded, UserData.LoadFromFile().State);
        Assert.Equal(10, UserData.Data.PlayTimeSeconds);

        var aside = Files().Where(name => name!.StartsWith("ud_unreadable")).ToList();
        Assert.Equal(6, aside.Count);
        foreach (var (name, bytes) in aside.Zip(whole.Values)) File.WriteAllBytes(PathOf(name!), bytes);
        for (var start = 0; start < 2; start++)
        {
            UserData.LoadFromFile();
            Assert.Equal(3605, UserData.Data.PlayTimeSeconds);
        }
    }

    /// <summary>Nothing is wrong with these saves, so nothing may happen to them.</summary>
    [Theory]
    [InlineData(LocalSaveState.Busy)]
    [InlineData(LocalSaveState.NoKey)]
    [InlineData(LocalSaveState.Newer)]
    public void StopsAndTouchesNothingWhileSavesCantBeRead(LocalSaveState state)
    {
        for (var second = 1; second <= 3; second++) Save(second);
        var settings = Path.Combine(AppContext.BaseDirectory, "settings.json");
        if (state == LocalSaveState.Newer)
        {
            UserData.Data.SetVersion("999.0.0");
            DataUtil.WriteToFile("ud3", UserData.Data, UserData.DataOptions);
        }
        var before = Files().ToDictionary(name => name!, name => File.ReadAllBytes(PathOf(name!)));
        using (state == LocalSaveState.Busy ? File.Open(PathOf("ud3"), FileMode.Open, FileAccess.ReadWrite, FileShare.None) : null)
        {
            if (state == LocalSaveState.NoKey) File.Move(settings, settings + "_away");
            try
            {
                Assert.Equal(new LoadedSave(state), UserData.LoadFromFile());
                UserData.SaveToFile();
                Assert.Equal(before.Keys, Files());
            }
            finally
            {
                if (state == LocalSaveState.NoKey) File.Move(settings + "_away", settings);
            }
        }
        foreach (var (name, bytes) in before) Assert.Equal(bytes, File.ReadAllBytes(PathOf(name)));
        if (state == LocalSaveState.Newer) return;
        Assert.Equal(new LoadedSave(LocalSaveState.Loaded), UserData.LoadFromFile());
        Assert.Equal(3, UserData.Data.PlayTimeSeconds);
    }

    /// <summary>Whoever may do everything reads it all the same.</summary>
    [Theory]
    [InlineData("ud1", LocalSaveState.Loaded)]
    [InlineData("ud3", LocalSaveState.NoAccess)]
    public void OnlyTheNewestSaveMustBeOpenToThisUser(string name, LocalSaveState state)
    {
        if (OperatingSystem.IsWindows() || Environment.IsPrivilegedProcess) return;
        for (var second = 1; second <= 3; second++) Save(second);
        for (var file = 0; file <= 3; file++) File.SetLastWriteTimeUtc(PathOf("ud" + file), new DateTime(2026, 3, 1, 0, 0, file, DateTimeKind.Utc));
        File.SetUnixFileMode(PathOf(name), UnixFileMode.None);
        Assert.Equal(state, UserData.LoadFromFile().State);
    }

    [Fact]
    public void AnotherSaveTakesTheirPlaceOnlyOnceItIsWritten()
    {
        for (var second = 1; second <= 3; second++) Save(second);
        File.WriteAllText(PathOf("ud_unreadable0"), "kept");
        var other = new UserData();
        other.SetPlayTime(100);
        Directory.CreateDirectory(PathOf("ud4_tmp")); // Stands where the file is written.
        Assert.False(UserData.ReplaceInFile(other));
        Assert.Equal(["ud0", "ud1", "ud2", "ud3", "ud_unreadable0"], Files());
        Assert.True(UserData.ReplaceInFile(other));
        Assert.Equal(["ud5", "ud_unreadable0"], Files());
        UserData.LoadFromFile();
        Assert.Equal(100, UserData.Data.PlayTimeSeconds);
    }

    [Fact]
    public void DeletesDraftsToo()
    {
        Save(1);
        File.WriteAllText(PathOf("ud3_tmp"), "half a save");
        UserData.DeleteInFile();
        Assert.Empty(Files());
    }

    /// <summary>What was played while the disk was full is nowhere but in memory.</summary>
    [Fact]
    public void GoesOnWithWhatCouldntBeWritten()
    {
        Directory.CreateDirectory(PathOf("ud1_tmp"));
        Save(50);
        UserData.LoadFromFile();
        Assert.Equal(50, UserData.Data.PlayTimeSeconds);
    }

    [Fact]
    public void KeepsTheGameOpenUntilTheLastSaveIsWritten()
    {
        var scene = Surroundings.Scene;
        using (var app = new Application(new() { DataFolder = Path.GetDirectoryName(DataUtil.DataPath)!, Version = new(2, 3, 0) }))
        {
            DataUtil.Use(app);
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
    public void WritesTheNewestFirstWhenTheDiskIsSlowerThanTheGame()
    {
        using SemaphoreSlim isHeld = new(0), goOn = new(0);
        Surroundings.Log.Written += Hold;
        try
        {
            // Both fail, and the writer tells of it and waits.
            foreach (var file in (string[])["ud1_tmp", "ud5_tmp"]) Directory.CreateDirectory(PathOf(file));
            UserData.SaveToFile();
            isHeld.Wait();
            for (var second = 1; second <= 100; second++)
            {
                UserData.Data.SetPlayTime(second);
                UserData.SaveToFile();
            }
            Directory.Delete(PathOf("ud1_tmp"));
            goOn.Release();
            isHeld.Wait();
            Assert.Equal([(1, 100), (0, 99), (9, 98), (8, 97), (7, 96), (6, 95)], ((int[])[1, 0, 9, 8, 7, 6]).Select(file => (file, PlayTimeIn(file))));
            Assert.Equal(0, PlayTimeIn(2));
        }
        finally
        {
            Surroundings.Log.Written -= Hold;
            goOn.Release();
            WaitForSaves();
        }
        Assert.Equal(91, PlayTimeIn(2));
        Assert.True(UserData.IsSaved);

        void Hold(LogLine line)
        {
            if (!line.Text.Contains("ud")) return;
            isHeld.Release();
            goOn.Wait();
        }

        static int PlayTimeIn(int file) => DataUtil.IsExist($"ud{file}") ? (int)DataUtil.ReadFromFile<UserData>($"ud{file}", UserData.DataOptions).PlayTimeSeconds : 0;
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

    private static void Save(int playTime)
    {
        UserData.Data.SetPlayTime(playTime);
        UserData.SaveToFile();
        WaitForSaves();
    }

    private static void WaitForSaves() => UserData.Saving.Wait();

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
