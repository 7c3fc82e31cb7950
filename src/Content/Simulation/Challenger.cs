using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>
/// What wall and dives leave for good with a player who comes by every day. The runs themselves are too long to be played in each
/// life; `simulate games` has them, and tells whether this is still about right.
/// </summary>
internal sealed class Challenger(MainGame game)
{
    /// <summary>The techs of the player who dives for the first time, and the levels that this dive brings.</summary>
    private const int FirstTechs = 69, FirstLevels = 20;

    private static UserData Account => UserData.Data;

    public void Visit()
    {
        if (Account.IsUnlockedContents(ContentsType.Event)) Account.ChallengeWall.SetDistance(Math.Max(Account.ChallengeWall.Distance, LinesBefore(game.GameData.MaxClearedField)));
        if (Account.IsUnlockedContents(ContentsType.ChallengeDive)) Dive();
    }

    /// <summary>The wall has the fields' bricks, one after the other, and he breaks those that he clears boards of.</summary>
    private static int LinesBefore(int field)
    {
        var setting = M.Data.ChellengeWallSetting;
        return Enumerable.Range(0, Math.Max(0, field - 1)).Sum(level => level < setting.LinePerLevelEarlyLength ? setting.LinePerLevelEarly(level) : setting.LinePerLevel);
    }

    private void Dive()
    {
        var (levels, techs) = (M.Data.DimensionDiveObjectiveList.Count, M.Data.DimensionTechList.Count);
        var level = FirstLevels + (levels - FirstLevels) * Math.Max(0, game.GameData.DimensionTechUpgrades.Count - FirstTechs) / (techs - FirstTechs);
        var dive = Account.ChallengeDive;
        dive.SetAchievedRank(level);
        dive.SetDmgAchievedLevel(level);
        dive.SetGoldAchievedLevel(level);
        dive.SetPowerAchievedLevel(level);
        dive.SetSoulAchievedLevel(level);
        dive.SetSciencePointAchievedLevel(level);
        dive.SetDStoneAchievedLevel(level);
    }
}
