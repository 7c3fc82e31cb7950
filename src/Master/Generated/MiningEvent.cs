// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Not used.</summary>
public struct MasterMiningEvent : IRowHandle<MasterMiningEvent>
{
    private Table __p;

    /// <summary>
    /// Null on a default handle, which belongs to no row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMiningEvent GetRootAsMasterMiningEvent(ByteBuffer buffer) => GetRootAsMasterMiningEvent(buffer, default);
    /// <summary>
    /// Turns the relative offset into an absolute one: 40 stored at Position 4 leads to 44.
    /// </summary>
    public static MasterMiningEvent GetRootAsMasterMiningEvent(ByteBuffer buffer, MasterMiningEvent row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMiningEvent __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Level => __p.Int(4);
    public readonly int Exp => __p.Int(6);
    /// <summary>
    /// The table holds an offset to the text, not the text itself, at slot 2 (offset 8). Null is
    /// possible, so callers must allow for it.
    /// </summary>
    public readonly string? GachaId => __p.Text(8);
    /// <summary>
    /// Reads the same field as GachaId but as bytes, so both must keep offset 8 if the columns
    /// change.
    /// </summary>
    public readonly ArraySegment<byte>? GetGachaIdBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetGachaIdArray() => __p.Array<byte>(8, 1);

    /// <summary>
    /// GachaId is an offset from the same builder, made before this call, because a string can't be
    /// written while a table is open.
    /// </summary>
    public static Offset<MasterMiningEvent> CreateMasterMiningEvent(FlatBufferBuilder builder, int Level, int Exp, StringOffset GachaId)
    {
        StartMasterMiningEvent(builder);
        // Adds slots 2, 1, 0. The text offset and both ints take 4 bytes each, so no order would
        // need less padding.
        AddGachaId(builder, GachaId);
        AddExp(builder, Exp);
        AddLevel(builder, Level);
        return EndMasterMiningEvent(builder);
    }

    /// <summary>
    /// Opens slots 0 to 2; an offset made after this line and before the end would break the
    /// builder's rule against nesting.
    /// </summary>
    public static void StartMasterMiningEvent(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterMiningEvent> EndMasterMiningEvent(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddExp(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    /// <summary>
    /// Stores the distance to the text. An offset of 0 stands for no text and is left out.
    /// </summary>
    public static void AddGachaId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
}

/// <summary>Not used.</summary>
public sealed class MiningEventRow : IRow<MasterMiningEvent>
{
    /// <summary>From 1 without gaps.</summary>
    public int Level;
    public int Exp;
    public string? GachaId;

    /// <summary>
    /// Level, boxed, is what ties a row to the int keys of MiningEventMap.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// builder.Text runs while the arguments are evaluated, thus before StartMasterMiningEvent
    /// opens the table.
    /// </summary>
    public Offset<MasterMiningEvent> Write(FlatBufferBuilder builder) => MasterMiningEvent.CreateMasterMiningEvent(
        builder,
        Level,
        Exp,
        builder.Text(GachaId));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by the list and the map, and readonly, so both go on using the table set when
        /// Root was constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfMiningEvent;

        /// <summary>Not used.</summary>
        public RowList<MasterMiningEvent> MiningEventList => new(_rowsOfMiningEvent);
        public RowMap<int, MasterMiningEvent> MiningEventMap => new(_rowsOfMiningEvent);

        public MasterMiningEvent GetMiningEvent(Func<MasterMiningEvent, bool> predicate) => MiningEventList.Find(predicate);
        public bool TryGetMiningEvent(Func<MasterMiningEvent, bool> predicate, out MasterMiningEvent element) => MiningEventList.TryFind(predicate, out element);
        public List<MasterMiningEvent> FindAllMiningEvent(Func<MasterMiningEvent, bool> predicate, List<MasterMiningEvent>? results = null) => MiningEventList.FindAll(predicate, results);
        /// <summary>
        /// Looks up by Level; the overload with a predicate goes through the list instead.
        /// </summary>
        public MasterMiningEvent GetMiningEvent(int key) => MiningEventMap.Find(key);
        public bool TryGetMiningEvent(int key, out MasterMiningEvent element) => MiningEventMap.TryGetValue(key, out element);
    }
}
