using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The stages of the temple of chaos.</summary>
[UIResourcePath("UI/Event/Challenge", "UIChallengeChaosStage"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosStage : UIChallengeStage
{
    [Field] private ChallengeChaosStagePanel _panel = null!;

    private protected override ChallengeStageListPanel Panel => _panel;
}

public sealed class ChallengeChaosStagePanel : ChallengeStageListPanel
{
    private protected override ChallengeStageTable Table => ChallengeStageTable.Chaos;
}

public sealed class ChallengeChaosStageView : ChallengeStageView
{
    private protected override ChallengeStageTable Table => ChallengeStageTable.Chaos;
}
