// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of the dive's seven tracks; level 1 is the base and has no targets.</summary>
public struct MasterDimensionDiveObjective : IRowHandle<MasterDimensionDiveObjective>
{
    /// <summary>
    /// The table position and buffer that the readers below go through. It is a reference into the
    /// buffer, not a copy of the fields, so copying this struct is cheap and every copy reads the
    /// same bytes. The buffer has to stay unchanged while any handle to it is in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle, because nothing has set the table yet. That makes it a way to tell
    /// an unassigned row from one that __assign has placed.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    /// <summary>
    /// Starts from an empty handle; the overload below does the work.
    /// </summary>
    public static MasterDimensionDiveObjective GetRootAsMasterDimensionDiveObjective(ByteBuffer buffer) => GetRootAsMasterDimensionDiveObjective(buffer, default);
    /// <summary>
    /// A FlatBuffers buffer begins with an int that gives the distance from there to the root
    /// table. With Position 0 and a stored 16 the table is at 16; with Position 8 and the same 16
    /// it is at 24, which is why Position is added back. The row argument is passed by value, so
    /// the caller's own variable stays as it was and only the returned handle is placed.
    /// </summary>
    public static MasterDimensionDiveObjective GetRootAsMasterDimensionDiveObjective(ByteBuffer buffer, MasterDimensionDiveObjective row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this struct in place and also returns a copy of it, so that a call can be used as an
    /// expression. The position is absolute within the buffer, not relative to its Position.
    /// </summary>
    public MasterDimensionDiveObjective __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is a vtable offset, not a slot: offset = 4 + 2 * slot. Level is slot 0, so 4, and
    /// the last field, DStoneLevelValue, is slot 32, so 4 + 64 = 68. Each reader here has to agree
    /// with the slot in its Add method, or it reads another field's data.
    /// </summary>
    public readonly int Level => __p.Int(4);
    /// <summary>
    /// Targets are kept as text and not as a double, since the row holds them as LargeNumber.
    /// Callers have to parse the text, and have to handle null, because an absent target marks the
    /// end of the track.
    /// </summary>
    public readonly string? RankTarget => __p.Text(6);
    /// <summary>
    /// The 1 is the element size in bytes: FlatBuffers keeps a string as a vector of UTF-8 bytes,
    /// so this gives the same text as RankTarget without making a string.
    /// </summary>
    public readonly ArraySegment<byte>? GetRankTargetBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetRankTargetArray() => __p.Array<byte>(6, 1);
    public readonly string? GoldBonus => __p.Text(8);
    public readonly ArraySegment<byte>? GetGoldBonusBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetGoldBonusArray() => __p.Array<byte>(8, 1);
    /// <summary>
    /// Enums are stored as ints, and the cast does not check that the number is a defined member.
    /// The index j is passed on as it is; use the SafeGet, TryGet or Clamped extensions in M when
    /// it may be out of range.
    /// </summary>
    public readonly MasterUpgradeType SpecialBonusType(int j) => (MasterUpgradeType)__p.IntAt(10, j);
    /// <summary>
    /// Counts elements, not bytes. The three SpecialBonus vectors each carry their own length, so
    /// bound a loop by the vector that it reads.
    /// </summary>
    public readonly int SpecialBonusTypeLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetSpecialBonusTypeBytes() => __p.Bytes(10, 4);
    /// <summary>
    /// The element size 4 has to match the underlying size of the enum, which is written as an int.
    /// It would have to change together with the StartVector call for this field.
    /// </summary>
    public readonly MasterUpgradeType[]? GetSpecialBonusTypeArray() => __p.Array<MasterUpgradeType>(10, 4);
    /// <summary>
    /// Entry j tells how to apply entry j of SpecialBonusValue to the stat in entry j of
    /// SpecialBonusType; the three vectors are read side by side.
    /// </summary>
    public readonly MasterUpgradeValueType SpecialBonusValueType(int j) => (MasterUpgradeValueType)__p.IntAt(12, j);
    public readonly int SpecialBonusValueTypeLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetSpecialBonusValueTypeBytes() => __p.Bytes(12, 4);
    public readonly MasterUpgradeValueType[]? GetSpecialBonusValueTypeArray() => __p.Array<MasterUpgradeValueType>(12, 4);
    /// <summary>
    /// Values are doubles, so the Bytes and Array readers of this vector use an element size of 8
    /// where the two enum vectors use 4.
    /// </summary>
    public readonly double SpecialBonusValue(int j) => __p.DoubleAt(14, j);
    public readonly int SpecialBonusValueLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetSpecialBonusValueBytes() => __p.Bytes(14, 8);
    public readonly double[]? GetSpecialBonusValueArray() => __p.Array<double>(14, 8);
    /// <summary>
    /// The lasting bonus of the rank is a single set of type, value type and value in slots 6 to 8,
    /// unlike the SpecialBonus vectors, which can hold several stats.
    /// </summary>
    public readonly MasterUpgradeType DiveRankType => (MasterUpgradeType)__p.Int(16);
    public readonly MasterUpgradeValueType DiveRankValueType => (MasterUpgradeValueType)__p.Int(18);
    public readonly double DiveRankValue => __p.Double(20);
    /// <summary>
    /// From here on each track takes four slots in a fixed order: target, type, value type, value.
    /// The offsets therefore repeat every 8: the targets are at 22, 30, 38, 46, 54 and 62. Use this
    /// to check a reader against its neighbours.
    /// </summary>
    public readonly string? DmgLevelTarget => __p.Text(22);
    public readonly ArraySegment<byte>? GetDmgLevelTargetBytes() => __p.Bytes(22, 1);
    public readonly byte[]? GetDmgLevelTargetArray() => __p.Array<byte>(22, 1);
    public readonly MasterUpgradeType DmgLevelType => (MasterUpgradeType)__p.Int(24);
    public readonly MasterUpgradeValueType DmgLevelValueType => (MasterUpgradeValueType)__p.Int(26);
    public readonly double DmgLevelValue => __p.Double(28);
    public readonly string? GoldLevelTarget => __p.Text(30);
    public readonly ArraySegment<byte>? GetGoldLevelTargetBytes() => __p.Bytes(30, 1);
    public readonly byte[]? GetGoldLevelTargetArray() => __p.Array<byte>(30, 1);
    public readonly MasterUpgradeType GoldLevelType => (MasterUpgradeType)__p.Int(32);
    public readonly MasterUpgradeValueType GoldLevelValueType => (MasterUpgradeValueType)__p.Int(34);
    public readonly double GoldLevelValue => __p.Double(36);
    public readonly string? PowerLevelTarget => __p.Text(38);
    public readonly ArraySegment<byte>? GetPowerLevelTargetBytes() => __p.Bytes(38, 1);
    public readonly byte[]? GetPowerLevelTargetArray() => __p.Array<byte>(38, 1);
    public readonly MasterUpgradeType PowerLevelType => (MasterUpgradeType)__p.Int(40);
    public readonly MasterUpgradeValueType PowerLevelValueType => (MasterUpgradeValueType)__p.Int(42);
    public readonly double PowerLevelValue => __p.Double(44);
    public readonly string? SoulLevelTarget => __p.Text(46);
    public readonly ArraySegment<byte>? GetSoulLevelTargetBytes() => __p.Bytes(46, 1);
    public readonly byte[]? GetSoulLevelTargetArray() => __p.Array<byte>(46, 1);
    public readonly MasterUpgradeType SoulLevelType => (MasterUpgradeType)__p.Int(48);
    public readonly MasterUpgradeValueType SoulLevelValueType => (MasterUpgradeValueType)__p.Int(50);
    public readonly double SoulLevelValue => __p.Double(52);
    public readonly string? SciencePointLevelTarget => __p.Text(54);
    public readonly ArraySegment<byte>? GetSciencePointLevelTargetBytes() => __p.Bytes(54, 1);
    public readonly byte[]? GetSciencePointLevelTargetArray() => __p.Array<byte>(54, 1);
    public readonly MasterUpgradeType SciencePointLevelType => (MasterUpgradeType)__p.Int(56);
    public readonly MasterUpgradeValueType SciencePointLevelValueType => (MasterUpgradeValueType)__p.Int(58);
    public readonly double SciencePointLevelValue => __p.Double(60);
    public readonly string? DStoneLevelTarget => __p.Text(62);
    public readonly ArraySegment<byte>? GetDStoneLevelTargetBytes() => __p.Bytes(62, 1);
    public readonly byte[]? GetDStoneLevelTargetArray() => __p.Array<byte>(62, 1);
    public readonly MasterUpgradeType DStoneLevelType => (MasterUpgradeType)__p.Int(64);
    public readonly MasterUpgradeValueType DStoneLevelValueType => (MasterUpgradeValueType)__p.Int(66);
    public readonly double DStoneLevelValue => __p.Double(68);

    /// <summary>
    /// Strings and vectors come in as offsets because they have to be finished before the table is
    /// started; FlatBuffers does not allow one object to be built inside another. Many neighbouring
    /// parameters share a type, so two swapped arguments still compile and put a value in the wrong
    /// track.
    /// </summary>
    public static Offset<MasterDimensionDiveObjective> CreateMasterDimensionDiveObjective(FlatBufferBuilder builder, int Level, StringOffset RankTarget, StringOffset GoldBonus, VectorOffset SpecialBonusType, VectorOffset SpecialBonusValueType, VectorOffset SpecialBonusValue, MasterUpgradeType DiveRankType, MasterUpgradeValueType DiveRankValueType, double DiveRankValue, StringOffset DmgLevelTarget, MasterUpgradeType DmgLevelType, MasterUpgradeValueType DmgLevelValueType, double DmgLevelValue, StringOffset GoldLevelTarget, MasterUpgradeType GoldLevelType, MasterUpgradeValueType GoldLevelValueType, double GoldLevelValue, StringOffset PowerLevelTarget, MasterUpgradeType PowerLevelType, MasterUpgradeValueType PowerLevelValueType, double PowerLevelValue, StringOffset SoulLevelTarget, MasterUpgradeType SoulLevelType, MasterUpgradeValueType SoulLevelValueType, double SoulLevelValue, StringOffset SciencePointLevelTarget, MasterUpgradeType SciencePointLevelType, MasterUpgradeValueType SciencePointLevelValueType, double SciencePointLevelValue, StringOffset DStoneLevelTarget, MasterUpgradeType DStoneLevelType, MasterUpgradeValueType DStoneLevelValueType, double DStoneLevelValue)
    {
        StartMasterDimensionDiveObjective(builder);
        // The seven doubles go in first and the twenty-six four-byte fields after them. Fields of
        // one size then lie together, and the 8-byte alignment of the doubles does not cost
        // padding between fields. The order has no effect on reading, as the vtable finds each
        // field by its slot.
        AddDStoneLevelValue(builder, DStoneLevelValue);
        AddSciencePointLevelValue(builder, SciencePointLevelValue);
        AddSoulLevelValue(builder, SoulLevelValue);
        AddPowerLevelValue(builder, PowerLevelValue);
        AddGoldLevelValue(builder, GoldLevelValue);
        AddDmgLevelValue(builder, DmgLevelValue);
        AddDiveRankValue(builder, DiveRankValue);
        // Four-byte fields start here, from the highest slot down to Level. Strings and vectors
        // count among them, because the table holds only an offset to each.
        AddDStoneLevelValueType(builder, DStoneLevelValueType);
        AddDStoneLevelType(builder, DStoneLevelType);
        AddDStoneLevelTarget(builder, DStoneLevelTarget);
        AddSciencePointLevelValueType(builder, SciencePointLevelValueType);
        AddSciencePointLevelType(builder, SciencePointLevelType);
        AddSciencePointLevelTarget(builder, SciencePointLevelTarget);
        AddSoulLevelValueType(builder, SoulLevelValueType);
        AddSoulLevelType(builder, SoulLevelType);
        AddSoulLevelTarget(builder, SoulLevelTarget);
        AddPowerLevelValueType(builder, PowerLevelValueType);
        AddPowerLevelType(builder, PowerLevelType);
        AddPowerLevelTarget(builder, PowerLevelTarget);
        AddGoldLevelValueType(builder, GoldLevelValueType);
        AddGoldLevelType(builder, GoldLevelType);
        AddGoldLevelTarget(builder, GoldLevelTarget);
        AddDmgLevelValueType(builder, DmgLevelValueType);
        AddDmgLevelType(builder, DmgLevelType);
        AddDmgLevelTarget(builder, DmgLevelTarget);
        AddDiveRankValueType(builder, DiveRankValueType);
        AddDiveRankType(builder, DiveRankType);
        AddSpecialBonusValue(builder, SpecialBonusValue);
        AddSpecialBonusValueType(builder, SpecialBonusValueType);
        AddSpecialBonusType(builder, SpecialBonusType);
        AddGoldBonus(builder, GoldBonus);
        AddRankTarget(builder, RankTarget);
        AddLevel(builder, Level);
        return EndMasterDimensionDiveObjective(builder);
    }

    /// <summary>
    /// The 33 is the number of slots, 0 to 32, and sizes the vtable. It has to grow with each added
    /// field. New fields belong at the end: moving an existing slot would make buffers already
    /// written read back wrongly.
    /// </summary>
    public static void StartMasterDimensionDiveObjective(FlatBufferBuilder builder) => builder.StartTable(33);
    /// <summary>
    /// EndTable writes the vtable and gives the table's place in the builder; the wrapper only adds
    /// the row type, so that the offset can't be passed where another table is expected.
    /// </summary>
    public static Offset<MasterDimensionDiveObjective> EndMasterDimensionDiveObjective(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. A value equal to it is normally left out of the table to
    /// save space, which loses nothing only as long as readers take an absent field as the same 0.
    /// Levels start at 1, so a valid level is stored.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 means no string, and the field is then left out. This is how an absent target
    /// gets into the buffer.
    /// </summary>
    public static void AddRankTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddGoldBonus(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void AddSpecialBonusType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Element size, count, alignment. After this call the elements have to be added from last to
    /// first, since the builder fills its buffer backwards, and the vector has to be ended before
    /// the table is started.
    /// </summary>
    public static void StartSpecialBonusTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSpecialBonusTypeVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddSpecialBonusValueType(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartSpecialBonusValueTypeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSpecialBonusValueTypeVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddSpecialBonusValue(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// Size and alignment are both 8 for doubles. With 4 here, GetSpecialBonusValueArray and
    /// SpecialBonusValue would step through the data at the wrong width.
    /// </summary>
    public static void StartSpecialBonusValueVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateSpecialBonusValueVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateSpecialBonusValueVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    /// <summary>
    /// The enum member with the value 0 equals the default and so is normally not stored.
    /// Renumbering the members of the enum changes the meaning of buffers already written.
    /// </summary>
    public static void AddDiveRankType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(6, (int)value, 0);
    public static void AddDiveRankValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(7, (int)value, 0);
    public static void AddDiveRankValue(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    /// <summary>
    /// First slot of the damage track. The other tracks begin at 13, 17, 21, 25 and 29, four slots
    /// each, so slot 9 + 4 * n is the target of the nth track after the rank, counted from 0: n = 5
    /// gives 29, the dimension stones.
    /// </summary>
    public static void AddDmgLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void AddDmgLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(10, (int)value, 0);
    public static void AddDmgLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(11, (int)value, 0);
    public static void AddDmgLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddGoldLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void AddGoldLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(14, (int)value, 0);
    public static void AddGoldLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(15, (int)value, 0);
    public static void AddGoldLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddPowerLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(17, value.Value, 0);
    public static void AddPowerLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(18, (int)value, 0);
    public static void AddPowerLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(19, (int)value, 0);
    public static void AddPowerLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(20, value, 0);
    public static void AddSoulLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(21, value.Value, 0);
    public static void AddSoulLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(22, (int)value, 0);
    public static void AddSoulLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(23, (int)value, 0);
    public static void AddSoulLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(24, value, 0);
    public static void AddSciencePointLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(25, value.Value, 0);
    public static void AddSciencePointLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(26, (int)value, 0);
    public static void AddSciencePointLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(27, (int)value, 0);
    public static void AddSciencePointLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(28, value, 0);
    public static void AddDStoneLevelTarget(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(29, value.Value, 0);
    public static void AddDStoneLevelType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(30, (int)value, 0);
    public static void AddDStoneLevelValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(31, (int)value, 0);
    public static void AddDStoneLevelValue(FlatBufferBuilder builder, double value) => builder.AddDouble(32, value, 0);
}

/// <summary>Levels of the dive's seven tracks; level 1 is the base and has no targets.</summary>
public sealed class DimensionDiveObjectiveRow : IRow<MasterDimensionDiveObjective>
{
    /// <summary>From 1 without gaps.</summary>
    public int Level;
    /// <summary>Power for the rank; absent ends the track.</summary>
    public LargeNumber? RankTarget;
    /// <summary>Shown beside the rank.</summary>
    public LargeNumber? GoldBonus;
    /// <summary>Stats that the rank raises during a run.</summary>
    public List<MasterUpgradeType> SpecialBonusType = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> SpecialBonusValueType = [];
    /// <summary>Value of each stat.</summary>
    public List<double> SpecialBonusValue = [];
    /// <summary>The stat that the rank raises for good.</summary>
    public MasterUpgradeType DiveRankType;
    /// <summary>
    /// Tells how DiveRankValue works. Set it together with DiveRankType and DiveRankValue, as the
    /// three describe one bonus.
    /// </summary>
    public MasterUpgradeValueType DiveRankValueType;
    public double DiveRankValue;
    /// <summary>Damage in a second; absent ends the track.</summary>
    public LargeNumber? DmgLevelTarget;
    /// <summary>
    /// This and the next two fields describe the one bonus that belongs to DmgLevelTarget. The
    /// tracks below repeat the same set of four.
    /// </summary>
    public MasterUpgradeType DmgLevelType;
    public MasterUpgradeValueType DmgLevelValueType;
    public double DmgLevelValue;
    /// <summary>Most gold of a run.</summary>
    public LargeNumber? GoldLevelTarget;
    public MasterUpgradeType GoldLevelType;
    public MasterUpgradeValueType GoldLevelValueType;
    public double GoldLevelValue;
    /// <summary>Most power of a run.</summary>
    public LargeNumber? PowerLevelTarget;
    public MasterUpgradeType PowerLevelType;
    public MasterUpgradeValueType PowerLevelValueType;
    public double PowerLevelValue;
    /// <summary>Most soul of a run.</summary>
    public LargeNumber? SoulLevelTarget;
    public MasterUpgradeType SoulLevelType;
    public MasterUpgradeValueType SoulLevelValueType;
    public double SoulLevelValue;
    /// <summary>Most science points of a run.</summary>
    public LargeNumber? SciencePointLevelTarget;
    public MasterUpgradeType SciencePointLevelType;
    public MasterUpgradeValueType SciencePointLevelValueType;
    public double SciencePointLevelValue;
    /// <summary>Most dimension stones of a run.</summary>
    public LargeNumber? DStoneLevelTarget;
    public MasterUpgradeType DStoneLevelType;
    public MasterUpgradeValueType DStoneLevelValueType;
    public double DStoneLevelValue;

    /// <summary>
    /// The same Level that the int-keyed table in Root is looked up by; it is boxed here because
    /// IRow deals in object keys. Being an explicit implementation, it is reached only through the
    /// interface.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// C# evaluates the arguments from left to right before it makes the call, so each Text and
    /// List call has finished its string or vector by the time Create starts the table. Moving one
    /// of them inside the Start and End pair would make the builder throw. Keep the order of the
    /// arguments equal to the parameters of Create.
    /// </summary>
    public Offset<MasterDimensionDiveObjective> Write(FlatBufferBuilder builder) => MasterDimensionDiveObjective.CreateMasterDimensionDiveObjective(
        builder,
        Level,
        builder.Text(RankTarget),
        builder.Text(GoldBonus),
        builder.List(SpecialBonusType),
        builder.List(SpecialBonusValueType),
        builder.List(SpecialBonusValue),
        DiveRankType,
        DiveRankValueType,
        DiveRankValue,
        builder.Text(DmgLevelTarget),
        DmgLevelType,
        DmgLevelValueType,
        DmgLevelValue,
        builder.Text(GoldLevelTarget),
        GoldLevelType,
        GoldLevelValueType,
        GoldLevelValue,
        builder.Text(PowerLevelTarget),
        PowerLevelType,
        PowerLevelValueType,
        PowerLevelValue,
        builder.Text(SoulLevelTarget),
        SoulLevelType,
        SoulLevelValueType,
        SoulLevelValue,
        builder.Text(SciencePointLevelTarget),
        SciencePointLevelType,
        SciencePointLevelValueType,
        SciencePointLevelValue,
        builder.Text(DStoneLevelTarget),
        DStoneLevelType,
        DStoneLevelValueType,
        DStoneLevelValue);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by the list and the map below, which are only two ways of looking at it. The key
        /// is Level.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDimensionDiveObjective;

        /// <summary>Levels of the dive's seven tracks; level 1 is the base and has no targets.</summary>
        public RowList<MasterDimensionDiveObjective> DimensionDiveObjectiveList => new(_rowsOfDimensionDiveObjective);
        /// <summary>
        /// Each access makes a new wrapper over the same table, so nothing is cached in it; in a
        /// tight loop keep it in a local.
        /// </summary>
        public RowMap<int, MasterDimensionDiveObjective> DimensionDiveObjectiveMap => new(_rowsOfDimensionDiveObjective);

        /// <summary>
        /// A predicate goes through the list and an int through the map. Prefer the overload with a
        /// key when the level is known, because the predicate has to be called on rows until one
        /// fits.
        /// </summary>
        public MasterDimensionDiveObjective GetDimensionDiveObjective(Func<MasterDimensionDiveObjective, bool> predicate) => DimensionDiveObjectiveList.Find(predicate);
        public bool TryGetDimensionDiveObjective(Func<MasterDimensionDiveObjective, bool> predicate, out MasterDimensionDiveObjective element) => DimensionDiveObjectiveList.TryFind(predicate, out element);
        public List<MasterDimensionDiveObjective> FindAllDimensionDiveObjective(Func<MasterDimensionDiveObjective, bool> predicate, List<MasterDimensionDiveObjective>? results = null) => DimensionDiveObjectiveList.FindAll(predicate, results);
        public MasterDimensionDiveObjective GetDimensionDiveObjective(int key) => DimensionDiveObjectiveMap.Find(key);
        public bool TryGetDimensionDiveObjective(int key, out MasterDimensionDiveObjective element) => DimensionDiveObjectiveMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Lazy: nothing is read until the caller enumerates, and the buffer must still be valid then.
    /// The handle is copied into the iterator, so a later change to the caller's variable has no
    /// effect. An empty vector yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachSpecialBonusType(this MasterDimensionDiveObjective element) { for (var i = 0; i < element.SpecialBonusTypeLength; i++) yield return element.SpecialBonusType(i); }
    /// <summary>
    /// The out value is set first, and falls back to default outside the range. Default can also be
    /// a real entry, so go by the returned bool. With three entries, index 2 gives the last one and
    /// true, while 3 or -1 gives default and false.
    /// </summary>
    public static bool TryGetSpecialBonusType(this MasterDimensionDiveObjective element, int index, out MasterUpgradeType value) { value = element.SafeGetSpecialBonusType(index); return index >= 0 && index < element.SpecialBonusTypeLength; }
    /// <summary>
    /// Both ends are checked before the vector is touched, so a bad index gives default and the
    /// reader isn't called.
    /// </summary>
    public static MasterUpgradeType SafeGetSpecialBonusType(this MasterDimensionDiveObjective element, int index) => index >= 0 && index < element.SpecialBonusTypeLength ? element.SpecialBonusType(index) : default;
    /// <summary>
    /// An index outside the range takes the nearest entry: of three entries, 7 gives entry 2 and -1
    /// gives entry 0. The test for 0 comes first because Math.Clamp throws when its upper bound,
    /// here length - 1 = -1, is below the lower one.
    /// </summary>
    public static MasterUpgradeType ClampedSpecialBonusType(this MasterDimensionDiveObjective element, int index) => element.SpecialBonusTypeLength is var length and not 0 ? element.SpecialBonusType(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachSpecialBonusValueType(this MasterDimensionDiveObjective element) { for (var i = 0; i < element.SpecialBonusValueTypeLength; i++) yield return element.SpecialBonusValueType(i); }
    /// <summary>
    /// Checked against the length of its own vector, not that of SpecialBonusType. When walking
    /// both, look at each result.
    /// </summary>
    public static bool TryGetSpecialBonusValueType(this MasterDimensionDiveObjective element, int index, out MasterUpgradeValueType value) { value = element.SafeGetSpecialBonusValueType(index); return index >= 0 && index < element.SpecialBonusValueTypeLength; }
    public static MasterUpgradeValueType SafeGetSpecialBonusValueType(this MasterDimensionDiveObjective element, int index) => index >= 0 && index < element.SpecialBonusValueTypeLength ? element.SpecialBonusValueType(index) : default;
    public static MasterUpgradeValueType ClampedSpecialBonusValueType(this MasterDimensionDiveObjective element, int index) => element.SpecialBonusValueTypeLength is var length and not 0 ? element.SpecialBonusValueType(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachSpecialBonusValue(this MasterDimensionDiveObjective element) { for (var i = 0; i < element.SpecialBonusValueLength; i++) yield return element.SpecialBonusValue(i); }
    public static bool TryGetSpecialBonusValue(this MasterDimensionDiveObjective element, int index, out double value) { value = element.SafeGetSpecialBonusValue(index); return index >= 0 && index < element.SpecialBonusValueLength; }
    /// <summary>
    /// Default is 0.0 here, which can't be told from a stored 0; use TryGetSpecialBonusValue if the
    /// difference matters.
    /// </summary>
    public static double SafeGetSpecialBonusValue(this MasterDimensionDiveObjective element, int index) => index >= 0 && index < element.SpecialBonusValueLength ? element.SpecialBonusValue(index) : default;
    public static double ClampedSpecialBonusValue(this MasterDimensionDiveObjective element, int index) => element.SpecialBonusValueLength is var length and not 0 ? element.SpecialBonusValue(Math.Clamp(index, 0, length - 1)) : default;
}
