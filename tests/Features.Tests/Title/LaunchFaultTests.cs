using Engine;
using System.Text;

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
        run.Run(1);
        run.Press(Key.Escape);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UITitle>().Exists(), limit: 10);
        run.GoToPlay();
        Assert.True(WayToPlay.IsPlaying);
    }

    private void Replace(string xml) => run.App.Resources.Replace(Path, Templates.ObjectKind, Encoding.UTF8.GetBytes(xml));
}
