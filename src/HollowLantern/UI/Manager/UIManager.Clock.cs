using System.Numerics;
using Engine;

namespace HollowLantern;

public partial class UIManager
{
    private int _timeSeconds;
    private DateTime _today;
    private Vector2 _screenSize;

    /// <summary>Every frame.</summary>
    public new event Action? OnUpdate;

    /// <summary>Every second of true time.</summary>
    public event Action? OnTimeSeconds;

    /// <summary>The player's calendar shows another day; also in the first second of a run.</summary>
    public event Action? OnDateChanged;

    /// <summary>The window has another size; also in the first frame.</summary>
    public event Action? OnScreenSizeChanged;

    /// <summary>Screens are laid out for another size.</summary>
    public event Action<Vector2>? OnReferenceResolutionChanged;

    protected override void OnEnable() => App.FrameCallbacks.Register(UpdatePhase.Update, Tick);
    protected override void OnDisable() => App.FrameCallbacks.Unregister(UpdatePhase.Update, Tick);

    private void Tick()
    {
        OnUpdate.SafeInvoke();
        var seconds = (int)App.Clock.UnscaledTime;
        if (seconds != _timeSeconds)
        {
            _timeSeconds = seconds;
            OnTimeSeconds.SafeInvoke();
            var today = C.DateTimeNow.Date;
            if (today != _today)
            {
                _today = today;
                OnDateChanged.SafeInvoke();
            }
        }
        if (App.Screen.Size == _screenSize) return;
        _screenSize = App.Screen.Size;
        OnScreenSizeChanged.SafeInvoke();
    }
}
