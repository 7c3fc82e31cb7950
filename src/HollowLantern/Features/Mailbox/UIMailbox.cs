using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common/Mailbox", "UIMailbox"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIMailbox : UIPopup;
