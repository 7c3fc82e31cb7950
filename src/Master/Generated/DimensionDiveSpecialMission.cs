// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Runs under special conditions.</summary>
public struct MasterDimensionDiveSpecialMission : IRowHandle<MasterDimensionDiveSpecialMission>
{
    /// <summary>
    /// Empty until __init runs. Readers below look up each field in the buffer on every access, so
    /// keep a value in a local if it is needed often.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDimensionDiveSpecialMission GetRootAsMasterDimensionDiveSpecialMission(ByteBuffer buffer) => GetRootAsMasterDimensionDiveSpecialMission(buffer, default);
    /// <summary>
    /// Turns the relative root offset into an absolute position: a stored 12 at Position 4 places
    /// the table at 16. Use the returned handle, since row is a copy of the caller's struct.
    /// </summary>
    public static MasterDimensionDiveSpecialMission GetRootAsMasterDimensionDiveSpecialMission(ByteBuffer buffer, MasterDimensionDiveSpecialMission row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDimensionDiveSpecialMission __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slots 0 to 8 map to the vtable offsets 4 to 20 in steps of 2. GoalType, for example, is slot
    /// 3 and so is read at 4 + 2 * 3 = 10.
    /// </summary>
    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Entry j is the kind of constraint and entry j of ConstraintValues its limit, so the two are
    /// read with the same index. The cast accepts a number that has no enum member.
    /// </summary>
    public readonly MasterGameConstraintType ConstraintTypes(int j) => (MasterGameConstraintType)__p.IntAt(6, j);
    public readonly int ConstraintTypesLength => __p.Length(6);
    public readonly ArraySegment<byte>? GetConstraintTypesBytes() => __p.Bytes(6, 4);
    public readonly MasterGameConstraintType[]? GetConstraintTypesArray() => __p.Array<MasterGameConstraintType>(6, 4);
    /// <summary>
    /// A plain int, unlike the bonus values, which are doubles; hence the element size of 4 in its
    /// Bytes and Array readers.
    /// </summary>
    public readonly int ConstraintValues(int j) => __p.IntAt(8, j);
    public readonly int ConstraintValuesLength => __p.Length(8);
    public readonly ArraySegment<byte>? GetConstraintValuesBytes() => __p.Bytes(8, 4);
    public readonly int[]? GetConstraintValuesArray() => __p.Array<int>(8, 4);
    public readonly MasterGameGoalType GoalType => (MasterGameGoalType)__p.Int(10);
    /// <summary>
    /// What the number refers to depends on GoalType; for BreakBlock it is a Block.Id. Look at the
    /// type before using it.
    /// </summary>
    public readonly int GoalTarget => __p.Int(12);
    /// <summary>
    /// Text, because the row holds it as LargeNumber; parse it before comparing, as the order of
    /// strings is not the order of numbers ("9" sorts after "10"). The result can be null.
    /// </summary>
    public readonly string? GoalValue => __p.Text(14);
    public readonly ArraySegment<byte>? GetGoalValueBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetGoalValueArray() => __p.Array<byte>(14, 1);
    /// <summary>
    /// BonusTypes, BonusValueTypes and BonusValues are parallel: the entries at one index describe
    /// one bonus.
    /// </summary>
    public readonly MasterUpgradeType BonusTypes(int j) => (MasterUpgradeType)__p.IntAt(16, j);
    public readonly int BonusTypesLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetBonusTypesBytes() => __p.Bytes(16, 4);
    public readonly MasterUpgradeType[]? GetBonusTypesArray() => __p.Array<MasterUpgradeType>(16, 4);
    public readonly MasterUpgradeValueType BonusValueTypes(int j) => (MasterUpgradeValueType)__p.IntAt(18, j);
    public readonly int BonusValueTypesLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetBonusValueTypesBytes() => __p.Bytes(18, 4);
    public readonly MasterUpgradeValueType[]? GetBonusValueTypesArray() => __p.Array<MasterUpgradeValueType>(18, 4);
    public readonly double BonusValues(int j) => __p.DoubleAt(20, j);
    public readonly int BonusValuesLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetBonusValuesBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetBonusValuesArray() => __p.Array<double>(20, 8);

    /// <summary>
    /// Needs the offsets of finished strings and vectors. Five of the parameters are of type
    /// VectorOffset, so the compiler does not notice if two of them are swapped.
    /// </summary>
    public static Offset<MasterDimensionDiveSpecialMission> CreateMasterDimensionDiveSpecialMission(FlatBufferBuilder builder, int Id, VectorOffset ConstraintTypes, VectorOffset ConstraintValues, MasterGameGoalType GoalType, int GoalTarget, StringOffset GoalValue, VectorOffset BonusTypes, VectorOffset BonusValueTypes, VectorOffset BonusValues)
    {
        StartMasterDimensionDiveSpecialMission(builder);
        // Runs from slot 8 down to slot 0. No sorting by size is needed here: each field takes
        // four bytes, as even the doubles are in a vector of their own and only its offset is in
        // the table.
        AddBonusValues(builder, BonusValues);
        AddBonusValueTypes(builder, BonusValueTypes);
        AddBonusTypes(builder, BonusTypes);
        AddGoalValue(builder, GoalValue);
        AddGoalTarget(builder, GoalTarget);
        AddGoalType(builder, GoalType);
        AddConstraintValues(builder, ConstraintValues);
        AddConstraintTypes(builder, ConstraintTypes);
        AddId(builder, Id);
        return EndMasterDimensionDiveSpecialMission(builder);
    }

    /// <summary>
    /// Room for slots 0 to 8. Raise it when a field is added, and give that field the next free
    /// slot so that the present ones keep their places.
    /// </summary>
    public static void StartMasterDimensionDiveSpecialMission(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterDimensionDiveSpecialMission> EndMasterDimensionDiveSpecialMission(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// 0 is the default and is normally not written. Ids start at 1, so a valid one is stored.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddConstraintTypes(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(1, value.Value, 0);
    /// <summary>
    /// For filling a vector by hand: start it, add the elements from last to first, end it, and
    /// pass the offset to AddConstraintTypes. All but the last step have to come before the table
    /// is started.
    /// </summary>
    public static void StartConstraintTypesVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateConstraintTypesVector(FlatBufferBuilder builder, MasterGameConstraintType[] items) => builder.Vector(items);
    public static void AddConstraintValues(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void StartConstraintValuesVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateConstraintValuesVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateConstraintValuesVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// Stored as an int, so the numbers of the enum members are part of the data format and must
    /// not be reused for another goal.
    /// </summary>
    public static void AddGoalType(FlatBufferBuilder builder, MasterGameGoalType value) => builder.AddInt(3, (int)value, 0);
    public static void AddGoalTarget(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    /// <summary>
    /// Offset 0 leaves the field out, which stands for a goal without a value.
    /// </summary>
    public static void AddGoalValue(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddBonusTypes(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartBonusTypesVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBonusTypesVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddBonusValueTypes(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartBonusValueTypesVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBonusValueTypesVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddBonusValues(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    /// <summary>
    /// The one vector of this table with 8-byte elements; size and alignment have to match the 8 in
    /// GetBonusValuesBytes and GetBonusValuesArray.
    /// </summary>
    public static void StartBonusValuesVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateBonusValuesVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateBonusValuesVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Runs under special conditions.</summary>
public sealed class DimensionDiveSpecialMissionRow : IRow<MasterDimensionDiveSpecialMission>
{
    /// <summary>From 1 without gaps; "name_dive_special_" + this is its name, "rw_dive_special_" + this its reward.</summary>
    public int Id;
    /// <summary>What is forbidden.</summary>
    public List<MasterGameConstraintType> ConstraintTypes = [];
    /// <summary>How far.</summary>
    public List<int> ConstraintValues = [];
    /// <summary>
    /// Decides how GoalTarget is to be understood, so change the two together.
    /// </summary>
    public MasterGameGoalType GoalType;
    /// <summary>For BreakBlock: Block.Id.</summary>
    public int GoalTarget;
    /// <summary>
    /// Nullable, and written as text, so a value isn't forced into the range or precision of a
    /// double.
    /// </summary>
    public LargeNumber? GoalValue;
    /// <summary>The stats that it raises for good.</summary>
    public List<MasterUpgradeType> BonusTypes = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> BonusValueTypes = [];
    /// <summary>Value of each stat.</summary>
    public List<double> BonusValues = [];

    /// <summary>
    /// Boxed Id, the same key that DimensionDiveSpecialMissionMap takes as an int.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The List and Text calls run before Create does, as C# evaluates arguments first. The builder
    /// therefore never has a vector or string open inside the table, which it would refuse. Their
    /// order here has to follow the parameters of Create.
    /// </summary>
    public Offset<MasterDimensionDiveSpecialMission> Write(FlatBufferBuilder builder) => MasterDimensionDiveSpecialMission.CreateMasterDimensionDiveSpecialMission(
        builder,
        Id,
        builder.List(ConstraintTypes),
        builder.List(ConstraintValues),
        GoalType,
        GoalTarget,
        builder.Text(GoalValue),
        builder.List(BonusTypes),
        builder.List(BonusValueTypes),
        builder.List(BonusValues));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Holds the rows for both the list and the map, keyed by Id. It is readonly, so a Root
        /// keeps the same table for its whole life.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDimensionDiveSpecialMission;

        /// <summary>Runs under special conditions.</summary>
        public RowList<MasterDimensionDiveSpecialMission> DimensionDiveSpecialMissionList => new(_rowsOfDimensionDiveSpecialMission);
        public RowMap<int, MasterDimensionDiveSpecialMission> DimensionDiveSpecialMissionMap => new(_rowsOfDimensionDiveSpecialMission);

        /// <summary>
        /// For conditions other than the Id. When the Id is known, the overload with an int looks
        /// it up by key and needs no predicate.
        /// </summary>
        public MasterDimensionDiveSpecialMission GetDimensionDiveSpecialMission(Func<MasterDimensionDiveSpecialMission, bool> predicate) => DimensionDiveSpecialMissionList.Find(predicate);
        public bool TryGetDimensionDiveSpecialMission(Func<MasterDimensionDiveSpecialMission, bool> predicate, out MasterDimensionDiveSpecialMission element) => DimensionDiveSpecialMissionList.TryFind(predicate, out element);
        /// <summary>
        /// The results list is handed on to the row list's FindAll; leave it out if the caller has
        /// no list of its own.
        /// </summary>
        public List<MasterDimensionDiveSpecialMission> FindAllDimensionDiveSpecialMission(Func<MasterDimensionDiveSpecialMission, bool> predicate, List<MasterDimensionDiveSpecialMission>? results = null) => DimensionDiveSpecialMissionList.FindAll(predicate, results);
        public MasterDimensionDiveSpecialMission GetDimensionDiveSpecialMission(int key) => DimensionDiveSpecialMissionMap.Find(key);
        public bool TryGetDimensionDiveSpecialMission(int key, out MasterDimensionDiveSpecialMission element) => DimensionDiveSpecialMissionMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs only as the caller enumerates, and asks for the length again at each step. Walk by
    /// index instead when the matching ConstraintValues are needed too.
    /// </summary>
    public static IEnumerable<MasterGameConstraintType> ForEachConstraintTypes(this MasterDimensionDiveSpecialMission element) { for (var i = 0; i < element.ConstraintTypesLength; i++) yield return element.ConstraintTypes(i); }
    /// <summary>
    /// Returns false with default for an index below 0 or at the length. For two constraints, 1 is
    /// the last index that gives true.
    /// </summary>
    public static bool TryGetConstraintTypes(this MasterDimensionDiveSpecialMission element, int index, out MasterGameConstraintType value) { value = element.SafeGetConstraintTypes(index); return index >= 0 && index < element.ConstraintTypesLength; }
    public static MasterGameConstraintType SafeGetConstraintTypes(this MasterDimensionDiveSpecialMission element, int index) => index >= 0 && index < element.ConstraintTypesLength ? element.ConstraintTypes(index) : default;
    public static MasterGameConstraintType ClampedConstraintTypes(this MasterDimensionDiveSpecialMission element, int index) => element.ConstraintTypesLength is var length and not 0 ? element.ConstraintTypes(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachConstraintValues(this MasterDimensionDiveSpecialMission element) { for (var i = 0; i < element.ConstraintValuesLength; i++) yield return element.ConstraintValues(i); }
    public static bool TryGetConstraintValues(this MasterDimensionDiveSpecialMission element, int index, out int value) { value = element.SafeGetConstraintValues(index); return index >= 0 && index < element.ConstraintValuesLength; }
    /// <summary>
    /// Gives 0 outside the range, which may also be a real limit. Use TryGetConstraintValues to
    /// tell "no entry" from a limit of 0.
    /// </summary>
    public static int SafeGetConstraintValues(this MasterDimensionDiveSpecialMission element, int index) => index >= 0 && index < element.ConstraintValuesLength ? element.ConstraintValues(index) : default;
    /// <summary>
    /// Past the end it repeats the last entry: with the values 5 and 8, index 4 gives 8 and index
    /// -2 gives 5. An empty vector gives 0 without reaching Math.Clamp, which would throw on the
    /// bounds 0 and -1.
    /// </summary>
    public static int ClampedConstraintValues(this MasterDimensionDiveSpecialMission element, int index) => element.ConstraintValuesLength is var length and not 0 ? element.ConstraintValues(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeType> ForEachBonusTypes(this MasterDimensionDiveSpecialMission element) { for (var i = 0; i < element.BonusTypesLength; i++) yield return element.BonusTypes(i); }
    public static bool TryGetBonusTypes(this MasterDimensionDiveSpecialMission element, int index, out MasterUpgradeType value) { value = element.SafeGetBonusTypes(index); return index >= 0 && index < element.BonusTypesLength; }
    public static MasterUpgradeType SafeGetBonusTypes(this MasterDimensionDiveSpecialMission element, int index) => index >= 0 && index < element.BonusTypesLength ? element.BonusTypes(index) : default;
    /// <summary>
    /// The pattern reads the length once, names it and rejects 0 in one step, so length - 1 is at
    /// least 0 where it is used.
    /// </summary>
    public static MasterUpgradeType ClampedBonusTypes(this MasterDimensionDiveSpecialMission element, int index) => element.BonusTypesLength is var length and not 0 ? element.BonusTypes(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachBonusValueTypes(this MasterDimensionDiveSpecialMission element) { for (var i = 0; i < element.BonusValueTypesLength; i++) yield return element.BonusValueTypes(i); }
    public static bool TryGetBonusValueTypes(this MasterDimensionDiveSpecialMission element, int index, out MasterUpgradeValueType value) { value = element.SafeGetBonusValueTypes(index); return index >= 0 && index < element.BonusValueTypesLength; }
    public static MasterUpgradeValueType SafeGetBonusValueTypes(this MasterDimensionDiveSpecialMission element, int index) => index >= 0 && index < element.BonusValueTypesLength ? element.BonusValueTypes(index) : default;
    public static MasterUpgradeValueType ClampedBonusValueTypes(this MasterDimensionDiveSpecialMission element, int index) => element.BonusValueTypesLength is var length and not 0 ? element.BonusValueTypes(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachBonusValues(this MasterDimensionDiveSpecialMission element) { for (var i = 0; i < element.BonusValuesLength; i++) yield return element.BonusValues(i); }
    /// <summary>
    /// Tests the length of BonusValues alone. A true result says nothing about the other two bonus
    /// vectors at that index.
    /// </summary>
    public static bool TryGetBonusValues(this MasterDimensionDiveSpecialMission element, int index, out double value) { value = element.SafeGetBonusValues(index); return index >= 0 && index < element.BonusValuesLength; }
    public static double SafeGetBonusValues(this MasterDimensionDiveSpecialMission element, int index) => index >= 0 && index < element.BonusValuesLength ? element.BonusValues(index) : default;
    /// <summary>
    /// Clamps to the vector's own length. If the three bonus vectors differ in length, the same
    /// index can land on different entries in each.
    /// </summary>
    public static double ClampedBonusValues(this MasterDimensionDiveSpecialMission element, int index) => element.BonusValuesLength is var length and not 0 ? element.BonusValues(Math.Clamp(index, 0, length - 1)) : default;
}
