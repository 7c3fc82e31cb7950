// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>levels of the soul altar; all that are reached count</summary>
public struct MasterSoulAltar : IRowHandle<MasterSoulAltar>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSoulAltar GetRootAsMasterSoulAltar(ByteBuffer buffer) => GetRootAsMasterSoulAltar(buffer, default);
    public static MasterSoulAltar GetRootAsMasterSoulAltar(ByteBuffer buffer, MasterSoulAltar row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterSoulAltar __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Level => __p.Int(4);
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(6, j);
    public readonly int TypeListLength => __p.Length(6);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(6, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(6, 4);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double ValueList(int j) => __p.DoubleAt(10, j);
    public readonly int ValueListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(10, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(10, 8);
    public readonly string? Cost => __p.Text(12);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(12, 1);

    public static Offset<MasterSoulAltar> CreateMasterSoulAltar(FlatBufferBuilder builder, int Level, VectorOffset TypeList, MasterUpgradeValueType ValueType, VectorOffset ValueList, StringOffset Cost)
    {
        StartMasterSoulAltar(builder);
        AddCost(builder, Cost);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddTypeList(builder, TypeList);
        AddLevel(builder, Level);
        return EndMasterSoulAltar(builder);
    }

    public static void StartMasterSoulAltar(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterSoulAltar> EndMasterSoulAltar(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
}

/// <summary>levels of the soul altar; all that are reached count</summary>
public sealed class SoulAltarRow : IRow<MasterSoulAltar>
{
    /// <summary>from 1 without gaps, ascending</summary>
    public int Level;
    /// <summary>the stats it raises</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>how its values work</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>value of each stat</summary>
    public List<double> ValueList = [];
    /// <summary>soul</summary>
    public LargeNumber? Cost;

    public Offset<MasterSoulAltar> Write(FlatBufferBuilder builder) => MasterSoulAltar.CreateMasterSoulAltar(
        builder,
        Level,
        builder.List(TypeList),
        ValueType,
        builder.List(ValueList),
        builder.Text(Cost));
}
