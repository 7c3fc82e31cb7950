// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Gears; each kind has a dimensional system with nine slots.</summary>
public struct MasterDimensionalGear : IRowHandle<MasterDimensionalGear>
{
    /// <summary>
    /// The one field of the handle. All the lists and values below stay in the buffer and are found
    /// from here, so passing a gear around copies only this reference.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionalGear GetRootAsMasterDimensionalGear(ByteBuffer buffer) => GetRootAsMasterDimensionalGear(buffer, default);
    /// <summary>
    /// The offset at the buffer's position is relative to that position, so both are added. With
    /// Position 0 the stored number is itself the table's position.
    /// </summary>
    public static MasterDimensionalGear GetRootAsMasterDimensionalGear(ByteBuffer buffer, MasterDimensionalGear row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Lets one handle variable be pointed at another row and used in the same expression. As a
    /// struct method it changes the variable it is called on and returns a copy.
    /// </summary>
    public MasterDimensionalGear __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Text from slot 1. It is the part that follows \"name_\" in the key of the shown name, not
    /// the name itself.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    /// <summary>
    /// Entry j names one stat of a slot; entry j of ValueType and of each grade's list belongs to
    /// it. With two stats, j is 0 or 1.
    /// </summary>
    public readonly MasterUpgradeType Type(int j) => (MasterUpgradeType)__p.IntAt(10, j);
    /// <summary>
    /// One or two by the row's comment. Use this as the bound for Type only, as the other lists
    /// carry their own lengths.
    /// </summary>
    public readonly int TypeLength => __p.Length(10);
    /// <summary>
    /// Gives the raw bytes of the vector, 4 for each entry, so two stats make 8 bytes. The nullable
    /// result needs a check.
    /// </summary>
    public readonly ArraySegment<byte>? GetTypeBytes() => __p.Bytes(10, 4);
    /// <summary>
    /// Reads the whole vector as enum values. The size of 4 agrees with the int that the Add and
    /// Start methods use for these enums.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeArray() => __p.Array<MasterUpgradeType>(10, 4);
    public readonly MasterUpgradeValueType ValueType(int j) => (MasterUpgradeValueType)__p.IntAt(12, j);
    public readonly int ValueTypeLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetValueTypeBytes() => __p.Bytes(12, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeArray() => __p.Array<MasterUpgradeValueType>(12, 4);
    /// <summary>
    /// From here to ValueMysticPlus2 come eleven lists of the same shape, one for each grade, in
    /// slots 5 to 15 and so at offsets 14 to 34. No method here picks a list by grade: a caller has
    /// to choose the member.
    /// </summary>
    public readonly double ValueRare(int j) => __p.DoubleAt(14, j);
    public readonly int ValueRareLength => __p.Length(14);
    /// <summary>
    /// Two values fill 16 bytes, as the element size is 8 for a double.
    /// </summary>
    public readonly ArraySegment<byte>? GetValueRareBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetValueRareArray() => __p.Array<double>(14, 8);
    public readonly double ValueHeroic(int j) => __p.DoubleAt(16, j);
    public readonly int ValueHeroicLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetValueHeroicBytes() => __p.Bytes(16, 8);
    public readonly double[]? GetValueHeroicArray() => __p.Array<double>(16, 8);
    public readonly double ValueHeroicPlus(int j) => __p.DoubleAt(18, j);
    public readonly int ValueHeroicPlusLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetValueHeroicPlusBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetValueHeroicPlusArray() => __p.Array<double>(18, 8);
    public readonly double ValueEpic(int j) => __p.DoubleAt(20, j);
    public readonly int ValueEpicLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueEpicBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetValueEpicArray() => __p.Array<double>(20, 8);
    public readonly double ValueEpicPlus(int j) => __p.DoubleAt(22, j);
    public readonly int ValueEpicPlusLength => __p.Length(22);
    public readonly ArraySegment<byte>? GetValueEpicPlusBytes() => __p.Bytes(22, 8);
    public readonly double[]? GetValueEpicPlusArray() => __p.Array<double>(22, 8);
    /// <summary>
    /// Slot 10, so 4 + 2 × 10 = 24. From this grade on a slot also has the single stat of
    /// LegendType, which is not part of this list.
    /// </summary>
    public readonly double ValueLegend(int j) => __p.DoubleAt(24, j);
    public readonly int ValueLegendLength => __p.Length(24);
    public readonly ArraySegment<byte>? GetValueLegendBytes() => __p.Bytes(24, 8);
    public readonly double[]? GetValueLegendArray() => __p.Array<double>(24, 8);
    public readonly double ValueLegendPlus(int j) => __p.DoubleAt(26, j);
    public readonly int ValueLegendPlusLength => __p.Length(26);
    public readonly ArraySegment<byte>? GetValueLegendPlusBytes() => __p.Bytes(26, 8);
    public readonly double[]? GetValueLegendPlusArray() => __p.Array<double>(26, 8);
    public readonly double ValueLegendPlus2(int j) => __p.DoubleAt(28, j);
    public readonly int ValueLegendPlus2Length => __p.Length(28);
    public readonly ArraySegment<byte>? GetValueLegendPlus2Bytes() => __p.Bytes(28, 8);
    public readonly double[]? GetValueLegendPlus2Array() => __p.Array<double>(28, 8);
    /// <summary>
    /// The values for Mystic at offset 30, from slot 13. The extra stat of this grade is kept apart
    /// in MysticType, MysticValueType and MysticValue.
    /// </summary>
    public readonly double ValueMystic(int j) => __p.DoubleAt(30, j);
    public readonly int ValueMysticLength => __p.Length(30);
    public readonly ArraySegment<byte>? GetValueMysticBytes() => __p.Bytes(30, 8);
    public readonly double[]? GetValueMysticArray() => __p.Array<double>(30, 8);
    public readonly double ValueMysticPlus(int j) => __p.DoubleAt(32, j);
    public readonly int ValueMysticPlusLength => __p.Length(32);
    public readonly ArraySegment<byte>? GetValueMysticPlusBytes() => __p.Bytes(32, 8);
    public readonly double[]? GetValueMysticPlusArray() => __p.Array<double>(32, 8);
    /// <summary>
    /// The last of the grade lists, slot 15 at offset 34. A further grade would need a new slot
    /// after MysticValue, since moving the existing slots would make stored data read wrongly.
    /// </summary>
    public readonly double ValueMysticPlus2(int j) => __p.DoubleAt(34, j);
    public readonly int ValueMysticPlus2Length => __p.Length(34);
    public readonly ArraySegment<byte>? GetValueMysticPlus2Bytes() => __p.Bytes(34, 8);
    public readonly double[]? GetValueMysticPlus2Array() => __p.Array<double>(34, 8);
    /// <summary>
    /// Unlike Type, this is a single value stored in the table itself, so it has no length and no
    /// index. The cast accepts numbers without a member in the enum.
    /// </summary>
    public readonly MasterUpgradeType LegendType => (MasterUpgradeType)__p.Int(36);
    public readonly MasterUpgradeValueType LegendValueType => (MasterUpgradeValueType)__p.Int(38);
    /// <summary>
    /// A stored value of 0 is left out, so 0 here can't be told from a field that was never set.
    /// </summary>
    public readonly double LegendValue => __p.Double(40);
    public readonly MasterUpgradeType MysticType => (MasterUpgradeType)__p.Int(42);
    public readonly MasterUpgradeValueType MysticValueType => (MasterUpgradeValueType)__p.Int(44);
    /// <summary>
    /// Slot 21, the highest one: 4 + 2 × 21 = 46.
    /// </summary>
    public readonly double MysticValue => __p.Double(46);

    /// <summary>
    /// Thirteen vector offsets follow one another with the same type, so a grade passed in the
    /// wrong place still compiles and gives its values to another grade. Keep this order equal to
    /// the arguments in Write.
    /// </summary>
    public static Offset<MasterDimensionalGear> CreateMasterDimensionalGear(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, VectorOffset Type, VectorOffset ValueType, VectorOffset ValueRare, VectorOffset ValueHeroic, VectorOffset ValueHeroicPlus, VectorOffset ValueEpic, VectorOffset ValueEpicPlus, VectorOffset ValueLegend, VectorOffset ValueLegendPlus, VectorOffset ValueLegendPlus2, VectorOffset ValueMystic, VectorOffset ValueMysticPlus, VectorOffset ValueMysticPlus2, MasterUpgradeType LegendType, MasterUpgradeValueType LegendValueType, double LegendValue, MasterUpgradeType MysticType, MasterUpgradeValueType MysticValueType, double MysticValue)
    {
        // Everything passed as an offset has to be finished by now: between this call and End,
        // only fields of this table may be added.
        StartMasterDimensionalGear(builder);
        // The two doubles go in before all 4-byte fields. The builder works from the back, so this
        // order avoids padding between an 8-byte value and an int.
        AddMysticValue(builder, MysticValue);
        AddLegendValue(builder, LegendValue);
        AddMysticValueType(builder, MysticValueType);
        AddMysticType(builder, MysticType);
        AddLegendValueType(builder, LegendValueType);
        AddLegendType(builder, LegendType);
        // From here on only offsets and ints of 4 bytes follow, so their order doesn't matter for
        // padding; they run from the higher slots down to Id.
        AddValueMysticPlus2(builder, ValueMysticPlus2);
        AddValueMysticPlus(builder, ValueMysticPlus);
        AddValueMystic(builder, ValueMystic);
        AddValueLegendPlus2(builder, ValueLegendPlus2);
        AddValueLegendPlus(builder, ValueLegendPlus);
        AddValueLegend(builder, ValueLegend);
        AddValueEpicPlus(builder, ValueEpicPlus);
        AddValueEpic(builder, ValueEpic);
        AddValueHeroicPlus(builder, ValueHeroicPlus);
        AddValueHeroic(builder, ValueHeroic);
        AddValueRare(builder, ValueRare);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterDimensionalGear(builder);
    }

    /// <summary>
    /// Slots 0 to 21 make 22. An Add method with a slot beyond this count would fall outside the
    /// index of the table.
    /// </summary>
    public static void StartMasterDimensionalGear(FlatBufferBuilder builder) => builder.StartTable(22);
    /// <summary>
    /// Ends the table and returns its offset as one typed for this row, so the compiler stops it
    /// from being used as the offset of another table type.
    /// </summary>
    public static Offset<MasterDimensionalGear> EndMasterDimensionalGear(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// The offset must come from the same builder, and the string must have been written before the
    /// table was started.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Stores only a reference to the vector. The entries are written by CreateTypeVector, or by
    /// StartTypeVector and adding them by hand.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Element size 4, then the count, then alignment 4. The count must match the number of entries
    /// then added, and they go in from last to first.
    /// </summary>
    public static void StartTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    /// <summary>
    /// Slot 4, next to Type in slot 3. The vectors are separate, so both have to be filled in the
    /// same order for entry j to match.
    /// </summary>
    public static void AddValueType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartValueTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    /// <summary>
    /// First of the eleven grade slots. Each later grade takes the next slot, up to 15 for
    /// ValueMysticPlus2.
    /// </summary>
    public static void AddValueRare(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// Size and alignment are both 8 because the entries are doubles; the 4 used for enums would
    /// misplace them. A count of 2 reserves room for 16 bytes.
    /// </summary>
    public static void StartValueRareVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueRareVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same array as CreateValueRareVector, but passes the size of a double on as well.
    /// The enum lists have no such variant.
    /// </summary>
    public static VectorOffset CreateValueRareVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueHeroic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartValueHeroicVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueHeroicVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueHeroicVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueHeroicPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartValueHeroicPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueHeroicPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueHeroicPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueEpic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartValueEpicVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueEpicVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueEpicVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueEpicPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void StartValueEpicPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueEpicPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueEpicPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Slot 10 and the reader's offset 24 belong together; the same pairing holds for every field
    /// of the table.
    /// </summary>
    public static void AddValueLegend(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    public static void StartValueLegendVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueLegendPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void StartValueLegendPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueLegendPlus2(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(12, value.Value, 0);
    public static void StartValueLegendPlus2Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendPlus2Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendPlus2VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Slot 13, straight after the three Legend lists. The slot, not the name, links this to the
    /// reader at 30.
    /// </summary>
    public static void AddValueMystic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void StartValueMysticVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueMysticPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void StartValueMysticPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Takes the last vector slot. The slots after it hold plain values, not offsets.
    /// </summary>
    public static void AddValueMysticPlus2(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(15, value.Value, 0);
    public static void StartValueMysticPlus2Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticPlus2Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticPlus2VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Written as an int, so member 0 of the enum equals the default and isn't stored.
    /// </summary>
    public static void AddLegendType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(16, (int)value, 0);
    public static void AddLegendValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(17, (int)value, 0);
    /// <summary>
    /// One of only two doubles held in the table itself, which is why Create adds it ahead of the
    /// smaller fields.
    /// </summary>
    public static void AddLegendValue(FlatBufferBuilder builder, double value) => builder.AddDouble(18, value, 0);
    public static void AddMysticType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(19, (int)value, 0);
    public static void AddMysticValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(20, (int)value, 0);
    /// <summary>
    /// Its default is 0, so a gear without a bonus here adds nothing to the table for this slot.
    /// </summary>
    public static void AddMysticValue(FlatBufferBuilder builder, double value) => builder.AddDouble(21, value, 0);
}

/// <summary>Gears; each kind has a dimensional system with nine slots.</summary>
public sealed class DimensionalGearRow : IRow<MasterDimensionalGear>
{
    /// <summary>21001+.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>One or two stats that each slot raises.</summary>
    public List<MasterUpgradeType> Type = [];
    /// <summary>How their values work.</summary>
    public List<MasterUpgradeValueType> ValueType = [];
    /// <summary>Both values of a slot, by the grade in it.</summary>
    public List<double> ValueRare = [];
    /// <summary>
    /// Same layout as ValueRare: entry 0 is for the first stat in Type, entry 1 for the second if
    /// there is one.
    /// </summary>
    public List<double> ValueHeroic = [];
    public List<double> ValueHeroicPlus = [];
    public List<double> ValueEpic = [];
    public List<double> ValueEpicPlus = [];
    /// <summary>
    /// Covers the stats in Type only; the further stat of a Legendary slot is in LegendType and
    /// LegendValue.
    /// </summary>
    public List<double> ValueLegend = [];
    public List<double> ValueLegendPlus = [];
    public List<double> ValueLegendPlus2 = [];
    /// <summary>
    /// Replaces the values of the lower grades rather than naming new stats: Type and ValueType
    /// stay the same for every grade.
    /// </summary>
    public List<double> ValueMystic = [];
    public List<double> ValueMysticPlus = [];
    /// <summary>
    /// Starts as an empty list, like the others, so a row built in code can have entries added at
    /// once without a null check.
    /// </summary>
    public List<double> ValueMysticPlus2 = [];
    /// <summary>One more stat for each slot from Legendary on.</summary>
    public MasterUpgradeType LegendType;
    /// <summary>
    /// Says how LegendValue works, as ValueType does for the lists. It is one value, since there is
    /// one extra stat.
    /// </summary>
    public MasterUpgradeValueType LegendValueType;
    /// <summary>
    /// A single number with no variant by grade, unlike the values of the stats in Type.
    /// </summary>
    public double LegendValue;
    /// <summary>One more stat for each slot from Mystic on.</summary>
    public MasterUpgradeType MysticType;
    /// <summary>
    /// Goes with MysticType and MysticValue. By the comments on the two groups, a Mystic slot has
    /// this stat as well as the one of LegendType.
    /// </summary>
    public MasterUpgradeValueType MysticValueType;
    public double MysticValue;

    /// <summary>
    /// Boxes the Id as the row's key. It must agree with the int of KeyedRowTable and RowMap below,
    /// and be unique for a lookup to name one gear.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The name and the thirteen lists are written while the arguments are evaluated, from left to
    /// right, and so before Create opens the table. The order of the arguments decides which grade
    /// each list ends up in.
    /// </summary>
    public Offset<MasterDimensionalGear> Write(FlatBufferBuilder builder) => MasterDimensionalGear.CreateMasterDimensionalGear(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        builder.List(Type),
        builder.List(ValueType),
        builder.List(ValueRare),
        builder.List(ValueHeroic),
        builder.List(ValueHeroicPlus),
        builder.List(ValueEpic),
        builder.List(ValueEpicPlus),
        builder.List(ValueLegend),
        builder.List(ValueLegendPlus),
        builder.List(ValueLegendPlus2),
        builder.List(ValueMystic),
        builder.List(ValueMysticPlus),
        builder.List(ValueMysticPlus2),
        LegendType,
        LegendValueType,
        LegendValue,
        MysticType,
        MysticValueType,
        MysticValue);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs both the list and the map. It has no initializer here and is readonly, so a
        /// constructor of Root has to fill it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDimensionalGear;

        /// <summary>Gears; each kind has a dimensional system with nine slots.</summary>
        public RowList<MasterDimensionalGear> DimensionalGearList => new(_rowsOfDimensionalGear);
        /// <summary>
        /// Offers the same rows as the list, found by Id. The property makes a new view at each
        /// read but uses the one table.
        /// </summary>
        public RowMap<int, MasterDimensionalGear> DimensionalGearMap => new(_rowsOfDimensionalGear);

        /// <summary>
        /// Searches the list with a condition, for cases where the Id isn't known. The compiler
        /// picks between this and the lookup by Id from the argument's type.
        /// </summary>
        public MasterDimensionalGear GetDimensionalGear(Func<MasterDimensionalGear, bool> predicate) => DimensionalGearList.Find(predicate);
        /// <summary>
        /// Reports by its result whether a row matched; look at it before using element.
        /// </summary>
        public bool TryGetDimensionalGear(Func<MasterDimensionalGear, bool> predicate, out MasterDimensionalGear element) => DimensionalGearList.TryFind(predicate, out element);
        /// <summary>
        /// A caller may pass a list of its own as results. The returned list is the one to read,
        /// because results is null when left out.
        /// </summary>
        public List<MasterDimensionalGear> FindAllDimensionalGear(Func<MasterDimensionalGear, bool> predicate, List<MasterDimensionalGear>? results = null) => DimensionalGearList.FindAll(predicate, results);
        public MasterDimensionalGear GetDimensionalGear(int key) => DimensionalGearMap.Find(key);
        /// <summary>
        /// For an Id that may not exist. The map's result is passed on unchanged, so test it before
        /// reading element.
        /// </summary>
        public bool TryGetDimensionalGear(int key, out MasterDimensionalGear element) => DimensionalGearMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// An iterator, so the buffer is read while the caller loops and not at the call. It must
    /// therefore still hold the row at that time.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachType(this MasterDimensionalGear element) { for (var i = 0; i < element.TypeLength; i++) yield return element.Type(i); }
    /// <summary>
    /// Both lines of defence use the same range, 0 up to but not including the length. With one
    /// stat, index 1 gives false and the default value.
    /// </summary>
    public static bool TryGetType(this MasterDimensionalGear element, int index, out MasterUpgradeType value) { value = element.SafeGetType(index); return index >= 0 && index < element.TypeLength; }
    /// <summary>
    /// The default is enum value 0, which this method can't tell apart from a stored 0; TryGetType
    /// can.
    /// </summary>
    public static MasterUpgradeType SafeGetType(this MasterDimensionalGear element, int index) => index >= 0 && index < element.TypeLength ? element.Type(index) : default;
    /// <summary>
    /// The pattern reads the length once, names it and rules out 0 in one step. Without that, an
    /// empty list would call Math.Clamp with a maximum of -1, which throws.
    /// </summary>
    public static MasterUpgradeType ClampedType(this MasterDimensionalGear element, int index) => element.TypeLength is var length and not 0 ? element.Type(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueType(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueTypeLength; i++) yield return element.ValueType(i); }
    public static bool TryGetValueType(this MasterDimensionalGear element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueType(index); return index >= 0 && index < element.ValueTypeLength; }
    public static MasterUpgradeValueType SafeGetValueType(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueTypeLength ? element.ValueType(index) : default;
    /// <summary>
    /// With one entry, every index gives that entry, since both limits are 0.
    /// </summary>
    public static MasterUpgradeValueType ClampedValueType(this MasterDimensionalGear element, int index) => element.ValueTypeLength is var length and not 0 ? element.ValueType(Math.Clamp(index, 0, length - 1)) : default;
    /// <summary>
    /// Yields the values in stored order, so the nth value belongs to the nth stat that ForEachType
    /// yields.
    /// </summary>
    public static IEnumerable<double> ForEachValueRare(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueRareLength; i++) yield return element.ValueRare(i); }
    /// <summary>
    /// Lets a caller walk the stats in Type and skip those with no value in this list, without
    /// mistaking a stored 0 for a missing entry.
    /// </summary>
    public static bool TryGetValueRare(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueRare(index); return index >= 0 && index < element.ValueRareLength; }
    /// <summary>
    /// Gives 0 for an index outside the list, so summing over more stats than there are values adds
    /// nothing for the missing ones.
    /// </summary>
    public static double SafeGetValueRare(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueRareLength ? element.ValueRare(index) : default;
    /// <summary>
    /// Repeats an end value instead of giving 0: for values 5 and 8, index 4 gives 8 and index -2
    /// gives 5. An empty list still gives 0.
    /// </summary>
    public static double ClampedValueRare(this MasterDimensionalGear element, int index) => element.ValueRareLength is var length and not 0 ? element.ValueRare(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueHeroic(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueHeroicLength; i++) yield return element.ValueHeroic(i); }
    public static bool TryGetValueHeroic(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueHeroic(index); return index >= 0 && index < element.ValueHeroicLength; }
    public static double SafeGetValueHeroic(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueHeroicLength ? element.ValueHeroic(index) : default;
    public static double ClampedValueHeroic(this MasterDimensionalGear element, int index) => element.ValueHeroicLength is var length and not 0 ? element.ValueHeroic(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueHeroicPlus(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueHeroicPlusLength; i++) yield return element.ValueHeroicPlus(i); }
    public static bool TryGetValueHeroicPlus(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueHeroicPlus(index); return index >= 0 && index < element.ValueHeroicPlusLength; }
    public static double SafeGetValueHeroicPlus(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueHeroicPlusLength ? element.ValueHeroicPlus(index) : default;
    public static double ClampedValueHeroicPlus(this MasterDimensionalGear element, int index) => element.ValueHeroicPlusLength is var length and not 0 ? element.ValueHeroicPlus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueEpic(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueEpicLength; i++) yield return element.ValueEpic(i); }
    public static bool TryGetValueEpic(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueEpic(index); return index >= 0 && index < element.ValueEpicLength; }
    public static double SafeGetValueEpic(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueEpicLength ? element.ValueEpic(index) : default;
    public static double ClampedValueEpic(this MasterDimensionalGear element, int index) => element.ValueEpicLength is var length and not 0 ? element.ValueEpic(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueEpicPlus(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueEpicPlusLength; i++) yield return element.ValueEpicPlus(i); }
    public static bool TryGetValueEpicPlus(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueEpicPlus(index); return index >= 0 && index < element.ValueEpicPlusLength; }
    public static double SafeGetValueEpicPlus(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueEpicPlusLength ? element.ValueEpicPlus(index) : default;
    public static double ClampedValueEpicPlus(this MasterDimensionalGear element, int index) => element.ValueEpicPlusLength is var length and not 0 ? element.ValueEpicPlus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueLegend(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueLegendLength; i++) yield return element.ValueLegend(i); }
    public static bool TryGetValueLegend(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueLegend(index); return index >= 0 && index < element.ValueLegendLength; }
    /// <summary>
    /// Reads only the Legend list. An index past its end gives 0 and doesn't fall back to a lower
    /// grade or to LegendValue.
    /// </summary>
    public static double SafeGetValueLegend(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueLegendLength ? element.ValueLegend(index) : default;
    public static double ClampedValueLegend(this MasterDimensionalGear element, int index) => element.ValueLegendLength is var length and not 0 ? element.ValueLegend(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueLegendPlus(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueLegendPlusLength; i++) yield return element.ValueLegendPlus(i); }
    public static bool TryGetValueLegendPlus(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueLegendPlus(index); return index >= 0 && index < element.ValueLegendPlusLength; }
    public static double SafeGetValueLegendPlus(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueLegendPlusLength ? element.ValueLegendPlus(index) : default;
    public static double ClampedValueLegendPlus(this MasterDimensionalGear element, int index) => element.ValueLegendPlusLength is var length and not 0 ? element.ValueLegendPlus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueLegendPlus2(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueLegendPlus2Length; i++) yield return element.ValueLegendPlus2(i); }
    public static bool TryGetValueLegendPlus2(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueLegendPlus2(index); return index >= 0 && index < element.ValueLegendPlus2Length; }
    public static double SafeGetValueLegendPlus2(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueLegendPlus2Length ? element.ValueLegendPlus2(index) : default;
    public static double ClampedValueLegendPlus2(this MasterDimensionalGear element, int index) => element.ValueLegendPlus2Length is var length and not 0 ? element.ValueLegendPlus2(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueMystic(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueMysticLength; i++) yield return element.ValueMystic(i); }
    /// <summary>
    /// The index is a position among the stats in Type, not a grade or one of the nine slots.
    /// </summary>
    public static bool TryGetValueMystic(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueMystic(index); return index >= 0 && index < element.ValueMysticLength; }
    public static double SafeGetValueMystic(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueMysticLength ? element.ValueMystic(index) : default;
    public static double ClampedValueMystic(this MasterDimensionalGear element, int index) => element.ValueMysticLength is var length and not 0 ? element.ValueMystic(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueMysticPlus(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueMysticPlusLength; i++) yield return element.ValueMysticPlus(i); }
    public static bool TryGetValueMysticPlus(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueMysticPlus(index); return index >= 0 && index < element.ValueMysticPlusLength; }
    public static double SafeGetValueMysticPlus(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueMysticPlusLength ? element.ValueMysticPlus(index) : default;
    public static double ClampedValueMysticPlus(this MasterDimensionalGear element, int index) => element.ValueMysticPlusLength is var length and not 0 ? element.ValueMysticPlus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueMysticPlus2(this MasterDimensionalGear element) { for (var i = 0; i < element.ValueMysticPlus2Length; i++) yield return element.ValueMysticPlus2(i); }
    public static bool TryGetValueMysticPlus2(this MasterDimensionalGear element, int index, out double value) { value = element.SafeGetValueMysticPlus2(index); return index >= 0 && index < element.ValueMysticPlus2Length; }
    public static double SafeGetValueMysticPlus2(this MasterDimensionalGear element, int index) => index >= 0 && index < element.ValueMysticPlus2Length ? element.ValueMysticPlus2(index) : default;
    /// <summary>
    /// Clamps within this one list. It limits the index of the stat and has no effect on which
    /// grade is read.
    /// </summary>
    public static double ClampedValueMysticPlus2(this MasterDimensionalGear element, int index) => element.ValueMysticPlus2Length is var length and not 0 ? element.ValueMysticPlus2(Math.Clamp(index, 0, length - 1)) : default;
}
