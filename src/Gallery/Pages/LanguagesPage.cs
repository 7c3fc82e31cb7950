/*
 * Shows game texts through Localization, by key or by function, so that a switch of language or of
 * key display can be watched on them. Build loads the master data and sets up English before it
 * opens the page, because OnCreate looks names and descriptions up in both.
 */
using Engine;
using HollowLantern;
using MasterData;

namespace Gallery.Pages;

/// <summary>The game's own texts on an open page, while the language changes.</summary>
public sealed class LanguagesPage : Component
{
    private const int Card = 6001, Weapon = 5002;

    [Field] private LocalizationText? _weapon, _card, _bonus, _time, _error;

    public static void Build(SceneObject root)
    {
        M.Load(force: false);
        Localization.Init(LanguageType.English);
        root.Open("Gallery/Languages");
    }

    public void Speak(LanguageType language) => Localization.SetLanguage(language);
    public void ShowKeys(bool isShown) => Localization.SetDebugMode(isShown);

    protected override void OnCreate()
    {
        _weapon!.SetTextKey(Localization.GetNameKey(C.GetDataName(Weapon)));
        _card!.SetTextKey(Localization.GetNameKey(C.GetDataName(Card)));
        _bonus!.SetLocalizeFunction(() =>
            Localization.GetDesc(M.Data.GetCard(Card), 12, includeNext: true) + "\n" + Localization.GetWeaponSpecialBonus(M.Data.GetWeapon(Weapon), 1));
        C.SetTimeRemainMessage(_time, 93_600);
        _error!.SetLocalizeFunction(() => Localization.GetError(ResultCode.NetworkNotReachable));
    }

    /// <summary>
    /// The debug mode sits in the static Localization and would outlast the page, so keys switched
    /// on by ShowKeys would show elsewhere too.
    /// </summary>
    protected override void OnDestroy() => Localization.IsDebugMode = false;
}
