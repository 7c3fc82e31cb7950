// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The wall.</summary>
public struct MasterChellengeWallSetting : IRowHandle<MasterChellengeWallSetting>
{
    /// <summary>
    /// Position and buffer of the table that the properties below read on demand. Copying the
    /// struct copies just this pair, so the copies look at the same bytes.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterChellengeWallSetting GetRootAsMasterChellengeWallSetting(ByteBuffer buffer) => GetRootAsMasterChellengeWallSetting(buffer, default);
    /// <summary>
    /// Follows the root offset, which is relative to the buffer's position: position 0 with a
    /// stored 20 puts the table at 20, position 4 with the same value puts it at 24.
    /// </summary>
    public static MasterChellengeWallSetting GetRootAsMasterChellengeWallSetting(ByteBuffer buffer, MasterChellengeWallSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterChellengeWallSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int PlayTime => __p.Int(4);
    public readonly int BlockPerLine => __p.Int(6);
    /// <summary>
    /// Passes j on without comparing it with the length. SafeGetLinePerLevelEarly,
    /// TryGetLinePerLevelEarly and ClampedLinePerLevelEarly do that check first and suit an index
    /// that may lie outside the list.
    /// </summary>
    public readonly int LinePerLevelEarly(int j) => __p.IntAt(8, j);
    public readonly int LinePerLevelEarlyLength => __p.Length(8);
    /// <summary>
    /// The 8 is the vtable offset of slot 2 and the 4 matches the size of an int. The result is
    /// nullable, so a caller has to allow for a row without the list.
    /// </summary>
    public readonly ArraySegment<byte>? GetLinePerLevelEarlyBytes() => __p.Bytes(8, 4);
    public readonly int[]? GetLinePerLevelEarlyArray() => __p.Array<int>(8, 4);
    public readonly int LinePerLevel => __p.Int(10);
    public readonly int BlankLineCount => __p.Int(12);
    public readonly double Bonus => __p.Double(14);

    /// <summary>
    /// LinePerLevelEarly must already be a finished vector, because a FlatBuffers builder can't
    /// build a vector while a table is open.
    /// </summary>
    public static Offset<MasterChellengeWallSetting> CreateMasterChellengeWallSetting(FlatBufferBuilder builder, int PlayTime, int BlockPerLine, VectorOffset LinePerLevelEarly, int LinePerLevel, int BlankLineCount, double Bonus)
    {
        StartMasterChellengeWallSetting(builder);
        // The 8-byte double goes in before the 4-byte fields, which keeps alignment padding low.
        // The order doesn't affect reading, since each Add call names its own slot.
        AddBonus(builder, Bonus);
        AddBlankLineCount(builder, BlankLineCount);
        AddLinePerLevel(builder, LinePerLevel);
        AddLinePerLevelEarly(builder, LinePerLevelEarly);
        AddBlockPerLine(builder, BlockPerLine);
        AddPlayTime(builder, PlayTime);
        return EndMasterChellengeWallSetting(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 5. A field added to the schema needs a higher count here, a new slot and
    /// a matching read offset; slot 6 would be read at 16.
    /// </summary>
    public static void StartMasterChellengeWallSetting(FlatBufferBuilder builder) => builder.StartTable(6);
    public static Offset<MasterChellengeWallSetting> EndMasterChellengeWallSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddPlayTime(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddBlockPerLine(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    /// <summary>
    /// Stores a reference to the vector and not its items. An offset of 0 equals the default and
    /// leaves the field out.
    /// </summary>
    public static void AddLinePerLevelEarly(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(2, value.Value, 0);
    /// <summary>
    /// For filling the vector by hand: open it before the table is started, add exactly count ints
    /// from last to first, because the builder grows downwards, then end it.
    /// </summary>
    public static void StartLinePerLevelEarlyVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateLinePerLevelEarlyVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateLinePerLevelEarlyVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddLinePerLevel(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddBlankLineCount(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>The wall.</summary>
public sealed class ChellengeWallSettingRow : IRow<MasterChellengeWallSetting>
{
    /// <summary>Seconds.</summary>
    public int PlayTime;
    public int BlockPerLine;
    /// <summary>Lines of the first levels.</summary>
    public List<int> LinePerLevelEarly = [];
    /// <summary>Lines of all later levels, at least 1.</summary>
    public int LinePerLevel;
    /// <summary>Empty lines kept free.</summary>
    public int BlankLineCount;
    /// <summary>Factor on all damage for each 100 lines.</summary>
    public double Bonus;

    /// <summary>
    /// No field serves as a key, as this setting is one row.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Arguments are evaluated before the call, so builder.List finishes its vector before
    /// CreateMasterChellengeWallSetting opens the table.
    /// </summary>
    public Offset<MasterChellengeWallSetting> Write(FlatBufferBuilder builder) => MasterChellengeWallSetting.CreateMasterChellengeWallSetting(
        builder,
        PlayTime,
        BlockPerLine,
        builder.List(LinePerLevelEarly),
        LinePerLevel,
        BlankLineCount,
        Bonus);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The wall.</summary>
        public MasterChellengeWallSetting ChellengeWallSetting => _master.Row<MasterChellengeWallSetting>(32) ?? default;
    }

    /// <summary>
    /// Runs lazily: nothing is read until the caller enumerates, and the buffer must still hold the
    /// row's data then. A length of 0 yields nothing.
    /// </summary>
    public static IEnumerable<int> ForEachLinePerLevelEarly(this MasterChellengeWallSetting element) { for (var i = 0; i < element.LinePerLevelEarlyLength; i++) yield return element.LinePerLevelEarly(i); }
    /// <summary>
    /// The value is 0 when the index is outside the list, and the returned bool tells this from a
    /// stored 0. With 3 entries, index 2 gives the third entry and true, while index 3 gives 0 and
    /// false.
    /// </summary>
    public static bool TryGetLinePerLevelEarly(this MasterChellengeWallSetting element, int index, out int value) { value = element.SafeGetLinePerLevelEarly(index); return index >= 0 && index < element.LinePerLevelEarlyLength; }
    /// <summary>
    /// The range check comes first and short-circuits, so LinePerLevelEarly isn't called for a
    /// negative index or one at or past the length; those give 0.
    /// </summary>
    public static int SafeGetLinePerLevelEarly(this MasterChellengeWallSetting element, int index) => index >= 0 && index < element.LinePerLevelEarlyLength ? element.LinePerLevelEarly(index) : default;
    /// <summary>
    /// An index outside the list takes the nearest entry: with 3 entries, -2 reads entry 0 and 7
    /// reads entry 2. Past the end it repeats the last early value and does not turn to
    /// LinePerLevel. The test for 0 is needed because Math.Clamp throws when its upper bound, here
    /// -1, is below its lower bound. An empty list gives 0.
    /// </summary>
    public static int ClampedLinePerLevelEarly(this MasterChellengeWallSetting element, int index) => element.LinePerLevelEarlyLength is var length and not 0 ? element.LinePerLevelEarly(Math.Clamp(index, 0, length - 1)) : default;
}
