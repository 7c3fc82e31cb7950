using HollowLantern.Tests.Balance;
using static MasterData.MasterStandardGradeType;

namespace HollowLantern.Tests.Data.User;

public class MeditationTests : Operations
{
    private const int Hour = 3600;

    public MeditationTests()
    {
        Save.Mission.UnlockAndReset("counts", Timestamp.Max);
        Save.ModifyRune(10);
        Game.MeditationUpgrade(Save, 1, null);
    }

    private long Runs => Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.CompleteMeditation)).Value;

    [Fact]
    public void SkillsAreLearnedWithRunesAsFarAsABonusAllows()
    {
        var three = Bonuses.Of((MasterUpgradeType.MeditationSkillLevel, 3));
        Refuses(ResultCode.InstanceError, done => Game.MeditationUpgrade(null, 1, three, done));
        Refuses(ResultCode.NotFoundMeditation, done => Game.MeditationUpgrade(Save, 9, three, done));
        Refuses(ResultCode.NotUnlocked, done => Game.MeditationUpgrade(Save, 3, three, done));
        Refuses(ResultCode.ReachedLimitation, done => Game.MeditationUpgrade(Save, 1, null, done));
        Refuses(ResultCode.NotEnoughRune, done => Game.MeditationUpgrade(Save, 1, three, done));
        Save.ModifyRune(25 + 30 + 10);
        for (var i = 0; i < 3; i++) Game.MeditationUpgrade(Save, 1, three);
        Assert.Equal((3, 10), (Game.GetMeditationUpgradeData(1).Level, Save.Rune));
    }

    [Fact]
    public void ARunIsPaidOnceAndPaysWhenItsTimeIsOver()
    {
        Assert.Equal(ResultCode.NotEnoughEther, Game.ActiveMeditation());
        Game.SetEther(25);
        Game.ModifyMeditationCost(9);
        Assert.Equal((ResultCode.Success, ResultCode.AlreadyHaveOrSet), (Game.ActiveMeditation(), Game.ActiveMeditation()));
        Game.ModifyMeditationCost(1000);
        Assert.Equal((15, 10, 200), (Game.Ether, Game.MeditationCost, Game.MeditationCostNext));
        After(Hour - 1);
        Game.ProcessMeditation(null);
        Assert.Empty(Game.MeditationHistory);
        After(1);
        var end = Timestamp.Now;
        After(5 * Hour);
        for (var i = 0; i < 2; i++) Game.ProcessMeditation(null);
        var entry = Assert.Single(Game.MeditationHistory);
        Assert.Equal((end, 1, entry.Value), (entry.Timestamp, entry.Id, Game.MeditationBonuses[101]));
        Assert.Equal((false, 15, 1, 0), (Game.MeditationTimestamp.IsValid, Game.Ether, Runs, Game.TruthCrystal));
    }

    [Fact]
    public void AnAbsenceIsPlayedRunByRunAsLongAsTheEtherLasts()
    {
        var (start, completed) = (Timestamp.Now, 0);
        Save.OnMeditationComplete += _ => completed++;
        Game.SetEther(6);
        Game.SetMeditationAuto(true);
        Game.ProcessMeditation(null);
        After(5.5 * Hour);
        Game.ProcessMeditation(null);
        Assert.Equal([1, 2, 3, 4, 5], Game.MeditationHistory.Select(entry => (entry.Timestamp - start).TotalHours));
        Assert.Equal((5.0, 0, 5, 1), ((Game.MeditationTimestamp - start).TotalHours, Game.Ether, Runs, completed));
        After(9 * Hour);
        for (var i = 0; i < 2; i++) Game.ProcessMeditation(null);
        Assert.Equal((6, false), (Runs, Game.MeditationTimestamp.IsValid));
        Game.SetEther(1);
        Game.ProcessMeditation(null);
        Assert.Equal(Timestamp.Now, Game.MeditationTimestamp);
    }

    [Fact]
    public void ARunWithoutAnyLuckIsToldToo()
    {
        UserData.Data = new();
        Save.ModifyRune(10);
        Game.MeditationUpgrade(Save, 2, null);
        Game.SetEther(1);
        Game.ActiveMeditation();
        After(Hour);
        Game.ProcessMeditation(null);
        Assert.Equal([new() { Timestamp = Timestamp.Now }], Game.MeditationHistory);
    }

    [Theory]
    [InlineData(0, "Common Rare Epic Legendary")]
    [InlineData(50, "Rare Epic Legendary Mystic")]
    public void GradesPayTheirValueAndTheEnlightenedFindCrystals(int mystic, string grades)
    {
        Game.SetEnlightenLevel(1);
        Game.SetEther(100);
        Game.SetMeditationAuto(true);
        var status = Bonuses.Of((MasterUpgradeType.MeditationMysticGrade, mystic), (MasterUpgradeType.MeditationTime, 0.5));
        Game.ProcessMeditation(status);
        After(60 * Hour);
        Game.ProcessMeditation(status);
        var history = Game.MeditationHistory;
        Assert.Equal(100, history.Count);
        Assert.Equal(grades, string.Join(' ', history.Select(entry => (MasterStandardGradeType)entry.Grade).Distinct().Order()));
        Assert.All(history, entry => Assert.Equal((MasterStandardGradeType)entry.Grade switch { Common => 1, Rare => 2, Epic => 3, Legendary => 4, _ => 6 }, entry.Value));
        Assert.Equal(history.Sum(entry => entry.Value), Game.MeditationBonuses[101]);
        Assert.Equal(history.Sum(entry => (MasterStandardGradeType)entry.Grade switch { Epic => 1, Legendary => 10, Mystic => 100, _ => 0 }), Game.TruthCrystal);
    }

    [Fact]
    public void AYearOfShortRunsTakesNoHalfSecond()
    {
        Game.SetEther(1_000_000);
        Game.SetMeditationAuto(true);
        var status = Bonuses.Of((MasterUpgradeType.MeditationTime, 0.5));
        Game.ProcessMeditation(status);
        var years = 0;
        Speed.IsWithin(500, () =>
        {
            After(365 * 24 * Hour);
            Game.ProcessMeditation(status);
            years++;
        });
        Assert.Equal((years * 17520, 100), (Runs, Game.MeditationHistory.Count));
    }
}
