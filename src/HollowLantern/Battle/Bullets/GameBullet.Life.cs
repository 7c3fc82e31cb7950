/*
 * Leads a bullet through its states: waiting, flying, broken and off the field. Activate resets it
 * for a new shot, and Process moves it on by one step at a time, choosing the state by IsLive and
 * IsCreated. Create ends the wait, Break ends the flight, and Deactivate takes it away once the
 * dead time is over. Invalidate, which both endings call, clears IsActive and tells the game and
 * the listeners. IsValid holds from Activate until the end of Deactivate.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

// From the shot to its end.
public partial class GameBullet
{
    /// <summary>
    /// The fire delay counts down to 0; the other two count up to _hitDelay and _deadTime.
    /// </summary>
    private float _fireDelay, _hitDelayTimer, _deadTimeCounter;

    /// <summary>Takes it out of its pool, as its template describes it.</summary>
    /// <param name="target">Without one it aims at the given places.</param>
    /// <param name="timeAdjust">Seconds since the shot fell due: it makes up for them.</param>
    /// <param name="onConfig">Changes its properties before the player's bonuses come in.</param>
    public void Activate(in GameAttackInfo attackInfo, GameEntity? target, Vector2 targetPosition, Vector2 endPosition, float timeAdjust,
        GameBullet baseElement, Action<GameBullet, Property>? onConfig)
    {
        _isUsing = IsValid = true;
        _attackInfo = attackInfo;
        // Copied anew for each shot, or the last flight's bonuses would be multiplied in again.
        _properties.CopyFrom(baseElement._properties);
        _properties.Team = attackInfo.Team;
        onConfig?.Invoke(this, _properties);
        if (Team == Game.PlayerTeam) FormDamage(ref _attackInfo);

        (IsActive, IsLive, IsCreated) = (true, false, false);
        (ActiveTime, LiveTime) = (0f, 0f);
        Aim(target, targetPosition, endPosition);
        // Comes after the bonuses, which may have changed the range. Ranges are in hundredths of a
        // unit and span the full width: 100 gives a radius of 0.5.
        Radius = Math.Max(Range.X, Range.Y) * 0.005f;
        // Needs the target position that Aim has just set.
        _factorSet = new(_attackInfo.FireIndex, _attackInfo.FirePosition, _targetPosition);
        (_fireDelay, _hitDelayTimer, _deadTimeCounter) = (FireDelay, 0f, 0f);
        (_continuousHitTimer, _stepTimeCounter, _speedModify, _rotationModify) = (0f, 0f, 0f, 0f);

        _sequenceId = _game.OnActivateBullet(this);
        _isFancy = _game.SpecSetting == UserConfig.SpecSettingType.Normal;
        RefreshPresence();
        SetUp();
        // Settles whether it is seen, so it has to come before SetActive and the first sound,
        // which both depend on that.
        EnterLimelight();
        BeginScale();
        SetBody(false);
        Object.SetActive(!_isUnseen);
        if (_isFancy && _fxData.FxAim.Exists())
        {
            PlaceFxAim();
            PlayFx(_fxData.FxAim);
        }
        PlaySfx(_sfxData.SfxAim);
        if (timeAdjust > 0f) Process(timeAdjust);
    }

    public void Process(float deltaTime)
    {
        if (!IsValid) return;
        var place = Transform.Position;
        SetPosition(new(place.X, place.Y));

        if (IsLive)
        {
            // LiveTime grows only afterwards, so the first step of the flight still sees 0.
            LiveProcess(deltaTime);
            LiveTime += deltaTime;
        }
        else if (!IsCreated)
        {
            _fireDelay -= deltaTime;
            // A fire delay of 0 ends the wait in the first step.
            if (_fireDelay <= 0f) Create();
        }
        else if (_deadTimeCounter < _deadTime)
        {
            // The counter is compared before it grows: with steps of 0.1 and a dead time of 0.25
            // there are three such steps, and the fourth takes it away.
            DeadProcess();
            _deadTimeCounter += deltaTime;
        }
        else Deactivate();
        ActiveTime += deltaTime;
    }

    /// <summary>
    /// Ends the wait. One broken in the meantime is created but not live, so its next step already
    /// belongs to the dead time.
    /// </summary>
    private void Create()
    {
        // It may have been broken while it waited.
        (IsCreated, IsLive) = (true, IsActive);
        SetUp();
        // A step of 0 refreshes it before its body is shown, without using up any flight time.
        Refresh(0f);
        SetBody(true);
        if (_isFancy && _fxData.FxFire.Exists())
        {
            PlaceFxFire();
            PlayFx(_fxData.FxFire);
        }
        PlaySfx(_sfxData.SfxFire);
    }

    private void LiveProcess(float deltaTime)
    {
        Refresh(deltaTime);
        if (!IsAtEnd) return;
        // Without a hit delay it strikes in the same step in which it reaches its end.
        if (_hitDelayTimer >= _hitDelay) Hit();
        else _hitDelayTimer += deltaTime;
    }

    /// <summary>
    /// A guided bullet arrives within its target's radius, and once the target is no longer valid
    /// it flies on until its time is up. One that circles a given actor ends when that actor's
    /// sequence id is no longer the one it was given.
    /// </summary>
    private bool IsAtEnd =>
        LiveTime >= LifeTime
        || (_type == GameBulletType.Guided && IsTargetValid && Vector2.DistanceSquared(Position, _target!.Position + _targetPositionOffset) <= _target.RadiusSqr)
        || (_type == GameBulletType.Rotation && _customPivot.Exists() && _customPivot.SequenceId != _customPivotSequenceId);

    /// <summary>Ends its flight now.</summary>
    public bool Break()
    {
        if (!IsValid || !IsActive) return false;
        IsLive = false;
        SetBody(false);
        if (_isFancy && _fxData.FxDestroy.Exists())
        {
            SetFx(_fxData.FxDestroy.Transform, Position, _fxData.FxDestroyFixed);
            _fxData.FxDestroy.Transform.LocalScale = ScaleOf(_fxData.FxDestroySpace);
            PlayFx(_fxData.FxDestroy);
        }
        PlaySfx(_sfxData.SfxDestroy);
        OnBulletBreak?.Invoke(this);
        // IsActive has to be still set here, or Invalidate would turn back at its first line and
        // the game wouldn't hear of it.
        Invalidate();
        return true;
    }

    /// <summary>Out of play; what is seen of it may still come to its end.</summary>
    public bool Invalidate()
    {
        if (!IsValid || !IsActive) return false;
        IsActive = IsLive = false;
        if (_bodies.Count > 0) LeaveLimelight(); // Without a body it is seen for as long as it lies broken.
        _game.OnInvalidateBullet(this);
        OnBulletInvalidate?.Invoke(this);
        return true;
    }

    /// <summary>Takes it off the field at once.</summary>
    public bool Deactivate()
    {
        if (!IsValid) return false;
        // Does nothing after a Break; a bullet taken away in mid-flight is reported to the game
        // here.
        Invalidate();
        // Gives back the share of one without a body; for the others it is 0 by now, and nothing
        // happens.
        LeaveLimelight();
        _game.OnDeactivateBullet(this);
        (_target, _targetSequenceId) = (null, 0);
        // Its times are counted in this flight's LiveTime, which begins at 0 again with the next
        // shot.
        _hitMap.Clear();
        HideFx();
        Object.SetActive(false);
        // Cleared late, since Invalidate refuses to work without it.
        IsValid = false;
        return true;
    }

    /// <summary>
    /// Lets go of the listeners and the pivot, so that the next use neither calls the old ones nor
    /// circles the old actor.
    /// </summary>
    public void OnRemoved()
    {
        (_sequenceId, _isUsing) = (0, false);
        (_customPivot, _customPivotSequenceId) = (null, 0);
        (OnBulletRefresh, OnBulletHit, OnBulletBounce) = (null, null, null);
        (OnBulletBreak, OnBulletInvalidate) = (null, null);
    }
}
