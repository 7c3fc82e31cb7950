// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The main board.</summary>
public struct MasterGameSetting : IRowHandle<MasterGameSetting>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGameSetting GetRootAsMasterGameSetting(ByteBuffer buffer) => GetRootAsMasterGameSetting(buffer, default);
    public static MasterGameSetting GetRootAsMasterGameSetting(ByteBuffer buffer, MasterGameSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterGameSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int BlockFieldLevelRange => __p.Int(4);
    /// <summary>
    /// Passes j on without testing it. Callers who cannot be sure that it lies from 0 to
    /// BlockChanceWeightsLength - 1 should use the SafeGet, TryGet or Clamped extension below.
    /// </summary>
    public readonly float BlockChanceWeights(int j) => __p.FloatAt(6, j);
    /// <summary>
    /// Number of floats, not bytes; the extension methods take it as their upper bound.
    /// </summary>
    public readonly int BlockChanceWeightsLength => __p.Length(6);
    /// <summary>
    /// The 4 is the size of a float in bytes, so three weights take 12 bytes. The result may be
    /// null.
    /// </summary>
    public readonly ArraySegment<byte>? GetBlockChanceWeightsBytes() => __p.Bytes(6, 4);
    public readonly float[]? GetBlockChanceWeightsArray() => __p.Array<float>(6, 4);
    public readonly float HighBlockChanceWeights(int j) => __p.FloatAt(8, j);
    public readonly int HighBlockChanceWeightsLength => __p.Length(8);
    public readonly ArraySegment<byte>? GetHighBlockChanceWeightsBytes() => __p.Bytes(8, 4);
    public readonly float[]? GetHighBlockChanceWeightsArray() => __p.Array<float>(8, 4);
    public readonly int HighBlockChancePeriod => __p.Int(10);
    public readonly float AutoTapSpeed => __p.Float(12);
    public readonly float BoardChangeTime => __p.Float(14);

    /// <summary>
    /// The two vectors have the same offset type and are easy to swap unnoticed, as are the two
    /// floats at the end. Both vectors must be finished before this call, because it opens a table.
    /// </summary>
    public static Offset<MasterGameSetting> CreateMasterGameSetting(FlatBufferBuilder builder, int BlockFieldLevelRange, VectorOffset BlockChanceWeights, VectorOffset HighBlockChanceWeights, int HighBlockChancePeriod, float AutoTapSpeed, float BoardChangeTime)
    {
        StartMasterGameSetting(builder);
        AddBoardChangeTime(builder, BoardChangeTime);
        AddAutoTapSpeed(builder, AutoTapSpeed);
        AddHighBlockChancePeriod(builder, HighBlockChancePeriod);
        // Stores only a reference to the vector built earlier; the weights themselves lie outside
        // the table.
        AddHighBlockChanceWeights(builder, HighBlockChanceWeights);
        AddBlockChanceWeights(builder, BlockChanceWeights);
        AddBlockFieldLevelRange(builder, BlockFieldLevelRange);
        return EndMasterGameSetting(builder);
    }

    /// <summary>
    /// Six slots, 0 to 5, and a vector takes one slot however many weights it has.
    /// </summary>
    public static void StartMasterGameSetting(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterGameSetting> EndMasterGameSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddBlockFieldLevelRange(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBlockChanceWeights(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(1, value.Value, 0);
    /// <summary>
    /// Arguments are element size, count and alignment. The builder fills its buffer from the back,
    /// so after this the floats must be added last to first, followed by EndVector; exactly count
    /// of them are needed.
    /// </summary>
    public static void StartBlockChanceWeightsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Does the whole job of starting, filling and ending the vector, so it needs no
    /// StartBlockChanceWeightsVector before it. Call it while no table is open.
    /// </summary>
    public static VectorOffset CreateBlockChanceWeightsVector(FlatBufferBuilder builder, float[] items) => builder.Vector(items);
    public static VectorOffset CreateBlockChanceWeightsVectorBlock(FlatBufferBuilder builder, float[] items) => builder.VectorBlock(items, 4);
    public static void AddHighBlockChanceWeights(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void StartHighBlockChanceWeightsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateHighBlockChanceWeightsVector(FlatBufferBuilder builder, float[] items) => builder.Vector(items);
    public static VectorOffset CreateHighBlockChanceWeightsVectorBlock(FlatBufferBuilder builder, float[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// 0 means never and is also the default, so a period of 0 normally leaves the slot empty
    /// without changing its meaning.
    /// </summary>
    public static void AddHighBlockChancePeriod(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddAutoTapSpeed(FlatBufferBuilder builder, float value) => builder.AddFloat(4, value, 0);
    public static void AddBoardChangeTime(FlatBufferBuilder builder, float value) => builder.AddFloat(5, value, 0);
}

/// <summary>The main board.</summary>
public sealed class GameSettingRow : IRow<MasterGameSetting>
{
    /// <summary>How many fields share a board's bricks.</summary>
    public int BlockFieldLevelRange;
    /// <summary>Weight of each field's brick, oldest first.</summary>
    public List<float> BlockChanceWeights = [];
    /// <summary>The same for every high board.</summary>
    public List<float> HighBlockChanceWeights = [];
    /// <summary>Every how many boards one is high; 0 is never.</summary>
    public int HighBlockChancePeriod;
    /// <summary>Rate of the auto-tap.</summary>
    public float AutoTapSpeed;
    /// <summary>Seconds from choosing a field to being there.</summary>
    public float BoardChangeTime;

    /// <summary>
    /// A settings row is not looked up; Root.GameSetting returns the single row, or an empty struct
    /// if there is none.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// builder.List runs for both lists before CreateMasterGameSetting starts the table, as nested
    /// vectors would be refused. The lists start out empty rather than null, so a row with no
    /// weights set can still be written.
    /// </summary>
    public Offset<MasterGameSetting> Write(FlatBufferBuilder builder) => MasterGameSetting.CreateMasterGameSetting(
        builder,
        BlockFieldLevelRange,
        builder.List(BlockChanceWeights),
        builder.List(HighBlockChanceWeights),
        HighBlockChancePeriod,
        AutoTapSpeed,
        BoardChangeTime);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The main board.</summary>
        public MasterGameSetting GameSetting => _master.Row<MasterGameSetting>(10) ?? default;
    }

    /// <summary>
    /// An iterator, so nothing is read until the caller enumerates, and each new enumeration reads
    /// the buffer again. With length 0 it yields nothing.
    /// </summary>
    public static IEnumerable<float> ForEachBlockChanceWeights(this MasterGameSetting element) { for (var i = 0; i < element.BlockChanceWeightsLength; i++) yield return element.BlockChanceWeights(i); }
    /// <summary>
    /// Out of range, value is 0 and the result false. A stored weight of 0 also gives 0 but returns
    /// true, so only the bool tells the two apart.
    /// </summary>
    public static bool TryGetBlockChanceWeights(this MasterGameSetting element, int index, out float value) { value = element.SafeGetBlockChanceWeights(index); return index >= 0 && index < element.BlockChanceWeightsLength; }
    /// <summary>
    /// With three weights, indexes 0 to 2 read the buffer, while -1 and 3 give 0. The test comes
    /// first, so the unchecked getter is never reached with a bad index.
    /// </summary>
    public static float SafeGetBlockChanceWeights(this MasterGameSetting element, int index) => index >= 0 && index < element.BlockChanceWeightsLength ? element.BlockChanceWeights(index) : default;
    /// <summary>
    /// With three weights, index 5 gives the last one and -1 the first. The test for length 0 is
    /// required: Math.Clamp would get an upper limit of -1, below its lower limit of 0, and throw.
    /// </summary>
    public static float ClampedBlockChanceWeights(this MasterGameSetting element, int index) => element.BlockChanceWeightsLength is var length and not 0 ? element.BlockChanceWeights(Math.Clamp(index, 0, length - 1)) : default;
    /// <summary>
    /// The length is read again at each step, and the loop ends before index equals it, so the
    /// getter gets only valid indexes.
    /// </summary>
    public static IEnumerable<float> ForEachHighBlockChanceWeights(this MasterGameSetting element) { for (var i = 0; i < element.HighBlockChanceWeightsLength; i++) yield return element.HighBlockChanceWeights(i); }
    public static bool TryGetHighBlockChanceWeights(this MasterGameSetting element, int index, out float value) { value = element.SafeGetHighBlockChanceWeights(index); return index >= 0 && index < element.HighBlockChanceWeightsLength; }
    /// <summary>
    /// Returns 0 for a bad index, which as a weight cannot be told from a stored 0; use
    /// TryGetHighBlockChanceWeights where that matters.
    /// </summary>
    public static float SafeGetHighBlockChanceWeights(this MasterGameSetting element, int index) => index >= 0 && index < element.HighBlockChanceWeightsLength ? element.HighBlockChanceWeights(index) : default;
    /// <summary>
    /// Uses this vector's own length, which need not equal that of BlockChanceWeights: the same
    /// index may be clamped here and not there.
    /// </summary>
    public static float ClampedHighBlockChanceWeights(this MasterGameSetting element, int index) => element.HighBlockChanceWeightsLength is var length and not 0 ? element.HighBlockChanceWeights(Math.Clamp(index, 0, length - 1)) : default;
}
