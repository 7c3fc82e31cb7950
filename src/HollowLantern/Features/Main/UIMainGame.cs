namespace HollowLantern;

/// <summary>The screen of the battle that never ends.</summary>
[UIResourcePath("UI/Game/Main", "UIMainGame"), UIManage(UIInstanceType.Single, UICachingType.Caching)]
public sealed class UIMainGame : UIGame;
