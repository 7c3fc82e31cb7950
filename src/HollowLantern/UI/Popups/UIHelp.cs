using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIHelp : UIPopup;
