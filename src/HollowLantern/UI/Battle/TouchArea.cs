using Engine;

namespace HollowLantern;

/// <summary>Tells when it is touched and when it is let go.</summary>
public sealed class TouchArea : Component, IPointerDown, IPointerUp
{
    [Field] private WiredEvent<PointerEvent> _down, _up;

    public void OnPointerDown(PointerEvent pointer) => _down.Invoke(pointer);
    public void OnPointerUp(PointerEvent pointer) => _up.Invoke(pointer);
}
