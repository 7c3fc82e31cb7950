using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>Ragnarok: a furnace that eats runes, and what its ash is good for.</summary>
public sealed class RagnarokPanel : DimensionPanel
{
    protected override DisplayCurrency CurrencyOf(string page) => DisplayCurrency.Ash;
}
