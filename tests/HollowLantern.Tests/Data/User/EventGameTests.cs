using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class EventGameTests : Operations
{
    [Fact]
    public void AGamePaysOneBonusAtATime()
    {
        var live = Save.Event.GetOrCreateMainEvent("harvest");
        Assert.Same(live, Save.Event.GetOrCreateMainEvent("harvest"));
        live.CreateTakePhotoData();
        var game = live.TakePhoto!;
        game.SetPlay(3);
        Assert.Equal(InvalidArgument, game.SetStack(-1));
        game.SetStack(9);

        game.Finish(6, "rune", 5, out var bonus);
        Assert.Equal((10, MasterElementType.Rune), (game.Stack, bonus!.FirstReward.Type));
        game.Finish(0, "missing", 5, out bonus);
        game.Finish(0, "rune", 0, out bonus);
        Assert.Null(bonus);
        Assert.Equal((0, 10, 1), (game.Play, game.Stack, Save.Rune));
        Save.Event.RemoveMainEvents(["unknown", "harvest"]);
        Assert.Empty(Save.Event.MainEvents);
    }

    [Fact]
    public void ASpecialBuffIsProlongedAndRaised()
    {
        var live = Save.Event.GetOrCreateMainEvent("harvest");
        live.CreateBuffBoxData();
        var box = live.BuffBox!;
        Assert.Equal([NotFoundSpecialBuff, NotFoundSpecialBuff], [box.AddTime(9), box.LevelUp(9)]);
        Assert.Equal([Success, Success, ReachedLimitation], [box.LevelUp(1), box.LevelUp(1), box.LevelUp(1)]);
        Assert.False(box.GetInfo(1).ExpiredTimestamp.IsValid);

        box.AddTime(1);
        box.AddTime(1);
        Assert.Equal(120, box.GetInfo(1).ExpiredTimestamp.RemainSeconds);
        Clock.Now = Clock.Now.AddHours(1);
        box.AddTime(1);
        Assert.Equal((60, 3), (box.GetInfo(1).ExpiredTimestamp.RemainSeconds, box.GetInfo(1).Level));
    }
}
