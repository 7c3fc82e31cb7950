using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A draw: the lantern opens, and its first prize stands alone in the light. Each ceremony has a template of its own.</summary>
public sealed class GachaRewardPanel : TimelineRewardPanel
{
    [Field(IsRequired = true)] private ElementView _view = null!;

    public IEnumerator Show(ElementInfo gachaInfo, RewardResultInfo? rewardResultInfo)
    {
        IsNext = IsSkip = false;
        if (rewardResultInfo?.Rewards is not { Count: > 0 } rewards) yield break;
        E.SetInfo(_view, rewards[0]);
        yield return Play();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Director.Exists()) Director.Clock = TimelineClock.Unscaled;
        if (MessagePanel.Exists()) MessagePanel.HideImmediately();
    }
}
