using Engine;

namespace HollowLantern;

/// <summary>What the game speaks.</summary>
[UIResourcePath("UI/Common", "UILanguage"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UILanguage : UIPopup
{
    /// <summary>Its states are called as the languages, in snake case.</summary>
    [Field] private ToggleGroupComponent? _toggleLanguage;

    public event Action<LanguageType>? OnSelect;

    public void OnClickLanguage(int language) => OnClickLanguage((LanguageType)language);

    public void OnClickLanguage(LanguageType language)
    {
        UserConfig.Save(UserConfig.Load() with { Language = language });
        Localization.SetLanguage(language);
        OnSelect.SafeInvoke(language);
        Close();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        E.SetToggle(_toggleLanguage, Localization.Language.ToSnakeCase());
    }
}
