// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The oracle.</summary>
public struct MasterOracleSetting : IRowHandle<MasterOracleSetting>
{
    /// <summary>
    /// A default struct leaves this without a buffer, so a handle has to go through __assign or
    /// __init before it refers to a row.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Can be used to tell a real row from the default handle that Root.OracleSetting gives when
    /// its lookup returns null: the default has no buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    /// <summary>
    /// Starts from a default handle, while the overload below takes one from the caller. Both
    /// return the assigned copy and leave the caller's own variable as it was.
    /// </summary>
    public static MasterOracleSetting GetRootAsMasterOracleSetting(ByteBuffer buffer) => GetRootAsMasterOracleSetting(buffer, default);
    /// <summary>
    /// Doesn't move the buffer's position, so the same buffer can be read again. With Position 4
    /// and a stored 12, the table is at 16.
    /// </summary>
    public static MasterOracleSetting GetRootAsMasterOracleSetting(ByteBuffer buffer, MasterOracleSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Assigning and returning together allows use inside an expression. Since this is a struct,
    /// the result is a copy, and later changes to one handle don't reach the other.
    /// </summary>
    public MasterOracleSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot 0. The last field, DestinyRankExpUp, is slot 17 and so sits at 4 + 2 * 17 = 38. These
    /// offsets are fixed by the slots in the Add methods, and both sides must change together.
    /// </summary>
    public readonly int UnlockPenalty => __p.Int(4);
    public readonly int MagicClockTimeYear => __p.Int(6);
    public readonly int MagicClockGoldTimeYear => __p.Int(8);
    /// <summary>
    /// Check j against RuneBonusLength first, or use SafeGetRuneBonus or ClampedRuneBonus, which do
    /// so. By the row's rule entry 0 is a filler, so level 1 reads entry 1.
    /// </summary>
    public readonly int RuneBonus(int j) => __p.IntAt(10, j);
    public readonly int RuneBonusLength => __p.Length(10);
    /// <summary>
    /// The 10 is the field's offset and the 4 the size of an int, so the segment covers raw bytes
    /// and not ints. Its Count is therefore four times the number of entries.
    /// </summary>
    public readonly ArraySegment<byte>? GetRuneBonusBytes() => __p.Bytes(10, 4);
    public readonly int[]? GetRuneBonusArray() => __p.Array<int>(10, 4);
    /// <summary>
    /// Unlike RuneBonus, this list is used from entry 0, which is the speed at acceleration 0.
    /// </summary>
    public readonly int Accel(int j) => __p.IntAt(12, j);
    public readonly int AccelLength => __p.Length(12);
    public readonly ArraySegment<byte>? GetAccelBytes() => __p.Bytes(12, 4);
    public readonly int[]? GetAccelArray() => __p.Array<int>(12, 4);
    public readonly double MiracleCrystalConversion => __p.Double(14);
    public readonly double MiracleCrystalCreationTime => __p.Double(16);
    public readonly double MiracleChance => __p.Double(18);
    public readonly double MiracleValue => __p.Double(20);
    public readonly double RevelationMiracleCrystalCost => __p.Double(22);
    public readonly double RevelationMiracleCrystalCostUp => __p.Double(24);
    public readonly double RevelationMiracleCrystalCostUpCircle => __p.Double(26);
    public readonly double RevelationCost => __p.Double(28);
    public readonly double RevelationCostUp => __p.Double(30);
    public readonly double RevelationCostUpCircle => __p.Double(32);
    public readonly int MaxDestinyRank => __p.Int(34);
    /// <summary>
    /// Holds a LargeNumber as text. It needs converting before it can be multiplied by
    /// DestinyRankExpUp, which is a double.
    /// </summary>
    public readonly string? DestinyRankExp => __p.Text(36);
    public readonly ArraySegment<byte>? GetDestinyRankExpBytes() => __p.Bytes(36, 1);
    public readonly byte[]? GetDestinyRankExpArray() => __p.Array<byte>(36, 1);
    public readonly double DestinyRankExpUp => __p.Double(38);

    public static Offset<MasterOracleSetting> CreateMasterOracleSetting(FlatBufferBuilder builder, int UnlockPenalty, int MagicClockTimeYear, int MagicClockGoldTimeYear, VectorOffset RuneBonus, VectorOffset Accel, double MiracleCrystalConversion, double MiracleCrystalCreationTime, double MiracleChance, double MiracleValue, double RevelationMiracleCrystalCost, double RevelationMiracleCrystalCostUp, double RevelationMiracleCrystalCostUpCircle, double RevelationCost, double RevelationCostUp, double RevelationCostUpCircle, int MaxDestinyRank, StringOffset DestinyRankExp, double DestinyRankExpUp)
    {
        // Both vectors and the rank text must be finished before this line, since the builder
        // can't build them inside an open table. That is why the parameters are offsets.
        StartMasterOracleSetting(builder);
        // Eleven doubles come first, then seven 4-byte fields: the string and vector offsets and
        // the ints. Grouping by size saves padding, and as each value carries its slot, the order
        // here is free to differ from the parameters.
        AddDestinyRankExpUp(builder, DestinyRankExpUp);
        AddRevelationCostUpCircle(builder, RevelationCostUpCircle);
        AddRevelationCostUp(builder, RevelationCostUp);
        AddRevelationCost(builder, RevelationCost);
        AddRevelationMiracleCrystalCostUpCircle(builder, RevelationMiracleCrystalCostUpCircle);
        AddRevelationMiracleCrystalCostUp(builder, RevelationMiracleCrystalCostUp);
        AddRevelationMiracleCrystalCost(builder, RevelationMiracleCrystalCost);
        AddMiracleValue(builder, MiracleValue);
        AddMiracleChance(builder, MiracleChance);
        AddMiracleCrystalCreationTime(builder, MiracleCrystalCreationTime);
        AddMiracleCrystalConversion(builder, MiracleCrystalConversion);
        // First of the 4-byte group. Only a reference to the text is stored in the table, while
        // the text itself lies elsewhere in the buffer.
        AddDestinyRankExp(builder, DestinyRankExp);
        AddMaxDestinyRank(builder, MaxDestinyRank);
        AddAccel(builder, Accel);
        AddRuneBonus(builder, RuneBonus);
        AddMagicClockGoldTimeYear(builder, MagicClockGoldTimeYear);
        AddMagicClockTimeYear(builder, MagicClockTimeYear);
        AddUnlockPenalty(builder, UnlockPenalty);
        return EndMasterOracleSetting(builder);
    }

    /// <summary>
    /// Eighteen slots, 0 to 17. Append new fields at slot 18 and raise this to 19; inserting one in
    /// the middle would shift the later offsets and make stored data unreadable by the new getters.
    /// </summary>
    public static void StartMasterOracleSetting(FlatBufferBuilder builder) => builder.StartTable(18);
    /// <summary>
    /// Must follow the last Add call, as it writes the vtable from the slots filled so far. A slot
    /// left unfilled is marked absent there.
    /// </summary>
    public static Offset<MasterOracleSetting> EndMasterOracleSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddUnlockPenalty(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddMagicClockTimeYear(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddMagicClockGoldTimeYear(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// The offset must come from this same builder, for example from CreateRuneBonusVector, and is
    /// turned into a relative one when stored. An offset of 0 leaves the field out.
    /// </summary>
    public static void AddRuneBonus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// Arguments are element size, count and alignment, so three entries reserve room for 3 * 4 =
    /// 12 bytes. The caller must add exactly count ints, last one first, before ending the vector.
    /// </summary>
    public static void StartRuneBonusVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateRuneBonusVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same ints as CreateRuneBonusVector but also passes the element size of 4, which
    /// has to match the int type of the items.
    /// </summary>
    public static VectorOffset CreateRuneBonusVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// Slot 4, read back at offset 4 + 2 * 4 = 12. Vectors that share the type VectorOffset can be
    /// swapped without a compile error, so check the slot when editing.
    /// </summary>
    public static void AddAccel(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void StartAccelVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateAccelVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateAccelVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    /// <summary>
    /// A conversion of exactly 0 is left out unless the builder forces defaults, and the getter
    /// then has to give 0 itself.
    /// </summary>
    public static void AddMiracleCrystalConversion(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddMiracleCrystalCreationTime(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddMiracleChance(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddMiracleValue(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddRevelationMiracleCrystalCost(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddRevelationMiracleCrystalCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddRevelationMiracleCrystalCostUpCircle(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddRevelationCost(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddRevelationCostUp(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddRevelationCostUpCircle(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddMaxDestinyRank(FlatBufferBuilder builder, int value) => builder.AddInt(15, value, 0);
    /// <summary>
    /// Expects an offset from builder.Text, made before the table was opened.
    /// </summary>
    public static void AddDestinyRankExp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(16, value.Value, 0);
    public static void AddDestinyRankExpUp(FlatBufferBuilder builder, double value) => builder.AddDouble(17, value, 0);
}

/// <summary>The oracle.</summary>
public sealed class OracleSettingRow : IRow<MasterOracleSetting>
{
    /// <summary>Divides dimension stones while it is active.</summary>
    public int UnlockPenalty;
    /// <summary>Years of blessing for a magic clock.</summary>
    public int MagicClockTimeYear;
    /// <summary>Years for a golden one.</summary>
    public int MagicClockGoldTimeYear;
    /// <summary>More runes, by level of the blessing; the first entry is never used.</summary>
    public List<int> RuneBonus = [];
    /// <summary>Speed of the blessing, by acceleration from 0.</summary>
    public List<int> Accel = [];
    /// <summary>Crystals for one unit of energy.</summary>
    public double MiracleCrystalConversion;
    /// <summary>Seconds of a conversion.</summary>
    public double MiracleCrystalCreationTime;
    /// <summary>Percent.</summary>
    public double MiracleChance;
    /// <summary>Factor on a miracle's crystals.</summary>
    public double MiracleValue;
    /// <summary>Miracle crystals for a revelation.</summary>
    public double RevelationMiracleCrystalCost;
    /// <summary>Factor for each level.</summary>
    public double RevelationMiracleCrystalCostUp;
    /// <summary>Factor for each ring.</summary>
    public double RevelationMiracleCrystalCostUpCircle;
    /// <summary>Revelation light for the others.</summary>
    public double RevelationCost;
    /// <summary>Factor for each level.</summary>
    public double RevelationCostUp;
    /// <summary>Factor for each ring.</summary>
    public double RevelationCostUpCircle;
    public int MaxDestinyRank;
    /// <summary>Destiny energy to leave rank 1.</summary>
    public LargeNumber? DestinyRankExp;
    /// <summary>Factor for each further rank.</summary>
    public double DestinyRankExpUp;

    /// <summary>
    /// Null because there is one row and nothing to look it up by; Root.OracleSetting fetches it by
    /// a fixed table number.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// C# evaluates the arguments from left to right before the call, so both lists and the text
    /// are written to the builder before CreateMasterOracleSetting opens the table. Moving those
    /// calls inside it would nest them. The long run of doubles is matched by position alone, so
    /// keep its order.
    /// </summary>
    public Offset<MasterOracleSetting> Write(FlatBufferBuilder builder) => MasterOracleSetting.CreateMasterOracleSetting(
        builder,
        UnlockPenalty,
        MagicClockTimeYear,
        MagicClockGoldTimeYear,
        builder.List(RuneBonus),
        builder.List(Accel),
        MiracleCrystalConversion,
        MiracleCrystalCreationTime,
        MiracleChance,
        MiracleValue,
        RevelationMiracleCrystalCost,
        RevelationMiracleCrystalCostUp,
        RevelationMiracleCrystalCostUpCircle,
        RevelationCost,
        RevelationCostUp,
        RevelationCostUpCircle,
        MaxDestinyRank,
        builder.Text(DestinyRankExp),
        DestinyRankExpUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The oracle.</summary>
        public MasterOracleSetting OracleSetting => _master.Row<MasterOracleSetting>(84) ?? default;
    }

    /// <summary>
    /// Runs only as the caller enumerates, and starts again from the buffer on each new
    /// enumeration. It also yields entry 0, which is a filler by the row's rule, so callers working
    /// by level should skip it.
    /// </summary>
    public static IEnumerable<int> ForEachRuneBonus(this MasterOracleSetting element) { for (var i = 0; i < element.RuneBonusLength; i++) yield return element.RuneBonus(i); }
    /// <summary>
    /// The bounds are tested here as well as in SafeGetRuneBonus, because that method's 0 may be
    /// either a stored bonus or an index out of range. Only the bool separates the two.
    /// </summary>
    public static bool TryGetRuneBonus(this MasterOracleSetting element, int index, out int value) { value = element.SafeGetRuneBonus(index); return index >= 0 && index < element.RuneBonusLength; }
    /// <summary>
    /// Tests the index before touching the vector, so a negative index or one equal to the length
    /// gives 0. An empty list gives 0 for any index.
    /// </summary>
    public static int SafeGetRuneBonus(this MasterOracleSetting element, int index) => index >= 0 && index < element.RuneBonusLength ? element.RuneBonus(index) : default;
    /// <summary>
    /// A level past the end gets the last bonus: with five entries, index 9 reads entry 4. Index 0
    /// or less reads the filler entry, so pass levels from 1.
    /// </summary>
    public static int ClampedRuneBonus(this MasterOracleSetting element, int index) => element.RuneBonusLength is var length and not 0 ? element.RuneBonus(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<int> ForEachAccel(this MasterOracleSetting element) { for (var i = 0; i < element.AccelLength; i++) yield return element.Accel(i); }
    /// <summary>
    /// With three entries, index 2 succeeds, while index 3 and index -1 return false and set value
    /// to 0.
    /// </summary>
    public static bool TryGetAccel(this MasterOracleSetting element, int index, out int value) { value = element.SafeGetAccel(index); return index >= 0 && index < element.AccelLength; }
    public static int SafeGetAccel(this MasterOracleSetting element, int index) => index >= 0 && index < element.AccelLength ? element.Accel(index) : default;
    /// <summary>
    /// An acceleration beyond the list keeps the last speed, and a negative one gets the speed at
    /// 0. The length is read once into a variable, and an empty list gives 0 without reaching
    /// Math.Clamp, which would throw on a maximum of -1.
    /// </summary>
    public static int ClampedAccel(this MasterOracleSetting element, int index) => element.AccelLength is var length and not 0 ? element.Accel(Math.Clamp(index, 0, length - 1)) : default;
}
