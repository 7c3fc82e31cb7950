// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The dive's wheel of life.</summary>
public struct MasterModeContentDimensionSetting : IRowHandle<MasterModeContentDimensionSetting>
{
    /// <summary>
    /// A default handle has no buffer here, and that is what Root hands out when _master.Row gives
    /// null; test ByteBuffer for null before reading.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterModeContentDimensionSetting GetRootAsMasterModeContentDimensionSetting(ByteBuffer buffer) => GetRootAsMasterModeContentDimensionSetting(buffer, default);
    /// <summary>
    /// Follows the root offset: the stored int counts from the buffer's own position, so both are
    /// added. Position 8 holding 12 gives a table at 20.
    /// </summary>
    public static MasterModeContentDimensionSetting GetRootAsMasterModeContentDimensionSetting(ByteBuffer buffer, MasterModeContentDimensionSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterModeContentDimensionSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Comes back as text, since a LargeNumber is stored as a string; the caller has to parse it.
    /// </summary>
    public readonly string? DStoneDivider => __p.Text(4);
    public readonly ArraySegment<byte>? GetDStoneDividerBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetDStoneDividerArray() => __p.Array<byte>(4, 1);

    public static Offset<MasterModeContentDimensionSetting> CreateMasterModeContentDimensionSetting(FlatBufferBuilder builder, StringOffset DStoneDivider)
    {
        StartMasterModeContentDimensionSetting(builder);
        // The one field: slot 0 here, and vtable offset 4 in the accessor.
        AddDStoneDivider(builder, DStoneDivider);
        return EndMasterModeContentDimensionSetting(builder);
    }

    public static void StartMasterModeContentDimensionSetting(FlatBufferBuilder builder) => builder.StartTable(1);
    public static Offset<MasterModeContentDimensionSetting> EndMasterModeContentDimensionSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 equals the default and is left out, so the field is absent.
    /// </summary>
    public static void AddDStoneDivider(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
}

/// <summary>The dive's wheel of life.</summary>
public sealed class ModeContentDimensionSettingRow : IRow<MasterModeContentDimensionSetting>
{
    /// <summary>Soul from which dimension stones come.</summary>
    public LargeNumber? DStoneDivider;

    /// <summary>
    /// No key: Root reads this table as a single row and offers no lookup.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The number is turned into a string before Create opens the table, because FlatBuffers
    /// doesn't allow a string to be built inside one.
    /// </summary>
    public Offset<MasterModeContentDimensionSetting> Write(FlatBufferBuilder builder) => MasterModeContentDimensionSetting.CreateMasterModeContentDimensionSetting(
        builder,
        builder.Text(DStoneDivider));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The dive's wheel of life.</summary>
        public MasterModeContentDimensionSetting ModeContentDimensionSetting => _master.Row<MasterModeContentDimensionSetting>(44) ?? default;
    }
}
