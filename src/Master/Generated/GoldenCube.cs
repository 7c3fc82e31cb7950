// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades of divine beasts and innovations.</summary>
public struct MasterGoldenCube : IRowHandle<MasterGoldenCube>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGoldenCube GetRootAsMasterGoldenCube(ByteBuffer buffer) => GetRootAsMasterGoldenCube(buffer, default);
    public static MasterGoldenCube GetRootAsMasterGoldenCube(ByteBuffer buffer, MasterGoldenCube row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterGoldenCube __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The key that GoldenCubeMap searches by.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly double Bonus => __p.Double(8);
    public readonly int MaxLevel => __p.Int(10);
    /// <summary>
    /// An amount kept as text, although the row class holds it as a LargeNumber; a reader must
    /// convert it before calculating, and it may be null.
    /// </summary>
    public readonly string? Cost => __p.Text(12);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(12, 1);
    public readonly double CostUp => __p.Double(14);

    /// <summary>
    /// Name and Cost are both StringOffset, and Bonus and CostUp both double, so a swap within
    /// either pair compiles and yields wrong data.
    /// </summary>
    public static Offset<MasterGoldenCube> CreateMasterGoldenCube(FlatBufferBuilder builder, int Id, StringOffset Name, double Bonus, int MaxLevel, StringOffset Cost, double CostUp)
    {
        StartMasterGoldenCube(builder);
        // The two doubles are added first, then the four-byte fields, so slots go in as 5, 2, 4,
        // 3, 1, 0. Sorting by size keeps padding down, while the slot numbers still decide where
        // each value is read.
        AddCostUp(builder, CostUp);
        AddBonus(builder, Bonus);
        AddCost(builder, Cost);
        AddMaxLevel(builder, MaxLevel);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterGoldenCube(builder);
    }

    /// <summary>
    /// Six slots; the last, CostUp in slot 5, is read at 4 + 2 * 5 = 14.
    /// </summary>
    public static void StartMasterGoldenCube(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterGoldenCube> EndMasterGoldenCube(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Takes the offset of a string that is already written, not the amount; 0 leaves the field
    /// out.
    /// </summary>
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>Upgrades of divine beasts and innovations.</summary>
public sealed class GoldenCubeRow : IRow<MasterGoldenCube>
{
    /// <summary>DivineBeast.Id or Innovation.Id.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Factor on the target's values for each level; above 1.</summary>
    public double Bonus;
    public int MaxLevel;
    /// <summary>Gold.</summary>
    public LargeNumber? Cost;
    public double CostUp;

    /// <summary>
    /// Boxed int. Divine beasts and innovations share this one number range, so an id used by both
    /// could not be told apart by key.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Cost goes through builder.Text like Name, which turns the number into a string before the
    /// table starts; the other fields are stored in the table directly.
    /// </summary>
    public Offset<MasterGoldenCube> Write(FlatBufferBuilder builder) => MasterGoldenCube.CreateMasterGoldenCube(
        builder,
        Id,
        builder.Text(Name),
        Bonus,
        MaxLevel,
        builder.Text(Cost),
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Keyed by int to match the row's Id. The list and the map below are both views of this
        /// table.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfGoldenCube;

        /// <summary>Upgrades of divine beasts and innovations.</summary>
        public RowList<MasterGoldenCube> GoldenCubeList => new(_rowsOfGoldenCube);
        /// <summary>
        /// Gives access by id through the same rows that GoldenCubeList shows, without building a
        /// second store here.
        /// </summary>
        public RowMap<int, MasterGoldenCube> GoldenCubeMap => new(_rowsOfGoldenCube);

        /// <summary>
        /// For conditions other than the id, such as a test on Name; for a known id take the
        /// overload with a key.
        /// </summary>
        public MasterGoldenCube GetGoldenCube(Func<MasterGoldenCube, bool> predicate) => GoldenCubeList.Find(predicate);
        public bool TryGetGoldenCube(Func<MasterGoldenCube, bool> predicate, out MasterGoldenCube element) => GoldenCubeList.TryFind(predicate, out element);
        public List<MasterGoldenCube> FindAllGoldenCube(Func<MasterGoldenCube, bool> predicate, List<MasterGoldenCube>? results = null) => GoldenCubeList.FindAll(predicate, results);
        public MasterGoldenCube GetGoldenCube(int key) => GoldenCubeMap.Find(key);
        /// <summary>
        /// Suited to ids that may have no upgrade: the result is false if the map lacks key, and
        /// element should then be ignored.
        /// </summary>
        public bool TryGetGoldenCube(int key, out MasterGoldenCube element) => GoldenCubeMap.TryGetValue(key, out element);
    }
}
