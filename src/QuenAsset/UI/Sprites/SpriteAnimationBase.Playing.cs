/*
 * Turns elapsed time into a frame number and shows that frame's sprite through the GetSprite,
 * SetSprite and SetEnabled of a derived class. Play sets the time and then IsPlaying, whose setter
 * calls Follow, which registers Step with the engine's update while the component is live. Step
 * advances the time, hands GetFrame's result to UpdateSprite and calls Stop once the duration is
 * reached. The first UpdateSprite remembers the target's sprite, which Stop puts back.
 */
using Engine;

namespace QuenAsset;

// How the frames go by.
public abstract partial class SpriteAnimationBase
{
    private readonly Action _step;
    private bool _isStepping;

    protected SpriteAnimationBase() => _step = Step;

    public void Play(float time = 0f, PlayDirection playDirection = PlayDirection.Forward) =>
        Play(time, _loop ? float.MaxValue : Length, playDirection);

    /// <param name="duration">Seconds after which it stops.</param>
    public void Play(float time, float duration, PlayDirection playDirection)
    {
        (_playDirection, _time, _playDuration, FrameTime) = (playDirection, time, duration, time);
        (_lastFrame, Frame) = (-1, 0);
        // With _lastFrame at -1 even frame 0 counts as new, so OnFrame is raised for it on every
        // start.
        UpdateSprite(GetFrame(time));
        // It may have been hidden at the end of the last time.
        if (_disableOnStop) SetEnabled(true);
        IsPlaying = true;
        OnPlay?.Invoke();
    }

    /// <summary>Shows the frame of a time; one that plays stops there.</summary>
    public void Simulate(float time, PlayDirection playDirection = PlayDirection.Forward)
    {
        if (time > Length && !_loop)
        {
            Stop();
            return;
        }
        (_playDirection, FrameTime, _playDuration) = (playDirection, time, 0f);
        UpdateSprite(GetFrame(time));
    }

    public void Pause() => IsPaused = true;
    public void Resume() => IsPaused = false;

    /// <summary>Gives the target back what it showed before.</summary>
    public void Stop()
    {
        if (IsPlaying)
        {
            if (_defaultSpriteSet) SetSprite(_defaultSprite);
            if (_disableOnStop) SetEnabled(false);
        }
        // Cleared before OnStop is raised, so a handler may call Play again without being undone
        // here.
        IsPlaying = false;
        OnStop?.Invoke();
    }

    /// <summary>The frame at a time.</summary>
    public int GetFrame(double time)
    {
        // At 12 frames a second, 0.5 seconds is position 6; with 4 frames, looping gives 2 and
        // clamping gives 3. The count is at least 1, so an empty list doesn't divide by zero.
        var position = (long)(_markDynamicFrame ? time : time * _framePerSecond);
        var count = Math.Max(FrameCount, 1);
        return (int)(_wrapMode == WrapModeType.Loop ? position % count : Math.Min(position, count - 1));
    }

    /// <summary>The sprite of a frame; none outside the lists.</summary>
    public Sprite? GetSprite(int frame)
    {
        if (_useCustomIndices)
        {
            if (frame < 0 || frame >= _indices.Count) return null;
            frame = _indices[frame];
        }
        if (_playDirection == PlayDirection.Reverse) frame = _sprites.Count - 1 - frame;
        return frame >= 0 && frame < _sprites.Count ? _sprites[frame] : null;
    }

    protected override void OnEnable()
    {
        if (_playOnEnable) Play(_initialTime);
        Follow();
    }

    protected override void OnDisable()
    {
        // Without play on enable, IsPlaying stays set and Follow can take the steps up again in
        // OnEnable.
        if (_playOnEnable) Stop();
        Follow();
    }

    /// <summary>Only one that plays takes part in the frame.</summary>
    private void Follow()
    {
        var isStepping = IsPlaying && IsLive;
        if (isStepping == _isStepping) return;
        _isStepping = isStepping;
        if (isStepping) App.FrameCallbacks.Register(UpdatePhase.Update, _step);
        else App.FrameCallbacks.Unregister(UpdatePhase.Update, _step);
    }

    private void Step()
    {
        if (IsPaused) return;
        var mode = _useUnscaledTime ? TimeMode.Unscaled : TimeMode.Scaled;
        var step = App.Clock.DeltaOf(mode);
        // Counts towards the duration even when the frame itself comes from the global clock.
        _time += step;
        FrameTime = _useGlobalTime ? App.Clock.TimeOf(mode) : _markDynamicFrame ? FrameTime + step * _framePerSecond : _time;
        UpdateSprite(GetFrame(FrameTime));
        if (_time >= _playDuration) Stop();
    }

    private void UpdateSprite(int frame)
    {
        if (!_defaultSpriteSet) (_defaultSpriteSet, _defaultSprite) = (true, GetSprite());
        Frame = frame;
        // An unchanged frame goes on only after a setting has changed, since it may now mean
        // another sprite.
        if (frame != _lastFrame)
        {
            _lastFrame = frame;
            OnFrame?.Invoke(frame);
        }
        else if (!_isUpdated) return;
        _isUpdated = false;
        var sprite = GetSprite(frame);
        if (sprite != GetSprite()) SetSprite(sprite);
    }
}
