using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The run burns down to a few souls, which rise to their counter.</summary>
[UIResourcePath("UI/Prestige", "UIPrestige_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIPrestigeFx : UINewRun
{
    private static readonly string[] _steps = ["reward", "show"];

    /// <summary>Where the souls rise from.</summary>
    [Field] private Transform _rewardPosition = null!;

    private ElementId _element;
    private LargeNumber _soul;

    protected override string[] Steps => _steps;

    /// <param name="element">The soul of the mode whose run is given up; it is in the air already.</param>
    public void Set(ElementId element, LargeNumber soul, int prevRank, int currentRank)
    {
        (_element, _soul) = (element, soul);
        SetRanks(prevRank, currentRank);
    }

    protected override void OnInvokeEvent(string key)
    {
        if (key == "reward") UIManager.Instance.PlayCurrencyAnimation(_element, _soul, new(_rewardPosition), isAnimatingValueAdded: true);
    }
}
