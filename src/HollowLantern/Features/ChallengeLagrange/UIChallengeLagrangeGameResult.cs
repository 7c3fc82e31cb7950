using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLagrange", "UIChallengeLagrangeGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeGameResult : UIDuelGameResult
{
    protected override long AutoPlayState => UserState.UI_Challenge_Lagrange_AutoPlay;
    protected override ChallengeEntry Entry => ChallengeEntry.Lagrange;

    public void Set(int stage, DuelGame.ResultType result, List<ElementInfo> rewards) => Show(stage, result, rewards);
}
