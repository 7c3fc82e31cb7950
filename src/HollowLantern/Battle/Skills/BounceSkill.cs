using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Throws balls that bounce on from where they broke, each time at another target than the last one.</summary>
public abstract class BounceSkill : TimedSkill
{
    [Field(Names = "bullet"), Strikes(nameof(_params))] private protected string _bulletId = null!;
    [Field] private protected GameTargetSearch _search = new();
    [Field] private protected GradeParameterSet _count = null!;

    /// <summary>How often each ball bounces.</summary>
    [Field] private protected GradeParameterSet _bounce = null!;
    [Field] private protected GradeBulletParamSet _params = null!;

    private readonly Dictionary<int, int> _bounceCount = [], _targetSequenceId = [];

    /// <summary>Whom the last ball was aimed at. It stays for the next shot.</summary>
    private readonly HashSet<int> _ignoredSet = [];
    private readonly Action<GameBullet> _onBreak;

    protected BounceSkill() => _onBreak = OnBulletBreak;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _bounceCount.Clear();
        _targetSequenceId.Clear();
        return true;
    }

    private protected void Throw(Vector2 from) => Throw(from, Value(_bounce).IntValue);

    private GameBullet? Throw(Vector2 from, int bounces)
    {
        const float inset = 1f;
        var aim = Aim(_search, Enemies with { IgnoredSet = _ignoredSet }, inset, out var target);
        if (Fire(_bulletId, from, aim, _params.Get(_specialGradeFlag)) is not { } ball) return null;
        ball.OnBulletBreak += _onBreak;
        if (bounces > 0) _bounceCount[ball.SequenceId] = bounces;
        if (target is not null) _targetSequenceId[ball.SequenceId] = target.SequenceId;
        return ball;
    }

    private void OnBulletBreak(GameBullet bullet)
    {
        if (!_bounceCount.Remove(bullet.SequenceId, out var bounces)) return;
        if (_targetSequenceId.Remove(bullet.SequenceId, out var last))
        {
            _ignoredSet.Clear();
            _ignoredSet.Add(last);
        }
        // It takes the old one's place in the same frame, or the ball would blink.
        if (Throw(bullet.Position, bounces - 1) is not { } next) return;
        next.Refresh(0f);
        next.SetBody(true);
    }
}

/// <summary>One after the other, each from a place of its own.</summary>
public abstract class PacedBounceSkill : BounceSkill
{
    private protected override GradeParameterSet Pace => _count;
    private protected override void Act(float lateness) => Throw(_game.Field.GetRandomFirePosition(0f, 0f));
}

/// <summary>Balls that hop from brick to brick.</summary>
public sealed class GameSkill_GymBall : PacedBounceSkill;

/// <summary>Fish that swim from brick to brick and snap.</summary>
public sealed class GameSkill_Piranha : PacedBounceSkill;

/// <summary>All at once, from one spot.</summary>
public sealed class GameSkill_RugbyBall : BounceSkill
{
    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        for (var count = Value(_count).IntValue; count > 0; count--) Throw(from);
    }
}
