using Engine;

namespace HollowLantern.Features.Tests;

public class SmallButtonTests(GameRun run) : IClassFixture<GameRun>
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(4, 8)]
    [InlineData(8, 1)]
    [InlineData(-3, 1)]
    [InlineData(3, 1)]
    public void The_injection_speed_goes_round(int speed, int next)
    {
        UserData.Data.InjectionSpeed = speed;
        run.App.Scene.Create("Speed", isRect: true).Add<InjectionSpeedButton>().OnClickButton();
        Assert.Equal(next, UserData.Data.InjectionSpeed);
    }

    [Fact]
    public void A_page_of_help_is_remembered_as_read()
    {
        var help = run.App.Scene.Create("Help", isRect: true).Add<HelpButton>();
        help.Key = "UIHelp_bonus";
        help.OnClickButton();
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIHelp>().Exists(), limit: 2);
        Assert.Equal(1, UserData.Data.GetStateValue("help_bonus"));
        Assert.Empty(run.Errors);
    }
}
