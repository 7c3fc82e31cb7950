using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A hand points at a brick, and blows fly out of it on all sides.</summary>
public sealed class GameSkill_GodFinger : FragmentSkill
{
    /// <summary>Put in the middle of the line of lanterns with each shot.</summary>
    [Field] private Transform _pivot = null!;

    /// <summary>Where the hand comes from; it moves with the pivot.</summary>
    [Field] private new Transform _firePosition = null!;
    [Field] private GameTargetSearch _search = new();
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _subBulletId = null!;
    [Field] private GradeParameterSet _count = null!;

    /// <summary>Of the blows. The hand shares only their strength: a delay holds the blows back until it has arrived.</summary>
    [Field] private GameBulletParams _params = null!;

    public override void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        base.Activate(data, team, firePosition, targetPosition, timeAdjust);
        _pivot.Position = new(_game.Field.GetFirePosition(0.5f), 0f);
    }

    private protected override void Act(float lateness)
    {
        if (!_game.FindTarget(_search, Enemies, out var target)) return;
        var from = _firePosition.Position;
        if (_game.CreateBullet(_bulletId, Attack(new(from.X, from.Y), _params), target, 0f, null) is not { } hand) return;
        FireRing(_subBulletId, target.Position, EdgeOf(hand), Value(_count).IntValue, _params);
    }
}
