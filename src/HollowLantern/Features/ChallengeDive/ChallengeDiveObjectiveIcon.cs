using Engine;

namespace HollowLantern;

/// <summary>Leads to the records, beside the stage of a dive that raises them.</summary>
public sealed class ChallengeDiveObjectiveIcon : GameContentsUI
{
    [Field] private SceneObject? _pivot;

    public void OnClickButton() => UIManager.Instance.OpenUI<UIChallengeDiveObjective>();

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.SetActive(_pivot, game is { GameMode: MasterGameModeType.Challenge_Dive, Setting.ChallengeDiveGame.SpecialMissionId: 0 });
    }
}
