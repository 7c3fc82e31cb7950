namespace HollowLantern;

/// <summary>Shows what the player got.</summary>
[UIResourcePath("UI/Common", "UIReward"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public partial class UIReward : UIPopup
{
    public static void Open(RewardResultInfo result) => L.LogAlways(LogCategory.UI, J.Encode(result));
}
