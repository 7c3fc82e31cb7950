using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Lobby;

public class ExpansionTests(GameRun run) : IClassFixture<GameRun>
{
    /// <summary>He begins one, never looks at its page again, and finds it open all the same; what he hasn't begun waits.</summary>
    [Fact]
    public void What_was_built_opens_wherever_the_player_is()
    {
        var (begun, other) = (Expansion.Of(ContentsType.TruthGardenExpansion)!, Expansion.Of(ContentsType.SecretAreaExpansion)!);
        foreach (var expansion in Expansion.All) UserData.Data.UnlockContents(expansion.Ready);
        UserData.Data.SetNumberState(begun.State, Timestamp.Now + TimeSpan.FromHours(12));
        run.Run(65);
        Assert.False(UserData.Data.IsUnlockedContents(begun.Target));
        run.Time.Advance(12 * 3600);
        run.Run(65);
        Assert.Equal((true, false), (UserData.Data.IsUnlockedContents(begun.Target), UserData.Data.IsUnlockedContents(other.Target)));
    }
}
