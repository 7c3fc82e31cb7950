using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The stages of the Lagrange point.</summary>
[UIResourcePath("UI/Event/Challenge", "UIChallengeLagrangeStage"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeStage : UIChallengeStage
{
    [Field] private ChallengeLagrangeStagePanel _panel = null!;

    private protected override ChallengeStageListPanel Panel => _panel;
}

public sealed class ChallengeLagrangeStagePanel : ChallengeStageListPanel
{
    private protected override ChallengeStageTable Table => ChallengeStageTable.Lagrange;
}

public sealed class ChallengeLagrangeStageView : ChallengeStageView
{
    private protected override ChallengeStageTable Table => ChallengeStageTable.Lagrange;
}
