// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The box of special buffs.</summary>
public struct MasterBuffBoxSetting : IRowHandle<MasterBuffBoxSetting>
{
    /// <summary>
    /// The buffer and the position of the row's table; a default struct has neither set to a real
    /// row.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Gives null for a default struct. Root.BuffBoxSetting falls back to one when its row is null,
    /// so this is the way to notice that.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBuffBoxSetting GetRootAsMasterBuffBoxSetting(ByteBuffer buffer) => GetRootAsMasterBuffBoxSetting(buffer, default);
    /// <summary>
    /// The root offset is relative, so buffer.Position is added back: 20 stored at position 4 leads
    /// to a table at 24.
    /// </summary>
    public static MasterBuffBoxSetting GetRootAsMasterBuffBoxSetting(ByteBuffer buffer, MasterBuffBoxSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterBuffBoxSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// PointTime and TimeAdd belong together, a price in event points and the seconds it buys;
    /// PointLevelUp is the price of a level. The vtable offsets 4 to 10 match slots 0 to 3 of the
    /// Add methods.
    /// </summary>
    public readonly int PointTime => __p.Int(4);
    public readonly int TimeAdd => __p.Int(6);
    public readonly int PointLevelUp => __p.Int(8);
    public readonly int LevelMax => __p.Int(10);

    public static Offset<MasterBuffBoxSetting> CreateMasterBuffBoxSetting(FlatBufferBuilder builder, int PointTime, int TimeAdd, int PointLevelUp, int LevelMax)
    {
        StartMasterBuffBoxSetting(builder);
        // Slots are filled from last to first. As all four are ints of the same size, no padding
        // is needed between them.
        AddLevelMax(builder, LevelMax);
        AddPointLevelUp(builder, PointLevelUp);
        AddTimeAdd(builder, TimeAdd);
        AddPointTime(builder, PointTime);
        return EndMasterBuffBoxSetting(builder);
    }

    /// <summary>
    /// Four slots, 0 to 3; raise the count when a slot is added.
    /// </summary>
    public static void StartMasterBuffBoxSetting(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterBuffBoxSetting> EndMasterBuffBoxSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddPointTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTimeAdd(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddPointLevelUp(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
}

/// <summary>The box of special buffs.</summary>
public sealed class BuffBoxSettingRow : IRow<MasterBuffBoxSetting>
{
    /// <summary>Event points for more time.</summary>
    public int PointTime;
    /// <summary>Seconds.</summary>
    public int TimeAdd;
    /// <summary>Event points for a level.</summary>
    public int PointLevelUp;
    /// <summary>
    /// Goes into slot 3 as it is; Write applies no limit, and a 0 is normally left out of the table
    /// as the default.
    /// </summary>
    public int LevelMax;

    /// <summary>
    /// Null because there is one row and nothing to look up; Root offers it as a property.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Passes four ints by position, so their order must follow CreateMasterBuffBoxSetting; the
    /// compiler can't catch a swap.
    /// </summary>
    public Offset<MasterBuffBoxSetting> Write(FlatBufferBuilder builder) => MasterBuffBoxSetting.CreateMasterBuffBoxSetting(
        builder,
        PointTime,
        TimeAdd,
        PointLevelUp,
        LevelMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The box of special buffs.</summary>
        public MasterBuffBoxSetting BuffBoxSetting => _master.Row<MasterBuffBoxSetting>(96) ?? default;
    }
}
