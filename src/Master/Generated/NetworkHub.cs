// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades that grow with a count.</summary>
public struct MasterNetworkHub : IRowHandle<MasterNetworkHub>
{
    private Table __p;

    /// <summary>
    /// Null on a default handle, which no buffer was assigned to.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterNetworkHub GetRootAsMasterNetworkHub(ByteBuffer buffer) => GetRootAsMasterNetworkHub(buffer, default);
    /// <summary>
    /// The stored root offset is relative, so adding Position makes it absolute: with Position 8
    /// and a stored 20, the table starts at 28.
    /// </summary>
    public static MasterNetworkHub GetRootAsMasterNetworkHub(ByteBuffer buffer, MasterNetworkHub row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this struct in place and also returns a copy, which lets GetRootAsMasterNetworkHub
    /// assign and return in one expression. Called on a readonly field, it would change only a
    /// temporary copy.
    /// </summary>
    public MasterNetworkHub __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// The cast accepts any stored int, so a number without a member in MasterUpgradeType comes
    /// through unchanged. Renumbering that enum changes the meaning of data already written.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(8);
    public readonly MasterNetworkHubReferType ReferType => (MasterNetworkHubReferType)__p.Int(10);
    public readonly int MaxLevel => __p.Int(12);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(14);
    public readonly double Value => __p.Double(16);
    public readonly double ValueUp => __p.Double(18);
    /// <summary>
    /// Written from a LargeNumber as text, so callers get a string and must convert it before they
    /// calculate with it.
    /// </summary>
    public readonly string? Cost => __p.Text(20);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(20, 1);
    public readonly double CostUp => __p.Double(22);

    public static Offset<MasterNetworkHub> CreateMasterNetworkHub(FlatBufferBuilder builder, int Id, StringOffset Name, MasterUpgradeType Type, MasterNetworkHubReferType ReferType, int MaxLevel, MasterUpgradeValueType ValueType, double Value, double ValueUp, StringOffset Cost, double CostUp)
    {
        // Name and Cost must already be finished strings in the builder, as no string can be built
        // while a table is open.
        StartMasterNetworkHub(builder);
        // The builder fills the buffer back to front, and adding the three 8-byte doubles before
        // the 4-byte ints and offsets keeps alignment padding low. Reading goes by slot, so this
        // order doesn't affect it.
        AddCostUp(builder, CostUp);
        AddValueUp(builder, ValueUp);
        AddValue(builder, Value);
        AddCost(builder, Cost);
        AddValueType(builder, ValueType);
        AddMaxLevel(builder, MaxLevel);
        AddReferType(builder, ReferType);
        AddType(builder, Type);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterNetworkHub(builder);
    }

    /// <summary>
    /// Ten slots, 0 to 9. A new field at the end needs slot 10, a count of 11 here and a getter at
    /// offset 4 + 2 * 10 = 24.
    /// </summary>
    public static void StartMasterNetworkHub(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterNetworkHub> EndMasterNetworkHub(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value equal to the last argument is left out of the table unless the builder forces
    /// defaults. An Id of 0 therefore takes no room, and the getter has to supply the 0.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddReferType(FlatBufferBuilder builder, MasterNetworkHubReferType value) => builder.AddInt(3, (int)value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(5, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
}

/// <summary>Upgrades that grow with a count.</summary>
public sealed class NetworkHubRow : IRow<MasterNetworkHub>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>Shown as it stands.</summary>
    public string? Name;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>The count that multiplies its value; TCount and DimensionOverlap are always 0.</summary>
    public MasterNetworkHubReferType ReferType;
    public int MaxLevel;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>At level 0.</summary>
    public double Value;
    /// <summary>Added for each level.</summary>
    public double ValueUp;
    /// <summary>Quantum points.</summary>
    public LargeNumber? Cost;
    public double CostUp;

    /// <summary>
    /// Boxed as an int, the same key type that NetworkHubMap and GetNetworkHub(int) use.
    /// </summary>
    object? IRow.Key => Id;

    public Offset<MasterNetworkHub> Write(FlatBufferBuilder builder) => MasterNetworkHub.CreateMasterNetworkHub(
        builder,
        Id,
        builder.Text(Name),
        Type,
        ReferType,
        MaxLevel,
        ValueType,
        Value,
        ValueUp,
        builder.Text(Cost),
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Both NetworkHubList and NetworkHubMap wrap this one table, and each access to them makes
        /// a new wrapper. Being readonly, it can be set only while Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfNetworkHub;

        /// <summary>Upgrades that grow with a count.</summary>
        public RowList<MasterNetworkHub> NetworkHubList => new(_rowsOfNetworkHub);
        public RowMap<int, MasterNetworkHub> NetworkHubMap => new(_rowsOfNetworkHub);

        /// <summary>
        /// Searches through the list with a predicate. When the Id is known, the int overload goes
        /// through the map instead.
        /// </summary>
        public MasterNetworkHub GetNetworkHub(Func<MasterNetworkHub, bool> predicate) => NetworkHubList.Find(predicate);
        public bool TryGetNetworkHub(Func<MasterNetworkHub, bool> predicate, out MasterNetworkHub element) => NetworkHubList.TryFind(predicate, out element);
        public List<MasterNetworkHub> FindAllNetworkHub(Func<MasterNetworkHub, bool> predicate, List<MasterNetworkHub>? results = null) => NetworkHubList.FindAll(predicate, results);
        public MasterNetworkHub GetNetworkHub(int key) => NetworkHubMap.Find(key);
        /// <summary>
        /// Use this rather than GetNetworkHub(int) when the Id may be missing, since the bool tells
        /// whether it was found.
        /// </summary>
        public bool TryGetNetworkHub(int key, out MasterNetworkHub element) => NetworkHubMap.TryGetValue(key, out element);
    }
}
