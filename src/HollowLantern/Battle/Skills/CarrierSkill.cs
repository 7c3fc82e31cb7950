using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Sends out toys that fire on by themselves as long as they live, beginning at once, and ends with the last of them. One that
/// comes late fires what it missed in the frames that follow.
/// </summary>
public abstract class CarrierSkill : TimedSkill
{
    /// <summary>The second of each living one's flight at which it fires next.</summary>
    private readonly Dictionary<int, float> _fireTime = [];
    private readonly Action<GameBullet> _onRefresh, _onInvalidate;
    private float _firePeriodValue;

    protected CarrierSkill()
    {
        _onRefresh = OnBulletRefresh;
        _onInvalidate = bullet => _fireTime.Remove(bullet.SequenceId);
    }

    /// <summary>Seconds from one to the next.</summary>
    private protected abstract GradeParameterSet FirePeriod { get; }
    private protected override bool IsOver => _fireTime.Count == 0;

    public override void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        base.Activate(data, team, firePosition, targetPosition, timeAdjust);
        _firePeriodValue = Value(FirePeriod).FloatValue;
        _fireTime.Clear();
    }

    public override IEnumerable<string> Faults() =>
        PlanDuration is null ? base.Faults() : base.Faults().Append("it ends with its last toy, and a timeline would end it early");

    private protected void Launch(GameBullet? carrier)
    {
        if (carrier is null) return;
        _fireTime[carrier.SequenceId] = 0f;
        carrier.OnBulletRefresh += _onRefresh;
        carrier.OnBulletInvalidate += _onInvalidate;
    }

    private protected abstract void Emit(GameBullet carrier);

    private void OnBulletRefresh(GameBullet carrier)
    {
        if (!_fireTime.TryGetValue(carrier.SequenceId, out var due) || carrier.LiveTime < due) return;
        _fireTime[carrier.SequenceId] = due + _firePeriodValue;
        Emit(carrier);
    }
}

/// <summary>Sends them out for a while, by a hasty clock.</summary>
public abstract class HastyCarrierSkill : CarrierSkill
{
    [Field(Names = "bullet")] private protected string _bulletId = null!;
    [Field] private GradeParameterSet _firePeriod = null!;

    /// <summary>Each shot is any of these.</summary>
    [Field(Names = "bullet"), Strikes(nameof(_params))] private protected string[] _fireBulletIds = null!;
    [Field] private protected GameBulletParams _params = null!;

    private protected override GradeParameterSet FirePeriod => _firePeriod;
    private protected override bool IsHasty => true;
    private protected override bool IsOver => _deadTime <= _time && base.IsOver;

    /// <summary>Any way at all.</summary>
    private protected override void Emit(GameBullet carrier)
    {
        var way = MathUtil.RotationAngle(Vector2.UnitY, (float)_game.Rand.NextDouble() * 360f);
        Fire(_fireBulletIds[App.Random.Range(0, _fireBulletIds.Length)], carrier.Position, carrier.Position + way, _params);
    }
}

/// <summary>A crystal above a brick, which sends out one ray at a time.</summary>
public sealed class GameSkill_Sphere : HastyCarrierSkill
{
    [Field] private GameTargetSearch _search = new();

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        Launch(Fire(_bulletId, from, Aim(_search, Enemies, 1.5f, out _), null));
    }
}

/// <summary>Umbrellas that drift and rain.</summary>
public sealed class GameSkill_Umbrella : HastyCarrierSkill
{
    /// <summary>How many umbrellas, and how long each of them stays.</summary>
    [Field] private GradeParameterSet _set = null!, _lifeTime = null!;

    private readonly GameBulletParams _umbrella = new();

    private protected override GradeParameterSet Pace => _set;

    private protected override void Act(float lateness)
    {
        _umbrella.LifeTime = new() { IsEnabled = true, Value = _lifeTime.Get(_specialGradeFlag)! };
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        Launch(Fire(_bulletId, from, _game.Field.GetRandomTargetPosition(2f), _umbrella));
    }
}

/// <summary>Gates at the left and the right edge in turn, out of which light shoots level across the field.</summary>
public sealed class GameSkill_Portal : HastyCarrierSkill
{
    /// <summary>How many gates.</summary>
    [Field] private GradeParameterSet _portalCount = null!;

    /// <summary>How far beside the field they stand. Below 0 they lean in, and are seen.</summary>
    [Field] private float _portalDistance = 2f;

    /// <summary>Looks for the height of each.</summary>
    [Field] private GameTargetSearch _search = new();
    [Field] private GameBulletParams _portal = new();

    private bool _left;

    private protected override GradeParameterSet Pace => _portalCount;

    public override void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        base.Activate(data, team, firePosition, targetPosition, timeAdjust);
        _left = _game.Rand.NextDouble() < 0.5;
    }

    private protected override void Act(float lateness)
    {
        var field = _game.Field;
        var from = field.GetRandomFirePosition(0f, 0f);
        var height = Aim(_search, Enemies, 1.5f, out _).Y;
        var side = _left ? field.RangeX.Min - _portalDistance : field.RangeX.Max + _portalDistance;
        Launch(Fire(_bulletId, from, new Vector2(side, height), _portal));
        _left = !_left;
    }

    private protected override void Emit(GameBullet carrier)
    {
        var (from, way) = (carrier.Position, carrier.Position.X < 0f ? Vector2.UnitX : -Vector2.UnitX);
        Fire(_fireBulletIds[_game.Rand.Next(0, _fireBulletIds.Length)], from, from + way, _params);
    }
}
