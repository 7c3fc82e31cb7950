// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Slots of mystic cubes.</summary>
public struct MasterMysticCubeSetting : IRowHandle<MasterMysticCubeSetting>
{
    /// <summary>
    /// Holds the struct's whole state, a buffer and the table's position in it. The getters go back
    /// to that buffer on each call, so copying a handle copies no row data.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMysticCubeSetting GetRootAsMasterMysticCubeSetting(ByteBuffer buffer) => GetRootAsMasterMysticCubeSetting(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: position 0
    /// holding 16 gives a table at 16. The row comes in by value, so only the returned handle is
    /// assigned.
    /// </summary>
    public static MasterMysticCubeSetting GetRootAsMasterMysticCubeSetting(ByteBuffer buffer, MasterMysticCubeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMysticCubeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// FlatBuffers puts slot n at vtable offset 4 + 2 * n, so 4 here is slot 0 and must match the
    /// slot in AddUnlockCost.
    /// </summary>
    public readonly int UnlockCost(int j) => __p.IntAt(4, j);
    public readonly int UnlockCostLength => __p.Length(4);
    public readonly ArraySegment<byte>? GetUnlockCostBytes() => __p.Bytes(4, 4);
    public readonly int[]? GetUnlockCostArray() => __p.Array<int>(4, 4);

    public static Offset<MasterMysticCubeSetting> CreateMasterMysticCubeSetting(FlatBufferBuilder builder, VectorOffset UnlockCost)
    {
        // The vector must be finished before this call, because FlatBuffers allows no nested
        // building. Write meets this by evaluating builder.List as an argument.
        StartMasterMysticCubeSetting(builder);
        AddUnlockCost(builder, UnlockCost);
        return EndMasterMysticCubeSetting(builder);
    }

    public static void StartMasterMysticCubeSetting(FlatBufferBuilder builder) => builder.StartTable(1);
    public static Offset<MasterMysticCubeSetting> EndMasterMysticCubeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddUnlockCost(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// After this the caller adds the ints last to first, since the builder grows downwards, and
    /// then ends the vector.
    /// </summary>
    public static void StartUnlockCostVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUnlockCostVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateUnlockCostVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
}

/// <summary>Slots of mystic cubes.</summary>
public sealed class MysticCubeSettingRow : IRow<MasterMysticCubeSetting>
{
    /// <summary>Prism crystals for each further slot of a cube; nine entries.</summary>
    public List<int> UnlockCost = [];

    object? IRow.Key => null;

    public Offset<MasterMysticCubeSetting> Write(FlatBufferBuilder builder) => MasterMysticCubeSetting.CreateMasterMysticCubeSetting(
        builder,
        builder.List(UnlockCost));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Slots of mystic cubes.</summary>
        public MasterMysticCubeSetting MysticCubeSetting => _master.Row<MasterMysticCubeSetting>(68) ?? default;
    }

    public static IEnumerable<int> ForEachUnlockCost(this MasterMysticCubeSetting element) { for (var i = 0; i < element.UnlockCostLength; i++) yield return element.UnlockCost(i); }
    /// <summary>
    /// When this returns false, value is 0. A stored 0 returns true, a difference that
    /// SafeGetUnlockCost alone can't show.
    /// </summary>
    public static bool TryGetUnlockCost(this MasterMysticCubeSetting element, int index, out int value) { value = element.SafeGetUnlockCost(index); return index >= 0 && index < element.UnlockCostLength; }
    public static int SafeGetUnlockCost(this MasterMysticCubeSetting element, int index) => index >= 0 && index < element.UnlockCostLength ? element.UnlockCost(index) : default;
    /// <summary>
    /// With nine entries, index 12 reads entry 8 and index -3 reads entry 0. Length 0 has to be
    /// ruled out first, as Math.Clamp throws when its maximum is -1.
    /// </summary>
    public static int ClampedUnlockCost(this MasterMysticCubeSetting element, int index) => element.UnlockCostLength is var length and not 0 ? element.UnlockCost(Math.Clamp(index, 0, length - 1)) : default;
}
