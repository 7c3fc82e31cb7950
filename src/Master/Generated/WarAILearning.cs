// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What the war AI can learn.</summary>
public struct MasterWarAILearning : IRowHandle<MasterWarAILearning>
{
    /// <summary>
    /// A handle stays tied to the buffer it was bound to. Data loaded into another buffer is seen
    /// only through handles bound to that one.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWarAILearning GetRootAsMasterWarAILearning(ByteBuffer buffer) => GetRootAsMasterWarAILearning(buffer, default);
    /// <summary>
    /// The row argument only supplies a struct to bind; whatever it pointed to before is replaced
    /// in the returned copy.
    /// </summary>
    public static MasterWarAILearning GetRootAsMasterWarAILearning(ByteBuffer buffer, MasterWarAILearning row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterWarAILearning __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// The cast accepts any stored int, so code that switches on this type needs a branch for
    /// values it doesn't know.
    /// </summary>
    public readonly MasterUpgradeType UpgradeType => (MasterUpgradeType)__p.Int(6);
    public readonly double Bonus => __p.Double(8);
    public readonly int MaxLevel => __p.Int(10);
    /// <summary>
    /// Kept as text so that a LargeNumber survives without being forced into a double; CostUp and
    /// CostUpPow beside it are plain doubles.
    /// </summary>
    public readonly string? Cost => __p.Text(12);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(12, 1);
    public readonly double CostUp => __p.Double(14);
    public readonly double CostUpPow => __p.Double(16);

    /// <summary>
    /// CostUp and CostUpPow are neighbours of the same type, so swapping them compiles and silently
    /// changes prices. Check the order against WarAILearningRow.Write after any change.
    /// </summary>
    public static Offset<MasterWarAILearning> CreateMasterWarAILearning(FlatBufferBuilder builder, int Id, MasterUpgradeType UpgradeType, double Bonus, int MaxLevel, StringOffset Cost, double CostUp, double CostUpPow)
    {
        StartMasterWarAILearning(builder);
        // Three doubles first, then the offset and the ints. The table is built from its end
        // towards its start, and going from wide to narrow keeps the padding down.
        AddCostUpPow(builder, CostUpPow);
        AddCostUp(builder, CostUp);
        AddBonus(builder, Bonus);
        AddCost(builder, Cost);
        AddMaxLevel(builder, MaxLevel);
        AddUpgradeType(builder, UpgradeType);
        AddId(builder, Id);
        return EndMasterWarAILearning(builder);
    }

    /// <summary>
    /// Must be paired with EndMasterWarAILearning before the same builder starts another table,
    /// string or vector.
    /// </summary>
    public static void StartMasterWarAILearning(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterWarAILearning> EndMasterWarAILearning(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddUpgradeType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    /// <summary>
    /// A bonus of exactly 0 equals the default and is normally left out, which shortens the row
    /// without changing what a reader should take from it.
    /// </summary>
    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    /// <summary>
    /// Slot 6 is read at offset 16. Changing the slot here without changing CostUpPow in the handle
    /// would make the two disagree.
    /// </summary>
    public static void AddCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
}

/// <summary>What the war AI can learn.</summary>
public sealed class WarAILearningRow : IRow<MasterWarAILearning>
{
    /// <summary>1 to 99, no id of a war AI upgrade.</summary>
    public int Id;
    /// <summary>The stat it raises, by percent.</summary>
    public MasterUpgradeType UpgradeType;
    /// <summary>Not used.</summary>
    public double Bonus;
    public int MaxLevel;
    /// <summary>Power.</summary>
    public LargeNumber? Cost;
    public double CostUp;
    /// <summary>
    /// Passed on unchanged as a separate field; how it combines with CostUp is up to the code that
    /// works out the price.
    /// </summary>
    public double CostUpPow;

    /// <summary>
    /// Id, not UpgradeType, is the key, so finding the entry for a stat takes a predicate.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The arguments are matched by position. Cost is turned into text first, while no table is
    /// open, and only its offset enters the table.
    /// </summary>
    public Offset<MasterWarAILearning> Write(FlatBufferBuilder builder) => MasterWarAILearning.CreateMasterWarAILearning(
        builder,
        Id,
        UpgradeType,
        Bonus,
        MaxLevel,
        builder.Text(Cost),
        CostUp,
        CostUpPow);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Typed by int to match Id; WarAILearningMap must use the same key type to wrap it.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfWarAILearning;

        /// <summary>What the war AI can learn.</summary>
        public RowList<MasterWarAILearning> WarAILearningList => new(_rowsOfWarAILearning);
        public RowMap<int, MasterWarAILearning> WarAILearningMap => new(_rowsOfWarAILearning);

        public MasterWarAILearning GetWarAILearning(Func<MasterWarAILearning, bool> predicate) => WarAILearningList.Find(predicate);
        /// <summary>
        /// The result says whether a row matched, so look at it before using element.
        /// </summary>
        public bool TryGetWarAILearning(Func<MasterWarAILearning, bool> predicate, out MasterWarAILearning element) => WarAILearningList.TryFind(predicate, out element);
        public List<MasterWarAILearning> FindAllWarAILearning(Func<MasterWarAILearning, bool> predicate, List<MasterWarAILearning>? results = null) => WarAILearningList.FindAll(predicate, results);
        public MasterWarAILearning GetWarAILearning(int key) => WarAILearningMap.Find(key);
        public bool TryGetWarAILearning(int key, out MasterWarAILearning element) => WarAILearningMap.TryGetValue(key, out element);
    }
}
