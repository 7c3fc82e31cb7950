using Engine;
using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The whole game as players have it, run as fast as the machine goes.</summary>
public sealed class RealBattle : IBattle, IDisposable
{
    private static readonly GameTargetFilter _enemies = new(GameTeamMask.GetAllOpposite(HollowLantern.Game.PlayerTeam));

    private readonly List<GameEntity> _targets = [];
    private readonly WholeGame _whole;
    private readonly Driver _run;
    private readonly TappingHand? _finger;
    private DateTimeOffset _now;

    /// <param name="content">The folder of the built content.</param>
    /// <param name="isTapped">The player does everything with one finger, on the game's own panels.</param>
    public RealBattle(string content, int seed, bool isTapped = false, bool withTutorials = false)
    {
        _whole = new(content, seed, isWatched: true, withTutorials);
        _run = _whole.Run;
        _finger = isTapped ? new(_run) : null;
        Hand = _finger ?? (IHand)new CommandingHand(Game);
        _now = _run.Time.GetUtcNow();
    }

    public IHand Hand { get; }

    /// <summary>For what isn't part of a battle.</summary>
    public Driver Run => _run;

    /// <summary>What the player wanted to tap and couldn't.</summary>
    public IReadOnlyList<string> Misses => _finger?.Misses ?? [];

    public MainGame Game => (MainGame)GameManager.Instance.Game!;
    Game IBattle.Game => Game;
    public LargeNumber Dps => Game.Dps;

    public void PlaySecond(bool isTouching)
    {
        if (!isTouching) _finger?.Lift();
        // What the hand does takes its time.
        for (_now = _now.AddSeconds(1); _run.Time.GetUtcNow() < _now; _run.Step())
        {
            if (isTouching) Touch();
        }
    }

    /// <summary>The finger stays down and moves from brick to brick.</summary>
    private void Touch()
    {
        Game.FindTargets(_enemies, _targets);
        if (_targets.Count == 0) return;
        var brick = _targets[_run.App.Random.Range(0, _targets.Count)].Position;
        if (_finger is null) Game.FireDefaultWeapon(isFreeFire: false, isContinuous: true, brick);
        else _finger.Aim(brick);
    }

    public void Pass(double seconds) => throw new NotSupportedException("A real battle leaves nothing out.");

    public void Begin() { }

    public void Dispose() => _whole.Dispose();
}
