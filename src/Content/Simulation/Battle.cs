using System.Numerics;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>
/// Fights for a game that has no scene: boards, shots and pay are the game's own, only the flight of the bullets is left
/// out. A shot strikes at once all that lies on its way.
/// </summary>
internal sealed class Battle(MainGame game)
{
    private const int PlayersWeapon = 5001, GemBlock = 2102;

    /// <summary>Until half of a new board has arrived.</summary>
    public const float Arrival = 0.6f;

    /// <summary>What is lost while shots miss the few bricks that are left.</summary>
    public const float LastBricks = 2;

    private readonly Board _board = new();
    private readonly List<int> _broken = [];
    private readonly Dictionary<int, float> _cooldowns = [];
    private float _arrival, _tapDelay, _regeneration;
    private int _boardNumber;

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    /// <summary>What was dealt in the last seconds, on average.</summary>
    public LargeNumber Dps { get; private set; }

    /// <summary>Begins anew, as after a new rank.</summary>
    public void Clear()
    {
        _cooldowns.Clear();
        StartBoard();
    }

    /// <param name="isTouching">The player's finger fires too.</param>
    public void Step(float seconds, bool isTouching)
    {
        ChangeField(seconds);
        _arrival -= seconds;
        var power = LargeNumber.Zero;
        if (isTouching) power += Touch(seconds);
        foreach (var slot in game.GameData.WeaponSlots)
            if (slot.Id > 0) power += FireByItself(slot.Id, seconds);
        Dps += (power / seconds - Dps) * Math.Min(1, seconds / 10);
        game.AddPower(power * game.UpgradeStatus.Get(Power));
        PayBroken();
    }

    private void ChangeField(float seconds)
    {
        var (selected, field) = (Data.SelectedField, Data.Field);
        if (_board.IsEmpty && _arrival <= 0)
        {
            if (selected != 0 && selected != field) game.SetField(selected);
            else Data.SetMaxClearedField(field);
            StartBoard();
        }
        else if (selected != 0 && selected != field)
        {
            Data.SetFieldChangeTimer(Data.FieldChangeTimer - seconds);
            if (Data.FieldChangeTimer > 0) return;
            game.SetField(selected);
            StartBoard();
        }
    }

    private void StartBoard()
    {
        _board.Fill(game, ++_boardNumber);
        _arrival = Arrival;
    }

    /// <summary>The finger stays on the field: it fires as fast as the weapon can, as long as there are bullets.</summary>
    private LargeNumber Touch(float seconds)
    {
        var status = game.UpgradeStatus;
        _tapDelay -= seconds;
        if (_tapDelay > 0) return LargeNumber.Zero;
        if (Data.Bullet < 1)
        {
            _regeneration += seconds * status.Get(DefaultBulletRegen, 1f);
            if (_regeneration >= 1) Data.ModifyBullet((int)_regeneration);
            _regeneration %= 1;
            if (Data.Bullet < 1) return LargeNumber.Zero;
        }
        Data.ModifyBullet(-1);
        _tapDelay += 1 / status.Get(DefaultWeaponSpd, 1f);
        return Fire(PlayersWeapon);
    }

    private LargeNumber FireByItself(int id, float seconds)
    {
        var cooldown = M.Data.GetWeapon(id).Cooldown;
        var rest = _cooldowns.GetValueOrDefault(id, cooldown) - seconds * game.UpgradeStatus.Get(AllWeaponSpd, 1f);
        var power = LargeNumber.Zero;
        for (; rest <= 0; rest += cooldown) power += Fire(id);
        _cooldowns[id] = rest;
        return power;
    }

    /// <returns>What it dealt.</returns>
    private LargeNumber Fire(int id)
    {
        if (_arrival > 0) return LargeNumber.Zero;
        var (count, angle, damage) = Shots.Of(game, id);
        var half = _board.Size * 0.5f;
        var from = new Vector2(0, -half - _board.Size * 0.2f);
        var aim = new Vector2(At(half - 0.5f), At(half - 0.5f)) - from;
        var hits = 0;
        for (var i = 0; i < count; i++)
        {
            var turn = ((1 - count) * 0.5f + i) * angle * MathF.PI / 180;
            var direction = Vector2.Normalize(Vector2.Transform(aim, Matrix3x2.CreateRotation(turn)));
            hits += _board.Strike(from, direction, Shots.Radius, damage, _broken);
        }
        return damage * hits;
    }

    private float At(float reach) => (float)(game.Rand.NextDouble() * 2 - 1) * reach;

    private void PayBroken()
    {
        foreach (var id in _broken)
        {
            var row = M.Data.GetBlock(id);
            if (!row.IsSpecial) game.AddGold(game.GetBlockGold(row));
            else if (row.BoardGold > 0) game.AddGold(game.GetBoardGold(row.BoardGold, _board.Ids));
            else if (id == GemBlock && int.TryParse(row.Reward, out var gems)) UserData.Data.AddGem(0, gems);
            if (game.RuneDropChance > game.Rand.NextDouble()) game.AddRune(game.UpgradeStatus.Get(Rune, 0) + 1);
        }
        UserData.Data.Mission.Progress(MasterMissionType.BreakBlock, _broken.Count);
        _broken.Clear();
    }
}
