// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>How monsters differ, in percent of their stage's values.</summary>
public struct MasterBattleSetting : IRowHandle<MasterBattleSetting>
{
    /// <summary>
    /// Set only through __init, which __assign calls as well. Until then the handle has no buffer.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Stays null if Root.BattleSetting found no row, as that property then gives a default handle.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBattleSetting GetRootAsMasterBattleSetting(ByteBuffer buffer) => GetRootAsMasterBattleSetting(buffer, default);
    /// <summary>
    /// The offset is relative to the place it is read from. With Position 0 and 12 stored there,
    /// the table is at 12.
    /// </summary>
    public static MasterBattleSetting GetRootAsMasterBattleSetting(ByteBuffer buffer, MasterBattleSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterBattleSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slots 0 to 3 are read at 4, 6, 8 and 10, with the minimum before the maximum for each stat.
    /// </summary>
    public readonly int MonsterStatHpMin => __p.Int(4);
    public readonly int MonsterStatHpMax => __p.Int(6);
    public readonly int MonsterStatAtkMin => __p.Int(8);
    public readonly int MonsterStatAtkMax => __p.Int(10);

    /// <summary>
    /// Four ints in a row, so a minimum swapped with its maximum compiles without a warning.
    /// </summary>
    public static Offset<MasterBattleSetting> CreateMasterBattleSetting(FlatBufferBuilder builder, int MonsterStatHpMin, int MonsterStatHpMax, int MonsterStatAtkMin, int MonsterStatAtkMax)
    {
        StartMasterBattleSetting(builder);
        // Last slot first, as the builder writes from back to front. MonsterStatHpMin is therefore
        // nearest the start of the table.
        AddMonsterStatAtkMax(builder, MonsterStatAtkMax);
        AddMonsterStatAtkMin(builder, MonsterStatAtkMin);
        AddMonsterStatHpMax(builder, MonsterStatHpMax);
        AddMonsterStatHpMin(builder, MonsterStatHpMin);
        return EndMasterBattleSetting(builder);
    }

    /// <summary>
    /// Must equal the number of Add methods below, whose slots end at 3.
    /// </summary>
    public static void StartMasterBattleSetting(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterBattleSetting> EndMasterBattleSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A 0 is left out as the default, while any other percentage is stored.
    /// </summary>
    public static void AddMonsterStatHpMin(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMonsterStatHpMax(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddMonsterStatAtkMin(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMonsterStatAtkMax(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
}

/// <summary>How monsters differ, in percent of their stage's values.</summary>
public sealed class BattleSettingRow : IRow<MasterBattleSetting>
{
    /// <summary>
    /// In percent, so 100 means the stage's own value and 90 of 200 hit points means 180.
    /// </summary>
    public int MonsterStatHpMin;
    public int MonsterStatHpMax;
    public int MonsterStatAtkMin;
    public int MonsterStatAtkMax;

    /// <summary>
    /// One row for the whole game data, fetched by number, so there is nothing to look up by.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Keeps each pair in the order minimum, maximum, which the Create method expects by position.
    /// </summary>
    public Offset<MasterBattleSetting> Write(FlatBufferBuilder builder) => MasterBattleSetting.CreateMasterBattleSetting(
        builder,
        MonsterStatHpMin,
        MonsterStatHpMax,
        MonsterStatAtkMin,
        MonsterStatAtkMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>How monsters differ, in percent of their stage's values.</summary>
        public MasterBattleSetting BattleSetting => _master.Row<MasterBattleSetting>(30) ?? default;
    }
}
