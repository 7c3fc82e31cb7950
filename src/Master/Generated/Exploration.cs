// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Areas.</summary>
public struct MasterExploration : IRowHandle<MasterExploration>
{
    /// <summary>
    /// The handle's only state, so a default handle has no buffer, and two copies of a handle read
    /// the same row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterExploration GetRootAsMasterExploration(ByteBuffer buffer) => GetRootAsMasterExploration(buffer, default);
    /// <summary>
    /// The first int of the buffer is the distance to the root table. It is read at Position and
    /// added to Position, so a buffer that does not begin at 0 works too: 32 stored at 8 puts the
    /// row at 40.
    /// </summary>
    public static MasterExploration GetRootAsMasterExploration(ByteBuffer buffer, MasterExploration row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Sets position and buffer together, so a handle never mixes the position of one row with the
    /// buffer of another. The returned struct is a copy; later calls on it leave this one alone.
    /// </summary>
    public MasterExploration __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable places rise by 2 for each slot from 4 up, whatever the size of the field: Id is slot
    /// 0 at 4, and CivilLevelBonus is slot 38 at 4 + 76 = 80.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The same field as Name, as raw bytes. FlatBuffers strings are UTF-8, so the number of bytes
    /// can be larger than the number of characters.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// An unchecked cast from the stored int; a number that the enum does not name still comes
    /// through.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(8);
    public readonly int UnlockRank => __p.Int(10);
    public readonly int UnlockCost => __p.Int(12);
    public readonly int GridSize => __p.Int(14);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(16);
    public readonly double Value => __p.Double(18);
    public readonly int MapCost => __p.Int(20);
    public readonly int MapGoldCost => __p.Int(22);
    /// <summary>
    /// A long, as is SearchUp, while SearchDimensionUp is a double. Combining all three gives a
    /// double, which holds whole numbers exactly only up to 2^53.
    /// </summary>
    public readonly long Search => __p.Long(24);
    public readonly long SearchUp => __p.Long(26);
    public readonly double SearchDimensionUp => __p.Double(28);
    public readonly int SpeedUpgradeLevelMax => __p.Int(30);
    /// <summary>
    /// Stored as text because the row class holds it as a LargeNumber. Parse it before applying
    /// SpeedUpgradeCostUp, which is a plain double.
    /// </summary>
    public readonly string? SpeedUpgradeCost => __p.Text(32);
    public readonly ArraySegment<byte>? GetSpeedUpgradeCostBytes() => __p.Bytes(32, 1);
    public readonly byte[]? GetSpeedUpgradeCostArray() => __p.Array<byte>(32, 1);
    public readonly double SpeedUpgradeCostUp => __p.Double(34);
    public readonly double SpeedUpgradeValue => __p.Double(36);
    public readonly int SpeedUpgradeMapLevelMax => __p.Int(38);
    public readonly int SpeedUpgradeMapCost => __p.Int(40);
    public readonly int SpeedUpgradeMapValue => __p.Int(42);
    public readonly int SpeedUpgradeMapValueUp => __p.Int(44);
    public readonly int MultiUpgradeLevelMax => __p.Int(46);
    public readonly int MultiUpgradeCost => __p.Int(48);
    public readonly int CompressUpgradeLevelMax => __p.Int(50);
    public readonly int CompressUpgradeCost => __p.Int(52);
    public readonly double CompressUpgradeValue => __p.Double(54);
    public readonly int SimulationCost => __p.Int(56);
    public readonly int SimulationCoreCost => __p.Int(58);
    public readonly long CivilTarget => __p.Long(60);
    /// <summary>
    /// A whole number, unlike the double factors for the science cost, so growth by a fraction such
    /// as 1.5 cannot be stored here.
    /// </summary>
    public readonly long CivilTargetUp => __p.Long(62);
    /// <summary>
    /// The third text field, after Name and SpeedUpgradeCost. Like the speed cost it is a
    /// LargeNumber written as a string and has to be parsed.
    /// </summary>
    public readonly string? CivilScienceCost => __p.Text(64);
    public readonly ArraySegment<byte>? GetCivilScienceCostBytes() => __p.Bytes(64, 1);
    public readonly byte[]? GetCivilScienceCostArray() => __p.Array<byte>(64, 1);
    public readonly double CivilScienceCostUp => __p.Double(66);
    public readonly double CivilScienceCostUpLevel => __p.Double(68);
    public readonly int CivilRuinShardCost => __p.Int(70);
    public readonly int CivilRuinShardCostUp => __p.Int(72);
    public readonly int CivilRuinShardCostUpLevel => __p.Int(74);
    public readonly int CivilUpgradeCost => __p.Int(76);
    public readonly int CivilUpgradeCostUp => __p.Int(78);
    public readonly double CivilLevelBonus => __p.Double(80);

    /// <summary>
    /// The parameters follow the slot order, not the order in which the body writes them. Long runs
    /// of them are ints, and an int also converts silently to long or double, so a misplaced
    /// argument often compiles; compare the call in Write name by name. The three StringOffsets
    /// must be created before this call.
    /// </summary>
    public static Offset<MasterExploration> CreateMasterExploration(FlatBufferBuilder builder, int Id, StringOffset Name, MasterUpgradeType Type, int UnlockRank, int UnlockCost, int GridSize, MasterUpgradeValueType ValueType, double Value, int MapCost, int MapGoldCost, long Search, long SearchUp, double SearchDimensionUp, int SpeedUpgradeLevelMax, StringOffset SpeedUpgradeCost, double SpeedUpgradeCostUp, double SpeedUpgradeValue, int SpeedUpgradeMapLevelMax, int SpeedUpgradeMapCost, int SpeedUpgradeMapValue, int SpeedUpgradeMapValueUp, int MultiUpgradeLevelMax, int MultiUpgradeCost, int CompressUpgradeLevelMax, int CompressUpgradeCost, double CompressUpgradeValue, int SimulationCost, int SimulationCoreCost, long CivilTarget, long CivilTargetUp, StringOffset CivilScienceCost, double CivilScienceCostUp, double CivilScienceCostUpLevel, int CivilRuinShardCost, int CivilRuinShardCostUp, int CivilRuinShardCostUpLevel, int CivilUpgradeCost, int CivilUpgradeCostUp, double CivilLevelBonus)
    {
        StartMasterExploration(builder);
        // Twelve 8-byte fields, the doubles and longs, come first, from slot 38 down to slot 7.
        // Writing them as one group avoids padding between fields of different sizes.
        AddCivilLevelBonus(builder, CivilLevelBonus);
        AddCivilScienceCostUpLevel(builder, CivilScienceCostUpLevel);
        AddCivilScienceCostUp(builder, CivilScienceCostUp);
        AddCivilTargetUp(builder, CivilTargetUp);
        AddCivilTarget(builder, CivilTarget);
        AddCompressUpgradeValue(builder, CompressUpgradeValue);
        AddSpeedUpgradeValue(builder, SpeedUpgradeValue);
        AddSpeedUpgradeCostUp(builder, SpeedUpgradeCostUp);
        AddSearchDimensionUp(builder, SearchDimensionUp);
        AddSearchUp(builder, SearchUp);
        AddSearch(builder, Search);
        AddValue(builder, Value);
        // From here on come the 4-byte fields, again from the highest slot down: ints, enums and
        // the offsets of the strings. A string counts as 4 bytes here, however long its text is.
        AddCivilUpgradeCostUp(builder, CivilUpgradeCostUp);
        AddCivilUpgradeCost(builder, CivilUpgradeCost);
        AddCivilRuinShardCostUpLevel(builder, CivilRuinShardCostUpLevel);
        AddCivilRuinShardCostUp(builder, CivilRuinShardCostUp);
        AddCivilRuinShardCost(builder, CivilRuinShardCost);
        AddCivilScienceCost(builder, CivilScienceCost);
        AddSimulationCoreCost(builder, SimulationCoreCost);
        AddSimulationCost(builder, SimulationCost);
        AddCompressUpgradeCost(builder, CompressUpgradeCost);
        AddCompressUpgradeLevelMax(builder, CompressUpgradeLevelMax);
        AddMultiUpgradeCost(builder, MultiUpgradeCost);
        AddMultiUpgradeLevelMax(builder, MultiUpgradeLevelMax);
        AddSpeedUpgradeMapValueUp(builder, SpeedUpgradeMapValueUp);
        AddSpeedUpgradeMapValue(builder, SpeedUpgradeMapValue);
        AddSpeedUpgradeMapCost(builder, SpeedUpgradeMapCost);
        AddSpeedUpgradeMapLevelMax(builder, SpeedUpgradeMapLevelMax);
        AddSpeedUpgradeCost(builder, SpeedUpgradeCost);
        AddSpeedUpgradeLevelMax(builder, SpeedUpgradeLevelMax);
        AddMapGoldCost(builder, MapGoldCost);
        AddMapCost(builder, MapCost);
        AddValueType(builder, ValueType);
        AddGridSize(builder, GridSize);
        AddUnlockCost(builder, UnlockCost);
        AddUnlockRank(builder, UnlockRank);
        AddType(builder, Type);
        AddName(builder, Name);
        AddId(builder, Id);
        // Ending the table writes its vtable, or reuses an equal one already in the buffer, so
        // rows with the same layout share it. Nothing may be added to this row afterwards.
        return EndMasterExploration(builder);
    }

    /// <summary>
    /// Slots 0 to 38. The count has to grow with the highest slot in use, and a new field belongs
    /// at the end: inserted in the middle, it would shift the slots after it and make buffers
    /// already written unreadable.
    /// </summary>
    public static void StartMasterExploration(FlatBufferBuilder builder) => builder.StartTable(39);
    /// <summary>
    /// The typed offset keeps a finished area from being passed where an offset to another kind of
    /// row is expected.
    /// </summary>
    public static Offset<MasterExploration> EndMasterExploration(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Slot 0 is read at place 4. An Id of 0 would equal the default and normally not be stored,
    /// which does not arise while Ids start from 1.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Takes the offset of a finished string, not the text itself. Offset 0 means none, and the
    /// field is then left out.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddUnlockCost(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddGridSize(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    /// <summary>
    /// Stored as an int, so the enum's numbers, not its names, are part of the data format.
    /// </summary>
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(6, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddMapCost(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddMapGoldCost(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    /// <summary>
    /// AddLong takes 8 bytes where AddInt takes 4. Changing the type means changing the reader to
    /// match and moving the call to the other size group in CreateMasterExploration.
    /// </summary>
    public static void AddSearch(FlatBufferBuilder builder, long value) => builder.AddLong(10, value, 0);
    public static void AddSearchUp(FlatBufferBuilder builder, long value) => builder.AddLong(11, value, 0);
    public static void AddSearchDimensionUp(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddSpeedUpgradeLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
    public static void AddSpeedUpgradeCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void AddSpeedUpgradeCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddSpeedUpgradeValue(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddSpeedUpgradeMapLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(17, value, 0);
    public static void AddSpeedUpgradeMapCost(FlatBufferBuilder builder, int value) => builder.AddInt(18, value, 0);
    public static void AddSpeedUpgradeMapValue(FlatBufferBuilder builder, int value) => builder.AddInt(19, value, 0);
    public static void AddSpeedUpgradeMapValueUp(FlatBufferBuilder builder, int value) => builder.AddInt(20, value, 0);
    public static void AddMultiUpgradeLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(21, value, 0);
    public static void AddMultiUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(22, value, 0);
    public static void AddCompressUpgradeLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(23, value, 0);
    public static void AddCompressUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(24, value, 0);
    public static void AddCompressUpgradeValue(FlatBufferBuilder builder, double value) => builder.AddDouble(25, value, 0);
    public static void AddSimulationCost(FlatBufferBuilder builder, int value) => builder.AddInt(26, value, 0);
    public static void AddSimulationCoreCost(FlatBufferBuilder builder, int value) => builder.AddInt(27, value, 0);
    public static void AddCivilTarget(FlatBufferBuilder builder, long value) => builder.AddLong(28, value, 0);
    public static void AddCivilTargetUp(FlatBufferBuilder builder, long value) => builder.AddLong(29, value, 0);
    /// <summary>
    /// Slot 30 is read at 4 + 60 = 64, by the text accessor as well as by the two byte accessors;
    /// all three must move together.
    /// </summary>
    public static void AddCivilScienceCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(30, value.Value, 0);
    public static void AddCivilScienceCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(31, value, 0);
    public static void AddCivilScienceCostUpLevel(FlatBufferBuilder builder, double value) => builder.AddDouble(32, value, 0);
    public static void AddCivilRuinShardCost(FlatBufferBuilder builder, int value) => builder.AddInt(33, value, 0);
    public static void AddCivilRuinShardCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(34, value, 0);
    public static void AddCivilRuinShardCostUpLevel(FlatBufferBuilder builder, int value) => builder.AddInt(35, value, 0);
    public static void AddCivilUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(36, value, 0);
    public static void AddCivilUpgradeCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(37, value, 0);
    public static void AddCivilLevelBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(38, value, 0);
}

/// <summary>Areas.</summary>
public sealed class ExplorationRow : IRow<MasterExploration>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>
    /// Left at 0, it is normally not written, so the stored row does not show whether it was set.
    /// </summary>
    public int UnlockRank;
    /// <summary>Runes.</summary>
    public int UnlockCost;
    /// <summary>Side of its grids, 3 to 6.</summary>
    public int GridSize;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>For each finished zone.</summary>
    public double Value;
    /// <summary>Maps to search a zone.</summary>
    public int MapCost;
    /// <summary>Golden maps to open a closed one.</summary>
    public int MapGoldCost;
    /// <summary>Work of the first search.</summary>
    public long Search;
    /// <summary>More for each search in the grid.</summary>
    public long SearchUp;
    /// <summary>Factor for each further grid.</summary>
    public double SearchDimensionUp;
    /// <summary>
    /// Caps the upgrades paid with SpeedUpgradeCost; those paid with maps have a cap of their own
    /// in SpeedUpgradeMapLevelMax.
    /// </summary>
    public int SpeedUpgradeLevelMax;
    /// <summary>Tachyons.</summary>
    public LargeNumber? SpeedUpgradeCost;
    /// <summary>
    /// Starts as 0 in a new row, not as the neutral 1. Like the other factors here, it has to be
    /// filled in, or a cost multiplied by it becomes 0.
    /// </summary>
    public double SpeedUpgradeCostUp;
    /// <summary>Speed at level L: this ^ L; above 1.</summary>
    public double SpeedUpgradeValue;
    public int SpeedUpgradeMapLevelMax;
    /// <summary>Maps for each level.</summary>
    public int SpeedUpgradeMapCost;
    /// <summary>Percent of speed at level 1.</summary>
    public int SpeedUpgradeMapValue;
    /// <summary>Growth of that step for each level.</summary>
    public int SpeedUpgradeMapValueUp;
    /// <summary>Searches at once, besides the first.</summary>
    public int MultiUpgradeLevelMax;
    /// <summary>Golden maps for each level.</summary>
    public int MultiUpgradeCost;
    /// <summary>
    /// Counts levels that divide the work by CompressUpgradeValue, so that divisor must not stay at
    /// its initial 0 when levels are allowed.
    /// </summary>
    public int CompressUpgradeLevelMax;
    /// <summary>Golden maps for each level.</summary>
    public int CompressUpgradeCost;
    /// <summary>Divides the work for each level.</summary>
    public double CompressUpgradeValue;
    /// <summary>Maps for each level of simulation.</summary>
    public int SimulationCost;
    /// <summary>Golden maps for raising the core to this area's Id.</summary>
    public int SimulationCoreCost;
    /// <summary>Charge for the first level of civilisation.</summary>
    public long CivilTarget;
    /// <summary>Factor for each level.</summary>
    public long CivilTargetUp;
    /// <summary>Science points for the first charge.</summary>
    public LargeNumber? CivilScienceCost;
    /// <summary>Factor for each charge.</summary>
    public double CivilScienceCostUp;
    /// <summary>Factor for each level of civilisation.</summary>
    public double CivilScienceCostUpLevel;
    /// <summary>Ruin shards for the first charge.</summary>
    public int CivilRuinShardCost;
    /// <summary>More for each charge.</summary>
    public int CivilRuinShardCostUp;
    /// <summary>More for each level of civilisation.</summary>
    public int CivilRuinShardCostUpLevel;
    /// <summary>Ruin stones for the first level.</summary>
    public int CivilUpgradeCost;
    /// <summary>More for each level.</summary>
    public int CivilUpgradeCostUp;
    /// <summary>Factor on the area's bonus for each level.</summary>
    public double CivilLevelBonus;

    /// <summary>
    /// Boxes the Id as an object, so that tables with different key types, or with none, can share
    /// one interface.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Name, SpeedUpgradeCost and CivilScienceCost are turned into strings while the arguments are
    /// evaluated, in that order and before the table is started. Moving one of these calls to after
    /// StartMasterExploration would make the builder fail, as it refuses nested objects.
    /// </summary>
    public Offset<MasterExploration> Write(FlatBufferBuilder builder) => MasterExploration.CreateMasterExploration(
        builder,
        Id,
        builder.Text(Name),
        Type,
        UnlockRank,
        UnlockCost,
        GridSize,
        ValueType,
        Value,
        MapCost,
        MapGoldCost,
        Search,
        SearchUp,
        SearchDimensionUp,
        SpeedUpgradeLevelMax,
        builder.Text(SpeedUpgradeCost),
        SpeedUpgradeCostUp,
        SpeedUpgradeValue,
        SpeedUpgradeMapLevelMax,
        SpeedUpgradeMapCost,
        SpeedUpgradeMapValue,
        SpeedUpgradeMapValueUp,
        MultiUpgradeLevelMax,
        MultiUpgradeCost,
        CompressUpgradeLevelMax,
        CompressUpgradeCost,
        CompressUpgradeValue,
        SimulationCost,
        SimulationCoreCost,
        CivilTarget,
        CivilTargetUp,
        builder.Text(CivilScienceCost),
        CivilScienceCostUp,
        CivilScienceCostUpLevel,
        CivilRuinShardCost,
        CivilRuinShardCostUp,
        CivilRuinShardCostUpLevel,
        CivilUpgradeCost,
        CivilUpgradeCostUp,
        CivilLevelBonus);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by an int, the Id of the area. Both views below are built on this one field, so
        /// they cannot show different sets of rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfExploration;

        /// <summary>Areas.</summary>
        public RowList<MasterExploration> ExplorationList => new(_rowsOfExploration);
        /// <summary>
        /// Makes a new view at each read; the rows stay in the table behind it. This is the route
        /// for a known Id, as in GetExploration(3).
        /// </summary>
        public RowMap<int, MasterExploration> ExplorationMap => new(_rowsOfExploration);

        /// <summary>
        /// Tests areas through the list, for conditions other than the Id, such as a certain
        /// UnlockRank. A lambda selects this overload, an int the one below.
        /// </summary>
        public MasterExploration GetExploration(Func<MasterExploration, bool> predicate) => ExplorationList.Find(predicate);
        public bool TryGetExploration(Func<MasterExploration, bool> predicate, out MasterExploration element) => ExplorationList.TryFind(predicate, out element);
        /// <summary>
        /// The results list is optional: a caller that searches often can pass one of its own
        /// instead of leaving the argument null.
        /// </summary>
        public List<MasterExploration> FindAllExploration(Func<MasterExploration, bool> predicate, List<MasterExploration>? results = null) => ExplorationList.FindAll(predicate, results);
        public MasterExploration GetExploration(int key) => ExplorationMap.Find(key);
        /// <summary>
        /// Reports through its result whether the Id exists. Test that first, since an Id outside
        /// the table, such as 0, has no row to put in element.
        /// </summary>
        public bool TryGetExploration(int key, out MasterExploration element) => ExplorationMap.TryGetValue(key, out element);
    }
}
