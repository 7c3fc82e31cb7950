// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Rules for all weapons.</summary>
public struct MasterWeaponSetting : IRowHandle<MasterWeaponSetting>
{
    /// <summary>
    /// Holds just a position and a buffer reference, so passing the handle around is cheap and
    /// doesn't copy the settings.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle. Root.WeaponSetting returns such a handle when the lookup gives
    /// null, so this tells a missing row from one whose values are 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterWeaponSetting GetRootAsMasterWeaponSetting(ByteBuffer buffer) => GetRootAsMasterWeaponSetting(buffer, default);
    /// <summary>
    /// Adds the buffer's position to the offset stored there, because that offset is relative: a
    /// stored 12 at position 8 puts the table at 20. Use the returned handle, as row is a copy.
    /// </summary>
    public static MasterWeaponSetting GetRootAsMasterWeaponSetting(ByteBuffer buffer, MasterWeaponSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Moves this handle to the given table and returns a copy of it for chaining.
    /// </summary>
    public MasterWeaponSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Vtable places start at 4 and go up by 2 for each field, so the nine fields take 4 to 20.
    /// StandardPower has index 0 in AddStandardPower, hence 4 here.
    /// </summary>
    public readonly double StandardPower => __p.Double(4);
    public readonly int EnhanceDmgBonus => __p.Int(6);
    public readonly int EnhanceMaxDefault => __p.Int(8);
    public readonly int EnhancePriceUnit => __p.Int(10);
    public readonly double EnhancePriceMultiplier => __p.Double(12);
    /// <summary>
    /// Reads one threshold; j runs from 0 to SpecialGradeEnhancesLength - 1.
    /// </summary>
    public readonly int SpecialGradeEnhances(int j) => __p.IntAt(14, j);
    public readonly int SpecialGradeEnhancesLength => __p.Length(14);
    public readonly ArraySegment<byte>? GetSpecialGradeEnhancesBytes() => __p.Bytes(14, 4);
    /// <summary>
    /// The thresholds as one int array. The 4 is the size of an int in bytes and must agree with
    /// the type argument.
    /// </summary>
    public readonly int[]? GetSpecialGradeEnhancesArray() => __p.Array<int>(14, 4);
    public readonly double SpecialGrade1Power => __p.Double(16);
    public readonly double SpecialGrade2Dmg => __p.Double(18);
    public readonly double SpecialGrade3Dmg => __p.Double(20);

    /// <summary>
    /// Adds the five doubles first and the 4-byte fields after them, so that little padding is
    /// needed between them. The five double parameters can be swapped without a compiler error, so
    /// callers must keep to the order shown.
    /// </summary>
    public static Offset<MasterWeaponSetting> CreateMasterWeaponSetting(FlatBufferBuilder builder, double StandardPower, int EnhanceDmgBonus, int EnhanceMaxDefault, int EnhancePriceUnit, double EnhancePriceMultiplier, VectorOffset SpecialGradeEnhances, double SpecialGrade1Power, double SpecialGrade2Dmg, double SpecialGrade3Dmg)
    {
        StartMasterWeaponSetting(builder);
        AddSpecialGrade3Dmg(builder, SpecialGrade3Dmg);
        AddSpecialGrade2Dmg(builder, SpecialGrade2Dmg);
        AddSpecialGrade1Power(builder, SpecialGrade1Power);
        AddEnhancePriceMultiplier(builder, EnhancePriceMultiplier);
        AddStandardPower(builder, StandardPower);
        AddSpecialGradeEnhances(builder, SpecialGradeEnhances);
        AddEnhancePriceUnit(builder, EnhancePriceUnit);
        AddEnhanceMaxDefault(builder, EnhanceMaxDefault);
        AddEnhanceDmgBonus(builder, EnhanceDmgBonus);
        return EndMasterWeaponSetting(builder);
    }

    /// <summary>
    /// Nine fields, indexes 0 to 8. The thresholds vector must be complete before this call,
    /// because FlatBuffers doesn't allow a vector to be built inside an open table.
    /// </summary>
    public static void StartMasterWeaponSetting(FlatBufferBuilder builder) => builder.StartTable(9);
    public static Offset<MasterWeaponSetting> EndMasterWeaponSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddStandardPower(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddEnhanceDmgBonus(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddEnhanceMaxDefault(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// 0 is the default and is normally left out of the buffer. It is also the value that means the
    /// price makes no steps.
    /// </summary>
    public static void AddEnhancePriceUnit(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddEnhancePriceMultiplier(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddSpecialGradeEnhances(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(5, value.Value, 0);
    /// <summary>
    /// Starts a vector of 4-byte ints to be filled by hand. As the builder works backwards, add the
    /// highest threshold first to have them ascending when read.
    /// </summary>
    public static void StartSpecialGradeEnhancesVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSpecialGradeEnhancesVector(FlatBufferBuilder builder, int[] items) => builder.Vector(items);
    public static VectorOffset CreateSpecialGradeEnhancesVectorBlock(FlatBufferBuilder builder, int[] items) => builder.VectorBlock(items, 4);
    public static void AddSpecialGrade1Power(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddSpecialGrade2Dmg(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddSpecialGrade3Dmg(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
}

/// <summary>Rules for all weapons.</summary>
public sealed class WeaponSettingRow : IRow<MasterWeaponSetting>
{
    /// <summary>Factor on every weapon's power.</summary>
    public double StandardPower;
    /// <summary>Percent of damage for each enhance level.</summary>
    public int EnhanceDmgBonus;
    /// <summary>Highest enhance level without bonuses.</summary>
    public int EnhanceMaxDefault;
    /// <summary>Levels after which the price makes a step; 0 is none.</summary>
    public int EnhancePriceUnit;
    /// <summary>Factor of a step.</summary>
    public double EnhancePriceMultiplier;
    /// <summary>Enhance levels after which the special grades begin, ascending.</summary>
    public List<int> SpecialGradeEnhances = [];
    /// <summary>Factor on power from special grade 1.</summary>
    public double SpecialGrade1Power;
    /// <summary>Factor on damage from special grade 2.</summary>
    public double SpecialGrade2Dmg;
    /// <summary>Factor on the damage of all weapons from special grade 3.</summary>
    public double SpecialGrade3Dmg;

    /// <summary>
    /// There is no key because these rules form a single row, which Root reaches directly and not
    /// through a map as with weapons.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// The list is written as a vector while the arguments are evaluated, so it is finished before
    /// the table starts. The other values go straight into the table.
    /// </summary>
    public Offset<MasterWeaponSetting> Write(FlatBufferBuilder builder) => MasterWeaponSetting.CreateMasterWeaponSetting(
        builder,
        StandardPower,
        EnhanceDmgBonus,
        EnhanceMaxDefault,
        EnhancePriceUnit,
        EnhancePriceMultiplier,
        builder.List(SpecialGradeEnhances),
        SpecialGrade1Power,
        SpecialGrade2Dmg,
        SpecialGrade3Dmg);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Rules for all weapons.</summary>
        public MasterWeaponSetting WeaponSetting => _master.Row<MasterWeaponSetting>(12) ?? default;
    }

    /// <summary>
    /// Reads the thresholds lazily, one for each step of the caller's loop, in stored order.
    /// </summary>
    public static IEnumerable<int> ForEachSpecialGradeEnhances(this MasterWeaponSetting element) { for (var i = 0; i < element.SpecialGradeEnhancesLength; i++) yield return element.SpecialGradeEnhances(i); }
    /// <summary>
    /// The way to tell a missing threshold from a stored 0: for thresholds [10, 20], index 2 gives
    /// false and 0, while index 1 gives true and 20.
    /// </summary>
    public static bool TryGetSpecialGradeEnhances(this MasterWeaponSetting element, int index, out int value) { value = element.SafeGetSpecialGradeEnhances(index); return index >= 0 && index < element.SpecialGradeEnhancesLength; }
    /// <summary>
    /// Returns 0 outside the range. Compared with an enhance level, that 0 would count as a
    /// threshold already reached, so check the index or use TryGetSpecialGradeEnhances.
    /// </summary>
    public static int SafeGetSpecialGradeEnhances(this MasterWeaponSetting element, int index) => index >= 0 && index < element.SpecialGradeEnhancesLength ? element.SpecialGradeEnhances(index) : default;
    /// <summary>
    /// An index past the end gives the highest threshold, since the list ascends: for [10, 20],
    /// index 5 gives 20. An empty list gives 0 without reaching Math.Clamp, which would throw for
    /// an upper bound of -1.
    /// </summary>
    public static int ClampedSpecialGradeEnhances(this MasterWeaponSetting element, int index) => element.SpecialGradeEnhancesLength is var length and not 0 ? element.SpecialGradeEnhances(Math.Clamp(index, 0, length - 1)) : default;
}
