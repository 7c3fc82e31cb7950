// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Boosters.</summary>
public struct MasterBoosterSetting : IRowHandle<MasterBoosterSetting>
{
    /// <summary>
    /// A view into a buffer; the settings below are read from it at each access and not kept in the
    /// struct.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when the struct is default, which is what Root.BoosterSetting returns if its row is
    /// null. Check this to tell a missing row from one whose numbers are 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBoosterSetting GetRootAsMasterBoosterSetting(ByteBuffer buffer) => GetRootAsMasterBoosterSetting(buffer, default);
    /// <summary>
    /// Adds the offset stored at buffer.Position to that position to find the table: 4 with a
    /// stored 12 gives 16.
    /// </summary>
    public static MasterBoosterSetting GetRootAsMasterBoosterSetting(ByteBuffer buffer, MasterBoosterSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterBoosterSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Six ints in slots 0 to 5, found at vtable offsets 4 to 14, two bytes apart; UpgradeCostUp is
    /// 4 + 2 * 5 = 14.
    /// </summary>
    public readonly int Cost => __p.Int(4);
    public readonly int Duration => __p.Int(6);
    /// <summary>
    /// Percent at level 1, with UpgradeValue added for each level after it: a base of 50 and a step
    /// of 10 make 70 at level 3.
    /// </summary>
    public readonly int BaseValue => __p.Int(8);
    public readonly int UpgradeValue => __p.Int(10);
    public readonly int UpgradeCost => __p.Int(12);
    public readonly int UpgradeCostUp => __p.Int(14);

    /// <summary>
    /// All six parameters are ints, so a swapped pair compiles and is stored under the wrong names;
    /// keep Write in the same order.
    /// </summary>
    public static Offset<MasterBoosterSetting> CreateMasterBoosterSetting(FlatBufferBuilder builder, int Cost, int Duration, int BaseValue, int UpgradeValue, int UpgradeCost, int UpgradeCostUp)
    {
        StartMasterBoosterSetting(builder);
        AddUpgradeCostUp(builder, UpgradeCostUp);
        AddUpgradeCost(builder, UpgradeCost);
        AddUpgradeValue(builder, UpgradeValue);
        AddBaseValue(builder, BaseValue);
        AddDuration(builder, Duration);
        AddCost(builder, Cost);
        return EndMasterBoosterSetting(builder);
    }

    /// <summary>
    /// The count covers slots 0 to 5 and has to grow with any new slot.
    /// </summary>
    public static void StartMasterBoosterSetting(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterBoosterSetting> EndMasterBoosterSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value equal to the default 0 is normally not stored, so readers have to take an absent
    /// field as 0.
    /// </summary>
    public static void AddCost(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddDuration(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddBaseValue(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddUpgradeValue(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUpgradeCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
}

/// <summary>Boosters.</summary>
public sealed class BoosterSettingRow : IRow<MasterBoosterSetting>
{
    /// <summary>Booster points.</summary>
    public int Cost;
    /// <summary>Seconds.</summary>
    public int Duration;
    /// <summary>Percent at level 1.</summary>
    public int BaseValue;
    /// <summary>Percent for each further level.</summary>
    public int UpgradeValue;
    /// <summary>Booster points for level 2.</summary>
    public int UpgradeCost;
    /// <summary>More for each further level.</summary>
    public int UpgradeCostUp;

    /// <summary>
    /// No key, because this is a single settings row: Root reads it directly as BoosterSetting and
    /// has no list or map for it.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterBoosterSetting> Write(FlatBufferBuilder builder) => MasterBoosterSetting.CreateMasterBoosterSetting(
        builder,
        Cost,
        Duration,
        BaseValue,
        UpgradeValue,
        UpgradeCost,
        UpgradeCostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Boosters.</summary>
        public MasterBoosterSetting BoosterSetting => _master.Row<MasterBoosterSetting>(8) ?? default;
    }
}
