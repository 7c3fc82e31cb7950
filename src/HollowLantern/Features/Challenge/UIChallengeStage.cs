namespace HollowLantern;

/// <summary>The list of a challenge's stages. It closes with the choice.</summary>
public abstract class UIChallengeStage : UIPopup
{
    public event Action<ChallengeStageView>? OnSelectStage;

    private protected abstract ChallengeStageListPanel Panel { get; }

    protected override void OnLoad()
    {
        base.OnLoad();
        Panel.OnSelectStage += view =>
        {
            OnSelectStage.SafeInvoke(view);
            Close();
        };
    }
}
