using System.Runtime.CompilerServices;
using System.Text;
using Engine;

namespace HollowLantern.Features.Tests.Title;

public class LaunchFaultTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Path = "Game/Mode/game_main";

    [Fact]
    public void A_game_that_fails_to_start_says_so_and_leads_back_to_one_that_does()
    {
        Replace("<Group/>");
        var heard = new List<Game?>();
        GameManager.Instance.Launch(GameSetting.Default, onStart: heard.Add);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>().Exists(), limit: 10);
        Assert.Equal((false, false), (GameManager.Instance.IsLaunching, GameManager.Instance.IsActive));
        Assert.Equal([null], heard);

        Replace(File.ReadAllText(Repository.PathTo("content", "templates", Path + ".xml")));
        GoOn();
    }

    [Fact]
    public void A_throw_at_the_very_start_leaves_no_battle_behind_a_message()
    {
        var (data, heard) = (UserData.Data, new List<Game?>());
        GameManager.Instance.Launch(GameSetting.Default with { NoLoadingScreen = true }, onLoad: _ => UserData.Data = null!, onStart: game =>
        {
            UserData.Data = data;
            heard.Add(game);
        });
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>().Exists(), limit: 10);
        Assert.Equal([null], heard);
        Assert.Null(GameManager.Instance.Game);
        GoOn();
    }

    [Fact]
    public void A_task_that_nobody_waits_for_tells_its_fault()
    {
        Lose();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        run.Run(0.1);
        Assert.Contains(run.Errors, error => error.Contains("lost in the post"));

        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Lose() => _ = Task.FromException(new InvalidOperationException("lost in the post"));
    }

    /// <summary>Reads the message, and plays.</summary>
    private void GoOn()
    {
        run.Run(1);
        run.Press(Key.Escape);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UITitle>().Exists(), limit: 10);
        run.GoToPlay();
    }

    private void Replace(string xml) => run.App.Resources.Replace(Path, Templates.ObjectKind, Encoding.UTF8.GetBytes(xml));
}
