/*
 * Moves a bullet, each kind in its own way. SetUp works out the direction, the flight time and the
 * starting transform from the firing place and the target; Refresh then does one step for the
 * type. Guided and Point place themselves by the share of LifeTime that is over, Directive adds
 * step to step, Rotation turns its first arm about a centre, and lasers go through Beam. The steps
 * build on _endDirection, _targetPosition and _isZeroDistance, so SetUp has to come first.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

// How each kind moves.
public partial class GameBullet
{
    /// <summary>One that flies straight on moves only that often, in seconds.</summary>
    [Field] private float _stepTime;

    /// <summary>What the distance from the middle is multiplied by, by the seconds of its flight.</summary>
    [Field] private ToggleValue<MinMaxCurve> _rotationDistanceCurve;

    private GameBulletData.FactorSet _factorSet;
    /// <summary>
    /// FlyOn gathers here what Accel and RotationAccel have added so far, and leaves Spd and
    /// Rotation in _properties untouched.
    /// </summary>
    private float _stepTimeCounter, _speedModify, _rotationModify;

    /// <summary>It was aimed at the place it comes from.</summary>
    private bool _isZeroDistance;

    /// <summary>
    /// Relies on the order of the enum: the lasers are 6 to 8, and a new kind numbered above them
    /// would count as a laser too.
    /// </summary>
    private bool IsLaser => _type >= GameBulletType.GuidedLaser;

    /// <summary>Makes it ready to move: when it is aimed, and again when it comes.</summary>
    private void SetUp()
    {
        var fire = _center = _attackInfo.FirePosition;
        if (_type == GameBulletType.Rotation && _attackInfo.IsAttackerValid) _targetPositionOffset = fire - _attackInfo.Attacker!.Position;
        var way = _targetPosition - fire;
        _isZeroDistance = way.LengthSquared() < 1e-10f;
        // Without a distance there is no direction to normalise, so the fire rotation gives one.
        // From here length belongs to that heading, which is why the flight time below asks
        // _isZeroDistance first.
        if (_isZeroDistance) way = HeadingOf(_attackInfo.FireRotation);
        var length = way.Length();
        _endDirection = _attackInfo.Direction = length > 1e-5f ? way / length : Vector2.Zero;
        _deadTimeCounter = 0f;

        if (_type is GameBulletType.GuidedLaser or GameBulletType.PointLaser) AimLaser();
        var lifeTime = _type switch
        {
            GameBulletType.Guided or GameBulletType.Point => _isZeroDistance ? 0f : SecondsFor(length),
            GameBulletType.PointLaser when Spd > 0f => SecondsFor(Vector2.Distance(_targetPosition, _endPosition)),
            _ => LifeTime,
        };
        if (_type != GameBulletType.None) lifeTime = Math.Max(lifeTime, _minTime);
        // The cap comes last and so wins over _minTime. The result replaces the LifeTime that was
        // set, and NormalizedTime divides by it.
        _properties.LifeTime = Math.Min(lifeTime, Game.BulletMaxLifeTime);

        var start = _type == GameBulletType.Fixed ? _targetPosition : fire;
        SetTransform(start, LookAlong(_endDirection), 0f);
        SetScale(Range);
        if (IsLaser) SetLines(new(start, _attackInfo.Z), new(start, _attackInfo.Z), Quaternion.Identity);
    }

    /// <summary>
    /// Spd 500 is 5 units a second, so 10 units take 2 seconds. Without speed the answer is 0;
    /// unless _minTime raises it, NormalizedTime is then 1 as soon as the fire delay is over.
    /// </summary>
    private float SecondsFor(float distance) => Spd > 0f ? distance / (Spd * 0.01f) : 0f;

    /// <summary>One step of its way. Who turns a bullet calls it at once.</summary>
    public void Refresh(float deltaTime)
    {
        RefreshScale();
        switch (_type)
        {
            case GameBulletType.Guided:
                if (IsTargetValid) _targetPosition = _target!.Position + _targetPositionOffset;
                FlyToTarget();
                break;
            case GameBulletType.Point:
                FlyToTarget();
                break;
            case GameBulletType.Directive:
                FlyOn(deltaTime);
                break;
            case GameBulletType.Fixed:
                OnBulletRefresh?.Invoke(this);
                HitContinuously(Position, deltaTime);
                break;
            case GameBulletType.Rotation:
                var hitPosition = GoRound();
                OnBulletRefresh?.Invoke(this);
                HitContinuously(hitPosition, deltaTime);
                break;
            case GameBulletType.GuidedLaser or GameBulletType.PointLaser or GameBulletType.DirectiveLaser:
                Beam(deltaTime);
                break;
            default:
                OnBulletRefresh?.Invoke(this);
                break;
        }
        _hitMap.Expire(LiveTime);
    }

    /// <summary>Broken, it still follows its middle, or fades.</summary>
    private void DeadProcess()
    {
        // The answer is dropped: it goes on circling but hits nothing here.
        if (_type == GameBulletType.Rotation) GoRound();
        else if (IsLaser) FadeLines();
    }

    private void FlyToTarget()
    {
        if (!_isZeroDistance)
        {
            var (fire, z) = (_attackInfo.FirePosition, 0f);
            // The place is worked out afresh from both ends, not added to the last one, so a
            // moving target shifts the way without delaying the end.
            var next = _data.Exists()
                ? _data.Evaluate(fire, _targetPosition, NormalizedTime, _factorSet, out z)
                : Vector2.Lerp(fire, _targetPosition, NormalizedTime);
            var way = next - Position;
            SetTransform(next, LookAlong(way.LengthSquared() < 1e-10f ? _targetPosition - next : way), -z);
        }
        OnBulletRefresh?.Invoke(this);
    }

    private void FlyOn(float deltaTime)
    {
        // Turns at the rate from before this step, while the move below already uses the grown
        // speed: Spd 500 and Accel 100 make 6 units a second after one second.
        if (Rotation != 0f) _endDirection = MathUtil.RotationAngle(_endDirection, (Rotation + _rotationModify) * deltaTime);
        if (Accel != 0f) _speedModify += Accel * deltaTime;
        if (RotationAccel != 0f) _rotationModify += RotationAccel * deltaTime;

        var position = Position;
        if (_stepTime <= 0f || LiveTime >= _stepTimeCounter)
        {
            if (_stepTime > 0f) _stepTimeCounter += _stepTime;
            // Comes before the move, so that a bullet beyond the edge is set back and leaves along
            // its new direction in the same step.
            if (BounceOnFieldEdge) BounceOnEdge(ref position, ref _endDirection);
            position += _endDirection * ((Spd + _speedModify) * 0.01f * deltaTime);
        }
        SetTransform(position, LookAlong(_endDirection), 0f);
        OnBulletRefresh?.Invoke(this);
        HitContinuously(position, deltaTime);
        if (!_game.Field.OuterRect.Contains(position)) Break();
    }

    /// <summary>Answers where it hits.</summary>
    private Vector2 GoRound()
    {
        var center = FindCenter();
        if (_isZeroDistance)
        {
            // The caller hits where it stood before this step, not at the centre that it has just
            // moved to.
            var before = Position;
            SetTransform(center, AdjustAngle(_attackInfo.FireRotation), 0f);
            return before;
        }
        // Turned from the first arm by the whole angle since the start, so no error adds up from
        // step to step: Spd 90 gives 180 degrees after 2 seconds, straight across the middle.
        var arm = MathUtil.RotationAngle(_targetPosition - _attackInfo.FirePosition, LiveTime * Spd);
        if (_rotationDistanceCurve.IsEnabled) arm *= _rotationDistanceCurve.Value.Evaluate(LiveTime, _factorSet.Random);
        // (-Y, X) is the arm turned a quarter counter-clockwise: with an arm to the right it faces
        // up.
        SetTransform(center + arm, LookAlong(new(-arm.Y, arm.X)), 0f);
        return center + arm;
    }

    /// <summary>Turns it back where it moves out of the field.</summary>
    private void BounceOnEdge(ref Vector2 position, ref Vector2 direction)
    {
        var (field, radius) = (_game.Field.Rect, FinalRadius);
        // The direction is asked too, or a bullet already on its way back would be turned outwards
        // again. With XMin 0, radius 0.5 and X 0.3 moving left, it is set to 0.5 and flies right.
        // X and Y are checked apart, so a corner can bounce it twice.
        if (position.X < field.XMin + radius && direction.X < 0f)
        {
            direction = Bounce(direction, Vector2.UnitX);
            position.X = field.XMin + radius;
        }
        else if (position.X > field.XMax - radius && direction.X > 0f)
        {
            direction = Bounce(direction, -Vector2.UnitX);
            position.X = field.XMax - radius;
        }
        if (position.Y < field.YMin + radius && direction.Y < 0f)
        {
            direction = Bounce(direction, Vector2.UnitY);
            position.Y = field.YMin + radius;
        }
        else if (position.Y > field.YMax - radius && direction.Y > 0f)
        {
            direction = Bounce(direction, -Vector2.UnitY);
            position.Y = field.YMax - radius;
        }
    }

    private Vector2 Bounce(Vector2 direction, Vector2 normal)
    {
        PlaySfx(_sfxData.SfxBounce);
        OnBulletBounce?.Invoke(this, direction, normal);
        return Vector2.Reflect(direction, normal);
    }
}
