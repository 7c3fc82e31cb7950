using Engine;

namespace HollowLantern;

public sealed partial class LocalizationText
{
    [Field] private FontSetData? _fontSet;

    // What the text was laid out with. Copies of a text that a language has changed must know it, too.
    [Field] private bool _isCached;
    [Field] private float _originalLineSpacing;
    [Field] private float _originalSize;
    [Field] private bool _isFontChanged;

    private TextUtility? _textUtility;
    private bool _isUtilityKnown;

    /// <summary>The game's own when there is none.</summary>
    public FontSetData? FontSet
    {
        get => _fontSet;
        set
        {
            _fontSet = value;
            Localize();
        }
    }

    /// <summary>Takes the text's present size and distance of lines for those that it was laid out with.</summary>
    public void ClearCache() => (_isCached, _isFontChanged, _isUtilityKnown) = (false, false, false);

    private void ApplyFont()
    {
        if (Text is not { } text) return;
        if (!_isCached) (_isCached, _originalLineSpacing, _originalSize) = (true, text.LineSpacing, text.Size);
        if (!_isUtilityKnown) (_isUtilityKnown, _textUtility) = (true, Get<TextUtility>());

        var data = Localization.GetLanguageFontData(_fontSet);
        text.Font = data.Font;
        if (_textUtility.Exists())
        {
            _textUtility.SetExtraSpacing(data.SpacingOffset);
            _textUtility.SetExtraOffset(data.PositionOffset);
        }
        if (data is { LineOffset: 0f, SizeOffset: 0f } && !_isFontChanged) return;
        _isFontChanged = true;
        text.LineSpacing = (1f + data.LineOffset) * _originalLineSpacing;
        text.Size = data.SizeOffset == 0f ? _originalSize : MathF.Round((1f + data.SizeOffset) * _originalSize);
    }
}
