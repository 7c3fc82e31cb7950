using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A place on which the player points: a mark follows his finger.</summary>
public abstract class SelectionField : UIComponent, IPointerDown, IPointerUp, IDrag
{
    [Field] private RectTransform _selectionArea = null!;

    private bool _isTouchDown;

    public RectTransform SelectionArea => _selectionArea;

    public void Clear() => _selectionArea.Object.SetActive(false);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!UIManager.Instance.IsInteractable) return;
        _isTouchDown = true;
        Point(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_isTouchDown) Point(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isTouchDown) return;
        _isTouchDown = false;
        Point(pointer);
        Release(rectTransform.Area.Contains(pointer.PositionIn(Transform)));
    }

    /// <param name="isInside">Whether he let go on the field.</param>
    protected virtual void Release(bool isInside) { }

    protected override void OnEnable() => _isTouchDown = false;
    protected override void OnDisable() => _isTouchDown = false;

    private void Point(PointerEvent pointer)
    {
        _selectionArea.Position = new(Vector3.Transform(new(pointer.PositionIn(Transform), 0f), Transform.World).AsVector2(), 0f);
        _selectionArea.Object.SetActive(true);
    }
}
