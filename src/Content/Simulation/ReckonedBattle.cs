using System.Numerics;
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>
/// Fights for a game that has no scene: boards, shots and pay are the game's own, only the flight of the bullets is left
/// out. A shot strikes at once all that lies on its way.
/// </summary>
public sealed class ReckonedBattle : IBattle, IDisposable
{
    /// <summary>Until half of a new board has arrived.</summary>
    public const float Arrival = 0.6f;

    /// <summary>What is lost while shots miss the few bricks that are left.</summary>
    public const float LastBricks = 2;

    private const int GemBlock = 2102, StepsOfASecond = 10;
    private const float Step = 1f / StepsOfASecond;

    private readonly record struct Bullet(double Time, Shot Shot, Vector2 From, Vector2 Aim);

    private readonly SteppedTime _time = new(new(2030, 1, 1, 8, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
    private readonly MainGame _game = new();
    private readonly Flights _flights;
    private readonly Random _chance;
    private readonly Board _board = new();
    private readonly List<Bullet> _flying = [];
    private readonly List<int> _broken = [];
    private readonly Dictionary<int, float> _cooldowns = [];
    private readonly Dictionary<int, Shot> _shots = [];
    private double _now;
    private float _arrival, _tapDelay, _regeneration, _ownTaps;
    private int _boardNumber;
    private LargeNumber _dealt;

    /// <summary>Takes over the process: its clock, its chance and its save.</summary>
    /// <param name="content">The folder of the built content.</param>
    public ReckonedBattle(string content, int seed)
    {
        (_flights, _chance) = (new(content), new(seed));
        (Surroundings.Time, Surroundings.Random) = (_time, new RandomSource(seed));
        UserData.Data = new();
        UserData.Data.Init();
        UserData.Data.Ready();
        UserData.Data.SetGameMode(MasterGameModeType.Main);
        GameManager.Instance.Game = _game;
        _game.Init(GameManager.Instance);
        _game.PreLoad();
        _game.SetDefaultWeapon();
        _game.SetField(1);
        _game.OnUpgradeStatusChanged += (_, _) => _shots.Clear();
        StartBoard();
    }

    public MainGame Game => _game;

    public void Dispose() => _flights.Dispose();

    private UserData.GameData Data => (UserData.GameData)_game.GameData;

    public LargeNumber Dps { get; private set; }

    public void Begin()
    {
        _cooldowns.Clear();
        _flying.Clear();
        StartBoard();
    }

    public void PlaySecond(bool isTouching)
    {
        _dealt = LargeNumber.Zero;
        for (var i = 0; i < StepsOfASecond; i++)
        {
            ChangeField();
            _arrival -= Step;
            _now += Step;
            if (isTouching) Touch();
            TouchByItself();
            foreach (var slot in Data.WeaponSlots)
                if (slot.Id > 0) FireByItself(slot.Id);
            Strike();
            PayBroken();
        }
        _game.AddPower(_dealt * _game.UpgradeStatus.Get(Power));
        Dps += (_dealt - Dps) * 0.1;
        _time.Advance(1);
        if (UserData.Data.IsAnyBoosterActivated()) UserData.Data.RefreshBoosters(1);
        Mine();
    }

    public void Pass(double seconds)
    {
        Mine();
        _time.Advance(seconds);
        Mine();
    }

    private void Mine()
    {
        if (UserData.Data.IsUnlockedContents(ContentsType.Mine)) Data.Mining(_game.UpgradeStatusWithoutTemporaryTypes);
    }

    private void ChangeField()
    {
        var (selected, field) = (Data.SelectedField, Data.Field);
        if (_board.IsEmpty && _arrival <= 0)
        {
            if (selected != 0 && selected != field) _game.SetField(selected);
            else Data.SetMaxClearedField(field);
            StartBoard();
        }
        else if (selected != 0 && selected != field)
        {
            Data.SetFieldChangeTimer(Data.FieldChangeTimer - Step);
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

    /// <summary>The finger stays on the field: it fires as fast as the weapon can, as long as there are bullets. They grow while it waits for one.</summary>
    private void Touch()
    {
        const float almostNothing = 0.001f;
        if (_tapDelay < almostNothing && Data.Bullet >= 1 && _arrival <= 0 && !_board.IsEmpty)
        {
            Data.ModifyBullet(-1);
            _tapDelay += 1 / _game.UpgradeStatus.Get(DefaultWeaponSpd, 1f);
            Fire(_game.DefaultWeapon!.Id, _board.AnyBrick(_chance));
        }
        if (_tapDelay >= almostNothing)
        {
            _tapDelay -= Step;
            return;
        }
        _regeneration += Step * _game.UpgradeStatus.Get(DefaultBulletRegen, 1f);
        Data.ModifyBullet((int)_regeneration);
        _regeneration %= 1;
    }

    /// <summary>Shots that the game fires for the player. They take no bullets.</summary>
    private void TouchByItself()
    {
        var status = _game.UpgradeStatus;
        if (status.Get(AutoTap, 0) is not (>= 1 and var taps)) return;
        _ownTaps += Step * status.Get(DefaultWeaponSpd, 1f) * taps * M.Data.GameSetting.AutoTapSpeed;
        for (; _ownTaps >= 1; _ownTaps--) Fire(_game.DefaultWeapon!.Id, AnyPlace());
    }

    private void FireByItself(int id)
    {
        var cooldown = M.Data.GetWeapon(id).Cooldown;
        var rest = _cooldowns.GetValueOrDefault(id, cooldown) - Step * _game.UpgradeStatus.Get(AllWeaponSpd, 1f);
        for (; rest <= 0; rest += cooldown)
        {
            Fire(id, AnyPlace());
            if (_chance.NextDouble() < _game.UpgradeStatus.Get(DoubleShotChance, 0.0) * 0.01) Fire(id, AnyPlace());
        }
        _cooldowns[id] = rest;
    }

    private void Fire(int id, Vector2 target)
    {
        if (!_shots.TryGetValue(id, out var shot)) _shots[id] = shot = Shot.Of(_game, _flights, id);
        var from = new Vector2(0, -_board.Size * 0.7f);
        var aim = target - from;
        for (var i = 0; i < shot.Count; i++)
        {
            var turn = ((1 - shot.Count) * 0.5f + i) * shot.Angle * MathF.PI / 180;
            _flying.Add(new(_now + aim.Length() / shot.Flight.Speed, shot, from, from + Vector2.Transform(aim, Matrix3x2.CreateRotation(turn))));
        }
    }

    /// <summary>Bullets strike all that is on their way when they are at the place that they were fired at.</summary>
    private void Strike()
    {
        var cheers = Cheers();
        for (var i = _flying.Count - 1; i >= 0; i--)
        {
            var (time, shot, from, aim) = _flying[i];
            if (time > _now) continue;
            _flying[i] = _flying[^1];
            _flying.RemoveAt(_flying.Count - 1);
            var damage = shot.Damage * cheers;
            if (_arrival <= 0) _dealt += damage * shot.Flight.Strike(_board, from, aim, damage, _broken);
        }
    }

    /// <summary>What the shots in the air add to the damage of all. Each stays there about twice as long as it takes to strike.</summary>
    private LargeNumber Cheers()
    {
        var count = 0;
        foreach (var bullet in _flying)
            if (bullet.Shot.IsCheered) count += 2;
        return MathUtil.Min(_game.UpgradeStatus.Get(TapBuffBonus) * count, _game.UpgradeStatus.Get(TapBuffMax)).ToMultiplier();
    }

    private Vector2 AnyPlace()
    {
        return new(Any(), Any());

        float Any() => (float)(_chance.NextDouble() - 0.5) * (_board.Size - 1);
    }

    private void PayBroken()
    {
        if (_broken.Count == 0) return;
        foreach (var id in _broken)
        {
            var row = M.Data.GetBlock(id);
            if (!row.IsSpecial) _game.AddGold(_game.GetBlockGold(row));
            else if (row.BoardGold > 0) _game.AddGold(_game.GetBoardGold(row.BoardGold, _board.Ids));
            else if (id == GemBlock && int.TryParse(row.Reward, out var gems)) UserData.Data.AddGem(0, gems);
            if (_game.RuneDropChance > _chance.NextDouble()) _game.AddRune(_game.UpgradeStatus.Get(Rune, 0) + 1);
        }
        UserData.Data.Mission.Progress(MasterMissionType.BreakBlock, _broken.Count);
        _broken.Clear();
    }
}
