namespace HollowLantern;

/// <summary>Ascension multiplies what the path of truth brings, and finds truth stones on it.</summary>
public sealed class TruthPathAscensionPanel : TrainingPanel
{
    private static readonly Training[] _ascension =
    [
        new("training_mind", MasterElementType.Ether, static data => data.AscensionMindLevel, static data => data.AscensionMindProgress,
            static next => M.Data.GetAscension(next).MindTarget, static (next, level) => M.Data.GetAscension(next).GetMindTrainingUpgradeCost(level),
            static game => game.AscensionMindTrainingUpgrade()),
        new("training_time", MasterElementType.MagicClock, static data => data.AscensionTimeLevel, static data => data.AscensionTimeProgress,
            static next => M.Data.GetAscension(next).TimeTarget, static (next, level) => M.Data.GetAscension(next).GetTimeTrainingUpgradeCost(level),
            static game => game.AscensionTimeTrainingUpgrade()),
        new("training_truth", MasterElementType.Blessing, static data => data.AscensionTruthLevel, static data => data.AscensionTruthProgress,
            static next => M.Data.GetAscension(next).TruthTarget, static (next, level) => M.Data.GetAscension(next).GetTruthTrainingUpgradeCost(level),
            static game => game.AscensionTruthTrainingUpgrade()),
    ];

    protected override string NameKey => "ascension";
    protected override string LevelKey => "ascension_lv_n";
    protected override string QuestionKey => "ascension_lv_up_alert";
    protected override int LevelMax => M.AscensionLevelMax;
    protected override MasterUpgradeType MysticStat => MasterUpgradeType.TruthPathMysticGrade;
    protected override IReadOnlyList<Training> Trainings => _ascension;

    protected override int LevelOf(UserData.IReadOnlyGameData data) => data.AscensionLevel;
    protected override bool HasLevel(int level) => M.Data.AscensionMap.ContainsKey(level);
    protected override double BonusOf(int level) => M.Data.GetAscension(level).Bonus;
    protected override int ExStars(int level) => M.Data.GetAscension(level).AscensionCost;
    protected override int FindOf(int level, MasterStandardGradeType grade) => M.Data.GetAscension(level).GetTruthStone(grade);
    protected override LargeNumber SpeedOf(int level) => Expression.AscensionTrainingSpeed(level);
    protected override ResultCode CanRise(Game game) => game.CanAscensionLevelUp();
    protected override ResultCode Rise(Game game) => game.AscensionLevelUp();
}
