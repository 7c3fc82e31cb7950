// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Places of the shops; several rows of one place are its stages.</summary>
public struct MasterShop : IRowHandle<MasterShop>
{
    /// <summary>
    /// Points to one table in the buffer. Strings and lists are looked up there at each call, so
    /// keep a result in a local when it is needed repeatedly.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null until __init or __assign has run, as on a default handle.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterShop GetRootAsMasterShop(ByteBuffer buffer) => GetRootAsMasterShop(buffer, default);
    /// <summary>
    /// Follows the root distance: a stored 12 at Position 0 gives table position 12. The passed row
    /// is a copy, so use the returned handle.
    /// </summary>
    public static MasterShop GetRootAsMasterShop(ByteBuffer buffer, MasterShop row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Reuses the handle for another table: it changes in place and is returned as well, so the
    /// call can stand inside an expression.
    /// </summary>
    public MasterShop __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Hands j on without a check of its own; SafeGetStoreList, TryGetStoreList and
    /// ClampedStoreList compare it with StoreListLength first.
    /// </summary>
    public readonly int StoreList(int j) => __p.IntAt(4, j);
    public readonly int StoreListLength => __p.Length(4);
    /// <summary>
    /// The element size is 4 because the list holds ints; the text fields below pass 1.
    /// </summary>
    public readonly ArraySegment<byte>? GetStoreListBytes() => __p.Bytes(4, 4);
    public readonly int[]? GetStoreListArray() => __p.Array<int>(4, 4);
    /// <summary>
    /// Enums are stored as ints and cast back unchecked, so a switch over the result needs a branch
    /// for unknown numbers.
    /// </summary>
    public readonly MasterGameModeType GameMode => (MasterGameModeType)__p.Int(6);
    public readonly string? ShopId => __p.Text(8);
    public readonly ArraySegment<byte>? GetShopIdBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetShopIdArray() => __p.Array<byte>(8, 1);
    public readonly int PlacementId => __p.Int(10);
    public readonly int Stage => __p.Int(12);
    public readonly MasterProductStageType StageType => (MasterProductStageType)__p.Int(14);
    public readonly int Sort => __p.Int(16);
    public readonly string? ProductId => __p.Text(18);
    public readonly ArraySegment<byte>? GetProductIdBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetProductIdArray() => __p.Array<byte>(18, 1);
    public readonly MasterProductSaleType SaleCondition => (MasterProductSaleType)__p.Int(20);
    public readonly string? SaleConditionValue => __p.Text(22);
    public readonly ArraySegment<byte>? GetSaleConditionValueBytes() => __p.Bytes(22, 1);
    public readonly byte[]? GetSaleConditionValueArray() => __p.Array<byte>(22, 1);
    public readonly MasterProductDisplayType DisplayByCondition => (MasterProductDisplayType)__p.Int(24);
    /// <summary>
    /// Comes back as the text that was stored; turning it into a date is left to the caller.
    /// </summary>
    public readonly string? SaleStart => __p.Text(26);
    public readonly ArraySegment<byte>? GetSaleStartBytes() => __p.Bytes(26, 1);
    public readonly byte[]? GetSaleStartArray() => __p.Array<byte>(26, 1);
    public readonly string? SaleEnd => __p.Text(28);
    public readonly ArraySegment<byte>? GetSaleEndBytes() => __p.Bytes(28, 1);
    public readonly byte[]? GetSaleEndArray() => __p.Array<byte>(28, 1);
    public readonly int SaleDays(int j) => __p.IntAt(30, j);
    public readonly int SaleDaysLength => __p.Length(30);
    public readonly ArraySegment<byte>? GetSaleDaysBytes() => __p.Bytes(30, 4);
    public readonly int[]? GetSaleDaysArray() => __p.Array<int>(30, 4);
    /// <summary>
    /// Reads the element as an int and then casts it, with no range check on j.
    /// </summary>
    public readonly MasterDayType SaleDayOfWeeks(int j) => (MasterDayType)__p.IntAt(32, j);
    public readonly int SaleDayOfWeeksLength => __p.Length(32);
    public readonly ArraySegment<byte>? GetSaleDayOfWeeksBytes() => __p.Bytes(32, 4);
    /// <summary>
    /// Reads whole elements of 4 bytes as MasterDayType, while the indexer above reads them as
    /// ints, so the two agree only while the enum is as wide as an int.
    /// </summary>
    public readonly MasterDayType[]? GetSaleDayOfWeeksArray() => __p.Array<MasterDayType>(32, 4);
    public readonly int SaleTimeLimit => __p.Int(34);
    public readonly MasterProductDisplayType DisplayByPeriod => (MasterProductDisplayType)__p.Int(36);
    /// <summary>
    /// Bools take one byte in the table, and a missing one has to read as false, the default that
    /// AddMergeSaleCount leaves out.
    /// </summary>
    public readonly bool MergeSaleCount => __p.Bool(38);
    public readonly int SaleMaxCount => __p.Int(40);
    public readonly bool DisplaySaleMaxCount => __p.Bool(42);
    public readonly int ResetValue => __p.Int(44);
    public readonly MasterProductResetType ResetType => (MasterProductResetType)__p.Int(46);
    public readonly bool DisplayWhenSoldout => __p.Bool(48);
    public readonly bool DisplaySaleMaxCountAsNumber => __p.Bool(50);
    public readonly bool SaleCountShared => __p.Bool(52);
    public readonly int SaleCountSharedPlacementId => __p.Int(54);
    /// <summary>
    /// The last slot, 26, is read at 4 + 2 * 26 = 56.
    /// </summary>
    public readonly int SaleCountSharedStage => __p.Int(56);

    /// <summary>
    /// Neighbouring parameters often share a type, such as PlacementId and Stage or the bools near
    /// the end, so a swap would compile and store wrong data. Keep the order equal to that in
    /// ShopRow.Write.
    /// </summary>
    public static Offset<MasterShop> CreateMasterShop(FlatBufferBuilder builder, VectorOffset StoreList, MasterGameModeType GameMode, StringOffset ShopId, int PlacementId, int Stage, MasterProductStageType StageType, int Sort, StringOffset ProductId, MasterProductSaleType SaleCondition, StringOffset SaleConditionValue, MasterProductDisplayType DisplayByCondition, StringOffset SaleStart, StringOffset SaleEnd, VectorOffset SaleDays, VectorOffset SaleDayOfWeeks, int SaleTimeLimit, MasterProductDisplayType DisplayByPeriod, bool MergeSaleCount, int SaleMaxCount, bool DisplaySaleMaxCount, int ResetValue, MasterProductResetType ResetType, bool DisplayWhenSoldout, bool DisplaySaleMaxCountAsNumber, bool SaleCountShared, int SaleCountSharedPlacementId, int SaleCountSharedStage)
    {
        // Strings and vectors are separate objects that the table only refers to. They must be
        // complete before this line, as the builder throws when one is started inside an open
        // table.
        StartMasterShop(builder);
        // Fields of 4 bytes go in first, from the highest slot down. Slot numbers tie values to
        // fields, so this order affects only the layout and not what a reader gets.
        AddSaleCountSharedStage(builder, SaleCountSharedStage);
        AddSaleCountSharedPlacementId(builder, SaleCountSharedPlacementId);
        AddResetType(builder, ResetType);
        AddResetValue(builder, ResetValue);
        AddSaleMaxCount(builder, SaleMaxCount);
        AddDisplayByPeriod(builder, DisplayByPeriod);
        AddSaleTimeLimit(builder, SaleTimeLimit);
        AddSaleDayOfWeeks(builder, SaleDayOfWeeks);
        AddSaleDays(builder, SaleDays);
        AddSaleEnd(builder, SaleEnd);
        AddSaleStart(builder, SaleStart);
        AddDisplayByCondition(builder, DisplayByCondition);
        AddSaleConditionValue(builder, SaleConditionValue);
        AddSaleCondition(builder, SaleCondition);
        AddProductId(builder, ProductId);
        AddSort(builder, Sort);
        AddStageType(builder, StageType);
        AddStage(builder, Stage);
        AddPlacementId(builder, PlacementId);
        AddShopId(builder, ShopId);
        AddGameMode(builder, GameMode);
        AddStoreList(builder, StoreList);
        // The five bools of one byte each come last, so they sit together and do not force padding
        // between the 4-byte fields.
        AddSaleCountShared(builder, SaleCountShared);
        AddDisplaySaleMaxCountAsNumber(builder, DisplaySaleMaxCountAsNumber);
        AddDisplayWhenSoldout(builder, DisplayWhenSoldout);
        AddDisplaySaleMaxCount(builder, DisplaySaleMaxCount);
        AddMergeSaleCount(builder, MergeSaleCount);
        return EndMasterShop(builder);
    }

    /// <summary>
    /// Slots 0 to 26. The count has to cover the highest slot used by an Add method, which is
    /// SaleCountSharedStage.
    /// </summary>
    public static void StartMasterShop(FlatBufferBuilder builder) => builder.StartTable(27);
    /// <summary>
    /// Closes the table and gives its offset from the end of the builder's data, typed so that it
    /// cannot be mixed up with the offset of another kind of row.
    /// </summary>
    public static Offset<MasterShop> EndMasterShop(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Stores a reference to a finished vector; offset 0 leaves the slot empty.
    /// </summary>
    public static void AddStoreList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// For filling a vector by hand: the caller then adds exactly count ints, the last element
    /// first because the builder grows backwards, and ends the vector. All of this has to happen
    /// before StartMasterShop.
    /// </summary>
    public static void StartStoreListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateStoreListVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    /// <summary>
    /// Also passes the element size of 4, which has to match the int items.
    /// </summary>
    public static VectorOffset CreateStoreListVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// The cast to int is the counterpart of the cast in the GameMode getter. The member with value
    /// 0 equals the default and is normally not stored.
    /// </summary>
    public static void AddGameMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddShopId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void AddPlacementId(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddStage(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddStageType(FlatBufferBuilder builder, MasterProductStageType value) => builder.AddInt(5, (int)value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddProductId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddSaleCondition(FlatBufferBuilder builder, MasterProductSaleType value) => builder.AddInt(8, (int)value, 0);
    public static void AddSaleConditionValue(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void AddDisplayByCondition(FlatBufferBuilder builder, MasterProductDisplayType value) => builder.AddInt(10, (int)value, 0);
    public static void AddSaleStart(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void AddSaleEnd(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(12, value.Value, 0);
    public static void AddSaleDays(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void StartSaleDaysVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSaleDaysVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateSaleDaysVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddSaleDayOfWeeks(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void StartSaleDayOfWeeksVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Writes enum values that the SaleDayOfWeeks indexer later reads as ints of 4 bytes each.
    /// </summary>
    public static VectorOffset CreateSaleDayOfWeeksVector(FlatBufferBuilder builder, MasterDayType[] items) => builder.Vector(items);
    public static void AddSaleTimeLimit(FlatBufferBuilder builder, int value) => builder.AddInt(15, value, 0);
    public static void AddDisplayByPeriod(FlatBufferBuilder builder, MasterProductDisplayType value) => builder.AddInt(16, (int)value, 0);
    /// <summary>
    /// False is the default and is normally left out, so only true takes up space.
    /// </summary>
    public static void AddMergeSaleCount(FlatBufferBuilder builder, bool value) => builder.AddBool(17, value, false);
    public static void AddSaleMaxCount(FlatBufferBuilder builder, int value) => builder.AddInt(18, value, 0);
    public static void AddDisplaySaleMaxCount(FlatBufferBuilder builder, bool value) => builder.AddBool(19, value, false);
    public static void AddResetValue(FlatBufferBuilder builder, int value) => builder.AddInt(20, value, 0);
    public static void AddResetType(FlatBufferBuilder builder, MasterProductResetType value) => builder.AddInt(21, (int)value, 0);
    public static void AddDisplayWhenSoldout(FlatBufferBuilder builder, bool value) => builder.AddBool(22, value, false);
    public static void AddDisplaySaleMaxCountAsNumber(FlatBufferBuilder builder, bool value) => builder.AddBool(23, value, false);
    public static void AddSaleCountShared(FlatBufferBuilder builder, bool value) => builder.AddBool(24, value, false);
    public static void AddSaleCountSharedPlacementId(FlatBufferBuilder builder, int value) => builder.AddInt(25, value, 0);
    public static void AddSaleCountSharedStage(FlatBufferBuilder builder, int value) => builder.AddInt(26, value, 0);
}

/// <summary>Places of the shops; several rows of one place are its stages.</summary>
public sealed class ShopRow : IRow<MasterShop>
{
    /// <summary>Stores that offer it: 10, 20; empty is none.</summary>
    public List<int> StoreList = [];
    /// <summary>The mode whose data it belongs to.</summary>
    public MasterGameModeType GameMode;
    /// <summary>
    /// Serves as the row's key and may be null.
    /// </summary>
    public string? ShopId;
    /// <summary>The place in the shop.</summary>
    public int PlacementId;
    /// <summary>From 0 without gaps, in this order.</summary>
    public int Stage;
    /// <summary>What moves the place to its next stage.</summary>
    public MasterProductStageType StageType;
    /// <summary>Order on screens.</summary>
    public int Sort;
    /// <summary>Product.ProductId.</summary>
    public string? ProductId;
    /// <summary>What a player must have done.</summary>
    public MasterProductSaleType SaleCondition;
    /// <summary>The product or the rank.</summary>
    public string? SaleConditionValue;
    /// <summary>Hidden until then, unless None.</summary>
    public MasterProductDisplayType DisplayByCondition;
    /// <summary>Local date and time; blank is always.</summary>
    public string? SaleStart;
    /// <summary>
    /// Goes into the buffer as text, like SaleStart; Write neither parses the two nor compares
    /// them.
    /// </summary>
    public string? SaleEnd;
    /// <summary>Days of the month; empty is all.</summary>
    public List<int> SaleDays = [];
    /// <summary>Empty is all.</summary>
    public List<MasterDayType> SaleDayOfWeeks = [];
    /// <summary>Seconds from when it is first seen; 0 is no limit.</summary>
    public int SaleTimeLimit;
    /// <summary>When it is shown.</summary>
    public MasterProductDisplayType DisplayByPeriod;
    /// <summary>Stages with this mark count as one offer.</summary>
    public bool MergeSaleCount;
    /// <summary>How often it can be bought; 0 is no limit.</summary>
    public int SaleMaxCount;
    /// <summary>Shows how many are left.</summary>
    public bool DisplaySaleMaxCount;
    /// <summary>Periods until the count starts again; 0 is never.</summary>
    public int ResetValue;
    /// <summary>The period.</summary>
    public MasterProductResetType ResetType;
    /// <summary>
    /// Stored in a slot of its own, apart from the two DisplaySaleMaxCount marks, so it can be set
    /// independently of them.
    /// </summary>
    public bool DisplayWhenSoldout;
    /// <summary>Shows "1/1" instead of a text.</summary>
    public bool DisplaySaleMaxCountAsNumber;
    /// <summary>Has the limit of another place.</summary>
    public bool SaleCountShared;
    /// <summary>That place.</summary>
    public int SaleCountSharedPlacementId;
    /// <summary>And its stage.</summary>
    public int SaleCountSharedStage;

    /// <summary>
    /// An explicit implementation, so it is reached through IRow and not on a ShopRow variable.
    /// </summary>
    object? IRow.Key => ShopId;

    /// <summary>
    /// The List and Text calls run as arguments, from left to right, and so all vectors and strings
    /// are finished before CreateMasterShop opens the table. Lists become vectors, enums become
    /// ints, and the other values go into the table directly.
    /// </summary>
    public Offset<MasterShop> Write(FlatBufferBuilder builder) => MasterShop.CreateMasterShop(
        builder,
        builder.List(StoreList),
        GameMode,
        builder.Text(ShopId),
        PlacementId,
        Stage,
        StageType,
        Sort,
        builder.Text(ProductId),
        SaleCondition,
        builder.Text(SaleConditionValue),
        DisplayByCondition,
        builder.Text(SaleStart),
        builder.Text(SaleEnd),
        builder.List(SaleDays),
        builder.List(SaleDayOfWeeks),
        SaleTimeLimit,
        DisplayByPeriod,
        MergeSaleCount,
        SaleMaxCount,
        DisplaySaleMaxCount,
        ResetValue,
        ResetType,
        DisplayWhenSoldout,
        DisplaySaleMaxCountAsNumber,
        SaleCountShared,
        SaleCountSharedPlacementId,
        SaleCountSharedStage);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// ShopList puts a new RowList around this table at each read, and the three lookups below
        /// start from there.
        /// </summary>
        private readonly RowTable _rowsOfShop;

        /// <summary>Places of the shops; several rows of one place are its stages.</summary>
        public RowList<MasterShop> ShopList => new(_rowsOfShop);

        /// <summary>
        /// Stages of one place are separate rows, so a predicate for a single one has to test Stage
        /// besides the shop and PlacementId.
        /// </summary>
        public MasterShop GetShop(Func<MasterShop, bool> predicate) => ShopList.Find(predicate);
        /// <summary>
        /// The bool tells whether a row was found; test it before using element.
        /// </summary>
        public bool TryGetShop(Func<MasterShop, bool> predicate, out MasterShop element) => ShopList.TryFind(predicate, out element);
        /// <summary>
        /// Suits reading all stages of a place. The results list is handed on as given, or as null
        /// when it is left out.
        /// </summary>
        public List<MasterShop> FindAllShop(Func<MasterShop, bool> predicate, List<MasterShop>? results = null) => ShopList.FindAll(predicate, results);
    }

    /// <summary>
    /// Runs lazily: nothing is read until the caller enumerates, and each step reads the buffer
    /// again, so the buffer must still be valid then. A length of 0 yields nothing.
    /// </summary>
    public static IEnumerable<int> ForEachStoreList(this MasterShop element) { for (var i = 0; i < element.StoreListLength; i++) yield return element.StoreList(i); }
    /// <summary>
    /// Tells a stored 0 from a missing element, which SafeGetStoreList alone cannot. With the list
    /// 10, 20, index 1 gives true and 20, while index 2 or -1 gives false and 0.
    /// </summary>
    public static bool TryGetStoreList(this MasterShop element, int index, out int value) { value = element.SafeGetStoreList(index); return index >= 0 && index < element.StoreListLength; }
    /// <summary>
    /// The range test comes first, so the indexer runs only for 0 to length - 1; any other index
    /// gives 0.
    /// </summary>
    public static int SafeGetStoreList(this MasterShop element, int index) => index >= 0 && index < element.StoreListLength ? element.StoreList(index) : default;
    /// <summary>
    /// An index beyond an end gives the element at that end: with 10, 20, index 5 gives 20 and
    /// index -3 gives 10. The test for 0 is needed because Math.Clamp throws when its maximum, here
    /// length - 1 = -1, is below its minimum.
    /// </summary>
    public static int ClampedStoreList(this MasterShop element, int index) => element.StoreListLength is var length and not 0 ? element.StoreList(Math.Clamp(index, 0, length - 1)) : default;
    /// <summary>
    /// An empty list means all days of the month, yet this yields none, so callers have to look at
    /// SaleDaysLength before taking an empty run as no match.
    /// </summary>
    public static IEnumerable<int> ForEachSaleDays(this MasterShop element) { for (var i = 0; i < element.SaleDaysLength; i++) yield return element.SaleDays(i); }
    public static bool TryGetSaleDays(this MasterShop element, int index, out int value) { value = element.SafeGetSaleDays(index); return index >= 0 && index < element.SaleDaysLength; }
    /// <summary>
    /// A result of 0 means that the index is out of range or that 0 is stored; days of a month
    /// start at 1, so for valid data it is the former.
    /// </summary>
    public static int SafeGetSaleDays(this MasterShop element, int index) => index >= 0 && index < element.SaleDaysLength ? element.SaleDays(index) : default;
    /// <summary>
    /// With days 1, 15, index 9 gives 15; an empty list gives 0 instead of a day.
    /// </summary>
    public static int ClampedSaleDays(this MasterShop element, int index) => element.SaleDaysLength is var length and not 0 ? element.SaleDays(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterDayType> ForEachSaleDayOfWeeks(this MasterShop element) { for (var i = 0; i < element.SaleDayOfWeeksLength; i++) yield return element.SaleDayOfWeeks(i); }
    /// <summary>
    /// On false the value is the enum's 0, which may also be the number of a real day, so go by the
    /// returned bool.
    /// </summary>
    public static bool TryGetSaleDayOfWeeks(this MasterShop element, int index, out MasterDayType value) { value = element.SafeGetSaleDayOfWeeks(index); return index >= 0 && index < element.SaleDayOfWeeksLength; }
    /// <summary>
    /// Out of range gives the enum value 0, which cannot be told apart from a stored 0 here;
    /// TryGetSaleDayOfWeeks can.
    /// </summary>
    public static MasterDayType SafeGetSaleDayOfWeeks(this MasterShop element, int index) => index >= 0 && index < element.SaleDayOfWeeksLength ? element.SaleDayOfWeeks(index) : default;
    /// <summary>
    /// The last element repeats for larger indexes and the first for negative ones. On an empty
    /// list, which stands for all days, the result is the enum value 0 and says nothing about which
    /// days apply.
    /// </summary>
    public static MasterDayType ClampedSaleDayOfWeeks(this MasterShop element, int index) => element.SaleDayOfWeeksLength is var length and not 0 ? element.SaleDayOfWeeks(Math.Clamp(index, 0, length - 1)) : default;
}
