// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Giving nodes back.</summary>
public struct MasterTruthTreeSetting : IRowHandle<MasterTruthTreeSetting>
{
    private Table __p;

    /// <summary>
    /// Null when Root.TruthTreeSetting found no row and fell back to default.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTruthTreeSetting GetRootAsMasterTruthTreeSetting(ByteBuffer buffer) => GetRootAsMasterTruthTreeSetting(buffer, default);
    /// <summary>
    /// Adds the root offset to the place it was read from, as offsets in FlatBuffers are relative.
    /// </summary>
    public static MasterTruthTreeSetting GetRootAsMasterTruthTreeSetting(ByteBuffer buffer, MasterTruthTreeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterTruthTreeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// By the row's rules, n nodes cost ResetPrice + (n - 1) × ResetPriceUp for n from 1: with 100
    /// and 20, 4 nodes cost 160. Only the two numbers are stored; the sum is up to the caller.
    /// </summary>
    public readonly int ResetPrice => __p.Int(4);
    public readonly int ResetPriceUp => __p.Int(6);

    public static Offset<MasterTruthTreeSetting> CreateMasterTruthTreeSetting(FlatBufferBuilder builder, int ResetPrice, int ResetPriceUp)
    {
        StartMasterTruthTreeSetting(builder);
        // Last slot first; both fields are 4-byte ints, so no order would save padding.
        AddResetPriceUp(builder, ResetPriceUp);
        AddResetPrice(builder, ResetPrice);
        return EndMasterTruthTreeSetting(builder);
    }

    /// <summary>
    /// Two slots, 0 and 1, which the getters read at vtable offsets 4 and 6.
    /// </summary>
    public static void StartMasterTruthTreeSetting(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterTruthTreeSetting> EndMasterTruthTreeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A price of 0 is normally left out of the table and must read back as 0.
    /// </summary>
    public static void AddResetPrice(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddResetPriceUp(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>Giving nodes back.</summary>
public sealed class TruthTreeSettingRow : IRow<MasterTruthTreeSetting>
{
    /// <summary>Gems with one node.</summary>
    public int ResetPrice;
    /// <summary>Gems for each further node.</summary>
    public int ResetPriceUp;

    /// <summary>
    /// No key: the table is read as one single row, without a list or map.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterTruthTreeSetting> Write(FlatBufferBuilder builder) => MasterTruthTreeSetting.CreateMasterTruthTreeSetting(
        builder,
        ResetPrice,
        ResetPriceUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Giving nodes back.</summary>
        public MasterTruthTreeSetting TruthTreeSetting => _master.Row<MasterTruthTreeSetting>(56) ?? default;
    }
}
