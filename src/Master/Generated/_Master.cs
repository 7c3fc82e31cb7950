// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The root of the buffer: one entry for each table.</summary>
public struct Master : IRowHandle<Master>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static Master GetRootAsMaster(ByteBuffer buffer) => GetRootAsMaster(buffer, default);
    public static Master GetRootAsMaster(ByteBuffer buffer, Master root) =>
        root.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public Master __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly MasterGameSetting? GameSetting => __p.Row<MasterGameSetting>(10);
    public readonly MasterBattleSetting? BattleSetting => __p.Row<MasterBattleSetting>(30);
    public readonly MasterGame? Game(int j) => __p.RowAt<MasterGame>(98, j);
    public readonly int GameLength => __p.Length(98);
    public readonly MasterRank? Rank(int j) => __p.RowAt<MasterRank>(100, j);
    public readonly int RankLength => __p.Length(100);
    public readonly MasterField? Field(int j) => __p.RowAt<MasterField>(102, j);
    public readonly int FieldLength => __p.Length(102);
    public readonly MasterBlock? Block(int j) => __p.RowAt<MasterBlock>(104, j);
    public readonly int BlockLength => __p.Length(104);
    public readonly MasterBlockBattle? BlockBattle(int j) => __p.RowAt<MasterBlockBattle>(106, j);
    public readonly int BlockBattleLength => __p.Length(106);

    public static Offset<Master> CreateMaster(FlatBufferBuilder builder, Offset<MasterGameSetting> GameSetting, Offset<MasterBattleSetting> BattleSetting, VectorOffset Game, VectorOffset Rank, VectorOffset Field, VectorOffset Block, VectorOffset BlockBattle)
    {
        StartMaster(builder);
        AddBlockBattle(builder, BlockBattle);
        AddBlock(builder, Block);
        AddField(builder, Field);
        AddRank(builder, Rank);
        AddGame(builder, Game);
        AddBattleSetting(builder, BattleSetting);
        AddGameSetting(builder, GameSetting);
        return EndMaster(builder);
    }

    public static void StartMaster(FlatBufferBuilder builder) => builder.StartTable(52);
    public static Offset<Master> EndMaster(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>Finishes a buffer that the game can read.</summary>
    public static void FinishMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.Finish(root.Value);

    /// <summary>Finishes a buffer with its size in front, which the game can't read.</summary>
    public static void FinishSizePrefixedMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.FinishSizePrefixed(root.Value);

    public static void AddGameSetting(FlatBufferBuilder builder, Offset<MasterGameSetting> value) => builder.AddOffset(3, value.Value, 0);
    public static void AddBattleSetting(FlatBufferBuilder builder, Offset<MasterBattleSetting> value) => builder.AddOffset(13, value.Value, 0);
    public static void AddGame(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(47, value.Value, 0);
    public static void StartGameVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateGameVector(FlatBufferBuilder builder, Offset<MasterGame>[] rows) => builder.Vector(rows);
    public static void AddRank(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(48, value.Value, 0);
    public static void StartRankVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateRankVector(FlatBufferBuilder builder, Offset<MasterRank>[] rows) => builder.Vector(rows);
    public static void AddField(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(49, value.Value, 0);
    public static void StartFieldVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateFieldVector(FlatBufferBuilder builder, Offset<MasterField>[] rows) => builder.Vector(rows);
    public static void AddBlock(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(50, value.Value, 0);
    public static void StartBlockVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBlockVector(FlatBufferBuilder builder, Offset<MasterBlock>[] rows) => builder.Vector(rows);
    public static void AddBlockBattle(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(51, value.Value, 0);
    public static void StartBlockBattleVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBlockBattleVector(FlatBufferBuilder builder, Offset<MasterBlockBattle>[] rows) => builder.Vector(rows);
}
