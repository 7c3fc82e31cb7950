namespace Engine;

/// <summary>Takes over the keyboard while it has the focus.</summary>
public interface IKeyTarget
{
    /// <summary>A key went down or repeats, or text was typed or is being composed.</summary>
    void OnKey(in InputEvent input);

    void OnFocusLost();

    /// <summary>Where the writing goes on, in pixels of the screen.</summary>
    Rect CaretArea { get; }
}

/// <summary>The keys as the game sees them. What a focused field takes never counts as a key of the game.</summary>
public sealed class Keyboard(Log log)
{
    private ulong _held, _down;
    private IKeyTarget? _focus;

    /// <summary>What is being typed into; null gives the keys back to the game.</summary>
    public IKeyTarget? Focus
    {
        get => _focus;
        set
        {
            if (_focus == value) return;
            var old = _focus;
            _focus = value;
            try { old?.OnFocusLost(); }
            catch (Exception e) { log.Exception(e, "End of an input"); }
        }
    }

    /// <summary>True in the one frame in which the key went down. Escape is the back key.</summary>
    public bool WentDown(Key key) => (_down & Bit(key)) != 0;

    public bool IsHeld(Key key) => (_held & Bit(key)) != 0;

    public bool IsAnyHeld => _held != 0;

    internal void BeginFrame() => _down = 0;

    internal void Take(in InputEvent input)
    {
        var wasHeld = IsHeld(input.Key);
        if (input.Kind == InputKind.KeyDown) _held |= Bit(input.Key);
        if (input.Kind == InputKind.KeyUp)
        {
            _held &= ~Bit(input.Key);
            return;
        }
        if (_focus is { } focus)
        {
            try { focus.OnKey(input); }
            catch (Exception e) { log.Exception(e, "Typing"); }
        }
        else if (input.Kind == InputKind.KeyDown && !wasHeld) _down |= Bit(input.Key);
    }

    /// <summary>The window lost the keyboard: keys that are released elsewhere would stay held for ever.</summary>
    internal void ReleaseAll() => _held = 0;

    private static ulong Bit(Key key) => 1UL << (int)key;
}
