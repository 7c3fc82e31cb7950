// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>the wheel of life</summary>
public struct MasterWheelOfLifeSetting : IRowHandle<MasterWheelOfLifeSetting>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWheelOfLifeSetting GetRootAsMasterWheelOfLifeSetting(ByteBuffer buffer) => GetRootAsMasterWheelOfLifeSetting(buffer, default);
    public static MasterWheelOfLifeSetting GetRootAsMasterWheelOfLifeSetting(ByteBuffer buffer, MasterWheelOfLifeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterWheelOfLifeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly double SoulPercent => __p.Double(4);
    public readonly string? DStoneDivider => __p.Text(6);
    public readonly ArraySegment<byte>? GetDStoneDividerBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetDStoneDividerArray() => __p.Array<byte>(6, 1);
    public readonly double DStonePowBase => __p.Double(8);
    public readonly double DStonePowValue => __p.Double(10);
    public readonly double DStoneResultDivider => __p.Double(12);
    public readonly int AccelMax => __p.Int(14);
    public readonly int AccelBonus(int j) => __p.IntAt(16, j);
    public readonly int AccelBonusLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetAccelBonusBytes() => __p.Bytes(16, 4);
    public readonly int[]? GetAccelBonusArray() => __p.Array<int>(16, 4);
    public readonly int AccelTimeSpeed(int j) => __p.IntAt(18, j);
    public readonly int AccelTimeSpeedLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetAccelTimeSpeedBytes() => __p.Bytes(18, 4);
    public readonly int[]? GetAccelTimeSpeedArray() => __p.Array<int>(18, 4);
    public readonly int MagicClockTimeHour => __p.Int(20);
    public readonly int MagicClockGoldTimeHour => __p.Int(22);

    public static Offset<MasterWheelOfLifeSetting> CreateMasterWheelOfLifeSetting(FlatBufferBuilder builder, double SoulPercent, StringOffset DStoneDivider, double DStonePowBase, double DStonePowValue, double DStoneResultDivider, int AccelMax, VectorOffset AccelBonus, VectorOffset AccelTimeSpeed, int MagicClockTimeHour, int MagicClockGoldTimeHour)
    {
        StartMasterWheelOfLifeSetting(builder);
        AddDStoneResultDivider(builder, DStoneResultDivider);
        AddDStonePowValue(builder, DStonePowValue);
        AddDStonePowBase(builder, DStonePowBase);
        AddSoulPercent(builder, SoulPercent);
        AddMagicClockGoldTimeHour(builder, MagicClockGoldTimeHour);
        AddMagicClockTimeHour(builder, MagicClockTimeHour);
        AddAccelTimeSpeed(builder, AccelTimeSpeed);
        AddAccelBonus(builder, AccelBonus);
        AddAccelMax(builder, AccelMax);
        AddDStoneDivider(builder, DStoneDivider);
        return EndMasterWheelOfLifeSetting(builder);
    }

    public static void StartMasterWheelOfLifeSetting(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterWheelOfLifeSetting> EndMasterWheelOfLifeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddSoulPercent(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddDStoneDivider(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddDStonePowBase(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddDStonePowValue(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddDStoneResultDivider(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddAccelMax(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddAccelBonus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartAccelBonusVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateAccelBonusVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateAccelBonusVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddAccelTimeSpeed(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartAccelTimeSpeedVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateAccelTimeSpeedVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateAccelTimeSpeedVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddMagicClockTimeHour(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddMagicClockGoldTimeHour(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
}

/// <summary>the wheel of life</summary>
public sealed class WheelOfLifeSettingRow : IRow<MasterWheelOfLifeSetting>
{
    /// <summary>percent of a prestige's soul in a second</summary>
    public double SoulPercent;
    /// <summary>soul from which dimension stones come</summary>
    public LargeNumber? DStoneDivider;
    /// <summary>base of the logarithm; neither 0 nor 1</summary>
    public double DStonePowBase;
    /// <summary>exponent on the logarithm</summary>
    public double DStonePowValue;
    public double DStoneResultDivider;
    /// <summary>highest acceleration</summary>
    public int AccelMax;
    /// <summary>percent more, by acceleration from 0</summary>
    public List<int> AccelBonus = [];
    /// <summary>seconds used in a second, by acceleration from 0</summary>
    public List<int> AccelTimeSpeed = [];
    /// <summary>hours for a magic clock</summary>
    public int MagicClockTimeHour;
    /// <summary>hours for a golden one</summary>
    public int MagicClockGoldTimeHour;

    public Offset<MasterWheelOfLifeSetting> Write(FlatBufferBuilder builder) => MasterWheelOfLifeSetting.CreateMasterWheelOfLifeSetting(
        builder,
        SoulPercent,
        builder.Text(DStoneDivider),
        DStonePowBase,
        DStonePowValue,
        DStoneResultDivider,
        AccelMax,
        builder.List(AccelBonus),
        builder.List(AccelTimeSpeed),
        MagicClockTimeHour,
        MagicClockGoldTimeHour);
}
