using Engine;
using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>The whole game as players have it, in play on a new save that is gone afterwards, as fast as the machine goes.</summary>
internal sealed class WholeGame : IDisposable
{
    private static readonly GameTargetFilter _enemies = new(GameTeamMask.GetAllOpposite(Game.PlayerTeam));

    private readonly List<GameEntity> _targets = [];
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    /// <param name="content">The folder of the built content.</param>
    /// <param name="isWatched">A hand taps on what it sees. Otherwise there are half as many frames, and none is drawn.</param>
    public WholeGame(string content, int seed, bool isWatched = false, bool withTutorials = false)
    {
        Run = new(new() { ContentFolder = content, DataFolder = _folder, Seed = seed, FrameLength = 1 / (isWatched ? 60.0 : 30.0) });
        if (!isWatched) Run.App.Renderer.LeastInterval = int.MaxValue;
        Run.App.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(Run.App);
        Run.GoToPlay(limit: 30, withTutorials);
    }

    public Driver Run { get; }

    /// <summary>The player's finger goes from one brick to another.</summary>
    public void FireAtAny(Game game)
    {
        game.FindTargets(_enemies, _targets);
        if (_targets.Count > 0) game.FireDefaultWeapon(isFreeFire: false, isContinuous: true, _targets[Run.App.Random.Range(0, _targets.Count)].Position);
    }

    /// <summary>Begins a challenge with the player of this save.</summary>
    /// <param name="prepare">What else he shall have before.</param>
    /// <param name="beast">The one that is hunted.</param>
    public T Play<T>(string save, Action prepare, MasterGameModeType mode, int beast = 0) where T : TimedGame
    {
        UserData.Data = J.Decode<UserData>(save);
        UserData.Data.Init();
        UserData.Data.Ready();
        prepare();
        var setting = GameSetting.Default with { GameMode = mode, NewGame = true };
        setting.DivineBeastGame.Id = beast;
        GameManager.Instance.Launch(setting);
        Run.RunUntil(static () => GameManager.Instance.Game is T { IsActive: true }, limit: 30);
        return (T)GameManager.Instance.Game!;
    }

    /// <summary>Puts the result of the run away, so that another one may begin.</summary>
    public void Close<T>() where T : UIBase
    {
        Run.RunUntil(static () => GameManager.Instance.Game is MainGame { IsActive: true } && UIManager.Instance.GetOpenedUI<T>() is not null, limit: 30);
        UIManager.Instance.GetOpenedUI<T>()!.Close();
        Run.RunUntil(static () => UIManager.Instance.GetOpenedUI<T>() is null, limit: 5);
    }

    public void Dispose()
    {
        Run.Dispose();
        try
        {
            Directory.Delete(_folder, recursive: true);
        }
        catch (IOException)
        {
            // A busy machine may still be writing the last save. The system clears this folder.
        }
    }
}
