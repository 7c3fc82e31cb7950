/*
 * Holds compile-time constants only, with no state or logic; their values are copied into the code
 * that uses them, so other assemblies must be rebuilt after a change.
 */
namespace MasterData;

/// <summary>Numbers that rules and screens share.</summary>
public static partial class M
{
    public const int WeaponSlotCount = 5;
    public const int StandardBoardSize = 12;
    public const int MysticCubeSlotCount = 9;
    public const int DimensionalSystemSlotCount = 9;
    public const int TempleOfChaosDeckSize = 3;
    public const int LagrangePointDeckSize = 3;
    public const int PresetCountMax = 5;

    public const int MissionId_Attendance = 10401;
    /// <summary>
    /// Shop ids are strings, like the keys of ShopRows, and match by exact case.
    /// </summary>
    public const string ShopId_Surprise = "sp";
    public const string ShopId_PiggyBank = "pb";
    public const string ShopId_Science = "science";

    public const float ScienceRankUpSpeed = 0.5f;
    public const float QuantumRankUpSpeed = 0.5f;

    public const int ProfileIcon_Card_UnlockLevel = 5;
    public const int ProfileIcon_Innovation_UnlockLevel = 100;
    public const int ProfileIcon_Quantum_UnlockLevel = 50;
    public const int ProfileIcon_Ash_UnlockLevel = 50;
}
