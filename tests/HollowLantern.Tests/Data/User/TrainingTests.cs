namespace HollowLantern.Tests.Data.User;

public class TrainingTests : Operations
{
    [Fact]
    public void TrainingsFillOneAfterTheOtherAlsoWhileNobodyPlays()
    {
        Refuses(ResultCode.NotEnoughSoul, done => Game.EnlightenSoulTrainingUpgrade(done));
        Game.SetSoul(30);
        Game.EnlightenSoulTrainingUpgrade();
        Game.EnlightenSoulTrainingUpgrade();
        Assert.Equal((0, 2), (Game.Soul, Game.EnlightenSoulLevel));
        After(100);
        Game.ProcessEnlighten(); // only starts its clock
        Assert.Equal(0, Game.EnlightenSoulProgress);
        After(2);
        Game.ProcessEnlighten();
        Assert.Equal(40, Game.EnlightenSoulProgress);
        After(-3600);
        Game.ProcessEnlighten();
        After(3600);
        Game.ProcessEnlighten();
        Assert.Equal(40, Game.EnlightenSoulProgress);

        Game.SetEther(100);
        Refuses(ResultCode.NotUnlocked, done => Game.EnlightenMindTrainingUpgrade(done));
        After(1e6);
        Game.ProcessEnlighten();
        Assert.Equal(100, Game.EnlightenSoulProgress);
        Refuses(ResultCode.ReachedLimitation, done => Game.EnlightenSoulTrainingUpgrade(done));
        Game.EnlightenMindTrainingUpgrade();
        Assert.Equal((90, 1), (Game.Ether, Game.EnlightenMindLevel));
        Refuses(ResultCode.NotUnlocked, done => Game.EnlightenTruthTrainingUpgrade(Save, done));
    }

    [Fact]
    public void ALevelCostsExStarsAndBeginsTheTrainingsAnew()
    {
        Game.SetSoul(10);
        Game.EnlightenSoulTrainingUpgrade();
        Refuses(ResultCode.EnlightenTrainingNotCompleted, done => Game.EnlightenLevelUp(Save, done));
        Game.FinishEnlightenTraining();
        Refuses(ResultCode.NotEnoughExStar, done => Game.EnlightenLevelUp(Save, done));
        Save.ModifyExStar(100);
        Game.EnlightenLevelUp(Save);
        Assert.Equal((1, 93, 0, 0, false), (Game.EnlightenLevel, Save.ExStar, Game.EnlightenSoulLevel, Game.EnlightenSoulProgress, Game.EnlightenSoulTimestamp.IsValid));
        Game.FinishEnlightenTraining();
        Assert.Equal(200, Game.EnlightenTruthProgress);
        Game.EnlightenLevelUp(Save);
        Assert.Equal((ResultCode.ReachedLimitation, ResultCode.NotFoundEnlightenLevel), (Game.CanEnlightenLevelUp(Save), Game.EnlightenLevelUp(Save)));
        Assert.Equal((ResultCode.NotFoundEnlightenLevel, 2), (Game.SetEnlightenLevel(3), Game.EnlightenLevel));
    }

    [Fact]
    public void AscensionIsPaidWithEtherClocksAndBlessings()
    {
        Game.SetEther(10);
        Save.ModifyMagicClock(false, 7);
        Save.ModifyBlessing(10);
        Game.AscensionMindTrainingUpgrade();
        Fill();
        Game.AscensionTimeTrainingUpgrade(Save);
        Game.AscensionTimeTrainingUpgrade(Save);
        Fill();
        Game.AscensionTruthTrainingUpgrade(Save);
        Fill();
        Assert.Equal((0, 0, 0), (Game.Ether, Save.MagicClock, Save.Blessing));
        Save.ModifyExStar(7);
        Assert.Equal((ResultCode.Success, 1, 0), (Game.AscensionLevelUp(Save), Game.AscensionLevel, Save.ExStar));

        void Fill()
        {
            Game.ProcessAscension();
            After(10);
            Game.ProcessAscension();
        }
    }
}
