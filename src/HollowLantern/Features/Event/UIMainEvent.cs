using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event", "UIMainEvent"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class UIMainEvent : UIPopup;
