using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Crawls up through the field, a row up or a brick sideways at a time, and on when the skill has ended.</summary>
public sealed class GameSkill_NanoMachine : TimedSkill
{
    private const float SideStep = 2f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GameTargetSearch _search = new();
    [Field] private GameBulletParams _params = null!;

    private readonly Action<GameBullet> _onBreak;

    public GameSkill_NanoMachine() => _onBreak = OnBulletBreak;

    private protected override void Act(float lateness)
    {
        var field = _game.Field;
        var aim = _game.FindTarget(_search, Enemies, out var target)
            ? target.Position
            : new(field.RangeX.Value(App.Random.Range(0f, 1f)), field.RangeY.Min + 0.5f);
        Step(new(aim.X, field.GetFireHeight()), aim);
    }

    private void Step(Vector2 from, Vector2 to)
    {
        if (Fire(_bulletId, from, to, _params) is { } step) step.OnBulletBreak += _onBreak;
    }

    private void OnBulletBreak(GameBullet bullet)
    {
        var (from, field) = (bullet.Position, _game.Field);
        if (!field.OuterRect.Contains(from)) return;
        var way = from.X - bullet.AttackInfo.FirePosition.X;
        var hasClimbed = MathF.Abs(way) < Math.Max(1e-6f * Math.Max(MathF.Abs(from.X), MathF.Abs(from.X - way)), 8f * float.Epsilon);
        Step(from, from + (MustClimb(from, hasClimbed) ? Vector2.UnitY : Sideways(from, way, hasClimbed)));
    }

    /// <summary>After a step sideways it sometimes turns up. Above the bricks it only climbs.</summary>
    private bool MustClimb(Vector2 from, bool hasClimbed)
    {
        var chance = hasClimbed ? 0f : 1f / Math.Max(_game.Field.BoardSize * 0.333f, 1f);
        return (float)_game.Rand.NextDouble() < chance || from.Y > _game.Field.RangeY.Max;
    }

    /// <summary>On the way it came. After a climb away from the near side; at the edge it climbs instead of leaving.</summary>
    private Vector2 Sideways(Vector2 from, float way, bool hasClimbed)
    {
        var (left, right) = (_game.Field.RangeX.Min, _game.Field.RangeX.Max);
        if (from.X - SideStep <= left) return hasClimbed ? new(SideStep, 0f) : Vector2.UnitY;
        if (from.X + SideStep >= right) return hasClimbed ? new(-SideStep, 0f) : Vector2.UnitY;
        var goesRight = !hasClimbed ? way > 0f : ((from.X - left) / (right - left)) switch
        {
            < 0.333f => true,
            > 0.666f => false,
            _ => _game.Rand.NextDouble() < 0.5,
        };
        return new(goesRight ? SideStep : -SideStep, 0f);
    }
}
