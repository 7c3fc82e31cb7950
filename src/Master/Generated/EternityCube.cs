// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Sets of artifacts to hand in.</summary>
public struct MasterEternityCube : IRowHandle<MasterEternityCube>
{
    /// <summary>
    /// Position and buffer together make up the whole handle; the lists are not loaded here but
    /// read from the buffer when an accessor is called.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterEternityCube GetRootAsMasterEternityCube(ByteBuffer buffer) => GetRootAsMasterEternityCube(buffer, default);
    /// <summary>
    /// Adds the stored root offset to the place it was read from, because FlatBuffers offsets are
    /// relative. With Position 4 and a stored 20, the row lies at 24.
    /// </summary>
    public static MasterEternityCube GetRootAsMasterEternityCube(ByteBuffer buffer, MasterEternityCube row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the whole Table, so a handle that pointed at another row or another buffer keeps
    /// nothing of it.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterEternityCube __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    public readonly int Id => __p.Int(4);
    public readonly int Sort => __p.Int(6);
    public readonly int UnlockRank => __p.Int(8);
    public readonly int ArtifactCount => __p.Int(10);
    /// <summary>
    /// Artifacts and grades alternate, so artifact n is at 8 + 4 * n and its grade at 10 + 4 * n:
    /// 12 and 14 for the first pair, 28 and 30 for the fifth.
    /// </summary>
    public readonly int Artifact1 => __p.Int(12);
    /// <summary>
    /// The cast does no check: a number without a named member comes through as it is, so a switch
    /// on the grade needs a branch for unknown values.
    /// </summary>
    public readonly MasterExtendedGradeType Grade1 => (MasterExtendedGradeType)__p.Int(14);
    public readonly int Artifact2 => __p.Int(16);
    public readonly MasterExtendedGradeType Grade2 => (MasterExtendedGradeType)__p.Int(18);
    public readonly int Artifact3 => __p.Int(20);
    public readonly MasterExtendedGradeType Grade3 => (MasterExtendedGradeType)__p.Int(22);
    public readonly int Artifact4 => __p.Int(24);
    public readonly MasterExtendedGradeType Grade4 => (MasterExtendedGradeType)__p.Int(26);
    public readonly int Artifact5 => __p.Int(28);
    public readonly MasterExtendedGradeType Grade5 => (MasterExtendedGradeType)__p.Int(30);
    /// <summary>
    /// Passes j on without comparing it with TypeListLength. SafeGetTypeList, TryGetTypeList and
    /// ClampedTypeList do that first and suit an index that may be out of range.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(32, j);
    public readonly int TypeListLength => __p.Length(32);
    /// <summary>
    /// The 4 is the size of one element, the int behind the enum, so three elements take 12 bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(32, 4);
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(32, 4);
    public readonly MasterUpgradeValueType ValueTypeList(int j) => (MasterUpgradeValueType)__p.IntAt(34, j);
    /// <summary>
    /// Each of the three lists carries its own length. An index checked against TypeListLength has
    /// to be checked again before it is used on this list or on ValueList.
    /// </summary>
    public readonly int ValueTypeListLength => __p.Length(34);
    public readonly ArraySegment<byte>? GetValueTypeListBytes() => __p.Bytes(34, 4);
    public readonly MasterUpgradeValueType[]? GetValueTypeListArray() => __p.Array<MasterUpgradeValueType>(34, 4);
    public readonly double ValueList(int j) => __p.DoubleAt(36, j);
    public readonly int ValueListLength => __p.Length(36);
    /// <summary>
    /// The element size is 8 here, not 4, because the list holds doubles; three values take 24
    /// bytes.
    /// </summary>
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(36, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(36, 8);

    /// <summary>
    /// The three lists come as offsets and must be finished in the builder beforehand, as
    /// FlatBuffers does not allow a vector to be built inside an open table. All three have the
    /// type VectorOffset, so swapping them compiles but makes readers take one list for another.
    /// </summary>
    public static Offset<MasterEternityCube> CreateMasterEternityCube(FlatBufferBuilder builder, int Id, int Sort, int UnlockRank, int ArtifactCount, int Artifact1, MasterExtendedGradeType Grade1, int Artifact2, MasterExtendedGradeType Grade2, int Artifact3, MasterExtendedGradeType Grade3, int Artifact4, MasterExtendedGradeType Grade4, int Artifact5, MasterExtendedGradeType Grade5, VectorOffset TypeList, VectorOffset ValueTypeList, VectorOffset ValueList)
    {
        StartMasterEternityCube(builder);
        // Fields go in from the highest slot down. All of them take 4 bytes, a list being stored
        // as an offset, so there is no larger group to put first, even though ValueList itself
        // holds doubles.
        AddValueList(builder, ValueList);
        AddValueTypeList(builder, ValueTypeList);
        AddTypeList(builder, TypeList);
        AddGrade5(builder, Grade5);
        AddArtifact5(builder, Artifact5);
        AddGrade4(builder, Grade4);
        AddArtifact4(builder, Artifact4);
        AddGrade3(builder, Grade3);
        AddArtifact3(builder, Artifact3);
        AddGrade2(builder, Grade2);
        AddArtifact2(builder, Artifact2);
        AddGrade1(builder, Grade1);
        AddArtifact1(builder, Artifact1);
        AddArtifactCount(builder, ArtifactCount);
        AddUnlockRank(builder, UnlockRank);
        AddSort(builder, Sort);
        AddId(builder, Id);
        return EndMasterEternityCube(builder);
    }

    /// <summary>
    /// Slots 0 to 16. The last one, ValueList, is read at 4 + 2 * 16 = 36.
    /// </summary>
    public static void StartMasterEternityCube(FlatBufferBuilder builder) => builder.StartTable(17);
    public static Offset<MasterEternityCube> EndMasterEternityCube(FlatBufferBuilder builder) => new(builder.EndTable());

    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    public static void AddSort(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
    public static void AddUnlockRank(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddArtifactCount(FlatBufferBuilder builder, int value) => builder.AddInt(3, value, 0);
    public static void AddArtifact1(FlatBufferBuilder builder, int value) => builder.AddInt(4, value, 0);
    /// <summary>
    /// The enum is stored as an int, and the grade accessor casts it back. Renumbering the enum's
    /// members would change the meaning of data already written.
    /// </summary>
    public static void AddGrade1(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(5, (int)value, 0);
    public static void AddArtifact2(FlatBufferBuilder builder, int value) => builder.AddInt(6, value, 0);
    public static void AddGrade2(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(7, (int)value, 0);
    public static void AddArtifact3(FlatBufferBuilder builder, int value) => builder.AddInt(8, value, 0);
    public static void AddGrade3(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(9, (int)value, 0);
    public static void AddArtifact4(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddGrade4(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(11, (int)value, 0);
    public static void AddArtifact5(FlatBufferBuilder builder, int value) => builder.AddInt(12, value, 0);
    public static void AddGrade5(FlatBufferBuilder builder, MasterExtendedGradeType value) => builder.AddInt(13, (int)value, 0);
    /// <summary>
    /// An offset of 0 stands for no vector; it equals the default, so the field is then left out.
    /// </summary>
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(14, value.Value, 0);
    /// <summary>
    /// For filling a vector by hand: element size, count, alignment. FlatBuffers builds backwards,
    /// so elements must be added from last to first, the vector ended, and only then the table
    /// started.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddValueTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(15, value.Value, 0);
    public static void StartValueTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateValueTypeListVector(FlatBufferBuilder builder, MasterUpgradeValueType[] items) => builder.Vector(items);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(16, value.Value, 0);
    /// <summary>
    /// Doubles need 8 bytes each and an alignment of 8, where the two enum lists use 4 for both.
    /// </summary>
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Takes the same array as CreateValueListVector but also passes the element size, which must
    /// stay 8 for doubles.
    /// </summary>
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
}

/// <summary>Sets of artifacts to hand in.</summary>
public sealed class EternityCubeRow : IRow<MasterEternityCube>
{
    /// <summary>From 1 without gaps; "name_eternity_cube_" + this is its name.</summary>
    public int Id;
    /// <summary>Not used.</summary>
    public int Sort;
    public int UnlockRank;
    /// <summary>How many of the five are asked for, at least 1.</summary>
    public int ArtifactCount;
    /// <summary>Artifact.Id.</summary>
    public int Artifact1;
    /// <summary>
    /// Belongs to Artifact1, as each later grade belongs to the artifact with the same number.
    /// Unset, it is the enum's zero value.
    /// </summary>
    public MasterExtendedGradeType Grade1;
    public int Artifact2;
    public MasterExtendedGradeType Grade2;
    public int Artifact3;
    public MasterExtendedGradeType Grade3;
    public int Artifact4;
    public MasterExtendedGradeType Grade4;
    public int Artifact5;
    public MasterExtendedGradeType Grade5;
    /// <summary>The stats that the full cube raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>How each value works.</summary>
    public List<MasterUpgradeValueType> ValueTypeList = [];
    /// <summary>Value of each stat.</summary>
    public List<double> ValueList = [];

    /// <summary>
    /// Explicitly implemented, so it is seen through IRow alone. It must name the same field that
    /// the map uses as its int key.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// The arguments run from left to right before the call: the three lists are built one after
    /// another, and CreateMasterEternityCube then starts the table with no vector left open.
    /// </summary>
    public Offset<MasterEternityCube> Write(FlatBufferBuilder builder) => MasterEternityCube.CreateMasterEternityCube(
        builder,
        Id,
        Sort,
        UnlockRank,
        ArtifactCount,
        Artifact1,
        Grade1,
        Artifact2,
        Grade2,
        Artifact3,
        Grade3,
        Artifact4,
        Grade4,
        Artifact5,
        Grade5,
        builder.List(TypeList),
        builder.List(ValueTypeList),
        builder.List(ValueList));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table behind both the list and the map, so that searching by predicate and by key
        /// covers the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfEternityCube;

        /// <summary>Sets of artifacts to hand in.</summary>
        public RowList<MasterEternityCube> EternityCubeList => new(_rowsOfEternityCube);
        public RowMap<int, MasterEternityCube> EternityCubeMap => new(_rowsOfEternityCube);

        /// <summary>
        /// Takes the route over the list, as a predicate says nothing about the key. With a known
        /// Id, the overload with an int goes through the map.
        /// </summary>
        public MasterEternityCube GetEternityCube(Func<MasterEternityCube, bool> predicate) => EternityCubeList.Find(predicate);
        public bool TryGetEternityCube(Func<MasterEternityCube, bool> predicate, out MasterEternityCube element) => EternityCubeList.TryFind(predicate, out element);
        public List<MasterEternityCube> FindAllEternityCube(Func<MasterEternityCube, bool> predicate, List<MasterEternityCube>? results = null) => EternityCubeList.FindAll(predicate, results);
        public MasterEternityCube GetEternityCube(int key) => EternityCubeMap.Find(key);
        public bool TryGetEternityCube(int key, out MasterEternityCube element) => EternityCubeMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// An iterator: nothing is read until the caller enumerates, and each new pass starts again at
    /// 0. It keeps its own copy of the handle but still reads from the shared buffer.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterEternityCube element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// Sets value in both cases, to default when the index is out of range. The range is tested
    /// again for the result because default may also be a stored value. With three elements, 2
    /// gives true, while 3 and -1 give false.
    /// </summary>
    public static bool TryGetTypeList(this MasterEternityCube element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    public static MasterUpgradeType SafeGetTypeList(this MasterEternityCube element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    /// <summary>
    /// Moves the index to the nearest end: with three elements, 7 reads element 2 and -1 reads
    /// element 0. The test for 0 must come first, because Math.Clamp throws when its upper bound,
    /// here length - 1 = -1, is below the lower one.
    /// </summary>
    public static MasterUpgradeType ClampedTypeList(this MasterEternityCube element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<MasterUpgradeValueType> ForEachValueTypeList(this MasterEternityCube element) { for (var i = 0; i < element.ValueTypeListLength; i++) yield return element.ValueTypeList(i); }
    public static bool TryGetValueTypeList(this MasterEternityCube element, int index, out MasterUpgradeValueType value) { value = element.SafeGetValueTypeList(index); return index >= 0 && index < element.ValueTypeListLength; }
    /// <summary>
    /// An index out of range gives the enum's zero value, which looks the same as a stored zero;
    /// use TryGetValueTypeList where that matters.
    /// </summary>
    public static MasterUpgradeValueType SafeGetValueTypeList(this MasterEternityCube element, int index) => index >= 0 && index < element.ValueTypeListLength ? element.ValueTypeList(index) : default;
    public static MasterUpgradeValueType ClampedValueTypeList(this MasterEternityCube element, int index) => element.ValueTypeListLength is var length and not 0 ? element.ValueTypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterEternityCube element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterEternityCube element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    /// <summary>
    /// Gives 0 outside the list. That suits a sum, where a missing value should add nothing, but as
    /// a factor it would wipe out the product.
    /// </summary>
    public static double SafeGetValueList(this MasterEternityCube element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// Past the end it repeats the last value: for 5, 10 and 20, index 9 gives 20. An empty list
    /// gives 0.
    /// </summary>
    public static double ClampedValueList(this MasterEternityCube element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
}
