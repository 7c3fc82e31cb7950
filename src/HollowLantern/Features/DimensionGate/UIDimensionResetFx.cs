using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The lights of all techs go out, and a new run begins.</summary>
[UIResourcePath("UI/Dimension/DimensionGate", "UIDimensionReset_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIDimensionResetFx : UINewRun
{
    private static readonly string[] _steps = ["show"];

    protected override string[] Steps => _steps;

    public void Set(int prevRank, int currentRank) => SetRanks(prevRank, currentRank);

    protected override void OnInvokeEvent(string key) { }
}
