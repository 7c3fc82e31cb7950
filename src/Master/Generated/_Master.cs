// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The root of the buffer: one entry for each table.</summary>
public struct Master : IRowHandle<Master>
{
    /// <summary>
    /// Holds the buffer and the position of this row's table. The struct copies no data out, so
    /// each getter reads through to the buffer, which must stay alive and unchanged as long as the
    /// handle is used.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a handle that was never assigned, since the default Table has no buffer. After
    /// __init it is the buffer that was passed in.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    /// <summary>
    /// Starts from an empty handle. The other overload fills it and hands it back.
    /// </summary>
    public static Master GetRootAsMaster(ByteBuffer buffer) => GetRootAsMaster(buffer, default);
    /// <summary>
    /// The first int at the buffer's Position says how far ahead the root table lies, so Position
    /// is added back to get an absolute place. With Position 100 and a stored 16, the table is at
    /// 116. Position must stand at the start of a finished buffer without a size in front;
    /// otherwise that int is the size and the handle points elsewhere. The root comes in by value,
    /// so the caller's own variable doesn't change and only the result is usable.
    /// </summary>
    public static Master GetRootAsMaster(ByteBuffer buffer, Master root) =>
        root.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    /// <summary>
    /// Points this handle at a table by replacing __p whole, so nothing of an earlier row stays
    /// behind. The position is absolute in the buffer and must be the table's start, not the place
    /// of an offset that leads to it.
    /// </summary>
    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Does the work of __init but also returns the handle, so that a row can be made and used in
    /// one expression, as GetRootAsMaster does.
    /// </summary>
    public Master __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        // Returns a copy, as this is a struct. Both the copy and the handle it was called on now
        // point at the same table.
        return this;
    }

    /// <summary>
    /// The 4 is the field's place in the vtable, not its number. A vtable opens with two 2-byte
    /// sizes, and then has 2 bytes for each slot, so a field's place is 4 + 2 * slot. Text has slot
    /// 0 in AddText and so 4 here. The same sum ties each getter below to its Add method, and the
    /// two must change together.
    /// </summary>
    public readonly MasterText? Text(int j) => __p.RowAt<MasterText>(4, j);
    /// <summary>
    /// Takes the same vtable place as Text, because the count is stored with the vector itself.
    /// Rows run from 0 to this count less 1.
    /// </summary>
    public readonly int TextLength => __p.Length(4);
    /// <summary>
    /// A single table rather than a vector, so there is no index and no length. Slot 1 gives 4 + 2
    /// * 1 = 6. The result is nullable because a table can be left out of the buffer, so callers
    /// must handle null.
    /// </summary>
    public readonly MasterDefaultValues? DefaultValues => __p.Row<MasterDefaultValues>(6);
    public readonly MasterBoosterSetting? BoosterSetting => __p.Row<MasterBoosterSetting>(8);
    /// <summary>
    /// The buffer doesn't record what type a field has; only the number and the type argument
    /// decide it. Reading 12 here would take the bytes of WeaponSetting for a MasterGameSetting,
    /// with no error from the compiler.
    /// </summary>
    public readonly MasterGameSetting? GameSetting => __p.Row<MasterGameSetting>(10);
    public readonly MasterWeaponSetting? WeaponSetting => __p.Row<MasterWeaponSetting>(12);
    public readonly MasterSoulMenuSetting? SoulMenuSetting => __p.Row<MasterSoulMenuSetting>(14);
    public readonly MasterEpicMenuSetting? EpicMenuSetting => __p.Row<MasterEpicMenuSetting>(16);
    public readonly MasterPrestigeSetting? PrestigeSetting => __p.Row<MasterPrestigeSetting>(18);
    public readonly MasterMiningSetting? MiningSetting => __p.Row<MasterMiningSetting>(20);
    public readonly MasterSurpriseSetting? SurpriseSetting => __p.Row<MasterSurpriseSetting>(22);
    public readonly MasterPiggyBankSetting? PiggyBankSetting => __p.Row<MasterPiggyBankSetting>(24);
    public readonly MasterDivineBeastSetting? DivineBeastSetting => __p.Row<MasterDivineBeastSetting>(26);
    /// <summary>
    /// Jumps from 26 to 30: place 28, slot 12, has no getter here. Leave the gap as it is. Closing
    /// it would shift the places that follow away from the ones in buffers already built.
    /// </summary>
    public readonly MasterBattleSetting? BattleSetting => __p.Row<MasterBattleSetting>(30);
    /// <summary>
    /// Slot 19, as 4 + 2 * 19 = 42. Places 32 to 40, slots 14 to 18, are passed over.
    /// </summary>
    public readonly MasterModeContentScienceSetting? ModeContentScienceSetting => __p.Row<MasterModeContentScienceSetting>(42);
    /// <summary>
    /// Place 44, slot 20, is passed over, so this is slot 21. From here the places run on by 2 up
    /// to GoldenCubeSetting at 54.
    /// </summary>
    public readonly MasterScienceSetting? ScienceSetting => __p.Row<MasterScienceSetting>(46);
    public readonly MasterInnovationSetting? InnovationSetting => __p.Row<MasterInnovationSetting>(48);
    public readonly MasterDevilOrderSetting? DevilOrderSetting => __p.Row<MasterDevilOrderSetting>(50);
    public readonly MasterWarAISetting? WarAISetting => __p.Row<MasterWarAISetting>(52);
    public readonly MasterGoldenCubeSetting? GoldenCubeSetting => __p.Row<MasterGoldenCubeSetting>(54);
    /// <summary>
    /// Slot 31, after a gap of five slots, 26 to 30.
    /// </summary>
    public readonly MasterArtifactSetting? ArtifactSetting => __p.Row<MasterArtifactSetting>(66);
    public readonly MasterMysticCubeSetting? MysticCubeSetting => __p.Row<MasterMysticCubeSetting>(68);
    /// <summary>
    /// The tables with many rows go on from here, at slot 47: 4 + 2 * 47 = 98. Slots 33 to 46 lie
    /// unused between MysticCubeSetting and this one.
    /// </summary>
    public readonly MasterGame? Game(int j) => __p.RowAt<MasterGame>(98, j);
    /// <summary>
    /// Must name the same place as Game. If the two differ, a loop over the rows would be bounded
    /// by the count of another table.
    /// </summary>
    public readonly int GameLength => __p.Length(98);
    public readonly MasterRank? Rank(int j) => __p.RowAt<MasterRank>(100, j);
    public readonly int RankLength => __p.Length(100);
    public readonly MasterField? Field(int j) => __p.RowAt<MasterField>(102, j);
    public readonly int FieldLength => __p.Length(102);
    public readonly MasterBlock? Block(int j) => __p.RowAt<MasterBlock>(104, j);
    public readonly int BlockLength => __p.Length(104);
    public readonly MasterBlockBattle? BlockBattle(int j) => __p.RowAt<MasterBlockBattle>(106, j);
    public readonly int BlockBattleLength => __p.Length(106);
    public readonly MasterUpgrade? Upgrade(int j) => __p.RowAt<MasterUpgrade>(108, j);
    public readonly int UpgradeLength => __p.Length(108);
    public readonly MasterTier? Tier(int j) => __p.RowAt<MasterTier>(110, j);
    public readonly int TierLength => __p.Length(110);
    public readonly MasterWeapon? Weapon(int j) => __p.RowAt<MasterWeapon>(112, j);
    public readonly int WeaponLength => __p.Length(112);
    public readonly MasterCard? Card(int j) => __p.RowAt<MasterCard>(114, j);
    public readonly int CardLength => __p.Length(114);
    public readonly MasterCardLevel? CardLevel(int j) => __p.RowAt<MasterCardLevel>(116, j);
    public readonly int CardLevelLength => __p.Length(116);
    /// <summary>
    /// Has its own vector beside CardLevel, at 118 and not 116, so an index into one says nothing
    /// about the other, and each needs its own length.
    /// </summary>
    public readonly MasterUltimateCardLevel? UltimateCardLevel(int j) => __p.RowAt<MasterUltimateCardLevel>(118, j);
    public readonly int UltimateCardLevelLength => __p.Length(118);
    public readonly MasterParameter? Parameter(int j) => __p.RowAt<MasterParameter>(120, j);
    public readonly int ParameterLength => __p.Length(120);
    public readonly MasterDivineBeast? DivineBeast(int j) => __p.RowAt<MasterDivineBeast>(122, j);
    public readonly int DivineBeastLength => __p.Length(122);
    public readonly MasterDivineBeastLevel? DivineBeastLevel(int j) => __p.RowAt<MasterDivineBeastLevel>(124, j);
    public readonly int DivineBeastLevelLength => __p.Length(124);
    public readonly MasterSoulAltar? SoulAltar(int j) => __p.RowAt<MasterSoulAltar>(126, j);
    public readonly int SoulAltarLength => __p.Length(126);
    public readonly MasterLicence? Licence(int j) => __p.RowAt<MasterLicence>(128, j);
    public readonly int LicenceLength => __p.Length(128);
    public readonly MasterInnovation? Innovation(int j) => __p.RowAt<MasterInnovation>(130, j);
    public readonly int InnovationLength => __p.Length(130);
    public readonly MasterDevilOrder? DevilOrder(int j) => __p.RowAt<MasterDevilOrder>(132, j);
    public readonly int DevilOrderLength => __p.Length(132);
    public readonly MasterWarAILearning? WarAILearning(int j) => __p.RowAt<MasterWarAILearning>(134, j);
    public readonly int WarAILearningLength => __p.Length(134);
    /// <summary>
    /// Place 136, right after WarAILearning at 134. The two differ in row type, so a swapped place
    /// would read rows with the wrong layout.
    /// </summary>
    public readonly MasterWarAI? WarAI(int j) => __p.RowAt<MasterWarAI>(136, j);
    public readonly int WarAILength => __p.Length(136);
    public readonly MasterGoldenCubePower? GoldenCubePower(int j) => __p.RowAt<MasterGoldenCubePower>(138, j);
    public readonly int GoldenCubePowerLength => __p.Length(138);
    public readonly MasterGoldenCube? GoldenCube(int j) => __p.RowAt<MasterGoldenCube>(140, j);
    public readonly int GoldenCubeLength => __p.Length(140);
    public readonly MasterArtifact? Artifact(int j) => __p.RowAt<MasterArtifact>(142, j);
    public readonly int ArtifactLength => __p.Length(142);
    /// <summary>
    /// Slot 78, after the unused slots 70 to 77: 4 + 2 * 78 = 160.
    /// </summary>
    public readonly MasterEternityCube? EternityCube(int j) => __p.RowAt<MasterEternityCube>(160, j);
    public readonly int EternityCubeLength => __p.Length(160);
    /// <summary>
    /// The last slot, 89, at 4 + 2 * 89 = 182. Slots 79 to 88 before it are unused. A vtable that
    /// reaches this field is 184 bytes long: 4 for its sizes and 90 * 2 for the slots.
    /// </summary>
    public readonly MasterModeScience? ModeScience(int j) => __p.RowAt<MasterModeScience>(182, j);
    public readonly int ModeScienceLength => __p.Length(182);

    /// <summary>
    /// Writes the whole root in one call. The vectors and setting tables must be finished in the
    /// same builder beforehand, as a FlatBufferBuilder can't start one object inside another. An
    /// argument left at its default has offset 0, and its field is then left out. Take care with
    /// the order: the settings have their own types, but the vectors share VectorOffset, so
    /// swapping two of them, such as CardLevel and UltimateCardLevel, compiles and mixes up the
    /// tables.
    /// </summary>
    public static Offset<Master> CreateMaster(FlatBufferBuilder builder, VectorOffset Text, Offset<MasterDefaultValues> DefaultValues, Offset<MasterBoosterSetting> BoosterSetting, Offset<MasterGameSetting> GameSetting, Offset<MasterWeaponSetting> WeaponSetting, Offset<MasterSoulMenuSetting> SoulMenuSetting, Offset<MasterEpicMenuSetting> EpicMenuSetting, Offset<MasterPrestigeSetting> PrestigeSetting, Offset<MasterMiningSetting> MiningSetting, Offset<MasterSurpriseSetting> SurpriseSetting, Offset<MasterPiggyBankSetting> PiggyBankSetting, Offset<MasterDivineBeastSetting> DivineBeastSetting, Offset<MasterBattleSetting> BattleSetting, Offset<MasterModeContentScienceSetting> ModeContentScienceSetting, Offset<MasterScienceSetting> ScienceSetting, Offset<MasterInnovationSetting> InnovationSetting, Offset<MasterDevilOrderSetting> DevilOrderSetting, Offset<MasterWarAISetting> WarAISetting, Offset<MasterGoldenCubeSetting> GoldenCubeSetting, Offset<MasterArtifactSetting> ArtifactSetting, Offset<MasterMysticCubeSetting> MysticCubeSetting, VectorOffset Game, VectorOffset Rank, VectorOffset Field, VectorOffset Block, VectorOffset BlockBattle, VectorOffset Upgrade, VectorOffset Tier, VectorOffset Weapon, VectorOffset Card, VectorOffset CardLevel, VectorOffset UltimateCardLevel, VectorOffset Parameter, VectorOffset DivineBeast, VectorOffset DivineBeastLevel, VectorOffset SoulAltar, VectorOffset Licence, VectorOffset Innovation, VectorOffset DevilOrder, VectorOffset WarAILearning, VectorOffset WarAI, VectorOffset GoldenCubePower, VectorOffset GoldenCube, VectorOffset Artifact, VectorOffset EternityCube, VectorOffset ModeScience)
    {
        // Opens the table; the Add calls work only between this and EndMaster.
        StartMaster(builder);
        // Adds from the highest slot to the lowest. The builder fills its buffer from the end
        // towards the front, so the field added last lies nearest the start of the table. Readers
        // find fields through the vtable, so another order would change the layout but not what is
        // read.
        AddModeScience(builder, ModeScience);
        AddEternityCube(builder, EternityCube);
        AddArtifact(builder, Artifact);
        AddGoldenCube(builder, GoldenCube);
        AddGoldenCubePower(builder, GoldenCubePower);
        AddWarAI(builder, WarAI);
        AddWarAILearning(builder, WarAILearning);
        AddDevilOrder(builder, DevilOrder);
        AddInnovation(builder, Innovation);
        AddLicence(builder, Licence);
        AddSoulAltar(builder, SoulAltar);
        AddDivineBeastLevel(builder, DivineBeastLevel);
        AddDivineBeast(builder, DivineBeast);
        AddParameter(builder, Parameter);
        AddUltimateCardLevel(builder, UltimateCardLevel);
        AddCardLevel(builder, CardLevel);
        AddCard(builder, Card);
        AddWeapon(builder, Weapon);
        AddTier(builder, Tier);
        AddUpgrade(builder, Upgrade);
        AddBlockBattle(builder, BlockBattle);
        AddBlock(builder, Block);
        AddField(builder, Field);
        AddRank(builder, Rank);
        AddGame(builder, Game);
        // The single tables follow the vectors only because their slots are lower. Both kinds are
        // stored in the root as a 4-byte offset, so no padding is needed between them.
        AddMysticCubeSetting(builder, MysticCubeSetting);
        AddArtifactSetting(builder, ArtifactSetting);
        AddGoldenCubeSetting(builder, GoldenCubeSetting);
        AddWarAISetting(builder, WarAISetting);
        AddDevilOrderSetting(builder, DevilOrderSetting);
        AddInnovationSetting(builder, InnovationSetting);
        AddScienceSetting(builder, ScienceSetting);
        AddModeContentScienceSetting(builder, ModeContentScienceSetting);
        AddBattleSetting(builder, BattleSetting);
        AddDivineBeastSetting(builder, DivineBeastSetting);
        AddPiggyBankSetting(builder, PiggyBankSetting);
        AddSurpriseSetting(builder, SurpriseSetting);
        AddMiningSetting(builder, MiningSetting);
        AddPrestigeSetting(builder, PrestigeSetting);
        AddEpicMenuSetting(builder, EpicMenuSetting);
        AddSoulMenuSetting(builder, SoulMenuSetting);
        AddWeaponSetting(builder, WeaponSetting);
        AddGameSetting(builder, GameSetting);
        AddBoosterSetting(builder, BoosterSetting);
        AddDefaultValues(builder, DefaultValues);
        // Slot 0 goes in last, and so comes first in memory among the fields that are written.
        AddText(builder, Text);
        // Writes the vtable and closes the table. The buffer still isn't readable: the offset
        // returned must go to FinishMasterBuffer, which writes the leading int that
        // GetRootAsMaster looks for.
        return EndMaster(builder);
    }

    /// <summary>
    /// Makes room for slots 0 to 89. The number is the highest slot plus 1, not the count of fields
    /// in use, so the gaps count too. A field added at slot 90 needs 91 here, or the builder
    /// refuses the slot.
    /// </summary>
    public static void StartMaster(FlatBufferBuilder builder) => builder.StartTable(90);
    /// <summary>
    /// Needs a StartMaster before it. It doesn't check which fields were added, so a forgotten
    /// table shows only when someone reads it. The result is the table's offset in the builder,
    /// counted from the buffer's end, not a position for __init.
    /// </summary>
    public static Offset<Master> EndMaster(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>Finishes a buffer that the game can read.</summary>
    public static void FinishMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.Finish(root.Value);

    /// <summary>Finishes a buffer with its size in front, which the game can't read.</summary>
    public static void FinishSizePrefixedMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.FinishSizePrefixed(root.Value);

    /// <summary>
    /// Stores the distance from this field to the vector, not the vector's own offset. With the
    /// vector at 100 and the builder at 140, it writes 140 - 100 + 4 = 44. Offsets point only
    /// forward, so the target must have been written earlier. The last 0 is the default: a value
    /// equal to it is skipped and the slot stays empty.
    /// </summary>
    public static void AddText(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(0, value.Value, 0);
    /// <summary>
    /// For filling a vector by hand in place of CreateTextVector. Each element is a 4-byte offset
    /// with 4-byte alignment, so 3 rows take 12 bytes, plus 4 for the count. Afterwards the caller
    /// adds exactly count offsets, last row first because the buffer grows backwards, and ends with
    /// the builder's EndVector. Do this before StartMaster.
    /// </summary>
    public static void StartTextVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Takes rows that are already finished tables in this same builder; an offset from another
    /// builder would point at unrelated bytes. The result is what AddText or CreateMaster expects.
    /// </summary>
    public static VectorOffset CreateTextVector(FlatBufferBuilder builder, Offset<MasterText>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Unlike a vector's adder, this takes a typed offset, so the compiler stops a different
    /// settings table from being passed.
    /// </summary>
    public static void AddDefaultValues(FlatBufferBuilder builder, Offset<MasterDefaultValues> value) => builder.AddOffset(1, value.Value, 0);
    public static void AddBoosterSetting(FlatBufferBuilder builder, Offset<MasterBoosterSetting> value) => builder.AddOffset(2, value.Value, 0);
    public static void AddGameSetting(FlatBufferBuilder builder, Offset<MasterGameSetting> value) => builder.AddOffset(3, value.Value, 0);
    public static void AddWeaponSetting(FlatBufferBuilder builder, Offset<MasterWeaponSetting> value) => builder.AddOffset(4, value.Value, 0);
    public static void AddSoulMenuSetting(FlatBufferBuilder builder, Offset<MasterSoulMenuSetting> value) => builder.AddOffset(5, value.Value, 0);
    public static void AddEpicMenuSetting(FlatBufferBuilder builder, Offset<MasterEpicMenuSetting> value) => builder.AddOffset(6, value.Value, 0);
    public static void AddPrestigeSetting(FlatBufferBuilder builder, Offset<MasterPrestigeSetting> value) => builder.AddOffset(7, value.Value, 0);
    public static void AddMiningSetting(FlatBufferBuilder builder, Offset<MasterMiningSetting> value) => builder.AddOffset(8, value.Value, 0);
    public static void AddSurpriseSetting(FlatBufferBuilder builder, Offset<MasterSurpriseSetting> value) => builder.AddOffset(9, value.Value, 0);
    public static void AddPiggyBankSetting(FlatBufferBuilder builder, Offset<MasterPiggyBankSetting> value) => builder.AddOffset(10, value.Value, 0);
    public static void AddDivineBeastSetting(FlatBufferBuilder builder, Offset<MasterDivineBeastSetting> value) => builder.AddOffset(11, value.Value, 0);
    /// <summary>
    /// Slot 13, not 12, to match place 30 in the getter: 4 + 2 * 13.
    /// </summary>
    public static void AddBattleSetting(FlatBufferBuilder builder, Offset<MasterBattleSetting> value) => builder.AddOffset(13, value.Value, 0);
    /// <summary>
    /// Slot 19 pairs with place 42. To check a pair, take 4 from the place and halve it: (42 - 4) /
    /// 2 = 19.
    /// </summary>
    public static void AddModeContentScienceSetting(FlatBufferBuilder builder, Offset<MasterModeContentScienceSetting> value) => builder.AddOffset(19, value.Value, 0);
    public static void AddScienceSetting(FlatBufferBuilder builder, Offset<MasterScienceSetting> value) => builder.AddOffset(21, value.Value, 0);
    public static void AddInnovationSetting(FlatBufferBuilder builder, Offset<MasterInnovationSetting> value) => builder.AddOffset(22, value.Value, 0);
    public static void AddDevilOrderSetting(FlatBufferBuilder builder, Offset<MasterDevilOrderSetting> value) => builder.AddOffset(23, value.Value, 0);
    public static void AddWarAISetting(FlatBufferBuilder builder, Offset<MasterWarAISetting> value) => builder.AddOffset(24, value.Value, 0);
    public static void AddGoldenCubeSetting(FlatBufferBuilder builder, Offset<MasterGoldenCubeSetting> value) => builder.AddOffset(25, value.Value, 0);
    /// <summary>
    /// Slot 31 pairs with place 66. The five slots before it stay empty in a new buffer, and each
    /// still takes its 2 bytes in the vtable.
    /// </summary>
    public static void AddArtifactSetting(FlatBufferBuilder builder, Offset<MasterArtifactSetting> value) => builder.AddOffset(31, value.Value, 0);
    public static void AddMysticCubeSetting(FlatBufferBuilder builder, Offset<MasterMysticCubeSetting> value) => builder.AddOffset(32, value.Value, 0);
    /// <summary>
    /// Slot 47 pairs with place 98. An empty vector differs from none at all: one made with 0 rows
    /// still has an offset and is written, while a default VectorOffset leaves the field out.
    /// </summary>
    public static void AddGame(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(47, value.Value, 0);
    /// <summary>
    /// The count is the number of rows, not of bytes, and it is fixed here. The rows themselves lie
    /// elsewhere in the buffer; the vector holds only their offsets, which is why the element size
    /// is 4 however large a MasterGame is.
    /// </summary>
    public static void StartGameVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// The typed array keeps rows of another table out, but the VectorOffset that comes back has
    /// lost that type. Passing it to AddRank would compile, so pair each vector with its own adder.
    /// </summary>
    public static VectorOffset CreateGameVector(FlatBufferBuilder builder, Offset<MasterGame>[] rows) => builder.Vector(rows);
    public static void AddRank(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(48, value.Value, 0);
    public static void StartRankVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateRankVector(FlatBufferBuilder builder, Offset<MasterRank>[] rows) => builder.Vector(rows);
    public static void AddField(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(49, value.Value, 0);
    public static void StartFieldVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateFieldVector(FlatBufferBuilder builder, Offset<MasterField>[] rows) => builder.Vector(rows);
    public static void AddBlock(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(50, value.Value, 0);
    public static void StartBlockVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBlockVector(FlatBufferBuilder builder, Offset<MasterBlock>[] rows) => builder.Vector(rows);
    public static void AddBlockBattle(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(51, value.Value, 0);
    public static void StartBlockBattleVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateBlockBattleVector(FlatBufferBuilder builder, Offset<MasterBlockBattle>[] rows) => builder.Vector(rows);
    public static void AddUpgrade(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(52, value.Value, 0);
    public static void StartUpgradeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUpgradeVector(FlatBufferBuilder builder, Offset<MasterUpgrade>[] rows) => builder.Vector(rows);
    public static void AddTier(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(53, value.Value, 0);
    public static void StartTierVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateTierVector(FlatBufferBuilder builder, Offset<MasterTier>[] rows) => builder.Vector(rows);
    public static void AddWeapon(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(54, value.Value, 0);
    public static void StartWeaponVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateWeaponVector(FlatBufferBuilder builder, Offset<MasterWeapon>[] rows) => builder.Vector(rows);
    public static void AddCard(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(55, value.Value, 0);
    public static void StartCardVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateCardVector(FlatBufferBuilder builder, Offset<MasterCard>[] rows) => builder.Vector(rows);
    public static void AddCardLevel(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(56, value.Value, 0);
    public static void StartCardLevelVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateCardLevelVector(FlatBufferBuilder builder, Offset<MasterCardLevel>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Slot 57 pairs with place 118. CardLevel, next to it at 56, takes the same argument type, so
    /// only the method name tells them apart.
    /// </summary>
    public static void AddUltimateCardLevel(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(57, value.Value, 0);
    public static void StartUltimateCardLevelVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateUltimateCardLevelVector(FlatBufferBuilder builder, Offset<MasterUltimateCardLevel>[] rows) => builder.Vector(rows);
    public static void AddParameter(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(58, value.Value, 0);
    public static void StartParameterVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateParameterVector(FlatBufferBuilder builder, Offset<MasterParameter>[] rows) => builder.Vector(rows);
    public static void AddDivineBeast(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(59, value.Value, 0);
    public static void StartDivineBeastVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateDivineBeastVector(FlatBufferBuilder builder, Offset<MasterDivineBeast>[] rows) => builder.Vector(rows);
    public static void AddDivineBeastLevel(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(60, value.Value, 0);
    public static void StartDivineBeastLevelVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateDivineBeastLevelVector(FlatBufferBuilder builder, Offset<MasterDivineBeastLevel>[] rows) => builder.Vector(rows);
    public static void AddSoulAltar(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(61, value.Value, 0);
    public static void StartSoulAltarVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateSoulAltarVector(FlatBufferBuilder builder, Offset<MasterSoulAltar>[] rows) => builder.Vector(rows);
    public static void AddLicence(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(62, value.Value, 0);
    public static void StartLicenceVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateLicenceVector(FlatBufferBuilder builder, Offset<MasterLicence>[] rows) => builder.Vector(rows);
    public static void AddInnovation(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(63, value.Value, 0);
    public static void StartInnovationVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateInnovationVector(FlatBufferBuilder builder, Offset<MasterInnovation>[] rows) => builder.Vector(rows);
    public static void AddDevilOrder(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(64, value.Value, 0);
    public static void StartDevilOrderVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateDevilOrderVector(FlatBufferBuilder builder, Offset<MasterDevilOrder>[] rows) => builder.Vector(rows);
    public static void AddWarAILearning(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(65, value.Value, 0);
    public static void StartWarAILearningVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateWarAILearningVector(FlatBufferBuilder builder, Offset<MasterWarAILearning>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Slot 66 pairs with place 136, and WarAILearning has 65 and 134.
    /// </summary>
    public static void AddWarAI(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(66, value.Value, 0);
    public static void StartWarAIVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateWarAIVector(FlatBufferBuilder builder, Offset<MasterWarAI>[] rows) => builder.Vector(rows);
    public static void AddGoldenCubePower(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(67, value.Value, 0);
    public static void StartGoldenCubePowerVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateGoldenCubePowerVector(FlatBufferBuilder builder, Offset<MasterGoldenCubePower>[] rows) => builder.Vector(rows);
    public static void AddGoldenCube(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(68, value.Value, 0);
    public static void StartGoldenCubeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateGoldenCubeVector(FlatBufferBuilder builder, Offset<MasterGoldenCube>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Slot 69 pairs with place 142 and ends the unbroken run of slots that began with Game at 47.
    /// </summary>
    public static void AddArtifact(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(69, value.Value, 0);
    public static void StartArtifactVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateArtifactVector(FlatBufferBuilder builder, Offset<MasterArtifact>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Slot 78 pairs with place 160, past the gap of eight slots.
    /// </summary>
    public static void AddEternityCube(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(78, value.Value, 0);
    public static void StartEternityCubeVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    public static VectorOffset CreateEternityCubeVector(FlatBufferBuilder builder, Offset<MasterEternityCube>[] rows) => builder.Vector(rows);
    /// <summary>
    /// Slot 89 pairs with place 182 and is the highest that StartTable(90) allows. A new table at
    /// the end would take slot 90 and place 184, and would also need StartTable, CreateMaster and a
    /// getter changed.
    /// </summary>
    public static void AddModeScience(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset(89, value.Value, 0);
    public static void StartModeScienceVector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);
    /// <summary>
    /// Row order in the array is the order the index of ModeScience follows, so code that finds
    /// rows by index depends on how the array was sorted.
    /// </summary>
    public static VectorOffset CreateModeScienceVector(FlatBufferBuilder builder, Offset<MasterModeScience>[] rows) => builder.Vector(rows);
}
