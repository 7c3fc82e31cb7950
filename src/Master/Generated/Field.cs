// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>the fields</summary>
public struct MasterField : IRowHandle<MasterField>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterField GetRootAsMasterField(ByteBuffer buffer) => GetRootAsMasterField(buffer, default);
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
    public readonly string? Price => __p.Text(10);
    public readonly ArraySegment<byte>? GetPriceBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetPriceArray() => __p.Array<byte>(10, 1);
    public readonly double RuneChance => __p.Double(12);
    public readonly double RuneMine => __p.Double(14);

    public static Offset<MasterField> CreateMasterField(FlatBufferBuilder builder, int Level, int BoardSize, int Block, StringOffset Price, double RuneChance, double RuneMine)
    {
        StartMasterField(builder);
        AddRuneMine(builder, RuneMine);
        AddRuneChance(builder, RuneChance);
        AddPrice(builder, Price);
        AddBlock(builder, Block);
        AddBoardSize(builder, BoardSize);
        AddLevel(builder, Level);
        return EndMasterField(builder);
    }

    public static void StartMasterField(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterField> EndMasterField(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBoardSize(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddBlock(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddPrice(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddRuneChance(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRuneMine(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>the fields</summary>
public sealed class FieldRow : IRow<MasterField>
{
    /// <summary>the field, from 1 without gaps, ascending</summary>
    public int Level;
    /// <summary>side of the square board</summary>
    public int BoardSize;
    /// <summary>its own brick: Block.Id</summary>
    public int Block;
    /// <summary>gold to open it</summary>
    public LargeNumber? Price;
    /// <summary>percent of broken bricks that drop a rune</summary>
    public double RuneChance;
    /// <summary>runes that the mine finds in a second</summary>
    public double RuneMine;

    public Offset<MasterField> Write(FlatBufferBuilder builder) => MasterField.CreateMasterField(
        builder,
        Level,
        BoardSize,
        Block,
        builder.Text(Price),
        RuneChance,
        RuneMine);
}
