namespace HollowLantern;

/// <summary>What granting rewards gave. Each list is missing until someone has something to put in.</summary>
public sealed class RewardResultInfo
{
    /// <summary>In the order in which they were granted.</summary>
    public List<ElementInfo>? Rewards;

    /// <summary>What each opened box gave, by the key of the box.</summary>
    public Dictionary<string, List<RewardResultInfo>>? BoxRewards;

    /// <summary>The draws of each gacha.</summary>
    public Dictionary<ElementInfo, List<GachaResultInfo>>? GachaRewards;

    /// <summary>Gachas that the player may choose from.</summary>
    public List<MasterGacha>? GachaSelections;

    public bool IsEmpty =>
        Rewards is not { Count: > 0 } && BoxRewards is not { Count: > 0 } &&
        GachaRewards is not { Count: > 0 } && GachaSelections is not { Count: > 0 };

    /// <summary>Everything in it, down to what the boxes in boxes gave.</summary>
    public IEnumerable<ElementInfo> All =>
    [
        .. Rewards ?? [],
        .. (BoxRewards?.Values ?? Enumerable.Empty<List<RewardResultInfo>>()).SelectMany(static results => results ?? []).SelectMany(static result => result?.All ?? []),
        .. (GachaRewards?.Values ?? Enumerable.Empty<List<GachaResultInfo>>()).SelectMany(static draws => draws ?? [])
            .SelectMany(static draw => (draw?.Reward?.All ?? []).Concat(draw?.BonusReward?.All ?? [])),
    ];

    /// <summary>The line that stands for the whole; an empty one when there is none.</summary>
    public ElementInfo FirstReward
    {
        get
        {
            if (Rewards is { Count: > 0 }) return Rewards[0];
            var first = BoxRewards?.Values.SelectMany(results => results ?? []).FirstOrDefault(result => result is not null) ??
                GachaRewards?.Values.SelectMany(draws => draws ?? []).FirstOrDefault(draw => draw?.Reward is not null)?.Reward;
            return first?.FirstReward ?? default;
        }
    }
}

/// <summary>One draw of a gacha.</summary>
public sealed class GachaResultInfo
{
    public RewardResultInfo? Reward;
    public RewardResultInfo? BonusReward;
}
