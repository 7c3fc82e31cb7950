using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Celebrates a new tier of ranks, and shows its gift. Each tier has a template of its own, named like the reward.</summary>
[UIResourcePath("UI/Reward", "UIRankTierReward"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIRankTierReward : UIPopup
{
    [Field] private ElementPanel? _elementPanel;

    public void Set(string rewardId)
    {
        if (_elementPanel.Exists() && MonetizationManager.TryGetRewardData(rewardId, out var reward)) _elementPanel.SetElements(reward.Elements);
    }
}
