using System.Numerics;

namespace Engine;

public enum InputKind : byte { PointerMove, PointerDown, PointerUp, PointerLeave, Wheel, KeyDown, KeyUp, Text, Composition, FocusLost }

/// <summary>The keys that the engine or the game reacts to; text comes as text.</summary>
public enum Key : byte
{
    None, Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, Space,
    A, C, V, X, Z, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>
/// One thing that the player did. Positions are in pixels of the <see cref="Screen"/> from its lower left corner;
/// <paramref name="Amount"/> is the wheel's turn in notches; <paramref name="IsControl"/> tells of Ctrl or Cmd.
/// </summary>
public readonly record struct InputEvent(
    InputKind Kind, Vector2 Position = default, Vector2 Amount = default, Key Key = Key.None, string? Text = null,
    bool IsShift = false, bool IsControl = false);

/// <summary>
/// What has happened since the last frame, in order. The window and the driver write here, so a driven press takes
/// the same way as a real one.
/// </summary>
public sealed class InputQueue
{
    private readonly Queue<InputEvent> _events = new();

    /// <summary>How much has happened since the start. While it stands still, nobody moves a hand, though he may hold something.</summary>
    public long Count { get; private set; }

    public void Add(in InputEvent happened)
    {
        Count++;
        _events.Enqueue(happened);
    }

    internal bool TryTake(out InputEvent happened) => _events.TryDequeue(out happened);
}
