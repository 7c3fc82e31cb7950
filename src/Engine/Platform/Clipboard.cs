using static SDL.SDL3;

namespace Engine;

/// <summary>The system's clipboard for text; a run without a window has one of its own.</summary>
public sealed class Clipboard
{
    private readonly bool _isShared;
    private string _own = "";

    internal Clipboard(Window? window) => _isShared = window is not null;

    public string Text
    {
        get => _isShared ? SDL_GetClipboardText() ?? "" : _own;
        set
        {
            _own = value ?? "";
            if (_isShared) SDL_SetClipboardText(_own);
        }
    }
}
