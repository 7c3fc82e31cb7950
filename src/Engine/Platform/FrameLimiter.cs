using System.Diagnostics;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Holds a run to a number of frames a second, also where the display would do it: not every display can be waited for,
/// and a game that nobody looks at needs few frames.
/// </summary>
public sealed class FrameLimiter
{
    private const int MostUnwatched = 30;

    private readonly Window? _window;
    private int _targetRate = 60;
    private long _due;

    internal FrameLimiter(Window? window) => _window = window;

    /// <summary>Frames a second while the player has the game before them.</summary>
    public int TargetRate { get => _targetRate; set => _targetRate = Math.Max(1, value); }

    /// <summary>
    /// Frames a second now: at most 30 in a window without the focus. One that can't be seen always gets 30 updates, so that
    /// the game goes on as it does for everybody.
    /// </summary>
    public int Rate => _window switch
    {
        { IsVisible: false } => MostUnwatched,
        { IsFocused: false } => Math.Min(_targetRate, MostUnwatched),
        _ => _targetRate,
    };

    /// <summary>Sleeps until the next frame is due.</summary>
    internal void Wait()
    {
        var now = Stopwatch.GetTimestamp();
        _due += Stopwatch.Frequency / Rate;
        if (_due <= now) _due = now; // Late: frames that were missed are not made up for.
        else SDL_DelayNS((ulong)((_due - now) * (1e9 / Stopwatch.Frequency)));
    }
}
