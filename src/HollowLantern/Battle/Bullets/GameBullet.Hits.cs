/*
 * Finds what a bullet touches and strikes it. Hit strikes once at the end of the flight and then
 * breaks the bullet, while HitContinuously strikes at intervals on the way. Both come to
 * HitTarget, mostly through HitRange, which lets Find fill a buffer with colliders by the bullet's
 * type and shape. HitTarget alone decides whether an entity is struck, and _hitMap, measured in
 * LiveTime, keeps it from being struck again too soon.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace HollowLantern;

// What it hits, and how often.
public partial class GameBullet
{
    /// <summary>
    /// The most that one test can find; colliders beyond that aren't hit by it.
    /// </summary>
    private const int ColliderMax = 64;

    /// <summary>Each hit test has its own: a hit can cause the next one before it is over.</summary>
    [InlineArray(ColliderMax)]
    private struct FoundColliders
    {
        private Collider _first;
    }

    /// <summary>Hits what it touches again as soon as it may; else it has to leave it first.</summary>
    [Field] private bool _continuousHit;

    private readonly HitMap _hitMap = new();
    private float _continuousHitTimer;

    /// <summary>Spares an entity for some seconds of its flight.</summary>
    public void SetHitExcepted(GameEntity? target, float duration)
    {
        if (target.Exists()) _hitMap.Except(target.SequenceId, LiveTime + duration);
    }

    /// <summary>The hit at its end.</summary>
    private void Hit()
    {
        var isBlank = _noHitWhenZeroAtk && _attackInfo.Atk <= LargeNumber.Zero;
        if (!isBlank && _type != GameBulletType.None)
        {
            // A guided shot without a range of its own strikes its target or nobody; the others
            // search the place where they ended.
            if (_type is not (GameBulletType.Guided or GameBulletType.GuidedLaser) || !IsPointRange) HitRange(Position);
            else if (IsTargetValid) HitTarget(_target!);
        }
        Break();
    }

    /// <summary>
    /// Activate sets the timer to 0, so the first call hits at once. A long step still makes only
    /// one hit test.
    /// </summary>
    private void HitContinuously(Vector2 position, float deltaTime)
    {
        _continuousHitTimer -= deltaTime;
        if (_continuousHitTimer > 0f) return;
        HitRange(position);
        _continuousHitTimer = Game.BulletContinuousHitPeriod;
    }

    /// <summary>Hits all that it touches there.</summary>
    private void HitRange(Vector2 position)
    {
        FoundColliders buffer = default;
        Span<Collider> found = buffer;
        foreach (var collider in found[..Find(position, found)])
            if (_game.GetEntity(collider, out var entity) && entity.IsValid) HitTarget(entity);
    }

    private int Find(Vector2 position, Span<Collider> found)
    {
        var (overlaps, layer, range) = (App.Overlaps, Game.LayerMask_EntityTarget, FinalRange);
        if (_type == GameBulletType.DirectiveLaser)
        {
            // The box lies around its middle, so half the greatest range ahead makes it begin at
            // the firing place. An X range of 50 gives a beam 1 unit wide.
            var middle = _attackInfo.FirePosition + _endDirection * (Game.BulletMaxRange * 0.5f);
            return overlaps.OverlapBox(middle, new(range.X * 0.02f, Game.BulletMaxRange), AngleOf(_endDirection), layer, found);
        }
        if (IsPointRange) return overlaps.OverlapPoint(position, layer, found);
        // A shape of its own is tested where it stands; the given position plays no part.
        if (_selector.Exists()) return overlaps.OverlapCollider(_selector, layer, found);
        if (range.Y <= 0f) return overlaps.OverlapCircle(position, FinalRadius, layer, found);
        return overlaps.OverlapBox(position, range * 0.01f, AngleOf(HeadingOf(Transform.Rotation)), layer, found);
    }

    private void HitTarget(GameEntity target)
    {
        if (!target.CanBeHit || _hitMap.IsExcepted(target.SequenceId, LiveTime) || !_attackInfo.IsTarget(target))
        {
            // Whoever is still touched but spared is spared for one more step, so it has to be
            // left before it can be hit again.
            if (!_continuousHit && _type is GameBulletType.Directive or GameBulletType.Rotation or GameBulletType.PointLaser)
                SetHitExcepted(target, _game.GameTime.DeltaTime);
            return;
        }
        // Noted before BeHit, so a further hit test that the blow sets off passes over this
        // target.
        SetHitExcepted(target, CustomTick > 0f ? CustomTick : Game.BulletHitResetPeriod);
        if (_noHitWhenZeroAtk && _attackInfo.Atk <= LargeNumber.Zero) return;
        if (_isFancy) ShowHit(target.Position);
        PlaySfx(_sfxData.SfxHit);
        target.BeHit(_attackInfo);
        OnBulletHit?.Invoke(this, target);
    }
}
