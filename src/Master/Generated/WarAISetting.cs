// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The war AI.</summary>
public struct MasterWarAISetting : IRowHandle<MasterWarAISetting>
{
    /// <summary>
    /// The settings handle is as light as any row's: it refers to the buffer and holds no values of
    /// its own.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Worth checking for null here, since Root.WarAISetting falls back to a default handle when
    /// there is no row, and such a handle has no buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWarAISetting GetRootAsMasterWarAISetting(ByteBuffer buffer) => GetRootAsMasterWarAISetting(buffer, default);
    /// <summary>
    /// Sums the stored distance and the position it was read from, so it also works when the data
    /// doesn't begin at byte 0 of the buffer.
    /// </summary>
    public static MasterWarAISetting GetRootAsMasterWarAISetting(ByteBuffer buffer, MasterWarAISetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterWarAISetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int MaxRank => __p.Int(4);
    /// <summary>
    /// Text for a LargeNumber, with null for a missing value. Its partner RankExpSciencePointUp is
    /// a plain double and needs no parsing.
    /// </summary>
    public readonly string? RankExpSciencePoint => __p.Text(6);
    public readonly ArraySegment<byte>? GetRankExpSciencePointBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetRankExpSciencePointArray() => __p.Array<byte>(6, 1);
    public readonly double RankExpSciencePointUp => __p.Double(8);
    public readonly string? RankExpPower => __p.Text(10);
    public readonly ArraySegment<byte>? GetRankExpPowerBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetRankExpPowerArray() => __p.Array<byte>(10, 1);
    public readonly double RankExpPowerUp => __p.Double(12);
    public readonly double RankExpPowerUpPow => __p.Double(14);
    public readonly double LearningBonus => __p.Double(16);
    public readonly int LearningTime => __p.Int(18);
    /// <summary>
    /// Slot 8 and so offset 20, the last entry of the nine.
    /// </summary>
    public readonly double RankBonus => __p.Double(20);

    /// <summary>
    /// RankExpPowerUp, RankExpPowerUpPow and LearningBonus are three doubles in a row, so a wrong
    /// order compiles without a warning. Both text offsets must exist before the call.
    /// </summary>
    public static Offset<MasterWarAISetting> CreateMasterWarAISetting(FlatBufferBuilder builder, int MaxRank, StringOffset RankExpSciencePoint, double RankExpSciencePointUp, StringOffset RankExpPower, double RankExpPowerUp, double RankExpPowerUpPow, double LearningBonus, int LearningTime, double RankBonus)
    {
        StartMasterWarAISetting(builder);
        // The five doubles go in before the four-byte fields to limit padding. Since each Add
        // method carries its own slot, this order may differ from that of the parameters.
        AddRankBonus(builder, RankBonus);
        AddLearningBonus(builder, LearningBonus);
        AddRankExpPowerUpPow(builder, RankExpPowerUpPow);
        AddRankExpPowerUp(builder, RankExpPowerUp);
        AddRankExpSciencePointUp(builder, RankExpSciencePointUp);
        AddLearningTime(builder, LearningTime);
        AddRankExpPower(builder, RankExpPower);
        AddRankExpSciencePoint(builder, RankExpSciencePoint);
        AddMaxRank(builder, MaxRank);
        return EndMasterWarAISetting(builder);
    }

    /// <summary>
    /// Nine slots, 0 to 8; a tenth field needs 10 here, a new slot at the end and a reader at
    /// offset 22.
    /// </summary>
    public static void StartMasterWarAISetting(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterWarAISetting> EndMasterWarAISetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Expects the offset that builder.Text returned for the same builder; 0 means no text and
    /// stores nothing.
    /// </summary>
    public static void AddRankExpSciencePoint(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRankExpSciencePointUp(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddRankExpPower(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddRankExpPowerUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRankExpPowerUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddLearningBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    /// <summary>
    /// Time is kept as a whole number, so a fraction of a second can't be stored.
    /// </summary>
    public static void AddLearningTime(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddRankBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
}

/// <summary>The war AI.</summary>
public sealed class WarAISettingRow : IRow<MasterWarAISetting>
{
    public int MaxRank;
    /// <summary>Science points for a rank.</summary>
    public LargeNumber? RankExpSciencePoint;
    public double RankExpSciencePointUp;
    /// <summary>Power for a rank.</summary>
    public LargeNumber? RankExpPower;
    public double RankExpPowerUp;
    public double RankExpPowerUpPow;
    /// <summary>Percent learned in each period.</summary>
    public double LearningBonus;
    /// <summary>Seconds of a period.</summary>
    public int LearningTime;
    /// <summary>Factor on learning for each rank.</summary>
    public double RankBonus;

    /// <summary>
    /// Null because this table has no key: its settings are read as one row through
    /// Root.WarAISetting, with no list, map or lookup by id.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Both LargeNumber values are written as text while the arguments are evaluated, before
    /// CreateMasterWarAISetting opens the table. Keep the order equal to its parameters, as only
    /// the types are checked.
    /// </summary>
    public Offset<MasterWarAISetting> Write(FlatBufferBuilder builder) => MasterWarAISetting.CreateMasterWarAISetting(
        builder,
        MaxRank,
        builder.Text(RankExpSciencePoint),
        RankExpSciencePointUp,
        builder.Text(RankExpPower),
        RankExpPowerUp,
        RankExpPowerUpPow,
        LearningBonus,
        LearningTime,
        RankBonus);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The war AI.</summary>
        public MasterWarAISetting WarAISetting => _master.Row<MasterWarAISetting>(52) ?? default;
    }
}
