// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Missions.</summary>
public struct MasterMission : IRowHandle<MasterMission>
{
    private Table __p;

    /// <summary>
    /// Null only tells that the handle has no buffer; it says nothing of whether optional texts
    /// such as Subtype are there.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMission GetRootAsMasterMission(ByteBuffer buffer) => GetRootAsMasterMission(buffer, default);
    /// <summary>
    /// Follows the root offset: 32 read at Position 8 means the table starts at 40.
    /// </summary>
    public static MasterMission GetRootAsMasterMission(ByteBuffer buffer, MasterMission row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMission __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Slot 1, offset 6. May be null, so compare it with that in mind.
    /// </summary>
    public readonly string? GroupId => __p.Text(6);
    /// <summary>
    /// The bytes of GroupId's text, which FlatBuffers keeps as UTF-8, without making a string; null
    /// is possible here too.
    /// </summary>
    public readonly ArraySegment<byte>? GetGroupIdBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetGroupIdArray() => __p.Array<byte>(6, 1);
    public readonly int UnlockRank => __p.Int(8);
    /// <summary>
    /// Stored as an int and cast back unchecked, so the numbers of MasterMissionType are part of
    /// the data format: renumbering a member changes what stored missions mean.
    /// </summary>
    public readonly MasterMissionType Type => (MasterMissionType)__p.Int(10);
    public readonly string? Subtype => __p.Text(12);
    public readonly ArraySegment<byte>? GetSubtypeBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetSubtypeArray() => __p.Array<byte>(12, 1);
    /// <summary>
    /// Slot 5, so offset 4 + 2 * 5 = 14, even though the value itself takes one byte.
    /// </summary>
    public readonly bool IsSequential => __p.Bool(14);
    public readonly int Sort => __p.Int(16);

    /// <summary>
    /// Both texts must be finished in the same builder first, as their offsets are only stored
    /// here.
    /// </summary>
    public static Offset<MasterMission> CreateMasterMission(FlatBufferBuilder builder, int Id, StringOffset GroupId, int UnlockRank, MasterMissionType Type, StringOffset Subtype, bool IsSequential, int Sort)
    {
        StartMasterMission(builder);
        // Slots 6, 4, 3, 2, 1, 0 come first because ints, enums and text offsets all take 4 bytes.
        AddSort(builder, Sort);
        AddSubtype(builder, Subtype);
        AddType(builder, Type);
        AddUnlockRank(builder, UnlockRank);
        AddGroupId(builder, GroupId);
        AddId(builder, Id);
        // The one-byte bool goes last, out of slot order: placed between the 4-byte fields it
        // would force padding before the next of them.
        AddIsSequential(builder, IsSequential);
        return EndMasterMission(builder);
    }

    /// <summary>
    /// Seven slots, 0 to 6; Sort has the last one.
    /// </summary>
    public static void StartMasterMission(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterMission> EndMasterMission(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddGroupId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterMissionType value) => builder.AddInt(3, (int)value, 0);
    public static void AddSubtype(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    /// <summary>
    /// False is the default and is not written, so a mission without this field counts as not
    /// sequential.
    /// </summary>
    public static void AddIsSequential(FlatBufferBuilder builder, bool value) => builder.AddBool(5, value, false);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
}

/// <summary>Missions.</summary>
public sealed class MissionRow : IRow<MasterMission>
{
    /// <summary>10001+.</summary>
    public int Id;
    /// <summary>The list it belongs to.</summary>
    public string? GroupId;
    /// <summary>Rank that opens it; 0 is none.</summary>
    public int UnlockRank;
    /// <summary>What it counts.</summary>
    public MasterMissionType Type;
    /// <summary>Narrows that to one event or tag.</summary>
    public string? Subtype;
    /// <summary>Stages are claimed one after the other; else each on its own, below 128.</summary>
    public bool IsSequential;
    /// <summary>Order on screens.</summary>
    public int Sort;

    /// <summary>
    /// The mission's own Id, not GroupId: several missions can share a group, so a group has to be
    /// found by predicate.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Both builder.Text calls are done before CreateMasterMission starts the table. Id, UnlockRank
    /// and Sort are all ints, so their places in this list need care.
    /// </summary>
    public Offset<MasterMission> Write(FlatBufferBuilder builder) => MasterMission.CreateMasterMission(
        builder,
        Id,
        builder.Text(GroupId),
        UnlockRank,
        Type,
        builder.Text(Subtype),
        IsSequential,
        Sort);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by int to match Id; the list and the map below are two views of it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfMission;

        /// <summary>Missions.</summary>
        public RowList<MasterMission> MissionList => new(_rowsOfMission);
        public RowMap<int, MasterMission> MissionMap => new(_rowsOfMission);

        public MasterMission GetMission(Func<MasterMission, bool> predicate) => MissionList.Find(predicate);
        public bool TryGetMission(Func<MasterMission, bool> predicate, out MasterMission element) => MissionList.TryFind(predicate, out element);
        /// <summary>
        /// The way to gather one group or type, with a predicate such as m =&gt; m.UnlockRank == 0
        /// for missions without a rank.
        /// </summary>
        public List<MasterMission> FindAllMission(Func<MasterMission, bool> predicate, List<MasterMission>? results = null) => MissionList.FindAll(predicate, results);
        public MasterMission GetMission(int key) => MissionMap.Find(key);
        /// <summary>
        /// Suits an Id taken from stored or received data, which may name no mission; read element
        /// only when this returns true.
        /// </summary>
        public bool TryGetMission(int key, out MasterMission element) => MissionMap.TryGetValue(key, out element);
    }
}
