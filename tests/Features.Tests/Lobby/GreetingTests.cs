namespace HollowLantern.Features.Tests.Lobby;

/// <summary>What the lobby shows by itself to a player who comes from far.</summary>
public class GreetingTests(GameRun run) : IClassFixture<GameRun>
{
    private static readonly Type[] Popups = [typeof(UIAboutUs), typeof(UIAttendance), typeof(UIReward), typeof(UIRankTierReward)];

    [Fact]
    public void The_welcome_comes_first_then_the_gift_of_every_tier_each_once_and_one_at_a_time()
    {
        GameRun.Game.RankUp(false, 58, true);
        UILobby.ReserveLobbyProcess();
        var seen = Greet();
        Assert.Equal(typeof(UIAboutUs), seen[0]);
        Assert.Equal(4, seen.Count(type => type == typeof(UIRankTierReward)));
        Assert.All((long[])[UserState.RankTier_Reward_Pro, UserState.RankTier_Reward_Master, UserState.RankTier_Reward_God, UserState.RankTier_Reward_SuperGod],
            state => Assert.Equal(1, UserData.Data.GetNumberStateValue(state)));

        UILobby.ReserveLobbyProcess();
        Assert.Empty(Greet());
        Assert.Empty(run.Errors);
    }

    /// <summary>Closes one popup after the other until none comes any more.</summary>
    private List<Type> Greet()
    {
        var seen = new List<Type>();
        for (var quiet = 0; quiet < 4; quiet++)
        {
            run.Run(0.6);
            var open = Popups.Where(type => UIManager.Instance.GetOpenedUI(type, out _)).ToList();
            Assert.True(open.Count <= 1);
            if (open is not [var popup]) continue;
            seen.Add(popup);
            UIManager.Instance.CloseUI(UIManager.Instance.GetOpenedUI(popup)!);
            quiet = 0;
        }
        return seen;
    }
}
