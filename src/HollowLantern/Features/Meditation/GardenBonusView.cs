using Engine;

namespace HollowLantern;

/// <summary>A line that tells what a walk in the garden has brought for good.</summary>
public sealed class GardenBonusView : UIComponent
{
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textDesc;

    /// <summary>A bonus with its sign. What a walk brings may be less than a tenth, and is never "+0%".</summary>
    internal static string ValueText(double value, MasterUpgradeValueType type) =>
        Math.Abs(value) is > 0.0 and < 0.1 ? C.GetValueString(value, appendFloatingPointForSmallNumber: true, type) : C.GetValueString(value, type);

    /// <param name="type">None for what no table knows.</param>
    /// <param name="describe">Asked again in another language.</param>
    public void Set(MasterUpgradeType type, Func<string> describe)
    {
        E.LoadIcon(_icon, type == MasterUpgradeType.None ? default : new ElementId { Type = MasterElementType.Bonus, Id = (int)type });
        E.SetLocalizeFunction(_textDesc, describe);
    }
}
