// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What an ultimate card's next level takes; the last row holds for ever.</summary>
public struct MasterUltimateCardLevel : IRowHandle<MasterUltimateCardLevel>
{
    /// <summary>
    /// The handle holds only a position and a buffer. Its properties read from that buffer at the
    /// moment they are called, so the bytes must stay in place and unchanged for as long as a
    /// handle to them is in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle, because nothing has bound __p yet. That makes it a way to tell an
    /// empty handle from one that points at a row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterUltimateCardLevel GetRootAsMasterUltimateCardLevel(ByteBuffer buffer) => GetRootAsMasterUltimateCardLevel(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: position 8
    /// with a stored 16 gives a table at 24. The row comes in by value, so the caller's own copy
    /// stays as it was and only the returned handle is bound.
    /// </summary>
    public static MasterUltimateCardLevel GetRootAsMasterUltimateCardLevel(ByteBuffer buffer, MasterUltimateCardLevel row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Binds this handle in place and also returns a copy of it, which lets the root lookup bind
    /// and return in one expression.
    /// </summary>
    public MasterUltimateCardLevel __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is an offset into the table's vtable, 4 + 2 × slot, since two 16-bit sizes come
    /// first. Level is slot 0 and so 4; SpellBookLegenday is slot 8 and so 20. The Add methods must
    /// keep the same pairs.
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

    /// <summary>
    /// Nine ints stand side by side, so the compiler can't catch two that are swapped. Keep this
    /// order equal to the argument list in UltimateCardLevelRow.Write.
    /// </summary>
    public static Offset<MasterUltimateCardLevel> CreateMasterUltimateCardLevel(FlatBufferBuilder builder, int Level, int CountNormal, int SpellBookNormal, int CountHeroic, int SpellBookHeroic, int CountEpic, int SpellBookEpic, int CountLegendary, int SpellBookLegenday)
    {
        StartMasterUltimateCardLevel(builder);
        AddSpellBookLegenday(builder, SpellBookLegenday);
        AddCountLegendary(builder, CountLegendary);
        AddSpellBookEpic(builder, SpellBookEpic);
        AddCountEpic(builder, CountEpic);
        AddSpellBookHeroic(builder, SpellBookHeroic);
        AddCountHeroic(builder, CountHeroic);
        AddSpellBookNormal(builder, SpellBookNormal);
        AddCountNormal(builder, CountNormal);
        AddLevel(builder, Level);
        return EndMasterUltimateCardLevel(builder);
    }

    /// <summary>
    /// The count must cover the highest slot used, here 8, so adding a field means raising it along
    /// with a new Add method.
    /// </summary>
    public static void StartMasterUltimateCardLevel(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterUltimateCardLevel> EndMasterUltimateCardLevel(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. A value equal to it is left out of the table unless the
    /// builder forces defaults, so a stored 0 and a missing field look alike to a reader.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddCountNormal(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddSpellBookNormal(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddCountHeroic(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddSpellBookHeroic(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddCountEpic(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddSpellBookEpic(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddCountLegendary(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddSpellBookLegenday(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
}

/// <summary>What an ultimate card's next level takes; the last row holds for ever.</summary>
public sealed class UltimateCardLevelRow : IRow<MasterUltimateCardLevel>
{
    /// <summary>The level reached, from 1 without gaps.</summary>
    public int Level;
    /// <summary>Cards of grades up to Rare.</summary>
    public int CountNormal;
    public int SpellBookNormal;
    public int CountHeroic;
    public int SpellBookHeroic;
    public int CountEpic;
    public int SpellBookEpic;
    public int CountLegendary;
    public int SpellBookLegenday;

    /// <summary>
    /// Implemented explicitly, so it is reached only through IRow; the int is boxed there.
    /// </summary>
    object? IRow.Key => Level;

    public Offset<MasterUltimateCardLevel> Write(FlatBufferBuilder builder) => MasterUltimateCardLevel.CreateMasterUltimateCardLevel(
        builder,
        Level,
        CountNormal,
        SpellBookNormal,
        CountHeroic,
        SpellBookHeroic,
        CountEpic,
        SpellBookEpic,
        CountLegendary,
        SpellBookLegenday);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table backs both the list and the map below. Being readonly, it can be set only
        /// while Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfUltimateCardLevel;

        /// <summary>What an ultimate card's next level takes; the last row holds for ever.</summary>
        public RowList<MasterUltimateCardLevel> UltimateCardLevelList => new(_rowsOfUltimateCardLevel);
        public RowMap<int, MasterUltimateCardLevel> UltimateCardLevelMap => new(_rowsOfUltimateCardLevel);

        public MasterUltimateCardLevel GetUltimateCardLevel(Func<MasterUltimateCardLevel, bool> predicate) => UltimateCardLevelList.Find(predicate);
        public bool TryGetUltimateCardLevel(Func<MasterUltimateCardLevel, bool> predicate, out MasterUltimateCardLevel element) => UltimateCardLevelList.TryFind(predicate, out element);
        public List<MasterUltimateCardLevel> FindAllUltimateCardLevel(Func<MasterUltimateCardLevel, bool> predicate, List<MasterUltimateCardLevel>? results = null) => UltimateCardLevelList.FindAll(predicate, results);
        /// <summary>
        /// The argument's type picks the overload: an int goes to the map by key, a predicate goes
        /// to the list.
        /// </summary>
        public MasterUltimateCardLevel GetUltimateCardLevel(int key) => UltimateCardLevelMap.Find(key);
        public bool TryGetUltimateCardLevel(int key, out MasterUltimateCardLevel element) => UltimateCardLevelMap.TryGetValue(key, out element);
    }
}
