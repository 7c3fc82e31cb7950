// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Events that raise a stat.</summary>
public struct MasterBuffEvent : IRowHandle<MasterBuffEvent>
{
    /// <summary>
    /// Locates the row in its buffer. The fields are decoded from there on access, so the buffer
    /// has to stay unchanged while rows are in use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBuffEvent GetRootAsMasterBuffEvent(ByteBuffer buffer) => GetRootAsMasterBuffEvent(buffer, default);
    /// <summary>
    /// Reads the distance to the root table at buffer.Position and adds the position: 0 with a
    /// stored 16 gives 16.
    /// </summary>
    public static MasterBuffEvent GetRootAsMasterBuffEvent(ByteBuffer buffer, MasterBuffEvent row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterBuffEvent __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The key is a string here, not an int, and may be null.
    /// </summary>
    public readonly string? Id => __p.Text(4);
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    /// <summary>
    /// Stored as an int and cast back. The cast checks nothing, so a number without a named member
    /// comes through as it is, and renumbering the enum changes the meaning of stored rows.
    /// </summary>
    public readonly MasterUpgradeType UpgradeType => (MasterUpgradeType)__p.Int(6);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    /// <summary>
    /// Can't be used without ValueType, which says how the number applies to the stat.
    /// </summary>
    public readonly double Value => __p.Double(10);

    /// <summary>
    /// Id must be an already finished string, because none can be started once StartMasterBuffEvent
    /// has opened the table.
    /// </summary>
    public static Offset<MasterBuffEvent> CreateMasterBuffEvent(FlatBufferBuilder builder, StringOffset Id, MasterUpgradeType UpgradeType, MasterUpgradeValueType ValueType, double Value)
    {
        StartMasterBuffEvent(builder);
        // The one 8-byte field goes first, ahead of the 4-byte ones, to save padding.
        AddValue(builder, Value);
        AddValueType(builder, ValueType);
        AddUpgradeType(builder, UpgradeType);
        AddId(builder, Id);
        return EndMasterBuffEvent(builder);
    }

    public static void StartMasterBuffEvent(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterBuffEvent> EndMasterBuffEvent(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// Enum member 0 equals the default and is normally left out, so an absent field and member 0
    /// read the same.
    /// </summary>
    public static void AddUpgradeType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
}

/// <summary>Events that raise a stat.</summary>
public sealed class BuffEventRow : IRow<MasterBuffEvent>
{
    /// <summary>
    /// Serves as the row's key, so it should be set and differ from the Id of other events.
    /// </summary>
    public string? Id;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType UpgradeType;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    public double Value;

    object? IRow.Key => Id;

    /// <summary>
    /// builder.Text(Id) runs before the call itself, which puts the string in the buffer before the
    /// table is opened.
    /// </summary>
    public Offset<MasterBuffEvent> Write(FlatBufferBuilder builder) => MasterBuffEvent.CreateMasterBuffEvent(
        builder,
        builder.Text(Id),
        UpgradeType,
        ValueType,
        Value);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by string to match BuffEventRow.Id; the list and the map both read from it.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfBuffEvent;

        /// <summary>Events that raise a stat.</summary>
        public RowList<MasterBuffEvent> BuffEventList => new(_rowsOfBuffEvent);
        public RowMap<string, MasterBuffEvent> BuffEventMap => new(_rowsOfBuffEvent);

        public MasterBuffEvent GetBuffEvent(Func<MasterBuffEvent, bool> predicate) => BuffEventList.Find(predicate);
        public bool TryGetBuffEvent(Func<MasterBuffEvent, bool> predicate, out MasterBuffEvent element) => BuffEventList.TryFind(predicate, out element);
        public List<MasterBuffEvent> FindAllBuffEvent(Func<MasterBuffEvent, bool> predicate, List<MasterBuffEvent>? results = null) => BuffEventList.FindAll(predicate, results);
        /// <summary>
        /// A bare null literal fits both this overload and the predicate one and won't compile; a
        /// variable typed string? picks this one.
        /// </summary>
        public MasterBuffEvent GetBuffEvent(string? key) => BuffEventMap.Find(key);
        public bool TryGetBuffEvent(string? key, out MasterBuffEvent element) => BuffEventMap.TryGetValue(key, out element);
    }
}
