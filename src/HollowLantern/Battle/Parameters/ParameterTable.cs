using System.Diagnostics.CodeAnalysis;

namespace HollowLantern;

/// <summary>The master data's parameters by their keys, put together when the first is asked for.</summary>
public static class ParameterTable
{
    private static readonly Dictionary<string, GenericValue> _valueMap = new(StringComparer.Ordinal);
    private static bool _isInit;

    static ParameterTable() => M.OnLoad += ClearCache;

    public static bool Get(string? key, [NotNullWhen(true)] out GenericValue? value)
    {
        if (!_isInit) Init();
        value = null;
        return key is not null && _valueMap.TryGetValue(key, out value);
    }

    /// <summary>The next question reads the master data anew.</summary>
    public static void ClearCache()
    {
        _isInit = false;
        _valueMap.Clear();
    }

    private static void Init()
    {
        M.Load(force: false);
        _isInit = true;
        foreach (var row in M.Data.ParameterList) Cache(row.Key ?? "", row.Value);
    }

    private static void Cache(string key, string? value)
    {
        if (!_valueMap.TryAdd(key, new(value))) L.LogError(LogCategory.Data, $"[ParameterTable] \"{key}\" parameter is duplicated!");
    }
}
