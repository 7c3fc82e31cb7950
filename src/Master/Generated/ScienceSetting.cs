// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Science points and their four production upgrades.</summary>
public struct MasterScienceSetting : IRowHandle<MasterScienceSetting>
{
    /// <summary>
    /// A position in a buffer rather than a set of values, so the buffer has to stay unchanged for
    /// as long as the handle is read.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle. Root.ScienceSetting returns such a handle when its row lookup
    /// gives null, so this property tells a missing row from one whose numbers are 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterScienceSetting GetRootAsMasterScienceSetting(ByteBuffer buffer) => GetRootAsMasterScienceSetting(buffer, default);
    /// <summary>
    /// Adds the root distance stored at buffer.Position to that position. With Position 4 and a
    /// stored 20 the table is at 24, so a buffer that does not start at 0 works too.
    /// </summary>
    public static MasterScienceSetting GetRootAsMasterScienceSetting(ByteBuffer buffer, MasterScienceSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the table as a whole; nothing of the previous row remains in the handle.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// On a variable this changes the variable itself, and the returned value is a separate copy
    /// that later calls on the variable do not move.
    /// </summary>
    public MasterScienceSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets run from 4 in steps of 2, one for each slot: MaxRank is slot 0, and
    /// AdsSciencePointTime in slot 20 is read at 4 + 2 * 20 = 44.
    /// </summary>
    public readonly int MaxRank => __p.Int(4);
    public readonly double Point => __p.Double(6);
    public readonly double PointTime => __p.Double(8);
    public readonly double RankExp => __p.Double(10);
    public readonly double RankExpUp => __p.Double(12);
    public readonly double PointUpgrade => __p.Double(14);
    /// <summary>
    /// This cost is a plain double, whereas the costs of the DevilOrder, WarAI and GoldenCube
    /// upgrades are text.
    /// </summary>
    public readonly double PointUpgradeCost => __p.Double(16);
    public readonly double PointUpgradeCostUp => __p.Double(18);
    /// <summary>
    /// The three upgrades from here on share one layout of four slots: factor, cost, CostUp and
    /// CostUpPow. They start at slots 8, 12 and 16, which are read at 20, 28 and 36.
    /// </summary>
    public readonly double PointUpgradeDevilOrder => __p.Double(20);
    /// <summary>
    /// ScienceSettingRow holds this as a LargeNumber, but the buffer stores its text, so a reader
    /// gets a string and has to turn it back into a number before calculating.
    /// </summary>
    public readonly string? PointUpgradeDevilOrderCost => __p.Text(22);
    /// <summary>
    /// Reads the same slot as the string property, as single bytes of its UTF-8 text; the 1 is the
    /// element size. Null is a possible result.
    /// </summary>
    public readonly ArraySegment<byte>? GetPointUpgradeDevilOrderCostBytes() => __p.Bytes(22, 1);
    public readonly byte[]? GetPointUpgradeDevilOrderCostArray() => __p.Array<byte>(22, 1);
    public readonly double PointUpgradeDevilOrderCostUp => __p.Double(24);
    public readonly double PointUpgradeDevilOrderCostUpPow => __p.Double(26);
    public readonly double PointUpgradeWarAI => __p.Double(28);
    public readonly string? PointUpgradeWarAICost => __p.Text(30);
    public readonly ArraySegment<byte>? GetPointUpgradeWarAICostBytes() => __p.Bytes(30, 1);
    public readonly byte[]? GetPointUpgradeWarAICostArray() => __p.Array<byte>(30, 1);
    public readonly double PointUpgradeWarAICostUp => __p.Double(32);
    public readonly double PointUpgradeWarAICostUpPow => __p.Double(34);
    public readonly double PointUpgradeGoldenCube => __p.Double(36);
    public readonly string? PointUpgradeGoldenCubeCost => __p.Text(38);
    public readonly ArraySegment<byte>? GetPointUpgradeGoldenCubeCostBytes() => __p.Bytes(38, 1);
    public readonly byte[]? GetPointUpgradeGoldenCubeCostArray() => __p.Array<byte>(38, 1);
    public readonly double PointUpgradeGoldenCubeCostUp => __p.Double(40);
    public readonly double PointUpgradeGoldenCubeCostUpPow => __p.Double(42);
    public readonly int AdsSciencePointTime => __p.Int(44);

    /// <summary>
    /// Many neighbouring parameters are doubles, so two swapped arguments would still compile and
    /// store each value under the other's name. The order here has to match the one in
    /// ScienceSettingRow.Write.
    /// </summary>
    public static Offset<MasterScienceSetting> CreateMasterScienceSetting(FlatBufferBuilder builder, int MaxRank, double Point, double PointTime, double RankExp, double RankExpUp, double PointUpgrade, double PointUpgradeCost, double PointUpgradeCostUp, double PointUpgradeDevilOrder, StringOffset PointUpgradeDevilOrderCost, double PointUpgradeDevilOrderCostUp, double PointUpgradeDevilOrderCostUpPow, double PointUpgradeWarAI, StringOffset PointUpgradeWarAICost, double PointUpgradeWarAICostUp, double PointUpgradeWarAICostUpPow, double PointUpgradeGoldenCube, StringOffset PointUpgradeGoldenCubeCost, double PointUpgradeGoldenCubeCostUp, double PointUpgradeGoldenCubeCostUpPow, int AdsSciencePointTime)
    {
        // The three cost strings must exist by now, since the builder does not allow a string to
        // be started inside an open table.
        StartMasterScienceSetting(builder);
        // The 8-byte doubles come first, from the highest slot to the lowest. The builder aligns
        // each value to its own size, so grouping by size avoids gaps between them.
        AddPointUpgradeGoldenCubeCostUpPow(builder, PointUpgradeGoldenCubeCostUpPow);
        AddPointUpgradeGoldenCubeCostUp(builder, PointUpgradeGoldenCubeCostUp);
        AddPointUpgradeGoldenCube(builder, PointUpgradeGoldenCube);
        AddPointUpgradeWarAICostUpPow(builder, PointUpgradeWarAICostUpPow);
        AddPointUpgradeWarAICostUp(builder, PointUpgradeWarAICostUp);
        AddPointUpgradeWarAI(builder, PointUpgradeWarAI);
        AddPointUpgradeDevilOrderCostUpPow(builder, PointUpgradeDevilOrderCostUpPow);
        AddPointUpgradeDevilOrderCostUp(builder, PointUpgradeDevilOrderCostUp);
        AddPointUpgradeDevilOrder(builder, PointUpgradeDevilOrder);
        AddPointUpgradeCostUp(builder, PointUpgradeCostUp);
        AddPointUpgradeCost(builder, PointUpgradeCost);
        AddPointUpgrade(builder, PointUpgrade);
        AddRankExpUp(builder, RankExpUp);
        AddRankExp(builder, RankExp);
        AddPointTime(builder, PointTime);
        AddPoint(builder, Point);
        // From here on the fields take 4 bytes each: two ints and the three string offsets. That
        // is why slot 20 comes after the doubles and slot 0 comes last.
        AddAdsSciencePointTime(builder, AdsSciencePointTime);
        AddPointUpgradeGoldenCubeCost(builder, PointUpgradeGoldenCubeCost);
        AddPointUpgradeWarAICost(builder, PointUpgradeWarAICost);
        AddPointUpgradeDevilOrderCost(builder, PointUpgradeDevilOrderCost);
        AddMaxRank(builder, MaxRank);
        return EndMasterScienceSetting(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 20. A further field needs a larger count here, or the builder throws
    /// when its slot is filled.
    /// </summary>
    public static void StartMasterScienceSetting(FlatBufferBuilder builder) => builder.StartTable(21);
    /// <summary>
    /// The offset counts from the end of the builder's data, so it serves to refer to the table
    /// from other data and is not a position for __init.
    /// </summary>
    public static Offset<MasterScienceSetting> EndMasterScienceSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Each Add method works only between Start and End of this table, and a value equal to the
    /// last argument is normally not stored.
    /// </summary>
    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// A Point of 0 normally takes no space in the table, so a stored 0 and a field that was never
    /// added look alike to a reader.
    /// </summary>
    public static void AddPoint(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddPointTime(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddRankExp(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddRankExpUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddPointUpgrade(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddPointUpgradeCost(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddPointUpgradeCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddPointUpgradeDevilOrder(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    /// <summary>
    /// Takes the offset of a string that is already written, not the text. Offset 0 leaves slot 9
    /// empty.
    /// </summary>
    public static void AddPointUpgradeDevilOrderCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(9, value.Value, 0);
    public static void AddPointUpgradeDevilOrderCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddPointUpgradeDevilOrderCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddPointUpgradeWarAI(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddPointUpgradeWarAICost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(13, value.Value, 0);
    public static void AddPointUpgradeWarAICostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddPointUpgradeWarAICostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddPointUpgradeGoldenCube(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddPointUpgradeGoldenCubeCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(17, value.Value, 0);
    public static void AddPointUpgradeGoldenCubeCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(18, value, 0);
    public static void AddPointUpgradeGoldenCubeCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(19, value, 0);
    public static void AddAdsSciencePointTime(FlatBufferBuilder builder, int value) => builder.AddInt(20, value, 0);
}

/// <summary>Science points and their four production upgrades.</summary>
public sealed class ScienceSettingRow : IRow<MasterScienceSetting>
{
    public int MaxRank;
    /// <summary>Points of one step.</summary>
    public double Point;
    /// <summary>Seconds of a step at rank 1; the rank divides it.</summary>
    public double PointTime;
    /// <summary>Points for rank 2.</summary>
    public double RankExp;
    /// <summary>Factor for each further rank.</summary>
    public double RankExpUp;
    /// <summary>Factor on points for each level.</summary>
    public double PointUpgrade;
    /// <summary>Points for the first level.</summary>
    public double PointUpgradeCost;
    /// <summary>
    /// This upgrade has no CostUpPow field, unlike the other three, so code that treats all four
    /// alike has to handle it separately.
    /// </summary>
    public double PointUpgradeCostUp;
    /// <summary>The same, paid in soul.</summary>
    public double PointUpgradeDevilOrder;
    /// <summary>
    /// May be null. Write hands it to builder.Text, so what reaches the buffer is text and not a
    /// binary number.
    /// </summary>
    public LargeNumber? PointUpgradeDevilOrderCost;
    public double PointUpgradeDevilOrderCostUp;
    public double PointUpgradeDevilOrderCostUpPow;
    /// <summary>The same, paid in power.</summary>
    public double PointUpgradeWarAI;
    /// <summary>
    /// Stored as text in slot 13, in the same way as the DevilOrder cost.
    /// </summary>
    public LargeNumber? PointUpgradeWarAICost;
    public double PointUpgradeWarAICostUp;
    public double PointUpgradeWarAICostUpPow;
    /// <summary>The same, paid in gold.</summary>
    public double PointUpgradeGoldenCube;
    /// <summary>
    /// Stored as text in slot 17, in the same way as the DevilOrder cost.
    /// </summary>
    public LargeNumber? PointUpgradeGoldenCubeCost;
    public double PointUpgradeGoldenCubeCostUp;
    public double PointUpgradeGoldenCubeCostUpPow;
    /// <summary>Seconds of points that the shop's ad pays.</summary>
    public int AdsSciencePointTime;

    /// <summary>
    /// Null because the settings have no key field; Root gives them out as one row and not as a
    /// list to search.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// C# evaluates all arguments first, so the three builder.Text calls finish before
    /// CreateMasterScienceSetting starts its table. Moving them inside it would nest a string in an
    /// open table, which the builder rejects.
    /// </summary>
    public Offset<MasterScienceSetting> Write(FlatBufferBuilder builder) => MasterScienceSetting.CreateMasterScienceSetting(
        builder,
        MaxRank,
        Point,
        PointTime,
        RankExp,
        RankExpUp,
        PointUpgrade,
        PointUpgradeCost,
        PointUpgradeCostUp,
        PointUpgradeDevilOrder,
        builder.Text(PointUpgradeDevilOrderCost),
        PointUpgradeDevilOrderCostUp,
        PointUpgradeDevilOrderCostUpPow,
        PointUpgradeWarAI,
        builder.Text(PointUpgradeWarAICost),
        PointUpgradeWarAICostUp,
        PointUpgradeWarAICostUpPow,
        PointUpgradeGoldenCube,
        builder.Text(PointUpgradeGoldenCubeCost),
        PointUpgradeGoldenCubeCostUp,
        PointUpgradeGoldenCubeCostUpPow,
        AdsSciencePointTime);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Science points and their four production upgrades.</summary>
        public MasterScienceSetting ScienceSetting => _master.Row<MasterScienceSetting>(46) ?? default;
    }
}
