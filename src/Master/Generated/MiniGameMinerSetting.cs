// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The miner.</summary>
public struct MasterMiniGameMinerSetting : IRowHandle<MasterMiniGameMinerSetting>
{
    /// <summary>
    /// Replaced as a whole by __init, so position and buffer can't get out of step.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when the handle is default, which is what Root.MiniGameMinerSetting returns if Row
    /// gives null; check it where the row may be absent.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMiniGameMinerSetting GetRootAsMasterMiniGameMinerSetting(ByteBuffer buffer) => GetRootAsMasterMiniGameMinerSetting(buffer, default);
    /// <summary>
    /// The stored offset is relative: 12 read at Position 4 means a table at 16.
    /// </summary>
    public static MasterMiniGameMinerSetting GetRootAsMasterMiniGameMinerSetting(ByteBuffer buffer, MasterMiniGameMinerSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMiniGameMinerSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0, hence vtable offset 4; the two ints follow at 6 and 8. The steps are 2 whatever the
    /// field's size, since the vtable holds 16-bit entries.
    /// </summary>
    public readonly double DoubleChance => __p.Double(4);
    public readonly int RewardCreationCount => __p.Int(6);
    public readonly int RewardCountMax => __p.Int(8);

    /// <summary>
    /// Takes the values in slot order but adds them in the order 0, 2, 1.
    /// </summary>
    public static Offset<MasterMiniGameMinerSetting> CreateMasterMiniGameMinerSetting(FlatBufferBuilder builder, double DoubleChance, int RewardCreationCount, int RewardCountMax)
    {
        StartMasterMiniGameMinerSetting(builder);
        // Goes first although it has slot 0: it is the one 8-byte field, and writing wide fields
        // before narrow ones keeps padding down.
        AddDoubleChance(builder, DoubleChance);
        AddRewardCountMax(builder, RewardCountMax);
        AddRewardCreationCount(builder, RewardCreationCount);
        return EndMasterMiniGameMinerSetting(builder);
    }

    /// <summary>
    /// Covers slots 0 to 2, and must be called before the Add methods and closed by
    /// EndMasterMiniGameMinerSetting.
    /// </summary>
    public static void StartMasterMiniGameMinerSetting(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterMiniGameMinerSetting> EndMasterMiniGameMinerSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A chance of exactly 0 equals the default and is left out, so readers must take an absent
    /// field as 0.
    /// </summary>
    public static void AddDoubleChance(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddRewardCreationCount(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddRewardCountMax(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
}

/// <summary>The miner.</summary>
public sealed class MiniGameMinerSettingRow : IRow<MasterMiniGameMinerSetting>
{
    /// <summary>From 0 to 1: the chance of no double reward.</summary>
    public double DoubleChance;
    /// <summary>Rewards made at once.</summary>
    public int RewardCreationCount;
    /// <summary>Most rewards lying there.</summary>
    public int RewardCountMax;

    /// <summary>
    /// Null because this is a single row: Root hands it out directly, with no list or map to search
    /// by key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The last two values are both ints, so swapping them would compile and exchange the two
    /// limits.
    /// </summary>
    public Offset<MasterMiniGameMinerSetting> Write(FlatBufferBuilder builder) => MasterMiniGameMinerSetting.CreateMasterMiniGameMinerSetting(
        builder,
        DoubleChance,
        RewardCreationCount,
        RewardCountMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The miner.</summary>
        public MasterMiniGameMinerSetting MiniGameMinerSetting => _master.Row<MasterMiniGameMinerSetting>(92) ?? default;
    }
}
