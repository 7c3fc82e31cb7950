using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The oracle, whose candle of years gives miracles, revelations and destiny.</summary>
public sealed class OraclePanel : DimensionPanel
{
    protected override DisplayCurrency CurrencyOf(string page) => page switch
    {
        "blessing" => DisplayCurrency.BlessingEnergy,
        "miracle" or "revelation" => DisplayCurrency.MiracleCrystal,
        "destiny" => DisplayCurrency.DestinyEnergy,
        _ => DisplayCurrency.Ether,
    };
}
