using System.Runtime.CompilerServices;

namespace HollowLantern;

// How sources give their bonuses: each with the line that explains it.
public sealed partial class UpgradeStatus
{
    /// <summary>The name of a line. Where no lines are recorded, what stands in its braces is not even worked out.</summary>
    [InterpolatedStringHandler]
    private ref struct LineName
    {
        public string? Text { get; private set; }

        public LineName(int literalLength, int formattedCount, UpgradeStatus status, out bool isWanted) => isWanted = status.IsInfoIncluded;

        public void AppendLiteral(string text) => Text += text;
        public void AppendFormatted(string? text) => Text += text;
        public void AppendFormatted(int number) => Text += number;
    }

    /// <summary>A bonus on a stat.</summary>
    private void AddBonus(
        MasterUpgradeType type, MasterUpgradeValueType valueType, LargeNumber value, MasterElementType source, int index,
        [InterpolatedStringHandlerArgument("")] LineName name = default)
    {
        AddUpgradeValue(type, valueType, value);
        if (IsInfoIncluded) AddUpgradeInfo(type, new(source, index, 0, name.Text, valueType, value));
    }

    /// <summary>A line that tells what a bonus was raised with. The sum has it already.</summary>
    private void Explain(
        MasterUpgradeType type, MasterUpgradeValueType valueType, LargeNumber value, MasterElementType source, int index,
        [InterpolatedStringHandlerArgument("")] LineName name)
    {
        if (IsInfoIncluded) AddUpgradeInfo(type, new(source, index, 1, name.Text, valueType, value));
    }

    /// <summary>A factor on what belongs to an id, told as the value that made it.</summary>
    private void AddFactor(
        BonusMap<int> factors, int id, LargeNumber factor, MasterElementType source, MasterUpgradeValueType shownAs, LargeNumber shown,
        [InterpolatedStringHandlerArgument("")] LineName name)
    {
        factors.Values[id] = FactorOf(factors, id) * factor;
        if (IsInfoIncluded) factors.Record(id, new(source, 0, 0, name.Text, shownAs, shown));
    }

    /// <summary>A bonus on another source, which comes later and asks for it.</summary>
    private void AddBoost(
        int target, MasterUpgradeValueType valueType, LargeNumber value, MasterElementType source, int index,
        [InterpolatedStringHandlerArgument("")] LineName name)
    {
        _targetEnhances.Add(target, valueType, value);
        if (IsInfoIncluded) _targetEnhances.Record(target, new(source, index, 0, name.Text, valueType, value));
    }

    private LargeNumber Boosted(int target, LargeNumber value) => _targetEnhances.Values.TryGetValue(target, out var boost) ? value * boost : value;

    /// <summary>The lines of all boosts of a target, below the bonus that they raised.</summary>
    private void ExplainBoosts(MasterUpgradeType type, int target, MasterElementType source, int index)
    {
        if (_targetEnhances.InfosOf(target) is not { } infos) return;
        foreach (var info in infos) AddUpgradeInfo(type, info with { Category = source, Index = index++, Indent = 1 });
    }

    /// <summary>The records of the save as they are: going through the interface would leave garbage at each refresh.</summary>
    private static Dictionary<TKey, T> All<TKey, T>(IReadOnlyDictionary<TKey, T> records) where TKey : notnull => (Dictionary<TKey, T>)records;

    private static string Text(string key) => Localization.Get(key);
    private static string Name(string? dataName) => Localization.GetName(dataName);
    private static string DataName(int id) => Localization.GetName(C.GetDataName(id));
}
