using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Shows its targets in some languages only; in all when it names none.</summary>
public sealed class LanguageChecker : Component, ILocalizationListener
{
    [Field] private LanguageType[] languages = [];

    /// <summary>Switches its own object, too. Once hidden, it no longer hears of languages.</summary>
    [Field] private bool _controlSelf;
    [Field] private ToggleComponent? _toggle;
    [Field] private SceneObject[] _targets = [];

    public void Refresh()
    {
        var isMatch = languages.Length == 0 || languages.Contains(Localization.Language);
        if (_controlSelf) Object.SetActiveSafe(isMatch);
        E.SetToggle(_toggle, isMatch);
        E.SetActive(_targets, isMatch);
    }

    protected override void OnCreate() => Refresh();

    protected override void OnEnable()
    {
        Localization.RegisterListener(this);
        Refresh();
    }

    protected override void OnDisable() => Localization.UnregisterListener(this);

    public bool IsValid() => this.Exists();
    public void OnChangeLanguage(LanguageType language) => StartRoutine(RefreshLater());

    // Others are still being told of the language.
    private IEnumerator RefreshLater()
    {
        yield return null;
        Refresh();
    }
}
