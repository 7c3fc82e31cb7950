// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Skills of meditation, each adding to a lasting bonus.</summary>
public struct MasterMeditation : IRowHandle<MasterMeditation>
{
    /// <summary>
    /// Pairs a position with a buffer. The getters decode from it on each read and keep no results,
    /// so store a value in a local if it is read often.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMeditation GetRootAsMasterMeditation(ByteBuffer buffer) => GetRootAsMasterMeditation(buffer, default);
    /// <summary>
    /// The stored root offset counts from buffer.Position, not from the start of the array, hence
    /// the addition. With Position 0 and a stored 32 the row is at 32; with Position 12 it is at
    /// 44.
    /// </summary>
    public static MasterMeditation GetRootAsMasterMeditation(ByteBuffer buffer, MasterMeditation row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the whole Table, so a handle can be pointed at another row without leaving anything
    /// of the former one.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Returns a copy made after __init has run, so the returned handle and this one point at the
    /// same row.
    /// </summary>
    public MasterMeditation __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    /// <summary>
    /// Stored as an int and cast back. A C# enum cast doesn't check the number, so a value with no
    /// named member passes through as it is.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(6);
    public readonly int BonusId => __p.Int(8);
    /// <summary>
    /// A double also takes one step of 2 in the offsets, because these address entries in the
    /// table's index and not the data: slot 3 gives 4 + 2 * 3 = 10.
    /// </summary>
    public readonly double Chance => __p.Double(10);
    public readonly int UnlockRank => __p.Int(12);
    public readonly int UnlockCost => __p.Int(14);
    public readonly int UpgradeCost => __p.Int(16);
    public readonly int UpgradeCostup => __p.Int(18);
    public readonly int LevelBonusUp => __p.Int(20);
    public readonly int LevelBonusUpUp => __p.Int(22);
    /// <summary>
    /// Read by a bare cast, like Type, so code that switches on it should expect numbers without a
    /// name.
    /// </summary>
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(24);
    public readonly double ValueCommon => __p.Double(26);
    public readonly double ValueRare => __p.Double(28);
    public readonly double ValueEpic => __p.Double(30);
    public readonly double ValueLegend => __p.Double(32);

    /// <summary>
    /// Six ints follow Chance and four doubles end the list, so the compiler won't notice arguments
    /// swapped within either group.
    /// </summary>
    public static Offset<MasterMeditation> CreateMasterMeditation(FlatBufferBuilder builder, int Id, MasterUpgradeType Type, int BonusId, double Chance, int UnlockRank, int UnlockCost, int UpgradeCost, int UpgradeCostup, int LevelBonusUp, int LevelBonusUpUp, MasterUpgradeValueType ValueType, double ValueCommon, double ValueRare, double ValueEpic, double ValueLegend)
    {
        StartMasterMeditation(builder);
        // The five doubles are added first and the 4-byte fields after them, each group from its
        // highest slot down. Grouping by size keeps padding low in a buffer that is built from
        // back to front.
        AddValueLegend(builder, ValueLegend);
        AddValueEpic(builder, ValueEpic);
        AddValueRare(builder, ValueRare);
        AddValueCommon(builder, ValueCommon);
        // Chance is slot 3 but goes in here with the other doubles; its slot number, not its turn,
        // decides where the reader finds it.
        AddChance(builder, Chance);
        AddValueType(builder, ValueType);
        AddLevelBonusUpUp(builder, LevelBonusUpUp);
        AddLevelBonusUp(builder, LevelBonusUp);
        AddUpgradeCostup(builder, UpgradeCostup);
        AddUpgradeCost(builder, UpgradeCost);
        AddUnlockCost(builder, UnlockCost);
        AddUnlockRank(builder, UnlockRank);
        AddBonusId(builder, BonusId);
        AddType(builder, Type);
        AddId(builder, Id);
        return EndMasterMeditation(builder);
    }

    /// <summary>
    /// Slots 0 to 14. The highest one, ValueLegend, is read at 4 + 2 * 14 = 32.
    /// </summary>
    public static void StartMasterMeditation(FlatBufferBuilder builder) => builder.StartTable(15);
    /// <summary>
    /// Finishes the table's index from the slots that were filled, so add the fields before this
    /// call.
    /// </summary>
    public static Offset<MasterMeditation> EndMasterMeditation(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// The enum is written as its int value. Renumbering the members of MasterUpgradeType would
    /// change the meaning of data already built.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddBonusId(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// A chance of exactly 0 equals the default and is left out, unless the builder forces
    /// defaults.
    /// </summary>
    public static void AddChance(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddUnlockCost(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddUpgradeCost(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddUpgradeCostup(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddLevelBonusUp(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddLevelBonusUpUp(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    /// <summary>
    /// Must stay an int in slot 10, as ValueType reads 4 + 2 * 10 = 24 with Int and casts the
    /// result.
    /// </summary>
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(10, (int)value, 0);
    /// <summary>
    /// The four grade values take slots 11 to 14 in the order Common, Rare, Epic, Legend, matching
    /// the reader offsets 26, 28, 30 and 32.
    /// </summary>
    public static void AddValueCommon(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddValueRare(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddValueEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddValueLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
}

/// <summary>Skills of meditation, each adding to a lasting bonus.</summary>
public sealed class MeditationRow : IRow<MasterMeditation>
{
    /// <summary>From 1 without gaps.</summary>
    public int Id;
    /// <summary>The stat of the bonus.</summary>
    public MasterUpgradeType Type;
    /// <summary>The bonus it adds to: Meditation.Id.</summary>
    public int BonusId;
    /// <summary>Percent.</summary>
    public double Chance;
    public int UnlockRank;
    /// <summary>Runes to learn it.</summary>
    public int UnlockCost;
    /// <summary>Runes for the next level.</summary>
    public int UpgradeCost;
    /// <summary>More for each level.</summary>
    public int UpgradeCostup;
    /// <summary>Percent more at level 2.</summary>
    public int LevelBonusUp;
    /// <summary>Growth of that step for each level.</summary>
    public int LevelBonusUpUp;
    /// <summary>How the bonus works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value added, by the grade of the meditation.</summary>
    public double ValueCommon;
    public double ValueRare;
    public double ValueEpic;
    public double ValueLegend;

    /// <summary>
    /// Id is the key, not BonusId: several skills can add to the same bonus, so BonusId need not be
    /// unique.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Passes plain values with no strings or lists, so nothing has to be written to the builder
    /// before the table. The arguments must keep the order of the parameters.
    /// </summary>
    public Offset<MasterMeditation> Write(FlatBufferBuilder builder) => MasterMeditation.CreateMasterMeditation(
        builder,
        Id,
        Type,
        BonusId,
        Chance,
        UnlockRank,
        UnlockCost,
        UpgradeCost,
        UpgradeCostup,
        LevelBonusUp,
        LevelBonusUpUp,
        ValueType,
        ValueCommon,
        ValueRare,
        ValueEpic,
        ValueLegend);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Serves both views below. The int key type has to agree with what MeditationRow gives as
        /// its key.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfMeditation;

        /// <summary>Skills of meditation, each adding to a lasting bonus.</summary>
        public RowList<MasterMeditation> MeditationList => new(_rowsOfMeditation);
        /// <summary>
        /// Looks rows up by Id. To find the skills that share a BonusId, use FindAllMeditation with
        /// a predicate.
        /// </summary>
        public RowMap<int, MasterMeditation> MeditationMap => new(_rowsOfMeditation);

        /// <summary>
        /// Tests rows through the list, for conditions other than the Id; with an Id at hand, the
        /// int overload goes through the map.
        /// </summary>
        public MasterMeditation GetMeditation(Func<MasterMeditation, bool> predicate) => MeditationList.Find(predicate);
        public bool TryGetMeditation(Func<MasterMeditation, bool> predicate, out MasterMeditation element) => MeditationList.TryFind(predicate, out element);
        public List<MasterMeditation> FindAllMeditation(Func<MasterMeditation, bool> predicate, List<MasterMeditation>? results = null) => MeditationList.FindAll(predicate, results);
        public MasterMeditation GetMeditation(int key) => MeditationMap.Find(key);
        /// <summary>
        /// The result tells whether the key was found, for callers that can't be sure that the Id
        /// exists.
        /// </summary>
        public bool TryGetMeditation(int key, out MasterMeditation element) => MeditationMap.TryGetValue(key, out element);
    }
}
