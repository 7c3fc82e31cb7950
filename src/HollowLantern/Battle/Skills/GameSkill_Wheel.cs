using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Wheels roll in from the sides along a row of bricks. With a star on its weapon they leave a trail.</summary>
public sealed class GameSkill_Wheel : TimedSkill
{
    /// <summary>Half of a size in hundredths of a unit.</summary>
    private const float Half = 0.005f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GradeParameterSet _count = null!;

    /// <summary>Looks for the row of each.</summary>
    [Field] private GameTargetSearch _search = new();
    [Field] private GameBulletParams _params = null!;

    /// <summary>Its trail lies on the ground that the wheel rolls on.</summary>
    [Field(Names = "bullet"), Strikes(nameof(_fireParams))] private string _fireBulletId = null!;
    [Field] private float _fireGap = 0.5f;
    [Field] private GameBulletParams _fireParams = null!;

    /// <summary>Where along its way each wheel left the last piece of its trail.</summary>
    private readonly Dictionary<int, float> _lastBulletPosition = [];
    private readonly Action<GameBullet> _onRefresh;

    public GameSkill_Wheel() => _onRefresh = OnBulletRefresh;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _lastBulletPosition.Clear();
        return true;
    }

    public override IEnumerable<string> Faults()
    {
        foreach (var fault in base.Faults()) yield return fault;
        if (SizeOf(_params) <= 0f || SizeOf(_fireParams) <= 0f) yield return "params and fireParams both need a range of one number, which tells how high they stand";
    }

    private protected override void Act(float lateness)
    {
        var field = _game.Field;
        var count = Value(_count).IntValue;
        for (var i = 0; i < count; i++)
        {
            var x = i % 2 == 0 ? field.OuterRect.XMin + 1f : field.OuterRect.XMax - 1f;
            var target = Aim(_search, Enemies, 0.5f, out _);
            target.Y += Half * SizeOf(_params);
            if (Fire(_bulletId, target with { X = x }, target, _params) is not { } wheel || !IsLevelOver(1)) continue;
            _lastBulletPosition[wheel.SequenceId] = x;
            wheel.OnBulletRefresh += _onRefresh;
        }
    }

    /// <summary>At most one piece at a time: the next frames make up for a quick one.</summary>
    private void OnBulletRefresh(GameBullet wheel)
    {
        if (!_lastBulletPosition.TryGetValue(wheel.SequenceId, out var last)) return;
        var way = wheel.Position.X - last;
        if (MathF.Abs(way) < _fireGap) return;
        last += way > 0f ? _fireGap : -_fireGap;
        _lastBulletPosition[wheel.SequenceId] = last;
        var place = new Vector2(last, wheel.Position.Y - Half * wheel.Range.X + 0.5f * Half * SizeOf(_fireParams));
        Fire(_fireBulletId, place, place, _fireParams);
    }

    private static float SizeOf(GameBulletParams bulletParams) => bulletParams.Range.Get()?.FloatValue ?? 0f;
}
