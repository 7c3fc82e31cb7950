// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Profile frames, icons and banners.</summary>
public struct MasterProfile : IRowHandle<MasterProfile>
{
    /// <summary>
    /// Holds the table's position and its buffer. The getters decode from the buffer on each call
    /// and keep nothing, so a row is only usable while its buffer stays in place and unchanged.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default row, which was never bound to a buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterProfile GetRootAsMasterProfile(ByteBuffer buffer) => GetRootAsMasterProfile(buffer, default);
    /// <summary>
    /// The int at the buffer's position is an offset relative to that position, so both are added:
    /// with Position 0 and a stored 16 the table starts at 16. The row comes in by value, so only
    /// the returned copy is bound, not the caller's variable.
    /// </summary>
    public static MasterProfile GetRootAsMasterProfile(ByteBuffer buffer, MasterProfile row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterProfile __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The getter arguments are vtable offsets, 4 + 2 × slot, where the slot is the number the
    /// matching Add method uses. Id has slot 0 and so 4; UnlockMessageArguments has slot 6 and so
    /// 16. If the two sides disagree, a getter reads another field.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// Gives the stored bytes, which FlatBuffers keeps as UTF-8, without making a string.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly bool IsPremium => __p.Bool(8);
    /// <summary>
    /// Stored as an int and cast back, with no check that the number is a defined enum member.
    /// </summary>
    public readonly MasterProfileItemUnlockType UnlockType => (MasterProfileItemUnlockType)__p.Int(10);
    public readonly int UnlockValue => __p.Int(12);
    public readonly string? UnlockMessageKey => __p.Text(14);
    public readonly ArraySegment<byte>? GetUnlockMessageKeyBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetUnlockMessageKeyArray() => __p.Array<byte>(14, 1);
    /// <summary>
    /// Makes no range test of its own; SafeGetUnlockMessageArguments compares j with the length
    /// first.
    /// </summary>
    public readonly string? UnlockMessageArguments(int j) => __p.TextAt(16, j);
    public readonly int UnlockMessageArgumentsLength => __p.Length(16);

    /// <summary>
    /// Strings and the vector must already be in the builder, since only their offsets come in. The
    /// four-byte fields go in before the one-byte bool, which keeps padding low. Readers don't
    /// depend on this order, because the vtable records where each field lies.
    /// </summary>
    public static Offset<MasterProfile> CreateMasterProfile(FlatBufferBuilder builder, int Id, StringOffset Name, bool IsPremium, MasterProfileItemUnlockType UnlockType, int UnlockValue, StringOffset UnlockMessageKey, VectorOffset UnlockMessageArguments)
    {
        StartMasterProfile(builder);
        AddUnlockMessageArguments(builder, UnlockMessageArguments);
        AddUnlockMessageKey(builder, UnlockMessageKey);
        AddUnlockValue(builder, UnlockValue);
        AddUnlockType(builder, UnlockType);
        AddName(builder, Name);
        AddId(builder, Id);
        AddIsPremium(builder, IsPremium);
        return EndMasterProfile(builder);
    }

    /// <summary>
    /// 7 is the number of slots, so the Add methods may use 0 to 6.
    /// </summary>
    public static void StartMasterProfile(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterProfile> EndMasterProfile(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: an Id of 0 isn't written unless the builder has
    /// ForceDefaults set.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Offset 0 means no string, and the field is then left out of the table.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddIsPremium(FlatBufferBuilder builder, bool value) => builder.AddBool(2, value, false);
    public static void AddUnlockType(FlatBufferBuilder builder, MasterProfileItemUnlockType value) => builder.AddInt(3, (int)value, 0);
    public static void AddUnlockValue(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUnlockMessageKey(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddUnlockMessageArguments(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    /// <summary>
    /// Entries are four-byte offsets to strings. The builder fills its buffer from the end, so
    /// entries added by hand go in last to first, followed by EndVector.
    /// </summary>
    public static void StartUnlockMessageArgumentsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUnlockMessageArgumentsVector(FlatBufferBuilder builder, StringOffset[] items) => builder.Vector(items);
}

/// <summary>Profile frames, icons and banners.</summary>
public sealed class ProfileRow : IRow<MasterProfile>
{
    /// <summary>12001+ frame, 13001+ icon, 17001+ banner.</summary>
    public int Id;
    /// <summary>Its picture; "name_" + this is its name.</summary>
    public string? Name;
    public bool IsPremium;
    /// <summary>How it opens.</summary>
    public MasterProfileItemUnlockType UnlockType;
    /// <summary>The rank.</summary>
    public int UnlockValue;
    /// <summary>Text that says how to get it.</summary>
    public string? UnlockMessageKey;
    /// <summary>Text keys that go into it.</summary>
    public List<string> UnlockMessageArguments = [];

    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so both texts and the list are finished before
    /// StartTable runs. FlatBuffers refuses to build a string or vector inside an open table.
    /// </summary>
    public Offset<MasterProfile> Write(FlatBufferBuilder builder) => MasterProfile.CreateMasterProfile(
        builder,
        Id,
        builder.Text(Name),
        IsPremium,
        UnlockType,
        UnlockValue,
        builder.Text(UnlockMessageKey),
        builder.Texts(UnlockMessageArguments));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One set of rows behind both ProfileList and ProfileMap; each access to those properties
        /// makes a new view on it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfProfile;

        /// <summary>Profile frames, icons and banners.</summary>
        public RowList<MasterProfile> ProfileList => new(_rowsOfProfile);
        public RowMap<int, MasterProfile> ProfileMap => new(_rowsOfProfile);

        public MasterProfile GetProfile(Func<MasterProfile, bool> predicate) => ProfileList.Find(predicate);
        public bool TryGetProfile(Func<MasterProfile, bool> predicate, out MasterProfile element) => ProfileList.TryFind(predicate, out element);
        public List<MasterProfile> FindAllProfile(Func<MasterProfile, bool> predicate, List<MasterProfile>? results = null) => ProfileList.FindAll(predicate, results);
        public MasterProfile GetProfile(int key) => ProfileMap.Find(key);
        public bool TryGetProfile(int key, out MasterProfile element) => ProfileMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Lazy: entries are read one at a time as the caller loops, so the buffer must still be there
    /// then.
    /// </summary>
    public static IEnumerable<string?> ForEachUnlockMessageArguments(this MasterProfile element) { for (var i = 0; i < element.UnlockMessageArgumentsLength; i++) yield return element.UnlockMessageArguments(i); }
    /// <summary>
    /// The result is the range test alone. With 2 arguments, index 1 gives true, while 2 and -1
    /// give false and a null value.
    /// </summary>
    public static bool TryGetUnlockMessageArguments(this MasterProfile element, int index, out string? value) { value = element.SafeGetUnlockMessageArguments(index); return index >= 0 && index < element.UnlockMessageArgumentsLength; }
    public static string? SafeGetUnlockMessageArguments(this MasterProfile element, int index) => index >= 0 && index < element.UnlockMessageArgumentsLength ? element.UnlockMessageArguments(index) : default;
    /// <summary>
    /// With 3 arguments, index 7 reads entry 2 and -1 reads entry 0. An empty list is caught first,
    /// as Math.Clamp would throw on a maximum of -1.
    /// </summary>
    public static string? ClampedUnlockMessageArguments(this MasterProfile element, int index) => element.UnlockMessageArgumentsLength is var length and not 0 ? element.UnlockMessageArguments(Math.Clamp(index, 0, length - 1)) : default;
}
