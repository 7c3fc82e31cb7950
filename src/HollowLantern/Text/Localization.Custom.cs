namespace HollowLantern;

/// <summary>Texts that come from outside and go before those of the tables.</summary>
public static partial class Localization
{
    private static readonly Dictionary<LanguageType, Dictionary<string, string>> _customTable = [];

    public static void AddTextData(string key, RawLanguageTextData data)
    {
        if (!_customTable.TryGetValue(data.Language, out var texts)) _customTable[data.Language] = texts = [];
        texts[key] = data.Text ?? "";
        ClearCache(key);
    }

    public static void AddTextData(RawTextData data)
    {
        foreach (var text in data.LanguageData ?? []) AddTextData(data.Key ?? "", text);
    }

    /// <summary>Part of the start. All texts lie in the master data, so there is nothing to load.</summary>
    public static void LoadCustomTable() { }
}
