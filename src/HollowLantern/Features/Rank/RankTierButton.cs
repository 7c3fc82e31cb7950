using Engine;

namespace HollowLantern;

/// <summary>Leads to the ranks of a tier.</summary>
public sealed class RankTierButton : UIComponent
{
    [Field] private int _tier = 1;

    /// <summary>On once the tier was reached.</summary>
    [Field] private ToggleComponent? _toggle;
    [Field] private ToggleComponent? _toggleSelect;

    public int Tier => _tier;

    public void Set(bool isEnabled) => E.SetToggle(_toggle, isEnabled);
    public void SetSelect(bool isSelected) => E.SetToggle(_toggleSelect, isSelected);
}
