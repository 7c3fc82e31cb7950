// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Items and event buffs by grade.</summary>
public struct MasterItemStat : IRowHandle<MasterItemStat>
{
    /// <summary>
    /// Stays valid only with the buffer it points into, as all values are read from there on
    /// demand.
    /// </summary>
    private Table __p;

    /// <summary>
    /// A way to recognise a default row, for which this is null.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterItemStat GetRootAsMasterItemStat(ByteBuffer buffer) => GetRootAsMasterItemStat(buffer, default);
    /// <summary>
    /// Turns the relative root offset into an absolute position and returns the row set to it.
    /// </summary>
    public static MasterItemStat GetRootAsMasterItemStat(ByteBuffer buffer, MasterItemStat row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterItemStat __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable entry 4 for slot 0; Duration, slot 6, is at 4 + 2 * 6 = 16.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Tag => __p.Text(6);
    public readonly ArraySegment<byte>? GetTagBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetTagArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// Together with Id this picks the row that a caller wants, because the rows are listed by
    /// grade.
    /// </summary>
    public readonly MasterStandardGradeType Grade => (MasterStandardGradeType)__p.Int(8);
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(10);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(12);
    public readonly double Value => __p.Double(14);
    public readonly int Duration => __p.Int(16);

    /// <summary>
    /// Type and ValueType are different enums, so swapping them won't compile, but Id and Duration
    /// are both ints and would.
    /// </summary>
    public static Offset<MasterItemStat> CreateMasterItemStat(FlatBufferBuilder builder, int Id, StringOffset Tag, MasterStandardGradeType Grade, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value, int Duration)
    {
        StartMasterItemStat(builder);
        // The only double goes first and the six 4-byte fields follow, which keeps it aligned to 8
        // without a gap: 4 + 24 + 8 = 36 bytes for a full row.
        AddValue(builder, Value);
        AddDuration(builder, Duration);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddGrade(builder, Grade);
        AddTag(builder, Tag);
        AddId(builder, Id);
        return EndMasterItemStat(builder);
    }

    /// <summary>
    /// Seven slots, 0 to 6. Changing the slot of a field makes buffers already written read
    /// wrongly, so new fields belong at the end.
    /// </summary>
    public static void StartMasterItemStat(FlatBufferBuilder builder) => builder.StartTable(7);
    /// <summary>
    /// Closes the table and writes its vtable, which records where each field is or that it was
    /// left out.
    /// </summary>
    public static Offset<MasterItemStat> EndMasterItemStat(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddGrade(FlatBufferBuilder builder, MasterStandardGradeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(3, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(4, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    /// <summary>
    /// Whole seconds; 0 equals the default and isn't stored.
    /// </summary>
    public static void AddDuration(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
}

/// <summary>Items and event buffs by grade.</summary>
public sealed class ItemStatRow : IRow<MasterItemStat>
{
    /// <summary>Item.Id, or the id of an event buff.</summary>
    public int Id;
    /// <summary>Of an event buff: text key of its name.</summary>
    public string? Tag;
    /// <summary>
    /// Cast to int when written, so the numbers of the enum's members are part of the data format
    /// and renumbering them changes what old buffers mean.
    /// </summary>
    public MasterStandardGradeType Grade;
    /// <summary>The stat it raises, or FastMining, FastSciencePoint and FastEther at once.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>
    /// Its meaning depends on ValueType, so read the two together.
    /// </summary>
    public double Value;
    /// <summary>Seconds.</summary>
    public int Duration;

    /// <summary>
    /// Gives Id alone, without the grade, so it need not be unique among these rows.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Tag becomes a string in the buffer before the table is opened; the other values are stored
    /// in the table itself.
    /// </summary>
    public Offset<MasterItemStat> Write(FlatBufferBuilder builder) => MasterItemStat.CreateMasterItemStat(
        builder,
        Id,
        builder.Text(Tag),
        Grade,
        Type,
        ValueType,
        Value,
        Duration);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// A RowTable without a key, unlike a KeyedRowTable, so there is no map and no lookup by
        /// int: the same Id can stand for several grades.
        /// </summary>
        private readonly RowTable _rowsOfItemStat;

        /// <summary>Items and event buffs by grade.</summary>
        public RowList<MasterItemStat> ItemStatList => new(_rowsOfItemStat);

        /// <summary>
        /// To get one row, test both Id and Grade in the predicate; with Id alone, several grades
        /// may match.
        /// </summary>
        public MasterItemStat GetItemStat(Func<MasterItemStat, bool> predicate) => ItemStatList.Find(predicate);
        /// <summary>
        /// Use this when an item may lack the wanted grade: the bool reports the miss.
        /// </summary>
        public bool TryGetItemStat(Func<MasterItemStat, bool> predicate, out MasterItemStat element) => ItemStatList.TryFind(predicate, out element);
        /// <summary>
        /// Suits collecting the grades of one item, with a predicate on Id only.
        /// </summary>
        public List<MasterItemStat> FindAllItemStat(Func<MasterItemStat, bool> predicate, List<MasterItemStat>? results = null) => ItemStatList.FindAll(predicate, results);
    }
}
