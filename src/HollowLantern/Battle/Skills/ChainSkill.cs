using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Sparks that leap on from where they broke, to somebody near whom this shot hasn't struck yet.</summary>
public abstract class ChainSkill : TimedSkill
{
    /// <summary>Left free at the edges when a spark flies just anywhere.</summary>
    private const float Inset = 0.5f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private GradeParameterSet _bulletId = null!;
    [Field] private GameTargetSearch _search = new();

    /// <summary>How often each spark leaps, and how far at most, in hundredths of a unit.</summary>
    [Field] private GradeParameterSet _chain = null!, _chainDistance = null!;
    [Field] private GameBulletParams _params = null!;

    private readonly List<GameEntity> _targets = [];
    private readonly HashSet<int> _hitIds = [];
    private readonly Dictionary<int, int> _chainCount = [];
    private readonly Action<GameBullet> _onBreak;

    protected ChainSkill() => _onBreak = OnBulletBreak;

    /// <summary>When everybody in reach was struck, it begins anew with them.</summary>
    private protected abstract bool CanReturn { get; }

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _targets.Clear();
        _hitIds.Clear();
        _chainCount.Clear();
        return true;
    }

    /// <summary>The first of a line.</summary>
    private protected void Open(Vector2 from)
    {
        if (!_game.FindTarget(_search, Unstruck, out var target) && CanReturn)
        {
            _hitIds.Clear();
            _game.FindTarget(_search, Unstruck, out target);
        }
        Leap(from, target, Value(_chain).IntValue);
    }

    private GameTargetFilter Unstruck => Enemies with { IgnoredSet = _hitIds };

    private void OnBulletBreak(GameBullet bullet)
    {
        if (!_chainCount.Remove(bullet.SequenceId, out var leaps)) return;
        var from = bullet.Position;
        var radius = Value(_chainDistance).FloatValue * 0.01f;
        _game.FindTargets(from, radius, Unstruck, _targets);
        if (_targets.Count == 0 && CanReturn)
        {
            _hitIds.Clear();
            _game.FindTargets(from, radius, Unstruck, _targets);
        }
        var next = _targets.Count > 0 ? _targets[App.Random.Range(0, _targets.Count)] : null;
        _targets.Clear();
        Leap(from, next, leaps - 1);
    }

    private void Leap(Vector2 from, GameEntity? target, int leaps)
    {
        if (target is not null) _hitIds.Add(target.SequenceId);
        var aim = target?.Position ?? _game.Field.GetRandomTargetPosition(Inset);
        if (Fire(Value(_bulletId).Value!, from, aim, _params) is not { } spark) return;
        spark.OnBulletBreak += _onBreak;
        if (leaps > 0) _chainCount[spark.SequenceId] = leaps;
    }
}

/// <summary>A single spark that strikes nobody twice.</summary>
public sealed class GameSkill_ChainLightning : ChainSkill
{
    private protected override bool CanReturn => false;
    private protected override void Act(float lateness) => Open(_game.Field.GetRandomFirePosition(0f, 0f));
}

/// <summary>Several bolts at once, out of the middle of the field.</summary>
public sealed class GameSkill_ThorThunder : ChainSkill
{
    [Field] private GradeParameterSet _count = null!;

    private protected override bool CanReturn => true;

    private protected override void Act(float lateness)
    {
        for (var count = Value(_count).IntValue; count > 0; count--) Open(_firePosition ?? Vector2.Zero);
    }
}
