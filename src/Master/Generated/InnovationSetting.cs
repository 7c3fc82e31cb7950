// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Values of all innovations.</summary>
public struct MasterInnovationSetting : IRowHandle<MasterInnovationSetting>
{
    /// <summary>
    /// Points at a single table of four doubles, with no strings or lists hanging from it.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when Root.InnovationSetting had no row to return, since it then gives a default struct.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterInnovationSetting GetRootAsMasterInnovationSetting(ByteBuffer buffer) => GetRootAsMasterInnovationSetting(buffer, default);
    /// <summary>
    /// Follows the relative offset at Position to the table. The row argument is only a starting
    /// value and is copied, so the result has to be taken from the return value.
    /// </summary>
    public static MasterInnovationSetting GetRootAsMasterInnovationSetting(ByteBuffer buffer, MasterInnovationSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes the struct it is called on and also returns it, by copy; later moves of one don't
    /// affect the other.
    /// </summary>
    public MasterInnovationSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slots 0 to 3 are read at vtable entries 4, 6, 8 and 10, two bytes apart whatever the size of
    /// the field itself.
    /// </summary>
    public readonly double ValueUp => __p.Double(4);
    public readonly double UpgradeBonus => __p.Double(6);
    public readonly double WeaponUpgradeBonus => __p.Double(8);
    public readonly double BrickUpgradeBonus => __p.Double(10);

    /// <summary>
    /// All four values are doubles, so the compiler can't catch a wrong order. Name the arguments
    /// or check them against this list when calling it by hand.
    /// </summary>
    public static Offset<MasterInnovationSetting> CreateMasterInnovationSetting(FlatBufferBuilder builder, double ValueUp, double UpgradeBonus, double WeaponUpgradeBonus, double BrickUpgradeBonus)
    {
        StartMasterInnovationSetting(builder);
        // With fields of one size there is no padding to save, and they are simply added from the
        // highest slot down. A full table is 4 + 32 = 36 bytes.
        AddBrickUpgradeBonus(builder, BrickUpgradeBonus);
        AddWeaponUpgradeBonus(builder, WeaponUpgradeBonus);
        AddUpgradeBonus(builder, UpgradeBonus);
        AddValueUp(builder, ValueUp);
        return EndMasterInnovationSetting(builder);
    }

    /// <summary>
    /// The 4 is the number of slots, not a size in bytes.
    /// </summary>
    public static void StartMasterInnovationSetting(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterInnovationSetting> EndMasterInnovationSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// 0 is the default and isn't stored, so a ValueUp of 0 can't be told from one never set.
    /// </summary>
    public static void AddValueUp(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddUpgradeBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddWeaponUpgradeBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddBrickUpgradeBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
}

/// <summary>Values of all innovations.</summary>
public sealed class InnovationSettingRow : IRow<MasterInnovationSetting>
{
    /// <summary>Value at level L: this ^ L.</summary>
    public double ValueUp;
    /// <summary>Percent for each level of a brick's or weapon's innovation.</summary>
    public double UpgradeBonus;
    /// <summary>Percent more for each level of all weapons' innovations.</summary>
    public double WeaponUpgradeBonus;
    /// <summary>Percent more for each level of all bricks' innovations.</summary>
    public double BrickUpgradeBonus;

    /// <summary>
    /// Null because there is one row for all innovations and nothing to look it up by.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Needs no strings or vectors written beforehand, so the builder only has to have no other
    /// table open.
    /// </summary>
    public Offset<MasterInnovationSetting> Write(FlatBufferBuilder builder) => MasterInnovationSetting.CreateMasterInnovationSetting(
        builder,
        ValueUp,
        UpgradeBonus,
        WeaponUpgradeBonus,
        BrickUpgradeBonus);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Values of all innovations.</summary>
        public MasterInnovationSetting InnovationSetting => _master.Row<MasterInnovationSetting>(48) ?? default;
    }
}
