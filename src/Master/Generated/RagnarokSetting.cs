// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Ragnarok: burning runes to ash.</summary>
public struct MasterRagnarokSetting : IRowHandle<MasterRagnarokSetting>
{
    /// <summary>
    /// Unbound in a default row; __init and __assign are what tie it to a buffer.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Root.RagnarokSetting falls back to default when no row is found. This is then null, which
    /// tells missing settings from settings that hold zeros.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterRagnarokSetting GetRootAsMasterRagnarokSetting(ByteBuffer buffer) => GetRootAsMasterRagnarokSetting(buffer, default);
    /// <summary>
    /// Reads the offset stored at the buffer's position and makes it absolute by adding that
    /// position, then binds the copy of row and returns it.
    /// </summary>
    public static MasterRagnarokSetting GetRootAsMasterRagnarokSetting(ByteBuffer buffer, MasterRagnarokSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterRagnarokSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int UnlockPenalty => __p.Int(4);
    public readonly int MaxDoomRank => __p.Int(6);
    /// <summary>
    /// A long at slot 2, so its offset is 4 + 2 × 2 = 8. Offsets still rise by 2 after an
    /// eight-byte field, since they count vtable entries and not the size of the data.
    /// </summary>
    public readonly long DoomRankExp => __p.Long(8);
    /// <summary>
    /// By the row's rules the need grows by this factor: with DoomRankExp 100 and a factor of 1.5,
    /// leaving rank 1 takes 100 runes, rank 2 takes 150 and rank 3 takes 225. The getters only
    /// supply the two inputs.
    /// </summary>
    public readonly double DoomRankExpUp => __p.Double(10);
    public readonly double DoomRankAshBonus => __p.Double(12);
    public readonly double RuneIncinerationSpeed => __p.Double(14);
    public readonly int RuneIncinerationCapacity => __p.Int(16);
    public readonly double AshConversion => __p.Double(18);

    /// <summary>
    /// Only plain numbers come in, so nothing has to be built beforehand. The long and the doubles
    /// are added before the three ints, which avoids gaps for eight-byte alignment; that is why
    /// RuneIncinerationCapacity, slot 6, comes after DoomRankExp, slot 2.
    /// </summary>
    public static Offset<MasterRagnarokSetting> CreateMasterRagnarokSetting(FlatBufferBuilder builder, int UnlockPenalty, int MaxDoomRank, long DoomRankExp, double DoomRankExpUp, double DoomRankAshBonus, double RuneIncinerationSpeed, int RuneIncinerationCapacity, double AshConversion)
    {
        StartMasterRagnarokSetting(builder);
        AddAshConversion(builder, AshConversion);
        AddRuneIncinerationSpeed(builder, RuneIncinerationSpeed);
        AddDoomRankAshBonus(builder, DoomRankAshBonus);
        AddDoomRankExpUp(builder, DoomRankExpUp);
        AddDoomRankExp(builder, DoomRankExp);
        AddRuneIncinerationCapacity(builder, RuneIncinerationCapacity);
        AddMaxDoomRank(builder, MaxDoomRank);
        AddUnlockPenalty(builder, UnlockPenalty);
        return EndMasterRagnarokSetting(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 7, one for each parameter of the Create method besides the builder.
    /// </summary>
    public static void StartMasterRagnarokSetting(FlatBufferBuilder builder) => builder.StartTable(8);
    public static Offset<MasterRagnarokSetting> EndMasterRagnarokSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A penalty of 0 is dropped as the default. As the value is used as a divisor, a reader can't
    /// tell a 0 that was set from one never given.
    /// </summary>
    public static void AddUnlockPenalty(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMaxDoomRank(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    /// <summary>
    /// AddLong keeps the full 64 bits; its getter must stay Long, as Int would read only half of
    /// the field.
    /// </summary>
    public static void AddDoomRankExp(FlatBufferBuilder builder, long value) => builder.AddLong(2, value, 0);
    public static void AddDoomRankExpUp(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddDoomRankAshBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRuneIncinerationSpeed(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddRuneIncinerationCapacity(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddAshConversion(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
}

/// <summary>Ragnarok: burning runes to ash.</summary>
public sealed class RagnarokSettingRow : IRow<MasterRagnarokSetting>
{
    /// <summary>Divides dimension stones while it is active.</summary>
    public int UnlockPenalty;
    /// <summary>
    /// Written as a four-byte int in slot 1 and, like the other numbers here, left out of the table
    /// when it is 0.
    /// </summary>
    public int MaxDoomRank;
    /// <summary>Burned runes to leave rank 1.</summary>
    public long DoomRankExp;
    /// <summary>Factor for each further rank.</summary>
    public double DoomRankExpUp;
    /// <summary>Factor on ash for each rank.</summary>
    public double DoomRankAshBonus;
    /// <summary>Runes burned in a second.</summary>
    public double RuneIncinerationSpeed;
    /// <summary>Most runes waiting.</summary>
    public int RuneIncinerationCapacity;
    /// <summary>Ash for one rune.</summary>
    public double AshConversion;

    /// <summary>
    /// No key: Root offers these settings as a single row, with no list, map or lookup beside it.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Passes the fields by position. Four doubles in a row from DoomRankExpUp to
    /// RuneIncinerationSpeed's neighbours would compile in any order, so keep them in step with the
    /// parameters of the Create method.
    /// </summary>
    public Offset<MasterRagnarokSetting> Write(FlatBufferBuilder builder) => MasterRagnarokSetting.CreateMasterRagnarokSetting(
        builder,
        UnlockPenalty,
        MaxDoomRank,
        DoomRankExp,
        DoomRankExpUp,
        DoomRankAshBonus,
        RuneIncinerationSpeed,
        RuneIncinerationCapacity,
        AshConversion);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Ragnarok: burning runes to ash.</summary>
        public MasterRagnarokSetting RagnarokSetting => _master.Row<MasterRagnarokSetting>(88) ?? default;
    }
}
