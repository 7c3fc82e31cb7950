using Engine;
using HollowLantern;

namespace Content.Simulation;

/// <summary>The whole game as players have it, in play on a new save that is gone afterwards, as fast as the machine goes.</summary>
internal sealed class WholeGame : IDisposable
{
    private static readonly GameTargetFilter _enemies = new(GameTeamMask.GetAllOpposite(Game.PlayerTeam));

    private readonly List<GameEntity> _targets = [];
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    /// <param name="content">The folder of the built content.</param>
    public WholeGame(string content, int seed)
    {
        Run = new(new() { ContentFolder = content, DataFolder = _folder, Seed = seed });
        Run.App.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(Run.App);
        Run.GoToPlay(limit: 30);
    }

    public Driver Run { get; }

    /// <summary>The player's finger goes from one brick to another.</summary>
    public void FireAtAny(Game game)
    {
        game.FindTargets(_enemies, _targets);
        if (_targets.Count > 0) game.FireDefaultWeapon(isFreeFire: false, isContinuous: true, _targets[Run.App.Random.Range(0, _targets.Count)].Position);
    }

    public void Dispose()
    {
        Run.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
