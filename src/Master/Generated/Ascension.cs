// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Levels of ascension: what they give, and what reaching them takes.</summary>
public struct MasterAscension : IRowHandle<MasterAscension>
{
    /// <summary>
    /// Shared by all the getters. Copying the handle copies only this reference and position, so
    /// both copies read the same row.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null only while no buffer has been set, as in a default handle.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterAscension GetRootAsMasterAscension(ByteBuffer buffer) => GetRootAsMasterAscension(buffer, default);
    /// <summary>
    /// Follows the root offset, which is relative to where it is stored: 24 found at Position 100
    /// leads to a table at 124. Use the returned handle, since the argument is a copy.
    /// </summary>
    public static MasterAscension GetRootAsMasterAscension(ByteBuffer buffer, MasterAscension row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterAscension __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0 at vtable place 4, and each further slot 2 higher whatever the size of its field, so
    /// the double at slot 4 takes no extra room in this numbering.
    /// </summary>
    public readonly int Level => __p.Int(4);
    public readonly int Bonus => __p.Int(6);
    public readonly int MindTarget => __p.Int(8);
    public readonly int MindCost => __p.Int(10);
    /// <summary>
    /// The one double of the table, as this cost grows by a factor, while TimeCostUp and
    /// TruthCostUp are whole amounts. It must be read with Double: Int would take just 4 of its 8
    /// bytes.
    /// </summary>
    public readonly double MindCostUp => __p.Double(12);
    public readonly int TimeTarget => __p.Int(14);
    public readonly int TimeCost => __p.Int(16);
    public readonly int TimeCostUp => __p.Int(18);
    public readonly int TruthTarget => __p.Int(20);
    public readonly int TruthCost => __p.Int(22);
    public readonly int TruthCostUp => __p.Int(24);
    public readonly int AscensionCost => __p.Int(26);
    /// <summary>
    /// Slot 12, so 4 + 24 = 28. The five stone fields run by grade up to StoneMystic at 36.
    /// </summary>
    public readonly int StoneCommon => __p.Int(28);
    public readonly int StoneRare => __p.Int(30);
    public readonly int StoneEpic => __p.Int(32);
    public readonly int StoneLegend => __p.Int(34);
    public readonly int StoneMystic => __p.Int(36);

    /// <summary>
    /// Parameters are in slot order, though the body adds them in another. Only MindCostUp differs
    /// in type, so the compiler won't notice two int costs that have changed places.
    /// </summary>
    public static Offset<MasterAscension> CreateMasterAscension(FlatBufferBuilder builder, int Level, int Bonus, int MindTarget, int MindCost, double MindCostUp, int TimeTarget, int TimeCost, int TimeCostUp, int TruthTarget, int TruthCost, int TruthCostUp, int AscensionCost, int StoneCommon, int StoneRare, int StoneEpic, int StoneLegend, int StoneMystic)
    {
        StartMasterAscension(builder);
        // The 8-byte double goes in before the 4-byte ints, out of slot order, so that fields of
        // one size lie together and less padding is needed. The slot number given in AddMindCostUp
        // still lets readers find it.
        AddMindCostUp(builder, MindCostUp);
        AddStoneMystic(builder, StoneMystic);
        AddStoneLegend(builder, StoneLegend);
        AddStoneEpic(builder, StoneEpic);
        AddStoneRare(builder, StoneRare);
        AddStoneCommon(builder, StoneCommon);
        AddAscensionCost(builder, AscensionCost);
        AddTruthCostUp(builder, TruthCostUp);
        AddTruthCost(builder, TruthCost);
        AddTruthTarget(builder, TruthTarget);
        AddTimeCostUp(builder, TimeCostUp);
        AddTimeCost(builder, TimeCost);
        AddTimeTarget(builder, TimeTarget);
        AddMindCost(builder, MindCost);
        AddMindTarget(builder, MindTarget);
        AddBonus(builder, Bonus);
        AddLevel(builder, Level);
        // Closes the table, after which another row can be started on the same builder.
        return EndMasterAscension(builder);
    }

    /// <summary>
    /// Covers slots 0 to 16. Taking a field out or putting one in the middle would shift the later
    /// slots, and data already written would then be read wrongly.
    /// </summary>
    public static void StartMasterAscension(FlatBufferBuilder builder) => builder.StartTable(17);
    public static Offset<MasterAscension> EndMasterAscension(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddLevel(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBonus(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddMindTarget(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddMindCost(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    /// <summary>
    /// Slot 4, read at 4 + 8 = 12. A factor of 0 equals the default and is left out, but 1 is
    /// stored.
    /// </summary>
    public static void AddMindCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddTimeTarget(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddTimeCost(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddTimeCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddTruthTarget(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddTruthCost(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddTruthCostUp(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddAscensionCost(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
    public static void AddStoneCommon(FlatBufferBuilder builder, int value) => builder.AddInt(12, value, 0);
    public static void AddStoneRare(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
    public static void AddStoneEpic(FlatBufferBuilder builder, int value) => builder.AddInt(14, value, 0);
    public static void AddStoneLegend(FlatBufferBuilder builder, int value) => builder.AddInt(15, value, 0);
    public static void AddStoneMystic(FlatBufferBuilder builder, int value) => builder.AddInt(16, value, 0);
}

/// <summary>Levels of ascension: what they give, and what reaching them takes.</summary>
public sealed class AscensionRow : IRow<MasterAscension>
{
    /// <summary>From 1 without gaps.</summary>
    public int Level;
    /// <summary>Multiplies all bonuses of the truth path.</summary>
    public int Bonus;
    /// <summary>Progress of each training.</summary>
    public int MindTarget;
    /// <summary>Ether.</summary>
    public int MindCost;
    /// <summary>Factor for each level.</summary>
    public double MindCostUp;
    /// <summary>
    /// Progress of each training on the time path, the counterpart of MindTarget.
    /// </summary>
    public int TimeTarget;
    /// <summary>Magic clocks.</summary>
    public int TimeCost;
    /// <summary>More for each level.</summary>
    public int TimeCostUp;
    /// <summary>
    /// The same for the truth path.
    /// </summary>
    public int TruthTarget;
    /// <summary>Blessings.</summary>
    public int TruthCost;
    /// <summary>More for each level.</summary>
    public int TruthCostUp;
    /// <summary>Exceed stars.</summary>
    public int AscensionCost;
    /// <summary>Truth stones for each cell, by its grade.</summary>
    public int StoneCommon;
    /// <summary>
    /// Truth stones, as for StoneCommon, down to StoneMystic.
    /// </summary>
    public int StoneRare;
    public int StoneEpic;
    public int StoneLegend;
    public int StoneMystic;

    /// <summary>
    /// Level boxed as an object. It has to stay an int, since Root keeps these rows in a
    /// KeyedRowTable&lt;int&gt;.
    /// </summary>
    object? IRow.Key => Level;

    /// <summary>
    /// Hands over the fields in slot order. There are no strings, so nothing has to be written to
    /// the builder before the table starts.
    /// </summary>
    public Offset<MasterAscension> Write(FlatBufferBuilder builder) => MasterAscension.CreateMasterAscension(
        builder,
        Level,
        Bonus,
        MindTarget,
        MindCost,
        MindCostUp,
        TimeTarget,
        TimeCost,
        TimeCostUp,
        TruthTarget,
        TruthCost,
        TruthCostUp,
        AscensionCost,
        StoneCommon,
        StoneRare,
        StoneEpic,
        StoneLegend,
        StoneMystic);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table behind both the list and the map. Being readonly, it can be set only while
        /// Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfAscension;

        /// <summary>Levels of ascension: what they give, and what reaching them takes.</summary>
        public RowList<MasterAscension> AscensionList => new(_rowsOfAscension);
        /// <summary>
        /// Looks rows up by Level over the same table as the list, so there is no second copy to
        /// keep in step.
        /// </summary>
        public RowMap<int, MasterAscension> AscensionMap => new(_rowsOfAscension);

        /// <summary>
        /// Searches the list with a condition. When the level is known, the int overload goes by
        /// key instead.
        /// </summary>
        public MasterAscension GetAscension(Func<MasterAscension, bool> predicate) => AscensionList.Find(predicate);
        public bool TryGetAscension(Func<MasterAscension, bool> predicate, out MasterAscension element) => AscensionList.TryFind(predicate, out element);
        /// <summary>
        /// Passes results on to FindAll, so a caller can hand in a list of its own, or leave it
        /// null.
        /// </summary>
        public List<MasterAscension> FindAllAscension(Func<MasterAscension, bool> predicate, List<MasterAscension>? results = null) => AscensionList.FindAll(predicate, results);
        public MasterAscension GetAscension(int key) => AscensionMap.Find(key);
        /// <summary>
        /// The returned bool says whether the level exists, so check it before using element, for
        /// instance when asking for the level after the last.
        /// </summary>
        public bool TryGetAscension(int key, out MasterAscension element) => AscensionMap.TryGetValue(key, out element);
    }
}
