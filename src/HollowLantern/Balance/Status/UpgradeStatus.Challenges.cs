using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// What the records of challenges bring to the other modes.
public sealed partial class UpgradeStatus
{
    private void AddChallengeWall()
    {
        var distance = UserData.Data.ChallengeWall.Distance;
        if (distance < 1) return;
        Expression.ChallengeWallBonus(distance, out var bonus);
        AddBonus(MasterUpgradeType.AllWeaponDmg, Multiply, bonus, Challenge, 0, $"{Name("gm_" + MasterGameModeType.Challenge_Wall.ToSnakeCase())}");
    }

    private void AddChallengeDive()
    {
        var dive = UserData.Data.ChallengeDive;
        AddDiveTrack(dive.AchievedRank, 10000, null, static row => (row.DiveRankType, row.DiveRankValueType, row.DiveRankValue));
        AddDiveTrack(dive.DmgAchievedLevel, 11000, "damage", static row => (row.DmgLevelType, row.DmgLevelValueType, row.DmgLevelValue));
        AddDiveTrack(dive.GoldAchievedLevel, 12000, "gold", static row => (row.GoldLevelType, row.GoldLevelValueType, row.GoldLevelValue));
        AddDiveTrack(dive.PowerAchievedLevel, 13000, "power", static row => (row.PowerLevelType, row.PowerLevelValueType, row.PowerLevelValue));
        AddDiveTrack(dive.SoulAchievedLevel, 14000, "soul", static row => (row.SoulLevelType, row.SoulLevelValueType, row.SoulLevelValue));
        AddDiveTrack(dive.SciencePointAchievedLevel, 15000, "science_point", static row => (row.SciencePointLevelType, row.SciencePointLevelValueType, row.SciencePointLevelValue));
        AddDiveTrack(dive.DStoneAchievedLevel, 16000, "d_stone", static row => (row.DStoneLevelType, row.DStoneLevelValueType, row.DStoneLevelValue));
        AddDiveMissions(dive);
    }

    /// <summary>Every objective reached on a track. The one of ranks has no name of its own.</summary>
    private void AddDiveTrack(
        int achieved, int index, string? track, Func<MasterDimensionDiveObjective, (MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value)> bonusOf)
    {
        foreach (var row in M.Data.DimensionDiveObjectiveList)
        {
            var level = row.Level;
            if (level < 1 || level > achieved) continue;
            var bonus = bonusOf(row);
            if (bonus.Type == MasterUpgradeType.None) continue; // The first level is where everyone begins.
            AddBonus(bonus.Type, bonus.ValueType, bonus.Value, Challenge, index + level, $"{Text("name_gm_challenge_dive")}: {ObjectiveName(track, level)}");
        }
    }

    private static string ObjectiveName(string? track, int level) =>
        track is null ? Localization.SafeFormat("rank_n", level) : $"{Text(track)} {Localization.SafeFormat("level_n", level)}";

    private void AddDiveMissions(UserData.ChallengeDiveData dive)
    {
        foreach (var (id, state) in All(dive.SpecialMissions))
        {
            if (state == 0 || !M.Data.TryGetDimensionDiveSpecialMission(id, out var row)) continue;
            for (var i = 0; i < row.BonusTypesLength; i++)
            {
                if (row.BonusTypes(i) is var type and not MasterUpgradeType.None)
                {
                    AddBonus(type, row.SafeGetBonusValueTypes(i), row.SafeGetBonusValues(i), Challenge, id + 19000, $"{Text("name_gm_challenge_dive")}: {Text("name_dive_special_" + id)}");
                }
            }
        }
    }
}
