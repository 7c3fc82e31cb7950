// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The mine.</summary>
public struct MasterMiningSetting : IRowHandle<MasterMiningSetting>
{
    private Table __p;

    /// <summary>
    /// Null if the handle is default, as when Root.MiningSetting finds no row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMiningSetting GetRootAsMasterMiningSetting(ByteBuffer buffer) => GetRootAsMasterMiningSetting(buffer, default);
    /// <summary>
    /// With 16 stored at Position 4 the table is at 20; the sum is needed because the stored number
    /// counts from its own place.
    /// </summary>
    public static MasterMiningSetting GetRootAsMasterMiningSetting(ByteBuffer buffer, MasterMiningSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Since this is a struct, the caller gets a moved copy and can chain a read onto the call.
    /// </summary>
    public MasterMiningSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets follow the slots and not the order of writing: TimeMin has slot 0 and offset 4,
    /// though it is added last.
    /// </summary>
    public readonly int TimeMin => __p.Int(4);
    public readonly double GoldMultiplier => __p.Double(6);
    public readonly double PowerMultiplier => __p.Double(8);
    public readonly int MagicClock => __p.Int(10);
    /// <summary>
    /// A number apart from MagicClock, in slot 4 at offset 12; this code does not add the two
    /// together.
    /// </summary>
    public readonly int MagicClockPrismPass => __p.Int(12);

    /// <summary>
    /// Ints and doubles are mixed here, but MagicClock and MagicClockPrismPass are neighbours of
    /// one type and can be swapped unnoticed.
    /// </summary>
    public static Offset<MasterMiningSetting> CreateMasterMiningSetting(FlatBufferBuilder builder, int TimeMin, double GoldMultiplier, double PowerMultiplier, int MagicClock, int MagicClockPrismPass)
    {
        StartMasterMiningSetting(builder);
        // The slots go in as 2, 1, 4, 3, 0: first the two 8-byte doubles, then the three 4-byte
        // ints, each group from its highest slot down. Mixing the sizes could cost padding, but
        // readers would still find each field through the vtable.
        AddPowerMultiplier(builder, PowerMultiplier);
        AddGoldMultiplier(builder, GoldMultiplier);
        AddMagicClockPrismPass(builder, MagicClockPrismPass);
        AddMagicClock(builder, MagicClock);
        AddTimeMin(builder, TimeMin);
        return EndMasterMiningSetting(builder);
    }

    /// <summary>
    /// Five slots, 0 to 4. The Add methods are valid only between this call and
    /// EndMasterMiningSetting.
    /// </summary>
    public static void StartMasterMiningSetting(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterMiningSetting> EndMasterMiningSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddTimeMin(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// A multiplier of 0 is left out as the default, but 1 is not: the default in the table is 0,
    /// so a neutral 1 must be written.
    /// </summary>
    public static void AddGoldMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddPowerMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddMagicClock(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddMagicClockPrismPass(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
}

/// <summary>The mine.</summary>
public sealed class MiningSettingRow : IRow<MasterMiningSetting>
{
    /// <summary>Seconds until its reward can be taken.</summary>
    public int TimeMin;
    /// <summary>Of the reward of the field's brick, in a second.</summary>
    public double GoldMultiplier;
    /// <summary>Of the power of all weapons, in a second.</summary>
    public double PowerMultiplier;
    /// <summary>Clocks that can be used in a day.</summary>
    public int MagicClock;
    /// <summary>More of them with the prism pass.</summary>
    public int MagicClockPrismPass;

    /// <summary>
    /// Null, since there is one row and Root returns it without a search.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Passes the fields in slot order; CreateMasterMiningSetting does the sorting by size.
    /// </summary>
    public Offset<MasterMiningSetting> Write(FlatBufferBuilder builder) => MasterMiningSetting.CreateMasterMiningSetting(
        builder,
        TimeMin,
        GoldMultiplier,
        PowerMultiplier,
        MagicClock,
        MagicClockPrismPass);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The mine.</summary>
        public MasterMiningSetting MiningSetting => _master.Row<MasterMiningSetting>(20) ?? default;
    }
}
