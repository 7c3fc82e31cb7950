// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>All bricks.</summary>
public struct MasterBlock : IRowHandle<MasterBlock>
{
    /// <summary>
    /// A position in a shared buffer, not a copy of the row: the properties below read the buffer
    /// when they are called, so copying the struct copies no row data.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null in a default MasterBlock, which has no buffer behind it, so this tells an unset row
    /// from an assigned one.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBlock GetRootAsMasterBlock(ByteBuffer buffer) => GetRootAsMasterBlock(buffer, default);
    /// <summary>
    /// The int at buffer.Position is the distance from there to the root table: with Position 8 and
    /// a stored 16, the table starts at 24. The row argument comes in by value, so the caller's
    /// variable is not changed and the result has to be taken.
    /// </summary>
    public static MasterBlock GetRootAsMasterBlock(ByteBuffer buffer, MasterBlock row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterBlock __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The numbers given to __p are vtable offsets, 4 + 2 * slot, where slot is the first number in
    /// the matching Add method. Id has slot 0 and so 4; DayLimit has slot 13 and so 30. The two
    /// sides must change together.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Field => __p.Int(8);
    public readonly bool IsSpecial => __p.Bool(10);
    public readonly bool HideInfo => __p.Bool(12);
    public readonly int Width => __p.Int(14);
    public readonly int Height => __p.Int(16);
    /// <summary>
    /// Text, not a number: BlockRow.Write stores a LargeNumber as a string, so code that calculates
    /// with it has to parse it first. Reward works the same way.
    /// </summary>
    public readonly string? Hp => __p.Text(18);
    public readonly ArraySegment<byte>? GetHpBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetHpArray() => __p.Array<byte>(18, 1);
    public readonly string? Reward => __p.Text(20);
    public readonly ArraySegment<byte>? GetRewardBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetRewardArray() => __p.Array<byte>(20, 1);
    public readonly double BoardGold => __p.Double(22);
    public readonly int EventId => __p.Int(24);
    public readonly int EventPoint => __p.Int(26);
    /// <summary>
    /// Here j must be from 0 to ChanceLength - 1. SafeGetChance and ClampedChance make sure of that
    /// before they call it.
    /// </summary>
    public readonly double Chance(int j) => __p.DoubleAt(28, j);
    public readonly int ChanceLength => __p.Length(28);
    public readonly ArraySegment<byte>? GetChanceBytes() => __p.Bytes(28, 8);
    public readonly double[]? GetChanceArray() => __p.Array<double>(28, 8);
    public readonly int DayLimit => __p.Int(30);

    public static Offset<MasterBlock> CreateMasterBlock(FlatBufferBuilder builder, int Id, StringOffset Name, int Field, bool IsSpecial, bool HideInfo, int Width, int Height, StringOffset Hp, StringOffset Reward, double BoardGold, int EventId, int EventPoint, VectorOffset Chance, int DayLimit)
    {
        StartMasterBlock(builder);
        // The 8-byte double goes in first, then the 4-byte ints and offsets, then the 1-byte
        // bools, which keeps alignment padding small. Readers don't depend on this order, because
        // the vtable records where a field lies.
        AddBoardGold(builder, BoardGold);
        AddDayLimit(builder, DayLimit);
        AddChance(builder, Chance);
        AddEventPoint(builder, EventPoint);
        AddEventId(builder, EventId);
        AddReward(builder, Reward);
        AddHp(builder, Hp);
        AddHeight(builder, Height);
        AddWidth(builder, Width);
        AddField(builder, Field);
        AddName(builder, Name);
        AddId(builder, Id);
        AddHideInfo(builder, HideInfo);
        AddIsSpecial(builder, IsSpecial);
        return EndMasterBlock(builder);
    }

    /// <summary>
    /// Slots 0 to 13 make 14; a field with a new slot needs a higher count here.
    /// </summary>
    public static void StartMasterBlock(FlatBufferBuilder builder) => builder.StartTable(14);
    public static Offset<MasterBlock> EndMasterBlock(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddField(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddIsSpecial(FlatBufferBuilder builder, bool value) => builder.AddBool(3, value, false);
    public static void AddHideInfo(FlatBufferBuilder builder, bool value) => builder.AddBool(4, value, false);
    public static void AddWidth(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddHeight(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddHp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddReward(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void AddBoardGold(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddEventId(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddEventPoint(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
    public static void AddChance(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(12, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand, before StartMasterBlock. The doubles are then added last one
    /// first, because the builder grows towards the front of its buffer.
    /// </summary>
    public static void StartChanceVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateChanceVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateChanceVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddDayLimit(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
}

/// <summary>All bricks.</summary>
public sealed class BlockRow : IRow<MasterBlock>
{
    /// <summary>2000 + field, or one of the fixed ids from 2101.</summary>
    public int Id;
    /// <summary>Its entity template and sprite; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>The field it belongs to; special: the lowest rank that meets it.</summary>
    public int Field;
    /// <summary>Placed by chance, not by weight.</summary>
    public bool IsSpecial;
    /// <summary>Left out of the rank's list of bricks.</summary>
    public bool HideInfo;
    /// <summary>Cells across, at least 1.</summary>
    public int Width;
    /// <summary>Cells down, at least 1.</summary>
    public int Height;
    /// <summary>Hit points; special: times those of the field's brick.</summary>
    public LargeNumber? Hp;
    /// <summary>Gold; of the gem brick: gems.</summary>
    public LargeNumber? Reward;
    /// <summary>Special: pays the gold of the whole board times this.</summary>
    public double BoardGold;
    /// <summary>Special: the event that it pays points for.</summary>
    public int EventId;
    /// <summary>Special: event points.</summary>
    public int EventPoint;
    /// <summary>Special: chances from 0 to 1, each rolled on every board.</summary>
    public List<double> Chance = [];
    /// <summary>Special: most in a day; 0 is no limit.</summary>
    public int DayLimit;

    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so the strings and the Chance vector are
    /// finished before CreateMasterBlock opens the table; FlatBuffers does not let them be built
    /// inside it.
    /// </summary>
    public Offset<MasterBlock> Write(FlatBufferBuilder builder) => MasterBlock.CreateMasterBlock(
        builder,
        Id,
        builder.Text(Name),
        Field,
        IsSpecial,
        HideInfo,
        Width,
        Height,
        builder.Text(Hp),
        builder.Text(Reward),
        BoardGold,
        EventId,
        EventPoint,
        builder.List(Chance),
        DayLimit);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Both BlockList and BlockMap are views of this one table; its int key is the row's Id.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfBlock;

        /// <summary>All bricks.</summary>
        public RowList<MasterBlock> BlockList => new(_rowsOfBlock);
        public RowMap<int, MasterBlock> BlockMap => new(_rowsOfBlock);

        public MasterBlock GetBlock(Func<MasterBlock, bool> predicate) => BlockList.Find(predicate);
        public bool TryGetBlock(Func<MasterBlock, bool> predicate, out MasterBlock element) => BlockList.TryFind(predicate, out element);
        public List<MasterBlock> FindAllBlock(Func<MasterBlock, bool> predicate, List<MasterBlock>? results = null) => BlockList.FindAll(predicate, results);
        public MasterBlock GetBlock(int key) => BlockMap.Find(key);
        public bool TryGetBlock(int key, out MasterBlock element) => BlockMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Runs lazily, from index 0 up, and reads the buffer as the caller moves on. An empty vector
    /// yields nothing.
    /// </summary>
    public static IEnumerable<double> ForEachChance(this MasterBlock element) { for (var i = 0; i < element.ChanceLength; i++) yield return element.Chance(i); }
    /// <summary>
    /// The value is 0 when the result is false. With two chances, index 1 gives true, while 2 and
    /// -1 give false.
    /// </summary>
    public static bool TryGetChance(this MasterBlock element, int index, out double value) { value = element.SafeGetChance(index); return index >= 0 && index < element.ChanceLength; }
    public static double SafeGetChance(this MasterBlock element, int index) => index >= 0 && index < element.ChanceLength ? element.Chance(index) : default;
    /// <summary>
    /// Moves an index that is out of range to the nearest end: with three chances, 5 reads index 2
    /// and -1 reads index 0. The test for length 0 has to come first, since Math.Clamp throws when
    /// its upper limit, here -1, is below its lower one.
    /// </summary>
    public static double ClampedChance(this MasterBlock element, int index) => element.ChanceLength is var length and not 0 ? element.Chance(Math.Clamp(index, 0, length - 1)) : default;
}
