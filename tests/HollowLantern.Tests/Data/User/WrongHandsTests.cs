namespace HollowLantern.Tests.Data.User;

/// <summary>Weeks of play in which files break and the clock is set to and fro between the starts.</summary>
public class WrongHandsTests : Operations
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public async Task Nothing_is_lost_but_the_seconds_of_a_broken_file(int seed)
    {
        var random = new Random(seed);
        UserData.DeleteInFile();
        UserData.LoadFromFile();
        var (played, attended, leaps, days) = (0, 0, 0, 0.0);
        var wrong = TimeSpan.Zero;
        for (var start = 0; start < 150; start++)
        {
            Save.Ready();
            if (Save.Attendance(out _) == ResultCode.Success) attended++;
            for (var saves = random.Next(1, 15); saves > 0; saves--)
            {
                Pass(TimeSpan.FromSeconds(5));
                Save.FollowClock();
                Save.SetPlayTime(played += 5);
                UserData.SaveToFile();
            }
            await UserData.Saving;
            Pass(TimeSpan.FromHours(random.Next(1, 9)));

            var files = Directory.GetFiles(DataUtil.DataPath, "ud?").OrderBy(File.GetLastWriteTimeUtc).ToArray();
            switch (random.Next(4))
            {
                case 0:
                    var before = wrong;
                    wrong = wrong == TimeSpan.Zero ? TimeSpan.FromHours(random.Next(-2000, 2000)) : TimeSpan.Zero;
                    if (wrong > before) leaps++;
                    Clock.Now += wrong - before;
                    break;
                case 1 when files.Length > 1:
                    File.WriteAllBytes(files[^1], File.ReadAllBytes(files[^1])[..random.Next(50)]);
                    break;
            }
            UserData.Data = new();
            Assert.Equal(LocalSaveState.Loaded, UserData.LoadFromFile().State);
            Assert.InRange(Save.PlayTimeSeconds, played - 10, played);
            played = Save.PlayTimeSeconds;
        }
        // A clock that leaps ahead looks like a player who was away, and who may then begin a day.
        Assert.InRange(attended, days - 2, days + leaps);

        void Pass(TimeSpan time) => (Clock.Now, days) = (Clock.Now + time, days + time.TotalDays);
    }
}
