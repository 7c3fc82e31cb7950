using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// What a weapon with a skill of its own does when it fires. It is stepped each frame until it ends itself; its bullets may
/// outlive it, and its object comes back for another shot.
/// </summary>
public abstract partial class GameSkill : GameElement, IFieldElement
{
    /// <summary>Fires bullets by a plan, besides what the skill does by itself.</summary>
    [Field] private TimelinePlayer? _director;

    /// <summary>Heard with each shot, as long as they don't follow too quickly.</summary>
    [Field(Names = "sound")] private string _call = "";

    private bool _isUsing, _isDirectorValid;
    private protected int _specialGrade;
    private protected BulletBehaviour.SpecialGradeType _specialGradeFlag;
    protected Vector2? _firePosition, _targetPosition;

    protected GameSkill()
    {
        _onConfig = (_, property) => _firing?.Set(property);
        _onBulletConfig = OnBulletConfig;
    }

    /// <summary>Name of its template.</summary>
    public string Id => Object.Name;

    /// <summary>The weapon that fired it.</summary>
    public UserData.WeaponData Data { get; private set; }
    public int Team { get; private set; }
    public virtual bool IsUsing => _isUsing;

    public override void Init(Game game)
    {
        base.Init(game);
        _isDirectorValid = _director.Exists() && _director.Timeline.Exists();
        if (_isDirectorValid) (_director!.Clock, _director.PlayOnAwake) = (TimelineClock.Manual, false);
        Object.SetActive(false);
    }

    /// <param name="firePosition">Where all its planned bullets begin, when that is given.</param>
    /// <param name="targetPosition">Where all of them aim, when that is given.</param>
    /// <param name="timeAdjust">Seconds since it fell due.</param>
    public virtual void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        (Data, Team, IsValid) = (data, team, true);
        (_firePosition, _targetPosition, _direction) = (firePosition, targetPosition, null);
        _valueHashMap.Clear();
        _randomMap.Clear();
        _targetMap.Clear();
        _specialGrade = C.GetWeaponSpecialGrade(data.Level);
        _specialGradeFlag = _specialGrade < 1 ? BulletBehaviour.SpecialGradeType.Normal : BulletBehaviour.SpecialGradeType.Special1;
        _isUsing = true;
        Object.SetActive(true);
        if (_call.Length > 0 && (!_game.Effector.Exists() || _game.Effector.Limelight.Call(data.Id, App.Clock.UnscaledTime))) SoundManager.Instance.PlayAmongMany(_call);
        if (!_isDirectorValid) return;
        _director!.Time = timeAdjust;
        _director.Play();
    }

    /// <summary>One frame. One that follows a plan ends with it.</summary>
    public virtual void Process(float deltaTime)
    {
        if (!IsValid || !_isDirectorValid) return;
        _director!.Time += deltaTime;
        _director.Evaluate();
        if (_director.Time < _director.Duration) return;
        _director.Stop();
        Deactivate();
    }

    public virtual bool Deactivate()
    {
        if (!IsValid) return false;
        IsValid = false;
        Object.SetActive(false);
        return true;
    }

    public virtual void OnRemoved() => _isUsing = false;

    /// <summary>The clips of its plan.</summary>
    public IEnumerable<BulletBehaviour> Plan => PlanTracks.SelectMany(static track => track.Items).Select(static clip => clip.Template);

    /// <summary>What is wrong with its template, for the content check.</summary>
    public virtual IEnumerable<string> Faults()
    {
        if (PlanTracks.Any(static track => track.Items.Length > 1)) yield return "two clips on one track: the first that finishes would silence the other, so give each its own";
        if (Plan.Any(static clip => string.IsNullOrWhiteSpace(clip.BulletId))) yield return "a clip without a bulletId never fires, also when it has a list";
    }

    private IEnumerable<BulletTrack> PlanTracks => _director.OrNull()?.Timeline.OrNull()?.Tracks.OfType<BulletTrack>() ?? [];

    /// <summary>Seconds that its plan takes; it ends the skill.</summary>
    private protected float? PlanDuration => _director.OrNull()?.Timeline.OrNull()?.Duration;

    public bool IsLevelOver(int specialGrade) => _specialGrade >= specialGrade;

    /// <summary>Whether something that is meant for some grades is meant for the weapon's own.</summary>
    public bool CheckSpecialGradeFlag(BulletBehaviour.SpecialGradeType flag) => (flag & _specialGradeFlag) == _specialGradeFlag;
}
