using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Research;

/// <summary>The list of research opens where the player can go on, in each game that he plays.</summary>
public class ResearchPlaceTests
{
    [Fact]
    public void A_dive_begins_at_the_first_study_however_far_the_main_game_is()
    {
        using var run = GameRun.OfLatePlayer();
        Assert.DoesNotContain(0, Rows());

        GameManager.Instance.Launch(GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Dive, NewGame = true });
        run.RunUntil(() => GameRun.Game is ChallengeDiveGame { IsActive: true }, limit: 20);
        Assert.Contains(0, Rows());

        IEnumerable<int> Rows()
        {
            if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) throw new InvalidOperationException();
            var main = lobby.Object.GetBelow<MainWindow>()!;
            main.SetTab(1, isImmediately: true);
            run.Run(0.5);
            return main.Object.GetBelow<ResearchPanel>()!.Object.GetBelow<ScrollPanel>()!.Components.Keys;
        }
    }
}
