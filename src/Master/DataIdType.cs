namespace MasterData;

/// <summary>What an id stands for: its thousands tell. Ids below 1000, such as ranks, have no kind.</summary>
public enum DataIdType
{
    None = 0,
    Block = 2,
    Research = 3,
    EpicUpgrade = 4,
    Weapon = 5,
    Card = 6,
    Character = 7,
    ConsumableItem = 8,
    DivineBeast = 9,
    Mission = 10,
    Innovation = 11,
    ProfileFrame = 12,
    ProfileIcon = 13,
    TruthTree = 14,
    Artifact = 15,
    DimensionTech = 16,
    ProfileBanner = 17,
    Buff = 18,
    CommonUpgrade = 19,
    QuantumUpgrade = 20,
    DimensionalGear = 21,
    Revelation = 22,
    TruthUpgrade = 23,
}
