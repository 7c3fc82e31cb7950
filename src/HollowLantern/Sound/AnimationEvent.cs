using Engine;

namespace HollowLantern;

/// <summary>What a clip can call on the object that it plays on: <c>at 0.4 OnEvent show</c>.</summary>
public sealed class AnimationEvent : Component
{
    [Field] private readonly Component? _target;

    /// <summary>A clip has come to a point of this name.</summary>
    public event Action<string>? OnInvokeEvent;

    /// <summary>Calls the operation of this name on the target's object, and tells listeners.</summary>
    public void OnEvent(string name) => Tell(name, "");

    /// <summary>The same for an operation that takes an object: it gets this one.</summary>
    public void OnEventWithObject(string name) => Tell(name, Object);

    public void PlaySfx([Field(Names = "sound")] string key) => SoundManager.Instance.Play(key, false);
    public void PauseBgm() => SoundManager.Instance.PauseBgm();
    public void ResumeBgm() => SoundManager.Instance.ResumeBgm();

    private void Tell(string name, object argument)
    {
        if (_target.Exists()) _target.Object.Send(name, argument);
        OnInvokeEvent?.Invoke(name);
    }
}
