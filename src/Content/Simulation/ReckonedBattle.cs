using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>
/// Fights for a game that has no scene: boards, shots and pay are the game's own, only the flight of the bullets is left
/// out.
/// </summary>
public sealed class ReckonedBattle : IBattle, IDisposable
{
    /// <summary>Until half of a new board has arrived.</summary>
    public const float Arrival = 0.6f;

    /// <summary>What is lost while shots miss the few bricks that are left.</summary>
    public const float LastBricks = 2;

    private static readonly DateTimeOffset _firstMorning = new(2030, 1, 1, 8, 0, 0, TimeSpan.Zero);

    private readonly SteppedTime _time;
    private Game _game = null!;
    private readonly Flights _flights;
    private readonly Random _chance;
    private readonly Board _board = new();
    private Volleys _volleys = null!;
    private float _arrival;
    private int _boardNumber;

    /// <summary>Takes over the process: its clock, its chance and its save.</summary>
    /// <param name="content">The folder of the built content.</param>
    /// <param name="save">A player who has begun already; without one he is new.</param>
    public ReckonedBattle(string content, int seed, UserData? save = null)
    {
        (_flights, _chance, _time) = (new(content), new(seed), new(save is null ? _firstMorning : TimeOf(save), TimeZoneInfo.Utc));
        (Surroundings.Time, Surroundings.Random) = (_time, new RandomSource(seed));
        UserData.Data = save ?? new();
        UserData.Data.Init();
        UserData.Data.Ready();
        Enter(new MainGame());
        Data.SetBullet(M.Data.DefaultValues.BulletMax); // The first tutorial gives them.
    }

    /// <param name="root">The project's folder, with the built content.</param>
    public static ReckonedBattle OfNewPlayer(string root, int seed = 1) => new(Path.Combine(root, "build", "content"), seed);

    /// <summary>When the player was last seen: his life goes on from there.</summary>
    private static DateTimeOffset TimeOf(UserData save) => new Timestamp(save.GetStateValue(UserState.Clock_Latest)) is { IsValid: true } latest ? (DateTime)latest : _firstMorning;

    /// <summary>Goes on with another game on the same save. Whoever plays it needs new eyes and hands.</summary>
    public void Enter(Game game)
    {
        UserData.Data.SetGameMode(game.GameMode);
        GameManager.Instance.Game = _game = game;
        _game.Init(GameManager.Instance);
        _game.PreLoad();
        _game.SetDefaultWeapon();
        _game.SetField(1);
        var volleys = _volleys = new(_game, _board, _flights, _chance);
        _game.OnUpgradeStatusChanged += (_, _) => volleys.Forget();
        Hand = new CommandingHand(_game);
        Dps = LargeNumber.Zero;
        Begin();
    }

    public Game Game => _game;
    public IHand Hand { get; private set; } = null!;

    public void Dispose()
    {
        (MainManager.Instance.LiveBuffEvents, MainManager.Instance.LiveMainEvents) = ([], []);
        PlatformManager.Instance.RemoteConfig.SetMainEventData(null);
        PlatformManager.Instance.RemoteConfig.WeekendEventDataSet = null;
        _flights.Dispose();
    }

    private UserData.GameData Data => (UserData.GameData)_game.GameData;

    public LargeNumber Dps { get; private set; }

    public void Begin()
    {
        _volleys.Clear();
        StartBoard();
    }

    public void PlaySecond(bool isTouching)
    {
        _volleys.Dealt = LargeNumber.Zero;
        for (var i = 0; i < Volleys.StepsOfASecond; i++)
        {
            ChangeField();
            _arrival -= Volleys.Step;
            _volleys.Play(isTouching, isThere: _arrival <= 0);
            PayBroken();
        }
        _game.AddPower(_volleys.Dealt * _game.UpgradeStatus.Get(Power));
        Dps += (_volleys.Dealt - Dps) * 0.1;
        _time.Advance(1);
        if (UserData.Data.IsAnyBoosterActivated()) UserData.Data.RefreshBoosters(1);
        UserData.Data.RefreshItems(1);
        Produce();
    }

    public void Pass(double seconds)
    {
        Produce();
        _time.Advance(seconds);
        Produce();
    }

    public double Hunt(MasterDivineBeast beast, int level) => new ReckonedHunt(_game, _flights, _chance).Fight(beast, level);

    /// <summary>Mine and labs work on while nobody looks.</summary>
    private void Produce()
    {
        _game.Produce();
        if (UserData.Data.IsUnlockedContents(ContentsType.Mine)) Data.Mining(_game.UpgradeStatusWithoutTemporaryTypes);
    }

    private void ChangeField()
    {
        var (selected, field) = (Data.SelectedField, Data.Field);
        if (_board.IsEmpty && _arrival <= 0)
        {
            if (selected != 0 && selected != field) _game.SetField(selected);
            else Data.SetMaxClearedField(field);
            UserData.Data.Mission.Progress(MasterMissionType.ClearBoard, 1);
            StartBoard();
        }
        else if (selected != 0 && selected != field)
        {
            Data.SetFieldChangeTimer(Data.FieldChangeTimer - Volleys.Step);
            if (Data.FieldChangeTimer > 0) return;
            _game.SetField(selected);
            StartBoard();
        }
    }

    private void StartBoard()
    {
        _board.Fill(_game, ++_boardNumber);
        _arrival = Arrival;
    }

    private void FindTrace()
    {
        foreach (var beast in M.Data.DivineBeastList)
            if (beast.Field == Data.Field) UserData.Data.FindTracePiece(beast.Id);
    }

    private void PayBroken()
    {
        if (_volleys.Broken.Count == 0) return;
        foreach (var id in _volleys.Broken)
        {
            var row = M.Data.GetBlock(id);
            (_game as ChallengeDiveGame)?.CountBrick(id);
            if (!row.IsSpecial) _game.AddGold(_game.GetBlockGold(row));
            else if (row.BoardGold > 0) _game.AddGold(_game.GetBoardGold(row.BoardGold, _board.Ids));
            else if (id == Game.TracePieceBlock) FindTrace();
            else if (id == Game.GemBlock && int.TryParse(row.Reward, out var gems)) UserData.Data.AddGem(0, gems);
            if (row.EventPoint > 0) UserData.Data.ModifyEventPoint(row.EventId, row.EventPoint);
            if (_game.RuneDropChance > _chance.NextDouble()) _game.AddRune(_game.UpgradeStatus.Get(Rune, 0) + 1);
        }
        UserData.Data.Mission.Progress(MasterMissionType.BreakBlock, _volleys.Broken.Count);
        _volleys.Broken.Clear();
    }
}
