// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades of the dive's own science.</summary>
public struct MasterModeScience : IRowHandle<MasterModeScience>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterModeScience GetRootAsMasterModeScience(ByteBuffer buffer) => GetRootAsMasterModeScience(buffer, default);
    /// <summary>
    /// Two steps: read the distance at the buffer's position, then add the position, as the
    /// distance counts from there. Position 4 holding 20 gives 24. The row argument is overwritten
    /// before use, so its old content has no effect.
    /// </summary>
    public static MasterModeScience GetRootAsMasterModeScience(ByteBuffer buffer, MasterModeScience row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterModeScience __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Name takes slot 1, which pushes the fields after it one slot beyond those of
    /// MasterModeDimension: Sort is read at 8 here and at 6 there. The two handles look alike but
    /// can't read each other's rows.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    /// <summary>
    /// j counts from 0 and isn't checked here; a caller without a checked index should take
    /// SafeGetTypeList or ClampedTypeList. The cast accepts an int that MasterUpgradeType doesn't
    /// name.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(10, j);
    public readonly int TypeListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(10, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(10, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(12, j);
    public readonly int ValueTypeListLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(12, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(12, 4);
    public readonly int MaxLevel => __p.Int(14);
    /// <summary>
    /// The base for one stat, not its value: with 1.1 stored, level 2 gives 1.1 ^ 2 = 1.21, and the
    /// caller does that step.
    /// </summary>
    public readonly double ValueUp(int j) => __p.DoubleAt(16, j);
    public readonly int ValueUpLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(16, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(16, 8);
    public readonly string? Cost => __p.Text(18);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(18, 1);
    public readonly double CostUp => __p.Double(20);

    /// <summary>
    /// Name and Cost are string offsets and the three lists are vector offsets, made before this
    /// call. An offset belongs to the builder that made it; one from another builder would point to
    /// the wrong bytes.
    /// </summary>
    public static Offset<MasterModeScience> CreateMasterModeScience(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset ValueUp, StringOffset Cost, double CostUp)
    {
        StartMasterModeScience(builder);
        // Largest field first: CostUp takes 8 bytes, the rest 4 each, so the builder needs no
        // padding between them.
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterModeScience(builder);
    }

    /// <summary>
    /// 9 slots, 0 to 8; CostUp, the last, is read at 4 + 2 × 8 = 20. The count, the Add methods and
    /// the accessors have to change together.
    /// </summary>
    public static void StartMasterModeScience(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterModeScience> EndMasterModeScience(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// Two 8s: the size of a double and its alignment. Items are then added from last to first and
    /// closed with EndVector, all before the table is started.
    /// </summary>
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
}

/// <summary>Upgrades of the dive's own science.</summary>
public sealed class ModeScienceRow : IRow<MasterModeScience>
{
    /// <summary>11001+; shows the icon of the innovation with this id.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Not used.</summary>
    public int Sort;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    public int MaxLevel;
    /// <summary>Value of each stat at level L: this ^ L.</summary>
    public List<double> ValueUp = [];
    /// <summary>Science points.</summary>
    public LargeNumber? Cost;
    public double CostUp;

    /// <summary>
    /// Ids have to differ between rows, as the map in Root finds a row by this number alone.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Name, the three lists and Cost are written in the order of the arguments, then the table
    /// that refers to them. So it must be called while the builder has no table or vector open.
    /// </summary>
    public Offset<MasterModeScience> Write(FlatBufferBuilder builder) => MasterModeScience.CreateMasterModeScience(
        builder,
        Id,
        builder.Text(Name),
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
        /// readonly, so the reference stays fixed once Root is constructed. The list view and the
        /// map view share it and can't disagree on its rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfModeScience;

        /// <summary>Upgrades of the dive's own science.</summary>
        public RowList<MasterModeScience> ModeScienceList => new(_rowsOfModeScience);
        public RowMap<int, MasterModeScience> ModeScienceMap => new(_rowsOfModeScience);

        public MasterModeScience GetModeScience(Func<MasterModeScience, bool> predicate) => ModeScienceList.Find(predicate);
        public bool TryGetModeScience(Func<MasterModeScience, bool> predicate, out MasterModeScience element) => ModeScienceList.TryFind(predicate, out element);
        public List<MasterModeScience> FindAllModeScience(Func<MasterModeScience, bool> predicate, List<MasterModeScience>? results = null) => ModeScienceList.FindAll(predicate, results);
        public MasterModeScience GetModeScience(int key) => ModeScienceMap.Find(key);
        /// <summary>
        /// The bool is what tells a found row from a missing one; look at it before using element.
        /// </summary>
        public bool TryGetModeScience(int key, out MasterModeScience element) => ModeScienceMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// An iterator: calling it reads nothing yet, and the length is read again at each step. The
    /// handle is copied in, so reassigning the caller's variable midway doesn't affect it.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterModeScience element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// SafeGetTypeList does the bounds check and the return repeats it, so that a stored 0 still
    /// gives true. Of 2 types, index 1 gives true; 2 and -1 give false with default.
    /// </summary>
    public static bool TryGetTypeList(this MasterModeScience element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    public static MasterUpgradeType SafeGetTypeList(this MasterModeScience element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    public static MasterUpgradeType ClampedTypeList(this MasterModeScience element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterModeScience element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterModeScience element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterModeScience element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    /// <summary>
    /// The pattern keeps the length for the clamp and sends an empty list to default; without that
    /// test, Clamp would get a maximum of -1 and throw. Of 2 entries, index 7 gives entry 1.
    /// </summary>
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterModeScience element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUp(this MasterModeScience element) { for (var i = 0; i < element.ValueUpLength; i++) yield return element.ValueUp(i); }
    public static bool TryGetValueUp(this MasterModeScience element, int index, out double value) { value = element.SafeGetValueUp(index); return index >= 0 && index < element.ValueUpLength; }
    /// <summary>
    /// Default is 0.0 here, which as the base of a power gives 0 at any level above 0; take
    /// TryGetValueUp where a missing factor should change nothing.
    /// </summary>
    public static double SafeGetValueUp(this MasterModeScience element, int index) => index >= 0 && index < element.ValueUpLength ? element.ValueUp(index) : default;
    /// <summary>
    /// Repeats the last factor for indexes past the end: 1.5 and 2 stored give 2 for index 4.
    /// </summary>
    public static double ClampedValueUp(this MasterModeScience element, int index) => element.ValueUpLength is var length and not 0 ? element.ValueUp(Math.Clamp(index, 0, length - 1)) : default;
}
