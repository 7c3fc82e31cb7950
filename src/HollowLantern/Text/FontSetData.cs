using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>How the letters of a language differ from what a text was laid out for.</summary>
/// <param name="SizeOffset">0.1 is a tenth larger.</param>
/// <param name="LineOffset">The same for the distance of lines.</param>
/// <param name="SpacingOffset">Room between letters.</param>
public readonly record struct LanguageFontData(LanguageType Language, Font? Font, Vector2 PositionOffset, float SizeOffset, float LineOffset, float SpacingOffset);

/// <summary>A font for each language. The entry for language None serves all that have none.</summary>
public sealed class FontSetData : DataAsset
{
    [Field] public LanguageFontData[] FontDataList = [];

    private Dictionary<LanguageType, LanguageFontData>? _map;

    /// <summary>An empty entry, without a font, when there is neither.</summary>
    public LanguageFontData Get(LanguageType language)
    {
        if (_map is null)
        {
            _map = [];
            foreach (var data in FontDataList) _map[data.Language] = data;
        }
        return _map.TryGetValue(language, out var own) && own.Font is not null ? own : _map.SafeGet(LanguageType.None);
    }
}
