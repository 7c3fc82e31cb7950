/*
 * Answers by grade how many copies a merge takes, what it costs besides them, and what dissolving
 * a copy gives back. The numbers come from the master data, artifacts from ArtifactSetting and
 * gears from DimensionalGearSetting; the grade alone picks which of them apply. Both dissolve
 * methods check the element type first, then build their pair through local helpers or
 * MysticReward, which end in DissolveReward. The two Exist checks run the same calculation and
 * look whether anything valid came out. Nothing is stored or changed here.
 */
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

/// <summary>What merging artifacts takes besides them.</summary>
public readonly record struct ArtifactMergeCost(int PrismCrystal, int PrismStone, int MysticToken);

/// <summary>What merging gears takes besides them.</summary>
public readonly record struct DimensionalGearMergeCost(int PrismCrystal, int PrismStone, int MysticToken);

/// <summary>Merging artifacts and gears, and dissolving them.</summary>
public static partial class Expression
{
    /// <summary>How many of a grade become one of the next.</summary>
    public static int ArtifactMergeSourceCount(MasterExtendedGradeType grade) => grade switch
    {
        < EpicPlus => 3,
        Mystic or MysticPlus => 1,
        _ => 2,
    };

    /// <inheritdoc cref="ArtifactMergeSourceCount"/>
    public static int DimensionalGearMergeSourceCount(MasterExtendedGradeType grade) => ArtifactMergeSourceCount(grade);

    /// <summary>
    /// Below EpicPlus the cost is default, so all three numbers are zero. From there up the
    /// currency shifts with the grade: crystals up to LegendaryPlus, stones for LegendaryPlus2,
    /// stones and tokens from Mystic on. The last arm takes MysticPlus and whatever has no arm of
    /// its own, so a new grade above it would silently get the same cost.
    /// </summary>
    public static ArtifactMergeCost ArtifactMergeExtraCost(MasterExtendedGradeType grade)
    {
        // Read before the switch, so the master data must be loaded even for grades that cost
        // nothing.
        var s = M.Data.ArtifactSetting;
        return grade switch
        {
            < EpicPlus => default,
            EpicPlus => new(s.MergeEpicPlus, 0, 0),
            Legendary => new(s.MergeLegend, 0, 0),
            LegendaryPlus => new(s.MergeLegendPlus, 0, 0),
            LegendaryPlus2 => new(0, s.MergeLegendPlus2, 0),
            Mystic => new(0, s.MergeMysticPrism, s.MergeMysticToken),
            _ => new(0, s.MergeMysticPlusPrism, s.MergeMysticPlusToken),
        };
    }

    /// <summary>
    /// Same shape as for artifacts, with the gear settings. The result is a type of its own, while
    /// ItemKind.MergeCost returns ArtifactMergeCost, so this method can't be assigned there without
    /// converting the three numbers.
    /// </summary>
    public static DimensionalGearMergeCost DimensionalGearMergeExtraCost(MasterExtendedGradeType grade)
    {
        var s = M.Data.DimensionalGearSetting;
        return grade switch
        {
            < EpicPlus => default,
            EpicPlus => new(s.MergeEpicPlus, 0, 0),
            Legendary => new(s.MergeLegend, 0, 0),
            LegendaryPlus => new(s.MergeLegendPlus, 0, 0),
            LegendaryPlus2 => new(0, s.MergeLegendPlus2, 0),
            Mystic => new(0, s.MergeMysticPrism, s.MergeMysticToken),
            _ => new(0, s.MergeMysticPlusPrism, s.MergeMysticPlusToken),
        };
    }

    /// <summary>Up to two rewards; an empty one is none.</summary>
    public static (ElementInfo, ElementInfo) ArtifactDissolveReward(ElementId elementId)
    {
        // Another element type gets the empty pair rather than an exception, so callers can ask
        // about any id.
        if (elementId.Type != MasterElementType.Artifact) return default;
        var s = M.Data.ArtifactSetting;
        return elementId.Grade switch
        {
            Common => Crystals(s.DsCommon),
            Superior => Crystals(s.DsSuperior),
            Rare => Crystals(s.DsRare),
            Heroic => Crystals(s.DsHeroic),
            HeroicPlus => Crystals(s.DsHeroicPlus),
            Epic => Crystals(s.DsEpic),
            EpicPlus => Crystals(s.DsEpicPlus),
            Legendary => Crystals(s.DsLegend),
            LegendaryPlus => Crystals(s.DsLegendPlus),
            LegendaryPlus2 => Crystals(s.DsLegendPlus2),
            Mystic => MysticReward(elementId, s.DsMysticToken, null),
            MysticPlus => MysticReward(elementId, s.DsMysticPlusToken, s.DsMysticPlusPrism),
            MysticPlus2 => MysticReward(elementId, s.DsMysticPlus2Token, s.DsMysticPlus2Prism),
            _ => default,
        };

        (ElementInfo, ElementInfo) Crystals(int count) => (DissolveReward(elementId, MasterElementType.PrismCrystal, count), default);
    }

    /// <inheritdoc cref="ArtifactDissolveReward"/>
    public static (ElementInfo, ElementInfo) DimensionalGearDissolveReward(ElementId elementId)
    {
        // Gears pay in DShard up to LegendaryPlus2 and in tokens and stones from Mystic on. Common
        // and Superior have no arm, so they fall through to the empty pair, unlike artifacts of
        // those grades.
        if (elementId.Type != MasterElementType.DimensionalGear) return default;
        var s = M.Data.DimensionalGearSetting;
        return elementId.Grade switch
        {
            Rare => Shards(s.DsRare),
            Heroic => Shards(s.DsHeroic),
            HeroicPlus => Shards(s.DsHeroicPlus),
            Epic => Shards(s.DsEpic),
            EpicPlus => Shards(s.DsEpicPlus),
            Legendary => Shards(s.DsLegend),
            LegendaryPlus => Shards(s.DsLegendPlus),
            LegendaryPlus2 => Shards(s.DsLegendPlus2),
            Mystic => MysticReward(elementId, s.DsMysticToken, null),
            MysticPlus => MysticReward(elementId, s.DsMysticPlusToken, s.DsMysticPlusPrism),
            MysticPlus2 => MysticReward(elementId, s.DsMysticPlus2Token, s.DsMysticPlus2Prism),
            _ => default,
        };

        (ElementInfo, ElementInfo) Shards(int count) => (DissolveReward(elementId, MasterElementType.DShard, count), default);
    }

    /// <summary>
    /// Null stones leave the second reward empty, as for Mystic. A zero is not null: it still makes
    /// a PrismStone entry, with a count of 0.
    /// </summary>
    private static (ElementInfo, ElementInfo) MysticReward(ElementId elementId, int tokens, int? stones) => (
        DissolveReward(elementId, MasterElementType.MysticToken, tokens),
        stones is { } count ? DissolveReward(elementId, MasterElementType.PrismStone, count) : default);

    /// <summary>
    /// The game mode is taken over from the dissolved copy, so the reward belongs to the same mode.
    /// </summary>
    private static ElementInfo DissolveReward(ElementId elementId, MasterElementType type, int count) => new() { GameMode = elementId.GameMode, Type = type, FreeCount = count };

    /// <summary>
    /// The var pattern only names the two halves and matches whatever comes; the validity test
    /// after it decides.
    /// </summary>
    public static bool IsArtifactDissolveRewardExist(ElementId elementId) => ArtifactDissolveReward(elementId) is var (first, second) && (first.IsValid || second.IsValid);
    public static bool IsDimensionalGearDissolveRewardExist(ElementId elementId) => DimensionalGearDissolveReward(elementId) is var (first, second) && (first.IsValid || second.IsValid);
}
