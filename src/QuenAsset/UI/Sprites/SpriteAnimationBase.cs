using Engine;

namespace QuenAsset;

/// <summary>Shows one sprite after the other. A kind of it only knows where they are shown.</summary>
public abstract partial class SpriteAnimationBase : Component
{
    public enum PlayDirection { Forward = 0, Reverse = 1 }
    public enum WrapModeType { Clamp = 0, Loop = 1 }

    [Field] private List<Sprite> _sprites = [];
    [Field] private float _framePerSecond = 12f;

    /// <summary>Where it begins when it plays by itself.</summary>
    [Field] private float _initialTime;
    [Field] private bool _useUnscaledTime;

    /// <summary>Follows the engine's clock, so that many show the same frame.</summary>
    [Field] private bool _useGlobalTime;

    /// <summary>Counts frames instead of seconds, so that another speed goes on from the same frame.</summary>
    [Field] private bool _markDynamicFrame;

    /// <summary>Plays the sprites in the order of the indices.</summary>
    [Field] private bool _useCustomIndices;
    [Field] private List<int> _indices = [];
    [Field] private bool _playOnEnable = true;

    /// <summary>Hides the target at the end.</summary>
    [Field] private bool _disableOnStop;

    /// <summary>Plays until it is stopped; else for its length.</summary>
    [Field] private bool _loop = true;
    [Field] private WrapModeType _wrapMode = WrapModeType.Loop;

    private PlayDirection _playDirection;
    private double _time;
    private float _playDuration;
    private int _lastFrame;
    private bool _isUpdated, _defaultSpriteSet;
    private Sprite? _defaultSprite;

    public event Action? OnPlay, OnStop;

    /// <summary>Raised with each new frame.</summary>
    public event Action<int>? OnFrame;

    public List<Sprite> Sprites { get => _sprites; set => Set(ref _sprites, value); }
    public float FramePerSecond { get => _framePerSecond; set => Set(ref _framePerSecond, Math.Max(0.1f, value)); }
    public float InitialTime { get => _initialTime; set => Set(ref _initialTime, value); }
    public bool UseUnscaledTime { get => _useUnscaledTime; set => Set(ref _useUnscaledTime, value); }
    public bool UseGlobalTime { get => _useGlobalTime; set => Set(ref _useGlobalTime, value); }
    public bool MarkDynamicFrame { get => _markDynamicFrame; set => Set(ref _markDynamicFrame, value); }
    public bool UseCustomIndices { get => _useCustomIndices; set => Set(ref _useCustomIndices, value); }
    public List<int> Indices { get => _indices; set => Set(ref _indices, value); }
    public bool PlayOnEnable { get => _playOnEnable; set => Set(ref _playOnEnable, value); }
    public bool DisableOnStop { get => _disableOnStop; set => Set(ref _disableOnStop, value); }
    public bool Loop { get => _loop; set => Set(ref _loop, value); }
    public WrapModeType WrapMode { get => _wrapMode; set => Set(ref _wrapMode, value); }

    public int Frame { get; set; }

    /// <summary>Seconds, or frames; as a double, since it may run for weeks.</summary>
    public double FrameTime { get; set; }

    public bool IsPlaying
    {
        get;
        set
        {
            field = value;
            Follow();
        }
    }

    public bool IsPaused { get; set; }

    public int SpriteCount => _sprites.Count;
    public int IndicesCount => _indices.Count;
    public int FrameCount => _useCustomIndices ? _indices.Count : _sprites.Count;

    /// <summary>Seconds of one round.</summary>
    public float Length => MathF.Abs(_framePerSecond) < 0.00001f ? 0f : FrameCount / _framePerSecond;

    public bool IsLastFrame => FrameCount == 0 || Frame == FrameCount - 1;

    /// <summary>How far it is, 1 after a whole round.</summary>
    public float Ratio => FrameCount == 0 || Length == 0f ? 0f
        : _markDynamicFrame ? MathF.Floor((float)(FrameTime % FrameCount)) / FrameCount
        : (float)(FrameTime / Length);

    /// <summary>Takes over how another one plays, and what.</summary>
    public void SetProperties(SpriteAnimationBase other)
    {
        (_sprites, _indices) = ([.. other._sprites], [.. other._indices]);
        (_framePerSecond, _initialTime, _useUnscaledTime, _useGlobalTime) = (other._framePerSecond, other._initialTime, other._useUnscaledTime, other._useGlobalTime);
        (_markDynamicFrame, _useCustomIndices, _playOnEnable) = (other._markDynamicFrame, other._useCustomIndices, other._playOnEnable);
        (_loop, _wrapMode, _isUpdated) = (other._loop, other._wrapMode, true);
    }

    /// <summary>What the target shows now.</summary>
    protected abstract Sprite? GetSprite();

    protected abstract void SetSprite(Sprite? sprite);
    protected abstract void SetEnabled(bool isEnabled);

    private void Set<T>(ref T field, T value) => (field, _isUpdated) = (value, true);
}
