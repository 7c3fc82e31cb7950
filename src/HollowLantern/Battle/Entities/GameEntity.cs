using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// What stands on the field and can be hit. It comes, lives, dies and lies dead for a moment; then it goes back to its
/// pool and comes again as another.
/// </summary>
public abstract partial class GameEntity : GameActor, IFieldElement, IPostProcessAsset
{
    [Field] private float _radius, _radiusSqr;

    /// <summary>The whole of it, and what attacks look for.</summary>
    [Field] private Collider? _mainCollider, _targetCollider;

    /// <summary>What is seen of it: shaken, scaled and hidden apart from the rest.</summary>
    [Field] private Transform? _displayRoot;
    [Field] private List<SpriteRenderer> _highlightSprites = [];
    [Field] private AnimationSet _animationSet = new();
    [Field] private List<Transform> _firePositions = [];

    [Field] private bool _displayHeal, _displayDmg;

    /// <summary>Where marks stand, in radii from where it was hit.</summary>
    [Field] private Vector2 _displayTextOffset;

    /// <summary>Seconds that it lies dead.</summary>
    [Field] private float _deadTime;

    private int _sequenceId;
    private bool _isUsing;
    private float _highlight;

    /// <summary>Where effects and marks appear.</summary>
    private Vector2 _fxPosition;

    public abstract GameEntityType EntityType { get; }

    /// <summary>Its own values: those of its template, as set by whoever made it.</summary>
    public abstract Property BaseProperties { get; }

    /// <summary>The values that hold now.</summary>
    public abstract Property Properties { get; }

    /// <summary>Name of its template.</summary>
    public string Id => Object.Name;
    public float Radius => _radius;
    public float RadiusSqr => _radiusSqr;
    public Collider? MainCollider => _mainCollider;
    public Collider? TargetCollider => _targetCollider;
    public AnimationSet AnimationSetData => _animationSet;

    public override int SequenceId => _sequenceId;
    public override int Team => Properties.Team;
    public virtual bool IsUsing => _isUsing;
    public virtual Vector2 ForwardVector { get; set; } = Vector2.UnitY;

    public int Level => Properties.Level;
    public float LifeTime => Properties.LifeTime;
    public LargeNumber Hp => Properties.Hp;
    public LargeNumber HpMax => Properties.HpMax;
    public float HpRatio => HpMax <= LargeNumber.Zero ? 1f : Math.Clamp((Hp / HpMax).ToFloat(), 0f, 1f);
    public bool IsHitBlocked => Properties.IsHitBlocked;
    public bool IsTargetBlocked => Properties.IsTargetBlocked;
    public bool IsImmortal => Properties.IsImmortal;
    public bool NoCreationAnim => Properties.NoCreationAnim;

    public int BaseTeam => BaseProperties.Team;
    public int BaseLevel => BaseProperties.Level;
    public float BaseLifeTime => BaseProperties.LifeTime;
    public LargeNumber BaseHpMax => BaseProperties.HpMax;
    public bool BaseIsHitBlocked => BaseProperties.IsHitBlocked;
    public bool BaseIsTargetBlocked => BaseProperties.IsTargetBlocked;
    public bool BaseIsImmortal => BaseProperties.IsImmortal;

    public virtual bool CanBeHit => IsValid && IsLive && !IsHitBlocked;
    public virtual bool CanBeTarget => CanBeHit && !IsTargetBlocked;

    /// <summary>Effects are played for it: how the player's setting stood when it came.</summary>
    protected bool IsFancy { get; private set; }

    /// <summary>For each copy, once.</summary>
    public override void Init(Game game)
    {
        base.Init(game);
        _animationSet.Init(this);
        InitBody();
        Object.SetActive(false);
    }

    /// <summary>One of its fire points, or null when it has none.</summary>
    /// <param name="index">-1 takes any.</param>
    public Transform? GetFirePosition(int index) =>
        _firePositions.Count == 0 ? null : index < 0 ? _firePositions.Random() : _firePositions.Clamped(index);

    /// <summary>Lights it up, from 0 to 1.</summary>
    public void SetHighlight(float value)
    {
        if (value == _highlight) return;
        _highlight = value;
        foreach (var sprite in _highlightSprites) sprite.Highlight = value;
    }

    public void SetCollider(bool isEnabled)
    {
        if (_mainCollider.Exists()) _mainCollider.Enabled = isEnabled;
        if (_targetCollider.Exists()) _targetCollider.Enabled = isEnabled;
    }

    public void SetDisplayPosition(Vector2 offset)
    {
        if (_displayRoot.Exists()) _displayRoot.LocalPosition = new(offset, 0f);
    }

    public void SetDisplayRootScale(Vector2 scale)
    {
        if (_displayRoot.Exists()) _displayRoot.LocalScale = new(scale, 1f);
    }

    public override string ToString() => $"[{EntityType}]{Id}_{SequenceId}";

    void IPostProcessAsset.PostProcess() => Prepare();

    /// <summary>Works out, once for all copies, what follows from the template.</summary>
    protected virtual void Prepare()
    {
        _radiusSqr = _radius * _radius;
        _highlightSprites.RemoveAll(sprite => !sprite.Exists());
        _animationSet.Prepare();
    }

    public void DebugDie() => Die();
    public void DebugProperty() => L.Log(LogCategory.Game, J.Encode(Properties));

    private void SetDisplayed(bool isDisplayed)
    {
        if (_displayRoot.Exists()) _displayRoot.Object.SetActive(isDisplayed);
    }
}
