// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>The game's modes.</summary>
public struct MasterGame : IRowHandle<MasterGame>
{
    private Table __p;

    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterGame GetRootAsMasterGame(ByteBuffer buffer) => GetRootAsMasterGame(buffer, default);
    public static MasterGame GetRootAsMasterGame(ByteBuffer buffer, MasterGame row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    /// <summary>
    /// Exists so that GetRootAsMasterGame can set up its copy and return it in one expression;
    /// __init does the same setup but returns nothing.
    /// </summary>
    public MasterGame __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Both the row's content and its key: GameMap finds a row by this enum value.
    /// </summary>
    public readonly MasterGameModeType Mode => (MasterGameModeType)__p.Int(4);
    public readonly int _temp => __p.Int(6);

    public static Offset<MasterGame> CreateMasterGame(FlatBufferBuilder builder, MasterGameModeType Mode, int _temp)
    {
        StartMasterGame(builder);
        // Slot 1 before slot 0. Both are ints of four bytes, so the order makes no difference to
        // padding or to readers.
        Add_temp(builder, _temp);
        AddMode(builder, Mode);
        return EndMasterGame(builder);
    }

    public static void StartMasterGame(FlatBufferBuilder builder) => builder.StartTable(2);
    public static Offset<MasterGame> EndMasterGame(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// A mode numbered 0 equals the default and is normally left out, so a row with an empty slot 0
    /// stands for that mode.
    /// </summary>
    public static void AddMode(FlatBufferBuilder builder, MasterGameModeType value) => builder.AddInt(0, (int)value, 0);
    public static void Add_temp(FlatBufferBuilder builder, int value) => builder.AddInt(1, value, 0);
}

/// <summary>The game's modes.</summary>
public sealed class GameRow : IRow<MasterGame>
{
    /// <summary>The mode.</summary>
    public MasterGameModeType Mode;
    /// <summary>Not used.</summary>
    public int _temp;

    /// <summary>
    /// The enum itself, boxed, not its int value; its type matches the key type of _rowsOfGame.
    /// </summary>
    object? IRow.Key => Mode;

    public Offset<MasterGame> Write(FlatBufferBuilder builder) => MasterGame.CreateMasterGame(
        builder,
        Mode,
        _temp);
}

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// One table serves both GameList and GameMap, so the two views show the same rows.
        /// </summary>
        private readonly KeyedRowTable<MasterGameModeType> _rowsOfGame;

        /// <summary>The game's modes.</summary>
        public RowList<MasterGame> GameList => new(_rowsOfGame);
        /// <summary>
        /// Wraps the table anew on each access; nothing is copied here into a separate dictionary.
        /// </summary>
        public RowMap<MasterGameModeType, MasterGame> GameMap => new(_rowsOfGame);

        /// <summary>
        /// Searches with a test on the rows; when the mode is known, the overload that takes a key
        /// goes through GameMap instead.
        /// </summary>
        public MasterGame GetGame(Func<MasterGame, bool> predicate) => GameList.Find(predicate);
        public bool TryGetGame(Func<MasterGame, bool> predicate, out MasterGame element) => GameList.TryFind(predicate, out element);
        public List<MasterGame> FindAllGame(Func<MasterGame, bool> predicate, List<MasterGame>? results = null) => GameList.FindAll(predicate, results);
        public MasterGame GetGame(MasterGameModeType key) => GameMap.Find(key);
        /// <summary>
        /// Returns false when the map has no row for key, so element counts only after true.
        /// </summary>
        public bool TryGetGame(MasterGameModeType key, out MasterGame element) => GameMap.TryGetValue(key, out element);
    }
}
