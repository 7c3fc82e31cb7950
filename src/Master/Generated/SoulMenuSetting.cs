// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Soul upgrades of weapons.</summary>
public struct MasterSoulMenuSetting : IRowHandle<MasterSoulMenuSetting>
{
    /// <summary>
    /// The row's only state. Before __init has set it there is no buffer to read from, which is the
    /// state of a default row.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null tells a caller that the row is a default one, such as the fallback that SoulMenuSetting
    /// returns when the master data yields no row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterSoulMenuSetting GetRootAsMasterSoulMenuSetting(ByteBuffer buffer) => GetRootAsMasterSoulMenuSetting(buffer, default);
    /// <summary>
    /// Follows the root offset, which counts from the buffer's position: with Position 0 and a
    /// stored 20, the table is at 20. Only the returned row points there, because the parameter is
    /// a copy.
    /// </summary>
    public static MasterSoulMenuSetting GetRootAsMasterSoulMenuSetting(ByteBuffer buffer, MasterSoulMenuSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Returns the row after pointing it at the new table, so one struct can be moved from table to
    /// table without allocating.
    /// </summary>
    public MasterSoulMenuSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int MaxLevel => __p.Int(4);
    public readonly int DmgBonus => __p.Int(6);
    public readonly int EnhanceCostDown => __p.Int(8);
    /// <summary>
    /// Offset 10 is slot 3 (4 + 2 * 3), and the field is 8 bytes wide. Reader and
    /// AddDmgBonusMultiplier must agree on both the slot and the width.
    /// </summary>
    public readonly double DmgBonusMultiplier => __p.Double(10);
    public readonly double EnhanceCostDownMultiplier => __p.Double(12);
    public readonly int MultiplierLevelMax => __p.Int(14);

    /// <summary>
    /// The two doubles go in first and the four ints after them, so that fields of one size lie
    /// together and need less padding. That is why MultiplierLevelMax, slot 5, is added after slots
    /// 4 and 3; the slot numbers, not this order, decide what a getter finds.
    /// </summary>
    public static Offset<MasterSoulMenuSetting> CreateMasterSoulMenuSetting(FlatBufferBuilder builder, int MaxLevel, int DmgBonus, int EnhanceCostDown, double DmgBonusMultiplier, double EnhanceCostDownMultiplier, int MultiplierLevelMax)
    {
        StartMasterSoulMenuSetting(builder);
        AddEnhanceCostDownMultiplier(builder, EnhanceCostDownMultiplier);
        AddDmgBonusMultiplier(builder, DmgBonusMultiplier);
        AddMultiplierLevelMax(builder, MultiplierLevelMax);
        AddEnhanceCostDown(builder, EnhanceCostDown);
        AddDmgBonus(builder, DmgBonus);
        AddMaxLevel(builder, MaxLevel);
        return EndMasterSoulMenuSetting(builder);
    }

    /// <summary>
    /// Six slots, 0 to 5; the Add methods below may only use numbers under this count.
    /// </summary>
    public static void StartMasterSoulMenuSetting(FlatBufferBuilder builder) => builder.StartTable(6);
    /// <summary>
    /// The offset returned is only meaningful within the builder that made it. Wrapping it in a
    /// typed Offset keeps it from being passed where another table is expected.
    /// </summary>
    public static Offset<MasterSoulMenuSetting> EndMasterSoulMenuSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Zero equals the default given as the last argument, so it normally takes no space in the
    /// table.
    /// </summary>
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddDmgBonus(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddEnhanceCostDown(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddDmgBonusMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddEnhanceCostDownMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddMultiplierLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
}

/// <summary>Soul upgrades of weapons.</summary>
public sealed class SoulMenuSettingRow : IRow<MasterSoulMenuSetting>
{
    /// <summary>Highest level of each upgrade.</summary>
    public int MaxLevel;
    /// <summary>Percent of damage for each level.</summary>
    public int DmgBonus;
    /// <summary>Divides prices, for each level.</summary>
    public int EnhanceCostDown;
    /// <summary>Factor on DmgBonus for each enhancement.</summary>
    public double DmgBonusMultiplier;
    /// <summary>Factor on EnhanceCostDown for each enhancement.</summary>
    public double EnhanceCostDownMultiplier;
    /// <summary>Highest enhancement without bonuses.</summary>
    public int MultiplierLevelMax;

    /// <summary>
    /// This row has no key: the root offers it as one settings object, without a list, a map or a
    /// lookup.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Arguments go by position, and an int converts silently to a double, so a swapped pair can
    /// compile and still store values under the wrong fields. Nothing has to be built beforehand,
    /// as the fields are all plain numbers.
    /// </summary>
    public Offset<MasterSoulMenuSetting> Write(FlatBufferBuilder builder) => MasterSoulMenuSetting.CreateMasterSoulMenuSetting(
        builder,
        MaxLevel,
        DmgBonus,
        EnhanceCostDown,
        DmgBonusMultiplier,
        EnhanceCostDownMultiplier,
        MultiplierLevelMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Soul upgrades of weapons.</summary>
        public MasterSoulMenuSetting SoulMenuSetting => _master.Row<MasterSoulMenuSetting>(14) ?? default;
    }
}
