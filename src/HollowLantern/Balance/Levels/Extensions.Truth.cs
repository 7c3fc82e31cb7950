using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>What a level in the truth garden costs and gives.</summary>
public static partial class Extensions
{
    public static int GetCost(this MasterMeditation row, int level) =>
        level == 0 ? row.UnlockCost : Growth.ToCount(row.UpgradeCost + (long)level * row.UpgradeCostup);

    public static int GetCost(this MasterTruthPath row, int level) => Growth.ToCount(row.UpgradeCost + (long)level * row.UpgradeCostup);

    /// <summary>The value of a grade, raised by a percentage.</summary>
    public static double GetValue(this MasterMeditation row, MasterStandardGradeType grade, int bonus) =>
        Raised(grade, bonus, row.ValueCommon, row.ValueRare, row.ValueEpic, row.ValueLegend);

    /// <inheritdoc cref="GetValue(MasterMeditation, MasterStandardGradeType, int)"/>
    public static double GetValue(this MasterTruthPath row, MasterStandardGradeType grade, int bonus) =>
        Raised(grade, bonus, row.ValueCommon, row.ValueRare, row.ValueEpic, row.ValueLegend);

    private static double Raised(MasterStandardGradeType grade, int bonus, double common, double rare, double epic, double legend) =>
        (bonus + 100.0) * 0.01 * grade switch
        {
            Common => common,
            Rare => rare,
            Epic => epic,
            Legendary or Mystic => legend,
            _ => 0.0,
        };

    /// <summary>The percentage that a level adds. The first level adds none.</summary>
    public static int GetLevelBonus(this MasterMeditation row, int level) =>
        level < 2 ? 0 : SumOfSteps(level - 1, row.LevelBonusUp, row.LevelBonusUpUp);

    /// <summary>The percentage that a level adds.</summary>
    public static int GetLevelBonus(this MasterTruthPath row, int level) => SumOfSteps(level, row.LevelBonusUp, row.LevelBonusUpUp);

    // The first step is as large as given, each further one larger by its growth.
    private static int SumOfSteps(long count, int step, int stepUp) => Growth.ToCount(count * ((count - 1) * stepUp + 2L * step) / 2);

    public static long GetCost(this MasterTruthUpgrade row, int level) => row.Cost + level * (long)row.CostUp;
    public static double GetValue(this MasterTruthUpgrade row, int index, int level) =>
        level < 1 ? row.SafeGetValue(index) : row.SafeGetValue(index) + row.SafeGetValueUp(index) * level;

    public static LargeNumber GetSoulTrainingUpgradeCost(this MasterEnlighten row, int level) => Growth.From(row.SoulCost, row.SoulCostUp, level);
    public static long GetMindTrainingUpgradeCost(this MasterEnlighten row, int level) => (row.MindCost * new LargeNumber(row.MindCostUp).Pow(level)).ToLong();
    public static int GetTruthTrainingUpgradeCost(this MasterEnlighten row, int level) => Growth.ToCount(row.TruthCost + (long)level * row.TruthCostUp);

    /// <summary>The truth crystals of a skill of that grade.</summary>
    public static int GetTruthCrystal(this MasterEnlighten row, MasterStandardGradeType grade) => grade switch
    {
        Epic => row.CrystalEpic,
        Legendary => row.CrystalLegend,
        Mystic => row.CrystalMystic,
        _ => 0,
    };

    public static long GetMindTrainingUpgradeCost(this MasterAscension row, int level) => (row.MindCost * new LargeNumber(row.MindCostUp).Pow(level)).ToLong();
    public static long GetTimeTrainingUpgradeCost(this MasterAscension row, int level) => row.TimeCost + (long)level * row.TimeCostUp;
    public static int GetTruthTrainingUpgradeCost(this MasterAscension row, int level) => Growth.ToCount(row.TruthCost + (long)level * row.TruthCostUp);

    /// <summary>The truth stones of a cell of that grade.</summary>
    public static int GetTruthStone(this MasterAscension row, MasterStandardGradeType grade) => grade switch
    {
        Common => row.StoneCommon,
        Rare => row.StoneRare,
        Epic => row.StoneEpic,
        Legendary => row.StoneLegend,
        Mystic => row.StoneMystic,
        _ => 0,
    };
}
