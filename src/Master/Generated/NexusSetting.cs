// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The nexus and its quantum points.</summary>
public struct MasterNexusSetting : IRowHandle<MasterNexusSetting>
{
    private Table __p;

    /// <summary>
    /// Null when the handle is default, which is what Root.NexusSetting returns if its row lookup
    /// gives null.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterNexusSetting GetRootAsMasterNexusSetting(ByteBuffer buffer) => GetRootAsMasterNexusSetting(buffer, default);
    public static MasterNexusSetting GetRootAsMasterNexusSetting(ByteBuffer buffer, MasterNexusSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// The position must be absolute within the buffer, not the relative offset stored at its
    /// start; GetRootAsMasterNexusSetting does that addition first. Buffer and position are
    /// replaced together, so a handle never mixes two buffers.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterNexusSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets rise by 2 for each slot in the order of the Create parameters, from 4 for slot 0 to
    /// 28 for slot 12. A wrong number would read another field without a compile error.
    /// </summary>
    public readonly int UnlockPenalty => __p.Int(4);
    public readonly int MaxRank => __p.Int(6);
    public readonly double Point => __p.Double(8);
    public readonly double PointTime => __p.Double(10);
    /// <summary>
    /// The row's rule that this is never 0 has to be met by whoever fills the row, as Write passes
    /// the value on unchanged.
    /// </summary>
    public readonly int PointTimeConstant => __p.Int(12);
    public readonly double RankExp => __p.Double(14);
    public readonly double RankExpUp => __p.Double(16);
    public readonly double PointUpgrade => __p.Double(18);
    public readonly double PointUpgradeCost => __p.Double(20);
    public readonly double PointUpgradeCostUp => __p.Double(22);
    public readonly double PointUpgradeScience => __p.Double(24);
    public readonly string? PointUpgradeScienceCost => __p.Text(26);
    /// <summary>
    /// Gives the bytes of the text that PointUpgradeScienceCost returns as a string, for callers
    /// that want no string. The 1 is the size of an element, a single byte.
    /// </summary>
    public readonly ArraySegment<byte>? GetPointUpgradeScienceCostBytes() => __p.Bytes(26, 1);
    public readonly byte[]? GetPointUpgradeScienceCostArray() => __p.Array<byte>(26, 1);
    public readonly double PointUpgradeScienceCostUp => __p.Double(28);

    public static Offset<MasterNexusSetting> CreateMasterNexusSetting(FlatBufferBuilder builder, int UnlockPenalty, int MaxRank, double Point, double PointTime, int PointTimeConstant, double RankExp, double RankExpUp, double PointUpgrade, double PointUpgradeCost, double PointUpgradeCostUp, double PointUpgradeScience, StringOffset PointUpgradeScienceCost, double PointUpgradeScienceCostUp)
    {
        // From here to EndMasterNexusSetting only fields may be added. The cost text has to be
        // complete by now, which is why it arrives as a StringOffset and not as a string.
        StartMasterNexusSetting(builder);
        // The nine doubles go in first and the string offset and three ints after them, so that
        // 8-byte and 4-byte fields don't alternate and cost padding. Within each group the slots
        // run from high to low.
        AddPointUpgradeScienceCostUp(builder, PointUpgradeScienceCostUp);
        AddPointUpgradeScience(builder, PointUpgradeScience);
        AddPointUpgradeCostUp(builder, PointUpgradeCostUp);
        AddPointUpgradeCost(builder, PointUpgradeCost);
        AddPointUpgrade(builder, PointUpgrade);
        AddRankExpUp(builder, RankExpUp);
        AddRankExp(builder, RankExp);
        AddPointTime(builder, PointTime);
        AddPoint(builder, Point);
        AddPointUpgradeScienceCost(builder, PointUpgradeScienceCost);
        AddPointTimeConstant(builder, PointTimeConstant);
        AddMaxRank(builder, MaxRank);
        AddUnlockPenalty(builder, UnlockPenalty);
        return EndMasterNexusSetting(builder);
    }

    /// <summary>
    /// The count must exceed the highest slot used below, which is 12. Raise it together with any
    /// field added at the end.
    /// </summary>
    public static void StartMasterNexusSetting(FlatBufferBuilder builder) => builder.StartTable(13);
    /// <summary>
    /// Closes the table and writes its vtable, so it comes after the last Add call. The offset it
    /// wraps counts from the end of the buffer, not from its start.
    /// </summary>
    public static Offset<MasterNexusSetting> EndMasterNexusSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// With 0 as the default, a penalty of 0 is normally not stored, and a reader can't tell it
    /// from a field that was never added.
    /// </summary>
    public static void AddUnlockPenalty(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddPoint(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddPointTime(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddPointTimeConstant(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddRankExp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddRankExpUp(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddPointUpgrade(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddPointUpgradeCost(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddPointUpgradeCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddPointUpgradeScience(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    /// <summary>
    /// Takes the offset of a finished string. An offset of 0 means there is none, and the field is
    /// then left out.
    /// </summary>
    public static void AddPointUpgradeScienceCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void AddPointUpgradeScienceCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
}

/// <summary>The nexus and its quantum points.</summary>
public sealed class NexusSettingRow : IRow<MasterNexusSetting>
{
    /// <summary>Divides dimension stones while it is active.</summary>
    public int UnlockPenalty;
    public int MaxRank;
    /// <summary>Not used.</summary>
    public double Point;
    /// <summary>Seconds of a step at rank 1.</summary>
    public double PointTime;
    /// <summary>Ranks after which a step takes half the time; never 0.</summary>
    public int PointTimeConstant;
    /// <summary>Points to leave rank 1.</summary>
    public double RankExp;
    /// <summary>Factor for each further rank.</summary>
    public double RankExpUp;
    /// <summary>Factor on points for each level, paid in quantum points.</summary>
    public double PointUpgrade;
    public double PointUpgradeCost;
    public double PointUpgradeCostUp;
    /// <summary>The same, paid in science points.</summary>
    public double PointUpgradeScience;
    /// <summary>
    /// A LargeNumber has no scalar type in the table, so Write stores it as text, whereas
    /// PointUpgradeCost stays a plain double.
    /// </summary>
    public LargeNumber? PointUpgradeScienceCost;
    public double PointUpgradeScienceCostUp;

    /// <summary>
    /// No key is needed, as Root reads this table as a single row and offers no list or map for it.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The arguments go by position, and many neighbours are doubles, so swapping two of them still
    /// compiles and stores values under the wrong fields. Keep this list in step with the
    /// parameters of CreateMasterNexusSetting.
    /// </summary>
    public Offset<MasterNexusSetting> Write(FlatBufferBuilder builder) => MasterNexusSetting.CreateMasterNexusSetting(
        builder,
        UnlockPenalty,
        MaxRank,
        Point,
        PointTime,
        PointTimeConstant,
        RankExp,
        RankExpUp,
        PointUpgrade,
        PointUpgradeCost,
        PointUpgradeCostUp,
        PointUpgradeScience,
        builder.Text(PointUpgradeScienceCost),
        PointUpgradeScienceCostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The nexus and its quantum points.</summary>
        public MasterNexusSetting NexusSetting => _master.Row<MasterNexusSetting>(86) ?? default;
    }
}
