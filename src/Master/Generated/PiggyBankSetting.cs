// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The two piggy banks.</summary>
public struct MasterPiggyBankSetting : IRowHandle<MasterPiggyBankSetting>
{
    /// <summary>
    /// Set only through __init, so a handle that was never assigned keeps an empty Table without a
    /// buffer.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle. Root.PiggyBankSetting falls back to such a handle when its row is
    /// absent, so this tells a missing row from one whose numbers are zero.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterPiggyBankSetting GetRootAsMasterPiggyBankSetting(ByteBuffer buffer) => GetRootAsMasterPiggyBankSetting(buffer, default);
    /// <summary>
    /// Follows the root offset: the int stored at the buffer's position, added to that position,
    /// gives the start of the table. For position 4 with 20 stored there, that is 24.
    /// </summary>
    public static MasterPiggyBankSetting GetRootAsMasterPiggyBankSetting(ByteBuffer buffer, MasterPiggyBankSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this handle in place and also returns a copy of it, which lets
    /// GetRootAsMasterPiggyBankSetting assign and return in one expression.
    /// </summary>
    public MasterPiggyBankSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The numbers passed to __p are vtable offsets, 4 + 2 * field index: MissionPoint is field 0
    /// and reads 4, SavingMax is field 6 and reads 16. A changed index in an Add method needs the
    /// same change here, or old and new data are read as the wrong field.
    /// </summary>
    public readonly int MissionPoint => __p.Int(4);
    public readonly int MiniGemSaving => __p.Int(6);
    /// <summary>
    /// No range check is made here. Keep j from 0 to GemSavingLength - 1, or go through
    /// SafeGetGemSaving, TryGetGemSaving or ClampedGemSaving, which check it first.
    /// </summary>
    public readonly int GemSaving(int j) => __p.IntAt(8, j);
    public readonly int GemSavingLength => __p.Length(8);
    /// <summary>
    /// The 4 is the size of one int in bytes, so the segment covers the raw elements and not
    /// decoded numbers. Null is a possible result and must be handled.
    /// </summary>
    public readonly ArraySegment<byte>? GetGemSavingBytes() => __p.Bytes(8, 4);
    public readonly int[]? GetGemSavingArray() => __p.Array<int>(8, 4);
    public readonly int MiniSavingMin => __p.Int(10);
    public readonly int MiniSavingMax => __p.Int(12);
    public readonly int SavingMin(int j) => __p.IntAt(14, j);
    public readonly int SavingMinLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetSavingMinBytes() => __p.Bytes(14, 4);
    public readonly int[]? GetSavingMinArray() => __p.Array<int>(14, 4);
    public readonly int SavingMax(int j) => __p.IntAt(16, j);
    public readonly int SavingMaxLength => __p.Length(16);
    public readonly ArraySegment<byte>? GetSavingMaxBytes() => __p.Bytes(16, 4);
    public readonly int[]? GetSavingMaxArray() => __p.Array<int>(16, 4);

    /// <summary>
    /// The three vectors must be finished before this call, because FlatBuffers cannot build a
    /// vector while a table is open; only their offsets are stored here. The order of the Add calls
    /// does not matter to readers, who find each field through the vtable.
    /// </summary>
    public static Offset<MasterPiggyBankSetting> CreateMasterPiggyBankSetting(FlatBufferBuilder builder, int MissionPoint, int MiniGemSaving, VectorOffset GemSaving, int MiniSavingMin, int MiniSavingMax, VectorOffset SavingMin, VectorOffset SavingMax)
    {
        StartMasterPiggyBankSetting(builder);
        AddSavingMax(builder, SavingMax);
        AddSavingMin(builder, SavingMin);
        AddMiniSavingMax(builder, MiniSavingMax);
        AddMiniSavingMin(builder, MiniSavingMin);
        AddGemSaving(builder, GemSaving);
        AddMiniGemSaving(builder, MiniGemSaving);
        AddMissionPoint(builder, MissionPoint);
        return EndMasterPiggyBankSetting(builder);
    }

    /// <summary>
    /// Reserves vtable slots for fields 0 to 6. A field added with a higher index needs a larger
    /// count here.
    /// </summary>
    public static void StartMasterPiggyBankSetting(FlatBufferBuilder builder) => builder.StartTable(7);
    public static Offset<MasterPiggyBankSetting> EndMasterPiggyBankSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. FlatBufferBuilder leaves out a value equal to it unless
    /// ForceDefaults is set, so a 0 normally takes no space in the table.
    /// </summary>
    public static void AddMissionPoint(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMiniGemSaving(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddGemSaving(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand: elements of 4 bytes, aligned to 4. The builder grows
    /// backwards, so add the items from last to first, then end the vector before the table is
    /// started.
    /// </summary>
    public static void StartGemSavingVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateGemSavingVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateGemSavingVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddMiniSavingMin(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddMiniSavingMax(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddSavingMin(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void StartSavingMinVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSavingMinVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateSavingMinVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddSavingMax(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void StartSavingMaxVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSavingMaxVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateSavingMaxVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
}

/// <summary>The two piggy banks.</summary>
public sealed class PiggyBankSettingRow : IRow<MasterPiggyBankSetting>
{
    /// <summary>Mission points for one saving.</summary>
    public int MissionPoint;
    /// <summary>Gems of one saving into the small bank.</summary>
    public int MiniGemSaving;
    /// <summary>The same for the big one, by stage.</summary>
    public List<int> GemSaving = [];
    /// <summary>Gems from which the small bank can be bought.</summary>
    public int MiniSavingMin;
    /// <summary>Gems it can hold.</summary>
    public int MiniSavingMax;
    /// <summary>The same for the big one, by stage.</summary>
    public List<int> SavingMin = [];
    /// <summary>
    /// Each of the three lists becomes a vector with its own length, so a stage index must be
    /// checked against the list it is used on.
    /// </summary>
    public List<int> SavingMax = [];

    /// <summary>
    /// There is a single settings row, reached through Root.PiggyBankSetting and not through a list
    /// or map, so it has no key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// C# evaluates the arguments from left to right before the call, so the three lists are
    /// written to the builder before CreateMasterPiggyBankSetting opens the table. Moving a List
    /// call inside the table would break the nesting rule.
    /// </summary>
    public Offset<MasterPiggyBankSetting> Write(FlatBufferBuilder builder) => MasterPiggyBankSetting.CreateMasterPiggyBankSetting(
        builder,
        MissionPoint,
        MiniGemSaving,
        builder.List(GemSaving),
        MiniSavingMin,
        MiniSavingMax,
        builder.List(SavingMin),
        builder.List(SavingMax));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The two piggy banks.</summary>
        public MasterPiggyBankSetting PiggyBankSetting => _master.Row<MasterPiggyBankSetting>(24) ?? default;
    }

    /// <summary>
    /// Runs lazily: nothing is read until the result is enumerated, and each step reads from the
    /// buffer again. An empty vector yields nothing.
    /// </summary>
    public static IEnumerable<int> ForEachGemSaving(this MasterPiggyBankSetting element) { for (var i = 0; i < element.GemSavingLength; i++) yield return element.GemSaving(i); }
    /// <summary>
    /// Out of range gives false and 0. With three stages, index 2 gives true and the last value,
    /// while 3 and -1 give false. A stored 0 still gives true, which SafeGetGemSaving alone cannot
    /// show.
    /// </summary>
    public static bool TryGetGemSaving(this MasterPiggyBankSetting element, int index, out int value) { value = element.SafeGetGemSaving(index); return index >= 0 && index < element.GemSavingLength; }
    public static int SafeGetGemSaving(this MasterPiggyBankSetting element, int index) => index >= 0 && index < element.GemSavingLength ? element.GemSaving(index) : default;
    /// <summary>
    /// Takes the nearest end for an index outside the vector: with three stages, 7 reads element 2
    /// and -1 reads element 0. The test for length 0 must come first, since Math.Clamp throws when
    /// its upper bound, here -1, is below its lower one.
    /// </summary>
    public static int ClampedGemSaving(this MasterPiggyBankSetting element, int index) => element.GemSavingLength is var length and not 0 ? element.GemSaving(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachSavingMin(this MasterPiggyBankSetting element) { for (var i = 0; i < element.SavingMinLength; i++) yield return element.SavingMin(i); }
    public static bool TryGetSavingMin(this MasterPiggyBankSetting element, int index, out int value) { value = element.SafeGetSavingMin(index); return index >= 0 && index < element.SavingMinLength; }
    public static int SafeGetSavingMin(this MasterPiggyBankSetting element, int index) => index >= 0 && index < element.SavingMinLength ? element.SavingMin(index) : default;
    /// <summary>
    /// Stages past the end of the list use its last minimum, and an empty list gives 0.
    /// </summary>
    public static int ClampedSavingMin(this MasterPiggyBankSetting element, int index) => element.SavingMinLength is var length and not 0 ? element.SavingMin(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachSavingMax(this MasterPiggyBankSetting element) { for (var i = 0; i < element.SavingMaxLength; i++) yield return element.SavingMax(i); }
    public static bool TryGetSavingMax(this MasterPiggyBankSetting element, int index, out int value) { value = element.SafeGetSavingMax(index); return index >= 0 && index < element.SavingMaxLength; }
    /// <summary>
    /// Gives 0 both for an index out of range and for a stored 0; use TryGetSavingMax where the two
    /// must be told apart.
    /// </summary>
    public static int SafeGetSavingMax(this MasterPiggyBankSetting element, int index) => index >= 0 && index < element.SavingMaxLength ? element.SavingMax(index) : default;
    public static int ClampedSavingMax(this MasterPiggyBankSetting element, int index) => element.SavingMaxLength is var length and not 0 ? element.SavingMax(Math.Clamp(index, 0, length - 1)) : default;
}
