using MasterData;

namespace HollowLantern.Features.Tests.Rank;

/// <summary>Before a new run the player is told what it takes, and no more than that.</summary>
public class RunLossesTests
{
    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    [Fact]
    public void A_young_player_loses_all_and_hears_of_the_mine_once_it_can_be_emptied()
    {
        using var run = new GameRun();
        Assert.Equal("Will be lost: gold, power, weapons, research", RunLosses.Tell(GameRun.Game).Split('\n')[0]);
        Assert.DoesNotContain(Localization.Get("game_reset_mine"), RunLosses.Tell(GameRun.Game));
        UserData.Data.UnlockContents(ContentsType.Mine);
        run.Run(1.5);
        run.Time.Advance(M.Data.MiningSetting.TimeMin + 5);
        run.Run(1.5);
        Assert.Contains(Localization.Get("game_reset_mine"), RunLosses.Tell(GameRun.Game));
    }

    /// <summary>What the message says against what is left after it.</summary>
    [Fact]
    public void Bonuses_keep_what_the_message_says_that_they_keep()
    {
        using var run = GameRun.OfLatePlayer();
        var (research, field) = (Data.TotalResearchedCount, Data.UnlockedField);
        var lines = RunLosses.Tell(GameRun.Game, isDimensionLeft: true).Split('\n');
        Assert.Equal("You keep: research, fields", lines[1]);
        Assert.Contains("soul altar", lines[0]);
        Data.OnDimensionWarp(GameRun.Game.UpgradeStatus);
        Assert.Equal((research, field, 0), (Data.TotalResearchedCount, Data.UnlockedField, Data.SoulAltarLevel));
    }
}
