// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The fields.</summary>
public struct MasterField : IRowHandle<MasterField>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterField GetRootAsMasterField(ByteBuffer buffer) => GetRootAsMasterField(buffer, default);
    /// <summary>
    /// Takes the handle by value, so the caller's own row stays as it was; only the returned one
    /// points to the buffer.
    /// </summary>
    public static MasterField GetRootAsMasterField(ByteBuffer buffer, MasterField row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterField __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Level => __p.Int(4);
    public readonly int BoardSize => __p.Int(6);
    public readonly int Block => __p.Int(8);
    /// <summary>
    /// Text, though FieldRow.Price is a LargeNumber: Write turns the amount into a string, so a
    /// reader has to parse it before calculating. Null when the slot is empty.
    /// </summary>
    public readonly string? Price => __p.Text(10);
    /// <summary>
    /// Same slot as Price, but gives the UTF-8 bytes without making a string. Null means no price
    /// was stored.
    /// </summary>
    public readonly ArraySegment<byte>? GetPriceBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetPriceArray() => __p.Array<byte>(10, 1);
    /// <summary>
    /// A percent, not a fraction: 2.5 stands for one brick in 40, so divide by 100 before comparing
    /// with a random number from 0 to 1.
    /// </summary>
    public readonly double RuneChance => __p.Double(12);
    public readonly double RuneMine => __p.Double(14);

    /// <summary>
    /// Price must already be in the builder when this is called, because FlatBuffers does not allow
    /// a string to be created while a table is open.
    /// </summary>
    public static Offset<MasterField> CreateMasterField(FlatBufferBuilder builder, int Level, int BoardSize, int Block, StringOffset Price, double RuneChance, double RuneMine)
    {
        StartMasterField(builder);
        // Two doubles, then four values of four bytes: 16 + 16 = 32 bytes with no gaps between
        // them when no field is left out.
        AddRuneMine(builder, RuneMine);
        AddRuneChance(builder, RuneChance);
        AddPrice(builder, Price);
        AddBlock(builder, Block);
        AddBoardSize(builder, BoardSize);
        AddLevel(builder, Level);
        return EndMasterField(builder);
    }

    public static void StartMasterField(FlatBufferBuilder builder) => builder.StartTable(6);
    /// <summary>
    /// Closes the table and writes its vtable. The returned offset is valid only within the same
    /// builder.
    /// </summary>
    public static Offset<MasterField> EndMasterField(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBoardSize(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddBlock(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Stores a reference to the string, not its characters. Offset 0 means no string, so the slot
    /// stays empty and Price reads as null.
    /// </summary>
    public static void AddPrice(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddRuneChance(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRuneMine(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>The fields.</summary>
public sealed class FieldRow : IRow<MasterField>
{
    /// <summary>The field, from 1 without gaps, ascending.</summary>
    public int Level;
    /// <summary>Side of the square board.</summary>
    public int BoardSize;
    /// <summary>Its own brick: Block.Id.</summary>
    public int Block;
    /// <summary>Gold to open it.</summary>
    public LargeNumber? Price;
    /// <summary>Percent of broken bricks that drop a rune.</summary>
    public double RuneChance;
    /// <summary>Runes that the mine finds in a second.</summary>
    public double RuneMine;

    /// <summary>
    /// Level is the key, boxed as object here and an int in _rowsOfField. The two types must agree
    /// for GetField(int) to work.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// Arguments are evaluated before the call, so builder.Text finishes the price string before
    /// StartMasterField opens the table. Moving it inside CreateMasterField after the start would
    /// break the build.
    /// </summary>
    public Offset<MasterField> Write(FlatBufferBuilder builder) => MasterField.CreateMasterField(
        builder,
        Level,
        BoardSize,
        Block,
        builder.Text(Price),
        RuneChance,
        RuneMine);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by FieldList and FieldMap, which are only wrappers made on each access. Being
        /// readonly, it can be set only while Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfField;

        /// <summary>The fields.</summary>
        public RowList<MasterField> FieldList => new(_rowsOfField);
        public RowMap<int, MasterField> FieldMap => new(_rowsOfField);

        /// <summary>
        /// Searches by condition. When the level is known, use the int overload, which goes through
        /// the key instead of testing rows.
        /// </summary>
        public MasterField GetField(Func<MasterField, bool> predicate) => FieldList.Find(predicate);
        public bool TryGetField(Func<MasterField, bool> predicate, out MasterField element) => FieldList.TryFind(predicate, out element);
        public List<MasterField> FindAllField(Func<MasterField, bool> predicate, List<MasterField>? results = null) => FieldList.FindAll(predicate, results);
        public MasterField GetField(int key) => FieldMap.Find(key);
        public bool TryGetField(int key, out MasterField element) => FieldMap.TryGetValue(key, out element);
    }
}
