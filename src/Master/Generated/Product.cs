// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What can be bought.</summary>
public struct MasterProduct : IRowHandle<MasterProduct>
{
    /// <summary>
    /// Pairs the buffer with the row's position. Copying a handle copies this pair and not the
    /// row's bytes, so copies read the same data.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle, which has no row behind it.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterProduct GetRootAsMasterProduct(ByteBuffer buffer) => GetRootAsMasterProduct(buffer, default);
    /// <summary>
    /// The root table is found by a relative offset: the int read at the buffer's position is added
    /// to that position. The assignment changes the local copy of row, which is then returned.
    /// </summary>
    public static MasterProduct GetRootAsMasterProduct(ByteBuffer buffer, MasterProduct row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the whole Table, so a handle can be pointed at another row or buffer, with nothing
    /// left over from the one before.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterProduct __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Each accessor passes the vtable offset of its field, 4 + 2 * index. ProductId is field 0 and
    /// reads 4; DescTextArgument is field 23 and reads 50. The indexes are those of the Add
    /// methods, and the two sides must change together.
    /// </summary>
    public readonly string? ProductId => __p.Text(4);
    /// <summary>
    /// Gives the raw bytes of the text, with an element size of 1, for callers that do not need a
    /// string. The result can be null.
    /// </summary>
    public readonly ArraySegment<byte>? GetProductIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetProductIdArray() => __p.Array<byte>(4, 1);
    public readonly string? Prefab => __p.Text(6);
    public readonly ArraySegment<byte>? GetPrefabBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetPrefabArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// The cast is not checked: a number without a named member in the enum comes through as it is,
    /// without an exception. Code that switches on the value needs a branch for that.
    /// </summary>
    public readonly MasterCostType CostType => (MasterCostType)__p.Int(8);
    /// <summary>
    /// Read as 64 bits and written by AddLong; an int read at this offset would take only half of
    /// the value. The cash amount is a separate field, CashPrice.
    /// </summary>
    public readonly long Price => __p.Long(10);
    public readonly double CashPrice => __p.Double(12);
    public readonly string? TrackingCategory => __p.Text(14);
    public readonly ArraySegment<byte>? GetTrackingCategoryBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetTrackingCategoryArray() => __p.Array<byte>(14, 1);
    public readonly int TrackingPrice => __p.Int(16);
    public readonly string? StoreProductId => __p.Text(18);
    public readonly ArraySegment<byte>? GetStoreProductIdBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetStoreProductIdArray() => __p.Array<byte>(18, 1);
    /// <summary>
    /// Field 8, so offset 4 + 2 * 8 = 20. It takes one byte in the table, unlike the enums, which
    /// are stored as ints.
    /// </summary>
    public readonly bool IsNonConsumableProduct => __p.Bool(20);
    public readonly string? PlacementId => __p.Text(22);
    public readonly ArraySegment<byte>? GetPlacementIdBytes() => __p.Bytes(22, 1);
    public readonly byte[]? GetPlacementIdArray() => __p.Array<byte>(22, 1);
    public readonly MasterGameModeType ItemGameMode => (MasterGameModeType)__p.Int(24);
    public readonly MasterElementType ItemType => (MasterElementType)__p.Int(26);
    public readonly int ItemId => __p.Int(28);
    public readonly int ItemSubId => __p.Int(30);
    /// <summary>
    /// Stored as its int value, so renumbering the enum's members changes what data already written
    /// means.
    /// </summary>
    public readonly MasterExtendedGradeType ItemGrade => (MasterExtendedGradeType)__p.Int(32);
    public readonly int Delay => __p.Int(34);
    public readonly string? PurchaseSharedProductId => __p.Text(36);
    public readonly ArraySegment<byte>? GetPurchaseSharedProductIdBytes() => __p.Bytes(36, 1);
    public readonly byte[]? GetPurchaseSharedProductIdArray() => __p.Array<byte>(36, 1);
    public readonly int PurchaseSharedValue => __p.Int(38);
    public readonly string? RewardId => __p.Text(40);
    public readonly ArraySegment<byte>? GetRewardIdBytes() => __p.Bytes(40, 1);
    public readonly byte[]? GetRewardIdArray() => __p.Array<byte>(40, 1);
    public readonly string? BonusTextKey => __p.Text(42);
    public readonly ArraySegment<byte>? GetBonusTextKeyBytes() => __p.Bytes(42, 1);
    public readonly byte[]? GetBonusTextKeyArray() => __p.Array<byte>(42, 1);
    public readonly string? BonusTextArgument => __p.Text(44);
    public readonly ArraySegment<byte>? GetBonusTextArgumentBytes() => __p.Bytes(44, 1);
    public readonly byte[]? GetBonusTextArgumentArray() => __p.Array<byte>(44, 1);
    public readonly string? NameTextKey => __p.Text(46);
    public readonly ArraySegment<byte>? GetNameTextKeyBytes() => __p.Bytes(46, 1);
    public readonly byte[]? GetNameTextKeyArray() => __p.Array<byte>(46, 1);
    public readonly string? DescTextKey => __p.Text(48);
    public readonly ArraySegment<byte>? GetDescTextKeyBytes() => __p.Bytes(48, 1);
    public readonly byte[]? GetDescTextKeyArray() => __p.Array<byte>(48, 1);
    public readonly string? DescTextArgument => __p.Text(50);
    public readonly ArraySegment<byte>? GetDescTextArgumentBytes() => __p.Bytes(50, 1);
    public readonly byte[]? GetDescTextArgumentArray() => __p.Array<byte>(50, 1);

    /// <summary>
    /// Takes offsets for the texts, which must already be in the builder. The parameters follow the
    /// field indexes, while the body adds them in another order.
    /// </summary>
    public static Offset<MasterProduct> CreateMasterProduct(FlatBufferBuilder builder, StringOffset ProductId, StringOffset Prefab, MasterCostType CostType, long Price, double CashPrice, StringOffset TrackingCategory, int TrackingPrice, StringOffset StoreProductId, bool IsNonConsumableProduct, StringOffset PlacementId, MasterGameModeType ItemGameMode, MasterElementType ItemType, int ItemId, int ItemSubId, MasterExtendedGradeType ItemGrade, int Delay, StringOffset PurchaseSharedProductId, int PurchaseSharedValue, StringOffset RewardId, StringOffset BonusTextKey, StringOffset BonusTextArgument, StringOffset NameTextKey, StringOffset DescTextKey, StringOffset DescTextArgument)
    {
        StartMasterProduct(builder);
        // The two 8-byte values go first, then the 4-byte ints and offsets, and the single-byte
        // bool last. Going from large to small keeps the padding for alignment low. Readers do not
        // depend on this order, as the vtable holds the place of each field.
        AddCashPrice(builder, CashPrice);
        AddPrice(builder, Price);
        AddDescTextArgument(builder, DescTextArgument);
        AddDescTextKey(builder, DescTextKey);
        AddNameTextKey(builder, NameTextKey);
        AddBonusTextArgument(builder, BonusTextArgument);
        AddBonusTextKey(builder, BonusTextKey);
        AddRewardId(builder, RewardId);
        AddPurchaseSharedValue(builder, PurchaseSharedValue);
        AddPurchaseSharedProductId(builder, PurchaseSharedProductId);
        AddDelay(builder, Delay);
        AddItemGrade(builder, ItemGrade);
        AddItemSubId(builder, ItemSubId);
        AddItemId(builder, ItemId);
        AddItemType(builder, ItemType);
        AddItemGameMode(builder, ItemGameMode);
        AddPlacementId(builder, PlacementId);
        AddStoreProductId(builder, StoreProductId);
        AddTrackingPrice(builder, TrackingPrice);
        AddTrackingCategory(builder, TrackingCategory);
        AddCostType(builder, CostType);
        AddPrefab(builder, Prefab);
        AddProductId(builder, ProductId);
        // Added after the wider fields although its index is 8, because it needs just one byte and
        // no alignment.
        AddIsNonConsumableProduct(builder, IsNonConsumableProduct);
        return EndMasterProduct(builder);
    }

    /// <summary>
    /// One slot for each field, 0 to 23. A new field takes the next index and raises this count.
    /// </summary>
    public static void StartMasterProduct(FlatBufferBuilder builder) => builder.StartTable(24);
    /// <summary>
    /// EndTable writes the vtable and returns the table's offset as an int; wrapping it in a typed
    /// Offset keeps it from being mixed up with offsets of other row types.
    /// </summary>
    public static Offset<MasterProduct> EndMasterProduct(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 means no text: it equals the default, so the field is left out of the table.
    /// </summary>
    public static void AddProductId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    public static void AddPrefab(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    /// <summary>
    /// The enum is stored as an int with default 0, so the member with value 0 is normally not
    /// written.
    /// </summary>
    public static void AddCostType(FlatBufferBuilder builder, MasterCostType value) => builder.AddInt(2, (int)value, 0);
    public static void AddPrice(FlatBufferBuilder builder, long value) => builder.AddLong(3, value, 0);
    /// <summary>
    /// An amount of 0 equals the default and is normally not stored, so products not paid in cash
    /// need no space for it.
    /// </summary>
    public static void AddCashPrice(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddTrackingCategory(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddTrackingPrice(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddStoreProductId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    /// <summary>
    /// Only true is normally stored, since false is the default.
    /// </summary>
    public static void AddIsNonConsumableProduct(FlatBufferBuilder builder, bool value) => builder.AddBool(8, value, false);
    public static void AddPlacementId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void AddItemGameMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(10, (int)value, 0);
    public static void AddItemType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(11, (int)value, 0);
    public static void AddItemId(FlatBufferBuilder builder, int value) => builder.AddInt(12, value, 0);
    public static void AddItemSubId(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
    public static void AddItemGrade(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(14, (int)value, 0);
    public static void AddDelay(FlatBufferBuilder builder, int value) => builder.AddInt(15, value, 0);
    public static void AddPurchaseSharedProductId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(16, value.Value, 0);
    public static void AddPurchaseSharedValue(FlatBufferBuilder builder, int value) => builder.AddInt(17, value, 0);
    public static void AddRewardId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(18, value.Value, 0);
    public static void AddBonusTextKey(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(19, value.Value, 0);
    public static void AddBonusTextArgument(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(20, value.Value, 0);
    public static void AddNameTextKey(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(21, value.Value, 0);
    public static void AddDescTextKey(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(22, value.Value, 0);
    public static void AddDescTextArgument(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(23, value.Value, 0);
}

/// <summary>What can be bought.</summary>
public sealed class ProductRow : IRow<MasterProduct>
{
    /// <summary>
    /// The key of the row: it is returned by IRow.Key, and GetProduct and TryGetProduct look
    /// products up by it. PurchaseSharedProductId refers to products by this id too.
    /// </summary>
    public string? ProductId;
    /// <summary>Template of its card; blank: "ProductId" names it.</summary>
    public string? Prefab;
    /// <summary>How it is paid.</summary>
    public MasterCostType CostType;
    /// <summary>Of Item: how much; of Ads: how many.</summary>
    public long Price;
    /// <summary>Of Cash: in money.</summary>
    public double CashPrice;
    public string? TrackingCategory;
    /// <summary>Not used.</summary>
    public int TrackingPrice;
    /// <summary>Of Cash: its id in the store.</summary>
    public string? StoreProductId;
    /// <summary>Bought once for ever.</summary>
    public bool IsNonConsumableProduct;
    /// <summary>Of Ads: the place of the ad.</summary>
    public string? PlacementId;
    /// <summary>Of Item: the mode whose data pays.</summary>
    public MasterGameModeType ItemGameMode;
    /// <summary>What pays.</summary>
    public MasterElementType ItemType;
    /// <summary>
    /// Together with ItemType, ItemSubId and ItemGrade this describes what is paid; it has a
    /// meaning only for products that cost an item.
    /// </summary>
    public int ItemId;
    public int ItemSubId;
    public MasterExtendedGradeType ItemGrade;
    /// <summary>Seconds until it can be bought again.</summary>
    public int Delay;
    /// <summary>The product on which its purchases count.</summary>
    public string? PurchaseSharedProductId;
    /// <summary>How many each counts for.</summary>
    public int PurchaseSharedValue;
    /// <summary>Reward.RewardId.</summary>
    public string? RewardId;
    /// <summary>Text of its badge; blank is none.</summary>
    public string? BonusTextKey;
    public string? BonusTextArgument;
    /// <summary>Blank: made from ProductId.</summary>
    public string? NameTextKey;
    /// <summary>Blank is none.</summary>
    public string? DescTextKey;
    public string? DescTextArgument;

    /// <summary>
    /// Must be a string, as the table in Root is keyed by string.
    /// </summary>
    object? IRow.Key => ProductId;

    /// <summary>
    /// Each Text call runs while the arguments are evaluated, before CreateMasterProduct opens the
    /// table, as FlatBuffers requires. Arguments go by position, so neighbours of the same type,
    /// such as ItemId and ItemSubId, can be swapped without a compile error. Keep the order equal
    /// to the parameter list.
    /// </summary>
    public Offset<MasterProduct> Write(FlatBufferBuilder builder) => MasterProduct.CreateMasterProduct(
        builder,
        builder.Text(ProductId),
        builder.Text(Prefab),
        CostType,
        Price,
        CashPrice,
        builder.Text(TrackingCategory),
        TrackingPrice,
        builder.Text(StoreProductId),
        IsNonConsumableProduct,
        builder.Text(PlacementId),
        ItemGameMode,
        ItemType,
        ItemId,
        ItemSubId,
        ItemGrade,
        Delay,
        builder.Text(PurchaseSharedProductId),
        PurchaseSharedValue,
        builder.Text(RewardId),
        builder.Text(BonusTextKey),
        builder.Text(BonusTextArgument),
        builder.Text(NameTextKey),
        builder.Text(DescTextKey),
        builder.Text(DescTextArgument));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs both ProductList and ProductMap, so they show the same rows. Being readonly, it
        /// can be assigned only while Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfProduct;

        /// <summary>What can be bought.</summary>
        public RowList<MasterProduct> ProductList => new(_rowsOfProduct);
        /// <summary>
        /// Each access makes a new view over the existing table.
        /// </summary>
        public RowMap<string, MasterProduct> ProductMap => new(_rowsOfProduct);

        /// <summary>
        /// For searches on other fields than the id; where the ProductId is known, use the overload
        /// that takes a string.
        /// </summary>
        public MasterProduct GetProduct(Func<MasterProduct, bool> predicate) => ProductList.Find(predicate);
        public bool TryGetProduct(Func<MasterProduct, bool> predicate, out MasterProduct element) => ProductList.TryFind(predicate, out element);
        /// <summary>
        /// Pass a list in results to supply the one used for the matches; it is handed on to
        /// FindAll as it is, null included.
        /// </summary>
        public List<MasterProduct> FindAllProduct(Func<MasterProduct, bool> predicate, List<MasterProduct>? results = null) => ProductList.FindAll(predicate, results);
        public MasterProduct GetProduct(string? key) => ProductMap.Find(key);
        /// <summary>
        /// A product may be missing, so test the returned bool before using element. A bare null as
        /// key is ambiguous with the predicate overload and does not compile.
        /// </summary>
        public bool TryGetProduct(string? key, out MasterProduct element) => ProductMap.TryGetValue(key, out element);
    }
}
