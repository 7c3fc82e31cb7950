// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Cards.</summary>
public struct MasterCard : IRowHandle<MasterCard>
{
    /// <summary>
    /// A row holds only a buffer and a position and decodes a field each time it is read. The
    /// buffer must therefore keep its contents for as long as rows over it are in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default row, which tells a row never placed on data from one whose fields are all
    /// zero.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterCard GetRootAsMasterCard(ByteBuffer buffer) => GetRootAsMasterCard(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: with Position
    /// 0 and a stored 16, the row is placed at 16. The row argument is a copy of the caller's
    /// struct, so only the returned value is placed.
    /// </summary>
    public static MasterCard GetRootAsMasterCard(ByteBuffer buffer, MasterCard row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Places this struct and also returns a copy of it, so that the call can end an expression, as
    /// in GetRootAsMasterCard.
    /// </summary>
    public MasterCard __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is the field's place in the FlatBuffers vtable, 4 + 2 * slot, where slot is what
    /// the matching Add method passes. Id is slot 0 and read at 4; ValueUpMulList is slot 10 and
    /// read at 24. The two sides must change together, and stored data with them.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The 1 is the size of an element: a FlatBuffers string is stored as UTF-8 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly MasterGameModeType Mode => (MasterGameModeType)__p.Int(10);
    public readonly MasterStandardGradeType Grade => (MasterStandardGradeType)__p.Int(12);
    public readonly bool IsUltimate => __p.Bool(14);
    /// <summary>
    /// When j may be out of range, go through SafeGetTypeList or ClampedTypeList, which compare it
    /// with TypeListLength first.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(16, j);
    public readonly int TypeListLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(16, 4);
    /// <summary>
    /// Elements are taken as 4 bytes each, the width StartTypeListVector declares, so the enum has
    /// to stay the size of an int.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(16, 4);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(18);
    public readonly double ValueList(int j) => __p.DoubleAt(20, j);
    public readonly int ValueListLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(20, 8);
    /// <summary>
    /// Reads 8 bytes an element, the size of a double, as declared by StartValueListVector.
    /// </summary>
    public readonly double[]? GetValueListArray() => __p.Array<double>(20, 8);
    /// <summary>
    /// The value lists are vectors of their own, each with its own length, so bound an index by the
    /// length of the list being read.
    /// </summary>
    public readonly double ValueUpAddList(int j) => __p.DoubleAt(22, j);
    public readonly int ValueUpAddListLength => __p.Length(22);
    public readonly ArraySegment<byte>? GetValueUpAddListBytes() => __p.Bytes(22, 8);
    public readonly double[]? GetValueUpAddListArray() => __p.Array<double>(22, 8);
    public readonly double ValueUpMulList(int j) => __p.DoubleAt(24, j);
    public readonly int ValueUpMulListLength => __p.Length(24);
    public readonly ArraySegment<byte>? GetValueUpMulListBytes() => __p.Bytes(24, 8);
    public readonly double[]? GetValueUpMulListArray() => __p.Array<double>(24, 8);

    /// <summary>
    /// Name and the lists come as offsets because FlatBuffers can't build another object while a
    /// table is open; they must be in the builder before this call. The value lists share the type
    /// VectorOffset, so two swapped arguments would still compile.
    /// </summary>
    public static Offset<MasterCard> CreateMasterCard(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, MasterGameModeType Mode, MasterStandardGradeType Grade, bool IsUltimate, VectorOffset TypeList, MasterUpgradeValueType ValueType, VectorOffset ValueList, VectorOffset ValueUpAddList, VectorOffset ValueUpMulList)
    {
        StartMasterCard(builder);
        // The order of the Add calls doesn't matter to readers, who find a field by its slot. It
        // matters to size: the 4-byte fields go in together and the 1-byte bool last, so no
        // padding falls between them.
        AddValueUpMulList(builder, ValueUpMulList);
        AddValueUpAddList(builder, ValueUpAddList);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddTypeList(builder, TypeList);
        AddGrade(builder, Grade);
        AddMode(builder, Mode);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        AddIsUltimate(builder, IsUltimate);
        return EndMasterCard(builder);
    }

    /// <summary>
    /// Eleven slots, numbered 0 to 10. A new field needs a higher count here, an Add method with
    /// its slot and an accessor at 4 + 2 * slot.
    /// </summary>
    public static void StartMasterCard(FlatBufferBuilder builder) => builder.StartTable(11);
    /// <summary>
    /// Wraps the plain int from EndTable in a typed offset, so the compiler can tell a card's
    /// offset from that of another row type.
    /// </summary>
    public static Offset<MasterCard> EndMasterCard(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. The builder by default leaves out a value equal to it, so
    /// an Id of 0 takes no room in the table and reads like a missing field.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 means there is no string, and the field is then left out.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(3, (int)value, 0);
    /// <summary>
    /// Stored as the enum's number, so renumbering the grades changes the meaning of data already
    /// written.
    /// </summary>
    public static void AddGrade(FlatBufferBuilder builder, MasterStandardGradeType value) => builder.AddInt(4, (int)value, 0);
    public static void AddIsUltimate(FlatBufferBuilder builder, bool value) => builder.AddBool(5, value, false);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// For filling a vector by hand. The builder grows downwards, so elements go in last to first:
    /// for three, add items 2, 1 and 0, then end the vector.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Call this before StartMasterCard, since a vector can't be started inside an open table.
    /// </summary>
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(7, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpAddList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void StartValueUpAddListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpAddListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpAddListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpMulList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    public static void StartValueUpMulListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpMulListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpMulListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Cards.</summary>
public sealed class CardRow : IRow<MasterCard>
{
    /// <summary>6001+.</summary>
    public int Id;
    /// <summary>Its picture; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>The only mode that draws it; None is every mode.</summary>
    public MasterGameModeType Mode;
    public MasterStandardGradeType Grade;
    /// <summary>Has no highest level and is never drawn.</summary>
    public bool IsUltimate;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How its values work.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value of each stat at level 1.</summary>
    public List<double> ValueList = [];
    /// <summary>Added for each further level.</summary>
    public List<double> ValueUpAddList = [];
    /// <summary>Factor on the value for each further level; 1 for none, never left out.</summary>
    public List<double> ValueUpMulList = [];

    /// <summary>
    /// Boxed as an int, the key type of _rowsOfCard. Two cards with one Id could not be told apart
    /// by key.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates all arguments before the call, so the text and the lists are finished in the
    /// builder before CreateMasterCard opens the table. Building them between its start and end
    /// would make the builder throw.
    /// </summary>
    public Offset<MasterCard> Write(FlatBufferBuilder builder) => MasterCard.CreateMasterCard(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        Mode,
        Grade,
        IsUltimate,
        builder.List(TypeList),
        ValueType,
        builder.List(ValueList),
        builder.List(ValueUpAddList),
        builder.List(ValueUpMulList));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Readonly, so only the constructor of Root can set it. CardList and CardMap are both
        /// views of this one table and so show the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfCard;

        /// <summary>Cards.</summary>
        public RowList<MasterCard> CardList => new(_rowsOfCard);
        public RowMap<int, MasterCard> CardMap => new(_rowsOfCard);

        /// <summary>
        /// Has to test rows with the predicate; when the Id is known, the int overload goes through
        /// CardMap instead.
        /// </summary>
        public MasterCard GetCard(Func<MasterCard, bool> predicate) => CardList.Find(predicate);
        public bool TryGetCard(Func<MasterCard, bool> predicate, out MasterCard element) => CardList.TryFind(predicate, out element);
        public List<MasterCard> FindAllCard(Func<MasterCard, bool> predicate, List<MasterCard>? results = null) => CardList.FindAll(predicate, results);
        public MasterCard GetCard(int key) => CardMap.Find(key);
        public bool TryGetCard(int key, out MasterCard element) => CardMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the caller enumerates, and each enumeration decodes the
    /// list again from the buffer.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterCard element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// With three entries, index 2 gives its entry and true, while 3 or -1 gives default and false.
    /// </summary>
    public static bool TryGetTypeList(this MasterCard element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Out of range gives default, which looks the same as a stored entry of that value;
    /// TryGetTypeList tells them apart.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterCard element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// An index outside the list takes the nearest end: with three entries, 5 reads entry 2 and -1
    /// reads entry 0. The test for 0 must come first, because Math.Clamp throws when its upper
    /// bound, here -1, is below its lower one.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterCard element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterCard element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterCard element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    public static double SafeGetValueList(this MasterCard element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// The pattern both names the length and tests it, so ValueListLength is read once. An empty
    /// list gives 0.
    /// </summary>
    public static double ClampedValueList(this MasterCard element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUpAddList(this MasterCard element) { for (var i = 0; i < element.ValueUpAddListLength; i++) yield return element.ValueUpAddList(i); }
    public static bool TryGetValueUpAddList(this MasterCard element, int index, out double value) { value = element.SafeGetValueUpAddList(index); return index >= 0 && index < element.ValueUpAddListLength; }
    public static double SafeGetValueUpAddList(this MasterCard element, int index) => index >= 0 && index < element.ValueUpAddListLength ? element.ValueUpAddList(index) : default;
    public static double ClampedValueUpAddList(this MasterCard element, int index) => element.ValueUpAddListLength is var length and not 0 ? element.ValueUpAddList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUpMulList(this MasterCard element) { for (var i = 0; i < element.ValueUpMulListLength; i++) yield return element.ValueUpMulList(i); }
    public static bool TryGetValueUpMulList(this MasterCard element, int index, out double value) { value = element.SafeGetValueUpMulList(index); return index >= 0 && index < element.ValueUpMulListLength; }
    /// <summary>
    /// Out of range gives 0, not the 1 that stands for no change in this list, so check the length
    /// before multiplying by the result.
    /// </summary>
    public static double SafeGetValueUpMulList(this MasterCard element, int index) => index >= 0 && index < element.ValueUpMulListLength ? element.ValueUpMulList(index) : default;
    /// <summary>
    /// Past the end, the last factor is repeated; only an empty list gives 0.
    /// </summary>
    public static double ClampedValueUpMulList(this MasterCard element, int index) => element.ValueUpMulListLength is var length and not 0 ? element.ValueUpMulList(Math.Clamp(index, 0, length - 1)) : default;
}
