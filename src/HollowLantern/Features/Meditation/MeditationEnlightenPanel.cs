namespace HollowLantern;

/// <summary>Enlightenment multiplies what meditation brings, and finds truth crystals in it.</summary>
public sealed class MeditationEnlightenPanel : TrainingPanel
{
    private static readonly Training[] _enlightenment =
    [
        new("training_soul", MasterElementType.Soul, static data => data.EnlightenSoulLevel, static data => data.EnlightenSoulProgress,
            static next => M.Data.GetEnlighten(next).SoulTarget, static (next, level) => M.Data.GetEnlighten(next).GetSoulTrainingUpgradeCost(level),
            static game => game.EnlightenSoulTrainingUpgrade()),
        new("training_mind", MasterElementType.Ether, static data => data.EnlightenMindLevel, static data => data.EnlightenMindProgress,
            static next => M.Data.GetEnlighten(next).MindTarget, static (next, level) => M.Data.GetEnlighten(next).GetMindTrainingUpgradeCost(level),
            static game => game.EnlightenMindTrainingUpgrade()),
        new("training_truth", MasterElementType.Blessing, static data => data.EnlightenTruthLevel, static data => data.EnlightenTruthProgress,
            static next => M.Data.GetEnlighten(next).TruthTarget, static (next, level) => M.Data.GetEnlighten(next).GetTruthTrainingUpgradeCost(level),
            static game => game.EnlightenTruthTrainingUpgrade()),
    ];

    protected override string NameKey => "enlighten";
    protected override string LevelKey => "enlighten_lv_n";
    protected override string QuestionKey => "enlighten_lv_up_alert";
    protected override int LevelMax => M.EnlightenLevelMax;
    protected override MasterUpgradeType MysticStat => MasterUpgradeType.MeditationMysticGrade;
    protected override IReadOnlyList<Training> Trainings => _enlightenment;

    protected override int LevelOf(UserData.IReadOnlyGameData data) => data.EnlightenLevel;
    protected override bool HasLevel(int level) => M.Data.EnlightenMap.ContainsKey(level);
    protected override double BonusOf(int level) => M.Data.GetEnlighten(level).Bonus;
    protected override int ExStars(int level) => M.Data.GetEnlighten(level).EnlightenCost;
    protected override int FindOf(int level, MasterStandardGradeType grade) => M.Data.GetEnlighten(level).GetTruthCrystal(grade);
    protected override LargeNumber SpeedOf(int level) => Expression.EnlightenTrainingSpeed(level);
    protected override ResultCode CanRise(Game game) => game.CanEnlightenLevelUp();
    protected override ResultCode Rise(Game game) => game.EnlightenLevelUp();
}
