/*
 * Each act throws one stone from the mouth to a random place, and when that stone breaks, _onBreak
 * fires a second bullet on the spot, the one that gets _params. _count isn't looped over here:
 * TimedSkill copies it into the invocator as Pace, which decides when Act runs.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A volcano at the foot of the field spits stones, and the ground burns where they fall.</summary>
public sealed class GameSkill_Volcano : TimedSkill
{
    /// <summary>Stands in the middle of the line, with its mouth.</summary>
    [Field] private Transform? _volcanoPivot, _mouth;
    [Field(Names = "bullet")] private string _bulletId = null!;

    /// <summary>Stones.</summary>
    [Field] private GradeParameterSet _count = null!;
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _fireBulletId = null!;
    [Field] private GameBulletParams _params = null!;

    private readonly Action<GameBullet> _onBreak;

    public GameSkill_Volcano() => _onBreak = bullet => Fire(_fireBulletId, bullet.Position, bullet.Position, _params);

    private protected override GradeParameterSet Pace => _count;
    /// <summary>
    /// TimedSkill adds the frame's time twice, so a _deadTime of 10 is over after about 5 seconds.
    /// </summary>
    private protected override bool IsHasty => true;

    public override void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        base.Activate(data, team, firePosition, targetPosition, timeAdjust);
        if (_volcanoPivot.Exists()) _volcanoPivot.Position = new(Foot, 0f);
    }

    private protected override void Act(float lateness)
    {
        // Read anew for each stone, so a mouth that moves is followed; without one, stones start
        // at the foot.
        var mouth = _mouth.Exists() && _mouth.Position is var at ? new(at.X, at.Y) : Foot;
        if (Fire(_bulletId, mouth, _game.Field.GetRandomTargetPosition(0.5f), null) is { } stone) stone.OnBulletBreak += _onBreak;
    }

    private Vector2 Foot => _game.Field.GetFirePosition(0.5f);
}
