using Engine;

namespace HollowLantern;

/// <summary>A line that tells what a bonus is and how much of it there is.</summary>
public sealed class BonusComponent : UIComponent
{
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textType;
    [Field] private LocalizationText? _textValue;

    public void Set(MasterUpgradeType type, MasterUpgradeValueType valueType, double value) => Set(type, C.GetValueString(value, valueType));
    public void Set(MasterUpgradeType type, MasterUpgradeValueType valueType, LargeNumber value) => Set(type, C.GetValueString(value, valueType));

    private void Set(MasterUpgradeType type, string value)
    {
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)type });
        E.SetText(_textType, Localization.GetUpgradeName(type));
        E.SetText(_textValue, value);
    }
}
