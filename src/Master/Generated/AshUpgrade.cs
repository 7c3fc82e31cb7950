// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades of gears and artifacts.</summary>
public struct MasterAshUpgrade : IRowHandle<MasterAshUpgrade>
{
    /// <summary>
    /// Position of this upgrade in the shared buffer. Text is reached through it as well, by an
    /// offset stored in the table.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterAshUpgrade GetRootAsMasterAshUpgrade(ByteBuffer buffer) => GetRootAsMasterAshUpgrade(buffer, default);
    /// <summary>
    /// Steps from the root offset to the table: 16 stored at Position 4 gives 20.
    /// </summary>
    public static MasterAshUpgrade GetRootAsMasterAshUpgrade(ByteBuffer buffer, MasterAshUpgrade row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterAshUpgrade __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Nullable, since a row written without a name has an empty slot. Name and the two methods
    /// after it all read slot 1 at place 6, as text or as bytes.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    public readonly int MaxLevel => __p.Int(10);
    public readonly double Bonus => __p.Double(12);
    /// <summary>
    /// The amount as text, although AshUpgradeRow holds it as a LargeNumber, so a caller has to
    /// parse it before calculating. Its slot is 5: 4 + 10 = 14.
    /// </summary>
    public readonly string? Cost => __p.Text(14);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(14, 1);
    public readonly double CostUp => __p.Double(16);

    /// <summary>
    /// Name and Cost come as offsets, so both strings must already be in this same builder. They
    /// can't be created once the table is open.
    /// </summary>
    public static Offset<MasterAshUpgrade> CreateMasterAshUpgrade(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, int MaxLevel, double Bonus, StringOffset Cost, double CostUp)
    {
        StartMasterAshUpgrade(builder);
        // The two doubles go first, then the 4-byte offsets and ints, which keeps padding low.
        // This is why CostUp and Bonus are out of slot order.
        AddCostUp(builder, CostUp);
        AddBonus(builder, Bonus);
        AddCost(builder, Cost);
        AddMaxLevel(builder, MaxLevel);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterAshUpgrade(builder);
    }

    /// <summary>
    /// Seven slots, 0 to 6. A string takes one slot like a number, as the table stores just an
    /// offset to it.
    /// </summary>
    public static void StartMasterAshUpgrade(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterAshUpgrade> EndMasterAshUpgrade(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Value is the position of a string written earlier. An offset of 0 stands for no string: it
    /// equals the default, so the slot stays empty.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
}

/// <summary>Upgrades of gears and artifacts.</summary>
public sealed class AshUpgradeRow : IRow<MasterAshUpgrade>
{
    /// <summary>DimensionalGear.Id or Artifact.Id.</summary>
    public int Id;
    /// <summary>"name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Not used.</summary>
    public int Sort;
    /// <summary>At least 50, where it gives an icon.</summary>
    public int MaxLevel;
    /// <summary>Percent on its values for each level.</summary>
    public double Bonus;
    /// <summary>Ash.</summary>
    public LargeNumber? Cost;
    /// <summary>
    /// Goes with Cost and is a double, so it can hold a fraction.
    /// </summary>
    public double CostUp;

    /// <summary>
    /// Id is also the key that AshUpgradeMap looks up, so it must remain an int.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so both Text calls write their strings before
    /// the table is started. Moving them inside the Create method after its Start call would break
    /// the build, as FlatBuffers forbids nesting.
    /// </summary>
    public Offset<MasterAshUpgrade> Write(FlatBufferBuilder builder) => MasterAshUpgrade.CreateMasterAshUpgrade(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        MaxLevel,
        Bonus,
        builder.Text(Cost),
        CostUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs every lookup below. List and map are thin views made anew on each access.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfAshUpgrade;

        /// <summary>Upgrades of gears and artifacts.</summary>
        public RowList<MasterAshUpgrade> AshUpgradeList => new(_rowsOfAshUpgrade);
        /// <summary>
        /// Finds a row by the Id of the gear or artifact it upgrades.
        /// </summary>
        public RowMap<int, MasterAshUpgrade> AshUpgradeMap => new(_rowsOfAshUpgrade);

        public MasterAshUpgrade GetAshUpgrade(Func<MasterAshUpgrade, bool> predicate) => AshUpgradeList.Find(predicate);
        /// <summary>
        /// For a condition that may match nothing: the bool reports it, so read element only when
        /// it is true.
        /// </summary>
        public bool TryGetAshUpgrade(Func<MasterAshUpgrade, bool> predicate, out MasterAshUpgrade element) => AshUpgradeList.TryFind(predicate, out element);
        public List<MasterAshUpgrade> FindAllAshUpgrade(Func<MasterAshUpgrade, bool> predicate, List<MasterAshUpgrade>? results = null) => AshUpgradeList.FindAll(predicate, results);
        public MasterAshUpgrade GetAshUpgrade(int key) => AshUpgradeMap.Find(key);
        /// <summary>
        /// Suits an Id that may have no upgrade row, as the result says whether one was found.
        /// </summary>
        public bool TryGetAshUpgrade(int key, out MasterAshUpgrade element) => AshUpgradeMap.TryGetValue(key, out element);
    }
}
