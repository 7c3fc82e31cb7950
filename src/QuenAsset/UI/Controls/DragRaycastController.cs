using Engine;

namespace QuenAsset;

/// <summary>Keeps a drag along its axis from pressing the controls that it passes over.</summary>
public sealed class DragRaycastController : UIComponent, IDragBegin, IDragEnd
{
    [Field] private DirectionType _direction;
    [Field] private Graphic[] _targets = [];

    public enum DirectionType { Horizontal = 0, Vertical = 1 }

    public void OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Delta[_direction == DirectionType.Horizontal ? 0 : 1] != 0f) Set(false);
    }

    public void OnDragEnd(PointerEvent pointer) => Set(true);

    private void Set(bool isTarget)
    {
        foreach (var target in _targets)
            if (target.Exists()) target.IsRaycastTarget = isTarget;
    }
}
