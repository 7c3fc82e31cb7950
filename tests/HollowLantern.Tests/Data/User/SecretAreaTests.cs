using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class SecretAreaTests : Operations
{
    [Theory]
    [InlineData("UTC")]
    [InlineData("Asia/Seoul")]
    [InlineData("America/New_York")]
    public void EtherBecomesTachyonsMinuteByMinute(string zone)
    {
        Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);
        After(20);
        Game.SetEther(1000);
        Game.SetTachyonProductionEther(300);
        Game.ProcessTachyonLab(null); // begins at the full minute
        After(39);
        Game.ProcessTachyonLab(null);
        Assert.Equal(1000, Game.Ether);
        After(1);
        Game.ProcessTachyonLab(null);
        Assert.Equal((700, 600), (Game.Ether, Game.Tachyon));

        Game.SetTachyonProductionOff(true);
        After(600);
        Game.ProcessTachyonLab(null);
        Game.SetTachyonProductionOff(false);
        Game.ProcessTachyonLab(null);
        Assert.Equal(700, Game.Ether);
        After(300);
        Game.ProcessTachyonLab(Bonuses.Of((MasterUpgradeType.Tachyon, 2)));
        Assert.Equal((100, 600 + 2 * 1200), (Game.Ether, Game.Tachyon));
    }

    [Fact]
    public void BatchAndStepStayInTheirRange()
    {
        foreach (var (value, ether, unit) in new[] { (-1, 0, 1), (0, 0, 1), (5000, 1000, 1000) })
        {
            Game.SetTachyonProductionEther(value);
            Game.SetTachyonProductionUnit(value);
            Assert.Equal((ether, unit), (Game.TachyonProductionEther, Game.TachyonProductionUnit));
        }
    }

    [Fact]
    public void TheTachyonLabGrowsWithRunes()
    {
        Refuses(ResultCode.NotEnoughRune, done => Game.TachyonProductionUpgrade(Save, done));
        Save.ModifyRune(100);
        Game.TachyonProductionUpgrade(Save);
        Game.TachyonProductionUpgrade(Save);
        Assert.Equal(100 - 5 - 6, Save.Rune);
        Refuses(ResultCode.ReachedLimitation, done => Game.TachyonProductionUpgrade(Save, done));
        Save.UnlockContents(ContentsType.SecretAreaExpansion);
        Assert.Equal(ResultCode.Success, Game.TachyonProductionUpgrade(Save));
    }

    [Fact]
    public void DropsAreControlledAsFarAsWasPaidFor()
    {
        Refuses(ResultCode.NotFoundDropControl, done => Game.DropControlUpgrade(Save, 3, done));
        Refuses(ResultCode.InvalidCostType, done => Game.DropControlUpgrade(Save, 2, done));
        Refuses(ResultCode.NotEnoughRuinStone, done => Game.DropControlUpgrade(Save, 1, done));
        Save.ModifyRuinStone(35);
        for (var i = 0; i < 3; i++) Game.DropControlUpgrade(Save, 1);
        Refuses(ResultCode.ReachedLimitation, done => Game.DropControlUpgrade(Save, 1, done));
        Game.ModifyDropControlValue(1, 2);
        Game.ModifyDropControlValue(1, 5);
        Assert.Equal((3, 5), (Game.DropControlValues[1], Save.RuinStone));
        Game.ModifyDropControlValue(1, -9);
        Assert.Equal(0, Game.DropControlValues[1]);
    }

    [Fact]
    public void ThePartsOfTheChaosChamberOpenOnce()
    {
        foreach (var unlock in new Func<ResultCode>[] { Game.UnlockChaosChamberMap, Game.UnlockChaosChamberRuin, Game.UnlockChaosChamberLagrange })
            Assert.Equal((ResultCode.Success, ResultCode.AlreadyHaveOrSet), (unlock(), unlock()));
    }
}
