namespace HollowLantern;

/// <summary>Shows what the player got.</summary>
public partial class UIReward
{
    public static void Open(RewardResultInfo result) => L.LogAlways(LogCategory.UI, J.Encode(result));
}
