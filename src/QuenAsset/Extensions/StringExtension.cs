namespace QuenAsset;

public static class StringExtension
{
    /// <summary>
    /// "MainEvent" as "main_event": how keys, icons and animations are called. Only a small letter before a capital one
    /// parts words, so "NPCName" is "npcname".
    /// </summary>
    public static string ToSnakeCase(this string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";
        Span<char> snake = text.Length <= 128 ? stackalloc char[256] : new char[text.Length * 2];
        var length = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (i > 0 && char.IsLower(text[i - 1]) && char.IsUpper(text[i])) snake[length++] = '_';
            snake[length++] = char.ToLowerInvariant(text[i]);
        }
        return new string(snake[..length]);
    }

    /// <summary>"HELLO_WORLD" as "Hello World".</summary>
    public static string Nicify(this string? text) => text is null ? "" : string.Create(text.Length, text, static (nice, text) =>
    {
        for (var i = 0; i < text.Length; i++)
            nice[i] = text[i] == '_' ? ' ' : i == 0 || text[i - 1] == '_' ? char.ToUpperInvariant(text[i]) : char.ToLowerInvariant(text[i]);
    });

    /// <summary>Equal letter by letter; two missing texts are equal.</summary>
    public static bool EqualOrdinal(this string? value, string? other) => string.Equals(value, other, StringComparison.Ordinal);
}
