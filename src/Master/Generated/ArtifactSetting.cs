// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Dissolving and merging.</summary>
public struct MasterArtifactSetting : IRowHandle<MasterArtifactSetting>
{
    /// <summary>
    /// Buffer and position of one table. The properties below read through it on each access, so
    /// the handle holds no numbers of its own, and a change to the buffer's bytes shows in later
    /// reads.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null for a default handle, whose table was never set. Root.ArtifactSetting returns such a
    /// handle when Row gives null, so this tells a missing row from one filled with zeros.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterArtifactSetting GetRootAsMasterArtifactSetting(ByteBuffer buffer) => GetRootAsMasterArtifactSetting(buffer, default);
    /// <summary>
    /// The int at Position is a distance counted from that same place, so Position is added back:
    /// with Position 8 and 40 stored there, the table starts at 48. The row comes in by value, so
    /// only the returned handle is set, not the caller's variable.
    /// </summary>
    public static MasterArtifactSetting GetRootAsMasterArtifactSetting(ByteBuffer buffer, MasterArtifactSetting row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Takes the start of the table itself, counted from the start of the buffer, not the place of
    /// an offset that leads to it. Both parts are replaced, so one handle can be moved from row to
    /// row.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Sets this handle in place and also returns a copy of it, which lets the root getter set and
    /// return in one expression.
    /// </summary>
    public MasterArtifactSetting __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The argument is a place in the table's vtable, not in its data: 4 + 2 × slot, because two
    /// 2-byte sizes come first. DsCommon has slot 0 and so 4; the last field has slot 22 and so 48.
    /// Each number must agree with the slot in the matching Add method, or a field reads its
    /// neighbour's value.
    /// </summary>
    public readonly int DsCommon => __p.Int(4);
    public readonly int DsSuperior => __p.Int(6);
    public readonly int DsRare => __p.Int(8);
    public readonly int DsHeroic => __p.Int(10);
    public readonly int DsHeroicPlus => __p.Int(12);
    public readonly int DsEpic => __p.Int(14);
    public readonly int DsEpicPlus => __p.Int(16);
    public readonly int DsLegend => __p.Int(18);
    public readonly int DsLegendPlus => __p.Int(20);
    public readonly int DsLegendPlus2 => __p.Int(22);
    /// <summary>
    /// Slot 10, so 4 + 20 = 24. This grade has tokens only, while the two after it have a token and
    /// a prism field each.
    /// </summary>
    public readonly int DsMysticToken => __p.Int(24);
    public readonly int DsMysticPlusToken => __p.Int(26);
    public readonly int DsMysticPlusPrism => __p.Int(28);
    public readonly int DsMysticPlus2Token => __p.Int(30);
    public readonly int DsMysticPlus2Prism => __p.Int(32);
    /// <summary>
    /// The merge values follow in the same table, from slot 15: 4 + 30 = 34.
    /// </summary>
    public readonly int MergeEpicPlus => __p.Int(34);
    public readonly int MergeLegend => __p.Int(36);
    public readonly int MergeLegendPlus => __p.Int(38);
    public readonly int MergeLegendPlus2 => __p.Int(40);
    public readonly int MergeMysticToken => __p.Int(42);
    public readonly int MergeMysticPrism => __p.Int(44);
    public readonly int MergeMysticPlusToken => __p.Int(46);
    public readonly int MergeMysticPlusPrism => __p.Int(48);

    /// <summary>
    /// All values are ints, so two swapped arguments still compile and show only as wrong numbers.
    /// The parameters follow the slots, which is the order Write passes them in.
    /// </summary>
    public static Offset<MasterArtifactSetting> CreateMasterArtifactSetting(FlatBufferBuilder builder, int DsCommon, int DsSuperior, int DsRare, int DsHeroic, int DsHeroicPlus, int DsEpic, int DsEpicPlus, int DsLegend, int DsLegendPlus, int DsLegendPlus2, int DsMysticToken, int DsMysticPlusToken, int DsMysticPlusPrism, int DsMysticPlus2Token, int DsMysticPlus2Prism, int MergeEpicPlus, int MergeLegend, int MergeLegendPlus, int MergeLegendPlus2, int MergeMysticToken, int MergeMysticPrism, int MergeMysticPlusToken, int MergeMysticPlusPrism)
    {
        // Opens the table. FlatBuffers doesn't let tables or strings nest, so nothing else may be
        // started on this builder before the End call.
        StartMasterArtifactSetting(builder);
        // Fields are added from the last slot to the first because the builder fills its buffer
        // from the back, which leaves DsCommon in front. Readers find a field through its slot, so
        // the order changes the layout but not the values.
        AddMergeMysticPlusPrism(builder, MergeMysticPlusPrism);
        AddMergeMysticPlusToken(builder, MergeMysticPlusToken);
        AddMergeMysticPrism(builder, MergeMysticPrism);
        AddMergeMysticToken(builder, MergeMysticToken);
        AddMergeLegendPlus2(builder, MergeLegendPlus2);
        AddMergeLegendPlus(builder, MergeLegendPlus);
        AddMergeLegend(builder, MergeLegend);
        AddMergeEpicPlus(builder, MergeEpicPlus);
        AddDsMysticPlus2Prism(builder, DsMysticPlus2Prism);
        AddDsMysticPlus2Token(builder, DsMysticPlus2Token);
        AddDsMysticPlusPrism(builder, DsMysticPlusPrism);
        AddDsMysticPlusToken(builder, DsMysticPlusToken);
        AddDsMysticToken(builder, DsMysticToken);
        AddDsLegendPlus2(builder, DsLegendPlus2);
        AddDsLegendPlus(builder, DsLegendPlus);
        AddDsLegend(builder, DsLegend);
        AddDsEpicPlus(builder, DsEpicPlus);
        AddDsEpic(builder, DsEpic);
        AddDsHeroicPlus(builder, DsHeroicPlus);
        AddDsHeroic(builder, DsHeroic);
        AddDsRare(builder, DsRare);
        AddDsSuperior(builder, DsSuperior);
        AddDsCommon(builder, DsCommon);
        // Writes the vtable that ties slots to data, or reuses an equal one. The result has
        // meaning only in this builder.
        return EndMasterArtifactSetting(builder);
    }

    /// <summary>
    /// Count of slots, 0 to 22. A further field needs 24 here, as the builder rejects a slot at or
    /// above the count.
    /// </summary>
    public static void StartMasterArtifactSetting(FlatBufferBuilder builder) => builder.StartTable(23);
    /// <summary>
    /// Wraps the plain int from EndTable in a typed offset, so the compiler stops a row of another
    /// table from being passed in its place.
    /// </summary>
    public static Offset<MasterArtifactSetting> EndMasterArtifactSetting(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default: a value of 0 is not stored unless the builder forces
    /// defaults, so a field set to 0 and one never added look alike. The default must match what
    /// the reader gives for an empty slot.
    /// </summary>
    public static void AddDsCommon(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddDsSuperior(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddDsRare(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddDsHeroic(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddDsHeroicPlus(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddDsEpic(FlatBufferBuilder builder, int value) => builder.AddInt(5, value, 0);
    public static void AddDsEpicPlus(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddDsLegend(FlatBufferBuilder builder, int value) => builder.AddInt(7, value, 0);
    public static void AddDsLegendPlus(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddDsLegendPlus2(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddDsMysticToken(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddDsMysticPlusToken(FlatBufferBuilder builder, int value) => builder.AddInt(11, value, 0);
    public static void AddDsMysticPlusPrism(FlatBufferBuilder builder, int value) => builder.AddInt(12, value, 0);
    public static void AddDsMysticPlus2Token(FlatBufferBuilder builder, int value) => builder.AddInt(13, value, 0);
    public static void AddDsMysticPlus2Prism(FlatBufferBuilder builder, int value) => builder.AddInt(14, value, 0);
    public static void AddMergeEpicPlus(FlatBufferBuilder builder, int value) => builder.AddInt(15, value, 0);
    public static void AddMergeLegend(FlatBufferBuilder builder, int value) => builder.AddInt(16, value, 0);
    public static void AddMergeLegendPlus(FlatBufferBuilder builder, int value) => builder.AddInt(17, value, 0);
    public static void AddMergeLegendPlus2(FlatBufferBuilder builder, int value) => builder.AddInt(18, value, 0);
    public static void AddMergeMysticToken(FlatBufferBuilder builder, int value) => builder.AddInt(19, value, 0);
    public static void AddMergeMysticPrism(FlatBufferBuilder builder, int value) => builder.AddInt(20, value, 0);
    public static void AddMergeMysticPlusToken(FlatBufferBuilder builder, int value) => builder.AddInt(21, value, 0);
    /// <summary>
    /// Highest slot, one below the count given to StartTable, and read back at 4 + 44 = 48.
    /// </summary>
    public static void AddMergeMysticPlusPrism(FlatBufferBuilder builder, int value) => builder.AddInt(22, value, 0);
}

/// <summary>Dissolving and merging.</summary>
public sealed class ArtifactSettingRow : IRow<MasterArtifactSetting>
{
    /// <summary>Prism crystals for a dissolved artifact, by grade.</summary>
    public int DsCommon;
    /// <summary>
    /// Prism crystals too, as are the fields down to DsLegendPlus2.
    /// </summary>
    public int DsSuperior;
    public int DsRare;
    public int DsHeroic;
    public int DsHeroicPlus;
    public int DsEpic;
    public int DsEpicPlus;
    public int DsLegend;
    public int DsLegendPlus;
    public int DsLegendPlus2;
    /// <summary>Mystic tokens for a dissolved mystic one.</summary>
    public int DsMysticToken;
    public int DsMysticPlusToken;
    /// <summary>Prism stones beside the tokens.</summary>
    public int DsMysticPlusPrism;
    public int DsMysticPlus2Token;
    /// <summary>Prism stones beside the tokens.</summary>
    public int DsMysticPlus2Prism;
    /// <summary>Prism crystals for merging artifacts of the grade.</summary>
    public int MergeEpicPlus;
    /// <summary>
    /// Prism crystals as for MergeEpicPlus. The unit changes with MergeLegendPlus2.
    /// </summary>
    public int MergeLegend;
    public int MergeLegendPlus;
    /// <summary>Prism stones.</summary>
    public int MergeLegendPlus2;
    /// <summary>Mystic tokens.</summary>
    public int MergeMysticToken;
    /// <summary>Prism stones beside the tokens.</summary>
    public int MergeMysticPrism;
    /// <summary>Mystic tokens.</summary>
    public int MergeMysticPlusToken;
    /// <summary>Prism stones beside the tokens.</summary>
    public int MergeMysticPlusPrism;

    /// <summary>
    /// Null because this table has no key: Root fetches its single row by a fixed number. Being
    /// explicit, the member is seen only through IRow.
    /// </summary>
    object? IRow.Key => null;

    /// <summary>
    /// Turns the editable row into a table in the builder, which must have no table open. Arguments
    /// go by position, so a new field must take the same place here and in the Create method.
    /// </summary>
    public Offset<MasterArtifactSetting> Write(FlatBufferBuilder builder) => MasterArtifactSetting.CreateMasterArtifactSetting(
        builder,
        DsCommon,
        DsSuperior,
        DsRare,
        DsHeroic,
        DsHeroicPlus,
        DsEpic,
        DsEpicPlus,
        DsLegend,
        DsLegendPlus,
        DsLegendPlus2,
        DsMysticToken,
        DsMysticPlusToken,
        DsMysticPlusPrism,
        DsMysticPlus2Token,
        DsMysticPlus2Prism,
        MergeEpicPlus,
        MergeLegend,
        MergeLegendPlus,
        MergeLegendPlus2,
        MergeMysticToken,
        MergeMysticPrism,
        MergeMysticPlusToken,
        MergeMysticPlusPrism);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>Dissolving and merging.</summary>
        public MasterArtifactSetting ArtifactSetting => _master.Row<MasterArtifactSetting>(66) ?? default;
    }
}
