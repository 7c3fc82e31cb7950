/*
 * Checks how balances change: Set replaces a value and Modify adds a signed amount, which can also
 * feed maxima and totals. Further tests cover refused changes, the order in which callback and
 * listeners are told, and sums beyond the range of a whole number.
 */
namespace HollowLantern.Tests.Data.User;

public class BalanceTests : Operations
{
    [Fact]
    public void GainsCountTowardsTheTotals()
    {
        Game.SetGold(120);
        Game.SetGold(50);
        Game.SetGoldTotalAllTime(100);
        Game.ModifyGold(100);
        // The rank and dimension totals count the gain of 100 but neither SetGold. The all-time
        // total goes from 100 to 250, more than the gain; likewise 5 soul give 10 below.
        Assert.Equal<LargeNumber>([150, 150, 250, 100, 100], [Game.Gold, Game.GoldMax, Game.GoldTotalAllTime, Game.GoldTotalRank, Game.GoldTotalDimension]);
        Game.ModifyGold(-150);
        Assert.Equal<LargeNumber>([0, 150, 250, 100, 100], [Game.Gold, Game.GoldMax, Game.GoldTotalAllTime, Game.GoldTotalRank, Game.GoldTotalDimension]);
        Game.SetGoldTotalAllTime(900);
        // Raising the all-time total also lifts the maximum, although that much gold was never
        // held.
        Assert.Equal(900, Game.GoldMax);

        Game.ModifySoul(5);
        Assert.Equal<LargeNumber>([5, 10, 5], [Game.Soul, Game.SoulTotalAllTime, Game.SoulTotalDimension]);
        Game.ModifyEther(7);
        Game.ModifyEther(-3);
        Assert.Equal([4, 7, 14], [Game.Ether, Game.EtherMax, Game.EtherTotalAllTime]);
    }

    [Fact]
    public void NothingIsSpentThatIsNotThere()
    {
        Game.SetGold(9);
        Refuses(ResultCode.NotEnoughGold, done => Game.ModifyGold(-10, done));
        Refuses(ResultCode.NotEnoughEther, done => Game.ModifyEther(-1, done));
        Refuses(ResultCode.NotEnoughPrismCrystal, done => Game.ModifyPrismCrystal(-1, done));
        Refuses(ResultCode.NotEnoughCardTicket, done => Game.ModifyCardTicket(MasterGachaTicketType.EpicGacha, -1, done));
        // A bullet count or a directly set balance below zero is OutOfRange, unlike overspending
        // above.
        Refuses(ResultCode.OutOfRange, done => Game.ModifyBullet(-1, done));
        Refuses(ResultCode.OutOfRange, done => Game.SetSoul(-1, done));
    }

    [Fact]
    public void WhoAskedHearsFirst()
    {
        Save.OnGoldChanged += game => Told.Add($"gold {game.Gold}");
        // A change of 0 still succeeds and still notifies the listeners.
        Game.ModifyGold(0, code => Told.Add($"{code}"));
        Assert.Equal(["Success", "gold 0", new ElementId { GameMode = MasterGameModeType.Main, Type = MasterElementType.Gold }.ToString()], Told);
    }

    [Fact]
    public void WholeNumbersStopAtTheLargest()
    {
        Game.ModifyTruthSeed(5);
        // Adding to the 5 would overflow; the sum stops at the maximum and counts as success.
        Assert.Equal(ResultCode.Success, Game.ModifyTruthSeed(long.MaxValue));
        Game.ModifyBullet(5);
        Game.ModifyBullet(int.MaxValue);
        Assert.Equal((long.MaxValue, int.MaxValue), (Game.TruthSeed, Game.Bullet));
    }
}
