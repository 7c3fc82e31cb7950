using Engine;

namespace HollowLantern;

/// <summary>What the game speaks.</summary>
[UIResourcePath("UI/Common", "UILanguage"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UILanguage : UIPopup, ILocalizationListener
{
    /// <summary>Its states are called as the languages, in snake case.</summary>
    [Field] private ToggleGroupComponent? _toggleLanguage;

    public event Action<LanguageType>? OnSelect;

    public void OnClickLanguage(int language) => OnClickLanguage((LanguageType)language);

    public void OnClickLanguage(LanguageType language)
    {
        UserConfig.Save(UserConfig.Load() with { Language = language });
        Localization.SetLanguage(language);
        MainManager.Instance.RefreshNotifications(); // Their words were chosen when they were set.
        OnSelect.SafeInvoke(language);
        Close();
    }

    public bool IsValid() => this.Exists();
    public void OnChangeLanguage(LanguageType language) => E.SetToggle(_toggleLanguage, language.ToSnakeCase());

    protected override void OnOpen()
    {
        base.OnOpen();
        OnChangeLanguage(Localization.Language);
        Localization.RegisterListener(this);
    }

    protected override void OnClose()
    {
        base.OnClose();
        Localization.UnregisterListener(this);
    }
}
