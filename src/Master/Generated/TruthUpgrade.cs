// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades bought with truth stones.</summary>
public struct MasterTruthUpgrade : IRowHandle<MasterTruthUpgrade>
{
    /// <summary>
    /// The handle holds no row data of its own: strings, lists and numbers are fetched from the
    /// buffer at each call, so copies of the handle share the same bytes.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Check this for null before using a handle that may be default.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTruthUpgrade GetRootAsMasterTruthUpgrade(ByteBuffer buffer) => GetRootAsMasterTruthUpgrade(buffer, default);
    /// <summary>
    /// Reads the relative root offset and makes it absolute: Position 0 with a stored 40 gives
    /// table position 40. Use the returned handle, since the one passed in is copied and stays
    /// unbound.
    /// </summary>
    public static MasterTruthUpgrade GetRootAsMasterTruthUpgrade(ByteBuffer buffer, MasterTruthUpgrade row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Lets one variable be moved from row to row; the returned copy is independent of later moves.
    /// </summary>
    public MasterTruthUpgrade __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable offsets run in steps of 2 from 4, in slot order: Name is slot 1, so 6; MaxLevel is
    /// slot 7, so 18; CostUp is slot 11, so 26.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// Entry size 1, as FlatBuffers strings are stored as UTF-8 bytes. The length of these bytes
    /// can exceed the number of characters in Name.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly string? Word => __p.Text(8);
    public readonly ArraySegment<byte>? GetWordBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetWordArray() => __p.Array<byte>(8, 1);
    public readonly int UnlockRank => __p.Int(10);
    public readonly int Sort => __p.Int(12);
    /// <summary>
    /// Four lists run in parallel: entry j here, in ValueTypeList, in Value and in ValueUp
    /// describes the same stat.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(14, j);
    public readonly int TypeListLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(14, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(14, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(16, j);
    public readonly int ValueTypeListLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(16, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(16, 4);
    public readonly int MaxLevel => __p.Int(18);
    /// <summary>
    /// The index picks a stat, not a level. By the row's rules, a stat at a level is Value(j) +
    /// level × ValueUp(j): 5 and 2 at level 3 give 11. Nothing here does that sum.
    /// </summary>
    public readonly double Value(int j) => __p.DoubleAt(20, j);
    public readonly int ValueLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetValueArray() => __p.Array<double>(20, 8);
    /// <summary>
    /// Has its own length, so check ValueUpLength rather than ValueLength before reading.
    /// </summary>
    public readonly double ValueUp(int j) => __p.DoubleAt(22, j);
    public readonly int ValueUpLength => __p.Length(22);
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(22, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(22, 8);
    public readonly long Cost => __p.Long(24);
    /// <summary>
    /// A double, while Cost is a long: adding them gives a double, which holds whole numbers
    /// exactly only up to 2^53.
    /// </summary>
    public readonly double CostUp => __p.Double(26);

    /// <summary>
    /// The two strings and four vectors must be written to this builder before the call, because
    /// nothing with its own offset can be built inside an open table.
    /// </summary>
    public static Offset<MasterTruthUpgrade> CreateMasterTruthUpgrade(FlatBufferBuilder builder, int Id, StringOffset Name, StringOffset Word, int UnlockRank, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset Value, VectorOffset ValueUp, long Cost, double CostUp)
    {
        StartMasterTruthUpgrade(builder);
        // The 8-byte CostUp and Cost go first, then the 4-byte ints and offsets. Mixing the sizes
        // would make the builder add padding to keep the 8-byte values aligned.
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddValue(builder, Value);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddUnlockRank(builder, UnlockRank);
        AddWord(builder, Word);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterTruthUpgrade(builder);
    }

    /// <summary>
    /// 12 slots, 0 to 11. Raise the count with each field added, and give the new field the next
    /// slot so that the existing ones keep theirs.
    /// </summary>
    public static void StartMasterTruthUpgrade(FlatBufferBuilder builder) => builder.StartTable(12);
    public static Offset<MasterTruthUpgrade> EndMasterTruthUpgrade(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// A string field holds only an offset to the text. Offset 0 leaves the field out, so the slot
    /// is then absent from the row.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddWord(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Sort occupies slot 4. Taking it out and closing the gap would shift TypeList and all later
    /// slots, and the getters' offsets with them.
    /// </summary>
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// The count must equal the number of entries then added, last one first, before EndVector is
    /// called.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddValue(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    /// <summary>
    /// 8 is both the size and the alignment of a double; 3 entries reserve 24 bytes.
    /// </summary>
    public static void StartValueVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// The default is 0, so a free upgrade normally stores no Cost at all, and a reader has to
    /// return 0 for it.
    /// </summary>
    public static void AddCost(FlatBufferBuilder builder, long value) => builder.AddLong(10, value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
}

/// <summary>Upgrades bought with truth stones.</summary>
public sealed class TruthUpgradeRow : IRow<MasterTruthUpgrade>
{
    /// <summary>23001+.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Text key of its second line.</summary>
    public string? Word;
    /// <summary>Ascending.</summary>
    public int UnlockRank;
    /// <summary>Not used.</summary>
    public int Sort;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>
    /// Stored as given: Write doesn't test it, and no getter here limits a level by it.
    /// </summary>
    public int MaxLevel;
    /// <summary>Value of each stat at level 0.</summary>
    public List<double> Value = [];
    /// <summary>Added for each level.</summary>
    public List<double> ValueUp = [];
    /// <summary>Truth stones.</summary>
    public long Cost;
    /// <summary>More for each level; whole numbers only.</summary>
    public double CostUp;

    /// <summary>
    /// The same Id that TruthUpgradeMap looks up, so it must differ from row to row. It is visible
    /// only through IRow.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Text and List write into the builder and return offsets. They run as arguments, so they are
    /// done before StartMasterTruthUpgrade; moved after it, they would break the rule against
    /// nesting. The four lists are written separately, and unequal lengths aren't noticed.
    /// </summary>
    public Offset<MasterTruthUpgrade> Write(FlatBufferBuilder builder) => MasterTruthUpgrade.CreateMasterTruthUpgrade(
        builder,
        Id,
        builder.Text(Name),
        builder.Text(Word),
        UnlockRank,
        Sort,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        MaxLevel,
        builder.List(Value),
        builder.List(ValueUp),
        Cost,
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared source of TruthUpgradeList and TruthUpgradeMap; its int key type has to match the
        /// type of Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfTruthUpgrade;

        /// <summary>Upgrades bought with truth stones.</summary>
        public RowList<MasterTruthUpgrade> TruthUpgradeList => new(_rowsOfTruthUpgrade);
        /// <summary>
        /// Each read makes a new view, so take it once into a local for repeated lookups.
        /// </summary>
        public RowMap<int, MasterTruthUpgrade> TruthUpgradeMap => new(_rowsOfTruthUpgrade);

        /// <summary>
        /// Overloaded with the int version below: a lambda searches the list, a number looks up the
        /// map.
        /// </summary>
        public MasterTruthUpgrade GetTruthUpgrade(Func<MasterTruthUpgrade, bool> predicate) => TruthUpgradeList.Find(predicate);
        public bool TryGetTruthUpgrade(Func<MasterTruthUpgrade, bool> predicate, out MasterTruthUpgrade element) => TruthUpgradeList.TryFind(predicate, out element);
        /// <summary>
        /// The results argument is handed on as it is; read the returned list, as the argument may
        /// be null.
        /// </summary>
        public List<MasterTruthUpgrade> FindAllTruthUpgrade(Func<MasterTruthUpgrade, bool> predicate, List<MasterTruthUpgrade>? results = null) => TruthUpgradeList.FindAll(predicate, results);
        public MasterTruthUpgrade GetTruthUpgrade(int key) => TruthUpgradeMap.Find(key);
        public bool TryGetTruthUpgrade(int key, out MasterTruthUpgrade element) => TruthUpgradeMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Shares its name with the helper for MasterTruthTree; the type of the handle picks the
    /// overload. The handle is copied into the iterator, so rebinding the caller's variable later
    /// doesn't affect a running loop.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterTruthUpgrade element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    public static bool TryGetTypeList(this MasterTruthUpgrade element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// A bad index gives the enum's 0, which looks the same as a stored 0; TryGetTypeList tells
    /// them apart.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterTruthUpgrade element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    public static MasterUpgradeType ClampedTypeList(this MasterTruthUpgrade element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterTruthUpgrade element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterTruthUpgrade element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterTruthUpgrade element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    /// <summary>
    /// With an empty list the result is default, whatever the index.
    /// </summary>
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterTruthUpgrade element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValue(this MasterTruthUpgrade element) { for (var i = 0; i < element.ValueLength; i++) yield return element.Value(i); }
    /// <summary>
    /// Takes a position in the Value list, not a row key: with 2 stats, 1 succeeds, while 2 and -1
    /// give 0 and false.
    /// </summary>
    public static bool TryGetValue(this MasterTruthUpgrade element, int index, out double value) { value = element.SafeGetValue(index); return index >= 0 && index < element.ValueLength; }
    public static double SafeGetValue(this MasterTruthUpgrade element, int index) => index >= 0 && index < element.ValueLength ? element.Value(index) : default;
    /// <summary>
    /// Clamps the stat index, not a level: passing level 5 for an upgrade with one stat would
    /// quietly read entry 0.
    /// </summary>
    public static double ClampedValue(this MasterTruthUpgrade element, int index) => element.ValueLength is var length and not 0 ? element.Value(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUp(this MasterTruthUpgrade element) { for (var i = 0; i < element.ValueUpLength; i++) yield return element.ValueUp(i); }
    public static bool TryGetValueUp(this MasterTruthUpgrade element, int index, out double value) { value = element.SafeGetValueUp(index); return index >= 0 && index < element.ValueUpLength; }
    public static double SafeGetValueUp(this MasterTruthUpgrade element, int index) => index >= 0 && index < element.ValueUpLength ? element.ValueUp(index) : default;
    /// <summary>
    /// Tests ValueUp's own length, so with 2 entries in Value but 1 here, index 1 reads Value's
    /// second entry and ValueUp's first.
    /// </summary>
    public static double ClampedValueUp(this MasterTruthUpgrade element, int index) => element.ValueUpLength is var length and not 0 ? element.ValueUp(Math.Clamp(index, 0, length - 1)) : default;
}
