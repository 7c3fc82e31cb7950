using Engine;

namespace HollowLantern;

/// <summary>Listens to the language while it is live, and writes itself anew.</summary>
public abstract class LocalizationComponent : Component, ILocalizationListener
{
    private bool _isRegistered;

    public abstract void Localize();

    protected override void OnEnable()
    {
        Localize();
        if (!_isRegistered) Localization.RegisterListener(this);
        _isRegistered = true;
    }

    protected override void OnDisable()
    {
        if (_isRegistered) Localization.UnregisterListener(this);
        _isRegistered = false;
    }

    public bool IsValid() => this.Exists();
    public virtual void OnChangeLanguage(LanguageType language) => Localize();
}
