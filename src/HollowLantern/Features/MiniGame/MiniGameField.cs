/*
 * Carries a marker along with a touch: a press sets a flag, and drag and release count only while
 * it is set. Release places the marker once more before OnLetGo, so a subclass finds it at its
 * last spot.
 */
using Engine;

namespace HollowLantern;

/// <summary>A place on which the player puts a marker with the finger, and may still move it.</summary>
public abstract class MiniGameField : UIComponent, IPointerDown, IPointerUp, IDrag
{
    /// <summary>The marker, right below the field.</summary>
    [Field] private RectTransform _selectionArea = null!;

    private bool _isTouchDown;

    public RectTransform SelectionArea => _selectionArea;

    public void OnPointerDown(PointerEvent pointer)
    {
        // Asked at the press alone; a touch once begun goes on.
        if (!UIManager.Instance.IsInteractable) return;
        _isTouchDown = true;
        Place(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_isTouchDown) Place(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isTouchDown) return;
        _isTouchDown = false;
        Place(pointer);
        OnLetGo(pointer);
    }

    protected virtual void OnLetGo(PointerEvent pointer) { }

    protected override void OnEnable() => _isTouchDown = false;
    protected override void OnDisable() => _isTouchDown = false;

    private void Place(PointerEvent pointer)
    {
        // Measured in the marker's parent, because LocalPosition counts from there.
        var place = pointer.PositionIn(_selectionArea.Parent!);
        _selectionArea.LocalPosition = new(place.X, place.Y, 0f);
        E.Activate(_selectionArea);
    }
}
