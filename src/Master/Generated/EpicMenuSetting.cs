// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Epic upgrades of weapons.</summary>
public struct MasterEpicMenuSetting : IRowHandle<MasterEpicMenuSetting>
{
    private Table __p;

    /// <summary>
    /// Null on a default handle. The EpicMenuSetting property of Root returns such a handle when
    /// its lookup gives null, so callers can test this before trusting the values.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterEpicMenuSetting GetRootAsMasterEpicMenuSetting(ByteBuffer buffer) => GetRootAsMasterEpicMenuSetting(buffer, default);
    /// <summary>
    /// The stored offset counts from Position: with Position 0 and a stored 12, the row lies at 12.
    /// </summary>
    public static MasterEpicMenuSetting GetRootAsMasterEpicMenuSetting(ByteBuffer buffer, MasterEpicMenuSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterEpicMenuSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable place 4 is slot 0 and 6 is slot 1, the slots that the two Add methods write.
    /// </summary>
    public readonly int WeaponUpgradeDmgBonus => __p.Int(4);
    public readonly int WeaponUpgradeLevelMax => __p.Int(6);

    public static Offset<MasterEpicMenuSetting> CreateMasterEpicMenuSetting(FlatBufferBuilder builder, int WeaponUpgradeDmgBonus, int WeaponUpgradeLevelMax)
    {
        StartMasterEpicMenuSetting(builder);
        // Both fields take 4 bytes, so no order saves padding; the higher slot simply goes first.
        AddWeaponUpgradeLevelMax(builder, WeaponUpgradeLevelMax);
        AddWeaponUpgradeDmgBonus(builder, WeaponUpgradeDmgBonus);
        return EndMasterEpicMenuSetting(builder);
    }

    /// <summary>
    /// Two slots, 0 and 1; a third field needs a higher count.
    /// </summary>
    public static void StartMasterEpicMenuSetting(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterEpicMenuSetting> EndMasterEpicMenuSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value of 0 equals the default, so the builder normally leaves it out of the table.
    /// </summary>
    public static void AddWeaponUpgradeDmgBonus(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddWeaponUpgradeLevelMax(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>Epic upgrades of weapons.</summary>
public sealed class EpicMenuSettingRow : IRow<MasterEpicMenuSetting>
{
    /// <summary>Percent of damage for each level.</summary>
    public int WeaponUpgradeDmgBonus;
    public int WeaponUpgradeLevelMax;

    /// <summary>
    /// No key, unlike rows that are looked up by number: Root offers this table as one single row,
    /// with neither a list nor a map.
    /// </summary>
    object? IRow.Key => null;

    public Offset<MasterEpicMenuSetting> Write(FlatBufferBuilder builder) => MasterEpicMenuSetting.CreateMasterEpicMenuSetting(
        builder,
        WeaponUpgradeDmgBonus,
        WeaponUpgradeLevelMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Epic upgrades of weapons.</summary>
        public MasterEpicMenuSetting EpicMenuSetting => _master.Row<MasterEpicMenuSetting>(16) ?? default;
    }
}
