using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The toy theatre folds up like a book, and opens again under the sky of another dimension.</summary>
[UIResourcePath("UI/Dimension/DimensionGate", "UIDimensionWarp_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIDimensionWarpFx : UINewRun
{
    private static readonly string[] _steps = ["show"];

    [Field] private LocalizationText? _textDimensionPrev, _textDimensionCurrent;
    [Field] private DimensionSky[] _skiesPrev = [], _skiesCurrent = [];

    protected override string[] Steps => _steps;

    public void Set(int prevRank, int currentRank, int prevDimensionRank, int currentDimensionRank)
    {
        SetRanks(prevRank, currentRank);
        E.SetText(_textDimensionPrev, $"{prevDimensionRank}");
        E.SetText(_textDimensionCurrent, $"{currentDimensionRank}");
        foreach (var sky in _skiesCurrent) sky.Show(currentDimensionRank);
        foreach (var sky in _skiesPrev) sky.Show(prevDimensionRank, otherThan: currentDimensionRank);
    }

    protected override void OnInvokeEvent(string key) { }
}
