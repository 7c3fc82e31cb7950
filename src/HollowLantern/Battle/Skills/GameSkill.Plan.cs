/*
 * Turns each clip of a plan into bullets. OnTimelineEvent checks the grade, picks a bullet id, and
 * for each bullet gets a start from FirePlaceOf and an aim from TargetOf, which Moved and Spread
 * shift before the game creates it. The clip is kept in _behaviour, where the config callback
 * looks for its settings. _targetMap and _direction tie the volleys of a shot together; Activate
 * clears them, so it has to come before the first volley.
 */
using System.Numerics;
using Engine;
using static HollowLantern.BulletBehaviour;

namespace HollowLantern;

// The volleys of a skill's plan. All chance is the game's own, drawn in the order of the steps.
public abstract partial class GameSkill
{
    private const float TargetInset = 0.5f;

    /// <summary>
    /// Aims by AimSeed, kept before AimPoint and the later shifts are added, so that clips with the
    /// same seed share a place and may still differ in those.
    /// </summary>
    private readonly Dictionary<int, Vector2> _targetMap = [];
    private BulletBehaviour? _behaviour;

    /// <summary>Where the shot's first bullet went.</summary>
    private Vector2? _direction;
    private readonly Action<GameBullet, GameBullet.Property> _onBulletConfig;

    /// <summary>Changes a planned bullet before it flies.</summary>
    protected virtual void OnBulletConfig(GameBullet bullet, GameBullet.Property property)
    {
        _behaviour?.Params.Set(property);
        _behaviour?.RandomParam.Set(bullet, property);
    }

    /// <summary>A planned bullet flies.</summary>
    protected virtual void OnBulletCreated(GameBullet bullet) { }

    /// <summary>Fires a volley.</summary>
    /// <param name="timeAdjust">Seconds since it fell due.</param>
    public void OnTimelineEvent(BulletBehaviour behaviour, float timeAdjust)
    {
        _behaviour = behaviour;
        // A grade below 1 sets no limit: such a clip fires for any weapon.
        if ((int)behaviour.SpecialGrade >= 1 && !CheckSpecialGradeFlag(behaviour.SpecialGrade)) return;

        var attack = Attack(Vector2.Zero, behaviour.Params, behaviour.Invocator.InvocationCount);
        var (field, sequence) = (_game.Field, behaviour.BulletIdSequenceSetting);
        var (width, list) = (field.RangeX.Range, behaviour.BulletIdList ?? []);
        var fireOffset = behaviour.ApplyFirePositionOffset ? width * (_game.CommonData.OrNull()?.FirePositionOffsetFactor ?? 0f) : 0f;
        // A negative StartIndex asks for a random start. The draw is made for any list that isn't
        // empty, even when the mode makes no use of it.
        var start = sequence.StartIndex >= 0 ? sequence.StartIndex : list.Length > 0 ? _game.Rand.Next(0, list.Length) : 0;
        var id = behaviour.BulletId;
        if (sequence.Mode == SequenceModeType.PerFiring && list.Length > 0) id = Pick(list, sequence.Type, start + attack.FireIndex);

        var count = behaviour.Count.Get().IntValue;
        for (var i = 0; i < count; i++)
        {
            var from = FirePlaceOf(behaviour, fireOffset);
            var target = TargetOf(behaviour, from, attack.TargetFilter) + GetPoint(behaviour.AimPoint, width);
            // Only the aim is clamped here. Offset, noise and spread come later and may carry the
            // target beyond the rectangle.
            target = (behaviour.ClampTargetPosition ? field.Rect : field.OuterRect).Clamp(target);
            from = field.OuterRect.Clamp(Moved(behaviour, from, target));

            var way = target - from;
            // Taken before offset, noise and spread, and kept by ??= for the rest of the shot. Up
            // to 1e-5 the two places count as one, since dividing by a length of 0 gives no way.
            _direction ??= way.Length() is > 1e-5f and var length ? way / length : Vector2.Zero;
            target += GetOffset(behaviour.Offset, width, 1f);
            var noise = new Vector2(GetValue(behaviour.NoiseX, width), GetValue(behaviour.NoiseY, width));
            (from, target) = (from + noise, target + noise);
            // With 3 bullets a DiffCenter of 0.5 gives the ratios -1, 0 and 1, and a DiffCenter of
            // 0 gives 0, 1 and 2.
            Spread(behaviour, i, i + behaviour.DiffCenter * (1 - count), way, width, ref from, ref target);

            // The index runs on from one firing to the next: with a count of 3, firing 1 begins at
            // start + 3.
            if (sequence.Mode == SequenceModeType.PerBullet && list.Length > 0) id = Pick(list, sequence.Type, start + attack.FireIndex * count + i);
            attack.FirePosition = attack.Position = from;
            if (_game.CreateBullet(id, attack, target, timeAdjust, _onBulletConfig) is not { } bullet) continue;
            OnBulletCreated(bullet);
            if (behaviour.IsSubSkillExist) FollowWithSkills(bullet, behaviour.SubSkills, timeAdjust);
        }
    }

    private Vector2 FirePlaceOf(BulletBehaviour behaviour, float fireOffset)
    {
        if (_firePosition is { } given) return given;
        var (field, x, y) = (_game.Field, behaviour.FirePositionX, behaviour.FirePositionY);
        if (behaviour.FirePositionMode == FirePositionModeType.Default)
        {
            var along = GetValue(x, field.RangeX);
            return new(along, GetValue(y, field.RangeX) - fireOffset);
        }

        var place = new Vector2(field.Rect.XMax + GetValue(x, field.RangeX.Range) + fireOffset, 0f);
        place.Y = field.Rect.YMax + GetValue(y, field.RangeX.Range) + fireOffset;
        // The sides go by the seeds too, so that within a shot the same seeds give the same side.
        // The 99 keeps the two coins apart: seeds 1 and 2 on both axes make the keys 3 and 102.
        if (GetRandom(SeedOf(x, 0)) < 0.5f) place.X = -place.X;
        if (GetRandom(SeedOf(y, 99)) < 0.5f) place.Y = -place.Y;
        return place;

        static int SeedOf(FullValueSetting setting, int more) =>
            setting.Ratio.Seed < 0 || setting.Value.Seed < 0 ? -1 : setting.Ratio.Seed + setting.Value.Seed + more;
    }

    private Vector2 TargetOf(BulletBehaviour behaviour, Vector2 from, in GameTargetFilter filter)
    {
        if (_targetPosition is { } given) return given;
        // The first clip with a seed decides; the AimMode and Search of later ones with that seed
        // aren't looked at.
        if (behaviour.AimSeed >= 0 && _targetMap.TryGetValue(behaviour.AimSeed, out var shared)) return shared;
        var target = behaviour.AimMode switch
        {
            AimModeType.FirePosition => from,
            AimModeType.Search => Aim(behaviour.Search, filter, TargetInset, out _),
            _ => _game.Field.GetRandomTargetPosition(TargetInset),
        };
        if (behaviour.AimSeed >= 0) _targetMap[behaviour.AimSeed] = target;
        return target;
    }

    /// <summary>A shot may begin where it aims, or as far from there as it says.</summary>
    private static Vector2 Moved(BulletBehaviour behaviour, Vector2 from, Vector2 target)
    {
        if (behaviour.FirePositionPostProcess == FirePositionPostProcessType.None) return from;
        var moved = behaviour.FirePositionPostProcess == FirePositionPostProcessType.AdjustByTargetPosition ? target : from + target;
        return behaviour.FirePositionPostProcessAxis switch
        {
            AxisType.X => new(moved.X, from.Y),
            AxisType.Y => new(from.X, moved.Y),
            _ => moved,
        };
    }

    /// <summary>The bullet in the middle keeps its way.</summary>
    private void Spread(BulletBehaviour behaviour, int index, float diffRatio, Vector2 way, float width, ref Vector2 from, ref Vector2 target)
    {
        if (MathF.Abs(diffRatio) < 8f * float.Epsilon) return;
        // A rotation rebuilds the target from the start and the plain way, which drops the offset
        // and noise added to it; the differences in position therefore come after. NextDiff's
        // rotation, when above 0, replaces that of Diff.
        if (GetValue(behaviour.Diff.Rotation) is > 0f and var rotation) target = from + Turned(way, diffRatio * rotation);
        if (GetValue(behaviour.NextDiff.Rotation) is > 0f and var next) target = from + Turned(way, index * next);
        from += GetDiffFirePosition(behaviour.Diff, width, diffRatio);
        target += GetDiffTargetPosition(behaviour.Diff, width, diffRatio);
        from += GetDiffFirePosition(behaviour.NextDiff, width, index);
        target += GetDiffTargetPosition(behaviour.NextDiff, width, index);
    }

    private string Pick(string[] list, SequenceType type, int index)
    {
        switch (type)
        {
            case SequenceType.Sequential: return list[index % list.Length];
            case SequenceType.PingPong:
                // For 3 entries a round has 5 steps: 0, 1, 2, 1, 0. Step 3, for one, gives 2 * 3 -
                // 2 - 3 = 1. The next round begins with 0 again, so the first entry comes twice in
                // a row.
                var step = index % (2 * list.Length - 1);
                return list[step < list.Length ? step : 2 * list.Length - 2 - step];
            default: return list[_game.Rand.Next(0, list.Length)];
        }
    }

    private void FollowWithSkills(GameBullet bullet, string[] skills, float timeAdjust)
    {
        // Copied for the handler, because the bullet may break after this object has been
        // activated for another shot with other Data and Team.
        var (data, team) = (Data, Team);
        bullet.OnBulletBreak += broken =>
        {
            foreach (var skill in skills) _game.CreateSkill(data, skill, team, broken.Position, null, timeAdjust);
        };
    }
}
