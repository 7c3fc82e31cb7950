/*
 * Hands the commands for artifacts and gears on to _gameData, which does the work. The methods
 * that take an ItemKind are the common path, and most of the named ones below only fix the kind
 * and call them. Commands that change what the player owns or has placed pass their result code
 * through Refreshed, while questions, unlocking a place and forgetting new items go straight
 * through. A new named command should call its counterpart by kind, so that it gets the same
 * treatment.
 */
namespace HollowLantern;

// Artifacts and gears: what screens ask with a kind, and what the console asks by name.
public partial class Game
{
    /// <summary>
    /// A question that changes nothing, so it skips Refreshed. It takes an item and grade, not a
    /// single copy.
    /// </summary>
    public bool IsMergeAvailable(ItemKind kind, ExtendedGradeItemId id) => _gameData.IsMergeAvailable(kind, id);
    public bool IsAutoMergeAvailable(ItemKind kind, ExtendedGradeTypeFlag gradeFlag) => _gameData.IsAutoMergeAvailable(kind, gradeFlag);
    /// <summary>
    /// The inner call runs first, so the change is done and resultInfo is set before Refreshed
    /// starts. Refreshed receives the code of a failed merge too.
    /// </summary>
    public ResultCode Merge(ItemKind kind, IList<ElementId>? ids, out ElementInfo resultInfo) => Refreshed(_gameData.Merge(kind, ids, out resultInfo));
    public ResultCode AutoMerge(ItemKind kind, ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos) =>
        Refreshed(_gameData.AutoMerge(kind, gradeFlag, out resultInfos));
    /// <summary>
    /// The ids name single copies by their index. The reward is nullable, so check the result code
    /// before using it.
    /// </summary>
    public ResultCode Dissolve(ItemKind kind, IList<ElementId>? ids, out RewardResultInfo? rewardResultInfo) =>
        Refreshed(_gameData.Dissolve(kind, ids, out rewardResultInfo));
    /// <summary>
    /// InventoryPanel calls this when its game is taken away, so the marks for new copies last as
    /// long as the page is in use.
    /// </summary>
    public void ForgetNewItems(ItemKind kind) => _gameData.ForgetNewItems(kind);

    /// <summary>An empty place gives nothing: the bonuses stay.</summary>
    public ResultCode UnlockPlace(ItemKind kind, int id, int index) => _gameData.UnlockPlace(kind, id, index);
    /// <summary>
    /// The ElementId says both whose holder is meant and which copy goes in; index is the place.
    /// Clearing needs no copy, so ClearPlace takes the bare item id.
    /// </summary>
    public ResultCode FillPlace(ItemKind kind, ElementId elementId, int index) => Refreshed(_gameData.FillPlace(kind, elementId, index));
    public ResultCode ClearPlace(ItemKind kind, int id, int index) => Refreshed(_gameData.ClearPlace(kind, id, index));

    public int GetArtifactCount(ExtendedGradeTypeFlag gradeFlag) => _gameData.GetArtifactCount(gradeFlag);
    /// <summary>
    /// From here to the gear commands, names are bound to ItemKind.Artifact. The kind is looked up
    /// anew on each call.
    /// </summary>
    public bool IsArtifactMergeAvailable(ExtendedGradeItemId id) => IsMergeAvailable(ItemKind.Artifact, id);
    public ResultCode MergeArtifact(IList<ElementId>? elementIds, out ElementInfo resultInfo) => Merge(ItemKind.Artifact, elementIds, out resultInfo);
    public bool IsArtifactAutoMergeAvailable(ExtendedGradeTypeFlag gradeFlag) => IsAutoMergeAvailable(ItemKind.Artifact, gradeFlag);
    public ResultCode AutoMergeArtifact(ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos) => AutoMerge(ItemKind.Artifact, gradeFlag, out resultInfos);
    public ResultCode DissolveArtifact(IList<ElementId>? elementIds, out RewardResultInfo? rewardResultInfo) => Dissolve(ItemKind.Artifact, elementIds, out rewardResultInfo);
    /// <summary>
    /// The id is that of the item whose holder is meant, and slotIndex counts places from 0, as
    /// InventoryPanel does when it walks them up to PlaceCount.
    /// </summary>
    public ResultCode UnlockMysticCubeSlot(int id, int slotIndex) => UnlockPlace(ItemKind.Artifact, id, slotIndex);
    public ResultCode SetMysticCubeSlot(ElementId elementId, int slotIndex) => FillPlace(ItemKind.Artifact, elementId, slotIndex);
    public ResultCode ClearMysticCubeSlot(int id, int slotIndex) => ClearPlace(ItemKind.Artifact, id, slotIndex);
    /// <summary>
    /// This has no counterpart by kind, so it calls Refreshed itself. Mind the order of arguments:
    /// item id, place, then the copy.
    /// </summary>
    public ResultCode CompleteEternityCube(int id, int index, ElementId elementId) => Refreshed(_gameData.CompleteEternityCube(id, index, elementId));

    public int GetDimensionalGearCount(ExtendedGradeTypeFlag gradeFlag) => _gameData.GetDimensionalGearCount(gradeFlag);
    /// <summary>
    /// The gear commands mirror the artifact ones, bound to ItemKind.DimensionalGear.
    /// </summary>
    public bool IsDimensionalGearMergeAvailable(ExtendedGradeItemId id) => IsMergeAvailable(ItemKind.DimensionalGear, id);
    public ResultCode MergeDimensionalGear(IList<ElementId>? elementIds, out ElementInfo resultInfo) => Merge(ItemKind.DimensionalGear, elementIds, out resultInfo);
    public bool IsDimensionalGearAutoMergeAvailable(ExtendedGradeTypeFlag gradeFlag) => IsAutoMergeAvailable(ItemKind.DimensionalGear, gradeFlag);
    public ResultCode AutoMergeDimensionalGear(ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos) =>
        AutoMerge(ItemKind.DimensionalGear, gradeFlag, out resultInfos);
    public ResultCode DissolveDimensionalGear(IList<ElementId>? elementIds, out RewardResultInfo? rewardResultInfo) =>
        Dissolve(ItemKind.DimensionalGear, elementIds, out rewardResultInfo);
    /// <summary>
    /// Goes through UnlockPlace and so, like the artifact one, without Refreshed.
    /// </summary>
    public ResultCode UnlockDimensionalSystemSlot(int id, int slotIndex) => UnlockPlace(ItemKind.DimensionalGear, id, slotIndex);
    public ResultCode SetDimensionalSystemSlot(ElementId elementId, int slotIndex) => FillPlace(ItemKind.DimensionalGear, elementId, slotIndex);
    public ResultCode ClearDimensionalSystemSlot(int id, int slotIndex) => ClearPlace(ItemKind.DimensionalGear, id, slotIndex);
}
