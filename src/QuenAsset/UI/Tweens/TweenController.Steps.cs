/*
 * Registers Step as a frame callback when the controller is switched on and takes it off when it
 * is switched off. Each Step moves _time, by frame length in Advance or by the clock in
 * FollowClock, and then poses through Refresh. When TryArrive has cleared Enabled, Step reports
 * Shown or Hidden. Begin sets _playState back to Playing, which lets the next way arrive again.
 */
using Engine;

namespace QuenAsset;

// How the time of a controller goes on, frame by frame, while it moves.
public partial class TweenController
{
    private readonly Action _step;
    /// <summary>
    /// The phase Step was registered with; Unregister needs this one, as the player's own may have
    /// changed since.
    /// </summary>
    private UpdatePhase _updateMode;
    private bool _isRegistered;
    private PlayDirection _playDirection;
    private PlayStateType _playState;

    public TweenController() => _step = Step;

    protected override void OnEnable() => Register();

    protected override void OnDisable() => Unregister();

    private void Register()
    {
        if (_isRegistered || !_tweenPlayer.Exists()) return;
        (_isRegistered, _updateMode) = (true, _tweenPlayer.Phase);
        App.FrameCallbacks.Register(_updateMode, _step);
    }

    private void Unregister()
    {
        if (_isRegistered) App.FrameCallbacks.Unregister(_updateMode, _step);
        _isRegistered = false;
    }

    private void Step()
    {
        if (IsPaused) return;
        if (!_tweenPlayer.Exists())
        {
            Enabled = false;
            State = StateType.None;
            return;
        }
        // Switched on while at rest, it has no way to go and switches itself off.
        if (_state is not (StateType.Showing or StateType.Hiding))
        {
            Enabled = false;
            return;
        }
        if (_timeSpace == SpaceType.Global) FollowClock(_tweenPlayer);
        else Advance(_tweenPlayer, App.Clock.DeltaOf(_tweenPlayer.TimeMode));
        Refresh();
        // Told only after the last pose, since a listener may begin the next way at once.
        if (!Enabled) State = _state == StateType.Showing ? StateType.Shown : StateType.Hidden;
        if (!_isRegistered || _tweenPlayer.Phase == _updateMode) return;
        Unregister();
        Register();
    }

    /// <summary>What is left of a step at an end is dropped.</summary>
    private void Advance(TweenPlayer player, float step)
    {
        if (step <= 0f) return;
        var isForward = _playDirection == PlayDirection.Forward;
        _time += isForward ? step : -step;
        if (isForward ? _time < Duration : _time > 0f) return;
        // At 0.95 of 1 second, a step of 0.1 ends at 1, and a ping-pong turns back from there
        // without the extra 0.05.
        _time = isForward ? Math.Max(0f, Duration) : 0f;
        if (player.WrapMode == WrapMode.PingPong) _playDirection = isForward ? PlayDirection.Back : PlayDirection.Forward;
        TryArrive(player, isForward);
    }

    /// <summary>Here the way is that of the clock; shown or hidden makes no difference but for the easing.</summary>
    private void FollowClock(TweenPlayer player)
    {
        var (time, length) = (App.Clock.TimeOf(player.TimeMode) + _timeOffset, Math.Max(0f, Duration));
        _playDirection = PlayDirection.Forward;
        if (time >= length && TryArrive(player, isForward: true)) _time = length;
        else if (player.WrapMode == WrapMode.PingPong && time >= 2f * length && TryArrive(player, isForward: false)) _time = 0f;
        else if (player.WrapMode == WrapMode.Clamp || length <= 0f) _time = (float)Math.Clamp(time, 0.0, length);
        else if (player.WrapMode == WrapMode.Loop) _time = (float)(time - length * Math.Floor(time / length));
        else
        {
            // Length is above zero here, so the division holds. With length 2 and time 7, round is
            // 3, which lies on the way back at 1.
            var round = (float)(time - 2f * length * Math.Floor(time / (2f * length)));
            (_playDirection, _time) = round <= length ? (PlayDirection.Forward, round) : (PlayDirection.Back, 2f * length - round);
        }
    }

    /// <summary>Comes to rest at an end if the player stops there, once for each way.</summary>
    private bool TryArrive(TweenPlayer player, bool isForward)
    {
        var arrival = isForward ? PlayStateType.ForwardArrived : PlayStateType.BackArrived;
        var stop = isForward ? ArrivalStops.Forward : ArrivalStops.Back;
        // The same end can't stop it twice in a row; without the player's stop flag for this end
        // the time simply goes on.
        if (_playState == arrival || (player.ArrivalStops & stop) == 0) return false;
        _playState = arrival;
        Enabled = false;
        return true;
    }
}
