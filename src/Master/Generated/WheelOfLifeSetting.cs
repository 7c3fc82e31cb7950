// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The wheel of life.</summary>
public struct MasterWheelOfLifeSetting : IRowHandle<MasterWheelOfLifeSetting>
{
    /// <summary>
    /// A position plus a buffer reference; the values themselves stay in the buffer and are read
    /// when a property is used.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when the handle is default, which is what Root.WheelOfLifeSetting returns if its lookup
    /// finds nothing.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWheelOfLifeSetting GetRootAsMasterWheelOfLifeSetting(ByteBuffer buffer) => GetRootAsMasterWheelOfLifeSetting(buffer, default);
    /// <summary>
    /// The root offset counts from the buffer's position, so both are added: position 0 with a
    /// stored 24 gives a table at 24. The handle passed in is a copy; take the result.
    /// </summary>
    public static MasterWheelOfLifeSetting GetRootAsMasterWheelOfLifeSetting(ByteBuffer buffer, MasterWheelOfLifeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Points this handle at another table and returns it, so the call can end an expression.
    /// </summary>
    public MasterWheelOfLifeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The place is 4 + 2 × the index in the matching Add method. The ten fields run from 4, index
    /// 0, to 22, index 9.
    /// </summary>
    public readonly double SoulPercent => __p.Double(4);
    /// <summary>
    /// Stored as text because the row holds a LargeNumber. It must be parsed before use, unlike
    /// DStoneResultDivider, which is a plain double.
    /// </summary>
    public readonly string? DStoneDivider => __p.Text(6);
    public readonly ArraySegment<byte>? GetDStoneDividerBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetDStoneDividerArray() => __p.Array<byte>(6, 1);
    public readonly double DStonePowBase => __p.Double(8);
    public readonly double DStonePowValue => __p.Double(10);
    public readonly double DStoneResultDivider => __p.Double(12);
    public readonly int AccelMax => __p.Int(14);
    /// <summary>
    /// j is the acceleration, counted from 0. To cover accelerations 0 to AccelMax the vector needs
    /// AccelMax + 1 entries, for example 4 entries for an AccelMax of 3.
    /// </summary>
    public readonly int AccelBonus(int j) => __p.IntAt(16, j);
    public readonly int AccelBonusLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetAccelBonusBytes() => __p.Bytes(16, 4);
    /// <summary>
    /// Type argument and element size belong together: an int takes 4 bytes.
    /// </summary>
    public readonly int[]? GetAccelBonusArray() => __p.Array<int>(16, 4);
    /// <summary>
    /// Uses the same index as AccelBonus, so one acceleration picks both its bonus and its use of
    /// time, and the two lists should be kept in step.
    /// </summary>
    public readonly int AccelTimeSpeed(int j) => __p.IntAt(18, j);
    public readonly int AccelTimeSpeedLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetAccelTimeSpeedBytes() => __p.Bytes(18, 4);
    public readonly int[]? GetAccelTimeSpeedArray() => __p.Array<int>(18, 4);
    public readonly int MagicClockTimeHour => __p.Int(20);
    public readonly int MagicClockGoldTimeHour => __p.Int(22);

    /// <summary>
    /// The four doubles go in first, then the 4-byte ints and offsets, each group by falling index,
    /// to limit padding. AccelBonus and AccelTimeSpeed are both VectorOffset, so swapping them
    /// compiles but exchanges bonus and time.
    /// </summary>
    public static Offset<MasterWheelOfLifeSetting> CreateMasterWheelOfLifeSetting(FlatBufferBuilder builder, double SoulPercent, StringOffset DStoneDivider, double DStonePowBase, double DStonePowValue, double DStoneResultDivider, int AccelMax, VectorOffset AccelBonus, VectorOffset AccelTimeSpeed, int MagicClockTimeHour, int MagicClockGoldTimeHour)
    {
        StartMasterWheelOfLifeSetting(builder);
        AddDStoneResultDivider(builder, DStoneResultDivider);
        AddDStonePowValue(builder, DStonePowValue);
        AddDStonePowBase(builder, DStonePowBase);
        AddSoulPercent(builder, SoulPercent);
        AddMagicClockGoldTimeHour(builder, MagicClockGoldTimeHour);
        AddMagicClockTimeHour(builder, MagicClockTimeHour);
        AddAccelTimeSpeed(builder, AccelTimeSpeed);
        AddAccelBonus(builder, AccelBonus);
        AddAccelMax(builder, AccelMax);
        AddDStoneDivider(builder, DStoneDivider);
        return EndMasterWheelOfLifeSetting(builder);
    }

    /// <summary>
    /// Ten fields, indexes 0 to 9. Create the text and both vectors beforehand, as they can't be
    /// built while a table is open.
    /// </summary>
    public static void StartMasterWheelOfLifeSetting(FlatBufferBuilder builder) => builder.StartTable(10);
    public static Offset<MasterWheelOfLifeSetting> EndMasterWheelOfLifeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddSoulPercent(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddDStoneDivider(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    /// <summary>
    /// A base of 0 equals the default, so it is normally not stored at all.
    /// </summary>
    public static void AddDStonePowBase(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddDStonePowValue(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddDStoneResultDivider(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddAccelMax(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddAccelBonus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// When filling by hand, add the entry of the highest acceleration first: the builder writes
    /// backwards, and the entry added last becomes index 0.
    /// </summary>
    public static void StartAccelBonusVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateAccelBonusVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateAccelBonusVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddAccelTimeSpeed(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartAccelTimeSpeedVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateAccelTimeSpeedVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    /// <summary>
    /// Also passes the element size, 4 for int, which CreateAccelTimeSpeedVector doesn't need to be
    /// told.
    /// </summary>
    public static VectorOffset CreateAccelTimeSpeedVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddMagicClockTimeHour(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddMagicClockGoldTimeHour(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
}

/// <summary>The wheel of life.</summary>
public sealed class WheelOfLifeSettingRow : IRow<MasterWheelOfLifeSetting>
{
    /// <summary>Percent of a prestige's soul in a second.</summary>
    public double SoulPercent;
    /// <summary>Soul from which dimension stones come.</summary>
    public LargeNumber? DStoneDivider;
    /// <summary>Base of the logarithm; neither 0 nor 1.</summary>
    public double DStonePowBase;
    /// <summary>Exponent on the logarithm.</summary>
    public double DStonePowValue;
    /// <summary>
    /// A plain double that Write passes on unchanged, while DStoneDivider is a LargeNumber and goes
    /// through text.
    /// </summary>
    public double DStoneResultDivider;
    /// <summary>Highest acceleration.</summary>
    public int AccelMax;
    /// <summary>Percent more, by acceleration from 0.</summary>
    public List<int> AccelBonus = [];
    /// <summary>Seconds used in a second, by acceleration from 0.</summary>
    public List<int> AccelTimeSpeed = [];
    /// <summary>Hours for a magic clock.</summary>
    public int MagicClockTimeHour;
    /// <summary>Hours for a golden one.</summary>
    public int MagicClockGoldTimeHour;

    /// <summary>
    /// Null because the wheel has one row of settings, with nothing to look up by key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The divider's text and the two lists are written during argument evaluation, before the
    /// table starts. The arguments go by position, so keep them in the order of
    /// CreateMasterWheelOfLifeSetting.
    /// </summary>
    public Offset<MasterWheelOfLifeSetting> Write(FlatBufferBuilder builder) => MasterWheelOfLifeSetting.CreateMasterWheelOfLifeSetting(
        builder,
        SoulPercent,
        builder.Text(DStoneDivider),
        DStonePowBase,
        DStonePowValue,
        DStoneResultDivider,
        AccelMax,
        builder.List(AccelBonus),
        builder.List(AccelTimeSpeed),
        MagicClockTimeHour,
        MagicClockGoldTimeHour);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The wheel of life.</summary>
        public MasterWheelOfLifeSetting WheelOfLifeSetting => _master.Row<MasterWheelOfLifeSetting>(74) ?? default;
    }

    /// <summary>
    /// Yields the bonuses from acceleration 0 upwards; nothing is read before the caller starts to
    /// enumerate.
    /// </summary>
    public static IEnumerable<int> ForEachAccelBonus(this MasterWheelOfLifeSetting element) { for (var i = 0; i < element.AccelBonusLength; i++) yield return element.AccelBonus(i); }
    /// <summary>
    /// True only for an index within the list. It separates a stored bonus of 0 from an
    /// acceleration that has no entry, as both set value to 0.
    /// </summary>
    public static bool TryGetAccelBonus(this MasterWheelOfLifeSetting element, int index, out int value) { value = element.SafeGetAccelBonus(index); return index >= 0 && index < element.AccelBonusLength; }
    public static int SafeGetAccelBonus(this MasterWheelOfLifeSetting element, int index) => index >= 0 && index < element.AccelBonusLength ? element.AccelBonus(index) : default;
    /// <summary>
    /// Accelerations above the list keep the last bonus: for [0, 10, 25], index 5 gives 25 and
    /// index -1 gives 0, the first entry. An empty list gives 0 before Math.Clamp could throw.
    /// </summary>
    public static int ClampedAccelBonus(this MasterWheelOfLifeSetting element, int index) => element.AccelBonusLength is var length and not 0 ? element.AccelBonus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachAccelTimeSpeed(this MasterWheelOfLifeSetting element) { for (var i = 0; i < element.AccelTimeSpeedLength; i++) yield return element.AccelTimeSpeed(i); }
    public static bool TryGetAccelTimeSpeed(this MasterWheelOfLifeSetting element, int index, out int value) { value = element.SafeGetAccelTimeSpeed(index); return index >= 0 && index < element.AccelTimeSpeedLength; }
    /// <summary>
    /// Gives 0 for an acceleration without an entry, which read as seconds means that no time is
    /// used.
    /// </summary>
    public static int SafeGetAccelTimeSpeed(this MasterWheelOfLifeSetting element, int index) => index >= 0 && index < element.AccelTimeSpeedLength ? element.AccelTimeSpeed(index) : default;
    /// <summary>
    /// Holds the last entry for higher accelerations, where SafeGetAccelTimeSpeed drops to 0: for
    /// [1, 2, 4], index 3 gives 4 here and 0 there.
    /// </summary>
    public static int ClampedAccelTimeSpeed(this MasterWheelOfLifeSetting element, int index) => element.AccelTimeSpeedLength is var length and not 0 ? element.AccelTimeSpeed(Math.Clamp(index, 0, length - 1)) : default;
}
