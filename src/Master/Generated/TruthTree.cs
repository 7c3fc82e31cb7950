// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
public struct MasterTruthTree : IRowHandle<MasterTruthTree>
{
    /// <summary>
    /// Pairs the buffer with the table's position in it. The getters read through it on demand, so
    /// the buffer's bytes must stay in place and unchanged for as long as a handle is in use.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle, which has no table assigned, so it tells an empty handle from a
    /// bound one.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterTruthTree GetRootAsMasterTruthTree(ByteBuffer buffer) => GetRootAsMasterTruthTree(buffer, default);
    /// <summary>
    /// The int at Position is the distance from there to the root table, hence the sum: with
    /// Position 8 and a stored 16, the table starts at 24. The row argument is a copy of the
    /// caller's struct, so only the returned handle is bound.
    /// </summary>
    public static MasterTruthTree GetRootAsMasterTruthTree(ByteBuffer buffer, MasterTruthTree row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// The position is absolute in the buffer, not relative to buffer.Position.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Binds the struct it is called on and returns a copy. Called on a readonly field it would
    /// bind only a temporary, so keep the result.
    /// </summary>
    public MasterTruthTree __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The argument is a vtable offset, 4 + 2 × slot, because a vtable opens with two 2-byte sizes.
    /// Id is slot 0, so 4; Circle is slot 3, so 10; ValueList is slot 12, so 28. A getter must
    /// match the slot in its Add method, or it reads another field.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly int X => __p.Int(6);
    public readonly int Y => __p.Int(8);
    public readonly int Circle => __p.Int(10);
    public readonly int Number => __p.Int(12);
    public readonly bool Left => __p.Bool(14);
    public readonly bool Right => __p.Bool(16);
    public readonly bool Up => __p.Bool(18);
    public readonly bool Down => __p.Bool(20);
    /// <summary>
    /// The cast checks nothing: a stored number without a member in the enum comes through as it
    /// is.
    /// </summary>
    public readonly MasterStandardGradeType Grade => (MasterStandardGradeType)__p.Int(22);
    /// <summary>
    /// Index j is one stat: the same j in ValueTypeList and ValueList belongs to it. There is no
    /// range check here; the TryGet, SafeGet and Clamped helpers in M test the index first.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(24, j);
    public readonly int TypeListLength => __p.Length(24);
    /// <summary>
    /// The 4 is the size of one entry in bytes, as in StartTypeListVector, so 3 entries are 12
    /// bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(24, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(24, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(26, j);
    public readonly int ValueTypeListLength => __p.Length(26);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(26, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(26, 4);
    public readonly double ValueList(int j) => __p.DoubleAt(28, j);
    public readonly int ValueListLength => __p.Length(28);
    /// <summary>
    /// Doubles take 8 bytes, so this list passes 8 where the enum lists pass 4.
    /// </summary>
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(28, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(28, 8);

    /// <summary>
    /// The three vectors must already be finished in this same builder, since FlatBuffers can't
    /// build a vector while a table is open.
    /// </summary>
    public static Offset<MasterTruthTree> CreateMasterTruthTree(FlatBufferBuilder builder, int Id, int X, int Y, int Circle, int Number, bool Left, bool Right, bool Up, bool Down, MasterStandardGradeType Grade, VectorOffset TypeList, VectorOffset ValueTypeList, VectorOffset ValueList)
    {
        StartMasterTruthTree(builder);
        // Ordered by size: the 4-byte offsets and ints first, the 1-byte flags last, which keeps
        // alignment padding low. The slot number, not this order, decides which field is which.
        AddValueList(builder, ValueList);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddGrade(builder, Grade);
        AddNumber(builder, Number);
        AddCircle(builder, Circle);
        AddY(builder, Y);
        AddX(builder, X);
        AddId(builder, Id);
        AddDown(builder, Down);
        AddUp(builder, Up);
        AddRight(builder, Right);
        AddLeft(builder, Left);
        return EndMasterTruthTree(builder);
    }

    /// <summary>
    /// 13 slots, numbered 0 to 12. A new field needs a higher count here, or the builder rejects
    /// its slot.
    /// </summary>
    public static void StartMasterTruthTree(FlatBufferBuilder builder) => builder.StartTable(13);
    public static Offset<MasterTruthTree> EndMasterTruthTree(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// Slot, value, default. A value equal to the default isn't written unless the builder's
    /// ForceDefaults is on, so a reader must give 0 for an absent field. Slots are part of the data
    /// format: renumbering them makes data built earlier read wrongly.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddX(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddY(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddCircle(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddNumber(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    public static void AddLeft(FlatBufferBuilder builder, bool value) => builder.AddBool(5, value, false);
    public static void AddRight(FlatBufferBuilder builder, bool value) => builder.AddBool(6, value, false);
    public static void AddUp(FlatBufferBuilder builder, bool value) => builder.AddBool(7, value, false);
    public static void AddDown(FlatBufferBuilder builder, bool value) => builder.AddBool(8, value, false);
    public static void AddGrade(FlatBufferBuilder builder, MasterStandardGradeType value) => builder.AddInt(9, (int)value, 0);
    /// <summary>
    /// Offset 0 stands for no vector, and the field is then left out.
    /// </summary>
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(10, value.Value, 0);
    /// <summary>
    /// Entry size, count, alignment. To fill it by hand, add the entries from last to first, then
    /// call EndVector, because the builder writes backwards; do all of it before
    /// StartMasterTruthTree.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(12, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
public sealed class TruthTreeRow : IRow<MasterTruthTree>
{
    /// <summary>14000 + 100 × Circle + Number; the centre 14001.</summary>
    public int Id;
    /// <summary>Column, from 0.</summary>
    public int X;
    /// <summary>Row, from 0.</summary>
    public int Y;
    /// <summary>0 for the centre, then 1 to 8.</summary>
    public int Circle;
    /// <summary>1 to 8 × Circle.</summary>
    public int Number;
    /// <summary>Linked to its left neighbour; set both ends.</summary>
    public bool Left;
    /// <summary>
    /// A link between side neighbours is stored twice: true here goes with Left on the row to the
    /// right. Write copies the flags without comparing the two rows.
    /// </summary>
    public bool Right;
    /// <summary>
    /// Goes with Down on the row at the other end of the link.
    /// </summary>
    public bool Up;
    public bool Down;
    /// <summary>Its look: Common, Rare, Epic or Legendary.</summary>
    public MasterStandardGradeType Grade;
    /// <summary>The stats it raises; none for the centre.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>Value of each stat.</summary>
    public List<double> ValueList = [];

    /// <summary>
    /// Boxes the int, so two keys must be compared with Equals; == on object would compare
    /// references.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates arguments before the call, so the three vectors are complete before
    /// CreateMasterTruthTree opens its table. The lengths of the lists aren't compared.
    /// </summary>
    public Offset<MasterTruthTree> Write(FlatBufferBuilder builder) => MasterTruthTree.CreateMasterTruthTree(
        builder,
        Id,
        X,
        Y,
        Circle,
        Number,
        Left,
        Right,
        Up,
        Down,
        Grade,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        builder.List(ValueList));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// Both the list and the map view are built on it. Being readonly, it can only be set while
        /// Root is constructed.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfTruthTree;

        /// <summary>Nodes on square rings, the first above the centre, then clockwise.</summary>
        public RowList<MasterTruthTree> TruthTreeList => new(_rowsOfTruthTree);
        /// <summary>
        /// Keyed by Id: circle 3, number 5 is 14000 + 300 + 5 = 14305. Number stays at or below 64,
        /// so circles can't overlap.
        /// </summary>
        public RowMap<int, MasterTruthTree> TruthTreeMap => new(_rowsOfTruthTree);

        /// <summary>
        /// Goes through the list with a predicate; when the Id is known, the int overload uses the
        /// map instead.
        /// </summary>
        public MasterTruthTree GetTruthTree(Func<MasterTruthTree, bool> predicate) => TruthTreeList.Find(predicate);
        public bool TryGetTruthTree(Func<MasterTruthTree, bool> predicate, out MasterTruthTree element) => TruthTreeList.TryFind(predicate, out element);
        public List<MasterTruthTree> FindAllTruthTree(Func<MasterTruthTree, bool> predicate, List<MasterTruthTree>? results = null) => TruthTreeList.FindAll(predicate, results);
        public MasterTruthTree GetTruthTree(int key) => TruthTreeMap.Find(key);
        public bool TryGetTruthTree(int key, out MasterTruthTree element) => TruthTreeMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// Lazy: nothing is read before enumeration starts, and the length is read again at each step.
    /// An empty list yields nothing.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterTruthTree element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// SafeGetTypeList sets the value on both paths: with 3 entries, index 3 gives default and
    /// false. The bool is what tells a stored 0 from a bad index.
    /// </summary>
    public static bool TryGetTypeList(this MasterTruthTree element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    public static MasterUpgradeType SafeGetTypeList(this MasterTruthTree element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// A bad index takes the nearest end: with 3 entries, -1 reads entry 0 and 7 reads entry 2.
    /// Length 0 is tested first because Math.Clamp throws when its upper bound, then -1, is below
    /// the lower one.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterTruthTree element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterTruthTree element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterTruthTree element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterTruthTree element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterTruthTree element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterTruthTree element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterTruthTree element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    public static double SafeGetValueList(this MasterTruthTree element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// If this list is shorter than TypeList, further stats get its last value: with 2 values,
    /// index 2 reads entry 1.
    /// </summary>
    public static double ClampedValueList(this MasterTruthTree element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
}
