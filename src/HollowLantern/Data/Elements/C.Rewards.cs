namespace HollowLantern;

public static partial class C
{
    /// <summary>The lines of a reward bundle, stacked; none for an unknown one.</summary>
    public static List<ElementInfo> GetRewardElements(string? rewardId)
    {
        List<ElementInfo> lines = [];
        if (string.IsNullOrEmpty(rewardId)) return lines;
        foreach (var row in M.Data.RewardList)
        {
            if (row.RewardId != rewardId || row.ItemType == MasterElementType.None) continue;
            Merge(lines, new ElementInfo
            {
                GameMode = row.ItemGameMode,
                Type = row.ItemType,
                Id = row.ItemId,
                SubId = row.ItemSubId,
                Grade = row.ItemGrade,
                Tag = row.ItemTag,
                PaidCount = row.PaidAmount,
                FreeCount = row.FreeAmount,
            });
        }
        return lines;
    }
}
