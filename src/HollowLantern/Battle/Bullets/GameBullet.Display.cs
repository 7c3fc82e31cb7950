using System.Numerics;
using Engine;

namespace HollowLantern;

// How it stands, how large it is, and its effects.
public partial class GameBullet
{
    [Field] private bool _fixedRotation;

    /// <summary>Degrees; drawn anew in each step.</summary>
    [Field] private ToggleValue<MinMaxFloat> _randomRotation;

    /// <summary>Mirrored when it flies to the left.</summary>
    [Field] private bool _useFlip;

    /// <summary>Lies on one side or the other, whatever its way.</summary>
    [Field] private bool _useOrthogonalAngle;

    /// <summary>A skill's hero keeps its size when many bullets fly. Its trail fades like all others.</summary>
    [Field] private bool _isSteady;

    /// <summary>What it hides of the bricks, and what it has taken of its weapon's share.</summary>
    private float _coverage, _limelight;
    private bool _isPictured, _isUnseen;

    private Vector3 _scale;

    /// <summary>The smaller and paler, the more bullets there were when it was fired.</summary>
    private float _presence = 1f;
    private bool _isScaleUpFinished, _isScaleDownFinished;

    // Most bullets fly on as they did.
    private Vector2 _lookDirection = new(float.NaN), _heading;
    private Quaternion _lookRotation, _headingRotation;

    /// <summary>Its turn when it moves that way.</summary>
    private Quaternion LookAlong(Vector2 direction)
    {
        if (direction != _lookDirection || _randomRotation.IsEnabled)
            (_lookDirection, _lookRotation) = (direction, AdjustAngle(default, AngleOf(direction)));
        return _lookRotation;
    }

    private Quaternion AdjustAngle(Quaternion rotation)
    {
        var euler = Angles.FromRotation(rotation);
        return AdjustAngle(euler, euler.Z);
    }

    private Quaternion AdjustAngle(Vector3 euler, float angle)
    {
        if (_fixedRotation) return Quaternion.Identity;
        if (_randomRotation.IsEnabled) angle = _randomRotation.Value.Rand(_game.Rand);
        angle = _useOrthogonalAngle ? (angle is >= 0f and <= 180f ? 90f : 270f) : Angles.Wrap(angle);
        return Angles.ToRotation(_useFlip && angle is > 0f and < 180f ? new(euler.X, euler.Y - 180f, -angle) : new(euler.X, euler.Y, angle));
    }

    /// <summary>Degrees from straight up, counter-clockwise.</summary>
    private static float AngleOf(Vector2 direction) => Angles.Wrap(MathF.Atan2(-direction.X, direction.Y) * (180f / MathF.PI));

    /// <summary>Where something with that turn flies, mirrored or not.</summary>
    private static Vector2 HeadingOf(Quaternion rotation)
    {
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        var heading = new Vector2(up.X, up.Y);
        return heading.Length() is > 1e-5f and var length ? heading / length : Vector2.UnitY;
    }

    private void SetTransform(Vector2 position, Quaternion rotation, float zOffset)
    {
        SetTransform(new(position, _attackInfo.Z + zOffset), rotation);
        if (rotation != _headingRotation) (_headingRotation, _heading) = (rotation, HeadingOf(rotation));
        (_attackInfo.Position, _attackInfo.Direction) = (position, _heading);
        if (_isUnseen) return;
        if (_fxData.FxAim is { Object.IsActiveSelf: true }) PlaceFxAim();
        if (_fxData.FxFire is { Object.IsActiveSelf: true }) PlaceFxFire();
    }

    /// <summary>How much smaller it is drawn among many. An area of its own shape strikes as far as ever, so it is drawn that large too.</summary>
    internal float CrowdScale => _isSteady || _selector.Exists() ? 1f : 0.5f + 0.5f * _presence;

    private void SetScale(Vector2 range)
    {
        var x = _rangeStandard.X <= 0f ? 1f : range.X / _rangeStandard.X;
        var y = range.Y <= 0f ? x : _rangeStandard.Y <= 0f ? 1f : range.Y / _rangeStandard.Y;
        _scale = new(x, y, x);
        _scale *= CrowdScale;
        if (_isDisplayRootExist) _displayRoot!.LocalScale = _scale;
    }

    private void BeginScale()
    {
        _isScaleUpFinished = !_fxData.ScaleUp.IsEnabled || _fxData.ScaleUp.Value.Duration <= 0f;
        _isScaleDownFinished = !_fxData.ScaleDown.IsEnabled || _fxData.ScaleDown.Value.Duration <= 0f;
        ScaleRatio = _isScaleUpFinished ? 1f : 0f;
        if (!_isScaleUpFinished && _isDisplayRootExist) _displayRoot!.LocalScale = Vector3.Zero;
        if (IsLaser) SetLineWidth(ScaleRatio);
    }

    /// <summary>Grows at the beginning of its flight and shrinks at its end.</summary>
    private void RefreshScale()
    {
        if (!_isScaleUpFinished)
        {
            var duration = _fxData.ScaleUp.Value.Duration;
            _isScaleUpFinished = LiveTime >= duration;
            SetScaleRatio(_isScaleUpFinished ? 1f : LiveTime / duration, _fxData.ScaleUp.Value);
        }
        if (!_isScaleDownFinished && LifeTime - _fxData.ScaleDown.Value.Duration is var begin && LiveTime >= begin)
        {
            _isScaleDownFinished = LiveTime >= LifeTime;
            SetScaleRatio(_isScaleDownFinished ? 0f : 1f - (LiveTime - begin) / _fxData.ScaleDown.Value.Duration, _fxData.ScaleDown.Value);
        }
    }

    private void SetScaleRatio(float ratio, FxData.ScaleSetting setting)
    {
        ScaleRatio = ratio;
        if (_isDisplayRootExist) _displayRoot!.LocalScale = Vector3.Lerp(setting.From(_scale), _scale, ratio);
        if (IsLaser) SetLineWidth(ratio);
    }

    private void RefreshPresence()
    {
        if (!_game.Effector.Exists() || _presence == _game.Effector.Presence) return;
        _presence = _game.Effector.Presence;
        foreach (var trail in _trails) trail.Strength = _presence;
    }

    private void MeasureCoverage()
    {
        const float filled = 0.6f, beam = 8f, bolt = 3f, bang = 1f; // Of the square around a picture, and what has none.
        List<SpriteRenderer> pictures = [];
        Object.GetAllBelow(pictures, includeInactive: true);
        _coverage = pictures.Where(static picture => picture.Blend == BlendMode.Normal)
            .Sum(static picture => picture.Size.X * picture.Size.Y * picture.Alpha * picture.Alpha) * filled;
        _isPictured = _coverage > 0f;
        if (!_isPictured) _coverage = _type == GameBulletType.DirectiveLaser ? beam : IsLaser ? bolt : bang;
    }

    private void EnterLimelight()
    {
        if (Team != Game.PlayerTeam || !_game.Effector.Exists()) return;
        _limelight = _coverage * (_isPictured ? _scale.X * _scale.Y : 1f);
        _isUnseen = !_game.Effector.Limelight.Enter(_attackInfo.WeaponData.Id, _isSteady, _limelight);
        if (_isUnseen) _limelight = 0f;
    }

    private void LeaveLimelight()
    {
        if (_limelight > 0f && _game.Effector.Exists()) _game.Effector.Limelight.Leave(_attackInfo.WeaponData.Id, _isSteady, _limelight);
        _limelight = 0f;
    }

    private static void PlayFx(ParticleSystem fx)
    {
        fx.Object.SetActive(true);
        fx.Play();
    }

    /// <summary>Who isn't seen isn't heard either.</summary>
    private void PlaySfx(string sfx)
    {
        if (sfx.Length > 0 && !_isUnseen) SoundManager.Instance.PlayAmongMany(sfx);
    }

    private void HideFx()
    {
        _fxData.FxAim.OrNull()?.Object.SetActive(false);
        _fxData.FxFire.OrNull()?.Object.SetActive(false);
        _fxData.FxDestroy.OrNull()?.Object.SetActive(false);
    }

    private void ShowHit(Vector2 position)
    {
        if (_isFxHitExist && _game.Effector.Play(_fxData.FxHit, position, out var fx))
        {
            SetFx(fx.Transform, Position, _fxData.FxHitFixed);
            fx.Transform.LocalScale = ScaleOf(_fxData.FxHitSpace);
        }
        if (_isFxHitEmitterExist) _game.Effector.Emit(_fxData.FxHitEmitter, position, 1f);
    }

    private Vector3 ScaleOf(Space space) => (space == Space.Self ? _scale : Vector3.One) * _presence;

    // Both keep their places while the bullet that they belong to flies away.
    private void PlaceFxAim() => PlaceFx(_fxData.FxAim!, _targetPosition, _fxData.FxAimFixed, _fxData.FxAimSpace);
    private void PlaceFxFire() => PlaceFx(_fxData.FxFire!, _attackInfo.FirePosition, _fxData.FxFireFixed, _fxData.FxFireSpace);

    private void PlaceFx(ParticleSystem fx, Vector2 position, FxData.FixedType fixedType, Space space)
    {
        if (fixedType == FxData.FixedType.None) (fx.Transform.Position, fx.Transform.Rotation) = (new(position, 0f), _attackInfo.FireRotation);
        else SetFx(fx.Transform, position, fixedType);
        fx.Transform.LocalScale = ScaleOf(space);
    }

    private void SetFx(Transform target, Vector2 position, FxData.FixedType fixedType)
    {
        if (fixedType == FxData.FixedType.None) return;
        var isMirrored = fixedType == FxData.FixedType.SideOnly && !_factorSet.IsRightDirection;
        (target.Position, target.Rotation) = (new(position, 0f), isMirrored ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) : Quaternion.Identity);
    }
}
