// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Upgrades of researches and soul altar levels.</summary>
public struct MasterWarAI : IRowHandle<MasterWarAI>
{
    /// <summary>
    /// Nothing of the row is cached here, so reading Cost twice goes to the buffer twice; keep the
    /// result in a local when it is needed often.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWarAI GetRootAsMasterWarAI(ByteBuffer buffer) => GetRootAsMasterWarAI(buffer, default);
    /// <summary>
    /// Follows the offset stored at the buffer's position, so that position must be at the start of
    /// a buffer whose root is a MasterWarAI. Nothing here checks the type.
    /// </summary>
    public static MasterWarAI GetRootAsMasterWarAI(ByteBuffer buffer, MasterWarAI row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterWarAI __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// TargetId has a meaning only together with this type, so read the two as a pair.
    /// </summary>
    public readonly MasterElementType TargetType => (MasterElementType)__p.Int(6);
    public readonly int TargetId => __p.Int(8);
    public readonly double Bonus => __p.Double(10);
    public readonly int MaxLevel => __p.Int(12);
    public readonly string? Cost => __p.Text(14);
    public readonly ArraySegment<byte>? GetCostBytes() => __p.Bytes(14, 1);
    /// <summary>
    /// Asks for the text's raw bytes as an array. Null means that the field is absent.
    /// </summary>
    public readonly byte[]? GetCostArray() => __p.Array<byte>(14, 1);
    public readonly double CostUp => __p.Double(16);

    /// <summary>
    /// The parameters follow slot order, while the body adds wide fields first. Cost must already
    /// be written with this builder when the call is made.
    /// </summary>
    public static Offset<MasterWarAI> CreateMasterWarAI(FlatBufferBuilder builder, int Id, MasterElementType TargetType, int TargetId, double Bonus, int MaxLevel, StringOffset Cost, double CostUp)
    {
        StartMasterWarAI(builder);
        // CostUp and Bonus take eight bytes each and lead; the four-byte fields follow, so no
        // padding is needed between the two groups.
        AddCostUp(builder, CostUp);
        AddBonus(builder, Bonus);
        AddCost(builder, Cost);
        AddMaxLevel(builder, MaxLevel);
        AddTargetId(builder, TargetId);
        AddTargetType(builder, TargetType);
        AddId(builder, Id);
        return EndMasterWarAI(builder);
    }

    /// <summary>
    /// Seven slots, 0 to 6. The last one, CostUp, is read at 4 + 2 × 6 = 16.
    /// </summary>
    public static void StartMasterWarAI(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterWarAI> EndMasterWarAI(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddTargetType(FlatBufferBuilder builder, MasterElementType value) => builder.AddInt(1, (int)value, 0);
    public static void AddTargetId(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddMaxLevel(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    /// <summary>
    /// Takes the offset of text that already exists, not the text itself; 0 leaves the field out.
    /// </summary>
    public static void AddCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
}

/// <summary>Upgrades of researches and soul altar levels.</summary>
public sealed class WarAIRow : IRow<MasterWarAI>
{
    /// <summary>= TargetId for researches; 1000 + TargetId for altar levels.</summary>
    public int Id;
    /// <summary>Research or SoulAltar.</summary>
    public MasterElementType TargetType;
    /// <summary>Upgrade.Id or SoulAltar.Level.</summary>
    public int TargetId;
    /// <summary>Percent for each level.</summary>
    public double Bonus;
    public int MaxLevel;
    /// <summary>Power.</summary>
    public LargeNumber? Cost;
    public double CostUp;

    /// <summary>
    /// TargetType is no part of the key, so the ids of researches and of altar levels must not meet
    /// within the table.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Cost becomes text as an argument, which is evaluated before the table is opened; the builder
    /// allows no string to be started inside an open table.
    /// </summary>
    public Offset<MasterWarAI> Write(FlatBufferBuilder builder) => MasterWarAI.CreateMasterWarAI(
        builder,
        Id,
        TargetType,
        TargetId,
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
        /// Set only during Root's construction and then shared by both views, so a row found by
        /// predicate and one found by key come from the same data.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfWarAI;

        /// <summary>Upgrades of researches and soul altar levels.</summary>
        public RowList<MasterWarAI> WarAIList => new(_rowsOfWarAI);
        public RowMap<int, MasterWarAI> WarAIMap => new(_rowsOfWarAI);

        public MasterWarAI GetWarAI(Func<MasterWarAI, bool> predicate) => WarAIList.Find(predicate);
        public bool TryGetWarAI(Func<MasterWarAI, bool> predicate, out MasterWarAI element) => WarAIList.TryFind(predicate, out element);
        public List<MasterWarAI> FindAllWarAI(Func<MasterWarAI, bool> predicate, List<MasterWarAI>? results = null) => WarAIList.FindAll(predicate, results);
        /// <summary>
        /// Expects the row's own Id, not its TargetId; the two need not be equal.
        /// </summary>
        public MasterWarAI GetWarAI(int key) => WarAIMap.Find(key);
        public bool TryGetWarAI(int key, out MasterWarAI element) => WarAIMap.TryGetValue(key, out element);
    }
}
