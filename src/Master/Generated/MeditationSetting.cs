// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Meditation.</summary>
public struct MasterMeditationSetting : IRowHandle<MasterMeditationSetting>
{
    /// <summary>
    /// The place of the one settings row in its buffer. The handle is a small struct, so the
    /// extension methods in M take it by value and still read the same bytes.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle, which is what Root.MeditationSetting gives when there is no row,
    /// so this shows whether settings are present.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMeditationSetting GetRootAsMasterMeditationSetting(ByteBuffer buffer) => GetRootAsMasterMeditationSetting(buffer, default);
    /// <summary>
    /// Adds Position to the offset stored there: with Position 4 and a stored 12 the table is at
    /// 16. The row argument is a copy, so the result is in the return value.
    /// </summary>
    public static MasterMeditationSetting GetRootAsMasterMeditationSetting(ByteBuffer buffer, MasterMeditationSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Works on this handle and hands back a copy, so it can be used both as a statement and within
    /// an expression.
    /// </summary>
    public MasterMeditationSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int SkillLevelMax => __p.Int(4);
    public readonly int CostMax => __p.Int(6);
    public readonly int Time => __p.Int(8);
    /// <summary>
    /// Grades are indexed from 0 in the order given at MeditationSettingRow.GradeWeight, so 0 is
    /// Common and 4 is Mystic. The index is not checked here; the helpers in M do that.
    /// </summary>
    public readonly double GradeWeight(int j) => __p.DoubleAt(10, j);
    /// <summary>
    /// Number of doubles, not bytes. The five lists have separate lengths, so check an index
    /// against the list it is used on.
    /// </summary>
    public readonly int GradeWeightLength => __p.Length(10);
    /// <summary>
    /// The 8 is the size of a double: five weights take up 40 bytes in the buffer.
    /// </summary>
    public readonly ArraySegment<byte>? GetGradeWeightBytes() => __p.Bytes(10, 8);
    /// <summary>
    /// Uses the same offset and element size as the byte getter; both must change if the element
    /// type does.
    /// </summary>
    public readonly double[]? GetGradeWeightArray() => __p.Array<double>(10, 8);
    /// <summary>
    /// The index is a grade, not an amount of ether: this is the step added for each ether for that
    /// grade.
    /// </summary>
    public readonly double GradeWeightUp(int j) => __p.DoubleAt(12, j);
    public readonly int GradeWeightUpLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetGradeWeightUpBytes() => __p.Bytes(12, 8);
    public readonly double[]? GetGradeWeightUpArray() => __p.Array<double>(12, 8);
    /// <summary>
    /// Slot 5, read at 4 + 2 * 5 = 14. Its four readers share that number and must keep it in
    /// common.
    /// </summary>
    public readonly double GradeWeightPow(int j) => __p.DoubleAt(14, j);
    public readonly int GradeWeightPowLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetGradeWeightPowBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetGradeWeightPowArray() => __p.Array<double>(14, 8);
    /// <summary>
    /// Same layout as GradeWeightUp but in a field of its own, so a grade has one step for the
    /// lower range of ether and another for the range above 100.
    /// </summary>
    public readonly double GradeWeightUp101(int j) => __p.DoubleAt(16, j);
    public readonly int GradeWeightUp101Length => __p.Length(16);
    public readonly ArraySegment<byte>? GetGradeWeightUp101Bytes() => __p.Bytes(16, 8);
    public readonly double[]? GetGradeWeightUp101Array() => __p.Array<double>(16, 8);
    /// <summary>
    /// The last field: slot 7, read at 4 + 2 * 7 = 18.
    /// </summary>
    public readonly double GradeWeightPow101(int j) => __p.DoubleAt(18, j);
    public readonly int GradeWeightPow101Length => __p.Length(18);
    public readonly ArraySegment<byte>? GetGradeWeightPow101Bytes() => __p.Bytes(18, 8);
    public readonly double[]? GetGradeWeightPow101Array() => __p.Array<double>(18, 8);

    /// <summary>
    /// The five vectors must be finished in this builder before the call. They share the type
    /// VectorOffset, so swapping two of them compiles and silently mixes up the weights.
    /// </summary>
    public static Offset<MasterMeditationSetting> CreateMasterMeditationSetting(FlatBufferBuilder builder, int SkillLevelMax, int CostMax, int Time, VectorOffset GradeWeight, VectorOffset GradeWeightUp, VectorOffset GradeWeightPow, VectorOffset GradeWeightUp101, VectorOffset GradeWeightPow101)
    {
        StartMasterMeditationSetting(builder);
        // Fields go in from slot 7 down to 0. There is no sorting by size, since a vector field
        // holds a 4-byte offset and is as wide as the ints; the doubles themselves lie outside the
        // table.
        AddGradeWeightPow101(builder, GradeWeightPow101);
        AddGradeWeightUp101(builder, GradeWeightUp101);
        AddGradeWeightPow(builder, GradeWeightPow);
        AddGradeWeightUp(builder, GradeWeightUp);
        AddGradeWeight(builder, GradeWeight);
        AddTime(builder, Time);
        AddCostMax(builder, CostMax);
        AddSkillLevelMax(builder, SkillLevelMax);
        return EndMasterMeditationSetting(builder);
    }

    /// <summary>
    /// Eight slots, 0 to 7: three ints and five vector offsets.
    /// </summary>
    public static void StartMasterMeditationSetting(FlatBufferBuilder builder) => builder.StartTable(8);
    /// <summary>
    /// Ends the table opened by StartMasterMeditationSetting; a vector can be started in this
    /// builder again once this is done.
    /// </summary>
    public static Offset<MasterMeditationSetting> EndMasterMeditationSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value of 0 matches the default in the last argument and is not stored unless the builder
    /// forces defaults.
    /// </summary>
    public static void AddSkillLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddCostMax(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddTime(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Stores where the vector is, not its contents. An offset of 0 means no vector, and the field
    /// is left out.
    /// </summary>
    public static void AddGradeWeight(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Element size 8, then the count, then alignment 8, so that each double starts on an 8-byte
    /// boundary. Elements are then added from last to first, because the builder grows backwards.
    /// </summary>
    public static void StartGradeWeightVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    /// <summary>
    /// Writes the whole array and returns its offset, to be passed to AddGradeWeight once the table
    /// is open.
    /// </summary>
    public static VectorOffset CreateGradeWeightVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the element size as well, so the 8 here has to match the double items.
    /// </summary>
    public static VectorOffset CreateGradeWeightVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddGradeWeightUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    /// <summary>
    /// Like the other Start methods for vectors, it can't be called between the start and end of a
    /// table or of another vector.
    /// </summary>
    public static void StartGradeWeightUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightUpVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateGradeWeightUpVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddGradeWeightPow(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartGradeWeightPowVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightPowVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateGradeWeightPowVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Slot 6 for the range above 100; slot 4 holds the steps of the lower range. Both take a
    /// VectorOffset, so the compiler can't tell them apart.
    /// </summary>
    public static void AddGradeWeightUp101(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartGradeWeightUp101Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightUp101Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateGradeWeightUp101VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// Slot 7 is the highest that StartTable(8) allows.
    /// </summary>
    public static void AddGradeWeightPow101(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartGradeWeightPow101Vector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateGradeWeightPow101Vector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateGradeWeightPow101VectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Meditation.</summary>
public sealed class MeditationSettingRow : IRow<MasterMeditationSetting>
{
    /// <summary>Highest skill without bonuses.</summary>
    public int SkillLevelMax;
    /// <summary>Most ether for one meditation.</summary>
    public int CostMax;
    /// <summary>Seconds.</summary>
    public int Time;
    /// <summary>Weight of each grade: Common, Rare, Epic, Legendary, Mystic.</summary>
    public List<double> GradeWeight = [];
    /// <summary>Added for each ether, up to 99.</summary>
    public List<double> GradeWeightUp = [];
    /// <summary>Factor for each ether, up to 99.</summary>
    public List<double> GradeWeightPow = [];
    /// <summary>Added for each ether above 100.</summary>
    public List<double> GradeWeightUp101 = [];
    /// <summary>Factor for each ether above 100.</summary>
    public List<double> GradeWeightPow101 = [];

    /// <summary>
    /// There is one settings row and so nothing to look up: it has no key, and Root has no list or
    /// map for it.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The five builder.List calls finish their vectors during argument evaluation, before the
    /// table is opened. The lists start out empty rather than null, so a row with no values set
    /// still passes a list to each call.
    /// </summary>
    public Offset<MasterMeditationSetting> Write(FlatBufferBuilder builder) => MasterMeditationSetting.CreateMasterMeditationSetting(
        builder,
        SkillLevelMax,
        CostMax,
        Time,
        builder.List(GradeWeight),
        builder.List(GradeWeightUp),
        builder.List(GradeWeightPow),
        builder.List(GradeWeightUp101),
        builder.List(GradeWeightPow101));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Meditation.</summary>
        public MasterMeditationSetting MeditationSetting => _master.Row<MasterMeditationSetting>(58) ?? default;
    }

    /// <summary>
    /// An iterator: each step reads one weight from the buffer and compares i with the length
    /// again. Nothing is read until enumeration starts.
    /// </summary>
    public static IEnumerable<double> ForEachGradeWeight(this MasterMeditationSetting element) { for (var i = 0; i < element.GradeWeightLength; i++) yield return element.GradeWeight(i); }
    /// <summary>
    /// Fills value through SafeGetGradeWeight first, then reports whether the index was in range.
    /// With five weights, 4 gives true, and 5 gives false with value 0.
    /// </summary>
    public static bool TryGetGradeWeight(this MasterMeditationSetting element, int index, out double value) { value = element.SafeGetGradeWeight(index); return index >= 0 && index < element.GradeWeightLength; }
    /// <summary>
    /// Both bounds are tested before the read, so -1 and the length itself give 0 and don't reach
    /// GradeWeight.
    /// </summary>
    public static double SafeGetGradeWeight(this MasterMeditationSetting element, int index) => index >= 0 && index < element.GradeWeightLength ? element.GradeWeight(index) : default;
    /// <summary>
    /// With five weights, 7 reads index 4 and -1 reads index 0. An empty list gives 0 and skips
    /// Math.Clamp, which would throw for the bounds 0 and -1.
    /// </summary>
    public static double ClampedGradeWeight(this MasterMeditationSetting element, int index) => element.GradeWeightLength is var length and not 0 ? element.GradeWeight(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachGradeWeightUp(this MasterMeditationSetting element) { for (var i = 0; i < element.GradeWeightUpLength; i++) yield return element.GradeWeightUp(i); }
    /// <summary>
    /// A step of 0 can be a real setting; the returned bool is what tells it from a grade that has
    /// no entry.
    /// </summary>
    public static bool TryGetGradeWeightUp(this MasterMeditationSetting element, int index, out double value) { value = element.SafeGetGradeWeightUp(index); return index >= 0 && index < element.GradeWeightUpLength; }
    /// <summary>
    /// The 0 given for a missing grade adds nothing when used as a step, so it is neutral in a sum.
    /// </summary>
    public static double SafeGetGradeWeightUp(this MasterMeditationSetting element, int index) => index >= 0 && index < element.GradeWeightUpLength ? element.GradeWeightUp(index) : default;
    public static double ClampedGradeWeightUp(this MasterMeditationSetting element, int index) => element.GradeWeightUpLength is var length and not 0 ? element.GradeWeightUp(Math.Clamp(index, 0, length - 1)) : default;
    /// <summary>
    /// Follows the stored order, so the position in the sequence is the grade index.
    /// </summary>
    public static IEnumerable<double> ForEachGradeWeightPow(this MasterMeditationSetting element) { for (var i = 0; i < element.GradeWeightPowLength; i++) yield return element.GradeWeightPow(i); }
    public static bool TryGetGradeWeightPow(this MasterMeditationSetting element, int index, out double value) { value = element.SafeGetGradeWeightPow(index); return index >= 0 && index < element.GradeWeightPowLength; }
    /// <summary>
    /// Gives 0 for a missing grade, and a factor of 0 wipes out a product; use TryGetGradeWeightPow
    /// where a missing factor must be told apart.
    /// </summary>
    public static double SafeGetGradeWeightPow(this MasterMeditationSetting element, int index) => index >= 0 && index < element.GradeWeightPowLength ? element.GradeWeightPow(index) : default;
    /// <summary>
    /// Beyond the end this repeats the last grade's factor: a list of 1.1 and 1.2 gives 1.2 for
    /// index 3.
    /// </summary>
    public static double ClampedGradeWeightPow(this MasterMeditationSetting element, int index) => element.GradeWeightPowLength is var length and not 0 ? element.GradeWeightPow(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachGradeWeightUp101(this MasterMeditationSetting element) { for (var i = 0; i < element.GradeWeightUp101Length; i++) yield return element.GradeWeightUp101(i); }
    /// <summary>
    /// The range is that of GradeWeightUp101 itself, so an index that is good for GradeWeightUp can
    /// still give false here.
    /// </summary>
    public static bool TryGetGradeWeightUp101(this MasterMeditationSetting element, int index, out double value) { value = element.SafeGetGradeWeightUp101(index); return index >= 0 && index < element.GradeWeightUp101Length; }
    public static double SafeGetGradeWeightUp101(this MasterMeditationSetting element, int index) => index >= 0 && index < element.GradeWeightUp101Length ? element.GradeWeightUp101(index) : default;
    /// <summary>
    /// Reads the length once and uses it for both the empty test and the upper bound, length - 1.
    /// </summary>
    public static double ClampedGradeWeightUp101(this MasterMeditationSetting element, int index) => element.GradeWeightUp101Length is var length and not 0 ? element.GradeWeightUp101(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachGradeWeightPow101(this MasterMeditationSetting element) { for (var i = 0; i < element.GradeWeightPow101Length; i++) yield return element.GradeWeightPow101(i); }
    public static bool TryGetGradeWeightPow101(this MasterMeditationSetting element, int index, out double value) { value = element.SafeGetGradeWeightPow101(index); return index >= 0 && index < element.GradeWeightPow101Length; }
    /// <summary>
    /// As with GradeWeightPow, the 0 for an index out of range is not a neutral factor.
    /// </summary>
    public static double SafeGetGradeWeightPow101(this MasterMeditationSetting element, int index) => index >= 0 && index < element.GradeWeightPow101Length ? element.GradeWeightPow101(index) : default;
    /// <summary>
    /// Gives 0 for an empty list; otherwise a bad index falls on the first or last factor.
    /// </summary>
    public static double ClampedGradeWeightPow101(this MasterMeditationSetting element, int index) => element.GradeWeightPow101Length is var length and not 0 ? element.GradeWeightPow101(Math.Clamp(index, 0, length - 1)) : default;
}
