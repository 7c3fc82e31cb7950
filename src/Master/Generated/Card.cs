// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>cards</summary>
public struct MasterCard : IRowHandle<MasterCard>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterCard GetRootAsMasterCard(ByteBuffer buffer) => GetRootAsMasterCard(buffer, default);
    public static MasterCard GetRootAsMasterCard(ByteBuffer buffer, MasterCard row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterCard __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly MasterGameModeType Mode => (MasterGameModeType)__p.Int(10);
    public readonly MasterStandardGradeType Grade => (MasterStandardGradeType)__p.Int(12);
    public readonly bool IsUltimate => __p.Bool(14);
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(16, j);
    public readonly int TypeListLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(16, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(16, 4);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(18);
    public readonly double ValueList(int j) => __p.DoubleAt(20, j);
    public readonly int ValueListLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(20, 8);
    public readonly double ValueUpAddList(int j) => __p.DoubleAt(22, j);
    public readonly int ValueUpAddListLength => __p.Length(22);
    public readonly ArraySegment<byte>? GetValueUpAddListBytes() => __p.Bytes(22, 8);
    public readonly double[]? GetValueUpAddListArray() => __p.Array<double>(22, 8);
    public readonly double ValueUpMulList(int j) => __p.DoubleAt(24, j);
    public readonly int ValueUpMulListLength => __p.Length(24);
    public readonly ArraySegment<byte>? GetValueUpMulListBytes() => __p.Bytes(24, 8);
    public readonly double[]? GetValueUpMulListArray() => __p.Array<double>(24, 8);

    public static Offset<MasterCard> CreateMasterCard(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, MasterGameModeType Mode, MasterStandardGradeType Grade, bool IsUltimate, VectorOffset TypeList, MasterUpgradeValueType ValueType, VectorOffset ValueList, VectorOffset ValueUpAddList, VectorOffset ValueUpMulList)
    {
        StartMasterCard(builder);
        AddValueUpMulList(builder, ValueUpMulList);
        AddValueUpAddList(builder, ValueUpAddList);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddTypeList(builder, TypeList);
        AddGrade(builder, Grade);
        AddMode(builder, Mode);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        AddIsUltimate(builder, IsUltimate);
        return EndMasterCard(builder);
    }

    public static void StartMasterCard(FlatBufferBuilder builder) => builder.StartTable(11);
    public static Offset<MasterCard> EndMasterCard(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(3, (int)value, 0);
    public static void AddGrade(FlatBufferBuilder builder, MasterStandardGradeType value) => builder.AddInt(4, (int)value, 0);
    public static void AddIsUltimate(FlatBufferBuilder builder, bool value) => builder.AddBool(5, value, false);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(7, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpAddList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void StartValueUpAddListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpAddListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpAddListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpMulList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    public static void StartValueUpMulListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpMulListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpMulListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>cards</summary>
public sealed class CardRow : IRow<MasterCard>
{
    /// <summary>6001+</summary>
    public int Id;
    /// <summary>its picture; "name_" + this is its name</summary>
    public string? Name;
    /// <summary>order in lists of a stat's sources</summary>
    public int Sort;
    /// <summary>the only mode that draws it; None is every mode</summary>
    public MasterGameModeType Mode;
    public MasterStandardGradeType Grade;
    /// <summary>has no highest level and is never drawn</summary>
    public bool IsUltimate;
    /// <summary>the stats it raises</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>how its values work</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>value of each stat at level 1</summary>
    public List<double> ValueList = [];
    /// <summary>added for each further level</summary>
    public List<double> ValueUpAddList = [];
    /// <summary>factor on the value for each further level; 1 for none, never left out</summary>
    public List<double> ValueUpMulList = [];

    public Offset<MasterCard> Write(FlatBufferBuilder builder) => MasterCard.CreateMasterCard(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        Mode,
        Grade,
        IsUltimate,
        builder.List(TypeList),
        ValueType,
        builder.List(ValueList),
        builder.List(ValueUpAddList),
        builder.List(ValueUpMulList));
}
