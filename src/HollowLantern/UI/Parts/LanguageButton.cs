using Engine;

namespace HollowLantern;

/// <summary>Names the language that the game speaks.</summary>
public sealed class LanguageButton : LocalizationComponent
{
    [Field] private LocalizationText? _text;

    public override void Localize() => E.SetTextKey(_text, Localization.Language.ToSnakeCase());
}
