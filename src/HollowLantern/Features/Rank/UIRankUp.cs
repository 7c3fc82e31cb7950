namespace HollowLantern;

/// <summary>Leads to the next rank.</summary>
[UIResourcePath("UI/Rank", "UIRankUp"), UIManage(UIInstanceType.Single, UICachingType.Caching)]
public class UIRankUp : UIPopup;
