// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>What stats begin with.</summary>
public struct MasterDefaultValues : IRowHandle<MasterDefaultValues>
{
    /// <summary>
    /// Ties the row to one table in one buffer. The values stay in the buffer and are looked up
    /// when a property is read, so the buffer has to outlive the row's use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null when the row is default, as Root.DefaultValues is if _master.Row returns null; a caller
    /// can test this to tell a missing row from one full of zeros.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDefaultValues GetRootAsMasterDefaultValues(ByteBuffer buffer) => GetRootAsMasterDefaultValues(buffer, default);
    /// <summary>
    /// Adds the buffer's position to the offset stored there, as FlatBuffers root offsets are
    /// relative. With position 12 and a stored 40, the row is bound at 52.
    /// </summary>
    public static MasterDefaultValues GetRootAsMasterDefaultValues(ByteBuffer buffer, MasterDefaultValues row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Rebinds this struct in place and also returns it, which lets the root lookup bind and return
    /// in one expression.
    /// </summary>
    public MasterDefaultValues __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The read offsets rise by 2 for each slot, from 4 for slot 0 to 22 for slot 9, whatever the
    /// field's type. They must match the slots in the Add methods, or a property would read another
    /// field's bytes.
    /// </summary>
    public readonly double BulletRegen => __p.Double(4);
    public readonly int BulletMax => __p.Int(6);
    public readonly double WeaponSpd => __p.Double(8);
    /// <summary>
    /// Given as stored. DefaultValuesRow holds this in percent, and nothing here divides by 100, so
    /// that is left to the caller; the same goes for SuperCriDmg, TapBuffBonus and TapBuffMax.
    /// </summary>
    public readonly double CriDmg => __p.Double(10);
    public readonly double SuperCriDmg => __p.Double(12);
    public readonly double MiningTimeLimit => __p.Double(14);
    public readonly double TapBuffBonus => __p.Double(16);
    public readonly double TapBuffMax => __p.Double(18);
    public readonly int ContentExpansionTime => __p.Int(20);
    public readonly int ChallengeTimeScaleMax => __p.Int(22);

    /// <summary>
    /// The parameters follow the slot order, while the body writes in another order to save
    /// padding.
    /// </summary>
    public static Offset<MasterDefaultValues> CreateMasterDefaultValues(FlatBufferBuilder builder, double BulletRegen, int BulletMax, double WeaponSpd, double CriDmg, double SuperCriDmg, double MiningTimeLimit, double TapBuffBonus, double TapBuffMax, int ContentExpansionTime, int ChallengeTimeScaleMax)
    {
        StartMasterDefaultValues(builder);
        // The seven doubles come first, from slot 7 down to slot 0, then the three ints from slot
        // 9 down to slot 1. Mixing 8-byte and 4-byte values could force gaps for alignment.
        // Readers find a field by its slot, so this order can change without harm to them.
        AddTapBuffMax(builder, TapBuffMax);
        AddTapBuffBonus(builder, TapBuffBonus);
        AddMiningTimeLimit(builder, MiningTimeLimit);
        AddSuperCriDmg(builder, SuperCriDmg);
        AddCriDmg(builder, CriDmg);
        AddWeaponSpd(builder, WeaponSpd);
        AddBulletRegen(builder, BulletRegen);
        AddChallengeTimeScaleMax(builder, ChallengeTimeScaleMax);
        AddContentExpansionTime(builder, ContentExpansionTime);
        AddBulletMax(builder, BulletMax);
        return EndMasterDefaultValues(builder);
    }

    /// <summary>
    /// The count covers slots 0 to 9 and must exceed the highest slot used by an Add method.
    /// </summary>
    public static void StartMasterDefaultValues(FlatBufferBuilder builder) => builder.StartTable(10);
    /// <summary>
    /// EndTable writes the vtable and returns the table's place as a bare int. The typed Offset
    /// keeps it from being passed where another row type is expected.
    /// </summary>
    public static Offset<MasterDefaultValues> EndMasterDefaultValues(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Zero is the default and is left out of the table unless the builder forces defaults. The
    /// zeros passed in the other Add methods here work the same way.
    /// </summary>
    public static void AddBulletRegen(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddBulletMax(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddWeaponSpd(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddCriDmg(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddSuperCriDmg(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddMiningTimeLimit(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddTapBuffBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddTapBuffMax(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddContentExpansionTime(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddChallengeTimeScaleMax(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
}

/// <summary>What stats begin with.</summary>
public sealed class DefaultValuesRow : IRow<MasterDefaultValues>
{
    /// <summary>Bullets regained in a second.</summary>
    public double BulletRegen;
    /// <summary>
    /// The only int among the first eight fields. Write passes it second, between BulletRegen and
    /// WeaponSpd.
    /// </summary>
    public int BulletMax;
    /// <summary>Shots of the default weapon in a second.</summary>
    public double WeaponSpd;
    /// <summary>Percent.</summary>
    public double CriDmg;
    /// <summary>Percent.</summary>
    public double SuperCriDmg;
    /// <summary>Seconds.</summary>
    public double MiningTimeLimit;
    /// <summary>Percent for each stack.</summary>
    public double TapBuffBonus;
    /// <summary>Percent.</summary>
    public double TapBuffMax;
    /// <summary>Seconds that an expansion takes.</summary>
    public int ContentExpansionTime;
    /// <summary>Fastest speed of challenges.</summary>
    public int ChallengeTimeScaleMax;

    /// <summary>
    /// A single row of settings, so there is no key to look it up by.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Arguments go by position, and six doubles stand side by side from WeaponSpd to TapBuffMax.
    /// Two of them swapped would compile and store each value under the other's name, so keep this
    /// list in the order of the parameters.
    /// </summary>
    public Offset<MasterDefaultValues> Write(FlatBufferBuilder builder) => MasterDefaultValues.CreateMasterDefaultValues(
        builder,
        BulletRegen,
        BulletMax,
        WeaponSpd,
        CriDmg,
        SuperCriDmg,
        MiningTimeLimit,
        TapBuffBonus,
        TapBuffMax,
        ContentExpansionTime,
        ChallengeTimeScaleMax);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>What stats begin with.</summary>
        public MasterDefaultValues DefaultValues => _master.Row<MasterDefaultValues>(6) ?? default;
    }
}
