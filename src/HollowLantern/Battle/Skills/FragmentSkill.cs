using System.Numerics;

namespace HollowLantern;

/// <summary>A skill that throws small things out of the spot where something happened to its toys.</summary>
public abstract class FragmentSkill : TimedSkill
{
    private readonly Action<GameBullet> _onBreak;

    protected FragmentSkill()
    {
        _deadTime = 5f;
        _onBreak = OnBulletBreak;
    }

    private protected virtual void OnBulletBreak(GameBullet bullet) { }

    /// <summary>Hears of it when the toy breaks, also after the skill has ended.</summary>
    private protected void Follow(GameBullet? toy)
    {
        if (toy is not null) toy.OnBulletBreak += _onBreak;
    }

    /// <summary>Evenly around a place; the whole ring is turned by chance.</summary>
    /// <param name="gap">How far from the middle they start.</param>
    private protected void FireRing(string bulletId, Vector2 center, float gap, int count, GameBulletParams? bulletParams)
    {
        var turn = _game.Rand.NextDouble();
        for (var i = 0; i < count; i++) FireOut(bulletId, center, gap, WayOf((double)i / count + turn), bulletParams);
    }

    private protected void FireOut(string bulletId, Vector2 center, float gap, Vector2 way, GameBulletParams? bulletParams) =>
        Fire(bulletId, center + way * gap, center + way, bulletParams);

    /// <param name="turns">Counter-clockwise from straight up; 1 is all the way round.</param>
    private protected static Vector2 WayOf(double turns) => MathUtil.RotationRatio(Vector2.UnitY, (float)turns);

    /// <summary>Half as wide as the toy was made to hit.</summary>
    private protected static float EdgeOf(GameBullet toy) => toy.Range.X * 0.005f;
}
