using Engine;

namespace QuenAsset;

/// <summary>Plays an animation. The clip says when it is over: <c>at 0.8 OnFinish</c>.</summary>
public sealed class PoolableAnimator : PoolablePlayer
{
    [NullError] private readonly Animator? _animator;
    private Action? _onFinish;

    public Animator? Animator => _animator;

    /// <summary>Plays the animator's usual state.</summary>
    public void Play(StopActionType stopAction, Action? onFinish)
    {
        _onFinish = onFinish;
        Begin(stopAction);
        if (_animator.Exists()) _animator.Enabled = true;
    }

    public void Play(StopActionType stopAction, string stateName, Action? onFinish) => Play(stopAction, Animator.HashOf(stateName), onFinish);

    public void Play(StopActionType stopAction, int stateNameHash, Action? onFinish)
    {
        Play(stopAction, onFinish);
        if (_animator.Exists()) _animator.Play(stateNameHash);
    }

    /// <summary>Ends it and puts the object away.</summary>
    public void Stop()
    {
        PutAway(_animator.Exists() ? _animator : this);
        OnFinish();
    }

    /// <summary>Tells that it is over and is free; the object stays as it is.</summary>
    public void OnFinish()
    {
        var onFinish = _onFinish;
        _onFinish = null;
        Free();
        onFinish?.Invoke();
    }
}
