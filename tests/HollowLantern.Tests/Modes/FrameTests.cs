using HollowLantern.Tests.Battle;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Modes;

public sealed class FrameTests : BattleStage
{
    private UserData.GameData Data => (UserData.GameData)Game.GameData;

    [Fact]
    public void Bullets_come_back_whole_and_the_rest_is_kept()
    {
        Data.SetBullet(0);
        Give(DefaultBulletMax, 5);
        Give(DefaultBulletRegen, 1);
        var perSecond = Game.UpgradeStatus.Get(DefaultBulletRegen, 0f);
        Play(seconds: 2.7f / perSecond);
        Assert.Equal(2, Data.Bullet);
        Play(seconds: 0.31f / perSecond);
        Assert.Equal(3, Data.Bullet);
        Play(100, 1f);
        Assert.Equal(Game.UpgradeStatus.Get(DefaultBulletMax, 0), Data.Bullet);
    }

    [Fact]
    public void Time_stands_still_until_the_last_who_paused_it_lets_it_go()
    {
        Game.SetGameSpeed(1.5f);
        Game.SetPause("shop", true);
        Game.SetPause("exit", true);
        Game.SetPause("shop", false);
        var frame = Game.GameTime.Frame;
        Play();
        Assert.Equal((0f, 0f, frame), (App.Clock.TimeScale, Game.GameTime.DeltaTime, Game.GameTime.Frame));
        Game.TogglePause("exit");
        Play();
        Assert.Equal((1.5f, frame + 1), (App.Clock.TimeScale, Game.GameTime.Frame));
    }

    [Fact]
    public void Who_dies_leaves_once_all_have_been_stepped_and_comes_back_as_another()
    {
        var (first, second) = (Put(Soft), Put(Soft, 3f));
        var id = first.SequenceId;
        first.Deactivate();
        Assert.Equal([first, second], Game.Entities);
        Play();
        Assert.Equal([second], Game.Entities);
        Assert.Same(first, Put(Soft));
        Assert.NotEqual(id, first.SequenceId);
        Assert.Equal([second, first], Game.Entities);
    }

    [Fact]
    public void Many_elements_come_and_go_without_garbage()
    {
        Play(10);
        var blocks = Enumerable.Range(0, 200).Select(_ => Game.CreateBlock(Soft, default, null)!).ToArray();
        Assert.Equal(0, Garbage.Of(() =>
        {
            foreach (var block in blocks) block.Deactivate();
            Play();
            for (var i = 0; i < blocks.Length; i++) blocks[i] = Game.CreateBlock(Soft, default, null)!;
            Play();
        }));
    }

    private void Give(MasterUpgradeType type, LargeNumber value) => Game.UpgradeStatus.AddUpgradeValue(type, Add, value);
}
