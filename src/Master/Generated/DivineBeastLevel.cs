// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What a divine beast's next level takes.</summary>
public struct MasterDivineBeastLevel : IRowHandle<MasterDivineBeastLevel>
{
    /// <summary>
    /// The table pairs a buffer with the position of this row in it. The struct holds nothing else,
    /// so copying a row copies that pair and leaves the stored values where they are.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default row, which was never assigned a buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDivineBeastLevel GetRootAsMasterDivineBeastLevel(ByteBuffer buffer) => GetRootAsMasterDivineBeastLevel(buffer, default);
    /// <summary>
    /// The int at the buffer's position is an offset counted from that position: at position 8 with
    /// 20 stored there, the table begins at 28. The row argument is passed by value, so the
    /// caller's variable stays unchanged and only the returned copy points at the table.
    /// </summary>
    public static MasterDivineBeastLevel GetRootAsMasterDivineBeastLevel(ByteBuffer buffer, MasterDivineBeastLevel row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDivineBeastLevel __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The numbers given to the readers are vtable offsets, 4 + 2 * slot, as a vtable opens with
    /// two 16-bit sizes. Level has slot 0 and is read at 4; BattleAtk has slot 6 and is read at 16.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly int TracePiece => __p.Int(6);
    public readonly double Rune => __p.Double(8);
    public readonly double SpellBook => __p.Double(10);
    /// <summary>
    /// Stored as text although the row class holds a LargeNumber, so a caller receives characters
    /// and not a number.
    /// </summary>
    public readonly string? Hp => __p.Text(12);
    public readonly ArraySegment<byte>? GetHpBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetHpArray() => __p.Array<byte>(12, 1);
    public readonly double BattleHp => __p.Double(14);
    public readonly double BattleAtk => __p.Double(16);

    /// <summary>
    /// Hp must be written to the builder before this call, as FlatBuffers forbids starting a string
    /// while a table is open.
    /// </summary>
    public static Offset<MasterDivineBeastLevel> CreateMasterDivineBeastLevel(FlatBufferBuilder builder, int Level, int TracePiece, double Rune, double SpellBook, StringOffset Hp, double BattleHp, double BattleAtk)
    {
        StartMasterDivineBeastLevel(builder);
        // Doubles go in before the four-byte fields to keep alignment padding low. The slot
        // number, not the call order, decides how a field is found again.
        AddBattleAtk(builder, BattleAtk);
        AddBattleHp(builder, BattleHp);
        AddSpellBook(builder, SpellBook);
        AddRune(builder, Rune);
        AddHp(builder, Hp);
        AddTracePiece(builder, TracePiece);
        AddLevel(builder, Level);
        return EndMasterDivineBeastLevel(builder);
    }

    public static void StartMasterDivineBeastLevel(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterDivineBeastLevel> EndMasterDivineBeastLevel(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: unless the builder forces defaults, a value equal to it
    /// takes no space in the table.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTracePiece(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddRune(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddSpellBook(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddHp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddBattleHp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddBattleAtk(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
}

/// <summary>What a divine beast's next level takes.</summary>
public sealed class DivineBeastLevelRow : IRow<MasterDivineBeastLevel>
{
    /// <summary>The level reached, from 1 without gaps.</summary>
    public int Level;
    /// <summary>Trace pieces for the catch.</summary>
    public int TracePiece;
    /// <summary>Factor on its runes.</summary>
    public double Rune;
    /// <summary>Factor on its spell books.</summary>
    public double SpellBook;
    /// <summary>Factor on the bricks' hit points.</summary>
    public LargeNumber? Hp;
    /// <summary>Factor on its hit points in chaos.</summary>
    public double BattleHp;
    /// <summary>Factor on its attack in chaos.</summary>
    public double BattleAtk;

    object? IRow.Key => Level;

    /// <summary>
    /// The text is written while the arguments are evaluated, so it is complete before the table
    /// starts.
    /// </summary>
    public Offset<MasterDivineBeastLevel> Write(FlatBufferBuilder builder) => MasterDivineBeastLevel.CreateMasterDivineBeastLevel(
        builder,
        Level,
        TracePiece,
        Rune,
        SpellBook,
        builder.Text(Hp),
        BattleHp,
        BattleAtk);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map are both views over this one table, made anew on each access.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDivineBeastLevel;

        /// <summary>What a divine beast's next level takes.</summary>
        public RowList<MasterDivineBeastLevel> DivineBeastLevelList => new(_rowsOfDivineBeastLevel);
        public RowMap<int, MasterDivineBeastLevel> DivineBeastLevelMap => new(_rowsOfDivineBeastLevel);

        /// <summary>
        /// Predicate lookups go through the list; the int overloads below go through the map, keyed
        /// by Level.
        /// </summary>
        public MasterDivineBeastLevel GetDivineBeastLevel(Func<MasterDivineBeastLevel, bool> predicate) => DivineBeastLevelList.Find(predicate);
        public bool TryGetDivineBeastLevel(Func<MasterDivineBeastLevel, bool> predicate, out MasterDivineBeastLevel element) => DivineBeastLevelList.TryFind(predicate, out element);
        public List<MasterDivineBeastLevel> FindAllDivineBeastLevel(Func<MasterDivineBeastLevel, bool> predicate, List<MasterDivineBeastLevel>? results = null) => DivineBeastLevelList.FindAll(predicate, results);
        public MasterDivineBeastLevel GetDivineBeastLevel(int key) => DivineBeastLevelMap.Find(key);
        public bool TryGetDivineBeastLevel(int key, out MasterDivineBeastLevel element) => DivineBeastLevelMap.TryGetValue(key, out element);
    }
}
