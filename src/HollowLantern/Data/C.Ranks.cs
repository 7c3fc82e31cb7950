using Engine;

namespace HollowLantern;

/// <summary>Ranks, licences and what else goes up in steps.</summary>
public static partial class C
{
    /// <summary>All levels of a tier's research.</summary>
    public static int GetTierTotalResearchCount(int tier) => M.TierResearches[tier].Sum(static row => row.IsTierBasic ? 0 : row.MaxLevel);

    /// <summary>All levels of the research of the tiers below.</summary>
    public static int GetTierTotalPrevResearchCount(int tier) => Enumerable.Range(0, Math.Max(tier, 0)).Sum(GetTierTotalResearchCount);

    /// <summary>0 up to and at the first border, and one more past each.</summary>
    public static int GetWeaponSpecialGrade(int enhanceLevel)
    {
        var setting = M.Data.WeaponSetting;
        var grade = 0;
        while (grade < setting.SpecialGradeEnhancesLength && setting.SpecialGradeEnhances(grade) < enhanceLevel) grade++;
        return grade;
    }

    /// <summary>The gold that a licence level asks for.</summary>
    public static LargeNumber GetLicenceScore(int level) => ParseLargeNumberWithCache(M.Data.GetLicence(level).Gold);

    /// <summary>How many licence levels that much gold reaches.</summary>
    public static int GetLicenceLevel(LargeNumber score)
    {
        var level = 0;
        foreach (var row in M.Data.LicenceList)
        {
            if (ParseLargeNumberWithCache(row.Gold) > score) break;
            level++;
        }
        return level;
    }

    public static int GetRankTier(int rank) => M.Data.TryGetRank(rank, out var row) ? row.Tier : 1;

    /// <summary>"Rank 7", or with the tier's name "Silver 2". Ranks of the first tier may go by their plain number.</summary>
    public static string GetRankNumberName(int rank, bool skipCommonRankName = false) =>
        TryGetRankLabel(rank, skipCommonRankName, out var key, out var number) ? Localization.SafeFormat(key, number) : "";

    /// <summary>Writes it on a screen, where it follows the language. A rank that doesn't exist leaves the text alone.</summary>
    public static void SetRankNumberName(LocalizationText? text, int rank, bool skipCommonRankName = false)
    {
        if (TryGetRankLabel(rank, skipCommonRankName, out var key, out var number) && text.Exists()) text.SetTextKey(key, number);
    }

    /// <summary>The rank at which a content opens, 0 for what no tutorial opens.</summary>
    public static int GetContentsRank(ContentsType contents)
    {
        foreach (var row in M.Data.TutorialList)
            for (var i = 0; i < row.UnlockContentsLength; i++)
                if (GetContentsType(row.UnlockContents(i)) == contents) return row.ConditionRank;
        return 0;
    }

    /// <summary>"7" in the first tier, "Silver 2" in the others.</summary>
    public static string GetRankNumberNameWithoutPostfix(int rank) =>
        M.Data.TryGetRank(rank, out var row) && row.Tier == 1 ? $"{rank}" : GetRankNumberName(rank);

    /// <summary>The label's text key and the number in it; false without such a rank.</summary>
    private static bool TryGetRankLabel(int rank, bool skipCommonRankName, out string key, out int number)
    {
        var isRank = M.Data.TryGetRank(rank, out var row);
        (key, number) = row.Tier == 1 && skipCommonRankName ? ("rank_n", rank) : ($"rank_tier_{row.Tier}_n", row.TierRank);
        return isRank;
    }
}
