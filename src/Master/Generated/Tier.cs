// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The tiers of research.</summary>
public struct MasterTier : IRowHandle<MasterTier>
{
    /// <summary>
    /// Position and buffer only; Tier and Research are read from the buffer at each access.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTier GetRootAsMasterTier(ByteBuffer buffer) => GetRootAsMasterTier(buffer, default);
    /// <summary>
    /// Follows the root offset: a stored 12 at Position 0 puts the table at 12. The bound row is
    /// the return value, and the argument the caller passed stays as it was.
    /// </summary>
    public static MasterTier GetRootAsMasterTier(ByteBuffer buffer, MasterTier row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterTier __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0 is read at vtable place 4 and slot 1 at 6. These places and the slots in AddTier and
    /// AddResearch have to change together.
    /// </summary>
    public readonly int Tier => __p.Int(4);
    public readonly int Research => __p.Int(6);

    /// <summary>
    /// Both parameters are ints, so swapping them would compile and store the tier number as the
    /// research count.
    /// </summary>
    public static Offset<MasterTier> CreateMasterTier(FlatBufferBuilder builder, int Tier, int Research)
    {
        StartMasterTier(builder);
        AddResearch(builder, Research);
        AddTier(builder, Tier);
        return EndMasterTier(builder);
    }

    /// <summary>
    /// Two slots, 0 and 1, one for each Add method below.
    /// </summary>
    public static void StartMasterTier(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterTier> EndMasterTier(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the field's default. A value equal to it is left out unless the builder
    /// forces defaults, so a Research of 0 normally takes no space and the reader has to fall back
    /// on the same 0.
    /// </summary>
    public static void AddTier(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddResearch(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>The tiers of research.</summary>
public sealed class TierRow : IRow<MasterTier>
{
    /// <summary>From 1 without gaps.</summary>
    public int Tier;
    /// <summary>How many levels of the tiers below may be missing when it opens.</summary>
    public int Research;

    /// <summary>
    /// The int is boxed, so the key is never null, and a row left unfilled has key 0.
    /// </summary>
    object? IRow.Key => Tier;

    public Offset<MasterTier> Write(FlatBufferBuilder builder) => MasterTier.CreateMasterTier(
        builder,
        Tier,
        Research);
}

public static partial class M
{
    public sealed partial class Root
    {
        private readonly KeyedRowTable<int> _rowsOfTier;

        /// <summary>The tiers of research.</summary>
        public RowList<MasterTier> TierList => new(_rowsOfTier);
        /// <summary>
        /// Lookup goes by the Tier value and not by the place in TierList: tiers start at 1, so
        /// tier 1 is not index 1 of a list counted from 0.
        /// </summary>
        public RowMap<int, MasterTier> TierMap => new(_rowsOfTier);

        public MasterTier GetTier(Func<MasterTier, bool> predicate) => TierList.Find(predicate);
        public bool TryGetTier(Func<MasterTier, bool> predicate, out MasterTier element) => TierList.TryFind(predicate, out element);
        public List<MasterTier> FindAllTier(Func<MasterTier, bool> predicate, List<MasterTier>? results = null) => TierList.FindAll(predicate, results);
        /// <summary>
        /// An int argument selects this overload, a lambda the one that tests rows with a
        /// predicate.
        /// </summary>
        public MasterTier GetTier(int key) => TierMap.Find(key);
        public bool TryGetTier(int key, out MasterTier element) => TierMap.TryGetValue(key, out element);
    }
}
