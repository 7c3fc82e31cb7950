// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Recipes.</summary>
public struct MasterForgeRecipe : IRowHandle<MasterForgeRecipe>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterForgeRecipe GetRootAsMasterForgeRecipe(ByteBuffer buffer) => GetRootAsMasterForgeRecipe(buffer, default);
    /// <summary>
    /// Reads the root offset without checking what kind of table it leads to. Bytes of another
    /// table would be read with these slots and give wrong values.
    /// </summary>
    public static MasterForgeRecipe GetRootAsMasterForgeRecipe(ByteBuffer buffer, MasterForgeRecipe row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterForgeRecipe __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly int UnlockLevel => __p.Int(6);
    /// <summary>
    /// Stored as a single byte. False is the default, so an ordinary recipe normally takes no space
    /// for it, and an empty slot reads as false.
    /// </summary>
    public readonly bool IsUnique => __p.Bool(8);
    /// <summary>
    /// A plain cast from int. A number with no matching member raises no error and gives an unnamed
    /// enum value, so a switch over it needs a default branch.
    /// </summary>
    public readonly MasterGameModeType ItemGameMode => (MasterGameModeType)__p.Int(10);
    public readonly MasterElementType ItemType => (MasterElementType)__p.Int(12);
    /// <summary>
    /// ItemId is only part of the description of the result. The mode, type, sub-id, grade and tag
    /// beside it are stored separately and not checked against each other here.
    /// </summary>
    public readonly int ItemId => __p.Int(14);
    public readonly int ItemSubId => __p.Int(16);
    public readonly MasterExtendedGradeType ItemGrade => (MasterExtendedGradeType)__p.Int(18);
    /// <summary>
    /// Null when no tag was stored, so compare with care. The two methods below read the same slot
    /// as bytes.
    /// </summary>
    public readonly string? ItemTag => __p.Text(20);
    public readonly ArraySegment<byte>? GetItemTagBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetItemTagArray() => __p.Array<byte>(20, 1);
    public readonly int ItemCount => __p.Int(22);
    public readonly int Time => __p.Int(24);
    /// <summary>
    /// Its 0 for "no rank" is also what an empty slot gives, so recipes without a rank need no
    /// value in the data.
    /// </summary>
    public readonly int UnlockRank => __p.Int(26);

    /// <summary>
    /// ItemTag is an offset, not text: create the string in the same builder first. The ints and
    /// enums here follow the slots, from Id at 0 to UnlockRank at 11.
    /// </summary>
    public static Offset<MasterForgeRecipe> CreateMasterForgeRecipe(FlatBufferBuilder builder, int Id, int UnlockLevel, bool IsUnique, MasterGameModeType ItemGameMode, MasterElementType ItemType, int ItemId, int ItemSubId, MasterExtendedGradeType ItemGrade, StringOffset ItemTag, int ItemCount, int Time, int UnlockRank)
    {
        StartMasterForgeRecipe(builder);
        // Eleven values of four bytes come first, in falling slot order, and the one-byte bool
        // comes last. Values are grouped by size to limit padding; readers find them by slot.
        AddUnlockRank(builder, UnlockRank);
        AddTime(builder, Time);
        AddItemCount(builder, ItemCount);
        AddItemTag(builder, ItemTag);
        AddItemGrade(builder, ItemGrade);
        AddItemSubId(builder, ItemSubId);
        AddItemId(builder, ItemId);
        AddItemType(builder, ItemType);
        AddItemGameMode(builder, ItemGameMode);
        AddUnlockLevel(builder, UnlockLevel);
        AddId(builder, Id);
        // Out of slot order because it is the smallest value. It still uses slot 2, so IsUnique
        // finds it at offset 8.
        AddIsUnique(builder, IsUnique);
        return EndMasterForgeRecipe(builder);
    }

    /// <summary>
    /// 12 slots, 0 to 11, so the last vtable offset is 4 + 2 * 11 = 26, the one UnlockRank reads.
    /// </summary>
    public static void StartMasterForgeRecipe(FlatBufferBuilder builder) => builder.StartTable(12);
    public static Offset<MasterForgeRecipe> EndMasterForgeRecipe(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddUnlockLevel(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddIsUnique(FlatBufferBuilder builder, bool value) => builder.AddBool(2, value, false);
    /// <summary>
    /// The enum is saved as its number. Renumbering its members changes the meaning of data already
    /// written, while renaming them does not.
    /// </summary>
    public static void AddItemGameMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(3, (int)value, 0);
    public static void AddItemType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(4, (int)value, 0);
    public static void AddItemId(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddItemSubId(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddItemGrade(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(7, (int)value, 0);
    /// <summary>
    /// An offset of 0 is not stored, which is how a recipe without a tag comes to read as null.
    /// </summary>
    public static void AddItemTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddItemCount(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddTime(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
}

/// <summary>Recipes.</summary>
public sealed class ForgeRecipeRow : IRow<MasterForgeRecipe>
{
    /// <summary>From 1 without gaps; "name_forge_" + this is its name.</summary>
    public int Id;
    /// <summary>Forge.Level.</summary>
    public int UnlockLevel;
    /// <summary>Only one such at a time, and no clocks.</summary>
    public bool IsUnique;
    /// <summary>
    /// This and the item fields below describe one result together. ForgeRecipeSourceRow has the
    /// same group for materials, so a change to one usually concerns the other.
    /// </summary>
    public MasterGameModeType ItemGameMode;
    /// <summary>What it makes.</summary>
    public MasterElementType ItemType;
    public int ItemId;
    public int ItemSubId;
    public MasterExtendedGradeType ItemGrade;
    /// <summary>
    /// May be null. Write passes it through builder.Text, so the string is made before the table
    /// starts.
    /// </summary>
    public string? ItemTag;
    public int ItemCount;
    /// <summary>Seconds.</summary>
    public int Time;
    /// <summary>Rank that opens it as well; 0 is none.</summary>
    public int UnlockRank;

    /// <summary>
    /// Also ties the materials to the recipe: ForgeRecipeSourceRow.Id holds this value.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Passes the values by position. Several neighbours are ints, such as ItemId and ItemSubId or
    /// ItemCount and Time, so a wrong order would still compile.
    /// </summary>
    public Offset<MasterForgeRecipe> Write(FlatBufferBuilder builder) => MasterForgeRecipe.CreateMasterForgeRecipe(
        builder,
        Id,
        UnlockLevel,
        IsUnique,
        ItemGameMode,
        ItemType,
        ItemId,
        ItemSubId,
        ItemGrade,
        builder.Text(ItemTag),
        ItemCount,
        Time,
        UnlockRank);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The int key is the recipe's Id. Materials are in a table of their own, so a complete
        /// recipe takes a lookup here and a search in ForgeRecipeSourceList.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfForgeRecipe;

        /// <summary>Recipes.</summary>
        public RowList<MasterForgeRecipe> ForgeRecipeList => new(_rowsOfForgeRecipe);
        public RowMap<int, MasterForgeRecipe> ForgeRecipeMap => new(_rowsOfForgeRecipe);

        /// <summary>
        /// For conditions other than Id, such as UnlockLevel or ItemType. More than one recipe can
        /// match those; FindAllForgeRecipe collects them.
        /// </summary>
        public MasterForgeRecipe GetForgeRecipe(Func<MasterForgeRecipe, bool> predicate) => ForgeRecipeList.Find(predicate);
        public bool TryGetForgeRecipe(Func<MasterForgeRecipe, bool> predicate, out MasterForgeRecipe element) => ForgeRecipeList.TryFind(predicate, out element);
        public List<MasterForgeRecipe> FindAllForgeRecipe(Func<MasterForgeRecipe, bool> predicate, List<MasterForgeRecipe>? results = null) => ForgeRecipeList.FindAll(predicate, results);
        public MasterForgeRecipe GetForgeRecipe(int key) => ForgeRecipeMap.Find(key);
        /// <summary>
        /// Returns false for an unknown Id, so use it for ids that come from saved or outside data.
        /// </summary>
        public bool TryGetForgeRecipe(int key, out MasterForgeRecipe element) => ForgeRecipeMap.TryGetValue(key, out element);
    }
}
