// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>upgrades of the dive's own dimension</summary>
public struct MasterModeDimension : IRowHandle<MasterModeDimension>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterModeDimension GetRootAsMasterModeDimension(ByteBuffer buffer) => GetRootAsMasterModeDimension(buffer, default);
    public static MasterModeDimension GetRootAsMasterModeDimension(ByteBuffer buffer, MasterModeDimension row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterModeDimension __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly int Sort => __p.Int(6);
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(8, j);
    public readonly int TypeListLength => __p.Length(8);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(8, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(8, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(10, j);
    public readonly int ValueTypeListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(10, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(10, 4);
    public readonly int MaxLevel => __p.Int(12);
    public readonly double ValueUp(int j) => __p.DoubleAt(14, j);
    public readonly int ValueUpLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(14, 8);
    public readonly string? Cost => __p.Text(16);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(16, 1);
    public readonly double CostUp => __p.Double(18);

    public static Offset<MasterModeDimension> CreateMasterModeDimension(FlatBufferBuilder builder, int Id, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset ValueUp, StringOffset Cost, double CostUp)
    {
        StartMasterModeDimension(builder);
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddId(builder, Id);
        return EndMasterModeDimension(builder);
    }

    public static void StartMasterModeDimension(FlatBufferBuilder builder) => builder.StartTable(8);
    public static Offset<MasterModeDimension> EndMasterModeDimension(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
}

/// <summary>upgrades of the dive's own dimension</summary>
public sealed class ModeDimensionRow : IRow<MasterModeDimension>
{
    /// <summary>24001+, no id of ModeScience; the number itself is the text key of its name</summary>
    public int Id;
    /// <summary>not used</summary>
    public int Sort;
    /// <summary>the stats it raises</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>how each value works</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    public int MaxLevel;
    /// <summary>value of each stat at level L: this ^ L</summary>
    public List<double> ValueUp = [];
    /// <summary>dimension stones</summary>
    public LargeNumber? Cost;
    public double CostUp;

    public Offset<MasterModeDimension> Write(FlatBufferBuilder builder) => MasterModeDimension.CreateMasterModeDimension(
        builder,
        Id,
        Sort,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        MaxLevel,
        builder.List(ValueUp),
        builder.Text(Cost),
        CostUp);
}
