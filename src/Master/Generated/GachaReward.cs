// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What gachas give; ids 0 in both stand for a whole family.</summary>
public struct MasterGachaReward : IRowHandle<MasterGachaReward>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGachaReward GetRootAsMasterGachaReward(ByteBuffer buffer) => GetRootAsMasterGachaReward(buffer, default);
    /// <summary>
    /// Adding buffer.Position is needed because the stored distance is relative: with position 8
    /// and a stored 20, the table starts at 28, not at 20.
    /// </summary>
    public static MasterGachaReward GetRootAsMasterGachaReward(ByteBuffer buffer, MasterGachaReward row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterGachaReward __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly string? Id => __p.Text(4);
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    /// <summary>
    /// The same field as ItsBytes form above, but as an array; it may be null as well.
    /// </summary>
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    /// <summary>
    /// Slot 1, the mode used together with Id to match a gacha; RewardMode in the next slot is a
    /// separate value of the same enum, so take care not to read one for the other.
    /// </summary>
    public readonly MasterGameModeType Mode => (MasterGameModeType)__p.Int(6);
    public readonly MasterGameModeType RewardMode => (MasterGameModeType)__p.Int(8);
    public readonly MasterElementType Type => (MasterElementType)__p.Int(10);
    public readonly MasterExtendedGradeType Grade => (MasterExtendedGradeType)__p.Int(12);
    public readonly int ItemId => __p.Int(14);
    public readonly int ItemSubId => __p.Int(16);
    public readonly string? ItemTag => __p.Text(18);
    public readonly ArraySegment<byte>? GetItemTagBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetItemTagArray() => __p.Array<byte>(18, 1);
    public readonly int Count => __p.Int(20);
    /// <summary>
    /// Slot 9, read at 22 like any other field although a double takes eight bytes: vtable entries
    /// are two bytes each whatever the size of the value.
    /// </summary>
    public readonly double Chance => __p.Double(22);
    public readonly string? AlternativeReward => __p.Text(24);
    public readonly ArraySegment<byte>? GetAlternativeRewardBytes() => __p.Bytes(24, 1);
    public readonly byte[]? GetAlternativeRewardArray() => __p.Array<byte>(24, 1);

    /// <summary>
    /// Mode and RewardMode share a type, as do ItemId, ItemSubId and Count, so the compiler will
    /// not notice two of them swapped. Keep the order equal to that in GachaRewardRow.Write.
    /// </summary>
    public static Offset<MasterGachaReward> CreateMasterGachaReward(FlatBufferBuilder builder, StringOffset Id, MasterGameModeType Mode, MasterGameModeType RewardMode, MasterElementType Type, MasterExtendedGradeType Grade, int ItemId, int ItemSubId, StringOffset ItemTag, int Count, double Chance, StringOffset AlternativeReward)
    {
        StartMasterGachaReward(builder);
        // Slot 9 goes in before slot 10 because a double is the only eight-byte field here; the
        // four-byte ones follow from the highest slot down. This avoids padding between them.
        AddChance(builder, Chance);
        AddAlternativeReward(builder, AlternativeReward);
        AddCount(builder, Count);
        AddItemTag(builder, ItemTag);
        AddItemSubId(builder, ItemSubId);
        AddItemId(builder, ItemId);
        AddGrade(builder, Grade);
        AddType(builder, Type);
        AddRewardMode(builder, RewardMode);
        AddMode(builder, Mode);
        AddId(builder, Id);
        return EndMasterGachaReward(builder);
    }

    /// <summary>
    /// Only one table may be open in a builder at a time, so each call must be paired with
    /// EndMasterGachaReward before the next row is started.
    /// </summary>
    public static void StartMasterGachaReward(FlatBufferBuilder builder) => builder.StartTable(11);
    public static Offset<MasterGachaReward> EndMasterGachaReward(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// The cast keeps the enum's number, and a value numbered 0 equals the default, so it normally
    /// takes no room in the row.
    /// </summary>
    public static void AddMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddRewardMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(3, (int)value, 0);
    public static void AddGrade(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(4, (int)value, 0);
    public static void AddItemId(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddItemSubId(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddItemTag(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddCount(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    /// <summary>
    /// A weight of 0 is the default and is normally not stored; the reader has to get 0 from the
    /// empty slot.
    /// </summary>
    public static void AddChance(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddAlternativeReward(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(10, value.Value, 0);
}

/// <summary>What gachas give; ids 0 in both stand for a whole family.</summary>
public sealed class GachaRewardRow : IRow<MasterGachaReward>
{
    /// <summary>Gacha.Id.</summary>
    public string? Id;
    /// <summary>Gacha.Mode.</summary>
    public MasterGameModeType Mode;
    /// <summary>Mode of what is given.</summary>
    public MasterGameModeType RewardMode;
    /// <summary>
    /// Written as its int value to slot 3, between RewardMode and Grade.
    /// </summary>
    public MasterElementType Type;
    public MasterExtendedGradeType Grade;
    /// <summary>
    /// Together with ItemSubId this is either an item's ids or, when both are 0, a whole family, so
    /// 0 is a meaningful value and not merely an unset one.
    /// </summary>
    public int ItemId;
    public int ItemSubId;
    /// <summary>
    /// Turned into an offset by builder.Text in Write; unlike the ints around it, it lies outside
    /// the table itself, which holds only a reference.
    /// </summary>
    public string? ItemTag;
    public int Count;
    /// <summary>Weight.</summary>
    public double Chance;
    /// <summary>For cards: Reward.RewardId instead of cards that are complete.</summary>
    public string? AlternativeReward;

    /// <summary>
    /// Many rewards can carry the Id of one gacha, so this does not pick out a single row; Root
    /// offers a list and predicates for them but no map.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// All three strings are created while the arguments are worked out, ahead of StartTable, and
    /// the enums and numbers pass through unchanged to be stored in the table.
    /// </summary>
    public Offset<MasterGachaReward> Write(FlatBufferBuilder builder) => MasterGachaReward.CreateMasterGachaReward(
        builder,
        builder.Text(Id),
        Mode,
        RewardMode,
        Type,
        Grade,
        ItemId,
        ItemSubId,
        builder.Text(ItemTag),
        Count,
        Chance,
        builder.Text(AlternativeReward));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// A plain RowTable, without a key type, is enough because the methods below search by
        /// predicate only.
        /// </summary>
        private readonly RowTable _rowsOfGachaReward;

        /// <summary>What gachas give; ids 0 in both stand for a whole family.</summary>
        public RowList<MasterGachaReward> GachaRewardList => new(_rowsOfGachaReward);

        public MasterGachaReward GetGachaReward(Func<MasterGachaReward, bool> predicate) => GachaRewardList.Find(predicate);
        /// <summary>
        /// The bool tells whether a row matched; check it before using element.
        /// </summary>
        public bool TryGetGachaReward(Func<MasterGachaReward, bool> predicate, out MasterGachaReward element) => GachaRewardList.TryFind(predicate, out element);
        /// <summary>
        /// To collect one gacha's rewards, let the predicate compare both Id and Mode, since the
        /// same Id may occur in another mode.
        /// </summary>
        public List<MasterGachaReward> FindAllGachaReward(Func<MasterGachaReward, bool> predicate, List<MasterGachaReward>? results = null) => GachaRewardList.FindAll(predicate, results);
    }
}
