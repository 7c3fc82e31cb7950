// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Items to use.</summary>
public struct MasterItem : IRowHandle<MasterItem>
{
    /// <summary>
    /// Buffer and position of one item. An item taken from the list or the map stays tied to its
    /// buffer.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterItem GetRootAsMasterItem(ByteBuffer buffer) => GetRootAsMasterItem(buffer, default);
    /// <summary>
    /// With 8 stored at Position 0 the table starts at 8; the offset counts from where it is
    /// stored.
    /// </summary>
    public static MasterItem GetRootAsMasterItem(ByteBuffer buffer, MasterItem row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Call it on a variable to move that variable, or use the returned copy; on a temporary, only
    /// the copy is left.
    /// </summary>
    public MasterItem __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// A key for a picture and texts rather than words to show, as the row class says.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// Entry 8 is slot 2. Any int is cast without a check, so a switch on it should have a default
    /// case.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(8);

    /// <summary>
    /// Name has to be an offset from this same builder, because offsets mean nothing in another
    /// buffer.
    /// </summary>
    public static Offset<MasterItem> CreateMasterItem(FlatBufferBuilder builder, int Id, StringOffset Name, MasterUpgradeType Type)
    {
        StartMasterItem(builder);
        // All three fields take 4 bytes, so the order is just from the last slot to the first; a
        // full table is 16 bytes.
        AddType(builder, Type);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterItem(builder);
    }

    /// <summary>
    /// Slots 0 to 2, matching the three Add methods.
    /// </summary>
    public static void StartMasterItem(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterItem> EndMasterItem(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 means no string, and the field is then left out.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(2, (int)value, 0);
}

/// <summary>Items to use.</summary>
public sealed class ItemRow : IRow<MasterItem>
{
    /// <summary>8001+.</summary>
    public int Id;
    /// <summary>Its picture; "name_" + and "desc_" + this are its texts.</summary>
    public string? Name;
    /// <summary>What it does.</summary>
    public MasterUpgradeType Type;

    /// <summary>
    /// Matches the int key of ItemMap.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The name is written before the create method starts the table, since it is evaluated as an
    /// argument.
    /// </summary>
    public Offset<MasterItem> Write(FlatBufferBuilder builder) => MasterItem.CreateMasterItem(
        builder,
        Id,
        builder.Text(Name),
        Type);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Feeds both ItemList and ItemMap.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfItem;

        /// <summary>Items to use.</summary>
        public RowList<MasterItem> ItemList => new(_rowsOfItem);
        public RowMap<int, MasterItem> ItemMap => new(_rowsOfItem);

        public MasterItem GetItem(Func<MasterItem, bool> predicate) => ItemList.Find(predicate);
        public bool TryGetItem(Func<MasterItem, bool> predicate, out MasterItem element) => ItemList.TryFind(predicate, out element);
        public List<MasterItem> FindAllItem(Func<MasterItem, bool> predicate, List<MasterItem>? results = null) => ItemList.FindAll(predicate, results);
        /// <summary>
        /// Returns a struct, never null, so use TryGetItem when the id may be unknown.
        /// </summary>
        public MasterItem GetItem(int key) => ItemMap.Find(key);
        public bool TryGetItem(int key, out MasterItem element) => ItemMap.TryGetValue(key, out element);
    }
}
