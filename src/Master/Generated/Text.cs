// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Every text of the game.</summary>
public struct MasterText : IRowHandle<MasterText>
{
    /// <summary>
    /// The row holds only a buffer and the position of its table in it, so copying a MasterText
    /// copies this pair and no text. Each property below reads the buffer again when it is called.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default row, because only __init binds the row to a buffer.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterText GetRootAsMasterText(ByteBuffer buffer) => GetRootAsMasterText(buffer, default);
    /// <summary>
    /// The int at the buffer's Position is the distance from there to the root table, so both are
    /// added to get an absolute position. With Position 8 and a stored 24, the table starts at 32.
    /// The row parameter is a copy of the caller's struct, so the caller has to use the returned
    /// row.
    /// </summary>
    public static MasterText GetRootAsMasterText(ByteBuffer buffer, MasterText row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Rebinds the row in place, which is why this method and __assign are not readonly while the
    /// getters are.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Binds and returns the row in one expression. MasterText is a struct, so what comes back is a
    /// copy of the row just bound.
    /// </summary>
    public MasterText __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The number is a place in the table's vtable: 4 for slot 0, then 2 more for each slot, so Ru
    /// in slot 8 is read at 4 + 2 * 8 = 20. It must match the slot that AddId writes.
    /// </summary>
    public readonly string? Id => __p.Text(4);
    /// <summary>
    /// The second argument is the element size, 1 because a FlatBuffers string is stored as UTF-8
    /// bytes. This and the array getter read the same field as Id without making a string.
    /// </summary>
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    public readonly string? Replaced => __p.Text(6);
    public readonly ArraySegment<byte>? GetReplacedBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetReplacedArray() => __p.Array<byte>(6, 1);
    public readonly string? Ko => __p.Text(8);
    public readonly ArraySegment<byte>? GetKoBytes() => __p.Bytes(8, 1);
    public readonly byte[]? GetKoArray() => __p.Array<byte>(8, 1);
    public readonly string? En => __p.Text(10);
    public readonly ArraySegment<byte>? GetEnBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetEnArray() => __p.Array<byte>(10, 1);
    public readonly string? Ja => __p.Text(12);
    public readonly ArraySegment<byte>? GetJaBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetJaArray() => __p.Array<byte>(12, 1);
    public readonly string? ZhTW => __p.Text(14);
    public readonly ArraySegment<byte>? GetZhTWBytes() => __p.Bytes(14, 1);
    public readonly byte[]? GetZhTWArray() => __p.Array<byte>(14, 1);
    public readonly string? Es => __p.Text(16);
    public readonly ArraySegment<byte>? GetEsBytes() => __p.Bytes(16, 1);
    public readonly byte[]? GetEsArray() => __p.Array<byte>(16, 1);
    public readonly string? ZhCN => __p.Text(18);
    public readonly ArraySegment<byte>? GetZhCNBytes() => __p.Bytes(18, 1);
    public readonly byte[]? GetZhCNArray() => __p.Array<byte>(18, 1);
    public readonly string? Ru => __p.Text(20);
    public readonly ArraySegment<byte>? GetRuBytes() => __p.Bytes(20, 1);
    public readonly byte[]? GetRuArray() => __p.Array<byte>(20, 1);

    /// <summary>
    /// Takes offsets of strings that are already in the builder, since FlatBuffers can't write a
    /// string while a table is open. All nine share one type, so the compiler won't notice two
    /// languages given in the wrong order.
    /// </summary>
    public static Offset<MasterText> CreateMasterText(FlatBufferBuilder builder, StringOffset Id, StringOffset Replaced, StringOffset Ko, StringOffset En, StringOffset Ja, StringOffset ZhTW, StringOffset Es, StringOffset ZhCN, StringOffset Ru)
    {
        StartMasterText(builder);
        // Fields go in from the last slot to the first. Each Add names its own slot, so the order
        // shapes the layout in the buffer but not which property reads which text.
        AddRu(builder, Ru);
        AddZhCN(builder, ZhCN);
        AddEs(builder, Es);
        AddZhTW(builder, ZhTW);
        AddJa(builder, Ja);
        AddEn(builder, En);
        AddKo(builder, Ko);
        AddReplaced(builder, Replaced);
        AddId(builder, Id);
        return EndMasterText(builder);
    }

    /// <summary>
    /// Opens room for slots 0 to 8. The count must grow with each new field, or its Add call would
    /// name a slot outside the vtable.
    /// </summary>
    public static void StartMasterText(FlatBufferBuilder builder) => builder.StartTable(9);
    /// <summary>
    /// Closes the table and writes its vtable. The offset it returns has meaning only in this same
    /// builder.
    /// </summary>
    public static Offset<MasterText> EndMasterText(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Offset 0 equals the default in the last argument, so such a field is left out of the table
    /// and takes no space for a value.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    public static void AddReplaced(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddKo(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(2, value.Value, 0);
    public static void AddEn(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddJa(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddZhTW(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(5, value.Value, 0);
    public static void AddEs(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(6, value.Value, 0);
    public static void AddZhCN(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void AddRu(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(8, value.Value, 0);
}

/// <summary>Every text of the game.</summary>
public sealed class TextRow : IRow<MasterText>
{
    /// <summary>The key, in its exact case.</summary>
    public string? Id;
    /// <summary>Another key that this one stands for.</summary>
    public string? Replaced;
    /// <summary>Korean.</summary>
    public string? Ko;
    /// <summary>English.</summary>
    public string? En;
    /// <summary>Japanese.</summary>
    public string? Ja;
    /// <summary>Traditional Chinese.</summary>
    public string? ZhTW;
    /// <summary>Spanish.</summary>
    public string? Es;
    /// <summary>Simplified Chinese.</summary>
    public string? ZhCN;
    /// <summary>Not used.</summary>
    public string? Ru;

    /// <summary>
    /// The key is the Id as it stands, so a row whose Id was never set has a null key.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates the arguments before the call, so the nine strings are written before
    /// CreateMasterText opens the table. Moving a builder.Text call between Start and End would
    /// break the nesting rule of the builder.
    /// </summary>
    public Offset<MasterText> Write(FlatBufferBuilder builder) => MasterText.CreateMasterText(
        builder,
        builder.Text(Id),
        builder.Text(Replaced),
        builder.Text(Ko),
        builder.Text(En),
        builder.Text(Ja),
        builder.Text(ZhTW),
        builder.Text(Es),
        builder.Text(ZhCN),
        builder.Text(Ru));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map below are both views made over this one table. Being readonly, it
        /// can only be set while a Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<string> _rowsOfText;

        /// <summary>Every text of the game.</summary>
        public RowList<MasterText> TextList => new(_rowsOfText);
        public RowMap<string, MasterText> TextMap => new(_rowsOfText);

        /// <summary>
        /// A lambda picks this overload and a string picks the one by key. A bare null literal fits
        /// both and does not compile, so a null key needs a variable or a cast to string.
        /// </summary>
        public MasterText GetText(Func<MasterText, bool> predicate) => TextList.Find(predicate);
        public bool TryGetText(Func<MasterText, bool> predicate, out MasterText element) => TextList.TryFind(predicate, out element);
        /// <summary>
        /// Hands the caller's list on, so a list can be supplied for the matches. Without one,
        /// FindAll receives null and supplies the list.
        /// </summary>
        public List<MasterText> FindAllText(Func<MasterText, bool> predicate, List<MasterText>? results = null) => TextList.FindAll(predicate, results);
        public MasterText GetText(string? key) => TextMap.Find(key);
        public bool TryGetText(string? key, out MasterText element) => TextMap.TryGetValue(key, out element);
    }
}
