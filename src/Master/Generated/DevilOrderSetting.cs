// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The devil order.</summary>
public struct MasterDevilOrderSetting : IRowHandle<MasterDevilOrderSetting>
{
    /// <summary>
    /// Buffer and start of the settings table. The struct can be passed around cheaply, but it is
    /// of use only as long as the buffer keeps its contents.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null shows that no settings row is bound, as happens when _master.Row returns null and
    /// Root.DevilOrderSetting falls back to default.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDevilOrderSetting GetRootAsMasterDevilOrderSetting(ByteBuffer buffer) => GetRootAsMasterDevilOrderSetting(buffer, default);
    /// <summary>
    /// The root offset is relative, so the buffer's position is added back: position 8 and a stored
    /// 48 give a table at 56. This lets a row be read from a buffer whose data doesn't begin at 0.
    /// </summary>
    public static MasterDevilOrderSetting GetRootAsMasterDevilOrderSetting(ByteBuffer buffer, MasterDevilOrderSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes this struct and returns it as well. Called on a copy, it leaves the first struct
    /// unbound, so use the return value.
    /// </summary>
    public MasterDevilOrderSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets run from 4 for slot 0 to 24 for slot 10 in steps of 2. They are places in the vtable
    /// and not in the data, so strings, ints and doubles all take one step.
    /// </summary>
    public readonly int MaxRank => __p.Int(4);
    /// <summary>
    /// A large number kept as text; it has to be parsed before it is used in a calculation.
    /// RankExpSoul is stored in the same way.
    /// </summary>
    public readonly string? RankExpSciencePoint => __p.Text(6);
    /// <summary>
    /// Gives the text's UTF-8 bytes without making a string. The element size is 1, and the result
    /// is nullable, so allow for a row without this field.
    /// </summary>
    public readonly ArraySegment<byte>? GetRankExpSciencePointBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetRankExpSciencePointArray() => __p.Array<byte>(6, 1);
    /// <summary>
    /// Read on its own, as stored: RankExpSciencePoint doesn't have it applied. The same holds for
    /// RankExpSoul and its two companions, RankExpSoulUp and RankExpSoulUpPow.
    /// </summary>
    public readonly double RankExpSciencePointUp => __p.Double(8);
    public readonly string? RankExpSoul => __p.Text(10);
    public readonly ArraySegment<byte>? GetRankExpSoulBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetRankExpSoulArray() => __p.Array<byte>(10, 1);
    public readonly double RankExpSoulUp => __p.Double(12);
    public readonly double RankExpSoulUpPow => __p.Double(14);
    public readonly double RankBonus => __p.Double(16);
    public readonly int MaxUpgradeLevel => __p.Int(18);
    public readonly double RankUpgradeValue => __p.Double(20);
    public readonly double BrickUpgradeValue => __p.Double(22);
    public readonly double DivineBeastUpgradeValue => __p.Double(24);

    /// <summary>
    /// Both StringOffset arguments must come from strings finished before this call, since the
    /// builder allows no string to be created inside an open table.
    /// </summary>
    public static Offset<MasterDevilOrderSetting> CreateMasterDevilOrderSetting(FlatBufferBuilder builder, int MaxRank, StringOffset RankExpSciencePoint, double RankExpSciencePointUp, StringOffset RankExpSoul, double RankExpSoulUp, double RankExpSoulUpPow, double RankBonus, int MaxUpgradeLevel, double RankUpgradeValue, double BrickUpgradeValue, double DivineBeastUpgradeValue)
    {
        StartMasterDevilOrderSetting(builder);
        // The seven doubles are written first, from slot 10 down to slot 2, so that they sit
        // together on 8-byte boundaries.
        AddDivineBeastUpgradeValue(builder, DivineBeastUpgradeValue);
        AddBrickUpgradeValue(builder, BrickUpgradeValue);
        AddRankUpgradeValue(builder, RankUpgradeValue);
        AddRankBonus(builder, RankBonus);
        AddRankExpSoulUpPow(builder, RankExpSoulUpPow);
        AddRankExpSoulUp(builder, RankExpSoulUp);
        AddRankExpSciencePointUp(builder, RankExpSciencePointUp);
        // From here on come the 4-byte values: slot 7, the two string offsets in slots 3 and 1,
        // and slot 0. An offset is as wide as an int, so the four pack without gaps between them.
        AddMaxUpgradeLevel(builder, MaxUpgradeLevel);
        AddRankExpSoul(builder, RankExpSoul);
        AddRankExpSciencePoint(builder, RankExpSciencePoint);
        AddMaxRank(builder, MaxRank);
        return EndMasterDevilOrderSetting(builder);
    }

    /// <summary>
    /// Room for slots 0 to 10. A twelfth field would need 12 here, slot 11 in its Add method and
    /// read offset 26. Slots already in use should keep their numbers, because stored data is read
    /// by them.
    /// </summary>
    public static void StartMasterDevilOrderSetting(FlatBufferBuilder builder) => builder.StartTable(11);
    public static Offset<MasterDevilOrderSetting> EndMasterDevilOrderSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddMaxRank(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// Takes the place of a finished string. If the offset is 0, the field is left out of the
    /// table.
    /// </summary>
    public static void AddRankExpSciencePoint(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddRankExpSciencePointUp(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddRankExpSoul(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddRankExpSoulUp(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    public static void AddRankExpSoulUpPow(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddRankBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    /// <summary>
    /// Slot 7 lies between doubles, but the slot number sets only the vtable entry; the int itself
    /// is written after them.
    /// </summary>
    public static void AddMaxUpgradeLevel(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddRankUpgradeValue(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    /// <summary>
    /// A 0 equals the default and is not stored unless the builder forces defaults, so a 0 that was
    /// set on purpose looks the same in the data as a field never added.
    /// </summary>
    public static void AddBrickUpgradeValue(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddDivineBeastUpgradeValue(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
}

/// <summary>The devil order.</summary>
public sealed class DevilOrderSettingRow : IRow<MasterDevilOrderSetting>
{
    /// <summary>
    /// The first argument of Write and, with MaxUpgradeLevel, one of two ints in the row.
    /// </summary>
    public int MaxRank;
    /// <summary>Science points for a rank.</summary>
    public LargeNumber? RankExpSciencePoint;
    /// <summary>
    /// Goes with RankExpSciencePoint, but as a double and not a LargeNumber, so it is stored in
    /// binary and not as text.
    /// </summary>
    public double RankExpSciencePointUp;
    /// <summary>Soul for a rank.</summary>
    public LargeNumber? RankExpSoul;
    /// <summary>
    /// Followed in Write by RankExpSoulUpPow and RankBonus, doubles too, so a wrong order among the
    /// three would go unnoticed by the compiler.
    /// </summary>
    public double RankExpSoulUp;
    public double RankExpSoulUpPow;
    /// <summary>Factor for each rank.</summary>
    public double RankBonus;
    /// <summary>Highest level of every order.</summary>
    public int MaxUpgradeLevel;
    /// <summary>Factor on power for each level.</summary>
    public double RankUpgradeValue;
    /// <summary>Divides the hit points of bricks for each level.</summary>
    public double BrickUpgradeValue;
    /// <summary>Divides the hit points of divine beasts for each level.</summary>
    public double DivineBeastUpgradeValue;

    /// <summary>
    /// Null because the settings are one row, fetched as a whole through Root.DevilOrderSetting.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// C# evaluates arguments from left to right before the call, so both builder.Text calls have
    /// finished their strings by the time the table is started. The rest are passed as they are,
    /// and by position, so the list must keep the parameters' order.
    /// </summary>
    public Offset<MasterDevilOrderSetting> Write(FlatBufferBuilder builder) => MasterDevilOrderSetting.CreateMasterDevilOrderSetting(
        builder,
        MaxRank,
        builder.Text(RankExpSciencePoint),
        RankExpSciencePointUp,
        builder.Text(RankExpSoul),
        RankExpSoulUp,
        RankExpSoulUpPow,
        RankBonus,
        MaxUpgradeLevel,
        RankUpgradeValue,
        BrickUpgradeValue,
        DivineBeastUpgradeValue);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>The devil order.</summary>
        public MasterDevilOrderSetting DevilOrderSetting => _master.Row<MasterDevilOrderSetting>(50) ?? default;
    }
}
