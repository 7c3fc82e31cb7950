// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Cells of the path, each adding to a lasting bonus.</summary>
public struct MasterTruthPath : IRowHandle<MasterTruthPath>
{
    /// <summary>
    /// Bound by __init and shared by all getters. A default row has no buffer here.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTruthPath GetRootAsMasterTruthPath(ByteBuffer buffer) => GetRootAsMasterTruthPath(buffer, default);
    /// <summary>
    /// The offset stored at Position is relative to Position itself, so a buffer that doesn't begin
    /// at 0 still works: Position 4 with a stored 20 gives a table at 24.
    /// </summary>
    public static MasterTruthPath GetRootAsMasterTruthPath(ByteBuffer buffer, MasterTruthPath row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this row and returns a copy of it, which lets the root method bind and return in one
    /// expression.
    /// </summary>
    public MasterTruthPath __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Stored as a plain int and cast back. The cast checks nothing, so a number without a matching
    /// enum member comes through unchanged. Renumbering MasterUpgradeType would therefore change
    /// the meaning of data already written.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(6);
    public readonly double Weight => __p.Double(8);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(10);
    public readonly int UpgradeCost => __p.Int(12);
    public readonly int UpgradeCostup => __p.Int(14);
    public readonly int LevelBonusUp => __p.Int(16);
    public readonly int LevelBonusUpUp => __p.Int(18);
    public readonly double ValueCommon => __p.Double(20);
    public readonly double ValueRare => __p.Double(22);
    public readonly double ValueEpic => __p.Double(24);
    /// <summary>
    /// Slot 11, so its place is 4 + 2 * 11 = 26. A field inserted before it would shift this number
    /// and its slot together, and buffers written earlier would then be misread.
    /// </summary>
    public readonly double ValueLegend => __p.Double(26);

    /// <summary>
    /// The four ints in a row, and likewise the four grade values, can be swapped without a compile
    /// error. Keep this order the same as in TruthPathRow.Write.
    /// </summary>
    public static Offset<MasterTruthPath> CreateMasterTruthPath(FlatBufferBuilder builder, int Id, MasterUpgradeType Type, double Weight, MasterUpgradeValueType ValueType, int UpgradeCost, int UpgradeCostup, int LevelBonusUp, int LevelBonusUpUp, double ValueCommon, double ValueRare, double ValueEpic, double ValueLegend)
    {
        StartMasterTruthPath(builder);
        // The five doubles go in before the ints. The builder aligns each 8-byte value, so
        // grouping them by size avoids padding that mixing 4-byte and 8-byte fields could add.
        // That is why Weight, slot 2, is written ahead of slots 7 to 3.
        AddValueLegend(builder, ValueLegend);
        AddValueEpic(builder, ValueEpic);
        AddValueRare(builder, ValueRare);
        AddValueCommon(builder, ValueCommon);
        AddWeight(builder, Weight);
        AddLevelBonusUpUp(builder, LevelBonusUpUp);
        AddLevelBonusUp(builder, LevelBonusUp);
        AddUpgradeCostup(builder, UpgradeCostup);
        AddUpgradeCost(builder, UpgradeCost);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddId(builder, Id);
        return EndMasterTruthPath(builder);
    }

    /// <summary>
    /// Slots 0 to 11. This number must stay one above the highest slot used by the Add methods.
    /// </summary>
    public static void StartMasterTruthPath(FlatBufferBuilder builder) => builder.StartTable(12);
    /// <summary>
    /// Nothing can be added to the table after this. The typed offset keeps it from being passed
    /// where another kind of table is expected.
    /// </summary>
    public static Offset<MasterTruthPath> EndMasterTruthPath(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// 0 is the default and is normally not stored, so an Id of 0 would look just like a missing
    /// Id. Ids that start at 1 keep the two apart.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// The enum is narrowed to its int, the reverse of the cast in the Type getter. The member
    /// whose number is 0 is the one a missing field reads as.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    /// <summary>
    /// Doubles follow the same rule as ints: a Weight of exactly 0 is omitted unless the builder
    /// forces defaults, while 0.5 takes 8 bytes.
    /// </summary>
    public static void AddWeight(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(3, (int)value, 0);
    public static void AddUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUpgradeCostup(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddLevelBonusUp(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddLevelBonusUpUp(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddValueCommon(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddValueRare(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddValueEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddValueLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
}

/// <summary>Cells of the path, each adding to a lasting bonus.</summary>
public sealed class TruthPathRow : IRow<MasterTruthPath>
{
    /// <summary>From 1, never 0.</summary>
    public int Id;
    /// <summary>The stat of the bonus.</summary>
    public MasterUpgradeType Type;
    /// <summary>Of being drawn.</summary>
    public double Weight;
    /// <summary>How the bonus works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Runes for the first level.</summary>
    public int UpgradeCost;
    /// <summary>More for each level.</summary>
    public int UpgradeCostup;
    /// <summary>Percent more at level 1.</summary>
    public int LevelBonusUp;
    /// <summary>Growth of that step for each level.</summary>
    public int LevelBonusUpUp;
    /// <summary>Value added, by the grade of the cell.</summary>
    public double ValueCommon;
    /// <summary>
    /// The summary of ValueCommon covers this and the next two as well; each grade has its own
    /// field, so the caller must choose the property by grade.
    /// </summary>
    public double ValueRare;
    public double ValueEpic;
    public double ValueLegend;

    /// <summary>
    /// Boxed from the int Id, which is also the key type of TruthPathMap below.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The fields are numbers and enums, so nothing has to be in the builder before the table opens
    /// and the values are passed straight through.
    /// </summary>
    public Offset<MasterTruthPath> Write(FlatBufferBuilder builder) => MasterTruthPath.CreateMasterTruthPath(
        builder,
        Id,
        Type,
        Weight,
        ValueType,
        UpgradeCost,
        UpgradeCostup,
        LevelBonusUp,
        LevelBonusUpUp,
        ValueCommon,
        ValueRare,
        ValueEpic,
        ValueLegend);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by int to match IRow.Key of TruthPathRow; the list and the map read the same rows
        /// from it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfTruthPath;

        /// <summary>Cells of the path, each adding to a lasting bonus.</summary>
        public RowList<MasterTruthPath> TruthPathList => new(_rowsOfTruthPath);
        /// <summary>
        /// A new RowMap is made at each access over the stored table, so a loop with many lookups
        /// can keep one in a local.
        /// </summary>
        public RowMap<int, MasterTruthPath> TruthPathMap => new(_rowsOfTruthPath);

        /// <summary>
        /// Takes a test on the row, for searches by something other than Id, such as by Type.
        /// </summary>
        public MasterTruthPath GetTruthPath(Func<MasterTruthPath, bool> predicate) => TruthPathList.Find(predicate);
        public bool TryGetTruthPath(Func<MasterTruthPath, bool> predicate, out MasterTruthPath element) => TruthPathList.TryFind(predicate, out element);
        public List<MasterTruthPath> FindAllTruthPath(Func<MasterTruthPath, bool> predicate, List<MasterTruthPath>? results = null) => TruthPathList.FindAll(predicate, results);
        public MasterTruthPath GetTruthPath(int key) => TruthPathMap.Find(key);
        /// <summary>
        /// The bool tells whether the key was found, which a look at the row alone would not say as
        /// plainly.
        /// </summary>
        public bool TryGetTruthPath(int key, out MasterTruthPath element) => TruthPathMap.TryGetValue(key, out element);
    }
}
