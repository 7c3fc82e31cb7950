namespace HollowLantern;

public static partial class C
{
    /// <summary>The lines of a reward bundle, stacked; none for an unknown one.</summary>
    public static List<ElementInfo> GetRewardElements(string? rewardId) => [.. new RewardData(rewardId).Elements];
}
