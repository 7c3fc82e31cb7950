/*
 * Shortens a text from its end, one character at a time, until its preferred width is below the
 * width of the rectangle; a new text or a changed rectangle starts again from the full one.
 */
using Engine;

namespace QuenAsset;

/// <summary>Cuts a text until it fits its box, and shows that something is missing.</summary>
[Requires(typeof(Text))]
public sealed class SizeLimitText : UIComponent
{
    [Field] private string _prefix = "";
    [Field] private string _postfix = "...";
    [Field] private string _text = "";

    private Text? _textComponent;

    public Text TextComponent => _textComponent.Exists() ? _textComponent : _textComponent = Get<Text>()!;

    /// <summary>All of it.</summary>
    public string Text
    {
        get => _text;
        set
        {
            _text = value ?? "";
            Refresh();
        }
    }

    public void Refresh()
    {
        var (text, width) = (TextComponent, rectTransform.Size.X);
        text.Content = _text;
        // The full text was just set, so cutting starts one shorter: "Hello" tries "Hell..." next.
        // At length 0 only prefix and postfix remain, and they stay even if too wide.
        for (var length = _text.Length - 1; length >= 0 && text.PreferredWidth >= width; length--)
        {
            if (length > 0 && char.IsHighSurrogate(_text[length - 1])) continue; // Half a sign.
            text.Content = string.Concat(_prefix, _text.AsSpan(0, length), _postfix);
        }
    }

    protected override void OnRectChange() => Refresh();
}
