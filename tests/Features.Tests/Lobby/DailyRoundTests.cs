using Engine;
using MasterData;

namespace HollowLantern.Features.Tests.Lobby;

/// <summary>What a player does who comes home in the morning.</summary>
public class DailyRoundTests(GameRun run) : IClassFixture<GameRun>
{
    private int _taps;

    [Fact]
    public void After_a_night_mine_and_forge_call_and_are_seen_to_in_less_than_half_a_minute()
    {
        var data = UserData.Data;
        ContentsType[] open = [ContentsType.Mine, ContentsType.Forge];
        foreach (var contents in open) data.UnlockContents(contents);
        data.ModifyRune(10_000);
        data.AddGem(0, 10_000);
        data.Mission.Progress(MasterMissionType.Forge, 1000);
        while (data.LevelUpForge() == ResultCode.Success && M.Data.GetForge(data.ForgeLevel).SlotCount < 3) { }
        for (var slot = 0; slot < 3; slot++) Assert.Equal(ResultCode.Success, data.Forge(slot, M.Data.ForgeRecipeList[0].Id, GameRun.Game.UpgradeStatus));
        run.Run(2); // The mine begins with its first second.
        run.Time.Advance(9 * 3600);
        run.Run(12); // Marks look every ten seconds.
        var foot = GameRun.Part(UIManager.Instance.GetOpenedUI<UILobby>()!, "GameFoot");
        Assert.True(GameRun.Part(GameRun.Part(foot, "inside"), "main").IsActive);

        var start = run.App.Clock.Time;
        Tap(GameRun.Part(foot, "fold"));
        Assert.True(GameRun.Part(GameRun.Part(foot, "mineKey"), "main").IsActiveSelf && GameRun.Part(GameRun.Part(foot, "forgeKey"), "main").IsActiveSelf);
        Tap(GameRun.Part(foot, "mineKey"));
        Tap(GameRun.Part(Opened<UIMine>(), "collect"));
        Assert.True(UIManager.Instance.GetOpenedUI<UIReward>(out _));
        TakeRewards();
        Leave<UIMine>();
        Tap(GameRun.Part(foot, "forgeKey"));
        var forge = Opened<UIForge>();
        for (var slot = 1; slot <= 3; slot++)
        {
            var bench = GameRun.Part(forge, "bench" + slot);
            Tap(GameRun.Part(bench, "take"));
            TakeRewards();
            Tap(GameRun.Part(bench, "make"));
        }
        Leave<UIForge>();
        Assert.All(data.ForgeSlots!.Take(3), slot => Assert.True(slot is { IsMaking: true, IsMakingFinished: false }));
        Assert.InRange(run.App.Clock.Time - start, 1, 25);
        Assert.InRange(_taps, 1, 24);
        Assert.Empty(run.Errors);
    }

    private static T Opened<T>() where T : UIBase => UIManager.Instance.GetOpenedUI<T>() ?? throw new InvalidOperationException($"{typeof(T)} isn't open.");

    private void Tap(SceneObject part)
    {
        run.Tap(part.Path);
        _taps++;
        run.Run(0.6);
    }

    private void TakeRewards()
    {
        while (UIManager.Instance.GetOpenedUI<UIReward>(out _)) Press();
    }

    private void Leave<T>() where T : UIBase
    {
        while (UIManager.Instance.GetOpenedUI<T>(out _)) Press();
    }

    private void Press()
    {
        run.Press(Key.Escape);
        _taps++;
        run.Run(0.6);
    }
}
