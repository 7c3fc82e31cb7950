using Engine;

namespace HollowLantern;

public sealed partial class UILobbyTop
{
    /// <summary>Behind whichever currency is shown.</summary>
    [Field] private ToggleComponent? _toggleBg;
    [Field] private ToggleComponent?
        _toggleGold, _togglePower, _toggleSoul, _toggleSpellBook, _toggleMileage, _toggleSciencePoint, _toggleEther, _toggleTachyon, _toggleTruthCrystal,
        _toggleDStone, _togglePrismCrystal, _togglePrismKey, _toggleChallengeTicket, _toggleBlessingEnergy, _toggleMiracleCrystal,
        _toggleRevelationLight, _toggleDestinyEnergy, _toggleQuantumPoint, _toggleTCrystal, _toggleAsh;

    private ToggleComponent?[]? _toggles;

    /// <summary>What it shows beside the gems, from the next refresh on.</summary>
    [NotField] public DisplayCurrencyType DisplayCurrency { get; set; }

    public void SetDisplayCurrency(DisplayCurrencyType type)
    {
        DisplayCurrency = type;
        RefreshDisplayCurrency();
    }

    public void RefreshDisplayCurrency()
    {
        _toggles ??=
        [
            null, _toggleGold, _togglePower, _toggleSoul, _toggleSpellBook, _toggleMileage, _toggleSciencePoint, _toggleEther, _toggleTachyon, _toggleTruthCrystal,
            _toggleDStone, _togglePrismCrystal, _togglePrismKey, _toggleChallengeTicket, _toggleBlessingEnergy, _toggleMiracleCrystal,
            _toggleRevelationLight, _toggleDestinyEnergy, _toggleQuantumPoint, _toggleTCrystal, _toggleAsh,
        ];
        E.SetToggle(_toggleBg, DisplayCurrency != DisplayCurrencyType.None);
        for (var i = 1; i < _toggles.Length; i++) E.SetToggle(_toggles[i], i == (int)DisplayCurrency);
    }
}
