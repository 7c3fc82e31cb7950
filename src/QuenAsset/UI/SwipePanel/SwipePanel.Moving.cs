using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>From page to page, by call, by drag and by wheel.</summary>
public sealed partial class SwipePanel : IDragBegin, IDrag, IDragEnd
{
    /// <summary>How much of the pointer's way the pages go along with.</summary>
    private const float Share = 0.5f;

    private Routine? _routine;
    private Vector2 _dragPoint;
    private float _dragPosition;
    private bool _isSwiping, _isMoving;

    /// <summary>Where the pages were going when they were caught.</summary>
    private int? _caught;

    public void MoveToPrevious(bool isImmediately) => Move((_isMoving ? _startIndex : IndexUnclamped) - 1, isImmediately);
    public void MoveToNext(bool isImmediately) => Move((_isMoving ? _startIndex : IndexUnclamped) + 1, isImmediately);
    public void MoveTo(int index, bool isImmediately) => Move(index, isImmediately);
    public void MoveToIndex(int index) => Move(index, false);
    public void MoveToIndexImmediately(int index) => Move(index, true);

    /// <summary>Turns a page by the wheel. <see cref="SwipeWheel"/> calls it.</summary>
    public void OnScroll(PointerEvent pointer)
    {
        if (!_isInteractable) return;
        if (pointer.Wheel.Y < 0f) MoveToNext(false);
        else MoveToPrevious(false);
    }

    public bool IsDragWanted(PointerEvent pointer) => _isInteractable && IsAlong(pointer);

    public void OnDragBegin(PointerEvent pointer)
    {
        if (!_isInteractable) return;
        var isAlong = IsAlong(pointer);
        _isSwiping = isAlong || !_doNotWorkOtherDirection;
        if (!_isSwiping) return;
        if (isAlong) SetLists(false);
        _caught = _isMoving ? _startIndex : null;
        StopMoving();
        (_dragPosition, _dragPoint) = (_position, pointer.PositionIn(Transform));
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isInteractable || !_isSwiping) return;
        var point = pointer.PositionIn(Transform);
        _dragPosition -= (point - _dragPoint)[Axis] * Share;
        _dragPoint = point;
        Position = _loop || _restrictFactor <= 0f ? _dragPosition : Restrict(_dragPosition);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        SetLists(true);
        if (!_isSwiping) return;
        _isSwiping = false;
        var speed = pointer.Delta[Axis] / Math.Max(App.Clock.UnscaledDelta, 1e-6f);
        var pages = PagesAt(_position);
        if (MathF.Abs(speed) < App.Pointer.DragThreshold / 2f) Move(IndexUnclamped, false);
        // A throw goes to the page that comes in on its way, and one further than a throw that it has caught.
        else if (speed > 0f == _isReversed) Move(_caught >= pages ? _caught.Value + 1 : (int)MathF.Floor(pages) + 1, false);
        else Move(_caught <= pages ? _caught.Value - 1 : (int)MathF.Ceiling(pages) - 1, false);
    }

    private bool IsAlong(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        return way[Axis] >= way[1 - Axis];
    }

    private void Move(int index, bool isImmediately)
    {
        Init();
        if (_sfxSlide.Length > 0 && !_isMoving && !isImmediately && MathF.Abs(PositionOf(index) - _position) > 1e-3f) Surroundings.PlaySound(_sfxSlide);
        StopMoving();
        var hasOnePage = _indexRange.Range < 1;
        if (hasOnePage) index = _indexRange.Min;
        else if (!_loop) index = Math.Clamp(index, _indexRange.Min, _indexRange.Max);
        else if (index < 0 || index > _indexRange.Max)
        {
            // A whole round shows the same, and makes the way short.
            var isBefore = index < 0;
            _position += PositionOf(isBefore ? _indexRange.Max + 1 : -_indexRange.Max - 1);
            index = isBefore ? _indexRange.Max : 0;
        }
        _startIndex = index;
        if (isImmediately || hasOnePage || !Object.IsActive)
        {
            Position = PositionOf(index);
            return;
        }
        _isMoving = true;
        var way = _curve with { From = _position, To = PositionOf(index) };
        _routine = StartRoutine(way.UnscaledRoutine(value => Position = value, () => _isMoving = false));
    }

    /// <summary>After a change of the range: no page that is gone is shown, gone to or dragged from.</summary>
    private void KeepInRange()
    {
        var (low, high) = Ends;
        var isBeyond = !_loop && (_position < low || _position > high);
        if (!_indexRange.Contains(_startIndex) || (isBeyond && _isMoving)) Move(Math.Clamp(_startIndex, _indexRange.Min, _indexRange.Max), isImmediately: true);
        else if (isBeyond) _position = Math.Clamp(_position, low, high);
        _dragPosition = _position;
    }

    private void StopMoving()
    {
        _routine?.Stop();
        _isMoving = false;
    }

    /// <summary>Past the ends the pages hold back.</summary>
    private float Restrict(float position)
    {
        var (low, high) = Ends;
        return position < low ? low - MathF.Pow(low - position, _restrictFactor)
            : position > high ? high + MathF.Pow(position - high, _restrictFactor)
            : position;
    }

    private (float Low, float High) Ends
    {
        get
        {
            var (first, last) = (PositionOf(_indexRange.Min), PositionOf(_indexRange.Max));
            return first <= last ? (first, last) : (last, first);
        }
    }

    private void SetLists(bool isEnabled)
    {
        foreach (var list in _scrollRects)
            if (list.Exists()) list.Enabled = isEnabled;
    }
}

/// <summary>Turns the pages of the pager above it by the wheel: one for each notch, however finely the device counts.</summary>
public sealed class SwipeWheel : Component, IWheel
{
    private float _turned;

    public bool IsWheelWanted(PointerEvent pointer) => pointer.Wheel.Y != 0f;

    public void OnWheel(PointerEvent pointer)
    {
        var turn = pointer.Wheel.Y;
        _turned = turn * _turned < 0f ? turn : _turned + turn;
        if (MathF.Abs(_turned) < 0.999f) return;
        _turned = 0f;
        GetAbove<SwipePanel>()?.OnScroll(pointer);
    }
}
