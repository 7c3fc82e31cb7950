using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A box that is opened. Each kind has a template of its own, which carries its time mode.</summary>
public sealed class BoxRewardPanel : TimelineRewardPanel
{
    [Field(IsRequired = true)] private RectTransform _boxRoot = null!;

    /// <summary>What the timeline shakes and opens.</summary>
    public RectTransform BoxRoot => _boxRoot;

    /// <param name="boxId">Chose the template.</param>
    public IEnumerator Show(string boxId, RewardResultInfo? rewardResultInfo)
    {
        IsNext = IsSkip = false;
        if (rewardResultInfo is not null) yield return Play();
    }
}
