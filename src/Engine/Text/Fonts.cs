using SkiaSharp;

namespace Engine;

/// <summary>
/// The letters that a published game brings, else the fonts of the system. Texts that name none use <see cref="Default"/>, which follows the language and may be
/// switched at any time.
/// </summary>
public sealed class Fonts
{
    /// <summary>Where a published game keeps its letters, in the folder of its content.</summary>
    public const string LettersFile = "letters.ttc";

    // One design in four cuts: many characters are shared, but drawn as each country knows them.
    private const string CommonDesign = "Noto Sans CJK";
    private const string Korean = CommonDesign + " KR", Japanese = CommonDesign + " JP", Simplified = CommonDesign + " SC", Traditional = CommonDesign + " TC";

    private readonly Log _log;
    private readonly string? _contentFolder;
    private readonly Dictionary<string, Font> _byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, FontFace> _faces = new(StringComparer.OrdinalIgnoreCase);
    private Font? _default;

    internal Fonts(Log log, string? contentFolder = null)
    {
        (_log, _contentFolder) = (log, contentFolder);
        Glyphs = new GlyphAtlas();
    }

    /// <summary>The font of every text that has none of its own.</summary>
    public Font Default
    {
        get => _default ??= ForLanguage("en");
        set
        {
            if (_default == value) return;
            _default = value;
            Version++;
        }
    }

    /// <summary>Goes up when texts have to be drawn anew: another default font, or letters thrown away.</summary>
    internal int Version { get; private set; } = 1;

    internal GlyphAtlas Glyphs { get; }

    /// <summary>Room to lay out one text at a time.</summary>
    internal TextLayout Layout { get; } = new();

    /// <summary>The font that fits a language, by its code: ko, en, es, ja, zh-Hans, zh-Hant.</summary>
    public Font ForLanguage(string code) => Get(code switch
    {
        "ja" => Japanese,
        "zh-Hans" or "zh-CN" or "zh" => Simplified,
        "zh-Hant" or "zh-TW" or "zh-HK" => Traditional,
        _ => Korean,
    });

    /// <summary>A font by its family's name, bold. A missing one is reported once and replaced by what there is.</summary>
    public Font Get(string family)
    {
        if (_byName.TryGetValue(family, out var font)) return font;
        var typeface = Brought(family) ?? SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold);
        if (typeface is null) ReportMissing(family);
        return _byName[family] = new Font(this, family, typeface is null ? null : FaceOf(typeface));
    }

    /// <summary>The letters that lie beside the game. One file may hold several families.</summary>
    private SKTypeface? Brought(string family)
    {
        if (_contentFolder is null || Path.Combine(_contentFolder, LettersFile) is var file && !File.Exists(file)) return null;
        for (var i = 0; SKFontManager.Default.CreateTypeface(file, i) is { } typeface; i++)
        {
            if (typeface.FamilyName == family) return typeface;
            typeface.Dispose();
        }
        return null;
    }

    /// <summary>One package brings the fonts of all languages, so one line is enough for them.</summary>
    private void ReportMissing(string family)
    {
        var isCommon = family.StartsWith(CommonDesign, StringComparison.Ordinal);
        if (!isCommon || !_byName.Any(static known => !known.Value.IsInstalled && known.Key.StartsWith(CommonDesign, StringComparison.Ordinal)))
            _log.Warning($"The font \"{family}\" is missing{(isCommon ? ": install the package fonts-noto-cjk (and fontconfig)" : "")}.");
    }

    /// <summary>Goes up when the letters start afresh. Texts from before are painted again by and by: all at once takes a third of a second.</summary>
    internal int Turn { get; private set; }

    /// <summary>Starts the letters afresh when their pages are full.</summary>
    internal void MakeRoom()
    {
        if (!Glyphs.IsFull) return;
        Glyphs.StartAfresh();
        Turn++;
    }

    /// <summary>Any face of the system that has a character.</summary>
    internal FontFace? FaceWith(int character) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, character) is { } typeface ? FaceOf(typeface) : null;

    internal FontFace? AnyFace => _faces.Values.FirstOrDefault() ?? FaceWith('0');

    private FontFace FaceOf(SKTypeface typeface)
    {
        var key = $"{typeface.FamilyName}/{typeface.FontStyle.Weight}/{typeface.FontStyle.Slant}";
        if (!_faces.TryGetValue(key, out var face)) _faces[key] = face = new FontFace(_faces.Count, typeface);
        return face;
    }
}
