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
        text.IsRich = _useRichText;
        text.LetterSpacing = _spacing + _extraSpacing;
        text.IsMonospaced = _useMonoSpacing;
        text.OwnSpacings = _customSpacing;
        text.Slant = _tilt;
        text.Offset = _offset + _extraOffset;
    }
}
