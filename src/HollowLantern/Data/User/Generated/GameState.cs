// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>The progress of one game mode, to look at and not to change.</summary>
    public partial interface IReadOnlyGameData
    {
        /// <summary>
        /// The mode this progress belongs to. CopySlot carries it over with the shop, the mine and
        /// the surprise, while CopyRun and CopyPermanent leave it alone, so progress can move
        /// between two objects without changing the mode they stand for.
        /// </summary>
        MasterGameModeType GameMode { get; }
        /// <summary>
        /// The field being played. None of the other field numbers is worked out from it. With 40
        /// bought in this run and 55 reached earlier, UnlockedField is 40 and AchievedField is 55;
        /// a reset may lower the first but not the second.
        /// </summary>
        int Field { get; }
        /// <summary>The highest one bought in this run.</summary>
        int UnlockedField { get; }
        /// <summary>No reset lowers it.</summary>
        int AchievedField { get; }
        /// <summary>Where to go next; 0 for nowhere.</summary>
        int SelectedField { get; }
        /// <summary>Seconds until the selected field is entered.</summary>
        float FieldChangeTimer { get; }
        /// <summary>In this run.</summary>
        int MaxClearedField { get; }
        /// <summary>
        /// The current tier, stored apart from the entries in Tiers. GetTierData(Tier) gives the
        /// entry that goes with it, and gives a blank one when the dictionary has none for that
        /// number.
        /// </summary>
        int Tier { get; }
        /// <summary>
        /// The current rank. A prestige may lower it, so AchievedRank has to be a number of its own
        /// and can't be worked out from this one.
        /// </summary>
        int Rank { get; }
        /// <summary>No prestige lowers it.</summary>
        int AchievedRank { get; }
        /// <summary>
        /// A long, so it counts whole pieces and ends at about 9.2 × 10^18, where C# arithmetic
        /// wraps round unless it is checked. Gold and its like are LargeNumber instead.
        /// </summary>
        long PrismCrystal { get; }
        long PrismStone { get; }
        long MysticToken { get; }
        long EternalToken { get; }
        /// <summary>
        /// Gold is five separate numbers: the amount, its Max, and totals for all time, for the
        /// rank and for the dimension. No getter derives one from another, so code that changes the
        /// amount must also update each of the others that should follow.
        /// </summary>
        LargeNumber Gold { get; }
        LargeNumber GoldMax { get; }
        LargeNumber GoldTotalAllTime { get; }
        LargeNumber GoldTotalRank { get; }
        LargeNumber GoldTotalDimension { get; }
        /// <summary>
        /// Power has the same five numbers as gold, under the same endings. A rule that changes the
        /// totals of one usually needs a look at the other.
        /// </summary>
        LargeNumber Power { get; }
        LargeNumber PowerMax { get; }
        LargeNumber PowerTotalAllTime { get; }
        LargeNumber PowerTotalRank { get; }
        LargeNumber PowerTotalDimension { get; }
        /// <summary>
        /// Soul has four numbers, not five: there is no total for the rank. Code written for gold
        /// or power can't be taken over for soul without dropping that part.
        /// </summary>
        LargeNumber Soul { get; }
        LargeNumber SoulMax { get; }
        LargeNumber SoulTotalAllTime { get; }
        LargeNumber SoulTotalDimension { get; }
        /// <summary>They raise cards.</summary>
        long SpellBook { get; }
        /// <summary>Tickets for cards, by their kind.</summary>
        IReadOnlyDictionary<MasterGachaTicketType, long> CardTickets { get; }
        /// <summary>
        /// From here on a LargeNumber currency has three numbers: the amount, its Max and the total
        /// of all time. Code that treats the currencies alike can't count on a total for the rank
        /// or the dimension.
        /// </summary>
        LargeNumber SciencePoint { get; }
        LargeNumber SciencePointMax { get; }
        LargeNumber SciencePointTotalAllTime { get; }
        /// <summary>A prestige takes one while there are any.</summary>
        long PrestigeBonusPoint { get; }
        /// <summary>
        /// Ether has the same three numbers as the science points, but as long. They are whole, and
        /// they have the fixed upper end that long has.
        /// </summary>
        long Ether { get; }
        long EtherMax { get; }
        long EtherTotalAllTime { get; }
        /// <summary>
        /// Only the amount is kept for this one and for the stones below, with neither a Max nor a
        /// total. How much was ever gained can't be found again from here once some is spent.
        /// </summary>
        long TruthCrystal { get; }
        long TruthStone { get; }
        LargeNumber Tachyon { get; }
        LargeNumber TachyonMax { get; }
        LargeNumber TachyonTotalAllTime { get; }
        LargeNumber DStone { get; }
        LargeNumber DStoneMax { get; }
        LargeNumber DStoneTotalAllTime { get; }
        LargeNumber BlessingEnergy { get; }
        LargeNumber BlessingEnergyMax { get; }
        LargeNumber BlessingEnergyTotalAllTime { get; }
        LargeNumber MiracleCrystal { get; }
        LargeNumber MiracleCrystalMax { get; }
        LargeNumber MiracleCrystalTotalAllTime { get; }
        LargeNumber RevelationLight { get; }
        LargeNumber RevelationLightMax { get; }
        LargeNumber RevelationLightTotalAllTime { get; }
        LargeNumber DestinyEnergy { get; }
        LargeNumber DestinyEnergyMax { get; }
        LargeNumber DestinyEnergyTotalAllTime { get; }
        LargeNumber QuantumPoint { get; }
        LargeNumber QuantumPointMax { get; }
        LargeNumber QuantumPointTotalAllTime { get; }
        LargeNumber TCrystal { get; }
        LargeNumber TCrystalMax { get; }
        LargeNumber TCrystalTotalAllTime { get; }
        LargeNumber Ash { get; }
        LargeNumber AshMax { get; }
        LargeNumber AshTotalAllTime { get; }
        /// <summary>Bullets of the default weapon in hand.</summary>
        int Bullet { get; }
        Timestamp LastPrestigeTimestamp { get; }
        Timestamp LastDimensionWarpTimestamp { get; }
        /// <summary>When the next day begins for this mode.</summary>
        Timestamp DailyResetTimestamp { get; }
        /// <summary>
        /// The entries that are really stored, by tier. Use this to ask whether a tier has an
        /// entry; GetTierData can't tell, because it answers for a missing one too.
        /// </summary>
        IReadOnlyDictionary<int, TierData> Tiers { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        TierData GetTierData(int tier);
        IReadOnlyDictionary<int, RankData> Ranks { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        RankData GetRankData(int rank);
        /// <summary>Gained in this run, in their order.</summary>
        IReadOnlyList<RankSpecialBonusData> RankSpecialBonuses { get; }
        /// <summary>How many of each came today.</summary>
        IReadOnlyDictionary<int, BlockData> Blocks { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        BlockData GetBlockData(int id);
        /// <summary>
        /// Entries of the same type as the other UpgradeData dictionaries, with ids of their own.
        /// The compiler won't notice when an id of another system is looked up here; the answer is
        /// then just a blank or a wrong entry.
        /// </summary>
        IReadOnlyDictionary<int, UpgradeData> Researches { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetResearchData(int id);
        /// <summary>Of this run.</summary>
        int SoulAltarLevel { get; }
        /// <summary>
        /// Stored beside SoulAltarLevel and not worked out from it. That one speaks of this run
        /// alone, so this number is what remains to tell how far the altar got before.
        /// </summary>
        int AchievedSoulAltarLevel { get; }
        /// <summary>
        /// Has the same entry type as SoulEnhances but is a dictionary of its own. Id 5 here says
        /// nothing about id 5 there, and swapping the two still compiles.
        /// </summary>
        IReadOnlyDictionary<int, SoulUpgradeData> SoulUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        SoulUpgradeData GetSoulUpgradeData(int id);
        IReadOnlyDictionary<int, SoulUpgradeData> SoulEnhances { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        SoulUpgradeData GetSoulEnhanceData(int id);
        /// <summary>
        /// Stored as a number, next to the experience. No getter turns ScienceRankExp into a rank,
        /// so whoever adds experience also has to raise the rank.
        /// </summary>
        int ScienceRank { get; }
        LargeNumber ScienceRankExp { get; }
        /// <summary>Seconds not yet turned into points.</summary>
        double SciencePointProduction { get; }
        /// <summary>
        /// Belongs with SciencePointProduction: that one holds seconds, this one a moment.
        /// CopyPermanent takes both, and code that sets one should think of the other, or time may
        /// be counted twice or lost.
        /// </summary>
        Timestamp SciencePointProductionTimestamp { get; }
        /// <summary>
        /// The first of four production levels, one each for the Innovation Lab, Devil Order, War
        /// AI and Golden Cube. They are stored apart and no getter adds them up.
        /// </summary>
        int SciencePointProductionInnovationLabLevel { get; }
        int SciencePointProductionDevilOrderLevel { get; }
        int SciencePointProductionWarAILevel { get; }
        int SciencePointProductionGoldenCubeLevel { get; }
        IReadOnlyDictionary<int, UpgradeData> InnovationUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetInnovationUpgradeData(int id);
        /// <summary>
        /// Devil Order has two ranks, each with its own experience: one for science points, one for
        /// souls. War AI pairs science points with power, and Golden Cube pairs them with gold, so
        /// a change to the rules of one has two counterparts to check.
        /// </summary>
        int DevilOrderSciencePointRank { get; }
        int DevilOrderSoulRank { get; }
        LargeNumber DevilOrderRankExpSciencePoint { get; }
        LargeNumber DevilOrderRankExpSoul { get; }
        IReadOnlyDictionary<int, UpgradeData> DevilOrderUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetDevilOrderUpgradeData(int id);
        int WarAISciencePointRank { get; }
        int WarAIPowerRank { get; }
        LargeNumber WarAIRankExpSciencePoint { get; }
        LargeNumber WarAIRankExpPower { get; }
        /// <summary>0 for none.</summary>
        int WarAILearningTarget { get; }
        /// <summary>Seconds towards the next period.</summary>
        double WarAILearning { get; }
        /// <summary>
        /// Goes with WarAILearning, which holds the seconds gathered so far, and
        /// WarAILearningTarget, which says what they are for. When the target is 0 there is nothing
        /// for the seconds to count towards.
        /// </summary>
        Timestamp WarAILearningTimestamp { get; }
        /// <summary>
        /// This dictionary and the next have no Get method to fill in for a missing id. The indexer
        /// throws KeyNotFoundException for one, so use TryGetValue and decide what nothing means.
        /// </summary>
        IReadOnlyDictionary<int, long> WarAILearningCount { get; }
        IReadOnlyDictionary<int, LargeNumber> WarAILearningBonus { get; }
        IReadOnlyDictionary<int, UpgradeData> WarAIUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetWarAIUpgradeData(int id);
        int GoldenCubeSciencePointRank { get; }
        int GoldenCubeGoldRank { get; }
        LargeNumber GoldenCubeRankExpSciencePoint { get; }
        LargeNumber GoldenCubeRankExpGold { get; }
        /// <summary>
        /// The state of a golden power is spread over four dictionaries: progress, speed, moment
        /// and level. Nothing in the class keeps their keys the same, so an id found in one has to
        /// be looked up in each of the others with TryGetValue.
        /// </summary>
        IReadOnlyDictionary<int, LargeNumber> GoldenCubeGoldenPowerProgress { get; }
        IReadOnlyDictionary<int, LargeNumber> GoldenCubeGoldenPowerSpeed { get; }
        IReadOnlyDictionary<int, Timestamp> GoldenCubeGoldenPowerTimestamp { get; }
        IReadOnlyDictionary<int, int> GoldenCubeGoldenPowerLevel { get; }
        /// <summary>Also the powers that are unlocked.</summary>
        IReadOnlyDictionary<int, UpgradeData> GoldenCubeUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetGoldenCubeUpgradeData(int id);
        /// <summary>Owned nodes, all at level 1.</summary>
        IReadOnlyDictionary<int, UpgradeData> TruthTreeUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetTruthTreeUpgradeData(int id);
        Timestamp TruthTreeEtherCreationTimestamp { get; }
        /// <summary>Its start; 0 while nobody meditates.</summary>
        Timestamp MeditationTimestamp { get; }
        /// <summary>
        /// Both this cost and the next one are stored and not computed when read. Code that moves
        /// on to the next meditation has to write them, or the old prices go on being shown.
        /// </summary>
        int MeditationCost { get; }
        int MeditationCostNext { get; }
        bool IsMeditationAuto { get; }
        /// <summary>The latest last.</summary>
        IReadOnlyList<MeditationHistoryData> MeditationHistory { get; }
        IReadOnlyDictionary<int, UpgradeData> MeditationUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetMeditationUpgradeData(int id);
        /// <summary>By the bonus of a skill.</summary>
        IReadOnlyDictionary<int, double> MeditationBonuses { get; }
        /// <summary>
        /// The level of the whole, followed by three tracks: soul, mind and truth. Each track has a
        /// level, a progress and a moment of its own, and no getter works out this level from
        /// theirs.
        /// </summary>
        int EnlightenLevel { get; }
        int EnlightenSoulLevel { get; }
        LargeNumber EnlightenSoulProgress { get; }
        Timestamp EnlightenSoulTimestamp { get; }
        int EnlightenMindLevel { get; }
        LargeNumber EnlightenMindProgress { get; }
        Timestamp EnlightenMindTimestamp { get; }
        int EnlightenTruthLevel { get; }
        LargeNumber EnlightenTruthProgress { get; }
        Timestamp EnlightenTruthTimestamp { get; }
        /// <summary>Paths finished today.</summary>
        int TruthPathGridCompletedCount { get; }
        int TruthPathGridCost { get; }
        /// <summary>
        /// The grids to choose from. TruthPathGridSelectedIndex points into this list by position,
        /// so taking a grid out or putting one in front changes which one is selected.
        /// </summary>
        IReadOnlyList<TruthPathGridData> TruthPathGridDataList { get; }
        /// <summary>
        /// A position in TruthPathGridDataList, given out without a range check. A new object has
        /// an empty list and the index 0, and 0 is not valid there, so compare it with Count first.
        /// </summary>
        int TruthPathGridSelectedIndex { get; }
        TruthPathPlayData TruthPathPlayData { get; }
        IReadOnlyDictionary<int, UpgradeData> TruthPathUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetTruthPathUpgradeData(int id);
        /// <summary>
        /// Has no Get method, so a bonus that isn't there needs TryGetValue. With GetValueOrDefault
        /// it reads as 0.0.
        /// </summary>
        IReadOnlyDictionary<int, double> TruthPathBonuses { get; }
        IReadOnlyDictionary<int, UpgradeData> TruthUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetTruthUpgradeData(int id);
        /// <summary>
        /// Built like the Enlighten group: one level for the whole and three tracks with level,
        /// progress and moment. The tracks here are mind, time and truth, not soul, mind and truth.
        /// </summary>
        int AscensionLevel { get; }
        int AscensionMindLevel { get; }
        LargeNumber AscensionMindProgress { get; }
        Timestamp AscensionMindTimestamp { get; }
        int AscensionTimeLevel { get; }
        LargeNumber AscensionTimeProgress { get; }
        Timestamp AscensionTimeTimestamp { get; }
        int AscensionTruthLevel { get; }
        LargeNumber AscensionTruthProgress { get; }
        Timestamp AscensionTruthTimestamp { get; }
        /// <summary>
        /// Keyed by long, although GetArtifactData takes an ExtendedGradeItemId. The id converts to
        /// long by itself, so the typed id can be used for a lookup here too.
        /// </summary>
        IReadOnlyDictionary<long, ArtifactData> Artifacts { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        ArtifactData GetArtifactData(ExtendedGradeItemId id);
        IReadOnlyDictionary<int, MysticCubeData> MysticCubes { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        MysticCubeData GetMysticCubeData(int id);
        IReadOnlyDictionary<int, EternityCubeData> EternityCubes { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        EternityCubeData GetEternityCubeData(int id);
        /// <summary>
        /// The flag says off, so the plain default, false, means that production runs. A save
        /// without this value therefore reads as running, the opposite of
        /// IsMiracleCrystalCreationOn. Mind the turned sense when showing it as a switch.
        /// </summary>
        bool IsTachyonProductionOff { get; }
        Timestamp TachyonProductionTimestamp { get; }
        /// <summary>Ether for each batch.</summary>
        long TachyonProductionEther { get; }
        /// <summary>The step by which players change the batch.</summary>
        long TachyonProductionUnit { get; }
        int TachyonProductionLevel { get; }
        /// <summary>
        /// Three separate numbers follow, for the map, the ruin and Lagrange. They are int and not
        /// bool, so test them against a number and not as a yes or no.
        /// </summary>
        int ChaosChamberMapUnlock { get; }
        int ChaosChamberRuinUnlock { get; }
        int ChaosChamberLagrangeUnlock { get; }
        IReadOnlyDictionary<int, UpgradeData> DropControlUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetDropControlUpgradeData(int id);
        /// <summary>
        /// The values are kept apart from DropControlUpgrades. There is no Get method for them, so
        /// an id without a value has to be handled by the caller.
        /// </summary>
        IReadOnlyDictionary<int, int> DropControlValues { get; }
        Timestamp ExplorationTimestamp { get; }
        int ExplorationSimulationCoreLevel { get; }
        /// <summary>
        /// Keyed by the id of an area, the number that GetExplorationDimensionData puts into AreaId
        /// when it finds no entry.
        /// </summary>
        IReadOnlyDictionary<int, ExplorationDimensionData> ExplorationDimensions { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        ExplorationDimensionData GetExplorationDimensionData(int areaId);
        /// <summary>
        /// Unlike the dimensions above it, this has no method that makes up a blank entry. A caller
        /// has to be ready for an area that isn't there.
        /// </summary>
        IReadOnlyDictionary<int, ExplorationAreaData> ExplorationAreas { get; }
        Timestamp RulerTimestamp { get; }
        int DimensionRank { get; }
        Timestamp WheelOfLifeProductionTimestamp { get; }
        /// <summary>Produced, but not yet counted for missions.</summary>
        double WheelOfLifeMissionSeconds { get; }
        int WheelOfLifeAccelLevel { get; }
        /// <summary>Counted in accelerated seconds.</summary>
        double WheelOfLifeAccelTimeSeconds { get; }
        /// <summary>Owned ones, all at level 1.</summary>
        IReadOnlyDictionary<int, UpgradeData> DimensionTechUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetDimensionTechUpgradeData(int id);
        bool IsOracleActivated { get; }
        Timestamp BlessingTimestamp { get; }
        int BlessingAccelLevel { get; }
        /// <summary>Counted in accelerated seconds.</summary>
        double BlessingTimeSeconds { get; }
        /// <summary>
        /// Here the default, false, means that nothing is created. It takes a written true to
        /// start, both in a new object and after loading a save that lacks the value.
        /// </summary>
        bool IsMiracleCrystalCreationOn { get; }
        Timestamp MiracleCrystalConversionTimestamp { get; }
        /// <summary>The energy in the converter.</summary>
        LargeNumber MiracleCrystalConversion { get; }
        long TotalMiracleCount { get; }
        Timestamp RevelationLightCreationTimestamp { get; }
        IReadOnlyDictionary<int, UpgradeData> RevelationUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetRevelationUpgradeData(int id);
        int DestinyRank { get; }
        /// <summary>What was put into each.</summary>
        IReadOnlyDictionary<int, LargeNumber> DestinyUpgrades { get; }
        bool IsNexusActivated { get; }
        /// <summary>
        /// Rank and experience are stored side by side, as with ScienceRank. Adding to
        /// QuantumRankExp doesn't move this number.
        /// </summary>
        int QuantumRank { get; }
        LargeNumber QuantumRankExp { get; }
        /// <summary>Seconds towards the next point.</summary>
        double QuantumPointProduction { get; }
        /// <summary>
        /// The moment that goes with the seconds in QuantumPointProduction. The pair works like the
        /// one for science points, so setting one without the other can count time twice or lose
        /// it.
        /// </summary>
        Timestamp QuantumPointProductionTimestamp { get; }
        int QuantumPointProductionQuantumLevel { get; }
        int QuantumPointProductionScienceLevel { get; }
        IReadOnlyDictionary<int, UpgradeData> QuantumUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetQuantumUpgradeData(int id);
        /// <summary>
        /// Six numbers follow: Oracle, Nexus and Ragnarok, and then the same three for their
        /// expansions. They are int, not bool, and no getter gives their sum.
        /// </summary>
        int NetworkHubOracleConnected { get; }
        int NetworkHubNexusConnected { get; }
        int NetworkHubRagnarokConnected { get; }
        int NetworkHubOracleExpansionConnected { get; }
        int NetworkHubNexusExpansionConnected { get; }
        int NetworkHubRagnarokExpansionConnected { get; }
        IReadOnlyDictionary<int, UpgradeData> NetworkHubUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetNetworkHubUpgradeData(int id);
        /// <summary>
        /// Keyed by long, like Artifacts, while GetDimensionalGearData takes the typed id. An
        /// artifact and a gear are looked up in different dictionaries, even when their ids turn
        /// into the same number.
        /// </summary>
        IReadOnlyDictionary<long, DimensionalGearData> DimensionalGears { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        DimensionalGearData GetDimensionalGearData(ExtendedGradeItemId id);
        IReadOnlyDictionary<int, DimensionalSystemData> DimensionalSystems { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        DimensionalSystemData GetDimensionalSystemData(int id);
        bool IsRagnarokActivated { get; }
        int DoomRank { get; }
        /// <summary>Runes waiting to burn.</summary>
        long RuneIncineration { get; }
        /// <summary>
        /// Kept apart from RuneIncineration, which holds the runes that still wait. Burning 10 of
        /// 30 waiting runes has to be written twice: 20 there, and 10 more here.
        /// </summary>
        long TotalIncineratedRune { get; }
        Timestamp RuneIncinerationTimestamp { get; }
        IReadOnlyDictionary<int, UpgradeData> AshUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetAshUpgradeData(int id);
        /// <summary>What is in hand.</summary>
        IReadOnlyList<WeaponSlotData> WeaponSlots { get; }
        /// <summary>The highest one of this run; -1 for none.</summary>
        int UnlockedWeaponIndex { get; }
        /// <summary>The highest one ever; -1 for none.</summary>
        int AchievedWeaponIndex { get; }
        /// <summary>
        /// The stored entries by weapon id. WeaponSlots tells what is in hand, and the two weapon
        /// indexes tell how far the player has got; none of them is worked out from this
        /// dictionary.
        /// </summary>
        IReadOnlyDictionary<int, WeaponData> Weapons { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        WeaponData GetWeaponData(int id);
        IReadOnlyDictionary<int, CardData> Cards { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        CardData GetCardData(int id);
        /// <summary>
        /// Given out through a read-only interface, so code that only has this view gets no setters
        /// from it. SurpriseData below is given out as its own type.
        /// </summary>
        IReadOnlyShopData ShopData { get; }
        MiningData MiningData { get; }
        /// <summary>Clocks spent on the mine today.</summary>
        int MiningMagicClockUse { get; }
        SurpriseData SurpriseData { get; }
        /// <summary>
        /// Upgrades with an id range of their own, apart from every other UpgradeData dictionary.
        /// CopyRun takes them, together with the production numbers below.
        /// </summary>
        IReadOnlyDictionary<int, UpgradeData> ModeContentUpgrades { get; }
        /// <summary>One that isn't there reads as nothing but its id.</summary>
        UpgradeData GetModeContentUpgradeData(int id);
        Timestamp ModeContentScienceProductionTimestamp { get; }
        /// <summary>
        /// The first of four levels for this production: science, gold, power and soul. They are
        /// separate from the SciencePointProduction levels further up, in spite of the similar
        /// names.
        /// </summary>
        int ModeContentScienceProductionScienceLevel { get; }
        int ModeContentScienceProductionGoldLevel { get; }
        int ModeContentScienceProductionPowerLevel { get; }
        int ModeContentScienceProductionSoulLevel { get; }
    }

    /// <summary>The progress of one game mode.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class GameData : IReadOnlyGameData, ICopied<GameData>
    {
        /// <summary>
        /// The class is OptIn, so Json.NET saves just the members marked with JsonProperty, and it
        /// does so even for private fields. A field added without the mark would work until the
        /// next load and then be back at its default. The properties further down carry no mark and
        /// aren't saved.
        /// </summary>
        [JsonProperty("g")] private MasterGameModeType _gameMode;
        /// <summary>
        /// The text in quotes is what a save holds, and the C# name isn't in it. The field can be
        /// renamed freely, but with a new key the old value is no longer found and the field keeps
        /// its default. Two members with one key make Json.NET throw.
        /// </summary>
        [JsonProperty("f")] private int _field;
        [JsonProperty("f_ul")] private int _unlockedField;
        [JsonProperty("f_ac")] private int _achievedField;
        [JsonProperty("f_se")] private int _selectedField;
        [JsonProperty("f_ct")] private float _fieldChangeTimer;
        [JsonProperty("f_m")] private int _maxClearedField;
        /// <summary>
        /// The current tier is under "tr" and the dictionary of tiers under "ti". Rank is split the
        /// same way, "rk" for the number and "rd" for the entries, so check which one is meant when
        /// reading a save.
        /// </summary>
        [JsonProperty("tr")] private int _tier;
        [JsonProperty("rk")] private int _rank;
        [JsonProperty("rk_ac")] private int _achievedRank;
        [JsonProperty("_pc")] private long _prismCrystal;
        [JsonProperty("_ps")] private long _prismStone;
        [JsonProperty("_km")] private long _mysticToken;
        [JsonProperty("_ke")] private long _eternalToken;
        /// <summary>
        /// Keys of things that are owned begin with an underscore, and it matters: "_g" is gold but
        /// "g" is the game mode. The endings go on from there: "_x" for Max, "_t_a" for all time,
        /// "_t_r" for the rank and "_t_d" for the dimension.
        /// </summary>
        [JsonProperty("_g")] private LargeNumber _gold;
        [JsonProperty("_g_x")] private LargeNumber _goldMax;
        [JsonProperty("_g_t_a")] private LargeNumber _goldTotalAllTime;
        [JsonProperty("_g_t_r")] private LargeNumber _goldTotalRank;
        [JsonProperty("_g_t_d")] private LargeNumber _goldTotalDimension;
        [JsonProperty("_p")] private LargeNumber _power;
        [JsonProperty("_p_x")] private LargeNumber _powerMax;
        [JsonProperty("_p_t_a")] private LargeNumber _powerTotalAllTime;
        [JsonProperty("_p_t_r")] private LargeNumber _powerTotalRank;
        [JsonProperty("_p_t_d")] private LargeNumber _powerTotalDimension;
        /// <summary>
        /// Differs from the key of the shop by its underscore alone: "_s" is soul, "s" is the shop.
        /// Dropping it would give two members one key.
        /// </summary>
        [JsonProperty("_s")] private LargeNumber _soul;
        [JsonProperty("_s_x")] private LargeNumber _soulMax;
        [JsonProperty("_s_t_a")] private LargeNumber _soulTotalAllTime;
        [JsonProperty("_s_t_d")] private LargeNumber _soulTotalDimension;
        [JsonProperty("_sb")] private long _spellBook;
        /// <summary>
        /// Starts empty, so a save without this key still leaves a usable dictionary. A key that is
        /// there with null would overwrite it, and CreateMissing covers that case. The other
        /// collections follow the same two steps.
        /// </summary>
        [JsonProperty("_ct")] private Dictionary<MasterGachaTicketType, long> _cardTickets = [];
        /// <summary>
        /// Has its own number and isn't an entry in _cardTickets, so adding up that dictionary
        /// doesn't count these tickets.
        /// </summary>
        [JsonProperty("_ct_l_s")] private long _legendCardSelectTicket;
        [JsonProperty("_sc")] private LargeNumber _sciencePoint;
        [JsonProperty("_sc_x")] private LargeNumber _sciencePointMax;
        [JsonProperty("_sc_t_a")] private LargeNumber _sciencePointTotalAllTime;
        [JsonProperty("_pp")] private long _prestigeBonusPoint;
        [JsonProperty("_et")] private long _ether;
        [JsonProperty("_et_x")] private long _etherMax;
        [JsonProperty("_et_t_a")] private long _etherTotalAllTime;
        [JsonProperty("_th")] private long _truthSeed;
        [JsonProperty("_tc")] private long _truthCrystal;
        [JsonProperty("_ts")] private long _truthStone;
        [JsonProperty("_ty")] private LargeNumber _tachyon;
        [JsonProperty("_ty_x")] private LargeNumber _tachyonMax;
        [JsonProperty("_ty_t_a")] private LargeNumber _tachyonTotalAllTime;
        [JsonProperty("_ds")] private LargeNumber _dStone;
        [JsonProperty("_ds_x")] private LargeNumber _dStoneMax;
        [JsonProperty("_ds_t_a")] private LargeNumber _dStoneTotalAllTime;
        [JsonProperty("_be")] private LargeNumber _blessingEnergy;
        [JsonProperty("_be_x")] private LargeNumber _blessingEnergyMax;
        [JsonProperty("_be_t_a")] private LargeNumber _blessingEnergyTotalAllTime;
        /// <summary>
        /// Three keys lie close together: "_mc" is miracle crystals, "mc" is the mystic cubes, and
        /// "mc_u" and "mc_s_" belong to the mode content. Each set of values has another shape, so
        /// a mix-up shows as a failed or an empty load.
        /// </summary>
        [JsonProperty("_mc")] private LargeNumber _miracleCrystal;
        [JsonProperty("_mc_x")] private LargeNumber _miracleCrystalMax;
        [JsonProperty("_mc_t_a")] private LargeNumber _miracleCrystalTotalAllTime;
        [JsonProperty("_rl")] private LargeNumber _revelationLight;
        [JsonProperty("_rl_x")] private LargeNumber _revelationLightMax;
        [JsonProperty("_rl_t_a")] private LargeNumber _revelationLightTotalAllTime;
        /// <summary>
        /// Destiny energy is "_de", while the keys that begin with "de_" belong to Devil Order.
        /// Destiny's rank and upgrades are under "dt".
        /// </summary>
        [JsonProperty("_de")] private LargeNumber _destinyEnergy;
        [JsonProperty("_de_x")] private LargeNumber _destinyEnergyMax;
        [JsonProperty("_de_t_a")] private LargeNumber _destinyEnergyTotalAllTime;
        [JsonProperty("_qt")] private LargeNumber _quantumPoint;
        [JsonProperty("_qt_x")] private LargeNumber _quantumPointMax;
        [JsonProperty("_qt_t_a")] private LargeNumber _quantumPointTotalAllTime;
        [JsonProperty("_tx")] private LargeNumber _tCrystal;
        [JsonProperty("_tx_x")] private LargeNumber _tCrystalMax;
        [JsonProperty("_tx_t_a")] private LargeNumber _tCrystalTotalAllTime;
        [JsonProperty("_as")] private LargeNumber _ash;
        [JsonProperty("_as_x")] private LargeNumber _ashMax;
        [JsonProperty("_as_t_a")] private LargeNumber _ashTotalAllTime;
        [JsonProperty("_b")] private int _bullet;
        [JsonProperty("t_pr")] private Timestamp _lastPrestigeTimestamp;
        [JsonProperty("t_dw")] private Timestamp _lastDimensionWarpTimestamp;
        [JsonProperty("t_dy")] private Timestamp _dailyResetTimestamp;
        [JsonProperty("ti")] private Dictionary<int, TierData> _tiers = [];
        [JsonProperty("rd")] private Dictionary<int, RankData> _ranks = [];
        /// <summary>
        /// A list and not a dictionary, because the order in which the bonuses came is part of what
        /// it holds. An entry is therefore found by going through it, not by an id.
        /// </summary>
        [JsonProperty("rd_s")] private List<RankSpecialBonusData> _rankSpecialBonuses = [];
        [JsonProperty("br")] private Dictionary<int, BlockData> _blocks = [];
        /// <summary>
        /// The researches are saved under "up", with no hint of their name. Other upgrade
        /// dictionaries end in "_u" or have a key of their own.
        /// </summary>
        [JsonProperty("up")] private Dictionary<int, UpgradeData> _researches = [];
        [JsonProperty("sa")] private int _soulAltarLevel;
        [JsonProperty("sa_ac")] private int _achievedSoulAltarLevel;
        [JsonProperty("su")] private Dictionary<int, SoulUpgradeData> _soulUpgrades = [];
        [JsonProperty("se")] private Dictionary<int, SoulUpgradeData> _soulEnhances = [];
        [JsonProperty("sc_r")] private int _scienceRank;
        [JsonProperty("sc_e")] private LargeNumber _scienceRankExp;
        /// <summary>
        /// A double, so parts of a second are kept from one count to the next. Three steps of 0.4
        /// seconds add up to 1.2; an int would have dropped each of them and stayed at 0.
        /// </summary>
        [JsonProperty("sc_p")] private double _sciencePointProduction;
        [JsonProperty("sc_t")] private Timestamp _sciencePointProductionTimestamp;
        /// <summary>
        /// The last letter of these four keys names the source: i for the Innovation Lab, d for
        /// Devil Order, w for War AI and g for Golden Cube. "sc_p" without a letter is the seconds,
        /// not a level.
        /// </summary>
        [JsonProperty("sc_p_i")] private int _sciencePointProductionInnovationLabLevel;
        [JsonProperty("sc_p_d")] private int _sciencePointProductionDevilOrderLevel;
        [JsonProperty("sc_p_w")] private int _sciencePointProductionWarAILevel;
        [JsonProperty("sc_p_g")] private int _sciencePointProductionGoldenCubeLevel;
        [JsonProperty("in")] private Dictionary<int, UpgradeData> _innovationUpgrades = [];
        /// <summary>
        /// The middle letter tells rank from experience, and the last letter tells the source:
        /// "de_r_c" is the rank by science points and "de_e_s" the experience by souls. War AI and
        /// Golden Cube use the same pattern with p for power and g for gold.
        /// </summary>
        [JsonProperty("de_r_c")] private int _devilOrderSciencePointRank;
        [JsonProperty("de_r_s")] private int _devilOrderSoulRank;
        [JsonProperty("de_e_c")] private LargeNumber _devilOrderRankExpSciencePoint;
        [JsonProperty("de_e_s")] private LargeNumber _devilOrderRankExpSoul;
        [JsonProperty("de_u")] private Dictionary<int, UpgradeData> _devilOrderUpgrades = [];
        [JsonProperty("wa_r_c")] private int _warAISciencePointRank;
        [JsonProperty("wa_r_p")] private int _warAIPowerRank;
        [JsonProperty("wa_e_c")] private LargeNumber _warAIRankExpSciencePoint;
        [JsonProperty("wa_e_p")] private LargeNumber _warAIRankExpPower;
        [JsonProperty("wa_t")] private int _warAILearningTarget;
        [JsonProperty("wa_l")] private double _warAILearning;
        [JsonProperty("wa_l_t")] private Timestamp _warAILearningTimestamp;
        [JsonProperty("wa_l_c")] private Dictionary<int, long> _warAILearningCount = [];
        [JsonProperty("wa_l_b")] private Dictionary<int, LargeNumber> _warAILearningBonus = [];
        [JsonProperty("wa_u")] private Dictionary<int, UpgradeData> _warAIUpgrades = [];
        [JsonProperty("gc_r_c")] private int _goldenCubeSciencePointRank;
        [JsonProperty("gc_r_g")] private int _goldenCubeGoldRank;
        [JsonProperty("gc_e_c")] private LargeNumber _goldenCubeRankExpSciencePoint;
        [JsonProperty("gc_e_g")] private LargeNumber _goldenCubeRankExpGold;
        /// <summary>
        /// In the four golden power keys the last letter is p for progress, s for speed, t for the
        /// moment and l for the level. All four are saved separately, so a save can hold an id in
        /// one and lack it in another.
        /// </summary>
        [JsonProperty("gc_p_p")] private Dictionary<int, LargeNumber> _goldenCubeGoldenPowerProgress = [];
        [JsonProperty("gc_p_s")] private Dictionary<int, LargeNumber> _goldenCubeGoldenPowerSpeed = [];
        [JsonProperty("gc_p_t")] private Dictionary<int, Timestamp> _goldenCubeGoldenPowerTimestamp = [];
        [JsonProperty("gc_p_l")] private Dictionary<int, int> _goldenCubeGoldenPowerLevel = [];
        [JsonProperty("gc_u")] private Dictionary<int, UpgradeData> _goldenCubeUpgrades = [];
        [JsonProperty("th_u")] private Dictionary<int, UpgradeData> _truthTreeUpgrades = [];
        /// <summary>
        /// A number about the tree as a whole, saved beside _truthTreeUpgrades. CopyPermanent takes
        /// the upgrades but not this number, which has CopyVersion to itself.
        /// </summary>
        [JsonProperty("th_v")] private int _truthTreeVersion;
        [JsonProperty("th_t")] private Timestamp _truthTreeEtherCreationTimestamp;
        [JsonProperty("me_t")] private Timestamp _meditationTimestamp;
        [JsonProperty("me_c")] private int _meditationCost;
        [JsonProperty("me_cn")] private int _meditationCostNext;
        [JsonProperty("me_a")] private bool _isMeditationAuto;
        /// <summary>
        /// Grows at the end, as the latest entry is the last. Putting one in front would turn the
        /// order round for whoever reads the last entry as the newest.
        /// </summary>
        [JsonProperty("me_h")] private List<MeditationHistoryData> _meditationHistory = [];
        [JsonProperty("me_u")] private Dictionary<int, UpgradeData> _meditationUpgrades = [];
        [JsonProperty("me_b")] private Dictionary<int, double> _meditationBonuses = [];
        [JsonProperty("el")] private int _enlightenLevel;
        [JsonProperty("el_s_l")] private int _enlightenSoulLevel;
        [JsonProperty("el_s_p")] private LargeNumber _enlightenSoulProgress;
        [JsonProperty("el_s_t")] private Timestamp _enlightenSoulTimestamp;
        [JsonProperty("el_m_l")] private int _enlightenMindLevel;
        [JsonProperty("el_m_p")] private LargeNumber _enlightenMindProgress;
        [JsonProperty("el_m_t")] private Timestamp _enlightenMindTimestamp;
        [JsonProperty("el_t_l")] private int _enlightenTruthLevel;
        [JsonProperty("el_t_p")] private LargeNumber _enlightenTruthProgress;
        [JsonProperty("el_t_t")] private Timestamp _enlightenTruthTimestamp;
        [JsonProperty("pt_c")] private int _truthPathGridCompletedCount;
        [JsonProperty("pt_r")] private int _truthPathGridCost;
        /// <summary>
        /// Saved as a list, so the positions survive a load and _truthPathGridSelectedIndex still
        /// points to the same grid. Sorting the list would break that link.
        /// </summary>
        [JsonProperty("pt_g")] private List<TruthPathGridData> _truthPathGridDataList = [];
        [JsonProperty("pt_i")] private int _truthPathGridSelectedIndex;
        [JsonProperty("pt_p")] private TruthPathPlayData _truthPathPlayData;
        [JsonProperty("pt_u")] private Dictionary<int, UpgradeData> _truthPathUpgrades = [];
        [JsonProperty("pt_b")] private Dictionary<int, double> _truthPathBonuses = [];
        [JsonProperty("tu_u")] private Dictionary<int, UpgradeData> _truthUpgrades = [];
        [JsonProperty("ac")] private int _ascensionLevel;
        [JsonProperty("ac_m_l")] private int _ascensionMindLevel;
        [JsonProperty("ac_m_p")] private LargeNumber _ascensionMindProgress;
        [JsonProperty("ac_m_t")] private Timestamp _ascensionMindTimestamp;
        /// <summary>
        /// Time uses the letter e because "ac_t_" is taken by truth, and a last "_t" stands for the
        /// moment. So "ac_e_t" is the moment of time, and "ac_t_t" the moment of truth.
        /// </summary>
        [JsonProperty("ac_e_l")] private int _ascensionTimeLevel;
        [JsonProperty("ac_e_p")] private LargeNumber _ascensionTimeProgress;
        [JsonProperty("ac_e_t")] private Timestamp _ascensionTimeTimestamp;
        [JsonProperty("ac_t_l")] private int _ascensionTruthLevel;
        [JsonProperty("ac_t_p")] private LargeNumber _ascensionTruthProgress;
        [JsonProperty("ac_t_t")] private Timestamp _ascensionTruthTimestamp;
        /// <summary>
        /// The key is the plain long form of an id. The grade is part of what makes up an
        /// ExtendedGradeItemId by its name alone, so compare whole ids and don't take the long
        /// apart here.
        /// </summary>
        [JsonProperty("af")] private Dictionary<long, ArtifactData> _artifacts = [];
        [JsonProperty("mc")] private Dictionary<int, MysticCubeData> _mysticCubes = [];
        [JsonProperty("ec")] private Dictionary<int, EternityCubeData> _eternityCubes = [];
        /// <summary>
        /// Has no starting value, so it begins as false, which means that production is on. Turning
        /// the sense of the flag round would switch it in each save that already has a value.
        /// </summary>
        [JsonProperty("tc_o")] private bool _isTachyonProductionOff;
        [JsonProperty("tc_t")] private Timestamp _tachyonProductionTimestamp;
        [JsonProperty("tc_e")] private long _tachyonProductionEther;
        [JsonProperty("tc_u")] private long _tachyonProductionUnit;
        [JsonProperty("tc_l")] private int _tachyonProductionLevel;
        [JsonProperty("cc_u_m")] private int _chaosChamberMapUnlock;
        [JsonProperty("cc_u_r")] private int _chaosChamberRuinUnlock;
        [JsonProperty("cc_u_l")] private int _chaosChamberLagrangeUnlock;
        [JsonProperty("dc_u")] private Dictionary<int, UpgradeData> _dropControlUpgrades = [];
        [JsonProperty("dc_v")] private Dictionary<int, int> _dropControlValues = [];
        [JsonProperty("ex_t")] private Timestamp _explorationTimestamp;
        [JsonProperty("ex_c")] private int _explorationSimulationCoreLevel;
        /// <summary>
        /// The ids are those of areas, and _explorationAreas below is keyed by int as well. The
        /// entry types differ, so the compiler does catch a mix-up here once the result is used.
        /// </summary>
        [JsonProperty("ex_d")] private Dictionary<int, ExplorationDimensionData> _explorationDimensions = [];
        [JsonProperty("ex_a")] private Dictionary<int, ExplorationAreaData> _explorationAreas = [];
        [JsonProperty("ru")] private Timestamp _rulerTimestamp;
        [JsonProperty("dm_r")] private int _dimensionRank;
        [JsonProperty("wh_t")] private Timestamp _wheelOfLifeProductionTimestamp;
        [JsonProperty("wh_m")] private double _wheelOfLifeMissionSeconds;
        [JsonProperty("wh_a_l")] private int _wheelOfLifeAccelLevel;
        [JsonProperty("wh_a_t")] private double _wheelOfLifeAccelTimeSeconds;
        [JsonProperty("dm_u")] private Dictionary<int, UpgradeData> _dimensionTechUpgrades = [];
        [JsonProperty("oc")] private bool _isOracleActivated;
        [JsonProperty("bl_t")] private Timestamp _blessingTimestamp;
        [JsonProperty("bl_a_l")] private int _blessingAccelLevel;
        [JsonProperty("bl_a_t")] private double _blessingTimeSeconds;
        [JsonProperty("mi_a")] private bool _isMiracleCrystalCreationOn;
        [JsonProperty("mi_t")] private Timestamp _miracleCrystalConversionTimestamp;
        [JsonProperty("mi_c")] private LargeNumber _miracleCrystalConversion;
        [JsonProperty("mi_m")] private long _totalMiracleCount;
        [JsonProperty("rv_t")] private Timestamp _revelationLightCreationTimestamp;
        [JsonProperty("rv")] private Dictionary<int, UpgradeData> _revelationUpgrades = [];
        [JsonProperty("dt")] private int _destinyRank;
        /// <summary>
        /// Holds amounts and not UpgradeData, so an upgrade has no level here. What the amount is
        /// worth has to be worked out by whoever reads it.
        /// </summary>
        [JsonProperty("dt_u")] private Dictionary<int, LargeNumber> _destinyUpgrades = [];
        [JsonProperty("nx")] private bool _isNexusActivated;
        [JsonProperty("qt_r")] private int _quantumRank;
        [JsonProperty("qt_r_e")] private LargeNumber _quantumRankExp;
        [JsonProperty("qt_p")] private double _quantumPointProduction;
        [JsonProperty("qt_p_t")] private Timestamp _quantumPointProductionTimestamp;
        [JsonProperty("qt_p_c")] private int _quantumPointProductionQuantumLevel;
        [JsonProperty("qt_p_e")] private int _quantumPointProductionScienceLevel;
        [JsonProperty("qt_u")] private Dictionary<int, UpgradeData> _quantumUpgrades = [];
        /// <summary>
        /// The keys end in o, n and r for Oracle, Nexus and Ragnarok, and an added x marks the
        /// expansion: "nh_o" and "nh_ox" are two numbers of one branch.
        /// </summary>
        [JsonProperty("nh_o")] private int _networkHubOracleConnected;
        [JsonProperty("nh_n")] private int _networkHubNexusConnected;
        [JsonProperty("nh_r")] private int _networkHubRagnarokConnected;
        [JsonProperty("nh_ox")] private int _networkHubOracleExpansionConnected;
        [JsonProperty("nh_nx")] private int _networkHubNexusExpansionConnected;
        [JsonProperty("nh_rx")] private int _networkHubRagnarokExpansionConnected;
        [JsonProperty("nh_u")] private Dictionary<int, UpgradeData> _networkHubUpgrades = [];
        [JsonProperty("dg")] private Dictionary<long, DimensionalGearData> _dimensionalGears = [];
        /// <summary>
        /// "ds" is the dimensional systems, and "_ds" further up is the amount of DStone. The
        /// underscore is all that tells them apart.
        /// </summary>
        [JsonProperty("ds")] private Dictionary<int, DimensionalSystemData> _dimensionalSystems = [];
        [JsonProperty("ra")] private bool _isRagnarokActivated;
        [JsonProperty("dr")] private int _doomRank;
        [JsonProperty("ri")] private long _runeIncineration;
        [JsonProperty("ri_a")] private long _totalIncineratedRune;
        [JsonProperty("ri_t")] private Timestamp _runeIncinerationTimestamp;
        [JsonProperty("as_u")] private Dictionary<int, UpgradeData> _ashUpgrades = [];
        /// <summary>
        /// An array, so its length is fixed once it is made. The starting value has no slots at
        /// all, and adding one means putting a new array in the field; writing to index 0 of the
        /// empty one throws.
        /// </summary>
        [JsonProperty("ws")] private WeaponSlotData[] _weaponSlots = [];
        /// <summary>
        /// Since 0 is a real index, none has to be -1. The field has no starting value and would
        /// begin as 0, so a mode without a weapon needs -1 written into both indexes when it is set
        /// up.
        /// </summary>
        [JsonProperty("uw")] private int _unlockedWeaponIndex;
        [JsonProperty("aw")] private int _achievedWeaponIndex;
        [JsonProperty("we")] private Dictionary<int, WeaponData> _weapons = [];
        [JsonProperty("cd")] private Dictionary<int, CardData> _cards = [];
        /// <summary>
        /// Starts as a real object, because CopySlot calls Copy on it without looking for null.
        /// CreateMissing keeps that true after a load.
        /// </summary>
        [JsonProperty("s")] private ShopData _shopData = new();
        [JsonProperty("mn")] private MiningData _miningData;
        [JsonProperty("mn_m")] private int _miningMagicClockUse;
        [JsonProperty("sp")] private SurpriseData _surpriseData = new();
        [JsonProperty("mc_u")] private Dictionary<int, UpgradeData> _modeContentUpgrades = [];
        [JsonProperty("mc_s_t")] private Timestamp _modeContentScienceProductionTimestamp;
        /// <summary>
        /// Science has the letter s, so soul takes o: "mc_s_s" is the science level and "mc_s_o"
        /// the soul level. The first s, in the middle, belongs to the production itself.
        /// </summary>
        [JsonProperty("mc_s_s")] private int _modeContentScienceProductionScienceLevel;
        [JsonProperty("mc_s_g")] private int _modeContentScienceProductionGoldLevel;
        [JsonProperty("mc_s_p")] private int _modeContentScienceProductionPowerLevel;
        [JsonProperty("mc_s_o")] private int _modeContentScienceProductionSoulLevel;

        /// <summary>
        /// The getters hand out the fields and have no setters, so changes are made through the
        /// private fields inside GameData. Their types must match the interface exactly for C# to
        /// accept them, which is why a Dictionary field is given out as IReadOnlyDictionary.
        /// </summary>
        public MasterGameModeType GameMode => _gameMode;
        public int Field => _field;
        public int UnlockedField => _unlockedField;
        public int AchievedField => _achievedField;
        public int SelectedField => _selectedField;
        public float FieldChangeTimer => _fieldChangeTimer;
        public int MaxClearedField => _maxClearedField;
        public int Tier => _tier;
        public int Rank => _rank;
        public int AchievedRank => _achievedRank;
        public long PrismCrystal => _prismCrystal;
        public long PrismStone => _prismStone;
        public long MysticToken => _mysticToken;
        public long EternalToken => _eternalToken;
        public LargeNumber Gold => _gold;
        public LargeNumber GoldMax => _goldMax;
        public LargeNumber GoldTotalAllTime => _goldTotalAllTime;
        public LargeNumber GoldTotalRank => _goldTotalRank;
        public LargeNumber GoldTotalDimension => _goldTotalDimension;
        public LargeNumber Power => _power;
        public LargeNumber PowerMax => _powerMax;
        public LargeNumber PowerTotalAllTime => _powerTotalAllTime;
        public LargeNumber PowerTotalRank => _powerTotalRank;
        public LargeNumber PowerTotalDimension => _powerTotalDimension;
        public LargeNumber Soul => _soul;
        public LargeNumber SoulMax => _soulMax;
        public LargeNumber SoulTotalAllTime => _soulTotalAllTime;
        public LargeNumber SoulTotalDimension => _soulTotalDimension;
        public long SpellBook => _spellBook;
        /// <summary>
        /// The dictionary itself under a read-only type, not a snapshot. Later changes show through
        /// it, and adding an entry while a caller goes through it with foreach makes that loop
        /// throw. The same holds for the other collections given out here.
        /// </summary>
        public IReadOnlyDictionary<MasterGachaTicketType, long> CardTickets => _cardTickets;
        /// <summary>
        /// The interface above doesn't list this one, nor TruthSeed and TruthTreeVersion. Code that
        /// holds an IReadOnlyGameData can't read them through it and needs the GameData.
        /// </summary>
        public long LegendCardSelectTicket => _legendCardSelectTicket;
        public LargeNumber SciencePoint => _sciencePoint;
        public LargeNumber SciencePointMax => _sciencePointMax;
        public LargeNumber SciencePointTotalAllTime => _sciencePointTotalAllTime;
        public long PrestigeBonusPoint => _prestigeBonusPoint;
        public long Ether => _ether;
        public long EtherMax => _etherMax;
        public long EtherTotalAllTime => _etherTotalAllTime;
        public long TruthSeed => _truthSeed;
        public long TruthCrystal => _truthCrystal;
        public long TruthStone => _truthStone;
        public LargeNumber Tachyon => _tachyon;
        public LargeNumber TachyonMax => _tachyonMax;
        public LargeNumber TachyonTotalAllTime => _tachyonTotalAllTime;
        public LargeNumber DStone => _dStone;
        public LargeNumber DStoneMax => _dStoneMax;
        public LargeNumber DStoneTotalAllTime => _dStoneTotalAllTime;
        public LargeNumber BlessingEnergy => _blessingEnergy;
        public LargeNumber BlessingEnergyMax => _blessingEnergyMax;
        public LargeNumber BlessingEnergyTotalAllTime => _blessingEnergyTotalAllTime;
        public LargeNumber MiracleCrystal => _miracleCrystal;
        public LargeNumber MiracleCrystalMax => _miracleCrystalMax;
        public LargeNumber MiracleCrystalTotalAllTime => _miracleCrystalTotalAllTime;
        public LargeNumber RevelationLight => _revelationLight;
        public LargeNumber RevelationLightMax => _revelationLightMax;
        public LargeNumber RevelationLightTotalAllTime => _revelationLightTotalAllTime;
        public LargeNumber DestinyEnergy => _destinyEnergy;
        public LargeNumber DestinyEnergyMax => _destinyEnergyMax;
        public LargeNumber DestinyEnergyTotalAllTime => _destinyEnergyTotalAllTime;
        public LargeNumber QuantumPoint => _quantumPoint;
        public LargeNumber QuantumPointMax => _quantumPointMax;
        public LargeNumber QuantumPointTotalAllTime => _quantumPointTotalAllTime;
        public LargeNumber TCrystal => _tCrystal;
        public LargeNumber TCrystalMax => _tCrystalMax;
        public LargeNumber TCrystalTotalAllTime => _tCrystalTotalAllTime;
        public LargeNumber Ash => _ash;
        public LargeNumber AshMax => _ashMax;
        public LargeNumber AshTotalAllTime => _ashTotalAllTime;
        public int Bullet => _bullet;
        public Timestamp LastPrestigeTimestamp => _lastPrestigeTimestamp;
        public Timestamp LastDimensionWarpTimestamp => _lastDimensionWarpTimestamp;
        public Timestamp DailyResetTimestamp => _dailyResetTimestamp;
        /// <summary>
        /// After CopyRun the field may hold another dictionary than before. Read the property again
        /// after a copy and don't keep the old result.
        /// </summary>
        public IReadOnlyDictionary<int, TierData> Tiers => _tiers;
        public IReadOnlyDictionary<int, RankData> Ranks => _ranks;
        public IReadOnlyList<RankSpecialBonusData> RankSpecialBonuses => _rankSpecialBonuses;
        public IReadOnlyDictionary<int, BlockData> Blocks => _blocks;
        public IReadOnlyDictionary<int, UpgradeData> Researches => _researches;
        public int SoulAltarLevel => _soulAltarLevel;
        public int AchievedSoulAltarLevel => _achievedSoulAltarLevel;
        public IReadOnlyDictionary<int, SoulUpgradeData> SoulUpgrades => _soulUpgrades;
        public IReadOnlyDictionary<int, SoulUpgradeData> SoulEnhances => _soulEnhances;
        public int ScienceRank => _scienceRank;
        public LargeNumber ScienceRankExp => _scienceRankExp;
        public double SciencePointProduction => _sciencePointProduction;
        public Timestamp SciencePointProductionTimestamp => _sciencePointProductionTimestamp;
        public int SciencePointProductionInnovationLabLevel => _sciencePointProductionInnovationLabLevel;
        public int SciencePointProductionDevilOrderLevel => _sciencePointProductionDevilOrderLevel;
        public int SciencePointProductionWarAILevel => _sciencePointProductionWarAILevel;
        public int SciencePointProductionGoldenCubeLevel => _sciencePointProductionGoldenCubeLevel;
        public IReadOnlyDictionary<int, UpgradeData> InnovationUpgrades => _innovationUpgrades;
        public int DevilOrderSciencePointRank => _devilOrderSciencePointRank;
        public int DevilOrderSoulRank => _devilOrderSoulRank;
        public LargeNumber DevilOrderRankExpSciencePoint => _devilOrderRankExpSciencePoint;
        public LargeNumber DevilOrderRankExpSoul => _devilOrderRankExpSoul;
        public IReadOnlyDictionary<int, UpgradeData> DevilOrderUpgrades => _devilOrderUpgrades;
        public int WarAISciencePointRank => _warAISciencePointRank;
        public int WarAIPowerRank => _warAIPowerRank;
        public LargeNumber WarAIRankExpSciencePoint => _warAIRankExpSciencePoint;
        public LargeNumber WarAIRankExpPower => _warAIRankExpPower;
        public int WarAILearningTarget => _warAILearningTarget;
        public double WarAILearning => _warAILearning;
        public Timestamp WarAILearningTimestamp => _warAILearningTimestamp;
        public IReadOnlyDictionary<int, long> WarAILearningCount => _warAILearningCount;
        public IReadOnlyDictionary<int, LargeNumber> WarAILearningBonus => _warAILearningBonus;
        public IReadOnlyDictionary<int, UpgradeData> WarAIUpgrades => _warAIUpgrades;
        public int GoldenCubeSciencePointRank => _goldenCubeSciencePointRank;
        public int GoldenCubeGoldRank => _goldenCubeGoldRank;
        public LargeNumber GoldenCubeRankExpSciencePoint => _goldenCubeRankExpSciencePoint;
        public LargeNumber GoldenCubeRankExpGold => _goldenCubeRankExpGold;
        public IReadOnlyDictionary<int, LargeNumber> GoldenCubeGoldenPowerProgress => _goldenCubeGoldenPowerProgress;
        public IReadOnlyDictionary<int, LargeNumber> GoldenCubeGoldenPowerSpeed => _goldenCubeGoldenPowerSpeed;
        public IReadOnlyDictionary<int, Timestamp> GoldenCubeGoldenPowerTimestamp => _goldenCubeGoldenPowerTimestamp;
        public IReadOnlyDictionary<int, int> GoldenCubeGoldenPowerLevel => _goldenCubeGoldenPowerLevel;
        public IReadOnlyDictionary<int, UpgradeData> GoldenCubeUpgrades => _goldenCubeUpgrades;
        public IReadOnlyDictionary<int, UpgradeData> TruthTreeUpgrades => _truthTreeUpgrades;
        public int TruthTreeVersion => _truthTreeVersion;
        public Timestamp TruthTreeEtherCreationTimestamp => _truthTreeEtherCreationTimestamp;
        public Timestamp MeditationTimestamp => _meditationTimestamp;
        public int MeditationCost => _meditationCost;
        public int MeditationCostNext => _meditationCostNext;
        public bool IsMeditationAuto => _isMeditationAuto;
        public IReadOnlyList<MeditationHistoryData> MeditationHistory => _meditationHistory;
        public IReadOnlyDictionary<int, UpgradeData> MeditationUpgrades => _meditationUpgrades;
        public IReadOnlyDictionary<int, double> MeditationBonuses => _meditationBonuses;
        public int EnlightenLevel => _enlightenLevel;
        public int EnlightenSoulLevel => _enlightenSoulLevel;
        public LargeNumber EnlightenSoulProgress => _enlightenSoulProgress;
        public Timestamp EnlightenSoulTimestamp => _enlightenSoulTimestamp;
        public int EnlightenMindLevel => _enlightenMindLevel;
        public LargeNumber EnlightenMindProgress => _enlightenMindProgress;
        public Timestamp EnlightenMindTimestamp => _enlightenMindTimestamp;
        public int EnlightenTruthLevel => _enlightenTruthLevel;
        public LargeNumber EnlightenTruthProgress => _enlightenTruthProgress;
        public Timestamp EnlightenTruthTimestamp => _enlightenTruthTimestamp;
        public int TruthPathGridCompletedCount => _truthPathGridCompletedCount;
        public int TruthPathGridCost => _truthPathGridCost;
        public IReadOnlyList<TruthPathGridData> TruthPathGridDataList => _truthPathGridDataList;
        public int TruthPathGridSelectedIndex => _truthPathGridSelectedIndex;
        public TruthPathPlayData TruthPathPlayData => _truthPathPlayData;
        public IReadOnlyDictionary<int, UpgradeData> TruthPathUpgrades => _truthPathUpgrades;
        public IReadOnlyDictionary<int, double> TruthPathBonuses => _truthPathBonuses;
        public IReadOnlyDictionary<int, UpgradeData> TruthUpgrades => _truthUpgrades;
        public int AscensionLevel => _ascensionLevel;
        public int AscensionMindLevel => _ascensionMindLevel;
        public LargeNumber AscensionMindProgress => _ascensionMindProgress;
        public Timestamp AscensionMindTimestamp => _ascensionMindTimestamp;
        public int AscensionTimeLevel => _ascensionTimeLevel;
        public LargeNumber AscensionTimeProgress => _ascensionTimeProgress;
        public Timestamp AscensionTimeTimestamp => _ascensionTimeTimestamp;
        public int AscensionTruthLevel => _ascensionTruthLevel;
        public LargeNumber AscensionTruthProgress => _ascensionTruthProgress;
        public Timestamp AscensionTruthTimestamp => _ascensionTruthTimestamp;
        public IReadOnlyDictionary<long, ArtifactData> Artifacts => _artifacts;
        public IReadOnlyDictionary<int, MysticCubeData> MysticCubes => _mysticCubes;
        public IReadOnlyDictionary<int, EternityCubeData> EternityCubes => _eternityCubes;
        public bool IsTachyonProductionOff => _isTachyonProductionOff;
        public Timestamp TachyonProductionTimestamp => _tachyonProductionTimestamp;
        public long TachyonProductionEther => _tachyonProductionEther;
        public long TachyonProductionUnit => _tachyonProductionUnit;
        public int TachyonProductionLevel => _tachyonProductionLevel;
        public int ChaosChamberMapUnlock => _chaosChamberMapUnlock;
        public int ChaosChamberRuinUnlock => _chaosChamberRuinUnlock;
        public int ChaosChamberLagrangeUnlock => _chaosChamberLagrangeUnlock;
        public IReadOnlyDictionary<int, UpgradeData> DropControlUpgrades => _dropControlUpgrades;
        public IReadOnlyDictionary<int, int> DropControlValues => _dropControlValues;
        public Timestamp ExplorationTimestamp => _explorationTimestamp;
        public int ExplorationSimulationCoreLevel => _explorationSimulationCoreLevel;
        public IReadOnlyDictionary<int, ExplorationDimensionData> ExplorationDimensions => _explorationDimensions;
        public IReadOnlyDictionary<int, ExplorationAreaData> ExplorationAreas => _explorationAreas;
        public Timestamp RulerTimestamp => _rulerTimestamp;
        public int DimensionRank => _dimensionRank;
        public Timestamp WheelOfLifeProductionTimestamp => _wheelOfLifeProductionTimestamp;
        public double WheelOfLifeMissionSeconds => _wheelOfLifeMissionSeconds;
        public int WheelOfLifeAccelLevel => _wheelOfLifeAccelLevel;
        public double WheelOfLifeAccelTimeSeconds => _wheelOfLifeAccelTimeSeconds;
        public IReadOnlyDictionary<int, UpgradeData> DimensionTechUpgrades => _dimensionTechUpgrades;
        public bool IsOracleActivated => _isOracleActivated;
        public Timestamp BlessingTimestamp => _blessingTimestamp;
        public int BlessingAccelLevel => _blessingAccelLevel;
        public double BlessingTimeSeconds => _blessingTimeSeconds;
        public bool IsMiracleCrystalCreationOn => _isMiracleCrystalCreationOn;
        public Timestamp MiracleCrystalConversionTimestamp => _miracleCrystalConversionTimestamp;
        public LargeNumber MiracleCrystalConversion => _miracleCrystalConversion;
        public long TotalMiracleCount => _totalMiracleCount;
        public Timestamp RevelationLightCreationTimestamp => _revelationLightCreationTimestamp;
        public IReadOnlyDictionary<int, UpgradeData> RevelationUpgrades => _revelationUpgrades;
        public int DestinyRank => _destinyRank;
        public IReadOnlyDictionary<int, LargeNumber> DestinyUpgrades => _destinyUpgrades;
        public bool IsNexusActivated => _isNexusActivated;
        public int QuantumRank => _quantumRank;
        public LargeNumber QuantumRankExp => _quantumRankExp;
        public double QuantumPointProduction => _quantumPointProduction;
        public Timestamp QuantumPointProductionTimestamp => _quantumPointProductionTimestamp;
        public int QuantumPointProductionQuantumLevel => _quantumPointProductionQuantumLevel;
        public int QuantumPointProductionScienceLevel => _quantumPointProductionScienceLevel;
        public IReadOnlyDictionary<int, UpgradeData> QuantumUpgrades => _quantumUpgrades;
        public int NetworkHubOracleConnected => _networkHubOracleConnected;
        public int NetworkHubNexusConnected => _networkHubNexusConnected;
        public int NetworkHubRagnarokConnected => _networkHubRagnarokConnected;
        public int NetworkHubOracleExpansionConnected => _networkHubOracleExpansionConnected;
        public int NetworkHubNexusExpansionConnected => _networkHubNexusExpansionConnected;
        public int NetworkHubRagnarokExpansionConnected => _networkHubRagnarokExpansionConnected;
        public IReadOnlyDictionary<int, UpgradeData> NetworkHubUpgrades => _networkHubUpgrades;
        public IReadOnlyDictionary<long, DimensionalGearData> DimensionalGears => _dimensionalGears;
        public IReadOnlyDictionary<int, DimensionalSystemData> DimensionalSystems => _dimensionalSystems;
        public bool IsRagnarokActivated => _isRagnarokActivated;
        public int DoomRank => _doomRank;
        public long RuneIncineration => _runeIncineration;
        public long TotalIncineratedRune => _totalIncineratedRune;
        public Timestamp RuneIncinerationTimestamp => _runeIncinerationTimestamp;
        public IReadOnlyDictionary<int, UpgradeData> AshUpgrades => _ashUpgrades;
        /// <summary>
        /// An array counts as an IReadOnlyList, so it is given out as it is. The interface has no
        /// setter for an element, so through it a slot can be read but not replaced.
        /// </summary>
        public IReadOnlyList<WeaponSlotData> WeaponSlots => _weaponSlots;
        public int UnlockedWeaponIndex => _unlockedWeaponIndex;
        public int AchievedWeaponIndex => _achievedWeaponIndex;
        public IReadOnlyDictionary<int, WeaponData> Weapons => _weapons;
        public IReadOnlyDictionary<int, CardData> Cards => _cards;
        /// <summary>
        /// The field is a ShopData and the property narrows it to the read-only interface. The full
        /// type stays inside GameData, where CopySlot needs it to call Copy.
        /// </summary>
        public IReadOnlyShopData ShopData => _shopData;
        public MiningData MiningData => _miningData;
        public int MiningMagicClockUse => _miningMagicClockUse;
        public SurpriseData SurpriseData => _surpriseData;
        public IReadOnlyDictionary<int, UpgradeData> ModeContentUpgrades => _modeContentUpgrades;
        public Timestamp ModeContentScienceProductionTimestamp => _modeContentScienceProductionTimestamp;
        public int ModeContentScienceProductionScienceLevel => _modeContentScienceProductionScienceLevel;
        public int ModeContentScienceProductionGoldLevel => _modeContentScienceProductionGoldLevel;
        public int ModeContentScienceProductionPowerLevel => _modeContentScienceProductionPowerLevel;
        public int ModeContentScienceProductionSoulLevel => _modeContentScienceProductionSoulLevel;

        /// <summary>
        /// Gives the stored entry, or a new one with just the tier filled in, so callers needn't
        /// check for a missing one. The new entry isn't put into _tiers: with no entry for 3,
        /// GetTierData(3).Tier is 3, and _tiers.ContainsKey(3) is still false. To keep a change,
        /// code must store the entry itself.
        /// </summary>
        public TierData GetTierData(int tier) => _tiers.TryGetValue(tier, out var data) ? data : new() { Tier = tier };
        /// <summary>
        /// Works like GetTierData, with Rank as the id. Any number is accepted, even a negative one
        /// or one far above AchievedRank, and simply gives a blank entry.
        /// </summary>
        public RankData GetRankData(int rank) => _ranks.TryGetValue(rank, out var data) ? data : new() { Rank = rank };
        /// <summary>
        /// A block that hasn't come today has no entry, and the blank one reads as a count of
        /// nothing. So the first of a day needs no special case when reading, but does need an
        /// entry added when writing.
        /// </summary>
        public BlockData GetBlockData(int id) => _blocks.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Looks in _researches and nowhere else. The many methods that return UpgradeData differ
        /// in their dictionary alone, so the right method has to be chosen by the system that the
        /// id comes from.
        /// </summary>
        public UpgradeData GetResearchData(int id) => _researches.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Reads _soulUpgrades, while the next method reads _soulEnhances with the same types in
        /// and out. Calling the wrong one with an id that it doesn't know gives no error, just a
        /// blank entry.
        /// </summary>
        public SoulUpgradeData GetSoulUpgradeData(int id) => _soulUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public SoulUpgradeData GetSoulEnhanceData(int id) => _soulEnhances.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetInnovationUpgradeData(int id) => _innovationUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetDevilOrderUpgradeData(int id) => _devilOrderUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetWarAIUpgradeData(int id) => _warAIUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// An entry in this dictionary also means that the power is unlocked. The blank entry hides
        /// whether there was one, so test for unlocked powers with GoldenCubeUpgrades.ContainsKey
        /// and not with this method.
        /// </summary>
        public UpgradeData GetGoldenCubeUpgradeData(int id) => _goldenCubeUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Owned nodes are stored at level 1, and one that isn't owned comes back blank. The level
        /// of the result therefore tells the two apart without a second lookup.
        /// </summary>
        public UpgradeData GetTruthTreeUpgradeData(int id) => _truthTreeUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetMeditationUpgradeData(int id) => _meditationUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetTruthPathUpgradeData(int id) => _truthPathUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetTruthUpgradeData(int id) => _truthUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// The dictionary is keyed by long, and the typed id turns into one for the lookup. The
        /// blank entry gets the id that was passed in, so it still tells which item and grade were
        /// asked for.
        /// </summary>
        public ArtifactData GetArtifactData(ExtendedGradeItemId id) => _artifacts.TryGetValue(id, out var data) ? data : new() { Id = id };
        public MysticCubeData GetMysticCubeData(int id) => _mysticCubes.TryGetValue(id, out var data) ? data : new() { Id = id };
        public EternityCubeData GetEternityCubeData(int id) => _eternityCubes.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetDropControlUpgradeData(int id) => _dropControlUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// The one lookup here that fills in AreaId, since these entries are known by their area.
        /// An entry added later has to go in under that same number to be found again.
        /// </summary>
        public ExplorationDimensionData GetExplorationDimensionData(int areaId) => _explorationDimensions.TryGetValue(areaId, out var data) ? data : new() { AreaId = areaId };
        /// <summary>
        /// As with the truth tree, stored entries are owned ones at level 1. A blank result means
        /// that the technology isn't owned.
        /// </summary>
        public UpgradeData GetDimensionTechUpgradeData(int id) => _dimensionTechUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetRevelationUpgradeData(int id) => _revelationUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetQuantumUpgradeData(int id) => _quantumUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetNetworkHubUpgradeData(int id) => _networkHubUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Works like GetArtifactData, with the typed id turned into a long, but searches the
        /// gears. The two return different types, so the compiler catches a mix-up of the methods,
        /// though not of the ids.
        /// </summary>
        public DimensionalGearData GetDimensionalGearData(ExtendedGradeItemId id) => _dimensionalGears.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Takes a plain int, unlike the gears just above, which are found by a typed id that
        /// becomes a long.
        /// </summary>
        public DimensionalSystemData GetDimensionalSystemData(int id) => _dimensionalSystems.TryGetValue(id, out var data) ? data : new() { Id = id };
        public UpgradeData GetAshUpgradeData(int id) => _ashUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Answers for weapons that were never gained too. To list what the player really has, go
        /// through Weapons instead of calling this for a range of ids.
        /// </summary>
        public WeaponData GetWeaponData(int id) => _weapons.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// A blank entry stands for a card that isn't there. As it isn't stored, asking about a
        /// card leaves Cards and its Count as they were.
        /// </summary>
        public CardData GetCardData(int id) => _cards.TryGetValue(id, out var data) ? data : new() { Id = id };
        /// <summary>
        /// Like the other lookups, this never returns a missing entry as null by itself: the
        /// fallback is a new one with the id. Mode content has its own ids, so one from the
        /// researches doesn't belong here.
        /// </summary>
        public UpgradeData GetModeContentUpgradeData(int id) => _modeContentUpgrades.TryGetValue(id, out var data) ? data : new() { Id = id };

        /// <summary>
        /// Json.NET calls this by itself once an object has been filled from a save. A missing key
        /// leaves the starting value of a field, but a key with null writes null over it, and then
        /// the lookups and copies would fail on it. Each field that starts as a collection or an
        /// object has a line here, so a new one needs a line too.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            // The operator ??= assigns only when the left side is null, so a dictionary that was
            // loaded keeps its entries. The lines don't depend on each other and may stand in any
            // order.
            _cardTickets ??= [];
            _tiers ??= [];
            _ranks ??= [];
            _rankSpecialBonuses ??= [];
            _blocks ??= [];
            _researches ??= [];
            _soulUpgrades ??= [];
            _soulEnhances ??= [];
            _innovationUpgrades ??= [];
            _devilOrderUpgrades ??= [];
            _warAILearningCount ??= [];
            _warAILearningBonus ??= [];
            _warAIUpgrades ??= [];
            _goldenCubeGoldenPowerProgress ??= [];
            _goldenCubeGoldenPowerSpeed ??= [];
            _goldenCubeGoldenPowerTimestamp ??= [];
            _goldenCubeGoldenPowerLevel ??= [];
            _goldenCubeUpgrades ??= [];
            _truthTreeUpgrades ??= [];
            _meditationHistory ??= [];
            _meditationUpgrades ??= [];
            _meditationBonuses ??= [];
            _truthPathGridDataList ??= [];
            _truthPathUpgrades ??= [];
            _truthPathBonuses ??= [];
            _truthUpgrades ??= [];
            _artifacts ??= [];
            _mysticCubes ??= [];
            _eternityCubes ??= [];
            _dropControlUpgrades ??= [];
            _dropControlValues ??= [];
            _explorationDimensions ??= [];
            _explorationAreas ??= [];
            _dimensionTechUpgrades ??= [];
            _revelationUpgrades ??= [];
            _destinyUpgrades ??= [];
            _quantumUpgrades ??= [];
            _networkHubUpgrades ??= [];
            _dimensionalGears ??= [];
            _dimensionalSystems ??= [];
            _ashUpgrades ??= [];
            // For an array, [] gives one with no elements. After a null in the save there are thus
            // no slots at all, and code that reads slot 0 must look at Count first.
            _weaponSlots ??= [];
            _weapons ??= [];
            _cards ??= [];
            // CopySlot calls Copy on the shop and on the surprise straight away, so both must be
            // real objects by the time a loaded game is copied. A new ShopData takes the place of
            // null here, and a new SurpriseData just below.
            _shopData ??= new();
            _surpriseData ??= new();
            _modeContentUpgrades ??= [];
        }

        /// <summary>
        /// Takes over what belongs to the place of the mode and not to its progress. Each field of
        /// the class is named in exactly one of the four copy methods, so a full copy needs all of
        /// them, and a new field needs a line in the one that fits.
        /// </summary>
        private void CopySlot(GameData other)
        {
            _gameMode = other._gameMode;
            // Goes through Copy, where the plain numbers are just assigned. Assigning the object
            // itself would leave both games with one shop, and a purchase in one would show in the
            // other.
            _shopData = other._shopData.Copy();
            // Assigned as it is, without Copy, unlike the shop and the surprise on either side.
            // Keep the difference in mind if the make-up of MiningData ever changes.
            _miningData = other._miningData;
            _miningMagicClockUse = other._miningMagicClockUse;
            _surpriseData = other._surpriseData.Copy();
        }

        /// <summary>
        /// Takes over the fields, ranks, currencies, tiers, researches and weapons. Go by the list
        /// and not by the name: the totals of all time and the achieved numbers, which outlive a
        /// run, are copied here as well. What other holds replaces what was here, even where it is
        /// lower.
        /// </summary>
        private void CopyRun(GameData other)
        {
            // The field numbers are copied as a set, with the timer. Taking just some of them
            // could leave a selected field and a countdown that belong to another game.
            _field = other._field;
            _unlockedField = other._unlockedField;
            _achievedField = other._achievedField;
            _selectedField = other._selectedField;
            _fieldChangeTimer = other._fieldChangeTimer;
            _maxClearedField = other._maxClearedField;
            _tier = other._tier;
            _rank = other._rank;
            _achievedRank = other._achievedRank;
            _prismCrystal = other._prismCrystal;
            _prismStone = other._prismStone;
            _mysticToken = other._mysticToken;
            _eternalToken = other._eternalToken;
            // The amount, the Max and the totals go over one by one, as nothing works them out
            // again later. Leaving one out would keep the old number beside the new ones, with no
            // error to show it.
            _gold = other._gold;
            _goldMax = other._goldMax;
            _goldTotalAllTime = other._goldTotalAllTime;
            _goldTotalRank = other._goldTotalRank;
            _goldTotalDimension = other._goldTotalDimension;
            _power = other._power;
            _powerMax = other._powerMax;
            _powerTotalAllTime = other._powerTotalAllTime;
            _powerTotalRank = other._powerTotalRank;
            _powerTotalDimension = other._powerTotalDimension;
            _soul = other._soul;
            _soulMax = other._soulMax;
            _soulTotalAllTime = other._soulTotalAllTime;
            _soulTotalDimension = other._soulTotalDimension;
            _spellBook = other._spellBook;
            // Goes through Copied and isn't assigned directly. Two games that held the same
            // dictionary would both change when a ticket is spent in one.
            _cardTickets = other._cardTickets.Copied();
            _legendCardSelectTicket = other._legendCardSelectTicket;
            _sciencePoint = other._sciencePoint;
            _sciencePointMax = other._sciencePointMax;
            _sciencePointTotalAllTime = other._sciencePointTotalAllTime;
            _prestigeBonusPoint = other._prestigeBonusPoint;
            _ether = other._ether;
            _etherMax = other._etherMax;
            _etherTotalAllTime = other._etherTotalAllTime;
            // Copied along with the currencies, although IReadOnlyGameData doesn't list it. The
            // same goes for the legend tickets above, so the interface is no guide to what has to
            // be copied.
            _truthSeed = other._truthSeed;
            _truthCrystal = other._truthCrystal;
            _truthStone = other._truthStone;
            _tachyon = other._tachyon;
            _tachyonMax = other._tachyonMax;
            _tachyonTotalAllTime = other._tachyonTotalAllTime;
            _dStone = other._dStone;
            _dStoneMax = other._dStoneMax;
            _dStoneTotalAllTime = other._dStoneTotalAllTime;
            _blessingEnergy = other._blessingEnergy;
            _blessingEnergyMax = other._blessingEnergyMax;
            _blessingEnergyTotalAllTime = other._blessingEnergyTotalAllTime;
            _miracleCrystal = other._miracleCrystal;
            _miracleCrystalMax = other._miracleCrystalMax;
            _miracleCrystalTotalAllTime = other._miracleCrystalTotalAllTime;
            _revelationLight = other._revelationLight;
            _revelationLightMax = other._revelationLightMax;
            _revelationLightTotalAllTime = other._revelationLightTotalAllTime;
            _destinyEnergy = other._destinyEnergy;
            _destinyEnergyMax = other._destinyEnergyMax;
            _destinyEnergyTotalAllTime = other._destinyEnergyTotalAllTime;
            _quantumPoint = other._quantumPoint;
            _quantumPointMax = other._quantumPointMax;
            _quantumPointTotalAllTime = other._quantumPointTotalAllTime;
            _tCrystal = other._tCrystal;
            _tCrystalMax = other._tCrystalMax;
            _tCrystalTotalAllTime = other._tCrystalTotalAllTime;
            _ash = other._ash;
            _ashMax = other._ashMax;
            _ashTotalAllTime = other._ashTotalAllTime;
            _bullet = other._bullet;
            _lastPrestigeTimestamp = other._lastPrestigeTimestamp;
            _lastDimensionWarpTimestamp = other._lastDimensionWarpTimestamp;
            // The reset moment goes together with _blocks, which counts what came today. With one
            // of them from another game, today's counts would be cleared too early or too late.
            _dailyResetTimestamp = other._dailyResetTimestamp;
            _tiers = other._tiers.Copied();
            _ranks = other._ranks.Copied();
            _rankSpecialBonuses = other._rankSpecialBonuses.Copied();
            _blocks = other._blocks.Copied();
            _researches = other._researches.Copied();
            // The slots, the two indexes and the weapons are copied together. A slot taken over
            // without its weapons could name one that GetWeaponData knows nothing of, and it would
            // read as blank.
            _weaponSlots = other._weaponSlots.Copied();
            _unlockedWeaponIndex = other._unlockedWeaponIndex;
            _achievedWeaponIndex = other._achievedWeaponIndex;
            _weapons = other._weapons.Copied();
            // The mode content stands at the end of the run and not with the other upgrades in
            // CopyPermanent. Calling this method alone already brings its upgrades, its moment and
            // its four levels.
            _modeContentUpgrades = other._modeContentUpgrades.Copied();
            _modeContentScienceProductionTimestamp = other._modeContentScienceProductionTimestamp;
            _modeContentScienceProductionScienceLevel = other._modeContentScienceProductionScienceLevel;
            _modeContentScienceProductionGoldLevel = other._modeContentScienceProductionGoldLevel;
            _modeContentScienceProductionPowerLevel = other._modeContentScienceProductionPowerLevel;
            _modeContentScienceProductionSoulLevel = other._modeContentScienceProductionSoulLevel;
        }

        /// <summary>
        /// Takes over the systems that are built up beside the run: altar, science, truth,
        /// ascension, dimension and the cards. Go by the list here too: SoulAltarLevel is said to
        /// be of this run, yet it is copied here and not in CopyRun. Currencies aren't in it, so
        /// upgrades can come over without the money.
        /// </summary>
        private void CopyPermanent(GameData other)
        {
            _soulAltarLevel = other._soulAltarLevel;
            _achievedSoulAltarLevel = other._achievedSoulAltarLevel;
            _soulUpgrades = other._soulUpgrades.Copied();
            _soulEnhances = other._soulEnhances.Copied();
            _scienceRank = other._scienceRank;
            _scienceRankExp = other._scienceRankExp;
            // The seconds, the moment and the four levels are taken together. Seconds from one
            // game with the moment of another would give the wrong amount at the next count.
            _sciencePointProduction = other._sciencePointProduction;
            _sciencePointProductionTimestamp = other._sciencePointProductionTimestamp;
            _sciencePointProductionInnovationLabLevel = other._sciencePointProductionInnovationLabLevel;
            _sciencePointProductionDevilOrderLevel = other._sciencePointProductionDevilOrderLevel;
            _sciencePointProductionWarAILevel = other._sciencePointProductionWarAILevel;
            _sciencePointProductionGoldenCubeLevel = other._sciencePointProductionGoldenCubeLevel;
            _innovationUpgrades = other._innovationUpgrades.Copied();
            _devilOrderSciencePointRank = other._devilOrderSciencePointRank;
            _devilOrderSoulRank = other._devilOrderSoulRank;
            _devilOrderRankExpSciencePoint = other._devilOrderRankExpSciencePoint;
            _devilOrderRankExpSoul = other._devilOrderRankExpSoul;
            _devilOrderUpgrades = other._devilOrderUpgrades.Copied();
            _warAISciencePointRank = other._warAISciencePointRank;
            _warAIPowerRank = other._warAIPowerRank;
            _warAIRankExpSciencePoint = other._warAIRankExpSciencePoint;
            _warAIRankExpPower = other._warAIRankExpPower;
            // Target, seconds and moment make up one state of learning. The target has to come
            // along, as the seconds alone don't say what was being learned.
            _warAILearningTarget = other._warAILearningTarget;
            _warAILearning = other._warAILearning;
            _warAILearningTimestamp = other._warAILearningTimestamp;
            _warAILearningCount = other._warAILearningCount.Copied();
            _warAILearningBonus = other._warAILearningBonus.Copied();
            _warAIUpgrades = other._warAIUpgrades.Copied();
            _goldenCubeSciencePointRank = other._goldenCubeSciencePointRank;
            _goldenCubeGoldRank = other._goldenCubeGoldRank;
            _goldenCubeRankExpSciencePoint = other._goldenCubeRankExpSciencePoint;
            _goldenCubeRankExpGold = other._goldenCubeRankExpGold;
            // All four golden power dictionaries are copied, so that an id keeps its progress,
            // speed, moment and level together. A fifth one would need its line next to these.
            _goldenCubeGoldenPowerProgress = other._goldenCubeGoldenPowerProgress.Copied();
            _goldenCubeGoldenPowerSpeed = other._goldenCubeGoldenPowerSpeed.Copied();
            _goldenCubeGoldenPowerTimestamp = other._goldenCubeGoldenPowerTimestamp.Copied();
            _goldenCubeGoldenPowerLevel = other._goldenCubeGoldenPowerLevel.Copied();
            _goldenCubeUpgrades = other._goldenCubeUpgrades.Copied();
            // The version of the tree isn't copied here. After this method alone, the upgrades
            // come from other while _truthTreeVersion is still that of this object; CopyVersion
            // brings the number.
            _truthTreeUpgrades = other._truthTreeUpgrades.Copied();
            _truthTreeEtherCreationTimestamp = other._truthTreeEtherCreationTimestamp;
            _meditationTimestamp = other._meditationTimestamp;
            _meditationCost = other._meditationCost;
            _meditationCostNext = other._meditationCostNext;
            _isMeditationAuto = other._isMeditationAuto;
            _meditationHistory = other._meditationHistory.Copied();
            _meditationUpgrades = other._meditationUpgrades.Copied();
            _meditationBonuses = other._meditationBonuses.Copied();
            _enlightenLevel = other._enlightenLevel;
            _enlightenSoulLevel = other._enlightenSoulLevel;
            _enlightenSoulProgress = other._enlightenSoulProgress;
            _enlightenSoulTimestamp = other._enlightenSoulTimestamp;
            _enlightenMindLevel = other._enlightenMindLevel;
            _enlightenMindProgress = other._enlightenMindProgress;
            _enlightenMindTimestamp = other._enlightenMindTimestamp;
            _enlightenTruthLevel = other._enlightenTruthLevel;
            _enlightenTruthProgress = other._enlightenTruthProgress;
            _enlightenTruthTimestamp = other._enlightenTruthTimestamp;
            _truthPathGridCompletedCount = other._truthPathGridCompletedCount;
            _truthPathGridCost = other._truthPathGridCost;
            // Uses DeepCopied where most collections use Copied; the mystic cubes, the exploration
            // areas and the dimensional systems do the same. When the type of an entry changes,
            // check which of the two its collection needs.
            _truthPathGridDataList = other._truthPathGridDataList.DeepCopied();
            // Has to come with the list above, because it is a position in it. The index 4 from a
            // list of five would point past the end of a list of three.
            _truthPathGridSelectedIndex = other._truthPathGridSelectedIndex;
            // The path being played is copied through its own Copy, so it isn't simply assigned
            // like the index above.
            _truthPathPlayData = other._truthPathPlayData.Copy();
            _truthPathUpgrades = other._truthPathUpgrades.Copied();
            _truthPathBonuses = other._truthPathBonuses.Copied();
            _truthUpgrades = other._truthUpgrades.Copied();
            _ascensionLevel = other._ascensionLevel;
            _ascensionMindLevel = other._ascensionMindLevel;
            _ascensionMindProgress = other._ascensionMindProgress;
            _ascensionMindTimestamp = other._ascensionMindTimestamp;
            _ascensionTimeLevel = other._ascensionTimeLevel;
            _ascensionTimeProgress = other._ascensionTimeProgress;
            _ascensionTimeTimestamp = other._ascensionTimeTimestamp;
            _ascensionTruthLevel = other._ascensionTruthLevel;
            _ascensionTruthProgress = other._ascensionTruthProgress;
            _ascensionTruthTimestamp = other._ascensionTruthTimestamp;
            _artifacts = other._artifacts.Copied();
            _mysticCubes = other._mysticCubes.DeepCopied();
            _eternityCubes = other._eternityCubes.Copied();
            // Copied with its sense unchanged: true still means off. The batch, the step and the
            // level go with it, so production carries on in the same way in the copy.
            _isTachyonProductionOff = other._isTachyonProductionOff;
            _tachyonProductionTimestamp = other._tachyonProductionTimestamp;
            _tachyonProductionEther = other._tachyonProductionEther;
            _tachyonProductionUnit = other._tachyonProductionUnit;
            _tachyonProductionLevel = other._tachyonProductionLevel;
            _chaosChamberMapUnlock = other._chaosChamberMapUnlock;
            _chaosChamberRuinUnlock = other._chaosChamberRuinUnlock;
            _chaosChamberLagrangeUnlock = other._chaosChamberLagrangeUnlock;
            _dropControlUpgrades = other._dropControlUpgrades.Copied();
            _dropControlValues = other._dropControlValues.Copied();
            _explorationTimestamp = other._explorationTimestamp;
            _explorationSimulationCoreLevel = other._explorationSimulationCoreLevel;
            _explorationDimensions = other._explorationDimensions.Copied();
            // The areas go through DeepCopied, though the dimensions one line up use Copied. The
            // two lines look alike, so take care not to make them the same by mistake.
            _explorationAreas = other._explorationAreas.DeepCopied();
            _rulerTimestamp = other._rulerTimestamp;
            _dimensionRank = other._dimensionRank;
            _wheelOfLifeProductionTimestamp = other._wheelOfLifeProductionTimestamp;
            // Seconds that were produced but not yet counted for missions. Without this line they
            // would be lost to the missions, or those of the former state would be counted
            // instead.
            _wheelOfLifeMissionSeconds = other._wheelOfLifeMissionSeconds;
            _wheelOfLifeAccelLevel = other._wheelOfLifeAccelLevel;
            _wheelOfLifeAccelTimeSeconds = other._wheelOfLifeAccelTimeSeconds;
            _dimensionTechUpgrades = other._dimensionTechUpgrades.Copied();
            _isOracleActivated = other._isOracleActivated;
            _blessingTimestamp = other._blessingTimestamp;
            _blessingAccelLevel = other._blessingAccelLevel;
            _blessingTimeSeconds = other._blessingTimeSeconds;
            _isMiracleCrystalCreationOn = other._isMiracleCrystalCreationOn;
            _miracleCrystalConversionTimestamp = other._miracleCrystalConversionTimestamp;
            _miracleCrystalConversion = other._miracleCrystalConversion;
            _totalMiracleCount = other._totalMiracleCount;
            _revelationLightCreationTimestamp = other._revelationLightCreationTimestamp;
            _revelationUpgrades.Merge(other._revelationUpgrades);
            _destinyRank = other._destinyRank;
            _destinyUpgrades.Merge(other._destinyUpgrades);
            _isNexusActivated = other._isNexusActivated;
            _quantumRank = other._quantumRank;
            _quantumRankExp = other._quantumRankExp;
            _quantumPointProduction = other._quantumPointProduction;
            _quantumPointProductionTimestamp = other._quantumPointProductionTimestamp;
            _quantumPointProductionQuantumLevel = other._quantumPointProductionQuantumLevel;
            _quantumPointProductionScienceLevel = other._quantumPointProductionScienceLevel;
            _quantumUpgrades.Merge(other._quantumUpgrades);
            _networkHubOracleConnected = other._networkHubOracleConnected;
            _networkHubNexusConnected = other._networkHubNexusConnected;
            _networkHubRagnarokConnected = other._networkHubRagnarokConnected;
            _networkHubOracleExpansionConnected = other._networkHubOracleExpansionConnected;
            _networkHubNexusExpansionConnected = other._networkHubNexusExpansionConnected;
            _networkHubRagnarokExpansionConnected = other._networkHubRagnarokExpansionConnected;
            _networkHubUpgrades.Merge(other._networkHubUpgrades);
            _dimensionalGears = other._dimensionalGears.Copied();
            _dimensionalSystems = other._dimensionalSystems.DeepCopied();
            _isRagnarokActivated = other._isRagnarokActivated;
            _doomRank = other._doomRank;
            // Waiting runes, burnt runes and the moment are taken as a set. Waiting runes with an
            // older moment could burn too many at the next count.
            _runeIncineration = other._runeIncineration;
            _totalIncineratedRune = other._totalIncineratedRune;
            _runeIncinerationTimestamp = other._runeIncinerationTimestamp;
            _ashUpgrades.Merge(other._ashUpgrades);
            // The cards are copied here, but the tickets and spell books that are spent on them
            // are in CopyRun. Copying just one of the two halves leaves cards and means from
            // different games.
            _cards = other._cards.Copied();
        }

        /// <summary>
        /// Holds the one number that the other three copy methods leave out. Being on its own, it
        /// lets a caller take over the tree's upgrades and decide separately whether the version
        /// should follow.
        /// </summary>
        private void CopyVersion(GameData other)
        {
            _truthTreeVersion = other._truthTreeVersion;
        }
    }
}
