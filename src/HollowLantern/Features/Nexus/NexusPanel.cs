using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The nexus: a quantum core, and the network that it feeds.</summary>
public sealed class NexusPanel : DimensionPanel
{
    protected override DisplayCurrency CurrencyOf(string page) => page switch
    {
        "quantum" or "network" => DisplayCurrency.QuantumPoint,
        "overmind" => DisplayCurrency.TCrystal,
        _ => DisplayCurrency.Ether,
    };
}
