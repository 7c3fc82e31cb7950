/*
 * Describes artifacts and dimensional gears as two ItemKind values, so that general methods and
 * screens can serve both. A kind bundles what differs: where counts and holders are stored,
 * formulas, result codes, missions, events, texts and saved settings. The methods named for one
 * kind pass their arguments, with ArtifactKind or GearKind, to a general method such as Merge or
 * FillPlace and return its answer. They keep no rules themselves, so a change for both kinds
 * belongs in the general method, and a difference between them in the kind.
 */
using static MasterData.MasterExtendedGradeType;
using static MasterData.MasterMissionType;

namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>
        /// Built once for all GameData: the two leading lambdas pick the dictionaries out of
        /// whichever game they are given. M.Data is read only inside lambdas, at each call, while
        /// PlaceCount is fixed when the kind is built. In DescribeMerge, at counts from the given
        /// grade: 1 reads the value at grade + 1 - 1, the grade itself, and 2 that of the next. An
        /// id without a row gives an empty text there.
        /// </summary>
        internal static readonly ItemKind ArtifactKind = new ItemKind<ArtifactData, MysticCubeData, MysticCubeSlotData>(
            static game => game._artifacts, static game => game._mysticCubes)
        {
            Element = MasterElementType.Artifact,
            HolderElement = MasterElementType.MysticCube,
            PlaceCount = M.MysticCubeSlotCount,
            NotFound = ResultCode.NotFoundArtifact,
            TooFew = ResultCode.NeedMoreArtifact,
            InPlace = ResultCode.UsingArtifact,
            GainMissions =
            [
                (MasterExtendedGradeType.None, GetArtifact), (Heroic, GetArtifactHeroic), (Epic, GetArtifactEpic), (Legendary, GetArtifactLegend), (Mystic, GetArtifactMystic),
            ],
            MergeMission = MasterMissionType.MergeArtifact,
            DissolveMission = MasterMissionType.DissolveArtifact,
            IsKnown = static id => M.Data.TryGetArtifact(id, out _),
            MergeSourceCount = Expression.ArtifactMergeSourceCount,
            MergeCost = Expression.ArtifactMergeExtraCost,
            DissolveReward = Expression.ArtifactDissolveReward,
            PlacePrice = Expression.MysticCubeSlotUnlockPrice,
            Changed = static data => data.OnArtifactChanged,
            HolderChanged = static data => data.OnMysticCubeChanged,
            Words = "artifact",
            NothingChosen = ResultCode.NoArtifactSelected,
            NothingToDissolve = ResultCode.NoArtifactForDissolve,
            SortState = UserState.UI_Sort_Artifact,
            AutoMergeState = UserState.UI_Artifact_AutoMerge,
            AutoSelectState = UserState.UI_Artifact_Dissolve_AutoSelect,
            DescribeMain = static (id, grade) => Localization.GetDescMain(M.Data.GetArtifact(id), grade),
            DescribeMerge = static (id, grade) => M.Data.TryGetArtifact(id, out var row)
                ? Localization.GetUpgradeDesc(1, true, _ => row.Type, 1, _ => row.ValueType, (_, at) => row.GetValue(grade + at - 1), "artifact_merge") : "",
            DescribeLegend = static id => Localization.GetDescLegend(M.Data.GetArtifact(id)),
            DescribeMystic = static id => Localization.GetDescMystic(M.Data.GetArtifact(id)),
            HolderColor = "mystic_cube",
            Ids = static () => M.Data.ArtifactList.Select(static row => row.Id),
            Bonuses = static (data, id) =>
            {
                var row = M.Data.GetArtifact(id);
                Expression.MysticCubeBonus(data.GetMysticCubeData(id), out var main, out var legend, out var mystic);
                // The order matters to the screen: ItemPlacesPanel gives entry 0 to its first
                // bonus view and so on, and views past the last entry get a default one, whose
                // default Type hides them. The values go out without the panel's factor, which the
                // view multiplies in when it writes the text.
                return [new(row.Type, row.ValueType, main), new(row.LegendType, row.LegendValueType, legend), new(row.MysticType, row.MysticValueType, mystic)];
            },
        };

        /// <summary>
        /// Differs from the artifact kind in more than names. MergeCost repacks the gear formula's
        /// result by position as crystal, stone, token, so the order has to follow the constructor
        /// it calls; "is var" always matches and only names the result inside the expression.
        /// DescribeMerge passes i on to type, value type and value, because a gear row has
        /// TypeLength main bonuses where an artifact row has one.
        /// </summary>
        internal static readonly ItemKind GearKind = new ItemKind<DimensionalGearData, DimensionalSystemData, DimensionalSystemSlotData>(
            static game => game._dimensionalGears, static game => game._dimensionalSystems)
        {
            Element = MasterElementType.DimensionalGear,
            HolderElement = MasterElementType.DimensionalSystem,
            PlaceCount = M.DimensionalSystemSlotCount,
            NotFound = ResultCode.NotFoundDGear,
            TooFew = ResultCode.NeedMoreDGear,
            InPlace = ResultCode.UsingDGear,
            GainMissions =
            [
                (MasterExtendedGradeType.None, GetDimensionalGear), (Heroic, GetDimensionalGearHeroic), (Epic, GetDimensionalGearEpic),
                (Legendary, GetDimensionalGearLegend), (Mystic, GetDimensionalGearMystic),
            ],
            MergeMission = MasterMissionType.MergeDimensionalGear,
            DissolveMission = MasterMissionType.DissolveDimensionalGear,
            IsKnown = static id => M.Data.TryGetDimensionalGear(id, out _),
            MergeSourceCount = Expression.DimensionalGearMergeSourceCount,
            MergeCost = static grade => Expression.DimensionalGearMergeExtraCost(grade) is var cost ? new(cost.PrismCrystal, cost.PrismStone, cost.MysticToken) : default,
            DissolveReward = Expression.DimensionalGearDissolveReward,
            PlacePrice = Expression.DimensionalSystemSlotUnlockPrice,
            Changed = static data => data.OnDimensionalGearChanged,
            HolderChanged = static data => data.OnDimensionalSystemChanged,
            Words = "d_gear",
            NothingChosen = ResultCode.NoDGearSelected,
            NothingToDissolve = ResultCode.NoDGearForDissolve,
            SortState = UserState.UI_Sort_DimensionalGear,
            AutoMergeState = UserState.UI_DimensionalGear_AutoMerge,
            AutoSelectState = UserState.UI_DimensionalGear_Dissolve_AutoSelect,
            DescribeMain = static (id, grade) => Localization.GetDescMain(M.Data.GetDimensionalGear(id), grade),
            DescribeMerge = static (id, grade) => M.Data.TryGetDimensionalGear(id, out var row)
                ? Localization.GetUpgradeDesc(
                    1, true, i => row.Type(i), row.TypeLength, i => row.SafeGetValueType(i), (i, at) => row.GetValue(grade + at - 1, i), "dimensional_gear_merge")
                : "",
            DescribeLegend = static id => Localization.GetDescLegend(M.Data.GetDimensionalGear(id)),
            DescribeMystic = static id => Localization.GetDescMystic(M.Data.GetDimensionalGear(id)),
            HolderColor = "dimensional_system",
            Ids = static () => M.Data.DimensionalGearList.Select(static row => row.Id),
            Bonuses = static (data, id) =>
            {
                var row = M.Data.GetDimensionalGear(id);
                Expression.DimensionalSystemBonus(data.GetDimensionalSystemData(id), out var main1, out var main2, out var legend, out var mystic);
                // Four entries where artifacts have three. Each main value has to stay beside the
                // type of its own index, main1 with 0 and main2 with 1, or the screen would show
                // one bonus with the other's number.
                return
                [
                    new(row.Type(0), row.ValueType(0), main1), new(row.Type(1), row.ValueType(1), main2),
                    new(row.LegendType, row.LegendValueType, legend), new(row.MysticType, row.MysticValueType, mystic),
                ];
            },
        };

        // The named entrances, for code that means one kind alone. What serves both, as the screens do, calls the general methods with a kind.
        public bool IsEquippedArtifact(ElementId elementId) => IsInPlace(ArtifactKind, elementId);
        public int GetArtifactCount(ExtendedGradeTypeFlag gradeFlag) => GetItemCount(ArtifactKind, gradeFlag);
        /// <summary>
        /// Only id and count are passed on; anything else the data carries isn't stored by this
        /// call.
        /// </summary>
        public ResultCode SetArtifactData(ArtifactData data) => SetItemCount(ArtifactKind, data.Id, data.Count);
        public ResultCode AddArtifact(ExtendedGradeItemId id, int amount) => AddItem(ArtifactKind, id, amount);
        public ResultCode RemoveArtifact(ElementId elementId) => RemoveItem(ArtifactKind, elementId);
        /// <summary>
        /// Asks about an item at one grade and not about chosen copies, so it takes no index.
        /// </summary>
        public bool IsArtifactMergeAvailable(ExtendedGradeItemId id) => IsMergeAvailable(ArtifactKind, id);
        /// <summary>
        /// The ids are handed on unchecked, null included, so Merge decides what a valid choice is.
        /// Look at the result code before using resultInfo, as the merge panel does: it shows the
        /// item only after Success.
        /// </summary>
        public ResultCode MergeArtifact(IList<ElementId>? ids, out ElementInfo resultInfo, Action<ResultCode>? onResult = null) =>
            Merge(ArtifactKind, ids, out resultInfo, onResult);
        public bool IsArtifactAutoMergeAvailable(ExtendedGradeTypeFlag gradeFlag) => IsAutoMergeAvailable(ArtifactKind, gradeFlag);
        /// <summary>
        /// One call can make several items, hence a list; the merge panel shows them in a single
        /// reward popup.
        /// </summary>
        public ResultCode AutoMergeArtifact(ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos, Action<ResultCode>? onResult = null) =>
            AutoMerge(ArtifactKind, gradeFlag, out resultInfos, onResult);
        public ResultCode DissolveArtifact(IList<ElementId>? ids, out RewardResultInfo? rewardResultInfo, Action<ResultCode>? onResult = null) =>
            Dissolve(ArtifactKind, ids, out rewardResultInfo, onResult);
        /// <summary>
        /// The holder goes by the id of its item, and slotIndex counts from 0.
        /// </summary>
        public ResultCode UnlockMysticCubeSlot(int id, int slotIndex, Action<ResultCode>? onResult = null) => UnlockPlace(ArtifactKind, id, slotIndex, onResult);
        /// <summary>
        /// No holder is named: the copy's own item id is all that tells which one it goes into.
        /// </summary>
        public ResultCode SetMysticCubeSlot(ElementId elementId, int slotIndex, Action<ResultCode>? onResult = null) => FillPlace(ArtifactKind, elementId, slotIndex, onResult);
        public ResultCode ClearMysticCubeSlot(int id, int slotIndex, Action<ResultCode>? onResult = null) => ClearPlace(ArtifactKind, id, slotIndex, onResult);

        /// <summary>
        /// From here on the same methods for gears. Both kinds have the static type ItemKind, so
        /// the compiler won't notice ArtifactKind in one of these lines; check the kind by eye when
        /// copying one.
        /// </summary>
        public bool IsEquippedDimensionalGear(ElementId elementId) => IsInPlace(GearKind, elementId);
        public int GetDimensionalGearCount(ExtendedGradeTypeFlag gradeFlag) => GetItemCount(GearKind, gradeFlag);
        public ResultCode SetDimensionalGearData(DimensionalGearData data) => SetItemCount(GearKind, data.Id, data.Count);
        public ResultCode AddDimensionalGear(ExtendedGradeItemId id, int amount) => AddItem(GearKind, id, amount);
        public ResultCode RemoveDimensionalGear(ElementId elementId) => RemoveItem(GearKind, elementId);
        public bool IsDimensionalGearMergeAvailable(ExtendedGradeItemId id) => IsMergeAvailable(GearKind, id);
        public ResultCode MergeDimensionalGear(IList<ElementId>? ids, out ElementInfo resultInfo, Action<ResultCode>? onResult = null) =>
            Merge(GearKind, ids, out resultInfo, onResult);
        public bool IsDimensionalGearAutoMergeAvailable(ExtendedGradeTypeFlag gradeFlag) => IsAutoMergeAvailable(GearKind, gradeFlag);
        public ResultCode AutoMergeDimensionalGear(ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos, Action<ResultCode>? onResult = null) =>
            AutoMerge(GearKind, gradeFlag, out resultInfos, onResult);
        public ResultCode DissolveDimensionalGear(IList<ElementId>? ids, out RewardResultInfo? rewardResultInfo, Action<ResultCode>? onResult = null) =>
            Dissolve(GearKind, ids, out rewardResultInfo, onResult);
        public ResultCode UnlockDimensionalSystemSlot(int id, int slotIndex, Action<ResultCode>? onResult = null) => UnlockPlace(GearKind, id, slotIndex, onResult);
        public ResultCode SetDimensionalSystemSlot(ElementId elementId, int slotIndex, Action<ResultCode>? onResult = null) => FillPlace(GearKind, elementId, slotIndex, onResult);
        /// <summary>
        /// As in the other commands, onResult may be left out; it is passed on as it is and not
        /// called here.
        /// </summary>
        public ResultCode ClearDimensionalSystemSlot(int id, int slotIndex, Action<ResultCode>? onResult = null) => ClearPlace(GearKind, id, slotIndex, onResult);
    }
}
