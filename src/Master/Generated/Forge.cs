// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of the forge.</summary>
public struct MasterForge : IRowHandle<MasterForge>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterForge GetRootAsMasterForge(ByteBuffer buffer) => GetRootAsMasterForge(buffer, default);
    public static MasterForge GetRootAsMasterForge(ByteBuffer buffer, MasterForge row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Changes this handle in place. Called on a copy, such as a value returned from a property, it
    /// has no effect on the source.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterForge __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Reads slot 0. Levels begin at 1, so a 0 here means that the field was never stored, not a
    /// real level.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly int SlotCount => __p.Int(6);
    /// <summary>
    /// Percent of double results: 25 means one forging in four on average.
    /// </summary>
    public readonly double LuckyChance => __p.Double(8);
    public readonly int MagicClock => __p.Int(10);
    /// <summary>
    /// Counts forgings, while LevelUpGem counts gems. Both are plain ints in neighbouring slots, so
    /// a swap would compile and go unnoticed.
    /// </summary>
    public readonly int LevelUpForge => __p.Int(12);
    public readonly int LevelUpGem => __p.Int(14);

    /// <summary>
    /// Five of the parameters are ints, so the compiler cannot catch two that change places. Keep
    /// the order the same as in ForgeRow.Write.
    /// </summary>
    public static Offset<MasterForge> CreateMasterForge(FlatBufferBuilder builder, int Level, int SlotCount, double LuckyChance, int MagicClock, int LevelUpForge, int LevelUpGem)
    {
        StartMasterForge(builder);
        // The only double goes first, although its slot is 2. After it come five ints, 8 + 20 = 28
        // bytes without gaps when all are stored.
        AddLuckyChance(builder, LuckyChance);
        AddLevelUpGem(builder, LevelUpGem);
        AddLevelUpForge(builder, LevelUpForge);
        AddMagicClock(builder, MagicClock);
        AddSlotCount(builder, SlotCount);
        AddLevel(builder, Level);
        return EndMasterForge(builder);
    }

    /// <summary>
    /// Opens a table with slots 0 to 5. No other table, string or vector may be started in this
    /// builder until EndMasterForge.
    /// </summary>
    public static void StartMasterForge(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterForge> EndMasterForge(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSlotCount(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    /// <summary>
    /// A chance of 0 equals the default and is normally not written; it still reads back as 0, so
    /// nothing is lost.
    /// </summary>
    public static void AddLuckyChance(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddMagicClock(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddLevelUpForge(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddLevelUpGem(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
}

/// <summary>Levels of the forge.</summary>
public sealed class ForgeRow : IRow<MasterForge>
{
    /// <summary>From 1 without gaps.</summary>
    public int Level;
    /// <summary>
    /// Has no default other than the 0 of an int, so a row that leaves it unset is written and read
    /// as 0 slots.
    /// </summary>
    public int SlotCount;
    /// <summary>Percent of double results.</summary>
    public double LuckyChance;
    /// <summary>Clocks that can be used in a day.</summary>
    public int MagicClock;
    /// <summary>Forgings needed to rise.</summary>
    public int LevelUpForge;
    /// <summary>Gems to rise.</summary>
    public int LevelUpGem;

    /// <summary>
    /// Must be unique among the rows to serve as a key, which the rule of levels without gaps
    /// already ensures.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// Copies the fields into the builder and keeps no link to it: changing the row afterwards does
    /// not alter what was written.
    /// </summary>
    public Offset<MasterForge> Write(FlatBufferBuilder builder) => MasterForge.CreateMasterForge(
        builder,
        Level,
        SlotCount,
        LuckyChance,
        MagicClock,
        LevelUpForge,
        LevelUpGem);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by Level. The list walks these rows and the map looks them up, so both give
        /// handles to the same data.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfForge;

        /// <summary>Levels of the forge.</summary>
        public RowList<MasterForge> ForgeList => new(_rowsOfForge);
        public RowMap<int, MasterForge> ForgeMap => new(_rowsOfForge);

        public MasterForge GetForge(Func<MasterForge, bool> predicate) => ForgeList.Find(predicate);
        public bool TryGetForge(Func<MasterForge, bool> predicate, out MasterForge element) => ForgeList.TryFind(predicate, out element);
        public List<MasterForge> FindAllForge(Func<MasterForge, bool> predicate, List<MasterForge>? results = null) => ForgeList.FindAll(predicate, results);
        /// <summary>
        /// Takes the level itself, not an index: with levels from 1, the first level is key 1, and
        /// 0 matches no row.
        /// </summary>
        public MasterForge GetForge(int key) => ForgeMap.Find(key);
        /// <summary>
        /// For keys that may not exist, such as the level after the last one; check the result
        /// before using element.
        /// </summary>
        public bool TryGetForge(int key, out MasterForge element) => ForgeMap.TryGetValue(key, out element);
    }
}
