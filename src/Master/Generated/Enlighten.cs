// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of enlightenment: what they give, and what reaching them takes.</summary>
public struct MasterEnlighten : IRowHandle<MasterEnlighten>
{
    /// <summary>
    /// Holds just the row's position and a reference to its buffer. Copying a handle therefore
    /// copies no row data, and the buffer must keep its contents for as long as handles on it are
    /// in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle, as no buffer was ever assigned to it. This tells an unset handle
    /// from a row whose values are zero.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterEnlighten GetRootAsMasterEnlighten(ByteBuffer buffer) => GetRootAsMasterEnlighten(buffer, default);
    /// <summary>
    /// A FlatBuffer starts with an int offset to its root table, counted from the place where that
    /// int stands. With Position 8 and a stored 16, the row lies at 24. The row parameter is passed
    /// by value, so the caller's own variable stays as it was and the result has to be taken from
    /// the return value.
    /// </summary>
    public static MasterEnlighten GetRootAsMasterEnlighten(ByteBuffer buffer, MasterEnlighten row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes the struct it is called on and returns a copy, so that calls can be chained. Called
    /// on a readonly field it would change a temporary copy, so keep the returned value.
    /// </summary>
    public MasterEnlighten __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is a place in the vtable, not in the row: 4 + 2 * slot. Level has slot 0 and so
    /// 4; CrystalMystic has slot 14 and so 4 + 28 = 32. Reader and Add method must agree on the
    /// slot, or one field is read as another.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly int Bonus => __p.Int(6);
    public readonly int SoulTarget => __p.Int(8);
    /// <summary>
    /// Text, not a number: the row class holds a LargeNumber and Write stores it as a string, so a
    /// reader has to parse it before calculating.
    /// </summary>
    public readonly string? SoulCost => __p.Text(10);
    public readonly ArraySegment<byte>? GetSoulCostBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetSoulCostArray() => __p.Array<byte>(10, 1);
    public readonly double SoulCostUp => __p.Double(12);
    public readonly int MindTarget => __p.Int(14);
    public readonly int MindCost => __p.Int(16);
    public readonly double MindCostUp => __p.Double(18);
    public readonly int TruthTarget => __p.Int(20);
    public readonly int TruthCost => __p.Int(22);
    public readonly int TruthCostUp => __p.Int(24);
    public readonly int EnlightenCost => __p.Int(26);
    public readonly int CrystalEpic => __p.Int(28);
    public readonly int CrystalLegend => __p.Int(30);
    public readonly int CrystalMystic => __p.Int(32);

    /// <summary>
    /// SoulCost comes as an offset because FlatBuffers forbids building a string while a table is
    /// open; it must be in the builder before this call. Many neighbouring parameters are plain
    /// ints, so two swapped arguments still compile.
    /// </summary>
    public static Offset<MasterEnlighten> CreateMasterEnlighten(FlatBufferBuilder builder, int Level, int Bonus, int SoulTarget, StringOffset SoulCost, double SoulCostUp, int MindTarget, int MindCost, double MindCostUp, int TruthTarget, int TruthCost, int TruthCostUp, int EnlightenCost, int CrystalEpic, int CrystalLegend, int CrystalMystic)
    {
        StartMasterEnlighten(builder);
        // The 8-byte doubles go in first, then the 4-byte fields, which keeps alignment padding
        // low. The order does not affect reading, since the vtable records where each slot ended
        // up.
        AddMindCostUp(builder, MindCostUp);
        AddSoulCostUp(builder, SoulCostUp);
        AddCrystalMystic(builder, CrystalMystic);
        AddCrystalLegend(builder, CrystalLegend);
        AddCrystalEpic(builder, CrystalEpic);
        AddEnlightenCost(builder, EnlightenCost);
        AddTruthCostUp(builder, TruthCostUp);
        AddTruthCost(builder, TruthCost);
        AddTruthTarget(builder, TruthTarget);
        AddMindCost(builder, MindCost);
        AddMindTarget(builder, MindTarget);
        AddSoulCost(builder, SoulCost);
        AddSoulTarget(builder, SoulTarget);
        AddBonus(builder, Bonus);
        AddLevel(builder, Level);
        return EndMasterEnlighten(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 14. A further field needs a higher count here, as its slot would
    /// otherwise fall outside the vtable.
    /// </summary>
    public static void StartMasterEnlighten(FlatBufferBuilder builder) => builder.StartTable(15);
    public static Offset<MasterEnlighten> EndMasterEnlighten(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The arguments are slot, value and default. The builder leaves out a value equal to the
    /// default unless told to force defaults, so a stored row does not tell a zero from a value
    /// never set.
    /// </summary>
    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBonus(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddSoulTarget(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddSoulCost(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddSoulCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddMindTarget(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddMindCost(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddMindCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddTruthTarget(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddTruthCost(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddTruthCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddEnlightenCost(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
    public static void AddCrystalEpic(FlatBufferBuilder builder, int value) => builder.AddInt(12, value, 0);
    public static void AddCrystalLegend(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
    public static void AddCrystalMystic(FlatBufferBuilder builder, int value) => builder.AddInt(14, value, 0);
}

/// <summary>Levels of enlightenment: what they give, and what reaching them takes.</summary>
public sealed class EnlightenRow : IRow<MasterEnlighten>
{
    /// <summary>From 1 without gaps.</summary>
    public int Level;
    /// <summary>Multiplies all bonuses of meditation.</summary>
    public int Bonus;
    /// <summary>Progress of each training.</summary>
    public int SoulTarget;
    /// <summary>Soul for the first level of training.</summary>
    public LargeNumber? SoulCost;
    /// <summary>Factor for each level.</summary>
    public double SoulCostUp;
    public int MindTarget;
    /// <summary>Ether.</summary>
    public int MindCost;
    /// <summary>Factor for each level.</summary>
    public double MindCostUp;
    public int TruthTarget;
    /// <summary>Blessings.</summary>
    public int TruthCost;
    /// <summary>More for each level.</summary>
    public int TruthCostUp;
    /// <summary>Exceed stars.</summary>
    public int EnlightenCost;
    /// <summary>Truth crystals for each skill, by its grade.</summary>
    public int CrystalEpic;
    public int CrystalLegend;
    public int CrystalMystic;

    object? IRow.Key => Level;

    /// <summary>
    /// C# evaluates the arguments before the call, so the SoulCost text is finished before the
    /// table is started.
    /// </summary>
    public Offset<MasterEnlighten> Write(FlatBufferBuilder builder) => MasterEnlighten.CreateMasterEnlighten(
        builder,
        Level,
        Bonus,
        SoulTarget,
        builder.Text(SoulCost),
        SoulCostUp,
        MindTarget,
        MindCost,
        MindCostUp,
        TruthTarget,
        TruthCost,
        TruthCostUp,
        EnlightenCost,
        CrystalEpic,
        CrystalLegend,
        CrystalMystic);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Shared by EnlightenList and EnlightenMap, so both views cover the same rows. It is
        /// readonly and must be assigned while Root is being constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfEnlighten;

        /// <summary>Levels of enlightenment: what they give, and what reaching them takes.</summary>
        public RowList<MasterEnlighten> EnlightenList => new(_rowsOfEnlighten);
        public RowMap<int, MasterEnlighten> EnlightenMap => new(_rowsOfEnlighten);

        public MasterEnlighten GetEnlighten(Func<MasterEnlighten, bool> predicate) => EnlightenList.Find(predicate);
        public bool TryGetEnlighten(Func<MasterEnlighten, bool> predicate, out MasterEnlighten element) => EnlightenList.TryFind(predicate, out element);
        public List<MasterEnlighten> FindAllEnlighten(Func<MasterEnlighten, bool> predicate, List<MasterEnlighten>? results = null) => EnlightenList.FindAll(predicate, results);
        public MasterEnlighten GetEnlighten(int key) => EnlightenMap.Find(key);
        public bool TryGetEnlighten(int key, out MasterEnlighten element) => EnlightenMap.TryGetValue(key, out element);
    }
}
