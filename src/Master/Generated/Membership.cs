// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Memberships.</summary>
public struct MasterMembership : IRowHandle<MasterMembership>
{
    /// <summary>
    /// Names a place in a buffer rather than holding the row's values, so the buffer must stay
    /// unchanged while handles to it are in use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMembership GetRootAsMasterMembership(ByteBuffer buffer) => GetRootAsMasterMembership(buffer, default);
    /// <summary>
    /// Position is added because the stored offset is relative to it: 8 plus a stored 12 puts the
    /// table at 20.
    /// </summary>
    public static MasterMembership GetRootAsMasterMembership(ByteBuffer buffer, MasterMembership row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Can be called again to point the same handle at another row.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMembership __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0, read at 4; Sort is slot 1, read at 6. The byte getters below use Id's offset too.
    /// </summary>
    public readonly string? Id => __p.Text(4);
    /// <summary>
    /// Gives the UTF-8 bytes, so compare them with encoded text; "ms_ads" is 6 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    public readonly int Sort => __p.Int(6);

    /// <summary>
    /// Id has to be written to the builder before this call, as a string can't be made while the
    /// table is open.
    /// </summary>
    public static Offset<MasterMembership> CreateMasterMembership(FlatBufferBuilder builder, StringOffset Id, int Sort)
    {
        StartMasterMembership(builder);
        // Both fields are 4 bytes wide, so they simply go in from the highest slot down.
        AddSort(builder, Sort);
        AddId(builder, Id);
        return EndMasterMembership(builder);
    }

    /// <summary>
    /// Room for slots 0 and 1; a third field needs 3 here.
    /// </summary>
    public static void StartMasterMembership(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterMembership> EndMasterMembership(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// A Sort of 0 is the default and is left out unless the builder forces defaults.
    /// </summary>
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>Memberships.</summary>
public sealed class MembershipRow : IRow<MasterMembership>
{
    /// <summary>"ms_ads", "ms_booster", "ms_mission", "ms_power", "ms_soul" or "ms_science"; its product is "pr_" + this.</summary>
    public string? Id;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;

    /// <summary>
    /// The key is the text of Id, so lookups need the full name with its "ms_" prefix.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// builder.Text runs before the table is opened because it is an argument of the call.
    /// </summary>
    public Offset<MasterMembership> Write(FlatBufferBuilder builder) => MasterMembership.CreateMasterMembership(
        builder,
        builder.Text(Id),
        Sort);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by Id. Sort plays no part in the lookup, so order the rows by it where a list is
        /// shown.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfMembership;

        /// <summary>Memberships.</summary>
        public RowList<MasterMembership> MembershipList => new(_rowsOfMembership);
        public RowMap<string, MasterMembership> MembershipMap => new(_rowsOfMembership);

        public MasterMembership GetMembership(Func<MasterMembership, bool> predicate) => MembershipList.Find(predicate);
        public bool TryGetMembership(Func<MasterMembership, bool> predicate, out MasterMembership element) => MembershipList.TryFind(predicate, out element);
        public List<MasterMembership> FindAllMembership(Func<MasterMembership, bool> predicate, List<MasterMembership>? results = null) => MembershipList.FindAll(predicate, results);
        /// <summary>
        /// A string selects the map lookup and a lambda the search by predicate; a bare null
        /// literal would fit both and not compile.
        /// </summary>
        public MasterMembership GetMembership(string? key) => MembershipMap.Find(key);
        /// <summary>
        /// For an Id that may not exist: the bool reports whether the map had it.
        /// </summary>
        public bool TryGetMembership(string? key, out MasterMembership element) => MembershipMap.TryGetValue(key, out element);
    }
}
