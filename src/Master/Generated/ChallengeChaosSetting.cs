// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Chaos.</summary>
public struct MasterChallengeChaosSetting : IRowHandle<MasterChallengeChaosSetting>
{
    /// <summary>
    /// Position and buffer of the settings; the values stay in the buffer and are decoded on each
    /// read.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when the master has no such row, because Root.ChallengeChaosSetting then falls back to
    /// default. Test this to tell missing settings from ones set to 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterChallengeChaosSetting GetRootAsMasterChallengeChaosSetting(ByteBuffer buffer) => GetRootAsMasterChallengeChaosSetting(buffer, default);
    /// <summary>
    /// Adds the stored root offset to the position it was read from, because FlatBuffers offsets
    /// are relative. The passed row is copied, so use the result, not the argument.
    /// </summary>
    public static MasterChallengeChaosSetting GetRootAsMasterChallengeChaosSetting(ByteBuffer buffer, MasterChallengeChaosSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Sets the position and hands the row back by value, which lets it be placed and returned in
    /// one expression.
    /// </summary>
    public MasterChallengeChaosSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets run from 4 in steps of 2 whatever the field's width, because they point into the
    /// vtable, which holds 2 bytes for each field. So the 8-byte EliteMonsterChance at 10 is
    /// followed by EliteMonsterHp at 12, not 18.
    /// </summary>
    public readonly int MonsterCount => __p.Int(4);
    public readonly int LimitTime => __p.Int(6);
    /// <summary>
    /// Must be read as a float, as AddCreationDelay writes it; reading the same bytes as an int
    /// would give a meaningless number.
    /// </summary>
    public readonly float CreationDelay => __p.Float(8);
    public readonly double EliteMonsterChance => __p.Double(10);
    public readonly double EliteMonsterHp => __p.Double(12);
    public readonly double EliteMonsterAtk => __p.Double(14);
    public readonly double EliteMonsterDrop => __p.Double(16);
    public readonly double BossMonsterChance => __p.Double(18);
    public readonly double BossMonsterHp => __p.Double(20);
    public readonly double BossMonsterAtk => __p.Double(22);
    public readonly double BossMonsterDrop => __p.Double(24);
    public readonly float MonsterAttackPeriod => __p.Float(26);
    public readonly float PlayerAttackPeriod => __p.Float(28);

    /// <summary>
    /// The elite and boss values are all doubles and the two periods both floats, so the compiler
    /// won't catch arguments swapped within either group.
    /// </summary>
    public static Offset<MasterChallengeChaosSetting> CreateMasterChallengeChaosSetting(FlatBufferBuilder builder, int MonsterCount, int LimitTime, float CreationDelay, double EliteMonsterChance, double EliteMonsterHp, double EliteMonsterAtk, double EliteMonsterDrop, double BossMonsterChance, double BossMonsterHp, double BossMonsterAtk, double BossMonsterDrop, float MonsterAttackPeriod, float PlayerAttackPeriod)
    {
        StartMasterChallengeChaosSetting(builder);
        // The 8-byte doubles go in first, then the 4-byte floats and ints. Mixing the widths could
        // force padding, since a double must be aligned to 8 bytes. Readers don't depend on this
        // order.
        AddBossMonsterDrop(builder, BossMonsterDrop);
        AddBossMonsterAtk(builder, BossMonsterAtk);
        AddBossMonsterHp(builder, BossMonsterHp);
        AddBossMonsterChance(builder, BossMonsterChance);
        AddEliteMonsterDrop(builder, EliteMonsterDrop);
        AddEliteMonsterAtk(builder, EliteMonsterAtk);
        AddEliteMonsterHp(builder, EliteMonsterHp);
        AddEliteMonsterChance(builder, EliteMonsterChance);
        // Slot 12 goes in right after slot 3: within the table's fields the order is by width
        // first, then from the highest slot down.
        AddPlayerAttackPeriod(builder, PlayerAttackPeriod);
        AddMonsterAttackPeriod(builder, MonsterAttackPeriod);
        AddCreationDelay(builder, CreationDelay);
        AddLimitTime(builder, LimitTime);
        AddMonsterCount(builder, MonsterCount);
        return EndMasterChallengeChaosSetting(builder);
    }

    /// <summary>
    /// Thirteen slots, 0 to 12; the last accessor is thus at 4 + 2 * 12 = 28.
    /// </summary>
    public static void StartMasterChallengeChaosSetting(FlatBufferBuilder builder) => builder.StartTable(13);
    public static Offset<MasterChallengeChaosSetting> EndMasterChallengeChaosSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The final 0 is the value the builder treats as not worth storing, so a count of 0 and an
    /// absent count read alike.
    /// </summary>
    public static void AddMonsterCount(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddLimitTime(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddCreationDelay(FlatBufferBuilder builder, float value) => builder.AddFloat(2, value, 0);
    /// <summary>
    /// Takes a percentage, while the Hp, Atk and Drop values beside it are factors: 5 here means 5
    /// in 100, but 5 as a factor means five times as much.
    /// </summary>
    public static void AddEliteMonsterChance(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    /// <summary>
    /// A factor of 0 is left out like any default. A factor that changes nothing is 1 and has to be
    /// given, as it isn't the default.
    /// </summary>
    public static void AddEliteMonsterHp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddEliteMonsterAtk(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddEliteMonsterDrop(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddBossMonsterChance(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddBossMonsterHp(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddBossMonsterAtk(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddBossMonsterDrop(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    /// <summary>
    /// Slot 11, read back at 4 + 2 * 11 = 26.
    /// </summary>
    public static void AddMonsterAttackPeriod(FlatBufferBuilder builder, float value) => builder.AddFloat(11, value, 0);
    public static void AddPlayerAttackPeriod(FlatBufferBuilder builder, float value) => builder.AddFloat(12, value, 0);
}

/// <summary>Chaos.</summary>
public sealed class ChallengeChaosSettingRow : IRow<MasterChallengeChaosSetting>
{
    /// <summary>
    /// A plain number, unlike the times, percentages and factors that follow.
    /// </summary>
    public int MonsterCount;
    /// <summary>Seconds.</summary>
    public int LimitTime;
    /// <summary>Seconds between monsters.</summary>
    public float CreationDelay;
    /// <summary>Percent.</summary>
    public double EliteMonsterChance;
    /// <summary>Factor.</summary>
    public double EliteMonsterHp;
    /// <summary>Factor.</summary>
    public double EliteMonsterAtk;
    /// <summary>Factor.</summary>
    public double EliteMonsterDrop;
    /// <summary>Percent.</summary>
    public double BossMonsterChance;
    /// <summary>Factor.</summary>
    public double BossMonsterHp;
    /// <summary>Factor.</summary>
    public double BossMonsterAtk;
    /// <summary>Factor.</summary>
    public double BossMonsterDrop;
    /// <summary>Seconds.</summary>
    public float MonsterAttackPeriod;
    /// <summary>Seconds.</summary>
    public float PlayerAttackPeriod;

    /// <summary>
    /// Null because these settings are one row and need no key; Root offers them as a single value,
    /// with no list or map.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Passes the fields in the order they are declared. A new field has to be put in the same
    /// place here and in the parameters of CreateMasterChallengeChaosSetting.
    /// </summary>
    public Offset<MasterChallengeChaosSetting> Write(FlatBufferBuilder builder) => MasterChallengeChaosSetting.CreateMasterChallengeChaosSetting(
        builder,
        MonsterCount,
        LimitTime,
        CreationDelay,
        EliteMonsterChance,
        EliteMonsterHp,
        EliteMonsterAtk,
        EliteMonsterDrop,
        BossMonsterChance,
        BossMonsterHp,
        BossMonsterAtk,
        BossMonsterDrop,
        MonsterAttackPeriod,
        PlayerAttackPeriod);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Chaos.</summary>
        public MasterChallengeChaosSetting ChallengeChaosSetting => _master.Row<MasterChallengeChaosSetting>(36) ?? default;
    }
}
