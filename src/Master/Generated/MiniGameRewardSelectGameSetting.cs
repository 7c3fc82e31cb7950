// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Choosing a reward.</summary>
public struct MasterMiniGameRewardSelectGameSetting : IRowHandle<MasterMiniGameRewardSelectGameSetting>
{
    private Table __p;

    /// <summary>
    /// Null on a default handle. Root falls back to such a handle when Row gives null, so this
    /// tells an absent setting from a Cost of 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMiniGameRewardSelectGameSetting GetRootAsMasterMiniGameRewardSelectGameSetting(ByteBuffer buffer) => GetRootAsMasterMiniGameRewardSelectGameSetting(buffer, default);
    /// <summary>
    /// Position is added because the stored offset counts from there: 8 read at Position 4 gives a
    /// table at 12.
    /// </summary>
    public static MasterMiniGameRewardSelectGameSetting GetRootAsMasterMiniGameRewardSelectGameSetting(ByteBuffer buffer, MasterMiniGameRewardSelectGameSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this struct and returns a copy of it, which lets
    /// GetRootAsMasterMiniGameRewardSelectGameSetting be one expression.
    /// </summary>
    public MasterMiniGameRewardSelectGameSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The table's one field: slot 0, so vtable offset 4 + 2 * 0 = 4.
    /// </summary>
    public readonly int Cost => __p.Int(4);

    /// <summary>
    /// Start, add and end must run in this order, and no other table may be open on the builder
    /// meanwhile.
    /// </summary>
    public static Offset<MasterMiniGameRewardSelectGameSetting> CreateMasterMiniGameRewardSelectGameSetting(FlatBufferBuilder builder, int Cost)
    {
        StartMasterMiniGameRewardSelectGameSetting(builder);
        AddCost(builder, Cost);
        return EndMasterMiniGameRewardSelectGameSetting(builder);
    }

    /// <summary>
    /// A second column would need 2 here, slot 1 in its Add method and offset 6 in its getter.
    /// </summary>
    public static void StartMasterMiniGameRewardSelectGameSetting(FlatBufferBuilder builder) => builder.StartTable(1);
    public static Offset<MasterMiniGameRewardSelectGameSetting> EndMasterMiniGameRewardSelectGameSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A Cost of 0 is the default and is not written unless the builder forces defaults; the table
    /// is then valid but has no fields.
    /// </summary>
    public static void AddCost(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
}

/// <summary>Choosing a reward.</summary>
public sealed class MiniGameRewardSelectGameSettingRow : IRow<MasterMiniGameRewardSelectGameSetting>
{
    /// <summary>Event points.</summary>
    public int Cost;

    /// <summary>
    /// No key, since Root gives the one row by a property and does no lookup.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Returns the table's place in the builder, which means something only together with that same
    /// builder.
    /// </summary>
    public Offset<MasterMiniGameRewardSelectGameSetting> Write(FlatBufferBuilder builder) => MasterMiniGameRewardSelectGameSetting.CreateMasterMiniGameRewardSelectGameSetting(
        builder,
        Cost);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Choosing a reward.</summary>
        public MasterMiniGameRewardSelectGameSetting MiniGameRewardSelectGameSetting => _master.Row<MasterMiniGameRewardSelectGameSetting>(94) ?? default;
    }
}
