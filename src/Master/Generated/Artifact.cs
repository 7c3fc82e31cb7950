// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Artifacts; each kind has a mystic cube with nine slots.</summary>
public struct MasterArtifact : IRowHandle<MasterArtifact>
{
    /// <summary>
    /// The whole state of a handle: a buffer and a position in it. Copies of the handle read the
    /// same bytes. In a default handle the buffer is null, which FieldReaders takes as "all fields
    /// absent".
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null only in the empty handle, so it tells a missing row from one whose fields are all 0.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterArtifact GetRootAsMasterArtifact(ByteBuffer buffer) => GetRootAsMasterArtifact(buffer, default);
    /// <summary>
    /// The first number of the buffer is the distance to the root row: with Position 0 and 24
    /// stored there, the row is at 24. The row comes by value, so the caller's variable stays as it
    /// is and the result must be used.
    /// </summary>
    public static MasterArtifact GetRootAsMasterArtifact(ByteBuffer buffer, MasterArtifact row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Only sets place and buffer; nothing is read until a property is asked.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Returns the handle after setting it, so that it can be called on a temporary value, as RowAt
    /// does with default(T).
    /// </summary>
    public MasterArtifact __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// A slot is 4 + 2 * the field's number, so Id with number 0 has slot 4 and MysticValue with
    /// number 23 has slot 50. The numbers must match those in the Add methods below, or a property
    /// reads another field.
    /// </summary>
    public readonly int Id => __p.Int(4);
    /// <summary>
    /// In a MasterBuffer the text is decoded once and then kept; null if the row has none.
    /// </summary>
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// A view of the UTF-8 bytes in the shared buffer, without a copy; writing to it would change
    /// the text for all readers.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    /// <summary>
    /// A new array at each call, which the caller may change.
    /// </summary>
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Sort => __p.Int(8);
    /// <summary>
    /// The cast checks nothing: a number without a name in the enumeration passes through, and an
    /// absent field gives the value 0.
    /// </summary>
    public readonly MasterUpgradeType Type => (MasterUpgradeType)__p.Int(10);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(12);
    /// <summary>
    /// One slot of eight bytes for each grade, from 14 to 38. An absent value and a stored 0 can't
    /// be told apart.
    /// </summary>
    public readonly double ValueCommon => __p.Double(14);
    public readonly double ValueSuperior => __p.Double(16);
    public readonly double ValueRare => __p.Double(18);
    public readonly double ValueHeroic => __p.Double(20);
    public readonly double ValueHeroicPlus => __p.Double(22);
    public readonly double ValueEpic => __p.Double(24);
    public readonly double ValueEpicPlus => __p.Double(26);
    public readonly double ValueLegend => __p.Double(28);
    public readonly double ValueLegendPlus => __p.Double(30);
    public readonly double ValueLegendPlus2 => __p.Double(32);
    public readonly double ValueMystic => __p.Double(34);
    public readonly double ValueMysticPlus => __p.Double(36);
    public readonly double ValueMysticPlus2 => __p.Double(38);
    /// <summary>
    /// This stat and the two fields after it use the numbers 18 to 20, so slots 40 to 44.
    /// </summary>
    public readonly MasterUpgradeType LegendType => (MasterUpgradeType)__p.Int(40);
    public readonly MasterUpgradeValueType LegendValueType => (MasterUpgradeValueType)__p.Int(42);
    public readonly double LegendValue => __p.Double(44);
    public readonly MasterUpgradeType MysticType => (MasterUpgradeType)__p.Int(46);
    public readonly MasterUpgradeValueType MysticValueType => (MasterUpgradeValueType)__p.Int(48);
    public readonly double MysticValue => __p.Double(50);

    /// <summary>
    /// Long runs of parameters share the type double, so two swapped arguments would still compile;
    /// keep to the order of the fields. Name must be written to the builder before the call, since
    /// no text can be begun once the table is started.
    /// </summary>
    public static Offset<MasterArtifact> CreateMasterArtifact(FlatBufferBuilder builder, int Id, StringOffset Name, int Sort, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double ValueCommon, double ValueSuperior, double ValueRare, double ValueHeroic, double ValueHeroicPlus, double ValueEpic, double ValueEpicPlus, double ValueLegend, double ValueLegendPlus, double ValueLegendPlus2, double ValueMystic, double ValueMysticPlus, double ValueMysticPlus2, MasterUpgradeType LegendType, MasterUpgradeValueType LegendValueType, double LegendValue, MasterUpgradeType MysticType, MasterUpgradeValueType MysticValueType, double MysticValue)
    {
        StartMasterArtifact(builder);
        // The eight-byte values go in first and the four-byte ones after them, which keeps the
        // padding for alignment small. Within each width the last field comes first, as the buffer
        // grows towards its front. Readers don't depend on this order, because the table's index
        // records where each field lies.
        AddMysticValue(builder, MysticValue);
        AddLegendValue(builder, LegendValue);
        AddValueMysticPlus2(builder, ValueMysticPlus2);
        AddValueMysticPlus(builder, ValueMysticPlus);
        AddValueMystic(builder, ValueMystic);
        AddValueLegendPlus2(builder, ValueLegendPlus2);
        AddValueLegendPlus(builder, ValueLegendPlus);
        AddValueLegend(builder, ValueLegend);
        AddValueEpicPlus(builder, ValueEpicPlus);
        AddValueEpic(builder, ValueEpic);
        AddValueHeroicPlus(builder, ValueHeroicPlus);
        AddValueHeroic(builder, ValueHeroic);
        AddValueRare(builder, ValueRare);
        AddValueSuperior(builder, ValueSuperior);
        AddValueCommon(builder, ValueCommon);
        // From here on each field takes four bytes, also the offset of the name.
        AddMysticValueType(builder, MysticValueType);
        AddMysticType(builder, MysticType);
        AddLegendValueType(builder, LegendValueType);
        AddLegendType(builder, LegendType);
        AddValueType(builder, ValueType);
        AddType(builder, Type);
        AddSort(builder, Sort);
        AddName(builder, Name);
        AddId(builder, Id);
        // Closes the table and writes its index; the offset it returns is what a list of rows
        // stores.
        return EndMasterArtifact(builder);
    }

    /// <summary>
    /// 24 is the number of fields, with the numbers 0 to 23, and must grow with them. Each start
    /// needs its end before another table, text or list is begun.
    /// </summary>
    public static void StartMasterArtifact(FlatBufferBuilder builder) => builder.StartTable(24);
    /// <summary>
    /// Wraps the plain offset in the row's type, so that it can't be mixed up with that of another
    /// table.
    /// </summary>
    public static Offset<MasterArtifact> EndMasterArtifact(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The arguments are the field's number, the value and the default. A value equal to the
    /// default isn't written, and the reader gives 0 for the absent field, so an Id of 0 comes back
    /// as 0 without taking space.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// A missing text has the offset 0, is left out like any default, and reads as null.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    /// <summary>
    /// Stored as a four-byte int, which is the width that the property reads at slot 10.
    /// </summary>
    public static void AddType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(3, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(4, (int)value, 0);
    /// <summary>
    /// Eight bytes, to be read with Double at slot 14; a reader of another width would take the
    /// wrong bytes.
    /// </summary>
    public static void AddValueCommon(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddValueSuperior(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddValueRare(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddValueHeroic(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddValueHeroicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddValueEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddValueEpicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddValueLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddValueLegendPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddValueLegendPlus2(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddValueMystic(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddValueMysticPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(16, value, 0);
    public static void AddValueMysticPlus2(FlatBufferBuilder builder, double value) => builder.AddDouble(17, value, 0);
    /// <summary>
    /// Number 18 gives slot 4 + 2 * 18 = 40, where LegendType reads it.
    /// </summary>
    public static void AddLegendType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(18, (int)value, 0);
    public static void AddLegendValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(19, (int)value, 0);
    public static void AddLegendValue(FlatBufferBuilder builder, double value) => builder.AddDouble(20, value, 0);
    public static void AddMysticType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(21, (int)value, 0);
    public static void AddMysticValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(22, (int)value, 0);
    /// <summary>
    /// The last number, one less than the count given to StartTable.
    /// </summary>
    public static void AddMysticValue(FlatBufferBuilder builder, double value) => builder.AddDouble(23, value, 0);
}

/// <summary>Artifacts; each kind has a mystic cube with nine slots.</summary>
public sealed class ArtifactRow : IRow<MasterArtifact>
{
    /// <summary>15001+.</summary>
    public int Id;
    /// <summary>Its icon; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Order in lists of a stat's sources.</summary>
    public int Sort;
    /// <summary>The stat that each slot raises.</summary>
    public MasterUpgradeType Type;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value of a slot, by the grade in it.</summary>
    public double ValueCommon;
    /// <summary>
    /// A grade that is left unset stays 0, takes no space in the buffer and reads as 0.
    /// </summary>
    public double ValueSuperior;
    public double ValueRare;
    public double ValueHeroic;
    public double ValueHeroicPlus;
    public double ValueEpic;
    public double ValueEpicPlus;
    public double ValueLegend;
    public double ValueLegendPlus;
    public double ValueLegendPlus2;
    public double ValueMystic;
    public double ValueMysticPlus;
    public double ValueMysticPlus2;
    /// <summary>One more stat for each slot from Legendary on.</summary>
    public MasterUpgradeType LegendType;
    public MasterUpgradeValueType LegendValueType;
    public double LegendValue;
    /// <summary>One more stat for each slot from Mystic on.</summary>
    public MasterUpgradeType MysticType;
    public MasterUpgradeValueType MysticValueType;
    public double MysticValue;

    /// <summary>
    /// Returned as a boxed int, and only through the interface, so that tables of different key
    /// types can be listed alike.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so the name is in the buffer before
    /// CreateMasterArtifact starts the table. The arguments go by position and must follow the
    /// order of the fields.
    /// </summary>
    public Offset<MasterArtifact> Write(FlatBufferBuilder builder) => MasterArtifact.CreateMasterArtifact(
        builder,
        Id,
        builder.Text(Name),
        Sort,
        Type,
        ValueType,
        ValueCommon,
        ValueSuperior,
        ValueRare,
        ValueHeroic,
        ValueHeroicPlus,
        ValueEpic,
        ValueEpicPlus,
        ValueLegend,
        ValueLegendPlus,
        ValueLegendPlus2,
        ValueMystic,
        ValueMysticPlus,
        ValueMysticPlus2,
        LegendType,
        LegendValueType,
        LegendValue,
        MysticType,
        MysticValueType,
        MysticValue);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Set by the constructor that StoreCode.Root emits. List and map both read from this one
        /// table, so they show the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfArtifact;

        /// <summary>Artifacts; each kind has a mystic cube with nine slots.</summary>
        public RowList<MasterArtifact> ArtifactList => new(_rowsOfArtifact);
        /// <summary>
        /// Each access wraps the same row table anew; the rows themselves aren't copied.
        /// </summary>
        public RowMap<int, MasterArtifact> ArtifactMap => new(_rowsOfArtifact);

        /// <summary>
        /// The argument decides between the two overloads: a predicate asks the list, an int asks
        /// the map by Id.
        /// </summary>
        public MasterArtifact GetArtifact(Func<MasterArtifact, bool> predicate) => ArtifactList.Find(predicate);
        public bool TryGetArtifact(Func<MasterArtifact, bool> predicate, out MasterArtifact element) => ArtifactList.TryFind(predicate, out element);
        /// <summary>
        /// The results list is optional and is handed on to the row list as it is.
        /// </summary>
        public List<MasterArtifact> FindAllArtifact(Func<MasterArtifact, bool> predicate, List<MasterArtifact>? results = null) => ArtifactList.FindAll(predicate, results);
        public MasterArtifact GetArtifact(int key) => ArtifactMap.Find(key);
        /// <summary>
        /// Goes through the map like GetArtifact(int), but also tells by its result whether the key
        /// was found.
        /// </summary>
        public bool TryGetArtifact(int key, out MasterArtifact element) => ArtifactMap.TryGetValue(key, out element);
    }
}
