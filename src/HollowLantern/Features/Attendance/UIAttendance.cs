using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Attendance", "UIAttendance"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIAttendance : UIPopup;
