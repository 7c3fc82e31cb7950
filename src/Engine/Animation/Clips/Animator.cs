namespace Engine;

/// <summary>A clip under the name by which an <see cref="Animator"/> plays it.</summary>
public sealed class AnimatorState
{
    private string? _name;

    /// <summary>The clip's own name when none is set.</summary>
    public string Name { get => _name ?? Clip?.Name ?? ""; set => _name = value; }

    public AnimationClip? Clip { get; set; }
    public float Speed { get; set; } = 1f;

    /// <summary>Seconds that the state takes at its speed.</summary>
    public float Length => Clip.Exists() && Speed > 0f ? Clip.Length / Speed : 0f;
}

/// <summary>
/// Plays one of its named clips on its object. A play is shown in the frame in which it is asked for and moves on from
/// the next one; at the end of a clip that doesn't loop the pose stays. There is one layer, 0.
/// </summary>
public sealed class Animator : Component
{
    private readonly Action _step, _begin;
    private AnimatorState? _current, _next;
    private float _time, _nextTime;
    private bool _isStepping, _isBeginning;
    private int _missing;

    public Animator() => (_step, _begin) = (Step, Begin);

    public AnimatorState[] States { get; set; } = [];

    /// <summary>The state that plays when the animator is switched on; the first one when empty.</summary>
    public string DefaultState { get; set; } = "";

    /// <summary>Begins the default state anywhere, so that many alike don't move in step.</summary>
    public bool StartsAnywhere { get; set; }

    public TimeMode TimeMode { get; set; }

    /// <summary>Goes on where it was after it was switched off; else it begins anew with the default state.</summary>
    public bool KeepsStateWhenDisabled { get; set; }

    /// <summary>
    /// Raised for each event of the clip that is passed. Operations of that name on the object's components are called
    /// too, with the event's argument if they take a text.
    /// </summary>
    public event Action<ClipEvent>? Happened;

    /// <summary>The state asked for last; null when none was ever played.</summary>
    public AnimatorState? CurrentState => _next ?? _current;

    /// <summary>Seconds that the current state takes; known as soon as it was asked for.</summary>
    public float CurrentLength => CurrentState?.Length ?? 0f;

    /// <summary>How far the current state is, 1 at its end; a loop begins again at 0.</summary>
    public float NormalizedTime =>
        _next is not null ? _nextTime : _current?.Clip is { Length: > 0f } clip ? _time / clip.Length : 1f;

    /// <summary>A number that stands for a state's name, the same in every run.</summary>
    public static int HashOf(string state) => NameHash.Of(state);

    public void Play(string state, int layer = 0, float normalizedTime = 0f) => Play(HashOf(state), layer, normalizedTime);

    /// <summary>Plays the state of this <see cref="HashOf">number</see>. An unknown one is reported and changes nothing.</summary>
    public void Play(int state, int layer = 0, float normalizedTime = 0f)
    {
        if (!this.Exists()) return;
        foreach (var candidate in States)
        {
            if (HashOf(candidate.Name) != state) continue;
            (_next, _nextTime) = (candidate, normalizedTime);
            if (IsLive) AwaitBeginning();
            return;
        }
        if (_missing == state) return;
        _missing = state;
        App.Log.Warning($"The animator on {Object.Path} has no such state; it knows {string.Join(", ", States.Select(static s => s.Name))}.");
    }

    protected override void OnEnable()
    {
        if (_next is null && _current is null && States.Length > 0) Play(DefaultState.Length > 0 ? DefaultState : States[0].Name, 0, StartsAnywhere ? App.Random.Value : 0f);
        if (_next is not null) AwaitBeginning();
        else if (_current is not null) SetStepping(true);
    }

    protected override void OnDisable()
    {
        SetStepping(false);
        if (_isBeginning) App.FrameCallbacks.Unregister(UpdatePhase.AfterUpdate, _begin);
        _isBeginning = false;
        if (!KeepsStateWhenDisabled) _current = _next = null;
    }

    private void AwaitBeginning()
    {
        if (_isBeginning) return;
        _isBeginning = true;
        App.FrameCallbacks.Register(UpdatePhase.AfterUpdate, _begin);
    }

    private void SetStepping(bool isStepping)
    {
        if (_isStepping == isStepping) return;
        _isStepping = isStepping;
        if (isStepping) App.FrameCallbacks.Register(UpdatePhase.Update, _step);
        else App.FrameCallbacks.Unregister(UpdatePhase.Update, _step);
    }

    private void Begin()
    {
        App.FrameCallbacks.Unregister(UpdatePhase.AfterUpdate, _begin);
        _isBeginning = false;
        (_current, _next) = (_next, null);
        if (!_current!.Clip.Exists()) return;
        _time = _nextTime * _current.Clip.Length;
        SetStepping(true);
        _current.Clip.Sample(Object, _time);
        _current.Clip.Tell(Object, MathF.BitDecrement(_time), _time, Happened);
    }

    private void Step()
    {
        if (_current?.Clip.OrNull() is not { } clip)
        {
            SetStepping(false);
            return;
        }
        var (before, after) = (_time, _time + App.Clock.DeltaOf(TimeMode) * _current.Speed);
        var isOver = !clip.IsLooping && after >= clip.Length;
        if (isOver)
        {
            after = clip.Length;
            SetStepping(false);
        }
        // Kept within one round: a float that counts for days moves in jerks.
        _time = isOver ? after : clip.Wrap(after);
        clip.Sample(Object, _time);
        clip.Tell(Object, before, after, Happened);
    }
}
