// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Named values of skills, bullets and texts.</summary>
public struct MasterParameter : IRowHandle<MasterParameter>
{
    /// <summary>
    /// A handle is just a buffer and a position in it. The accessors below read from the buffer
    /// when called, so its bytes must stay as they are while handles are in use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterParameter GetRootAsMasterParameter(ByteBuffer buffer) => GetRootAsMasterParameter(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: with position
    /// 0 and 16 stored there, the row starts at 16. The row argument is a copy, so only the
    /// returned handle is set.
    /// </summary>
    public static MasterParameter GetRootAsMasterParameter(ByteBuffer buffer, MasterParameter row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterParameter __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Field n sits at vtable offset 4 + 2 * n, so Key (field 0) reads 4 and Value (field 1) reads
    /// 6. These must match the indexes in AddKey and AddValue.
    /// </summary>
    public readonly string? Key => __p.Text(4);
    public readonly ArraySegment<byte>? GetKeyBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetKeyArray() => __p.Array<byte>(4, 1);
    public readonly string? Value => __p.Text(6);
    public readonly ArraySegment<byte>? GetValueBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetValueArray() => __p.Array<byte>(6, 1);

    public static Offset<MasterParameter> CreateMasterParameter(FlatBufferBuilder builder, StringOffset Key, StringOffset Value)
    {
        StartMasterParameter(builder);
        AddValue(builder, Value);
        AddKey(builder, Key);
        return EndMasterParameter(builder);
    }

    public static void StartMasterParameter(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterParameter> EndMasterParameter(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddKey(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    public static void AddValue(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
}

/// <summary>Named values of skills, bullets and texts.</summary>
public sealed class ParameterRow : IRow<MasterParameter>
{
    public string? Key;
    public string? Value;

    object? IRow.Key => Key;

    /// <summary>
    /// The arguments run first, so both strings are in the buffer before StartTable. FlatBuffers
    /// does not allow a string to be built inside an open table.
    /// </summary>
    public Offset<MasterParameter> Write(FlatBufferBuilder builder) => MasterParameter.CreateMasterParameter(
        builder,
        builder.Text(Key),
        builder.Text(Value));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by the text that ParameterRow gives as IRow.Key. The list and the map are both
        /// views made over this one table.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfParameter;

        /// <summary>Named values of skills, bullets and texts.</summary>
        public RowList<MasterParameter> ParameterList => new(_rowsOfParameter);
        public RowMap<string, MasterParameter> ParameterMap => new(_rowsOfParameter);

        public MasterParameter GetParameter(Func<MasterParameter, bool> predicate) => ParameterList.Find(predicate);
        public bool TryGetParameter(Func<MasterParameter, bool> predicate, out MasterParameter element) => ParameterList.TryFind(predicate, out element);
        public List<MasterParameter> FindAllParameter(Func<MasterParameter, bool> predicate, List<MasterParameter>? results = null) => ParameterList.FindAll(predicate, results);
        /// <summary>
        /// A bare null literal fits both this overload and the predicate one and does not compile;
        /// pass a typed string.
        /// </summary>
        public MasterParameter GetParameter(string? key) => ParameterMap.Find(key);
        public bool TryGetParameter(string? key, out MasterParameter element) => ParameterMap.TryGetValue(key, out element);
    }
}
