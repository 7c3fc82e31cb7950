// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Nodes on square rings, the first above the centre, then clockwise; the expansion lies outside.</summary>
public struct MasterDimensionTech : IRowHandle<MasterDimensionTech>
{
    /// <summary>
    /// Holds only the buffer and the position of one row. Each property below reads from the buffer
    /// when it is called, so the handle is cheap to copy and depends on the buffer's content.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionTech GetRootAsMasterDimensionTech(ByteBuffer buffer) => GetRootAsMasterDimensionTech(buffer, default);
    /// <summary>
    /// Adds the buffer's position to the stored offset, because that offset is relative: a stored
    /// 20 at position 4 leads to a table at 24.
    /// </summary>
    public static MasterDimensionTech GetRootAsMasterDimensionTech(ByteBuffer buffer, MasterDimensionTech row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this handle to another row and returns a copy of it. On a temporary or a by-value
    /// parameter, only the returned copy is of use to the caller.
    /// </summary>
    public MasterDimensionTech __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The second argument is the size of one element: 1 here, as a FlatBuffers string is a vector
    /// of UTF-8 bytes. The result is nullable, so check it before use.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly int X => __p.Int(10);
    public readonly int Y => __p.Int(12);
    public readonly int Circle => __p.Int(14);
    public readonly int Number => __p.Int(16);
    /// <summary>
    /// The five flags hold slots 7 to 11, hence offsets 18 to 26. A false flag is not stored at
    /// all, so a missing one has to read as false.
    /// </summary>
    public readonly bool Left => __p.Bool(18);
    public readonly bool Right => __p.Bool(20);
    public readonly bool Up => __p.Bool(22);
    public readonly bool Down => __p.Bool(24);
    public readonly bool IsExpansion => __p.Bool(26);
    /// <summary>
    /// The cast from int is not checked: a number with no member in the enum comes through as that
    /// number.
    /// </summary>
    public readonly MasterStandardGradeType Grade => (MasterStandardGradeType)__p.Int(28);
    /// <summary>
    /// Entry j of TypeList, TargetList, ValueTypeList and ValueList together describes one bonus:
    /// the stat, whose bonus it raises, how the value works and the value. Reordering one list
    /// alone would mix up bonuses.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(30, j);
    /// <summary>
    /// Each of the four lists stores its own length, so bound an index by the length of the list
    /// being read.
    /// </summary>
    public readonly int TypeListLength => __p.Length(30);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(30, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(30, 4);
    /// <summary>
    /// The index goes straight to the table reader. SafeGetTargetList, TryGetTargetList and
    /// ClampedTargetList check or limit it first.
    /// </summary>
    public readonly int TargetList(int j) => __p.IntAt(32, j);
    public readonly int TargetListLength => __p.Length(32);
    public readonly ArraySegment<byte>? GetTargetListBytes() => __p.Bytes(32, 4);
    public readonly int[]? GetTargetListArray() => __p.Array<int>(32, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(34, j);
    public readonly int ValueTypeListLength => __p.Length(34);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(34, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(34, 4);
    public readonly double ValueList(int j) => __p.DoubleAt(36, j);
    public readonly int ValueListLength => __p.Length(36);
    /// <summary>
    /// Doubles take 8 bytes each, against 4 for the enum and int lists, so the size here must agree
    /// with StartValueListVector.
    /// </summary>
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(36, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(36, 8);

    /// <summary>
    /// Name and the four lists come as offsets, since they must be written before the table starts.
    /// Many neighbours share a type, such as X, Y, Circle and Number or the four directions, so the
    /// compiler won't notice two swapped arguments.
    /// </summary>
    public static Offset<MasterDimensionTech> CreateMasterDimensionTech(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, int X, int Y, int Circle, int Number, bool Left, bool Right, bool Up, bool Down, bool IsExpansion, MasterStandardGradeType Grade, VectorOffset TypeList, VectorOffset TargetList, VectorOffset ValueTypeList, VectorOffset ValueList)
    {
        StartMasterDimensionTech(builder);
        // Fields go in by size, not by slot: offsets and ints of 4 bytes first, then the flags of
        // 1 byte. Flags that are set thus lie side by side instead of each costing padding next to
        // an int.
        AddValueList(builder, ValueList);
        AddValueTypeList(builder, ValueTypeList);
        AddTargetList(builder, TargetList);
        AddTypeList(builder, TypeList);
        AddGrade(builder, Grade);
        AddNumber(builder, Number);
        AddCircle(builder, Circle);
        AddY(builder, Y);
        AddX(builder, X);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        AddIsExpansion(builder, IsExpansion);
        AddDown(builder, Down);
        AddUp(builder, Up);
        AddRight(builder, Right);
        AddLeft(builder, Left);
        return EndMasterDimensionTech(builder);
    }

    /// <summary>
    /// Slots run from 0 to 16, hence 17. A new field needs a higher count here, its own slot in an
    /// Add method and a reader at 4 + 2 × slot.
    /// </summary>
    public static void StartMasterDimensionTech(FlatBufferBuilder builder) => builder.StartTable(17);
    /// <summary>
    /// Closes the table and gives its offset within this builder; the offset means nothing to
    /// another builder.
    /// </summary>
    public static Offset<MasterDimensionTech> EndMasterDimensionTech(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 equals the default, so the slot then stays empty.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddX(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddY(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddCircle(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddNumber(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddLeft(FlatBufferBuilder builder, bool value) => builder.AddBool(7, value, false);
    public static void AddRight(FlatBufferBuilder builder, bool value) => builder.AddBool(8, value, false);
    public static void AddUp(FlatBufferBuilder builder, bool value) => builder.AddBool(9, value, false);
    public static void AddDown(FlatBufferBuilder builder, bool value) => builder.AddBool(10, value, false);
    public static void AddIsExpansion(FlatBufferBuilder builder, bool value) => builder.AddBool(11, value, false);
    public static void AddGrade(FlatBufferBuilder builder, MasterStandardGradeType value) => builder.AddInt(12, (int)value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(13, value.Value, 0);
    /// <summary>
    /// The arguments are element size, count and alignment. After this call the elements have to be
    /// added last first, as the builder writes backwards, and the vector ended before any table is
    /// started.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Builds the vector and returns the offset that AddTypeList takes. Call it before
    /// StartMasterDimensionTech, because the builder can't nest a vector inside an open table.
    /// </summary>
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddTargetList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void StartTargetListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTargetListVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateTargetListVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(15, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(16, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Nodes on square rings, the first above the centre, then clockwise; the expansion lies outside.</summary>
public sealed class DimensionTechRow : IRow<MasterDimensionTech>
{
    /// <summary>16000 + 100 × Circle + Number; the centre 16001.</summary>
    public int Id;
    /// <summary>Of a node of the expansion, shown as it stands.</summary>
    public string? Name;
    /// <summary>Of the expansion: order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>Column, from 0.</summary>
    public int X;
    /// <summary>Row, from 0.</summary>
    public int Y;
    /// <summary>0 for the centre, 1 to 5; the expansion above.</summary>
    public int Circle;
    /// <summary>1 to 8 × Circle.</summary>
    public int Number;
    /// <summary>Linked to its left neighbour; set both ends.</summary>
    public bool Left;
    /// <summary>
    /// As with Left, a link is set at both ends: Right on this node goes with Left on its right
    /// neighbour.
    /// </summary>
    public bool Right;
    /// <summary>
    /// Pairs with Down on the neighbour above, so a changed link means editing two rows.
    /// </summary>
    public bool Up;
    public bool Down;
    /// <summary>Counts in the dive only.</summary>
    public bool IsExpansion;
    /// <summary>Its look.</summary>
    public MasterStandardGradeType Grade;
    /// <summary>The stats it raises; none for the centre.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>Whose own bonus it raises: Upgrade.Id, or SoulAltar.Level with EnhanceSoulAltar; 0 is none.</summary>
    public List<int> TargetList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>Value of each stat.</summary>
    public List<double> ValueList = [];

    /// <summary>
    /// The key is the Id. By its rule, ring 3 and number 24 give 16324; ids of different rings stay
    /// apart as long as Number is below 100, and ring 5 has 8 × 5 = 40 nodes.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates all arguments before the call, so the name and the four lists are already in
    /// the buffer when Create starts the table. Writing them later would nest objects, which the
    /// builder doesn't allow.
    /// </summary>
    public Offset<MasterDimensionTech> Write(FlatBufferBuilder builder) => MasterDimensionTech.CreateMasterDimensionTech(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        X,
        Y,
        Circle,
        Number,
        Left,
        Right,
        Up,
        Down,
        IsExpansion,
        Grade,
        builder.List(TypeList),
        builder.List(TargetList),
        builder.List(ValueTypeList),
        builder.List(ValueList));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by the list and the map, which are thin views made anew at each read of their
        /// properties. The type argument int matches the Id that the row gives as its key.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDimensionTech;

        /// <summary>Nodes on square rings, the first above the centre, then clockwise; the expansion lies outside.</summary>
        public RowList<MasterDimensionTech> DimensionTechList => new(_rowsOfDimensionTech);
        public RowMap<int, MasterDimensionTech> DimensionTechMap => new(_rowsOfDimensionTech);

        public MasterDimensionTech GetDimensionTech(Func<MasterDimensionTech, bool> predicate) => DimensionTechList.Find(predicate);
        public bool TryGetDimensionTech(Func<MasterDimensionTech, bool> predicate, out MasterDimensionTech element) => DimensionTechList.TryFind(predicate, out element);
        /// <summary>
        /// Hands the optional list on to RowList. Use the returned list, as results may have been
        /// null.
        /// </summary>
        public List<MasterDimensionTech> FindAllDimensionTech(Func<MasterDimensionTech, bool> predicate, List<MasterDimensionTech>? results = null) => DimensionTechList.FindAll(predicate, results);
        /// <summary>
        /// Goes through the map by Id, while the overload with a predicate goes through the list.
        /// Prefer the key when the Id is known.
        /// </summary>
        public MasterDimensionTech GetDimensionTech(int key) => DimensionTechMap.Find(key);
        public bool TryGetDimensionTech(int key, out MasterDimensionTech element) => DimensionTechMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the caller enumerates, and each enumeration reads the
    /// buffer again. An empty list yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterDimensionTech element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// The value is set first, through the checked getter, so it is the default when the index is
    /// out of range. The result repeats the check, because a default value may also be a real
    /// entry.
    /// </summary>
    public static bool TryGetTypeList(this MasterDimensionTech element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Tests the index before touching the vector: with length 2, indexes 0 and 1 are read, while
    /// -1 and 2 give the default.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterDimensionTech element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// Limits the index to the ends of the list: with length 3, index 7 reads entry 2 and -1 reads
    /// entry 0. Length 0 is handled apart, because Math.Clamp throws when its maximum, here -1, is
    /// below its minimum.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterDimensionTech element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachTargetList(this MasterDimensionTech element) { for (var i = 0; i < element.TargetListLength; i++) yield return element.TargetList(i); }
    public static bool TryGetTargetList(this MasterDimensionTech element, int index, out int value) { value = element.SafeGetTargetList(index); return index >= 0 && index < element.TargetListLength; }
    /// <summary>
    /// Out of range gives 0, the same number that stands for no target. Use TryGetTargetList where
    /// the two must be told apart.
    /// </summary>
    public static int SafeGetTargetList(this MasterDimensionTech element, int index) => index >= 0 && index < element.TargetListLength ? element.TargetList(index) : default;
    public static int ClampedTargetList(this MasterDimensionTech element, int index) => element.TargetListLength is var length and not 0 ? element.TargetList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterDimensionTech element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterDimensionTech element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterDimensionTech element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterDimensionTech element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterDimensionTech element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterDimensionTech element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    public static double SafeGetValueList(this MasterDimensionTech element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// An index past the end repeats the last value, unlike SafeGetValueList, which gives 0 there.
    /// </summary>
    public static double ClampedValueList(this MasterDimensionTech element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
}
