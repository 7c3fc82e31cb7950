// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Production upgrades of the dive's own science.</summary>
public struct MasterModeContentScienceSetting : IRowHandle<MasterModeContentScienceSetting>
{
    private Table __p;

    /// <summary>
    /// Null when Root found no row and handed out a default handle. Check it before using the
    /// numbers, as a default handle has no table to read.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterModeContentScienceSetting GetRootAsMasterModeContentScienceSetting(ByteBuffer buffer) => GetRootAsMasterModeContentScienceSetting(buffer, default);
    public static MasterModeContentScienceSetting GetRootAsMasterModeContentScienceSetting(ByteBuffer buffer, MasterModeContentScienceSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this handle and returns a copy of it. The change stays in the variable it is called
    /// on; a call on a by-value parameter, as in the method above that reads the root, reaches the
    /// caller through the result only.
    /// </summary>
    public MasterModeContentScienceSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Four groups share the table: science in slots 0 to 2, gold in 3 to 6, power in 7 to 10 and
    /// soul in 11 to 14. A slot n is read at 4 + 2n, so soul's first field, slot 11, is read at 26.
    /// </summary>
    public readonly double PointUpgradeScience => __p.Double(4);
    /// <summary>
    /// A double, unlike the costs in gold, power and soul, which are stored as text because their
    /// row type is LargeNumber.
    /// </summary>
    public readonly double PointUpgradeScienceCost => __p.Double(6);
    public readonly double PointUpgradeScienceCostUp => __p.Double(8);
    public readonly double PointUpgradeGold => __p.Double(10);
    /// <summary>
    /// Text that the caller has to parse, and possibly null. It can't be compared as it stands: as
    /// strings, "9" sorts after "10".
    /// </summary>
    public readonly string? PointUpgradeGoldCost => __p.Text(12);
    public readonly ArraySegment<byte>? GetPointUpgradeGoldCostBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetPointUpgradeGoldCostArray() => __p.Array<byte>(12, 1);
    public readonly double PointUpgradeGoldCostUp => __p.Double(14);
    public readonly double PointUpgradeGoldCostUpPow => __p.Double(16);
    public readonly double PointUpgradePower => __p.Double(18);
    public readonly string? PointUpgradePowerCost => __p.Text(20);
    public readonly ArraySegment<byte>? GetPointUpgradePowerCostBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetPointUpgradePowerCostArray() => __p.Array<byte>(20, 1);
    public readonly double PointUpgradePowerCostUp => __p.Double(22);
    public readonly double PointUpgradePowerCostUpPow => __p.Double(24);
    public readonly double PointUpgradeSoul => __p.Double(26);
    public readonly string? PointUpgradeSoulCost => __p.Text(28);
    public readonly ArraySegment<byte>? GetPointUpgradeSoulCostBytes() => __p.Bytes(28, 1);
    public readonly byte[]? GetPointUpgradeSoulCostArray() => __p.Array<byte>(28, 1);
    public readonly double PointUpgradeSoulCostUp => __p.Double(30);
    public readonly double PointUpgradeSoulCostUpPow => __p.Double(32);

    /// <summary>
    /// Twelve of these parameters are doubles and three are string offsets, so two swapped doubles
    /// still compile and end up in each other's slots. Keep the order equal to that in Write.
    /// </summary>
    public static Offset<MasterModeContentScienceSetting> CreateMasterModeContentScienceSetting(FlatBufferBuilder builder, double PointUpgradeScience, double PointUpgradeScienceCost, double PointUpgradeScienceCostUp, double PointUpgradeGold, StringOffset PointUpgradeGoldCost, double PointUpgradeGoldCostUp, double PointUpgradeGoldCostUpPow, double PointUpgradePower, StringOffset PointUpgradePowerCost, double PointUpgradePowerCostUp, double PointUpgradePowerCostUpPow, double PointUpgradeSoul, StringOffset PointUpgradeSoulCost, double PointUpgradeSoulCostUp, double PointUpgradeSoulCostUpPow)
    {
        StartMasterModeContentScienceSetting(builder);
        // The twelve 8-byte doubles go in before the three 4-byte offsets, so that no padding is
        // needed between them. Within each size the last slot goes first; the order has no effect
        // on reading.
        AddPointUpgradeSoulCostUpPow(builder, PointUpgradeSoulCostUpPow);
        AddPointUpgradeSoulCostUp(builder, PointUpgradeSoulCostUp);
        AddPointUpgradeSoul(builder, PointUpgradeSoul);
        AddPointUpgradePowerCostUpPow(builder, PointUpgradePowerCostUpPow);
        AddPointUpgradePowerCostUp(builder, PointUpgradePowerCostUp);
        AddPointUpgradePower(builder, PointUpgradePower);
        AddPointUpgradeGoldCostUpPow(builder, PointUpgradeGoldCostUpPow);
        AddPointUpgradeGoldCostUp(builder, PointUpgradeGoldCostUp);
        AddPointUpgradeGold(builder, PointUpgradeGold);
        AddPointUpgradeScienceCostUp(builder, PointUpgradeScienceCostUp);
        AddPointUpgradeScienceCost(builder, PointUpgradeScienceCost);
        AddPointUpgradeScience(builder, PointUpgradeScience);
        // Offsets are stored relative to their own place in the table, which the builder works out
        // when they are added, so the strings must already be in the buffer.
        AddPointUpgradeSoulCost(builder, PointUpgradeSoulCost);
        AddPointUpgradePowerCost(builder, PointUpgradePowerCost);
        AddPointUpgradeGoldCost(builder, PointUpgradeGoldCost);
        return EndMasterModeContentScienceSetting(builder);
    }

    /// <summary>
    /// 15 covers slots 0 to 14. Until EndTable runs, the builder accepts no other table, string or
    /// vector.
    /// </summary>
    public static void StartMasterModeContentScienceSetting(FlatBufferBuilder builder) => builder.StartTable(15);
    /// <summary>
    /// Writes the vtable, reusing an equal one if the builder already has it, and returns where the
    /// table lies; the typed Offset keeps it from being passed as another row's.
    /// </summary>
    public static Offset<MasterModeContentScienceSetting> EndMasterModeContentScienceSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value of 0 equals the default and is skipped unless the builder forces defaults, so 0 and
    /// a missing setting look the same to a reader.
    /// </summary>
    public static void AddPointUpgradeScience(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddPointUpgradeScienceCost(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddPointUpgradeScienceCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddPointUpgradeGold(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddPointUpgradeGoldCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddPointUpgradeGoldCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddPointUpgradeGoldCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddPointUpgradePower(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddPointUpgradePowerCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddPointUpgradePowerCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddPointUpgradePowerCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddPointUpgradeSoul(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddPointUpgradeSoulCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(12, value.Value, 0);
    public static void AddPointUpgradeSoulCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddPointUpgradeSoulCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
}

/// <summary>Production upgrades of the dive's own science.</summary>
public sealed class ModeContentScienceSettingRow : IRow<MasterModeContentScienceSetting>
{
    /// <summary>Factor on science points for each level, paid in science points.</summary>
    public double PointUpgradeScience;
    /// <summary>
    /// Science has no CostUpPow, so its group is one field shorter than the other three.
    /// </summary>
    public double PointUpgradeScienceCost;
    public double PointUpgradeScienceCostUp;
    /// <summary>The same, paid in gold.</summary>
    public double PointUpgradeGold;
    public LargeNumber? PointUpgradeGoldCost;
    public double PointUpgradeGoldCostUp;
    public double PointUpgradeGoldCostUpPow;
    /// <summary>The same, paid in power.</summary>
    public double PointUpgradePower;
    public LargeNumber? PointUpgradePowerCost;
    public double PointUpgradePowerCostUp;
    public double PointUpgradePowerCostUpPow;
    /// <summary>The same, paid in soul.</summary>
    public double PointUpgradeSoul;
    public LargeNumber? PointUpgradeSoulCost;
    public double PointUpgradeSoulCostUp;
    public double PointUpgradeSoulCostUpPow;

    /// <summary>
    /// Null since there is one row, reached from Root as a property, so nothing has to be looked up
    /// by key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The three Text calls run while the arguments are evaluated, left to right, and so finish
    /// before the table is started. Called inside an open table, they would fail. Arguments go by
    /// position and must follow Create's parameter list.
    /// </summary>
    public Offset<MasterModeContentScienceSetting> Write(FlatBufferBuilder builder) => MasterModeContentScienceSetting.CreateMasterModeContentScienceSetting(
        builder,
        PointUpgradeScience,
        PointUpgradeScienceCost,
        PointUpgradeScienceCostUp,
        PointUpgradeGold,
        builder.Text(PointUpgradeGoldCost),
        PointUpgradeGoldCostUp,
        PointUpgradeGoldCostUpPow,
        PointUpgradePower,
        builder.Text(PointUpgradePowerCost),
        PointUpgradePowerCostUp,
        PointUpgradePowerCostUpPow,
        PointUpgradeSoul,
        builder.Text(PointUpgradeSoulCost),
        PointUpgradeSoulCostUp,
        PointUpgradeSoulCostUpPow);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Production upgrades of the dive's own science.</summary>
        public MasterModeContentScienceSetting ModeContentScienceSetting => _master.Row<MasterModeContentScienceSetting>(42) ?? default;
    }
}
