using Engine;

namespace HollowLantern;

/// <summary>
/// Music. Each screen puts its own on top when it opens, and takes it away by its handle when it closes; what lies below is
/// heard again.
/// </summary>
public sealed partial class SoundManager
{
    private readonly record struct Music(int Handle, AudioClip Clip);

    private readonly List<Music> _bgmStack = [];
    private int _nextHandle;
    private Pool<PoolableAudio>? _bgmPool;
    private PoolableAudio? _bgm;

    /// <summary>Gives a handle for <see cref="StopBgm(int)"/>, which stands for this one call for ever; -1 when there is no such music.</summary>
    /// <param name="fadeDuration">Seconds until it is there; without it as long as usual.</param>
    public int PlayBgm(string? key, float? fadeDuration = null) => PlayBgm(Load(key), fadeDuration);

    public int PlayBgm(AudioClip? clip, float? fadeDuration = null)
    {
        if (!clip.Exists() || _bgmPool is null) return -1;
        var isOnTop = _bgmStack.Count > 0 && _bgmStack[^1].Clip == clip;
        _bgmStack.Add(new(_nextHandle, clip));
        if (!isOnTop)
        {
            FadeOutAndStop();
            FadeIn(clip, fadeDuration);
        }
        return _nextHandle++;
    }

    /// <summary>Takes away the music of one call. A second time nothing happens.</summary>
    public void StopBgm(int handle)
    {
        var index = _bgmStack.FindIndex(music => music.Handle == handle);
        if (index < 0) return;
        _bgmStack.RemoveAt(index);
        var top = _bgmStack.Count > 0 ? _bgmStack[^1].Clip : null;
        if (index < _bgmStack.Count || _bgm is null || _bgm.Clip == top) return;
        FadeOutAndStop();
        if (top is not null) FadeIn(top, null);
    }

    public void StopBgm(string? key) => StopBgm(Load(key));

    /// <summary>Takes away the last call for a clip.</summary>
    public void StopBgm(AudioClip? clip)
    {
        var index = _bgmStack.FindLastIndex(music => music.Clip == clip);
        if (index >= 0) StopBgm(_bgmStack[index].Handle);
    }

    /// <summary>Makes the music as quiet as the fade-out curve ends. It goes on.</summary>
    public void PauseBgm() => FadeTo(_bgmFadeOutCurve);

    public void ResumeBgm() => FadeTo(_bgmFadeInCurve);

    private void FadeIn(AudioClip clip, float? duration)
    {
        var volume = GetBgmVolume(clip);
        var curve = _bgmFadeInCurve with
        {
            From = _bgmFadeInCurve.From * volume,
            To = _bgmFadeInCurve.To * volume,
            Duration = duration ?? _bgmFadeInCurve.Duration,
        };
        _bgm = _bgmPool!.Next;
        _bgm.Play(StopActionType.Deactivate, clip, curve.Evaluate(0f), 0f, 0f, true, null);
        _bgm.Fade(curve, audio => Settle(audio, _bgmFadeInCurve.To));
    }

    private void FadeOutAndStop()
    {
        if (_bgm is null) return;
        _bgm.Fade(FromNow(_bgm, _bgmFadeOutCurve), static audio => audio.Stop());
        _bgm = null;
    }

    private void FadeTo(FromToCurve curve) => _bgm?.Fade(FromNow(_bgm, curve), audio => Settle(audio, curve.To));

    private FromToCurve FromNow(PoolableAudio audio, FromToCurve curve) => curve with { From = audio.Volume, To = curve.To * GetBgmVolume(audio.Clip) };

    /// <summary>The player may have changed the volume or switched music off while it faded.</summary>
    private void Settle(PoolableAudio audio, float share) => audio.Volume = share * GetBgmVolume(audio.Clip);
}
