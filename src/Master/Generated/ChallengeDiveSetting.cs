// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The dive.</summary>
public struct MasterChallengeDiveSetting : IRowHandle<MasterChallengeDiveSetting>
{
    /// <summary>
    /// Gives the accessors their place in the buffer. Without it being set by __init or __assign,
    /// the row has no data behind it.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Root.ChallengeDiveSetting returns default when the row is missing, and this is then null.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterChallengeDiveSetting GetRootAsMasterChallengeDiveSetting(ByteBuffer buffer) => GetRootAsMasterChallengeDiveSetting(buffer, default);
    /// <summary>
    /// The stored int is relative to where it stands, so the position is added to it: 16 read at
    /// position 4 puts the table at 20.
    /// </summary>
    public static MasterChallengeDiveSetting GetRootAsMasterChallengeDiveSetting(ByteBuffer buffer, MasterChallengeDiveSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// The returned row is a copy that shares the buffer with this one.
    /// </summary>
    public MasterChallengeDiveSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// LimitTime is slot 0 at 4 and each next field is 2 further on, up to MissionIdDStone, slot 8
    /// at 20. Inserting a field in the middle would shift all later ones and make existing data
    /// read wrongly.
    /// </summary>
    public readonly int LimitTime => __p.Int(4);
    public readonly int SpecialBonusTime => __p.Int(6);
    public readonly int MissionIdRank => __p.Int(8);
    public readonly int MissionIdDmg => __p.Int(10);
    public readonly int MissionIdGold => __p.Int(12);
    public readonly int MissionIdPower => __p.Int(14);
    public readonly int MissionIdSoul => __p.Int(16);
    public readonly int MissionIdSciencePoint => __p.Int(18);
    public readonly int MissionIdDStone => __p.Int(20);

    /// <summary>
    /// Two times in seconds come before seven mission ids, all of them ints. An id passed in the
    /// wrong place compiles and points a track at another track's mission.
    /// </summary>
    public static Offset<MasterChallengeDiveSetting> CreateMasterChallengeDiveSetting(FlatBufferBuilder builder, int LimitTime, int SpecialBonusTime, int MissionIdRank, int MissionIdDmg, int MissionIdGold, int MissionIdPower, int MissionIdSoul, int MissionIdSciencePoint, int MissionIdDStone)
    {
        StartMasterChallengeDiveSetting(builder);
        // Starts at the highest slot and ends at slot 0. With all fields 4 bytes wide this order
        // adds no padding.
        AddMissionIdDStone(builder, MissionIdDStone);
        AddMissionIdSciencePoint(builder, MissionIdSciencePoint);
        AddMissionIdSoul(builder, MissionIdSoul);
        AddMissionIdPower(builder, MissionIdPower);
        AddMissionIdGold(builder, MissionIdGold);
        AddMissionIdDmg(builder, MissionIdDmg);
        AddMissionIdRank(builder, MissionIdRank);
        AddSpecialBonusTime(builder, SpecialBonusTime);
        AddLimitTime(builder, LimitTime);
        return EndMasterChallengeDiveSetting(builder);
    }

    /// <summary>
    /// Nine slots, 0 to 8, to match the Add methods below.
    /// </summary>
    public static void StartMasterChallengeDiveSetting(FlatBufferBuilder builder) => builder.StartTable(9);
    /// <summary>
    /// The int from EndTable is an offset in the builder, not yet a position in a finished buffer.
    /// </summary>
    public static Offset<MasterChallengeDiveSetting> EndMasterChallengeDiveSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A value of 0 equals the default and normally isn't stored.
    /// </summary>
    public static void AddLimitTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSpecialBonusTime(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    /// <summary>
    /// Stores only the id of a mission; nothing in this row holds the mission's stages, which have
    /// to be looked up by that id.
    /// </summary>
    public static void AddMissionIdRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMissionIdDmg(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddMissionIdGold(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddMissionIdPower(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddMissionIdSoul(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddMissionIdSciencePoint(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddMissionIdDStone(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
}

/// <summary>The dive.</summary>
public sealed class ChallengeDiveSettingRow : IRow<MasterChallengeDiveSetting>
{
    /// <summary>Seconds of a run.</summary>
    public int LimitTime;
    /// <summary>Seconds from a new rank to its special bonuses.</summary>
    public int SpecialBonusTime;
    /// <summary>Mission.Id that pays the levels of each track; stage n - 2 pays level n.</summary>
    public int MissionIdRank;
    /// <summary>
    /// Follows the stage rule given for MissionIdRank: level 3 is paid by stage 1 and level 10 by
    /// stage 8. Levels 1 and 2 come out at -1 and 0.
    /// </summary>
    public int MissionIdDmg;
    public int MissionIdGold;
    public int MissionIdPower;
    public int MissionIdSoul;
    public int MissionIdSciencePoint;
    /// <summary>
    /// The last track. A further one would need a field here, an argument in Write, slot 9 with its
    /// accessor at 22, and StartTable raised to 10.
    /// </summary>
    public int MissionIdDStone;

    /// <summary>
    /// A single row of settings has nothing to be looked up by, so it has no key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Only numbers are written, so no string or vector has to be finished before the table is
    /// opened.
    /// </summary>
    public Offset<MasterChallengeDiveSetting> Write(FlatBufferBuilder builder) => MasterChallengeDiveSetting.CreateMasterChallengeDiveSetting(
        builder,
        LimitTime,
        SpecialBonusTime,
        MissionIdRank,
        MissionIdDmg,
        MissionIdGold,
        MissionIdPower,
        MissionIdSoul,
        MissionIdSciencePoint,
        MissionIdDStone);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The dive.</summary>
        public MasterChallengeDiveSetting ChallengeDiveSetting => _master.Row<MasterChallengeDiveSetting>(40) ?? default;
    }
}
