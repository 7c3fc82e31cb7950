// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Bonuses for owning many nodes of the expansion.</summary>
public struct MasterDimensionMilestone : IRowHandle<MasterDimensionMilestone>
{
    /// <summary>
    /// The handle's whole state is this table, that is a buffer and a position in it, so copying
    /// the struct copies no row data. A default handle has no buffer, and ByteBuffer is null then.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionMilestone GetRootAsMasterDimensionMilestone(ByteBuffer buffer) => GetRootAsMasterDimensionMilestone(buffer, default);
    /// <summary>
    /// The root offset counts from the place where it is stored: with Position 8 and a stored 16,
    /// the table is at 24. The row comes in by value, so only the returned handle points there.
    /// </summary>
    public static MasterDimensionMilestone GetRootAsMasterDimensionMilestone(ByteBuffer buffer, MasterDimensionMilestone row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionMilestone __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The offsets here mirror the slots of the Add methods as 4 + 2 × slot: Level in slot 0 is
    /// read at 4, Value in slot 3 at 10. Change one side alone and another field is read.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(6);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double Value => __p.Double(10);

    public static Offset<MasterDimensionMilestone> CreateMasterDimensionMilestone(FlatBufferBuilder builder, int Level, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value)
    {
        // The builder fills its buffer from the back, so adding the 8-byte Value before the 4-byte
        // fields keeps padding down. Readers go by slot and don't depend on this order.
        StartMasterDimensionMilestone(builder);
        AddValue(builder, Value);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddLevel(builder, Level);
        return EndMasterDimensionMilestone(builder);
    }

    /// <summary>
    /// The 4 is the number of slots and must cover the highest slot added, 3 for Value.
    /// </summary>
    public static void StartMasterDimensionMilestone(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterDimensionMilestone> EndMasterDimensionMilestone(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value equal to the last argument is not stored, so a Level of 0 takes no room and the
    /// reader has to give 0 for a missing field.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
}

/// <summary>Bonuses for owning many nodes of the expansion.</summary>
public sealed class DimensionMilestoneRow : IRow<MasterDimensionMilestone>
{
    /// <summary>How many nodes.</summary>
    public int Level;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    public double Value;

    /// <summary>
    /// Rows are keyed by Level, which is why the map below takes an int; two milestones can't share
    /// a node count and still be told apart by key.
    /// </summary>
    object? IRow.Key => Level;

    public Offset<MasterDimensionMilestone> Write(FlatBufferBuilder builder) => MasterDimensionMilestone.CreateMasterDimensionMilestone(
        builder,
        Level,
        Type,
        ValueType,
        Value);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map both wrap this one table, so they show the same rows. Being
        /// readonly, it can only be set while Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDimensionMilestone;

        /// <summary>Bonuses for owning many nodes of the expansion.</summary>
        public RowList<MasterDimensionMilestone> DimensionMilestoneList => new(_rowsOfDimensionMilestone);
        public RowMap<int, MasterDimensionMilestone> DimensionMilestoneMap => new(_rowsOfDimensionMilestone);

        public MasterDimensionMilestone GetDimensionMilestone(Func<MasterDimensionMilestone, bool> predicate) => DimensionMilestoneList.Find(predicate);
        public bool TryGetDimensionMilestone(Func<MasterDimensionMilestone, bool> predicate, out MasterDimensionMilestone element) => DimensionMilestoneList.TryFind(predicate, out element);
        public List<MasterDimensionMilestone> FindAllDimensionMilestone(Func<MasterDimensionMilestone, bool> predicate, List<MasterDimensionMilestone>? results = null) => DimensionMilestoneList.FindAll(predicate, results);
        /// <summary>
        /// An int argument picks this lookup by Level, a delegate the search over the list.
        /// </summary>
        public MasterDimensionMilestone GetDimensionMilestone(int key) => DimensionMilestoneMap.Find(key);
        public bool TryGetDimensionMilestone(int key, out MasterDimensionMilestone element) => DimensionMilestoneMap.TryGetValue(key, out element);
    }
}
