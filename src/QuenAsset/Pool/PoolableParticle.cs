/*
 * Runs a particle effect for a limited time and then frees its player. Play stores the callback
 * and resets the timers; OnUpdate first counts the delay down, then counts up to the length and
 * calls Stop. Both counts use the clock's Delta, not the unscaled time of PoolableAudio.
 */
using Engine;

namespace QuenAsset;

/// <summary>Plays a particle effect.</summary>
public sealed class PoolableParticle : PoolablePlayer, IPostProcessAsset
{
    [NullError] private readonly ParticleSystem? _particleSystem;

    /// <summary>How long the player is busy; without it as long as the particle system says.</summary>
    [Field] private readonly ToggleValue<float> _duration;

    private float _delay, _time, _length;
    private Action<PoolableParticle>? _onFinish;

    public ParticleSystem? ParticleSystem => _particleSystem;

    /// <param name="delay">Seconds until it begins.</param>
    public void Play(StopActionType stopAction, float delay, Action<PoolableParticle>? onFinish)
    {
        if (!_particleSystem.Exists())
        {
            onFinish?.Invoke(this);
            return;
        }
        (_onFinish, _time, _delay) = (onFinish, 0f, Math.Max(delay, 0f));
        _length = _duration.IsEnabled ? _duration.Value : _particleSystem.Duration;
        if (_delay <= 0f) _particleSystem.Play();
        Enabled = true;
        Begin(stopAction);
    }

    public void Stop()
    {
        if (_particleSystem.Exists()) _particleSystem.Stop();
        PutAway(this);
        // The callback is cleared before it runs, and runs last, so it can start this player again
        // without its new callback being wiped.
        var onFinish = _onFinish;
        _onFinish = null;
        Free();
        onFinish?.Invoke(this);
    }

    /// <summary>The player alone says when it begins.</summary>
    void IPostProcessAsset.PostProcess()
    {
        if (!_particleSystem.Exists()) return;
        var systems = new List<ParticleSystem>();
        _particleSystem.Object.GetAllBelow(systems, includeInactive: true);
        foreach (var system in systems) system.PlayOnAwake = false;
    }

    protected override void OnUpdate()
    {
        if (!IsUsing) return;
        if (_delay > 0f)
        {
            // The update that ends the delay adds nothing to _time: with a delay of 0.25 and steps
            // of 0.1, the effect starts in the third update with _time still 0.
            _delay -= App.Clock.Delta;
            if (_delay <= 0f && _particleSystem.Exists()) _particleSystem.Play();
            return;
        }
        _time += App.Clock.Delta;
        if (_time >= _length) Stop();
    }
}
