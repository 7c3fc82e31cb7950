// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Tachyons; the four lists have one entry for each tier of the upgrade.</summary>
public struct MasterTachyonSetting : IRowHandle<MasterTachyonSetting>
{
    /// <summary>
    /// Keeps only where the table lies. The scalars and all four lists are read from the buffer
    /// when asked for.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Check this for null to tell a real row from the default that TachyonSetting returns when
    /// there is none.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTachyonSetting GetRootAsMasterTachyonSetting(ByteBuffer buffer) => GetRootAsMasterTachyonSetting(buffer, default);
    /// <summary>
    /// The stored root offset counts from the buffer's position. With Position 16 and an offset of
    /// 32, the table starts at 48. The result carries the new position; the argument in the
    /// caller's hands does not.
    /// </summary>
    public static MasterTachyonSetting GetRootAsMasterTachyonSetting(ByteBuffer buffer, MasterTachyonSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Sets the table and returns the row by value, so later changes to the returned copy don't
    /// reach this one.
    /// </summary>
    public MasterTachyonSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly double ProducePerEther => __p.Double(4);
    /// <summary>
    /// A 64-bit field, so it needs the long reader here and AddLong on the writing side; an int on
    /// either side would break the format.
    /// </summary>
    public readonly long ProduceUnitMax => __p.Long(6);
    public readonly double BonusPerScienceRank => __p.Double(8);
    /// <summary>
    /// Reads one tier's entry by index. The index isn't compared to UpgradeLevelLength here; the
    /// SafeGet, TryGet and Clamped helpers do so before they call it.
    /// </summary>
    public readonly int UpgradeLevel(int j) => __p.IntAt(10, j);
    public readonly int UpgradeLevelLength => __p.Length(10);
    /// <summary>
    /// Exposes the elements as bytes, 4 for each int, so a segment of 12 bytes stands for 3
    /// entries.
    /// </summary>
    public readonly ArraySegment<byte>? GetUpgradeLevelBytes() => __p.Bytes(10, 4);
    /// <summary>
    /// Gives the whole list at once, which suits a caller that goes over it often better than a
    /// lookup through the table for each element. The result can be null, unlike the length, which
    /// is a plain int.
    /// </summary>
    public readonly int[]? GetUpgradeLevelArray() => __p.Array<int>(10, 4);
    public readonly int UpgradeValue(int j) => __p.IntAt(12, j);
    public readonly int UpgradeValueLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetUpgradeValueBytes() => __p.Bytes(12, 4);
    public readonly int[]? GetUpgradeValueArray() => __p.Array<int>(12, 4);
    public readonly int UpgradeCost(int j) => __p.IntAt(14, j);
    public readonly int UpgradeCostLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetUpgradeCostBytes() => __p.Bytes(14, 4);
    public readonly int[]? GetUpgradeCostArray() => __p.Array<int>(14, 4);
    /// <summary>
    /// Offset 16 is slot 6, the last one: 4 + 2 * 6.
    /// </summary>
    public readonly int UpgradeCostUp(int j) => __p.IntAt(16, j);
    public readonly int UpgradeCostUpLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetUpgradeCostUpBytes() => __p.Bytes(16, 4);
    public readonly int[]? GetUpgradeCostUpArray() => __p.Array<int>(16, 4);

    /// <summary>
    /// The three 8-byte fields are added first, then the four 4-byte offsets, which saves padding
    /// between them. All four vectors must already be finished in this builder. They share the type
    /// VectorOffset, so the compiler won't notice if two of them are swapped.
    /// </summary>
    public static Offset<MasterTachyonSetting> CreateMasterTachyonSetting(FlatBufferBuilder builder, double ProducePerEther, long ProduceUnitMax, double BonusPerScienceRank, VectorOffset UpgradeLevel, VectorOffset UpgradeValue, VectorOffset UpgradeCost, VectorOffset UpgradeCostUp)
    {
        StartMasterTachyonSetting(builder);
        AddBonusPerScienceRank(builder, BonusPerScienceRank);
        AddProduceUnitMax(builder, ProduceUnitMax);
        AddProducePerEther(builder, ProducePerEther);
        AddUpgradeCostUp(builder, UpgradeCostUp);
        AddUpgradeCost(builder, UpgradeCost);
        AddUpgradeValue(builder, UpgradeValue);
        AddUpgradeLevel(builder, UpgradeLevel);
        return EndMasterTachyonSetting(builder);
    }

    /// <summary>
    /// Seven slots, three numbers and four lists; a list takes one slot whatever its length,
    /// because the table stores only an offset to it.
    /// </summary>
    public static void StartMasterTachyonSetting(FlatBufferBuilder builder) => builder.StartTable(7);
    /// <summary>
    /// The int from EndTable becomes a typed offset that can be used by later tables of the same
    /// builder.
    /// </summary>
    public static Offset<MasterTachyonSetting> EndMasterTachyonSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddProducePerEther(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddProduceUnitMax(FlatBufferBuilder builder, long value) => builder.AddLong(1, value, 0);
    public static void AddBonusPerScienceRank(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    /// <summary>
    /// Stores a reference to a vector written earlier, not the elements. An offset of 0 is the
    /// default and leaves the list absent.
    /// </summary>
    public static void AddUpgradeLevel(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Element size, count and alignment, in this order. After this call exactly count ints are to
    /// be added, the last one first, as the buffer grows towards its start.
    /// </summary>
    public static void StartUpgradeLevelVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUpgradeLevelVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same array as CreateUpgradeLevelVector but passes the element size, 4, along; it
    /// has to match the 4 in StartUpgradeLevelVector and in the readers.
    /// </summary>
    public static VectorOffset CreateUpgradeLevelVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddUpgradeValue(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartUpgradeValueVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUpgradeValueVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateUpgradeValueVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddUpgradeCost(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartUpgradeCostVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUpgradeCostVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateUpgradeCostVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// Slot 6 pairs with offset 16 in the UpgradeCostUp getters. The four lists have the same
    /// element type, so a wrong slot would give plausible but wrong numbers instead of an error.
    /// </summary>
    public static void AddUpgradeCostUp(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartUpgradeCostUpVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUpgradeCostUpVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateUpgradeCostUpVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
}

/// <summary>Tachyons; the four lists have one entry for each tier of the upgrade.</summary>
public sealed class TachyonSettingRow : IRow<MasterTachyonSetting>
{
    /// <summary>Tachyons for one ether.</summary>
    public double ProducePerEther;
    /// <summary>Most ether in a minute.</summary>
    public long ProduceUnitMax;
    /// <summary>Factor for each science rank.</summary>
    public double BonusPerScienceRank;
    /// <summary>Levels of the tier; all but the first open with the expansion.</summary>
    public List<int> UpgradeLevel = [];
    /// <summary>Percent for each level.</summary>
    public List<int> UpgradeValue = [];
    /// <summary>Runes for its first level.</summary>
    public List<int> UpgradeCost = [];
    /// <summary>More for each level.</summary>
    public List<int> UpgradeCostUp = [];

    /// <summary>
    /// Settings are a single row, so there is no value to key them by.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The four lists are written during the evaluation of the arguments, from left to right, and
    /// only their offsets reach CreateMasterTachyonSetting. The table is opened after that, as
    /// FlatBuffers demands.
    /// </summary>
    public Offset<MasterTachyonSetting> Write(FlatBufferBuilder builder) => MasterTachyonSetting.CreateMasterTachyonSetting(
        builder,
        ProducePerEther,
        ProduceUnitMax,
        BonusPerScienceRank,
        builder.List(UpgradeLevel),
        builder.List(UpgradeValue),
        builder.List(UpgradeCost),
        builder.List(UpgradeCostUp));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Tachyons; the four lists have one entry for each tier of the upgrade.</summary>
        public MasterTachyonSetting TachyonSetting => _master.Row<MasterTachyonSetting>(70) ?? default;
    }

    /// <summary>
    /// A lazy iterator: it holds a copy of the row, and so the buffer, until the enumeration ends.
    /// An empty list yields nothing.
    /// </summary>
    public static IEnumerable<int> ForEachUpgradeLevel(this MasterTachyonSetting element) { for (var i = 0; i < element.UpgradeLevelLength; i++) yield return element.UpgradeLevel(i); }
    /// <summary>
    /// Sets value through SafeGetUpgradeLevel, so it is 0 when the index is out of range. Since 0
    /// may also be a stored entry, rely on the result to know whether the tier exists.
    /// </summary>
    public static bool TryGetUpgradeLevel(this MasterTachyonSetting element, int index, out int value) { value = element.SafeGetUpgradeLevel(index); return index >= 0 && index < element.UpgradeLevelLength; }
    /// <summary>
    /// Checks both ends before reading, so -1 and an index equal to the length give 0 instead of
    /// reaching the buffer.
    /// </summary>
    public static int SafeGetUpgradeLevel(this MasterTachyonSetting element, int index) => index >= 0 && index < element.UpgradeLevelLength ? element.UpgradeLevel(index) : default;
    /// <summary>
    /// Repeats the end entries for an index beyond them: with 4 tiers, index 7 reads tier index 3
    /// and -2 reads 0. With no tiers the result is 0, and the test for it also keeps Math.Clamp
    /// from getting an upper bound of -1, which would throw.
    /// </summary>
    public static int ClampedUpgradeLevel(this MasterTachyonSetting element, int index) => element.UpgradeLevelLength is var length and not 0 ? element.UpgradeLevel(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachUpgradeValue(this MasterTachyonSetting element) { for (var i = 0; i < element.UpgradeValueLength; i++) yield return element.UpgradeValue(i); }
    public static bool TryGetUpgradeValue(this MasterTachyonSetting element, int index, out int value) { value = element.SafeGetUpgradeValue(index); return index >= 0 && index < element.UpgradeValueLength; }
    public static int SafeGetUpgradeValue(this MasterTachyonSetting element, int index) => index >= 0 && index < element.UpgradeValueLength ? element.UpgradeValue(index) : default;
    /// <summary>
    /// Bounded by the length of UpgradeValue alone. If the lists differ in length, the same index
    /// can be clamped here and lie within another list.
    /// </summary>
    public static int ClampedUpgradeValue(this MasterTachyonSetting element, int index) => element.UpgradeValueLength is var length and not 0 ? element.UpgradeValue(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachUpgradeCost(this MasterTachyonSetting element) { for (var i = 0; i < element.UpgradeCostLength; i++) yield return element.UpgradeCost(i); }
    public static bool TryGetUpgradeCost(this MasterTachyonSetting element, int index, out int value) { value = element.SafeGetUpgradeCost(index); return index >= 0 && index < element.UpgradeCostLength; }
    /// <summary>
    /// A result of 0 can mean a stored 0 or a missing tier; use TryGetUpgradeCost where a missing
    /// price must not pass for a free one.
    /// </summary>
    public static int SafeGetUpgradeCost(this MasterTachyonSetting element, int index) => index >= 0 && index < element.UpgradeCostLength ? element.UpgradeCost(index) : default;
    public static int ClampedUpgradeCost(this MasterTachyonSetting element, int index) => element.UpgradeCostLength is var length and not 0 ? element.UpgradeCost(Math.Clamp(index, 0, length - 1)) : default;
    /// <summary>
    /// Index i belongs to the same tier in all four lists, but this loop stops at the length of
    /// UpgradeCostUp only.
    /// </summary>
    public static IEnumerable<int> ForEachUpgradeCostUp(this MasterTachyonSetting element) { for (var i = 0; i < element.UpgradeCostUpLength; i++) yield return element.UpgradeCostUp(i); }
    public static bool TryGetUpgradeCostUp(this MasterTachyonSetting element, int index, out int value) { value = element.SafeGetUpgradeCostUp(index); return index >= 0 && index < element.UpgradeCostUpLength; }
    public static int SafeGetUpgradeCostUp(this MasterTachyonSetting element, int index) => index >= 0 && index < element.UpgradeCostUpLength ? element.UpgradeCostUp(index) : default;
    /// <summary>
    /// Beyond the last tier the last increase goes on being returned, where SafeGetUpgradeCostUp
    /// would drop to 0; choose between them by what an index past the end should mean.
    /// </summary>
    public static int ClampedUpgradeCostUp(this MasterTachyonSetting element, int index) => element.UpgradeCostUpLength is var length and not 0 ? element.UpgradeCostUp(Math.Clamp(index, 0, length - 1)) : default;
}
