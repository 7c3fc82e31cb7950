using System.Runtime.CompilerServices;
using MasterData;

namespace Content.Tables;

/// <summary>
/// Holds rows against rules and keeps every fault. A rule is written as code, and its own words say what is wrong:
/// <c>check.Each(tables.Rank, row => [row.GoldBonus >= 1])</c> gives "Rank 7: must have GoldBonus >= 1".
/// </summary>
public sealed class Checker
{
    public List<string> Faults { get; } = [];

    /// <summary>Each row must keep each rule of the list.</summary>
    public void Each<T>(IReadOnlyList<T> rows, Func<T, bool[]> rules, [CallerArgumentExpression(nameof(rules))] string words = "") where T : IRow
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var kept = rules(rows[i]);
            for (var rule = 0; rule < kept.Length; rule++)
            {
                if (!kept[rule]) Fault(rows, i, "must have " + RuleWords.Of(words)[rule]);
            }
        }
    }

    /// <summary>Each row must keep a rule that needs words of its own.</summary>
    public void Must<T>(IReadOnlyList<T> rows, string words, Func<T, bool> rule) where T : IRow
    {
        for (var i = 0; i < rows.Count; i++)
        {
            if (!rule(rows[i])) Fault(rows, i, "must " + words);
        }
    }

    /// <summary>A setting must keep each rule of the list. A missing one is a fault of its own.</summary>
    public void One<T>(T? setting, Func<T, bool[]> rules, [CallerArgumentExpression(nameof(rules))] string words = "") where T : class, IRow
    {
        if (setting is not null) Each([setting], rules, words);
    }

    /// <summary>Keys run from 1 without a gap, in the order of the file.</summary>
    public void Ladder<T>(IReadOnlyList<T> rows) where T : IRow
    {
        for (var i = 0; i < rows.Count; i++)
        {
            if (rows[i].Key is int key && key != i + 1) Fault(rows, i, $"must be number {i + 1}, as its ladder has no gaps");
        }
    }

    /// <summary>Each row has more than the one before.</summary>
    public void Rising<T, TValue>(IReadOnlyList<T> rows, Func<T, TValue> value, [CallerArgumentExpression(nameof(value))] string words = "") where T : IRow
    {
        for (var i = 1; i < rows.Count; i++)
        {
            if (Comparer<TValue>.Default.Compare(value(rows[i]), value(rows[i - 1])) <= 0)
            {
                Fault(rows, i, $"must have more {RuleWords.Of(words)[0]} than the row before");
            }
        }
    }

    /// <summary>No two rows have the same value.</summary>
    public void Unique<T, TValue>(IReadOnlyList<T> rows, Func<T, TValue> value, [CallerArgumentExpression(nameof(value))] string words = "") where T : IRow
    {
        var seen = new HashSet<TValue>();
        for (var i = 0; i < rows.Count; i++)
        {
            if (!seen.Add(value(rows[i]))) Fault(rows, i, $"must have {RuleWords.Of(words)[0]} for itself, not {value(rows[i])}");
        }
    }

    /// <summary>What rows name exists. 0 and no text name nothing.</summary>
    public void Names<T>(IReadOnlyList<T> rows, Func<T, object?> name, IEnumerable<IRow> targets) where T : IRow => NameEach(rows, row => [name(row)], targets);

    /// <summary>The same for lists of names.</summary>
    public void NameEach<T>(IReadOnlyList<T> rows, Func<T, IEnumerable<object?>> names, IEnumerable<IRow> targets) where T : IRow
    {
        var known = targets.Select(target => target.Key).ToHashSet();
        var tables = string.Join(" or ", targets.Select(TableOf).Distinct());
        for (var i = 0; i < rows.Count; i++)
        {
            foreach (var name in names(rows[i]).Where(name => name is not (null or 0 or "") && !known.Contains(name)))
            {
                Fault(rows, i, $"names {tables} {name}, which does not exist".Replace("  ", " "));
            }
        }
    }

    /// <summary>A table has all that is wanted of it.</summary>
    public void Whole<T>(string table, IEnumerable<T> wanted, IEnumerable<T> there, string why)
    {
        var missing = wanted.Except(there).ToList();
        if (missing.Count > 0) Faults.Add($"{table}: must have {string.Join(", ", missing)}, {why}");
    }

    /// <summary>The thousands of an id say what it is.</summary>
    public void Kinds<T>(IReadOnlyList<T> rows, params DataIdType[] kinds) where T : IRow
    {
        for (var i = 0; i < rows.Count; i++)
        {
            if (rows[i].Key is int id && !kinds.Contains((DataIdType)(id / 1000)))
            {
                Fault(rows, i, $"must have an id of {string.Join(" or ", kinds.Select(kind => $"{(int)kind}000 on"))}");
            }
        }
    }

    /// <summary>A fault of a row. Rows without keys of their own are named by their number, too.</summary>
    public void Fault<T>(IReadOnlyList<T> rows, int index, string text) where T : IRow
    {
        var row = rows[index];
        var isNumbered = row.Key is not null && rows.Count(other => Equals(other.Key, row.Key)) > 1;
        Faults.Add($"{TableOf(row)}{(row.Key is null ? "" : $" {row.Key}")}{(isNumbered ? $" (row {index + 1})" : "")}: {text}");
    }

    private static string TableOf(IRow row) => row.GetType().Name[..^"Row".Length];
}
