// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Orders on ranks, bricks and divine beasts; each acts on its target and all later ones.</summary>
public struct MasterDevilOrder : IRowHandle<MasterDevilOrder>
{
    /// <summary>
    /// The row's place in the buffer. Name, Cost and the numbers are fetched through it at the time
    /// of reading and aren't kept in the struct.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDevilOrder GetRootAsMasterDevilOrder(ByteBuffer buffer) => GetRootAsMasterDevilOrder(buffer, default);
    /// <summary>
    /// Turns the relative root offset into a position in the buffer: with position 16 and a stored
    /// 32, the table is at 48.
    /// </summary>
    public static MasterDevilOrder GetRootAsMasterDevilOrder(ByteBuffer buffer, MasterDevilOrder row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterDevilOrder __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Says which target the order has, but not of which kind: no field tells a rank from a brick
    /// or a divine beast. The caller must know the kind before matching this number.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The same field as Name, as raw UTF-8 bytes, which is how FlatBuffers stores strings. The 1
    /// is the size of a byte, and the 6 must match the offset used by Name.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// The amount is stored as text, although DevilOrderRow holds it as a LargeNumber. Parse it
    /// before comparing or calculating; comparing the strings would put "9" after "10".
    /// </summary>
    public readonly string? Cost => __p.Text(8);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetCostArray() => __p.Array<byte>(8, 1);
    /// <summary>
    /// Stored in slot 3 as a plain double. Cost isn't adjusted by it or by CostUpPow, so the three
    /// come back as separate inputs.
    /// </summary>
    public readonly double CostUp => __p.Double(10);
    public readonly double CostUpPow => __p.Double(12);

    /// <summary>
    /// Name and Cost are offsets of strings that the builder has already finished. Creating a
    /// string between Start and End would break the builder's rule against nesting.
    /// </summary>
    public static Offset<MasterDevilOrder> CreateMasterDevilOrder(FlatBufferBuilder builder, int Id, StringOffset Name, StringOffset Cost, double CostUp, double CostUpPow)
    {
        StartMasterDevilOrder(builder);
        // Doubles first, then the two string offsets and the Id, which take 4 bytes each, so the
        // wider values need little padding.
        AddCostUpPow(builder, CostUpPow);
        AddCostUp(builder, CostUp);
        AddCost(builder, Cost);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterDevilOrder(builder);
    }

    public static void StartMasterDevilOrder(FlatBufferBuilder builder) => builder.StartTable(5);
    public static Offset<MasterDevilOrder> EndMasterDevilOrder(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Stores where the string lies, not its characters. An offset of 0 counts as the default and
    /// leaves the field out.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddCostUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
}

/// <summary>Orders on ranks, bricks and divine beasts; each acts on its target and all later ones.</summary>
public sealed class DevilOrderRow : IRow<MasterDevilOrder>
{
    /// <summary>Rank.Rank, Block.Id or DivineBeast.Id.</summary>
    public int Id;
    /// <summary>Not used.</summary>
    public string? Name;
    /// <summary>Soul.</summary>
    public LargeNumber? Cost;
    /// <summary>
    /// Passed straight to the table with CostUpPow. Both are doubles next to each other in the
    /// argument list, so their order in Write matters and the compiler can't check it.
    /// </summary>
    public double CostUp;
    public double CostUpPow;

    /// <summary>
    /// Becomes the map's key, so GetDevilOrder(int) finds a row by its target's number.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Both builder.Text calls run while the arguments are evaluated, before the table is opened.
    /// Moving them into CreateMasterDevilOrder after its Start call would break the build of the
    /// row.
    /// </summary>
    public Offset<MasterDevilOrder> Write(FlatBufferBuilder builder) => MasterDevilOrder.CreateMasterDevilOrder(
        builder,
        Id,
        builder.Text(Name),
        builder.Text(Cost),
        CostUp,
        CostUpPow);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Backs the list and the map alike, keyed by the int Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDevilOrder;

        /// <summary>Orders on ranks, bricks and divine beasts; each acts on its target and all later ones.</summary>
        public RowList<MasterDevilOrder> DevilOrderList => new(_rowsOfDevilOrder);
        /// <summary>
        /// A fresh view over the shared rows on each access; it looks up by Id, where
        /// DevilOrderList serves searches by predicate.
        /// </summary>
        public RowMap<int, MasterDevilOrder> DevilOrderMap => new(_rowsOfDevilOrder);

        public MasterDevilOrder GetDevilOrder(Func<MasterDevilOrder, bool> predicate) => DevilOrderList.Find(predicate);
        /// <summary>
        /// For searches that may find nothing: the result is false then, and element shouldn't be
        /// used.
        /// </summary>
        public bool TryGetDevilOrder(Func<MasterDevilOrder, bool> predicate, out MasterDevilOrder element) => DevilOrderList.TryFind(predicate, out element);
        public List<MasterDevilOrder> FindAllDevilOrder(Func<MasterDevilOrder, bool> predicate, List<MasterDevilOrder>? results = null) => DevilOrderList.FindAll(predicate, results);
        /// <summary>
        /// Picked over the predicate version when the argument is an int. Where the Id may have no
        /// order, TryGetDevilOrder reports the miss as a bool.
        /// </summary>
        public MasterDevilOrder GetDevilOrder(int key) => DevilOrderMap.Find(key);
        public bool TryGetDevilOrder(int key, out MasterDevilOrder element) => DevilOrderMap.TryGetValue(key, out element);
    }
}
