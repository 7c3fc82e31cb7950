/*
 * Fires a middle bullet and hangs others on it as their pivot, so that they travel with it.
 * TimedSkill calls Act, which picks an aim and a start, fires the middle and then its orbiters
 * from that same start. The middle has to come first, because GoRound needs it as the pivot. Ring
 * spreads orbiters evenly for three of the skills, while the atom places its own with Arm. Grade
 * values are read in Act, except those given as Pace, which are copied at activation.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Throws a bullet with others that go round it.</summary>
public abstract class OrbitSkill : TimedSkill
{
    [Field] private GameTargetSearch _search = new();

    private protected Vector2 Aim() => Aim(_search, Enemies, 0.5f, out _);

    /// <summary>Evenly around their middle, the first at its right.</summary>
    private protected void Ring(GameBullet? center, string bulletId, Vector2 from, int count, float distance, GameBulletParams? bulletParams)
    {
        // A count of 4 and a distance of 2 give arms of (2, 0), (0, 2), (-2, 0) and (0, -2). The
        // arm's end is the orbiter's target, not its start: all set out from the same point. With
        // a count of zero the middle flies alone.
        for (var i = 0; i < count; i++)
            GoRound(center, Fire(bulletId, from, from + Arm(MathF.Tau * i / count, distance), bulletParams));
    }

    /// <summary>
    /// The angle is in radians, unlike the degrees that MathUtil.RotationAngle takes.
    /// </summary>
    private protected static Vector2 Arm(float angle, float distance) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * distance;

    /// <summary>
    /// An orbiter that wasn't fired is passed over. A missing middle is handed on as null, so the
    /// orbiter is still fired.
    /// </summary>
    private protected static void GoRound(GameBullet? center, GameBullet? bullet) => bullet?.SetCustomPivot(center);
}

/// <summary>A round dance that turns on where its middle has come to.</summary>
public sealed class GameSkill_Egg : OrbitSkill
{
    [Field(Names = "bullet")] private string _centerBulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GradeBulletParamSet _params = null!;
    [Field] private GradeParameterSet _count = null!, _rotationDistance = null!;

    private protected override void Act(float lateness)
    {
        var aim = Aim();
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        // Fire is evaluated as the first argument, so the middle exists before Ring begins. It
        // gets no params; only the ring's bullets carry those of the grade.
        Ring(Fire(_centerBulletId, from, aim, null), _bulletId, from, Value(_count).IntValue, Value(_rotationDistance).FloatValue, _params.Get(_specialGradeFlag));
    }
}

/// <summary>One wheel; with a star on its weapon a great one amid a ring of small ones.</summary>
public sealed class GameSkill_FidgetSpinner : OrbitSkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GameBulletParams _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_bigBulletParams))] private string _bigBulletId = null!;
    [Field] private GameBulletParams _bigBulletParams = null!;
    [Field(Names = "bullet"), Strikes(nameof(_rotationParams))] private string _rotationBulletId = null!;
    [Field] private GradeParameterSet _rotationBulletCount = null!;
    [Field] private float _rotationDistance = 1f;
    [Field] private GameBulletParams _rotationParams = null!;

    private protected override void Act(float lateness)
    {
        var aim = Aim();
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        // The two branches share only aim and start: the single wheel has its own bullet and
        // params, and no orbiters.
        if (IsLevelOver(1)) Ring(Fire(_bigBulletId, from, aim, _bigBulletParams), _rotationBulletId, from, Value(_rotationBulletCount).IntValue, _rotationDistance, _rotationParams);
        else Fire(_bulletId, from, aim, _params);
    }
}

/// <summary>One ring after the other sweeps through the field.</summary>
public sealed class GameSkill_MagicWand : OrbitSkill
{
    /// <summary>Only carries the ring: nothing that it does counts for the weapon.</summary>
    [Field(Names = "bullet")] private string _pivotBulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;

    /// <summary>Lights of a ring, and rings.</summary>
    [Field] private GradeParameterSet _count = null!, _set = null!;
    [Field] private GameBulletParams _params = null!;
    [Field] private float _rotationDistance = 1f;

    /// <summary>
    /// The number of rings paces the invocator, so each Act makes just one ring; its lights are
    /// counted by _count in Act.
    /// </summary>
    private protected override GradeParameterSet Pace => _set;

    private protected override void Act(float lateness)
    {
        var aim = Aim();
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        var pivot = Fire(_pivotBulletId, new GameAttackInfo(Team, Enemies, from, 0), aim, null);
        Ring(pivot, _bulletId, from, Value(_count).IntValue, _rotationDistance, _params);
    }
}

/// <summary>Three stars, each on an orbit of its own, and one against the others.</summary>
public sealed class GameSkill_Atom : OrbitSkill
{
    private const int Orbits = 3;

    [Field(Names = "bullet"), Strikes(nameof(_paramsCenter))] private string _centerBulletId = null!;

    /// <summary>The last one stands for those that lack.</summary>
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string[] _bulletIds = null!;
    [Field] private GradeBulletParamSet _paramsCenter = null!, _params = null!;
    [Field] private GradeParameterSet _count = null!;

    /// <summary>One for each orbit.</summary>
    [Field] private GradeParameterSet[] _rotationDistances = null!;

    private readonly Action<GameBullet, GameBullet.Property> _onConfigOdd;

    /// <summary>
    /// Kept in a field so that the odd orbiters of all acts share one delegate.
    /// </summary>
    public GameSkill_Atom() => _onConfigOdd = OnConfigOdd;

    private protected override GradeParameterSet Pace => _count;

    public override IEnumerable<string> Faults()
    {
        foreach (var fault in base.Faults()) yield return fault;
        // Act would fail on either fault: with no names the index becomes -1, and with fewer than
        // three distances the loop runs past their end.
        if (_bulletIds.Length == 0) yield return "bulletIds must name at least one";
        if (_rotationDistances.Length < Orbits) yield return $"rotationDistances must have {Orbits} of them";
    }

    private protected override void Act(float lateness)
    {
        // Drawn once for the whole atom, since the orbits must agree on which of them is the odd
        // one.
        var isReversed = _game.Rand.NextDouble() < 0.5;
        var aim = Aim();
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        var center = Fire(_centerBulletId, from, aim, _paramsCenter.Get(_specialGradeFlag));
        var orbiterParams = _params.Get(_specialGradeFlag);
        for (var i = 0; i < Orbits; i++)
        {
            var place = from + Arm(MathF.Tau * (float)_game.Rand.NextDouble(), Value(_rotationDistances[i]).FloatValue);
            // With two names, orbits 0, 1 and 2 take names 0, 1 and 1.
            var bulletId = _bulletIds[Math.Min(i, _bulletIds.Length - 1)];
            // Unreversed, only orbit 1 is odd; reversed, orbits 0 and 2 are. Either way one star
            // turns against the other two.
            var isOdd = i == 1 != isReversed;
            // The odd one goes through CreateBullet to pass a callback that changes its speed.
            // That callback then has to apply the params as well.
            GoRound(center, isOdd
                ? _game.CreateBullet(bulletId, Attack(from, orbiterParams), place, 0f, _onConfigOdd)
                : Fire(bulletId, from, place, orbiterParams));
        }
    }

    /// <summary>It turns the other way, a little faster or slower.</summary>
    private void OnConfigOdd(GameBullet bullet, GameBullet.Property property)
    {
        // Params go in before the speed is scaled, so that a speed they bring is turned round too.
        _params.Get(_specialGradeFlag)?.Set(property);
        // The factor runs from -0.75 to nearly -1.25: a draw of 0.5 gives -1, which turns a speed
        // of 4 into -4.
        property.Spd *= -(0.75f + 0.5f * (float)_game.Rand.NextDouble());
    }
}
