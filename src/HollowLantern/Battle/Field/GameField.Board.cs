using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

// A board arrives in a sweep from one of its corners, sides or from the middle, or towards it.
public sealed partial class GameField
{
    private const int AnchorCount = 9;

    /// <summary>When only one brick in so many is left the next board is seen.</summary>
    private const int LastBricks = 3;

    [Field] private FromToCurve _creationCurve = FromToCurve.Default;
    [Field] private NextBoard? _nextBoard;

    private readonly BoardPlan _plan = new();
    private SafeCoroutine? _boardCreationRoutine;
    private float _skipBlockRatio;

    /// <summary>Its side, in units.</summary>
    public int BoardSize { get; private set; }

    /// <summary>Boards since the game began.</summary>
    public int BoardNumber { get; private set; }

    /// <summary>A running battle gets a new board at once.</summary>
    public void SetBoardSize(int size, bool isImmediately)
    {
        BoardSize = size;
        SetSize(size);
        _nextBoard.OrNull()?.Clear();
        if (_game.IsActive) CreateBoard(isImmediately);
    }

    /// <summary>The share of each board's bricks that is left out.</summary>
    public void SetSkipBlockRatio(float value) => _skipBlockRatio = value;

    public void CreateBoard(bool isImmediately)
    {
        StopBoard();
        // Its first step runs at once, so the board counts as coming when this returns.
        _boardCreationRoutine = Main.StartSafeCoroutine(CreateBoardRoutine(isImmediately));
    }

    private void StopBoard()
    {
        IsCreating = false;
        _boardCreationRoutine?.Stop();
        _boardCreationRoutine = null;
    }

    private void ProcessNextBoard()
    {
        if (!_nextBoard.Exists()) return;
        if (!IsCreating && !_nextBoard.IsShown && BoardNumber > 0 && _blocks.Count * LastBricks <= _blockIds.Count) ForeseeBoard();
        _nextBoard.Process(_game.GameTime.DeltaTime);
    }

    private void ForeseeBoard() => _nextBoard.OrNull()?.Show(_game, _plan.Foresee(_game, BoardSize, BoardNumber + 1));

    private IEnumerator CreateBoardRoutine(bool isImmediately)
    {
        IsCreating = true;
        RemoveAllBlocks(isImmediately);
        ForeseeBoard();
        while (_tweenFieldChange.Exists() && _tweenFieldChange.State != TweenController.StateType.Shown) yield return null;

        BoardNumber++;
        _blockIds.Clear();
        _plan.Make(_game, BoardSize, BoardNumber, _skipBlockRatio);
        _game.ForgetIdleEntities();
        yield return null;

        var isForward = App.Random.Value < 0.5f;
        var pivot = Rect.Get((TextAnchor)App.Random.Range(0, AnchorCount));
        var bricks = _plan.SortFrom(pivot, isForward);
        var reach = (Vector2.Abs(pivot - Rect.Center) + Rect.Size * 0.5f).Length();
        var sweep = _creationCurve with { From = isForward ? 0f : reach, To = isForward ? reach : 0f };
        var next = 0;
        _nextBoard.OrNull()?.Show(_game, bricks);
        for (var time = 0f; time < sweep.Duration;)
        {
            time += _game.GameTime.DeltaTime;
            var radius = sweep.Evaluate(time);
            while (next < bricks.Count && IsReached(bricks[next].Position)) CreateBlock(bricks[next].Id, bricks[next++].Position);
            _nextBoard.OrNull()?.StepForward(next);
            yield return null;

            bool IsReached(Vector2 position) =>
                (Vector2.DistanceSquared(position, pivot) - radius * radius) * (isForward ? 1f : -1f) <= 0f;
        }
        _nextBoard.OrNull()?.Clear();
        IsCreating = false;
    }
}
