// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The player's ranks.</summary>
public struct MasterRank : IRowHandle<MasterRank>
{
    /// <summary>
    /// The row's only state. Two rows bound to one buffer differ just in the position held here.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterRank GetRootAsMasterRank(ByteBuffer buffer) => GetRootAsMasterRank(buffer, default);
    /// <summary>
    /// Adds the stored root offset to the position it was read from. Passing an existing row
    /// doesn't change that row, because a struct argument is a copy.
    /// </summary>
    public static MasterRank GetRootAsMasterRank(ByteBuffer buffer, MasterRank row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterRank __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0, and also the key of the table: RankRow returns it as IRow.Key, and GetRank(int)
    /// looks it up.
    /// </summary>
    public readonly int Rank => __p.Int(4);
    public readonly int Tier => __p.Int(6);
    public readonly int TierRank => __p.Int(8);
    public readonly string? Name => __p.Text(10);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(10, 1);
    /// <summary>
    /// Each entry is an offset to a string, so TextAt has one more step to follow than a list of
    /// numbers. This is also why there are no byte or array getters for this list.
    /// </summary>
    public readonly string? UnlockContents(int j) => __p.TextAt(12, j);
    public readonly int UnlockContentsLength => __p.Length(12);
    public readonly string? Frame => __p.Text(14);
    public readonly ArraySegment<byte>? GetFrameBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetFrameArray() => __p.Array<byte>(14, 1);
    /// <summary>
    /// Text form of a LargeNumber, as is GoldBonus. Compare two powers only after parsing: as
    /// strings, "9" sorts after "10".
    /// </summary>
    public readonly string? Power => __p.Text(16);
    public readonly ArraySegment<byte>? GetPowerBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetPowerArray() => __p.Array<byte>(16, 1);
    public readonly string? GoldBonus => __p.Text(18);
    public readonly ArraySegment<byte>? GetGoldBonusBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetGoldBonusArray() => __p.Array<byte>(18, 1);

    /// <summary>
    /// Each field takes four bytes here, either an int or an offset, so they simply go in from slot
    /// 7 down to 0. The name, frame, power, bonus and contents must be in the builder before the
    /// call.
    /// </summary>
    public static Offset<MasterRank> CreateMasterRank(FlatBufferBuilder builder, int Rank, int Tier, int TierRank, StringOffset Name, VectorOffset UnlockContents, StringOffset Frame, StringOffset Power, StringOffset GoldBonus)
    {
        StartMasterRank(builder);
        AddGoldBonus(builder, GoldBonus);
        AddPower(builder, Power);
        AddFrame(builder, Frame);
        AddUnlockContents(builder, UnlockContents);
        AddName(builder, Name);
        AddTierRank(builder, TierRank);
        AddTier(builder, Tier);
        AddRank(builder, Rank);
        return EndMasterRank(builder);
    }

    /// <summary>
    /// 8 slots, 0 to 7; the highest is GoldBonus, whose getter reads offset 4 + 2 × 7 = 18.
    /// </summary>
    public static void StartMasterRank(FlatBufferBuilder builder) => builder.StartTable(8);
    /// <summary>
    /// Closes the table and must run before any other object is started in the same builder.
    /// </summary>
    public static Offset<MasterRank> EndMasterRank(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTier(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddTierRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Takes the offset of a string already written. A value of 0 stands for none, and the slot
    /// then stays empty.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddUnlockContents(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand: the strings come first, then this call, then their offsets
    /// from last to first, then EndVector.
    /// </summary>
    public static void StartUnlockContentsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// The strings behind the items must already exist in this builder, as an offset has no meaning
    /// in another one.
    /// </summary>
    public static VectorOffset CreateUnlockContentsVector(FlatBufferBuilder builder, StringOffset[] items) => builder.Vector(items);
    public static void AddFrame(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddPower(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddGoldBonus(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
}

/// <summary>The player's ranks.</summary>
public sealed class RankRow : IRow<MasterRank>
{
    /// <summary>The rank, from 1 without gaps.</summary>
    public int Rank;
    /// <summary>The group of ranks, from 1.</summary>
    public int Tier;
    /// <summary>Place in the tier, from 1.</summary>
    public int TierRank;
    /// <summary>Sprite of its icon; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Contents to announce at rank-up; "content_" + entry is the text.</summary>
    public List<string> UnlockContents = [];
    /// <summary>Sprite of its profile frame.</summary>
    public string? Frame;
    /// <summary>Power needed to reach it.</summary>
    public LargeNumber? Power;
    /// <summary>Multiplies gold while the player is at this rank.</summary>
    public LargeNumber? GoldBonus;

    /// <summary>
    /// Ranks serve as keys themselves, so no two rows should share one.
    /// </summary>
    object? IRow.Key => Rank;

    /// <summary>
    /// Name, contents, frame, power and bonus are written in argument order before CreateMasterRank
    /// opens the table. Power and GoldBonus turn from LargeNumber into text here, the form in which
    /// the getters return them.
    /// </summary>
    public Offset<MasterRank> Write(FlatBufferBuilder builder) => MasterRank.CreateMasterRank(
        builder,
        Rank,
        Tier,
        TierRank,
        builder.Text(Name),
        builder.Texts(UnlockContents),
        builder.Text(Frame),
        builder.Text(Power),
        builder.Text(GoldBonus));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by the rank number; the list view and the map view both read from it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfRank;

        /// <summary>The player's ranks.</summary>
        public RowList<MasterRank> RankList => new(_rowsOfRank);
        /// <summary>
        /// The key is a rank, not a position: ranks start at 1, so the first rank is key 1.
        /// </summary>
        public RowMap<int, MasterRank> RankMap => new(_rowsOfRank);

        /// <summary>
        /// Takes the predicate to the list. A lambda picks this overload and an int picks the key
        /// lookup.
        /// </summary>
        public MasterRank GetRank(Func<MasterRank, bool> predicate) => RankList.Find(predicate);
        public bool TryGetRank(Func<MasterRank, bool> predicate, out MasterRank element) => RankList.TryFind(predicate, out element);
        public List<MasterRank> FindAllRank(Func<MasterRank, bool> predicate, List<MasterRank>? results = null) => RankList.FindAll(predicate, results);
        public MasterRank GetRank(int key) => RankMap.Find(key);
        public bool TryGetRank(int key, out MasterRank element) => RankMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// An iterator over a copy of the row struct, so rebinding the caller's variable during the
    /// loop doesn't redirect it.
    /// </summary>
    public static IEnumerable<string?> ForEachUnlockContents(this MasterRank element) { for (var i = 0; i < element.UnlockContentsLength; i++) yield return element.UnlockContents(i); }
    /// <summary>
    /// True means only that the index is in range. With 1 entry, index 0 gives true and index 1
    /// gives false with null.
    /// </summary>
    public static bool TryGetUnlockContents(this MasterRank element, int index, out string? value) { value = element.SafeGetUnlockContents(index); return index >= 0 && index < element.UnlockContentsLength; }
    /// <summary>
    /// For a rank without contents the length is 0, each index fails the test and the result is
    /// null.
    /// </summary>
    public static string? SafeGetUnlockContents(this MasterRank element, int index) => index >= 0 && index < element.UnlockContentsLength ? element.UnlockContents(index) : default;
    /// <summary>
    /// The pattern reads the length once and rules out 0 before clamping, since 0 to -1 is no valid
    /// range for Math.Clamp. With 4 entries, index 9 becomes 3.
    /// </summary>
    public static string? ClampedUnlockContents(this MasterRank element, int index) => element.UnlockContentsLength is var length and not 0 ? element.UnlockContents(Math.Clamp(index, 0, length - 1)) : default;
}
