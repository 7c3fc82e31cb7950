namespace HollowLantern;

/// <summary>Shows what the player got.</summary>
[UIResourcePath("UI/Common", "UIReward"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public partial class UIReward : UIPopup
{
    public static StateHandle Open(RewardResultInfo? result, bool isAnimatingValueAdded = false, Action<UIReward>? onOpen = null)
    {
        var handle = new StateHandle();
        handle.Set(null);
        return handle;
    }
}
