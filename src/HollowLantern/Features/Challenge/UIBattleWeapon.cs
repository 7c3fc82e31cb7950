using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event/Challenge", "UIBattleWeapon"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIBattleWeapon : UIPopup;
