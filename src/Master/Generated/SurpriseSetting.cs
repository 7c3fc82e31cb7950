// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Surprise boxes.</summary>
public struct MasterSurpriseSetting : IRowHandle<MasterSurpriseSetting>
{
    /// <summary>
    /// Position and buffer of the one settings table; the values themselves stay in the buffer.
    /// </summary>
    private Table __p;

    /// <summary>
    /// A null buffer marks the default row that SurpriseSetting falls back to when there is no
    /// stored row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSurpriseSetting GetRootAsMasterSurpriseSetting(ByteBuffer buffer) => GetRootAsMasterSurpriseSetting(buffer, default);
    /// <summary>
    /// The root offset is relative, hence the second addition: at Position 4 with a stored 12, the
    /// table is at 16. Callers must take the result, since the row parameter is a copy.
    /// </summary>
    public static MasterSurpriseSetting GetRootAsMasterSurpriseSetting(ByteBuffer buffer, MasterSurpriseSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Rebinds the row and hands it back, so that it can be used as an expression.
    /// </summary>
    public MasterSurpriseSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets start at 4, behind the two 2-byte sizes at the head of the vtable, and rise by 2 for
    /// each field in slot order. This order is part of the stored format: inserting a field in the
    /// middle would make existing data read as the wrong fields.
    /// </summary>
    public readonly int RewardTimeMin => __p.Int(4);
    public readonly int RewardTimeMax => __p.Int(6);
    public readonly int RewardCountMax => __p.Int(8);
    public readonly int RewardGemChance => __p.Int(10);
    public readonly int BuffTimeMin => __p.Int(12);
    public readonly int BuffTimeMax => __p.Int(14);
    public readonly int TimeGap => __p.Int(16);
    public readonly int RewardMiningTime => __p.Int(18);
    public readonly int BuffDuration => __p.Int(20);
    public readonly int BoxCountMax => __p.Int(22);
    /// <summary>
    /// Slot 10, so 4 + 2 * 10 = 24. It is the only 8-byte field of the table.
    /// </summary>
    public readonly double AnotherBoxTimeSpeed => __p.Double(24);

    /// <summary>
    /// The lone double is added first and the ten ints follow from slot 9 down to 0, which keeps
    /// the 4-byte fields side by side. The order of the parameters is that of the slots, the
    /// reverse of the order of the calls.
    /// </summary>
    public static Offset<MasterSurpriseSetting> CreateMasterSurpriseSetting(FlatBufferBuilder builder, int RewardTimeMin, int RewardTimeMax, int RewardCountMax, int RewardGemChance, int BuffTimeMin, int BuffTimeMax, int TimeGap, int RewardMiningTime, int BuffDuration, int BoxCountMax, double AnotherBoxTimeSpeed)
    {
        StartMasterSurpriseSetting(builder);
        AddAnotherBoxTimeSpeed(builder, AnotherBoxTimeSpeed);
        AddBoxCountMax(builder, BoxCountMax);
        AddBuffDuration(builder, BuffDuration);
        AddRewardMiningTime(builder, RewardMiningTime);
        AddTimeGap(builder, TimeGap);
        AddBuffTimeMax(builder, BuffTimeMax);
        AddBuffTimeMin(builder, BuffTimeMin);
        AddRewardGemChance(builder, RewardGemChance);
        AddRewardCountMax(builder, RewardCountMax);
        AddRewardTimeMax(builder, RewardTimeMax);
        AddRewardTimeMin(builder, RewardTimeMin);
        return EndMasterSurpriseSetting(builder);
    }

    /// <summary>
    /// The count is one more than the highest slot, 10, and has to grow with any new field.
    /// </summary>
    public static void StartMasterSurpriseSetting(FlatBufferBuilder builder) => builder.StartTable(11);
    /// <summary>
    /// Closes the table and writes its vtable; no field can be added to it after this call.
    /// </summary>
    public static Offset<MasterSurpriseSetting> EndMasterSurpriseSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// As for the other ints, 0 is the default and is normally not stored, so an absent field and a
    /// written 0 mean the same.
    /// </summary>
    public static void AddRewardTimeMin(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddRewardTimeMax(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddRewardCountMax(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddRewardGemChance(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddBuffTimeMin(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddBuffTimeMax(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddTimeGap(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddRewardMiningTime(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddBuffDuration(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddBoxCountMax(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddAnotherBoxTimeSpeed(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
}

/// <summary>Surprise boxes.</summary>
public sealed class SurpriseSettingRow : IRow<MasterSurpriseSetting>
{
    /// <summary>Seconds to the next reward box.</summary>
    public int RewardTimeMin;
    /// <summary>
    /// In seconds, like RewardTimeMin; both are written as they are, without being compared or put
    /// in order.
    /// </summary>
    public int RewardTimeMax;
    /// <summary>Reward boxes in a day.</summary>
    public int RewardCountMax;
    /// <summary>Percent that hold gems.</summary>
    public int RewardGemChance;
    /// <summary>Seconds to the next buff box.</summary>
    public int BuffTimeMin;
    /// <summary>
    /// Written unchanged to slot 5, independently of BuffTimeMin in slot 4.
    /// </summary>
    public int BuffTimeMax;
    /// <summary>Seconds that lie between the two kinds at least.</summary>
    public int TimeGap;
    /// <summary>Seconds of mining that a reward box pays.</summary>
    public int RewardMiningTime;
    /// <summary>Seconds.</summary>
    public int BuffDuration;
    /// <summary>Most boxes at once.</summary>
    public int BoxCountMax;
    /// <summary>Divides the speed of waiting while another box is there.</summary>
    public double AnotherBoxTimeSpeed;

    /// <summary>
    /// Null because there is nothing to look up: the root exposes a single SurpriseSetting rather
    /// than a keyed table.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The first ten arguments are all ints, so the compiler can't notice two that trade places.
    /// Keep them in the order of the parameters of CreateMasterSurpriseSetting.
    /// </summary>
    public Offset<MasterSurpriseSetting> Write(FlatBufferBuilder builder) => MasterSurpriseSetting.CreateMasterSurpriseSetting(
        builder,
        RewardTimeMin,
        RewardTimeMax,
        RewardCountMax,
        RewardGemChance,
        BuffTimeMin,
        BuffTimeMax,
        TimeGap,
        RewardMiningTime,
        BuffDuration,
        BoxCountMax,
        AnotherBoxTimeSpeed);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Surprise boxes.</summary>
        public MasterSurpriseSetting SurpriseSetting => _master.Row<MasterSurpriseSetting>(22) ?? default;
    }
}
