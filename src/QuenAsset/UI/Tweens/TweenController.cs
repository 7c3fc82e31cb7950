using Engine;

namespace QuenAsset;

/// <summary>
/// Shows and hides something with a tween player: forwards in, backwards out, from wherever it stands. It is switched on
/// only while it moves, so thousands at rest cost nothing.
/// </summary>
public partial class TweenController : Component, IPostProcessAsset
{
    public enum StateType { None = 0, Showing = 1, Shown = 2, Hiding = 3, Hidden = 4 }

    public enum SpaceType
    {
        /// <summary>The time goes on by the length of each frame.</summary>
        Local = 0,

        /// <summary>The time is that of the engine's clock, so that many move in step.</summary>
        Global = 1,
    }

    public enum PlayStateType { Playing = 0, ForwardArrived = 1, BackArrived = 2 }

    /// <summary>What is on in some of the states and off in all others.</summary>
    public sealed class StateToggleInfo
    {
        public List<StateType> States = [];
        public List<ToggleComponent?> Toggles = [];
        public List<SceneObject?> Objects = [];
    }

    /// <summary>The one beside it, if nothing else is named.</summary>
    [Field] private TweenPlayer? _tweenPlayer;

    [Field] private StateType _state;

    /// <summary>Taken once, when it is created.</summary>
    [Field] private ToggleValue<StateType> _initialState;

    [Field] private float _time;
    [Field] private SpaceType _timeSpace;
    [Field] private float _timeOffset;
    [Field] private Easing _timeEasing = new(new Interpolation(InterpolationKind.Linear));
    [Field] private List<StateToggleInfo> _stateToggles = [];

    private bool _isInit;

    /// <summary>Counts changes of state. Who hears of one may begin the next; then nothing more is said of the old one.</summary>
    private int _change;

    /// <summary>Raised after every change. What a handler throws reaches the caller.</summary>
    public event Action<StateType>? OnStateChanged;

    /// <summary>Setting it moves nothing; it only says where the controller is.</summary>
    public StateType State
    {
        get => _state;
        set
        {
            if (value != _state) SetState(value);
        }
    }

    public ToggleValue<StateType> InitialState { get => _initialState; set => _initialState = value; }

    /// <summary>Seconds of the way; setting it takes the pose.</summary>
    public float Time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0f, Math.Max(0f, Duration));
            Refresh();
        }
    }

    public float Duration => _tweenPlayer.Exists() ? _tweenPlayer.Duration : 0f;

    /// <summary>The part of the way, from 0 to 1; setting it takes the pose.</summary>
    public float NormalizedTime
    {
        get => Duration > 0f ? _time / Duration : 1f;
        set => Time = value * Duration;
    }

    /// <summary>Holds it where it is.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Begins the way in, from where it stands.</summary>
    public void Show()
    {
        Init();
        if (_state is not (StateType.Showing or StateType.Shown)) Begin(StateType.Showing, PlayDirection.Forward);
    }

    /// <summary>Begins the way out, from where it stands.</summary>
    public void Hide()
    {
        Init();
        if (_state is not (StateType.Hiding or StateType.Hidden)) Begin(StateType.Hiding, PlayDirection.Back);
    }

    public void ShowImmediately()
    {
        Init();
        End(StateType.Shown, Duration, PlayDirection.Forward, PlayStateType.ForwardArrived);
    }

    public void HideImmediately()
    {
        Init();
        End(StateType.Hidden, 0f, PlayDirection.Back, PlayStateType.BackArrived);
    }

    public void Set(bool isShow, bool isImmediately)
    {
        if (isShow && isImmediately) ShowImmediately();
        else if (isShow) Show();
        else if (isImmediately) HideImmediately();
        else Hide();
    }

    /// <summary>The other way. A double click is one click.</summary>
    public void Toggle()
    {
        if (!App.Pointer.IsDoubleClick) Set(_state is not (StateType.Showing or StateType.Shown), isImmediately: false);
    }

    public void ToggleImmediately() => Set(_state is not (StateType.Showing or StateType.Shown), isImmediately: true);

    /// <summary>Takes the pose of its time. On the way out the easing is mirrored, so that it begins gently too.</summary>
    public void Refresh()
    {
        if (!_tweenPlayer.Exists()) return;
        var part = NormalizedTime;
        _tweenPlayer.Sample(_state is StateType.Showing or StateType.Shown ? _timeEasing.Eval(part) : 1f - _timeEasing.Eval(1f - part));
    }

    void IPostProcessAsset.PostProcess()
    {
        if (!_tweenPlayer.Exists()) _tweenPlayer = Get<TweenPlayer>();
    }

    protected override void OnCreate() => Init();

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (_tweenPlayer.Exists()) Lead(_tweenPlayer);
        if (!_initialState.IsEnabled) return;
        switch (_initialState.Value)
        {
            case StateType.Showing:
                Time = 0f;
                Show();
                break;
            case StateType.Shown: ShowImmediately(); break;
            case StateType.Hiding:
                Time = Duration;
                Hide();
                break;
            case StateType.Hidden: HideImmediately(); break;
        }
        if (_initialState.Value != StateType.None && _initialState.Value != _state) return; // Turned round by who heard of it.
        Refresh();
        SetState(_initialState.Value);
    }

    /// <summary>From here on only the controller poses it: a player that wakes later than its controller must not undo what was set.</summary>
    private static void Lead(TweenPlayer player)
    {
        player.Enabled = false;
        if (!player.SampleOnAwake) return;
        player.SampleOnAwake = false;
        player.Sample(player.NormalizedTime);
    }

    private void Begin(StateType state, PlayDirection direction)
    {
        Enabled = true;
        (_playDirection, _playState) = (direction, PlayStateType.Playing);
        State = state; // Last: who hears of it may turn it round.
    }

    private void End(StateType state, float time, PlayDirection direction, PlayStateType playState)
    {
        var change = _change;
        Time = time;
        if (change != _change) return; // A part of the pose has led it elsewhere.
        Enabled = false;
        (_playDirection, _playState) = (direction, playState);
        State = state;
    }

    private void SetState(StateType state)
    {
        var change = ++_change;
        _state = state;
        foreach (var info in _stateToggles)
        {
            var isOn = info.States.Contains(state);
            E.SetToggle(info.Toggles, isOn);
            E.SetActive(info.Objects, isOn);
            if (change != _change) return;
        }
        foreach (var listener in Delegate.EnumerateInvocationList(OnStateChanged))
        {
            listener(state);
            if (change != _change) return;
        }
    }
}
