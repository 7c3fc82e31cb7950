// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades of the dive's own dimension.</summary>
public struct MasterModeDimension : IRowHandle<MasterModeDimension>
{
    /// <summary>
    /// Copies of a handle share the buffer; passing one to a predicate or an extension method below
    /// copies a position and a reference, not the row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterModeDimension GetRootAsMasterModeDimension(ByteBuffer buffer) => GetRootAsMasterModeDimension(buffer, default);
    public static MasterModeDimension GetRootAsMasterModeDimension(ByteBuffer buffer, MasterModeDimension row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterModeDimension __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly int Sort => __p.Int(6);
    /// <summary>
    /// Casts the stored int without checking that the enum has such a value, so a number unknown to
    /// MasterUpgradeType passes through. Checks on j are in the SafeGet, TryGet and Clamped methods
    /// of M.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(8, j);
    /// <summary>
    /// Bounds j for TypeList only; the lists of types, value types and factors are separate
    /// vectors, each with a length of its own.
    /// </summary>
    public readonly int TypeListLength => __p.Length(8);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(8, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(8, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(10, j);
    public readonly int ValueTypeListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(10, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(10, 4);
    public readonly int MaxLevel => __p.Int(12);
    public readonly double ValueUp(int j) => __p.DoubleAt(14, j);
    public readonly int ValueUpLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(14, 8);
    public readonly string? Cost => __p.Text(16);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(16, 1);
    public readonly double CostUp => __p.Double(18);

    /// <summary>
    /// VectorOffset carries no element type, so TypeList, ValueTypeList and ValueUp can be mixed up
    /// without a compile error; the reader would then take the bytes of one for another.
    /// </summary>
    public static Offset<MasterModeDimension> CreateMasterModeDimension(FlatBufferBuilder builder, int Id, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset ValueUp, StringOffset Cost, double CostUp)
    {
        StartMasterModeDimension(builder);
        // CostUp, the one 8-byte field, goes first. The lists count as 4 bytes here, because the
        // table stores offsets to them, not their items.
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddId(builder, Id);
        return EndMasterModeDimension(builder);
    }

    /// <summary>
    /// 8 slots, 0 to 7, read at vtable offsets 4 to 18. A new field belongs after the last slot:
    /// put in between, it would shift the later ones, and existing buffers would be misread.
    /// </summary>
    public static void StartMasterModeDimension(FlatBufferBuilder builder) => builder.StartTable(8);
    public static Offset<MasterModeDimension> EndMasterModeDimension(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    /// <summary>
    /// Element size, count and alignment. After this the items have to be added last to first,
    /// since the builder fills the buffer from its end, and EndVector closes the vector. It can't
    /// be done while a table is open.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
}

/// <summary>Upgrades of the dive's own dimension.</summary>
public sealed class ModeDimensionRow : IRow<MasterModeDimension>
{
    /// <summary>24001+, no id of ModeScience; the number itself is the text key of its name.</summary>
    public int Id;
    /// <summary>Not used.</summary>
    public int Sort;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    public int MaxLevel;
    /// <summary>Value of each stat at level L: this ^ L.</summary>
    public List<double> ValueUp = [];
    /// <summary>Dimension stones.</summary>
    public LargeNumber? Cost;
    public double CostUp;

    /// <summary>
    /// An int, boxed; the same type by which Root's map looks rows up.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The lists and the text are written one after another before the table is started, and only
    /// their offsets reach Create. The lists start out empty, not null, so a row that leaves them
    /// alone still hands a list to builder.List.
    /// </summary>
    public Offset<MasterModeDimension> Write(FlatBufferBuilder builder) => MasterModeDimension.CreateMasterModeDimension(
        builder,
        Id,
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
        /// ModeDimensionList and ModeDimensionMap both wrap this table and make a new wrapper at
        /// each access; the rows behind them are the same.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfModeDimension;

        /// <summary>Upgrades of the dive's own dimension.</summary>
        public RowList<MasterModeDimension> ModeDimensionList => new(_rowsOfModeDimension);
        public RowMap<int, MasterModeDimension> ModeDimensionMap => new(_rowsOfModeDimension);

        /// <summary>
        /// The argument picks the overload: a lambda searches the list, an int goes through the
        /// map.
        /// </summary>
        public MasterModeDimension GetModeDimension(Func<MasterModeDimension, bool> predicate) => ModeDimensionList.Find(predicate);
        public bool TryGetModeDimension(Func<MasterModeDimension, bool> predicate, out MasterModeDimension element) => ModeDimensionList.TryFind(predicate, out element);
        public List<MasterModeDimension> FindAllModeDimension(Func<MasterModeDimension, bool> predicate, List<MasterModeDimension>? results = null) => ModeDimensionList.FindAll(predicate, results);
        public MasterModeDimension GetModeDimension(int key) => ModeDimensionMap.Find(key);
        public bool TryGetModeDimension(int key, out MasterModeDimension element) => ModeDimensionMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Lazy: reads happen as the result is enumerated, so the buffer must still be valid then. An
    /// empty list yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterModeDimension element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// value is set first, since an out parameter must be assigned before the return; with 3 types,
    /// index 3 gives default and false.
    /// </summary>
    public static bool TryGetTypeList(this MasterModeDimension element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Outside the list it returns the enum's 0, which can't be told from a stored 0;
    /// TryGetTypeList tells them apart.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterModeDimension element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// Pulls the index to the nearest end: of 3 entries, 5 gives entry 2 and -1 gives entry 0. The
    /// test for 0 comes first because Math.Clamp throws when the upper bound, here -1, is below the
    /// lower.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterModeDimension element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterModeDimension element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterModeDimension element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterModeDimension element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterModeDimension element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUp(this MasterModeDimension element) { for (var i = 0; i < element.ValueUpLength; i++) yield return element.ValueUp(i); }
    public static bool TryGetValueUp(this MasterModeDimension element, int index, out double value) { value = element.SafeGetValueUp(index); return index >= 0 && index < element.ValueUpLength; }
    /// <summary>
    /// Outside the list the result is 0, which isn't neutral as the base of a power: 0 ^ 5 is 0,
    /// whereas 1 would leave the stat unchanged.
    /// </summary>
    public static double SafeGetValueUp(this MasterModeDimension element, int index) => index >= 0 && index < element.ValueUpLength ? element.ValueUp(index) : default;
    /// <summary>
    /// With a single factor stored, every index gets that factor, so a shorter ValueUp list still
    /// serves each stat.
    /// </summary>
    public static double ClampedValueUp(this MasterModeDimension element, int index) => element.ValueUpLength is var length and not 0 ? element.ValueUp(Math.Clamp(index, 0, length - 1)) : default;
}
