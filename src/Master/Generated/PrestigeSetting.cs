// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Prestige.</summary>
public struct MasterPrestigeSetting : IRowHandle<MasterPrestigeSetting>
{
    /// <summary>
    /// The fields are decoded from the buffer on each access; nothing is cached in the handle.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterPrestigeSetting GetRootAsMasterPrestigeSetting(ByteBuffer buffer) => GetRootAsMasterPrestigeSetting(buffer, default);
    /// <summary>
    /// Position plus the int stored there is where the root table starts. The passed row is a copy,
    /// so the caller must use the result.
    /// </summary>
    public static MasterPrestigeSetting GetRootAsMasterPrestigeSetting(ByteBuffer buffer, MasterPrestigeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterPrestigeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets 4, 6 and 8 belong to fields 0, 1 and 2, as used by AddRank, AddTimeLock and
    /// AddSoulDivider.
    /// </summary>
    public readonly int Rank => __p.Int(4);
    public readonly int TimeLock => __p.Int(6);
    public readonly int SoulDivider => __p.Int(8);

    /// <summary>
    /// All values are plain ints, so nothing has to be built before the table is opened. The Add
    /// calls must stay between the start and the end.
    /// </summary>
    public static Offset<MasterPrestigeSetting> CreateMasterPrestigeSetting(FlatBufferBuilder builder, int Rank, int TimeLock, int SoulDivider)
    {
        StartMasterPrestigeSetting(builder);
        AddSoulDivider(builder, SoulDivider);
        AddTimeLock(builder, TimeLock);
        AddRank(builder, Rank);
        return EndMasterPrestigeSetting(builder);
    }

    /// <summary>
    /// The 3 must cover the highest field index, 2, plus one.
    /// </summary>
    public static void StartMasterPrestigeSetting(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterPrestigeSetting> EndMasterPrestigeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value of 0 equals the default and is normally left out of the table.
    /// </summary>
    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTimeLock(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddSoulDivider(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
}

/// <summary>Prestige.</summary>
public sealed class PrestigeSettingRow : IRow<MasterPrestigeSetting>
{
    /// <summary>From this rank on.</summary>
    public int Rank;
    /// <summary>Seconds until the next.</summary>
    public int TimeLock;
    /// <summary>Power for one soul.</summary>
    public int SoulDivider;

    /// <summary>
    /// Root exposes one prestige row directly, without a lookup, so no key is needed.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The arguments are matched by position and all are int, so a swapped pair would still compile
    /// and store values under the wrong field.
    /// </summary>
    public Offset<MasterPrestigeSetting> Write(FlatBufferBuilder builder) => MasterPrestigeSetting.CreateMasterPrestigeSetting(
        builder,
        Rank,
        TimeLock,
        SoulDivider);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Prestige.</summary>
        public MasterPrestigeSetting PrestigeSetting => _master.Row<MasterPrestigeSetting>(18) ?? default;
    }
}
