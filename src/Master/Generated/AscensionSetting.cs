// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Training for ascension.</summary>
public struct MasterAscensionSetting : IRowHandle<MasterAscensionSetting>
{
    /// <summary>
    /// Where the single row lies. Getters go back to the buffer through it every time, so keep a
    /// value in a local variable if a loop needs it often.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Check this for null to learn whether the row exists, because Root.AscensionSetting turns a
    /// failed lookup into a default handle.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterAscensionSetting GetRootAsMasterAscensionSetting(ByteBuffer buffer) => GetRootAsMasterAscensionSetting(buffer, default);
    /// <summary>
    /// Adds Position because the stored offset counts from its own place, not from the start of the
    /// buffer.
    /// </summary>
    public static MasterAscensionSetting GetRootAsMasterAscensionSetting(ByteBuffer buffer, MasterAscensionSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterAscensionSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Holds slot 0 and so must stay: without it TrainingSpeed would move from 6 to 4, and existing
    /// data would be misread.
    /// </summary>
    public readonly double Bonus => __p.Double(4);
    public readonly double TrainingSpeed => __p.Double(6);
    public readonly double TrainingSpeedUp => __p.Double(8);

    /// <summary>
    /// Three doubles in a row, so the compiler can't catch a speed swapped with its factor.
    /// </summary>
    public static Offset<MasterAscensionSetting> CreateMasterAscensionSetting(FlatBufferBuilder builder, double Bonus, double TrainingSpeed, double TrainingSpeedUp)
    {
        StartMasterAscensionSetting(builder);
        // Added from the highest slot down. As all the fields are 8 bytes, no sorting by size is
        // needed.
        AddTrainingSpeedUp(builder, TrainingSpeedUp);
        AddTrainingSpeed(builder, TrainingSpeed);
        AddBonus(builder, Bonus);
        return EndMasterAscensionSetting(builder);
    }

    /// <summary>
    /// Slots 0 to 2, one for each Add method.
    /// </summary>
    public static void StartMasterAscensionSetting(FlatBufferBuilder builder) => builder.StartTable(3);
    public static Offset<MasterAscensionSetting> EndMasterAscensionSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddBonus(FlatBufferBuilder builder, double value) => builder.AddDouble(0, value, 0);
    public static void AddTrainingSpeed(FlatBufferBuilder builder, double value) => builder.AddDouble(1, value, 0);
    /// <summary>
    /// Slot 2, read at 4 + 4 = 8. A factor of 1 is stored, while 0 is the default and is left out.
    /// </summary>
    public static void AddTrainingSpeedUp(FlatBufferBuilder builder, double value) => builder.AddDouble(2, value, 0);
}

/// <summary>Training for ascension.</summary>
public sealed class AscensionSettingRow : IRow<MasterAscensionSetting>
{
    /// <summary>Not used.</summary>
    public double Bonus;
    /// <summary>Progress in a second at level 1.</summary>
    public double TrainingSpeed;
    /// <summary>Factor for each further level.</summary>
    public double TrainingSpeedUp;

    /// <summary>
    /// No key, since Root exposes one row and neither a list nor a map.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Passes the doubles unchanged, in the order of their slots.
    /// </summary>
    public Offset<MasterAscensionSetting> Write(FlatBufferBuilder builder) => MasterAscensionSetting.CreateMasterAscensionSetting(
        builder,
        Bonus,
        TrainingSpeed,
        TrainingSpeedUp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Training for ascension.</summary>
        public MasterAscensionSetting AscensionSetting => _master.Row<MasterAscensionSetting>(64) ?? default;
    }
}
