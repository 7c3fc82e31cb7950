using Engine;

namespace HollowLantern;

/// <summary>A sound for what is done over and over: each time the next of several, and never two at once.</summary>
public sealed class VaryingSound : UIComponent
{
    private const double Apart = 0.06, Pause = 1.2;

    [Field(Names = "sound")] private string[] _sounds = [];

    /// <summary>Shared by all rows of a list: whoever goes from one to the next hears one melody.</summary>
    private static double _last;
    private static int _next;

    public void Play()
    {
        var now = App.Clock.UnscaledTime;
        if (_sounds.Length == 0 || now >= _last && now - _last < Apart) return;
        if (now < _last || now - _last > Pause) _next = 0;
        _last = now;
        SoundManager.Instance.Play(_sounds[_next++ % _sounds.Length], loop: false);
    }
}
