// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Materials of recipes.</summary>
public struct MasterForgeRecipeSource : IRowHandle<MasterForgeRecipeSource>
{
    /// <summary>
    /// Two ints' worth of state at most matters here: the position and the buffer reference.
    /// Copying the handle is cheap and both copies read the same row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterForgeRecipeSource GetRootAsMasterForgeRecipeSource(ByteBuffer buffer) => GetRootAsMasterForgeRecipeSource(buffer, default);
    public static MasterForgeRecipeSource GetRootAsMasterForgeRecipeSource(ByteBuffer buffer, MasterForgeRecipeSource row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterForgeRecipeSource __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The recipe that uses this material, not an id of the material. Several rows may carry the
    /// same value, one for each material.
    /// </summary>
    public readonly int Id => __p.Int(4);
    /// <summary>
    /// From here on the slots differ from those of MasterForgeRecipe: ItemGameMode is at 6 here and
    /// at 10 there. Offsets must not be copied from one to the other.
    /// </summary>
    public readonly MasterGameModeType ItemGameMode => (MasterGameModeType)__p.Int(6);
    public readonly MasterElementType ItemType => (MasterElementType)__p.Int(8);
    public readonly int ItemId => __p.Int(10);
    public readonly int ItemSubId => __p.Int(12);
    /// <summary>
    /// 0 is both the enum's first default and what an empty slot gives, so the two cannot be told
    /// apart when reading.
    /// </summary>
    public readonly MasterExtendedGradeType ItemGrade => (MasterExtendedGradeType)__p.Int(14);
    public readonly string? ItemTag => __p.Text(16);
    /// <summary>
    /// Reads the text as UTF-8 bytes, for comparing or copying it without making a string. Null if
    /// there is no tag.
    /// </summary>
    public readonly ArraySegment<byte>? GetItemTagBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetItemTagArray() => __p.Array<byte>(16, 1);
    /// <summary>
    /// Amount for the material in this row alone. A recipe's full cost is spread over all rows with
    /// its Id.
    /// </summary>
    public readonly int ItemCount => __p.Int(18);

    public static Offset<MasterForgeRecipeSource> CreateMasterForgeRecipeSource(FlatBufferBuilder builder, int Id, MasterGameModeType ItemGameMode, MasterElementType ItemType, int ItemId, int ItemSubId, MasterExtendedGradeType ItemGrade, StringOffset ItemTag, int ItemCount)
    {
        StartMasterForgeRecipeSource(builder);
        // All eight values take four bytes, enums and the string offset included, so their order
        // does not affect padding: 32 bytes when none is left out.
        AddItemCount(builder, ItemCount);
        AddItemTag(builder, ItemTag);
        AddItemGrade(builder, ItemGrade);
        AddItemSubId(builder, ItemSubId);
        AddItemId(builder, ItemId);
        AddItemType(builder, ItemType);
        AddItemGameMode(builder, ItemGameMode);
        AddId(builder, Id);
        return EndMasterForgeRecipeSource(builder);
    }

    /// <summary>
    /// Eight slots, 0 to 7. Add new fields at the end with slot 8 and offset 20, so that data
    /// already written keeps its meaning.
    /// </summary>
    public static void StartMasterForgeRecipeSource(FlatBufferBuilder builder) => builder.StartTable(8);
    /// <summary>
    /// Fields that were never added are simply empty slots; nothing here requires them to be
    /// present.
    /// </summary>
    public static Offset<MasterForgeRecipeSource> EndMasterForgeRecipeSource(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddItemGameMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddItemType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(2, (int)value, 0);
    public static void AddItemId(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddItemSubId(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddItemGrade(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(5, (int)value, 0);
    /// <summary>
    /// The string must have been finished before StartMasterForgeRecipeSource, as only its offset
    /// is stored in the table.
    /// </summary>
    public static void AddItemTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddItemCount(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
}

/// <summary>Materials of recipes.</summary>
public sealed class ForgeRecipeSourceRow : IRow<MasterForgeRecipeSource>
{
    /// <summary>ForgeRecipe.Id.</summary>
    public int Id;
    /// <summary>
    /// Kept as an enum in the row and cast to int only in AddItemGameMode, so a wrong kind of value
    /// is caught when compiling.
    /// </summary>
    public MasterGameModeType ItemGameMode;
    /// <summary>What it takes.</summary>
    public MasterElementType ItemType;
    public int ItemId;
    public int ItemSubId;
    public MasterExtendedGradeType ItemGrade;
    public string? ItemTag;
    /// <summary>
    /// Left unset it is 0, which is normally not written and reads back as 0.
    /// </summary>
    public int ItemCount;

    /// <summary>
    /// Shared by all materials of a recipe, so it does not identify a single row. Root has no map
    /// or int lookup for this table.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The tag's string is written first, as an argument, and the table after it. One call writes
    /// one material, so a recipe with three materials needs three rows.
    /// </summary>
    public Offset<MasterForgeRecipeSource> Write(FlatBufferBuilder builder) => MasterForgeRecipeSource.CreateMasterForgeRecipeSource(
        builder,
        Id,
        ItemGameMode,
        ItemType,
        ItemId,
        ItemSubId,
        ItemGrade,
        builder.Text(ItemTag),
        ItemCount);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// A plain RowTable instead of the KeyedRowTable&lt;int&gt; used for recipes, because Id
        /// may repeat. Rows are reached through the list only.
        /// </summary>
        private readonly RowTable _rowsOfForgeRecipeSource;

        /// <summary>Materials of recipes.</summary>
        public RowList<MasterForgeRecipeSource> ForgeRecipeSourceList => new(_rowsOfForgeRecipeSource);

        /// <summary>
        /// Gives a single row, so searching by Id alone yields just one of a recipe's materials.
        /// </summary>
        public MasterForgeRecipeSource GetForgeRecipeSource(Func<MasterForgeRecipeSource, bool> predicate) => ForgeRecipeSourceList.Find(predicate);
        public bool TryGetForgeRecipeSource(Func<MasterForgeRecipeSource, bool> predicate, out MasterForgeRecipeSource element) => ForgeRecipeSourceList.TryFind(predicate, out element);
        /// <summary>
        /// The way to get everything a recipe takes: use row =&gt; row.Id == recipe.Id as the
        /// predicate. With Ids 1, 1, 2, the predicate for recipe 1 matches two rows.
        /// </summary>
        public List<MasterForgeRecipeSource> FindAllForgeRecipeSource(Func<MasterForgeRecipeSource, bool> predicate, List<MasterForgeRecipeSource>? results = null) => ForgeRecipeSourceList.FindAll(predicate, results);
    }
}
