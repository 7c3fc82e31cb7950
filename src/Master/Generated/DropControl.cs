// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What chaos and Lagrange can drop, and how its weight is raised.</summary>
public struct MasterDropControl : IRowHandle<MasterDropControl>
{
    /// <summary>
    /// Fields are read through this on access and not held in the struct, so the buffer must stay
    /// unchanged while rows over it are in use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDropControl GetRootAsMasterDropControl(ByteBuffer buffer) => GetRootAsMasterDropControl(buffer, default);
    /// <summary>
    /// Adds the stored root offset to the position it was read from: 12 stored at position 4 puts
    /// the table at 16.
    /// </summary>
    public static MasterDropControl GetRootAsMasterDropControl(ByteBuffer buffer, MasterDropControl row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDropControl __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Holds only the ending of a text key, not the text shown to a player.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The same slot as Name, read as bytes; the 1 is the element size, since FlatBuffers strings
    /// are UTF-8 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly int MaxLevel => __p.Int(10);
    /// <summary>
    /// The enum travels as a plain int. The cast doesn't check it, so a number without a matching
    /// member still comes through as a MasterElementType.
    /// </summary>
    public readonly MasterElementType CostType => (MasterElementType)__p.Int(12);
    public readonly int CostId => __p.Int(14);
    public readonly int Cost => __p.Int(16);
    public readonly double Value => __p.Double(18);

    /// <summary>
    /// Name must be an offset from this same builder, made before the call, because strings can't
    /// be written inside an open table.
    /// </summary>
    public static Offset<MasterDropControl> CreateMasterDropControl(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, int MaxLevel, MasterElementType CostType, int CostId, int Cost, double Value)
    {
        StartMasterDropControl(builder);
        // Value is the only eight-byte field and goes in first; the four-byte fields then follow
        // without padding between them.
        AddValue(builder, Value);
        AddCost(builder, Cost);
        AddCostId(builder, CostId);
        AddCostType(builder, CostType);
        AddMaxLevel(builder, MaxLevel);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterDropControl(builder);
    }

    /// <summary>
    /// Eight slots, 0 to 7, read back at vtable offsets 4 to 18.
    /// </summary>
    public static void StartMasterDropControl(FlatBufferBuilder builder) => builder.StartTable(8);
    public static Offset<MasterDropControl> EndMasterDropControl(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 is not stored, which leaves the name slot empty.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Written as an int with default 0, so the member whose number is 0 is normally left out of
    /// the table. Renumbering the enum would change what existing data means.
    /// </summary>
    public static void AddCostType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(4, (int)value, 0);
    public static void AddCostId(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddCost(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
}

/// <summary>What chaos and Lagrange can drop, and how its weight is raised.</summary>
public sealed class DropControlRow : IRow<MasterDropControl>
{
    /// <summary>Artifact.Id or DimensionalGear.Id; what has no row never drops.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Not used.</summary>
    public int Sort;
    public int MaxLevel;
    /// <summary>DShard, RuinStone or RuinShard.</summary>
    public MasterElementType CostType;
    public int CostId;
    /// <summary>For each level.</summary>
    public int Cost;
    /// <summary>Weight added for each level.</summary>
    public double Value;

    /// <summary>
    /// The same Id is the int key of DropControlMap, so it has to identify one row.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Arguments are passed by position, and several neighbours are ints: swapping Sort and
    /// MaxLevel would still compile but store each in the other's slot.
    /// </summary>
    public Offset<MasterDropControl> Write(FlatBufferBuilder builder) => MasterDropControl.CreateMasterDropControl(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        MaxLevel,
        CostType,
        CostId,
        Cost,
        Value);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs both the list and the map, so the two read the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDropControl;

        /// <summary>What chaos and Lagrange can drop, and how its weight is raised.</summary>
        public RowList<MasterDropControl> DropControlList => new(_rowsOfDropControl);
        /// <summary>
        /// Builds a new view on each access; code that looks up many keys can keep one in a local.
        /// </summary>
        public RowMap<int, MasterDropControl> DropControlMap => new(_rowsOfDropControl);

        /// <summary>
        /// The argument type picks the route: a predicate goes to the list, an int to the map.
        /// Prefer the int overload when the Id is known.
        /// </summary>
        public MasterDropControl GetDropControl(Func<MasterDropControl, bool> predicate) => DropControlList.Find(predicate);
        public bool TryGetDropControl(Func<MasterDropControl, bool> predicate, out MasterDropControl element) => DropControlList.TryFind(predicate, out element);
        /// <summary>
        /// Passes the optional results list on to the search and returns what that gives back, so
        /// use the return value and not only the list passed in.
        /// </summary>
        public List<MasterDropControl> FindAllDropControl(Func<MasterDropControl, bool> predicate, List<MasterDropControl>? results = null) => DropControlList.FindAll(predicate, results);
        public MasterDropControl GetDropControl(int key) => DropControlMap.Find(key);
        /// <summary>
        /// The result says whether the key was found. An Id without a row is an expected case here,
        /// as such items never drop.
        /// </summary>
        public bool TryGetDropControl(int key, out MasterDropControl element) => DropControlMap.TryGetValue(key, out element);
    }
}
