/*
 * Computes maxima, ranges, centre ids and groupings from the loaded tables, so that callers need
 * not scan rows for them. _OnLoad does all the work in one pass over Data and raises OnLoad at the
 * end, once every value is in place. Until it first runs, the numbers are 0, the groupings are
 * empty and the per-mode lookups fall back to 1. The methods at the end answer questions about a
 * mode, a mission stage or a field from these results or from Data.
 */
using QuenAsset;
using static MasterData.MasterGameModeType;

namespace MasterData;

/// <summary>What no single row holds: worked out anew after each load.</summary>
public static partial class M
{
    /// <summary>
    /// Cleared and refilled on each load rather than replaced, so a caller that keeps FieldMax sees
    /// the new values. The lists and groupings set below are replaced instead, so a kept reference
    /// to one of them goes stale.
    /// </summary>
    private static readonly Dictionary<MasterGameModeType, int> _fieldMax = [];
    private static readonly Dictionary<MasterGameModeType, int> _rankMax = [];

    /// <summary>The highest field of the modes that have fields.</summary>
    public static IReadOnlyDictionary<MasterGameModeType, int> FieldMax => _fieldMax;
    public static IReadOnlyDictionary<MasterGameModeType, int> RankMax => _rankMax;

    /// <summary>The ranks of each tier; tier 1 comes first. Missing before the first load.</summary>
    public static IReadOnlyList<MinMaxInt> RankRanges { get; private set; } = null!;

    /// <summary>The highest tier of research.</summary>
    public static int TierMax { get; private set; }
    public static int MileageRankMax { get; private set; }
    public static int CardLevelMax { get; private set; }
    public static int DefinedUltimateCardLevelMax { get; private set; }
    public static int DivineBeastLevelMax { get; private set; }
    public static int DivineBeastFieldMin { get; private set; }

    /// <summary>The lowest id of each kind of devil order; the highest number there is when the kind has none.</summary>
    public static int DevilOrderRankMin { get; private set; }
    public static int DevilOrderBrickMin { get; private set; }
    public static int DevilOrderDivineBeastMin { get; private set; }

    /// <summary>The keys of main events by their numbers.</summary>
    public static IReadOnlyDictionary<int, string> MainEventId { get; private set; } = new Dictionary<int, string>();
    public static int TruthTreeCenterId { get; private set; }
    public static IReadOnlyList<int> TombstoneOfSageMissions { get; private set; } = [];
    public static IReadOnlyList<int> TravelerMissions { get; private set; } = [];

    /// <summary>The missions of each group, in the order of the file.</summary>
    public static RowGroups<string, MasterMission> GroupMissions { get; private set; } = new([], row => row.GroupId);

    /// <summary>The stage rows of each mission, in the order of the file.</summary>
    public static RowGroups<int, MasterMissionStage> MissionStages { get; private set; } = new([], row => row.Id);

    /// <summary>What each shop offers, in the order of the file.</summary>
    public static RowGroups<string, MasterShop> ShopRows { get; private set; } = new([], row => row.ShopId);

    /// <summary>The researches of each tier, in the order of the file.</summary>
    public static ILookup<int, MasterUpgrade> TierResearches { get; private set; } = Array.Empty<MasterUpgrade>().ToLookup(row => row.Tier);
    public static int DimensionTechCenterId { get; private set; }
    public static int ForgeLevelMax { get; private set; }
    public static int ForgeSlotCountMax { get; private set; }
    public static int EnlightenLevelMax { get; private set; }
    public static int AscensionLevelMax { get; private set; }
    public static int TachyonProductionUpgradeLevelMax { get; private set; }
    public static int TachyonProductionUpgradeExpansionLevelMax { get; private set; }
    public static int RevelationCenterId { get; private set; }
    public static MinMaxInt LagrangePointStageFieldRange { get; private set; }
    public static int LagrangePointStageMax { get; private set; }

    /// <summary>
    /// Needs Data to hold the new tables already. LINQ's Max and Min throw on an empty sequence of
    /// ints, so the tables measured here need at least one row; an exception leaves the later
    /// values from the previous load and skips OnLoad.
    /// </summary>
    private static void _OnLoad()
    {
        _fieldMax.Clear();
        var field = Data.FieldList.Max(row => row.Level);
        // These three modes share one field list, so they get the same maximum; other modes get no
        // entry.
        _fieldMax[Main] = _fieldMax[Challenge_Licence] = _fieldMax[Challenge_Dive] = field;

        _rankMax.Clear();
        _rankMax[Main] = _rankMax[Challenge_Licence] = Data.RankList.Max(row => row.Rank);
        // Dive ranks come from the objectives: a row with a blank RankTarget counts as 0, so
        // levels 3 and 5 with only the 3 having a target give 3.
        _rankMax[Challenge_Dive] = Data.DimensionDiveObjectiveList.Max(row => string.IsNullOrWhiteSpace(row.RankTarget) ? 0 : row.Level);

        RankRanges = RangesOfTiers();
        TierMax = Data.UpgradeList.Max(row => row.Tier);
        // Integer division by 1000 drops the last three digits of the id and leaves its kind, so
        // 12034 is of kind 12. Asking the lookup for a tier without researches gives an empty
        // sequence, not an error.
        TierResearches = Data.FindAllUpgrade(row => row.Id / 1000 == (int)DataIdType.Research).ToLookup(row => row.Tier);
        MileageRankMax = Data.MileageList.Max(row => row.Rank);
        CardLevelMax = Data.CardLevelList.Max(row => row.Level);
        DefinedUltimateCardLevelMax = Data.UltimateCardLevelList.Max(row => row.Level);
        DivineBeastLevelMax = Data.DivineBeastLevelList.Max(row => row.Level);
        DivineBeastFieldMin = Data.DivineBeastList.Min(row => row.Field);
        DevilOrderRankMin = LowestDevilOrder(DataIdType.None);
        DevilOrderBrickMin = LowestDevilOrder(DataIdType.Block);
        DevilOrderDivineBeastMin = LowestDevilOrder(DataIdType.DivineBeast);
        // ToDictionary throws if two events share an EventId, so these numbers must be unique.
        MainEventId = Data.MainEventList.ToDictionary(row => row.EventId, row => row.Id!);
        TruthTreeCenterId = Data.GetTruthTree(row => row.Circle == 0).Id;
        // Must come before the MissionsOf calls below, which read GroupMissions and would
        // otherwise return the missions of the previous load.
        GroupMissions = new(Data.MissionList, row => row.GroupId);
        MissionStages = new(Data.MissionStageList, row => row.Id);
        ShopRows = new(Data.ShopList, row => row.ShopId);
        TombstoneOfSageMissions = MissionsOf("sage");
        TravelerMissions = MissionsOf("traveler");
        DimensionTechCenterId = Data.GetDimensionTech(row => row.Circle == 0).Id;
        ForgeLevelMax = Data.ForgeList.Max(row => row.Level);
        ForgeSlotCountMax = Data.ForgeList.Max(row => row.SlotCount);
        EnlightenLevelMax = Data.EnlightenList.Max(row => row.Level);
        AscensionLevelMax = Data.AscensionList.Max(row => row.Level);
        // The normal maximum is entry 0 alone, while the expansion maximum adds up all the values
        // that ForEachUpgradeLevel yields.
        TachyonProductionUpgradeLevelMax = Data.TachyonSetting.SafeGetUpgradeLevel(0);
        TachyonProductionUpgradeExpansionLevelMax = Data.TachyonSetting.ForEachUpgradeLevel().Sum();
        RevelationCenterId = Data.GetRevelation(row => row.Circle == 0).Id;

        // Only fields with a LagrangeBattleHp take part; the lowest starts the range and the
        // highest field of all ends it. At least one such row must exist, or Min throws.
        var lowestLagrangeField = Data.FindAllBlockBattle(row => !string.IsNullOrEmpty(row.LagrangeBattleHp)).Min(row => row.Field);
        LagrangePointStageFieldRange = new MinMaxInt(lowestLagrangeField, field);
        // One more than Range, so a Range of 49 gives 50 stages.
        LagrangePointStageMax = LagrangePointStageFieldRange.Range + 1;

        // Comes last so that handlers read only values of the new load.
        OnLoad?.Invoke();
    }

    private static MinMaxInt[] RangesOfTiers()
    {
        // The highest tier sets the length, and Math.Max keeps a negative tier from giving an
        // invalid array size. Tiers must run from 1 without gaps, since a tier with no ranks makes
        // Min throw.
        var ranges = new MinMaxInt[Math.Max(Data.RankList.Max(row => row.Tier), 0)];
        for (var i = 0; i < ranges.Length; i++)
        {
            // Index i holds tier i + 1: ranks 1 and 2 in tier 1 and rank 3 in tier 2 give 1–2 at
            // index 0 and 3–3 at index 1. The lambda captures the loop variable itself, so the
            // ranks must be used before i moves on.
            var ranks = Data.FindAllRank(row => row.Tier == i + 1);
            ranges[i] = new MinMaxInt(ranks.Min(row => row.Rank), ranks.Max(row => row.Rank));
        }
        return ranges;
    }

    private static int[] MissionsOf(string group) => [.. GroupMissions[group].Select(row => row.Id)];

    /// <summary>
    /// Rows of other kinds count as int.MaxValue and so never win: for kind 7, ids 7003, 7001 and
    /// 6002 give 7001.
    /// </summary>
    private static int LowestDevilOrder(DataIdType kind) => Data.DevilOrderList.Min(row => row.Id / 1000 == (int)kind ? row.Id : int.MaxValue);

    /// <summary>The highest field of a mode; 1 for modes without fields of their own.</summary>
    public static int GetFieldMax(MasterGameModeType gameMode) => _fieldMax.GetValueOrDefault(gameMode, 1);
    public static int GetRankMax(MasterGameModeType gameMode) => _rankMax.GetValueOrDefault(gameMode, 1);

    /// <summary>The first row that covers a stage of a mission, or the empty handle.</summary>
    public static MasterMissionStage GetMissionStage(int missionId, int stage)
    {
        foreach (var row in MissionStages[missionId])
        {
            // Skips rows that start after the stage but keeps looking, so the rows need not be
            // sorted by Stage; where rows overlap, the earlier one wins.
            if (row.Stage > stage) continue;
            // A negative StageMax means no upper end. Math.Max makes a row whose StageMax is below
            // its Stage cover that one stage: Stage 5 with StageMax 0 covers only 5, with 8 it
            // covers 5 to 8, and with -1 everything from 5 up.
            if (row.StageMax < 0 || Math.Max(row.Stage, row.StageMax) >= stage) return row;
        }
        return default;
    }

    /// <summary>The brick of a field.</summary>
    public static bool TryGetBlockByField(int field, out MasterBlock masterBlock)
    {
        // Set first because && skips the second lookup when the field is unknown, and an out
        // parameter must be assigned on every path.
        masterBlock = default;
        return Data.TryGetField(field, out var row) && Data.TryGetBlock(row.Block, out masterBlock);
    }

    public static int GetTachyonProductionUpgradeLevelMax(bool isExpansion) =>
        isExpansion ? TachyonProductionUpgradeExpansionLevelMax : TachyonProductionUpgradeLevelMax;
}
