// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Catching and exceeding.</summary>
public struct MasterDivineBeastSetting : IRowHandle<MasterDivineBeastSetting>
{
    private Table __p;

    /// <summary>
    /// Tells a real settings row from the default one that Root.DivineBeastSetting returns when the
    /// row is missing: the default has no buffer, so this is null.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDivineBeastSetting GetRootAsMasterDivineBeastSetting(ByteBuffer buffer) => GetRootAsMasterDivineBeastSetting(buffer, default);
    /// <summary>
    /// Follows the root offset, which is relative to the buffer's current position and not to its
    /// start. Moving the position before this call therefore changes which table is found.
    /// </summary>
    public static MasterDivineBeastSetting GetRootAsMasterDivineBeastSetting(ByteBuffer buffer, MasterDivineBeastSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Points this copy at a table and returns it by value, which lets the root reader do both in
    /// one expression.
    /// </summary>
    public MasterDivineBeastSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable offsets rise by 2 for each slot from 4 on, so the ten fields end at 4 + 2 * 9 = 22,
    /// where Ex4BattleBonus is read. An offset here and the slot in the matching Add method must
    /// change together.
    /// </summary>
    public readonly int CatchTime => __p.Int(4);
    public readonly double HpRatio => __p.Double(6);
    public readonly int ExMax => __p.Int(8);
    /// <summary>
    /// The index counts from 0 and has to stay below ExPointLength. Callers that can't promise this
    /// have SafeGetExPoint, TryGetExPoint and ClampedExPoint, which check the length first.
    /// </summary>
    public readonly int ExPoint(int j) => __p.IntAt(10, j);
    public readonly int ExPointLength => __p.Length(10);
    /// <summary>
    /// The 4 is the size of one int, so three entries cover 12 bytes. The array reader below takes
    /// the same size but returns whole ints.
    /// </summary>
    public readonly ArraySegment<byte>? GetExPointBytes() => __p.Bytes(10, 4);
    public readonly int[]? GetExPointArray() => __p.Array<int>(10, 4);
    public readonly int ExPointChargeBlessing => __p.Int(12);
    public readonly int ExPointChargeRuinShard => __p.Int(14);
    public readonly int ExStar(int j) => __p.IntAt(16, j);
    public readonly int ExStarLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetExStarBytes() => __p.Bytes(16, 4);
    public readonly int[]? GetExStarArray() => __p.Array<int>(16, 4);
    public readonly int ExRuinStone(int j) => __p.IntAt(18, j);
    public readonly int ExRuinStoneLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetExRuinStoneBytes() => __p.Bytes(18, 4);
    public readonly int[]? GetExRuinStoneArray() => __p.Array<int>(18, 4);
    public readonly double ExBattleBonus => __p.Double(20);
    public readonly double Ex4BattleBonus => __p.Double(22);

    /// <summary>
    /// The three vectors must be finished in the builder before this call, since a vector can't be
    /// started inside an open table. Only their offsets are stored here.
    /// </summary>
    public static Offset<MasterDivineBeastSetting> CreateMasterDivineBeastSetting(FlatBufferBuilder builder, int CatchTime, double HpRatio, int ExMax, VectorOffset ExPoint, int ExPointChargeBlessing, int ExPointChargeRuinShard, VectorOffset ExStar, VectorOffset ExRuinStone, double ExBattleBonus, double Ex4BattleBonus)
    {
        StartMasterDivineBeastSetting(builder);
        // The three doubles come first and the four-byte ints and offsets after them, each group
        // from the highest slot down. Grouping by size avoids padding between fields.
        AddEx4BattleBonus(builder, Ex4BattleBonus);
        AddExBattleBonus(builder, ExBattleBonus);
        AddHpRatio(builder, HpRatio);
        AddExRuinStone(builder, ExRuinStone);
        AddExStar(builder, ExStar);
        AddExPointChargeRuinShard(builder, ExPointChargeRuinShard);
        AddExPointChargeBlessing(builder, ExPointChargeBlessing);
        AddExPoint(builder, ExPoint);
        AddExMax(builder, ExMax);
        AddCatchTime(builder, CatchTime);
        return EndMasterDivineBeastSetting(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 9. A further field needs a larger count here as well as its own Add
    /// method and reader.
    /// </summary>
    public static void StartMasterDivineBeastSetting(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterDivineBeastSetting> EndMasterDivineBeastSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A 0 equals the default and is normally left out of the table, so the stored bytes don't show
    /// whether 0 was set or the field was skipped.
    /// </summary>
    public static void AddCatchTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddHpRatio(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddExMax(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Stores the position of a vector already written, not its items. An offset of 0 leaves the
    /// slot empty.
    /// </summary>
    public static void AddExPoint(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Arguments are element size, count and alignment. When filling the vector by hand, add the
    /// items last to first, because the builder grows towards the front of its buffer, and end the
    /// vector before starting the table.
    /// </summary>
    public static void StartExPointVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateExPointVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same items as CreateExPointVector but hands them over as a block, with 4 as the
    /// size of each int.
    /// </summary>
    public static VectorOffset CreateExPointVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddExPointChargeBlessing(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddExPointChargeRuinShard(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddExStar(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartExStarVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateExStarVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateExStarVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddExRuinStone(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartExRuinStoneVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateExRuinStoneVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateExRuinStoneVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddExBattleBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddEx4BattleBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
}

/// <summary>Catching and exceeding.</summary>
public sealed class DivineBeastSettingRow : IRow<MasterDivineBeastSetting>
{
    /// <summary>Seconds.</summary>
    public int CatchTime;
    /// <summary>Its share of the hit points of all bricks.</summary>
    public double HpRatio;
    /// <summary>Highest exceed level.</summary>
    public int ExMax;
    /// <summary>Points for each exceed level.</summary>
    public List<int> ExPoint = [];
    /// <summary>Blessings for one point, up to exceed level 2.</summary>
    public int ExPointChargeBlessing;
    /// <summary>Ruin shards for one point, from 3 on.</summary>
    public int ExPointChargeRuinShard;
    /// <summary>Stars for each of the first three exceed levels.</summary>
    public List<int> ExStar = [];
    /// <summary>Ruin stones by exceed level, used from 3 on.</summary>
    public List<int> ExRuinStone = [];
    /// <summary>Factor on its battle stats from exceed level 2.</summary>
    public double ExBattleBonus;
    /// <summary>Factor on all beasts' battle stats from exceed level 4.</summary>
    public double Ex4BattleBonus;

    /// <summary>
    /// Settings are one row fetched by itself, so there is no key to look it up by.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Each list is turned into a vector while the arguments are evaluated. All three are thus
    /// complete before the table is started; moving these calls inside it would break the builder's
    /// nesting rule.
    /// </summary>
    public Offset<MasterDivineBeastSetting> Write(FlatBufferBuilder builder) => MasterDivineBeastSetting.CreateMasterDivineBeastSetting(
        builder,
        CatchTime,
        HpRatio,
        ExMax,
        builder.List(ExPoint),
        ExPointChargeBlessing,
        ExPointChargeRuinShard,
        builder.List(ExStar),
        builder.List(ExRuinStone),
        ExBattleBonus,
        Ex4BattleBonus);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Catching and exceeding.</summary>
        public MasterDivineBeastSetting DivineBeastSetting => _master.Row<MasterDivineBeastSetting>(26) ?? default;
    }

    /// <summary>
    /// Runs lazily: the buffer is read as the caller steps through, and an empty list yields
    /// nothing.
    /// </summary>
    public static IEnumerable<int> ForEachExPoint(this MasterDivineBeastSetting element) { for (var i = 0; i < element.ExPointLength; i++) yield return element.ExPoint(i); }
    /// <summary>
    /// On a bad index the value is 0 and the result false. A stored 0 gives the same value with
    /// true, so only the result tells the two apart.
    /// </summary>
    public static bool TryGetExPoint(this MasterDivineBeastSetting element, int index, out int value) { value = element.SafeGetExPoint(index); return index >= 0 && index < element.ExPointLength; }
    /// <summary>
    /// The range test comes first and short-circuits, so the vector is not read for a negative
    /// index or one at or past the length; those give 0.
    /// </summary>
    public static int SafeGetExPoint(this MasterDivineBeastSetting element, int index) => index >= 0 && index < element.ExPointLength ? element.ExPoint(index) : default;
    /// <summary>
    /// Pulls an index to the nearest end: with 3 entries, -1 reads entry 0 and 7 reads entry 2. The
    /// check for 0 is needed because Math.Clamp throws when its upper bound, here length - 1, falls
    /// below its lower one; an empty list gives 0 instead.
    /// </summary>
    public static int ClampedExPoint(this MasterDivineBeastSetting element, int index) => element.ExPointLength is var length and not 0 ? element.ExPoint(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachExStar(this MasterDivineBeastSetting element) { for (var i = 0; i < element.ExStarLength; i++) yield return element.ExStar(i); }
    public static bool TryGetExStar(this MasterDivineBeastSetting element, int index, out int value) { value = element.SafeGetExStar(index); return index >= 0 && index < element.ExStarLength; }
    public static int SafeGetExStar(this MasterDivineBeastSetting element, int index) => index >= 0 && index < element.ExStarLength ? element.ExStar(index) : default;
    /// <summary>
    /// With three stars stored, index 3 repeats the last entry, where SafeGetExStar would return 0.
    /// Choose between them by whether running past the end should hold the last value or count as
    /// nothing.
    /// </summary>
    public static int ClampedExStar(this MasterDivineBeastSetting element, int index) => element.ExStarLength is var length and not 0 ? element.ExStar(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachExRuinStone(this MasterDivineBeastSetting element) { for (var i = 0; i < element.ExRuinStoneLength; i++) yield return element.ExRuinStone(i); }
    public static bool TryGetExRuinStone(this MasterDivineBeastSetting element, int index, out int value) { value = element.SafeGetExRuinStone(index); return index >= 0 && index < element.ExRuinStoneLength; }
    /// <summary>
    /// Returns 0 both for a stored 0 and for an index outside the list; use TryGetExRuinStone where
    /// that difference matters.
    /// </summary>
    public static int SafeGetExRuinStone(this MasterDivineBeastSetting element, int index) => index >= 0 && index < element.ExRuinStoneLength ? element.ExRuinStone(index) : default;
    public static int ClampedExRuinStone(this MasterDivineBeastSetting element, int index) => element.ExRuinStoneLength is var length and not 0 ? element.ExRuinStone(Math.Clamp(index, 0, length - 1)) : default;
}
