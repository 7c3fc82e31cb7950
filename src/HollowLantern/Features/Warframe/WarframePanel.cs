using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The warframe: gears, and the systems that they drive.</summary>
public sealed class WarframePanel : DimensionPanel
{
    protected override DisplayCurrency CurrencyOf(string page) => page == "gear" ? DisplayCurrency.PrismCrystal : DisplayCurrency.DStone;
}
