// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The golden cube.</summary>
public struct MasterGoldenCubeSetting : IRowHandle<MasterGoldenCubeSetting>
{
    private Table __p;

    /// <summary>
    /// Null when Root.GoldenCubeSetting found no row and fell back to a default struct, so test
    /// this where the settings may be missing.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGoldenCubeSetting GetRootAsMasterGoldenCubeSetting(ByteBuffer buffer) => GetRootAsMasterGoldenCubeSetting(buffer, default);
    /// <summary>
    /// Adds the stored offset to the position it was read from, so a buffer whose Position isn't 0
    /// works too: 12 stored at Position 4 puts the table at 16.
    /// </summary>
    public static MasterGoldenCubeSetting GetRootAsMasterGoldenCubeSetting(ByteBuffer buffer, MasterGoldenCubeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces both buffer and position at once, so one struct can be moved from table to table
    /// without mixing the two.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterGoldenCubeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0, read at vtable entry 4. The entries go up by 2 for each slot, to 18 for slot 7,
    /// MaxGoldenPowerLevel.
    /// </summary>
    public readonly int MaxRank => __p.Int(4);
    public readonly string? RankExpSciencePoint => __p.Text(6);
    /// <summary>
    /// The UTF-8 bytes behind RankExpSciencePoint, read through the same entry 6; the 1 is the size
    /// of an element in bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetRankExpSciencePointBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetRankExpSciencePointArray() => __p.Array<byte>(6, 1);
    public readonly double RankExpSciencePointUp => __p.Double(8);
    public readonly string? RankExpGold => __p.Text(10);
    public readonly ArraySegment<byte>? GetRankExpGoldBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetRankExpGoldArray() => __p.Array<byte>(10, 1);
    public readonly double RankExpGoldUp => __p.Double(12);
    public readonly double RankExpGoldUpPow => __p.Double(14);
    public readonly double RankBonus => __p.Double(16);
    public readonly int MaxGoldenPowerLevel => __p.Int(18);

    /// <summary>
    /// Takes the fields in slot order, while the body adds them in another. Four of the parameters
    /// are doubles and two are string offsets, so a swapped pair compiles and ends up in the wrong
    /// fields.
    /// </summary>
    public static Offset<MasterGoldenCubeSetting> CreateMasterGoldenCubeSetting(FlatBufferBuilder builder, int MaxRank, StringOffset RankExpSciencePoint, double RankExpSciencePointUp, StringOffset RankExpGold, double RankExpGoldUp, double RankExpGoldUpPow, double RankBonus, int MaxGoldenPowerLevel)
    {
        StartMasterGoldenCubeSetting(builder);
        // Doubles first, then the 4-byte fields, each group from its highest slot down. A full
        // table takes 4 + 16 + 32 = 52 bytes without inner padding; in plain slot order, gaps
        // would be needed to align the doubles to 8.
        AddRankBonus(builder, RankBonus);
        AddRankExpGoldUpPow(builder, RankExpGoldUpPow);
        AddRankExpGoldUp(builder, RankExpGoldUp);
        AddRankExpSciencePointUp(builder, RankExpSciencePointUp);
        AddMaxGoldenPowerLevel(builder, MaxGoldenPowerLevel);
        AddRankExpGold(builder, RankExpGold);
        AddRankExpSciencePoint(builder, RankExpSciencePoint);
        AddMaxRank(builder, MaxRank);
        return EndMasterGoldenCubeSetting(builder);
    }

    /// <summary>
    /// Opens a table with slots 0 to 7. Another table, string or vector can't be started until the
    /// matching End call closes it.
    /// </summary>
    public static void StartMasterGoldenCubeSetting(FlatBufferBuilder builder) => builder.StartTable(8);
    /// <summary>
    /// The builder's untyped offset is wrapped so that the compiler keeps it apart from offsets of
    /// other tables.
    /// </summary>
    public static Offset<MasterGoldenCubeSetting> EndMasterGoldenCubeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Stores a reference to a string already in the buffer; an offset of 0 counts as no string and
    /// leaves the field out.
    /// </summary>
    public static void AddRankExpSciencePoint(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRankExpSciencePointUp(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddRankExpGold(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddRankExpGoldUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRankExpGoldUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    /// <summary>
    /// Compared with 0 and dropped when equal, so a bonus of 0 takes no room in the table's data.
    /// </summary>
    public static void AddRankBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddMaxGoldenPowerLevel(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
}

/// <summary>The golden cube.</summary>
public sealed class GoldenCubeSettingRow : IRow<MasterGoldenCubeSetting>
{
    /// <summary>
    /// An int left unset is 0 and is then not written at all.
    /// </summary>
    public int MaxRank;
    /// <summary>Science points for a rank.</summary>
    public LargeNumber? RankExpSciencePoint;
    /// <summary>
    /// Goes into the buffer as a double, while the science points themselves go in as text.
    /// </summary>
    public double RankExpSciencePointUp;
    /// <summary>Gold for a rank.</summary>
    public LargeNumber? RankExpGold;
    /// <summary>
    /// This and the next field are both doubles and are passed side by side in Write, so their
    /// order there matters.
    /// </summary>
    public double RankExpGoldUp;
    public double RankExpGoldUpPow;
    /// <summary>Factor on golden powers for each rank.</summary>
    public double RankBonus;
    public int MaxGoldenPowerLevel;

    /// <summary>
    /// No key, because the settings are one row that Root returns directly, without a list or a
    /// map.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The two LargeNumber values become strings while the arguments are evaluated, which is before
    /// the table starts; moving those calls inside the create method, after its Start call, would
    /// nest objects and fail.
    /// </summary>
    public Offset<MasterGoldenCubeSetting> Write(FlatBufferBuilder builder) => MasterGoldenCubeSetting.CreateMasterGoldenCubeSetting(
        builder,
        MaxRank,
        builder.Text(RankExpSciencePoint),
        RankExpSciencePointUp,
        builder.Text(RankExpGold),
        RankExpGoldUp,
        RankExpGoldUpPow,
        RankBonus,
        MaxGoldenPowerLevel);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The golden cube.</summary>
        public MasterGoldenCubeSetting GoldenCubeSetting => _master.Row<MasterGoldenCubeSetting>(54) ?? default;
    }
}
