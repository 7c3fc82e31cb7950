using Engine;

namespace HollowLantern;

/// <summary>Sounds when its object is shown or hidden. With a loop one sound goes on while it is shown, and the other one while it is not.</summary>
public sealed class SoundPlayer : Component
{
    [Field(Names = "sound")] private readonly string _onEnableSfx = "";
    [Field(Names = "sound")] private readonly string _onDisableSfx = "";
    [Field] private readonly bool _loop;

    public void PlaySound([Field(Names = "sound")] string key) => SoundManager.Instance.Play(key, false);

    protected override void OnEnable() => Change(_onEnableSfx, _onDisableSfx);
    protected override void OnDisable() => Change(_onDisableSfx, _onEnableSfx);

    protected override void OnDestroy()
    {
        if (!_loop || App.Lifetime.IsQuitting) return;
        SoundManager.Instance.Stop(_onEnableSfx);
        SoundManager.Instance.Stop(_onDisableSfx);
    }

    private void Change(string next, string last)
    {
        if (App.Lifetime.IsQuitting) return;
        SoundManager.Instance.Play(next, _loop);
        if (_loop) SoundManager.Instance.Stop(last);
    }
}
