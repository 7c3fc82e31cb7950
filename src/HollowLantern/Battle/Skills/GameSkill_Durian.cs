using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Burrs drop far from each other and crack, and their thorns fly all around.</summary>
public sealed class GameSkill_Durian : FragmentSkill
{
    /// <summary>The thorns start well inside the shell.</summary>
    private const float Inside = 0.75f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GameTargetSearch _search = new();
    [Field] private GradeParameterSet _count = null!;

    /// <summary>How far the burrs of a shot keep from each other.</summary>
    [Field] private float _overlapCheck = 1.5f;
    [Field] private GameBulletParams _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_thornParams))] private string _thornBulletId = null!;
    [Field] private GradeParameterSet _thornCount = null!;
    [Field] private GameBulletParams _thornParams = null!;

    private readonly PlacesApart _places = new();

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _places.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        var count = Value(_count).IntValue;
        for (var i = 0; i < count; i++) Follow(Fire(_bulletId, from, PlaceOf(i), _params));
    }

    /// <summary>Only the first looks for somebody.</summary>
    private Vector2 PlaceOf(int index) =>
        index == 0 && _game.FindTarget(_search, Enemies, out var target) ? target.Position : _places.Next(_game.Field, _overlapCheck);

    private protected override void OnBulletBreak(GameBullet bullet) =>
        FireRing(_thornBulletId, bullet.Position, EdgeOf(bullet) * Inside, Value(_thornCount).IntValue, _thornParams);
}
