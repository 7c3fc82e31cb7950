// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Lagrange.</summary>
public struct MasterChallengeLagrangeSetting : IRowHandle<MasterChallengeLagrangeSetting>
{
    /// <summary>
    /// A view of the stored settings, not a copy of them: each accessor goes through this to the
    /// buffer.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Lets a caller see whether the settings exist at all. Root.ChallengeLagrangeSetting gives
    /// default for a missing row, and this is null in that case.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterChallengeLagrangeSetting GetRootAsMasterChallengeLagrangeSetting(ByteBuffer buffer) => GetRootAsMasterChallengeLagrangeSetting(buffer, default);
    /// <summary>
    /// Reads the root offset at the buffer's current position and adds that position to it. A
    /// buffer moved forward by other reads would give a wrong place, so Position must be at the
    /// start of the data.
    /// </summary>
    public static MasterChallengeLagrangeSetting GetRootAsMasterChallengeLagrangeSetting(ByteBuffer buffer, MasterChallengeLagrangeSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Overwrites any earlier place, so one variable can be moved from row to row.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterChallengeLagrangeSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The argument is 4 + 2 * slot. BattleCount is slot 0 at 4, BossMonsterDrop slot 10 at 24 and
    /// MonsterAttackPeriodMax slot 12 at 28.
    /// </summary>
    public readonly int BattleCount => __p.Int(4);
    public readonly int LimitTime => __p.Int(6);
    /// <summary>
    /// Four bytes wide, while the chances and factors below are doubles; each accessor has to use
    /// the type its Add method wrote.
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
    /// <summary>
    /// The attack period is kept as two ends of a range, each a field of its own, so a reader needs
    /// both this and MonsterAttackPeriodMax.
    /// </summary>
    public readonly float MonsterAttackPeriodMin => __p.Float(26);
    public readonly float MonsterAttackPeriodMax => __p.Float(28);

    /// <summary>
    /// Besides the long run of doubles, the two periods at the end have the same type: swapping
    /// them compiles and turns the range around.
    /// </summary>
    public static Offset<MasterChallengeLagrangeSetting> CreateMasterChallengeLagrangeSetting(FlatBufferBuilder builder, int BattleCount, int LimitTime, float CreationDelay, double EliteMonsterChance, double EliteMonsterHp, double EliteMonsterAtk, double EliteMonsterDrop, double BossMonsterChance, double BossMonsterHp, double BossMonsterAtk, double BossMonsterDrop, float MonsterAttackPeriodMin, float MonsterAttackPeriodMax)
    {
        StartMasterChallengeLagrangeSetting(builder);
        // Eight doubles go in first, 64 bytes that need 8-byte alignment, and then five 4-byte
        // fields. With the widths kept apart, no gaps are needed between the fields.
        AddBossMonsterDrop(builder, BossMonsterDrop);
        AddBossMonsterAtk(builder, BossMonsterAtk);
        AddBossMonsterHp(builder, BossMonsterHp);
        AddBossMonsterChance(builder, BossMonsterChance);
        AddEliteMonsterDrop(builder, EliteMonsterDrop);
        AddEliteMonsterAtk(builder, EliteMonsterAtk);
        AddEliteMonsterHp(builder, EliteMonsterHp);
        AddEliteMonsterChance(builder, EliteMonsterChance);
        // The periods are slots 12 and 11, yet they go in after the doubles of slots 10 to 3,
        // because width comes before slot in this order.
        AddMonsterAttackPeriodMax(builder, MonsterAttackPeriodMax);
        AddMonsterAttackPeriodMin(builder, MonsterAttackPeriodMin);
        AddCreationDelay(builder, CreationDelay);
        AddLimitTime(builder, LimitTime);
        AddBattleCount(builder, BattleCount);
        return EndMasterChallengeLagrangeSetting(builder);
    }

    /// <summary>
    /// Room for slots 0 to 12. Start, the Add calls and End must come in that order on one builder,
    /// with no other table or vector started in between.
    /// </summary>
    public static void StartMasterChallengeLagrangeSetting(FlatBufferBuilder builder) => builder.StartTable(13);
    public static Offset<MasterChallengeLagrangeSetting> EndMasterChallengeLagrangeSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// With the default of 0 as its last argument, a count of 0 is normally left out of the table.
    /// </summary>
    public static void AddBattleCount(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddLimitTime(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddCreationDelay(FlatBufferBuilder builder, float value) => builder.AddFloat(2, value, 0);
    /// <summary>
    /// A percentage from the row, passed on unchanged: a chance of a quarter is 25, not 0.25.
    /// </summary>
    public static void AddEliteMonsterChance(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    /// <summary>
    /// A factor on the monster's value: 1 leaves it as it is, 2 doubles it. Only 0 counts as the
    /// default, so a 1 is stored.
    /// </summary>
    public static void AddEliteMonsterHp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddEliteMonsterAtk(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddEliteMonsterDrop(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddBossMonsterChance(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddBossMonsterHp(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddBossMonsterAtk(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddBossMonsterDrop(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    /// <summary>
    /// Slot 11, paired with the accessor at 26; its partner is slot 12 at 28. Exchanging the two
    /// slots on one side only would exchange the ends of the range.
    /// </summary>
    public static void AddMonsterAttackPeriodMin(FlatBufferBuilder builder, float value) => builder.AddFloat(11, value, 0);
    public static void AddMonsterAttackPeriodMax(FlatBufferBuilder builder, float value) => builder.AddFloat(12, value, 0);
}

/// <summary>Lagrange.</summary>
public sealed class ChallengeLagrangeSettingRow : IRow<MasterChallengeLagrangeSetting>
{
    /// <summary>
    /// The number of battles, with CreationDelay as the pause between them: three battles have two
    /// such pauses.
    /// </summary>
    public int BattleCount;
    /// <summary>Seconds.</summary>
    public int LimitTime;
    /// <summary>Seconds between battles.</summary>
    public float CreationDelay;
    /// <summary>Percent, for each of the four places.</summary>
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
    public float MonsterAttackPeriodMin;
    /// <summary>
    /// In seconds as well. The pair is written just as given, without being compared or put in
    /// order.
    /// </summary>
    public float MonsterAttackPeriodMax;

    /// <summary>
    /// There is one row of these settings, reached through Root as a single value, so no key is
    /// needed to find it.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Matched to the parameters by position. The order here follows the fields above and the slots
    /// 0 to 12, not the order in which the values are put into the table.
    /// </summary>
    public Offset<MasterChallengeLagrangeSetting> Write(FlatBufferBuilder builder) => MasterChallengeLagrangeSetting.CreateMasterChallengeLagrangeSetting(
        builder,
        BattleCount,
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
        MonsterAttackPeriodMin,
        MonsterAttackPeriodMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Lagrange.</summary>
        public MasterChallengeLagrangeSetting ChallengeLagrangeSetting => _master.Row<MasterChallengeLagrangeSetting>(38) ?? default;
    }
}
