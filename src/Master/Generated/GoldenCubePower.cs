// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Powers that grow with the gold paid into them.</summary>
public struct MasterGoldenCubePower : IRowHandle<MasterGoldenCubePower>
{
    /// <summary>
    /// Just a buffer and a position. The properties below read from the buffer when they are
    /// called, so a copy of the row is cheap but its values last only as long as the buffer keeps
    /// its bytes.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default struct, which tells an unset row from one that points into a buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGoldenCubePower GetRootAsMasterGoldenCubePower(ByteBuffer buffer) => GetRootAsMasterGoldenCubePower(buffer, default);
    /// <summary>
    /// FlatBuffers stores the root table's place as an offset relative to the buffer's position:
    /// with Position 8 and 16 stored there, the table is at 24. The row comes in by value, so the
    /// caller must use the returned struct; its own variable stays as it was.
    /// </summary>
    public static MasterGoldenCubePower GetRootAsMasterGoldenCubePower(ByteBuffer buffer, MasterGoldenCubePower row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this struct and returns a copy of it, which lets the root lookup above stay one
    /// expression.
    /// </summary>
    public MasterGoldenCubePower __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The argument is the field's entry in the vtable, 4 + 2 * slot: slot 0 gives 4 here and slot
    /// 8 gives 20 for CostUpPow. It must match the slot in the field's Add method, or the wrong
    /// field is read.
    /// </summary>
    public readonly int Id => __p.Int(4);
    /// <summary>
    /// The cast is unchecked, so a stored number that no enum member has comes through unchanged.
    /// </summary>
    public readonly MasterUpgradeType UpgradeType => (MasterUpgradeType)__p.Int(6);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double Pow => __p.Double(10);
    public readonly double Multiplier => __p.Double(12);
    /// <summary>
    /// The row class holds this as a LargeNumber, but the buffer holds text, so a reader has to
    /// parse it before doing sums.
    /// </summary>
    public readonly string? UnlockCost => __p.Text(14);
    public readonly ArraySegment<byte>? GetUnlockCostBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetUnlockCostArray() => __p.Array<byte>(14, 1);
    public readonly string? Cost => __p.Text(16);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(16, 1);
    public readonly double CostUp => __p.Double(18);
    public readonly double CostUpPow => __p.Double(20);

    /// <summary>
    /// Both string offsets must exist before the call, since FlatBuffers can't write a string while
    /// a table is open.
    /// </summary>
    public static Offset<MasterGoldenCubePower> CreateMasterGoldenCubePower(FlatBufferBuilder builder, int Id, MasterUpgradeType UpgradeType, MasterUpgradeValueType ValueType, double Pow, double Multiplier, StringOffset UnlockCost, StringOffset Cost, double CostUp, double CostUpPow)
    {
        StartMasterGoldenCubePower(builder);
        // The four doubles go first, then the five 4-byte fields, so no padding falls between
        // them: 4 + 20 + 32 = 56 bytes with all fields present. Readers go through the vtable, so
        // this order doesn't affect them.
        AddCostUpPow(builder, CostUpPow);
        AddCostUp(builder, CostUp);
        AddMultiplier(builder, Multiplier);
        AddPow(builder, Pow);
        AddCost(builder, Cost);
        AddUnlockCost(builder, UnlockCost);
        AddValueType(builder, ValueType);
        AddUpgradeType(builder, UpgradeType);
        AddId(builder, Id);
        return EndMasterGoldenCubePower(builder);
    }

    /// <summary>
    /// Nine slots, 0 to 8; a new field needs a higher count as well as its own Add method.
    /// </summary>
    public static void StartMasterGoldenCubePower(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterGoldenCubePower> EndMasterGoldenCubePower(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: a value equal to it is left out of the table, so a written
    /// 0 and a field never added look the same in the buffer.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddUpgradeType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddPow(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddUnlockCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
}

/// <summary>Powers that grow with the gold paid into them.</summary>
public sealed class GoldenCubePowerRow : IRow<MasterGoldenCubePower>
{
    /// <summary>1 to 99, no id of a golden cube upgrade.</summary>
    public int Id;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType UpgradeType;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value at level L: this ^ L; above 1.</summary>
    public double Pow;
    /// <summary>Factor on the value.</summary>
    public double Multiplier;
    /// <summary>Gold.</summary>
    public LargeNumber? UnlockCost;
    /// <summary>Progress for the first level.</summary>
    public LargeNumber? Cost;
    /// <summary>
    /// Stays a plain double in the buffer, unlike Cost, which becomes text.
    /// </summary>
    public double CostUp;
    public double CostUpPow;

    /// <summary>
    /// The same int that the keyed lookups in Root take.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments first, so both texts are written before the table is opened.
    /// Neighbouring doubles such as Pow and Multiplier would compile if swapped, so keep the order
    /// of the parameters.
    /// </summary>
    public Offset<MasterGoldenCubePower> Write(FlatBufferBuilder builder) => MasterGoldenCubePower.CreateMasterGoldenCubePower(
        builder,
        Id,
        UpgradeType,
        ValueType,
        Pow,
        Multiplier,
        builder.Text(UnlockCost),
        builder.Text(Cost),
        CostUp,
        CostUpPow);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map below are both views of this one table, so they show the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfGoldenCubePower;

        /// <summary>Powers that grow with the gold paid into them.</summary>
        public RowList<MasterGoldenCubePower> GoldenCubePowerList => new(_rowsOfGoldenCubePower);
        public RowMap<int, MasterGoldenCubePower> GoldenCubePowerMap => new(_rowsOfGoldenCubePower);

        /// <summary>
        /// Tests rows with the predicate; when the id is known, the overload with a key goes
        /// through the map instead.
        /// </summary>
        public MasterGoldenCubePower GetGoldenCubePower(Func<MasterGoldenCubePower, bool> predicate) => GoldenCubePowerList.Find(predicate);
        public bool TryGetGoldenCubePower(Func<MasterGoldenCubePower, bool> predicate, out MasterGoldenCubePower element) => GoldenCubePowerList.TryFind(predicate, out element);
        public List<MasterGoldenCubePower> FindAllGoldenCubePower(Func<MasterGoldenCubePower, bool> predicate, List<MasterGoldenCubePower>? results = null) => GoldenCubePowerList.FindAll(predicate, results);
        public MasterGoldenCubePower GetGoldenCubePower(int key) => GoldenCubePowerMap.Find(key);
        /// <summary>
        /// The bool tells a miss apart from a row; the struct alone can't be null.
        /// </summary>
        public bool TryGetGoldenCubePower(int key, out MasterGoldenCubePower element) => GoldenCubePowerMap.TryGetValue(key, out element);
    }
}
