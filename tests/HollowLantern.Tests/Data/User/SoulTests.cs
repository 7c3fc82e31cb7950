using HollowLantern.Tests.Balance;
using static MasterData.MasterSoulUpgradeType;
using static MasterData.MasterUpgradeReferType;

namespace HollowLantern.Tests.Data.User;

public class SoulTests : Operations
{
    [Fact]
    public void TheAltarGrowsLevelByLevel()
    {
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.ActivateSoulAltar(0, done));
        Refuses(ResultCode.InvalidArgument, done => Game.ActivateSoulAltar(2, done));
        Refuses(ResultCode.NotEnoughSoul, done => Game.ActivateSoulAltar(1, done));
        Game.SetSoul(65);
        Game.ActivateSoulAltar(1);
        Game.SoulAltarAssist(out var count);
        Assert.Equal((2, 3, 5), (count, Game.AchievedSoulAltarLevel, Game.Soul));
        Assert.False(Game.IsSoulAltarAssistAvailable());
        Game.SetSoul(1000);
        Game.SoulAltarAssist(out _);
        Refuses(ResultCode.NotFoundSoulAltar, done => Game.ActivateSoulAltar(6, done));
    }

    [Fact]
    public void EachWeaponHasTwoLines()
    {
        Refuses(ResultCode.NotFoundWeapon, done => Game.SoulUpgrade(DmgBonus, 1, null, 1, done));
        Refuses(ResultCode.InvalidArgument, done => Game.SoulUpgrade((MasterSoulUpgradeType)3, 5001, null, 1, done));
        Refuses(ResultCode.NotEnoughSoul, done => Game.SoulUpgrade(DmgBonus, 5001, null, 0, done));
        Game.SetSoul(1000);
        Game.SoulUpgrade(DmgBonus, 5001, null, 2);
        Game.SoulUpgrade(EnhanceCostDown, 5001, null, 9);
        Assert.Equal(new UserData.SoulUpgradeData { Id = 5001, DmgBonusLevel = 2, EnhanceCostDownLevel = 3 }, Game.GetSoulUpgradeData(5001));
        Refuses(ResultCode.ReachedLimitation, done => Game.SoulUpgrade(EnhanceCostDown, 5001, null, 1, done));

        // Only bonuses open more than one level of the other ladder.
        Game.SoulEnhance(DmgBonus, 5001, Bonuses.Of(), 0);
        Refuses(ResultCode.ReachedLimitation, done => Game.SoulEnhance(DmgBonus, 5001, Bonuses.Of(), 1, done));
        Refuses(ResultCode.ReachedLimitation, done => Game.SoulEnhance(DmgBonus, 5001, null, 1, done));
        Game.SoulEnhance(DmgBonus, 5001, Bonuses.Of((MasterUpgradeType.SoulEnhanceMaxLevelUp, 5)), 0);
        Game.Check(Bonuses.Of((MasterUpgradeType.SoulEnhanceMaxLevelUp, 3)));
        Assert.Equal((3, 7), (Game.GetSoulEnhanceData(5001).DmgBonusLevel, Game.SoulEnhances.Count));
    }

    [Theory]
    [InlineData(130, 6, "1 1, 1 1, 1 1")] // enough for all
    [InlineData(30, 3, "0 0, 1 0, 1 1")] // no share pays for a level, but the last weapons get theirs
    [InlineData(1000, 18, "3 3, 3 3, 3 3")]
    [InlineData(10, 0, "0 0, 0 0, 0 0")]
    public void AssistsSpreadHalfOfTheSoul(double soul, int bought, string levels)
    {
        Game.SetWeaponLevel(5002, 1); // reaches the first three
        Game.SetSoul(soul);
        Assert.Equal(bought > 0, Game.IsSoulUpgradeAssistAvailable(0.5, null));
        Game.SoulUpgradeAssist(0.5, null, out var count);
        Assert.Equal(bought, count);
        Assert.Equal(levels, string.Join(", ", Enumerable.Range(5000, 3).Select(id => Game.GetSoulUpgradeData(id)).Select(data => $"{data.DmgBonusLevel} {data.EnhanceCostDownLevel}")));
    }

    [Fact]
    public void InnovationsGrowWithWhatIsThere()
    {
        Game.SetWeaponLevel(5002, 5);
        Game.SetSoul(100);
        Game.SoulUpgrade(DmgBonus, 5001, null, 2);
        Assert.Equal([3, 4, 2, 1, 0, 1, 4],
            new[] { WeaponCount, AllWeaponEnhanceLevel, AllSoulUpgradeLevel, AllCardLevel, TruthTreeUpgrade, ChallengeChaosStage, ScienceRank }
                .Select(type => Game.GetUpgradeReferValue(type, Bonuses.Of((MasterUpgradeType.ScienceRank, 3)))));
    }
}
