using Engine;

namespace HollowLantern;

/// <summary>One of a weapon's stars: when it comes, and what it brings.</summary>
public sealed class WeaponSpecialBonusView : UIComponent
{
    [Field] private LocalizationText? _textEnhance, _textDesc;

    /// <summary>On when it is reached.</summary>
    [Field] private ToggleComponent? _toggle;

    private MasterWeapon _weapon;
    private int _grade;
    private Func<string>? _words;

    public void Set(MasterWeapon master, int specialGrade, bool isEnabled)
    {
        (_weapon, _grade) = (master, specialGrade);
        E.SetText(_textEnhance, $"+{M.Data.WeaponSetting.SafeGetSpecialGradeEnhances(specialGrade - 1)}");
        E.SetLocalizeFunction(_textDesc, _words ??= () => Localization.GetWeaponSpecialBonus(_weapon, _grade));
        E.SetToggle(_toggle, isEnabled);
    }
}
