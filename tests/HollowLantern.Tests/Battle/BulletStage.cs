using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>A battle on a field of 12, with bullets that the test describes.</summary>
public abstract class BulletStage : BattleStage
{
    protected BulletStage() => Game.Field.SetBoardSize(12, true);

    /// <summary>Fires a bullet with these fields from the origin.</summary>
    protected GameBullet Fire(string fields, Vector2 at, GameEntity? target = null, Action<GameBullet.Property>? config = null,
        GameAttackInfo? attack = null, float timeAdjust = 0f, Vector2? end = null)
    {
        var name = "bullet " + fields;
        AddXml("Game/Bullet/Prefab/" + name, $"<GameBullet id='bullet' {fields}");
        return Game.CreateBullet(name, attack ?? Attack(1), target, at, end ?? at, timeAdjust, (_, property) => config?.Invoke(property))!;
    }

    protected static Vector2 PlaceOf(GameBullet bullet) => new(bullet.Transform.Position.X, bullet.Transform.Position.Y);

    protected static void AssertNear(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");
}
