// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Weapons, in the order in which they open.</summary>
public struct MasterWeapon : IRowHandle<MasterWeapon>
{
    /// <summary>
    /// The handle's only state: a position and a reference to the buffer. Copying a MasterWeapon
    /// copies these two values and not the row, so the properties below read from the buffer again
    /// at every call.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle, since no table has been assigned yet. That makes it a way to tell
    /// an empty handle from one that points at a row.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWeapon GetRootAsMasterWeapon(ByteBuffer buffer) => GetRootAsMasterWeapon(buffer, default);
    /// <summary>
    /// A FlatBuffers buffer starts with the distance to its root table, counted from where that
    /// number stands. With Position 100 and a stored 16, the table is at 116. The row parameter is
    /// passed by value, so the caller's own variable stays as it was and only the returned handle
    /// points at the table.
    /// </summary>
    public static MasterWeapon GetRootAsMasterWeapon(ByteBuffer buffer, MasterWeapon row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the whole table reference, so one handle variable can be moved from row to row
    /// without leaving anything of the previous row behind.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes the struct it is called on and also returns a copy of it, which lets
    /// GetRootAsMasterWeapon do its work in a single expression.
    /// </summary>
    public MasterWeapon __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is the field's place in the FlatBuffers vtable: 4 + 2 × the index used by the
    /// matching Add method. Id has index 0 and gives 4; InfoData has index 24 and gives 52. Both
    /// sides must change together, or a getter reads another field's data.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The same field as Name, as its stored UTF-8 bytes instead of a string. The second argument
    /// is the size of an element in bytes, 1 for text.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly bool IsDefault => __p.Bool(10);
    public readonly int UnlockIndex => __p.Int(12);
    /// <summary>
    /// Valid values of j run from 0 to UnlockWeaponsLength - 1. The extension methods in M check or
    /// clamp the index before they come here.
    /// </summary>
    public readonly string? UnlockWeapons(int j) => __p.TextAt(14, j);
    public readonly int UnlockWeaponsLength => __p.Length(14);
    public readonly int UnlockWeaponEnhance => __p.Int(16);
    /// <summary>
    /// Text in the buffer, although WeaponRow holds a LargeNumber: Write converts it on the way in,
    /// so a reader of the handle must turn the text back into a number before calculating with it.
    /// </summary>
    public readonly string? Price => __p.Text(18);
    public readonly ArraySegment<byte>? GetPriceBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetPriceArray() => __p.Array<byte>(18, 1);
    public readonly string? EnhanceCost => __p.Text(20);
    public readonly ArraySegment<byte>? GetEnhanceCostBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetEnhanceCostArray() => __p.Array<byte>(20, 1);
    /// <summary>
    /// A plain double, unlike the costs it belongs to, so it can be used without parsing.
    /// </summary>
    public readonly double EnhanceCostUp => __p.Double(22);
    public readonly string? SoulDmgUpgradeCost => __p.Text(24);
    public readonly ArraySegment<byte>? GetSoulDmgUpgradeCostBytes() => __p.Bytes(24, 1);
    public readonly byte[]? GetSoulDmgUpgradeCostArray() => __p.Array<byte>(24, 1);
    public readonly string? SoulCostUpgradeCost => __p.Text(26);
    public readonly ArraySegment<byte>? GetSoulCostUpgradeCostBytes() => __p.Bytes(26, 1);
    public readonly byte[]? GetSoulCostUpgradeCostArray() => __p.Array<byte>(26, 1);
    public readonly double SoulUpgradeCostUp => __p.Double(28);
    public readonly string? SoulDmgEnhanceCost => __p.Text(30);
    public readonly ArraySegment<byte>? GetSoulDmgEnhanceCostBytes() => __p.Bytes(30, 1);
    public readonly byte[]? GetSoulDmgEnhanceCostArray() => __p.Array<byte>(30, 1);
    public readonly string? SoulCostEnhanceCost => __p.Text(32);
    public readonly ArraySegment<byte>? GetSoulCostEnhanceCostBytes() => __p.Bytes(32, 1);
    public readonly byte[]? GetSoulCostEnhanceCostArray() => __p.Array<byte>(32, 1);
    public readonly double SoulEnhanceCostUp => __p.Double(34);
    public readonly int EpicUpgradeCost => __p.Int(36);
    public readonly string? Power => __p.Text(38);
    public readonly ArraySegment<byte>? GetPowerBytes() => __p.Bytes(38, 1);
    public readonly byte[]? GetPowerArray() => __p.Array<byte>(38, 1);
    /// <summary>
    /// A vector of one-byte bools. By the row's description j is the special grade, so entry 0 is
    /// for grade 0.
    /// </summary>
    public readonly bool NoSpeed(int j) => __p.BoolAt(40, j);
    public readonly int NoSpeedLength => __p.Length(40);
    public readonly ArraySegment<byte>? GetNoSpeedBytes() => __p.Bytes(40, 1);
    /// <summary>
    /// Gives the vector as one array, while NoSpeed(j) reads a single entry. The element size of 1
    /// must fit the type argument, as a bool takes one byte in the buffer.
    /// </summary>
    public readonly bool[]? GetNoSpeedArray() => __p.Array<bool>(40, 1);
    public readonly bool NoDuration(int j) => __p.BoolAt(42, j);
    public readonly int NoDurationLength => __p.Length(42);
    public readonly ArraySegment<byte>? GetNoDurationBytes() => __p.Bytes(42, 1);
    public readonly bool[]? GetNoDurationArray() => __p.Array<bool>(42, 1);
    public readonly bool NoSize(int j) => __p.BoolAt(44, j);
    public readonly int NoSizeLength => __p.Length(44);
    public readonly ArraySegment<byte>? GetNoSizeBytes() => __p.Bytes(44, 1);
    public readonly bool[]? GetNoSizeArray() => __p.Array<bool>(44, 1);
    public readonly bool UseSkill => __p.Bool(46);
    public readonly float Cooldown => __p.Float(48);
    /// <summary>
    /// The JSON comes out as stored; nothing in this type parses it, so a malformed text shows up
    /// only where it is used.
    /// </summary>
    public readonly string? BasicData => __p.Text(50);
    public readonly ArraySegment<byte>? GetBasicDataBytes() => __p.Bytes(50, 1);
    public readonly byte[]? GetBasicDataArray() => __p.Array<byte>(50, 1);
    public readonly string? InfoData(int j) => __p.TextAt(52, j);
    public readonly int InfoDataLength => __p.Length(52);

    /// <summary>
    /// The parameters follow the schema, but the calls go by size: first the 8-byte doubles, then
    /// the 4-byte numbers and offsets, then the one-byte bools, which keeps padding between fields
    /// small. Within a size the index falls, for example 15, 12, 9 for the doubles. Many
    /// neighbouring parameters share a type, so two swapped arguments still compile and end up in
    /// the wrong fields. The offsets must come from the same builder.
    /// </summary>
    public static Offset<MasterWeapon> CreateMasterWeapon(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, bool IsDefault, int UnlockIndex, VectorOffset UnlockWeapons, int UnlockWeaponEnhance, StringOffset Price, StringOffset EnhanceCost, double EnhanceCostUp, StringOffset SoulDmgUpgradeCost, StringOffset SoulCostUpgradeCost, double SoulUpgradeCostUp, StringOffset SoulDmgEnhanceCost, StringOffset SoulCostEnhanceCost, double SoulEnhanceCostUp, int EpicUpgradeCost, StringOffset Power, VectorOffset NoSpeed, VectorOffset NoDuration, VectorOffset NoSize, bool UseSkill, float Cooldown, StringOffset BasicData, VectorOffset InfoData)
    {
        StartMasterWeapon(builder);
        AddSoulEnhanceCostUp(builder, SoulEnhanceCostUp);
        AddSoulUpgradeCostUp(builder, SoulUpgradeCostUp);
        AddEnhanceCostUp(builder, EnhanceCostUp);
        AddInfoData(builder, InfoData);
        AddBasicData(builder, BasicData);
        AddCooldown(builder, Cooldown);
        AddNoSize(builder, NoSize);
        AddNoDuration(builder, NoDuration);
        AddNoSpeed(builder, NoSpeed);
        AddPower(builder, Power);
        AddEpicUpgradeCost(builder, EpicUpgradeCost);
        AddSoulCostEnhanceCost(builder, SoulCostEnhanceCost);
        AddSoulDmgEnhanceCost(builder, SoulDmgEnhanceCost);
        AddSoulCostUpgradeCost(builder, SoulCostUpgradeCost);
        AddSoulDmgUpgradeCost(builder, SoulDmgUpgradeCost);
        AddEnhanceCost(builder, EnhanceCost);
        AddPrice(builder, Price);
        AddUnlockWeaponEnhance(builder, UnlockWeaponEnhance);
        AddUnlockWeapons(builder, UnlockWeapons);
        AddUnlockIndex(builder, UnlockIndex);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        AddUseSkill(builder, UseSkill);
        AddIsDefault(builder, IsDefault);
        return EndMasterWeapon(builder);
    }

    /// <summary>
    /// 25 is the number of fields, with indexes 0 to 24. It sizes the builder's vtable, so it has
    /// to grow when the schema gains a field. No string, vector or other table may be started
    /// between this call and EndMasterWeapon.
    /// </summary>
    public static void StartMasterWeapon(FlatBufferBuilder builder) => builder.StartTable(25);
    /// <summary>
    /// Finishes the table and its vtable, then wraps the bare position in a typed offset, so that
    /// it can't be passed where the offset of another row type is expected.
    /// </summary>
    public static Offset<MasterWeapon> EndMasterWeapon(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The arguments are the field's index, the value and its default. FlatBuffers leaves out a
    /// value equal to the default unless the builder forces defaults, so an Id of 0 normally takes
    /// no room in the row.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// The string must already be in the builder; only its offset goes into the table. An offset of
    /// 0 equals the default, so the field is then left out.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddIsDefault(FlatBufferBuilder builder, bool value) => builder.AddBool(3, value, false);
    public static void AddUnlockIndex(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUnlockWeapons(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand: 4 bytes for each string offset, the number of entries, and
    /// an alignment of 4. The builder writes from back to front, so the entries must be added last
    /// to first and the vector ended before the table starts.
    /// </summary>
    public static void StartUnlockWeaponsVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Does the whole job in one call. The items are offsets, so the strings themselves must have
    /// been created earlier in the same builder.
    /// </summary>
    public static VectorOffset CreateUnlockWeaponsVector(FlatBufferBuilder builder, StringOffset[] items) => builder.Vector(items);
    public static void AddUnlockWeaponEnhance(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddPrice(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddEnhanceCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddEnhanceCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddSoulDmgUpgradeCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(10, value.Value, 0);
    public static void AddSoulCostUpgradeCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void AddSoulUpgradeCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddSoulDmgEnhanceCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void AddSoulCostEnhanceCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(14, value.Value, 0);
    public static void AddSoulEnhanceCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddEpicUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(16, value, 0);
    public static void AddPower(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(17, value.Value, 0);
    public static void AddNoSpeed(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(18, value.Value, 0);
    /// <summary>
    /// Bools take one byte each, so both the element size and the alignment are 1, against 4 for
    /// the vectors of string offsets.
    /// </summary>
    public static void StartNoSpeedVector(FlatBufferBuilder builder, int count) => builder.StartVector(1, count, 1);
    public static VectorOffset CreateNoSpeedVector(FlatBufferBuilder builder, bool[] items) => builder.Vector(items);
    /// <summary>
    /// Unlike CreateNoSpeedVector, this also passes the element size, which must match the item
    /// type: 1 for bool.
    /// </summary>
    public static VectorOffset CreateNoSpeedVectorBlock(FlatBufferBuilder builder, bool[] items) => builder.VectorBlock(items, 1);
    public static void AddNoDuration(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(19, value.Value, 0);
    public static void StartNoDurationVector(FlatBufferBuilder builder, int count) => builder.StartVector(1, count, 1);
    public static VectorOffset CreateNoDurationVector(FlatBufferBuilder builder, bool[] items) => builder.Vector(items);
    public static VectorOffset CreateNoDurationVectorBlock(FlatBufferBuilder builder, bool[] items) => builder.VectorBlock(items, 1);
    public static void AddNoSize(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(20, value.Value, 0);
    public static void StartNoSizeVector(FlatBufferBuilder builder, int count) => builder.StartVector(1, count, 1);
    public static VectorOffset CreateNoSizeVector(FlatBufferBuilder builder, bool[] items) => builder.Vector(items);
    public static VectorOffset CreateNoSizeVectorBlock(FlatBufferBuilder builder, bool[] items) => builder.VectorBlock(items, 1);
    /// <summary>
    /// The index stays 21 although CreateMasterWeapon adds this field next to last. The order of
    /// the calls affects only the layout; the index decides which getter finds the value, here 4 +
    /// 2 × 21 = 46.
    /// </summary>
    public static void AddUseSkill(FlatBufferBuilder builder, bool value) => builder.AddBool(21, value, false);
    public static void AddCooldown(FlatBufferBuilder builder, float value) => builder.AddFloat(22, value, 0);
    public static void AddBasicData(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(23, value.Value, 0);
    public static void AddInfoData(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(24, value.Value, 0);
    public static void StartInfoDataVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateInfoDataVector(FlatBufferBuilder builder, StringOffset[] items) => builder.Vector(items);
}

/// <summary>Weapons, in the order in which they open.</summary>
public sealed class WeaponRow : IRow<MasterWeapon>
{
    /// <summary>5001 and 5099 default; the others 5002 + UnlockIndex.</summary>
    public int Id;
    /// <summary>Starts with "wp_"; icon, texts, skill ("sk_" + this) and parameters ("bt_" + the rest).</summary>
    public string? Name;
    /// <summary>Order on screens.</summary>
    public int Sort;
    /// <summary>Fires by tapping.</summary>
    public bool IsDefault;
    /// <summary>Place in the order of opening, from 0.</summary>
    public int UnlockIndex;
    /// <summary>Not used.</summary>
    public List<string> UnlockWeapons = [];
    /// <summary>Not used.</summary>
    public int UnlockWeaponEnhance;
    /// <summary>Gold.</summary>
    public LargeNumber? Price;
    /// <summary>Gold of the first enhancement.</summary>
    public LargeNumber? EnhanceCost;
    /// <summary>Factor for each level.</summary>
    public double EnhanceCostUp;
    /// <summary>Soul of its first damage upgrade.</summary>
    public LargeNumber? SoulDmgUpgradeCost;
    /// <summary>Soul of its first cost upgrade.</summary>
    public LargeNumber? SoulCostUpgradeCost;
    /// <summary>Factor for each level.</summary>
    public double SoulUpgradeCostUp;
    /// <summary>Soul of its first damage enhancement.</summary>
    public LargeNumber? SoulDmgEnhanceCost;
    /// <summary>Soul of its first cost enhancement.</summary>
    public LargeNumber? SoulCostEnhanceCost;
    /// <summary>Factor for each level.</summary>
    public double SoulEnhanceCostUp;
    /// <summary>Gems for each epic upgrade.</summary>
    public int EpicUpgradeCost;
    /// <summary>Its strength.</summary>
    public LargeNumber? Power;
    /// <summary>By special grade: bullets take no bonus of speed.</summary>
    public List<bool> NoSpeed = [];
    /// <summary>By special grade: no bonus of duration.</summary>
    public List<bool> NoDuration = [];
    /// <summary>By special grade: no bonus of size.</summary>
    public List<bool> NoSize = [];
    /// <summary>Fires its skill with each shot.</summary>
    public bool UseSkill;
    /// <summary>Seconds between shots; 0 never fires on its own.</summary>
    public float Cooldown;
    /// <summary>Its plain shot: {"BulletId", "Count", "Angle", "Atk"}.</summary>
    public string? BasicData;
    /// <summary>Boxes of its description: "a" attack, "c" count, "t" time, "p" period and others, separated by "/".</summary>
    public List<string> InfoData = [];

    /// <summary>
    /// The Id, boxed as an object. It has the same int type as the key of Root's weapon table, so
    /// GetWeapon(5001) looks for the row whose Id is 5001.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so the texts and vectors are written before
    /// CreateMasterWeapon starts the table; FlatBuffers forbids creating them inside an open table.
    /// LargeNumber values go in as text. The arguments are matched by position, so their order must
    /// stay that of the parameters.
    /// </summary>
    public Offset<MasterWeapon> Write(FlatBufferBuilder builder) => MasterWeapon.CreateMasterWeapon(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        IsDefault,
        UnlockIndex,
        builder.Texts(UnlockWeapons),
        UnlockWeaponEnhance,
        builder.Text(Price),
        builder.Text(EnhanceCost),
        EnhanceCostUp,
        builder.Text(SoulDmgUpgradeCost),
        builder.Text(SoulCostUpgradeCost),
        SoulUpgradeCostUp,
        builder.Text(SoulDmgEnhanceCost),
        builder.Text(SoulCostEnhanceCost),
        SoulEnhanceCostUp,
        EpicUpgradeCost,
        builder.Text(Power),
        builder.List(NoSpeed),
        builder.List(NoDuration),
        builder.List(NoSize),
        UseSkill,
        Cooldown,
        builder.Text(BasicData),
        builder.Texts(InfoData));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The single source of the weapon rows: the list and the map below are both built over it,
        /// so they show the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfWeapon;

        /// <summary>Weapons, in the order in which they open.</summary>
        public RowList<MasterWeapon> WeaponList => new(_rowsOfWeapon);
        /// <summary>
        /// Makes a new view at each access, but the rows stay in the shared table. The key type
        /// must remain that of WeaponRow.Id.
        /// </summary>
        public RowMap<int, MasterWeapon> WeaponMap => new(_rowsOfWeapon);

        /// <summary>
        /// Searches by testing rows with the predicate, where the overload taking an int goes
        /// through the map. Prefer the key when the Id is known.
        /// </summary>
        public MasterWeapon GetWeapon(Func<MasterWeapon, bool> predicate) => WeaponList.Find(predicate);
        public bool TryGetWeapon(Func<MasterWeapon, bool> predicate, out MasterWeapon element) => WeaponList.TryFind(predicate, out element);
        /// <summary>
        /// A caller that searches often can pass its own list as results; leaving it out hands null
        /// on to FindAll.
        /// </summary>
        public List<MasterWeapon> FindAllWeapon(Func<MasterWeapon, bool> predicate, List<MasterWeapon>? results = null) => WeaponList.FindAll(predicate, results);
        public MasterWeapon GetWeapon(int key) => WeaponMap.Find(key);
        /// <summary>
        /// Reports through its result whether the key is there, so test that before using element.
        /// </summary>
        public bool TryGetWeapon(int key, out MasterWeapon element) => WeaponMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// An iterator: nothing is read until the caller enumerates it, and the length is checked again
    /// before each entry. The handle is copied into the iterator, so assigning the caller's
    /// variable later doesn't affect a running loop. An empty vector yields nothing.
    /// </summary>
    public static IEnumerable<string?> ForEachUnlockWeapons(this MasterWeapon element) { for (var i = 0; i < element.UnlockWeaponsLength; i++) yield return element.UnlockWeapons(i); }
    /// <summary>
    /// Sets value first, then repeats the range check as its result. With 3 entries, index 2 gives
    /// true and the entry; index 3 or -1 gives false and null.
    /// </summary>
    public static bool TryGetUnlockWeapons(this MasterWeapon element, int index, out string? value) { value = element.SafeGetUnlockWeapons(index); return index >= 0 && index < element.UnlockWeaponsLength; }
    public static string? SafeGetUnlockWeapons(this MasterWeapon element, int index) => index >= 0 && index < element.UnlockWeaponsLength ? element.UnlockWeapons(index) : default;
    /// <summary>
    /// The pattern stores the length and rules out 0 in one step. With 3 entries, index 7 reads
    /// entry 2 and index -1 reads entry 0. The test for 0 is needed because Math.Clamp throws when
    /// its upper bound, here -1, is below the lower one.
    /// </summary>
    public static string? ClampedUnlockWeapons(this MasterWeapon element, int index) => element.UnlockWeaponsLength is var length and not 0 ? element.UnlockWeapons(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<bool> ForEachNoSpeed(this MasterWeapon element) { for (var i = 0; i < element.NoSpeedLength; i++) yield return element.NoSpeed(i); }
    public static bool TryGetNoSpeed(this MasterWeapon element, int index, out bool value) { value = element.SafeGetNoSpeed(index); return index >= 0 && index < element.NoSpeedLength; }
    /// <summary>
    /// Out of range gives false, which looks the same as a stored false. Use TryGetNoSpeed where
    /// the difference matters.
    /// </summary>
    public static bool SafeGetNoSpeed(this MasterWeapon element, int index) => index >= 0 && index < element.NoSpeedLength ? element.NoSpeed(index) : default;
    /// <summary>
    /// A grade beyond the end of the list takes the last entry, so a list of [false, true] gives
    /// true for grade 1 and for any higher grade. An empty list gives false.
    /// </summary>
    public static bool ClampedNoSpeed(this MasterWeapon element, int index) => element.NoSpeedLength is var length and not 0 ? element.NoSpeed(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<bool> ForEachNoDuration(this MasterWeapon element) { for (var i = 0; i < element.NoDurationLength; i++) yield return element.NoDuration(i); }
    public static bool TryGetNoDuration(this MasterWeapon element, int index, out bool value) { value = element.SafeGetNoDuration(index); return index >= 0 && index < element.NoDurationLength; }
    public static bool SafeGetNoDuration(this MasterWeapon element, int index) => index >= 0 && index < element.NoDurationLength ? element.NoDuration(index) : default;
    /// <summary>
    /// Clamps where SafeGetNoDuration falls back to false: with the single entry [true], grade 4
    /// gives true here and false there.
    /// </summary>
    public static bool ClampedNoDuration(this MasterWeapon element, int index) => element.NoDurationLength is var length and not 0 ? element.NoDuration(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<bool> ForEachNoSize(this MasterWeapon element) { for (var i = 0; i < element.NoSizeLength; i++) yield return element.NoSize(i); }
    public static bool TryGetNoSize(this MasterWeapon element, int index, out bool value) { value = element.SafeGetNoSize(index); return index >= 0 && index < element.NoSizeLength; }
    public static bool SafeGetNoSize(this MasterWeapon element, int index) => index >= 0 && index < element.NoSizeLength ? element.NoSize(index) : default;
    public static bool ClampedNoSize(this MasterWeapon element, int index) => element.NoSizeLength is var length and not 0 ? element.NoSize(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<string?> ForEachInfoData(this MasterWeapon element) { for (var i = 0; i < element.InfoDataLength; i++) yield return element.InfoData(i); }
    public static bool TryGetInfoData(this MasterWeapon element, int index, out string? value) { value = element.SafeGetInfoData(index); return index >= 0 && index < element.InfoDataLength; }
    public static string? SafeGetInfoData(this MasterWeapon element, int index) => index >= 0 && index < element.InfoDataLength ? element.InfoData(index) : default;
    /// <summary>
    /// Repeats the last box for an index past the end, so a loop meant to show every box once
    /// should stop at InfoDataLength or use ForEachInfoData.
    /// </summary>
    public static string? ClampedInfoData(this MasterWeapon element, int index) => element.InfoDataLength is var length and not 0 ? element.InfoData(Math.Clamp(index, 0, length - 1)) : default;
}
