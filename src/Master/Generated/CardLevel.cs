// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What a card's next level takes.</summary>
public struct MasterCardLevel : IRowHandle<MasterCardLevel>
{
    /// <summary>
    /// Reading a field goes back to the buffer through this each time; copying the struct copies
    /// the reference and position, not the data.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null as long as the row has not been placed on a buffer, as with default.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterCardLevel GetRootAsMasterCardLevel(ByteBuffer buffer) => GetRootAsMasterCardLevel(buffer, default);
    /// <summary>
    /// Follows the root offset, which counts from the buffer's own position: at Position 8 with a
    /// stored 12, the table is at 20. Nothing in that offset names the table's type, so the caller
    /// must know that the root is a card level.
    /// </summary>
    public static MasterCardLevel GetRootAsMasterCardLevel(ByteBuffer buffer, MasterCardLevel row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Being a struct, the row returned is a copy; later calls to __init on one don't move the
    /// other.
    /// </summary>
    public MasterCardLevel __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Accessors count in steps of 2 from 4, one step for each slot: Level is slot 0 at 4,
    /// CountNormal slot 1 at 6 and MysticPrismCard slot 11 at 26.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly int CountNormal => __p.Int(6);
    public readonly int SpellBookNormal => __p.Int(8);
    public readonly int CountHeroic => __p.Int(10);
    public readonly int SpellBookHeroic => __p.Int(12);
    public readonly int CountEpic => __p.Int(14);
    public readonly int SpellBookEpic => __p.Int(16);
    public readonly int CountLegendary => __p.Int(18);
    public readonly int SpellBookLegenday => __p.Int(20);
    public readonly int MysticMold => __p.Int(22);
    public readonly int MysticToken => __p.Int(24);
    public readonly int MysticPrismCard => __p.Int(26);

    /// <summary>
    /// All the values are ints, so a swapped pair compiles and only shows as wrong costs. Keep the
    /// order the same as in CardLevelRow.Write.
    /// </summary>
    public static Offset<MasterCardLevel> CreateMasterCardLevel(FlatBufferBuilder builder, int Level, int CountNormal, int SpellBookNormal, int CountHeroic, int SpellBookHeroic, int CountEpic, int SpellBookEpic, int CountLegendary, int SpellBookLegenday, int MysticMold, int MysticToken, int MysticPrismCard)
    {
        StartMasterCardLevel(builder);
        // Fields go in from the highest slot to the lowest. All are 4 bytes wide, so the order
        // costs no padding, and readers go by slot.
        AddMysticPrismCard(builder, MysticPrismCard);
        AddMysticToken(builder, MysticToken);
        AddMysticMold(builder, MysticMold);
        AddSpellBookLegenday(builder, SpellBookLegenday);
        AddCountLegendary(builder, CountLegendary);
        AddSpellBookEpic(builder, SpellBookEpic);
        AddCountEpic(builder, CountEpic);
        AddSpellBookHeroic(builder, SpellBookHeroic);
        AddCountHeroic(builder, CountHeroic);
        AddSpellBookNormal(builder, SpellBookNormal);
        AddCountNormal(builder, CountNormal);
        AddLevel(builder, Level);
        return EndMasterCardLevel(builder);
    }

    /// <summary>
    /// Slots 0 to 11. The count has to exceed the highest slot passed by an Add method.
    /// </summary>
    public static void StartMasterCardLevel(FlatBufferBuilder builder) => builder.StartTable(12);
    /// <summary>
    /// Closes the table, after which the builder can start the next row.
    /// </summary>
    public static Offset<MasterCardLevel> EndMasterCardLevel(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The builder by default skips a value equal to the last argument, here 0.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddCountNormal(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddSpellBookNormal(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddCountHeroic(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddSpellBookHeroic(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddCountEpic(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddSpellBookEpic(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddCountLegendary(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    /// <summary>
    /// Slot 8 pairs with the accessor at 20, since 4 + 2 * 8 = 20.
    /// </summary>
    public static void AddSpellBookLegenday(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddMysticMold(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddMysticToken(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    /// <summary>
    /// A level that takes none of these passes 0, so the field normally takes no space in the
    /// table's body.
    /// </summary>
    public static void AddMysticPrismCard(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
}

/// <summary>What a card's next level takes.</summary>
public sealed class CardLevelRow : IRow<MasterCardLevel>
{
    /// <summary>The level reached, from 1 without gaps.</summary>
    public int Level;
    /// <summary>Cards of grades up to Rare.</summary>
    public int CountNormal;
    /// <summary>
    /// Goes with CountNormal; the fields that follow repeat this pair of count and spell books for
    /// each higher group of grades.
    /// </summary>
    public int SpellBookNormal;
    public int CountHeroic;
    public int SpellBookHeroic;
    public int CountEpic;
    public int SpellBookEpic;
    public int CountLegendary;
    public int SpellBookLegenday;
    /// <summary>Molds of a mystic card; level 1 makes it.</summary>
    public int MysticMold;
    /// <summary>
    /// Read and written apart from MysticMold, so a level may have any of the mystic amounts at 0.
    /// </summary>
    public int MysticToken;
    public int MysticPrismCard;

    /// <summary>
    /// The level itself is the key, so GetCardLevel(int) takes a level, not an index: the first row
    /// has key 1 but list position 0 if rows are stored in level order.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// Holds only ints, so nothing has to be built ahead of the table. The arguments are matched by
    /// position, not by name.
    /// </summary>
    public Offset<MasterCardLevel> Write(FlatBufferBuilder builder) => MasterCardLevel.CreateMasterCardLevel(
        builder,
        Level,
        CountNormal,
        SpellBookNormal,
        CountHeroic,
        SpellBookHeroic,
        CountEpic,
        SpellBookEpic,
        CountLegendary,
        SpellBookLegenday,
        MysticMold,
        MysticToken,
        MysticPrismCard);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The single source behind both the list and the map below, so the two can't disagree on
        /// their rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfCardLevel;

        /// <summary>What a card's next level takes.</summary>
        public RowList<MasterCardLevel> CardLevelList => new(_rowsOfCardLevel);
        public RowMap<int, MasterCardLevel> CardLevelMap => new(_rowsOfCardLevel);

        /// <summary>
        /// For conditions other than the level. A lambda picks this overload and an int picks the
        /// one that goes by key.
        /// </summary>
        public MasterCardLevel GetCardLevel(Func<MasterCardLevel, bool> predicate) => CardLevelList.Find(predicate);
        public bool TryGetCardLevel(Func<MasterCardLevel, bool> predicate, out MasterCardLevel element) => CardLevelList.TryFind(predicate, out element);
        public List<MasterCardLevel> FindAllCardLevel(Func<MasterCardLevel, bool> predicate, List<MasterCardLevel>? results = null) => CardLevelList.FindAll(predicate, results);
        public MasterCardLevel GetCardLevel(int key) => CardLevelMap.Find(key);
        /// <summary>
        /// The way to ask for a level that may not exist, such as the one after the highest: the
        /// result says whether it was found.
        /// </summary>
        public bool TryGetCardLevel(int key, out MasterCardLevel element) => CardLevelMap.TryGetValue(key, out element);
    }
}
