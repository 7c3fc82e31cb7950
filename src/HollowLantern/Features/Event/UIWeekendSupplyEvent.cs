using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event", "UIWeekendSupplyEvent"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class UIWeekendSupplyEvent : UIPopup;
