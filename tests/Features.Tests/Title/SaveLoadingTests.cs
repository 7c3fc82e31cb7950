using Engine;

namespace HollowLantern.Features.Tests.Title;

public sealed class SaveLoadingTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    [Fact]
    public void Who_comes_while_the_save_is_in_use_tries_again_and_plays_on()
    {
        using (var first = Start())
        {
            first.GoToPlay();
            UserData.Data.SetPlayTime(1000);
        }
        using var run = Start();
        using (File.Open(DataUtil.GetPath("", "ud0"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Answer(run, popup => popup.OnClickConfirm());
            run.RunUntil(() => Question is null, limit: 5);
            run.RunUntil(() => Question is not null, limit: 5);
            Assert.False(Main.IsSystemReady);
        }
        Answer(run, popup => popup.OnClickConfirm());
        run.GoToPlay();
        Assert.InRange(UserData.Data.PlayTimeSeconds, 1000, 1010);
    }

    [Fact]
    public void Who_has_only_damaged_saves_is_told_so_until_he_goes_on()
    {
        using (var first = Start()) first.GoToPlay();
        Directory.Delete(Path.Combine(_folder, "Service"), true);
        var saves = Directory.GetFiles(Path.Combine(_folder, "Data"), "ud?");
        foreach (var save in saves) File.WriteAllBytes(save, new byte[100]);
        using var run = Start();
        run.RunUntil(() => Question is not null, limit: 5);
        run.Run(10);
        Assert.NotNull(Question);
        Assert.False(Main.IsSystemReady);
        run.GoToPlay();
        Assert.Equal(saves.Length, Directory.GetFiles(Path.Combine(_folder, "Data"), "ud_unreadable*").Length);
    }

    private static UICommon? Question => UIManager.Instance.GetOpenedUI<UICommon>() is { IsInteractable: true } popup ? popup : null;

    private static void Answer(Driver run, Action<UICommon> answer)
    {
        run.RunUntil(() => Question is not null, limit: 5);
        answer(Question!);
    }

    private Driver Start()
    {
        var run = new Driver(new DriverOptions { ContentFolder = Repository.PathTo("build", "content"), DataFolder = _folder, Seed = 1 });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App);
        return run;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
