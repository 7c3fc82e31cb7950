using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>What a dive has reached beside what was reached before, or how a trial ended.</summary>
[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveGameResult : UIPopup
{
    public readonly record struct ScoreInfo(int Rank, int DmgLevel, int GoldLevel, int PowerLevel, int SoulLevel, int SciencePointLevel, int DStoneLevel)
    {
        public static ScoreInfo Of(UserData.ChallengeDiveData dive) => new(
            dive.AchievedRank, dive.DmgAchievedLevel, dive.GoldAchievedLevel, dive.PowerAchievedLevel, dive.SoulAchievedLevel, dive.SciencePointAchievedLevel,
            dive.DStoneAchievedLevel);
    }

    /// <summary>A record, with both its levels if it has risen.</summary>
    public sealed class ScoreComponent
    {
        public LocalizationText? Text;

        /// <summary>On if it has risen.</summary>
        public ToggleComponent? Risen;

        public void Set(int before, int after)
        {
            E.SetText(Text, before < after ? $"{before} → {after}" : $"{before}");
            E.SetToggle(Risen, before < after);
        }
    }

    [Field] private ToggleComponent? _toggleSpecialMission, _toggleSpecialMissionCleared;
    [Field] private ScoreComponent? _rank, _dmgLevel, _goldLevel, _powerLevel, _soulLevel, _sciencePointLevel, _dStoneLevel;
    [Field] private LocalizationText? _textSpecialMissionName, _textConstraint, _textGoal, _textBonus;

    public void Set(ScoreInfo before, ScoreInfo after, int specialMissionId, bool isSpecialMissionCleared)
    {
        E.SetToggle(_toggleSpecialMission, specialMissionId > 0);
        E.SetToggle(_toggleSpecialMissionCleared, isSpecialMissionCleared);
        _rank?.Set(before.Rank, after.Rank);
        _dmgLevel?.Set(before.DmgLevel, after.DmgLevel);
        _goldLevel?.Set(before.GoldLevel, after.GoldLevel);
        _powerLevel?.Set(before.PowerLevel, after.PowerLevel);
        _soulLevel?.Set(before.SoulLevel, after.SoulLevel);
        _sciencePointLevel?.Set(before.SciencePointLevel, after.SciencePointLevel);
        _dStoneLevel?.Set(before.DStoneLevel, after.DStoneLevel);
        if (!M.Data.TryGetDimensionDiveSpecialMission(specialMissionId, out var row)) return;
        E.SetTextKey(_textSpecialMissionName, $"name_dive_special_{row.Id}");
        E.SetText(_textBonus, Localization.GetDesc(row));
        E.SetText(_textConstraint, Localization.GetConstraintDesc(row));
        E.SetText(_textGoal, Localization.GetGoalDesc(row));
    }
}
