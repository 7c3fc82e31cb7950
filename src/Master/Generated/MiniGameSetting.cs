// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Chances of the mini-games, in percent.</summary>
public struct MasterMiniGameSetting : IRowHandle<MasterMiniGameSetting>
{
    /// <summary>
    /// Set through __init or __assign; until then it is default, with no buffer to read from.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null tells that no row was assigned, as when Root.MiniGameSetting falls back to default.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMiniGameSetting GetRootAsMasterMiniGameSetting(ByteBuffer buffer) => GetRootAsMasterMiniGameSetting(buffer, default);
    /// <summary>
    /// Finds the table by adding the stored offset to where it stands: 20 at Position 0 gives 20,
    /// and 20 at Position 8 gives 28. The row parameter is a copy, so only the return value is of
    /// use to the caller.
    /// </summary>
    public static MasterMiniGameSetting GetRootAsMasterMiniGameSetting(ByteBuffer buffer, MasterMiniGameSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMiniGameSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Six doubles in slots 0 to 5 are read at offsets 4 to 14. Offsets count vtable entries of 2
    /// bytes, not the 8 bytes of each value.
    /// </summary>
    public readonly double SmashChance => __p.Double(4);
    public readonly double BrickSmithEnhanceChance => __p.Double(6);
    public readonly double BrickSmithGoldChance => __p.Double(8);
    public readonly double BrickSmithGoldEnhanceChance => __p.Double(10);
    public readonly double TakePhotoDoubleChance => __p.Double(12);
    /// <summary>
    /// Offset 14 is slot (14 - 4) / 2 = 5, which AddBombFishingDoubleChance fills.
    /// </summary>
    public readonly double BombFishingDoubleChance => __p.Double(14);

    /// <summary>
    /// With six doubles in a row the compiler can't notice a swap; named arguments help when
    /// calling this by hand.
    /// </summary>
    public static Offset<MasterMiniGameSetting> CreateMasterMiniGameSetting(FlatBufferBuilder builder, double SmashChance, double BrickSmithEnhanceChance, double BrickSmithGoldChance, double BrickSmithGoldEnhanceChance, double TakePhotoDoubleChance, double BombFishingDoubleChance)
    {
        StartMasterMiniGameSetting(builder);
        // Slots are added from 5 down to 0. All have the same size, so the order saves no padding;
        // as the builder writes from the end, it leaves the fields in slot order in memory.
        AddBombFishingDoubleChance(builder, BombFishingDoubleChance);
        AddTakePhotoDoubleChance(builder, TakePhotoDoubleChance);
        AddBrickSmithGoldEnhanceChance(builder, BrickSmithGoldEnhanceChance);
        AddBrickSmithGoldChance(builder, BrickSmithGoldChance);
        AddBrickSmithEnhanceChance(builder, BrickSmithEnhanceChance);
        AddSmashChance(builder, SmashChance);
        return EndMasterMiniGameSetting(builder);
    }

    /// <summary>
    /// Reserves slots 0 to 5; the count must grow with each new column.
    /// </summary>
    public static void StartMasterMiniGameSetting(FlatBufferBuilder builder) => builder.StartTable(6);
    /// <summary>
    /// Closes the table opened by StartMasterMiniGameSetting; the builder throws if none is open.
    /// </summary>
    public static Offset<MasterMiniGameSetting> EndMasterMiniGameSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A chance of 0 is the default and takes no room; 0.5 or 100 is written as 8 bytes.
    /// </summary>
    public static void AddSmashChance(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddBrickSmithEnhanceChance(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    public static void AddBrickSmithGoldChance(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
    public static void AddBrickSmithGoldEnhanceChance(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
    public static void AddTakePhotoDoubleChance(FlatBufferBuilder builder, double value) => builder.AddDouble(4, value, 0);
    /// <summary>
    /// The highest slot. A new column takes slot 6, so that the slots of data already written keep
    /// their meaning.
    /// </summary>
    public static void AddBombFishingDoubleChance(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
}

/// <summary>Chances of the mini-games, in percent.</summary>
public sealed class MiniGameSettingRow : IRow<MasterMiniGameSetting>
{
    /// <summary>
    /// Stored and read back as given, with no scaling in this code: 25 stays 25 and does not become
    /// 0.25.
    /// </summary>
    public double SmashChance;
    public double BrickSmithEnhanceChance;
    public double BrickSmithGoldChance;
    /// <summary>
    /// Kept apart from BrickSmithEnhanceChance in its own slot, 3 against 1, so a change to one
    /// leaves the other as it is.
    /// </summary>
    public double BrickSmithGoldEnhanceChance;
    public double TakePhotoDoubleChance;
    public double BombFishingDoubleChance;

    /// <summary>
    /// Null, as Root reaches this single row without a key.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Keep this list in step with the parameters of CreateMasterMiniGameSetting; only the order
    /// links a value to its slot.
    /// </summary>
    public Offset<MasterMiniGameSetting> Write(FlatBufferBuilder builder) => MasterMiniGameSetting.CreateMasterMiniGameSetting(
        builder,
        SmashChance,
        BrickSmithEnhanceChance,
        BrickSmithGoldChance,
        BrickSmithGoldEnhanceChance,
        TakePhotoDoubleChance,
        BombFishingDoubleChance);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Chances of the mini-games, in percent.</summary>
        public MasterMiniGameSetting MiniGameSetting => _master.Row<MasterMiniGameSetting>(90) ?? default;
    }
}
