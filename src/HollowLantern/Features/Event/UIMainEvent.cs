using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event", "UIMainEvent"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class UIMainEvent : UIPopup
{
    public MainEventData? Event { get; private set; }

    /// <param name="result">What the player was just given for coming today.</param>
    public void Set(MainEventData data, RewardResultInfo? result) => Event = data;
}
