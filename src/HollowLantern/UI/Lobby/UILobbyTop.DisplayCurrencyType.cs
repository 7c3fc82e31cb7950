namespace HollowLantern;

public partial class UILobbyTop
{
    /// <summary>What the top bar can show beside the gems.</summary>
    public enum DisplayCurrencyType
    {
        None = 0,
        Gold = 1,
        Power = 2,
        Soul = 3,
        SpellBook = 4,
        Mileage = 5,
        SciencePoint = 6,
        Ether = 7,
        Tachyon = 8,
        TruthCrystal = 9,
        DStone = 10,
        PrismCrystal = 11,
        PrismKey = 12,
        ChallengeExTicket = 13,
        BlessingEnergy = 14,
        MiracleCrystal = 15,
        RevelationLight = 16,
        DestinyEnergy = 17,
        QuantumPoint = 18,
        TCrystal = 19,
        Ash = 20,
    }
}
