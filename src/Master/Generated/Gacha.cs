// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Draws.</summary>
public struct MasterGacha : IRowHandle<MasterGacha>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    /// <summary>
    /// Starts from an empty struct; the overload below does the work and fills it.
    /// </summary>
    public static MasterGacha GetRootAsMasterGacha(ByteBuffer buffer) => GetRootAsMasterGacha(buffer, default);
    public static MasterGacha GetRootAsMasterGacha(ByteBuffer buffer, MasterGacha row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this struct in place and also returns a copy, so that the call can be chained from a
    /// by-value parameter.
    /// </summary>
    public MasterGacha __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly string? Id => __p.Text(4);
    /// <summary>
    /// Gives the text as bytes instead of a string, from the same field as Id; the 1 is the size of
    /// one element. The result may be null, so test it before use.
    /// </summary>
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    public readonly bool NoAnimation => __p.Bool(6);
    /// <summary>
    /// Stored as a plain int and cast back without a check, so a number the enum does not name
    /// still comes through. Renumbering the enum changes what buffers already written mean.
    /// </summary>
    public readonly MasterGameModeType Mode => (MasterGameModeType)__p.Int(8);
    public readonly bool IsSelection => __p.Bool(10);
    public readonly int BonusRewardStack => __p.Int(12);
    public readonly string? BonusRewardId => __p.Text(14);
    public readonly ArraySegment<byte>? GetBonusRewardIdBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetBonusRewardIdArray() => __p.Array<byte>(14, 1);
    public readonly string? ReplacedName => __p.Text(16);
    public readonly ArraySegment<byte>? GetReplacedNameBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetReplacedNameArray() => __p.Array<byte>(16, 1);
    public readonly string? NameArgument => __p.Text(18);
    public readonly ArraySegment<byte>? GetNameArgumentBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetNameArgumentArray() => __p.Array<byte>(18, 1);
    public readonly string? ReplacedIcon => __p.Text(20);
    public readonly ArraySegment<byte>? GetReplacedIconBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetReplacedIconArray() => __p.Array<byte>(20, 1);
    public readonly MasterExtendedGradeType IconBackground => (MasterExtendedGradeType)__p.Int(22);
    public readonly string? AlertText => __p.Text(24);
    public readonly ArraySegment<byte>? GetAlertTextBytes() => __p.Bytes(24, 1);
    public readonly byte[]? GetAlertTextArray() => __p.Array<byte>(24, 1);

    /// <summary>
    /// Several neighbouring parameters are StringOffset, so swapped arguments still compile. The
    /// strings must already be in the builder, because FlatBuffers does not allow one to be created
    /// while a table is open.
    /// </summary>
    public static Offset<MasterGacha> CreateMasterGacha(FlatBufferBuilder builder, StringOffset Id, bool NoAnimation, MasterGameModeType Mode, bool IsSelection, int BonusRewardStack, StringOffset BonusRewardId, StringOffset ReplacedName, StringOffset NameArgument, StringOffset ReplacedIcon, MasterExtendedGradeType IconBackground, StringOffset AlertText)
    {
        StartMasterGacha(builder);
        // The four-byte fields go in first, from the highest slot down, and the two bools last,
        // which keeps padding small. Readers find a field by its slot, so this order does not
        // affect what they get.
        AddAlertText(builder, AlertText);
        AddIconBackground(builder, IconBackground);
        AddReplacedIcon(builder, ReplacedIcon);
        AddNameArgument(builder, NameArgument);
        AddReplacedName(builder, ReplacedName);
        AddBonusRewardId(builder, BonusRewardId);
        AddBonusRewardStack(builder, BonusRewardStack);
        AddMode(builder, Mode);
        AddId(builder, Id);
        // One-byte fields from here on; placed between the ints they would cost padding.
        AddIsSelection(builder, IsSelection);
        AddNoAnimation(builder, NoAnimation);
        return EndMasterGacha(builder);
    }

    /// <summary>
    /// Slots 0 to 10 make 11. A new field needs this count raised together with a new Add method,
    /// and its getter must read at 4 + 2 * slot; the last one here, slot 10, is read at 24.
    /// </summary>
    public static void StartMasterGacha(FlatBufferBuilder builder) => builder.StartTable(11);
    /// <summary>
    /// EndTable closes the table begun by the Start method and writes its vtable; the position it
    /// returns is wrapped in a typed offset so that it cannot be mixed up with another table's.
    /// </summary>
    public static Offset<MasterGacha> EndMasterGacha(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 equals the default, so nothing is written and the slot stays empty.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// False is the default and is left out unless the builder forces defaults; the getter must
    /// therefore treat a missing field as false.
    /// </summary>
    public static void AddNoAnimation(FlatBufferBuilder builder, bool value) => builder.AddBool(1, value, false);
    public static void AddMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(2, (int)value, 0);
    public static void AddIsSelection(FlatBufferBuilder builder, bool value) => builder.AddBool(3, value, false);
    public static void AddBonusRewardStack(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddBonusRewardId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddReplacedName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddNameArgument(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddReplacedIcon(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddIconBackground(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(9, (int)value, 0);
    public static void AddAlertText(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(10, value.Value, 0);
}

/// <summary>Draws.</summary>
public sealed class GachaRow : IRow<MasterGacha>
{
    /// <summary>With Mode it is the key.</summary>
    public string? Id;
    public bool NoAnimation;
    /// <summary>The mode whose data it changes.</summary>
    public MasterGameModeType Mode;
    /// <summary>The player chooses instead of drawing.</summary>
    public bool IsSelection;
    /// <summary>Draws for one bonus; 0 is none.</summary>
    public int BonusRewardStack;
    /// <summary>Reward.RewardId.</summary>
    public string? BonusRewardId;
    /// <summary>Data name that names it; blank: "gacha_" + Id.</summary>
    public string? ReplacedName;
    /// <summary>Not used.</summary>
    public string? NameArgument;
    /// <summary>Sprite; blank: "gacha_" + Id.</summary>
    public string? ReplacedIcon;
    /// <summary>Grade behind its icon.</summary>
    public MasterExtendedGradeType IconBackground;
    /// <summary>Data name of a warning; blank is none.</summary>
    public string? AlertText;

    /// <summary>
    /// Id alone, without Mode. Root has no lookup by key for this table, so a caller who needs one
    /// particular row must test both in a predicate.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The arguments are evaluated before CreateMasterGacha runs, so each builder.Text call has
    /// finished its string before the table is started. Moving them inside would nest objects,
    /// which the builder rejects.
    /// </summary>
    public Offset<MasterGacha> Write(FlatBufferBuilder builder) => MasterGacha.CreateMasterGacha(
        builder,
        builder.Text(Id),
        NoAnimation,
        Mode,
        IsSelection,
        BonusRewardStack,
        builder.Text(BonusRewardId),
        builder.Text(ReplacedName),
        builder.Text(NameArgument),
        builder.Text(ReplacedIcon),
        IconBackground,
        builder.Text(AlertText));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by every GachaList made from this Root; each access to that property only wraps
        /// this table anew. Being readonly, it can be set only while the Root is constructed.
        /// </summary>
        private readonly RowTable _rowsOfGacha;

        /// <summary>Draws.</summary>
        public RowList<MasterGacha> GachaList => new(_rowsOfGacha);

        /// <summary>
        /// Use TryGetGacha when a match is not certain, since this one has no result that tells the
        /// caller whether a row was found.
        /// </summary>
        public MasterGacha GetGacha(Func<MasterGacha, bool> predicate) => GachaList.Find(predicate);
        public bool TryGetGacha(Func<MasterGacha, bool> predicate, out MasterGacha element) => GachaList.TryFind(predicate, out element);
        /// <summary>
        /// The list given as results is handed on to RowList.FindAll as it is, null included, so a
        /// caller can supply one of its own.
        /// </summary>
        public List<MasterGacha> FindAllGacha(Func<MasterGacha, bool> predicate, List<MasterGacha>? results = null) => GachaList.FindAll(predicate, results);
    }
}
