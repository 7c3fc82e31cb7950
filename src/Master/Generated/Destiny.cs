// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Lasting bonuses bought with blessings.</summary>
public struct MasterDestiny : IRowHandle<MasterDestiny>
{
    /// <summary>
    /// Buffer and position of one destiny. Rows taken from the list or the map are light handles of
    /// this kind, and each property reads from the buffer anew.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDestiny GetRootAsMasterDestiny(ByteBuffer buffer) => GetRootAsMasterDestiny(buffer, default);
    /// <summary>
    /// The stored root offset counts from the buffer's position and not from its start: position 4
    /// with a stored 24 leads to the table at 28.
    /// </summary>
    public static MasterDestiny GetRootAsMasterDestiny(ByteBuffer buffer, MasterDestiny row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDestiny __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Enums are stored as ints, and the cast back checks nothing: a number without a matching
    /// member still comes through, so a switch on the result needs a default case.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(6);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double Pow => __p.Double(10);
    public readonly int Cost => __p.Int(12);

    public static Offset<MasterDestiny> CreateMasterDestiny(FlatBufferBuilder builder, int Id, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Pow, int Cost)
    {
        StartMasterDestiny(builder);
        // The lone double is written before the 4-byte fields to keep padding low; the slots, not
        // this order, decide where a reader looks.
        AddPow(builder, Pow);
        AddCost(builder, Cost);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddId(builder, Id);
        return EndMasterDestiny(builder);
    }

    /// <summary>
    /// Five slots, 0 to 4, read at offsets 4 to 12.
    /// </summary>
    public static void StartMasterDestiny(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterDestiny> EndMasterDestiny(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Stores the member's number and not its name, so renumbering MasterUpgradeType changes the
    /// meaning of data already written. The member with value 0 equals the default and is left out.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddPow(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddCost(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
}

/// <summary>Lasting bonuses bought with blessings.</summary>
public sealed class DestinyRow : IRow<MasterDestiny>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Exponent on destiny's intensity.</summary>
    public double Pow;
    /// <summary>Blessings.</summary>
    public int Cost;

    /// <summary>
    /// Boxed as object for the interface. Its type has to stay int to agree with the
    /// KeyedRowTable&lt;int&gt; that readers search.
    /// </summary>
    object? IRow.Key => Id;

    public Offset<MasterDestiny> Write(FlatBufferBuilder builder) => MasterDestiny.CreateMasterDestiny(
        builder,
        Id,
        Type,
        ValueType,
        Pow,
        Cost);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table behind both DestinyList and DestinyMap. Being readonly, it can be set only
        /// while Root is constructed, so the two views keep to the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDestiny;

        /// <summary>Lasting bonuses bought with blessings.</summary>
        public RowList<MasterDestiny> DestinyList => new(_rowsOfDestiny);
        /// <summary>
        /// Builds a new view on each access, over the shared table.
        /// </summary>
        public RowMap<int, MasterDestiny> DestinyMap => new(_rowsOfDestiny);

        /// <summary>
        /// Shares its name with the lookup by key below; the argument's type picks the overload. A
        /// predicate goes through the list, an int through the map, which is the direct way when
        /// the Id is known.
        /// </summary>
        public MasterDestiny GetDestiny(Func<MasterDestiny, bool> predicate) => DestinyList.Find(predicate);
        public bool TryGetDestiny(Func<MasterDestiny, bool> predicate, out MasterDestiny element) => DestinyList.TryFind(predicate, out element);
        /// <summary>
        /// Hands the caller's list on to FindAll, or null if none was given. Use the returned list,
        /// which is there in both cases.
        /// </summary>
        public List<MasterDestiny> FindAllDestiny(Func<MasterDestiny, bool> predicate, List<MasterDestiny>? results = null) => DestinyList.FindAll(predicate, results);
        public MasterDestiny GetDestiny(int key) => DestinyMap.Find(key);
        /// <summary>
        /// The bool says whether the key was found; check it before using element, since a default
        /// row has no buffer behind it.
        /// </summary>
        public bool TryGetDestiny(int key, out MasterDestiny element) => DestinyMap.TryGetValue(key, out element);
    }
}
