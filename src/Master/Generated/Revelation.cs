// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
public struct MasterRevelation : IRowHandle<MasterRevelation>
{
    /// <summary>
    /// Set as a whole by __init, so position and buffer can't get out of step.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterRevelation GetRootAsMasterRevelation(ByteBuffer buffer) => GetRootAsMasterRevelation(buffer, default);
    public static MasterRevelation GetRootAsMasterRevelation(ByteBuffer buffer, MasterRevelation row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this instance in place and returns a copy, so one row variable can be moved from
    /// table to table without a new object.
    /// </summary>
    public MasterRevelation __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Built as 22000 + 100 × Circle + Number: node 5 of ring 2 is 22205, and ring 4 runs from
    /// 22401 to 22432. A ring has 8 × Circle nodes, so ring 12 with 96 still fits its hundred,
    /// while ring 13 with 104 would run into the Ids of ring 14.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly int X => __p.Int(6);
    public readonly int Y => __p.Int(8);
    public readonly int Circle => __p.Int(10);
    public readonly int Number => __p.Int(12);
    /// <summary>
    /// Negative levels have a meaning of their own, bought once, so don't clamp this to 0 or treat
    /// it as a plain count.
    /// </summary>
    public readonly int Level => __p.Int(14);
    /// <summary>
    /// A plain cast from the stored int; an absent field and the enum member with value 0 come out
    /// the same.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(16);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(18);
    public readonly double Value => __p.Double(20);
    public readonly bool IsMiracleCrystalCost => __p.Bool(22);
    /// <summary>
    /// A LargeNumber kept as text, to be parsed by the caller.
    /// </summary>
    public readonly string? CostMultiplier => __p.Text(24);
    public readonly ArraySegment<byte>? GetCostMultiplierBytes() => __p.Bytes(24, 1);
    public readonly byte[]? GetCostMultiplierArray() => __p.Array<byte>(24, 1);

    /// <summary>
    /// Value, the one double, goes in first, then the four-byte fields from slot 10 down, and the
    /// one-byte bool last, so that wide fields need little padding. The order of slots, not of
    /// these calls, decides what the getters find.
    /// </summary>
    public static Offset<MasterRevelation> CreateMasterRevelation(FlatBufferBuilder builder, int Id, int X, int Y, int Circle, int Number, int Level, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value, bool IsMiracleCrystalCost, StringOffset CostMultiplier)
    {
        StartMasterRevelation(builder);
        AddValue(builder, Value);
        AddCostMultiplier(builder, CostMultiplier);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddLevel(builder, Level);
        AddNumber(builder, Number);
        AddCircle(builder, Circle);
        AddY(builder, Y);
        AddX(builder, X);
        AddId(builder, Id);
        AddIsMiracleCrystalCost(builder, IsMiracleCrystalCost);
        return EndMasterRevelation(builder);
    }

    /// <summary>
    /// 11 slots, 0 to 10. The bool takes a whole slot like the others: slot 9, offset 22.
    /// </summary>
    public static void StartMasterRevelation(FlatBufferBuilder builder) => builder.StartTable(11);
    public static Offset<MasterRevelation> EndMasterRevelation(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Column 0 is a normal place on the board and equals the default, so it is usually not stored;
    /// the getter has to give 0 for an absent field.
    /// </summary>
    public static void AddX(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddY(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddCircle(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddNumber(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    /// <summary>
    /// Only 0 is left out as the default; a negative level is written as it is.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(6, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(7, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    /// <summary>
    /// The default is false, so only nodes paid in miracle crystals store this byte.
    /// </summary>
    public static void AddIsMiracleCrystalCost(FlatBufferBuilder builder, bool value) => builder.AddBool(9, value, false);
    public static void AddCostMultiplier(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(10, value.Value, 0);
}

/// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
public sealed class RevelationRow : IRow<MasterRevelation>
{
    /// <summary>22000 + 100 × Circle + Number; the centre 22001.</summary>
    public int Id;
    /// <summary>Column, from 0.</summary>
    public int X;
    /// <summary>Row, from 0.</summary>
    public int Y;
    /// <summary>0 for the centre, 1 to 4; the expansion above.</summary>
    public int Circle;
    /// <summary>1 to 8 × Circle.</summary>
    public int Number;
    /// <summary>Highest level without destiny; below 0 it is bought once.</summary>
    public int Level;
    /// <summary>The stat it raises; None for the centre.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works; the same for all nodes of one Type.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>For each level.</summary>
    public double Value;
    /// <summary>Paid in miracle crystals, else in revelation light.</summary>
    public bool IsMiracleCrystalCost;
    /// <summary>Factor on its price, never absent.</summary>
    public LargeNumber? CostMultiplier;

    /// <summary>
    /// Boxes Id as the key. Since Id is made from Circle and Number, moving a node to another ring
    /// or number also changes its key.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// CostMultiplier is the only nested object, and its text is written before the table is
    /// opened. X, Y, Circle, Number and Level are all ints passed by position, so the compiler
    /// won't notice if two are swapped.
    /// </summary>
    public Offset<MasterRevelation> Write(FlatBufferBuilder builder) => MasterRevelation.CreateMasterRevelation(
        builder,
        Id,
        X,
        Y,
        Circle,
        Number,
        Level,
        Type,
        ValueType,
        Value,
        IsMiracleCrystalCost,
        builder.Text(CostMultiplier));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Holds the rows for both views below; the int key is the node's Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfRevelation;

        /// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
        public RowList<MasterRevelation> RevelationList => new(_rowsOfRevelation);
        /// <summary>
        /// Looks up by Id, so a node known by ring and number is found by working out its key: ring
        /// 1, number 3 is 22103.
        /// </summary>
        public RowMap<int, MasterRevelation> RevelationMap => new(_rowsOfRevelation);

        /// <summary>
        /// X and Y aren't part of the key, so finding a node by its place on the board goes through
        /// a predicate such as one that compares both.
        /// </summary>
        public MasterRevelation GetRevelation(Func<MasterRevelation, bool> predicate) => RevelationList.Find(predicate);
        public bool TryGetRevelation(Func<MasterRevelation, bool> predicate, out MasterRevelation element) => RevelationList.TryFind(predicate, out element);
        public List<MasterRevelation> FindAllRevelation(Func<MasterRevelation, bool> predicate, List<MasterRevelation>? results = null) => RevelationList.FindAll(predicate, results);
        public MasterRevelation GetRevelation(int key) => RevelationMap.Find(key);
        /// <summary>
        /// Forwards to the map and returns its verdict; check the bool before using element.
        /// </summary>
        public bool TryGetRevelation(int key, out MasterRevelation element) => RevelationMap.TryGetValue(key, out element);
    }
}
