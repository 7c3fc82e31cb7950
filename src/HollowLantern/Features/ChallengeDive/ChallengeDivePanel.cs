using Engine;

namespace HollowLantern;

/// <summary>The dimension dive on the event tab, with its seven records.</summary>
public sealed class ChallengeDivePanel : ChallengePanel
{
    [Field] private LocalizationText? _textDiveRank, _textDmgLevel, _textGoldLevel, _textPowerLevel, _textSoulLevel, _textSciencePointLevel, _textDStoneLevel;

    protected override ChallengeEntry Entry => ChallengeEntry.Dive;

    public void OnClickObjective() => UIManager.Instance.OpenUI<UIChallengeDiveObjective>();
    public void OnClickSpecialMission() => UIManager.Instance.OpenUI<UIChallengeDiveSpecialMission>();

    protected override void Refresh()
    {
        base.Refresh();
        var dive = UserData.Data.ChallengeDive;
        E.SetText(_textDiveRank, $"{dive.AchievedRank}");
        E.SetText(_textDmgLevel, $"{dive.DmgAchievedLevel}");
        E.SetText(_textGoldLevel, $"{dive.GoldAchievedLevel}");
        E.SetText(_textPowerLevel, $"{dive.PowerAchievedLevel}");
        E.SetText(_textSoulLevel, $"{dive.SoulAchievedLevel}");
        E.SetText(_textSciencePointLevel, $"{dive.SciencePointAchievedLevel}");
        E.SetText(_textDStoneLevel, $"{dive.DStoneAchievedLevel}");
    }
}
