using HollowLantern.Tests.Balance;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Data.User;

public class OracleTests : Operations
{
    private const double Year = 365 * 86400;

    private static UpgradeStatus Stats(double chance = 0) => Bonuses.Of(
        (BlessingEnergy, 2), (BlessingAccelLevel, 1), (MiracleCrystalConversionCapacity, 100), (MiracleCrystalConversionTime, 60), (MiracleChance, chance),
        (MiracleValue, 5), (MiracleCrystal, 2), (RevelationLight, 3), (DestinyEnergy, 1));

    public OracleTests() => Save.Mission.UnlockAndReset("counts", Timestamp.Max);

    private void Process(double seconds, UpgradeStatus status, bool isExpansion = false)
    {
        Game.ProcessOracle(status, isExpansion);
        After(seconds);
        Game.ProcessOracle(status, isExpansion);
    }

    [Fact]
    public void BlessingMakesEnergyUntilItsTimeIsOver()
    {
        Refuses(ResultCode.NotEnoughBlessingAccelTime, done => Game.ChangeBlessingAccelLevel(Stats(), 1, done));
        Refuses(ResultCode.InvalidArgument, done => Game.UseMagicClockToBlessing(Save, -1, false, done));
        Refuses(ResultCode.NotEnoughMagicClock, done => Game.UseMagicClockToBlessing(Save, 1, false, done));
        Save.ModifyMagicClock(false, 10);
        Save.OnBlessingTimeLevelChanged += _ => Told.Add("level"); // The battle's bonuses wait for it.
        Game.UseMagicClockToBlessing(Save, 10, false);
        Assert.Single(Told, "level");
        Told.Clear();
        Assert.Equal((10 * Year, 1, 10), (Game.BlessingTimeSeconds, Game.BlessingTimeLevel, Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.OracleBlessingCharge)).Value));
        Game.ChangeBlessingAccelLevel(Stats(), 5);
        Assert.Equal(1, Game.BlessingAccelLevel);

        Process((10 * Year - 100) / 3, Stats());
        Assert.Equal(100, Game.BlessingTimeSeconds, 1e-2);
        Assert.Single(Told, "level");
        var energy = Game.BlessingEnergy;
        Process(50, Stats());
        Assert.Equal(0, Game.BlessingTimeSeconds);
        Assert.Equal(2 * (50 - 100 / 3.0 + 100), (Game.BlessingEnergy - energy).ToDouble(), 0.01);
        energy = Game.BlessingEnergy;
        Process(50, Stats());
        Assert.Equal(energy, Game.BlessingEnergy);
    }

    [Theory]
    [InlineData(0, 300, 0)]
    [InlineData(100, 1500, 3)]
    public void TheConverterWorksOffAnAbsenceInWholePeriods(double chance, int crystals, int miracles)
    {
        Game.SetBlessingEnergy(1000);
        Game.SetMiracleCrystalCreation(true);
        var start = Timestamp.Now;
        Save.OnMiracleCrystalConversionCompleted += (_, isMiracle) => Told.Add($"miracle {isMiracle}");
        Process(200, Stats(chance));
        // A batch was loaded, two came from the energy, and the next one is loaded.
        Assert.Equal((600, 100, crystals), (Game.BlessingEnergy, Game.MiracleCrystalConversion, Game.MiracleCrystal));
        Assert.Equal((180.0, miracles), ((Game.MiracleCrystalConversionTimestamp - start).TotalSeconds, Game.TotalMiracleCount));
        Assert.Contains($"miracle {miracles > 0}", Told);
        After(1e6); // more periods than energy
        Game.ProcessOracle(Stats(), false);
        Assert.Equal((0, 0, crystals + 700), (Game.BlessingEnergy, Game.MiracleCrystalConversion, Game.MiracleCrystal));
        After(1e6);
        Game.ProcessOracle(Stats(), false);
        Game.SetBlessingEnergy(100);
        Game.ProcessOracle(Stats(), false);
        Assert.Equal((100, crystals + 700), (Game.MiracleCrystalConversion, Game.MiracleCrystal));
    }

    [Fact]
    public void RevelationsAreBoughtWithTheirOwnCurrencyAndShine()
    {
        Refuses(ResultCode.NotFoundRevelationUpgrade, done => Game.RevelationUpgrade(9, done));
        Refuses(ResultCode.NotEnoughRevelationLight, done => Game.RevelationUpgrade(1, done));
        Refuses(ResultCode.NotEnoughMiracleCrystal, done => Game.RevelationUpgrade(2, done));
        Game.SetRevelationLight(100);
        Game.SetMiracleCrystal(10);
        foreach (var id in new[] { 1, 1, 2, 3 }) Assert.Equal(ResultCode.Success, Game.RevelationUpgrade(id));
        Refuses(ResultCode.ReachedLimitation, done => Game.RevelationUpgrade(1, done));
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.RevelationUpgrade(3, done));
        Assert.Equal((70, 0, 4), (Game.RevelationLight, Game.MiracleCrystal, Game.RevelationUpgradeTotalLevel));
        Process(2.5, Stats());
        After(0.5);
        Game.ProcessOracle(Stats(), false);
        Assert.Equal(70 + 4 * 3 * 3, Game.RevelationLight);
        Game.LevelUpAllRevelationUpgrades();
        Assert.Equal((7, 4 + 3), (Game.RevelationUpgradeTotalLevel, Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.OracleRevelationUpgrade)).Value));
    }

    [Fact]
    public void DestinyClimbsWithWhatIsHeldAlsoWhenTheBlessingEndsMeanwhile()
    {
        Game.SetMiracleCrystal(2);
        Game.SetRevelationLight(5);
        Process(100, Stats());
        Assert.Equal((0, 1), (Game.DestinyEnergy, Game.DestinyRank));
        Process(100, Stats(), true);
        Assert.Equal((1000, true), (Game.DestinyEnergy, Game.DestinyRank > 1));
        Save.ModifyMagicClock(false, 1);
        Game.UseMagicClockToBlessing(Save, 1, false);
        Process(3 * Year, Stats(), true);
        Assert.Equal(0, Game.BlessingTimeSeconds);
        Assert.Equal(1000 + 30 * Year, Game.DestinyEnergy.ToDouble(), 1);
    }

    [Fact]
    public void DestinyIsBoughtWithBlessingsAgainAndAgain()
    {
        Refuses(ResultCode.NotFoundDestinyUpgrade, done => Game.DestinyUpgrade(Save, 9, done));
        Refuses(ResultCode.NotEnoughBlessing, done => Game.DestinyUpgrade(Save, 1, done));
        Save.ModifyBlessing(20);
        Game.DestinyUpgrade(Save, 1);
        Game.SetDestinyEnergyTotalAllTime(200);
        Game.ProcessOracle(Stats(), true);
        Game.DestinyUpgrade(Save, 1);
        Assert.Equal((3, 0, 1 + 9), (Game.DestinyRank, Save.Blessing, Game.DestinyUpgrades[1]));
    }
}
