using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

// A board arrives in a sweep from one of its corners, sides or from the middle, or towards it.
public sealed partial class GameField
{
    private const int AnchorCount = 9;

    [Field] private FromToCurve _creationCurve = FromToCurve.Default;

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

    private IEnumerator CreateBoardRoutine(bool isImmediately)
    {
        IsCreating = true;
        RemoveAllBlocks(isImmediately);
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
        for (var time = 0f; time < sweep.Duration;)
        {
            time += _game.GameTime.DeltaTime;
            var radius = sweep.Evaluate(time);
            while (next < bricks.Count && IsReached(bricks[next].Position)) CreateBlock(bricks[next].Id, bricks[next++].Position);
            yield return null;

            bool IsReached(Vector2 position) =>
                (Vector2.DistanceSquared(position, pivot) - radius * radius) * (isForward ? 1f : -1f) <= 0f;
        }
        IsCreating = false;
    }
}
