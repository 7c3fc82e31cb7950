// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Giving techs back, and the expansion.</summary>
public struct MasterDimensionTechSetting : IRowHandle<MasterDimensionTechSetting>
{
    /// <summary>
    /// A default handle leaves this without a buffer, which is how a missing settings row shows
    /// through ByteBuffer.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionTechSetting GetRootAsMasterDimensionTechSetting(ByteBuffer buffer) => GetRootAsMasterDimensionTechSetting(buffer, default);
    /// <summary>
    /// Turns the relative root offset into a position in the buffer by adding the place it was read
    /// from.
    /// </summary>
    public static MasterDimensionTechSetting GetRootAsMasterDimensionTechSetting(ByteBuffer buffer, MasterDimensionTechSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionTechSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The three ints sit in slots 0 to 2, read at 4, 6 and 8. A setting of 0 is not stored, so 0
    /// and a missing field look alike.
    /// </summary>
    public readonly int ResetCost => __p.Int(4);
    public readonly int ResetCostByTech => __p.Int(6);
    public readonly int ExpansionTechCount => __p.Int(8);

    public static Offset<MasterDimensionTechSetting> CreateMasterDimensionTechSetting(FlatBufferBuilder builder, int ResetCost, int ResetCostByTech, int ExpansionTechCount)
    {
        // Start, the adds and End must run in this order on one builder, with no other table begun
        // in between. All fields are 4 bytes wide, so the order of the adds costs no padding.
        StartMasterDimensionTechSetting(builder);
        AddExpansionTechCount(builder, ExpansionTechCount);
        AddResetCostByTech(builder, ResetCostByTech);
        AddResetCost(builder, ResetCost);
        return EndMasterDimensionTechSetting(builder);
    }

    /// <summary>
    /// One slot for each of the three settings; a fourth would need 4 here and a reader at offset
    /// 10.
    /// </summary>
    public static void StartMasterDimensionTechSetting(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterDimensionTechSetting> EndMasterDimensionTechSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddResetCost(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddResetCostByTech(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddExpansionTechCount(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
}

/// <summary>Giving techs back, and the expansion.</summary>
public sealed class DimensionTechSettingRow : IRow<MasterDimensionTechSetting>
{
    /// <summary>Gems.</summary>
    public int ResetCost;
    /// <summary>Gems for each tech.</summary>
    public int ResetCostByTech;
    /// <summary>Techs to own before one of the expansion.</summary>
    public int ExpansionTechCount;

    /// <summary>
    /// No key: the settings are one row, reached through a property of Root and not through a map.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterDimensionTechSetting> Write(FlatBufferBuilder builder) => MasterDimensionTechSetting.CreateMasterDimensionTechSetting(
        builder,
        ResetCost,
        ResetCostByTech,
        ExpansionTechCount);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Giving techs back, and the expansion.</summary>
        public MasterDimensionTechSetting DimensionTechSetting => _master.Row<MasterDimensionTechSetting>(78) ?? default;
    }
}
