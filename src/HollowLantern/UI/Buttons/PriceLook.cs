using Engine;

namespace HollowLantern;

/// <summary>
/// On while the player can pay. Off it greys the key and the words on it, and reddens the price; the key still takes taps,
/// since those tell what is missing.
/// </summary>
public sealed class PriceLook : ToggleComponent
{
    /// <summary>Seconds that the money must be missing before the key turns grey: after each purchase new money may be there at once.</summary>
    private const float Patience = 0.2f;

    [Field] private ControlLook? _look;
    [Field] private Text? _price;
    [Field] private Color _dearColor;

    /// <summary>The other way round: on while something is missing.</summary>
    [Field] private bool _isAlert;

    private (LetterStyle? Style, Color Color)? _plain;

    /// <summary>What else is written on the key: its rims have the key's lacquer, which is gone while it is grey.</summary>
    private (Text Text, LetterStyle? Style, Color Color)[]? _words;
    private bool _looksPayable;
    private float _untilGrey;

    protected override void OnEnable()
    {
        base.OnEnable();
        Show(IsPayable);
    }

    private bool IsPayable => IsOn != _isAlert;

    protected override void Refresh()
    {
        base.Refresh();
        if (IsPayable || !_looksPayable) Show(IsPayable);
        else _untilGrey = Patience;
    }

    protected override void OnUpdate()
    {
        if (_untilGrey > 0 && (_untilGrey -= App.Clock.UnscaledDelta) <= 0) Show(IsPayable);
    }

    private void Show(bool isPayable)
    {
        (_looksPayable, _untilGrey) = (isPayable, 0);
        if (_look.Exists())
        {
            _look.LooksOff = !isPayable;
            _words ??= _look.Face is { } face ? [.. WordsOn(face.Object).Select(text => (text, text.Style, text.Color))] : [];
            var grey = GlobalResource.Instance?.CommonData.ButtonData?.OffWords ?? default;
            foreach (var (text, style, color) in _words) (text.Style, text.Color) = isPayable ? (style, color) : (null, grey);
        }
        if (!_price.Exists()) return;
        _plain ??= (_price.Style, _price.Color);
        (_price.Style, _price.Color) = isPayable ? _plain.Value : (null, _dearColor);
    }

    /// <summary>Signs and badges on the key have a ground of their own, and keep their colours.</summary>
    private IEnumerable<Text> WordsOn(SceneObject face)
    {
        foreach (var part in face.Children)
        {
            if (part.Get<Image>() is not null) continue;
            if (part.Get<Text>() is { Style: not null } text && text != _price) yield return text;
            foreach (var inner in WordsOn(part)) yield return inner;
        }
    }
}
