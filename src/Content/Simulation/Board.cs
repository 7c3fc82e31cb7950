using System.Numerics;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The bricks of one board.</summary>
internal sealed class Board
{
    private struct Brick
    {
        public Vector2 Position;
        public int Id, Slot;

        /// <summary>In parts of <see cref="_unit"/>, so that the many hits are plain arithmetic.</summary>
        public double Hp;
    }

    /// <summary>A beast's body beside the side of its board.</summary>
    private const float Body = 0.45f;

    /// <summary>Of so many shots that are aimed anywhere one finds the beast.</summary>
    private const int Room = 6;

    private readonly BoardPlan _plan = new();
    private readonly List<Brick> _bricks = [];

    /// <summary>Where the brick of each slot is in the list; below 0 it is broken.</summary>
    private readonly List<int> _places = [];
    private LargeNumber _unit = LargeNumber.One;

    /// <summary>Of one brick.</summary>
    private Vector2 _half;

    public bool IsEmpty => _bricks.Count == 0;

    /// <summary>The bricks are gone, and the beast stands there.</summary>
    public bool IsBeast { get; private set; }

    /// <summary>Its side.</summary>
    public int Size { get; private set; }

    /// <summary>The kinds of all its bricks, broken or not.</summary>
    public IEnumerable<int> Ids => _plan.Bricks.Select(brick => brick.Id);

    /// <summary>Where one of the bricks stands that are left.</summary>
    public Vector2 AnyBrick(Random chance) => _bricks[chance.Next(_bricks.Count)].Position;

    public void Fill(Game game, int number)
    {
        var field = M.Data.GetField(game.GameData.Field);
        (Size, _half) = (field.BoardSize, GameField.NormalBlockSizeHalf);
        _unit = game.GetBlockHp(M.Data.GetBlock(field.Block));
        _plan.Make(game, Size, number, 0f);
        _bricks.Clear();
        _places.Clear();
        foreach (var (slot, brick) in _plan.Bricks.Index())
        {
            _places.Add(slot);
            _bricks.Add(new() { Position = brick.Position, Id = brick.Id, Slot = slot, Hp = (game.GetBlockHp(M.Data.GetBlock(brick.Id)) / _unit).ToDouble() });
        }
    }

    /// <summary>The bricks before a beast, as many as there is room for.</summary>
    public void FillForHunt(int size, LargeNumber hp)
    {
        (Size, _unit, _half) = (size, hp, GameField.NormalBlockSizeHalf);
        _bricks.Clear();
        _places.Clear();
        for (var slot = 0; slot < size * (size / 2); slot++)
        {
            var place = new Vector2(slot % (size / 2) * 2, slot / (size / 2)) - new Vector2(size * 0.5f) + _half;
            _places.Add(slot);
            _bricks.Add(new() { Position = place, Id = Expression.BeastBrick, Slot = slot, Hp = 1 });
        }
    }

    /// <summary>The beast itself in the middle.</summary>
    /// <param name="hp">In bricks.</param>
    public void PutBeast(double hp)
    {
        (IsBeast, _half) = (true, new(Size * Body * 0.5f));
        for (var slot = 0; slot < _places.Count; slot++) _places[slot] = slot % Room == 0 ? 0 : -1;
        _bricks.Add(new() { Id = Expression.BeastBrick, Hp = hp });
    }

    /// <summary>Strikes all bricks on a line.</summary>
    /// <param name="broken">Takes the kinds of the bricks that break.</param>
    /// <returns>How many bricks it struck.</returns>
    public int StrikeAlong(Vector2 from, Vector2 direction, float length, float radius, LargeNumber damage, List<int> broken)
    {
        var normal = new Vector2(-direction.Y, direction.X);
        var (aside, ahead) = (Reach(normal) + radius, Reach(direction) + radius);
        return Strike(damage, broken, place =>
        {
            var way = place - from;
            return MathF.Abs(Vector2.Dot(way, normal)) <= aside && Vector2.Dot(way, direction) is var along && along >= -ahead && along <= length + ahead;
        });
    }

    /// <summary>Strikes all bricks that a circle touches.</summary>
    public int StrikeAround(Vector2 middle, float radius, LargeNumber damage, List<int> broken) =>
        Strike(damage, broken, place => Vector2.Max(Vector2.Abs(place - middle) - _half, Vector2.Zero).LengthSquared() <= radius * radius);

    /// <summary>Any slot, which may be empty already.</summary>
    /// <param name="aimed">How sure it is that a brick stands there.</param>
    public int AnySlot(double aimed, Random chance) =>
        _bricks.Count > 0 && chance.NextDouble() < aimed ? _bricks[chance.Next(_bricks.Count)].Slot : chance.Next(_places.Count);

    public bool StrikeSlot(int slot, LargeNumber damage, List<int> broken)
    {
        if (slot >= _places.Count || _places[slot] < 0 || IsEmpty) return false;
        Strike(_places[slot], (damage / _unit).ToDouble(), broken);
        return true;
    }

    /// <summary>How far a brick extends in a direction.</summary>
    private float Reach(Vector2 direction) => MathF.Abs(direction.X) * _half.X + MathF.Abs(direction.Y) * _half.Y;

    private int Strike(LargeNumber damage, List<int> broken, Func<Vector2, bool> isStruck)
    {
        var loss = (damage / _unit).ToDouble();
        var hits = 0;
        for (var i = _bricks.Count - 1; i >= 0; i--)
        {
            if (!isStruck(_bricks[i].Position)) continue;
            hits++;
            Strike(i, loss, broken);
        }
        return hits;
    }

    private void Strike(int index, double loss, List<int> broken)
    {
        var brick = _bricks[index];
        brick.Hp -= loss;
        if (brick.Hp > 0)
        {
            _bricks[index] = brick;
            return;
        }
        broken.Add(brick.Id);
        _places[_bricks[^1].Slot] = index;
        _places[brick.Slot] = -1;
        _bricks[index] = _bricks[^1];
        _bricks.RemoveAt(_bricks.Count - 1);
    }
}
