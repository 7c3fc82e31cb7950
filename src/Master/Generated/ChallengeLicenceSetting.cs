// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The licence challenge.</summary>
public struct MasterChallengeLicenceSetting : IRowHandle<MasterChallengeLicenceSetting>
{
    /// <summary>
    /// Where this row's table starts and which buffer it lies in. The struct copies no values out:
    /// PlayTime is read from the buffer when asked for, so the bytes must stay unchanged while the
    /// row is in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null in a default row, which is what Root.ChallengeLicenceSetting gives when _master.Row
    /// returns null.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterChallengeLicenceSetting GetRootAsMasterChallengeLicenceSetting(ByteBuffer buffer) => GetRootAsMasterChallengeLicenceSetting(buffer, default);
    /// <summary>
    /// The int at the buffer's position is an offset counted from that same position: with position
    /// 8 and a stored 16, the table is at 24. The row comes in by value, so the caller's own struct
    /// stays as it was and the bound one is the return value.
    /// </summary>
    public static MasterChallengeLicenceSetting GetRootAsMasterChallengeLicenceSetting(ByteBuffer buffer, MasterChallengeLicenceSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterChallengeLicenceSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot n is read at vtable offset 4 + 2 * n, so 4 here must stay paired with slot 0 in
    /// AddPlayTime.
    /// </summary>
    public readonly int PlayTime => __p.Int(4);

    public static Offset<MasterChallengeLicenceSetting> CreateMasterChallengeLicenceSetting(FlatBufferBuilder builder, int PlayTime)
    {
        StartMasterChallengeLicenceSetting(builder);
        AddPlayTime(builder, PlayTime);
        return EndMasterChallengeLicenceSetting(builder);
    }

    public static void StartMasterChallengeLicenceSetting(FlatBufferBuilder builder) => builder.StartTable(1);
    public static Offset<MasterChallengeLicenceSetting> EndMasterChallengeLicenceSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value equal to the last argument is left out unless the builder forces defaults, so a
    /// PlayTime of 0 takes up no field.
    /// </summary>
    public static void AddPlayTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
}

/// <summary>The licence challenge.</summary>
public sealed class ChallengeLicenceSettingRow : IRow<MasterChallengeLicenceSetting>
{
    /// <summary>Seconds.</summary>
    public int PlayTime;

    /// <summary>
    /// The row has no key field; the setting is a single row, fetched by table number and not by
    /// key.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterChallengeLicenceSetting> Write(FlatBufferBuilder builder) => MasterChallengeLicenceSetting.CreateMasterChallengeLicenceSetting(
        builder,
        PlayTime);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The licence challenge.</summary>
        public MasterChallengeLicenceSetting ChallengeLicenceSetting => _master.Row<MasterChallengeLicenceSetting>(34) ?? default;
    }
}
