using System.Numerics;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The bricks of one board, and what a shot does to them: it strikes each on its line once.</summary>
internal sealed class Board
{
    private struct Brick
    {
        public Vector2 Position;
        public int Id;

        /// <summary>In parts of <see cref="_unit"/>, so that the many hits are plain arithmetic.</summary>
        public double Hp;
    }

    private static readonly Vector2 _half = GameField.NormalBlockSizeHalf;

    private readonly BoardPlan _plan = new();
    private readonly List<Brick> _bricks = [];
    private LargeNumber _unit = LargeNumber.One;

    public bool IsEmpty => _bricks.Count == 0;

    /// <summary>Its side.</summary>
    public int Size { get; private set; }

    /// <summary>The kinds of all its bricks, broken or not.</summary>
    public IEnumerable<int> Ids => _plan.Bricks.Select(brick => brick.Id);

    public void Fill(Game game, int number)
    {
        var field = M.Data.GetField(game.GameData.Field);
        Size = field.BoardSize;
        _unit = game.GetBlockHp(M.Data.GetBlock(field.Block));
        _plan.Make(game, Size, number, 0f);
        _bricks.Clear();
        foreach (var brick in _plan.Bricks)
            _bricks.Add(new() { Position = brick.Position, Id = brick.Id, Hp = (game.GetBlockHp(M.Data.GetBlock(brick.Id)) / _unit).ToDouble() });
    }

    /// <summary>A shot along a line that crosses the whole board.</summary>
    /// <param name="broken">Takes the kinds of the bricks that break.</param>
    /// <returns>How many bricks it struck.</returns>
    public int Strike(Vector2 from, Vector2 direction, float radius, LargeNumber damage, List<int> broken)
    {
        var normal = new Vector2(-direction.Y, direction.X);
        var reach = MathF.Abs(normal.X) * _half.X + MathF.Abs(normal.Y) * _half.Y + radius;
        var loss = (damage / _unit).ToDouble();
        var hits = 0;
        for (var i = _bricks.Count - 1; i >= 0; i--)
        {
            var brick = _bricks[i];
            if (MathF.Abs(Vector2.Dot(brick.Position - from, normal)) > reach) continue;
            hits++;
            brick.Hp -= loss;
            if (brick.Hp > 0)
            {
                _bricks[i] = brick;
                continue;
            }
            broken.Add(brick.Id);
            _bricks[i] = _bricks[^1];
            _bricks.RemoveAt(_bricks.Count - 1);
        }
        return hits;
    }
}
