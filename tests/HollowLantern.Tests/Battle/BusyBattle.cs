/*
 * Keeps a battle under steady load for measurements. Step first fires until as many bullets fly as
 * Bullets asks for, then advances the game by a sixtieth of a second, in which hits and ends are
 * reported back to the counters.
 */
namespace HollowLantern.Tests.Battle;

/// <summary>Keeps a number of bullets bouncing about a field, and fires new ones for those that break.</summary>
public sealed class BusyBattle
{
    private readonly Game _game;
    private readonly string _bullet;
    /// <summary>
    /// The three delegates are made once, so that firing a bullet creates no new ones.
    /// </summary>
    private readonly Action<GameBullet, GameBullet.Property> _onConfig;
    private readonly Action<GameBullet> _onEnd;
    private readonly Action<GameBullet, GameEntity> _onHit;
    private int _flying;

    public BusyBattle(Game game, string bullet)
    {
        (_game, _bullet) = (game, bullet);
        // Lifetimes from 2 to 12 seconds spread the ends, and so the new shots, over many steps.
        _onConfig = (_, property) => (property.BounceOnFieldEdge, property.LifeTime) = (true, 2f + 10f * (float)_game.Rand.NextDouble());
        // The count holds only if each flight is reported as ended exactly once.
        _onEnd = _ => _flying--;
        _onHit = (_, _) => Hits++;
    }

    public int Bullets { get; set; }
    public int Hits { get; set; }

    public void Step()
    {
        for (; _flying < Bullets; _flying++)
        {
            var attack = new GameAttackInfo(Game.PlayerTeam, new(GameTeamMask.GetAllOpposite(Game.PlayerTeam)), _game.Field.GetFirePosition(0.5f), 0) { Atk = 1 };
            var bullet = _game.CreateBullet(_bullet, attack, _game.Field.GetRandomTargetPosition(0.5f), 0f, _onConfig)!;
            bullet.OnBulletInvalidate += _onEnd;
            bullet.OnBulletHit += _onHit;
        }
        _game.Process(1 / 60f);
    }
}
