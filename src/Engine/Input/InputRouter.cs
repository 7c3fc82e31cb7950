namespace Engine;

/// <summary>The second phase of a frame: hands what happened since the last one to pointer and keyboard, in order.</summary>
internal sealed class InputRouter(InputQueue queue, Pointer pointer, Keyboard keys)
{
    public void Run()
    {
        keys.BeginFrame();
        pointer.BeginFrame();
        while (queue.TryTake(out var input))
        {
            switch (input.Kind)
            {
                case InputKind.PointerMove: pointer.MoveTo(input.Position); break;
                case InputKind.PointerDown: pointer.Press(input.Position); break;
                case InputKind.PointerUp: pointer.Release(input.Position); break;
                case InputKind.PointerLeave: pointer.Leave(); break;
                case InputKind.Wheel: pointer.Turn(input.Position, input.Amount); break;
                case InputKind.FocusLost: // The window won't hear of what is let go elsewhere.
                    keys.ReleaseAll();
                    pointer.Cancel();
                    break;
                default: keys.Take(input); break;
            }
        }
        pointer.EndFrame();
    }
}
