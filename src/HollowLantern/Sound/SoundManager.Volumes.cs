using Engine;

namespace HollowLantern;

/// <summary>How loud it is: the player's volumes and switches, which the settings of this machine remember.</summary>
public sealed partial class SoundManager
{
    private readonly HashSet<object> _muteKeys = [];
    private bool _isMasterMuted, _isBgmMuted, _isSfxMuted;
    private float _masterVolume, _bgmVolume = 1f, _sfxVolume = 1f;

    /// <summary>Whether nothing at all can be heard.</summary>
    public event Action<bool>? OnMasterMuteStateChanged;
    public event Action<bool>? OnMasterMuteChanged;
    public event Action<float>? OnMasterVolumeChanged;
    public event Action<bool>? OnBgmMuteChanged;
    public event Action<float>? OnBgmVolumeChanged;
    public event Action<bool>? OnSfxMuteChanged;
    public event Action<float>? OnSfxVolumeChanged;

    public bool IsMasterMuted
    {
        get => _isMasterMuted;
        set
        {
            _isMasterMuted = value;
            ApplyMaster();
            OnMasterMuteStateChanged?.Invoke(IsSilent);
            OnMasterMuteChanged?.Invoke(value);
        }
    }

    public float MasterVolume
    {
        get => _masterVolume;
        set
        {
            _masterVolume = value;
            ApplyMaster();
            OnMasterVolumeChanged?.Invoke(value);
        }
    }

    public bool IsBgmMuted
    {
        get => _isBgmMuted;
        set
        {
            _isBgmMuted = value;
            ApplyBgm();
            OnBgmMuteChanged?.Invoke(value);
        }
    }

    public float BgmVolume
    {
        get => _bgmVolume;
        set
        {
            _bgmVolume = value;
            ApplyBgm();
            OnBgmVolumeChanged?.Invoke(value);
        }
    }

    public bool IsSfxMuted
    {
        get => _isSfxMuted;
        set
        {
            _isSfxMuted = value;
            ApplySfx();
            OnSfxMuteChanged?.Invoke(value);
        }
    }

    public float SfxVolume
    {
        get => _sfxVolume;
        set
        {
            _sfxVolume = value;
            ApplySfx();
            OnSfxVolumeChanged?.Invoke(value);
        }
    }

    private bool IsSilent => _isMasterMuted || _muteKeys.Count > 0;

    /// <summary>Silences everything until each key that asked for it has let go.</summary>
    public void SetMasterMute(object key, bool isMute)
    {
        lock (_muteKeys)
        {
            if (isMute) _muteKeys.Add(key);
            else _muteKeys.Remove(key);
        }
        ApplyMaster();
        OnMasterMuteStateChanged?.Invoke(IsSilent);
    }

    /// <summary>How loud a piece of music is now.</summary>
    public float GetBgmVolume(AudioClip? clip) => VolumeOf(clip, _isBgmMuted, _bgmVolume);

    /// <summary>How loud an effect is now.</summary>
    public float GetSfxVolume(AudioClip? clip) => VolumeOf(clip, _isSfxMuted, _sfxVolume);

    private float VolumeOf(AudioClip? clip, bool isMuted, float volume) =>
        isMuted || !clip.Exists() ? 0f : _clipVolumes.TryGetValue(clip, out var own) ? own * volume : volume;

    private void ApplySettings()
    {
        var config = UserConfig.Load();
        (IsMasterMuted, MasterVolume) = (config.IsMasterMuted, config.MasterVolume);
        (IsBgmMuted, BgmVolume) = (config.IsBgmMuted, config.BgmVolume);
        (IsSfxMuted, SfxVolume) = (config.IsSfxMuted, config.SfxVolume);
    }

    private void ApplyMaster()
    {
        if (Object is not null) App.Audio.Volume = IsSilent ? 0f : _masterVolume;
    }

    private void ApplyBgm()
    {
        for (var i = 0; i < _bgmPool?.Size; i++) _bgmPool[i].Volume = GetBgmVolume(_bgmPool[i].Clip);
    }

    private void ApplySfx()
    {
        for (var i = 0; i < _sfxPool?.Size; i++) _sfxPool[i].Volume = GetSfxVolume(_sfxPool[i].Clip);
    }
}
