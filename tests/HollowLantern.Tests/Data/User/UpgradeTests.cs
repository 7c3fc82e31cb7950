using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class UpgradeTests : Operations
{
    private const MasterGameModeType Main = MasterGameModeType.Main;

    [Fact]
    public void CommonUpgradesTakeWhatTheyName()
    {
        Assert.Equal([NotFoundUpgrade, DataError, InvalidCostType], [Save.CommonUpgrade(Main, 1), Save.CommonUpgrade(Main, 3101), Save.CommonUpgrade(Main, 19004)]);
        Game.SetGold(25);
        Assert.Equal([InvalidGameModeType, Success, Success, ReachedLimitation], new[] { MasterGameModeType.None, Main, Main, Main }.Select(mode => Save.CommonUpgrade(mode, 19001)));
        Assert.Equal(5, Game.Gold);

        // Books are always those of the main game, and clocks may be golden ones.
        Game.ModifySpellBook(10);
        Save.ModifyMagicClock(true, 10);
        Assert.Equal([Success, Success, NotEnoughMagicClockGold], [Save.CommonUpgrade(MasterGameModeType.Challenge_Wall, 19002), Save.CommonUpgrade(Main, 19003), Save.CommonUpgrade(Main, 19003)]);
        Save.ResetAllCommonUpgrades();
        Assert.Empty(Save.CommonUpgrades);
    }

    [Fact]
    public void EpicUpgradesTakeGems()
    {
        Save.AddGem(0, 50);
        Assert.Equal([DataError, Success, Success, ReachedLimitation], new[] { 19001, 4002, 4002, 4002 }.Select(Save.EpicUpgrade));
        Assert.Equal([NotFoundWeapon, Success, Success, ReachedLimitation], new[] { 1, 5001, 5001, 5001 }.Select(Save.EpicWeaponUpgrade));
        Assert.Equal(0, Save.Gem.TotalCount);
        Assert.Equal([Success, NotFoundUpgrade], [Save.ResetEpicUpgrade(4002), Save.ResetEpicUpgrade(4002)]);
    }
}
