// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Bundles; all rows with one RewardId make a bundle.</summary>
public struct MasterReward : IRowHandle<MasterReward>
{
    /// <summary>
    /// Holds only the buffer and the position of one table in it, so copying the struct copies no
    /// field values; each property reads the buffer anew.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle, because no __init has given it a buffer yet.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterReward GetRootAsMasterReward(ByteBuffer buffer) => GetRootAsMasterReward(buffer, default);
    /// <summary>
    /// The int at buffer.Position is the distance from there to the root table: 16 stored at
    /// position 0 gives table position 16, and at position 8 it gives 24. The row argument comes in
    /// by value, so the caller's own variable keeps its old table and only the returned handle
    /// points to the new one.
    /// </summary>
    public static MasterReward GetRootAsMasterReward(ByteBuffer buffer, MasterReward row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this handle in place and also returns a copy of it, which lets GetRootAsMasterReward
    /// do both in one expression.
    /// </summary>
    public MasterReward __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The 4 is a vtable offset. A field added in slot n is read at 4 + 2 * n, so RewardId in slot
    /// 0 is read at 4 and FreeAmount in slot 8 at 20. A getter and its Add method have to agree on
    /// this.
    /// </summary>
    public readonly string? RewardId => __p.Text(4);
    public readonly ArraySegment<byte>? GetRewardIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetRewardIdArray() => __p.Array<byte>(4, 1);
    /// <summary>
    /// The stored int is cast without a check, so a number with no named member comes through as it
    /// is.
    /// </summary>
    public readonly MasterGameModeType ItemGameMode => (MasterGameModeType)__p.Int(6);
    public readonly MasterElementType ItemType => (MasterElementType)__p.Int(8);
    public readonly int ItemId => __p.Int(10);
    public readonly int ItemSubId => __p.Int(12);
    public readonly MasterExtendedGradeType ItemGrade => (MasterExtendedGradeType)__p.Int(14);
    public readonly string? ItemTag => __p.Text(16);
    public readonly ArraySegment<byte>? GetItemTagBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetItemTagArray() => __p.Array<byte>(16, 1);
    public readonly long PaidAmount => __p.Long(18);
    public readonly long FreeAmount => __p.Long(20);

    public static Offset<MasterReward> CreateMasterReward(FlatBufferBuilder builder, StringOffset RewardId, MasterGameModeType ItemGameMode, MasterElementType ItemType, int ItemId, int ItemSubId, MasterExtendedGradeType ItemGrade, StringOffset ItemTag, long PaidAmount, long FreeAmount)
    {
        // Strings have to be in the buffer before this call, because the builder refuses to start
        // a string while a table is open.
        StartMasterReward(builder);
        // The two longs go in first and the 4-byte fields after them, which keeps alignment
        // padding low. The slot number, not the order of calls, decides which field a value
        // belongs to.
        AddFreeAmount(builder, FreeAmount);
        AddPaidAmount(builder, PaidAmount);
        AddItemTag(builder, ItemTag);
        AddItemGrade(builder, ItemGrade);
        AddItemSubId(builder, ItemSubId);
        AddItemId(builder, ItemId);
        AddItemType(builder, ItemType);
        AddItemGameMode(builder, ItemGameMode);
        AddRewardId(builder, RewardId);
        return EndMasterReward(builder);
    }

    /// <summary>
    /// Nine slots, 0 to 8; the builder throws if a higher slot is filled.
    /// </summary>
    public static void StartMasterReward(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterReward> EndMasterReward(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 stands for no string: it equals the default, so the slot stays empty.
    /// </summary>
    public static void AddRewardId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// A value equal to the default 0 is normally left out of the buffer, so reading an absent
    /// field has to give 0 as well.
    /// </summary>
    public static void AddItemGameMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddItemType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(2, (int)value, 0);
    public static void AddItemId(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddItemSubId(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddItemGrade(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(5, (int)value, 0);
    public static void AddItemTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddPaidAmount(FlatBufferBuilder builder, long value) => builder.AddLong(7, value, 0);
    public static void AddFreeAmount(FlatBufferBuilder builder, long value) => builder.AddLong(8, value, 0);
}

/// <summary>Bundles; all rows with one RewardId make a bundle.</summary>
public sealed class RewardRow : IRow<MasterReward>
{
    public string? RewardId;
    public MasterGameModeType ItemGameMode;
    /// <summary>What it gives.</summary>
    public MasterElementType ItemType;
    public int ItemId;
    public int ItemSubId;
    public MasterExtendedGradeType ItemGrade;
    public string? ItemTag;
    /// <summary>Amount that counts as paid.</summary>
    public long PaidAmount;
    /// <summary>Amount that counts as free.</summary>
    public long FreeAmount;

    /// <summary>
    /// Rows of one bundle share this key, so it does not identify a single row.
    /// </summary>
    object? IRow.Key => RewardId;

    /// <summary>
    /// The arguments are evaluated before the call, so both texts are written before
    /// CreateMasterReward opens the table.
    /// </summary>
    public Offset<MasterReward> Write(FlatBufferBuilder builder) => MasterReward.CreateMasterReward(
        builder,
        builder.Text(RewardId),
        ItemGameMode,
        ItemType,
        ItemId,
        ItemSubId,
        ItemGrade,
        builder.Text(ItemTag),
        PaidAmount,
        FreeAmount);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// RewardList wraps this table in a new RowList at each read; the lookups below go through
        /// that.
        /// </summary>
        private readonly RowTable _rowsOfReward;

        /// <summary>Bundles; all rows with one RewardId make a bundle.</summary>
        public RowList<MasterReward> RewardList => new(_rowsOfReward);

        /// <summary>
        /// Several rows can share a RewardId, so a predicate on that alone may fit more than one
        /// row; FindAllReward is the one for a whole bundle.
        /// </summary>
        public MasterReward GetReward(Func<MasterReward, bool> predicate) => RewardList.Find(predicate);
        public bool TryGetReward(Func<MasterReward, bool> predicate, out MasterReward element) => RewardList.TryFind(predicate, out element);
        public List<MasterReward> FindAllReward(Func<MasterReward, bool> predicate, List<MasterReward>? results = null) => RewardList.FindAll(predicate, results);
    }
}
