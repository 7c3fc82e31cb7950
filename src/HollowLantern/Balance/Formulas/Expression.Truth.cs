using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>The truth garden.</summary>
public static partial class Expression
{
    // Weights are added up and multiplied by draws: the sum must stay a decimal.
    private const decimal HighestWeight = 1e27m;

    /// <summary>The ether that an amount becomes, rounded up.</summary>
    public static long EtherCreationAmount(long value, UpgradeStatus? upgradeStatus) =>
        upgradeStatus is null ? value : (long)Math.Ceiling(upgradeStatus.Get(MasterUpgradeType.Ether, 1.0) * value);

    /// <summary>How likely a grade is when that much ether is meditated away.</summary>
    public static decimal MeditationGradeWeight(MasterStandardGradeType grade, int etherCost)
    {
        var s = M.Data.MeditationSetting;
        if (GradeIndex(grade) is not { } i) return 0m;
        var more = Math.Min(etherCost - 1, 99);
        var weight = (s.SafeGetGradeWeight(i) + s.SafeGetGradeWeightUp(i) * more) * Math.Pow(s.SafeGetGradeWeightPow(i), more);
        if (etherCost > 100)
        {
            var beyond = etherCost - 100;
            weight += s.SafeGetGradeWeightUp101(i) * beyond + Math.Pow(s.SafeGetGradeWeightPow101(i), beyond);
        }
        return ToWeight(weight);
    }

    /// <summary>How likely a grade is on a truth path of that price.</summary>
    public static decimal TruthPathGradeWeight(MasterStandardGradeType grade, int costLevel)
    {
        var s = M.Data.TruthPathSetting;
        return GradeIndex(grade) is { } i ? ToWeight(s.SafeGetGradeWeight(i) * Math.Pow(s.SafeGetGradeWeightPow(i), costLevel - 1)) : 0m;
    }

    private static int? GradeIndex(MasterStandardGradeType grade) => grade switch
    {
        Common => 0,
        Rare => 1,
        Epic => 2,
        Legendary => 3,
        Mystic => 4,
        _ => null,
    };

    private static decimal ToWeight(double weight) => weight > 0.0 ? (decimal)Math.Min(weight, (double)HighestWeight) : 0m;

    /// <summary>Progress in a second.</summary>
    public static LargeNumber EnlightenTrainingSpeed(int level) => TrainingSpeed(M.Data.EnlightenSetting.TrainingSpeed, M.Data.EnlightenSetting.TrainingSpeedUp, level);
    public static LargeNumber AscensionTrainingSpeed(int level) => TrainingSpeed(M.Data.AscensionSetting.TrainingSpeed, M.Data.AscensionSetting.TrainingSpeedUp, level);

    private static LargeNumber TrainingSpeed(double speed, double speedUp, int level) =>
        level < 1 ? LargeNumber.Zero : speed * new LargeNumber(speedUp).Pow(level - 1);

    /// <summary>In truth stones, which are counted one by one.</summary>
    public static ResultCode TruthUpgradeCost(int id, int level, UpgradeStatus? upgradeStatus, long resource, int upgradeCount, out long result, out int resultCount)
    {
        (result, resultCount) = (0, 0);
        if (!M.Data.TryGetTruthUpgrade(id, out var row)) return ResultCode.NotFoundTruthUpgrade;
        var lastLevel = upgradeCount <= 0 ? row.MaxLevel - 1 : Math.Min(row.MaxLevel - 1, (long)level + upgradeCount - 1);
        for (; level <= lastLevel; level++)
        {
            var next = result + Math.Max(row.GetCost(level), 1);
            if (upgradeCount <= 0 && resultCount > 0 && resource < next) break;
            (result, resultCount) = (next, resultCount + 1);
        }
        return ResultCode.Success;
    }
}
