using Engine;

namespace HollowLantern;

/// <summary>The name of something that a rank opens.</summary>
public sealed class NewContentLabel : UIComponent
{
    [Field] private LocalizationText? _text;

    public void Set(string key) => E.SetTextKey(_text, key);
}
