using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Gives way when it is pulled, and says when it was pulled far enough to ask for what comes before or after.</summary>
public sealed class PullTouchPanel : UIComponent, IDragBegin, IDrag, IDragEnd
{
    /// <summary>How much of the pointer's way counts.</summary>
    private const float Share = 0.5f;

    [Field] private DirectionType _direction;
    [Field] private float _threshold;

    /// <summary>The way that counts, to this power, is how far the panel gives way.</summary>
    [Field] private float _restrictFactor;

    /// <summary>The way back.</summary>
    [Field] private FromToCurve _curve = FromToCurve.Default;

    private Vector2 _dragPosition, _dragStart;
    private float _dragAmount;
    private Routine? _wayBack;
    private bool _isOnWayBack;

    public enum DirectionType { Horizontal = 0, Vertical = 1 }

    public event Action<PullTouchPanel>? OnPullPrevious;
    public event Action<PullTouchPanel>? OnPullNext;

    private int Axis => _direction == DirectionType.Horizontal ? 0 : 1;

    public void OnDragBegin(PointerEvent pointer)
    {
        // Caught on its way back it still belongs where it was going.
        if (!_isOnWayBack) _dragPosition = rectTransform.AnchoredPosition;
        _wayBack?.Stop();
        _isOnWayBack = false;
        (_dragStart, _dragAmount) = (PointIn(pointer), 0f);
    }

    public void OnDrag(PointerEvent pointer)
    {
        _dragAmount = (PointIn(pointer) - _dragStart)[Axis] * Share;
        Place(_dragPosition[Axis] + MathF.CopySign(MathF.Pow(MathF.Abs(_dragAmount), _restrictFactor), _dragAmount));
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        var amount = _dragAmount;
        _dragAmount = 0f;
        if (MathF.Abs(amount) < _threshold)
        {
            var back = _curve with { From = rectTransform.AnchoredPosition[Axis], To = _dragPosition[Axis] };
            _isOnWayBack = true;
            _wayBack = StartRoutine(back.Routine(Place, () => _isOnWayBack = false));
            return;
        }
        if (amount > 0f) OnPullPrevious.SafeInvoke(this);
        else OnPullNext.SafeInvoke(this);
        Place(_dragPosition[Axis]);
    }

    /// <summary>A panel that is hidden on its way back is there when it is seen again.</summary>
    protected override void OnDisable()
    {
        if (!_isOnWayBack) return;
        _wayBack!.Stop();
        _isOnWayBack = false;
        Place(_dragPosition[Axis]);
    }

    private Vector2 PointIn(PointerEvent pointer) => pointer.PositionIn(Transform.Parent!);

    private void Place(float value)
    {
        var place = _dragPosition;
        place[Axis] = value;
        rectTransform.AnchoredPosition = place;
    }
}
