using Content.Tables.Ladders;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>
/// Climbs every ladder with the game's own formulas: up to its highest level each price is one that somebody can pay, and
/// each level gives something.
/// </summary>
public static class Climbing
{
    // What grows by a formula shows its faults at the ends and on the way; there is no need to stand on each level.
    private const int Stops = 10;

    /// <summary>Needs loaded tables.</summary>
    public static void Check(Checker check)
    {
        foreach (var ladder in LadderList.All)
        {
            foreach (var column in ladder.Columns)
            {
                var fault = LadderList.Spread(column.First, column.Last, Stops).Select(level => FaultOf(column, level)).FirstOrDefault(fault => fault is not null);
                if (fault is not null) check.Faults.Add($"{ladder.Name}: {fault}");
            }
        }
    }

    private static string? FaultOf(Column column, int level)
    {
        var value = column.At(level);
        if (column.IsPrice && value < LargeNumber.One) return $"{column.Name} must be 1 or more at level {level}, not {value}";
        if (value.IsZero) return $"{column.Name} must not be 0 at level {level}";
        return value >= column.Most ? $"{column.Name} must be within reach at level {level}, not {value}" : null;
    }
}
