namespace Engine.Tests;

/// <summary>Writes down the events that it gets, as "name:event".</summary>
internal abstract class Listener : Component
{
    public List<string> Heard = [];
    protected void Hear(string what) => Heard.Add($"{Name}:{what}");
}

internal sealed class PressListener : Listener, IPointerDown, IPointerUp
{
    public void OnPointerDown(PointerEvent pointer) => Hear("down");
    public void OnPointerUp(PointerEvent pointer) => Hear("up");
}

internal sealed class ClickListener : Listener, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => Hear("click");
}

internal sealed class DragEndsListener : Listener, IDragBegin, IDragEnd
{
    public void OnDragBegin(PointerEvent pointer) => Hear("begin");
    public void OnDragEnd(PointerEvent pointer) => Hear("end");
}

internal sealed class DragListener : Listener, IDragBegin, IDrag, IDragEnd
{
    public System.Numerics.Vector2 Moved, LastDelta;

    public void OnDragBegin(PointerEvent pointer) => Hear("begin");
    public void OnDrag(PointerEvent pointer)
    {
        Hear("drag");
        Moved += pointer.Delta;
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        Hear("end");
        LastDelta = pointer.Delta;
    }
}

internal sealed class WheelListener : Listener, IWheel
{
    public void OnWheel(PointerEvent pointer) => Hear($"wheel {pointer.Wheel.Y}");
}

internal sealed class HoverListener : Listener, IPointerEnter, IPointerExit
{
    public void OnPointerEnter(PointerEvent pointer) => Hear("enter");
    public void OnPointerExit(PointerEvent pointer) => Hear("exit");
}
