// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of the soul altar; all that are reached count.</summary>
public struct MasterSoulAltar : IRowHandle<MasterSoulAltar>
{
    /// <summary>
    /// Holds a position and the buffer, not field values. The getters below decode from the buffer
    /// at the moment they are called, so a copy of the row is cheap and still reads the same bytes.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default row, because nothing has set the table yet; a row that went through
    /// __assign returns the buffer it was given.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSoulAltar GetRootAsMasterSoulAltar(ByteBuffer buffer) => GetRootAsMasterSoulAltar(buffer, default);
    /// <summary>
    /// The integer at the buffer's position is an offset relative to that same position, so the
    /// position is added back. With Position 8 and a stored 16, the table starts at 24. The row
    /// comes in by value: use the returned one, as the caller's variable stays unchanged.
    /// </summary>
    public static MasterSoulAltar GetRootAsMasterSoulAltar(ByteBuffer buffer, MasterSoulAltar row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this row in place and also returns a copy of it, which lets GetRootAsMasterSoulAltar
    /// finish in one expression.
    /// </summary>
    public MasterSoulAltar __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The argument is a vtable offset: 4 bytes of header, then 2 for each slot, so slot 0 is 4 and
    /// Cost in slot 4 is 12. It must match the slot number in the Add method of the same field.
    /// </summary>
    public readonly int Level => __p.Int(4);
    /// <summary>
    /// Hands j on without comparing it to TypeListLength; SafeGetTypeList, TryGetTypeList and
    /// ClampedTypeList make that check first.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(6, j);
    public readonly int TypeListLength => __p.Length(6);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(6, 4);
    /// <summary>
    /// Views the stored elements directly as enum values, 4 bytes apart, so the enum has to stay as
    /// wide as the int that TypeList casts from.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(6, 4);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double ValueList(int j) => __p.DoubleAt(10, j);
    public readonly int ValueListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(10, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(10, 8);
    /// <summary>
    /// The cost is stored as text rather than as a number, so a caller has to parse it before
    /// calculating. GetCostBytes gives the same field as raw bytes.
    /// </summary>
    public readonly string? Cost => __p.Text(12);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(12, 1);

    /// <summary>
    /// Takes offsets for both lists and the cost because FlatBuffers can't build a vector or string
    /// while a table is open; they must be finished in the same builder before this call. Fields
    /// are added from the last slot to the first, which readers don't notice, since they look
    /// fields up through the vtable.
    /// </summary>
    public static Offset<MasterSoulAltar> CreateMasterSoulAltar(FlatBufferBuilder builder, int Level, VectorOffset TypeList, MasterUpgradeValueType ValueType, VectorOffset ValueList, StringOffset Cost)
    {
        StartMasterSoulAltar(builder);
        AddCost(builder, Cost);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddTypeList(builder, TypeList);
        AddLevel(builder, Level);
        return EndMasterSoulAltar(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 4. A new field needs a higher count here as well as its own Add method
    /// and getter.
    /// </summary>
    public static void StartMasterSoulAltar(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterSoulAltar> EndMasterSoulAltar(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: a value of 0 is normally left out of the table, and its
    /// vtable entry then marks the field as absent.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(1, value.Value, 0);
    /// <summary>
    /// Opens a vector to be filled by hand. FlatBuffers builds from the back, so the elements have
    /// to be added last to first before the vector is ended.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Doubles take 8 bytes and need 8-byte alignment, unlike the 4 and 4 used for TypeList.
    /// </summary>
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
}

/// <summary>Levels of the soul altar; all that are reached count.</summary>
public sealed class SoulAltarRow : IRow<MasterSoulAltar>
{
    /// <summary>From 1 without gaps, ascending.</summary>
    public int Level;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How its values work.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value of each stat.</summary>
    public List<double> ValueList = [];
    /// <summary>Soul.</summary>
    public LargeNumber? Cost;

    /// <summary>
    /// The key is the level, boxed; its int type matches the key type of the table behind
    /// SoulAltarMap.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// C# evaluates the arguments first, so both lists and the cost text are complete in the
    /// builder before CreateMasterSoulAltar opens the table.
    /// </summary>
    public Offset<MasterSoulAltar> Write(FlatBufferBuilder builder) => MasterSoulAltar.CreateMasterSoulAltar(
        builder,
        Level,
        builder.List(TypeList),
        ValueType,
        builder.List(ValueList),
        builder.Text(Cost));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs both the list and the map, which are thin views made anew on each access, so they
        /// show the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfSoulAltar;

        /// <summary>Levels of the soul altar; all that are reached count.</summary>
        public RowList<MasterSoulAltar> SoulAltarList => new(_rowsOfSoulAltar);
        public RowMap<int, MasterSoulAltar> SoulAltarMap => new(_rowsOfSoulAltar);

        /// <summary>
        /// A lambda selects this overload and goes through the list; an int selects the one that
        /// looks the level up in the map.
        /// </summary>
        public MasterSoulAltar GetSoulAltar(Func<MasterSoulAltar, bool> predicate) => SoulAltarList.Find(predicate);
        public bool TryGetSoulAltar(Func<MasterSoulAltar, bool> predicate, out MasterSoulAltar element) => SoulAltarList.TryFind(predicate, out element);
        public List<MasterSoulAltar> FindAllSoulAltar(Func<MasterSoulAltar, bool> predicate, List<MasterSoulAltar>? results = null) => SoulAltarList.FindAll(predicate, results);
        public MasterSoulAltar GetSoulAltar(int key) => SoulAltarMap.Find(key);
        public bool TryGetSoulAltar(int key, out MasterSoulAltar element) => SoulAltarMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the result is enumerated, and each new enumeration reads
    /// the buffer again.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterSoulAltar element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// Out of range, value is the enum's default and the result is false. A stored element can
    /// equal that default too, so only the result tells the two apart.
    /// </summary>
    public static bool TryGetTypeList(this MasterSoulAltar element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    public static MasterUpgradeType SafeGetTypeList(this MasterSoulAltar element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// An index outside the list takes the nearest end: with 3 entries, -1 reads entry 0 and 9
    /// reads entry 2. The zero test comes first because Math.Clamp throws when its upper bound,
    /// here -1, is below its lower one.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterSoulAltar element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterSoulAltar element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterSoulAltar element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    public static double SafeGetValueList(this MasterSoulAltar element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// Clamps against the length of ValueList itself, not that of TypeList; an empty list gives 0.
    /// </summary>
    public static double ClampedValueList(this MasterSoulAltar element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
}
