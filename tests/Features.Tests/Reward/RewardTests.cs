using Engine;
using MasterData;
using QuenAsset;
using static MasterData.MasterElementType;

namespace HollowLantern.Features.Tests;

/// <summary>Whatever the player does while rewards are unwrapped, in the end each counter shows what he owns.</summary>
public class RewardTests(GameRun run) : IClassFixture<GameRun>
{
    private static readonly ElementId Gems = new() { Type = Gem };

    [Fact]
    public void Gems_are_held_back_until_they_land()
    {
        var popup = Give(new ElementInfo { Type = Gem, FreeCount = 25 });
        run.Run(1);
        Assert.Equal(25, InAir());
        popup.OnClickNext();
        RunUntilClosed();
        run.Run(2.5);
        Assert.Equal(0, InAir());
    }

    [Fact]
    public void What_is_not_seen_yet_flies_too()
    {
        var popup = Give([.. Enumerable.Repeat(new ElementInfo { Type = Gem, FreeCount = 4 }, 30)]);
        run.Run(0.3);
        popup.OnClickSkip();
        RunUntilClosed();
        run.Run(3);
        Assert.Equal(0, InAir());
    }

    [Theory]
    [InlineData(0.02), InlineData(0.1), InlineData(0.2)]
    public void A_small_gain_is_over_after_two_quick_taps(double first)
    {
        Give([.. Enumerable.Repeat(new ElementInfo { Type = Gem, FreeCount = 5 }, 3)]);
        run.Run(first);
        run.Press(Key.Escape);
        run.Run(0.15);
        run.Press(Key.Escape);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is null, limit: 0.4);
        run.Run(3);
        Assert.Equal(0, InAir());
    }

    [Fact]
    public void A_popup_that_is_taken_away_lets_go_of_everything()
    {
        foreach (var seconds in (double[])[0, 0.1, 0.5, 2])
        {
            var result = Test.GetGachaResult(MasterStandardGradeType.Rare, 3);
            result.Rewards = [new() { Type = Gem, FreeCount = 7 }];
            result.BoxRewards = new() { ["rw_box_wood"] = [new() { Rewards = [new() { Type = Gem, FreeCount = 9 }] }] };
            UIManager.Instance.AddAnimatingValue(result);
            Open(result);
            run.Run(seconds);
            UIManager.Instance.CloseAllUIImmediately();
            run.Run(3);
            Assert.Equal(0, InAir());
            Assert.All(UIManager.Instance.AnimatingCurrency.Values, value => Assert.Equal(LargeNumber.Zero, value));
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Wild_tapping_and_the_way_back_to_the_title_leave_nothing_in_the_air()
    {
        var dice = new Random(3);
        for (var round = 0; round < 12; round++)
        {
            var result = Test.GetGachaResult(MasterStandardGradeType.Rare, round % 4);
            result.Rewards = [new() { Type = Gem, FreeCount = 30 }, new() { GameMode = MasterGameModeType.Main, Type = SpellBook, FreeCount = 3 }];
            result.BoxRewards = new() { ["rw_box_wood"] = [new() { Rewards = [new() { Type = Gem, FreeCount = 9 }] }, new() { Rewards = [new() { Type = MagicClock, FreeCount = 1 }], GachaRewards = [] }] };
            UIManager.Instance.AddAnimatingValue(result);
            Open(result);
            for (var tap = 0; UIManager.Instance.GetOpenedUI<UIReward>() is { } popup; tap++)
            {
                Assert.InRange(tap, 0, 300);
                run.Run(dice.NextDouble() * 0.4);
                run.Press(Key.Escape);
                if (dice.Next(25) == 0) popup.OnClickSkip();
                if (round % 5 != 4 || tap < 5) continue;
                Main.ReturnToTitle();
                run.Run(1);
                run.GoToPlay();
            }
            run.Run(4);
            Assert.All(UIManager.Instance.AnimatingCurrency.Values, value => Assert.Equal(LargeNumber.Zero, value));
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Skipped_draws_stand_together_on_the_shelves_and_their_bonus_follows()
    {
        var result = Test.GetGachaResult(MasterStandardGradeType.Rare, 5);
        foreach (var draw in result.GachaRewards!.Values.First()) draw.BonusReward = new() { Rewards = [new() { Type = Gem, FreeCount = 1 }] };
        var popup = Open(result);
        run.Run(0.5);
        popup.OnClickSkip();
        run.Run(2);
        Assert.Equal(5, Tiles(popup, "drawn"));
        popup.OnClickNext();
        run.Run(2);
        Assert.Equal(5, Tiles(popup, "elementPanel"));
        popup.OnClickNext();
        RunUntilClosed();
    }

    [Fact]
    public void Nothing_won_is_nothing_seen()
    {
        var handle = UIReward.Open(new RewardResultInfo());
        run.Run(0.05);
        Assert.False(UIManager.Instance.IsDimmedScreenOn);
        run.Run(0.5);
        Assert.False(handle.IsWaiting);
    }

    [Theory]
    [InlineData("rare", MasterExtendedGradeType.Common)]
    [InlineData("heroic", MasterExtendedGradeType.Rare, MasterExtendedGradeType.HeroicPlus)]
    [InlineData("legendary", MasterExtendedGradeType.Common, MasterExtendedGradeType.MysticPlus)]
    [InlineData("none", MasterExtendedGradeType.None)]
    public void The_best_of_a_draw_chooses_its_ceremony(string ceremony, params MasterExtendedGradeType[] grades) =>
        Assert.Equal(ceremony, UIReward.GetGachaAnimationIdByGrade([.. grades.Select(grade => new ElementInfo { Type = Card, Grade = grade })]));

    private UIReward Give(params ElementInfo[] gifts)
    {
        UserData.Data.AddRewards(gifts, out var result);
        UIManager.Instance.AddAnimatingValue(result);
        return Open(result);
    }

    private UIReward Open(RewardResultInfo result)
    {
        UIReward? opened = null;
        UIReward.Open(result, isAnimatingValueAdded: true, popup => opened = popup);
        run.RunUntil(() => opened.Exists(), limit: 5);
        return opened!;
    }

    private void RunUntilClosed() => run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is null, limit: 10);

    private static double InAir() => UIManager.Instance.GetAnimatingValue(Gems).ToDouble();

    private static int Tiles(UIReward popup, string list)
    {
        var panels = new List<ElementPanel>();
        popup.Object.GetAllBelow(panels, includeInactive: false);
        return panels.Where(panel => panel.Object.Name == list).SelectMany(panel => panel.Object.Children).Count(tile => tile.IsActive && tile.Get<ElementView>()!.Info.IsValid);
    }
}
