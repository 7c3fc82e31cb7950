// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>gears; each kind has a dimensional system with nine slots</summary>
public struct MasterDimensionalGear : IRowHandle<MasterDimensionalGear>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionalGear GetRootAsMasterDimensionalGear(ByteBuffer buffer) => GetRootAsMasterDimensionalGear(buffer, default);
    public static MasterDimensionalGear GetRootAsMasterDimensionalGear(ByteBuffer buffer, MasterDimensionalGear row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionalGear __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly MasterUpgradeType Type(int j) => (MasterUpgradeType)__p.IntAt(10, j);
    public readonly int TypeLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetTypeBytes() => __p.Bytes(10, 4);
    public readonly MasterUpgradeType[]? GetTypeArray() => __p.Array<MasterUpgradeType>(10, 4);
    public readonly MasterUpgradeValueType ValueType(int j) => (MasterUpgradeValueType)__p.IntAt(12, j);
    public readonly int ValueTypeLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetValueTypeBytes() => __p.Bytes(12, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeArray() => __p.Array<MasterUpgradeValueType>(12, 4);
    public readonly double ValueRare(int j) => __p.DoubleAt(14, j);
    public readonly int ValueRareLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetValueRareBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetValueRareArray() => __p.Array<double>(14, 8);
    public readonly double ValueHeroic(int j) => __p.DoubleAt(16, j);
    public readonly int ValueHeroicLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetValueHeroicBytes() => __p.Bytes(16, 8);
    public readonly double[]? GetValueHeroicArray() => __p.Array<double>(16, 8);
    public readonly double ValueHeroicPlus(int j) => __p.DoubleAt(18, j);
    public readonly int ValueHeroicPlusLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetValueHeroicPlusBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetValueHeroicPlusArray() => __p.Array<double>(18, 8);
    public readonly double ValueEpic(int j) => __p.DoubleAt(20, j);
    public readonly int ValueEpicLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueEpicBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetValueEpicArray() => __p.Array<double>(20, 8);
    public readonly double ValueEpicPlus(int j) => __p.DoubleAt(22, j);
    public readonly int ValueEpicPlusLength => __p.Length(22);
    public readonly ArraySegment<byte>? GetValueEpicPlusBytes() => __p.Bytes(22, 8);
    public readonly double[]? GetValueEpicPlusArray() => __p.Array<double>(22, 8);
    public readonly double ValueLegend(int j) => __p.DoubleAt(24, j);
    public readonly int ValueLegendLength => __p.Length(24);
    public readonly ArraySegment<byte>? GetValueLegendBytes() => __p.Bytes(24, 8);
    public readonly double[]? GetValueLegendArray() => __p.Array<double>(24, 8);
    public readonly double ValueLegendPlus(int j) => __p.DoubleAt(26, j);
    public readonly int ValueLegendPlusLength => __p.Length(26);
    public readonly ArraySegment<byte>? GetValueLegendPlusBytes() => __p.Bytes(26, 8);
    public readonly double[]? GetValueLegendPlusArray() => __p.Array<double>(26, 8);
    public readonly double ValueLegendPlus2(int j) => __p.DoubleAt(28, j);
    public readonly int ValueLegendPlus2Length => __p.Length(28);
    public readonly ArraySegment<byte>? GetValueLegendPlus2Bytes() => __p.Bytes(28, 8);
    public readonly double[]? GetValueLegendPlus2Array() => __p.Array<double>(28, 8);
    public readonly double ValueMystic(int j) => __p.DoubleAt(30, j);
    public readonly int ValueMysticLength => __p.Length(30);
    public readonly ArraySegment<byte>? GetValueMysticBytes() => __p.Bytes(30, 8);
    public readonly double[]? GetValueMysticArray() => __p.Array<double>(30, 8);
    public readonly double ValueMysticPlus(int j) => __p.DoubleAt(32, j);
    public readonly int ValueMysticPlusLength => __p.Length(32);
    public readonly ArraySegment<byte>? GetValueMysticPlusBytes() => __p.Bytes(32, 8);
    public readonly double[]? GetValueMysticPlusArray() => __p.Array<double>(32, 8);
    public readonly double ValueMysticPlus2(int j) => __p.DoubleAt(34, j);
    public readonly int ValueMysticPlus2Length => __p.Length(34);
    public readonly ArraySegment<byte>? GetValueMysticPlus2Bytes() => __p.Bytes(34, 8);
    public readonly double[]? GetValueMysticPlus2Array() => __p.Array<double>(34, 8);
    public readonly MasterUpgradeType LegendType => (MasterUpgradeType)__p.Int(36);
    public readonly MasterUpgradeValueType LegendValueType => (MasterUpgradeValueType)__p.Int(38);
    public readonly double LegendValue => __p.Double(40);
    public readonly MasterUpgradeType MysticType => (MasterUpgradeType)__p.Int(42);
    public readonly MasterUpgradeValueType MysticValueType => (MasterUpgradeValueType)__p.Int(44);
    public readonly double MysticValue => __p.Double(46);

    public static Offset<MasterDimensionalGear> CreateMasterDimensionalGear(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, VectorOffset Type, VectorOffset ValueType, VectorOffset ValueRare, VectorOffset ValueHeroic, VectorOffset ValueHeroicPlus, VectorOffset ValueEpic, VectorOffset ValueEpicPlus, VectorOffset ValueLegend, VectorOffset ValueLegendPlus, VectorOffset ValueLegendPlus2, VectorOffset ValueMystic, VectorOffset ValueMysticPlus, VectorOffset ValueMysticPlus2, MasterUpgradeType LegendType, MasterUpgradeValueType LegendValueType, double LegendValue, MasterUpgradeType MysticType, MasterUpgradeValueType MysticValueType, double MysticValue)
    {
        StartMasterDimensionalGear(builder);
        AddMysticValue(builder, MysticValue);
        AddLegendValue(builder, LegendValue);
        AddMysticValueType(builder, MysticValueType);
        AddMysticType(builder, MysticType);
        AddLegendValueType(builder, LegendValueType);
        AddLegendType(builder, LegendType);
        AddValueMysticPlus2(builder, ValueMysticPlus2);
        AddValueMysticPlus(builder, ValueMysticPlus);
        AddValueMystic(builder, ValueMystic);
        AddValueLegendPlus2(builder, ValueLegendPlus2);
        AddValueLegendPlus(builder, ValueLegendPlus);
        AddValueLegend(builder, ValueLegend);
        AddValueEpicPlus(builder, ValueEpicPlus);
        AddValueEpic(builder, ValueEpic);
        AddValueHeroicPlus(builder, ValueHeroicPlus);
        AddValueHeroic(builder, ValueHeroic);
        AddValueRare(builder, ValueRare);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterDimensionalGear(builder);
    }

    public static void StartMasterDimensionalGear(FlatBufferBuilder builder) => builder.StartTable(22);
    public static Offset<MasterDimensionalGear> EndMasterDimensionalGear(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void StartTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartValueTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddValueRare(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartValueRareVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueRareVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueRareVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueHeroic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartValueHeroicVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueHeroicVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueHeroicVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueHeroicPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartValueHeroicPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueHeroicPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueHeroicPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueEpic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartValueEpicVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueEpicVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueEpicVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueEpicPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void StartValueEpicPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueEpicPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueEpicPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueLegend(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    public static void StartValueLegendVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueLegendPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void StartValueLegendPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueLegendPlus2(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(12, value.Value, 0);
    public static void StartValueLegendPlus2Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueLegendPlus2Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueLegendPlus2VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueMystic(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void StartValueMysticVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueMysticPlus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void StartValueMysticPlusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticPlusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticPlusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueMysticPlus2(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(15, value.Value, 0);
    public static void StartValueMysticPlus2Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueMysticPlus2Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueMysticPlus2VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddLegendType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(16, (int)value, 0);
    public static void AddLegendValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(17, (int)value, 0);
    public static void AddLegendValue(FlatBufferBuilder builder, double value) => builder.AddDouble(18, value, 0);
    public static void AddMysticType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(19, (int)value, 0);
    public static void AddMysticValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(20, (int)value, 0);
    public static void AddMysticValue(FlatBufferBuilder builder, double value) => builder.AddDouble(21, value, 0);
}

/// <summary>gears; each kind has a dimensional system with nine slots</summary>
public sealed class DimensionalGearRow : IRow<MasterDimensionalGear>
{
    /// <summary>21001+</summary>
    public int Id;
    /// <summary>"name_" + this is its name</summary>
    public string? Name;
    /// <summary>order in lists of a stat's sources</summary>
    public int Sort;
    /// <summary>one or two stats that each slot raises</summary>
    public List<MasterUpgradeType> Type = [];
    /// <summary>how their values work</summary>
    public List<MasterUpgradeValueType> ValueType = [];
    /// <summary>both values of a slot, by the grade in it</summary>
    public List<double> ValueRare = [];
    public List<double> ValueHeroic = [];
    public List<double> ValueHeroicPlus = [];
    public List<double> ValueEpic = [];
    public List<double> ValueEpicPlus = [];
    public List<double> ValueLegend = [];
    public List<double> ValueLegendPlus = [];
    public List<double> ValueLegendPlus2 = [];
    public List<double> ValueMystic = [];
    public List<double> ValueMysticPlus = [];
    public List<double> ValueMysticPlus2 = [];
    /// <summary>one more stat for each slot from Legendary on</summary>
    public MasterUpgradeType LegendType;
    public MasterUpgradeValueType LegendValueType;
    public double LegendValue;
    /// <summary>one more stat for each slot from Mystic on</summary>
    public MasterUpgradeType MysticType;
    public MasterUpgradeValueType MysticValueType;
    public double MysticValue;

    public Offset<MasterDimensionalGear> Write(FlatBufferBuilder builder) => MasterDimensionalGear.CreateMasterDimensionalGear(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        builder.List(Type),
        builder.List(ValueType),
        builder.List(ValueRare),
        builder.List(ValueHeroic),
        builder.List(ValueHeroicPlus),
        builder.List(ValueEpic),
        builder.List(ValueEpicPlus),
        builder.List(ValueLegend),
        builder.List(ValueLegendPlus),
        builder.List(ValueLegendPlus2),
        builder.List(ValueMystic),
        builder.List(ValueMysticPlus),
        builder.List(ValueMysticPlus2),
        LegendType,
        LegendValueType,
        LegendValue,
        MysticType,
        MysticValueType,
        MysticValue);
}
