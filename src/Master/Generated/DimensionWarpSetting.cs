// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Warping.</summary>
public struct MasterDimensionWarpSetting : IRowHandle<MasterDimensionWarpSetting>
{
    /// <summary>
    /// Every getter reads through this table, so the handle must have been placed by __assign or
    /// __init first.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionWarpSetting GetRootAsMasterDimensionWarpSetting(ByteBuffer buffer) => GetRootAsMasterDimensionWarpSetting(buffer, default);
    /// <summary>
    /// Works on its own copy of row, so the handle a caller passes in stays where it was.
    /// </summary>
    public static MasterDimensionWarpSetting GetRootAsMasterDimensionWarpSetting(ByteBuffer buffer, MasterDimensionWarpSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionWarpSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// MaxRank is an int at 4, from slot 0; the costs are doubles at 6 and 8. These numbers are
    /// places in the table's index, not byte positions of the values, so an 8-byte field still
    /// advances them by 2.
    /// </summary>
    public readonly int MaxRank => __p.Int(4);
    public readonly double DStoneCost => __p.Double(6);
    public readonly double DStoneCostMultiply => __p.Double(8);

    public static Offset<MasterDimensionWarpSetting> CreateMasterDimensionWarpSetting(FlatBufferBuilder builder, int MaxRank, double DStoneCost, double DStoneCostMultiply)
    {
        StartMasterDimensionWarpSetting(builder);
        // Both doubles precede the int because the buffer is filled from the back, and 8-byte
        // values added first need less padding.
        AddDStoneCostMultiply(builder, DStoneCostMultiply);
        AddDStoneCost(builder, DStoneCost);
        AddMaxRank(builder, MaxRank);
        return EndMasterDimensionWarpSetting(builder);
    }

    public static void StartMasterDimensionWarpSetting(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterDimensionWarpSetting> EndMasterDimensionWarpSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddDStoneCost(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    /// <summary>
    /// Only a factor of exactly 0 is left out of the table; a factor of 1, for a constant cost, is
    /// stored.
    /// </summary>
    public static void AddDStoneCostMultiply(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
}

/// <summary>Warping.</summary>
public sealed class DimensionWarpSettingRow : IRow<MasterDimensionWarpSetting>
{
    /// <summary>At least the number of techs.</summary>
    public int MaxRank;
    /// <summary>Dimension stones for the first rank.</summary>
    public double DStoneCost;
    /// <summary>Factor for each further rank.</summary>
    public double DStoneCostMultiply;

    /// <summary>
    /// Null because there is a single row. By the field comments a cost of 100 and a factor of 2
    /// make the third rank cost 100 × 2 × 2 = 400.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterDimensionWarpSetting> Write(FlatBufferBuilder builder) => MasterDimensionWarpSetting.CreateMasterDimensionWarpSetting(
        builder,
        MaxRank,
        DStoneCost,
        DStoneCostMultiply);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Warping.</summary>
        public MasterDimensionWarpSetting DimensionWarpSetting => _master.Row<MasterDimensionWarpSetting>(76) ?? default;
    }
}
