// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>All areas.</summary>
public struct MasterExplorationSetting : IRowHandle<MasterExplorationSetting>
{
    /// <summary>
    /// Where the row starts and which buffer it lies in. The handle holds no values of its own, so
    /// each property reads the buffer again. A default handle has no buffer at all.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle. Root.ExplorationSetting falls back to default when no row is
    /// found, so a null here tells a missing row from one whose numbers are all 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterExplorationSetting GetRootAsMasterExplorationSetting(ByteBuffer buffer) => GetRootAsMasterExplorationSetting(buffer, default);
    /// <summary>
    /// The buffer opens with an offset relative to its own position, so the position is added back:
    /// with Position 8 and a stored 20, the table starts at 28.
    /// </summary>
    public static MasterExplorationSetting GetRootAsMasterExplorationSetting(ByteBuffer buffer, MasterExplorationSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Works on a copy, since this is a struct. Use the returned value when the handle was passed
    /// by value, as GetRootAs does with row.
    /// </summary>
    public MasterExplorationSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets into the vtable go 4, 6, 8 and so on: 4 + 2 * slot. Slot 0 in AddDimensionCount is
    /// therefore 4 here, and both numbers must change together.
    /// </summary>
    public readonly int DimensionCount => __p.Int(4);
    public readonly double SimulationUpgradeBonus => __p.Double(6);
    public readonly int SimulationUpgradeLevelMax => __p.Int(8);
    public readonly double SimulationCoreUpgradeBonus => __p.Double(10);
    public readonly double CivilChargeSpeedUp => __p.Double(12);

    public static Offset<MasterExplorationSetting> CreateMasterExplorationSetting(FlatBufferBuilder builder, int DimensionCount, double SimulationUpgradeBonus, int SimulationUpgradeLevelMax, double SimulationCoreUpgradeBonus, double CivilChargeSpeedUp)
    {
        StartMasterExplorationSetting(builder);
        // Doubles go in before ints because the builder fills the buffer backwards and aligns each
        // value; grouping by size saves padding. The slot, not this order, decides which property
        // reads a value.
        AddCivilChargeSpeedUp(builder, CivilChargeSpeedUp);
        AddSimulationCoreUpgradeBonus(builder, SimulationCoreUpgradeBonus);
        AddSimulationUpgradeBonus(builder, SimulationUpgradeBonus);
        AddSimulationUpgradeLevelMax(builder, SimulationUpgradeLevelMax);
        AddDimensionCount(builder, DimensionCount);
        return EndMasterExplorationSetting(builder);
    }

    /// <summary>
    /// 5 is the number of slots, 0 to 4. A sixth field needs 6 here, or its Add call falls outside
    /// the table.
    /// </summary>
    public static void StartMasterExplorationSetting(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterExplorationSetting> EndMasterExplorationSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. A value equal to it is normally left out of the table, and
    /// the reader gives 0 for the empty slot.
    /// </summary>
    public static void AddDimensionCount(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSimulationUpgradeBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddSimulationUpgradeLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddSimulationCoreUpgradeBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddCivilChargeSpeedUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
}

/// <summary>All areas.</summary>
public sealed class ExplorationSettingRow : IRow<MasterExplorationSetting>
{
    /// <summary>Grids of each area.</summary>
    public int DimensionCount;
    /// <summary>Percent for each level of simulation.</summary>
    public double SimulationUpgradeBonus;
    public int SimulationUpgradeLevelMax;
    /// <summary>Factor for each level of the core.</summary>
    public double SimulationCoreUpgradeBonus;
    /// <summary>Speed of charging at level l: this ^ l.</summary>
    public double CivilChargeSpeedUp;

    /// <summary>
    /// Null because these settings form a single row, which Root returns directly instead of
    /// through a list or a map.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterExplorationSetting> Write(FlatBufferBuilder builder) => MasterExplorationSetting.CreateMasterExplorationSetting(
        builder,
        DimensionCount,
        SimulationUpgradeBonus,
        SimulationUpgradeLevelMax,
        SimulationCoreUpgradeBonus,
        CivilChargeSpeedUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>All areas.</summary>
        public MasterExplorationSetting ExplorationSetting => _master.Row<MasterExplorationSetting>(72) ?? default;
    }
}
