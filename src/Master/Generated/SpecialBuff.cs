// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Special buffs.</summary>
public struct MasterSpecialBuff : IRowHandle<MasterSpecialBuff>
{
    /// <summary>
    /// Reading goes through this table on each property access, Tag included, so keep a value in a
    /// local when it is needed repeatedly.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Stays null until __init or __assign supplies a buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSpecialBuff GetRootAsMasterSpecialBuff(ByteBuffer buffer) => GetRootAsMasterSpecialBuff(buffer, default);
    /// <summary>
    /// Adds the buffer's position to the root offset read there, since FlatBuffers stores offsets
    /// relative to where they stand. The row argument is only a starting value; the result is what
    /// points at the table.
    /// </summary>
    public static MasterSpecialBuff GetRootAsMasterSpecialBuff(ByteBuffer buffer, MasterSpecialBuff row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Both the changed row and the returned copy refer to the same table afterwards.
    /// </summary>
    public MasterSpecialBuff __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Decodes the text from the buffer when called. GetTagBytes and GetTagArray reach the same
    /// field with an element size of 1, for callers that want the bytes without a string.
    /// </summary>
    public readonly string? Tag => __p.Text(6);
    public readonly ArraySegment<byte>? GetTagBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetTagArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// Stored as a plain int and cast without a check, so a number that the enum doesn't name still
    /// comes through as a value of that type.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(8);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(10);
    public readonly double Value => __p.Double(12);
    public readonly double ValueUp => __p.Double(14);

    /// <summary>
    /// Tag has to be an offset made earlier in this builder, because a string can't be written
    /// while the table is open. The 8-byte doubles are added before the 4-byte fields to limit
    /// padding; within each group the slots run downwards.
    /// </summary>
    public static Offset<MasterSpecialBuff> CreateMasterSpecialBuff(FlatBufferBuilder builder, int Id, StringOffset Tag, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value, double ValueUp)
    {
        StartMasterSpecialBuff(builder);
        AddValueUp(builder, ValueUp);
        AddValue(builder, Value);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddTag(builder, Tag);
        AddId(builder, Id);
        return EndMasterSpecialBuff(builder);
    }

    /// <summary>
    /// Counts slots 0 to 5. Slot 5, ValueUp, is the one read at offset 14, which is 4 + 2 * 5.
    /// </summary>
    public static void StartMasterSpecialBuff(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterSpecialBuff> EndMasterSpecialBuff(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 equals the default and leaves the field out, so a table can be written
    /// without a tag.
    /// </summary>
    public static void AddTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(3, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>Special buffs.</summary>
public sealed class SpecialBuffRow : IRow<MasterSpecialBuff>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>Text key of its name; blank: "special_buff_" + Id.</summary>
    public string? Tag;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>At level 1.</summary>
    public double Value;
    /// <summary>Added for each further level.</summary>
    public double ValueUp;

    /// <summary>
    /// Id serves as the key, in line with the int keys of SpecialBuffMap.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The tag's text is written while the arguments are evaluated, ahead of the StartTable call
    /// inside CreateMasterSpecialBuff. Moving it after that call would nest a string in an open
    /// table, which FlatBuffers rejects.
    /// </summary>
    public Offset<MasterSpecialBuff> Write(FlatBufferBuilder builder) => MasterSpecialBuff.CreateMasterSpecialBuff(
        builder,
        Id,
        builder.Text(Tag),
        Type,
        ValueType,
        Value,
        ValueUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table for two ways in: SpecialBuffList walks the rows for predicates, and
        /// SpecialBuffMap finds them by Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfSpecialBuff;

        /// <summary>Special buffs.</summary>
        public RowList<MasterSpecialBuff> SpecialBuffList => new(_rowsOfSpecialBuff);
        public RowMap<int, MasterSpecialBuff> SpecialBuffMap => new(_rowsOfSpecialBuff);

        public MasterSpecialBuff GetSpecialBuff(Func<MasterSpecialBuff, bool> predicate) => SpecialBuffList.Find(predicate);
        /// <summary>
        /// Takes a predicate and searches the list; when the Id is known, the int overload goes to
        /// the map and needs no delegate.
        /// </summary>
        public bool TryGetSpecialBuff(Func<MasterSpecialBuff, bool> predicate, out MasterSpecialBuff element) => SpecialBuffList.TryFind(predicate, out element);
        /// <summary>
        /// A caller may pass its own list through results; when it is omitted, null goes on to
        /// FindAll.
        /// </summary>
        public List<MasterSpecialBuff> FindAllSpecialBuff(Func<MasterSpecialBuff, bool> predicate, List<MasterSpecialBuff>? results = null) => SpecialBuffList.FindAll(predicate, results);
        public MasterSpecialBuff GetSpecialBuff(int key) => SpecialBuffMap.Find(key);
        public bool TryGetSpecialBuff(int key, out MasterSpecialBuff element) => SpecialBuffMap.TryGetValue(key, out element);
    }
}
