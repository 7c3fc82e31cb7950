namespace HollowLantern;

public record struct RawLanguageTextData(LanguageType Language, string? Text);

/// <summary>A text from outside the master data: the key of one that the game has, or its words in each language.</summary>
public struct RawTextData
{
    public string? Key;
    public RawLanguageTextData[]? LanguageData;

    /// <summary>Neither key nor words.</summary>
    [Newtonsoft.Json.JsonIgnore] public readonly bool IsEmpty => string.IsNullOrWhiteSpace(Key) && LanguageData.IsNullOrEmpty();

    /// <summary>The text in the player's language, else in English; nothing without either.</summary>
    public readonly string? Get()
    {
        if (!string.IsNullOrWhiteSpace(Key)) return Localization.Get(Key);
        return Find(Localization.Language) ?? Find(LanguageType.English);
    }

    private readonly string? Find(LanguageType language)
    {
        foreach (var data in LanguageData ?? [])
        {
            if (data.Language == language) return data.Text;
        }
        return null;
    }
}
