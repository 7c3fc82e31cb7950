using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class RagnarokTests : Operations
{
    private static UpgradeStatus Stats(double speed, double capacity = 1000) =>
        Bonuses.Of((MasterUpgradeType.RuneIncinerationSpeed, speed), (MasterUpgradeType.RuneIncinerationCapacity, capacity), (MasterUpgradeType.Ash, 3));

    private long Loaded => Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.RuneIncineration)).Value;

    public RagnarokTests() => Save.Mission.UnlockAndReset("counts", Timestamp.Max);

    [Fact]
    public void TheFurnaceTakesWhatFitsAndGivesBackWhatNoLongerDoes()
    {
        Save.ModifyRune(400);
        Refuses(ResultCode.NotEnoughRune, done => Game.AddRuneIncineration(Save, 50, Stats(1), out _, done));
        Save.ModifyRune(1000);
        Game.AddRuneIncineration(Save, 90, Stats(1), out var added);
        Assert.Equal((900, 500), (added, Save.Rune));
        Game.AddRuneIncineration(Save, 50, Stats(1), out added);
        Assert.Equal((100, 400, 1000), (added, Save.Rune, Game.RuneIncineration));
        Assert.Equal(ResultCode.Success, Game.AddRuneIncineration(Save, 50, Stats(1), out added));
        Assert.Equal((0, 1000), (added, Loaded));
        Game.AddRuneIncineration(Save, 10, Stats(1, 300), out added);
        Assert.Equal((-700, 1100, 300, 1000), (added, Save.Rune, Game.RuneIncineration, Loaded));
    }

    [Fact]
    public void RunesBurnOneByOneAndAnEmptyFurnaceSavesNoTime()
    {
        Save.ModifyRune(1000);
        After(1e6);
        Game.ProcessRagnarok(Stats(0.4), false);
        Load(6);
        After(2);
        Game.ProcessRagnarok(Stats(0.4), false);
        Assert.Equal(0, Game.Ash);
        After(1);
        Game.ProcessRagnarok(Stats(0.4), false);
        Assert.Equal((6, 5), (Game.Ash, Game.RuneIncineration));
        After(2); // half a second was left
        Game.ProcessRagnarok(Stats(0.4), false);
        Assert.Equal(4, Game.RuneIncineration);
        After(100);
        Game.ProcessRagnarok(Stats(2), false);
        Assert.Equal((36, 0, 1), (Game.Ash, Game.RuneIncineration, Game.DoomRank));
        After(100);
        Game.ProcessRagnarok(Stats(2), false);
        Load(13);
        Game.ProcessRagnarok(Stats(2), false);
        Assert.Equal(13, Game.RuneIncineration);
        Save.OnDoomRankChanged += _ => Told.Add("rank");
        After(100);
        Game.ProcessRagnarok(Stats(2), false);
        Assert.Equal((3, 19), (Game.DoomRank, Game.TotalIncineratedRune)); // 10 runes for each of the first two ranks, 20 for the third
        Assert.Single(Told, "rank");

        void Load(int runes) => Game.AddRuneIncineration(Save, 100, Stats(1, runes), out _);
    }

    [Fact]
    public void AshBuysLevels()
    {
        Refuses(ResultCode.NotFoundAshUpgrade, done => Game.AshUpgrade(9, null, 1, done));
        Refuses(ResultCode.NotEnoughAsh, done => Game.AshUpgrade(1, null, 1, done));
        Game.SetAsh(100);
        Game.AshUpgrade(1, null, 9);
        Assert.Equal((3, 70), (Game.GetAshUpgradeData(1).Level, Game.Ash));
        Refuses(ResultCode.ReachedLimitation, done => Game.AshUpgrade(1, null, 1, done));
    }
}
