using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// A shot, a beam or an area that hurts. It waits for its moment, flies, hits, breaks and lies broken for a while; then it
/// goes back to its pool. How it moves is a matter of its type.
/// </summary>
public partial class GameBullet : GameActor, IFieldElement, IPostProcessAsset
{
    /// <summary>What is seen of it: scaled with its size.</summary>
    [Field] private Transform? _displayRoot;

    /// <summary>Seen while it flies.</summary>
    [Field] private List<SceneObject> _bodies = [];

    /// <summary>The area that it hits, when that is neither a circle nor a box.</summary>
    [Field] private Collider? _selector;
    [Field] private GameBulletType _type = GameBulletType.Directive;

    /// <summary>Its way, when that isn't straight.</summary>
    [Field] private GameBulletData? _data;

    /// <summary>The range at which it is drawn as it is.</summary>
    [Field] private Vector2 _rangeStandard = new(100f, 0f);
    [Field] private bool _noHitWhenZeroAtk;

    /// <summary>Seconds of flight at least.</summary>
    [Field] private float _minTime;

    /// <summary>Seconds that it waits at its end before it hits.</summary>
    [Field] private float _hitDelay;

    /// <summary>Seconds that it lies broken.</summary>
    [Field] private float _deadTime = 1f;

    [Field] private LaserSettings _laserSettings = new();
    [Field] private FxData _fxData = new();
    [Field] private SfxData _sfxData = new();
    [Field] private Property _properties = new();

    private int _sequenceId;
    private readonly List<BulletTrail> _trails = [];
    private bool _isUsing, _isFancy, _isDisplayRootExist, _isFxHitExist, _isFxHitEmitterExist;
    private GameAttackInfo _attackInfo;

    /// <summary>Name of its template.</summary>
    public string Id => Object.Name;
    public GameBulletType Type => _type;
    public override int SequenceId => _sequenceId;
    public override int Team => _properties.Team;
    public virtual bool IsUsing => _isUsing;

    /// <summary>Its moment has come: it is there.</summary>
    public bool IsCreated { get; set; }

    public float LifeTime => _properties.LifeTime;
    public float FireDelay => _properties.FireDelay;
    public float Spd => _properties.Spd;
    public float Accel => _properties.Accel;
    public Vector2 Range => _properties.Range;
    public float Rotation => _properties.Rotation;
    public float RotationAccel => _properties.RotationAccel;
    public bool BounceOnFieldEdge => _properties.BounceOnFieldEdge;
    public bool IgnoreSpeedBonus => _properties.IgnoreSpeedBonus;
    public bool IgnoreDurationBonus => _properties.IgnoreDurationBonus;
    public bool IgnoreSizeBonus => _properties.IgnoreSizeBonus;
    public float CustomTick => _properties.CustomTick;
    public bool NoHitWhenZeroAtk => _noHitWhenZeroAtk;
    public bool TapBuff => _properties.TapBuff;

    public GameAttackInfo AttackInfo => _attackInfo;

    /// <summary>Of its hits, in units of the world.</summary>
    public float Radius { get; set; }

    /// <summary>How much of its size it has by now, from 0 to 1.</summary>
    public float ScaleRatio { get; set; } = 1f;

    public Vector2 FinalRange => Range * ScaleRatio;
    public float FinalRadius => Radius * ScaleRatio;
    public bool IsPointRange => Range is { X: <= 0f, Y: <= 0f };

    /// <summary>How much of its flight is over, from 0 to 1.</summary>
    public float NormalizedTime => _fireDelay > 0f ? 0f : LifeTime <= 0f ? 1f : Math.Min(LiveTime / LifeTime, 1f);

    /// <summary>After each step of its way.</summary>
    public event Action<GameBullet>? OnBulletRefresh;
    public event Action<GameBullet, GameEntity>? OnBulletHit;

    /// <summary>At an edge of the field: the way it came, and the way the edge faces.</summary>
    public event Action<GameBullet, Vector2, Vector2>? OnBulletBounce;
    public event Action<GameBullet>? OnBulletBreak;

    /// <summary>It flies no more, broken or taken away.</summary>
    public event Action<GameBullet>? OnBulletInvalidate;

    /// <summary>For each copy, once.</summary>
    public override void Init(Game game)
    {
        base.Init(game);
        HideFx();
        _isDisplayRootExist = _displayRoot.Exists();
        Object.GetAllBelow(_trails, includeInactive: true);
        (_isFxHitExist, _isFxHitEmitterExist) = (!string.IsNullOrWhiteSpace(_fxData.FxHit), !string.IsNullOrWhiteSpace(_fxData.FxHitEmitter));
        MeasureCoverage();
        Object.SetActive(false);
    }

    public void SetBody(bool isEnabled)
    {
        foreach (var body in _bodies) body.SetActive(isEnabled);
    }

    public override string ToString() => $"[{GetType().Name}]{Id}_{SequenceId}";

    public void DebugProperty() => L.Log(LogCategory.Game, J.Encode(_properties));
    public void DebugAttackInfo() => L.Log(LogCategory.Game, J.Encode(_attackInfo));

    void IPostProcessAsset.PostProcess()
    {
        _bodies.RemoveAll(static body => !body.Exists());
        _laserSettings.Lines.RemoveAll(static line => !line.Exists());
        // Only a measure: nobody looks for it, and it would cost as much as a brick that moves.
        if (_selector.Exists()) _selector.Enabled = false;
        foreach (var fx in (ReadOnlySpan<ParticleSystem?>)[_fxData.FxAim, _fxData.FxFire, _fxData.FxDestroy])
            if (fx.Exists()) fx.AtEnd = ParticleEnd.Deactivate;
    }
}
