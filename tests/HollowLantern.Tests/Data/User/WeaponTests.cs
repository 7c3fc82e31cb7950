using HollowLantern.Tests.Balance;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Data.User;

public class WeaponTests : Operations
{
    private readonly UpgradeStatus _status = Bonuses.Of((AllWeaponLevel, 10));

    [Fact]
    public void WeaponsAreBoughtAndEnhanced()
    {
        Refuses(ResultCode.NotFoundWeapon, done => Game.BuyWeapon(5009, null, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.BuyWeapon(5001, null, done));
        Refuses(ResultCode.ItemNotOwned, done => Game.EnhanceWeapon(5001, _status, 1, done));
        Game.SetGold(200);
        Game.BuyWeapon(5001, null);
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.BuyWeapon(5001, null, done));
        Game.EnhanceWeapon(5001, _status, 3);
        Assert.Equal((70, 4, 1, false), (Game.Gold, Game.GetWeaponData(5001).Level, Game.UnlockedWeaponIndex, Save.UnlockedProfileImages.Contains(5001)));
        Game.EnhanceWeapon(5001, _status, 0);
        Game.SetGold(1000);
        Game.EnhanceWeapon(5001, _status, 0); // from the cap one level further
        Assert.Equal((11, true), (Game.GetWeaponData(5001).Level, Save.UnlockedProfileImages.Contains(5001)));
        Refuses(ResultCode.ReachedLimitation, done => Game.EnhanceWeapon(5001, _status, 1, done));
    }

    [Fact]
    public void AWeaponIsInOneSlot()
    {
        Refuses(ResultCode.OutOfRange, done => Game.SetWeapon(5, 5001, done));
        Refuses(ResultCode.NotFoundWeapon, done => Game.SetWeapon(0, 1, done));
        Refuses(ResultCode.ItemNotOwned, done => Game.SetWeapon(0, 5001, done));
        Game.SetWeaponLevel(5001, 1);
        Game.SetWeapon(0, 5001);
        List<int> slots = [];
        Save.OnWeaponSlotChanged += (_, slot) => slots.Add(slot);
        Game.SetWeapon(3, 5001);
        Assert.Equal([0, 3], slots);
        Assert.True(Game.IsEquippedWeapon(5001, out var slot) && slot == 3);
        Game.SetWeapon(3, 0);
        Assert.False(Game.IsEquippedWeapon(5001, out _));
    }

    [Fact]
    public void AssistsBuyWhatTheyCan()
    {
        Game.SetGold(250);
        Game.BuyWeaponAssist(2, null, out var count); // the first one costs 1
        Assert.Equal((2, 149), (count, Game.Gold));
        Assert.False(Game.IsBuyWeaponAssistAvailable(0, null));

        // A third each buys three levels; who is at the cap takes one.
        Game.SetWeaponLevel(5002, 10);
        Game.SetGold(90);
        Game.EnhanceWeaponAssist(0, _status, out count);
        Assert.Equal((4, 4, 11), (Game.GetWeaponData(5000).Level, Game.GetWeaponData(5001).Level, Game.GetWeaponData(5002).Level));
        Assert.Equal((7, 20), (count, Game.Gold));
        Game.EnhanceWeaponAssist(0, null, out count);
        Assert.Equal(0, count);
    }

    [Fact]
    public void TheStrongestBelongInTheSlots()
    {
        for (var i = 1; i <= 5; i++)
        {
            Game.SetWeaponLevel(5000 + i, 1);
            Assert.True(Game.IsEquipWeaponAssistAvailable(null));
            Game.SetWeapon(i - 1, 5000 + i);
            Assert.False(Game.IsEquipWeaponAssistAvailable(null));
        }
        Game.SetWeaponLevel(5006, 1);
        Assert.True(Game.IsEquipWeaponAssistAvailable(null));
        Assert.Equal(21, Game.GetAllWeaponPower(null));
        Game.SetWeapon(0, 5006);
        Assert.False(Game.IsEquipWeaponAssistAvailable(null));
    }
}
