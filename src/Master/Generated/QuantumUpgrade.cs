// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades bought with quantum points.</summary>
public struct MasterQuantumUpgrade : IRowHandle<MasterQuantumUpgrade>
{
    /// <summary>
    /// Copying the struct copies this reference to the table, not the data, so copies of a row read
    /// the same bytes.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterQuantumUpgrade GetRootAsMasterQuantumUpgrade(ByteBuffer buffer) => GetRootAsMasterQuantumUpgrade(buffer, default);
    /// <summary>
    /// Follows the root offset to the table. With Position 8 and a stored 20 the table is at 28.
    /// </summary>
    public static MasterQuantumUpgrade GetRootAsMasterQuantumUpgrade(ByteBuffer buffer, MasterQuantumUpgrade row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Binds this instance and also returns a copy of it, which lets GetRootAsMasterQuantumUpgrade
    /// bind and return in one expression.
    /// </summary>
    public MasterQuantumUpgrade __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets run from 4 for slot 0 to 22 for slot 9, in steps of 2, in the order of the Add
    /// methods' slots and not in the order of writing.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Rank => __p.Int(8);
    public readonly int Sort => __p.Int(10);
    /// <summary>
    /// Reads one four-byte entry and casts it to the enum. The index isn't compared with
    /// TypeListLength here, so callers with an uncertain index go through the Safe, TryGet or
    /// Clamped extension.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(12, j);
    public readonly int TypeListLength => __p.Length(12);
    /// <summary>
    /// The second argument is the entry size: enum entries take 4 bytes, so three of them fill 12.
    /// It has to match the size given in StartTypeListVector.
    /// </summary>
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(12, 4);
    /// <summary>
    /// Reads the entries straight as the enum type, which works only while MasterUpgradeType is
    /// four bytes wide like the stored ints.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(12, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(14, j);
    /// <summary>
    /// TypeList, ValueTypeList and ValueUp are separate vectors, each with a length of its own, so
    /// bound a loop by the length of the list it reads.
    /// </summary>
    public readonly int ValueTypeListLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(14, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(14, 4);
    public readonly int MaxLevel => __p.Int(16);
    /// <summary>
    /// A base, not a finished value: by the rule on QuantumUpgradeRow.ValueUp, an entry of 1.1
    /// gives 1.1 ^ 2 = 1.21 at level 2, and 1 at level 0. The power is left to the caller.
    /// </summary>
    public readonly double ValueUp(int j) => __p.DoubleAt(18, j);
    public readonly int ValueUpLength => __p.Length(18);
    /// <summary>
    /// Entries are doubles, hence 8 here where the enum lists have 4.
    /// </summary>
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(18, 8);
    /// <summary>
    /// The row's LargeNumber is stored as text, so a caller gets a string and has to parse it
    /// before calculating.
    /// </summary>
    public readonly string? Cost => __p.Text(20);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(20, 1);
    public readonly double CostUp => __p.Double(22);

    /// <summary>
    /// The vectors and strings are passed as offsets and must be complete before this call. CostUp
    /// goes first because it is the only eight-byte field in the table itself; the rest are
    /// four-byte ints and offsets. ValueUp's doubles lie in their own vector, so here it counts as
    /// four bytes.
    /// </summary>
    public static Offset<MasterQuantumUpgrade> CreateMasterQuantumUpgrade(FlatBufferBuilder builder, int Id, StringOffset Name, int Rank, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset ValueUp, StringOffset Cost, double CostUp)
    {
        StartMasterQuantumUpgrade(builder);
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddRank(builder, Rank);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterQuantumUpgrade(builder);
    }

    /// <summary>
    /// Opens a table with slots 0 to 9. Only one object can be under construction at a time, so Add
    /// calls follow this one, and EndMasterQuantumUpgrade comes before the next string, vector or
    /// table.
    /// </summary>
    public static void StartMasterQuantumUpgrade(FlatBufferBuilder builder) => builder.StartTable(10);
    /// <summary>
    /// EndTable writes the vtable, or points to an identical one already in the buffer, and gives
    /// the position that the typed Offset wraps.
    /// </summary>
    public static Offset<MasterQuantumUpgrade> EndMasterQuantumUpgrade(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Zero equals the default and takes no space in the table, so a stored 0 and an unset Id look
    /// the same to a reader.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Takes the result of CreateTypeListVector or of EndVector, made before the table was opened.
    /// </summary>
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    /// <summary>
    /// The arguments are entry size 4, the count, and alignment 4. Exactly count entries must
    /// follow, the last one first, because the builder writes backwards.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    /// <summary>
    /// Doubles need size 8 and alignment 8, against 4 and 4 for the enum lists.
    /// </summary>
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Gives the same kind of offset as CreateValueUpVector but hands the array over together with
    /// its entry size, 8 bytes for a double. Either result goes to AddValueUp.
    /// </summary>
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    /// <summary>
    /// Compared with 0 like the ints, so a CostUp of 0 is left out.
    /// </summary>
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
}

/// <summary>Upgrades bought with quantum points.</summary>
public sealed class QuantumUpgradeRow : IRow<MasterQuantumUpgrade>
{
    /// <summary>20001+.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Quantum rank that opens it.</summary>
    public int Rank;
    /// <summary>Not used.</summary>
    public int Sort;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>At least 50, where it gives an icon.</summary>
    public int MaxLevel;
    /// <summary>Value of each stat at level L: this ^ L.</summary>
    public List<double> ValueUp = [];
    /// <summary>Quantum points.</summary>
    public LargeNumber? Cost;
    /// <summary>
    /// Goes into the table as a plain double, unlike Cost, which is written as text.
    /// </summary>
    public double CostUp;

    /// <summary>
    /// The boxed Id. It is an int, the key type of the KeyedRowTable and the RowMap in Root.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The arguments are positional and several neighbours share a type: Rank and Sort are both
    /// int, TypeList and ValueTypeList both give a VectorOffset. Swapping such a pair still
    /// compiles and stores the values in the wrong slots. The nested texts and lists are built
    /// while the arguments are evaluated, before the table opens.
    /// </summary>
    public Offset<MasterQuantumUpgrade> Write(FlatBufferBuilder builder) => MasterQuantumUpgrade.CreateMasterQuantumUpgrade(
        builder,
        Id,
        builder.Text(Name),
        Rank,
        Sort,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        MaxLevel,
        builder.List(ValueUp),
        builder.Text(Cost),
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Readonly, so the table is set once while Root is constructed; the list and the map are
        /// views that share it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfQuantumUpgrade;

        /// <summary>Upgrades bought with quantum points.</summary>
        public RowList<MasterQuantumUpgrade> QuantumUpgradeList => new(_rowsOfQuantumUpgrade);
        public RowMap<int, MasterQuantumUpgrade> QuantumUpgradeMap => new(_rowsOfQuantumUpgrade);

        /// <summary>
        /// Searches the list with the predicate. If the Id is known, the overload with an int key
        /// goes through the map instead.
        /// </summary>
        public MasterQuantumUpgrade GetQuantumUpgrade(Func<MasterQuantumUpgrade, bool> predicate) => QuantumUpgradeList.Find(predicate);
        public bool TryGetQuantumUpgrade(Func<MasterQuantumUpgrade, bool> predicate, out MasterQuantumUpgrade element) => QuantumUpgradeList.TryFind(predicate, out element);
        public List<MasterQuantumUpgrade> FindAllQuantumUpgrade(Func<MasterQuantumUpgrade, bool> predicate, List<MasterQuantumUpgrade>? results = null) => QuantumUpgradeList.FindAll(predicate, results);
        public MasterQuantumUpgrade GetQuantumUpgrade(int key) => QuantumUpgradeMap.Find(key);
        public bool TryGetQuantumUpgrade(int key, out MasterQuantumUpgrade element) => QuantumUpgradeMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Nothing is read until the caller enumerates, and each new enumeration reads the entries
    /// again.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterQuantumUpgrade element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// Tells a real entry from the fallback: for an index out of range value is the enum's zero,
    /// which could also be a stored entry, so check the returned bool.
    /// </summary>
    public static bool TryGetTypeList(this MasterQuantumUpgrade element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// The range test comes first, so TypeList is never called with a negative index or one at or
    /// past the length; an empty list gives default for each index.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterQuantumUpgrade element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    public static MasterUpgradeType ClampedTypeList(this MasterQuantumUpgrade element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterQuantumUpgrade element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterQuantumUpgrade element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterQuantumUpgrade element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    /// <summary>
    /// For an index past the end the last entry repeats: with 2 entries, index 5 reads entry 1.
    /// Only an empty list gives default.
    /// </summary>
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterQuantumUpgrade element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUp(this MasterQuantumUpgrade element) { for (var i = 0; i < element.ValueUpLength; i++) yield return element.ValueUp(i); }
    public static bool TryGetValueUp(this MasterQuantumUpgrade element, int index, out double value) { value = element.SafeGetValueUp(index); return index >= 0 && index < element.ValueUpLength; }
    /// <summary>
    /// Gives 0 out of range. As a base for a power that is not neutral, which would be 1, so use
    /// TryGetValueUp where a missing entry matters.
    /// </summary>
    public static double SafeGetValueUp(this MasterQuantumUpgrade element, int index) => index >= 0 && index < element.ValueUpLength ? element.ValueUp(index) : default;
    public static double ClampedValueUp(this MasterQuantumUpgrade element, int index) => element.ValueUpLength is var length and not 0 ? element.ValueUp(Math.Clamp(index, 0, length - 1)) : default;
}
