using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Fires for a while, and waits until it has fired all.</summary>
public abstract class FuseSkill : TimedSkill
{
    private protected override bool IsOver => _invocator.IsFinished && base.IsOver;
}

/// <summary>Rockets that bore on through the bricks, with a chain of bangs on their way.</summary>
public sealed class GameSkill_BunkerBuster : FuseSkill
{
    [Field] private GameTargetSearch _search = new();
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GameBulletParams _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_boomParams))] private string _boomBulletId = null!;

    /// <summary>Seconds of a rocket's flight between two bangs at least.</summary>
    [Field] private GradeParameterSet _boomPeriod = null!;
    [Field] private GameBulletParams _boomParams = null!;

    /// <summary>When each rocket had its last bang.</summary>
    private readonly Dictionary<int, float> _boomTimer = [];
    private readonly Action<GameBullet, GameEntity> _onHit;

    public GameSkill_BunkerBuster() => _onHit = OnBulletHit;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _boomTimer.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        var aim = Aim(_search, Enemies, 0.5f, out _);
        if (Fire(_bulletId, from, aim, _params, _invocator.InvocationCount, lateness) is { } rocket) rocket.OnBulletHit += _onHit;
    }

    private void OnBulletHit(GameBullet rocket, GameEntity entity)
    {
        if (_boomTimer.TryGetValue(rocket.SequenceId, out var last) && rocket.LiveTime < last + Value(_boomPeriod).FloatValue) return;
        Fire(_boomBulletId, rocket, rocket.Position, _boomParams);
        _boomTimer[rocket.SequenceId] = rocket.LiveTime;
    }
}

/// <summary>Bees, each to a brick of its own. With a star on its weapon a hive flies out and bursts into them.</summary>
public sealed class GameSkill_BeeMissile : FuseSkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;

    /// <summary>How far apart the bricks of two bees are at least, in units.</summary>
    [Field] private float _overlapCheck = 1.5f;
    [Field] private GameBulletParams _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _special1BulletId = null!;

    /// <summary>Seconds until the hive bursts, and into how many bees.</summary>
    [Field] private float _special1BulletSplitTime = 0.5f;
    [Field] private ParameterValue _special1BulletSplit = null!;

    /// <summary>Those that still have no bee near them.</summary>
    private readonly List<GameEntity> _targets = [];
    private readonly Action<GameBullet> _onRefresh;

    /// <summary>How many bees, then how many hives.</summary>
    [Field] private GradeParameterSet? _count;

    private protected override GradeParameterSet? Pace => _count;

    public GameSkill_BeeMissile() => _onRefresh = OnLegendBulletRefresh;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _targets.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        if (!IsLevelOver(1)) Release(from, lateness);
        else if (Fire(_special1BulletId, from, _game.Field.GetRandomTargetPosition(0.5f), _params, _invocator.InvocationCount, lateness) is { } hive) hive.OnBulletRefresh += _onRefresh;
    }

    private void OnLegendBulletRefresh(GameBullet hive)
    {
        if (hive.LiveTime < _special1BulletSplitTime) return;
        var from = hive.Position;
        hive.Break();
        for (var count = _special1BulletSplit.Get().IntValue; count > 0; count--) Release(from, 0f);
    }

    private void Release(Vector2 from, float lateness)
    {
        var aim = PickTarget();
        Fire(_bulletId, from, aim, _params, _invocator.InvocationCount, lateness);
    }

    private Vector2 PickTarget()
    {
        if (_targets.Count == 0) _game.FindTargets(Enemies, _targets);
        if (_targets.Count == 0) return _game.Field.GetRandomTargetPosition(0.5f);
        var place = _targets[App.Random.Range(0, _targets.Count)].Position;
        Game.RemoveCloseEntities(_targets, place, _overlapCheck);
        return place;
    }
}
