using Engine;
using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The whole game as players have it, run as fast as the machine goes.</summary>
public sealed class RealBattle : IBattle, IDisposable
{
    private static readonly GameTargetFilter _enemies = new(GameTeamMask.GetAllOpposite(HollowLantern.Game.PlayerTeam));

    private readonly List<GameEntity> _targets = [];
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
    private readonly Driver _run;

    /// <param name="content">The folder of the built content.</param>
    public RealBattle(string content, int seed)
    {
        _run = new(new() { ContentFolder = content, DataFolder = _folder, Seed = seed });
        _run.App.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(_run.App);
        _run.GoToPlay();
    }

    public MainGame Game => (MainGame)GameManager.Instance.Game!;
    public LargeNumber Dps => Game.Dps;

    public void PlaySecond(bool isTouching)
    {
        for (var frame = 0; frame < 60; frame++)
        {
            if (isTouching) Touch();
            _run.Step();
        }
    }

    /// <summary>The finger stays down and moves from brick to brick.</summary>
    private void Touch()
    {
        Game.FindTargets(_enemies, _targets);
        if (_targets.Count == 0) return;
        var target = _targets[_run.App.Random.Range(0, _targets.Count)];
        Game.FireDefaultWeapon(isFreeFire: false, isContinuous: true, target.Position);
    }

    public void Pass(double seconds) => throw new NotSupportedException("A real battle leaves nothing out.");

    public void Begin() { }

    public void Dispose()
    {
        _run.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
