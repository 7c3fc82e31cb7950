// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Ranks of the mileage ladder.</summary>
public struct MasterMileage : IRowHandle<MasterMileage>
{
    /// <summary>
    /// The whole state of the handle: copying the struct copies this position and buffer reference,
    /// not the row.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Tells a default handle, which gives null, from a row that merely has 0 in its fields.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMileage GetRootAsMasterMileage(ByteBuffer buffer) => GetRootAsMasterMileage(buffer, default);
    /// <summary>
    /// Adds the stored root offset to the place it was read from: 60 stored at Position 0 gives 60,
    /// at Position 4 it gives 64. The handle passed in is a copy, so the caller must use the
    /// returned one.
    /// </summary>
    public static MasterMileage GetRootAsMasterMileage(ByteBuffer buffer, MasterMileage row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMileage __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets climb by 2 from 4 in slot order, so the slot is (offset - 4) / 2: Rank at 4 is slot
    /// 0, NextExp at 8 is slot 2.
    /// </summary>
    public readonly int Rank => __p.Int(4);
    public readonly int AdsReward => __p.Int(6);
    public readonly int NextExp => __p.Int(8);
    /// <summary>
    /// From here on the slots hold doubles. Getter and Add method must agree on the type, as the
    /// buffer does not record it.
    /// </summary>
    public readonly double PrGem => __p.Double(10);
    public readonly double PrSpellBook => __p.Double(12);
    public readonly double PrBlessing => __p.Double(14);
    public readonly double PrExStar => __p.Double(16);
    public readonly double PrChellengeTicket => __p.Double(18);
    public readonly double PrMagicClock => __p.Double(20);
    public readonly double PrMagicClockGold => __p.Double(22);
    public readonly double PrItemRare => __p.Double(24);
    public readonly double PrItemHeroic => __p.Double(26);
    public readonly double PrItemEpic => __p.Double(28);
    public readonly double PrItemLegend => __p.Double(30);
    public readonly double PrCardCommon => __p.Double(32);
    public readonly double PrCardSuperior => __p.Double(34);
    public readonly double PrCardRare => __p.Double(36);
    public readonly double PrCardHeroic => __p.Double(38);
    public readonly double PrCardEpic => __p.Double(40);
    /// <summary>
    /// The last slot: (42 - 4) / 2 = 19, the same number that AddPrCardLegend writes to.
    /// </summary>
    public readonly double PrCardLegend => __p.Double(42);

    /// <summary>
    /// The parameters stand in slot order, and the last 17 are all doubles, so two swapped
    /// arguments still compile and store each weight under the other's name.
    /// </summary>
    public static Offset<MasterMileage> CreateMasterMileage(FlatBufferBuilder builder, int Rank, int AdsReward, int NextExp, double PrGem, double PrSpellBook, double PrBlessing, double PrExStar, double PrChellengeTicket, double PrMagicClock, double PrMagicClockGold, double PrItemRare, double PrItemHeroic, double PrItemEpic, double PrItemLegend, double PrCardCommon, double PrCardSuperior, double PrCardRare, double PrCardHeroic, double PrCardEpic, double PrCardLegend)
    {
        StartMasterMileage(builder);
        // Adds run backwards from slot 19 to slot 0. The builder fills its buffer from the end, so
        // the fields come to lie in slot order. It also puts the doubles before the ints, which
        // keeps padding down: with no field left out, 17 doubles take 136 bytes and the three ints
        // then take 12.
        AddPrCardLegend(builder, PrCardLegend);
        AddPrCardEpic(builder, PrCardEpic);
        AddPrCardHeroic(builder, PrCardHeroic);
        AddPrCardRare(builder, PrCardRare);
        AddPrCardSuperior(builder, PrCardSuperior);
        AddPrCardCommon(builder, PrCardCommon);
        AddPrItemLegend(builder, PrItemLegend);
        AddPrItemEpic(builder, PrItemEpic);
        AddPrItemHeroic(builder, PrItemHeroic);
        AddPrItemRare(builder, PrItemRare);
        AddPrMagicClockGold(builder, PrMagicClockGold);
        AddPrMagicClock(builder, PrMagicClock);
        AddPrChellengeTicket(builder, PrChellengeTicket);
        AddPrExStar(builder, PrExStar);
        AddPrBlessing(builder, PrBlessing);
        AddPrSpellBook(builder, PrSpellBook);
        AddPrGem(builder, PrGem);
        AddNextExp(builder, NextExp);
        AddAdsReward(builder, AdsReward);
        AddRank(builder, Rank);
        return EndMasterMileage(builder);
    }

    /// <summary>
    /// One more than the highest slot, 19. A new column needs a higher count here as well as its
    /// own Add method and getter.
    /// </summary>
    public static void StartMasterMileage(FlatBufferBuilder builder) => builder.StartTable(20);
    /// <summary>
    /// EndTable writes the vtable and returns the table's place. An equal vtable already in the
    /// buffer is used again, so rows with the same layout share one.
    /// </summary>
    public static Offset<MasterMileage> EndMasterMileage(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The third argument is the default: a Rank of 0 is not written unless the builder forces
    /// defaults, while a Rank of 1 is.
    /// </summary>
    public static void AddRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddAdsReward(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddNextExp(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// The slot number is part of the stored format. If it changes, data written before gives this
    /// column's value under another name, so new columns belong after slot 19.
    /// </summary>
    public static void AddPrGem(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddPrSpellBook(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddPrBlessing(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddPrExStar(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddPrChellengeTicket(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddPrMagicClock(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddPrMagicClockGold(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddPrItemRare(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddPrItemHeroic(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddPrItemEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddPrItemLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddPrCardCommon(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddPrCardSuperior(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddPrCardRare(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddPrCardHeroic(FlatBufferBuilder builder, double value) => builder.AddDouble(17, value, 0);
    public static void AddPrCardEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(18, value, 0);
    public static void AddPrCardLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(19, value, 0);
}

/// <summary>Ranks of the mileage ladder.</summary>
public sealed class MileageRow : IRow<MasterMileage>
{
    /// <summary>From 1 without gaps.</summary>
    public int Rank;
    /// <summary>Points for each ad.</summary>
    public int AdsReward;
    /// <summary>Points to the next rank, at least 1.</summary>
    public int NextExp;
    /// <summary>Weight of each offer in the mileage shop.</summary>
    public double PrGem;
    /// <summary>
    /// Like the other weights, it goes to the buffer unchanged; no range or sum is enforced in this
    /// class.
    /// </summary>
    public double PrSpellBook;
    public double PrBlessing;
    public double PrExStar;
    public double PrChellengeTicket;
    public double PrMagicClock;
    public double PrMagicClockGold;
    public double PrItemRare;
    public double PrItemHeroic;
    public double PrItemEpic;
    public double PrItemLegend;
    /// <summary>
    /// A new row starts with 0 here, and a weight left at 0 takes no room among the table's fields.
    /// </summary>
    public double PrCardCommon;
    public double PrCardSuperior;
    public double PrCardRare;
    public double PrCardHeroic;
    public double PrCardEpic;
    public double PrCardLegend;

    /// <summary>
    /// Boxes Rank for code that holds the row only as an IRow; it has the same int type as the key
    /// of MileageMap.
    /// </summary>
    object? IRow.Key => Rank;

    /// <summary>
    /// Positions alone tie these values to their columns, so the order must follow the parameters
    /// of CreateMasterMileage. There is no text to write, so nothing has to be put in the buffer
    /// before the table.
    /// </summary>
    public Offset<MasterMileage> Write(FlatBufferBuilder builder) => MasterMileage.CreateMasterMileage(
        builder,
        Rank,
        AdsReward,
        NextExp,
        PrGem,
        PrSpellBook,
        PrBlessing,
        PrExStar,
        PrChellengeTicket,
        PrMagicClock,
        PrMagicClockGold,
        PrItemRare,
        PrItemHeroic,
        PrItemEpic,
        PrItemLegend,
        PrCardCommon,
        PrCardSuperior,
        PrCardRare,
        PrCardHeroic,
        PrCardEpic,
        PrCardLegend);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Stands behind both MileageList and MileageMap, so a walk and a lookup work on the same
        /// rows. The type argument is the type of Rank.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfMileage;

        /// <summary>Ranks of the mileage ladder.</summary>
        public RowList<MasterMileage> MileageList => new(_rowsOfMileage);
        /// <summary>
        /// Each read constructs a new view over the one table instead of keeping a view in a field.
        /// </summary>
        public RowMap<int, MasterMileage> MileageMap => new(_rowsOfMileage);

        /// <summary>
        /// The argument's type picks the overload: a lambda searches the list, while an int, as in
        /// GetMileage(3), goes to the map.
        /// </summary>
        public MasterMileage GetMileage(Func<MasterMileage, bool> predicate) => MileageList.Find(predicate);
        public bool TryGetMileage(Func<MasterMileage, bool> predicate, out MasterMileage element) => MileageList.TryFind(predicate, out element);
        public List<MasterMileage> FindAllMileage(Func<MasterMileage, bool> predicate, List<MasterMileage>? results = null) => MileageList.FindAll(predicate, results);
        public MasterMileage GetMileage(int key) => MileageMap.Find(key);
        /// <summary>
        /// Suits a rank that may not exist, such as the one after the last: the bool tells whether
        /// element holds a row.
        /// </summary>
        public bool TryGetMileage(int key, out MasterMileage element) => MileageMap.TryGetValue(key, out element);
    }
}
