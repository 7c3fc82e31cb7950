// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Innovations: of stats, of single bricks and of single weapons.</summary>
public struct MasterInnovation : IRowHandle<MasterInnovation>
{
    /// <summary>
    /// The struct's whole state. Nothing is cached, so reading a text or list property twice goes
    /// to the buffer twice; keep the result in a local in a loop.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Gives the buffer that the row reads from, or null for a default struct, such as the value an
    /// out parameter may hold after a failed lookup.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterInnovation GetRootAsMasterInnovation(ByteBuffer buffer) => GetRootAsMasterInnovation(buffer, default);
    /// <summary>
    /// The int at Position is the distance to the root table, not an absolute place, so Position is
    /// added back: 20 stored at Position 0 gives 20, but at Position 4 gives 24.
    /// </summary>
    public static MasterInnovation GetRootAsMasterInnovation(ByteBuffer buffer, MasterInnovation row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterInnovation __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Entries run from 4 for slot 0 to 24 for slot 10, CostUp. TypeList takes one entry, 16, for
    /// slot 6, since the table holds only an offset to the list.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Rank => __p.Int(8);
    public readonly int Sort => __p.Int(10);
    public readonly MasterUpgradeReferType ReferType => (MasterUpgradeReferType)__p.Int(12);
    public readonly double ReferMultiplier => __p.Double(14);
    /// <summary>
    /// Reads entry j of the list and does no range check of its own; the helpers in M compare the
    /// index with TypeListLength first.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(16, j);
    public readonly int TypeListLength => __p.Length(16);
    /// <summary>
    /// The raw list, with 4 bytes for each entry: three types take 12 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(16, 4);
    /// <summary>
    /// Asks for the entries as enum values of 4 bytes, so this relies on MasterUpgradeType being an
    /// enum over a 4-byte integer.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(16, 4);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(18);
    public readonly int MaxLevel => __p.Int(20);
    public readonly string? Cost => __p.Text(22);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(22, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(22, 1);
    public readonly double CostUp => __p.Double(24);

    /// <summary>
    /// Name, TypeList and Cost are offsets of objects that must already be finished in the buffer.
    /// The list has its own offset type, so it can't be mixed up with a text, but Name and Cost can
    /// be swapped without a compile error.
    /// </summary>
    public static Offset<MasterInnovation> CreateMasterInnovation(FlatBufferBuilder builder, int Id, StringOffset Name, int Rank, int Sort, MasterUpgradeReferType ReferType, double ReferMultiplier, VectorOffset TypeList, MasterUpgradeValueType ValueType, int MaxLevel, StringOffset Cost, double CostUp)
    {
        StartMasterInnovation(builder);
        // The two doubles go in before the nine 4-byte fields to avoid padding: 4 + 36 + 16 = 56
        // bytes for a full row. The order of these calls can change freely as far as readers are
        // concerned; the slot numbers can't.
        AddCostUp(builder, CostUp);
        AddReferMultiplier(builder, ReferMultiplier);
        AddCost(builder, Cost);
        AddMaxLevel(builder, MaxLevel);
        AddValueType(builder, ValueType);
        AddTypeList(builder, TypeList);
        AddReferType(builder, ReferType);
        AddSort(builder, Sort);
        AddRank(builder, Rank);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterInnovation(builder);
    }

    /// <summary>
    /// Eleven slots, 0 to 10. The count sizes the vtable, so a field added at slot 11 needs 12
    /// here.
    /// </summary>
    public static void StartMasterInnovation(FlatBufferBuilder builder) => builder.StartTable(11);
    public static Offset<MasterInnovation> EndMasterInnovation(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Stored as an int with default 0, so the enum member with value 0 is left out of the table.
    /// </summary>
    public static void AddReferType(FlatBufferBuilder builder, MasterUpgradeReferType value) => builder.AddInt(4, (int)value, 0);
    public static void AddReferMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// For filling the list by hand: element size 4, count, alignment 4. FlatBuffers builds
    /// backwards, so add the entries from last to first and then end the vector, all before
    /// StartMasterInnovation.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Writes the whole array in one call and returns the offset for AddTypeList; it too must run
    /// before the table is started.
    /// </summary>
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(7, (int)value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
}

/// <summary>Innovations: of stats, of single bricks and of single weapons.</summary>
public sealed class InnovationRow : IRow<MasterInnovation>
{
    /// <summary>11001+, or Block.Id, or Weapon.Id.</summary>
    public int Id;
    /// <summary>Its icon; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Science rank that opens it.</summary>
    public int Rank;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>What its value grows with.</summary>
    public MasterUpgradeReferType ReferType;
    /// <summary>Factor on that count.</summary>
    public double ReferMultiplier;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How its values work.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>At least 100 for those of stats, which then give an icon.</summary>
    public int MaxLevel;
    /// <summary>Science points.</summary>
    public LargeNumber? Cost;
    /// <summary>
    /// Unlike Cost it isn't a LargeNumber, and it is the last argument in Write.
    /// </summary>
    public double CostUp;

    /// <summary>
    /// Boxed as an object here, while the map in Root works with the plain int.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Name, TypeList and Cost are written in that order while the arguments are evaluated, so all
    /// three are complete when the create method opens the table. TypeList starts as an empty list,
    /// so a row without types still passes a list and not null.
    /// </summary>
    public Offset<MasterInnovation> Write(FlatBufferBuilder builder) => MasterInnovation.CreateMasterInnovation(
        builder,
        Id,
        builder.Text(Name),
        Rank,
        Sort,
        ReferType,
        ReferMultiplier,
        builder.List(TypeList),
        ValueType,
        MaxLevel,
        builder.Text(Cost),
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by Id. The predicate methods go through the list view and the int overloads
        /// through the map view, with no second copy of the rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfInnovation;

        /// <summary>Innovations: of stats, of single bricks and of single weapons.</summary>
        public RowList<MasterInnovation> InnovationList => new(_rowsOfInnovation);
        /// <summary>
        /// A new view on each read, over the same table.
        /// </summary>
        public RowMap<int, MasterInnovation> InnovationMap => new(_rowsOfInnovation);

        public MasterInnovation GetInnovation(Func<MasterInnovation, bool> predicate) => InnovationList.Find(predicate);
        public bool TryGetInnovation(Func<MasterInnovation, bool> predicate, out MasterInnovation element) => InnovationList.TryFind(predicate, out element);
        /// <summary>
        /// Passes results on as it is, null by default.
        /// </summary>
        public List<MasterInnovation> FindAllInnovation(Func<MasterInnovation, bool> predicate, List<MasterInnovation>? results = null) => InnovationList.FindAll(predicate, results);
        public MasterInnovation GetInnovation(int key) => InnovationMap.Find(key);
        public bool TryGetInnovation(int key, out MasterInnovation element) => InnovationMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the caller iterates, and the length is read again before
    /// each step. An empty list yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterInnovation element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// The bool comes from the range check, not from the value: an entry stored as 0 gives true
    /// with the default value, while index 3 in a list of three gives false with that same value.
    /// </summary>
    public static bool TryGetTypeList(this MasterInnovation element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Outside 0 to length - 1 it returns the default enum value, which a caller can't tell from a
    /// stored 0; use TryGetTypeList where that matters.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterInnovation element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// Pulls the index into range: with three entries, 7 reads entry 2 and -1 reads entry 0. The
    /// test for an empty list is needed because Math.Clamp throws when its maximum, here -1, is
    /// below its minimum.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterInnovation element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
}
