namespace HollowLantern;

/// <summary>The game's texts in the player's language. A key without a text shows itself. Main thread only.</summary>
public static partial class Localization
{
    /// <summary>The found texts of each language. They outlive changes of the language.</summary>
    private static readonly Dictionary<LanguageType, Dictionary<string, string>> _allCache = [];

    private static LanguageType _language;

    static Localization()
    {
        Init(LanguageType.Korean);
        C.OnNotationChanged += Notify;
    }

    /// <summary>Readies everything that texts are made with. Also due after each reload of the master data.</summary>
    public static void Init(LanguageType language)
    {
        TextGetterFunc = TextGetter;
        RegisterSubjects();
        LoadColors();
        SetLanguage(language);
    }

    public static LanguageType Language => _language;

    /// <summary>Switches the language and writes every open text anew.</summary>
    public static void SetLanguage(LanguageType language)
    {
        _language = language;
        if (Surroundings.Scene is { } scene) scene.App.Device.PageLanguage = GetCode(language);
        UseDefaultFont();
        Notify();
    }

    /// <summary>How browsers and fonts call a language.</summary>
    public static string GetCode(LanguageType language) => language switch
    {
        LanguageType.Korean => "ko",
        LanguageType.Spanish => "es",
        LanguageType.Japanese => "ja",
        LanguageType.ChineseSimplified => "zh-Hans",
        LanguageType.ChineseTraditional => "zh-Hant",
        _ => "en",
    };

    /// <summary>Texts show their keys.</summary>
    public static bool IsDebugMode { get; set; }

    /// <summary>The same, and seen at once.</summary>
    public static void SetDebugMode(bool isEnabled)
    {
        IsDebugMode = isEnabled;
        Notify();
    }

    /// <summary>Finds the text of a key that is asked for the first time.</summary>
    public static Func<LanguageType, string, string>? TextGetterFunc { get; set; }

    public static void ClearCache(string key)
    {
        foreach (var texts in _allCache.Values) texts.Remove(key);
    }

    public static void ClearCache(LanguageType language) => _allCache.Remove(language);
    public static void ClearAllCache() => _allCache.Clear();

    /// <summary>Whether a key has this text in any language.</summary>
    public static bool IsTextOf(string key, string text) =>
        M.IsLoaded && M.Data.TryGetText(key, out var row) && Array.Exists(Enum.GetValues<LanguageType>(), language => Column(row, language) == text);

    /// <summary>The text as the tables have it.</summary>
    private static string Find(string? key)
    {
        key = key?.Trim() ?? "";
        if (key == "" || IsDebugMode || _language == LanguageType.None || TextGetterFunc is null) return key;
        if (!_allCache.TryGetValue(_language, out var texts)) _allCache[_language] = texts = [];
        if (texts.TryGetValue(key, out var text)) return text;
        text = TextGetterFunc(_language, key);
        // What is asked for too early must not stay empty.
        if (M.IsLoaded) texts[key] = text;
        return text;
    }

    private static string TextGetter(LanguageType language, string key)
    {
        HashSet<string>? passed = null;
        while (true)
        {
            if (_customTable.SafeGet(language)?.TryGetValue(key, out var custom) == true) return custom;
            if (!M.IsLoaded) return "";
            if (!M.Data.TryGetText(key, out var row)) return key;
            if (string.IsNullOrWhiteSpace(row.Replaced)) return Column(row, language) ?? "";
            // Texts that stand for each other have no words.
            if (!(passed ??= []).Add(key)) return key;
            key = row.Replaced;
        }
    }

    private static string? Column(MasterText row, LanguageType language) => language switch
    {
        LanguageType.Korean => row.Ko,
        LanguageType.English => row.En,
        LanguageType.Spanish => row.Es,
        LanguageType.Japanese => row.Ja,
        LanguageType.ChineseSimplified => row.ZhCN,
        LanguageType.ChineseTraditional => row.ZhTW,
        _ => null,
    };
}
