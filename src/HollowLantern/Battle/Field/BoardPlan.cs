using System.Numerics;

namespace HollowLantern;

/// <summary>
/// Which brick goes where on the next board. Special ones take their places first, each by its own chance; what is left
/// is filled with normal ones. Slots count from the lower left, row by row.
/// </summary>
public sealed class BoardPlan
{
    public readonly record struct Brick(Vector2 Position, int Id);

    private readonly List<Brick> _bricks = [];

    /// <summary>All slots in the order in which special bricks try them; those that hold one stand in front.</summary>
    private readonly List<int> _order = [];
    private readonly List<bool> _isFree = [];

    /// <summary>A normal brick for each slot, and what they were drawn from: chances may change before the board comes.</summary>
    private readonly List<int> _normal = [];
    private readonly List<(int Id, float Weight)> _drawnFrom = [];

    private int _columns, _rows, _specialCount;

    public IReadOnlyList<Brick> Bricks => _bricks;

    /// <summary>
    /// Draws the normal bricks of the next board ahead, so that it can be seen on its way. Special ones will take the places
    /// of some.
    /// </summary>
    public IReadOnlyList<Brick> Foresee(Game game, int size, int number)
    {
        Begin(size);
        PlaceNormal(NormalOf(game, number));
        return _bricks;
    }

    /// <param name="number">Every so many boards is filled with better bricks.</param>
    /// <param name="skipRatio">The share of bricks that is left out.</param>
    public void Make(Game game, int size, int number, float skipRatio)
    {
        Begin(size);
        _order.Clear();
        _order.AddRange(Enumerable.Range(0, _isFree.Count));
        _order.SimpleShuffle(game.Rand);

        foreach (var info in game.BlockCreation.SpecialBlocks) PlaceSpecial(game, info);
        PlaceNormal(NormalOf(game, number));
        _normal.Clear();
        if (skipRatio <= 0f) return;
        _bricks.SimpleShuffle(game.Rand);
        _bricks.RemoveRange(0, Math.Clamp((int)MathF.Round(skipRatio * _bricks.Count), 0, _bricks.Count));
    }

    /// <summary>Nearest to a point first, or farthest.</summary>
    public IReadOnlyList<Brick> SortFrom(Vector2 pivot, bool isForward)
    {
        var sign = isForward ? 1 : -1;
        _bricks.Sort((a, b) => sign * Vector2.DistanceSquared(a.Position, pivot).CompareTo(Vector2.DistanceSquared(b.Position, pivot)));
        return _bricks;
    }

    private void Begin(int size)
    {
        (_columns, _rows, _specialCount) = (size / 2, size, 0);
        _bricks.Clear();
        _bricks.EnsureCapacity(_columns * _rows);
        _isFree.Clear();
        _isFree.AddRange(Enumerable.Repeat(true, _columns * _rows));
    }

    private static List<WeightValue<int>> NormalOf(Game game, int number) =>
        M.Data.GameSetting.HighBlockChancePeriod is not 0 and var period && number % period == 0 ? game.BlockCreation.HighNormalBlocks : game.BlockCreation.NormalBlocks;

    private void PlaceSpecial(Game game, GameBlockCreation.CreationInfo info)
    {
        foreach (var chance in info.Chances)
        {
            if (_specialCount >= _order.Count) return;
            if (chance < game.Rand.NextDouble()) continue;
            var isKnown = M.Data.TryGetBlock(info.Id, out var row);
            if (isKnown && row.DayLimit > 0)
            {
                // Also a brick that finds no room below counts for its day.
                var data = game.GameData.GetBlockData(info.Id);
                if (data.Count >= row.DayLimit) continue;
                game.SetBlockData(data with { Count = data.Count + 1 });
            }
            var (width, height) = isKnown ? (Math.Max(1, row.Width), Math.Max(1, row.Height)) : (1, 1);
            var at = _order.FindIndex(_specialCount, slot => HasRoom(slot, width, height));
            if (at < 0) continue;

            var slot = _order[at];
            (_order[at], _order[_specialCount]) = (_order[_specialCount], slot);
            _specialCount++;
            Add(slot, width, height, info.Id);
        }
    }

    private void PlaceNormal(List<WeightValue<int>> choice)
    {
        if (choice.Count == 0) return;
        if (!IsDrawnFrom(choice))
        {
            _normal.Clear();
            _drawnFrom.Clear();
            foreach (var brick in choice) _drawnFrom.Add((brick.Value, brick.Weight));
        }
        while (_normal.Count < _isFree.Count) _normal.Add(WeightUtility.SelectElement(choice, null).Value);
        for (var slot = 0; slot < _isFree.Count; slot++)
            if (_isFree[slot]) Add(slot, 1, 1, _normal[slot]);
    }

    private bool IsDrawnFrom(List<WeightValue<int>> choice)
    {
        if (choice.Count != _drawnFrom.Count) return false;
        for (var i = 0; i < choice.Count; i++)
            if (_drawnFrom[i] != (choice[i].Value, choice[i].Weight)) return false;
        return true;
    }

    private bool HasRoom(int slot, int width, int height)
    {
        var (column, row) = (slot % _columns, slot / _columns);
        if (column > _columns - width || row > _rows - height) return false;
        for (var y = row; y < row + height; y++)
            for (var x = column; x < column + width; x++)
                if (!_isFree[y * _columns + x]) return false;
        return true;
    }

    private void Add(int slot, int width, int height, int id)
    {
        var (column, row) = (slot % _columns, slot / _columns);
        for (var y = row; y < row + height; y++)
            for (var x = column; x < column + width; x++) _isFree[y * _columns + x] = false;
        var middle = new Vector2(column + (width - 1) * 0.5f, row + (height - 1) * 0.5f);
        _bricks.Add(new(GameField.NormalBlockSizeHalf + middle * GameField.NormalBlockSize - new Vector2(_rows * 0.5f), id));
    }
}
