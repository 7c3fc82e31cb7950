using MasterData;

namespace HollowLantern.Features.Tests.Forges;

/// <summary>The forge as the player uses it.</summary>
public class ForgeScreenTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserData Data => UserData.Data;

    [Fact]
    public void A_recipe_is_chosen_made_shortened_by_a_clock_and_taken()
    {
        Data.UnlockContents(ContentsType.Forge);
        Data.ModifyRune(10_000);
        Data.ModifyMagicClock(false, 5 - Data.MagicClock);
        var screen = run.Open<UIForge>();
        run.Run(0.3);
        var bench = GameRun.Part(screen, "bench1");

        Tap(bench, "choose");
        Assert.True(UIManager.Instance.GetOpenedUI<UIForgeRecipe>(out var recipes));
        // The second recipe takes an hour.
        Tap(GameRun.Part(recipes!, "row (0)"), "second");
        Assert.False(UIManager.Instance.GetOpenedUI<UIForgeRecipe>(out _));
        var id = Data.ForgeSlots![0].Id;
        Assert.Equal(M.Data.ForgeRecipeList[1].Id, id);
        Tap(bench, "make");
        Assert.True(Data.ForgeSlots[0].IsMaking);

        Tap(screen.Object, "takeClock");
        Tap(bench, "useClock");
        Assert.True(Data.ForgeSlots[0].IsMakingFinished);
        Assert.Equal(ResultCode.ForgeMagicClockToShort, Data.UseForgeMagicClock(0));
        Assert.Equal(4, Data.MagicClock);
        Tap(screen.Object, "putAway");

        Tap(bench, "take");
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>(out _), limit: 3);
        Assert.Equal((id, false), (Data.ForgeSlots[0].Id, Data.ForgeSlots[0].IsMaking));
        Assert.Empty(run.Errors);
    }

    private void Tap(Engine.SceneObject whole, string part)
    {
        run.Tap(GameRun.Part(whole, part).Path);
        run.Run(0.8);
    }
}
