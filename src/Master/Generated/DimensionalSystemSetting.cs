// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Slots of dimensional systems.</summary>
public struct MasterDimensionalSystemSetting : IRowHandle<MasterDimensionalSystemSetting>
{
    /// <summary>
    /// The handle holds only a buffer reference and a table position, so copying the struct copies
    /// no row data and both copies read the same bytes.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionalSystemSetting GetRootAsMasterDimensionalSystemSetting(ByteBuffer buffer) => GetRootAsMasterDimensionalSystemSetting(buffer, default);
    /// <summary>
    /// The int stored at the buffer's position is relative to that position, so the two are added:
    /// position 0 holding 16 puts the table at 16. The row argument is a copy, so callers must use
    /// the returned handle.
    /// </summary>
    public static MasterDimensionalSystemSetting GetRootAsMasterDimensionalSystemSetting(ByteBuffer buffer, MasterDimensionalSystemSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionalSystemSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// 4 is the vtable offset of slot 0, since a slot sits at 4 + 2 * slot; it must stay in step
    /// with the 0 in AddUnlockCost.
    /// </summary>
    public readonly int UnlockCost(int j) => __p.IntAt(4, j);
    public readonly int UnlockCostLength => __p.Length(4);
    public readonly ArraySegment<byte>? GetUnlockCostBytes() => __p.Bytes(4, 4);
    public readonly int[]? GetUnlockCostArray() => __p.Array<int>(4, 4);

    /// <summary>
    /// The vector must be finished before this call, because the builder can't start a vector while
    /// a table is open.
    /// </summary>
    public static Offset<MasterDimensionalSystemSetting> CreateMasterDimensionalSystemSetting(FlatBufferBuilder builder, VectorOffset UnlockCost)
    {
        StartMasterDimensionalSystemSetting(builder);
        AddUnlockCost(builder, UnlockCost);
        return EndMasterDimensionalSystemSetting(builder);
    }

    public static void StartMasterDimensionalSystemSetting(FlatBufferBuilder builder) => builder.StartTable(1);
    public static Offset<MasterDimensionalSystemSetting> EndMasterDimensionalSystemSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddUnlockCost(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// The builder fills its buffer from back to front, so after this call the items must be added
    /// last to first.
    /// </summary>
    public static void StartUnlockCostVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUnlockCostVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateUnlockCostVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
}

/// <summary>Slots of dimensional systems.</summary>
public sealed class DimensionalSystemSettingRow : IRow<MasterDimensionalSystemSetting>
{
    /// <summary>Prism crystals for each further slot of a system; nine entries.</summary>
    public List<int> UnlockCost = [];

    /// <summary>
    /// This row has no key; Root fetches it by table number alone and falls back to a default
    /// handle, whose ByteBuffer is null.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterDimensionalSystemSetting> Write(FlatBufferBuilder builder) => MasterDimensionalSystemSetting.CreateMasterDimensionalSystemSetting(
        builder,
        builder.List(UnlockCost));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Slots of dimensional systems.</summary>
        public MasterDimensionalSystemSetting DimensionalSystemSetting => _master.Row<MasterDimensionalSystemSetting>(82) ?? default;
    }

    public static IEnumerable<int> ForEachUnlockCost(this MasterDimensionalSystemSetting element) { for (var i = 0; i < element.UnlockCostLength; i++) yield return element.UnlockCost(i); }
    /// <summary>
    /// The result tells a stored 0 from a missing entry, as value is 0 in both cases.
    /// </summary>
    public static bool TryGetUnlockCost(this MasterDimensionalSystemSetting element, int index, out int value) { value = element.SafeGetUnlockCost(index); return index >= 0 && index < element.UnlockCostLength; }
    public static int SafeGetUnlockCost(this MasterDimensionalSystemSetting element, int index) => index >= 0 && index < element.UnlockCostLength ? element.UnlockCost(index) : default;
    /// <summary>
    /// An empty list is handled first because Math.Clamp throws when its upper bound, here -1, is
    /// below 0. With nine entries, index 12 reads entry 8 and index -1 reads entry 0.
    /// </summary>
    public static int ClampedUnlockCost(this MasterDimensionalSystemSetting element, int index) => element.UnlockCostLength is var length and not 0 ? element.UnlockCost(Math.Clamp(index, 0, length - 1)) : default;
}
