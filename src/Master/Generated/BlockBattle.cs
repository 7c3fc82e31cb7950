// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Monsters of the chaos and Lagrange challenges.</summary>
public struct MasterBlockBattle : IRowHandle<MasterBlockBattle>
{
    /// <summary>
    /// Where this row lies: a buffer and a position in it. The struct holds nothing else, so it is
    /// cheap to copy, and its copies read the same bytes.
    /// </summary>
    private Table __p;

    /// <summary>
    /// A default MasterBlockBattle has no buffer and gives null here.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterBlockBattle GetRootAsMasterBlockBattle(ByteBuffer buffer) => GetRootAsMasterBlockBattle(buffer, default);
    /// <summary>
    /// Follows the relative offset stored at buffer.Position to the root table: with Position 0 and
    /// a stored 32, the row is at 32. It fills its own copy of the row argument and returns that
    /// copy.
    /// </summary>
    public static MasterBlockBattle GetRootAsMasterBlockBattle(ByteBuffer buffer, MasterBlockBattle row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Replaces the whole view, position and buffer together, so a position is not paired with the
    /// buffer of an earlier row.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Changes the variable it is called on and also returns a copy, which lets one variable be
    /// pointed at row after row and lets GetRootAsMasterBlockBattle be a single expression.
    /// </summary>
    public MasterBlockBattle __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Offsets into the vtable run from 4 in steps of 2, in slot order: Id is slot 0 at 4, and
    /// LagrangeDropRuinShard is slot 26 at 4 + 2 * 26 = 56. A wrong offset reads another field's
    /// bytes without a compile error.
    /// </summary>
    public readonly int Id => __p.Int(4);
    public readonly string? Name => __p.Text(6);
    public readonly ArraySegment<byte>? GetNameBytes() => __p.Bytes(6, 1);
    public readonly byte[]? GetNameArray() => __p.Array<byte>(6, 1);
    public readonly int Field => __p.Int(8);
    /// <summary>
    /// The row's LargeNumber, stored as a string by Write; it needs parsing before any arithmetic.
    /// The same goes for BattleAtk and the two Lagrange stats.
    /// </summary>
    public readonly string? BattleHp => __p.Text(10);
    public readonly ArraySegment<byte>? GetBattleHpBytes() => __p.Bytes(10, 1);
    public readonly byte[]? GetBattleHpArray() => __p.Array<byte>(10, 1);
    public readonly string? BattleAtk => __p.Text(12);
    public readonly ArraySegment<byte>? GetBattleAtkBytes() => __p.Bytes(12, 1);
    public readonly byte[]? GetBattleAtkArray() => __p.Array<byte>(12, 1);
    /// <summary>
    /// Weights for one draw among no drop and the artifact grades, so a single number means
    /// something only against the sum of the group. With None 6, Common 3, Superior 1 and the rest
    /// 0, Common has 3 parts in 10.
    /// </summary>
    public readonly double DropArtifactNone => __p.Double(14);
    public readonly double DropArtifactCommon => __p.Double(16);
    public readonly double DropArtifactSuperior => __p.Double(18);
    public readonly double DropArtifactRare => __p.Double(20);
    public readonly double DropArtifactHeroic => __p.Double(22);
    public readonly double DropArtifactHeroicPlus => __p.Double(24);
    public readonly double DropArtifactEpic => __p.Double(26);
    public readonly double DropArtifactEpicPlus => __p.Double(28);
    public readonly double DropArtifactLegend => __p.Double(30);
    /// <summary>
    /// From here the scale changes: this and DropRuinShard are chances from 0 to 1, not weights, so
    /// they don't belong in the sum of the group above.
    /// </summary>
    public readonly double DropMap => __p.Double(32);
    public readonly double DropRuinShard => __p.Double(34);
    /// <summary>
    /// Absent when the monster has no Lagrange stage, so a missing text here is a valid state that
    /// readers have to allow for.
    /// </summary>
    public readonly string? LagrangeBattleHp => __p.Text(36);
    public readonly ArraySegment<byte>? GetLagrangeBattleHpBytes() => __p.Bytes(36, 1);
    public readonly byte[]? GetLagrangeBattleHpArray() => __p.Array<byte>(36, 1);
    public readonly string? LagrangeBattleAtk => __p.Text(38);
    public readonly ArraySegment<byte>? GetLagrangeBattleAtkBytes() => __p.Bytes(38, 1);
    public readonly byte[]? GetLagrangeBattleAtkArray() => __p.Array<byte>(38, 1);
    /// <summary>
    /// The gear group has no Common or Superior grade, so its slots don't run parallel to the
    /// artifact ones: None is slot 5 there and 18 here, 13 apart, but Rare is slot 8 there and 19
    /// here, 11 apart. Don't reach one group from the other by adding a fixed number.
    /// </summary>
    public readonly double DropDGearNone => __p.Double(40);
    public readonly double DropDGearRare => __p.Double(42);
    public readonly double DropDGearHeroic => __p.Double(44);
    public readonly double DropDGearHeroicPlus => __p.Double(46);
    public readonly double DropDGearEpic => __p.Double(48);
    public readonly double DropDGearEpicPlus => __p.Double(50);
    public readonly double DropDGearLegend => __p.Double(52);
    public readonly double LagrangeDropMap => __p.Double(54);
    public readonly double LagrangeDropRuinShard => __p.Double(56);

    /// <summary>
    /// The strings must be finished in the builder before this call, because FlatBuffers allows no
    /// string to be started while a table is open. The long run of double parameters gives no help
    /// from the compiler: two swapped neighbours still build and store the wrong drop rates.
    /// </summary>
    public static Offset<MasterBlockBattle> CreateMasterBlockBattle(FlatBufferBuilder builder, int Id, StringOffset Name, int Field, StringOffset BattleHp, StringOffset BattleAtk, double DropArtifactNone, double DropArtifactCommon, double DropArtifactSuperior, double DropArtifactRare, double DropArtifactHeroic, double DropArtifactHeroicPlus, double DropArtifactEpic, double DropArtifactEpicPlus, double DropArtifactLegend, double DropMap, double DropRuinShard, StringOffset LagrangeBattleHp, StringOffset LagrangeBattleAtk, double DropDGearNone, double DropDGearRare, double DropDGearHeroic, double DropDGearHeroicPlus, double DropDGearEpic, double DropDGearEpicPlus, double DropDGearLegend, double LagrangeDropMap, double LagrangeDropRuinShard)
    {
        StartMasterBlockBattle(builder);
        // Doubles are added first, from the highest slot down, and the 4-byte ints and offsets
        // after them from AddLagrangeBattleAtk on. Grouping by size saves padding; the slot
        // number, not the order of these calls, decides which field a value becomes.
        AddLagrangeDropRuinShard(builder, LagrangeDropRuinShard);
        AddLagrangeDropMap(builder, LagrangeDropMap);
        AddDropDGearLegend(builder, DropDGearLegend);
        AddDropDGearEpicPlus(builder, DropDGearEpicPlus);
        AddDropDGearEpic(builder, DropDGearEpic);
        AddDropDGearHeroicPlus(builder, DropDGearHeroicPlus);
        AddDropDGearHeroic(builder, DropDGearHeroic);
        AddDropDGearRare(builder, DropDGearRare);
        AddDropDGearNone(builder, DropDGearNone);
        AddDropRuinShard(builder, DropRuinShard);
        AddDropMap(builder, DropMap);
        AddDropArtifactLegend(builder, DropArtifactLegend);
        AddDropArtifactEpicPlus(builder, DropArtifactEpicPlus);
        AddDropArtifactEpic(builder, DropArtifactEpic);
        AddDropArtifactHeroicPlus(builder, DropArtifactHeroicPlus);
        AddDropArtifactHeroic(builder, DropArtifactHeroic);
        AddDropArtifactRare(builder, DropArtifactRare);
        AddDropArtifactSuperior(builder, DropArtifactSuperior);
        AddDropArtifactCommon(builder, DropArtifactCommon);
        AddDropArtifactNone(builder, DropArtifactNone);
        AddLagrangeBattleAtk(builder, LagrangeBattleAtk);
        AddLagrangeBattleHp(builder, LagrangeBattleHp);
        AddBattleAtk(builder, BattleAtk);
        AddBattleHp(builder, BattleHp);
        AddField(builder, Field);
        AddName(builder, Name);
        AddId(builder, Id);
        // Closing the table writes its vtable and gives the offset by which a parent or a vector
        // can refer to this row.
        return EndMasterBlockBattle(builder);
    }

    /// <summary>
    /// The builder reserves vtable room for 27 slots, numbered 0 to 26. The count has to stay one
    /// above the highest slot used by the Add methods.
    /// </summary>
    public static void StartMasterBlockBattle(FlatBufferBuilder builder) => builder.StartTable(27);
    public static Offset<MasterBlockBattle> EndMasterBlockBattle(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// The last argument is the default. The builder normally leaves out a value equal to it, so
    /// the reading side must give 0 for an absent field or a stored 0 would come back as something
    /// else.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, int value) => builder.AddInt(0, value, 0);
    /// <summary>
    /// An offset of 0 stands for no string and equals the default, so the slot stays empty.
    /// </summary>
    public static void AddName(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(1, value.Value, 0);
    public static void AddField(FlatBufferBuilder builder, int value) => builder.AddInt(2, value, 0);
    public static void AddBattleHp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(3, value.Value, 0);
    public static void AddBattleAtk(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(4, value.Value, 0);
    public static void AddDropArtifactNone(FlatBufferBuilder builder, double value) => builder.AddDouble(5, value, 0);
    public static void AddDropArtifactCommon(FlatBufferBuilder builder, double value) => builder.AddDouble(6, value, 0);
    public static void AddDropArtifactSuperior(FlatBufferBuilder builder, double value) => builder.AddDouble(7, value, 0);
    public static void AddDropArtifactRare(FlatBufferBuilder builder, double value) => builder.AddDouble(8, value, 0);
    public static void AddDropArtifactHeroic(FlatBufferBuilder builder, double value) => builder.AddDouble(9, value, 0);
    public static void AddDropArtifactHeroicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(10, value, 0);
    public static void AddDropArtifactEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(11, value, 0);
    public static void AddDropArtifactEpicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(12, value, 0);
    public static void AddDropArtifactLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(13, value, 0);
    public static void AddDropMap(FlatBufferBuilder builder, double value) => builder.AddDouble(14, value, 0);
    public static void AddDropRuinShard(FlatBufferBuilder builder, double value) => builder.AddDouble(15, value, 0);
    public static void AddLagrangeBattleHp(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(16, value.Value, 0);
    public static void AddLagrangeBattleAtk(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(17, value.Value, 0);
    /// <summary>
    /// Slot numbers are part of the stored format: giving an existing field another slot makes data
    /// already written read back under the wrong name.
    /// </summary>
    public static void AddDropDGearNone(FlatBufferBuilder builder, double value) => builder.AddDouble(18, value, 0);
    public static void AddDropDGearRare(FlatBufferBuilder builder, double value) => builder.AddDouble(19, value, 0);
    public static void AddDropDGearHeroic(FlatBufferBuilder builder, double value) => builder.AddDouble(20, value, 0);
    public static void AddDropDGearHeroicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(21, value, 0);
    public static void AddDropDGearEpic(FlatBufferBuilder builder, double value) => builder.AddDouble(22, value, 0);
    public static void AddDropDGearEpicPlus(FlatBufferBuilder builder, double value) => builder.AddDouble(23, value, 0);
    public static void AddDropDGearLegend(FlatBufferBuilder builder, double value) => builder.AddDouble(24, value, 0);
    public static void AddLagrangeDropMap(FlatBufferBuilder builder, double value) => builder.AddDouble(25, value, 0);
    public static void AddLagrangeDropRuinShard(FlatBufferBuilder builder, double value) => builder.AddDouble(26, value, 0);
}

/// <summary>Monsters of the chaos and Lagrange challenges.</summary>
public sealed class BlockBattleRow : IRow<MasterBlockBattle>
{
    /// <summary>Its brick: Block.Id.</summary>
    public int Id;
    /// <summary>Its entity template.</summary>
    public string? Name;
    /// <summary>The chaos stage, and the field that sets the Lagrange stage.</summary>
    public int Field;
    /// <summary>Hit points in chaos.</summary>
    public LargeNumber? BattleHp;
    /// <summary>Attack in chaos.</summary>
    public LargeNumber? BattleAtk;
    /// <summary>Weight of dropping no artifact.</summary>
    public double DropArtifactNone;
    /// <summary>Weight of each grade.</summary>
    public double DropArtifactCommon;
    /// <summary>
    /// This and the grades that follow are weights in the same draw as DropArtifactNone, so raising
    /// one lowers the share of the others.
    /// </summary>
    public double DropArtifactSuperior;
    public double DropArtifactRare;
    public double DropArtifactHeroic;
    public double DropArtifactHeroicPlus;
    public double DropArtifactEpic;
    public double DropArtifactEpicPlus;
    public double DropArtifactLegend;
    /// <summary>Chance of a map, 0 to 1.</summary>
    public double DropMap;
    /// <summary>Chance of a ruin shard, 0 to 1.</summary>
    public double DropRuinShard;
    /// <summary>Hit points in Lagrange; absent: no Lagrange stage.</summary>
    public LargeNumber? LagrangeBattleHp;
    /// <summary>Attack in Lagrange.</summary>
    public LargeNumber? LagrangeBattleAtk;
    /// <summary>Weight of dropping no gear.</summary>
    public double DropDGearNone;
    /// <summary>Weight of each grade.</summary>
    public double DropDGearRare;
    /// <summary>
    /// Shares one draw with DropDGearNone and the other gear grades; the artifact weights are a
    /// separate group.
    /// </summary>
    public double DropDGearHeroic;
    public double DropDGearHeroicPlus;
    public double DropDGearEpic;
    public double DropDGearEpicPlus;
    public double DropDGearLegend;
    /// <summary>Chance of a map, 0 to 1.</summary>
    public double LagrangeDropMap;
    /// <summary>Chance of a ruin shard, 0 to 1.</summary>
    public double LagrangeDropRuinShard;

    /// <summary>
    /// This is the Id of the brick, so the same int finds the brick through BlockMap and its
    /// monster through BlockBattleMap.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Arguments go by position and must keep the parameter order of CreateMasterBlockBattle. The
    /// builder.Text calls run while the arguments are evaluated, before the table is opened, as
    /// FlatBuffers requires.
    /// </summary>
    public Offset<MasterBlockBattle> Write(FlatBufferBuilder builder) => MasterBlockBattle.CreateMasterBlockBattle(
        builder,
        Id,
        builder.Text(Name),
        Field,
        builder.Text(BattleHp),
        builder.Text(BattleAtk),
        DropArtifactNone,
        DropArtifactCommon,
        DropArtifactSuperior,
        DropArtifactRare,
        DropArtifactHeroic,
        DropArtifactHeroicPlus,
        DropArtifactEpic,
        DropArtifactEpicPlus,
        DropArtifactLegend,
        DropMap,
        DropRuinShard,
        builder.Text(LagrangeBattleHp),
        builder.Text(LagrangeBattleAtk),
        DropDGearNone,
        DropDGearRare,
        DropDGearHeroic,
        DropDGearHeroicPlus,
        DropDGearEpic,
        DropDGearEpicPlus,
        DropDGearLegend,
        LagrangeDropMap,
        LagrangeDropRuinShard);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// The single store behind the list and the map below, so a row found by predicate and one
        /// found by key come from the same data.
        /// </summary>
        private readonly KeyedRowTable<int> _rowsOfBlockBattle;

        /// <summary>Monsters of the chaos and Lagrange challenges.</summary>
        public RowList<MasterBlockBattle> BlockBattleList => new(_rowsOfBlockBattle);
        /// <summary>
        /// Makes a new wrapper at each access but copies no rows itself; the table is shared.
        /// </summary>
        public RowMap<int, MasterBlockBattle> BlockBattleMap => new(_rowsOfBlockBattle);

        /// <summary>
        /// The overloads differ in their route: a predicate goes through BlockBattleList, an int
        /// through BlockBattleMap. When the Id is known, pass it as the key and not inside a
        /// predicate.
        /// </summary>
        public MasterBlockBattle GetBlockBattle(Func<MasterBlockBattle, bool> predicate) => BlockBattleList.Find(predicate);
        public bool TryGetBlockBattle(Func<MasterBlockBattle, bool> predicate, out MasterBlockBattle element) => BlockBattleList.TryFind(predicate, out element);
        public List<MasterBlockBattle> FindAllBlockBattle(Func<MasterBlockBattle, bool> predicate, List<MasterBlockBattle>? results = null) => BlockBattleList.FindAll(predicate, results);
        public MasterBlockBattle GetBlockBattle(int key) => BlockBattleMap.Find(key);
        public bool TryGetBlockBattle(int key, out MasterBlockBattle element) => BlockBattleMap.TryGetValue(key, out element);
    }
}
