using QuenAsset;

namespace Content.Tables.Ladders;

/// <summary>What the levels of a row cost and give, as the game itself works it out. Without a key it is the ladder of a whole table.</summary>
public sealed record Ladder(string Table, object? Key, params Column[] Columns)
{
    public string Name => $"{Table} {Key}".TrimEnd();
    public int First => Columns.Min(column => column.First);
    public int Last => Columns.Max(column => column.Last);

    /// <summary>Whether a word means it: the table, the key, or both with a dot between.</summary>
    public bool IsCalled(string word) => new[] { Table, $"{Key}", $"{Table}.{Key}" }.Contains(word, StringComparer.OrdinalIgnoreCase);
}

/// <summary>A price, or something that a level gives, over a range of levels.</summary>
/// <param name="Most">What it must stay below: nobody can pay more, and nothing grows further.</param>
public sealed record Column(string Name, bool IsPrice, int First, int Last, LargeNumber Most, Func<int, LargeNumber> At)
{
    /// <summary>The price of going on from each level below the highest.</summary>
    public static Column Price(string name, int levels, Func<int, LargeNumber> at) => new(name, true, 0, levels - 1, LargeNumber.MaxValue, at);

    /// <summary>The same for what is counted one by one.</summary>
    public static Column Count(string name, int levels, Func<int, long> at) => new(name, true, 0, levels - 1, int.MaxValue, level => at(level));

    /// <summary>What is asked for at each level from 1 to the highest.</summary>
    public static Column Target(string name, int levels, Func<int, LargeNumber> at) => new(name, true, 1, levels, LargeNumber.MaxValue, at);

    /// <summary>What each level from 1 to the highest gives.</summary>
    public static Column Value(string name, int levels, Func<int, LargeNumber> at) => new(name, false, 1, levels, LargeNumber.MaxValue, at);

    public bool Has(int level) => level >= First && level <= Last;
}
