using System.Collections;
using Engine;

namespace QuenAsset;

/// <summary>
/// Plays an effect once: switches its parts on, leads its tweens, raises events at their moments, and ends with the longest
/// part. It runs by true time, also while the game is paused.
/// </summary>
public sealed class FxPlayer : Component, IPostProcessAsset
{
    /// <summary>Something that happens in the course of the effect.</summary>
    public sealed class EventInfo
    {
        /// <summary>Seconds from the start.</summary>
        public float Time;
        public string Tag = "";
        public WiredEvent OnEvent;
    }

    /// <summary>What a template binds to the effect.</summary>
    public sealed class EventData
    {
        public WiredEvent OnInit, OnPlay, OnFinish;
        public EventInfo[] Events = [];
    }

    [Field] private TweenPlayer? _tweenPlayer;
    [Field] private Animator? _animator;
    [Field] private string _animationState = "";

    /// <summary>The shortest time that it takes.</summary>
    [Field] private ToggleValue<float> _duration;

    [Field] private ToggleComponent?[] _toggles = [];
    [Field] private SceneObject?[] _objects = [];
    [Field(Names = "sound")] private string _sfx = "";
    [Field] private bool _clearOnEnable = true;

    /// <summary>At the end everything is gone, the player's own object too.</summary>
    [Field] private bool _disableOnFinish;

    [Field] private EventData _eventData = new();

    private bool _isInit;

    public event Action? OnPlay, OnFinish;

    /// <summary>Raised with the time and the tag of each event.</summary>
    public event Action<float, string>? OnEvent;

    /// <summary>From the start to the end, or until it was finished early.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Starts the effect.</summary>
    public void Play() => Play(null, null);

    /// <param name="onEnd">When the whole length is over, also if it was finished early.</param>
    public void Play(Action? onEnd) => Play(null, onEnd);

    /// <param name="onEvent">Its presence keeps an effect without a length from ending within the call; it is never called.</param>
    /// <param name="onEnd">When the whole length is over, also if it was finished early.</param>
    public void Play(Action<float, string>? onEvent, Action? onEnd)
    {
        Object.SetActive(true); // First, since appearing clears the effect.
        Init();
        Clear();
        if (_disableOnFinish)
        {
            // The last time took them away.
            E.Activate(_animator);
            E.Activate(_tweenPlayer);
        }
        if (_animator.Exists())
        {
            _animator.KeepsStateWhenDisabled = true;
            _animator.Enabled = true;
            if (_animationState.Length > 0) _animator.Play(_animationState);
        }
        E.SetToggleForced(_toggles, true);
        E.SetActive(_objects, true);
        if (_sfx.Length > 0) Surroundings.PlaySound(_sfx);
        _eventData.OnPlay.Invoke();
        OnPlay.SafeInvoke();

        var hasLength = _eventData.Events.Length > 0 || _tweenPlayer.Exists() || _animator.Exists() || _duration is { IsEnabled: true, Value: > 0f };
        if (onEvent is not null || hasLength)
        {
            Surroundings.Host.StartSafeCoroutine(Run(onEnd));
            return;
        }
        Finish();
        onEnd.SafeInvoke();
    }

    /// <summary>Ends the effect now. Its clock runs on, and with it what was to happen until the end.</summary>
    public void Finish()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        E.Disable(_animator);
        if (_tweenPlayer.Exists()) _tweenPlayer.NormalizedTime = 1f;
        if (_disableOnFinish)
        {
            E.Deactivate(_animator);
            E.Deactivate(_tweenPlayer);
            SwitchOff();
            E.Deactivate(this);
        }
        _eventData.OnFinish.Invoke();
        OnFinish.SafeInvoke();
    }

    /// <summary>Puts every part back to where it is before a play.</summary>
    public void Clear()
    {
        if (_tweenPlayer.Exists()) (_tweenPlayer.Enabled, _tweenPlayer.NormalizedTime) = (false, 0f);
        E.Disable(_animator);
        SwitchOff();
    }

    /// <summary>Readies it, once.</summary>
    public void Init()
    {
        if (_isInit) return;
        _isInit = true;
        Clear();
        _eventData.OnInit.Invoke();
    }

    void IPostProcessAsset.PostProcess()
    {
        if (_tweenPlayer.Exists()) (_tweenPlayer.SampleOnAwake, _tweenPlayer.Enabled) = (false, false);
        if (_animator.Exists()) _animator.TimeMode = TimeMode.Unscaled;
        _eventData.Events = [.. _eventData.Events.OrderBy(static info => info.Time)];
    }

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        if (_clearOnEnable) Clear();
    }

    protected override void OnDisable() => Finish();

    private void SwitchOff()
    {
        E.SetToggle(_toggles, false);
        E.SetActive(_objects, false);
    }

    private IEnumerator Run(Action? onEnd)
    {
        IsPlaying = true;
        var events = _eventData.Events;
        var tweenLength = _tweenPlayer.Exists() ? _tweenPlayer.Duration : 0f;
        var length = Math.Max(_duration.IsEnabled ? _duration.Value : 0f, tweenLength);
        if (_animator.Exists()) length = Math.Max(length, _animator.CurrentLength);
        if (events.Length > 0) length = Math.Max(length, events[^1].Time);
        var next = 0;
        var isTweenOver = false;
        for (var time = 0f; time <= length;)
        {
            time += Surroundings.Clock.UnscaledDelta;
            if (_tweenPlayer.Exists() && !isTweenOver)
            {
                isTweenOver = time > tweenLength;
                _tweenPlayer.Sample(isTweenOver ? 1f : time / tweenLength);
            }
            for (; next < events.Length && events[next].Time <= time; next++)
            {
                events[next].OnEvent.Invoke();
                OnEvent.SafeInvoke(events[next].Time, events[next].Tag);
            }
            yield return null;
        }
        Finish();
        onEnd.SafeInvoke();
    }
}
