using Engine;

namespace HollowLantern;

/// <summary>
/// All that is heard: music as a stack, whose top is the one that sounds, and effects. A sound goes by its path below
/// "Sound/". What doesn't exist is silent.
/// </summary>
public sealed partial class SoundManager : Component
{
    private const string Folder = "Sound/";
    private const int BgmPoolSize = 2;

    private static SoundManager? _instance;

    [NullError] private readonly PoolableAudio _bgmTemplate = null!;
    [NullError] private readonly PoolableAudio _sfxTemplate = null!;

    /// <summary>How music comes and goes. The values are shares of its volume.</summary>
    [Field] private readonly FromToCurve _bgmFadeInCurve = FromToCurve.Default;
    [Field] private readonly FromToCurve _bgmFadeOutCurve = FromToCurve.None;

    [Field] private readonly int _sfxPoolSize = 4;

    /// <summary>A clip starts only once in each slice of so many seconds: hits that fall together don't add up.</summary>
    [Field] private readonly float _overlappingTime = 0.09f;

    [Field] private readonly AudioClipInfo[] _clipInfos = [];

    /// <summary>What a clip's own volume makes of the player's.</summary>
    private readonly Dictionary<AudioClip, float> _clipVolumes = [];

    private readonly Dictionary<string, AudioClip?> _cache = [];

    public static SoundManager Instance => Fixture.Get(ref _instance, nameof(SoundManager));

    /// <summary>A volume of its own for one clip.</summary>
    public sealed class AudioClipInfo
    {
        [Field] public AudioClip? Clip;

        /// <summary>0 to 1. It counts squared, as ears do.</summary>
        [Field] public float Volume = 1f;
    }

    /// <summary>The clip of a key, or null.</summary>
    public AudioClip? Load(string? key)
    {
        key = key?.Trim();
        if (string.IsNullOrEmpty(key)) return null;
        // While sounds are being written, a loaded one may have been replaced.
        if (_cache.TryGetValue(key, out var known) && (known is null || known.Exists())) return known;
        return _cache[key] = ResourceManager.Instance.Load<AudioClip>(Folder + key);
    }

    /// <summary>Lets go of all clips that were loaded by key.</summary>
    public void ClearCache()
    {
        foreach (var clip in _cache.Values) ResourceManager.Instance.Unload(clip);
        _cache.Clear();
    }

    protected override void OnCreate()
    {
        _bgmTemplate.OrNull()?.Object.SetActive(false);
        _sfxTemplate.OrNull()?.Object.SetActive(false);
        _bgmPool = new(_bgmTemplate, BgmPoolSize);
        _sfxPool = new(_sfxTemplate, _sfxPoolSize);
        foreach (var info in _clipInfos)
            if (info.Clip.Exists()) _clipVolumes[info.Clip] = info.Volume * info.Volume;
        ApplySettings();
        Surroundings.PlaySound = static key => Instance.Play(key, false);
        App.Lifetime.PauseChanged += OnHidden;
    }

    protected override void OnDestroy()
    {
        Surroundings.PlaySound = static _ => { };
        App.Lifetime.PauseChanged -= OnHidden;
    }

    /// <summary>The game goes on in a minimised window, but nobody wants to hear it.</summary>
    private void OnHidden(bool isHidden) => SetMasterMute(App.Lifetime, isHidden);

    protected override void OnUpdate() => RunOverlapWindow(App.Clock.UnscaledDelta);
}
