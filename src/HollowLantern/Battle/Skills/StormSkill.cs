using Engine;

namespace HollowLantern;

/// <summary>Its toy strikes those around it with bolts, on its whole way.</summary>
public abstract class StormSkill : CarrierSkill
{
    [Field(Names = "bullet"), Strikes(nameof(_thunderParams))] private string _thunderBulletId = null!;

    /// <summary>Seconds from one strike to the next, and how many bolts each has at most.</summary>
    [Field] private GradeParameterSet _thunderPeriod = null!, _thunderCount = null!;

    /// <summary>How far its bolts reach, in units.</summary>
    [Field] private ParameterValue _thunderDistance = null!;
    [Field] private GameBulletParams _thunderParams = null!;

    private readonly List<GameEntity> _targets = [];

    private protected override GradeParameterSet FirePeriod => _thunderPeriod;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _targets.Clear();
        return true;
    }

    private protected override void Emit(GameBullet carrier)
    {
        _game.FindTargets(carrier.Position, _thunderDistance.Get().FloatValue, Enemies, _targets);
        _targets.SimpleShuffle(_game.Rand);
        var count = Math.Min(Value(_thunderCount).IntValue, _targets.Count);
        for (var i = 0; i < count; i++) Fire(_thunderBulletId, carrier, _targets[i].Position, _thunderParams);
    }
}

/// <summary>One mallet that tumbles from edge to edge.</summary>
public sealed class GameSkill_ThunderHammer : StormSkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private GradeParameterSet _bulletId = null!;
    [Field] private GradeBulletParamSet _params = null!;

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        Launch(Fire(Value(_bulletId).Value!, from, _game.Field.GetRandomTargetPosition(0.5f), _params.Get(_specialGradeFlag)));
    }
}

/// <summary>Clouds, one after the other. A gap between them ends it.</summary>
public sealed class GameSkill_Zeus : StormSkill
{
    [Field(Names = "bullet")] private string _bulletId = null!;
    [Field] private GameTargetSearch _search = new();
    [Field] private GradeParameterSet _count = null!;
    [Field] private GameBulletParams _params = new();

    private protected override GradeParameterSet Pace => _count;

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(1f, 0f);
        Launch(Fire(_bulletId, from, Aim(_search, Enemies, 0.5f, out _), _params));
    }
}
