using Engine;

namespace HollowLantern;

/// <summary>One of a weapon's stars: when it comes, and what it brings.</summary>
public sealed class WeaponSpecialBonusView : UIComponent
{
    [Field] private LocalizationText? _textEnhance, _textDesc;

    /// <summary>On when it is reached.</summary>
    [Field] private ToggleComponent? _toggle;

    public void Set(MasterWeapon master, int specialGrade, bool isEnabled)
    {
        E.SetText(_textEnhance, $"+{M.Data.WeaponSetting.SafeGetSpecialGradeEnhances(specialGrade - 1)}");
        E.SetText(_textDesc, Localization.GetWeaponSpecialBonus(master, specialGrade));
        E.SetToggle(_toggle, isEnabled);
    }
}
