using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>What a row is worth nothing without, whatever its table: a key, stats to raise, and numbers from 0 on.</summary>
public static class Amounts
{
    /// <summary>Where less than 0 has a meaning of its own, such as "any" or "without end".</summary>
    private static readonly HashSet<(string Table, string Field)> _signed =
    [
        (nameof(MasterTables.MissionStage), nameof(MissionStageRow.StageMax)), (nameof(MasterTables.Revelation), nameof(RevelationRow.Level)),
        (nameof(MasterTables.MeditationSetting), nameof(MeditationSettingRow.GradeWeightUp)), (nameof(MasterTables.Reward), nameof(RewardRow.ItemId)),
        (nameof(MasterTables.Reward), nameof(RewardRow.ItemSubId)), (nameof(MasterTables.Reward), nameof(RewardRow.PaidAmount)),
        (nameof(MasterTables.Reward), nameof(RewardRow.FreeAmount)), (nameof(MasterTables.GachaReward), nameof(GachaRewardRow.ItemId)),
        (nameof(MasterTables.GachaReward), nameof(GachaRewardRow.ItemSubId)),
    ];

    /// <summary>The centre of the revelations and the ends of the dive's tracks raise nothing.</summary>
    private static readonly HashSet<string> _withoutStats = [nameof(MasterTables.Revelation), nameof(MasterTables.DimensionDiveObjective)];

    /// <summary>Fields that hold a player's rank.</summary>
    private static readonly HashSet<string> _ranks = [nameof(UpgradeRow.UnlockRank), nameof(TutorialRow.ConditionRank), nameof(TutorialRow.SkipRank)];

    public static void Check(Checker check, MasterTables tables)
    {
        var lastRank = tables.Rank.Count;
        foreach (var table in tables.All)
        {
            for (var i = 0; i < table.Rows.Count; i++)
            {
                var row = table.Rows[i];
                if (row.Key is int and < 1) check.Fault(table.Rows, i, "must have a key from 1 on");
                if (table.Kind == TableKind.Listed && row.Key is (null or "")) check.Fault(table.Rows, i, "must say what it belongs to");
                foreach (var field in row.GetType().GetFields())
                {
                    var value = field.GetValue(row);
                    Field(check, table, i, field.Name, value);
                    if (_ranks.Contains(field.Name) && value is int rank && rank > lastRank) check.Fault(table.Rows, i, $"must have a rank that exists as {field.Name}, not {rank}");
                }
            }
        }
    }

    private static void Field(Checker check, AuthoredTable table, int i, string name, object? value)
    {
        if (value is MasterUpgradeType.None && !_withoutStats.Contains(table.Name) || value is List<MasterUpgradeType> types && types.Contains(MasterUpgradeType.None))
        {
            check.Fault(table.Rows, i, $"must have a stat in {name}");
        }

        // The values of bonuses have rules of their own, as some of them lower a stat.
        if (IsBelow0(value) && !name.Contains("Value") && !_signed.Contains((table.Name, name))) check.Fault(table.Rows, i, $"must have {name} from 0 on");
    }

    private static bool IsBelow0(object? value) => value switch
    {
        int number => number < 0,
        long number => number < 0,
        float number => number < 0,
        double number => number < 0,
        LargeNumber number => number < 0,
        List<int> numbers => numbers.Exists(number => number < 0),
        List<float> numbers => numbers.Exists(number => number < 0),
        List<double> numbers => numbers.Exists(number => number < 0),
        _ => false,
    };
}
