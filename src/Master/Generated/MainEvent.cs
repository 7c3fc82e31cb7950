// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Main events.</summary>
public struct MasterMainEvent : IRowHandle<MasterMainEvent>
{
    /// <summary>
    /// Where this row lies: a position and its buffer. Copies of the struct point at the same
    /// bytes, so passing a handle around doesn't copy the row.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMainEvent GetRootAsMasterMainEvent(ByteBuffer buffer) => GetRootAsMasterMainEvent(buffer, default);
    /// <summary>
    /// Turns the relative root offset into an absolute position by adding the place it was read
    /// from. If Position is 4 and the int there is 20, the row is at 24.
    /// </summary>
    public static MasterMainEvent GetRootAsMasterMainEvent(ByteBuffer buffer, MasterMainEvent row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Sets this handle in place and also returns a copy of it, which is what lets
    /// GetRootAsMasterMainEvent do its work in one expression.
    /// </summary>
    public MasterMainEvent __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets from here on rise by 2 for each slot, starting at 4: Id is slot 0, EventId slot 1 at
    /// 6, and CollectBlocksFieldDropRateUp slot 7 at 4 + 2 * 7 = 18.
    /// </summary>
    public readonly string? Id => __p.Text(4);
    /// <summary>
    /// The 1 is the element size, since a string is stored as UTF-8 bytes. It reads the same field
    /// as Id without making a string.
    /// </summary>
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    public readonly int EventId => __p.Int(6);
    public readonly int AttendanceMissionId => __p.Int(8);
    public readonly int PassMissionId => __p.Int(10);
    public readonly int EpicPassMissionId => __p.Int(12);
    public readonly int PassRepeatMissionId => __p.Int(14);
    /// <summary>
    /// The index is passed on with no range check here; SafeGetCollectBlocks and
    /// ClampedCollectBlocks in M check it against CollectBlocksLength first.
    /// </summary>
    public readonly int CollectBlocks(int j) => __p.IntAt(16, j);
    public readonly int CollectBlocksLength => __p.Length(16);
    /// <summary>
    /// The 4 is the size of an int, so three block ids take up 12 bytes in the buffer.
    /// </summary>
    public readonly ArraySegment<byte>? GetCollectBlocksBytes() => __p.Bytes(16, 4);
    public readonly int[]? GetCollectBlocksArray() => __p.Array<int>(16, 4);
    public readonly double CollectBlocksFieldDropRateUp => __p.Double(18);

    /// <summary>
    /// Id and CollectBlocks are offsets of data already written to this builder. Five ints stand in
    /// a row in the parameters, so two swapped arguments would still compile and land in the wrong
    /// fields.
    /// </summary>
    public static Offset<MasterMainEvent> CreateMasterMainEvent(FlatBufferBuilder builder, StringOffset Id, int EventId, int AttendanceMissionId, int PassMissionId, int EpicPassMissionId, int PassRepeatMissionId, VectorOffset CollectBlocks, double CollectBlocksFieldDropRateUp)
    {
        StartMasterMainEvent(builder);
        // The 8-byte double goes in before the 4-byte ints and offsets, which keeps alignment
        // padding low. The order doesn't affect reading, because each field is found by its slot.
        AddCollectBlocksFieldDropRateUp(builder, CollectBlocksFieldDropRateUp);
        AddCollectBlocks(builder, CollectBlocks);
        AddPassRepeatMissionId(builder, PassRepeatMissionId);
        AddEpicPassMissionId(builder, EpicPassMissionId);
        AddPassMissionId(builder, PassMissionId);
        AddAttendanceMissionId(builder, AttendanceMissionId);
        AddEventId(builder, EventId);
        AddId(builder, Id);
        return EndMasterMainEvent(builder);
    }

    /// <summary>
    /// Opens a table with slots 0 to 7. A new field needs a higher count here as well as its own
    /// slot and reader offset.
    /// </summary>
    public static void StartMasterMainEvent(FlatBufferBuilder builder) => builder.StartTable(8);
    /// <summary>
    /// Closes the table that StartMasterMainEvent opened and wraps its position in a typed offset,
    /// so it can't be mixed up with the offset of another row type.
    /// </summary>
    public static Offset<MasterMainEvent> EndMasterMainEvent(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 equals the default, so the field is then left out of the table.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    public static void AddEventId(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddAttendanceMissionId(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddPassMissionId(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddEpicPassMissionId(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddPassRepeatMissionId(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddCollectBlocks(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand: FlatBuffers builds backwards, so add the ints from last to
    /// first and then end the vector. This must happen before the table is started.
    /// </summary>
    public static void StartCollectBlocksVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateCollectBlocksVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateCollectBlocksVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// Slot 7 is the one double of this table; a rate of 0 is not stored unless the builder forces
    /// defaults.
    /// </summary>
    public static void AddCollectBlocksFieldDropRateUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
}

/// <summary>Main events.</summary>
public sealed class MainEventRow : IRow<MasterMainEvent>
{
    /// <summary>"name_" + this is its name; also its shop, and with "_exchange" its exchange.</summary>
    public string? Id;
    /// <summary>Number of its points, used by no other.</summary>
    public int EventId;
    /// <summary>Mission.Id.</summary>
    public int AttendanceMissionId;
    /// <summary>Mission.Id.</summary>
    public int PassMissionId;
    /// <summary>Mission.Id.</summary>
    public int EpicPassMissionId;
    /// <summary>Mission.Id.</summary>
    public int PassRepeatMissionId;
    /// <summary>Block.Id of the bricks it adds.</summary>
    public List<int> CollectBlocks = [];
    /// <summary>More of them for each field.</summary>
    public double CollectBlocksFieldDropRateUp;

    /// <summary>
    /// The string Id is the key, matching KeyedRowTable&lt;string&gt;; EventId is a plain field and
    /// can't be used with MainEventMap.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The string and the list are written while the arguments are evaluated, before
    /// CreateMasterMainEvent opens the table. Moving those calls inside the table would break the
    /// FlatBuffers rule against nesting. The arguments follow the parameter order, not the order in
    /// which fields are added.
    /// </summary>
    public Offset<MasterMainEvent> Write(FlatBufferBuilder builder) => MasterMainEvent.CreateMasterMainEvent(
        builder,
        builder.Text(Id),
        EventId,
        AttendanceMissionId,
        PassMissionId,
        EpicPassMissionId,
        PassRepeatMissionId,
        builder.List(CollectBlocks),
        CollectBlocksFieldDropRateUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table behind both MainEventList and MainEventMap, so a row found by predicate and
        /// one found by key come from the same data.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfMainEvent;

        /// <summary>Main events.</summary>
        public RowList<MasterMainEvent> MainEventList => new(_rowsOfMainEvent);
        public RowMap<string, MasterMainEvent> MainEventMap => new(_rowsOfMainEvent);

        public MasterMainEvent GetMainEvent(Func<MasterMainEvent, bool> predicate) => MainEventList.Find(predicate);
        public bool TryGetMainEvent(Func<MasterMainEvent, bool> predicate, out MasterMainEvent element) => MainEventList.TryFind(predicate, out element);
        public List<MasterMainEvent> FindAllMainEvent(Func<MasterMainEvent, bool> predicate, List<MasterMainEvent>? results = null) => MainEventList.FindAll(predicate, results);
        /// <summary>
        /// A bare null literal fits both this overload and the predicate one, so such a call needs
        /// a cast or a string variable to compile.
        /// </summary>
        public MasterMainEvent GetMainEvent(string? key) => MainEventMap.Find(key);
        public bool TryGetMainEvent(string? key, out MasterMainEvent element) => MainEventMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily: the buffer is read as the caller enumerates, not when the method is called. A
    /// length of 0 yields nothing.
    /// </summary>
    public static IEnumerable<int> ForEachCollectBlocks(this MasterMainEvent element) { for (var i = 0; i < element.CollectBlocksLength; i++) yield return element.CollectBlocks(i); }
    /// <summary>
    /// value is set before the range is tested, so it is 0 whenever the result is false. With three
    /// blocks, index 2 gives true, while 3 and -1 give false. The result tells a stored 0 from a
    /// bad index.
    /// </summary>
    public static bool TryGetCollectBlocks(this MasterMainEvent element, int index, out int value) { value = element.SafeGetCollectBlocks(index); return index >= 0 && index < element.CollectBlocksLength; }
    /// <summary>
    /// Gives 0 for an index out of range, which looks the same as a stored 0; use
    /// TryGetCollectBlocks where that matters.
    /// </summary>
    public static int SafeGetCollectBlocks(this MasterMainEvent element, int index) => index >= 0 && index < element.CollectBlocksLength ? element.CollectBlocks(index) : default;
    /// <summary>
    /// Moves a bad index to the nearest end: with three blocks, 5 reads element 2 and -4 reads
    /// element 0. The test for length 0 must come first, since Math.Clamp throws when its upper
    /// bound is -1; an empty list gives 0.
    /// </summary>
    public static int ClampedCollectBlocks(this MasterMainEvent element, int index) => element.CollectBlocksLength is var length and not 0 ? element.CollectBlocks(Math.Clamp(index, 0, length - 1)) : default;
}
