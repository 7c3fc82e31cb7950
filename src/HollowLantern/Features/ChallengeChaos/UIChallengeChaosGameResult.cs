using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeChaos", "UIChallengeChaosGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosGameResult : UIDuelGameResult
{
    protected override long AutoPlayState => UserState.UI_Challenge_Chaos_AutoPlay;
    protected override ChallengeEntry Entry => ChallengeEntry.Chaos;

    public void Set(int stage, DuelGame.ResultType result, List<ExtendedGradeItemId> artifacts, List<ElementInfo> extraItems)
    {
        List<ElementInfo> loot = [];
        foreach (var id in artifacts) C.Merge(loot, ChallengeChaosGame.InfoOf(id));
        loot.AddRange(extraItems);
        Show(stage, result, loot);
    }
}
