// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Switches of the system manager.</summary>
public struct MasterSystemAssist : IRowHandle<MasterSystemAssist>
{
    /// <summary>
    /// The fields are looked up here on demand, which makes the struct a view and not a snapshot of
    /// the row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSystemAssist GetRootAsMasterSystemAssist(ByteBuffer buffer) => GetRootAsMasterSystemAssist(buffer, default);
    /// <summary>
    /// Reads the root offset at the buffer's position and turns it into an absolute position by
    /// adding that position again. The row passed in isn't modified for the caller.
    /// </summary>
    public static MasterSystemAssist GetRootAsMasterSystemAssist(ByteBuffer buffer, MasterSystemAssist row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Points the row at a table whose absolute position is already known;
    /// GetRootAsMasterSystemAssist works that position out first.
    /// </summary>
    public MasterSystemAssist __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// The cast accepts any stored int, including one without a name in MasterSystemAssistType.
    /// </summary>
    public readonly MasterSystemAssistType Type => (MasterSystemAssistType)__p.Int(6);
    public readonly int Sort => __p.Int(8);
    /// <summary>
    /// Offset 10 belongs to slot 3. It counts on Sort keeping slot 2, even if nobody reads Sort:
    /// taking that field out would shift this one.
    /// </summary>
    public readonly int UnlockRank => __p.Int(10);

    /// <summary>
    /// All four fields are 4 bytes wide, so the order of the calls, last slot first, has no effect
    /// on alignment or on what the getters return.
    /// </summary>
    public static Offset<MasterSystemAssist> CreateMasterSystemAssist(FlatBufferBuilder builder, int Id, MasterSystemAssistType Type, int Sort, int UnlockRank)
    {
        StartMasterSystemAssist(builder);
        AddUnlockRank(builder, UnlockRank);
        AddSort(builder, Sort);
        AddType(builder, Type);
        AddId(builder, Id);
        return EndMasterSystemAssist(builder);
    }

    /// <summary>
    /// Four slots for the four Add methods, numbered 0 to 3.
    /// </summary>
    public static void StartMasterSystemAssist(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterSystemAssist> EndMasterSystemAssist(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Stored as an int under slot 1, which the Type getter reads back at offset 6.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, MasterSystemAssistType value) => builder.AddInt(1, (int)value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
}

/// <summary>Switches of the system manager.</summary>
public sealed class SystemAssistRow : IRow<MasterSystemAssist>
{
    /// <summary>The same number as Type.</summary>
    public int Id;
    /// <summary>
    /// Stored in a slot of its own next to Id. Write copies both and doesn't derive one from the
    /// other, so whoever fills the row sets both.
    /// </summary>
    public MasterSystemAssistType Type;
    /// <summary>Not used.</summary>
    public int Sort;
    public int UnlockRank;

    /// <summary>
    /// Lookups by int use Id and not Type; a caller that holds a type has to cast it to int or
    /// search with a predicate.
    /// </summary>
    object? IRow.Key => Id;

    public Offset<MasterSystemAssist> Write(FlatBufferBuilder builder) => MasterSystemAssist.CreateMasterSystemAssist(
        builder,
        Id,
        Type,
        Sort,
        UnlockRank);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by SystemAssistList and SystemAssistMap; being readonly, it can't be swapped for
        /// another table once the root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfSystemAssist;

        /// <summary>Switches of the system manager.</summary>
        public RowList<MasterSystemAssist> SystemAssistList => new(_rowsOfSystemAssist);
        public RowMap<int, MasterSystemAssist> SystemAssistMap => new(_rowsOfSystemAssist);

        public MasterSystemAssist GetSystemAssist(Func<MasterSystemAssist, bool> predicate) => SystemAssistList.Find(predicate);
        public bool TryGetSystemAssist(Func<MasterSystemAssist, bool> predicate, out MasterSystemAssist element) => SystemAssistList.TryFind(predicate, out element);
        /// <summary>
        /// Returns a list of rows that still read from the buffer, as copying the struct doesn't
        /// copy its fields.
        /// </summary>
        public List<MasterSystemAssist> FindAllSystemAssist(Func<MasterSystemAssist, bool> predicate, List<MasterSystemAssist>? results = null) => SystemAssistList.FindAll(predicate, results);
        public MasterSystemAssist GetSystemAssist(int key) => SystemAssistMap.Find(key);
        /// <summary>
        /// Reports through the result whether the key was found, so a caller needn't inspect the
        /// row to find out.
        /// </summary>
        public bool TryGetSystemAssist(int key, out MasterSystemAssist element) => SystemAssistMap.TryGetValue(key, out element);
    }
}
