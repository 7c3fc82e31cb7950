namespace HollowLantern;

/// <summary>Whatever must be written anew in another language, or when numbers are written otherwise.</summary>
public interface ILocalizationListener
{
    /// <summary>False once its object is gone; it then hears no more.</summary>
    bool IsValid();

    void OnChangeLanguage(LanguageType language);
}
