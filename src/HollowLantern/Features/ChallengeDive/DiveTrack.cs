using static HollowLantern.DimensionalDiveTargetType;

namespace HollowLantern;

/// <summary>The seven tracks of the dive's records: how far the player is on each, what its levels ask for and give.</summary>
internal static class DiveTrack
{
    public const int Count = 7;

    public static int AchievedLevel(UserData.ChallengeDiveData dive, DimensionalDiveTargetType track) => track switch
    {
        Rank => dive.AchievedRank,
        Dmg => dive.DmgAchievedLevel,
        Gold => dive.GoldAchievedLevel,
        Power => dive.PowerAchievedLevel,
        Soul => dive.SoulAchievedLevel,
        SciencePoint => dive.SciencePointAchievedLevel,
        _ => dive.DStoneAchievedLevel,
    };

    public static void SetAchievedLevel(UserData.ChallengeDiveData dive, DimensionalDiveTargetType track, int level) => _ = track switch
    {
        Rank => dive.SetAchievedRank(level),
        Dmg => dive.SetDmgAchievedLevel(level),
        Gold => dive.SetGoldAchievedLevel(level),
        Power => dive.SetPowerAchievedLevel(level),
        Soul => dive.SetSoulAchievedLevel(level),
        SciencePoint => dive.SetSciencePointAchievedLevel(level),
        _ => dive.SetDStoneAchievedLevel(level),
    };

    /// <summary>What a level asks for; none where the track has ended.</summary>
    public static LargeNumber? TargetOf(int level, DimensionalDiveTargetType track)
    {
        var text = M.Data.TryGetDimensionDiveObjective(level, out var row) ? TargetTextOf(row, track) : null;
        return string.IsNullOrWhiteSpace(text) ? null : C.ParseLargeNumberWithCache(text);
    }

    public static string? TargetTextOf(MasterDimensionDiveObjective row, DimensionalDiveTargetType track) => track switch
    {
        Rank => row.RankTarget,
        Dmg => row.DmgLevelTarget,
        Gold => row.GoldLevelTarget,
        Power => row.PowerLevelTarget,
        Soul => row.SoulLevelTarget,
        SciencePoint => row.SciencePointLevelTarget,
        _ => row.DStoneLevelTarget,
    };

    public static MasterUpgradeType BonusOf(MasterDimensionDiveObjective row, DimensionalDiveTargetType track) => track switch
    {
        Rank => row.DiveRankType,
        Dmg => row.DmgLevelType,
        Gold => row.GoldLevelType,
        Power => row.PowerLevelType,
        Soul => row.SoulLevelType,
        SciencePoint => row.SciencePointLevelType,
        _ => row.DStoneLevelType,
    };

    public static int MissionOf(DimensionalDiveTargetType track)
    {
        var s = M.Data.ChallengeDiveSetting;
        return track switch
        {
            Rank => s.MissionIdRank,
            Dmg => s.MissionIdDmg,
            Gold => s.MissionIdGold,
            Power => s.MissionIdPower,
            Soul => s.MissionIdSoul,
            SciencePoint => s.MissionIdSciencePoint,
            _ => s.MissionIdDStone,
        };
    }

    /// <summary>For templates and keys of rewards. Dimension stones are one word there.</summary>
    public static string KeyOf(DimensionalDiveTargetType track) => track == DStone ? "dstone" : track.ToSnakeCase();
}
