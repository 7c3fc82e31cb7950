// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>upgrades bought with quantum points</summary>
public struct MasterQuantumUpgrade : IRowHandle<MasterQuantumUpgrade>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterQuantumUpgrade GetRootAsMasterQuantumUpgrade(ByteBuffer buffer) => GetRootAsMasterQuantumUpgrade(buffer, default);
    public static MasterQuantumUpgrade GetRootAsMasterQuantumUpgrade(ByteBuffer buffer, MasterQuantumUpgrade row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterQuantumUpgrade __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Rank => __p.Int(8);
    public readonly int Sort => __p.Int(10);
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(12, j);
    public readonly int TypeListLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(12, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(12, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(14, j);
    public readonly int ValueTypeListLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(14, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(14, 4);
    public readonly int MaxLevel => __p.Int(16);
    public readonly double ValueUp(int j) => __p.DoubleAt(18, j);
    public readonly int ValueUpLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetValueUpBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetValueUpArray() => __p.Array<double>(18, 8);
    public readonly string? Cost => __p.Text(20);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(20, 1);
    public readonly double CostUp => __p.Double(22);

    public static Offset<MasterQuantumUpgrade> CreateMasterQuantumUpgrade(FlatBufferBuilder builder, int Id, StringOffset Name, int Rank, int Sort, VectorOffset TypeList, VectorOffset ValueTypeList, int MaxLevel, VectorOffset ValueUp, StringOffset Cost, double CostUp)
    {
        StartMasterQuantumUpgrade(builder);
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddValueUp(builder, ValueUp);
        AddMaxLevel(builder, MaxLevel);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddSort(builder, Sort);
        AddRank(builder, Rank);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterQuantumUpgrade(builder);
    }

    public static void StartMasterQuantumUpgrade(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterQuantumUpgrade> EndMasterQuantumUpgrade(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddValueUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartValueUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
}

/// <summary>upgrades bought with quantum points</summary>
public sealed class QuantumUpgradeRow : IRow<MasterQuantumUpgrade>
{
    /// <summary>20001+</summary>
    public int Id;
    /// <summary>"name_" + this is its name</summary>
    public string? Name;
    /// <summary>quantum rank that opens it</summary>
    public int Rank;
    /// <summary>not used</summary>
    public int Sort;
    /// <summary>the stats it raises</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>how each value works</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>at least 50, where it gives an icon</summary>
    public int MaxLevel;
    /// <summary>value of each stat at level L: this ^ L</summary>
    public List<double> ValueUp = [];
    /// <summary>quantum points</summary>
    public LargeNumber? Cost;
    public double CostUp;

    public Offset<MasterQuantumUpgrade> Write(FlatBufferBuilder builder) => MasterQuantumUpgrade.CreateMasterQuantumUpgrade(
        builder,
        Id,
        builder.Text(Name),
        Rank,
        Sort,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        MaxLevel,
        builder.List(ValueUp),
        builder.Text(Cost),
        CostUp);
}
