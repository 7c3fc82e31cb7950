using Engine;

namespace HollowLantern;

/// <summary>The addresses of the game's pages in each language. The entry for language None serves all that have none.</summary>
public sealed class GlobalConfig : DataAsset
{
    public readonly record struct Info(LanguageType Language, string? Value);

    [Field] private Info[]? _termsUrl;
    [Field] private Info[]? _privacyPolicyUrl;
    [Field] private Info[]? _homePageUrl;
    [Field] private Info[]? _opensourceLicenseUrl;

    /// <summary>Loaded when it is first asked for, and again when it was unloaded; nothing while it is missing.</summary>
    public static GlobalConfig? Instance => ResourceManager.Instance.Load<GlobalConfig>("GlobalConfig");

    public string? GetTermsUrl(LanguageType language) => Find(_termsUrl, language);
    public string? GetPrivacyPolityUrl(LanguageType language) => Find(_privacyPolicyUrl, language);
    public string? GetHomePageUrl(LanguageType language) => Find(_homePageUrl, language);
    public string? GetOpensourceLicenseUrl(LanguageType language) => Find(_opensourceLicenseUrl, language);

    private static string? Find(Info[]? infos, LanguageType language)
    {
        if (infos is null) return null;
        var value = Array.Find(infos, info => info.Language == language).Value;
        return value is null && language != LanguageType.None ? Find(infos, LanguageType.None) : value;
    }
}
