using static MasterData.MasterElementType;
using BonusInfo = HollowLantern.UpgradeStatus.BonusInfo;

namespace HollowLantern;

/// <summary>In which order the sources of a stat are told: roughly as the player meets them.</summary>
internal static class BonusOrder
{
    private static readonly MasterElementType[] _order =
    [
        BuffEvent, ConsumableItem, Booster, PrestigeBonusPoint,
        Card, DivineBeast, Challenge, Research,
        CommonUpgrade, EpicUpgrade, EpicWeaponUpgrade, SoulUpgrade, SoulAltar,
        Innovation, ScienceRank, DevilOrderUpgrade, WarAIRank, GoldenCubeRank,
        TruthTreeUpgrade, MeditationUpgrade, TruthPath, TruthUpgrade, MysticCube, EternityCube,
        Tachyon, ChaosChamber, Exploration, SimulationRoom, KardashevDevice,
        DimensionUpgrade, DimensionalSystem,
        Oracle, OracleBlessing, OracleMiracle, OracleRevelation, OracleDestiny,
        Nexus, QuantumRank, QuantumCore, QuantumUpgrade, TEngineUpgrade, Overmind,
        Ragnarok, DoomRank, Doomfire, AshUpgrade,
    ];

    /// <summary>
    /// Sorts the lines of a stat. Sources without a place here, such as ranks, only go by their index, so that two comparisons can
    /// contradict a third: each line moves up until the one above it may stay there, which always comes to an end.
    /// </summary>
    public static void Sort(List<BonusInfo> lines)
    {
        for (var i = 1; i < lines.Count; i++)
        {
            var (line, place) = (lines[i], i);
            for (; place > 0 && Compare(line, lines[place - 1]) < 0; place--) lines[place] = lines[place - 1];
            lines[place] = line;
        }
    }

    private static int Compare(BonusInfo a, BonusInfo b)
    {
        var (first, second) = (Array.IndexOf(_order, a.Category), Array.IndexOf(_order, b.Category));
        return first >= 0 && second >= 0 && first != second ? first.CompareTo(second) : a.Index.CompareTo(b.Index);
    }
}
