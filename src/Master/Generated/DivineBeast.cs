// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Divine beasts.</summary>
public struct MasterDivineBeast : IRowHandle<MasterDivineBeast>
{
    /// <summary>
    /// This pair of buffer and position is the whole state of a handle. Fields are decoded from the
    /// buffer on each read, so the buffer must stay unchanged for as long as handles to it are in
    /// use.
    /// </summary>
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterDivineBeast GetRootAsMasterDivineBeast(ByteBuffer buffer) => GetRootAsMasterDivineBeast(buffer, default);
    /// <summary>
    /// The buffer starts with the distance to its root table, counted from Position rather than
    /// from the start of the array. With Position 8 and a stored 20, the table is at 28.
    /// </summary>
    public static MasterDivineBeast GetRootAsMasterDivineBeast(ByteBuffer buffer, MasterDivineBeast row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// This changes the handle it is called on and also returns a copy of it, which lets
    /// GetRootAsMasterDivineBeast do its work in one expression. Called on a temporary value, only
    /// the returned copy keeps the new position.
    /// </summary>
    public MasterDivineBeast __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// The numbers passed to the readers from here on are vtable offsets: the first two 16-bit
    /// entries of a vtable hold sizes, so slot n is at 4 + 2 * n. Id is slot 0 at 4 and BattleAtk
    /// is slot 19 at 42. Each one must match the slot its Add method writes.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    /// <summary>
    /// The element size is 1 because a string is stored as a vector of UTF-8 bytes; this gives
    /// those bytes without decoding them to a string.
    /// </summary>
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Field => __p.Int(8);
    /// <summary>
    /// The entry is stored as an int and cast back without a check, so a number with no named enum
    /// member comes through as it is.
    /// </summary>
    public readonly MasterUpgradeType TypeList(int j) => (MasterUpgradeType)__p.IntAt(10, j);
    public readonly int TypeListLength => __p.Length(10);
    public readonly ArraySegment<byte>? GetTypeListBytes() => __p.Bytes(10, 4);
    /// <summary>
    /// The element size of 4 matches the int that TypeList reads for an entry, so the enum has to
    /// keep a four-byte underlying type for both to agree.
    /// </summary>
    public readonly MasterUpgradeType[]? GetTypeListArray() => __p.Array<MasterUpgradeType>(10, 4);
    /// <summary>
    /// This number is kept as text, unlike HpLevelPow: the row class holds it as a LargeNumber and
    /// Write turns it into a string, so a reader gets the string and has to convert it. BattleHp
    /// and BattleAtk work the same way.
    /// </summary>
    public readonly string? HpMultiplier => __p.Text(12);
    public readonly ArraySegment<byte>? GetHpMultiplierBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetHpMultiplierArray() => __p.Array<byte>(12, 1);
    public readonly double HpLevelPow => __p.Double(14);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(16);
    /// <summary>
    /// ValueList, ValueUpList and TypeList are separate vectors, each with its own length. A loop
    /// that reads them by one shared index should check that index against each list, or use the
    /// SafeGet methods.
    /// </summary>
    public readonly double ValueList(int j) => __p.DoubleAt(18, j);
    public readonly int ValueListLength => __p.Length(18);
    public readonly ArraySegment<byte>? GetValueListBytes() => __p.Bytes(18, 8);
    public readonly double[]? GetValueListArray() => __p.Array<double>(18, 8);
    public readonly double ValueUpList(int j) => __p.DoubleAt(20, j);
    public readonly int ValueUpListLength => __p.Length(20);
    public readonly ArraySegment<byte>? GetValueUpListBytes() => __p.Bytes(20, 8);
    public readonly double[]? GetValueUpListArray() => __p.Array<double>(20, 8);
    public readonly int Rune => __p.Int(22);
    public readonly int SpellBook => __p.Int(24);
    public readonly double ExBonus(int j) => __p.DoubleAt(26, j);
    public readonly int ExBonusLength => __p.Length(26);
    public readonly ArraySegment<byte>? GetExBonusBytes() => __p.Bytes(26, 8);
    public readonly double[]? GetExBonusArray() => __p.Array<double>(26, 8);
    public readonly MasterUpgradeType Ex3Type => (MasterUpgradeType)__p.Int(28);
    public readonly MasterUpgradeValueType Ex3ValueType => (MasterUpgradeValueType)__p.Int(30);
    public readonly double Ex3Value => __p.Double(32);
    public readonly MasterUpgradeType Ex5Type => (MasterUpgradeType)__p.Int(34);
    public readonly MasterUpgradeValueType Ex5ValueType => (MasterUpgradeValueType)__p.Int(36);
    public readonly double Ex5Value => __p.Double(38);
    public readonly string? BattleHp => __p.Text(40);
    public readonly ArraySegment<byte>? GetBattleHpBytes() => __p.Bytes(40, 1);
    public readonly byte[]? GetBattleHpArray() => __p.Array<byte>(40, 1);
    public readonly string? BattleAtk => __p.Text(42);
    public readonly ArraySegment<byte>? GetBattleAtkBytes() => __p.Bytes(42, 1);
    public readonly byte[]? GetBattleAtkArray() => __p.Array<byte>(42, 1);

    /// <summary>
    /// The parameters follow slot order, and Write passes them by position. Neighbours of the same
    /// type, such as Rune and SpellBook or ValueList and ValueUpList, would swap without a compile
    /// error if one side were reordered. Strings and vectors must already be finished in the same
    /// builder, as only their offsets are taken here.
    /// </summary>
    public static Offset<MasterDivineBeast> CreateMasterDivineBeast(FlatBufferBuilder builder, int Id, StringOffset Name, int Field, VectorOffset TypeList, StringOffset HpMultiplier, double HpLevelPow, MasterUpgradeValueType ValueType, VectorOffset ValueList, VectorOffset ValueUpList, int Rune, int SpellBook, VectorOffset ExBonus, MasterUpgradeType Ex3Type, MasterUpgradeValueType Ex3ValueType, double Ex3Value, MasterUpgradeType Ex5Type, MasterUpgradeValueType Ex5ValueType, double Ex5Value, StringOffset BattleHp, StringOffset BattleAtk)
    {
        StartMasterDivineBeast(builder);
        // Fields are added by size, the three 8-byte doubles first and then the 4-byte ints and
        // offsets, which keeps alignment padding low. Within a size they go from the highest slot
        // to the lowest. The order doesn't affect reading, since each field is found through the
        // vtable.
        AddEx5Value(builder, Ex5Value);
        AddEx3Value(builder, Ex3Value);
        AddHpLevelPow(builder, HpLevelPow);
        AddBattleAtk(builder, BattleAtk);
        AddBattleHp(builder, BattleHp);
        AddEx5ValueType(builder, Ex5ValueType);
        AddEx5Type(builder, Ex5Type);
        AddEx3ValueType(builder, Ex3ValueType);
        AddEx3Type(builder, Ex3Type);
        AddExBonus(builder, ExBonus);
        AddSpellBook(builder, SpellBook);
        AddRune(builder, Rune);
        AddValueUpList(builder, ValueUpList);
        AddValueList(builder, ValueList);
        AddValueType(builder, ValueType);
        AddHpMultiplier(builder, HpMultiplier);
        AddTypeList(builder, TypeList);
        AddField(builder, Field);
        AddName(builder, Name);
        AddId(builder, Id);
        return EndMasterDivineBeast(builder);
    }

    /// <summary>
    /// The count must cover the highest slot used by an Add method: slots 0 to 19 make 20. A new
    /// field needs a larger count here, its own slot and the matching vtable offset in its reader.
    /// </summary>
    public static void StartMasterDivineBeast(FlatBufferBuilder builder) => builder.StartTable(20);
    /// <summary>
    /// Ending the table writes its vtable and closes it, so the builder can start the next string,
    /// vector or table only after this call.
    /// </summary>
    public static Offset<MasterDivineBeast> EndMasterDivineBeast(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default, and the builder by default leaves out a field equal to it.
    /// An Id of 0 therefore takes no space in the table and can't be told from one that was never
    /// set.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 means no string, so the field is then left out of the table.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddField(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddTypeList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(3, value.Value, 0);
    /// <summary>
    /// The arguments are element size, count and alignment. Exactly count entries must follow,
    /// added from last to first, before the vector is ended.
    /// </summary>
    public static void StartTypeListVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTypeListVector(FlatBufferBuilder builder, MasterUpgradeType[] items) => builder.Vector(items);
    public static void AddHpMultiplier(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddHpLevelPow(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    /// <summary>
    /// The enum is written as its int number, so renumbering its members changes the meaning of
    /// data already written.
    /// </summary>
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(6, (int)value, 0);
    public static void AddValueList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(7, value.Value, 0);
    public static void StartValueListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    /// <summary>
    /// Both ways of making this vector take the same array; this one also passes the element size
    /// of 8, which must match the width of a double.
    /// </summary>
    public static VectorOffset CreateValueListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddValueUpList(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(8, value.Value, 0);
    public static void StartValueUpListVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateValueUpListVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateValueUpListVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddRune(FlatBufferBuilder builder, int value) => builder.AddInt(9, value, 0);
    public static void AddSpellBook(FlatBufferBuilder builder, int value) => builder.AddInt(10, value, 0);
    public static void AddExBonus(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(11, value.Value, 0);
    public static void StartExBonusVector(FlatBufferBuilder builder, int count) => builder.StartVector(8, count, 8);
    public static VectorOffset CreateExBonusVector(FlatBufferBuilder builder, double[] items) => builder.Vector(items);
    public static VectorOffset CreateExBonusVectorBlock(FlatBufferBuilder builder, double[] items) => builder.VectorBlock(items, 8);
    public static void AddEx3Type(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(12, (int)value, 0);
    public static void AddEx3ValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(13, (int)value, 0);
    public static void AddEx3Value(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddEx5Type(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(15, (int)value, 0);
    public static void AddEx5ValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(16, (int)value, 0);
    public static void AddEx5Value(FlatBufferBuilder builder, double value) => builder.AddDouble(17, value, 0);
    public static void AddBattleHp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(18, value.Value, 0);
    public static void AddBattleAtk(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(19, value.Value, 0);
}

/// <summary>Divine beasts.</summary>
public sealed class DivineBeastRow : IRow<MasterDivineBeast>
{
    /// <summary>9001+.</summary>
    public int Id;
    /// <summary>Its picture; "name_" + this is its name.</summary>
    public string? Name;
    /// <summary>Where it lives: Field.Level.</summary>
    public int Field;
    /// <summary>The stats it raises.</summary>
    public List<MasterUpgradeType> TypeList = [];
    /// <summary>Factor on the bricks' hit points when it is caught.</summary>
    public LargeNumber? HpMultiplier;
    /// <summary>Exponent of the level's hit points.</summary>
    public double HpLevelPow;
    /// <summary>How its values work.</summary>
    public MasterUpgradeValueType ValueType;
    /// <summary>Value of each stat at level 0.</summary>
    public List<double> ValueList = [];
    /// <summary>Added for each level.</summary>
    public List<double> ValueUpList = [];
    /// <summary>Runes for a catch, times those of the level.</summary>
    public int Rune;
    /// <summary>Spell books for a catch, times those of the level.</summary>
    public int SpellBook;
    /// <summary>Factor on its values at each exceed level, from 1.</summary>
    public List<double> ExBonus = [];
    /// <summary>One more stat from exceed level 3 on.</summary>
    public MasterUpgradeType Ex3Type;
    public MasterUpgradeValueType Ex3ValueType;
    public double Ex3Value;
    /// <summary>One more stat from exceed level 5 on.</summary>
    public MasterUpgradeType Ex5Type;
    public MasterUpgradeValueType Ex5ValueType;
    public double Ex5Value;
    /// <summary>Hit points in chaos.</summary>
    public LargeNumber? BattleHp;
    /// <summary>Attack in chaos.</summary>
    public LargeNumber? BattleAtk;

    /// <summary>
    /// The key is the boxed Id, an int like the key type of the table and map in Root. It is
    /// implemented explicitly, so it is reachable only through IRow.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// C# evaluates all arguments before the call, so every string and list is written to the
    /// builder before CreateMasterDivineBeast opens the table. Moving a Text or List call between
    /// the start and end of the table would make the builder fail on nesting.
    /// </summary>
    public Offset<MasterDivineBeast> Write(FlatBufferBuilder builder) => MasterDivineBeast.CreateMasterDivineBeast(
        builder,
        Id,
        builder.Text(Name),
        Field,
        builder.List(TypeList),
        builder.Text(HpMultiplier),
        HpLevelPow,
        ValueType,
        builder.List(ValueList),
        builder.List(ValueUpList),
        Rune,
        SpellBook,
        builder.List(ExBonus),
        Ex3Type,
        Ex3ValueType,
        Ex3Value,
        Ex5Type,
        Ex5ValueType,
        Ex5Value,
        builder.Text(BattleHp),
        builder.Text(BattleAtk));
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The list and the map are both built on this one table, so a search by predicate and a
        /// lookup by key work on the same rows.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfDivineBeast;

        /// <summary>Divine beasts.</summary>
        public RowList<MasterDivineBeast> DivineBeastList => new(_rowsOfDivineBeast);
        public RowMap<int, MasterDivineBeast> DivineBeastMap => new(_rowsOfDivineBeast);

        /// <summary>
        /// The argument type picks the overload: a lambda searches the list with a test, while an
        /// int goes to the map as a key.
        /// </summary>
        public MasterDivineBeast GetDivineBeast(Func<MasterDivineBeast, bool> predicate) => DivineBeastList.Find(predicate);
        public bool TryGetDivineBeast(Func<MasterDivineBeast, bool> predicate, out MasterDivineBeast element) => DivineBeastList.TryFind(predicate, out element);
        public List<MasterDivineBeast> FindAllDivineBeast(Func<MasterDivineBeast, bool> predicate, List<MasterDivineBeast>? results = null) => DivineBeastList.FindAll(predicate, results);
        public MasterDivineBeast GetDivineBeast(int key) => DivineBeastMap.Find(key);
        public bool TryGetDivineBeast(int key, out MasterDivineBeast element) => DivineBeastMap.TryGetValue(key, out element);
    }

    /// <summary>
    /// The iterator is lazy: nothing is read until it is enumerated, and each step reads the buffer
    /// again. It works on its own copy of the handle, so reassigning the caller's variable
    /// meanwhile has no effect on it.
    /// </summary>
    public static IEnumerable<MasterUpgradeType> ForEachTypeList(this MasterDivineBeast element) { for (var i = 0; i < element.TypeListLength; i++) yield return element.TypeList(i); }
    /// <summary>
    /// value is filled in either way; out of range it is the enum member numbered 0, which may also
    /// be a real entry, so test the result and not the value.
    /// </summary>
    public static bool TryGetTypeList(this MasterDivineBeast element, int index, out MasterUpgradeType value) { value = element.SafeGetTypeList(index); return index >= 0 && index < element.TypeListLength; }
    /// <summary>
    /// Both ends are checked before TypeList is called, so a negative index or one equal to the
    /// length gives the default without touching the vector.
    /// </summary>
    public static MasterUpgradeType SafeGetTypeList(this MasterDivineBeast element, int index) => index >= 0 && index < element.TypeListLength ? element.TypeList(index) : default;
    public static MasterUpgradeType ClampedTypeList(this MasterDivineBeast element, int index) => element.TypeListLength is var length and not 0 ? element.TypeList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueList(this MasterDivineBeast element) { for (var i = 0; i < element.ValueListLength; i++) yield return element.ValueList(i); }
    public static bool TryGetValueList(this MasterDivineBeast element, int index, out double value) { value = element.SafeGetValueList(index); return index >= 0 && index < element.ValueListLength; }
    public static double SafeGetValueList(this MasterDivineBeast element, int index) => index >= 0 && index < element.ValueListLength ? element.ValueList(index) : default;
    /// <summary>
    /// An index past the end repeats the last value instead of giving 0: with three entries, index
    /// 5 reads entry 2 and index -4 reads entry 0. An empty list gives 0.
    /// </summary>
    public static double ClampedValueList(this MasterDivineBeast element, int index) => element.ValueListLength is var length and not 0 ? element.ValueList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachValueUpList(this MasterDivineBeast element) { for (var i = 0; i < element.ValueUpListLength; i++) yield return element.ValueUpList(i); }
    public static bool TryGetValueUpList(this MasterDivineBeast element, int index, out double value) { value = element.SafeGetValueUpList(index); return index >= 0 && index < element.ValueUpListLength; }
    /// <summary>
    /// Out of range gives 0, which adds nothing when the result is used as a summand.
    /// </summary>
    public static double SafeGetValueUpList(this MasterDivineBeast element, int index) => index >= 0 && index < element.ValueUpListLength ? element.ValueUpList(index) : default;
    public static double ClampedValueUpList(this MasterDivineBeast element, int index) => element.ValueUpListLength is var length and not 0 ? element.ValueUpList(Math.Clamp(index, 0, length - 1)) : default;
    public static IEnumerable<double> ForEachExBonus(this MasterDivineBeast element) { for (var i = 0; i < element.ExBonusLength; i++) yield return element.ExBonus(i); }
    public static bool TryGetExBonus(this MasterDivineBeast element, int index, out double value) { value = element.SafeGetExBonus(index); return index >= 0 && index < element.ExBonusLength; }
    /// <summary>
    /// Out of range gives 0, not 1, so a caller that multiplies by the result gets 0; TryGetExBonus
    /// tells the two cases apart.
    /// </summary>
    public static double SafeGetExBonus(this MasterDivineBeast element, int index) => index >= 0 && index < element.ExBonusLength ? element.ExBonus(index) : default;
    /// <summary>
    /// Testing the length for 0 first keeps the upper bound length - 1 from being -1, for which
    /// Math.Clamp throws.
    /// </summary>
    public static double ClampedExBonus(this MasterDivineBeast element, int index) => element.ExBonusLength is var length and not 0 ? element.ExBonus(Math.Clamp(index, 0, length - 1)) : default;
}
