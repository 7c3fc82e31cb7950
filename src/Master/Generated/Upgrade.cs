// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Researches, epic upgrades and common upgrades.</summary>
public struct MasterUpgrade : IRowHandle<MasterUpgrade>
{
    /// <summary>
    /// Copying a MasterUpgrade copies only this reference into the buffer, not the row, so the
    /// extension methods of M can take it by value cheaply.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterUpgrade GetRootAsMasterUpgrade(ByteBuffer buffer) => GetRootAsMasterUpgrade(buffer, default);
    /// <summary>
    /// Adding the position back turns the stored relative distance into an absolute one. Use the
    /// returned handle, since the row passed in is a copy.
    /// </summary>
    public static MasterUpgrade GetRootAsMasterUpgrade(ByteBuffer buffer, MasterUpgrade row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterUpgrade __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Text is stored outside the table, which holds only an offset to it; null stands for a row
    /// without one.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The second argument is the element size in bytes: 1 for text, 4 for the enum list and 8 for
    /// the lists of doubles. It must match the width the field was written with.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly bool IsTierBasic => __p.Bool(10);
    public readonly int Tier => __p.Int(12);
    public readonly int Unlock => __p.Int(14);
    public readonly int UnlockRank => __p.Int(16);
    /// <summary>
    /// Here j is an index into the vector, not a vtable offset. SafeGetTypeList and ClampedTypeList
    /// check or limit the index before they call this.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(18, j);
    public readonly int TypeListLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(18, 4);
    /// <summary>
    /// Reads the stored elements as MasterUpgradeType directly, which relies on the enum being four
    /// bytes wide, as the vector's element size is.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(18, 4);
    public readonly int MaxLevel => __p.Int(20);
    /// <summary>
    /// Stored as a plain int. The cast does no check, so a number with no named member still comes
    /// through as an enum value.
    /// </summary>
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(22);
    public readonly double ValueList(int j) => __p.DoubleAt(24, j);
    /// <summary>
    /// Counts this vector alone. Its elements have their own length, separate from TypeListLength
    /// and ValueUpListLength, so an index must be checked against the list it is used on.
    /// </summary>
    public readonly int ValueListLength => __p.Length(24);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(24, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(24, 8);
    public readonly double ValueUpList(int j) => __p.DoubleAt(26, j);
    public readonly int ValueUpListLength => __p.Length(26);
    public readonly ArraySegment<byte>? GetValueUpListBytes() => __p.Bytes(26, 8);
    public readonly double[]? GetValueUpListArray() => __p.Array<double>(26, 8);
    public readonly MasterUpgradeValueType ValueUpType => (MasterUpgradeValueType)__p.Int(28);
    public readonly MasterElementType CostType => (MasterElementType)__p.Int(30);
    public readonly int CostId => __p.Int(32);
    /// <summary>
    /// The price is a LargeNumber on the row but text in the buffer, so a reader has to parse it
    /// before calculating with it.
    /// </summary>
    public readonly string? Cost => __p.Text(34);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(34, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(34, 1);
    public readonly double CostUp => __p.Double(36);
    public readonly MasterUpgradeValueType CostUpType => (MasterUpgradeValueType)__p.Int(38);

    /// <summary>
    /// Name, Cost and the three lists arrive as offsets, which means they were already written with
    /// this same builder. An offset from another builder would point at unrelated bytes.
    /// </summary>
    public static Offset<MasterUpgrade> CreateMasterUpgrade(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, bool IsTierBasic, int Tier, int Unlock, int UnlockRank, VectorOffset TypeList, int MaxLevel, MasterUpgradeValueType ValueType, VectorOffset ValueList, VectorOffset ValueUpList, MasterUpgradeValueType ValueUpType, MasterElementType CostType, int CostId, StringOffset Cost, double CostUp, MasterUpgradeValueType CostUpType)
    {
        // From here until EndMasterUpgrade the builder has a table open and refuses to start a
        // string or vector, so nested data can't be created between these calls.
        StartMasterUpgrade(builder);
        // The only eight-byte field goes in first and the four-byte ones follow, which keeps
        // alignment padding low. The order of these calls doesn't affect reading, because each one
        // names its slot.
        AddCostUp(builder, CostUp);
        AddCostUpType(builder, CostUpType);
        AddCost(builder, Cost);
        AddCostId(builder, CostId);
        AddCostType(builder, CostType);
        AddValueUpType(builder, ValueUpType);
        AddValueUpList(builder, ValueUpList);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddMaxLevel(builder, MaxLevel);
        AddTypeList(builder, TypeList);
        AddUnlockRank(builder, UnlockRank);
        AddUnlock(builder, Unlock);
        AddTier(builder, Tier);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        // The one-byte field comes last, so it can't force padding between the wider ones.
        AddIsTierBasic(builder, IsTierBasic);
        return EndMasterUpgrade(builder);
    }

    /// <summary>
    /// Slots run from 0 to 17, hence 18. Readers find a field by its slot, so renumbering would
    /// make existing data read as the wrong fields; new fields belong at the end.
    /// </summary>
    public static void StartMasterUpgrade(FlatBufferBuilder builder) => builder.StartTable(18);
    /// <summary>
    /// Closing the table writes its vtable, or points to an identical one written before, and gives
    /// the offset by which the row can be placed in a vector.
    /// </summary>
    public static Offset<MasterUpgrade> EndMasterUpgrade(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 equals the default and leaves the field out, which is how a row goes without
    /// a name.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// False is the default, so normally only true takes up space in the table.
    /// </summary>
    public static void AddIsTierBasic(FlatBufferBuilder builder, bool value) => builder.AddBool(3, value, false);
    public static void AddTier(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUnlock(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    /// <summary>
    /// The arguments are element size, count and alignment. After this call the elements must be
    /// added last to first, because the builder fills its buffer from the end towards the start,
    /// and then the vector must be closed.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Does the whole job of starting, filling and closing the vector. It must run before
    /// StartMasterUpgrade, and its result goes to AddTypeList.
    /// </summary>
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(9, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    /// <summary>
    /// Doubles take eight bytes and need eight-byte alignment, against four for the enum list;
    /// GetValueListBytes and GetValueListArray pass the same size.
    /// </summary>
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same items as CreateValueListVector but goes through VectorBlock, which is given
    /// the element size of 8.
    /// </summary>
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void StartValueUpListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(12, (int)value, 0);
    /// <summary>
    /// The enum is narrowed to its int so that it fits AddInt; its member with value 0 is the
    /// default and is normally not stored.
    /// </summary>
    public static void AddCostType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(13, (int)value, 0);
    public static void AddCostId(FlatBufferBuilder builder, int value) => builder.AddInt(14, value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(15, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddCostUpType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(17, (int)value, 0);
}

/// <summary>Researches, epic upgrades and common upgrades.</summary>
public sealed class UpgradeRow : IRow<MasterUpgrade>
{
    /// <summary>3001+ research, 4001+ epic, 19001+ common.</summary>
    public int Id;
    /// <summary>Its icon; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>Research: opens its tier, comes first in it and is bought by itself.</summary>
    public bool IsTierBasic;
    /// <summary>Research: its tier, from 1; others 0.</summary>
    public int Tier;
    /// <summary>Epic and common: Upgrade.Id that must be at its highest level first; 0 is none.</summary>
    public int Unlock;
    /// <summary>Epic and common: rank from which it can be bought.</summary>
    public int UnlockRank;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    public int MaxLevel;
    /// <summary>How its values work.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value of each stat at level 0.</summary>
    public List<double> ValueList = [];
    /// <summary>Growth of each stat with the level.</summary>
    public List<double> ValueUpList = [];
    /// <summary>Multiply: value × growth ^ level; Divide: value ÷ growth ^ level; else value + growth × level.</summary>
    public MasterUpgradeValueType ValueUpType;
    /// <summary>Common: what it is paid with.</summary>
    public MasterElementType CostType;
    /// <summary>Common: 1 is the golden clock or map.</summary>
    public int CostId;
    /// <summary>Price of the first level: gold, whole gems, or CostType.</summary>
    public LargeNumber? Cost;
    /// <summary>Growth of the price.</summary>
    public double CostUp;
    /// <summary>As ValueUpType.</summary>
    public MasterUpgradeValueType CostUpType;

    /// <summary>
    /// Upgrades of different kinds share one table and are told apart by Id alone, so an Id must be
    /// unique over the whole table, not just within its kind.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before making the call, so the texts and lists are written to the
    /// builder before CreateMasterUpgrade opens the table. Moving these calls inside it would break
    /// that rule of the builder.
    /// </summary>
    public Offset<MasterUpgrade> Write(FlatBufferBuilder builder) => MasterUpgrade.CreateMasterUpgrade(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        IsTierBasic,
        Tier,
        Unlock,
        UnlockRank,
        builder.List(TypeList),
        MaxLevel,
        ValueType,
        builder.List(ValueList),
        builder.List(ValueUpList),
        ValueUpType,
        CostType,
        CostId,
        builder.Text(Cost),
        CostUp,
        CostUpType);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map are two views of this same table, one for walks and predicates and
        /// one for lookups by Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfUpgrade;

        /// <summary>Researches, epic upgrades and common upgrades.</summary>
        public RowList<MasterUpgrade> UpgradeList => new(_rowsOfUpgrade);
        public RowMap<int, MasterUpgrade> UpgradeMap => new(_rowsOfUpgrade);

        public MasterUpgrade GetUpgrade(Func<MasterUpgrade, bool> predicate) => UpgradeList.Find(predicate);
        public bool TryGetUpgrade(Func<MasterUpgrade, bool> predicate, out MasterUpgrade element) => UpgradeList.TryFind(predicate, out element);
        /// <summary>
        /// A caller may pass a list to receive the matches; without one, null is handed on to
        /// FindAll.
        /// </summary>
        public List<MasterUpgrade> FindAllUpgrade(Func<MasterUpgrade, bool> predicate, List<MasterUpgrade>? results = null) => UpgradeList.FindAll(predicate, results);
        public MasterUpgrade GetUpgrade(int key) => UpgradeMap.Find(key);
        public bool TryGetUpgrade(int key, out MasterUpgrade element) => UpgradeMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the result is enumerated, and every new enumeration reads
    /// the buffer again. An empty list yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterUpgrade element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// The value is set in either case, to default when the index is out of range. A stored 0 looks
    /// the same as that, so only the returned bool tells whether the element exists.
    /// </summary>
    public static bool TryGetTypeList(this MasterUpgrade element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Checks both ends, so a negative index is as harmless as one past the end. With two elements,
    /// indexes 0 and 1 read the list, while -1 and 2 give the enum value 0.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterUpgrade element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// The pattern stores the length and also rules out 0, because Math.Clamp throws when its upper
    /// bound, here length - 1, is below 0. With three elements, index 5 reads element 2 and index
    /// -1 reads element 0; an empty list gives default.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterUpgrade element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterUpgrade element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterUpgrade element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    /// <summary>
    /// Out of range gives 0, which is also a legal base value; use TryGetValueList where the two
    /// must be told apart.
    /// </summary>
    public static double SafeGetValueList(this MasterUpgrade element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// An index past the end repeats the last value instead of giving 0: for a list of 10 and 20,
    /// index 7 gives 20. Only an empty list gives 0.
    /// </summary>
    public static double ClampedValueList(this MasterUpgrade element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUpList(this MasterUpgrade element) { for (var i = 0; i < element.ValueUpListLength; i++) yield return element.ValueUpList(i); }
    public static bool TryGetValueUpList(this MasterUpgrade element, int index, out double value) { value = element.SafeGetValueUpList(index); return index >= 0 && index < element.ValueUpListLength; }
    /// <summary>
    /// A missing growth reads as 0 here. That is neutral where growth is added, but where it is a
    /// factor it isn't, so a caller that multiplies or divides should check the index first.
    /// </summary>
    public static double SafeGetValueUpList(this MasterUpgrade element, int index) => index >= 0 && index < element.ValueUpListLength ? element.ValueUpList(index) : default;
    /// <summary>
    /// Limits the index by the length of the growth list itself, so the element it picks may differ
    /// from the one ClampedValueList picks for the same index when the lists differ in length.
    /// </summary>
    public static double ClampedValueUpList(this MasterUpgrade element, int index) => element.ValueUpListLength is var length and not 0 ? element.ValueUpList(Math.Clamp(index, 0, length - 1)) : default;
}
