using Engine;

namespace HollowLantern;

/// <summary>
/// Effects. A clip that loops sounds only once at a time. A channel is a number with which its user finds its sound
/// again, and that has one sound at a time.
/// </summary>
public sealed partial class SoundManager
{
    private readonly Dictionary<int, PoolableAudio> _channelAudio = [];
    private readonly Dictionary<PoolableAudio, int> _audioChannel = [];
    private readonly HashSet<AudioClip> _overlappingCheck = [];
    private float _overlappingTimer;
    private Pool<PoolableAudio>? _sfxPool;

    /// <summary>Gives what plays it, or null when nothing does: it is missing, or has started a moment ago.</summary>
    public PoolableAudio? Play(string? key, bool loop) => Play(Load(key), 0f, 0f, loop);
    public PoolableAudio? Play(string? key, float time, float delay, bool loop) => Play(Load(key), time, delay, loop);
    public PoolableAudio? Play(AudioClip? clip, bool loop) => Play(clip, 0f, 0f, loop);

    public PoolableAudio? Play(AudioClip? clip, float time, float delay, bool loop)
    {
        if (!CanStart(clip)) return null;
        if (loop) Stop(clip);
        return Start(TakeSfx(), clip, time, delay, loop);
    }

    public PoolableAudio? Play(int channel, string? key, bool loop) => Play(channel, Load(key), 0f, 0f, loop);
    public PoolableAudio? Play(int channel, string? key, float time, float delay, bool loop) => Play(channel, Load(key), time, delay, loop);
    public PoolableAudio? Play(int channel, AudioClip? clip, bool loop) => Play(channel, clip, 0f, 0f, loop);

    public PoolableAudio? Play(int channel, AudioClip? clip, float time, float delay, bool loop)
    {
        if (!CanStart(clip)) return null;
        if (!_channelAudio.TryGetValue(channel, out var audio))
        {
            audio = TakeSfx();
            (_channelAudio[channel], _audioChannel[audio]) = (audio, channel);
        }
        return Start(audio, clip, time, delay, loop);
    }

    public void Pause(int channel) => _channelAudio.GetValueOrDefault(channel)?.Pause();
    public void Resume(int channel) => _channelAudio.GetValueOrDefault(channel)?.Resume();
    public void Stop(int channel) => _channelAudio.GetValueOrDefault(channel)?.Stop();

    // All that play a clip.
    public void Pause(string? key) => Pause(Load(key));
    public void Resume(string? key) => Resume(Load(key));
    public void Stop(string? key) => Stop(Load(key));
    public void Pause(AudioClip? clip) => ForEach(clip, static audio => audio.Pause());
    public void Resume(AudioClip? clip) => ForEach(clip, static audio => audio.Resume());
    public void Stop(AudioClip? clip) => ForEach(clip, static audio => audio.Stop());

    public void StopAllSfx()
    {
        for (var i = 0; i < _sfxPool?.Size; i++)
            if (_sfxPool[i].IsUsing) _sfxPool[i].Stop();
    }

    private void ForEach(AudioClip? clip, Action<PoolableAudio> act)
    {
        if (!clip.Exists()) return;
        for (var i = 0; i < _sfxPool?.Size; i++)
            if (_sfxPool[i].Clip == clip) act(_sfxPool[i]);
    }

    private bool CanStart([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] AudioClip? clip) =>
        _sfxPool is not null && clip.Exists() && _overlappingCheck.Add(clip);

    /// <summary>A free player, which no channel has any more.</summary>
    private PoolableAudio TakeSfx()
    {
        var audio = _sfxPool!.Next;
        if (_audioChannel.Remove(audio, out var channel)) _channelAudio.Remove(channel);
        return audio;
    }

    /// <param name="share">Of its usual volume. Set afterwards, it would come too late for the blow with which most begin.</param>
    private PoolableAudio? PlayOnce(AudioClip? clip, float share) => CanStart(clip) ? Start(TakeSfx(), clip, 0f, 0f, false, share) : null;

    private PoolableAudio Start(PoolableAudio audio, AudioClip clip, float time, float delay, bool loop, float share = 1f)
    {
        audio.Play(StopActionType.Deactivate, clip, GetSfxVolume(clip) * share, time, delay, loop, null);
        return audio;
    }

    private void RunOverlapWindow(float seconds)
    {
        _overlappingTimer += seconds;
        if (_overlappingTimer <= _overlappingTime) return;
        _overlappingTimer = 0f;
        _overlappingCheck.Clear();
    }
}
