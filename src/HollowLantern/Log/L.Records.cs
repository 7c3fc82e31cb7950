namespace HollowLantern;

public partial class L
{
    /// <summary>What was received, with the value before and after.</summary>
    public static void Write_Reward(ElementInfo element, long? before, LargeNumber? beforeLargeNumber, long? after, LargeNumber? afterLargeNumber) =>
        Log(LogCategory.Data, $"Reward {J.Encode(element)} Before: {before}{beforeLargeNumber}, After: {after}{afterLargeNumber}");
}
