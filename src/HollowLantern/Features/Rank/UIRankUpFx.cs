using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The old medal breaks, and a new one drops out of it.</summary>
[UIResourcePath("UI/Rank", "UIRankUp_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIRankUpFx : UINewRun
{
    private static readonly string[] _steps = ["fx", "show"];

    protected override string[] Steps => _steps;

    public void Set(int prevRank, int currentRank) => SetRanks(prevRank, currentRank);

    protected override void OnInvokeEvent(string key)
    {
        if (key == "fx" && UIManager.Instance.GetOpenedUI<UIGame>(out var battle)) battle.PlayRankUpFx();
    }

    protected override void OnFinished() => MainManager.Instance.Invoke_OnAfterRankUp();
}
