// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Walking the truth path.</summary>
public struct MasterTruthPathSetting : IRowHandle<MasterTruthPathSetting>
{
    /// <summary>
    /// Holds where the row is, not its values; the vectors too are read through it at each call.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTruthPathSetting GetRootAsMasterTruthPathSetting(ByteBuffer buffer) => GetRootAsMasterTruthPathSetting(buffer, default);
    /// <summary>
    /// Adds the stored relative offset to Position to find the table. Since row is passed by value,
    /// only the returned struct is bound.
    /// </summary>
    public static MasterTruthPathSetting GetRootAsMasterTruthPathSetting(ByteBuffer buffer, MasterTruthPathSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterTruthPathSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int DayLimit => __p.Int(4);
    public readonly int GridCreationCount => __p.Int(6);
    public readonly int GridSize => __p.Int(8);
    public readonly int CostMax => __p.Int(10);
    public readonly int CostUnit => __p.Int(12);
    public readonly int RedCellMin => __p.Int(14);
    public readonly int RedCellMax => __p.Int(16);
    /// <summary>
    /// Reads element j of the vector in slot 7, found at place 4 + 2 * 7 = 18. The index is not
    /// compared with the length here; SafeGetGradeWeight and ClampedGradeWeight do that for callers
    /// that can't be sure of it.
    /// </summary>
    public readonly double GradeWeight(int j) => __p.DoubleAt(18, j);
    public readonly int GradeWeightLength => __p.Length(18);
    /// <summary>
    /// The 8 is the size of a double in bytes, so the segment is in raw bytes and not in elements:
    /// five weights take 40 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetGradeWeightBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetGradeWeightArray() => __p.Array<double>(18, 8);
    public readonly double GradeWeightPow(int j) => __p.DoubleAt(20, j);
    public readonly int GradeWeightPowLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetGradeWeightPowBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetGradeWeightPowArray() => __p.Array<double>(20, 8);
    /// <summary>
    /// Slot 9, at place 22, comes after the two vectors. A vector takes one slot whatever its
    /// length, because the table stores only an offset to it.
    /// </summary>
    public readonly int PathResetCost => __p.Int(22);

    /// <summary>
    /// Both vectors must already be finished in the builder. They have the same type, so giving the
    /// weights and the price factors in the wrong order would compile.
    /// </summary>
    public static Offset<MasterTruthPathSetting> CreateMasterTruthPathSetting(FlatBufferBuilder builder, int DayLimit, int GridCreationCount, int GridSize, int CostMax, int CostUnit, int RedCellMin, int RedCellMax, VectorOffset GradeWeight, VectorOffset GradeWeightPow, int PathResetCost)
    {
        StartMasterTruthPathSetting(builder);
        // Written from slot 9 down to 0. Every entry is 4 bytes, ints and vector offsets alike, so
        // the order brings no padding.
        AddPathResetCost(builder, PathResetCost);
        AddGradeWeightPow(builder, GradeWeightPow);
        AddGradeWeight(builder, GradeWeight);
        AddRedCellMax(builder, RedCellMax);
        AddRedCellMin(builder, RedCellMin);
        AddCostUnit(builder, CostUnit);
        AddCostMax(builder, CostMax);
        AddGridSize(builder, GridSize);
        AddGridCreationCount(builder, GridCreationCount);
        AddDayLimit(builder, DayLimit);
        return EndMasterTruthPathSetting(builder);
    }

    /// <summary>
    /// Ten slots, 0 to 9, counting each vector as one.
    /// </summary>
    public static void StartMasterTruthPathSetting(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterTruthPathSetting> EndMasterTruthPathSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddDayLimit(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddGridCreationCount(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddGridSize(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddCostMax(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddCostUnit(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddRedCellMin(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddRedCellMax(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    /// <summary>
    /// Stores a link to a vector written earlier. A zero offset is left out of the table.
    /// </summary>
    public static void AddGradeWeight(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    /// <summary>
    /// For writing the elements by hand: element size 8, the count, then alignment 8. The builder
    /// fills its buffer from the back, so the caller adds the last element first and then ends the
    /// vector, all before the table is started.
    /// </summary>
    public static void StartGradeWeightVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same array as the method above but also passes the element size, which must stay 8
    /// as long as the items are doubles.
    /// </summary>
    public static VectorOffset CreateGradeWeightVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddGradeWeightPow(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartGradeWeightPowVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightPowVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateGradeWeightPowVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddPathResetCost(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
}

/// <summary>Walking the truth path.</summary>
public sealed class TruthPathSettingRow : IRow<MasterTruthPathSetting>
{
    /// <summary>Paths in a day.</summary>
    public int DayLimit;
    /// <summary>Most grids that wait.</summary>
    public int GridCreationCount;
    /// <summary>Side, at least 2.</summary>
    public int GridSize;
    /// <summary>Most truth crystals for one grid.</summary>
    public int CostMax;
    /// <summary>Step of that price.</summary>
    public int CostUnit;
    /// <summary>Red cells of a grid.</summary>
    public int RedCellMin;
    public int RedCellMax;
    /// <summary>Weight of each grade: Common, Rare, Epic, Legendary, Mystic.</summary>
    public List<double> GradeWeight = [];
    /// <summary>Factor for each further step of the price.</summary>
    public List<double> GradeWeightPow = [];
    /// <summary>Gems.</summary>
    public int PathResetCost;

    /// <summary>
    /// The setting is a single row, so there is nothing to look it up by, and Root offers neither a
    /// list nor a map for it.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Both builder.List calls run while the arguments are evaluated, so the vectors are complete
    /// before CreateMasterTruthPathSetting starts the table. The seven ints in front of them must
    /// keep the order of the parameters.
    /// </summary>
    public Offset<MasterTruthPathSetting> Write(FlatBufferBuilder builder) => MasterTruthPathSetting.CreateMasterTruthPathSetting(
        builder,
        DayLimit,
        GridCreationCount,
        GridSize,
        CostMax,
        CostUnit,
        RedCellMin,
        RedCellMax,
        builder.List(GradeWeight),
        builder.List(GradeWeightPow),
        PathResetCost);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Walking the truth path.</summary>
        public MasterTruthPathSetting TruthPathSetting => _master.Row<MasterTruthPathSetting>(62) ?? default;
    }

    /// <summary>
    /// Nothing is read until the result is enumerated, and each pass reads the buffer again, so the
    /// buffer must still hold the row by then. An empty vector yields nothing.
    /// </summary>
    public static IEnumerable<double> ForEachGradeWeight(this MasterTruthPathSetting element) { for (var i = 0; i < element.GradeWeightLength; i++) yield return element.GradeWeight(i); }
    /// <summary>
    /// The bounds are tested again for the return value because a 0 from SafeGetGradeWeight can
    /// also be a stored weight. With five weights, index 5 gives 0 and false, while a weight of 0
    /// at index 2 gives 0 and true.
    /// </summary>
    public static bool TryGetGradeWeight(this MasterTruthPathSetting element, int index, out double value) { value = element.SafeGetGradeWeight(index); return index >= 0 && index < element.GradeWeightLength; }
    /// <summary>
    /// Any index outside the vector gives 0: with five weights, 4 reads the last one, while 5 and
    /// -1 both give 0.
    /// </summary>
    public static double SafeGetGradeWeight(this MasterTruthPathSetting element, int index) => index >= 0 && index < element.GradeWeightLength ? element.GradeWeight(index) : default;
    /// <summary>
    /// An index outside the range takes the nearest end: with five weights, 7 reads element 4 and
    /// -2 reads element 0. An empty vector must be caught first, since Math.Clamp throws when its
    /// upper bound, here -1, is below the lower one.
    /// </summary>
    public static double ClampedGradeWeight(this MasterTruthPathSetting element, int index) => element.GradeWeightLength is var length and not 0 ? element.GradeWeight(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachGradeWeightPow(this MasterTruthPathSetting element) { for (var i = 0; i < element.GradeWeightPowLength; i++) yield return element.GradeWeightPow(i); }
    public static bool TryGetGradeWeightPow(this MasterTruthPathSetting element, int index, out double value) { value = element.SafeGetGradeWeightPow(index); return index >= 0 && index < element.GradeWeightPowLength; }
    /// <summary>
    /// A factor that is not there comes back as 0 and not 1, so a caller that multiplies by it gets
    /// 0. ClampedGradeWeightPow repeats the last factor instead.
    /// </summary>
    public static double SafeGetGradeWeightPow(this MasterTruthPathSetting element, int index) => index >= 0 && index < element.GradeWeightPowLength ? element.GradeWeightPow(index) : default;
    /// <summary>
    /// With three factors, every index from 2 upwards gives the third one. Only an empty vector
    /// gives 0.
    /// </summary>
    public static double ClampedGradeWeightPow(this MasterTruthPathSetting element, int index) => element.GradeWeightPowLength is var length and not 0 ? element.GradeWeightPow(Math.Clamp(index, 0, length - 1)) : default;
}
