using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Forge", "UIForgeRecipe"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIForgeRecipe : UIPopup;
