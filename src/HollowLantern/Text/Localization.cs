namespace HollowLantern;

/// <summary>The game's texts in the player's language. A key without a text shows itself.</summary>
public static partial class Localization
{
    private const int MaxRedirects = 16;

    public static LanguageType Language { get; private set; } = LanguageType.Korean;

    public static void SetLanguage(LanguageType language) => Language = language;

    public static string Get(string? key, Func<string, string>? converter = null)
    {
        var text = Find(key?.Trim() ?? "");
        return converter is null ? text : converter(text);
    }

    /// <summary>Fills the text's {0}, {1} … and fails when it asks for more than is given.</summary>
    public static string Format(string? key, params object?[] args) => Format(key, null, args);
    public static string Format(string? key, Func<string, string>? converter, params object?[] args) => string.Format(Get(key, converter), args);

    /// <summary>Like <see cref="Format(string, object[])"/>, but gives the text as it stands when it can't be filled.</summary>
    public static string SafeFormat(string? key, params object?[] args) => SafeFormat(key, null, args);
    public static string SafeFormat(string? key, Func<string, string>? converter, params object?[] args)
    {
        var text = Get(key, converter);
        try
        {
            return string.Format(text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    private static string Find(string key)
    {
        if (key == "" || Language == LanguageType.None) return key;
        if (!M.IsLoaded) return "";
        var id = key;
        for (var i = 0; i < MaxRedirects; i++)
        {
            if (!M.Data.TryGetText(id, out var row)) return id;
            if (string.IsNullOrWhiteSpace(row.Replaced)) return Column(row) ?? "";
            id = row.Replaced;
        }
        return key; // texts that stand for each other
    }

    private static string? Column(MasterText row) => Language switch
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
