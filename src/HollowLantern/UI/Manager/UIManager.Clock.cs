using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The clock that the whole game listens to.</summary>
public partial class UIManager
{
    private int _timeSeconds;
    private DateTime _today;
    private Vector2 _screenSize;
    private Rect _safeArea;

    /// <summary>Every frame.</summary>
    public new event Action? OnUpdate;

    /// <summary>Every second of true time.</summary>
    public event Action? OnTimeSeconds;

    /// <summary>The player's calendar shows another day; also in the first second of a run.</summary>
    public event Action? OnDateChanged;

    /// <summary>The screen or its free part has another size; also in the first frame.</summary>
    public event Action? OnScreenSizeChanged;

    protected override void OnEnable() => App.FrameCallbacks.Register(UpdatePhase.Update, Tick);
    protected override void OnDisable() => App.FrameCallbacks.Unregister(UpdatePhase.Update, Tick);

    private void Tick()
    {
        ReleaseUnloaded();
        HandleBackKey();
        OnUpdate.SafeInvoke();
        CountSeconds();
        if (App.Screen.Size != _screenSize)
        {
            _screenSize = App.Screen.Size;
            OnScreenSizeChanged.SafeInvoke();
        }
        if (App.Screen.SafeArea == _safeArea) return;
        _safeArea = App.Screen.SafeArea;
        OnScreenSizeChanged.SafeInvoke();
    }

    private void CountSeconds()
    {
        var seconds = (int)App.Clock.UnscaledTime;
        if (seconds == _timeSeconds) return;
        _timeSeconds = seconds;
        OnTimeSeconds.SafeInvoke();
        var today = C.DateTimeNow.Date;
        if (today == _today) return;
        _today = today;
        OnDateChanged.SafeInvoke();
    }
}
