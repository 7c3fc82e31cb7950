namespace HollowLantern;

/// <summary>Fonts and colours of texts, out of the game's resources.</summary>
public static partial class Localization
{
    /// <summary>How texts without a font set of their own look.</summary>
    public static LanguageFontData DefaultFontSet { get; set; }

    public static LanguageFontData GetLanguageFontData(FontSetData? fontSet) => fontSet?.Get(_language) ?? DefaultFontSet;

    /// <summary>Tools and small tests have none.</summary>
    private static GlobalResource? Resources =>
        Surroundings.Scene is null ? null : ResourceManager.Instance.Load<GlobalResource>("GlobalResource", log: false);

    private static void LoadColors()
    {
        foreach (var (name, color) in Resources?.CommonData?.ColorCodeData?.DataList ?? []) RichText.SetColorCode(name, color);
    }

    private static void UseDefaultFont()
    {
        if (Resources?.FontSetDefault?.Get(_language) is not { Font: { } font } data) return;
        DefaultFontSet = data;
        Surroundings.Scene!.App.Fonts.Default = font;
    }
}
