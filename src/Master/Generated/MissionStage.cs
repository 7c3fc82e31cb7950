// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Stages of missions; the first row that covers a stage holds.</summary>
public struct MasterMissionStage : IRowHandle<MasterMissionStage>
{
    /// <summary>
    /// Holds just a position and a buffer. The accessors below look their fields up in that buffer
    /// at each call, so the bytes must stay unchanged while a handle is in use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMissionStage GetRootAsMasterMissionStage(ByteBuffer buffer) => GetRootAsMasterMissionStage(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance to the root table: position 0 with a stored
    /// 16 puts the row at 16. row comes by value, so the caller's struct stays as it was and the
    /// returned one must be used.
    /// </summary>
    public static MasterMissionStage GetRootAsMasterMissionStage(ByteBuffer buffer, MasterMissionStage row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMissionStage __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// A field in slot n is looked up at vtable offset 4 + 2n, so these numbers have to agree with
    /// the slots of the Add methods: RewardId has slot 7 and is read at 18.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly int Stage => __p.Int(6);
    public readonly int StageMax => __p.Int(8);
    public readonly long Target => __p.Long(10);
    public readonly int TargetIncrease => __p.Int(12);
    public readonly int TargetIncreaseUp => __p.Int(14);
    public readonly double TargetIncreaseUpExponential => __p.Double(16);
    public readonly string? RewardId => __p.Text(18);
    public readonly ArraySegment<byte>? GetRewardIdBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetRewardIdArray() => __p.Array<byte>(18, 1);

    public static Offset<MasterMissionStage> CreateMasterMissionStage(FlatBufferBuilder builder, int Id, int Stage, int StageMax, long Target, int TargetIncrease, int TargetIncreaseUp, double TargetIncreaseUpExponential, StringOffset RewardId)
    {
        StartMasterMissionStage(builder);
        // The 8-byte fields go first and the 4-byte ones after them, which keeps padding down.
        // Reading doesn't depend on this order, since the vtable records where each field lies.
        AddTargetIncreaseUpExponential(builder, TargetIncreaseUpExponential);
        AddTarget(builder, Target);
        AddRewardId(builder, RewardId);
        AddTargetIncreaseUp(builder, TargetIncreaseUp);
        AddTargetIncrease(builder, TargetIncrease);
        AddStageMax(builder, StageMax);
        AddStage(builder, Stage);
        AddId(builder, Id);
        return EndMasterMissionStage(builder);
    }

    /// <summary>
    /// 8 is the number of slots, 0 to 7; a new field must raise it, or the builder rejects the
    /// slot.
    /// </summary>
    public static void StartMasterMissionStage(FlatBufferBuilder builder) => builder.StartTable(8);
    public static Offset<MasterMissionStage> EndMasterMissionStage(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: a 0 isn't stored unless the builder forces defaults, and
    /// the field is then absent from the row.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddStage(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddStageMax(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddTarget(FlatBufferBuilder builder, long value) => builder.AddLong(3, value, 0);
    public static void AddTargetIncrease(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddTargetIncreaseUp(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddTargetIncreaseUpExponential(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddRewardId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
}

/// <summary>Stages of missions; the first row that covers a stage holds.</summary>
public sealed class MissionStageRow : IRow<MasterMissionStage>
{
    /// <summary>Mission.Id.</summary>
    public int Id;
    /// <summary>First stage it covers, from 0.</summary>
    public int Stage;
    /// <summary>Last stage; below 0 is all, with a fixed target.</summary>
    public int StageMax;
    /// <summary>Of the first stage.</summary>
    public long Target;
    /// <summary>Growth for each further stage; 0: Target × TargetIncreaseUpExponential ^ stage.</summary>
    public int TargetIncrease;
    /// <summary>Growth of that growth.</summary>
    public int TargetIncreaseUp;
    /// <summary>Factor.</summary>
    public double TargetIncreaseUpExponential;
    /// <summary>Reward.RewardId.</summary>
    public string? RewardId;

    /// <summary>
    /// The mission's id, not a number of the row's own. Root has no map by key for this table, so
    /// rows are looked up by predicate.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Arguments are evaluated before the call, so the text is written before the table is started.
    /// </summary>
    public Offset<MasterMissionStage> Write(FlatBufferBuilder builder) => MasterMissionStage.CreateMasterMissionStage(
        builder,
        Id,
        Stage,
        StageMax,
        Target,
        TargetIncrease,
        TargetIncreaseUp,
        TargetIncreaseUpExponential,
        builder.Text(RewardId));
}

public static partial class M
{
    public sealed partial class Root
    {
        private readonly RowTable _rowsOfMissionStage;

        /// <summary>Stages of missions; the first row that covers a stage holds.</summary>
        public RowList<MasterMissionStage> MissionStageList => new(_rowsOfMissionStage);

        /// <summary>
        /// A predicate should test the mission and the range together: with Stage 10 and StageMax
        /// 19, stages 10 to 19 match, while a StageMax below 0 has to match without an upper bound.
        /// </summary>
        public MasterMissionStage GetMissionStage(Func<MasterMissionStage, bool> predicate) => MissionStageList.Find(predicate);
        public bool TryGetMissionStage(Func<MasterMissionStage, bool> predicate, out MasterMissionStage element) => MissionStageList.TryFind(predicate, out element);
        public List<MasterMissionStage> FindAllMissionStage(Func<MasterMissionStage, bool> predicate, List<MasterMissionStage>? results = null) => MissionStageList.FindAll(predicate, results);
    }
}
