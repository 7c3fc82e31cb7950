using Engine;

namespace HollowLantern;

/// <summary>The licence challenge on the event tab.</summary>
public sealed class ChallengeLicencePanel : ChallengePanel
{
    [Field] private LocalizationText? _textLicenceLevel, _textHighScore;

    protected override ChallengeEntry Entry => ChallengeEntry.Licence;

    public void OnClickReward() => UIManager.Instance.OpenUI<UIChallengeLicenceReward>();

    protected override void Refresh()
    {
        base.Refresh();
        var licence = UserData.Data.ChallengeLicence;
        E.SetText(_textLicenceLevel, $"{licence.Level}");
        E.SetLocalizeFunction(_textHighScore, () => licence.HighScore.Display());
    }
}
