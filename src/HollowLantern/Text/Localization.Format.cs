namespace HollowLantern;

/// <summary>
/// From a key to the words on the screen. A text may hold values that it fetches itself, numbered places, sums and named
/// colours; they are worked out in this order.
/// </summary>
public static partial class Localization
{
    /// <summary>A text without numbered places: braces around numbers stay as they are.</summary>
    /// <param name="converter">Changes the text as the tables have it.</param>
    public static string Get(string? key, Func<string, string>? converter = null)
    {
        var text = Raw(key, converter);
        return RichText.Process(SmartText.ProcessExpression(_language, SmartText.ProcessSmartArgument(_language, text)));
    }

    /// <summary>Fills {0}, {1} … too, and fails when the text asks for more than is given.</summary>
    public static string Format(string? key, params ReadOnlySpan<object?> args) => Format(key, null, args);
    public static string Format(string? key, Func<string, string>? converter, params ReadOnlySpan<object?> args) =>
        RichText.Process(SmartText.Fill(SmartText.ProcessSmartArgument(_language, Raw(key, converter)), args));

    /// <summary>Like <see cref="Format(string, ReadOnlySpan{object})"/>, but gives the text as far as it got when something is wrong with it.</summary>
    public static string SafeFormat(string? key, params ReadOnlySpan<object?> args) => SafeFormat(key, null, args);
    public static string SafeFormat(string? key, Func<string, string>? converter, params ReadOnlySpan<object?> args)
    {
        var text = Raw(key, converter);
        try
        {
            text = SmartText.ProcessSmartArgument(_language, text);
            text = SmartText.Fill(text, args);
            return RichText.Process(text);
        }
        catch (Exception)
        {
            return text;
        }
    }

    private static string Raw(string? key, Func<string, string>? converter) => converter is null ? Find(key) : converter(Find(key));

    private static void RegisterSubjects()
    {
        SmartText.RegisterParseData("M", new(RootGetter: static () => M.Data));
        SmartText.RegisterParseData("T", Address(static (config, language) => config.GetTermsUrl(language)));
        SmartText.RegisterParseData("P", Address(static (config, language) => config.GetPrivacyPolityUrl(language)));
        SmartText.RegisterParseData("H", Address(static (config, language) => config.GetHomePageUrl(language)));
        SmartText.RegisterParseData("Param", new(Parser: static (_, key) => M.IsLoaded && M.Data.TryGetParameter(key, out var row) ? row.Value : null));
    }

    private static SmartText.SmartTextParse Address(Func<GlobalConfig, LanguageType, string?> address) =>
        new(Parser: (language, _) => Surroundings.Scene is not null && GlobalConfig.Instance is { } config ? address(config, language) : null);
}
