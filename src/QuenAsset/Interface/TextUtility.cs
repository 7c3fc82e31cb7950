using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>
/// Spaces, moves and leans the letters of the text beside it: as the screen asks, and on top of that as the font of the
/// current language needs.
/// </summary>
[Requires(typeof(Text))]
public sealed class TextUtility : Component
{
    [Field] private bool _useRichText = true;

    /// <summary>In hundredths of the letter size.</summary>
    [Field] private float _spacing;
    [Field] private bool _useMonoSpacing;
    [Field, Table(Label = TableAttribute.LabelType.Left)] private CharacterSpacing[] _customSpacing = [];
    [Field] private float _tilt;
    [Field] private Vector2 _offset;

    /// <summary>What the text has from here, on top of its own; a copy has it too.</summary>
    [Field] private float _givenSpacing, _givenTilt;
    [Field] private Vector2 _givenOffset;

    private float _extraSpacing;
    private Vector2 _extraOffset;

    public void SetExtraSpacing(float value)
    {
        _extraSpacing = value;
        if (IsLive) Apply();
    }

    public void SetExtraOffset(Vector2 value)
    {
        _extraOffset = value;
        if (IsLive) Apply();
    }

    protected override void OnEnable() => Apply();

    private void Apply()
    {
        if (Get<Text>() is not { } text) return;
        if (!_useRichText) text.IsRich = false;
        if (_useMonoSpacing) text.IsMonospaced = true;
        if (_customSpacing.Length > 0) text.OwnSpacings = _customSpacing;
        var (spacing, offset) = (_spacing + _extraSpacing, _offset + _extraOffset);
        text.LetterSpacing += spacing - _givenSpacing;
        text.Slant += _tilt - _givenTilt;
        text.Offset += offset - _givenOffset;
        (_givenSpacing, _givenTilt, _givenOffset) = (spacing, _tilt, offset);
    }
}
