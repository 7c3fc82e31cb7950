// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>All tables as authors fill them. The order of rows is kept.</summary>
public sealed class MasterTables
{
    /// <summary>the main board</summary>
    public GameSettingRow? GameSetting;
    /// <summary>how monsters differ, in percent of their stage's values</summary>
    public BattleSettingRow? BattleSetting;
    /// <summary>the game's modes</summary>
    public List<GameRow> Game = [];
    /// <summary>the player's ranks</summary>
    public List<RankRow> Rank = [];
    /// <summary>the fields</summary>
    public List<FieldRow> Field = [];
    /// <summary>all bricks</summary>
    public List<BlockRow> Block = [];
    /// <summary>monsters of the chaos and Lagrange challenges</summary>
    public List<BlockBattleRow> BlockBattle = [];

    /// <summary>Makes the buffer that the game reads. The same tables always give the same bytes.</summary>
    public byte[] ToBytes()
    {
        var builder = new FlatBufferBuilder(1 << 20);
        var root = Master.CreateMaster(
            builder,
            builder.Setting<MasterGameSetting>(GameSetting),
            builder.Setting<MasterBattleSetting>(BattleSetting),
            builder.Rows<MasterGame>(Game),
            builder.Rows<MasterRank>(Rank),
            builder.Rows<MasterField>(Field),
            builder.Rows<MasterBlock>(Block),
            builder.Rows<MasterBlockBattle>(BlockBattle));
        Master.FinishMasterBuffer(builder, root);
        return builder.SizedByteArray();
    }
}
