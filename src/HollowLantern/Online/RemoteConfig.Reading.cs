using System.Globalization;

namespace HollowLantern;

// Each setting is read on its own: a bad one spoils no other.
public partial class RemoteConfig
{
    /// <summary>A version, or a whole number as its first part. What is neither counts as the lowest one.</summary>
    public static Version ParseVersion(string? text)
    {
        text = text?.Trim();
        if (Version.TryParse(text, out var version)) return version;
        return int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var major) ? new(major, 0) : new(0, 0);
    }

    /// <summary>Nothing for a blank text, and for one that can't be read.</summary>
    private static T? Try<T>(string text) where T : class
    {
        try
        {
            return string.IsNullOrWhiteSpace(text) ? null : J.Decode<T>(text.Trim());
        }
        catch (PayloadException)
        {
            return null;
        }
    }

    /// <summary>The same, and the log tells what is wrong.</summary>
    private static T? Decode<T>(string text) where T : class
    {
        try
        {
            return string.IsNullOrWhiteSpace(text) ? null : J.Decode<T>(text.Trim());
        }
        catch (PayloadException fault)
        {
            L.LogError(LogCategory.Service, $"Can't read the remote {typeof(T).Name}: {fault.Message}");
            return null;
        }
    }

    /// <summary>Puts texts before those of the tables. What a language lacks it takes from the one for all, or else from English.</summary>
    private static void SetTextData(string json)
    {
        var texts = Try<RawTextData[]>(json) ?? [];
        foreach (var text in texts)
        {
            if (FallbackOf(text) is not { } fallback || string.IsNullOrEmpty(text.Key)) continue;
            foreach (var language in Enum.GetValues<LanguageType>().Where(language => language != LanguageType.None)) Localization.AddTextData(text.Key, new(language, fallback));
        }
        foreach (var text in texts)
        {
            if (!string.IsNullOrEmpty(text.Key)) Localization.AddTextData(text);
        }
    }

    private static string? FallbackOf(RawTextData text)
    {
        var all = text.LanguageData ?? [];
        foreach (var wanted in (ReadOnlySpan<LanguageType>)[LanguageType.None, LanguageType.English])
        {
            var place = Array.FindLastIndex(all, one => one.Language == wanted);
            if (place >= 0) return all[place].Text;
        }
        return null;
    }
}
