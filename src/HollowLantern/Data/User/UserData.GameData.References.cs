/*
 * Turns a kind of progress into a whole number. GetUpgradeReferValue returns two types as they
 * are, and lifts what ReferredCount finds for the others to at least 1. ReferredCount reads ranks
 * and levels, or sums up dictionaries with Total. The types for divine beasts and challenges read
 * Data, which must be set for them.
 */
using static MasterData.MasterUpgradeReferType;

namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>A count that the bonus of an innovation grows with.</summary>
        int GetUpgradeReferValue(MasterUpgradeReferType type, UpgradeStatus? upgradeStatus);
    }

    public partial class GameData
    {
        /// <summary>
        /// Without a weapon the index -1 gives 0, and the floor makes it 1. TruthTreeUpgrade has no
        /// floor and is 0 with an empty tree.
        /// </summary>
        public int GetUpgradeReferValue(MasterUpgradeReferType type, UpgradeStatus? upgradeStatus) => type switch
        {
            MasterUpgradeReferType.TruthTreeUpgrade => _truthTreeUpgrades.Count,
            MasterUpgradeReferType.DimensionRank => _dimensionRank,
            _ => Math.Max(ReferredCount(type, upgradeStatus), 1),
        };

        /// <summary>
        /// Some counts leave out the starting level: a weapon of level 5 adds 4, and a quantum rank
        /// of 3 gives 2. Quantum ranks 1 and 2 both end as 1 once the caller has applied its floor.
        /// DevilOrderRank, WarAIRank and GoldenCubeRank carry the enum's name because the bare
        /// names mean members of this class.
        /// </summary>
        private int ReferredCount(MasterUpgradeReferType type, UpgradeStatus? upgradeStatus) => type switch
        {
            ResearchTier => _tier,
            AllResearchLevel => TotalLevel(_researches),
            WeaponCount => _unlockedWeaponIndex + 1,
            AllWeaponEnhanceLevel => Total(_weapons, static weapon => Math.Max(weapon.Level - 1, 0)),
            FieldMax => _unlockedField,
            AllCardLevel => Total(_cards, static card => card.Level),
            AllSoulUpgradeLevel => TotalLevel(_soulUpgrades),
            AllSoulEnhanceLevel => TotalLevel(_soulEnhances),
            AllDivineBeastLevel => Total(Data._divineBeasts, static beast => beast.Level),
            AllDivineBeastExLevel => Total(Data._divineBeasts, static beast => beast.Ex),
            ChallengeWallDistance => Data.ChallengeWall.Distance,
            ChallengeLicenceRank => Data.ChallengeLicence.Level,
            ChallengeChaosStage => Data.ChallengeChaos.UnlockedStage - 1,
            ChallengeLagrangeStage => Data.ChallengeLagrange.UnlockedStage,
            MasterUpgradeReferType.ScienceRank => GetScienceRank(upgradeStatus),
            MasterUpgradeReferType.DevilOrderRank => DevilOrderRank,
            MasterUpgradeReferType.WarAIRank => WarAIRank,
            MasterUpgradeReferType.GoldenCubeRank => GoldenCubeRank,
            MasterUpgradeReferType.Rank => _rank,
            AllInnovationResearchLevel => TotalLevel(_innovationUpgrades),
            MasterUpgradeReferType.QuantumRank => _quantumRank - 1,
            MasterUpgradeReferType.DestinyRank => _destinyRank - 1,
            MasterUpgradeReferType.DoomRank => _doomRank - 1,
            CivilLevel => Total(_explorationDimensions, static dimension => dimension.CivilLevel),
            Enlightenment => _enlightenLevel,
            Ascension => _ascensionLevel,
            _ => 1,
        };

        private static int TotalLevel(Dictionary<int, UpgradeData> upgrades) => Total(upgrades, static upgrade => upgrade.Level);
        /// <summary>
        /// Such a record has two levels and both count, so 3 and 2 add 5.
        /// </summary>
        private static int TotalLevel(Dictionary<int, SoulUpgradeData> upgrades) =>
            Total(upgrades, static upgrade => upgrade.DmgBonusLevel + upgrade.EnhanceCostDownLevel);

        /// <summary>
        /// An empty dictionary gives 0, and what has no record adds nothing.
        /// </summary>
        private static int Total<T>(Dictionary<int, T> records, Func<T, int> count)
        {
            var total = 0;
            foreach (var record in records.Values) total += count(record);
            return total;
        }
    }
}
