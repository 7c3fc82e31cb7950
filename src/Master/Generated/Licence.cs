// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of the licence challenge.</summary>
public struct MasterLicence : IRowHandle<MasterLicence>
{
    /// <summary>
    /// Position and buffer that the getters read through. A default handle has no buffer, so
    /// ByteBuffer is null until __assign or __init sets this.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterLicence GetRootAsMasterLicence(ByteBuffer buffer) => GetRootAsMasterLicence(buffer, default);
    /// <summary>
    /// The int at the buffer's position is the distance from there to the root table: with Position
    /// 8 and a stored 16 the table is at 24. row is a struct passed by value, so use the returned
    /// handle; the caller's own variable stays as it was.
    /// </summary>
    public static MasterLicence GetRootAsMasterLicence(ByteBuffer buffer, MasterLicence row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterLicence __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Reader offsets are 4 + 2 * the builder's slot, so Level in slot 0 is read at 4 and Gold in
    /// slot 1 at 6. A getter and its Add method must move together.
    /// </summary>
    public readonly int Level => __p.Int(4);
    /// <summary>
    /// Comes back as the text that LicenceRow.Write made from a LargeNumber, so it has to be parsed
    /// before amounts are compared.
    /// </summary>
    public readonly string? Gold => __p.Text(6);
    public readonly ArraySegment<byte>? GetGoldBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetGoldArray() => __p.Array<byte>(6, 1);

    /// <summary>
    /// Gold must already be in the builder, because FlatBuffers doesn't allow a string to be made
    /// while a table is open.
    /// </summary>
    public static Offset<MasterLicence> CreateMasterLicence(FlatBufferBuilder builder, int Level, StringOffset Gold)
    {
        StartMasterLicence(builder);
        AddGold(builder, Gold);
        AddLevel(builder, Level);
        return EndMasterLicence(builder);
    }

    public static void StartMasterLicence(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterLicence> EndMasterLicence(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: a value of 0 is left out of the table unless the builder
    /// forces defaults.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddGold(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
}

/// <summary>Levels of the licence challenge.</summary>
public sealed class LicenceRow : IRow<MasterLicence>
{
    /// <summary>From 1 without gaps, ascending.</summary>
    public int Level;
    /// <summary>Gold that a run must reach.</summary>
    public LargeNumber? Gold;

    /// <summary>
    /// The boxed value is an int, the same key type as _rowsOfLicence and LicenceMap use.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// C# evaluates the arguments first, so builder.Text has written the string before
    /// CreateMasterLicence opens the table.
    /// </summary>
    public Offset<MasterLicence> Write(FlatBufferBuilder builder) => MasterLicence.CreateMasterLicence(
        builder,
        Level,
        builder.Text(Gold));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by the list and map views below, which hold no rows of their own choosing: both
        /// are built from this table each time they are read.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfLicence;

        /// <summary>Levels of the licence challenge.</summary>
        public RowList<MasterLicence> LicenceList => new(_rowsOfLicence);
        public RowMap<int, MasterLicence> LicenceMap => new(_rowsOfLicence);

        public MasterLicence GetLicence(Func<MasterLicence, bool> predicate) => LicenceList.Find(predicate);
        public bool TryGetLicence(Func<MasterLicence, bool> predicate, out MasterLicence element) => LicenceList.TryFind(predicate, out element);
        public List<MasterLicence> FindAllLicence(Func<MasterLicence, bool> predicate, List<MasterLicence>? results = null) => LicenceList.FindAll(predicate, results);
        /// <summary>
        /// The argument type picks the overload: an int goes through the map, a predicate through
        /// the list.
        /// </summary>
        public MasterLicence GetLicence(int key) => LicenceMap.Find(key);
        public bool TryGetLicence(int key, out MasterLicence element) => LicenceMap.TryGetValue(key, out element);
    }
}
