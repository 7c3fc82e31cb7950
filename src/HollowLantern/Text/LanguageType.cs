namespace HollowLantern;

/// <summary>Device settings and remote texts hold the numbers.</summary>
public enum LanguageType
{
    /// <summary>No language: texts show their keys.</summary>
    None = 0,
    Korean = 1,
    English = 2,
    Spanish = 3,
    Japanese = 4,
    ChineseSimplified = 5,
    ChineseTraditional = 6,
}
