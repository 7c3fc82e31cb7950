/*
 * Fires _count bullets within a single Act, so here the count is a loop bound and not the clock's
 * pace. The beams and the slanting stars build one attack and rewrite its FirePosition before each
 * shot. The litter skills work in two steps: Throw sends out a bullet without params, and its
 * break calls Leave, where the subclass puts down the bullet that has them. The places they draw
 * from are kept from act to act and cleared in Deactivate.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Throws all it has at once.</summary>
public abstract class VolleySkill : TimedSkill
{
    [Field] private protected GradeParameterSet _count = null!;
}

/// <summary>One beam, and its copies turned around the middle of the field.</summary>
public sealed class GameSkill_Prism : VolleySkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GradeBulletParamSet _params = null!;

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        var aim = _game.Field.GetRandomTargetPosition(1f);
        var bulletParams = _params.Get(_specialGradeFlag);
        var attack = Attack(from, bulletParams);
        var count = Value(_count).IntValue;
        for (var i = 0; i < count; i++)
        {
            // Start and aim turn by the same angle, so each copy is the first beam turned as a
            // whole. A count of 4 gives 0, 90, 180 and 270 degrees. No centre is passed, so the
            // turn is about the point (0, 0).
            var angle = 360f * i / count;
            attack.FirePosition = MathUtil.RotationAngle(from, angle);
            Fire(_bulletId, attack, MathUtil.RotationAngle(aim, angle), bulletParams);
        }
    }
}

/// <summary>Stars on parallel slanting ways, over the whole width of the field.</summary>
public sealed class GameSkill_StarlightTrip : VolleySkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GradeBulletParamSet _params = null!;

    /// <summary>How far aside they begin, as a share of the field's width.</summary>
    [Field] private MinMaxFloat _xOffsetRatio = new(0.11f, 0.5f);

    private protected override void Act(float lateness)
    {
        var (field, x) = (_game.Field, _game.Field.RangeX);
        var bulletParams = _params.Get(_specialGradeFlag);
        var attack = Attack(field.GetFirePosition(0.5f), bulletParams);
        // One draw serves the whole volley, which keeps the ways parallel. With the default ratios
        // and a field 10 wide, the stars begin 1.1 to 5 units aside; the next draw picks the side.
        var aside = x.Range * (_xOffsetRatio.Min + (float)_game.Rand.NextDouble() * _xOffsetRatio.Range);
        if (_game.Rand.NextDouble() >= 0.5) aside = -aside;
        var count = Value(_count).IntValue;
        for (var i = 0; i < count; i++)
        {
            var ratio = count == 1 ? 0.5f : ((aside < 0f ? -1f : 1f) + i) / count;
            var target = new Vector2(x.Min + ratio * x.Range, field.RangeY.Min);
            // Only X changes from star to star, the height stays that of the fire position. With
            // an aside of 3, a star bound for x = 2 starts at 5, and one for x = 4 at 7.
            attack.FirePosition.X = target.X + aside;
            Fire(_bulletId, attack, target, bulletParams);
        }
    }
}

/// <summary>Throws things at places that lie apart, and leaves something where each breaks.</summary>
public abstract class LitterSkill : VolleySkill
{
    /// <summary>How far the places of a shot lie apart at least, in units.</summary>
    [Field] private float _overlapCheck = 1.5f;

    /// <summary>
    /// Outlives a single act, so later throws also keep away from earlier places until the list
    /// runs empty and is filled again.
    /// </summary>
    private readonly PlacesApart _places = new();
    private readonly Action<GameBullet> _onBreak;

    /// <summary>
    /// Leave runs when the bullet breaks, with the position it has then, which need not be the
    /// place it was thrown at.
    /// </summary>
    protected LitterSkill() => _onBreak = bullet => Leave(bullet.Position);

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        // Leftover places belong to the field of this run; an empty list makes the next one start
        // from a full set.
        _places.Clear();
        return true;
    }

    private protected Vector2 NextPlace() => _places.Next(_game.Field, _overlapCheck);

    private protected void Throw(string bulletId, Vector2 from, Vector2 target)
    {
        if (Fire(bulletId, from, target, null) is { } thrown) thrown.OnBulletBreak += _onBreak;
    }

    private protected abstract void Leave(Vector2 place);
}

/// <summary>Lamps that leave a fire.</summary>
public sealed class GameSkill_BlazeFlask : LitterSkill
{
    [Field(Names = "bullet")] private string _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _fireBulletId = null!;
    [Field] private GameBulletParams _params = null!;

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        // All lamps start from one point, and each draws its own place.
        for (var count = Value(_count).IntValue; count > 0; count--) Throw(_bulletId, from, NextPlace());
    }

    private protected override void Leave(Vector2 place) => Fire(_fireBulletId, place, place, _params);
}

/// <summary>Tops that go on spinning where they land, about half of them the other way round.</summary>
public sealed class GameSkill_TopToy : LitterSkill
{
    [Field(Names = "bullet")] private GradeParameterSet _bulletId = null!;
    /// <summary>
    /// Its grade value is looked up in Leave, when a thrown top breaks, not when it is thrown.
    /// </summary>
    [Field(Names = "bullet"), Strikes(nameof(_params))] private GradeParameterSet _rotationBulletId = null!;

    /// <summary>For the first; the others fly anywhere.</summary>
    [Field] private GameTargetSearch _search = new();
    [Field] private GradeBulletParamSet _params = null!;

    private readonly Action<GameBullet, GameBullet.Property> _onConfig;

    public GameSkill_TopToy() => _onConfig = OnConfig;

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        var (bulletId, count) = (Value(_bulletId).Value!, Value(_count).IntValue);
        // Only the first round runs the search; if that finds nothing, it draws a place like the
        // rest.
        for (var i = 0; i < count; i++)
            Throw(bulletId, from, i == 0 && _game.FindTarget(_search, Enemies, out var target) ? target.Position : NextPlace());
    }

    /// <summary>
    /// CreateBullet is used for its callback, which may flip the spin; OnConfig therefore also
    /// applies the params.
    /// </summary>
    private protected override void Leave(Vector2 place) =>
        _game.CreateBullet(Value(_rotationBulletId).Value!, Attack(place, _params.Get(_specialGradeFlag)), place, 0f, _onConfig);

    private void OnConfig(GameBullet bullet, GameBullet.Property property)
    {
        // Applied before the flip, so that a rotation set by the params can be reversed too.
        _params.Get(_specialGradeFlag)?.Set(property);
        if (_game.Rand.NextDouble() < 0.5) property.Rotation = -property.Rotation;
    }
}
