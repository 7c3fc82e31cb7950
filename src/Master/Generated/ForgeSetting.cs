// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Clocks in the forge.</summary>
public struct MasterForgeSetting : IRowHandle<MasterForgeSetting>
{
    /// <summary>
    /// Holds the buffer and the position the getters below read from. In a default struct its bb is
    /// null, so ByteBuffer is null too; that marks the fallback Root gives when it gets no row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterForgeSetting GetRootAsMasterForgeSetting(ByteBuffer buffer) => GetRootAsMasterForgeSetting(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: at position
    /// 0, a stored 16 puts the table at 16. row is passed by value, so only the returned struct
    /// points at the table.
    /// </summary>
    public static MasterForgeSetting GetRootAsMasterForgeSetting(ByteBuffer buffer, MasterForgeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterForgeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The 4 is a vtable offset: slot n is found at 4 + 2 * n, so slot 0 is 4 and slot 1 is 6.
    /// </summary>
    public readonly int MagicClockTime => __p.Int(4);
    public readonly int MagicClockAvailableTimeMin => __p.Int(6);

    public static Offset<MasterForgeSetting> CreateMasterForgeSetting(FlatBufferBuilder builder, int MagicClockTime, int MagicClockAvailableTimeMin)
    {
        StartMasterForgeSetting(builder);
        AddMagicClockAvailableTimeMin(builder, MagicClockAvailableTimeMin);
        AddMagicClockTime(builder, MagicClockTime);
        return EndMasterForgeSetting(builder);
    }

    /// <summary>
    /// The 2 is the number of slots, so the Add methods may use slots 0 and 1.
    /// </summary>
    public static void StartMasterForgeSetting(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterForgeSetting> EndMasterForgeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddMagicClockTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMagicClockAvailableTimeMin(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>Clocks in the forge.</summary>
public sealed class ForgeSettingRow : IRow<MasterForgeSetting>
{
    /// <summary>Hours for each.</summary>
    public int MagicClockTime;
    /// <summary>Seconds that must be left.</summary>
    public int MagicClockAvailableTimeMin;

    /// <summary>
    /// Null because the table has no key; Root reads it as a single row, not as a list.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterForgeSetting> Write(FlatBufferBuilder builder) => MasterForgeSetting.CreateMasterForgeSetting(
        builder,
        MagicClockTime,
        MagicClockAvailableTimeMin);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Clocks in the forge.</summary>
        public MasterForgeSetting ForgeSetting => _master.Row<MasterForgeSetting>(28) ?? default;
    }
}
