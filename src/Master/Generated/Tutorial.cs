// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Tutorials, in the order in which they are offered; contents open here only.</summary>
public struct MasterTutorial : IRowHandle<MasterTutorial>
{
    /// <summary>
    /// A position in a shared buffer, not a loaded row; the buffer has to outlive the use of the
    /// handle.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTutorial GetRootAsMasterTutorial(ByteBuffer buffer) => GetRootAsMasterTutorial(buffer, default);
    /// <summary>
    /// Follows the root offset stored at Position; the bound handle is the return value, not the
    /// argument.
    /// </summary>
    public static MasterTutorial GetRootAsMasterTutorial(ByteBuffer buffer, MasterTutorial row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterTutorial __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slots 0 to 5 are read at vtable offsets 4 to 14; SkipRank is slot 4, so 4 + 2 × 4 = 12.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Prefab => __p.Text(6);
    public readonly ArraySegment<byte>? GetPrefabBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetPrefabArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// 0 can mean none because Ids start at 1. It is also the field's default, so such a row
    /// normally stores nothing for it.
    /// </summary>
    public readonly int ConditionTutorial => __p.Int(8);
    public readonly int ConditionRank => __p.Int(10);
    public readonly int SkipRank => __p.Int(12);
    /// <summary>
    /// The entries are offsets to strings, not the text itself, so unlike Prefab this list has no
    /// getters for raw bytes or an array. Index j must be from 0 to UnlockContentsLength - 1.
    /// </summary>
    public readonly string? UnlockContents(int j) => __p.TextAt(14, j);
    public readonly int UnlockContentsLength => __p.Length(14);

    public static Offset<MasterTutorial> CreateMasterTutorial(FlatBufferBuilder builder, int Id, StringOffset Prefab, int ConditionTutorial, int ConditionRank, int SkipRank, VectorOffset UnlockContents)
    {
        StartMasterTutorial(builder);
        // All six fields take 4 bytes in the table, as strings and vectors are held as offsets, so
        // this order costs no padding.
        AddUnlockContents(builder, UnlockContents);
        AddSkipRank(builder, SkipRank);
        AddConditionRank(builder, ConditionRank);
        AddConditionTutorial(builder, ConditionTutorial);
        AddPrefab(builder, Prefab);
        AddId(builder, Id);
        return EndMasterTutorial(builder);
    }

    /// <summary>
    /// 6 must cover the highest slot used, 5 for UnlockContents.
    /// </summary>
    public static void StartMasterTutorial(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterTutorial> EndMasterTutorial(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddPrefab(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddConditionTutorial(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddConditionRank(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// A SkipRank of 0 is normally not written, so a reader must return 0, which by the row's rule
    /// means no skipping.
    /// </summary>
    public static void AddSkipRank(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUnlockContents(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// 4 bytes for an entry is the size of a string offset, whatever the length of the text.
    /// </summary>
    public static void StartUnlockContentsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// The strings must be created before this call, since the vector stores their offsets.
    /// </summary>
    public static VectorOffset CreateUnlockContentsVector(FlatBufferBuilder builder, StringOffset[] items) => builder.Vector(items);
}

/// <summary>Tutorials, in the order in which they are offered; contents open here only.</summary>
public sealed class TutorialRow : IRow<MasterTutorial>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>Its template; blank: it only opens contents.</summary>
    public string? Prefab;
    /// <summary>Tutorial.Id that comes first; 0 is none.</summary>
    public int ConditionTutorial;
    /// <summary>Rank that offers it.</summary>
    public int ConditionRank;
    /// <summary>Rank from which it counts as done; 0 is none.</summary>
    public int SkipRank;
    /// <summary>Names of ContentsType.</summary>
    public List<string> UnlockContents = [];

    /// <summary>
    /// Id is the lookup key and also what ConditionTutorial of other rows refers to, so renumbering
    /// a row means changing those too.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Text and Texts finish the strings and the vector before the table is opened, as FlatBuffers
    /// requires. ConditionTutorial is written unchecked: an Id that no row has goes through.
    /// </summary>
    public Offset<MasterTutorial> Write(FlatBufferBuilder builder) => MasterTutorial.CreateMasterTutorial(
        builder,
        Id,
        builder.Text(Prefab),
        ConditionTutorial,
        ConditionRank,
        SkipRank,
        builder.Texts(UnlockContents));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs both views below, so list and map show the same tutorials.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfTutorial;

        /// <summary>Tutorials, in the order in which they are offered; contents open here only.</summary>
        public RowList<MasterTutorial> TutorialList => new(_rowsOfTutorial);
        public RowMap<int, MasterTutorial> TutorialMap => new(_rowsOfTutorial);

        /// <summary>
        /// Searches by predicate through the list; a known Id is better served by the int overload,
        /// which uses the map.
        /// </summary>
        public MasterTutorial GetTutorial(Func<MasterTutorial, bool> predicate) => TutorialList.Find(predicate);
        public bool TryGetTutorial(Func<MasterTutorial, bool> predicate, out MasterTutorial element) => TutorialList.TryFind(predicate, out element);
        public List<MasterTutorial> FindAllTutorial(Func<MasterTutorial, bool> predicate, List<MasterTutorial>? results = null) => TutorialList.FindAll(predicate, results);
        public MasterTutorial GetTutorial(int key) => TutorialMap.Find(key);
        public bool TryGetTutorial(int key, out MasterTutorial element) => TutorialMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Reads one string at a time as the caller advances, so stopping early leaves the rest unread.
    /// </summary>
    public static IEnumerable<string?> ForEachUnlockContents(this MasterTutorial element) { for (var i = 0; i < element.UnlockContentsLength; i++) yield return element.UnlockContents(i); }
    /// <summary>
    /// True only says that the index is in range. The value is typed as nullable, so check it for
    /// null as well.
    /// </summary>
    public static bool TryGetUnlockContents(this MasterTutorial element, int index, out string? value) { value = element.SafeGetUnlockContents(index); return index >= 0 && index < element.UnlockContentsLength; }
    /// <summary>
    /// Null for a negative index or one at or past the end.
    /// </summary>
    public static string? SafeGetUnlockContents(this MasterTutorial element, int index) => index >= 0 && index < element.UnlockContentsLength ? element.UnlockContents(index) : default;
    /// <summary>
    /// With 2 entries, index 9 reads entry 1 and -4 reads entry 0; with none, the result is null
    /// and Math.Clamp is never reached with an upper bound of -1.
    /// </summary>
    public static string? ClampedUnlockContents(this MasterTutorial element, int index) => element.UnlockContentsLength is var length and not 0 ? element.UnlockContents(Math.Clamp(index, 0, length - 1)) : default;
}
